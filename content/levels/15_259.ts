/*
 * A snowman gets dressed with things that are handed out one after another, and the two hot ones
 * must go to the child instead. A right drop reaches the thing's number, and a hot thing on the
 * snowman reaches the negative number but still lets the game go on. PlayGame brings the next
 * thing. After the tenth, updateGameWin takes over, and the list ShuoHua ends with another
 * PlayGame for the trousers, which bring '11'. The numbers 1 to 11 together make the win.
 */
import { Level_15_259 } from '../../src/script/game/Game_15/Level_15_259';
import { icon } from '../art/icons';
import { draw, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, faint, line, oval, path } from '../art/shapes';
import { component, ref } from '../kit';
import {
  area, byName, drag, dropped, finish, handedOut, handOver, hide, jumpBy, level15, meanwhile, moveHome, moveOver,
  lift, moveTo, onTap, person, play, popUp, prop, reach, say, scaleTo, shake, show, sound, wait, wear,
} from '../kit/level';

/** They look at his nose. */
const eyes = draw(
  120,
  50,
  [[26, 36], [94, 84]].map(([x, pupil]) => [disc(x!, 25, 24, '#8fa5c4'), disc(x!, 25, 21, '#ffffff'), disc(pupil!, 29, 12, '#2c2740'), disc(pupil! - 4, 25, 4, '#ffffff')]),
);
/**
 * The broad end is on the left and the tip on the right, so the carrot points sideways, the way
 * the pupils turn.
 */
const nose = draw(
  110,
  44,
  path('M4 6Q0 22 4 38Q60 34 108 20Q60 10 4 6z', '#ff8a2e'),
  line('M26 10v10M50 30v-8', '#d9641a', 4),
);
/**
 * Both ends point up, so it reads as a smile once it sits at y 68, below the nose at 112.
 */
const banana = draw(
  120,
  60,
  path('M6 10Q60 56 114 10Q112 52 60 56Q8 52 6 10z', '#ffd84a'),
  line('M8 12l-4 -6M112 12l4 -6', '#8a5440', 7),
);
/**
 * It is drawn upside down, with the wide rim at the bottom, because it is worn as a hat. The
 * handle comes first so that the bucket covers most of it.
 */
const bucket = draw(
  130,
  120,
  line('M14 104Q65 60 116 104', '#9aa6bf', 7),
  path('M30 6H100L120 104H10z', '#2f8df4'),
  box(4, 96, 122, 20, 8, '#1f6cc4'),
  path('M38 6H56L46 96H24z', '#6cb8f5'),
);
/**
 * At its size of 1.7 it becomes 289 wide, more than the head's 224. It sits where the head and
 * body overlap and hides the joint.
 */
const scarf = draw(
  170,
  110,
  box(4, 8, 162, 36, 18, '#f8394b'),
  box(108, 30, 38, 74, 8, '#d92a3c'),
  line('M114 100v8M126 100v8M138 100v8', '#ffd84a', 5),
  line('M24 14v24M58 14v24M92 14v24', '#ff8a94', 8),
);
/**
 * The three buttons are one picture, so they are dragged together and count as one thing.
 */
const buttons = draw(
  40,
  130,
  [20, 65, 110].map((y) => [disc(20, y, 17, '#8a5ad0'), disc(14, y, 3, '#fff'), disc(26, y, 3, '#fff')]),
);
const twig = draw(150, 90, line('M8 82Q60 60 142 20M84 48l10 -36M104 40l34 18', '#7a4e33', 11));

/** In the order in which they come: what it is, whose it is, and what the child says. */
const props = {
  煤球: [eyes, '雪人', '眼睛！有点斗鸡眼。'],
  胡萝卜: [nose, '雪人', '高鼻梁，混血的！'],
  热可可: [icon('hot-beverage'), '小孩', '暖和！雪人可不能喝。'],
  香蕉: [banana, '雪人', '笑一个！真甜！'],
  水桶: [bucket, '雪人', '戴帽子，长得高！'],
  树枝: [twig, '雪人', '胳膊！好像骨折了。'],
  火锅: [icon('pot-of-food'), '小孩', '烫烫烫！真香！'],
  围巾: [scarf, '雪人', '奶奶织的，别弄脏！'],
  扣子: [buttons, '雪人', '扣子！肚子藏不住了。'],
  大红花: [icon('rosette', { recolour: { '#ff822d': '#f8394b', '#ffb02e': '#ff8a94' } }), '雪人', '最帅雪人，就是你！'],
} as const satisfies Record<string, readonly [Picture, '雪人' | '小孩', string]>;
type Name = keyof typeof props;
/**
 * The position in props fixes when a thing comes and which number it reaches. The revival names 3
 * and 7 outright for 热可可 and 火锅, so moving either of them means changing those too.
 */
const names = Object.keys(props) as Name[];
/**
 * The trousers are added after the names, which makes them the last to come. They stay out of
 * props because their rules differ and '11' is given by hand.
 */
