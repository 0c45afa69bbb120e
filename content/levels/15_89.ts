/*
 * Builds a delivery puzzle in which five things make a scooter with a flat battery go faster. Each
 * helper passes through faster, which accepts a drop on the scooter or on its rider, adds the
 * helper's state, hides it, finishes the speed step, runs the helper's own acts and then checks
 * for the win. That check stands last so that the final helper's joke is over before the winning
 * scene begins. The banana is the trap: eating it leaves a peel, and the peel on the scooter
 * loses.
 */
import { ClipPlayer } from '#engine';
import { level_15_89 } from '../../src/script/game/Game_15/level_15_89';
import { door } from '../art/furniture';
import { icon } from '../art/icons';
import { shop, streetLamp, tree } from '../art/landscape';
import { draw, stand } from '../art/picture';
import { room } from '../art/rooms';
import { component, ref } from '../kit';
import {
  checkWin, drag, dropped, finish, hide, jumpBy, level15, lose, meanwhile, moveBy, moveHome, moveTo, onTap, person, play,
  popUp, prop, runsPast, say, scenery, shake, show, sound, turnTo, wait, type Acts,
} from '../kit/level';

/**
 * The street that slides by. The same picture goes to scenery and to runsPast, so a change of its
 * size reaches both. The tree and the lamp stand at y 412, 2 units lower than the shops at 410.
 */
const block = draw(
  1200,
  420,
  stand(shop({ colour: '#ff8a6b' }), 170, 410, { width: 300 }),
  stand(tree(), 400, 412, { width: 170 }),
  stand(shop({ colour: '#5aa9e6' }), 640, 410, { width: 300 }),
  stand(streetLamp(), 850, 412, { width: 70 }),
  stand(shop({ colour: '#7bc47f' }), 1030, 410, { width: 290 }),
);

/** Each helps in its own way, and the street runs past faster. */
const faster = <const I extends string, const S extends string, const N extends string>(item: I, state: S, ...acts: Acts<N, never, never>[]) =>
  (['电动车', '小哥'] as const).map((on) =>
    dropped<'电动车' | '小哥', S, I | N | '电动车'>(
      on,
      { adds: [state] },
      hide(item),
      sound('whoosh'),
      finish('speed89_6'),
      acts,
      checkWin(),
    ),
  );

/**
 * The five states can come in any order, and the winning scene relies on two of them: the rocket
 * has lit 火, which is hidden there, and the dog has brought in 追狗, which plays the ending. The
 * door and the customer both slide 310 to the left in 0.7 seconds, so she is still in line with it
 * when she is shown. What the lost scene tilts or moves, the revived scene puts back, so a new
 * movement there needs its return here: the box turned to 180 goes back to 0 and then home.
 */
