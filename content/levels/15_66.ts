/*
 * Describes one level as data: cast, props, the rules for tapping, rubbing and dropping them, and
 * the steps played at the start, on a win and on a loss. A right move typically records a number
 * such as '2' and ends with the shared `done` step; `states.win` lists the ten that winning takes.
 * 大哥 is a draggable container holding alternative bodies, so the clothing rules swap or alter
 * those inside him. He has to be dropped on s1 first, because that rule is what shows c4, c6 and
 * c7.
 */
import { Level_15_66 } from '../../src/script/game/Game_15/Level_15_66';
import { MoneyItem } from '../../src/script/game/widgets/MoneyItem';
import { icon } from '../art/icons';
import { barrel } from '../art/props';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { disc, line, oval, path } from '../art/shapes';
import { frozenPear } from '../art/cast/southNorth';
import { garment, hat } from '../art/wardrobe';
import { component } from '../kit';
import {
  area, byName, drag, dropped, fadeTo, finish, freely, goOn, hide, level15, lines, meanwhile, moveHome, moveTo, onPress,
  onRelease, onRub, onTap, onTouch, part, person, play, popUp, prop, put, reach, rub, say, shake, show, sound, step,
  tap, tapped, wait, wear,
} from '../kit/level';

/**
 * The 帽子 slot starts unseen. Dropping t3 turns it on for all four front bodies at once, so
 * whichever body is swapped in later already has the hat.
 */
const husband = { look: 'man', beard: 'full', hair: 'crew', slots: { 帽子: { on: 'head', picture: hat('ushanka'), shown: false } } } as const;
/**
 * Each row is [clothes, animation, hidden at start], and exactly one row starts visible. Coat and
 * pose can change in either order: if '6' is already held, dropping t2 swaps the 比耶 pair,
 * otherwise the 捂脸 pair.
 */
const bodies = {
  大哥普通衣服捂脸: ['checked', '害羞', false],
  大哥普通衣服比耶: ['checked', '开心', true],
  大哥军大衣捂脸: ['greatcoat', '害羞', true],
  大哥军大衣比耶: ['greatcoat', '开心', true],
} as const;
type Body = keyof typeof bodies;
/**
 * Object.keys is typed as string[], hence the cast. Rules that must reach him whatever he wears,
 * such as hat and razor, run over this list instead of the visible body alone.
 */
const BODIES = Object.keys(bodies) as Body[];
/**
 * Turns a row into a figure: 大哥军大衣捂脸 becomes the husband in 'greatcoat', playing 害羞 and hidden.
 * The `wear` key has to follow the spread of `husband`.
 */
const body = (name: Body) => {
  const [wears, plays, hidden] = bodies[name];
  return person({ ...husband, wear: wears }, { inside: '正脸', hidden, plays });
};
/**
 * The side view wears its hat as a fixed part, so the empty `slots` must come after the spread to
 * replace the switchable one. A null beard makes 亲亲, 'full' makes 大哥络腮胡侧面; both sit in 侧脸, which
 * starts hidden.
 */
const kissing = (beard: 'full' | null) => person({ ...husband, beard, wear: 'greatcoat', hat: 'ushanka', mood: 'love', slots: {} }, { inside: '侧脸', angle: 12 });

/**
 * The handle comes first so that its ends at y 62 tuck behind the body, whose top edge is at y 60.
 */
const bag = draw(
  110,
  140,
  line('M24 62Q55 -30 86 62', '#e0668c', 8),
  path('M8 60H102L96 130Q55 146 14 130Z', '#ff9fbd'),
  place(icon('rabbit-face'), 25, 62, { width: 60 }),
);
/**
 * One bag for each pose of 大嫂, and giving the bag away hides both, since either pose may be
 * showing. The grab area t5 must stay over the first: 包层 at (-187, -45) plus t5 at (394, -180)
 * gives (207, -225), the spot passed for the angry pose.
 */
const worn = (x: number, y: number, hidden: boolean) => prop(bag, { x, y, width: 80, hidden });