const queue = handedOut({ ...byName(names, (name) => props[name][0]), 裤子: icon('jeans') }, { y: -505, frame: 'DaoJuKuang', fades: true });

/** It fits as soon as it is his. */
const putOn = (name: keyof typeof places) => {
  // Only the size is needed here, since the position comes from the area named after the thing.
  // The table places stands further down, which works because putOn first runs when the level is
  // put together at the end.
  const [, , size] = places[name];
  return meanwhile(moveOver(name, `${name}的地方`, 0.15), scaleTo(name, { x: size, y: size }, 0.15));
};

/**
 * Builds the drop rules for one thing. The number nth starts at 1 and serves as its state, or with
 * a minus sign when a hot thing has gone to the snowman.
 */
const used = (name: Name, nth: number) => {
  const [, owner, comment] = props[name];
  // After the last of them the snowman has a wish first.
  const isLast = nth === names.length;
  // The last thing must not call for the next one here, or the trousers would turn up before the
  // snowman has asked for them. ShuoHua does it after his speech.
  const next = isLast ? [] : handOver(finish('PlayGame'));
  // Stays empty until the tenth thing, and it stands after the spoken line so that the child can
  // finish talking before the script takes stock.
  const counts = isLast ? handOver(finish('updateGameWin')) : [];
  // The second test keeps the cast for putOn honest: a thing without an entry in places has no
  // spot to move to.
  if (owner === '雪人' && name in places)
    return [
      dropped(
        '雪人',
        {},
        reach(`${nth}`),
        finish('destroy'),
        putOn(name as keyof typeof places),
        sound('thud'),
        next,
        say('小孩', comment, 'happy'),
        counts,
      ),
      dropped('小孩', {}, sound('boing'), moveHome(name, 0.2), say('小孩', '我不用，给雪人戴！')),
    ];
  // What remains are the hot things. 怕烫 covers the snowman exactly and catches the first hot drop,
  // warns and hides itself, so the next one lands on him. It is a single warning for both things:
  // after a warning about 热可可, 火锅 counts at once.
  return [
    dropped(
      '小孩',
      {},
      reach(`${nth}`),
      finish('destroy'),
      hide(name),
      wear('小孩', '手里', name),
      sound('magic'),
      next,
      say('小孩', comment, 'happy'),
      counts,
    ),
    // Once it is only warned.
    dropped(
      '怕烫',
      {},
      hide('怕烫'),
      sound('sizzle'),
      meanwhile(shake('雪人', 0.4, 5)),
      moveHome(name, 0.2),
      say('雪人', '烫！拿开！会化的！', 'scared'),
    ),
    // Nobody says that this was one too many before he stands there with all the rest.
    dropped(
      '雪人',
      {},
      reach(`-${nth}`),
      finish('destroy'),
      hide(name),
      sound('sizzle'),
      meanwhile(popUp('化掉的')),
      next,
      say('雪人', '有点…头晕…', 'sad'),
      counts,
    ),
  ];
};

/** Where it belongs, and how large it is there. */
const places = {
  煤球: [-6, 156, 1.1],
  胡萝卜: [10, 112, 1],
  香蕉: [-6, 68, 1],
  水桶: [-6, 266, 1.5],
  树枝: [134, 22, 1],
  围巾: [0, -26, 1.7],
  扣子: [-6, -62, 0.9],
  大红花: [-70, -30, 1],
  裤子: [-6, -168, 2.6],
} as const satisfies Partial<Record<Name | '裤子', readonly [x: number, y: number, size: number]>>;
/**
 * Small areas inside the snowman, so whatever is aimed at them follows him. 水桶的地方 lies at (-6,
 * 266) from his middle. Object.fromEntries forgets the exact keys, hence the cast.
 */
const spots = Object.fromEntries(
  Object.entries(places).map(([name, [x, y]]) => [
    `${name}的地方`,
    area({ inside: '雪人', x, y, width: 9, height: 9 }),
  ]),
) as Record<`${keyof typeof places}的地方`, ReturnType<typeof area>>;

/**
 * The numbers in places count from the middle of this picture, 180 and 250. The head's centre at
 * 130 from the top is thus y 120, between the eyes at 156 and the mouth at 68. Redrawing him means
 * moving those too.
 */
const snowman = draw(
  360,
  500,
  oval(180, 486, 170, 14, '#3a1f4d2b'),
  disc(180, 340, 152, '#dbe9f8'),
  disc(172, 330, 144, '#ffffff'),
  disc(180, 130, 112, '#dbe9f8'),
  disc(174, 122, 105, '#ffffff'),
  faint(0.6, oval(120, 270, 26, 44, '#eef6ff'), oval(130, 80, 20, 30, '#eef6ff')),
);
/**
 * It is listed before the snowman so that it lies behind his feet, which reach down to y -380.
 */
const puddle = draw(
  380,
  90,
  oval(190, 50, 186, 38, '#9fd4f2'),
  oval(190, 44, 170, 32, '#c9ebfb'),
  oval(130, 38, 40, 8, '#ffffff'),
);

