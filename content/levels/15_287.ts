/*
 * Sends pairs of gifts towards a young woman and her mother-in-law, who change places at a tap so
 * that each gets what suits her. One table holds the seven pairs, always with the young one's gift
 * first, and the regret lines follow its order. Six windows come from a helper, while the last is
 * built by hand because its bowl still needs an egg. That egg is fetched by tapping the sun, which
 * the opening dialogue hints at. The component works directly on both skeletons.
 */
import { Layout, Skeleton } from '#engine';
import { Level_15_287 } from '../../src/script/game/Game_15/Level_15_287';
import { icon } from '../art/icons';
import { daughterInLaw, footBath, friedEgg, goldRing, jade, massager, motherInLaw } from '../art/cast/inLaws';
import { cloud } from '../art/landscape';
import { room } from '../art/rooms';
import { component, ref } from '../kit';
import {
  area, bone, finish, gameOver, hide, level15, meanwhile, meet, moveTo, offer, onTap, pairWindow, pause, person, play,
  popUp, prop, put, readyGo, regrets, say, sound, swaps, tap, tapped, thing, wait, wear, type Option,
} from '../kit/level';

/** For the young one, and for the old one. */
const windows: readonly (readonly [Option, Option])[] = [
  [['新裙子', icon('dress', { recolour: { '#46a4fb': '#ff8dbb', '#6b438b': '#ff5f8f' } })], ['老棉袄', icon('coat', { recolour: { '#ffdea7': '#e8403f', '#f3c07b': '#c92c3a', '#f3ad61': '#b5242f', '#e19747': '#a01f2b' } })]],
  [['珍珠奶茶', 'bubble-tea'], ['枸杞热茶', 'teacup-without-handle']],
  [['熬夜追剧', 'television'], ['公园唱戏', 'performing-arts']],
  [['变态辣火锅', 'hot-pepper'], ['小米粥', 'bowl-with-spoon']],
  [['网红玉镯', jade], ['祖传金戒指', goldRing]],
  [['颈椎按摩仪', massager], ['泡脚桶', footBath]],
  [['粉里缺个蛋', 'steaming-bowl'], ['豆腐脑', icon('custard', { recolour: { '#f3ad61': '#fff8ec', '#ffdea7': '#ffffff' } })]],
];
/**
 * Counts from 1, as the names do, so the last pair is windows[LAST - 1], index 6. The names 7, 儿媳7
 * and 婆婆7 are written out and don't follow when a pair is added.
 */
const LAST = windows.length;
/**
 * Placed inside the helper's window and hidden at first.
 */
const PAIR = { inside: '玻璃窗', y: 60, width: 580, height: 420, hidden: true } as const;
/**
 * Each half of the last window. Neither gets an x, since the layout sets them side by side.
 */
const side = { width: 280, height: 420 };
/**
 * Keeps 24 between the two halves.
 */
const lined = component(Layout, { spacing: 24 });

/** What the old one was given, or not. */
const regret = regrets({
  speaker: 'popo',
  voice: 'granny',
  mood: 'angry',
  lines: [
    '让我穿小裙子？',
    '让我喝珍珠奶茶？',
    '让我熬夜追剧？',
    '让我吃变态辣？',
    '我的金戒指给她了？',
    '我的泡脚桶给她了？',
    '她的粉，没加蛋！',
  ],
});

/**
 * Spread into the things and the touches and awaited in the opening; both roads begin by tapping
 * 开始.
 */
const begin = readyGo();

/**
 * The yard and both women carry the same swap, so a tap counts wherever it lands among them. The
 * opening sends setClick_false for the sun, and the winning road taps it only after the seventh
 * window has met the young one. That tap hides the sun, shows the egg in her bowl and signals the
 * script. The egg is a child of 儿媳7 and so moves with it. The undone steps take off what earlier
 * gifts put on: ring, bracelet, massager, coat and dress. A new gift that is worn needs its step
 * there. Reviving repeats the hint about the egg.
 */
