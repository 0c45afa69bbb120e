/*
 * Plays one day in a small restaurant as four rounds, in which the player drags something from the
 * counter to a guest whose words do not say what is really wanted. The right thing adds a state
 * from 1 to 4; in the first three rounds it then hands over with updateGame, and in the last it
 * wins. The lists bring in the next guests, change the light and pop up new things on the counter.
 * A wrong thing earns a warning and slides home the first time, and loses the level the second
 * time.
 */
import { Skeleton } from '#engine';
import { Level_15_191 } from '../../src/script/game/Game_15/Level_15_191';
import { rig, type FigureRecord } from '../art/figure';
import { worktop } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { plate, signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { whole } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, bone, drag, dropped, finish, goOn, handOver, hide, letTouch, level15, lose, meanwhile, moveHome, onTap, person, play, popUp, prop,
  say, show, sound, thing, wait, win, words, write,
} from '../kit/level';

// Dishes and papers

const dish = (food: IconName, ...more: string[]) =>
  draw(150, 120, place(plate({ width: 150 }), 0, 50), place(icon(food), 32, 0, { width: 88 }), more);
/**
 * Drawn by hand because dish needs an icon for the food, but on the same 150 by 120 canvas and
 * with the plate at the same height, so both dishes line up on the counter. The remainder of the
 * index makes the ants zigzag: their heights are 40, 58, 40 and 58.
 */
const ants = draw(
  150,
  120,
  place(plate({ width: 150 }), 0, 50),
  line('M36 62q16 -30 30 0t30 0t24 -4M40 48q16 -28 32 0t36 -2', '#e8b25a', 9),
  [44, 66, 90, 112].map((x, i) => disc(x, 40 + (i % 2) * 18, 5, '#5a3a2a')),
);
/**
 * A blank sheet for the dictionary, the receipt and the free-meal coupon. The translucent shadow
 * is drawn first and the sheet covers it, so just 4 units show at the right and 6 below. The two
 * ruled lines run from 16 to 110 on a sheet 126 wide, which leaves equal margins.
 */
const paper = (colour: string, ink: string) =>
  draw(
    130,
    150,
    box(4, 6, 126, 144, 10, '#3a1f4d2b'),
    box(0, 0, 126, 144, 10, colour),
    line('M16 20h94M16 124h94', ink, 5),
  );
/**
 * The writing is a separate node over the paper, so one drawing serves several texts. The empty
 * position keeps it in the middle, and a line break in the text gives two rows. Colours here are
 * numbers, while the drawing helpers take strings.
 */
const written = (text: string, size = 30, color = 0x4b2f3f) => node('字', {}, label(text, { size, color }));
/**
 * The white field ends at 118 of 150, which leaves a green strip 32 high for the price. Its label
 * sits at -59 from the centre, so 75 + 59 = 134 from the top, the middle of that strip. Three
 * corners carry the large squares and the lower right has none, as on a QR code; the loop draws
 * the upper two.
 */
const payCode = draw(
  130,
  150,
  box(0, 0, 130, 150, 14, '#43b96b'),
  box(12, 12, 106, 106, 8, '#ffffff'),
  [20, 82].map((x) => [box(x, 20, 28, 28, 4, '#2b2233'), box(x + 8, 28, 12, 12, 2, '#ffffff')]),
  [box(20, 82, 28, 28, 4, '#2b2233'), box(28, 90, 12, 12, 2, '#ffffff')],
  [
    [56, 22],
    [66, 40],
    [54, 60],
    [72, 66],
    [90, 58],
    [58, 84],
    [84, 84],
    [100, 98],
    [70, 100],
  ].map(([x, y]) => box(x!, y!, 10, 10, 2, '#2b2233')),
);

/** What a guest writes on his way out. */
const review = (text: string) =>
  prop(
    draw(
      560,
      230,
      box(4, 12, 556, 218, 30, '#3a1f4d2b'),
      box(0, 0, 560, 220, 30, '#fffdf6'),
      [0, 1, 2, 3, 4].map((i) =>
        place(
          icon('star', i > 0 ? { recolour: { '#fcd53f': '#d9d2e2', '#FCD53F': '#d9d2e2' } } : {}),
          120 + i * 66,
          22,
          { width: 58 },
        ),
      ),
    ),
    { y: -460, hidden: true },
    node('字', { y: -38 }, label(text, { size: 44, color: 0xe0352f })),
  );