/**
 * Reviving sets his scale back before showing him, then clears -3 and -7 and reaches 3 and 7,
 * whichever of them went wrong, so that the full count is possible again. When he leaves,
 * OverDaoJu makes the same jumps of -270 beside him, and a change to one needs the same change to
 * the other.
 */
export default level15(259, {
  name: '雪人有话说',
  title: '打扮雪人，听听它说啥',
  hint: '眼睛鼻子衣服都给雪人，贴上就行！热乎乎的可别给它，给小孩。',
  answer: ['贴上去，它就当是自己的。', '热的给小孩：雪人怕化！'],
  room: room('snow', { furnished: false }),
  music: 'festive',
  data: { downTimeNum: 150 },
  script: component(Level_15_259, { DaoJuNode: ref('没来的') }),
  things: {
    化掉的: prop(puddle, { x: -90, y: -345, hidden: true }),
    雪人: prop(snowman, { x: -90, y: -130, voice: 'man', topic: true }),
    怕烫: area({ x: -90, y: -130, width: 360, height: 500 }),
    小孩: person(
      {
        look: 'girl',
        hat: 'beanie',
        wear: 'padded',
        slots: {
          手里: {
            on: 'handRight',
            pictures: { 热可可: icon('hot-beverage'), 火锅: icon('pot-of-food') },
            shown: false,
            width: 84,
            turn: 180,
            y: -16,
          },
        },
      },
      { x: 240, y: -215, size: 1.1 },
    ),
    爸爸: person({ look: 'dad', wear: 'swimmer' }, { x: 560, y: -160, size: 1.05, hidden: true }),
    OverDaoJu: area({ x: 0, y: -505, width: 1, height: 1 }),
    ...spots,
    ...queue.things,
  },
  start: [handOver(finish('PlayGame')), say('小孩', '堆好啦！给它打扮打扮！', 'happy')],
  touches: {
    雪人: onTap(shake('雪人', 0.3, 3), say('小孩', '还没打扮完呢！')),
    小孩: onTap(say('小孩', '冻死我了，它倒不怕冷！', 'happy')),
  },
  lists: {
    ShuoHua: [
      sound('magic'),
      meanwhile(shake('雪人', 0.6, 5)),
      play('小孩', '惊讶'),
      say('雪人', '咳咳。'),
      say('雪人', '帽子有，围巾有…'),
      play('小孩', '待机'),
      meanwhile(say('雪人', '我裤子呢？！', 'angry')),
      wait(0.5),
      finish('PlayGame'),
    ],
  },
  items: {
    ...byName(names, (name, i) => used(name, i + 1)),
    裤子: [
      dropped('雪人', {}, reach('11'), sound('magic'), finish('destroy'), putOn('裤子'), handOver(finish('updateGameWin'))),
      dropped('小孩', {}, sound('boing'), moveHome('裤子', 0.2), say('小孩', '这是大人的裤子！')),
    ],
  },
  states: { win: Array.from({ length: 11 }, (_, i) => `${i + 1}`), other: names.map((_, i) => `-${i + 1}`) },
  won: [
    say('雪人', '合身！走了，下班！', 'happy'),
    ...[1, 2].flatMap(() => [
      sound('boing'),
      meanwhile(jumpBy('OverDaoJu', { x: -270, y: 0, height: 90 }, 0.5)),
      jumpBy('雪人', { x: -270, y: 0, height: 90 }, 0.5),
    ]),
    play('小孩', '惊讶'),
    show('爸爸'),
    play('爸爸', '发抖'),
    moveTo('爸爸', { x: 5, y: -160 }, 0.8),
    say('爸爸', '谁…谁拿了我裤子？！', 'scared'),
    wait(0.4),
  ],
  lost: [
    say('雪人', '我…化…了…', 'sad'),
    sound('bubbles'),
    meanwhile(show('化掉的'), hide('OverDaoJu')),
    scaleTo('雪人', { x: 1.2, y: 0.05 }, 0.9),
    hide('雪人'),
    play('小孩', '哭'),
    say('小孩', '雪人不能吃热的！', 'sad'),
    wait(0.3),
  ],
  revived: [
    hide('化掉的'),
    scaleTo('雪人', 1, 0),
    show('雪人', 'OverDaoJu'),
    play('小孩', '待机'),
    // What was too hot for him is hers now.
    ['3', '7'].map((hot) => [lift(`-${hot}`), reach(hot)]),
    say('小孩', '堆回来啦！热的归我！', 'happy'),
    finish('updateGameWin'),
  ],
  roads: {
    win: [...names, '裤子' as const].map((name) =>
      drag(name, name === '热可可' || name === '火锅' ? '小孩' : `${name}的地方`),
    ),
    // The first time she only warns.
    lose: names.flatMap((name) => Array(name === '热可可' ? 2 : 1).fill(drag(name, name === '火锅' ? '小孩' : '雪人'))),
    revived: [drag('裤子', '裤子的地方')],
  },
});
