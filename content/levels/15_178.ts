/*
 * Sets up a level in which a girl must use ten ways to stay awake, each of which sends off the
 * front ghost of a queue. Small builders make the ghosts and the rules: wakes handles items
 * dragged to her, plays handles things tapped in the room, and both end in gives, which plays the
 * ghost's reaction and departure. The wrapper once adds a pause and a win check to each way, so
 * they may be done in any order. Milk and the teddy bear are the risky items and lead to judge.
 * The level's item table ties each builder call to one numbered state.
 */
import { Level_15_178 } from '../../src/script/game/Game_15/Level_15_178';
import type { FigureRecord } from '../art/figure';
import { eyes, mouths } from '../art/figure/face';
import { bed, desk, rug } from '../art/furniture';
import { icon } from '../art/icons';
import { cloud } from '../art/landscape';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, line, move, oval } from '../art/shapes';
import { onFace, onHead } from '../art/wardrobe';
import { component, label, node, sprite } from '../kit';
import {
  area, bone, checkWin, drag, dropped, fadeTo, finish, goOn, hide, inAnyOrder, judge, level15, meanwhile, moveBy, moveTo,
  onTap, onTouch, person, play, popUp, prop, risky, riskyEach, say, several, shake, show, sound, tap, tapped, touchable,
  wait, WARNED, wear, type Rule,
} from '../kit/level';

// The queue

const STEP = 185.36;
/**
 * The skin colour is kept beside the look because the disgusted face has to be painted over the
 * head in that same colour. Ghosts take these entries in rotation.
 */
const kinds = [
  { look: 'ghost', skin: '#eaf1fb' },
  { look: 'zombie', skin: '#a8cf8e' },
  { look: 'devil', skin: '#ff8a6b' },
] as const;

/**
 * Does not depend on skin colour, so a single picture is shared by all ghosts, unlike the face
 * below.
 */
const thumb = onHead(place(icon('thumbs-up'), 38, -22, { width: 92 }));
/**
 * The oval in the ghost's own skin colour comes first and blots out the ordinary features; without
 * it the squeezed eyes and wailing mouth would be drawn over the old ones.
 */
const disgust = (skin: string) => onFace(oval(0, 16, 66, 50, skin), eyes.squeezed(), move(0, 42, mouths.wail()));

/**
 * Builds the figure for one place in line. The same nth gives the same figure, so the six ghosts
 * on the bed look like the first six built for the queue. It expects a whole number from 0
 * upwards.
 */
function ghost(nth: number): FigureRecord {
  // The remainder keeps the index inside the list, which is why the ! holds. For example, nth = 7
  // gives 7 % 3 = 1, the zombie.
  const { look, skin } = kinds[nth % kinds.length]!;
  // The variable's name becomes the slot's name through the shorthand in the return, so renaming
  // it here renames the slot. It starts out not shown, which leaves the ordinary face visible
  // until a reaction needs one of the two pictures.
  const 鬼摇头身体 = { on: 'head', pictures: { 鬼竖大拇哥: thumb, 鬼嫌弃表情: disgust(skin) }, shown: false } as const;
  // The division counts repeats of one look: places 1, 4, 7 and 10 are all zombies and get 0, 1, 2
  // and 3.
  return { look, nth: Math.floor(nth / kinds.length), animations: { yaotou: 'refuse' }, slots: { 鬼摇头身体 } };
}
/**
 * Shared by the queue and the bed so that a ghost keeps its size in both. STEP does not follow it,
 * so a change here also changes the gaps in the queue.
 */
const size = 0.68;

/** From the back of the queue, which winds down from the ceiling. */
const queueing = (nth: number) =>
  person(
    ghost(nth),
    { inside: '鬼排队', x: nth % 2 ? -34 : 34, y: (11 - nth) * STEP, size, also: ['yaotou'] },
    node('云', { y: -140 }, sprite(cloud({ width: 130 }))),
  );
