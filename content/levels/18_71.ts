/*
 * Sets up a night race in which granny gains speed by throwing heavy things off her trailer. Two
 * tables hold the label and the spoken line for each thing, one for loads that pay and one for
 * things she needs, and a small helper turns each table into finds. The number starts at 19 and
 * each load adds 20, as does 老伴, who has his own find. Five places are to be filled, so every
 * needed thing picked by mistake costs a payout. Two rivals drift back and forth on looping clips
 * until an ending takes over.
 */
import { ClipPlayer } from '#engine';
import { Level_18_71 } from '../../src/script/game/Game_18/Level_18_71';
import { dumbbell } from '../art/cast/idol';
import { door, fridge } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { cottage, gardenWall, streetLamp, tree } from '../art/landscape';
import { draw, place, stand } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down } from '../art/shapes';
import { clip, component, label, node, ref, sprite } from '../kit';
import {
  area, byName, finish, found, level18, LOW_PICTURE, meanwhile, moveTo, onTap, person, play, popUp, prop, runsPast, say,
  scenery, shake, show, sound, step, tap, thing, wait, type Place, type Thing,
} from '../kit/level';

/**
 * The same picture goes to the scenery and to runsPast, which makes the clip named bg from it;
 * swap both together. The garden wall is listed first so that the houses and trees stand in front
 * of it.
 */
const lane = draw(
  1300,
  420,
  stand(gardenWall({ width: 700 }), 340, 412),
  stand(cottage(), 250, 410, { width: 330 }),
  stand(tree(), 520, 412, { width: 170 }),
  stand(streetLamp(), 690, 412, { width: 70 }),
  stand(cottage(), 930, 410, { width: 330 }),
  stand(tree(), 1190, 412, { width: 180 }),
);
/**
 * The wheels come after the bed because they overlap it: centre 70 less radius 38 puts their tops
 * at 32, above the bed's lower edge at 40. The wheel a player can tap is a separate thing, 车轮.
 */
const flatbed = draw(
  480,
  110,
  box(0, 0, 480, 40, 10, down('#5fb7c9', '#3a8fa6')),
  box(440, 24, 40, 14, 6, '#4a4166'),
  [90, 370].map((x) => [disc(x, 70, 38, '#3a3350'), disc(x, 70, 17, '#cdc8d8')]),
);

/** They fall back and catch up. */
const rival = (name: string, look: 'auntie' | 'dad', vehicle: IconName, { x = 0, y = 0, ...place }: Place): Thing =>
  thing(
    { x, y, width: 200, height: 250, ...place },
    component(ClipPlayer, { clips: [clip(name, { '': { position: [[0, [x, y]], [2.4, [x + 110, y]], [5, [x, y]]] } }, { loop: true })], auto: name }),
    node('座', { y: -100 }, sprite(icon(vehicle, { size: 190, flip: true }))),
    person(look, { y: 30, size: 0.72, plays: '坐' }).parts,
  );

/**
 * Each key is the name of a thing in the level, followed by its find label and granny's line. A
 * key without a thing of that name would leave a find with nothing to tap.
 */
const loads = {
  石像: ['石像', '镇宅的，先镇路吧！'],
  冰箱: ['冰箱', '空的，鸡蛋还没买呢！'],
  西瓜: ['西瓜', '接着！请你们吃瓜！'],
  哑铃: ['哑铃', '胳膊练完，练腿！'],
} as const;
/**
 * Same layout as the loads, but these pay nothing.
 */
const precious = {
  车轮: ['车轮', '那是轮子！'],
  篮子: ['篮子', '鸡蛋用手捧啊？'],
  优惠券: ['优惠券', '没券不打折呀！'],
} as const;
/**
 * Taken from the table's keys, so a new load needs only a new row and a thing of the same name.
 */
type Load = keyof typeof loads;
type Precious = keyof typeof precious;

/**
 * Shared by the four loads and 老伴, so that each payout sends the script the same event.
 */
const lighter = finish('speed71_250');
/** Whoever stood on it comes down. */
const lands = meanwhile(moveTo('老伴', { x: -180, y: -130, easing: 'bounceOut' }, 0.5));
/**
 * 老伴 sits on top of the fridge, at the same x of -180. Throwing the fridge therefore also drops
 * him from y 50 to -130; the other loads pass an empty list there, which adds no act.
 */
const thrown = (name: Load) =>
  found(loads[name][0], { money: 20 }, lighter, sound('whoosh'), name === '冰箱' ? lands : [], say('奶奶', loads[name][1], 'happy'));
/**
 * Pays nothing yet still uses up a pick. With two of these among five, the number ends at 19 + 3 *
 * 20 = 79, short of 99.
 */
const missed = (name: Precious) => found(precious[name][0], {}, sound('wrong'), say('奶奶', precious[name][1], 'angry'));
/**
 * Object.keys returns plain strings, so the cast restores the exact key type that make expects. It
 * holds only while the table has no keys beyond its declared ones.
 */
const each = <K extends string, V>(names: Readonly<Record<K, unknown>>, make: (name: K) => V) =>
  byName(Object.keys(names) as K[], make);

/** Stands before the number in the bar above the picture. */
const speed = draw(90, 44, place(icon('motorized-wheelchair', { flip: true }), 24, 0, { width: 44 }));

/**
 * Five payouts give 19 + 5 * 20 = 119, past the goal of 99. Winning stops the bg clip first, so
 * the street stands still while the shop slides in; the hidden guard moves along with it and is
 * already at the door when shown. Losing pauses houChe2's own clip before moving it, as that loop
 * keeps setting its position between x -290 and -180 and would fight the move.
 */
