/*
 * Runs a level in which six blank homework sheets are dragged to whoever in the household can do
 * that subject. Small builders turn a subject into its sheet, its finished copy and its list of
 * drop rules, and the level object at the end assembles them. A right drop records the subject as
 * a state, hides the blank and runs the shared hand-in steps. The win is tied to the complete
 * subject list, in any order, while the little brother leads to a loss.
 */
import { Level_15_95 } from '../../src/script/game/Game_15/Level_15_95';
import { desk, door, wallClock } from '../art/furniture';
import { parrotOnPerch } from '../art/garden';
import { icon, type IconName } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, line } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  drag, dropped, finish, hide, inAnyOrder, level15, lose, moveHome, onTap, person, play, prop, risky, say, shake, show, sound,
  wait, WARNED, win, type Place,
} from '../kit/level';

/**
 * The first box sits 6 lower than the second and shows as a shadow edge, which is why the canvas
 * is 130 high for a sheet of 124.
 */
const paper = draw(110, 130, box(0, 6, 110, 124, 10, '#cbbfae'), box(0, 0, 110, 124, 10, '#fffdf3'), line('M14 84H96M14 108H96', '#e6dcc4', 3));

/** An empty sheet, with its subject. */
const homework = (subject: string, picture: IconName, place: Place) =>
  prop(
    compose([paper, { picture: icon(picture), x: 22, y: 12, width: 66, height: 66 }]),
    place,
    node(`${subject}字`, { y: -38, color: 0x3b2f4a }, label(subject, { size: 28 })),
  );

/**
 * Piles the finished copies so that each stays visible: odd numbers shift right and tilt 6, even
 * ones tilt -8. Copy 1 lands at x 225, y 34 and copy 6 at x 215, y 104. They start hidden.
 */
const done = (nth: number) =>
  prop(compose([paper, { picture: icon('hundred-points'), x: 18, y: 24, width: 74, height: 74 }]), {
    x: 215 + (nth % 2) * 10,
    y: 20 + nth * 14,
    hidden: true,
    angle: nth % 2 ? 6 : -8,
  });

/**
 * These strings serve as sheet names, state names and sheet labels at once, so renaming one means
 * changing it in `things`, `items` and the roads too.
 */
const subjects = ['数学', '语文', '英语', '美术', '音乐', '手工'] as const;
type Subject = (typeof subjects)[number];

/** Another finished sheet lies on the desk. */
const handIn = [wait(0.4), finish('homework'), sound('right')];

/**
 * The warning is shared between sheets: the losing road gives him 英语 first and 数学 second. The
 * sheet goes home before the loss. The result is a list, so callers spread it.
 */
const torn = <const S extends Subject>(subject: S) => risky(subject, '弟弟', ['小明', '别给他！他见纸就撕！'], moveHome(subject, 0), lose());

/** Whoever is no good at it says so; the boy whose homework it is, too, and the animals. */
const excuses = {
  爸爸: '这题超出我那个年代！',
  妈妈: '我看着就头疼！',
  奶奶: '字太小，看不清！',
  小明: '我写？那你们干啥？',
  鹦鹉: '哈喽？哈喽？',
  公鸡: '喔？我只会打鸣！',
  小狗: '汪？（盖了个爪印）',
} as const;
/**
 * Built once and spread last into all six lists. Helpers appear here as well, for example 爸爸 both
 * solves 数学 and has an excuse, so the specific rules must stand before these general ones.
 * `Object.keys` returns plain strings, hence the cast that lets `excuses[who]` type-check.
 */
const nobodyElse = (Object.keys(excuses) as (keyof typeof excuses)[]).map((who) => dropped(who, {}, say(who, excuses[who])));

/** Who is good at a subject does it, somebody else fails, and the little brother tears it up. */
const helped = <const S extends Subject, const W extends string>(subject: S, helper: W, words: string, other: W, excuse: string) => [
  ...inAnyOrder(subjects, dropped<W, S, S | W>(helper, { adds: [subject] }, hide(subject), sound('typing'), play(helper, '开心'), handIn, say(helper, words, 'happy')), win()),
  dropped<W, never, S | W>(other, {}, moveHome(subject), say(other, excuse, 'scared')),
  ...torn(subject),
  ...nobodyElse,
];

/**
 * The sheets are 110 wide and stand 124 apart, from x -310 to 310, leaving gaps of 14. 英语 is
 * spelled out instead of using `helped` because 小明 speaks for the parrot and no second person
 * fails at it. In `won`, 门 is hidden as 门洞 and the teacher appear, both doors sharing one
 * position. `revived` puts back to idle the same three people whose poses `lost` changed.
 */
