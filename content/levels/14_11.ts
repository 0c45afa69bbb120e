/*
 * Builds a level in which a groom is cleaned, masked and dressed in a fixed dependence of steps.
 * Four cares come from the table `cares`, while the mud pot and the shirt are written out because
 * their result depends on what was done before. The cucumber's state '5' opens the way for the
 * mask, and the states in `all` open it for the shirt, whose drop then calls `judge`. Mud or shirt
 * too early brings a warning state first, and the same mistake again leads to `judge` as well.
 * `chapter` moves the story titles along with these steps.
 */
import { Level_14_11 } from '../../src/script/game/Game_14/Level_14_11';
import { icon } from '../art/icons';
import { draw, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, line, oval, path } from '../art/shapes';
import { garment, nothing, onFace, onHead } from '../art/wardrobe';
import { component } from '../kit';
import {
  bone, drag, dropped, finish, hide, judge, level14, lift, LOW_PICTURE, meanwhile, moveHome, moveTo, onTap, person, play,
  popUp, prop, run, say, show, slot, sound, useUp, wait, wear, type Acts, type Ends, type Slot,
} from '../kit/level';

/**
 * These names link drops to each other and to `states`; '5' is what 黄瓜 adds and what the mud pot
 * asks for.
 */
type State = '肥皂' | '剃刀' | '牙刷' | '5' | '面膜' | '红衫' | '泥膜' | '馋泥' | '急穿';
const [left, right] = [-1, 1];

/**
 * Each triple is x, y and size, with the height at 0.7 of the width. The last two digits of the
 * colour, c0, leave the spots about three quarters opaque, so the skin shows through.
 */
const dirt = onFace([[-60, -26, 20], [58, 10, 24], [-46, 44, 16], [26, -60, 18]].map(([x, y, size]) => oval(x!, y!, size!, size! * 0.7, '#8a5a3cc0')));
/**
 * Six columns by three rows make 18 bristles. Taking |x| / 4 off y lifts the rows towards the
 * cheeks: the first one starts at 44 for x = 24 and at 36 for x = 56. Nothing grows between -24
 * and 24.
 */
const stubble = onFace([-56, -40, -24, 24, 40, 56].flatMap((x) => [50, 62, 74].map((y) => line(`M${x} ${y - Math.abs(x) / 4}l3 8`, '#4a3350', 5))));
/**
 * The small pale disc comes second and sits 2 to the left and 3 up, so it lies on the red one like
 * a highlight.
 */
const pimples = onFace([[-64, 12], [-48, 30], [62, 0], [48, 26], [-10, -46], [34, -42]].map(([x, y]) => [disc(x!, y!, 10, '#e0304a'), disc(x! - 2, y! - 3, 4, '#fff0d8')]));
const teeth = onFace(box(-18, 50, 36, 15, 5, '#d8b23c'), line('M-6 50v14M6 50v14', '#9c7a20', 3));
const cucumber = onFace([left, right].map((side) => [disc(side * 34, -2, 27, '#4fa83a'), disc(side * 34, -2, 22, '#d6f0a0'), [0, 120, 240].map((a) => disc(side * 34 + 10 * Math.cos(a), -2 + 10 * Math.sin(a), 3, '#8fc060'))]));
const mask = onFace(path('M-78 -40Q-60 -76 0 -78Q60 -76 78 -40Q92 26 56 66Q0 92 -56 66Q-92 26 -78 -40z', '#7a6a58'), line('M-50 -48q24 -14 50 -12M-58 34q8 20 26 30', '#9c8a74', 8));
/**
 * The mud covers the whole head, so it brings eyes of its own, listed after the path to lie on top
 * of it.
 */
const muddy = onHead(path('M-88 -96Q-70 -160 0 -160Q70 -160 88 -96Q104 -30 66 4Q34 18 0 10Q-34 18 -66 4Q-104 -30 -88 -96z', '#6b4630'), [[-34, -70], [34, -70]].map(([x, y]) => [disc(x!, y!, 20, '#ffffff'), disc(x!, y!, 9, '#2c2430')]), [[-60, -130], [50, -26], [-52, -20]].map(([x, y]) => disc(x!, y!, 12, '#8a6044')));
/**
 * Shared by the figure and the shirt cut for it, so both have the same build; a change here
 * reaches the two together.
 */
