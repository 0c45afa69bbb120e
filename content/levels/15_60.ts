/*
 * Defines level 60, where something to wash with is borrowed from one of three neighbours and the
 * honey on the left is the choice that wins. Much of the scene is built per door: one small table
 * gives the roles and their x, and helper functions turn a role into its doors, knocking hand,
 * button and close-up. A knock records that role and clears the other two, so the last neighbour
 * asked is the one that counts. The component receives references to the wide view, the close-up,
 * the figure in the middle and the dark sheet; the dialogue and both endings are step lists in the
 * table.
 */
import { ClipPlayer } from '#engine';
import { Level_15_60 } from '../../src/script/game/Game_15/Level_15_60';
import type { VoiceName } from '../../src/engine/audio/recipes';
import { icon } from '../art/icons';
import { button as key } from '../art/panels';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line } from '../art/shapes';
import { button, clip, component, label, node, ref } from '../kit';
import {
  area, byName, caption, dropped, finish, freely, hide, jumpBy, level15, lift, meanwhile, moveHome, moveTo, onTap, pause,
  person, play, prop, reach, say, show, sound, tap, wait, type Place, type Thing,
} from '../kit/level';

/**
 * The common base of the two outer neighbours. The spread comes first in both, so that what they
 * set themselves wins over it.
 */
const robe = { look: 'man', wear: 'bathrobe', hat: 'towel' } as const;
const bear = { ...robe, head: 'bear', voice: 'monster' } as const;
const dog = { ...robe, head: 'dog', colour: '#9fd0f0' } as const;
/**
 * Does not build on the shared robe, because that would also put the towel on her head.
 */
const witch = { look: 'witch', wear: 'bathrobe', colour: '#8a6fc0' } as const;

/** Hides what is between head and feet. */
const halfDoor = (isAjar: boolean) =>
  draw(
    216,
    170,
    box(isAjar ? 30 : 0, 0, isAjar ? 186 : 216, 170, 10, '#2f8a80'),
    box(isAjar ? 30 : 0, 0, isAjar ? 186 : 216, 160, 10, '#46b3a6'),
    [44, 88, 132].map((y) => box(isAjar ? 48 : 16, y - 26, isAjar ? 150 : 184, 34, 6, '#5cc4b7')),
  );

/**
 * Five columns of two short strokes, with every second column shifted down so that the hairs don't
 * stand in rows. For i = 1 the strokes start at 28 and 40 instead of 8 and 30.
 */
const hairs = draw(80, 60, [10, 26, 42, 58, 70].map((x, i) => line(`M${x} ${8 + (i % 2) * 20}l8 14M${x} ${30 + (i % 2) * 10}l8 12`, '#4a2c1e', 4)));
/**
 * The last two hex digits are the opacity, a0 being 160 of 255, or about 0.63. The skin shines
 * through, and the bruise is darkest where the discs overlap.
 */
const bruise = draw(44, 36, disc(22, 18, 17, '#8a5fc0a0'), disc(26, 20, 9, '#6a3fa0a0'));
/**
 * The points are plain number arrays here and not tuples, so the compiler can't know that both
 * numbers exist; hence the exclamation marks. A point with a single number would pass unnoticed.
 */
const spots = draw(70, 50, [[10, 12], [30, 34], [52, 10], [60, 38], [22, 44]].map(([x, y]) => disc(x!, y!, 6, '#f8394b')));
const claws = draw(70, 34, [8, 24, 40, 56].map((x) => line(`M${x} 4l4 24`, '#f3ead6', 7)));
const veins = draw(50, 60, line('M10 6Q30 20 18 34T34 56M20 30L40 22', '#5a86f5', 5));

/**
 * The bare hand is also the bottom layer of the three variants below. They keep its size of 210
 * and its origin, so a swap changes what is on the hand and not the hand itself.
 */
const hand = icon('raised-back-of-hand-light', { size: 210 });
const spotted = draw(210, 210, place(hand, 0, 0), place(spots, 60, 84, { width: 90 }), place(spots, 76, 130, { width: 60 }));
const soapy = draw(210, 210, place(hand, 0, 0), place(icon('bubbles'), 20, 60, { width: 150 }));
const shining = draw(210, 210, place(hand, 0, 0), place(icon('sparkles'), 30, 50, { width: 150 }));
/**
 * The first and last angle are both -14, so the loop closes without a jump every 0.3 seconds. The
 * clip's name is repeated as auto on 右手动画 and has to stay the same in both places.
 */