// The two who both want to pay

const uncle: FigureRecord = { look: 'uncle', mood: 'angry' };
/**
 * Used twice, like the uncle's record: once as a still picture in the quarrel and once as the
 * person 女生, who takes over when the receipt ends it. Sharing the record keeps her looks the same
 * across that change.
 */
const lady: FigureRecord = { look: 'richLady', mood: 'angry' };
/**
 * The skin-coloured oval comes first, as a patch for the line to lie on. The middle point of the
 * curve is at 16, above its ends at 30, so the mouth bends down at the corners.
 */
const shut = draw(90, 50, oval(45, 25, 32, 20, '#ffe0cd'), line('M28 30Q45 16 62 30', '#7a2f3a', 6));
/**
 * The canvas is wider than the mouth to make room for the five drops, yet the mouth is centred on
 * 95 of 190, just as the closed one is on 45 of 90. That lets both use one position. The
 * exclamation marks only tell the compiler that the coordinates exist.
 */
const shouting = draw(
  190,
  110,
  path('M60 30H130Q128 84 95 84Q62 84 60 30z', '#8f1f33'),
  path('M76 66Q95 52 114 66Q108 84 95 84Q82 84 76 66z', '#ff7f8a'),
  [
    [20, 30],
    [34, 70],
    [166, 26],
    [158, 74],
    [178, 52],
  ].map(([x, y]) => disc(x!, y!, 7, '#8fd3f5')),
);
/**
 * Gives the closed and the shouting mouth the same place on a face. Because they hang on the body
 * piece, they tilt with it. When the receipt is shown, the two 口水 pieces are switched off and the
 * 闭嘴 pieces remain.
 */
const mouth = (on: '男' | '女', picture: typeof shut) => ({ on, picture, x: 0, y: 240 }) as const;
/**
 * Both guests share one moving picture. He tilts by -7 and is back at 0.3 seconds, while she
 * starts at 0.2, reaches 7 at 0.35 and returns at 0.5, so they seem to answer each other; both
 * start and end upright, so a repeat does not jump. The pieces stand 95 to either side of -185,
 * that is at -280 and -90, exactly where 大叔 and 女生 appear afterwards. Moving one means moving the
 * other.
 */
const quarrel = rig({
  pieces: {
    男: { picture: whole(uncle, 0), x: -95 },
    男闭嘴: mouth('男', shut),
    男口水: mouth('男', shouting),
    男手: { picture: icon('mobile-phone'), on: '男', x: 72, y: 150, width: 70, turn: -20 },
    女: { picture: whole(lady, 0), x: 95 },
    女闭嘴: mouth('女', shut),
    女口水: mouth('女', shouting),
  },
  animations: {
    吵: {
      seconds: 0.5,
      pieces: {
        男: {
          turn: [
            [0, 0],
            [0.15, -7],
            [0.3, 0],
          ],
        },
        女: {
          turn: [
            [0, 0],
            [0.2, 0],
            [0.35, 7],
            [0.5, 0],
          ],
        },
      },
    },
  },
});

/**
 * The common look of one guest in two roles. The angry guest adds an animation to a copy, and the
 * dishwasher replaces the checked shirt with an apron, which works because wear is written after
 * the spread. Face and hair changed here change in both.
 */
const brian: FigureRecord = {
  look: 'man',
  hair: 'curly',
  beard: 'goatee',
  hairColour: 'blond',
  skin: 'pale',
  wear: 'checked',
  colour: '#5aa9e6',
};
/**
 * Guests come and go at this one spot, and the touch areas for the rounds lie here too. The scene
 * lists therefore have to hide the previous area when they show the next, or two would lie over
 * each other.
 */
const seat = { x: -190, y: -210 };
/**
 * Two places on the counter, used again in later rounds: the right answer always lies at LEFT. The
 * ants dish stays at RIGHT through the quarrel, so the knife gets its own place at 325; its left
 * edge at 277 just clears the dish, which ends at 265. The ants must be gone before the coupon
 * pops up at RIGHT.
 */
