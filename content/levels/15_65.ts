/*
 * Defines level 65, a counter where eight customers say their names and the player spells them by
 * dragging character tiles onto paper and tapping the writing hand. One table of customers feeds
 * nearly everything: figures, faces, spoken lines, bubbles and tiles are generated from it under
 * the customer's name. The visitors share a single skeleton with one animation per name, so
 * changing customer means changing animation and face, not the thing. The component is given the
 * skeleton, the hearts, the bubble and the two rows of the paper.
 */
import { ClipPlayer, Layout, Skeleton } from '#engine';
import { Level_15_65 } from '../../src/script/game/Game_15/Level_15_65';
import type { VoiceName } from '../../src/engine/audio/recipes';
import { rig, type FigureRecord } from '../art/figure';
import { counter } from '../art/furniture';
import { icon } from '../art/icons';
import { speechBubble } from '../art/panels';
import { draw, place } from '../art/picture';
import { sheet, signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, line } from '../art/shapes';
import { blankHead, clothes, expression } from '../art/wardrobe';
import { button, clip, component, label, node, ref, sprite } from '../kit';
import {
  area, byName, caption, drag, finish, level15, onTap, pause, popUp, prop, say, shake, sound, tap, tell, thing, wait, type Thing,
} from '../kit/level';

interface Customer {
  who: FigureRecord;
  says: string;
  voice: VoiceName;
  /**
   * The mood of the face named 平静. The mood is optional in a figure's record but required here,
   * because a face is always drawn from it.
   */
  idle: NonNullable<FigureRecord['mood']>;
  /** His tiles; a second one of a character has a 1 behind it. */
  tiles: readonly string[];
}

/**
 * The order counts: the spoken lines are numbered by position, from 1 for 钱多多 to 8 for 爱新觉罗铁蛋, so
 * inserting a customer renumbers those after. Tiles are listed as they appear and include wrong
 * ones, such as 少 and 浅 for 钱多多. 诸葛小明 lacks 诸 and 葛, which lie in the dictionary. Using satisfies
 * checks the entries yet keeps the keys as exact names.
 */
const customers = {
  钱多多: { says: '我叫钱多多，钱包的钱，多多的多！', who: { look: 'richMan', glasses: null }, voice: 'man', idle: 'sly', tiles: ['多', '少', '钱', '多1', '浅'] },
  马上到: { says: '快递员马上到！不是马上倒！', who: { look: 'courier' }, voice: 'boy', idle: 'calm', tiles: ['到', '马', '倒', '上', '晚'] },
  郝开心: { says: '我叫郝开心。看，我多开心。', who: { look: 'clerk', glasses: null }, voice: 'man', idle: 'asleep', tiles: ['开', '好', '心', '郝', '哭'] },
  梅烦恼: { says: '姓梅，梅花的梅！叫烦恼…', who: { look: 'beauty' }, voice: 'woman', idle: 'sad', tiles: ['恼', '没', '梅', '脑', '烦'] },
  杜子腾: { says: '我叫杜子腾！真不是肚子疼！', who: { look: 'uncle' }, voice: 'man', idle: 'scared', tiles: ['肚', '腾', '子', '疼', '杜'] },
  贾正经: { says: '贾宝玉的贾，正经的正经。', who: { look: 'headmaster', glasses: null }, voice: 'grandpa', idle: 'sly', tiles: ['假', '经', '贾', '不', '正'] },
  诸葛小明: { says: '我是诸葛小明，字典里有诸葛！', who: { look: 'scholar' }, voice: 'man', idle: 'thinking', tiles: ['猪', '明', '哥', '小'] },
  爱新觉罗铁蛋: { says: '朕乃爱新觉罗，下一行：铁蛋！', who: { look: 'emperor' }, voice: 'man', idle: 'calm', tiles: ['蛋', '罗', '新', '铁', '爱', '觉', '鸭'] },
} satisfies Record<string, Customer>;
type Name = keyof typeof customers;
const NAMES = Object.keys(customers) as Name[];

/** Hips 430 below the picture's top, the chin 112 above them. Below the collar clothes hide long hair, but not a beard. */
const COLLAR = 338;
/**
 * Paints the clothes, then the head over them, and for long hair the lower part of the clothes
 * once more on top, so that the hair falls behind the coat and the face stays free.
 */
const whole = (who: FigureRecord, isLongHaired: boolean) => {
  const worn = clothes(who);
  // The part of the clothes below the collar. They are shifted up by 220 - 338 = -118 and cut at
  // the top edge; placed at 338 later, they land at -118 + 338 = 220, exactly over the first copy.
  const coat = draw(400, 640 - COLLAR, place(worn, 0, 220 - COLLAR));
  return draw(400, 640, place(worn, 0, 220), place(blankHead(who), 40, 98), isLongHaired && place(coat, 0, COLLAR));
};
/**
 * Anyone missing here keeps the head above the clothes, which is what a beard hanging over the
 * collar needs.
 */