export default level15(287, {
  name: '婆婆和儿媳',
  title: '让婆婆和儿媳都拿到心头好',
  hint: '点一下画面，婆婆和儿媳就换位置，一样也别送错！最后那碗粉缺个蛋，看看天上像什么！',
  answer: ['婆婆爱实惠，儿媳爱时髦。', '粉里缺个蛋？看看天上！'],
  room: room('village', { seed: 2, sun: false }),
  music: 'playful',
  data: { downTimeNum: 240, talkInfos: regret.talks },
  script: component(Level_15_287, { erxi: ref('erxi', Skeleton), popo: ref('popo', Skeleton) }),
  sounds: regret.sounds,
  things: {
    ...begin.things,
    ...regret.things,
    院子: area({ width: 750, height: 1250 }),
    云: prop(cloud({ width: 320 }), { x: 250, y: 452 }),
    太阳: prop(icon('sun'), { x: 255, y: 458, width: 150 }),
    玻璃窗: pairWindow('#e0736a', ['儿媳', '婆婆'], windows.slice(0, -1)),
    7: thing(PAIR, lined),
    儿媳7: thing({ inside: '7', ...side }, offer('粉', windows[LAST - 1]![0])),
    炸蛋: prop(friedEgg, { inside: '儿媳7', x: 0, y: 44, width: 110, hidden: true }),
    婆婆7: thing({ inside: '7', ...side }, offer('脑', windows[LAST - 1]![1])),
    erxi: person(daughterInLaw, { x: -175, y: -600, anchorY: 0, size: 0.92 }),
    popo: person(motherInLaw, { x: 175, y: -600, anchorY: 0, size: 0.95 }),
    脚边泡脚桶: prop(footBath, { inside: 'popo', x: 96, y: 50, width: 110, hidden: true }),
    儿子: person('man', { x: 560, y: -470, anchorY: 0, size: 0.92 }),
  },
  start: [
    meanwhile(
      (['选择婆婆金戒指', '选择婆婆呕吐物', '选择婆婆生气符号'] as const).map((each) => bone('popo', each, false)),
      (['玉镯子', '颈椎按摩仪', '生气符号'] as const).map((each) => bone('erxi', each, false)),
    ),
    finish('setClick_false', '太阳'),
    // Nobody may miss this: it is the only clue to the last window.
    say('erxi', '妈，今天的太阳像煎蛋！', 'happy'),
    begin.waits,
    say('popo', '点一下，我俩就换位置！', 'happy'),
  ],
  touches: { ...begin.touches, 院子: swaps, erxi: swaps, popo: swaps, 儿子: onTap(say('儿子', '妈！老婆！', 'happy')) },
  items: {
    太阳: tapped({}, hide('太阳'), sound('sizzle'), popUp('炸蛋'), finish('螺蛳粉加炸蛋')),
  },
  lists: {
    chushi: [play('popo', '待机'), play('erxi', '待机')],
    overGameAni1: [finish('pauseTime'), regret.told, say('erxi', '我回娘家了！', 'angry'), say('popo', '带上我！我也想我妈！', 'sad'), gameOver()],
  },
  won: [
    play('erxi', '开心'),
    play('popo', '开心'),
    say('popo', '走，跟妈逛街去！', 'happy'),
    play('儿子', '走'),
    moveTo('儿子', { x: 0, y: -480 }, 0.7),
    play('儿子', '待机'),
    say('儿子', '我的礼物呢？', 'happy'),
    play('erxi', '思考', 0.4),
    say('erxi', '你负责付钱。', 'sly'),
    meanwhile(play('erxi', '跑'), play('popo', '跑')),
    meanwhile(moveTo('erxi', { x: -560, y: -600 }, 0.8), moveTo('popo', { x: -620, y: -600 }, 0.8)),
    wait(0.7),
    play('儿子', '哭', 0.8),
  ],
  lost: [
    regret.told,
    say('erxi', '这日子没法过了！', 'angry'),
    moveTo('儿子', { x: 0, y: -480 }, 0.6),
    say('儿子', '你俩掉水里，我先救…', 'scared'),
    say('popo', '你先掉下去！', 'angry'),
    meanwhile(moveTo('儿子', { x: 0, y: -590 }, 0.3)),
    play('儿子', '晕倒', 0.9),
  ],
  undone: [
    bone('popo', '选择婆婆金戒指', false),
    bone('erxi', '玉镯子', false),
    bone('erxi', '颈椎按摩仪', false),
    wear('popo', '选择婆婆老式外套', '没有外套'),
    wear('erxi', '新裙子', '没有裙子'),
  ],
  revived: [put('儿子', { x: 560, y: -470 }), play('儿子', '待机'), say('erxi', '妈，今天的太阳像煎蛋！', 'happy')],
  roads: {
    win: [tap('开始'), ...windows.slice(0, -1).map((_, i) => meet('院子', 'erxi', `儿媳${i + 1}`)), meet('院子', 'erxi', '儿媳7'), tap('太阳')],
    lose: [tap('开始'), pause(50)],
  },
});
