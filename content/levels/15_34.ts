/*
 * Builds a dressing puzzle from one table, needs, which gives every need two items and the state
 * that marks the wrong one. The items' pictures, their drop rules, the win and mistake states and
 * both roads are all derived from that table, while positions come from shelf. Dropping an item on
 * the daughter records the need as met and puts its look in the slot named after the need. Once
 * all the needs are met, a tap on mum's phone goes on to the verdict. The mistakes also select
 * what dad confesses through regret.
 */
import { Level_15_34 } from '../../src/script/game/Game_15/Level_15_34';
import { worn } from '../art/cast/dressing';
import { both } from '../art/figure/face';
import { icon } from '../art/icons';
import { vacuumCleaner } from '../art/mealtime';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path, turn } from '../art/shapes';
import { clothes, garment, hairdo, headOf, nothing, onFace, onHead, wider, wig } from '../art/wardrobe';
import { component } from '../kit';
import {
  byName, checkWin, drag, dropped, finish, headOnly, hide, level15, meanwhile, moveBy, onTap, person, play, press, prop, regrets, say, shake, show,
  sound, tap, tapped, used, wear,
} from '../kit/level';

const girl = { look: 'girl', age: 'adult' } as const;
/**
 * Shared by both drawn hairstyles, so the standing tuft and the tousled outline match.
 */
const HAIR = '#3b2a35';

/** Straight up, as a vacuum cleaner leaves it. */
const fountain = onHead(
  path('M-20 -160C-34 -214 -84 -196 -78 -236C-52 -222 -44 -244 -30 -254C-20 -236 -8 -252 4 -262C10 -240 24 -248 38 -250C40 -228 62 -226 82 -232C84 -198 34 -212 20 -160z', HAIR),
  place(hairdo('bowl'), -160, -220),
  box(-26, -180, 52, 16, 8, '#f8394b'),
);
/**
 * The spiky outline is drawn first and the bowl cut over it, at the same offset as in the
 * fountain, so the hair sits alike on the head in both.
 */
const tousled = onHead(
  path('M-90 -60C-130 -80 -96 -100 -120 -130C-90 -126 -96 -170 -60 -164C-50 -196 -20 -176 -6 -196C10 -172 40 -198 52 -168C84 -176 84 -140 116 -136C98 -106 128 -84 90 -60C70 -112 -70 -112 -90 -60z', HAIR),
  place(hairdo('bowl'), -160, -220),
);
/**
 * The strands fan out from the middle one: i - 2 runs from -2 to 2, so the first ends 14 to the
 * left, the third hangs straight and the last ends 14 to the right.
 */
const mop = draw(
  150,
  150,
  turn(
    38,
    75,
    75,
    line('M75 -8V84', '#d3935a', 13),
    box(44, 78, 62, 24, 8, '#2f9bf4'),
    [50, 62, 75, 88, 100].map((x, i) => line(`M${x} 102q${(i - 2) * 5} 24 ${(i - 2) * 7} 46`, i % 2 ? '#d9dfea' : '#9aa6bd', 14)),
  ),
);
/**
 * The frightened phone is placed inside the happy one at the same width, so showing it covers her
 * face, and shaking 妈妈 moves both.
 */
const phone = (mood: 'happy' | 'scared') =>
  draw(
    190,
    310,
    box(0, 0, 190, 310, 26, '#3b2f4a'),
    box(10, 12, 170, 286, 18, '#bfe8ff'),
    path('M10 298Q10 220 95 220Q180 220 180 280Q180 298 162 298z', '#f28ab2'),
    place(headOf({ look: 'mum', hair: 'bob', mood }), -25, 28, { width: 240 }),
  );

const smudges = onFace(disc(-46, 18, 15, '#a8663f'), disc(38, 30, 12, '#a8663f'), disc(8, 44, 9, '#e0605a'));
/**
 * Each stroke is written once and mirrored through side. The last two digits of the colour make it
 * partly transparent, so the face shows through the wet streaks.
 */
const mopped = onFace(both((side) => [line(`M${side * 66} 4L${side * 26} 22`, '#8b93a8aa', 13), line(`M${side * 62} 30L${side * 34} 42`, '#8b93a8aa', 13)]));
/**
 * Subtracting the width keeps the right edge at 110 and, for a square icon, the foot at 330. The
 * backpack of 100 starts at 10, 230 and the suitcase of 150 at -40, 180, so both stand on the same
 * ground.
 */
const beside = (name: 'backpack' | 'luggage', width: number) => draw(400, 420, place(icon(name), 110 - width, 330 - width, { width }));

