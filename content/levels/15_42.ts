/*
 * Describes a cycling level in which an old man with his wife on the back must outrun a neighbour
 * on a scooter. Drops on the rider or the bicycle add states, change what is worn on his skeleton
 * and send named steps to the level script, while a MoneyItem serves as the speed gauge. Spinach
 * leads to the broken chain, after which a tap on the bicycle area hands control over to the
 * script for the finale. Whether the kneepads were put on by then separates the winning road from
 * the losing one. The won and lost scenes wait for a line spoken during that finale before they go
 * on.
 */
import { ClipPlayer } from '#engine';
import { level_15_42 } from '../../src/script/game/Game_15/level_15_42';
import { MoneyItem } from '../../src/script/game/widgets/MoneyItem';
import { figure, only } from '../art/figure';
import { Poser } from '../art/figure/Poser';
import { aroundJoint } from '../art/figure/worn';
import { icon } from '../art/icons';
import { shop, streetLamp, tree } from '../art/landscape';
import { draw, place, stand } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, faint, line, move, oval, path } from '../art/shapes';
import { nothing } from '../art/wardrobe';
import { component, ref } from '../kit';
import {
  area, bone, byName, dropped, drag, finish, handOver, hide, level15, lines, meanwhile, moveBy, moveHome, moveTo, onTap, pause,
  person, play, popUp, prop, put, runsPast, say, scenery, show, sound, tap, tapped, thing, untilSaid, wait, wear, WARNED,
  type Acts,
} from '../kit/level';

/**
 * A strip 1200 wide whose trees, shops and lamp share a ground line near 410. It is both the
 * picture of bg动画 and the material of the clip that runs it past, so a change here shows in both.
 */
const street = draw(
  1200,
  420,
  stand(tree(), 120, 412, { width: 180 }),
  stand(shop({ colour: '#f2b04a' }), 390, 410, { width: 300 }),
  stand(streetLamp(), 610, 412, { width: 70 }),
  stand(shop({ colour: '#e07a8b' }), 840, 410, { width: 300 }),
  stand(tree({ colour: '#8fc45a' }), 1080, 412, { width: 170 }),
);

/**
 * The two lines come first and therefore lie beneath the icon. Recolouring one of the icon's
 * colours to none removes that part instead of tinting it.
 */
const bicycle = draw(430, 430, line('M40 196H170M60 250L100 196', '#533566', 9), place(icon('bicycle', { flip: true, recolour: { '#9d5044': 'none', '#d3d3d3': '#6a7290' } }), 0, 0, { width: 430 }));
/**
 * A still of the wife in her sitting pose, not a living figure. It hangs in the slot 身子4 on the
 * rider's hips and moves with him; touches on her go to the separate 老伴 area, and the running
 * 暴走老奶奶 is a person of her own.
 */
const passenger = draw(400, 900, move(200, 536, new Poser(only(figure({ look: 'granny' }), ['坐'])).at('坐')));

/**
 * Has to match the skin of the rider's figure, or the bulging arms would stand out from the rest
 * of him.
 */
const SKIN = '#f3c6a0';
/**
 * Drawn around the point 0, 0, where the limb is attached. The same bulge fills all four arm slots
 * under their bare names, while the worn names hold an empty picture, so switching a slot makes
 * the muscle appear or vanish.
 */
const muscle = aroundJoint(oval(0, 20, 25, 30, SKIN), line('M-10 8Q0 0 10 8', '#dba47c', 5));
/**
 * Centred on its joint: the outer box runs from -20 to 20 across and from -22 to 22 down. Only the
 * slots 右护膝 and 护膝 carry it, one on each shin.
 */
const pad = aroundJoint(box(-20, -22, 40, 44, 14, '#3fa7d6'), box(-10, -12, 20, 24, 8, '#8fd6f2'));
/**
 * Two see-through ovals around one centre, so the middle, where they overlap, looks brighter than
 * the rim. The slot places it under the left foot, behind the rider.
 */
