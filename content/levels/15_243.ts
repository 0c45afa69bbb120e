/*
 * Runs a driving test as six questions, each a pair of tiles of which one is tapped. The table of
 * moments feeds both the tiles and their rules, and the two are joined by names such as 对3 and 错3.
 * A right tap records the question's number and an accepted wrong tap its negative; both then hide
 * the pair and bring on the next scenery and tiles. The first wrong tap of the whole test costs
 * only a warning. Six right answers win at once, while any other record is handed over with
 * finish('分情况') after question six.
 */
import { Level_15_243 } from '../../src/script/game/Game_15/Level_15_243';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { component, label, node, sprite, type Picture } from '../kit';
import {
  area, finish, gameOver, hide, jumpBy, level15, meanwhile, moveBy, moveTo, onTap, person, play, popUp, prop, say, shake,
  show, sound, tap, tapped, turnTo, wait, win, type Acts, type Rule, type Thing, WARNED,
} from '../kit/level';

/**
 * The picture is either the name of an icon or a drawing made here, such as seatBelt; option tells
 * them apart by whether it is a string.
 */
type Choice = readonly [picture: IconName | Picture, text: string];

/**
 * Drawn 116 square, the size of the picture node on a tile, so it shows without scaling beside the
 * icons.
 */
const seatBelt = draw(116, 116, line('M14 4L62 66L110 110', '#3b2f4a', 20), line('M62 66L8 104', '#3b2f4a', 20), box(40, 48, 42, 42, 10, '#f8394b'), box(50, 62, 22, 8, 4, '#ffffff'));

/** What a learner can do at each point of the test: what the book says, and what he feels like. */
const moments = [
  { right: [seatBelt, '系安全带'], wrong: ['selfie', '先自拍'], says: '先发个朋友圈！', praise: '嗯，惜命，好！' },
  { right: ['right-arrow', '打转向灯'], wrong: ['musical-notes', '按喇叭'], says: '嘀嘀嘀！生日快乐！', praise: '灯打得不错。' },
  { right: ['stop-sign', '踩刹车'], wrong: ['dashing-away', '踩油门'], says: '红色代表激情！', praise: '红灯停，对！' },
  { right: ['folded-hands', '让奶奶先走'], wrong: ['wheel', '捎上奶奶'], says: '奶奶上车，顺路！', praise: '有素质！' },
  { right: ['mirror', '看后视镜'], wrong: ['see-no-evil-monkey', '凭感觉'], says: '感觉在，库就在！', praise: '一把进库！' },
  { right: ['p-button', '拉手刹'], wrong: ['rocket', '冲过终点'], says: '起飞——！', praise: '稳！' },
] as const satisfies readonly { right: Choice; wrong: Choice; says: string; praise: string }[];
/**
 * Questions count from 1, as in the names of the tiles and states, while moments is indexed from
 * 0.
 */
type Nth = 1 | 2 | 3 | 4 | 5 | 6;
const numbers = [1, 2, 3, 4, 5, 6] as const;

/**
 * Has the same 600 by 240 size as the area 车 that carries it. Each wheel is three discs on one
 * centre, painted last so that they cover the lower edge of the body; with centre 180 and radius
 * 54 they reach y 234, just inside the canvas.
 */
const car = draw(
  600,
  240,
  path('M20 150Q10 70 90 66H420Q520 70 574 106Q596 130 586 176H20z', '#f8c22e'),
  path('M30 150H590V176H20z', '#d99a12'),
  box(60, 60, 360, 20, 10, '#8a5a12'),
  line('M424 66L470 6', '#8fa6c9', 12),
  box(210, 96, 8, 66, 4, '#d99a12'),
  box(232, 104, 40, 10, 5, '#fff3b8'),
  disc(570, 128, 16, '#fff3b8'),
  [140, 470].map((x) => [disc(x, 180, 54, '#3b2f4a'), disc(x, 180, 26, '#c3ccdd'), disc(x, 180, 9, '#3b2f4a')]),
);
const plate = draw(150, 56, box(0, 0, 150, 56, 10, '#ffffff'), box(5, 5, 140, 46, 7, '#f8394b'));
/**
 * The face is 222 high and its see-through shadow is the same box 8 lower, which fills the canvas
 * to exactly 230. The frame's colour depends on the side alone, so blue or orange gives no hint
 * about the right answer.
 */
const tile = (isLeft: boolean) => draw(330, 230, box(0, 8, 330, 222, 26, '#3b2f4a40'), box(0, 0, 330, 222, 26, isLeft ? '#5d9df0' : '#ff9d4d'), box(12, 12, 306, 198, 18, '#fffaf0'));
/**
 * Made once and shared by all twelve options.
 */
const tiles = { left: tile(true), right: tile(false) };