export default level18(71, {
  name: '奶奶抢鸡蛋',
  title: '扔掉五样重的，飙过99码抢鸡蛋',
  hint: '车上什么重就点什么，最重的是…老伴！轮子、篮子、优惠券可别扔！',
  answer: ['车轻了才跑得快。', '最重的，一直坐在后面！'],
  room: room('crossing', { ...LOW_PICTURE, furnished: false, time: 'night' }),
  music: 'playful',
  data: { moneyTitle: 'spr/时速', moneyUnit: '码' },
  more: { pictures: { 'spr/时速': speed } },
  script: component(Level_18_71, { bgNode: ref('街景'), houChe1: ref('houChe1'), houChe2: ref('houChe2') }),
  things: {
    街景: scenery(lane, { x: -100, y: 60, width: 10, height: 10 }, component(ClipPlayer, { clips: [runsPast('bg', lane, 3)] })),
    超市: prop(door({ width: 230, height: 380 }), { x: 620, y: 40 }, node('牌', { y: 225, color: 0xffe27a }, label('超市', { size: 70, outline: { color: 0xc9233a, width: 12 } }))),
    保安: person('policeman', { x: 620, y: 10, size: 0.9, hidden: true, plays: '睡觉' }),
    houChe1: rival('houChe1', 'dad', 'motor-scooter', { x: -330, y: 50, scale: 0.8 }),
    车: area({ width: 10, height: 10 }),
    拖车: prop(flatbed, { inside: '车', x: -110, y: -290, width: 440 }),
    石像: prop(icon('moai'), { inside: '车', x: -275, y: -190, width: 110 }),
    冰箱: prop(fridge(), { inside: '车', x: -180, y: -148, height: 180 }),
    西瓜: prop(icon('watermelon'), { inside: '车', x: -90, y: -200, width: 96 }),
    哑铃: prop(dumbbell, { inside: '车', x: 8, y: -195, width: 92 }),
    老伴: person('grandpa', { inside: '车', x: -180, y: 50, size: 0.6, plays: '坐' }),
    车轮: prop(draw(90, 90, disc(45, 45, 44, '#3a3350'), disc(45, 45, 20, '#cdc8d8')), { inside: '车', x: -110, y: -318, width: 80 }),
    尾气: prop(icon('dashing-away', { flip: true }), { inside: '车', x: -360, y: -270, width: 120, hidden: true }),
    奶奶: person('granny', { inside: '车', x: 210, y: -110, size: 0.95, plays: '坐' }),
    轮椅: prop(icon('motorized-wheelchair', { flip: true }), { inside: '车', x: 200, y: -245, width: 250 }),
    篮子: prop(icon('basket'), { inside: '车', x: 315, y: -170, width: 100 }),
    优惠券: prop(icon('admission-tickets'), { inside: '车', x: 118, y: -130, width: 92, angle: 62 }),
    houChe2: rival('houChe2', 'auntie', 'motor-scooter', { x: -290, y: -390, scale: 0.9 }),
    大叔: area({ inside: 'houChe1', y: 60, width: 120, height: 160, voice: 'man' }),
    大妈: area({ inside: 'houChe2', y: 60, width: 120, height: 160, voice: 'woman' }),
  },
  start: [say('奶奶', '鸡蛋打折！让开！', 'happy')],
  touches: {
    houChe1: onTap(say('大叔', '鸡蛋是我的！', 'angry')),
    houChe2: onTap(say('大妈', '老姐姐，等等我！', 'happy')),
    奶奶: onTap(say('奶奶', '太沉了，跑不动！', 'scared')),
  },
  finds: {
    ...each(loads, thrown),
    ...each(precious, missed),
    老伴: found('老伴', { money: 20 }, lighter, sound('boing'), say('奶奶', '你走回家，减肥！', 'happy')),
  },
  places: 5,
  money: { start: 19, goal: 99 },
  together: [{ things: ['石像', '冰箱'], acts: [wait(0.3), popUp('尾气'), sound('whoosh'), shake('车', 0.5, 2)] }],
  won: [
    step({ type: 'pauseAnimation', node: '街景', value: 'bg' }),
    sound('bell'),
    meanwhile(moveTo('超市', { x: 255, y: 40 }, 0.5), moveTo('保安', { x: 255, y: -10 }, 0.5), moveTo('车', { x: -215, y: 0 }, 0.5)),
    wait(0.5),
    say('奶奶', '我第一！开门！', 'happy'),
    show('保安'),
    play('保安', '睡觉'),
    say('保安', '大妈…才凌晨四点。', 'sad'),
    play('奶奶', '惊讶', 0.9),
    say('奶奶', '后面的，排队！', 'happy'),
    wait(0.4),
  ],
  lost: [
    step({ type: 'pauseAnimation', node: 'houChe2', value: 'houChe2' }),
    sound('whoosh'),
    moveTo('houChe2', { x: 620, y: -390 }, 0.8),
    play('奶奶', '哭'),
    say('奶奶', '太慢了！我的鸡蛋！', 'sad'),
  ],
  roads: {
    win: [tap('石像'), tap('冰箱'), tap('哑铃'), tap('西瓜'), tap('老伴')],
    lose: [tap('优惠券'), tap('篮子'), tap('冰箱'), tap('西瓜'), tap('老伴')],
  },
});