const aura = draw(420, 520, faint(0.3, oval(210, 260, 205, 255, '#ffd84a')), faint(0.4, oval(210, 260, 150, 200, '#fff1a8')));
/** Without air. */
const flatTyre = draw(150, 40, path('M4 20Q75 0 146 20Q140 38 75 38Q10 38 4 20z', '#3b3550'), line('M40 24h70', '#6a6288', 5));
/**
 * Loose chain ends for the bone 链条断. The start list switches that bone off, so the chain looks
 * whole until the spinach row calls 掉链子.
 */
const broken = draw(130, 70, line('M6 10q20 30 40 6M70 50q24 -30 52 4', '#6a7290', 9));

/**
 * Using it makes the rear wheel wear 好轱辘, which is an empty picture: the flat tyre drawn over the
 * bicycle goes away and the icon's own wheel shows again.
 */
const pump = draw(100, 140, box(42, 50, 16, 80, 4, '#c9d2e6'), box(30, 60, 40, 66, 10, '#f2554a'), box(14, 8, 72, 16, 8, '#3b3550'), line('M50 16V60', '#8a92aa', 8), line('M68 112q28 -6 24 -40', '#3b3550', 7));

/** Sleeves, and what comes out of them. */
const sleeves = [
  ['穿衣右大臂', '右大臂', 'armRight'],
  ['穿衣右小臂', '右小臂', 'forearmRight'],
  ['穿衣左大臂', '左大臂', 'armLeft'],
  ['穿衣左小臂', '左小臂', 'forearmLeft'],
] as const;
/**
 * The order matters, since the bones are shared out by index: even places go to the right shin,
 * odd ones to the left. 右护膝 at 2 lands on the right and 护膝 at 3 on the left; inserting a name
 * before them would swap the pads.
 */
const KNEES = ['护膝上_0', '护膝下_0', '右护膝', '护膝', '护膝上', '护膝下'] as const;

/** On him or on the bicycle. */
const onBike = <const S extends string, N extends string>(terms: { adds: readonly S[] }, ...acts: readonly Acts<N, never, never>[]) => [
  dropped('自行车', terms, ...acts),
  dropped('爷爷', terms, ...acts),
  dropped('老伴', {}, say('老伴', '我又不漏气！修车！', 'angry')),
];

/** What the two say as she takes over. */
const SHOWTIME = '这是逼我放大招啊，Show time！';
/**
 * The text doubles as a key. It is registered as a scared line of grandpa under sounds and awaited
 * by untilSaid in the lost scene, so both must use this one constant.
 */
const TOO_FAST = '窝叩，你这也太快了！我还没准备好！';

/**
 * Used for the first placement and again by revived, which puts him back in the saddle at exactly
 * the starting spot.
 */
const SEAT = { x: -44, y: -130 };

/**
 * The gauge steps for pump, oil and spinach carry 10, 20 and 230, together 260 and short of winNum
 * 500; the 999 of the last tap is beyond it. With spinach, 老王 drifts to x 120 for 3 seconds
 * alongside the other acts, and the wait of 3.4 keeps his return from starting too early. Tapping
 * 拖自行车Col without kneepads first adds WARNED, and a second tap runs the same acts as the row with
 * them. Revived undoes that finale, calling -999 and offering the kneepad box again.
 */
