/*
 * Stages a chase in which the runner's thoughts decide whether he gets away from his boss.
 * Thoughts of home and thoughts of work live in two tables whose keys also pick a spot, name a
 * bubble and become a find. A home thought pays 100 and pushes the boss back, while a work thought
 * pays nothing and lets him gain ground. Five picks are made against a goal of 400, so one slip
 * among them still leaves 400. Both endings play out in an office that waits hidden above the
 * street.
 */
import { ClipPlayer } from '#engine';
import { level_18_77 } from '../../src/script/game/Game_18/level_18_77';
import { icon, type IconName } from '../art/icons';
import { busStop, shop, streetLamp, tree } from '../art/landscape';
import { draw, place, stand, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { disc, oval } from '../art/shapes';
import { component, ref } from '../kit';
import {
  area, byName, finish, found, level18, LOW_PICTURE, meanwhile, moveBy, moveTo, onTap, person, play, prop, runsPast,
  say, scaleTo, scenery, show, sound, step, tap, tell,
} from '../kit/level';

/**
 * Used twice, as the scenery named 街景 and as the picture behind the running clip, so both must
 * keep pointing to the same drawing.
 */
const block = draw(
  1300,
  420,
  stand(shop({ colour: '#ffb04d' }), 170, 410, { width: 300 }),
  stand(tree(), 390, 412, { width: 170 }),
  stand(busStop(), 600, 412, { height: 300 }),
  stand(streetLamp(), 780, 412, { width: 70 }),
  stand(shop({ colour: '#9a83e0' }), 1000, 410, { width: 310 }),
  stand(tree(), 1220, 412, { width: 160 }),
);

/**
 * Five overlapping white discs make the cloud, a small oval at the lower left makes its tail, and
 * the icon goes last to lie on top. Every row needs exactly x, y and radius: the exclamation marks
 * only quiet the type check, and a short row would pass undefined on.
 */
const thought = (name: IconName): Picture =>
  draw(170, 160, [[42, 66, 38], [88, 48, 44], [130, 70, 36], [60, 102, 38], [110, 104, 38]].map(([x, y, r]) => disc(x!, y!, r!, '#ffffff')), oval(40, 146, 11, 8, '#ffffff'), place(icon(name), 42, 34, { width: 86 }));

/** What he thinks of makes him faster, */
const home = {
  火锅: ['pot-of-food', '站住！开个会！'],
  猫: ['cat-face', '就耽误五分钟！'],
  床: ['bed', '年轻人别跑！'],
  游戏: ['video-game', '绩效！你的绩效！'],
  西瓜: ['watermelon', '等…等等我…'],
} as const;
/** or his legs heavy. */
const work = { 周报: ['bar-chart', '对！周报写了吗？'], 闹钟: ['alarm-clock', '明早七点见！'], 电脑: ['laptop', '带回家也能加班！'] } as const;
/**
 * Together with Work this keys the spots table, so a thought added without a position does not
 * compile.
 */
type Home = keyof typeof home;
type Work = keyof typeof work;

/**
 * Two rows of four, with columns about 190 apart, which leaves at least 35 between bubbles 150
 * wide. Work thoughts are mixed in among the others, so position alone does not give them away.
 */
const spots: Readonly<Record<Home | Work, readonly [x: number, y: number]>> = {
  火锅: [-280, 455],
  周报: [-95, 470],
  猫: [95, 455],
  闹钟: [285, 465],
  床: [-285, 315],
  电脑: [95, 320],
  游戏: [-95, 330],
  西瓜: [290, 325],
};
/**
 * Merges both tables and reads only the icon name from each row. A key used in both would keep
 * just the work entry. Object.entries and Object.fromEntries widen the names to plain strings,
 * hence the casts on the way in and out.
 */
const bubbles = Object.fromEntries(
  Object.entries({ ...home, ...work }).map(([name, [look]]) => {
    const [x, y] = spots[name as Home | Work];
    return [name, prop(thought(look), { x, y, width: 150 })];
  }),
) as Record<Home | Work, ReturnType<typeof prop>>;

/**
 * The boss moves by an amount, not to a place, so the steps add up in any order: five home
 * thoughts take him from x -235 to -345.
 */
const faster = (name: Home) =>
  found(name, { money: 100 }, finish('speed77_4'), finish('JS77_1'), sound('whoosh'), meanwhile(moveBy('老板', { x: -22 }, 0.4)), say('老板', home[name][1], 'angry'));
/**
 * Three work thoughts and two home ones leave the boss at -235 + 90 - 44 = -189, still well behind
 * the runner at 130.
 */
const slower = (name: Work) =>
  found(name, {}, finish('speed77_-0.5'), sound('wrong'), meanwhile(moveBy('老板', { x: 30 }, 0.4)), say('老板', work[name][1], 'happy'));
const each = <K extends string, V>(names: Readonly<Record<K, unknown>>, make: (name: K) => V) =>
  byName(Object.keys(names) as K[], make);

/**
 * Covers the street at zIndex 20 once shown. The night office is a second drawing laid inside it,
 * which only the losing end reveals.
 */
const office = room('office', LOW_PICTURE);
/**
 * One description for node22, node11 and 小王, so the runner on the street and the man in the office
 * stay the same person.
 */
const runner = { look: 'clerk', voice: 'man' } as const;
/**
 * Reaches the bar through the key spr/速度, which has to match moneyTitle letter for letter.
 */
const speed = draw(90, 44, place(icon('running-shoe'), 22, 0, { width: 44 }));

/**
 * node22 and node11 share 主角: the first is visible at the start, the second is hidden, happy and
 * carries the fire and wind, so those appear only with it. Five home thoughts make 500; the losing
 * road has three and stops at 300. The win shows the office alone, with its seven o'clock, while
 * the loss shows 半夜 as well, whose own clock and night room cover the day ones.
 */
export default level18(77, {
  name: '六点准时下班',
  title: '想点开心的，跑赢老板',
  hint: '想到家里的好东西，他就越跑越快。千万别想工作！',
  answer: ['越想开心的，跑得越快。', '一想工作，腿就软！'],
  room: room('crossing', { ...LOW_PICTURE, furnished: false, time: 'evening' }),
  music: 'playful',
  data: { moneyTitle: 'spr/速度', moneyUnit: '迈' },
  more: { pictures: { 'spr/速度': speed } },
  script: [component(ClipPlayer, { clips: [runsPast('背景动画18_77', block, 2.4, '街景')], auto: '背景动画18_77' }), component(level_18_77, { zj: ref('主角') })],
  things: {
    街景: scenery(block, { x: -100, y: 60, width: 10, height: 10 }),
    老板: person('boss', { x: -235, y: -190, size: 0.95, plays: '跑' }),
    主角: area({ x: 130, y: -190, width: 200, height: 400 }),
    node22: person(runner, { inside: '主角', plays: '跑' }),
    node11: person({ ...runner, mood: 'happy', holds: 'briefcase' }, { inside: '主角', plays: '跑', hidden: true }),
    左火: prop(icon('fire'), { inside: 'node11', x: -95, y: -150, width: 110, angle: 70 }),
    右火: prop(icon('fire'), { inside: 'node11', x: -60, y: -185, width: 90, angle: 80 }),
    风: prop(icon('dashing-away', { flip: true }), { inside: 'node11', x: -150, y: 20, width: 130 }),
    ...bubbles,
    办公室: prop(office, { hidden: true, zIndex: 20 }),
    钟: prop(icon('seven-oclock'), { inside: '办公室', y: 380, width: 170 }),
    半夜: prop(room('office', { ...LOW_PICTURE, time: 'night' }), { inside: '办公室', hidden: true }),
    半夜的钟: prop(icon('twelve-oclock'), { inside: '半夜', y: 380, width: 170 }),
    小王: person(runner, { inside: '办公室', x: 95, y: -190, plays: '跑' }),
    早老板: person('boss', { inside: '办公室', x: -170, y: -190 }),
  },
  start: [finish('speed77_0'), say('老板', '小王！开个会再走！', 'angry'), say('node22', '六点了，下班！', 'scared')],
  touches: { 老板: onTap(say('老板', '别点我，点他！', 'angry')), 主角: onTap(say('node22', '想想家里有什么…', 'sad')) },
  finds: { ...each(home, faster), ...each(work, slower) },
  places: 5,
  money: { goal: 400 },
  changes: [sound('magic'), scaleTo('主角', 1.25, 0.4), say('node11', '下——班——啦！', 'happy')],
  won: [
    sound('slide'),
    moveTo('主角', { x: 560, y: -190 }, 0.5),
    tell('他跑得太快，时间倒流了。'),
    sound('magic'),
    show('办公室'),
    play('小王', '开心', 0.6),
    say('早老板', '小王，今天真早！', 'happy'),
    sound('gasp'),
    play('小王', '惊讶', 0.9),
    say('小王', '又…又上班了？', 'scared'),
    play('小王', '晕倒', 1),
  ],
  lost: [
    meanwhile(moveTo('老板', { x: -30, y: -190 }, 0.5)),
    step({ type: 'pauseAnimation', node: 'huaPre', value: '背景动画18_77' }),
    say('老板', '抓到了！就五分钟！', 'happy'),
    show('办公室', '半夜'),
    play('小王', '哭'),
    say('早老板', '下面，我再讲两句。', 'happy'),
  ],
  roads: {
    win: [tap('火锅'), tap('猫'), tap('游戏'), tap('床'), tap('西瓜')],
    lose: [tap('火锅'), tap('周报'), tap('闹钟'), tap('床'), tap('西瓜')],
  },
});