const longHaired: readonly Name[] = ['梅烦恼', '诸葛小明'];
/**
 * The body's joint lies at 430 of 640, at the hips. An animation shows the body of its name and
 * lets body and face bob, but it picks no face; that has to be chosen separately, by a name such
 * as 钱多多平静.
 */
const visitors = rig({
  pieces: {
    身: { pictures: byName(NAMES, (name) => whole(customers[name].who, longHaired.includes(name))), y: 130, joint: [0.5, 430 / 640] },
    铝合金开心脸: {
      pictures: Object.fromEntries(
        NAMES.flatMap((name) => {
          const { who, idle } = customers[name];
          // He is happy all the time, he says.
          const angry = name === '郝开心' ? idle : 'angry';
          // Three pairs of key and picture per customer. The flatMap around them removes one level
          // of nesting, so fromEntries gets a flat list of 24 pairs.
          return [
            [`${name}平静`, expression({ ...who, mood: idle })],
            [`${name}开心`, expression({ ...who, mood: 'laughing' })],
            [`${name}生气`, expression({ ...who, mood: angry })],
          ];
        }),
      ),
      y: 242,
    },
  },
  animations: Object.fromEntries(
    NAMES.map((name) => [
      name,
      {
        seconds: 2,
        pieces: {
          身: { show: [[0, name]], move: [[0, 0, 0], [1, 0, 6]] },
          铝合金开心脸: { move: [[0, 0, 0], [1, 0, 7]] },
        },
      },
    ]),
  ),
});

/**
 * The side of a tile before scaling, and also the height of both rows on the paper.
 */
const SIDE = 156;
const card = draw(SIDE, SIDE, box(3, 8, SIDE - 6, SIDE - 8, 20, '#c98a3c'), box(3, 0, SIDE - 6, SIDE - 9, 20, '#fff3d6'), box(11, 8, SIDE - 22, SIDE - 26, 14, '#fffbef'));
/**
 * The node keeps the full name, so that two tiles with the same character can be told apart, while
 * the label drops the 1: 多1 reads 多. At a scale of 0.5 a tile measures 78.
 */
const tile = (name: string, x: number, y: number) =>
  node(name, { x, y, width: SIDE, height: SIDE, scale: 0.5 }, sprite(card), node('字', { y: 6, color: 0x3b2f4a }, label(name.replace('1', ''), { size: 104 })));

const BUBBLE = { width: 460, height: 360 };
const bubble = speechBubble({ ...BUBBLE, tail: -130 });
/** Below what he says. Over a single row is room for what comes from the dictionary. */
const inBubble = (tiles: readonly string[]) => {
  // Five tiles stand as three and two, four fill one row, and seven stand as four and three.
  const columns = tiles.length === 5 ? 3 : 4;
  return tiles.map((name, i) => {
    // The last row is centred by what is left over. With five tiles the first row sits at -106, 0
    // and 106 and the second at -53 and 53. This works for two rows at most, so for up to eight
    // tiles.
    const inRow = i < columns ? columns : tiles.length - columns;
    return tile(name, ((i % columns) - (inRow - 1) / 2) * 106, i < columns && tiles.length > columns ? 18 : -84);
  });
};
const INK = 0x3b2f4a;
/**
 * One hidden group per customer, holding the spoken text and the tiles, and named like the
 * customer. The text shrinks if it is too long for the bubble.
 */
const groups = Object.fromEntries(
  NAMES.map((name) => [name, thing({ inside: '对话', width: 410, height: 310, hidden: true }, label(customers[name].says, { size: 34, color: INK, verticalAlign: 'top', overflow: 'shrink' }), inBubble(customers[name].tiles))]),
) as Record<Name, Thing>;
const answerOf = (text: string) => thing({ inside: '对话', y: 16, hidden: true }, label(text, { size: 52, color: INK }));

/**
 * The drop areas are derived from this size, but the positions of the rows are fixed: 上行 at 82 and
 * 下行 at -82, about a quarter of 330 from the middle. A new height means moving those too.
 */
const PAPER = { width: 716, height: 330 };
const pad = draw(PAPER.width, PAPER.height, place(sheet({ ...PAPER, lined: false }), 0, 0), line(`M20 ${PAPER.height / 2}H${PAPER.width - 20}`, '#e0d3b8', 5));
/**
 * Starts and ends at angle 0, so the hand comes to rest as it began. Its 0.6 seconds equal the
 * length of the sound 写字.
 */
const writes = clip('写', { '': { angle: [[0, 0], [0.12, -14], [0.24, 10], [0.36, -14], [0.48, 10], [0.6, 0]] } });

/**
 * Wide enough for the three dictionary tiles: 104 apart and 78 wide, they reach 143 to either side
 * of the middle, within 165.
 */
const openBook = draw(330, 150, box(0, 8, 330, 142, 14, '#8f4a2c'), box(8, 4, 154, 134, 8, '#fffaf0'), box(168, 4, 154, 134, 8, '#fffaf0'));
/** The tiles in their order, each at the end of the line; then the hand. */
const spelled = (...tiles: string[]) => [...tiles.map((each) => drag(each, 'paperRight')), tap('右手'), pause(1)];

