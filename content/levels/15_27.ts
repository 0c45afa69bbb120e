/*
 * Has the player find six sums of money that a quarrelling old couple hid from each other, while
 * leaving a wasps' nest alone. One table of stashes places the tip of each note, the area to touch
 * and the pile shown once it is found. A find runs a fixed chain that hides the tip, shows and
 * counts the money, marks the stash as reached, lets the other one complain and then asks whether
 * all is done. The names of the stashes are also the states needed to win.
 */
import { Level_15_27 } from '../../src/script/game/Game_15/Level_15_27';
import { MoneyItem } from '../../src/script/game/widgets/MoneyItem';
import { cupboard } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { banknote, barrel } from '../art/props';
import { room } from '../art/rooms';
import { box, line, move, oval, path } from '../art/shapes';
import { component, ref } from '../kit';
import {
  area, finish, hide, jumpBy, level15, lose, meanwhile, moveTo, onKnocks, onTap, onTouch, person, play, popUp, prop,
  reach, say, shake, show, sound, tap, tell, wait, type Acts,
} from '../kit/level';

/** Who has hidden money where, and what the other one says. */
const stashes = {
  鞋子: { x: -300, y: -480, width: 150, height: 170, tip: { x: -318, y: -470, angle: 70 } },
  米缸: { x: 290, y: -110, width: 170, height: 230, tip: { x: 270, y: -40, angle: 60 } },
  床头柜: { x: -268, y: -90, width: 214, height: 180, tip: { x: -200, y: -42, angle: 65 } },
  花盆: { x: -280, y: 8, width: 150, height: 120, tip: { x: -300, y: -10, angle: 75 } },
  枕头: { x: 145, y: -540, width: 230, height: 120, tip: { x: 215, y: -530, angle: 20 } },
  狗窝: { x: 250, y: -390, width: 260, height: 190, tip: { x: 172, y: -420, angle: -10 } },
} as const;
type Stash = keyof typeof stashes;
/**
 * Follows the order of the table, and drives the touch areas, the collected notes, the winning
 * states and the winning road. A seventh stash gets those by itself, but still needs its peeking
 * note, its cover and its touch written by hand.
 */
const STASHES = Object.keys(stashes) as Stash[];

/**
 * The layers go from back to front: the wall, the roof over its upper edge, the gable, and the
 * dark doorway last so that nothing covers it.
 */
const kennel = draw(
  230,
  210,
  box(20, 84, 190, 116, 6, '#d9a05f'),
  path('M0 96L115 4L230 96L216 108L115 28L14 108Z', '#c5503c'),
  path('M115 28L200 96H30Z', '#e8b478'),
  path('M70 200V146Q70 108 115 108Q160 108 160 146V200Z', '#5a3a30'),
);
/**
 * Four ovals overlap to form the nest, with half widths of 40, 58, 54 and 36, so it swells and
 * then narrows. Even ones are light and odd ones dark, which gives the bands; the entrance comes
 * last, on top of them.
 */
const hive = draw(130, 170, [52, 80, 108, 130].map((y, i) => oval(65, y, [40, 58, 54, 36][i]!, 26, i % 2 ? '#c98a3c' : '#e0a850')), box(58, 0, 14, 34, 5, '#8a5340'), oval(65, 104, 17, 15, '#4a2c1e'));
/**
 * An outline with four bulging corners, kept apart because the pillow draws it twice.
 */
const plump = 'M4 8Q14 -4 30 5Q95 -4 160 5Q176 -4 186 8Q194 20 183 30Q190 52 183 72Q194 84 186 95Q176 107 160 97Q95 106 30 97Q14 107 4 95Q-4 84 7 72Q0 52 7 30Q-4 20 4 8z';
/**
 * The darker copy is shifted down by 7 and shows below the light one as its thickness. The stripes
 * bend 8 to the left at their control point to suggest a rounded surface.
 */
