/*
 * A collecting game with a limit: treasures are dragged onto nanzhu, and the player must stop
 * after eight. Each gift ticks two hidden counters, one setting 七样 at seven and the other 渡劫 at
 * eight. 渡劫 starts the subtitles for the master's visit and lets a tap on 贝壳床 add 躺平, and those
 * two states together win. Going on to the ninth treasure is the losing road. What the drops have
 * in common is built by one helper, while the level script is told of each gift through finish
 * events.
 */
import { Skeleton } from '#engine';
import { Level_15_250 } from '../../src/script/game/Game_15/Level_15_250';
import type { FigureRecord } from '../art/figure';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { prizeChest } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, down, faint, line, oval, path } from '../art/shapes';
import { onHead } from '../art/wardrobe';
import { component, label, node, ref } from '../kit';
import {
  area, bubble as talk, countTo, drag, dropped, fadeTo, finish, freely, handOver, hide, level15, lines, meanwhile, moveBy,
  moveTo, onTap, person, plaques, play, prop, put, reach, say, shake, show, sound, step, tap, tapped, wait, win,
  type Acts,
} from '../kit/level';

/**
 * Nine names for eight steps: he starts at the first, and the eighth treasure brings him to the
 * last, so the ninth has no rank left to give. The spaces belong to the strings, and `shown` in
 * the level repeats the first one exactly.
 */
const ranks = [
  '小 虾 米',
  '通 脉 期',
  '练 气 期',
  '筑 基 期',
  '金 丹 期',
  '元 婴 期',
  '化 神 期',
  '合 体 期',
  '渡 劫 期',
] as const;

// Under the sea

const weed = (x: number, height: number, colour: string) =>
  line(`M${x} 1090q-26 ${-height / 4} 0 ${-height / 2}t0 ${-height / 2}`, colour, 18);
/**
 * Layers go from back to front. The weeds are rooted at y 1090 and drawn before the two sand
 * shapes, so the sand covers their feet; one of height 320 rises to y 770. The casts are needed
 * because each row mixes numbers with a colour. Bubble radii cycle through 8, 12 and 16.
 */
const sea = draw(
  750,
  1250,
  box(0, 0, 750, 1250, 0, down('#7fdcf2', '#1f5fa8')),
  faint(0.25, path('M500 0H620L760 900H560z', '#ffffff'), path('M300 0H380L260 900H120z', '#ffffff')),
  path('M0 860Q190 800 380 870T750 850V1250H0z', '#2f7fa8'),
  [
    [40, 320, '#3fae74'],
    [80, 220, '#2f8f5f'],
    [700, 360, '#3fae74'],
    [664, 240, '#2f8f5f'],
  ].map(([x, h, c]) => weed(x as number, h as number, c as string)),
  path('M0 1010Q190 970 380 1015T750 1000V1250H0z', '#f2dca0'),
  path('M0 1090Q240 1050 480 1100T750 1080V1250H0z', '#e0c380'),
  [
    [140, 240],
    [170, 190],
    [590, 520],
    [620, 460],
    [90, 620],
  ].map(([x, y], i) => disc(x!, y!, 8 + (i % 3) * 4, '#c9f2fb')),
);
/**
 * The flat side is the top one. Centred at y 545 and 170 high, the rocks reach 630, just past the
 * upper edge of a 1250 high screen at 625, so no gap shows above them.
 */
const rocks = draw(
  330,
  170,
  path('M0 0H330V60Q300 130 240 110Q200 170 140 130Q70 160 40 100Q0 90 0 0z', '#5f6f8c'),
  path('M20 0H300Q290 70 230 64Q190 110 140 80Q80 100 56 56Q30 50 20 0z', '#8394b3'),
);
/**
 * The ribs fan out from one point at 135, 146, and the outer ones end lower to follow the curve:
 * the middle rib stops at y 34, the one at x 40 at about 77.
 */