/**
 * The roads show the rules of play. Tiles must be dragged in the order of the name, and for 诸葛小明
 * the dictionary has to be opened first. The name of six characters is split, with four tiles
 * dropped on paperTop and two on 下行, while shorter ones go to paperRight. The losing road hands in
 * three wrong names, as many as there are hearts.
 */
export default level15(65, {
  name: '取名窗口',
  title: '听他说，把名字拖到纸上',
  hint: '听他怎么说！把对的字按顺序拖到纸上，再点写字的手。诸葛两个字在字典里，六个字的名字要写两行。',
  answer: ['听声音写，别管意思。', '名字太长？换一行！'],
  room: room('bank', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 300 },
  script: component(Level_15_65, {
    spine: ref('客人', Skeleton),
    hp: ref('爱心'),
    dialogue: ref('对话'),
    paper: ref('上行'),
    paperBottom: ref('下行'),
  }),
  sounds: {
    写字: { kind: 'tone', name: 'rub', seconds: 0.6 },
    ...Object.fromEntries(NAMES.map((name, i) => [`${i + 1}`, { kind: 'speech', text: customers[name].says, voice: customers[name].voice } as const])),
    成功: { kind: 'tone', name: 'right' },
    失败: { kind: 'tone', name: 'wrong' },
  },
  things: {
    招牌: prop(signboard({ width: 250, height: 92 }), { x: -238, y: 395 }, node('字', { y: 7, color: 0xffe9a8 }, label('取名窗口', { size: 48 }))),
    客人: thing({ x: -190, y: -185, width: 300, height: 420, anchorY: 0 }, component(Skeleton, { data: visitors, animation: '钱多多', loop: true })),
    柜台: prop(counter({ width: 740, height: 170, colour: '#5d9df0' }), { y: -125 }),
    爱心: area({ x: -245, y: -135, width: 200, height: 60 }, ['0', '1', '2'].map((name, i) => node(name, { x: (i - 1) * 66, width: 56, height: 56 }, sprite(icon('red-heart'))))),
    字典: prop(icon('closed-book'), { x: 280, y: -15, width: 130 }, node('字', { y: -4, color: 0xffe9a8 }, label('字典', { size: 30 }))),
    字典打开: thing({ x: 195, y: -10, width: 330, height: 150, hidden: true }, sprite(openBook), ['葛', '朱', '诸'].map((name, i) => tile(name, (i - 1) * 104, 0))),
    对话: prop(bubble, { x: 125, y: 260 }),
    ...groups,
    成功: answerOf('对！就是我！'),
    失败: answerOf('我不叫这个！'),
    纸: prop(pad, { y: -400 }),
    paperTop: area({ y: -318, width: PAPER.width, height: PAPER.height / 2 }),
    paperRight: area({ x: 90, y: -400, width: PAPER.width - 180, height: PAPER.height }),
    上行: area({ inside: '纸', y: 82, width: 0, height: SIDE }, component(Layout, { resizes: false })),
    下行: area({ inside: '纸', x: -60, y: -82, width: 0, height: SIDE }, component(Layout, { resizes: false })),
    右手: prop(icon('writing-hand-light'), { x: 280, y: -500, width: 150, voice: 'woman' }, button('clickHand'), caption('写', -66, 44, 0x2f6fb0)),
    右手动画: prop(icon('writing-hand-light'), { x: 280, y: -500, width: 150, hidden: true }, component(ClipPlayer, { clips: [writes] })),
    工牌: prop(draw(420, 250, box(0, 8, 420, 242, 24, '#3f6fb0'), box(0, 0, 420, 240, 24, '#5d9df0'), box(20, 70, 380, 150, 14, '#ffffff')), { y: 60, hidden: true }, node('上', { y: 88, color: 0xffffff }, label('工作证', { size: 44 })), node('下', { y: -20, color: 0x3b2f4a }, label('姓名：郝累', { size: 66 }))),
  },
  touches: {
    客人: onTap(sound('boing'), shake('客人', 0.3, 4)),
    字典: onTap(sound('drop'), finish('clickBook')),
  },
  won: [
    wait(1.2),
    tell('写名字的，你自己叫什么呀？'),
    popUp('工牌', 0.4),
    sound('gong'),
    wait(0.5),
    say('右手', '我？我叫郝累…', 'sad'),
    wait(0.6),
  ],
  lost: [wait(1), say('右手', '哪个字都说了，还写错！', 'sad')],
  roads: {
    win: [
      ...spelled('钱', '多', '多1'),
      ...spelled('马', '上', '到'),
      ...spelled('郝', '开', '心'),
      ...spelled('梅', '烦', '恼'),
      ...spelled('杜', '子', '腾'),
      ...spelled('贾', '正', '经'),
      tap('字典'),
      ...spelled('诸', '葛', '小', '明'),
      ...['爱', '新', '觉', '罗'].map((each) => drag(each, 'paperTop')),
      ...['铁', '蛋'].map((each) => drag(each, '下行')),
      tap('右手'),
    ],
    lose: [...spelled('少'), ...spelled('浅'), ...spelled('少')],
  },
});
