/*
 * A matching game: seven classmates are dragged to seven job posters. Four of them also need a
 * tool from the table, which is tapped rather than dragged and sets a state of its own. The tables
 * of goals, lines and tools feed one function that builds the drops for each classmate, and the
 * level spreads the results by name. A right drop sets one of the states 1 to 7 and a tool one of
 * 8 to 11; winning takes all eleven. Wrong drops send the classmate home and are reported to the
 * script.
 */
import { Level_15_251 } from '../../src/script/game/Game_15/Level_15_251';
import type { FigureRecord } from '../art/figure';
import { eyes, mouths } from '../art/figure/face';
import { table } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { bunting, signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, move, oval, path } from '../art/shapes';
import { sign } from '../art/signs';
import { onFace, onHead } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, byName, deal, dropped, finish, freely, handOver, hide, letGo, level15, lines, meanwhile, moveHome, moveOver, onTap,
  onTouch, person, play, popUp, prop, reach, say, scaleTo, several, shake, show, smallInHand, sound, tap, tell, touchable, wait,
} from '../kit/level';

// The class

const pumpkin = onHead(place(icon('jack-o-lantern'), -125, -205, { width: 250 }));
/**
 * Each eye is a small disc in the sack's own colour on a darker one, so it looks like a button
 * with a hole. The slot puts the face under the hat.
 */
const sackFace = onFace(
  oval(0, 8, 84, 78, '#e3c08a'),
  [-1, 1].map((side) => [disc(side * 32, -2, 17, '#5a3a2a'), disc(side * 32, -2, 5, '#e3c08a')]),
  move(0, 42, mouths.grin()),
);
const clown = onFace(
  oval(0, 8, 84, 78, '#ffffff'),
  eyes.happy(),
  disc(0, 16, 17, '#f8394b'),
  path('M-46 36Q0 96 46 36Q0 62 -46 36z', '#f8394b'),
);
/**
 * The order of the keys matters: a classmate's place here decides which state his hiring sets,
 * from 丧尸 with 1 to 第五 with 7. 尖叫 and 电锯 are used again for the two who turn up in the ending.
 */
const classmates: Record<'丧尸' | '闪灵' | '小丑' | '贞子' | '电锯' | '尖叫' | '第五', FigureRecord> = {
  丧尸: { look: 'zombie' },
  闪灵: { look: 'man', hair: 'balding', mood: 'sly', wear: 'checked', holds: { left: { picture: 'axe', width: 120, turn: 180, x: 29, y: -20 } } },
  小丑: {
    look: 'man',
    hair: 'afro',
    hairColour: 'ginger',
    wear: 'romper',
    colour: '#ffd54a',
    slots: { 脸: { on: 'head', picture: clown, under: 'hair' } },
  },
  贞子: { look: 'ghost' },
  电锯: { look: 'thug', wear: 'apron', mood: 'angry', holds: { left: { picture: 'carpentry-saw', width: 120, turn: 180, x: 29, y: -20 } } },
  尖叫: {
    look: 'witch',
    hat: null,
    hair: 'bald',
    wear: 'scholar',
    colour: '#2b2233',
    second: '#4a3f5c',
    slots: { 面具: { on: 'head', picture: pumpkin } },
    holds: 'megaphone',
  },
  第五: { look: 'graduate', slots: { 脸: { on: 'head', picture: sackFace, under: 'hat' } } },
};
/**
 * Follows the key union written out above. Add a name there and the compiler asks for his goal and
 * both of his lines.
 */
type Mate = keyof typeof classmates;
/**
 * Object.keys is typed as plain strings, hence the cast. It keeps the written order of such keys,
 * on which the numbering in applications rests.
 */
const names = Object.keys(classmates) as Mate[];

// The jobs

const jobs = {
  程序员: 'laptop',
  开锁公司: 'key',
  幼儿园: 'balloon',
  送外卖: 'takeout-box',
  装修队: 'hammer',
  叫早服务: 'alarm-clock',
  当老师: 'open-book',
} as const satisfies Record<string, IconName>;
type Job = keyof typeof jobs;
/**
 * No job appears twice, so everybody can be placed. The winning road deals straight from this
 * table.
 */
