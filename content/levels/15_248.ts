/*
 * Lets the player fit a head, hands, legs and a body to a three-wheeler and then press a button to
 * transform it. The twelve parts, their mounted copies and their touch handlers are all derived
 * from the table kinds, so the names match by construction. Mounting a part records it and returns
 * the others of its kind. The button compares the recorded parts with three full sets, warns about
 * a mixture or missing fuel, and hands over to an ending.
 */
import { Level_15_248 } from '../../src/script/game/Game_15/Level_15_248';
import { icon, type IconName } from '../art/icons';
import { button, well } from '../art/panels';
import { room } from '../art/rooms';
import { component, label, node } from '../kit';
import {
  bone, drag, finish, handOver, hide, level15, lose, lift, meanwhile, moveBy, onTake, onTap, person, play, popUp, prop,
  reach, say, shake, show, sound, tap, tapped, touchable, turnTo, used, wait, wear, win, type Thing,
} from '../kit/level';

/** Three of each: for a dancer, a girl and a machine. Where they lie, and where they go. */
const kinds = {
  头: { icons: ['radio', 'ribbon', 'robot'], rows: [2, 0, 1], at: { x: 10, y: 128, width: 104 } },
  手: { icons: ['folding-hand-fan', 'gloves', 'mechanical-arm'], rows: [0, 1, 2], at: { x: 118, y: 16, width: 92 } },
  腿: { icons: ['running-shoe', 'high-heeled-shoe', 'mechanical-leg'], rows: [1, 2, 0], at: { x: 64, y: -84, width: 88 } },
  身体: { icons: ['drum', 'dress', 'gear'], rows: [2, 1, 0], at: { x: -40, y: 8, width: 108 } },
} as const satisfies Record<string, { icons: readonly IconName[]; rows: readonly number[]; at: object }>;
type Kind = keyof typeof kinds;
/**
 * The bare name is the first of its kind, so 头, 头2 and 头3 are radio, ribbon and robot. Parts with
 * the same ending form a set.
 */
type Piece = Kind | `${Kind}${2 | 3}`;

/**
 * The order of the keys in kinds sets the columns on the rack, from 头 at the left to 身体 at the
 * right.
 */
const names = Object.keys(kinds) as Kind[];
/**
 * The place in this list is also the index into icons and rows, so the order must not change. The
 * const typing keeps the exact names, such as 手2, for the checks on states and things.
 */
const three = <const K extends Kind>(kind: K) => [kind, `${kind}2`, `${kind}3`] as const;
const pieces = names.flatMap((kind) => three(kind)) as Piece[];

/**
 * The loose parts lie in four columns 170 apart, from x -255 to 255.
 */
const lying = names.flatMap((kind, column) =>
  three(kind).map((piece, i) => {
    // The numbers in rows are 0, 1 and 2 in some order for each kind, so no two parts share a
    // spot. They are mixed so that none of the sets lies in one row.
    const { icons, rows } = kinds[kind];
    // For 手3 the column is 1 and the row 2, which gives x -85 and y -554.
    return [piece, prop(icon(icons[i]!), { x: -255 + column * 170, y: -354 - rows[i]! * 100, width: 92 })];
  }),
);
/**
 * The copies are inside the vehicle, so they shake, turn and hide with it. Three of a kind share
 * one spot, which is why fit hides the other two.
 */
const mounted = names.flatMap((kind) =>
  three(kind).map((piece, i) => [`装${piece}`, prop(icon(kinds[kind].icons[i]!), { inside: '三蹦子变身', ...kinds[kind].at, hidden: true })]),
);
/**
 * Object.fromEntries forgets the exact keys, and the cast brings them back for the level's type
 * checks.
 */
const things = Object.fromEntries([...lying, ...mounted]) as Record<Piece | `装${Piece}`, Thing>;

/** Each takes the place of another one of its kind, which goes back to the others. */
const fit = (kind: Kind, piece: Piece) => {
  // For 头2 these are 头 and 头3.
  const others = three(kind).filter((other) => other !== piece);
  // Both others are hidden on the vehicle, put back, made touchable and struck from the record,
  // without asking which was mounted. So at most one part of a kind counts. The 有 state is not
  // lifted, since a swap leaves the place filled.
  return onTake<Piece | `装${Piece}`, never, Piece | `有${Kind}`>(
    used(piece),
    others.flatMap((other) => [hide(`装${other}`), show(other), touchable(other, true), lift(other)]),
    sound('knock'),
    popUp(`装${piece}`),
    reach(piece),
    reach(`有${kind}`),
  );
};
const fits = Object.fromEntries(names.flatMap((kind) => three(kind).map((piece) => [piece, fit(kind, piece)]))) as Record<Piece, ReturnType<typeof fit>>;