/** What each of her needs can get: mum's way, dad's way, and how she likes either. */
const needs = {
  头发: [['头绳', icon('ribbon'), '马尾', '我是小兔子！'], ['吸尘器', vacuumCleaner(), '冲天', '我是小菠萝！'], 'over1'],
  脸: [['香皂', icon('soap'), '干净', '香喷喷的！'], ['拖把', mop, '花脸', '凉飕飕的！'], 'over2'],
  衣服: [['裙子', icon('dress', { recolour: { '#46a4fb': '#ffd24a', '#6b438b': '#f5813c' } }), '裙子', '转圈圈！'], ['西装', icon('necktie'), '西装', '我是大老板！'], 'over3'],
  早饭: [['牛奶', icon('glass-of-milk'), '奶胡子', '咕咚咕咚！'], ['咖啡', icon('hot-beverage'), '瞪眼', '我不困了！一点也不！'], 'over4'],
  行李: [['书包', icon('backpack'), '书包', '装零食咯！'], ['行李箱', icon('luggage'), '行李箱', '我要去旅游！'], 'over5'],
  鞋: [['球鞋', icon('running-shoe', { recolour: { '#9b9b9b': '#f5813c' } }), '球鞋', '一二一！'], ['高跟鞋', icon('high-heeled-shoe', { recolour: { '#ca0b4a': '#f5813c' } }), '高跟鞋', '我长高啦！'], 'over'],
} as const satisfies Record<string, readonly [Choice, Choice, string]>;
type Choice = readonly [thing: string, picture: Picture, looks: string, joy: string];
type Need = keyof typeof needs;
/**
 * The union of item names from both columns. It is read off the table, so a new item there widens
 * the type by itself.
 */
type Item = (typeof needs)[Need][0 | 1][0];
type Mistake = (typeof needs)[Need][2];
/**
 * Object.keys gives plain strings, hence the cast. These keys serve as state names and as slot
 * names on the daughter, so renaming one means renaming its slot too.
 */
const wants = Object.keys(needs) as Need[];

/** Whatever she had of that kind goes back to the shelf. */
const rulesOf = (need: Need, way: 0 | 1) => {
  const [mums, dads, mistake] = needs[need];
  // The chosen way comes first and its rival second; from the rival only the name is needed, to
  // show it again.
  const [[item, , looks, joy], [other]] = way === 0 ? [mums, dads] : [dads, mums];
  // Both ways add the need, so a wrong choice still counts as done; the mistake state tells them
  // apart. The vacuum cleaner adds 头发 and over1, and a later drop of the ribbon removes over1
  // while 头发 stays.
  return dropped<'女儿', Need | Mistake, Item | '女儿'>(
    '女儿',
    way === 0 ? { adds: [need], removes: [mistake] } : { adds: [need, mistake] },
    sound('pop'),
    used(item),
    show(other),
    wear('女儿', need, looks),
    say('女儿', joy, 'happy'),
  );
};
/** Who looks at her hears what gave dad away. */
const regret = regrets({
  speaker: '爸爸',
  voice: 'man',
  lines: [
    { haveSates: ['over1'], info: '头发…是吸尘器扎的。' },
    { haveSates: ['over2'], info: '脸…是拖把洗的。' },
    { haveSates: ['over3'], info: '西装…是我的。' },
    { haveSates: ['over4'], info: '早饭…是一杯咖啡。' },
    { haveSates: ['over5'], info: '书包…我拿成行李箱了。' },
    { haveSates: ['over'], info: '鞋…是你的高跟鞋。' },
  ],
});

/**
 * The two items of one need share a column, and mum's and dad's ways alternate along each row, so
 * neither row is the right answer by itself.
 */
const shelf = { 头绳: [-300, -380], 拖把: [-180, -390], 牛奶: [-60, -380], 西装: [60, -380], 书包: [180, -380], 高跟鞋: [300, -380], 吸尘器: [-290, -490], 香皂: [-160, -495], 咖啡: [-50, -490], 裙子: [65, -490], 行李箱: [185, -485], 球鞋: [300, -480] } as const;
/**
 * Keyed by item name, so names must be unique across the whole table: a repeated one would
 * silently take the later picture.
 */
const pictures = Object.fromEntries(wants.flatMap((need) => [needs[need][0], needs[need][1]].map(([item, picture]) => [item, picture])));
const items = Object.keys(shelf) as Item[];

/**
 * The daughter is built bald, barefoot and in a vest because hair, shoes and clothes come from
 * slots. The looks column of needs has to match the picture names there; the first picture in each
 * slot is the state before any item is used. regret has to be passed on in four places: talkInfos,
 * sounds, things and the lost list. After a loss, revived resets the phone and dad but leaves her
 * outfit alone, so the player swaps the wrong items one by one.
 */