const pillow = draw(
  190,
  112,
  move(0, 7, path(plump, '#b9cdea')),
  path(plump, '#e3eefb'),
  [40, 95, 150].map((x) => line(`M${x} 14Q${x - 8} 50 ${x} 88`, '#f5a9b8', 9)),
);
/**
 * Uses the tip, not the place of the stash, so that a corner sticks out. In the things each note
 * stands just before the object that covers it; keep that order, or the note would lie in full
 * view on top.
 */
const peeking = (name: Stash) => prop(banknote({ width: 86 }), stashes[name].tip);

/** Where found money is shown, clear of the two who quarrel and of their bubbles. */
const ABOVE = 420;

/** A finger on the money or on its hiding place finds it. */
const hiding = Object.fromEntries(
  STASHES.map((name) => {
    const { x, y, width, height } = stashes[name];
    // Leaves the tip out, as that belongs to the note. These invisible areas take the touch
    // instead of the drawings, so a finger on the shoe or on its note counts the same. They are
    // spread into the things after the covers.
    return [name, area({ x, y, width, height })];
  }),
) as Record<Stash, ReturnType<typeof area>>;

/** It flies up for all to see, and counts. */
const found = <const S extends Stash>(name: S, ...talk: readonly Acts<'爷爷' | '奶奶', never, never>[]) =>
  onTouch(hide(`${name}的钱`), finish(`收集_${name}的`), sound('coin'), finish('updateMoeny_1000'), reach(name), talk, finish('updateWin'));

/**
 * The found notes are inside 收集, which stands at 420, so that height is subtracted to land them on
 * their stash: the shoe's -480 becomes -900 within it. The first knock on the nest shakes it and
 * brings a warning, the second loses, and so the losing road taps it twice. In the swarm the
 * remainders keep x below 230 and y below 190, so bees 70 wide stay inside the 300 by 260 picture.
 */