/** What stands at the roadside, on a post. */
const posted = (...sign: string[]) => draw(120, 560, box(54, 100, 12, 460, 4, '#7d8aa3'), sign);
/**
 * The lamp box is painted over the post, which begins at y 100 and would otherwise show through.
 * Only the top lamp has a bright colour; the other two are dimmed.
 */
const redLight = posted(box(18, 0, 84, 210, 22, '#2c2640'), disc(60, 42, 28, '#ff3344'), disc(60, 105, 28, '#5c4f2a'), disc(60, 168, 28, '#24523a'));
/**
 * Calling posted with no sign gives the bare post, and the icon then covers its top across the
 * full width of 120.
 */
const parking = draw(120, 560, place(posted(), 0, 0), place(icon('p-button'), 0, 0, { width: 120 }));

/**
 * The flag needs a canvas of 190, so the post picture, 120 wide, is moved 35 to the right: 35 + 60
 * = 95 puts the post on the centre line.
 */
const finishLine = draw(190, 560, place(posted(), 35, 0), place(icon('chequered-flag'), 0, 0, { width: 190 }));

/** The right answer changes sides. */
const isLeft = (nth: Nth) => [1, 4, 5].includes(nth);
/**
 * The side chooses both the tile's colour and its x, so a pair given opposite sides can never
 * overlap.
 */
const option = ([picture, text]: Choice, onLeft: boolean, hidden: boolean) =>
  prop(
    onLeft ? tiles.left : tiles.right,
    { x: onLeft ? -180 : 180, y: -470, hidden },
    node('图', { y: 30, width: 116, height: 116 }, sprite(typeof picture === 'string' ? icon(picture) : picture)),
    node('字', { y: -66, color: 0x3b2f4a }, label(text, { size: 40 })),
  );
/**
 * Only the pair for question 1 starts visible; next pops up the others one pair at a time. The
 * wrong tile takes the negated side of the right one: for question 2 isLeft is false, so the right
 * answer stands on the right and the wrong one on the left. The cast is needed because
 * Object.fromEntries forgets the exact keys.
 */
const options = Object.fromEntries(
  numbers.flatMap((nth) => {
    // The assertion holds as long as moments has an entry for each of the numbers 1 to 6.
    const { right, wrong } = moments[nth - 1]!;
    return [
      [`对${nth}`, option(right, isLeft(nth), nth > 1)],
      [`错${nth}`, option(wrong, !isLeft(nth), nth > 1)],
    ];
  }),
) as Record<`${'对' | '错'}${Nth}`, Thing>;

type Seen = '车' | '红灯' | '过路奶奶' | '车位' | '终点' | `${'对' | '错'}${Nth}`;

/** What is to be seen on the way to the next decision. */
const ahead = (nth: Nth): Acts<Seen, never, never> => {
  if (nth === 2) return [sound('slide')];
  if (nth === 3) return popUp('红灯');
  // Each step clears what the previous question put up before showing its own, so the roadside
  // holds one thing at a time.
  if (nth === 4) return [hide('红灯'), show('过路奶奶')];
  // The granny walks off during the pop-up, because meanwhile does not hold up the steps after it.
  if (nth === 5) return [meanwhile(moveBy('过路奶奶', { x: 300 }, 0.8)), popUp('车位')];
  // Reached for question 6 only, as next never asks for question 1.
  return [hide('车位'), popUp('终点')];
};

const next = (nth: Nth): Acts<Seen, never, never> => {
  // For question 6 this is 7, which the cast lets through; the line below returns before using it.
  const after = (nth + 1) as Nth;
  return nth === 6 ? [finish('分情况')] : [meanwhile(shake('车', 0.5, 2)), ahead(after), popUp(`对${after}`), popUp(`错${after}`)];
};

const rules = Object.fromEntries(
  numbers.flatMap((nth) => {
    const { says, praise } = moments[nth - 1]!;
    // Hiding both tiles closes the question. The warning rule leaves this out on purpose, so that
    // the same pair can be tapped again.
    const gone = hide(`对${nth}`, `错${nth}`);
    // Question 6 has an extra rule in front, which wins if 1 to 5 are all recorded. It has to come
    // first, since the plain rule fits every tap. With question 3 answered wrongly, state 3 is
    // absent, so the plain rule runs and next(6) calls finish('分情况').
    const right = [
      ...(nth === 6 ? [tapped({ if: ['1', '2', '3', '4', '5'], adds: ['6'] }, gone, sound('right'), say('考官', praise, 'happy'), win())] : []),
      tapped({ adds: [`${nth}`] }, gone, sound('right'), say('考官', praise, 'happy'), next(nth)),
    ];
    // WARNED is one flag for the whole test, not one per question. The lose road shows it: 错1 is
    // tapped twice, the first tap setting the flag and the second adding -1, and then one tap each
    // is enough for 错2 to 错6. The examiner is put back to 待机 after his fright, before the next
    // question appears.
    const wrong = [
      tapped({ if: [WARNED], adds: [`-${nth}`] }, gone, sound('wrong'), finish('addScore_-15'), play('考官', '发抖'), say('学员', says, 'happy'), play('考官', '待机'), next(nth)),
      tapped({ adds: [WARNED] }, shake(`错${nth}`, 0.3, 6), say('考官', '这也敢选？再给你一次！', 'angry')),
    ];
    return [
      [`对${nth}`, right],
      [`错${nth}`, wrong],
    ];
  }),
) as Record<`${'对' | '错'}${Nth}`, Rule<string & never, never, never>[]>;