const groom = { look: 'pigMonk', wear: 'vest', colour: '#f4ecf7', second: '#5a6a9a' } as const;
/**
 * Only torso and collar are taken, for the worn shirt. It hangs on the bone 红衫, which is switched
 * off at the start and on when he puts it on; `shirtAlone` is the one that lies beside him until
 * then.
 */
const shirt = garment({ ...groom, colour: '#f0304a' }, /^(torso|collar)$/);
const shirtAlone = draw(170, 150, path('M34 8H62Q85 36 108 8H136L162 60L136 74V142H34V74L8 60z', '#d01c38'), path('M40 8H62Q85 36 108 8H130L130 136H40z', '#f0304a'), disc(85, 84, 26, '#ffd54a'), disc(85, 84, 16, '#d01c38'), disc(85, 84, 7, '#ffd54a'));
const cloth = onHead(path('M-88 -60Q-96 -178 0 -182Q96 -178 88 -60L102 18Q50 44 0 30Q-50 44 -102 18z', '#e0203c'), path('M-88 -60Q-96 -178 0 -182Q-62 -160 -66 -60L-74 32L-102 18z', '#f2506a'), disc(0, -70, 30, '#ffd54a'), disc(0, -70, 19, '#e0203c'), disc(0, -70, 8, '#ffd54a'), line('M-99 18Q-50 42 0 28Q50 42 99 18', '#ffd54a', 9));
const mudPool = draw(420, 110, oval(210, 62, 205, 46, '#5a3a28'), oval(205, 54, 180, 34, '#7a5238'), oval(150, 46, 50, 8, '#9c7454'));
const mudPot = draw(120, 110, oval(60, 30, 52, 16, '#f4ecf7'), path('M8 30H112L100 100Q60 112 20 100z', down('#8fd0c0', '#4fa898')), oval(60, 30, 42, 11, '#6b4630'), oval(52, 22, 22, 10, '#7f583e'));
/**
 * The upper 200 of the 566 stay empty, and the first box fills the rest down to the edge. Three
 * cupboard doors share the width of 750: one every 250, starting at 125, each 224 wide, which
 * leaves 26 between two of them.
 */
const table = draw(
  750,
  566,
  box(0, 200, 750, 366, 0, '#a05a3c'),
  box(0, 200, 750, 170, 0, down('#ffd2a8', '#eaa070')),
  box(0, 200, 750, 10, 0, '#fff0d8'),
  [125, 375, 625].map((x) => [box(x - 112, 392, 224, 150, 18, '#7f4230'), box(x - 106, 396, 212, 134, 16, down('#c97a52', '#b0623e')), disc(x, 460, 14, '#ffd54a')]),
);
/**
 * The light box lies 6 higher than the dark one of the same width, which leaves a rim of 6 at the
 * bottom.
 */
const tray = draw(186, 140, box(0, 6, 186, 134, 30, '#c9707f'), box(0, 0, 186, 132, 30, down('#fffaf4', '#ffe0dc')));

interface Care {
  picture: Picture;
  adds: State;
  /**
   * The slot handed to `useUp` with this one; it has to be listed in `later` too, as 黄瓜 and 牙刷
   * are.
   */
  next?: string;
  acts: readonly Acts<'八戒', never, never>[];
}
/**
 * The keys stay literal through `as const`, and the bar's type is made from them. 肥皂 leads to 黄瓜,
 * so the mud pot, which is there from the start, can be tried before anything to cover his eyes is
 * at hand.
 */
const cares = {
  肥皂: { picture: icon('soap'), adds: '肥皂', next: '黄瓜', acts: [sound('bubbles'), wear('八戒', '脏', '无'), say('八戒', '原来我是粉的！', 'happy')] },
  黄瓜: { picture: icon('cucumber'), adds: '5', acts: [sound('pop'), wear('八戒', '黄瓜片', '黄瓜片'), say('八戒', '贴着？不是吃的？', 'surprised')] },
  剃刀: { picture: icon('razor'), adds: '剃刀', next: '牙刷', acts: [sound('cut'), wear('八戒', '胡茬', '无'), say('八戒', '轻点，别刮成肉片！', 'scared')] },
  牙刷: { picture: icon('toothbrush'), adds: '牙刷', acts: [sound('rub'), wear('八戒', '黄牙', '无'), say('八戒', '亮得能照明！', 'happy')] },
} as const satisfies Record<string, Care>;
/**
 * Taken from the table, so a further care at once becomes a condition for the shirt and for
 * winning. 面膜 is added by hand, since the mud pot is not in `cares`.
 */