const shellBed = draw(
  270,
  220,
  path('M135 4C220 4 268 70 262 150H8C2 70 50 4 135 4z', '#ff9fbd'),
  [40, 88, 135, 182, 230].map((x) => line(`M135 146L${x} ${34 + Math.abs(135 - x) * 0.45}`, '#ff7fa8', 7)),
  path('M4 140H266Q262 214 135 216Q8 214 4 140z', '#ffd0de'),
  oval(135, 146, 112, 30, '#fff6fa'),
);
/**
 * Strands lean inwards and the cross lines shorten by 5 at both ends per row, which gives the
 * taper. The level uses it twice: as 渔网, which drops from above, and as 网 inside 被抓, whose area
 * has the same 330 by 420 size, so the swap after the catch is hard to notice.
 */
const net = draw(
  330,
  420,
  Array.from({ length: 7 }, (_, i) => line(`M${20 + i * 48} 60L${60 + i * 35} 400`, '#f6e3b0', 6)),
  Array.from({ length: 7 }, (_, i) => line(`M${24 + i * 5} ${80 + i * 50}H${306 - i * 5}`, '#f6e3b0', 6)),
  oval(165, 58, 150, 18, '#c98653'),
  line('M40 50L165 0L290 50', '#f6e3b0', 8),
);
/**
 * The back half of the pot. 锅里的 is listed after it and before potFront, which makes him stand in
 * the soup rather than in front of it.
 */
const pot = draw(
  620,
  340,
  oval(310, 324, 270, 16, '#3a1f4d2b'),
  path('M10 70H610Q590 320 440 326H180Q30 320 10 70z', '#c9a13a'),
  path('M30 90H590Q570 250 440 300H180Q50 250 30 90z', '#ffd54a'),
  oval(310, 72, 300, 56, '#c9a13a'),
  oval(310, 72, 276, 44, '#e0352f'),
  [
    [120, 66],
    [200, 90],
    [430, 92],
    [500, 62],
  ].map(([x, y]) => place(icon('hot-pepper'), x! - 24, y! - 30, { width: 48 })),
);
/**
 * Repeats the pot from 70 units down, where its side begins. Being 70 shorter, it has to sit 35
 * lower, at -265 against -230, for both bottoms to meet at -400. Move or resize one and the other
 * must follow.
 */
const potFront = draw(
  620,
  270,
  path('M10 0Q310 110 610 0Q590 250 440 256H180Q30 250 10 0z', '#ffd54a'),
  path('M10 0Q310 110 610 0L606 26Q310 134 14 26z', '#c9a13a'),
);
const airBubble = draw(100, 100, disc(50, 50, 48, '#c9f2fb'), disc(50, 50, 42, '#9fe0f5'), oval(34, 32, 14, 9, '#ffffff'));
const book = draw(
  100,
  120,
  box(5, 5, 95, 115, 8, '#ffffff'),
  box(0, 0, 92, 114, 8, '#3a5fa8'),
  box(16, 12, 30, 80, 4, '#fff6dc'),
);
const pearl = draw(90, 90, disc(45, 45, 44, '#f2b632'), disc(45, 45, 37, '#ffe27a'), oval(32, 30, 13, 9, '#ffffff'));
/**
 * Built with the head helper but worn at the hips: the slot 尾巴 gives its own bone, height and
 * width. The shape is mirrored about x 0, so it hangs evenly on both sides.
 */
const fin = onHead(
  path('M0 20C-30 40 -90 50 -96 100C-50 96 -20 84 0 60C20 84 50 96 96 100C90 50 30 40 0 20z', '#3fae9a'),
);

// Who lives there

const whiskers = onHead(
  [-1, 1].map((side) => [
    line(`M${side * 20} -126Q${side * 40} -210 ${side * 110} -190`, '#ff6b4a', 7),
    line(`M${side * 34} -118Q${side * 80} -170 ${side * 130} -130`, '#ff8a5c', 6),
  ]),
);
/**
 * One record for four figures: nanzhu, 躺平的, 网里的 and 锅里的. They take each other's place during the
 * endings, so a change of looks belongs here and not in one of them. nanzhu spreads it to add his
 * animation names.
 */