/** A coat on its own. */
const coat = draw(200, 230, place(garment({ look: 'man', wear: 'greatcoat' }, /^(torso|collar|skirt|arm|forearm)/), -100, -76, { width: 400 }));
/**
 * Uses the same 'ushanka' as the husband's slot, so the hat being dragged matches the one that
 * appears on his head.
 */
const cap = draw(240, 210, place(hat('ushanka'), -40, -18));
/**
 * Drawn on 大哥 and moves with him, while the rubbing area c7 is placed separately. Once he is put
 * at (-305, 0) inside 背景 at (300, -150), the snow at y -130 lands on (-5, -280), exactly where c7
 * lies. Move one and the other must follow.
 */
const snow = draw(130, 110, [oval(34, 26, 24, 16, '#ffffff'), oval(96, 40, 22, 18, '#ffffff'), oval(40, 74, 26, 18, '#ffffff'), oval(92, 88, 24, 16, '#ffffff'), disc(66, 54, 9, '#e4f0ff')]);
const gifts = draw(
  420,
  330,
  place(barrel({ width: 190 }), 10, 90),
  place(icon('ear-of-corn'), 30, 20, { width: 110 }),
  place(icon('goose'), 190, 60, { width: 210 }),
  place(icon('garlic'), 120, 30, { width: 90 }),
  place(frozenPear, 200, 230, { width: 110 }),
  place(frozenPear, 285, 235, { width: 110 }),
);

/** She likes him a little better. */
const liked = [sound('coin'), finish('updateMoeny_10')];
/**
 * Kept last in the rules for right moves. In the touch rules it follows `reach`, so the new number
 * is already held when it runs; drops that only earn a remark leave it out.
 */
const done = finish('updateWin');

/**
 * The two drop rules of 大哥 exclude each other: s1 needs '1' to be absent, s10 needs it present.
 * The first drop snaps him to the middle of s1 and makes that his new starting position. Rules
 * with a condition stand before their general fallback, as in t2 and 小美, and should keep that
 * order. In `won`, 闪光 must be shown before it fades, because it starts both hidden and at opacity
 * 0; it then rises to 255 in 0.1 seconds and falls back in 0.4.
 */