const all = [...Object.values(cares).map(({ adds }) => adds), '面膜'] as const;

/**
 * No care calls `judge`: the shirt needs all of them and comes last, so the level is settled
 * there. The cast to `Care` makes `next` readable on entries that have none.
 */
const care = Object.entries(cares as Record<string, Care>).map(([name, { picture, adds, next, acts }]) => [
  name,
  slot<string, Ends, State>(
    picture,
    dropped('八戒', { adds: [adds] }, useUp(name, next), acts),
    dropped('媒婆', {}, say('媒婆', '我天生丽质！', 'sly')),
  ),
]);

const chapters = ['第一回　老猪照镜嫌脸脏', '第二回　见泥心痒难自控', '第三回　红衫上身等花轿', '末回　揭开盖头是师父'];
/**
 * Titles are counted from 1 here and from 0 in the names: `chapter(1)` finishes `storyTitle_0`.
 * With four titles `nth` runs from 1 to 4.
 */
const chapter = (nth: number) => finish(`storyTitle_${nth - 1}`);

/**
 * In the mud pot the case for '5' stands first, so that once the cucumber is on, an earlier 馋泥
 * does no harm. Chapter 2 belongs to that first sight of mud; whoever covers his eyes in time goes
 * from 1 to 3. The shirt follows the same pattern with `all` and 急穿, and a refused one moves home.
 * `revived` lifts both warnings, so the next mistake is only a warning again, and runs 红薄衫恢复 to
 * undo the shirt: back in its place, bone off, state 红衫 lifted.
 */