/**
 * These dance from the start, but their parent 鬼压床 has opacity 0, so they stay unseen until the
 * lost list fades it to 255. Positions are relative to that parent. They get no cloud and no extra
 * animation, which the queueing ones have.
 */
const sitting = (nth: number, x: number, y: number) =>
  person(ghost(nth), { inside: '鬼压床', x, y, size, plays: '跳舞' });

// Her room

const shelf = draw(
  400,
  34,
  box(0, 0, 400, 22, 6, '#c98653'),
  box(0, 14, 400, 12, 4, '#a5663f'),
  [60, 330].map((x) => box(x, 20, 12, 14, 3, '#8a5440')),
);
/**
 * The first box is a shadow, offset by 4 and 8 and mostly transparent: its last two hex digits,
 * 2b, mean 43 of 255. The wording is not part of the picture but comes from label nodes.
 */
const poster = draw(
  330,
  170,
  box(4, 8, 322, 160, 10, '#3a1f4d2b'),
  box(0, 0, 322, 160, 10, '#fff3c4'),
  [28, 294].map((x) => disc(x, 14, 8, '#f8394b')),
);
/**
 * Has the same size and position as the fridge door, so the closed door covers it exactly. Change
 * one and the other must follow.
 */
const inTheFridge = draw(
  170,
  330,
  box(0, 0, 170, 330, 18, '#b9c8d8'),
  box(10, 10, 150, 310, 12, '#eef8ff'),
  [112, 214].map((y) => box(10, y, 150, 9, 0, '#b5d6ea')),
  disc(85, 28, 9, '#fff3b8'),
);
/**
 * A separate thing, listed after the ice and the lemon that it conceals. Touching it slides it 60
 * to the left and then hides it, which gives access to both.
 */
const fridgeDoor = draw(
  170,
  330,
  box(0, 0, 170, 330, 18, '#6fb3d9'),
  box(0, 0, 170, 322, 18, '#8fd0f0'),
  box(0, 112, 170, 6, 0, '#6fb3d9'),
  box(140, 50, 11, 44, 5, '#ffffff'),
  box(140, 140, 11, 60, 5, '#ffffff'),
  place(icon('panda'), 40, 150, { width: 56 }),
);
/**
 * Only the blank screen; the caption and ten small ghosts are laid over it. They stand five to a
 * row, 33 apart: i = 7 lands at x = 2 * 33 - 66 = 0 in the lower row, y = -36. Each ghost sent off
 * hides one of them.
 */
const ticketSign = draw(
  196,
  130,
  box(0, 6, 196, 124, 14, '#2a2440'),
  box(0, 0, 196, 124, 14, '#6b6580'),
  box(10, 10, 176, 104, 8, '#2a2440'),
);
/**
 * As wide as the area for the drawers below. On touch that area is hidden first, then the front
 * moves from y = -268 to -294 and the exam pops up above it.
 */
const drawerFront = draw(
  122,
  52,
  box(0, 0, 122, 52, 9, '#a5663f'),
  box(0, 0, 122, 46, 9, '#e0a468'),
  disc(61, 23, 9, '#ffc83d'),
);
/**
 * The red strokes write the 38 that she cries out when she sees the paper. Both loops of the 8 end
 * 0.1 away from where they start, because SVG leaves out an arc whose two ends coincide.
 */
const exam = draw(
  90,
  116,
  box(0, 0, 90, 116, 6, '#ffffff'),
  [56, 72, 88].map((y) => line(`M14 ${y}h62`, '#d9d2e2', 5)),
  line('M21 18q10 -8 16 0q2 8 -9 10q14 1 11 11q-6 9 -20 2M62 28a7 7 0 1 1 .1 0a9 9 0 1 1 -.1 0', '#f8394b', 5),
);
/**
 * Not among the held pictures: this one is tapped where it stands and shakes there.
 */
