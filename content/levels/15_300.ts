/*
 * Leads a general through five windows, each with a civil and a wild way of doing something in the
 * underground. The civil one calls up the next window and, after the fifth, wins. The wild one
 * warns him the first time and throws him out the second. The warning is one state for the whole
 * ride, so a slip at the first window still counts at the last. Windows, names and the winning
 * road are all made from the same list of stops.
 */
import { Level_15_300 } from '../../src/script/game/Game_15/Level_15_300';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { component, label, node } from '../kit';
import {
  hide, level15, lift, lose, meanwhile, moveTo, offer, onTap, pane, person, play, prop, put, run, say, scaleTo, shake, show,
  sound, tap, tapped, thing, wait, win, type Acts, type Option, type Thing, WARNED,
} from '../kit/level';

/**
 * The numbers are part of the names, as in 站1, 对1 and 错1. The end of the line is written as 5 in
 * next(), so another stop would have to be entered there as well as in the items.
 */
const stops = [1, 2, 3, 4, 5] as const;
type Stop = (typeof stops)[number];

/** What people do in the underground, and what a general does. */
const windows: Readonly<Record<Stop, readonly [Option, Option]>> = {
  1: [['寄存大刀', 'left-luggage'], ['扛刀过安检', 'crossed-swords']],
  2: [['手机扫码', 'mobile-phone'], ['付金元宝', 'coin']],
  3: [['扶好站稳', 'handshake'], ['骑马上扶梯', 'horse-racing']],
  4: [['排队等车', 'bus-stop'], ['撞开车门', 'hammer']],
  5: [['给奶奶让座', 'seat'], ['占领车厢', 'triangular-flag']],
};
/** Manners stand on either side in turn. */
const isLeft = (stop: Stop) => stop % 2 === 0;

/**
 * Makes three things for each stop, fifteen in all: the holder 站 and inside it the right choice 对
 * and the wrong one 错. Just the first holder starts visible. Object.fromEntries forgets the exact
 * names, so the cast gives them back.
 */
const panes = Object.fromEntries(
  stops.flatMap((n) => {
    // At 280 wide and 152 from the middle, the left choice runs from -292 to -12 and the right one
    // from 12 to 292, which leaves a gap of 24. Both hang on their 站, so hiding that hides them
    // together.
    const place = (left: boolean) => ({ inside: `站${n}`, x: left ? -152 : 152, width: 280, height: 420 });
    // The pair is in the order civil, wild, whatever the side. At stop 1 the remainder is 1, so 对1
    // stands on the right and 错1 on the left; at stop 2 they change over.
    const [civil, wild] = windows[n];
    return [
      [`站${n}`, thing({ inside: '玻璃窗', y: 60, hidden: n > 1 })],
      [`对${n}`, thing(place(isLeft(n)), offer('', civil))],
      [`错${n}`, thing(place(!isLeft(n)), offer('', wild))],
    ];
  }),
) as Record<`${'站' | '对' | '错'}${Stop}`, Thing>;

/**
 * Where a window begins, small and away. next() puts the window back here at a scale of 0.16, the
 * same as in the things, so that later windows arrive just like the first.
 */
const far = { x: 0, y: 60 };
/**
 * Moving and growing run side by side and do not hold up the list, so the wait of 0.9, as long as
 * they take, keeps what follows until the window has arrived.
 */
const come = [sound('whoosh', 0.5), meanwhile(moveTo('玻璃窗', { x: 0, y: -60 }, 0.9), scaleTo('玻璃窗', { x: 1, y: 1 }, 0.9)), wait(0.9)];
/** The next window, or the end of the line. */
const next = (n: Stop): Acts<'玻璃窗' | `站${Stop}`, 'winGameAni', never> =>
  n === 5
    ? [hide('玻璃窗'), win()]
    : [hide(`站${n}`), put('玻璃窗', far), scaleTo('玻璃窗', { x: 0.16, y: 0.16 }, 0), show(`站${(n + 1) as Stop}`), come];

/**
 * The right choices leave WARNED alone; revived lifts it, so after a revive he may slip once more.
 * It also puts the general back at x -150, since the lost scene walks him out to -560. The items
 * can call wrong() although it stands further down, because function declarations are hoisted;
 * next() is a constant and has to come first.
 */