export default level15(66, {
  name: '大嫂别生气',
  title: '哄好大嫂，拍张合影',
  hint: [
    ['1', '大哥害羞，躲在一边。把他拖到大嫂左边。'],
    ['2', '零下三十度！军大衣给大哥穿上。'],
    ['3', '耳朵也怕冻，狗皮帽给大哥戴上。'],
    ['6', '大哥捂着脸怎么拍？点点他的手。'],
    ['7', '大哥裤子上全是雪，来回拍掉它。'],
    ['4', '大嫂也比个耶！点点她。'],
    ['5', '小姑娘看上了兔子包，借给她吧。'],
    ['8', '雪人挡镜头啦，请它让让。'],
    ['9', '刮了胡子再亲！剃须刀给大哥。'],
    ['10', '都齐了，把大哥拖到大嫂脸上亲一口！'],
  ],
  room: room('snow', { furnished: false }),
  music: 'festive',
  data: { moneyTitleStr: '大嫂好感', moneyUnit: '分', downTimeNum: 180 },
  script: component(Level_15_66),
  sounds: {
    '10_1': lines('woman', 'angry', '别给我整这死出嗷！')['别给我整这死出嗷！']!,
    '10_2': lines('man', 'happy', '媳妇儿，别生气了奥，最稀罕你了')['媳妇儿，别生气了奥，最稀罕你了']!,
  },
  things: {
    好感: area({ y: 500, width: 10, height: 10 }, component(MoneyItem)),
    小美: person({ look: 'woman', age: 'teen', wear: 'hoodie', colour: '#ffd0e0', hat: 'rabbit' }, { x: -285, y: -150 }),
    小丽: person({ look: 'woman', age: 'teen', hair: 'bob', wear: 'hoodie', colour: '#bfe0ff', hat: 'headphones' }, { x: -155, y: -165 }),
    小美的包: prop(bag, { x: -240, y: -235, width: 76, hidden: true }),
    s5: area({ x: -285, y: -150, width: 130, height: 330 }),
    大嫂花棉袄生气: person({ look: 'auntie', hat: 'scarf' }, { x: 145, y: -145, plays: '生气' }),
    大嫂花棉袄比耶: person({ look: 'auntie', hat: 'scarf' }, { x: 145, y: -145, plays: '挥手', hidden: true }),
    大嫂生气表情: prop(icon('anger-symbol'), { x: 52, y: 95, width: 70 }),
    大嫂开心表情: prop(icon('two-hearts'), { x: 52, y: 105, width: 90, hidden: true }),
    大嫂生气状态兔子包: worn(207, -225, false),
    大嫂比耶状态兔子包: worn(243, -140, true),
    c4: area({ x: 155, y: -90, width: 170, height: 320, hidden: true }),
    包层: area({ x: -187, y: -45, width: 10, height: 10 }),
    t5: area({ inside: '包层', x: 394, y: -180, width: 96, height: 130 }),
    手里的包: prop(bag, { inside: 't5', width: 90, hidden: true }),
    背景: area({ x: 300, y: -150, width: 10, height: 10 }),
    s1: area({ x: -5, y: -150, width: 150, height: 400 }),
    大哥: area({ inside: '背景', x: -14, y: -55, width: 200, height: 420 }),
    // All of him: hats, coats and razors go where the player drops them.
    正脸: area({ inside: '大哥', width: 150, height: 400 }),
    ...byName(BODIES, body),
    表情: area({ inside: '大哥', width: 10, height: 10 }),
    大哥害羞表情: prop(icon('sweat-droplets'), { inside: '表情', x: 84, y: 170, width: 56 }),
    大哥开心表情: prop(icon('sparkles'), { inside: '表情', x: 84, y: 175, width: 60, hidden: true }),
    大哥狗皮帽子正面: area({ inside: '大哥', width: 10, height: 10 }),
    热气: prop(icon('hot-springs'), { inside: '大哥狗皮帽子正面', x: -6, y: 235, width: 60, hidden: true }),
    侧脸: area({ inside: '大哥', width: 10, height: 10, hidden: true }),
    亲亲: kissing(null),
    大哥络腮胡侧面: kissing('full'),
    雪: prop(snow, { inside: '大哥', y: -130, width: 110 }),
    // Over him, once he stands there: a finger that rubs must not carry him away.
    c6: area({ x: -5, y: -60, width: 170, height: 210, hidden: true }),
    c7: area({ x: -5, y: -280, width: 150, height: 130, hidden: true }),
    s10: area({ x: 160, y: -20, width: 190, height: 220, hidden: true }),
    雪人: prop(icon('snowman'), { x: -215, y: -320, width: 320, voice: 'ghost' }),
    t2: prop(coat, { x: 60, y: -530, width: 130 }),
    t3: prop(cap, { x: 200, y: -540, width: 120 }),
    剃须刀: prop(icon('razor'), { x: 315, y: -540, width: 100 }),
    特产: prop(gifts, { x: -190, y: -330, width: 380, hidden: true }),
    闪光: prop(draw(75, 125, path('M0 0H75V125H0Z', '#ffffff')), { width: 750, height: 1250, opacity: 0, hidden: true, zIndex: 95 }),
  },
  start: [say('小美', '要走啦，大家合个影！', 'happy'), say('大嫂花棉袄生气', '不拍！他忘了我生日！', 'angry')],
  touches: {
    t5: [freely(onPress(show('手里的包'))), freely(onRelease(hide('手里的包')))],
    c4: onTouch(finish('滑动大嫂'), hide('c4', '大嫂生气表情'), liked, reach('4'), say('大嫂花棉袄比耶', '哼，拍就拍！', 'happy'), done),
    c6: onTouch(finish('滑动大哥'), hide('c6'), liked, reach('6'), done),
    c7: onRub(0.25, sound('rub'), fadeTo('雪', 0), hide('雪', 'c7'), liked, reach('7'), done),
    雪人: onTouch(liked, reach('8'), goOn(), say('雪人', '打扰了，我让让。', 'scared'), moveTo('雪人', { x: -620, y: -320 }, 0.6), hide('雪人'), done),
    大嫂花棉袄生气: onTap(say('大嫂花棉袄生气', '让他自己过来哄我！', 'angry')),
    大嫂花棉袄比耶: onTap(say('大嫂花棉袄比耶', '想亲我？先收拾利索了！', 'sly')),
    大哥: onTap(say('小丽', '大哥太害羞，拖他一把！', 'happy')),
    小丽: onTap(say('小丽', '冻得我想回南方！', 'sad')),
  },
  items: {
    小美: [tapped({ if: ['5'] }, say('小美', '兔子包背着真可爱！', 'happy')), tapped({}, say('小美', '大嫂的兔子包好可爱！', 'happy'))],
    大哥: [
      dropped('s10', { if: ['1'] }, finish('亲大嫂'), wait(2.1), done),
      dropped('s1', { unless: ['1'], adds: ['1'] }, put('大哥', { x: -305, y: 0 }), step({ type: 'setInitPos', node: '大哥' }), step({ type: 'setSize', node: '大哥', value: { w: 0, h: 0 } }), show('c4', 'c6', 'c7'), liked, say('小丽', '大哥，靠近点呀！', 'happy'), done),
    ],
    t2: [
      dropped('正脸', { if: ['6'], adds: ['2'] }, hide('t2', '大哥普通衣服比耶'), show('大哥军大衣比耶'), liked, say('小丽', '哇，霸道总裁！', 'happy'), done),
      dropped('正脸', { adds: ['2'] }, hide('t2', '大哥普通衣服捂脸'), show('大哥军大衣捂脸'), liked, say('小丽', '哇，霸道总裁！', 'happy'), done),
      ...(['大嫂花棉袄生气', '大嫂花棉袄比耶', '小美'] as const).map((who) => dropped(who, {}, say('小丽', '大哥穿得最少，给他！'))),
    ],
    t3: [
      dropped('正脸', { adds: ['3'] }, hide('t3'), popUp('热气'), BODIES.map((each) => wear(each, '帽子', '帽子')), liked, say('小美', '这下耳朵不冻了！', 'happy'), done),
      dropped('小丽', {}, say('小丽', '我有耳罩，给大哥！')),
    ],
    t5: dropped('s5', { adds: ['5'] }, hide('t5', '大嫂生气状态兔子包', '大嫂比耶状态兔子包'), show('小美的包'), liked, say('小美', '谢谢大嫂！', 'happy'), done),
    剃须刀: [
      dropped('正脸', { adds: ['9'] }, hide('剃须刀'), sound('rub'), BODIES.map((each) => part(each, 'beard', false)), liked, say('小丽', '哇，大哥好帅！', 'surprised'), done),
      dropped('大嫂花棉袄生气', {}, moveHome('剃须刀'), say('小丽', '是给大哥刮胡子的！', 'scared')),
    ],
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'] },
  won: [
    wait(0.3),
    sound('shutter'),
    show('闪光'),
    fadeTo('闪光', 255, 0.1),
    fadeTo('闪光', 0, 0.4),
    say('小美', '亲上了！拍到啦！', 'happy'),
    say('大嫂花棉袄比耶', '带点特产再走！', 'happy'),
    popUp('特产', 0.4),
    sound('thud'),
    meanwhile(shake('特产', 0.4, 4)),
    play('小美', '惊讶'),
    play('小丽', '惊讶'),
    say('小丽', '嫂子，我们坐飞机的！', 'scared'),
    wait(0.4),
  ],
  lost: [say('小美', '飞机要飞了，下次再拍！', 'sad'), play('小丽', '哭', 0.8)],
  roads: {
    win: [
      drag('大哥', 's1'),
      drag('t2', '正脸'),
      drag('t3', '正脸'),
      tap('c6'),
      rub('c7'),
      drag('大哥', 's10'),
      tap('c4'),
      drag('t5', 's5'),
      tap('雪人'),
      drag('剃须刀', '正脸'),
      drag('大哥', 's10'),
    ],
  },
});