export default level15(89, {
  name: '外卖还剩两分钟',
  title: '让电动车越跑越快',
  hint: '能推、能追、能炸的都给电动车用上！香蕉皮可不行。',
  answer: ['能推能追能炸的，都是动力。', '香蕉皮只会让车打滑！'],
  room: room('crossing', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 120 },
  script: component(level_15_89, { donghua: ref('街景') }),
  things: {
    街景: scenery(block, { x: -100, y: 40, width: 10, height: 10 }, component(ClipPlayer, { clips: [runsPast('背景动画_89', block, 3)], auto: '背景动画_89' })),
    客人家: prop(door({ width: 210, height: 400 }), { x: 560, y: -40 }),
    客人: person('granny', { x: 560, y: -80, hidden: true }),
    小哥: person('courier', { x: -95, y: -120, size: 0.85, plays: '坐' }),
    电动车: prop(icon('motor-scooter', { flip: true }), { x: -60, y: -235, width: 300 }),
    餐箱: prop(icon('takeout-box'), { x: -158, y: -192, width: 100 }),
    火: prop(icon('fire'), { x: -255, y: -255, width: 110, angle: 90, hidden: true }),
    追狗: person('dog', { x: -290, y: -410, size: 0.8, plays: '跑', hidden: true }),
    充电宝: prop(icon('battery'), { x: -300, y: -540, width: 90 }),
    火箭: prop(icon('rocket'), { x: -185, y: -540, width: 100 }),
    鞭炮: prop(icon('firecracker'), { x: -65, y: -540, width: 100 }),
    风扇: prop(icon('wind-face'), { x: 60, y: -540, width: 104 }),
    狗: person('dog', { x: 190, y: -530, size: 0.62 }),
    香蕉: prop(icon('banana'), { x: 310, y: -540, width: 96 }),
    香蕉皮: prop(icon('banana', { recolour: { '#feefc2': 'none' } }), { x: 310, y: -540, width: 120, hidden: true }),
  },
  start: [finish('speed89_0'), say('小哥', '还剩两分钟，没电了！', 'scared')],
  touches: {
    小哥: onTap(say('小哥', '超时要扣钱的！', 'sad')),
    电动车: onTap(shake('电动车', 0.3, 4)),
    狗: onTap(say('狗', '汪！饿！', 'sad')),
    餐箱: onTap(say('小哥', '别偷吃，是客人的！', 'angry')),
  },
  items: {
    充电宝: faster('充电宝', '1', say('小哥', '满血复活！', 'happy')),
    火箭: faster('火箭', '2', popUp('火'), say('小哥', '推背感！', 'surprised')),
    鞭炮: faster('鞭炮', '3', sound('crash'), jumpBy('小哥', { x: 0, y: 0, height: 60 }, 0.4), say('小哥', '屁股着火啦！', 'scared')),
    风扇: faster('风扇', '4', say('小哥', '顺风单，五星！', 'happy')),
    狗: faster('狗', '5', show('追狗'), say('小哥', '别追我！是鸡腿饭！', 'scared')),
    香蕉: (['电动车', '小哥'] as const).map((on) =>
      dropped(on, {}, hide('香蕉'), popUp('香蕉皮'), say('小哥', '我吃了，皮别乱扔啊！', 'happy')),
    ),
    香蕉皮: dropped('电动车', {}, hide('香蕉皮'), lose()),
  },
  states: { win: ['1', '2', '3', '4', '5'] },
  won: [
    wait(0.3),
    meanwhile(moveTo('客人家', { x: 250, y: -40 }, 0.7), moveTo('客人', { x: 250, y: -80 }, 0.7)),
    finish('speed89_-31'),
    sound('bell'),
    hide('火'),
    say('小哥', '提前一分钟！请签收！', 'happy'),
    show('客人'),
    say('客人', '小伙子，我点的是明天的。', 'surprised'),
    play('小哥', '惊讶', 0.7),
    play('追狗', '开心'),
    moveTo('追狗', { x: -190, y: -230 }, 0.4),
    hide('餐箱'),
    sound('bubbles'),
    say('追狗', '汪！今天的，我签收！', 'happy'),
  ],
  lost: [
    sound('slide'),
    meanwhile(turnTo('电动车', -20, 0.3), turnTo('餐箱', 180, 0.4), moveTo('餐箱', { x: 165, y: 112 }, 0.4), moveBy('小哥', { x: 260, y: 30 }, 0.4)),
    play('小哥', '头晕', 0.8),
    say('小哥', '汤…洒我头上了…', 'sad'),
  ],
  revived: [meanwhile(turnTo('电动车', 0, 0.2), turnTo('餐箱', 0, 0.2), moveHome('餐箱'), moveHome('小哥')), play('小哥', '坐'), say('小哥', '客人说，汤泡饭也行！', 'happy')],
  roads: {
    win: ['充电宝', '火箭', '鞭炮', '风扇', '狗'].map((item) => drag(item, '电动车')),
    lose: [drag('香蕉', '电动车'), drag('香蕉皮', '电动车')],
  },
});