const rubs = clip('搓', { '': { angle: [[0, -14], [0.15, 14], [0.3, -14]] } }, { loop: true });

/**
 * A labelled button that calls the named method, with role as the text handed along, empty unless
 * given. The trailing underscore in place_ keeps the imported place function from being shadowed.
 */
const pressed = (text: string, colour: string, place_: Place, method: string, role = '') =>
  prop(key({ width: 290, height: 104, colour }), place_, button(method, { text: role }), node('字', { y: 7, color: 0xffffff }, label(text, { size: 38 })));

/** Whoever looks closer circles it. */
const clue = (picture: Picture | null, { width = 80, height = 60, ...place_ }: Place) =>
  picture ? prop(picture, { width, ...place_ }, button('clickPoints')) : area({ width, height, ...place_ }, button('clickPoints'));

/**
 * The single source of the roles, and of the x of doors, hands and buttons. The figures and clues
 * in the table repeat positions as plain numbers, such as -246 for 左人, so moving a door means
 * moving those by hand too.
 */
const doors = { 左: -246, 中: 0, 右: 246 } as const;
type Role = keyof typeof doors;
/**
 * Calls make once per door and merges the three results into one record. Equal keys overwrite one
 * another, so the role has to be part of each key: `${role}1` gives 左1, 中1 and 右1, while a fixed
 * key would leave just the one from the right. The cast restores the type lost in the spread.
 */
const each = <K extends string>(make: (role: Role) => Record<K, Thing>) => Object.assign({}, ...(Object.keys(doors) as Role[]).map(make)) as Record<K, Thing>;

/** Somebody's offer, seen from near. */
const near = (role: Role, offer: Picture, what: string) => ({
  [`近景${role}`]: area({ inside: '近景', width: 10, height: 10, hidden: true }),
  [`近景${role}人`]: person(role === '左' ? bear : role === '中' ? witch : dog, { inside: `近景${role}`, y: 40, size: 1.5, plays: '开心' }),
  [`近景${role}物`]: prop(offer, { inside: `近景${role}`, y: -225, width: 230 }, caption(what, -100, 44, 0x2c5f58)),
  [`用${role}`]: pressed('就用这个！', '#43c94b', { inside: `近景${role}`, x: -165, y: -500 }, 'clickPickInBgClose'),
});

/**
 * Turns a map of names and texts into speech sounds with one voice, so 中 with 头好晕 becomes a speech
 * entry called 中 spoken by the girl. The results are spread into one object with the other sounds,
 * so a name used twice would silently replace the earlier sound.
 */
const spoken = (voice: VoiceName, texts: Record<string, string>) =>
  Object.fromEntries(Object.entries(texts).map(([name, text]) => [name, { kind: 'speech', text, voice } as const]));

const ROLES = Object.keys(doors) as Role[];
/**
 * Keeps the order of ROLES. The touches rely on that, since they find the role of a hand by its
 * index: hand 1 belongs to ROLES[1], which is 中.
 */
const HANDS = ROLES.map((role) => `全景敲门小手${role}` as const);
/** What was borrowed last is used, so only that is still on offer; the others can be asked again. */
const asked = (role: Role) => [
  reach(role),
  ROLES.filter((other) => other !== role).map((other) => [lift(other), hide(`全景选他${other}`), show(`全景敲门小手${other}`)]),
];
/** What they wear on their skin stays behind when they move. */
const cleaned = hide('淤青1', '淤青2', '红疹1', '红疹2', '腿毛1', '腿毛2', '脚指甲1', '脚指甲2');
/**
 * Takes away the pick button and the knocking hand of all three doors. Both endings run it before
 * their first wait, so that no other neighbour can be chosen while the ending plays.
 */
const decided = ROLES.map((role) => hide(`全景选他${role}`, `全景敲门小手${role}`));

/**
 * After a knock on the left and then on the right, 右 alone is recorded, the left hand is back and
 * the left pick button is hidden; picking now loses. The middle hand sits inside 中门 and not
 * directly in 全景, because returning the broom hides 中门: a later knock elsewhere shows that hand
 * again, but its hidden parent keeps it out of sight. The bees are scattered by remainders: number
 * 3 lands at 249 % 230 = 19 and 171 % 190 = 171. The dark sheet is one flat colour, so it can be
 * drawn at 75 by 125 and stretched tenfold.
 */