const speaker = draw(
  96,
  150,
  box(0, 0, 96, 150, 14, '#3a3350'),
  disc(48, 44, 20, '#6b6580'),
  disc(48, 44, 9, '#3a3350'),
  disc(48, 102, 33, '#6b6580'),
  disc(48, 102, 15, '#ff5fa0'),
);
/**
 * Drawn at a tenth of the size at which it is shown, 750 by 1250, which costs nothing because it
 * is a plain gradient. It begins both hidden and at opacity 0, so the won list has to show it
 * before fading it to 170, where the room still shines through.
 */
const dawn = draw(75, 125, box(0, 0, 75, 125, 0, down('#ffb36b', '#fff0b8')));

/**
 * Each key is both a thing in the room and a picture for her hand slot, because keepsAwake hides
 * the one and wears the other under a single name. A new item needs an entry in both places.
 */
const held = {
  咖啡: icon('hot-beverage'),
  辣椒: icon('hot-pepper'),
  闹钟: icon('alarm-clock'),
  夹子: icon('linked-paperclips'),
  仙人掌: icon('cactus'),
  冰块: icon('ice'),
  柠檬: icon('lemon'),
  试卷: exam,
};
/**
 * Taken from the keys above, so a misspelt item in a wakes or keepsAwake call fails to compile.
 */
type Held = keyof typeof held;
/**
 * These names are passed to finish as they stand, so they must match the spelling the level's
 * script expects.
 */
type Reaction = '鬼摇头' | '鬼竖手指' | '鬼嫌弃';

/** Who was warned of the milk is warned of the bear, too. */
const BEAR = '劝过小熊';
/** So many must go until dawn: each way to stay awake sends one off. */
const nights = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'] as const;
/**
 * The literal union lets the name built from 小鬼 and nth be checked as a type, so only numbers from
 * the list can be used to hide a ghost on the sign.
 */
type Nth = (typeof nights)[number];

/** The front ghost has seen enough, and goes while he complains: the next one has stepped up before he sees anything. */
const gives = <const S extends Nth>(nth: S, reaction: Reaction, line: string) => [
  finish(reaction),
  // Once she sits still, his words know where her face is.
  play('女孩', '待机'),
  meanwhile(say('鬼前', line, 'sad')),
  wait(0.8),
  hide(`小鬼${nth}` as const),
  finish('鬼走'),
  finish(`removeState_${BEAR}`),
  goOn(),
];
/** The last way to stay awake wins when its ghost was heard. */
const once = <const S extends Nth, N extends string>(nth: S, rule: Rule<N, never, S>) => inAnyOrder(nights, rule, wait(0.8), checkWin());
/**
 * The item leaves the room before it appears in her hand, so it is not seen twice. The hand piece
 * is switched on only for the pose and the cry, and off again before the ghost reacts. With '1'
 * and 咖啡, the coffee is hidden, worn, shown, put away, and then gives hides 小鬼1. Only the alarm
 * clock rings; the other items make her gasp.
 */
const keepsAwake = <const S extends Nth>(nth: S, item: Held, pose: string, cry: string, reaction: Reaction, line: string) => [
  hide(item),
  sound(item === '闹钟' ? 'bell' : 'gasp'),
  wear('女孩', '手上', item),
  bone('女孩', '手上', true),
  play('女孩', pose),
  say('女孩', cry, 'surprised'),
  bone('女孩', '手上', false),
  gives(nth, reaction, line),
];
/**
 * For things that stay in the room after use. No item is hidden and nothing goes into her hand, so
 * this does not go through keepsAwake, though it ends in the same gives.
 */
const plays = <const S extends Nth>(nth: S, thing: '键盘' | '音箱', tone: 'typing' | 'cheer', pose: string, cry: string, reaction: Reaction, line: string) => {
  // Touch is switched off first, so another tap during the scene cannot start it again and send
  // off a second ghost for the same state. The shaking runs alongside her pose instead of delaying
  // it.
  const acts = [touchable(thing, false), sound(tone), meanwhile(shake(thing, 0.5, 7)), play('女孩', pose), say('女孩', cry, 'happy'), gives(nth, reaction, line)];
  // The rule adds the state itself, and once appends the pause and the win check, so this may just
  // as well be the tenth way as the first.
  return once(nth, tapped({ adds: [nth] }, acts));
};
/**
 * Only a drop on the girl adds a state and uses the item up. Offering it to the front ghost gets a
 * refusal and leaves the item where it was. The alarm clock is tapped, not dragged, and so
 * combines once and keepsAwake directly.
 */