const goals: Record<Mate, Job> = {
  丧尸: '程序员',
  闪灵: '开锁公司',
  小丑: '幼儿园',
  贞子: '送外卖',
  电锯: '装修队',
  尖叫: '叫早服务',
  第五: '当老师',
};
/**
 * Carries no words; the level adds the job name as a label below the icon. At x 28 and 90 wide,
 * the icon is centred on the 146 wide sheet.
 */
const poster = (job: Job) =>
  draw(
    150,
    170,
    box(4, 8, 146, 162, 14, '#3a1f4d2b'),
    box(0, 0, 146, 162, 14, '#fff3c4'),
    box(0, 0, 146, 14, 14, '#f8394b'),
    place(icon(jobs[job]), 28, 22, { width: 90 }),
  );
/**
 * Matched to the jobs by position, so there must be at least as many spots as jobs. Two columns
 * 150 apart leave a gap of 10 between posters 140 wide, and the seventh stands midway at x 135.
 * The check marks use the same spots, shifted by 30 and 10.
 */
const spots = [
  [60, 315],
  [210, 315],
  [60, 135],
  [210, 135],
  [60, -45],
  [210, -45],
  [135, -225],
] as const;

/**
 * Spoken by the poster itself, which is why the posters are given a voice.
 */
const refusals: Record<Job, string> = {
  程序员: '晚上还睡觉？写不了代码！',
  开锁公司: '你连门都没劈过！',
  幼儿园: '没有气球？小朋友全哭了！',
  送外卖: '手机里爬不出来？太慢！',
  装修队: '没带锯子，装修啥？',
  叫早服务: '嗓门太小，叫不醒！',
  当老师: '没点班长的样子！',
};
/**
 * Said at the poster once he has arrived, and before he is hidden.
 */
const joys: Record<Mate, string> = {
  丧尸: '加班…我最会了…',
  闪灵: '不用再劈门了！',
  小丑: '气球免费！真的！',
  贞子: '从手机里爬着送。',
  电锯: '周末八点，开工！',
  尖叫: '起——床——啦——！',
  第五: '上课！谁在讲话？',
};

/** Whoever is tapped tells what he is good at. */
const talents: Record<Mate, string> = {
  丧尸: '我…几百年…没睡了…',
  闪灵: '哪家的门打不开？',
  小丑: '小朋友最爱我了！',
  贞子: '有屏幕，我就能到！',
  电锯: '给我块木头，快！',
  尖叫: '啊——！我嗓门大吧？',
  第五: '我是班长，都坐好！',
};

/** What some need before they can start, with the state that says they have it. */
const tools = {
  闪灵: ['开锁证', '8', 'identification-card'],
  小丑: ['打气筒', '9', 'balloon'],
  第五: ['红领带', '10', 'necktie'],
  贞子: ['梳子', '11', 'hair-pick'],
} as const satisfies Partial<Record<Mate, readonly [string, string, IconName]>>;
type Tool = (typeof tools)[keyof typeof tools][0];
/**
 * Shares its order with Object.values(tools), so one index finds the name, the icon and the place:
 * the tools stand at x -105, 17, 139 and 261, each with its check mark 30 further right.
 */
const toolNames = Object.values(tools).map(([name]) => name);
/**
 * Turns the table round, from tool to state, so tapping 打气筒 reaches 9. Object.fromEntries loses
 * the literal types, so the union in the cast has to be kept in step with the tools by hand.
 */
const ready = Object.fromEntries(Object.values(tools).map(([name, state]) => [name, state])) as Record<
  Tool,
  '8' | '9' | '10' | '11'
>;
/**
 * A type guard, so that tools[mate] can be read after the check. 丧尸, 电锯 and 尖叫 need nothing and
 * fail it.
 */
const isPicky = (mate: Mate): mate is keyof typeof tools => mate in tools;