export default level15(34, {
  name: '爸爸送娃上学',
  title: '妈妈出差，帮爸爸打扮好女儿',
  hint: '爸爸的办法都很快，妈妈看了会晕倒！按妈妈的办法来，六样都弄好，再点“提交”。',
  answer: ['吸尘器扎头，拖把洗脸？', '妈妈会连夜飞回来的！'],
  room: room('nursery'),
  music: 'playful',
  data: { commitButton: true, talkInfos: regret.talks },
  sounds: regret.sounds,
  script: component(Level_15_34),
  things: {
    妈妈: prop(phone('happy'), { x: -270, y: 150, width: 150, angle: 6 }),
    吓坏的妈妈: prop(phone('scared'), { inside: '妈妈', width: 150, hidden: true }),
    爸爸: person('dad', { x: 235, y: -90, size: 0.95 }),
    女儿: person(
      {
        look: 'girl',
        hair: 'bald',
        wear: 'vest',
        shoes: 'bare',
        slots: {
          衣服: worn('hips', { 睡衣: clothes({ ...girl, wear: 'pyjamas', shoes: 'bare' }), 裙子: clothes({ ...girl, shoes: 'bare' }), 西装: wider(clothes({ look: 'clerk', build: 'plump', shoes: 'bare' }), 1.15) }),
          鞋: worn('hips', { 光脚: nothing, 球鞋: garment({ ...girl, shoes: 'sneakers' }, /^foot/), 高跟鞋: garment({ ...girl, shoes: 'heels' }, /^foot/) }),
          行李: worn('hips', { 空手: nothing, 书包: beside('backpack', 100), 行李箱: beside('luggage', 150) }),
          脸: { on: 'head', pictures: { 脏: smudges, 干净: nothing, 花脸: mopped } },
          早饭: { on: 'head', pictures: { 饿: nothing, 奶胡子: onFace(oval(0, 30, 26, 8, '#ffffff')), 瞪眼: onFace(both((side) => [disc(side * 34, 4, 24, '#ffffff'), disc(side * 34, 4, 6, '#2a2030')])) } },
          头发: { on: 'head', pictures: { 乱: tousled, 马尾: wig('pigtails'), 冲天: fountain } },
        },
      },
      { x: 0, y: -150, size: 1.15 },
    ),
    ...regret.things,
    ...byName(items, (name) => prop(pictures[name]!, { x: shelf[name][0], y: shelf[name][1], height: 100 })),
  },
  start: [headOnly('女儿'), say('爸爸', '打扮好了点“提交”，发给妈妈看！', 'happy')],
  touches: {
    爸爸: onTap(say('爸爸', '吸尘器扎头发，三秒！', 'happy')),
    女儿: onTap(say('女儿', '妈妈都给我扎兔子辫！')),
  },
  items: {
    ...Object.fromEntries(wants.flatMap((need) => ([0, 1] as const).map((way) => [needs[need][way][0], rulesOf(need, way)]))) as Record<Item, ReturnType<typeof rulesOf>>,
    妈妈: [tapped({ if: wants }, sound('shutter'), finish('判断胜利'), checkWin()), tapped({}, shake('妈妈', 0.3), say('女儿', '等等，还没打扮好！', 'scared'))],
  },
  states: { win: wants, other: wants.map((need) => needs[need][2]) },
  won: [
    say('妈妈', '哇，打扮得真好看！', 'happy'),
    play('爸爸', '得意'),
    say('爸爸', '小意思！走，上学去！', 'happy'),
    say('妈妈', '可今天是星期天呀。', 'surprised'),
    // She steps aside, so that he falls inside the picture.
    meanwhile(moveBy('女儿', { x: -75 }, 0.3), moveBy('爸爸', { x: -55 }, 0.3)),
    play('爸爸', '晕倒', 1.2),
    say('女儿', '耶！再打扮一遍！', 'happy'),
  ],
  lost: [
    show('吓坏的妈妈'),
    shake('妈妈', 0.6, 14),
    say('妈妈', '这是谁家的孩子？！', 'scared'),
    play('爸爸', '害羞'),
    say('爸爸', '你亲生的…', 'sad'),
    regret.told,
    say('妈妈', '我才出差一天！！', 'angry'),
  ],
  revived: [hide('吓坏的妈妈'), play('爸爸', '待机'), say('爸爸', '快换！她去买机票了！', 'scared')],
  roads: {
    win: [...wants.map((need) => drag(needs[need][0][0], '女儿')), press('commitBtn')],
    lose: [...wants.map((need) => drag(needs[need][1][0], '女儿')), tap('妈妈')],
  },
});
