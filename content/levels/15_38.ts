/*
 * Runs a puzzle in which five burnable things are dragged into a furnace while the monkey enjoys
 * the heat. Each fuel goes through burns, which adds its own state, hides the item and stirs the
 * fire, with win() following when the set is complete. Water is the wrong turn and takes two
 * drops: the bucket only brings out ice water, and the ice water loses at once. The flame prop is
 * also handed to the script as fireNode.
 */
import { Skeleton } from '#engine';
import { level_15_38 } from '../../src/script/game/Game_15/level_15_38';
import { rig } from '../art/figure/rig';
import { icon } from '../art/icons';
import { cloud } from '../art/landscape';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, line, oval, path } from '../art/shapes';
import { component, ref } from '../kit';
import {
  drag, dropped, finish, hide, inAnyOrder, jumpTo, level15, lose, meanwhile, moveHome, moveTo, onTap, person, play,
  playOnce, popUp, prop, raise, say, shake, show, sound, thing, wait, win, type Acts,
} from '../kit/level';

/** A furnace for pills; somebody can sit in it as in a tub. */
const mouth = draw(420, 330, oval(210, 66, 196, 30, '#8a4f22'), oval(210, 60, 196, 28, '#f3c069'), oval(210, 62, 168, 19, '#6b3a1c'));
/**
 * Front half of the tub. Its two rim arcs bow downwards at the heights of the ovals in mouth, 66
 * and 60, so together they close into one ring. Mouth, monkey and furnace are listed in that order
 * at the same x, which puts him between back and front.
 */
const furnace = draw(
  420,
  330,
  line('M110 240L48 322M310 240L372 322M210 280V322', '#7a4a26', 26),
  path('M20 70Q10 280 210 290Q410 280 400 70z', down('#e8a548', '#b36b2a')),
  line('M20 66A192 26 0 0 0 400 66', '#8a4f22', 12),
  line('M20 60A192 26 0 0 0 400 60', '#f3c069', 12),
  box(60, 130, 300, 16, 8, '#c47f35'),
  [0, 1, 2, 3].map((i) => disc(96 + i * 76, 190, 20, i % 2 ? '#f3c069' : '#fbe0a0')),
);

/**
 * Each move entry is a time followed by an offset. The offsets return to zero at second 6, the
 * length of the animation, so the loop restarts without a jump; the first cloud drifts right while
 * the others drift left.
 */
const clouds = rig({
  pieces: {
    云1: { picture: cloud({ width: 220 }), x: -230, y: 60 },
    云2: { picture: cloud({ width: 170 }), x: 30, y: 0 },
    云3: { picture: cloud({ width: 240 }), x: 250, y: 80 },
  },
  animations: {
    飘: {
      seconds: 6,
      pieces: {
        云1: { move: [[0, 0, 0], [3, 90, 0], [6, 0, 0]] },
        云2: { move: [[0, 0, 0], [3, -80, 0], [6, 0, 0]] },
        云3: { move: [[0, 0, 0], [3, -110, 0], [6, 0, 0]] },
      },
    },
  },
});

/**
 * The leaf is painted after the handle and hides its upper end, then the ribs go on top.
 */
const palmFan = draw(
  130,
  150,
  line('M66 84V142', '#8a5340', 13),
  path('M66 4Q122 16 122 62Q112 104 66 102Q20 104 8 62Q8 16 66 4z', '#4fae5c'),
  line('M66 98V16M66 96Q40 70 30 34M66 96Q92 70 102 34M64 98Q34 88 18 64M68 98Q98 88 114 64', '#2f8544', 5),
);

/** Flares up to six times its size: wide rather than high, or nobody sees who sits above. */
const fire = draw(170, 120, place(icon('fire'), 0, 34, { width: 86 }), place(icon('fire'), 84, 34, { width: 86 }), place(icon('fire'), 27, 4, { width: 116 }));

/**
 * One state for each fuel, also used as the win list. A sixth fuel needs an entry here, a prop, a
 * burns call and a place in the win road. Dropping the pepper adds 2 and hides it, so it cannot be
 * burnt twice.
 */
const fuels = ['1', '2', '3', '4', '5'] as const;
/** Into the fire with it: the old man hopes, and the monkey enjoys himself. */
const burns = <const F extends string>(fuel: F, state: (typeof fuels)[number], line: Acts<'悟空' | '老君', never, never>) =>
  inAnyOrder(
    fuels,
    dropped<'炉子', typeof state, F | '炉子' | '悟空' | '老君'>('炉子', { adds: [state] }, hide(fuel), sound('sizzle'), finish('火动画'), shake('炉子', 0.5, 4), line),
    win(),
  );