export default level14(11, {
  name: '八戒娶亲',
  title: '新娘快到了，给八戒收拾干净',
  hint: '八戒见了泥就想打滚！先用黄瓜片遮住他的眼，再敷泥膜。红衫最后穿。',
  answer: ['八戒见了泥就想打滚：', '先蒙眼，再敷脸！'],
  room: room('chamber', LOW_PICTURE),
  music: 'festive',
  data: { storyTitle: chapters },
  script: component(Level_14_11),
  more: { pictures: { 'img/道具栏': table, 'img/道具底': tray } },
  things: {
    泥坑: prop(mudPool, { x: -110, y: -290, hidden: true }),
    八戒: person(
      {
        ...groom,
        bones: { 红衫: { on: 'hips' } },
        slots: {
          红衫: { on: '红衫', picture: shirt, under: 'armLeft' },
          黄牙: { on: 'head', pictures: { 黄牙: teeth, 无: nothing } },
          痘: { on: 'head', pictures: { 痘: pimples, 无: nothing } },
          胡茬: { on: 'head', pictures: { 胡茬: stubble, 无: nothing } },
          脏: { on: 'head', pictures: { 脏: dirt, 无: nothing } },
          泥膜: { on: 'head', pictures: { 泥膜: mask, 无: nothing }, shown: '无' },
          黄瓜片: { on: 'head', pictures: { 黄瓜片: cucumber, 无: nothing }, shown: '无' },
          泥: { on: 'head', pictures: { 泥: muddy, 无: nothing }, shown: '无' },
        },
      },
      { x: -130, y: -110, size: 1.4 },
    ),
    媒婆: person('matchmaker', { x: 235, y: -100, size: 1.05 }),
    红薄衫: prop(shirtAlone, { x: 130, y: -150, width: 150 }),
    悟空: person('monkeyKing', { x: 285, y: -105, hidden: true }),
    新娘: person({ look: 'monk', wear: 'tang', colour: '#e0203c', slots: { 盖头: { on: 'head', pictures: { 盖头: cloth, 无: nothing } } } }, { x: 560, y: -100, size: 1.1 }),
  },
  states: { win: [...all, '红衫'], other: ['泥膜', '馋泥', '急穿'] },
  start: [chapter(1), bone('八戒', '红衫', false), say('媒婆', '新娘要到了！快收拾！', 'scared')],
  bar: {
    ...(Object.fromEntries(care) as Record<keyof typeof cares, Slot<never, Ends, State>>),
    泥膜: slot(
      mudPot,
      dropped('八戒', { if: ['5'], adds: ['面膜'] }, useUp('泥膜'), sound('rub'), wear('八戒', '泥膜', '泥膜'), wait(0.7), wear('八戒', '泥膜', '无'), wear('八戒', '黄瓜片', '无'), wear('八戒', '痘', '无'), sound('magic'), chapter(3), say('八戒', '痘没了！黄瓜呢？', 'happy')),
      dropped('八戒', { if: ['馋泥'], adds: ['泥膜'] }, say('八戒', '泥！我来啦！', 'happy'), say('媒婆', '眼睛没遮住！完了！', 'scared'), judge()),
      dropped('八戒', { adds: ['馋泥'] }, chapter(2), play('八戒', '喜欢'), say('八戒', '是泥！想打滚！', 'happy'), say('媒婆', '先遮住他的眼！', 'scared')),
      dropped('媒婆', {}, say('媒婆', '别弄脏我的衣裳！', 'angry')),
    ),
  },
  later: ['黄瓜', '牙刷'],
  touches: {
    八戒: onTap(say('八戒', '高老庄第一美男！', 'sly')),
    媒婆: onTap(say('媒婆', '这脸，得大修！', 'sly')),
  },
  items: {
    红薄衫: [
      dropped('八戒', { if: all, adds: ['红衫'], removes: ['馋泥', '急穿'] }, hide('红薄衫'), bone('八戒', '红衫', true), sound('magic'), wait(0.5), judge()),
      dropped('八戒', { if: ['急穿'], adds: ['红衫'] }, hide('红薄衫'), bone('八戒', '红衫', true), say('媒婆', '脸没弄好就穿上了！', 'scared'), judge()),
      dropped('八戒', { adds: ['急穿'] }, moveHome('红薄衫'), say('媒婆', '脸没弄好，别急着穿！', 'angry')),
      dropped('媒婆', {}, moveHome('红薄衫'), say('媒婆', '我又不是新郎！', 'sly')),
    ],
  },
  lists: {
    pop2: [hide('泥坑'), wear('八戒', '泥', '无'), wear('八戒', '痘', '无'), moveHome('八戒', 0)],
    红薄衫恢复: [moveHome('红薄衫', 0), bone('八戒', '红衫', false), lift('红衫')],
  },
  won: [
    sound('gong'),
    moveTo('新娘', { x: 90, y: -100 }, 0.8),
    say('八戒', '娘子，揭盖头啦！', 'happy'),
    sound('whoosh'),
    wear('新娘', '盖头', '无'),
    chapter(4),
    play('八戒', '惊讶'),
    hide('媒婆'),
    popUp('悟空'),
    say('新娘', '八戒，你戒了啥？', 'sly'),
    play('悟空', '大笑'),
    play('八戒', '跪', 0.4),
    say('八戒', '师…师父！', 'scared'),
    wait(0.6),
  ],
  lost: [
    sound('splash'),
    show('泥坑'),
    wear('八戒', '泥', '泥'),
    play('八戒', '开心'),
    meanwhile(moveTo('媒婆', { x: 75, y: -95 }, 0.4)),
    moveTo('新娘', { x: 255, y: -100 }, 0.5),
    play('媒婆', '惊讶'),
    say('新娘', '这婚，不结了！', 'angry'),
    moveTo('新娘', { x: 560, y: -100 }, 0.4),
  ],
  // He may have put it on after he saw the mud.
  revived: [show('红薄衫'), run('红薄衫恢复'), moveHome('媒婆', 0), lift('馋泥'), lift('急穿'), wear('八戒', '泥', '无'), play('八戒', '待机'), hide('泥坑'), say('媒婆', '追回来了！快接着收拾！', 'happy')],
  roads: {
    win: [drag('肥皂', '八戒'), drag('剃刀', '八戒'), drag('牙刷', '八戒'), drag('黄瓜', '八戒'), drag('泥膜', '八戒'), drag('红薄衫', '八戒')],
    lose: [drag('泥膜', '八戒'), drag('泥膜', '八戒')],
  },
});