const shrimp: FigureRecord = {
  look: 'boy',
  hair: 'bald',
  skin: '#ffb59a',
  wear: 'romper',
  colour: '#ff7b54',
  slots: { 虾须: { on: 'head', picture: whiskers } },
};
const master: FigureRecord = { look: 'hermit', hair: 'bald', skin: '#9fd08a' };
/**
 * Read by nanzhu alone; the other shrimps carry sizes of their own.
 */
const size = 1.3;

/**
 * Shared by all the treasures. It neither hides the treasure nor adds a state, so a gift offered
 * to renyuT can still go to nanzhu afterwards.
 */
const notHers = dropped('renyuT', {}, say('renyuT', '给他吧，我才不飞升！', 'happy'));
type Counter = 'nanzhu' | '七样计数' | '修炼计数';
/** Each takes him one rank further. */
const treasure = <const N extends string, const S extends string>(
  name: N,
  state: S,
  line: string,
  ...acts: readonly Acts<N, never, never>[]
) => {
  // The treasure is hidden before its own acts run. 金丹 depends on that order, as its acts end by
  // showing 金丹 again, which a later hide would undo.
  const taken = [hide(name), ...acts, sound('magic')];
  // Kept apart from the other steps because the two drops below place it differently, before or
  // after the counting.
  const remark = say('nanzhu', line, 'happy');
  // Both counters tick on every gift. The seventh sets 七样, so the eighth finds the conditional
  // drop and speaks before it counts to 渡劫; gifts one to seven count first and speak after. The
  // name is passed along so that the script knows which treasure was last.
  const grows = [countTo(7, '七样计数', '七样'), countTo(8, '修炼计数', '渡劫'), handOver(finish('修为加一lastNode', name))];
  return [
    // From the eighth on somebody comes at once, and would cut him short.
    dropped<'nanzhu', S | '七样', N | Counter, '七样' | '渡劫'>('nanzhu', { if: ['七样'], adds: [state] }, taken, remark, grows),
    dropped<'nanzhu', S, N | Counter, '七样' | '渡劫'>('nanzhu', { adds: [state] }, taken, grows, remark),
    notHers,
  ];
};

/** The coin cannot be seen in there, but heard. */
const rattles = freely(onTap(sound('coin'), shake('宝箱有金币', 0.3, 10)));

/**
 * One row on the sea floor. The five x values lie 105 to 110 apart, so a width much above the
 * default 102 would make neighbours touch.
 */
const onSand = (x: number, width = 102) => ({ x, y: -430, width });

/**
 * The state numbers of the treasures are labels, not counts: 5 is skipped, and 银针 carries 8 though
 * it is listed seventh. 金币 lies at opacity 0 over the closed chest, so both answer a tap with the
 * same rattle, and taking the coin swaps in 宝箱空. On 贝壳床 the entry needing 渡劫 comes first; before
 * that a tap only earns a remark. Losing lifts 被抓 by 900, from -130 to 770, and this is why
 * reviving puts it back.
 */