export default level15(60, {
  name: '妖怪澡堂',
  title: '借点能用的沐浴露',
  hint: '三位邻居有点怪。绿瓶子会头晕，狗狗的香皂会发痒。敲左边的门：蜂蜜虽然不起沫，但是无害！',
  answer: ['绿瓶子会晕，狗香皂会痒。', '蜂蜜不起沫，可是没毒！'],
  room: room('showers', { furnished: false }),
  music: 'sneaky',
  data: { downTimeNum: 150 },
  script: component(Level_15_60, { centerWoman: ref('中间的人'), bgWhole: ref('全景'), bgClose: ref('近景'), black: ref('黑幕') }),
  sounds: {
    敲门: { kind: 'tone', name: 'knock' },
    挠痒痒: { kind: 'tone', name: 'rub' },
    晕倒: { kind: 'tone', name: 'fall' },
    ...spoken('girl', { 敲门问题: '我沐浴露忘带了，可以用一下你的吗？', 左: '这是什么味儿啊，怎么涂上也不起沫？', 中: '头好晕', 右: '身上好痒啊' }),
    ...spoken('monster', { 左答: '这些你看够吗？', 腿毛: '这是我闺蜜', 淤青: '刚才搓澡碰着了', 沐浴露: '刚挤出来的，就剩这么点了' }),
    ...spoken('granny', { 中答: '那我这个给你用', 鞋子: '女孩子嘛，都爱美', 青筋: '最近在健身', 绿色液体: '沐浴露倒小瓶子里方便携带' }),
    ...spoken('man', { 右答: '我也没有，香皂行不行？', 香皂: '我平时都用这个的', 红疹: '噢，那是蚊子咬的', 脚指甲: '好长时间没剪指甲了' }),
  },
  things: {
    全景: area({ width: 10, height: 10 }),
    左人: person(bear, { inside: '全景', x: -246, y: 0, size: 0.84 }),
    右人: person(dog, { inside: '全景', x: 246, y: 0, size: 0.84 }),
    ...each((role) => ({
      [`${role}1`]: prop(halfDoor(false), { inside: '全景', x: doors[role], y: -48 }),
      [`${role}2`]: prop(halfDoor(true), { inside: '全景', x: doors[role], y: -48, hidden: true }),
    })) as Record<`${Role}${1 | 2}`, Thing>,
    门锁: prop(icon('locked'), { inside: '全景', x: 0, y: -20, width: 90, hidden: true }),
    中门: area({ inside: '全景', width: 10, height: 10 }),
    腿毛1: clue(hairs, { inside: '全景', x: -268, y: -148, width: 50 }),
    腿毛2: clue(hairs, { inside: '全景', x: -222, y: -148, width: 50 }),
    淤青1: clue(bruise, { inside: '全景', x: -290, y: 92, width: 50 }),
    淤青2: clue(bruise, { inside: '全景', x: -205, y: 100, width: 42 }),
    沐浴露1: clue(icon('honey-pot'), { inside: '全景', x: -330, y: 215, width: 76 }),
    沐浴露2: clue(icon('honey-pot'), { inside: '全景', x: -270, y: 230, width: 50 }),
    香皂1: clue(icon('soap'), { inside: '全景', x: 330, y: 215, width: 76 }),
    香皂2: clue(icon('soap'), { inside: '全景', x: 268, y: 205, width: 50 }),
    红疹1: clue(spots, { inside: '全景', x: 285, y: 92, width: 56 }),
    红疹2: clue(spots, { inside: '全景', x: 210, y: 86, width: 42 }),
    脚指甲1: clue(claws, { inside: '全景', x: 222, y: -166, width: 50 }),
    脚指甲2: clue(claws, { inside: '全景', x: 270, y: -166, width: 50 }),
    ...each((role) => ({
      [`全景敲门小手${role}`]: prop(icon('oncoming-fist-light'), { inside: role === '中' ? '中门' : '全景', x: doors[role], y: -36, width: 100 }, button('clickHand', { text: role }), caption('敲门', -64, 32, 0x2c5f58)),
      [`全景选他${role}`]: prop(key({ width: 170, height: 92, colour: '#43c94b' }), { inside: '全景', x: doors[role], y: 330, hidden: true }, button('clickPickInBgWhole'), node('字', { y: 6, color: 0xffffff }, label('用刚借的', { size: 34 }))),
    })) as Record<`全景${'敲门小手' | '选他'}${Role}`, Thing>,
    中间的人: area({ inside: '全景', x: 60, y: -285, width: 150, height: 330 }),
    女巫: person(witch, { inside: '中间的人', size: 0.8, scaleX: -1, plays: '走' }),
    鞋子1: clue(icon('womans-boot'), { inside: '中间的人', x: -30, y: -160, width: 80 }),
    鞋子2: clue(icon('womans-boot'), { inside: '中间的人', x: 34, y: -160, width: 80 }),
    青筋1: clue(veins, { inside: '中间的人', x: 32, y: -100, width: 36 }),
    青筋2: clue(veins, { inside: '中间的人', x: -26, y: -100, width: 36 }),
    绿色液体1: clue(icon('test-tube'), { inside: '中间的人', x: 70, y: -40, width: 80 }),
    绿色液体2: clue(icon('test-tube'), { inside: '中间的人', x: -74, y: -40, width: 60 }),
    左手: prop(hand, { inside: '全景', x: -240, y: -530 }),
    左手痘: prop(spotted, { inside: '全景', x: -230, y: -515, hidden: true }),
    右手: prop(hand, { inside: '全景', x: 230, y: -515, scaleX: -1 }),
    右手动画: prop(soapy, { inside: '全景', x: 230, y: -515, hidden: true }, component(ClipPlayer, { clips: [rubs], auto: '搓' })),
    右手1: prop(shining, { inside: '全景', x: 230, y: -515, scaleX: -1, hidden: true }),
    扫帚: prop(icon('broom'), { inside: '全景', x: 0, y: -525, width: 130 }),
    近景: area({ width: 750, height: 1250, hidden: true }),
    近景墙: prop(room('showers', { furnished: false, accent: '#3f8fd0' }), { inside: '近景' }),
    ...(near('左', icon('honey-pot'), '黏黏的蜂蜜') as Record<`近景左${'' | '人' | '物'}` | '用左', Thing>),
    ...(near('中', icon('alembic'), '绿绿的药水') as Record<`近景中${'' | '人' | '物'}` | '用中', Thing>),
    ...(near('右', icon('soap'), '除跳蚤香皂') as Record<`近景右${'' | '人' | '物'}` | '用右', Thing>),
    再问问: pressed('再问问别人', '#3f9ff0', { inside: '近景', x: 165, y: -500 }, 'clickAskAgain'),
    蜜蜂: prop(draw(300, 260, [0, 1, 2, 3, 4, 5, 6].map((i) => place(icon('honeybee'), (i * 83) % 230, (i * 57) % 190, { width: 70 }))), { x: 560, y: 200, hidden: true }),
    黑幕: prop(draw(75, 125, box(0, 0, 75, 125, 0, '#1c1430')), { width: 750, height: 1250, opacity: 0, hidden: true, zIndex: 90 }),
  },
  start: [say('左手', '糟了，忘带沐浴露！', 'scared')],
  touches: {
    ...byName(HANDS, (_, i) => freely(onTap(asked(ROLES[i]!)))),
    女巫: onTap(say('女巫', '谁看见我的扫帚了？'), play('女巫', '走')),
    左人: onTap(say('左人', '洗澡呢，先敲门！')),
    右人: onTap(say('右人', '汪！…咳，敲门。', 'surprised')),
  },
  items: {
    扫帚: [
      dropped('中间的人', {}, hide('扫帚', '中门'), say('女巫', '我的扫帚！回家喽！', 'happy'), finish('walkAway')),
      dropped('左人', {}, moveHome('扫帚'), say('左人', '不是我的，我不会飞。')),
      dropped('右人', {}, moveHome('扫帚'), say('右人', '汪？能叼走吗？', 'happy')),
    ],
  },
  states: { win: ['左'], lose: ['中', '右'] },
  won: [
    decided,
    wait(1.8),
    cleaned,
    say('左人', '我的蜂蜜，美容的！', 'happy'),
    show('蜜蜂'),
    sound('alarm'),
    meanwhile(moveTo('蜜蜂', { x: 120, y: -330 }, 0.9)),
    wait(0.9),
    say('左手', '它们也来美容？！', 'scared'),
    play('左人', '跑'),
    play('右人', '跑'),
    meanwhile(jumpBy('左手', { x: -400, y: -200, height: 150 }, 0.6), jumpBy('右手1', { x: 400, y: -200, height: 150 }, 0.6)),
    wait(0.9),
  ],
  lost: [decided, wait(1.6), cleaned, play('右人', '大笑'), say('左人', '早说呀，我的蜂蜜没事！', 'sly'), wait(0.4)],
  roads: {
    win: [tap('全景敲门小手左'), tap('用左')],
    lose: [tap('腿毛1'), tap('全景敲门小手左'), tap('再问问'), pause(1.5), tap('全景敲门小手右'), tap('用右')],
  },
});