const [LEFT, RIGHT] = [
  { x: 40, y: -435, width: 140 },
  { x: 195, y: -435, width: 140 },
];
/**
 * The four times of day are stacked at the same point on the sign, so no more than one may be
 * visible. 早上 is the one that passes true and starts shown.
 */
const hour = (text: string, isNow = false) =>
  words(text, { inside: '表', y: -2, size: 46, color: 0xfff1b8, hidden: !isNow });
/**
 * Opens each of the three arrival lists. Touch stays locked while guests and counter change, so a
 * drag cannot hit a scene that is half replaced; each list must call letTouch(true) itself when
 * its things are out.
 */
const comes = [letTouch(false), sound('bell')];

/**
 * Wrong drops come in pairs: the first entry holds unless and adds the same mark, the later one
 * has no condition. So the ants dish first adds 蚂蚁 and slides home, and on the second drop falls
 * through to the ending. Put the unconditional entry first and the warning would be lost. These
 * marks are listed under other and do not count towards winning. 结局2 serves both the ants and the
 * knife, so its text is written before it is shown; otherwise one ending could carry the words of
 * the other after a revival.
 */
export default level15(191, {
  name: '老婆饼里没老婆',
  title: '小饭馆的一天，把客人都招呼好',
  hint: '说“随便”的要奶茶。找“老婆”的老外，要看菜名词典。抢着买单的，给他们看已付的小票。最后，让老外扫码！',
  answer: ['听懂客人真正要什么，', '别照着他的话上菜！'],
  room: room('restaurant'),
  music: ['bgm', 'playful', 0.5],
  script: component(Level_15_191),
  things: {
    傍晚的店: prop(room('restaurant', { time: 'evening' }), { hidden: true }),
    夜里的店: prop(room('restaurant', { time: 'night' }), { hidden: true }),
    室内: area({ width: 750, height: 1250 }),
    表: prop(signboard({ width: 240, height: 100 }), { x: -200, y: 430 }),
    早上: hour('早上', true),
    中午: hour('中午'),
    傍晚: hour('傍晚'),
    深夜: hour('深夜'),
    招牌: prop(
      signboard({ width: 330, height: 110, colour: '#2f8f50' }),
      { x: 170, y: 430 },
      node('字', {}, label('老婆饼 八元', { size: 44, color: 0xfff1b8 })),
    ),
    老板: person({ look: 'chef', build: 'plump' }, { x: 150, y: -70, size: 1.1 }),
    女友: person(
      { look: 'woman', wear: 'sweater', colour: '#ff9fbd', hair: 'long' },
      { ...seat, size: 1.15 },
    ),
    布莱恩: area({ inside: '室内', ...seat, width: 200, height: 480, hidden: true }),
    bulaien: person(
      { ...brian, animations: { shengqi: 'angry' } },
      { inside: '布莱恩', size: 1.15, plays: 'shengqi', also: ['shengqi'] },
    ),
    chaojia: thing(
      { x: -185, y: -450, width: 380, height: 480, hidden: true },
      component(Skeleton, { data: quarrel, animation: '吵' }),
    ),
    男的: area({ x: -280, y: -210, width: 160, height: 480, voice: 'man' }),
    女的: area({ x: -90, y: -210, width: 160, height: 480, voice: 'woman' }),
    大叔: person(uncle, { x: -280, y: -210, size: 1.1, hidden: true }),
    女生: person(lady, { x: -90, y: -210, size: 1.1, hidden: true }),
    布莱恩第一次按钮: area({ ...seat, width: 260, height: 480, hidden: true }),
    吵架按钮: area({ ...seat, width: 380, height: 480, hidden: true }),
    布莱恩第二次按钮: area({ ...seat, width: 260, height: 480, hidden: true }),
    洗碗布莱恩: person({ ...brian, wear: 'apron' }, { ...seat, size: 1.15, hidden: true }),
    柜台: prop(worktop({ colour: '#b5764a', top: '#f2d0a8' }), { y: -505 }),
    奶茶: prop(icon('bubble-tea'), { ...LEFT, width: 120 }),
    盘2: prop(dish('cucumber'), RIGHT, node('字', { y: -52 }, label('苦瓜', { size: 38, color: 0x2f8f50 }))),
    词典: prop(paper('#f8394b', '#ffd54a'), { ...LEFT, hidden: true }, written('菜名\n词典', 34, 0xfff1b8)),
    盘1: prop(
      ants,
      { ...RIGHT, hidden: true },
      node('字', { y: -52 }, label('蚂蚁上树', { size: 36, color: 0x8a5440 })),
    ),
    小票: prop(paper('#ffffff', '#b9b3c8'), { ...LEFT, hidden: true }, written('小票\n已付', 34, 0x2f8f50)),
    匕首: prop(icon('kitchen-knife'), { x: 325, y: -440, width: 96, hidden: true }),
    收款码: prop(
      payCode,
      { ...LEFT, hidden: true },
      node('字', { y: -59 }, label('888元', { size: 29, color: 0xffffff })),
    ),
    免单券: prop(paper('#ffd54a', '#e0352f'), { ...RIGHT, hidden: true }, written('免单', 40, 0xe0352f)),
    结局1: review('随便，不是随便给！'),
    结局2: review('菜里什么都没有！'),
    结局3: review('看不起我的钱包！'),
  },
  start: [say('老板', '来了！吃点啥？', 'happy'), goOn(), say('女友', '随便，都行。')],
  lists: {
    布莱恩进店: [
      comes,
      hide('女友', '盘2'),
      show('布莱恩', '布莱恩第一次按钮'),
      meanwhile(popUp('词典')),
      popUp('盘1'),
      letTouch(true),
      say('bulaien', '老婆饼里，没有老婆！', 'angry'),
    ],
    大叔进店: [
      comes,
      hide('布莱恩', '布莱恩第一次按钮'),
      show('傍晚的店', 'chaojia', '吵架按钮'),
      meanwhile(popUp('小票')),
      popUp('匕首'),
      say('男的', '这顿我买单！', 'angry'),
      letTouch(true),
      say('女的', '你敢买，我跟你急！', 'angry'),
    ],
    布莱恩再次进店: [
      comes,
      hide('大叔', '女生', '吵架按钮', '盘1', '匕首'),
      show('夜里的店', '布莱恩', '布莱恩第二次按钮'),
      play('bulaien', '得意'),
      meanwhile(popUp('收款码')),
      popUp('免单券'),
      letTouch(true),
      say('bulaien', '我学会了！今天全场我买单！', 'happy'),
    ],
  },
  touches: {
    女友: onTap(say('女友', '随便。你猜。猜不对试试。', 'sly')),
    老板: onTap(say('老板', '柜台上的东西，拖给客人！')),
    布莱恩第一次按钮: onTap(say('bulaien', '夫妻肺片，也没有夫妻！', 'angry')),
    吵架按钮: onTap(say('男的', '谁跟我抢，谁不是朋友！', 'angry')),
    布莱恩第二次按钮: onTap(say('bulaien', '买单！在哪里买？', 'happy')),
  },
  items: {
    奶茶: [
      dropped(
        '女友',
        { adds: ['1'] },
        hide('奶茶'),
        play('女友', '喜欢'),
        say('女友', '你咋知道我想喝！', 'happy'),
        handOver(finish('updateGame')),
      ),
      dropped('老板', {}, say('老板', '我不喝，给客人！')),
    ],
    盘2: [
      dropped(
        '女友',
        { unless: ['苦'], adds: ['苦'] },
        moveHome('盘2', 0.2),
        say('女友', '随便，但是不要苦瓜。', 'angry'),
      ),
      dropped('老板', {}, say('老板', '苦瓜？我自己都不吃！')),
      dropped('女友', {}, hide('盘2'), show('结局1'), say('女友', '分手！', 'angry'), lose()),
    ],
    词典: [
      dropped(
        '布莱恩第一次按钮',
        { adds: ['2'] },
        hide('词典'),
        play('bulaien', '思考', 0.6),
        say('bulaien', '哦！狮子头没狮子！', 'surprised'),
        handOver(finish('updateGame')),
      ),
      dropped('老板', {}, say('老板', '菜名我倒着都会背！', 'sly')),
    ],
    盘1: [
      dropped(
        '布莱恩第一次按钮',
        { unless: ['蚂蚁'], adds: ['蚂蚁'] },
        moveHome('盘1', 0.2),
        say('bulaien', '蚂蚁呢？树呢？！', 'angry'),
      ),
      dropped(
        '布莱恩第一次按钮',
        {},
        hide('盘1', '布莱恩第一次按钮'),
        write('结局2', '菜里什么都没有！'),
        show('结局2'),
        say('bulaien', '我要打电话！找蚂蚁！', 'angry'),
        lose(),
      ),
      dropped('吵架按钮', {}, say('女的', '再加个菜！我来付！', 'angry')),
      dropped('老板', {}, say('老板', '蚂蚁？是肉末！', 'sly')),
    ],
    小票: [
      dropped(
        '吵架按钮',
        { adds: ['3'] },
        hide('小票'),
        bone('chaojia', '男口水', false),
        bone('chaojia', '女口水', false),
        sound('gasp'),
        wait(0.6),
        hide('chaojia'),
        show('大叔', '女生'),
        say('大叔', '已付？谁抢的？！', 'angry'),
        handOver(finish('updateGame')),
      ),
      dropped('老板', {}, say('老板', '给我干啥？给他们看！')),
    ],
    匕首: [
      dropped(
        '吵架按钮',
        { unless: ['刀'], adds: ['刀'] },
        moveHome('匕首', 0.2),
        say('老板', '别别别！刀是切菜的！', 'scared'),
      ),
      dropped('老板', {}, say('老板', '老板也不能乱切！', 'scared')),
      dropped(
        '吵架按钮',
        {},
        hide('匕首', '吵架按钮', '盘1'),
        say('女的', '好！把账单切一半！', 'angry'),
        write('结局2', '桌子都切成两半！'),
        show('结局2'),
        say('老板', '桌子…也切了一半…', 'sad'),
        lose(),
      ),
    ],
    收款码: [
      dropped('布莱恩第二次按钮', { adds: ['4'] }, hide('收款码', '免单券'), sound('click'), win()),
      dropped('老板', {}, say('老板', '我扫我自己？', 'surprised')),
    ],
    免单券: [
      dropped(
        '布莱恩第二次按钮',
        { unless: ['免'], adds: ['免'] },
        moveHome('免单券', 0.2),
        say('bulaien', '不！书上说要抢着付！', 'angry'),
      ),
      dropped('老板', {}, say('老板', '免单？我还没回本呢！', 'sad')),
      dropped(
        '布莱恩第二次按钮',
        {},
        hide('布莱恩第二次按钮'),
        show('结局3'),
        say('bulaien', '你不给我面子！', 'angry'),
        lose(),
      ),
    ],
  },
  states: { win: ['1', '2', '3', '4'], other: ['苦', '蚂蚁', '刀', '免'] },
  won: [
    say('老板', '一共八百八十八元！', 'happy'),
    play('bulaien', '惊讶'),
    sound('fail'),
    say('bulaien', '…余额不足。', 'sad'),
    hide('布莱恩'),
    show('洗碗布莱恩'),
    sound('bubbles'),
    play('洗碗布莱恩', '鞠躬', 0.8),
    say('洗碗布莱恩', '欢迎光临！老婆饼八元！', 'happy'),
    say('洗碗布莱恩', '里面没有老婆，我找过了。', 'sly'),
    wait(0.8),
  ],
  lost: [sound('fail'), play('老板', '难过'), say('老板', '一颗星…还是手滑点的。', 'sad'), wait(0.3)],
  revived: [play('老板', '待机'), say('老板', '客官留步！再试一次！', 'happy')],
  roads: {
    win: [
      drag('奶茶', '女友'),
      drag('词典', '布莱恩第一次按钮'),
      drag('小票', '吵架按钮'),
      drag('收款码', '布莱恩第二次按钮'),
    ],
    lose: [drag('奶茶', '女友'), drag('盘1', '布莱恩第一次按钮'), drag('盘1', '布莱恩第一次按钮')],
  },
});