export default level15(250, {
  name: '小虾米修仙',
  title: '帮小虾米修仙，见好就收',
  hint: '宝贝随便拖给他，拿满八样。等师父来过，就点贝壳床躺平！第九样千万别拿。',
  answer: ['八样宝贝就够，再拿就输！', '师父来过，就躺贝壳床。'],
  room: room('sea'),
  music: 'playful',
  data: { downTimeNum: 150 },
  script: component(Level_15_250, { nanzhu: ref('nanzhu', Skeleton) }),
  sounds: { ...lines('grandpa', 'scared', '徒儿，千万别飞升！'), ...lines('boy', 'surprised', '不飞升，那…上床躺平？') },
  things: {
    bg1: prop(sea, {}),
    碎石遮罩: prop(rocks, { x: 190, y: 545 }),
    ...plaques(ranks, { x: -200, shown: '小 虾 米' }),
    七样计数: area({ width: 10, height: 10 }),
    修炼计数: area({ width: 10, height: 10 }),
    月亮: prop(icon('crescent-moon'), { x: -285, y: 240, width: 108 }),
    气泡: prop(airBubble, { x: -130, y: 270, width: 100 }),
    renyuT: person(
      {
        look: 'maiden',
        hair: 'long',
        hairColour: 'violet',
        wear: 'gown',
        colour: '#5fd0b8',
        second: '#3fae9a',
        slots: { 尾巴: { on: 'hips', picture: fin, y: -96, width: 260 } },
      },
      { x: 285, y: 60, size: 0.9 },
    ),
    人鱼P: area({ x: 195, y: 60, width: 90, height: 90 }),
    金丹: prop(pearl, { inside: '人鱼P', width: 80 }),
    贝壳床: prop(shellBed, { x: -235, y: -170 }),
    nanzhu: person(
      { ...shrimp, animations: { daiji: 'idle', jingya: 'shocked', daiji_sh: 'talk' } },
      { x: 20, y: -130, size, plays: 'daiji', also: ['daiji', 'jingya', 'daiji_sh'] },
    ),
    宝箱空: prop(prizeChest({ width: 150, open: true }), { x: 285, y: -300, hidden: true }),
    宝箱有金币: prop(prizeChest({ width: 150 }), { x: 285, y: -300 }),
    金币: prop(icon('coin'), { x: 285, y: -290, width: 96, opacity: 0 }),
    人参: prop(icon('ginger-root'), onSand(-310)),
    灵芝: prop(icon('mushroom'), onSand(-200)),
    丹药: prop(icon('pill'), onSand(-95, 92)),
    秘籍: prop(book, onSand(15, 92), node('字', { x: -14, y: 4 }, label('秘\n籍', { size: 26, color: 0x3b2f4a }))),
    银针: prop(icon('sewing-needle'), onSand(125)),
    shifusi: person(
      { ...master, animations: { jia_1: 'bow', jia_2: 'bow', jia_sh: 'talk-scared', jia_3: 'run' } },
      { x: 195, y: 812, size: 0.85, also: ['jia_1', 'jia_2', 'jia_sh', 'jia_3'] },
    ),
    师父的话: talk('shifusi'),
    虾米的话: talk('nanzhu'),
    躺平的: person(shrimp, { x: -195, y: -125, angle: 84, size: 1.05, hidden: true }),
    渔网: prop(net, { x: 1110, y: 390, hidden: true }),
    被抓: area({ x: 20, y: -130, width: 330, height: 420, hidden: true }),
    网里的: person(shrimp, { inside: '被抓', size: 1.2, plays: '惊讶' }),
    网: prop(net, { inside: '被抓', y: 10 }),
    失败: prop(room('restaurant', { furnished: false }), { hidden: true }),
    招牌: prop(
      draw(520, 130, box(0, 6, 520, 124, 24, '#8f2f2a'), box(0, 0, 520, 120, 24, '#e0352f')),
      { inside: '失败', y: 400 },
      node('字', {}, label('龙宫海鲜火锅', { size: 58, color: 0xfff1b8 })),
    ),
    锅: prop(pot, { inside: '失败', y: -230 }),
    锅里的: person(shrimp, { inside: '失败', y: -80, size: 1.3 }),
    锅沿: prop(potFront, { inside: '失败', y: -265 }),
  },
  start: [say('nanzhu', '宝贝都给我拖过来！', 'sly'), say('nanzhu', '我要飞升！', 'happy')],
  lists: {
    七样: [reach('七样')],
    // What the script lets them say, for whoever plays without sound.
    渡劫: [
      reach('渡劫'),
      wait(1.3),
      step({ type: 'finish', value: { sayInfo: { node: '师父的话', str: '徒儿，千万别飞升！' } } }),
      wait(2.4),
      step({ type: 'finish', value: { sayInfo: { node: '虾米的话', str: '不飞升，那…上床躺平？' } } }),
      wait(2.2),
      hide('虾米的话'),
    ],
  },
  touches: {
    宝箱有金币: rattles,
    金币: rattles,
    nanzhu: onTap(say('nanzhu', '别戳，我在运气…噗。', 'sly')),
    renyuT: onTap(say('renyuT', '啦啦啦，修仙不如唱歌！', 'happy')),
  },
  items: {
    人参: treasure('人参', '1', '嚼着像生姜！'),
    灵芝: treasure('灵芝', '2', '这不是蘑菇吗？'),
    丹药: treasure('丹药', '3', '嗯，草莓味！'),
    秘籍: treasure('秘籍', '4', '五年修仙，三年模拟！'),
    月亮: treasure('月亮', '6', '捞着月亮了！咸的！'),
    气泡: treasure('气泡', '7', '嗝——气感来了！'),
    银针: treasure('银针', '8', '定海神针？掏耳勺！'),
    金丹: treasure('金丹', '9', '谢谢人鱼姐姐！', finish('人鱼'), hide('renyuT', '人鱼P'), show('金丹')),
    金币: treasure('金币', '10', '修仙也要钱啊！', hide('宝箱有金币'), show('宝箱空')),
    贝壳床: [
      tapped(
        { if: ['渡劫'], adds: ['躺平'] },
        hide('nanzhu'),
        show('躺平的'),
        sound('boing'),
        say('躺平的', '不修了，躺平！', 'happy'),
        win(),
      ),
      tapped({}, say('nanzhu', '躺平？我还没修够！')),
    ],
  },
  states: { win: ['渡劫', '躺平'], other: ['七样', '1', '2', '3', '4', '6', '7', '8', '9', '10'] },
  won: [
    put('shifusi', { x: 190, y: 700 }),
    play('shifusi', '开心'),
    moveTo('shifusi', { x: 150, y: -60 }, 0.5),
    say('shifusi', '嘿嘿，飞升名额归我了！', 'sly'),
    play('shifusi', '欢呼'),
    show('渔网'),
    put('渔网', { x: 150, y: 800 }),
    sound('whoosh'),
    moveTo('渔网', { x: 150, y: -50 }, 0.4),
    play('shifusi', '惊讶'),
    wait(0.4),
    say('shifusi', '咦？上面怎么有火锅味？', 'scared'),
    meanwhile(moveBy('渔网', { y: 900 }, 0.8), moveBy('shifusi', { y: 900 }, 0.8)),
    wait(0.9),
    say('躺平的', '师父走好…还是躺着香。', 'sly'),
    wait(0.7),
  ],
  lost: [
    say('nanzhu', '九样齐了！飞升啦——', 'happy'),
    show('渔网'),
    put('渔网', { x: 20, y: 800 }),
    sound('whoosh'),
    moveTo('渔网', { x: 20, y: -120 }, 0.4),
    hide('nanzhu', '渔网'),
    show('被抓'),
    moveBy('被抓', { y: 900 }, 0.8),
    hide('被抓'),
    fadeTo('bg1', 0, 0.3),
    show('失败'),
    sound('sizzle'),
    say('锅里的', '贪多一样…就上桌了！', 'scared'),
    wait(0.5),
  ],
  revived: [put('被抓', { x: 20, y: -130 }), say('nanzhu', '吓死我了！这次见好就收。', 'scared')],
  roads: {
    win: [
      ...(['人参', '灵芝', '丹药', '秘籍', '银针', '月亮', '气泡', '金丹'] as const).map((name) =>
        drag(name, 'nanzhu'),
      ),
      tap('贝壳床'),
    ],
    lose: (['人参', '灵芝', '丹药', '秘籍', '银针', '月亮', '气泡', '金丹', '金币'] as const).map((name) =>
      drag(name, 'nanzhu'),
    ),
  },
});