/** Into the right job, if he is ready for it; the others send him back. */
function applications(mate: Mate, nth: number) {
  const goal = goals[mate];
  // He shrinks while he moves, so that he seems to go into the poster. Nothing here sends him home
  // or makes him touchable again, unlike the refusals: a hired classmate is done.
  const hired = [
    meanwhile(scaleTo(mate, { x: 0.4, y: 0.4 }, 0.3)),
    moveOver(mate, goal, 0.3),
    sound('win'),
    say(mate, joys[mate], 'happy'),
    hide(mate),
    meanwhile(popUp(`录${goal}`)),
    handOver(finish('人消失人出现')),
  ];
  const others = (Object.keys(jobs) as Job[]).filter((job) => job !== goal);
  // One drop for each of the six other jobs. Touch is given back only after the refusal has been
  // spoken, and 第几次 is handed over last. No other drop raises that event, so being unready or
  // missing the posters is not reported as a wrong job.
  const wrong = others.map((job) =>
    dropped(
      job,
      {},
      letGo(mate),
      moveHome(mate, 0.2),
      sound('wrong'),
      say(job, refusals[job], 'angry'),
      touchable(mate, true),
      handOver(finish('第几次')),
    ),
  );
  // 地方 measures 3000 by 4000 and lies under everything, so it catches drops that miss. It stays
  // last in both lists, behind the real targets.
  const elsewhere = dropped('地方', {}, letGo(mate), moveHome(mate, 0.2));
  // Indexed from zero, so the first classmate sets 1 and the seventh 7. An eighth would get
  // undefined in spite of the exclamation mark.
  const states = ['1', '2', '3', '4', '5', '6', '7'] as const;
  if (!isPicky(mate)) return [dropped(goal, { adds: [states[nth]!] }, hired), ...wrong, elsewhere];
  const [tool, state] = tools[mate];
  // Readiness is checked first. Without the tool, the second entry sends him home, shakes the tool
  // he lacks and adds no state, so he can try again once it has been tapped: 贞子 needs 11, which
  // comes from 梳子.
  return [
    dropped(goal, { if: [state], adds: [states[nth]!] }, hired),
    dropped(goal, {}, letGo(mate), moveHome(mate, 0.2), meanwhile(shake(tool, 0.8, 20)), handOver(finish(`拖不动${mate}`, mate))),
    ...wrong,
    elsewhere,
  ];
}


/**
 * All seven classmates stand at the same place inside 拖动Node, and the start ends by handing over
 * to the script with 重置位置人出现. Because they share that parent, hiding it clears whoever is left
 * when the game is lost. In `tile` the entries for 丧尸 and 小丑 come after the spread and so replace
 * its default. For the losing road everyone is sent to 程序员 except 丧尸, who belongs there and is
 * sent to 当老师 instead.
 */