export default level15(300, {
  name: '将军坐地铁',
  title: '帮古代将军坐上地铁',
  hint: '窗上有两种做法：点文明乘车的那一种！将军那一套，最多只能来一回。',
  answer: ['将军也得守规矩：', '先存大刀，再排队！'],
  room: room('lobby', { seed: 4 }),
  music: 'playful',
  data: { downTimeNum: 120 },
  states: { other: [WARNED] },
  script: component(Level_15_300),
  things: {
    站牌: prop(signboard({ width: 470, height: 120, colour: '#2f6fd1' }), { x: 115, y: 440 }, node('words', { y: 2, color: 0xffffff }, label('地铁一号线', { size: 56 }))),
    玻璃窗: thing({ ...far, scale: 0.16 }, pane('#5f95e8')),
    ...panes,
    将军: person('general', { x: -150, y: -590, anchorY: 0, size: 0.95 }),
    安检员: person('policewoman', { x: 190, y: -590, anchorY: 0, size: 0.92 }),
    导演: person({ look: 'man', hat: 'cap', glasses: 'sun', beard: 'goatee', wear: 'hoodie', holds: 'megaphone' }, { x: 580, y: -560, anchorY: 0, size: 0.95 }),
  },
  start: [come, say('将军', '此乃何处？速带本将上车！', 'angry')],
  touches: {
    将军: onTap(say('将军', '本将从不排队！', 'sly')),
    安检员: onTap(say('安检员', '请文明乘车。', 'happy')),
  },
  items: {
    对1: tapped({}, sound('right'), say('将军', '刀兄，在此等我。', 'sad'), next(1)),
    对2: tapped({}, sound('right'), say('将军', '嘀一声就放行？妙！', 'surprised'), next(2)),
    对3: tapped({}, sound('right'), say('将军', '楼梯自己会走！', 'surprised'), next(3)),
    对4: tapped({}, sound('right'), say('将军', '十万大军，也没这么挤。', 'scared'), next(4)),
    对5: tapped({}, sound('right'), say('将军', '老人家，请上座！', 'happy'), next(5)),
    错1: wrong('错1', [sound('alarm'), say('将军', '刀在人在！', 'angry')]),
    错2: wrong('错2', [sound('coin'), say('将军', '元宝卡在机器里了！', 'surprised')]),
    错3: wrong('错3', [sound('steps'), say('将军', '驾！…马晕电梯。', 'scared')]),
    错4: wrong('错4', [sound('thud'), say('将军', '攻城！…门没锁啊？', 'surprised')]),
    错5: wrong('错5', [sound('gong'), say('将军', '此车归本将了！', 'angry')]),
  },
  lists: { 出站: [play('安检员', '指'), say('安检员', '请您出站，走路去！', 'angry'), lose()] },
  won: [
    sound('bell'),
    play('导演', '跑'),
    moveTo('导演', { x: 20, y: -570 }, 0.7),
    play('导演', '待机'),
    say('导演', '可算来了！全剧组等你！', 'angry'),
    play('安检员', '惊讶', 0.5),
    say('安检员', '您…是演员？', 'surprised'),
    play('将军', '害羞'),
    say('将军', '打车太贵嘛。', 'sad'),
  ],
  lost: [
    play('将军', '难过'),
    say('将军', '也罢，本将走着去。', 'sad'),
    play('将军', '走'),
    moveTo('将军', { x: -560, y: -590 }, 1),
    wait(0.2),
  ],
  revived: [lift(WARNED), put('将军', { x: -150, y: -590 }), play('将军', '待机'), play('安检员', '待机')],
  roads: {
    win: stops.map((n) => tap(`对${n}`)),
    lose: [tap('错1'), tap('错1')],
  },
});

/** The first time he is told, the second time he has to leave. */
function wrong(option: `错${Stop}`, acts: Acts<'将军', never, never>) {
  // The warned case is put first, as the other has no condition and would fit either time. On the
  // first slip WARNED is missing, so the second entry adds it and the same window stays for
  // another try. On the next slip, at whatever window, the first entry runs 出站, which ends in
  // lose().
  return [
    tapped({ if: [WARNED] }, sound('wrong'), shake(option, 0.3, 5), acts, run('出站')),
    tapped({ adds: [WARNED] }, sound('wrong'), shake(option, 0.3, 5), acts, say('安检员', '再这样，请您出站！', 'angry')),
  ];
}