const wakes = <const S extends Nth>(nth: S, item: Held, pose: string, cry: string, reaction: Reaction, line: string) => [
  ...once(nth, dropped('女孩', { adds: [nth] }, keepsAwake(nth, item, pose, cry, reaction, line))),
  dropped('鬼前', {}, say('鬼前', '别客气，我不收活人的东西。')),
];

/**
 * Twelve ghosts queue, with 鬼十二 in front at y = 0 and 鬼一 at the back. Ten ways send off ten, which
 * brings 鬼二 to the front; that is why the won list animates 鬼二 whenever 鬼前 speaks. Changing the
 * number of ghosts or nights means changing that name. Milk asks for a second attempt: the lose
 * road drags it twice, the first drop earning only a warning. The revived list undoes the lost one
 * by hiding the dream, fading the bed ghosts to 0 and showing the queue again.
 */
export default level15(178, {
  name: '别睡！鬼在排队',
  title: '一晚不睡，熬走排队的鬼',
  hint: [
    ['1', '桌上的咖啡，拖给她！牛奶和小熊可千万别给。'],
    ['2', '地毯上的辣椒，拖给她尝尝。'],
    ['3', '架子上的闹钟，点一下就响。'],
    ['4', '地毯上的夹子，拖给她夹眼皮。'],
    ['5', '架子上的仙人掌，拖给她抱抱。'],
    ['6', '点开冰箱，把冰块拖给她。'],
    ['7', '冰箱里还有柠檬，酸她一下！'],
    ['8', '点开书桌最上面的抽屉，里面的东西最吓人。'],
    ['9', '敲一下键盘，再来一局！'],
    ['10', '点一下音箱，蹦起来！'],
  ],
  answer: ['咖啡、辣椒、夹子、仙人掌', '冰箱：冰块、柠檬；抽屉：试卷', '点闹钟、键盘、音箱'],
  room: room('bedroom', { time: 'night', furnished: false }),
  music: 'sneaky',
  data: { downTimeNum: 270 },
  script: component(Level_15_178),
  things: {
    晨光: prop(dawn, { width: 750, height: 1250, opacity: 0, hidden: true }),
    标语: prop(
      poster,
      { x: 195, y: 440 },
      node('字', { y: 26 }, label('离考试还有', { size: 34, color: 0x6b4a3a })),
      node('天', { y: -28 }, label('1 天！', { size: 56, color: 0xf8394b })),
    ),
    叫号牌: prop(
      ticketSign,
      { x: -262, y: 450 },
      node('排队', { y: 32 }, label('还要熬走', { size: 32, color: 0xffd54a })),
    ),
    ...several(nights, '小鬼', (_, i) => prop(icon('ghost'), { inside: '叫号牌', x: (i % 5) * 33 - 66, y: i < 5 ? -2 : -36, width: 30 })),
    搁板: prop(shelf, { x: 232, y: 222, width: 290 }),
    闹钟: prop(held.闹钟, { x: 140, y: 282, width: 90 }),
    仙人掌: prop(held.仙人掌, { x: 232, y: 284, width: 96 }),
    小熊: prop(icon('teddy-bear'), { x: 322, y: 284, width: 96 }),
    冰箱: prop(inTheFridge, { x: 285, y: -20 }),
    冰块: prop(held.冰块, { x: 280, y: 78, width: 84 }),
    柠檬: prop(held.柠檬, { x: 280, y: -24, width: 78 }),
    冰箱门: prop(fridgeDoor, { x: 285, y: -20 }),
    女孩: person(
      {
        look: 'schoolgirl',
        wear: 'pyjamas',
        bones: { 手上: { on: 'handRight' } },
        slots: { 手上: { on: '手上', pictures: held, shown: false, width: 92, y: -6, turn: 180 } },
      },
      { x: 70, y: -110, size: 1.1 },
    ),
    书桌: prop(desk({ width: 500, height: 230 }), { x: 110, y: -340 }),
    键盘: prop(icon('keyboard'), { x: 75, y: -232, width: 150, height: 90 }),
    咖啡: prop(held.咖啡, { x: -75, y: -200, width: 88 }),
    音箱: prop(speaker, { x: 300, y: -165, width: 84 }),
    试卷: prop(exam, { x: 278, y: -236, width: 84, hidden: true }),
    下面的抽屉: area({ x: 278, y: -355, width: 122, height: 120 }),
    抽屉: prop(drawerFront, { x: 278, y: -268 }),
    地毯: prop(rug({ width: 470 }), { x: 110, y: -535 }),
    辣椒: prop(held.辣椒, { x: -45, y: -520, width: 94 }),
    夹子: prop(held.夹子, { x: 110, y: -530, width: 84 }),
    牛奶: prop(icon('glass-of-milk'), { x: 255, y: -515, width: 100 }),
    鬼排队: area({ x: -250, y: -345, width: 10, height: 10 }),
    鬼一: queueing(0),
    鬼二: queueing(1),
    鬼三: queueing(2),
    鬼四: queueing(3),
    鬼五: queueing(4),
    鬼六: queueing(5),
    鬼七: queueing(6),
    鬼八: queueing(7),
    鬼九: queueing(8),
    鬼十: queueing(9),
    鬼十一: queueing(10),
    鬼十二: queueing(11),
    鬼前: area({ x: -262, y: -345, width: 150, height: 310, voice: 'ghost' }),
    梦里: prop(room('bedroom', { time: 'night', furnished: false }), { hidden: true }),
    大床: prop(bed({ width: 700 }), { inside: '梦里', y: -260 }),
    睡着的女孩: person(
      { look: 'schoolgirl', wear: 'pyjamas' },
      { inside: '梦里', x: 20, y: -175, angle: 84, size: 1.1, plays: '睡觉' },
    ),
    鬼压床: area({ y: 0, width: 700, height: 400, opacity: 0 }),
    压一: sitting(0, -250, 5),
    压二: sitting(1, -30, 30),
    压三: sitting(2, 75, 5),
    压四: sitting(3, 180, 35),
    压五: sitting(4, 270, 0),
    压六: sitting(5, 130, -45),
  },
  start: [
    play('女孩', '睡觉'),
    say('鬼前', '快睡，我们排半天了…', 'sly'),
    play('女孩', '惊讶'),
    say('女孩', '不能睡！睡了就完了！', 'scared'),
    play('女孩', '待机'),
  ],
  touches: {
    牛奶: onTap(shake('牛奶', 0.3, 6), say('鬼前', '对对对，喝奶好睡觉！', 'sly')),
    小熊: onTap(shake('小熊', 0.3, 6), say('鬼前', '抱上小熊，躺下躺下！', 'sly')),
    女孩: onTap(sound('gasp'), say('女孩', '别戳！我醒着呢！', 'surprised')),
    鬼前: onTap(say('鬼前', '别挤，我拿了号的。', 'calm')),
    冰箱门: onTouch(sound('door'), moveBy('冰箱门', { x: -60 }, 0.15), hide('冰箱门')),
    抽屉: onTouch(sound('slide'), hide('下面的抽屉'), moveTo('抽屉', { x: 278, y: -294 }, 0.15), popUp('试卷')),
    下面的抽屉: onTap(say('女孩', '下面是零食。最上面那格…不敢开！', 'scared')),
    标语: onTap(say('女孩', '别提考试！一提我就困。', 'scared')),
  },
  items: {
    键盘: plays('9', '键盘', 'typing', '欢呼', '就再来一局！', '鬼竖手指', '高手，带带我…'),
    音箱: plays('10', '音箱', 'cheer', '跳舞', '动次打次！', '鬼嫌弃', '我最怕广场舞！'),
    咖啡: wakes('1', '咖啡', '开心', '心在蹦迪！', '鬼摇头', '我没心跳都慌…'),
    辣椒: wakes('2', '辣椒', '哭', '辣辣辣辣辣！', '鬼嫌弃', '我都辣哭了。'),
    闹钟: once('3', tapped({ adds: ['3'] }, keepsAwake('3', '闹钟', '惊讶', '几点了？！', '鬼摇头', '我又吵死一回。'))),
    夹子: wakes('4', '夹子', '惊讶', '眼皮，夹住！', '鬼竖手指', '你比我还吓人。'),
    仙人掌: wakes('5', '仙人掌', '发抖', '谁困扎谁！', '鬼竖手指', '对自己真狠！'),
    冰块: wakes('6', '冰块', '发抖', '冻冻冻冻冻！', '鬼摇头', '比我坟里还凉…'),
    柠檬: wakes('7', '柠檬', '哭', '五官要飞了！', '鬼嫌弃', '我牙都倒了。'),
    试卷: wakes('8', '试卷', '头晕', '38分？要签字！', '鬼竖手指', '鬼都不敢签…'),
    牛奶: risky('牛奶', '女孩', ['女孩', '热牛奶？一喝准睡着！'], hide('牛奶'), say('女孩', '热牛奶…真舒服…', 'happy'), judge()),
    小熊: riskyEach(BEAR, '小熊', '女孩', ['女孩', '不行，一抱就困！'], hide('小熊'), say('女孩', '软乎乎的…抱抱…', 'happy'), judge()),
  },
  states: { win: nights, other: [WARNED, BEAR] },
  won: [
    show('晨光'),
    fadeTo('晨光', 170, 0.8),
    sound('cheer'),
    play('女孩', '欢呼'),
    say('女孩', '天亮了！我赢了！考试去！', 'happy'),
    play('女孩', '待机'),
    // Who stands in front speaks beside the queue, and not over her face.
    play('鬼二', '说话'),
    say('鬼前', '同学…今天礼拜天，不考试。', 'sly'),
    play('鬼二', '待机'),
    play('女孩', '睡觉'),
    wait(0.9),
    say('鬼一', '她睡了！快上快上！', 'happy'),
    play('鬼二', '说话'),
    say('鬼前', '下班了，鬼也不加班。', 'calm'),
    wait(0.3),
  ],
  lost: [
    play('女孩', '睡觉'),
    say('女孩', '呼…噜…呼…噜…'),
    say('鬼前', '睡了睡了！一个一个来！', 'happy'),
    hide('鬼排队'),
    show('梦里'),
    fadeTo('鬼压床', 255, 0.5),
    sound('crash'),
    say('睡着的女孩', '被子…好重啊…', 'sad'),
    wait(0.6),
  ],
  revived: [
    hide('梦里'),
    fadeTo('鬼压床', 0, 0.2),
    show('鬼排队'),
    play('女孩', '惊讶'),
    say('女孩', '吓死我了，原来是梦！', 'scared'),
    play('女孩', '待机'),
  ],
  roads: {
    win: [
      drag('咖啡', '女孩'),
      drag('辣椒', '女孩'),
      tap('闹钟'),
      drag('夹子', '女孩'),
      drag('仙人掌', '女孩'),
      tap('冰箱门'),
      drag('冰块', '女孩'),
      drag('柠檬', '女孩'),
      tap('抽屉'),
      drag('试卷', '女孩'),
      tap('键盘'),
      tap('音箱'),
    ],
    lose: [drag('咖啡', '女孩'), drag('牛奶', '女孩'), drag('牛奶', '女孩')],
  },
});