export default level15(251, {
  name: '恐怖系毕业了',
  title: '恐怖系毕业，给他们分配工作',
  hint: '桌上四样东西先点一下，帮他们准备好。不睡觉的写代码，爱劈门的去开锁，爱锯木头的去装修！',
  answer: ['在片场吓人的毛病，', '上班都是本事！'],
  room: room('classroom', { furnished: false }),
  music: 'sneaky',
  data: { downTimeNum: 180 },
  script: component(Level_15_251),
  sounds: {
    ...lines('man', 'calm', '终于…毕业…了…'),
    ...lines('man', 'sly', '我——来——啦——开门！', '小朋友，喜欢气球吗？'),
    ...lines('ghost', 'sad', '咦，我的井呢？'),
    ...lines('man', 'angry', '今天的木头还没锯完！'),
    ...lines('woman', 'surprised', '你的眼睛往哪儿看？啊！'),
    ...lines('boy', 'happy', '恭喜各位同学毕业！'),
    '贞子：人家还没准备好': { kind: 'speech', text: '人家还没准备好', voice: 'ghost', mood: 'sad' },
    '闪灵：我还没准备好': { kind: 'speech', text: '我还没准备好', voice: 'man', mood: 'sad' },
    '小丑：我还没准备好': { kind: 'speech', text: '我还没准备好', voice: 'man', mood: 'sad' },
    '班长：我还没准备好': { kind: 'speech', text: '我还没准备好', voice: 'boy', mood: 'sad' },
  },
  tile: { 拖动Node: true, ...byName(names, () => [-1000, 0] as const), 丧尸: [-390, 10], 小丑: [-225, -20] },
  things: {
    彩旗: prop(bunting(), { y: 500 }),
    横幅: prop(
      signboard({ width: 330, height: 110 }),
      { x: -200, y: 395 },
      node('字', {}, label('恐怖系招聘会', { size: 42, color: 0xfff1b8 })),
    ),
    ...byName(Object.keys(jobs) as Job[], (job, i) =>
      prop(
        poster(job),
        { x: spots[i]![0], y: spots[i]![1], width: 140, voice: 'man' },
        node('字', { y: -56 }, label(job, { size: 27, color: 0x8f2f2a })),
      ),
    ),
    ...several(Object.keys(jobs) as Job[], '录', (job, i) =>
      prop(sign('check', { size: 90, colour: '#2fae4a' }), {
        x: spots[i]![0] + 30,
        y: spots[i]![1] + 10,
        hidden: true,
      }),
    ),
    长桌: prop(table({ width: 520, height: 190 }), { x: 80, y: -530 }),
    ...byName(toolNames, (tool, i) => prop(icon(Object.values(tools)[i]![2]), { x: -105 + i * 122, y: -400, width: 92 })),
    ...several(toolNames, '好', (_tool, i) =>
      prop(sign('check', { size: 56, colour: '#2fae4a' }), { x: -75 + i * 122, y: -425, hidden: true }),
    ),
    地方: area({ width: 3000, height: 4000 }),
    拖动Node: area({ x: 110, y: -150, width: 10, height: 10, opacity: 0 }),
    ...byName(names, (mate) => person(classmates[mate], { inside: '拖动Node', x: -320, size: 1.1 })),
    校长: person('headmaster', { x: -200, y: -150, size: 1.15, hidden: true }),
    第二天: prop(room('bedroom'), { hidden: true }),
    邻居: person(
      { look: 'man', wear: 'pyjamas', hair: 'spiky' },
      { inside: '第二天', x: 0, y: -230, size: 1.15 },
    ),
    叫早的: person(classmates.尖叫, { inside: '第二天', x: -235, y: -200, size: 1.1, hidden: true }),
    装修的: person(classmates.电锯, { inside: '第二天', x: 235, y: -200, size: 1.1, hidden: true }),
  },
  start: [tell('拖去上班！错五次就留级！'), handOver(finish('重置位置人出现'))],
  touches: {
    ...byName(toolNames, (tool) => freely(onTouch(sound('click'), reach(ready[tool]), meanwhile(shake(tool, 0.3, 8)), popUp(`好${tool}`)))),
    ...byName(names, (mate) => [smallInHand(mate), onTap(letGo(mate), say(mate, talents[mate]))]),
  },
  items: byName(names, applications),
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11'] },
  won: [
    show('校长'),
    say('校长', '就业率百分之百！', 'happy'),
    show('第二天'),
    play('邻居', '睡觉', 0.8),
    show('叫早的'),
    sound('gasp'),
    say('叫早的', '起——床——啦——！', 'happy'),
    show('装修的'),
    sound('rub'),
    play('邻居', '惊讶'),
    say('装修的', '早上八点，准时开工！', 'happy'),
    say('邻居', '救命！比恐怖片还恐怖！', 'scared'),
    wait(0.7),
  ],
  lost: [
    hide('拖动Node'),
    show('校长'),
    play('校长', '生气'),
    say('校长', '没一个单位肯要！', 'angry'),
    say('校长', '全班留级，再吓一年！', 'angry'),
    wait(0.3),
  ],
  roads: {
    win: [...toolNames.map((tool) => tap(tool)), deal(goals)],
    lose: [deal(byName(names, (mate) => (mate === '丧尸' ? '当老师' : '程序员')))],
  },
});