export default level15(27, {
  name: '爷爷奶奶闹分家',
  title: '把藏起来的钱全找出来',
  hint: '钱都露着角呢！看看鞋子、枕头、花盆、米缸、柜子，还有狗窝。马蜂窝里没有钱！',
  answer: ['露出一个角的，都是钱。', '马蜂窝里，只有马蜂！'],
  room: room('livingRoom', { furnished: false, wall: '#f3dfc0', seed: 6 }),
  music: 'playful',
  data: { moneyTitleStr: '家产', moneyUnit: '元' },
  script: component(Level_15_27, { CollectNode: ref('收集') }),
  things: {
    床头柜的钱: peeking('床头柜'),
    柜子: prop(cupboard({ width: 190, height: 150 }), { x: -280, y: -115 }),
    花盆的钱: peeking('花盆'),
    盆栽: prop(icon('potted-plant'), { x: -265, y: 12, width: 130 }),
    米缸的钱: peeking('米缸'),
    缸: prop(barrel({ width: 150 }), { x: 300, y: -125 }),
    马蜂窝: prop(hive, { x: 305, y: 330 }),
    马蜂: prop(icon('honeybee'), { x: 235, y: 350, width: 56 }),
    爷爷: person('grandpa', { x: -120, y: -190, plays: '生气' }),
    奶奶: person('granny', { x: 95, y: -190, plays: '生气' }),
    狗窝的钱: peeking('狗窝'),
    窝: prop(kennel, { x: 270, y: -375 }),
    大黄: person('dog', { x: -95, y: -455, size: 0.8 }),
    鞋子的钱: peeking('鞋子'),
    皮鞋: prop(icon('mans-shoe'), { x: -300, y: -505, width: 130 }),
    枕头的钱: peeking('枕头'),
    枕芯: prop(pillow, { x: 130, y: -540 }),
    ...hiding,
    金戒指: prop(icon('ring'), { x: -200, y: 335, width: 130, hidden: true }),
    鱼竿: prop(icon('fishing-pole'), { x: -30, y: 335, width: 130, hidden: true }),
    钱袋: prop(icon('money-bag'), { x: -10, y: -330, width: 170, hidden: true }),
    蜂群: prop(draw(300, 260, [0, 1, 2, 3, 4, 5, 6].map((i) => place(icon('honeybee'), (i * 83) % 230, (i * 57) % 190, { width: 70 }))), { x: 220, y: 280, hidden: true }),
    收集: area({ y: ABOVE, width: 10, height: 10, zIndex: 60 }, component(MoneyItem)),
    ...(Object.fromEntries(
      STASHES.map((name) => [`${name}的`, prop(draw(150, 80, place(banknote({ width: 130 }), 14, 0), place(banknote({ width: 130 }), 4, 10)), { inside: '收集', hidden: true, x: stashes[name].x, y: stashes[name].y - ABOVE })]),
    ) as Record<`${Stash}的`, ReturnType<typeof prop>>),
  },
  start: [say('奶奶', '不过了！分家！', 'angry'), say('爷爷', '分就分！钱一人一半！', 'angry')],
  touches: {
    马蜂窝: onKnocks(2, [shake('马蜂窝', 0.5), say('爷爷', '那是马蜂窝！没钱！', 'scared')], lose()),
    鞋子: found('鞋子', say('奶奶', '怪不得你脚臭！', 'angry')),
    枕头: found('枕头', say('爷爷', '你天天枕着钱睡？', 'surprised')),
    花盆: found('花盆', say('奶奶', '说是浇花，原来存钱！', 'angry')),
    米缸: found('米缸', say('爷爷', '难怪不让我淘米！', 'surprised')),
    床头柜: found('床头柜', say('奶奶', '这就叫药抽屉？', 'angry')),
    狗窝: found('狗窝', say('爷爷', '大黄你也有私房钱？', 'surprised')),
    大黄: onTap(say('大黄', '汪。（我也要分）', 'sly')),
    爷爷: onTap(say('爷爷', '她肯定藏了钱！', 'angry')),
    奶奶: onTap(say('奶奶', '他肯定藏了钱！', 'angry')),
  },
  states: { win: STASHES },
  won: [
    wait(0.6),
    play('爷爷', '害羞'),
    popUp('金戒指'),
    say('爷爷', '我攒钱，想给你买戒指…', 'sad'),
    play('奶奶', '害羞'),
    popUp('鱼竿'),
    say('奶奶', '我攒钱，想给你买鱼竿…', 'sad'),
    hide('金戒指', '鱼竿'),
    show('钱袋'),
    play('大黄', '跑'),
    sound('whoosh'),
    meanwhile(jumpBy('钱袋', { x: 620, y: -60, height: 60 }, 0.9)),
    moveTo('大黄', { x: 600, y: -430 }, 0.9),
    say('奶奶', '狗把钱叼走啦！追！', 'surprised'),
    play('爷爷', '跑'),
    play('奶奶', '跑'),
    meanwhile(moveTo('爷爷', { x: 560, y: -190 }, 1)),
    moveTo('奶奶', { x: 640, y: -190 }, 1),
    tell('大黄：汪！这是我的私房钱！'),
  ],
  lost: [
    show('蜂群'),
    sound('alarm'),
    play('爷爷', '跑'),
    play('奶奶', '跑'),
    meanwhile(moveTo('蜂群', { x: -10, y: -110 }, 0.7)),
    wait(0.7),
    play('爷爷', '哭'),
    play('奶奶', '哭'),
    say('爷爷', '先别分家，先分药膏！', 'sad'),
  ],
  revived: [hide('蜂群'), play('爷爷', '生气'), play('奶奶', '生气'), say('奶奶', '蜂走了，接着分！', 'angry')],
  roads: {
    win: STASHES.map((name) => tap(name)),
    lose: [tap('马蜂窝'), tap('马蜂窝')],
  },
});