export default level15(42, {
  name: '老伴的自行车',
  title: '骑车带老伴，超过隔壁老王',
  hint: '先打气、上油、吃菠菜。链子掉了别慌：给爷爷戴好护膝，再点自行车！',
  answer: ['吃了菠菜，蹬断链子也不怕：', '戴上护膝，爷爷还有腿！'],
  room: room('crossing', { furnished: false }),
  music: 'playful',
  data: { moneyTitleStr: '时速', moneyUnit: '里', removeTime: true },
  script: [component(level_15_42, { donghua: ref('bg动画') }), component(MoneyItem, { initNum: 0, winNum: 500, runWinTween: 'winGameAni', runOverTween: 'overGameAni' })],
  sounds: {
    刹车_01: { kind: 'tone', name: 'slide' },
    ...lines('grandpa', 'scared', 'Vocal，怎么关键时候掉链子？！', TOO_FAST),
    ...lines('granny', 'angry', SHOWTIME),
  },
  things: {
    bg动画: scenery(street, { x: -100, y: 40, width: 10, height: 10 }, component(ClipPlayer, { clips: [runsPast('背景动画_42', street, 4)], auto: '背景动画_42' })),
    老王: thing({ x: 255, y: -100 }),
    老王的人: person('uncle', { inside: '老王', x: -12, y: 40, size: 0.6, plays: '坐' }),
    老王的车: prop(icon('motor-scooter', { flip: true }), { inside: '老王', y: -40, width: 200 }),
    爷爷合集: thing({}),
    爷爷: person(
      {
        look: 'grandpa',
        animations: { daiji: 'sit', zhan: 'sit-talk-happy', duan: 'sit-talk-scared' },
        bones: {
          脚臭气3: { on: 'footRight' },
          唇印: { on: 'head' },
          光: { on: 'hips' },
          身子4: { on: 'hips' },
          包袱: { on: 'hips' },
          胸: { on: 'hips' },
          左手: { on: 'handLeft' },
          链条断: { on: 'root' },
          ...byName(KNEES, (_, i) => ({ on: i % 2 ? ('shinLeft' as const) : ('shinRight' as const) })),
        },
        slots: {
          光: { on: '光', picture: aura, under: 'footLeft' },
          身子4: { on: '身子4', picture: passenger, x: -105, y: 0, width: 370, under: 'footLeft' },
          包袱: { on: '包袱', picture: icon('handbag', { size: 84 }), x: -150, y: 0 },
          后轱辘: { on: 'root', pictures: { 瘪轱辘: flatTyre, 好轱辘: nothing }, x: -77, y: -155 },
          链条断: { on: '链条断', picture: broken, x: 10, y: -100 },
          左手: { on: '左手', pictures: { 待机: nothing, 左手: nothing } },
          穿衣手: { on: 'handRight', pictures: { 穿衣手: nothing, 光胳膊手: nothing } },
          右护膝: { on: '右护膝', picture: pad },
          护膝: { on: '护膝', picture: pad },
          ...Object.fromEntries(sleeves.map(([worn, bare, on]) => [worn, { on, pictures: { [worn]: nothing, [bare]: muscle } }])),
        },
      },
      { inside: '爷爷合集', ...SEAT, size: 0.95, plays: '坐', also: ['daiji', 'zhan', 'duan'] },
    ),
    自行车: prop(bicycle, { inside: '爷爷合集', x: 0, y: -270 }),
    老伴: area({ x: -150, y: -120, width: 120, height: 260, voice: 'granny' }),
    拖自行车Col: area({ x: 0, y: -220, width: 420, height: 420, hidden: true }),
    暴走老奶奶: person('granny', { x: 130, y: -200, plays: '跑', hidden: true }),
    打气筒: prop(pump, { x: -255, y: -545, width: 90 }),
    润滑油: prop(icon('oil-drum'), { x: -90, y: -545, width: 100 }),
    菠菜: prop(icon('leafy-green'), { x: 85, y: -545, width: 104 }),
    护膝盒: prop(draw(130, 90, box(0, 0, 60, 90, 18, '#3fa7d6'), box(70, 0, 60, 90, 18, '#3fa7d6'), disc(30, 45, 17, '#8fd6f2'), disc(100, 45, 17, '#8fd6f2')), { x: 255, y: -545, width: 110 }),
    屏蔽: thing({ width: 750, height: 1250, zIndex: 80, hidden: true }),
    广场: prop(icon('chequered-flag'), { x: 560, y: 120, width: 240 }),
  },
  start: [
    finish('initAni'),
    bone('爷爷', '链条断', false),
    finish('speed42_2'),
    meanwhile(play('老王的人', '坐')),
    say('老王的人', '老哥，这速度…散步呢？', 'sly'),
  ],
  touches: {
    老王的人: onTap(say('老王的人', '我这是电的！', 'happy')),
    爷爷: onTap(say('爷爷', '老伴，坐稳了！')),
    自行车: onTap(say('爷爷', '蹬不动！车和我都得补补！')),
    老伴: onTap(say('老伴', '快点！广场舞要开始了！', 'angry')),
  },
  items: {
    打气筒: onBike({ adds: ['轮胎打气'] }, hide('打气筒'), sound('bubbles'), wear('爷爷', '后轱辘', '好轱辘'), finish('speed42_3'), finish('updateMoeny_10'), say('爷爷', '轮胎硬了，屁股疼！', 'happy')),
    润滑油: onBike({ adds: ['润滑车轮'] }, hide('润滑油'), sound('splash'), finish('speed42_4'), finish('updateMoeny_20'), say('爷爷', '滑溜溜，起飞！', 'happy')),
    护膝盒: [
      dropped('爷爷', { if: ['菠菜'], adds: ['戴上护膝'] }, hide('护膝盒'), sound('right'), finish('打开爷爷护膝'), say('爷爷', '护好了！点车出发！', 'happy')),
      dropped('爷爷', { adds: ['戴上护膝'] }, hide('护膝盒'), sound('right'), finish('打开爷爷护膝'), say('爷爷', '老寒腿，保护好！', 'happy')),
      dropped('老伴', {}, moveHome('护膝盒'), say('老伴', '我坐着呢，给他戴！')),
    ],
    菠菜: dropped(
      '爷爷',
      { adds: ['菠菜'] },
      hide('菠菜'),
      sound('magic'),
      finish('爷爷展现肌肉'),
      finish('超级赛亚人模式'),
      finish('speed42_15'),
      finish('updateMoeny_230'),
      meanwhile(moveTo('老王', { x: 120, y: -100 }, 3)),
      finish('掉链子'),
      say('爷爷', '菠菜，给我力量！', 'happy'),
      wait(3.4),
      moveTo('老王', { x: 255, y: -100 }, 0.6),
      say('老伴', '点一下车，换我来！', 'angry'),
    ),
    拖自行车Col: [
      tapped({ if: ['戴上护膝'] }, hide('拖自行车Col'), finish('updateMoeny_999'), handOver(finish('暴走老奶奶模式'))),
      tapped({ if: [WARNED] }, hide('拖自行车Col'), finish('updateMoeny_999'), handOver(finish('暴走老奶奶模式'))),
      tapped({ adds: [WARNED] }, say('老伴', '先把护膝戴上，我怕你散架！', 'angry')),
    ],
  },
  states: { other: ['轮胎打气', '润滑车轮', '戴上护膝', '菠菜', '清零打气', '清零润滑', WARNED] },
  won: [
    meanwhile(moveBy('老王', { x: -700 }, 1)),
    sound('whoosh'),
    untilSaid(SHOWTIME),
    say('老王的人', '什么东西过去了？！', 'scared'),
    meanwhile(moveTo('广场', { x: 240, y: 120 }, 0.6)),
    finish('speed42_-30'),
    sound('bell'),
    play('暴走老奶奶', '开心'),
    say('暴走老奶奶', '到了！没迟到广场舞！', 'happy'),
    say('爷爷', '你会跑，我骑啥车？！', 'surprised'),
    play('暴走老奶奶', '害羞'),
    say('暴走老奶奶', '人家想让你载嘛。', 'happy'),
    wait(0.5),
  ],
  lost: [sound('fall'), play('爷爷', '头晕'), untilSaid(TOO_FAST), say('爷爷', '没戴护膝…骨头散架了…', 'sad')],
  revived: [hide('暴走老奶奶'), put('爷爷', SEAT), finish('打开自行车奶奶'), finish('关闭赛亚人模式'), finish('updateMoeny_-999'), show('拖自行车Col'), popUp('护膝盒'), say('爷爷', '先给我护膝！', 'scared')],
  roads: {
    win: [drag('菠菜', '爷爷'), drag('护膝盒', '爷爷'), tap('拖自行车Col')],
    lose: [drag('打气筒', '爷爷'), drag('润滑油', '爷爷'), drag('菠菜', '爷爷'), pause(6), tap('拖自行车Col'), tap('拖自行车Col')],
    revived: 1,
  },
});