/**
 * Examiner, learner and body all lie inside 车, so turning or moving that one area in the lost
 * scene takes them along. The body is listed after the two people to be drawn over them. There are
 * two bad endings: the list overGame1 fails the learner and closes with gameOver(), while lost
 * plays the stunt scene whose lines speak of six wrong answers.
 */
export default level15(243, {
  name: '科目三考试',
  title: '坐稳了，帮他考过驾照',
  hint: '安全带、转向灯、刹车、让行人、看镜子、拉手刹。听说六题全错，会有怪事发生…',
  answer: ['六题全对，就拿驾照。', '行人再慢，也要让！'],
  room: room('crossing', { furnished: false }),
  music: 'playful',
  data: { sTitle: '分数：' },
  script: component(Level_15_243),
  things: {
    红灯: prop(redLight, { x: 310, y: 95, hidden: true }),
    终点: prop(finishLine, { x: 290, y: 95, hidden: true }),
    车位: prop(parking, { x: 310, y: 95, hidden: true }),
    车: area({ x: -40, y: -120, width: 600, height: 240 }),
    考官: person({ look: 'policeman', beard: 'moustache' }, { inside: '车', x: -130, y: 120, size: 1 }),
    学员: person({ look: 'student', hair: 'spiky', hairColour: 'ginger' }, { inside: '车', x: 70, y: 120, size: 1 }),
    车身: prop(car, { inside: '车', y: -30 }, node('牌', { x: -170, y: 12, width: 150, height: 56 }, sprite(plate), node('字', { color: 0xffffff }, label('学车', { size: 36 })))),
    过路奶奶: person('granny', { x: 285, y: -50, size: 0.95, hidden: true, plays: '走' }),
    导演: person({ look: 'singer', glasses: 'sun', hat: 'cap' }, { x: 560, y: -20, size: 1.1 }),
    打板: prop(icon('clapper-board'), { inside: '导演', x: -70, y: 0, width: 110 }),
    ...options,
  },
  start: [finish('SzSTitle_100'), say('考官', '第九次了，这回认真点！', 'angry'), say('学员', '放心，我做梦都在开！', 'happy')],
  touches: {
    考官: onTap(say('考官', '看我干啥？看路！', 'angry')),
    学员: onTap(say('学员', '下面选哪个？', 'surprised')),
    车身: onTap(sound('alarm'), shake('车', 0.3, 2)),
  },
  items: rules,
  lists: {
    overGame1: [
      play('考官', '生气'),
      say('考官', '不合格！明年再来！', 'angry'),
      play('学员', '哭'),
      say('学员', '第十次，我会想您的！', 'sad'),
      wait(0.4),
      gameOver(),
    ],
  },
  states: { win: ['1', '2', '3', '4', '5', '6'], other: ['-1', '-2', '-3', '-4', '-5', '-6', WARNED] },
  won: [
    play('学员', '欢呼'),
    say('考官', '满分！驾照拿好！', 'happy'),
    say('学员', '太好了！我送您回家！', 'happy'),
    play('考官', '惊讶'),
    sound('boing'),
    jumpBy('考官', { x: -120, y: -60, height: 160 }, 0.5),
    play('考官', '跑'),
    meanwhile(moveBy('考官', { x: -420 }, 1.6)),
    say('考官', '不用！我坐公交！', 'scared'),
    wait(0.5),
  ],
  lost: [
    play('考官', '头晕', 0.8),
    sound('bell'),
    hide('终点'),
    moveTo('导演', { x: 280, y: -20 }, 0.5),
    say('导演', '六题全错？天才啊！', 'surprised'),
    say('导演', '飞车特技，就你了！', 'happy'),
    play('学员', '欢呼'),
    sound('whoosh'),
    meanwhile(turnTo('车', 20, 0.5)),
    moveBy('车', { x: -60, y: 340 }, 0.9),
    say('学员', '原来我是明星——！', 'happy'),
    wait(0.3),
  ],
  roads: {
    win: numbers.map((nth) => tap(`对${nth}`)),
    lose: [tap('错1'), ...numbers.map((nth) => tap(`错${nth}`))],
  },
});