/**
 * Bucket and ice water lie at almost the same spot, so one seems to turn into the other. On
 * winning, the monkey is raised before he jumps, or he would pass behind the furnace front; the
 * sunglasses are inside him and travel along. Losing hides the fire and leaves both figures in
 * other animations, so revived undoes the raise, relights the fire, sets both to 待机 and sends him
 * home in zero seconds.
 */
export default level15(38, {
  name: '炼丹炉温泉',
  title: '添把火，炼化孙悟空',
  hint: '能烧的都往炉子里拖：扇子、辣椒、老酒、作业、鞭炮。水就算了吧。',
  answer: ['能烧的，都往里添；', '水一浇，就白炼了！'],
  room: room('heaven'),
  music: 'festive',
  script: component(level_15_38, { fireNode: ref('火') }),
  sounds: { 火焰: { kind: 'tone', name: 'sizzle' } },
  things: {
    天空: thing({ y: 380, width: 10, height: 10 }, component(Skeleton, { data: clouds, animation: '飘', loop: true })),
    炉口: prop(mouth, { x: -95, y: -150 }),
    悟空: person({ look: 'monkeyKing', animations: { 泡澡: 'sleep' } }, { x: -95, y: 0, plays: '待机', also: ['泡澡'] }),
    墨镜: prop(icon('sunglasses'), { inside: '悟空', y: 118, width: 150, hidden: true }),
    炉子: prop(furnace, { x: -95, y: -150 }),
    火: prop(fire, { x: -95, y: -300, scale: 0.5, anchorY: 0.2 }),
    老君: person({ look: 'hermit', holds: 'folding-hand-fan' }, { x: 235, y: -150 }),
    芭蕉扇: prop(palmFan, { x: -300, y: -520, width: 100 }),
    辣椒: prop(icon('hot-pepper'), { x: -180, y: -520, width: 96 }),
    老酒: prop(icon('sake'), { x: -60, y: -520, width: 104 }),
    作业: prop(icon('memo'), { x: 60, y: -520, width: 100 }),
    鞭炮: prop(icon('firecracker'), { x: 180, y: -520, width: 100 }),
    水桶: prop(icon('bucket'), { x: 300, y: -520, width: 100 }),
    冰水: prop(icon('ice'), { x: 300, y: -515, width: 104, hidden: true }),
  },
  start: [say('老君', '炼了四十八天，火还不够！', 'angry')],
  touches: {
    悟空: onTap(say('悟空', '有搓澡巾没？', 'happy')),
    老君: onTap(say('老君', '添火！快添火！', 'angry')),
    炉子: onTap(shake('炉子', 0.3, 4)),
  },
  items: {
    芭蕉扇: burns('芭蕉扇', '1', say('悟空', '这风，舒服！', 'happy')),
    辣椒: burns('辣椒', '2', say('悟空', '哟，还带药浴的！', 'happy')),
    老酒: burns('老酒', '3', say('悟空', '泡汤配小酒，神仙！', 'happy')),
    作业: burns('作业', '4', say('老君', '那是我徒弟的作业！', 'surprised')),
    鞭炮: burns('鞭炮', '5', say('悟空', '按摩浴缸？真高级！', 'surprised')),
    水桶: dropped('炉子', {}, hide('水桶'), popUp('冰水'), sound('splash'), say('老君', '浇什么水！都快冻冰了！', 'angry')),
    冰水: dropped('炉子', {}, hide('冰水'), sound('splash'), lose()),
  },
  states: { win: fuels },
  won: [
    say('老君', '七七四十九天，成了！', 'happy'),
    hide('火'),
    sound('magic'),
    show('墨镜'),
    play('悟空', '得意'),
    raise('悟空'),
    jumpTo('悟空', { x: -60, y: -230, height: 260 }, 0.7),
    say('悟空', '水温正好，搓背多少钱？', 'happy'),
    play('老君', '惊讶'),
    say('悟空', '办张年卡吧！', 'sly'),
    meanwhile(moveTo('老君', { x: 165, y: -150 }, 0.2)),
    playOnce('老君', '晕倒', 1.5),
  ],
  lost: [
    hide('火'),
    meanwhile(play('悟空', '发抖')),
    say('悟空', '阿嚏！差评！', 'angry'),
    say('老君', '四十八天，白烧了…', 'sad'),
    play('老君', '哭', 1),
  ],
  revived: [raise('悟空', 0), show('火'), play('悟空', '待机'), play('老君', '待机'), moveHome('悟空', 0), say('老君', '重新点火！'), wait(0.1)],
  roads: {
    win: ['芭蕉扇', '辣椒', '老酒', '作业', '鞭炮'].map((fuel) => drag(fuel, '炉子')),
    lose: [drag('水桶', '炉子'), drag('冰水', '炉子')],
  },
});