export default level15(95, {
  name: '开学前一夜',
  title: '全家总动员，写完六样作业',
  hint: '看谁会啥！算盘算数学，打鸣的唱音乐，会说哈喽的写英语，爪印也是画。别给弟弟，他会撕！',
  answer: ['谁的本事像哪门课，就归谁。', '弟弟的本事，是撕作业！'],
  room: room('study', { furnished: false, time: 'night' }),
  music: 'playful',
  script: component(Level_15_95),
  things: {
    钟: prop(wallClock({ width: 110 }), { x: -80, y: 330 }),
    门: prop(door({ width: 180, height: 380 }), { x: -275, y: 35 }),
    门洞: prop(door({ width: 180, height: 380, open: true }), { x: -275, y: 35, hidden: true }),
    老师: person('teacher', { x: -265, y: -60, size: 0.9, hidden: true }),
    小明: person('pupil', { x: 95, y: 15 }),
    书桌: prop(desk({ width: 400, height: 170 }), { x: 90, y: -95 }),
    公鸡: person('rooster', { x: -50, y: 62, size: 0.8 }),
    完成作业1: done(1),
    完成作业2: done(2),
    完成作业3: done(3),
    完成作业4: done(4),
    完成作业5: done(5),
    完成作业6: done(6),
    鹦鹉: prop(parrotOnPerch, { x: 315, y: 190, width: 130, voice: 'duck' }),
    爸爸: person('dad', { x: -300, y: -275, size: 0.82, scaleX: -1 }),
    算盘: prop(icon('abacus'), { inside: '爸爸', y: -70, width: 84 }),
    奶奶: person('granny', { x: -160, y: -285, size: 0.82 }),
    毛笔: prop(icon('paintbrush'), { inside: '奶奶', x: 20, y: -60, width: 80 }),
    妈妈: person('mum', { x: -15, y: -285, size: 0.82 }),
    剪刀: prop(icon('scissors'), { inside: '妈妈', y: -70, width: 76 }),
    弟弟: person('baby', { x: 125, y: -365 }),
    小狗: person('dog', { x: 280, y: -355, scaleX: -1 }),
    颜料: prop(icon('artist-palette'), { x: 330, y: -420, width: 84 }),
    数学: homework('数学', 'input-numbers', { x: -310, y: -545 }),
    语文: homework('语文', 'scroll', { x: -186, y: -545 }),
    英语: homework('英语', 'input-latin-letters', { x: -62, y: -545 }),
    美术: homework('美术', 'artist-palette', { x: 62, y: -545 }),
    音乐: homework('音乐', 'musical-notes', { x: 186, y: -545 }),
    手工: homework('手工', 'scissors', { x: 310, y: -545 }),
  },
  start: [say('小明', '明天开学，我一个字没写！', 'scared')],
  touches: {
    小明: onTap(say('小明', '我负责…加油！', 'sly')),
    爸爸: onTap(say('爸爸', '我算账二十年了！', 'happy')),
    奶奶: onTap(say('奶奶', '我的字，村里第一！', 'happy')),
    妈妈: onTap(say('妈妈', '剪刀在手，啥都能剪！', 'happy')),
    弟弟: onTap(say('弟弟', '纸！撕！嘿嘿！', 'happy')),
    鹦鹉: onTap(say('鹦鹉', '哈喽！哈喽！', 'happy')),
    公鸡: onTap(say('公鸡', '喔喔喔——！', 'happy')),
    小狗: onTap(say('小狗', '汪！（一脚颜料）', 'happy')),
  },
  items: {
    数学: helped('数学', '爸爸', '三天算完一加一！', '妈妈', '我只会算打折！'),
    语文: helped('语文', '奶奶', '《我的妈妈》…写我自己！', '爸爸', '我只会写：同意。'),
    手工: helped('手工', '妈妈', '顺手剪了条围裙！', '奶奶', '我手一抖，剪成片了！'),
    美术: helped('美术', '小狗', '汪！（梅花五朵）', '爸爸', '我画的马像板凳。'),
    音乐: helped('音乐', '公鸡', '喔喔喔——哆来咪！', '妈妈', '我唱歌，邻居报警。'),
    英语: [
      ...inAnyOrder(subjects, dropped('鹦鹉', { adds: ['英语'] }, hide('英语'), shake('鹦鹉', 0.5, 12), handIn, say('小明', '它只会哈喽，够用了！', 'happy')), win()),
      ...torn('英语'),
      ...nobodyElse,
    ],
  },
  states: { win: subjects, other: [WARNED] },
  won: [
    say('小明', '天亮前写完啦！', 'happy'),
    sound('knock'),
    wait(0.5),
    hide('门'),
    show('门洞', '老师'),
    say('老师', '忘了通知，作业不用交！', 'happy'),
    play('爸爸', '头晕'),
    play('奶奶', '哭'),
    play('妈妈', '生气'),
    play('小狗', '哭'),
    play('小明', '大笑', 1.6),
  ],
  lost: [
    play('弟弟', '大笑'),
    sound('cut'),
    say('弟弟', '撕拉——下雪啦！', 'happy'),
    play('爸爸', '惊讶'),
    play('妈妈', '惊讶'),
    say('小明', '早说别给他…全撕了！', 'sad'),
  ],
  revived: [
    play('弟弟', '待机'),
    play('爸爸', '待机'),
    play('妈妈', '待机'),
    say('妈妈', '胶水粘好了，接着写！'),
  ],
  roads: {
    win: [
      drag('数学', '爸爸'),
      drag('语文', '奶奶'),
      drag('手工', '妈妈'),
      drag('美术', '小狗'),
      drag('音乐', '公鸡'),
      drag('英语', '鹦鹉'),
    ],
    lose: [drag('英语', '弟弟'), drag('数学', '弟弟')],
  },
});