/**
 * The button goes first, so it cannot be pressed again during the change. The smoke stays up at
 * the end, and each of the four ending lists begins by hiding it.
 */
const transform = [hide('变身按钮'), sound('rub'), shake('三蹦子变身', 0.7, 14), sound('magic'), popUp('白烟', 0.3), wait(0.2), handOver(finish('anMoWan'))];

/**
 * The order of the button's entries matters. A full set also satisfies the four 有 states, so the
 * sets must be tested before the mixture. Set 2 without fuel, and any mixture, first get a warning
 * that leaves a state behind; the second press finds it and goes ahead, hence the two taps in the
 * losing road. Reviving lifts both of those states, so the warnings can be given again.
 */
export default level15(248, {
  name: '三蹦子变身',
  title: '装齐一套零件，让三蹦子变身',
  hint: '头、手、腿、身体各装一样，四样要成套：跳舞的、臭美的、钢铁的。装好了按红按钮！',
  answer: ['零件要一套的才合得上。', '跳舞那套，还最省油！'],
  room: room('schoolyard', { seed: 5 }),
  music: 'playful',
  script: component(Level_15_248),
  things: {
    老板: person('boss', { x: 280, y: 15, size: 0.88 }),
    跑车: prop(icon('racing-car'), { x: 260, y: -100, width: 280 }),
    爷爷: person('grandpa', { x: -280, y: 15 }),
    孙女: person('schoolgirl', { x: -165, y: -122, size: 0.88 }),
    三蹦子变身: prop(icon('auto-rickshaw'), { x: 20, y: -62, width: 300 }),
    jiqiren: person(
      {
        look: 'knight',
        hat: null,
        colour: '#0b8a63',
        second: '#f9bf2c',
        animations: { ft: 'dance', bxjg: 'cheer' },
        slots: {
          铁头: { on: 'head', picture: icon('robot'), width: 210, y: 82 },
          扇子: { on: 'handRight', picture: icon('folding-hand-fan'), width: 130, y: -30, shown: false },
          鼓: { on: 'torso', picture: icon('radio'), width: 100, y: 46, shown: false, over: 'torso' },
        },
      },
      { x: 20, y: -50, size: 1.15, hidden: true, also: ['ft', 'bxjg'] },
    ),
    shaonv: person(
      {
        look: 'beauty',
        bones: { 头: { on: 'head' }, 头张嘴: { on: 'head' } },
        slots: {
          头: { on: '头', picture: icon('auto-rickshaw'), width: 230, y: 80 },
          头张嘴: { on: '头张嘴', picture: icon('fuel-pump'), width: 110, x: 70, y: 30 },
        },
      },
      { x: 20, y: -80, hidden: true },
    ),
    白烟: prop(icon('dashing-away'), { x: 20, y: -60, width: 380, hidden: true }),
    油泵: prop(icon('fuel-pump'), { x: 185, y: -222, width: 100 }),
    架子: prop(well({ width: 700, height: 330 }), { y: -454 }),
    变身按钮: prop(button({ width: 230, height: 96, colour: '#f8394b' }), { x: 20, y: -238 }, node('字', { y: 6, color: 0xffffff }, label('变身！', { size: 46 }))),
    ...things,
  },
  start: [say('孙女', '别人家开跑车来接…', 'sad'), say('爷爷', '咱这三蹦子，会变身！', 'sly')],
  touches: {
    ...fits,
    老板: onTap(say('老板', '大爷，您挡着我跑车了。')),
    跑车: onTap(sound('phone'), shake('跑车', 0.3, 4)),
    爷爷: onTap(say('爷爷', '零件得成套，别混着装！', 'happy')),
    孙女: onTap(say('孙女', '真的会变吗？', 'surprised')),
    三蹦子变身: onTap(sound('rub'), shake('三蹦子变身', 0.4, 5)),
    油泵: onTake(sound('bubbles'), used('油泵'), reach('汽油'), say('爷爷', '加满！九二的！', 'happy')),
  },
  items: {
    变身按钮: [
      tapped({ if: ['头', '手', '腿', '身体'] }, wear('jiqiren', '扇子', '扇子'), wear('jiqiren', '鼓', '鼓'), say('爷爷', '广场舞套装，走起！', 'happy'), ...transform),
      // Each set lacks something only once.
      tapped({ if: ['头3', '手3', '腿3', '身体3'] }, ...transform),
      tapped({ if: ['头2', '手2', '腿2', '身体2', '汽油'] }, ...transform),
      tapped({ if: ['头2', '手2', '腿2', '身体2', '说过油'] }, ...transform),
      tapped({ if: ['头2', '手2', '腿2', '身体2'], adds: ['说过油'] }, meanwhile(shake('油泵', 0.5, 12)), say('爷爷', '这身最费油！油加了没？', 'surprised')),
      tapped({ if: ['有头', '有手', '有腿', '有身体', '说过成套'] }, ...transform),
      tapped({ if: ['有头', '有手', '有腿', '有身体'], adds: ['说过成套'] }, meanwhile(shake('三蹦子变身', 0.3, 4)), say('爷爷', '零件不成套！真要变？', 'surprised')),
      tapped({}, shake('三蹦子变身', 0.3, 4), say('爷爷', '头手腿身子，还没齐！')),
    ],
  },
  lists: {
    QieHuiYiJiQi: [
      hide('白烟'),
      sound('cheer'),
      meanwhile(play('孙女', '欢呼'), play('老板', '惊讶')),
      wait(1.4),
      say('老板', '大爷，我拿跑车跟您换！', 'surprised'),
      say('爷爷', '不换！你那车，拉不了白菜。', 'sly'),
      say('孙女', '我爷爷最拉风！', 'happy'),
      win(),
    ],
    QieHuiYiNv: [
      hide('白烟'),
      meanwhile(play('老板', '喜欢'), play('孙女', '惊讶')),
      wait(0.6),
      bone('shaonv', '头张嘴', true),
      sound('bubbles'),
      say('shaonv', '咕嘟…九二的，够劲！', 'happy'),
      bone('shaonv', '头张嘴', false),
      say('shaonv', '爷爷上车！突突突突！', 'happy'),
      sound('rub'),
      meanwhile(play('shaonv', '跑'), moveBy('shaonv', { x: 700 }, 1.2), play('爷爷', '欢呼'), moveBy('爷爷', { x: 1040, y: 130 }, 1.2)),
      wait(1.2),
      say('孙女', '爷爷！你忘接我了！', 'surprised'),
      meanwhile(play('老板', '大笑')),
      win(),
    ],
    QieHuiYiNvShiBai: [
      hide('白烟'),
      wait(0.7),
      say('shaonv', '突…突…没油了…', 'sad'),
      sound('pop'),
      bone('shaonv', '头', true),
      play('shaonv', '晕倒', 0.8),
      say('爷爷', '坏了！忘加油了！', 'scared'),
      lose(),
    ],
    QieHuiYi: [
      hide('白烟'),
      sound('crash'),
      turnTo('三蹦子变身', 180, 0.4),
      say('爷爷', '四不像！零件没成套…', 'scared'),
      lose(),
    ],
  },
  states: { other: [...pieces, ...names.map((kind) => `有${kind}` as const), '汽油', '说过油', '说过成套'] },
  won: [wait(0.6)],
  lost: [play('孙女', '哭'), say('老板', '要不…我捎您一段？', 'sly')],
  revived: [
    lift('说过油'),
    lift('说过成套'),
    hide('shaonv', 'jiqiren'),
    show('三蹦子变身', '变身按钮'),
    turnTo('三蹦子变身', 0, 0.2),
    play('shaonv', '待机'),
    play('孙女', '待机'),
    say('爷爷', '不用！我再装一回。'),
  ],
  roads: {
    win: [tap('头'), tap('手'), drag('腿', '三蹦子变身'), tap('身体'), tap('变身按钮')],
    lose: [tap('头3'), tap('手'), tap('腿3'), tap('身体3'), tap('变身按钮', 2)],
    revived: [tap('头2'), tap('手2'), drag('腿2', '三蹦子变身'), tap('身体2'), tap('油泵'), tap('变身按钮')],
  },
});
