import { Level_15_298 } from '../../src/script/game/Game_15/Level_15_298';
import { washingMachine } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, path } from '../art/shapes';
import { component, ref } from '../kit';
import {
  answers,
  finish,
  freely,
  hide,
  judge,
  jumpBy,
  letTouch,
  level15,
  meanwhile,
  moveBy,
  moveTo,
  onTap,
  person,
  play,
  popUp,
  prop,
  reach,
  run,
  say,
  shake,
  show,
  sound,
  tap,
  tell,
  wait,
} from '../kit/level';

const phone = draw(
  210,
  340,
  box(0, 6, 210, 334, 34, '#2a2440'),
  box(0, 0, 210, 330, 34, '#4a4266'),
  box(14, 20, 182, 288, 20, down('#a9e3ff', '#e7f7ff')),
  place(icon('robot'), 35, 62, { width: 140 }),
  disc(105, 258, 26, '#f8394b'),
  box(90, 252, 30, 11, 5, '#ffffff'),
);
const water = draw(
  760,
  1000,
  path('M0 24Q47 0 95 24T190 24T285 24T380 24T475 24T570 24T665 24T760 24V1000H0z', '#4fb3ef'),
  path('M0 40Q47 18 95 40T190 40T285 40T380 40T475 40T570 40T665 40T760 40V1000H0z', '#6cc8f7'),
);

/** The hotline asks on; meanwhile the water does not wait. */
const next = finish('PlayGame');
const rises = (by: number) => [meanwhile(moveBy('水', { y: by }, 0.8)), meanwhile(moveBy('鸭子', { y: by }, 0.8))];
const pleased = (line: string) => [letTouch(false), sound('bell'), say('小美', line, 'happy')];
const useless = (line: string, groan: string) => [
  letTouch(false),
  say('小美', line, 'happy'),
  sound('splash'),
  rises(85),
  shake('洗衣机', 0.5, 6),
  play('机主', '哭'),
  say('机主', groan, 'scared'),
];

export default level15(298, {
  name: '请说转人工',
  title: '打通客服，修好洗衣机',
  hint: '客服最爱听什么？想修没人理，想花钱的秒接！证明是人，就说说人才有的烦恼。',
  answer: ['我要买十台！', '我每月还房贷！', '五星好评！', '水漏到楼下了！'],
  room: room('bathroom', { furnished: false }),
  music: 'playful',
  script: component(Level_15_298, { Options: ref('选项') }),
  things: {
    洗衣机: prop(washingMachine(), { x: -215, y: -160, width: 270 }),
    泡泡: prop(icon('bubbles'), { x: -225, y: 55, width: 170 }),
    机主: person({ look: 'man', wear: 'pyjamas', holds: 'telephone-receiver' }, { x: 35, y: -120, size: 1.05 }),
    小美: prop(phone, { x: 265, y: 75, width: 170, voice: 'robot' }),
    听筒: prop(icon('construction-worker'), { x: 265, y: 105, width: 118, hidden: true, voice: 'man' }),
    师傅: person({ look: 'worker', holds: 'wrench' }, { x: 560, y: -120, size: 1.05, hidden: true }),
    鱼: prop(icon('tropical-fish'), { x: 130, y: -130, width: 120, hidden: true }),
    鸭子: prop(icon('duck'), { x: -105, y: -395, width: 110 }),
    水: prop(water, { y: -920, opacity: 185 }),
    ...answers(
      '选项',
      {
        '1': { 买十台: '我要买十台！', 漏水: '洗衣机漏水了！', 转人工: '转人工！转人工！' },
        '2': { 房贷: '我每月还房贷！', 圆周率: '我会背圆周率！', 我是人: '我就是人啊！' },
        '3': { 五星: '五星好评！', 一星: '一星！太差了！', 先修: '先修好，再打分！' },
        '4': { 楼下: '水漏到楼下了！', 养鱼: '行，我先养两天鱼', 划船: '行，我划船接您' },
      },
      { calls: 'ClickButt' },
    ),
  },
  start: [
    sound('splash'),
    say('机主', '喂？洗衣机成喷泉了！', 'scared'),
    say('小美', '我是客服小美！您想干啥？', 'happy'),
    next,
  ],
  touches: {
    洗衣机: freely(onTap(sound('splash'), shake('洗衣机', 0.4, 8))),
    鸭子: freely(onTap(sound('boing'), jumpBy('鸭子', { x: 0, y: 0, height: 50 }, 0.4))),
  },
  lists: {
    买十台: [pleased('买？！尊贵的客户，秒接！'), reach('1'), run('问二')],
    漏水: [useless('好的，为您播放《大海》！', '我不听歌！'), run('问二')],
    转人工: [useless('正在转…转…转圈圈！', '谁让你转圈了！'), run('问二')],
    房贷: [pleased('机器人没房贷，您是真人！'), reach('2'), run('问三')],
    圆周率: [useless('果然，您是机器人！', '我三点一四你个头！'), run('问三')],
    我是人: [useless('机器人都这么说。', '那人怎么说？！'), run('问三')],
    五星: [pleased('谢谢亲！马上接师傅！'), reach('3'), run('问四')],
    一星: [useless('手滑了吧？帮您改成五星！', '还能这样？！'), run('问四')],
    先修: [useless('不打分，就先排三年哦！', '我打！我打！'), run('问四')],
    问二: [say('小美', '请证明您不是机器人！'), next],
    问三: [say('小美', '请先给小美打个分！'), next],
    问四: [show('听筒'), say('听筒', '我是师傅！三天后上门，行吗？'), next],
    楼下: [letTouch(false), reach('4'), judge()],
    养鱼: [letTouch(false), judge()],
    划船: [letTouch(false), judge()],
  },
  states: { win: ['1', '2', '3', '4'] },
  won: [
    say('听筒', '楼下？您住哪儿？', 'surprised'),
    say('机主', '三号楼，502！'),
    wait(0.3),
    sound('crash'),
    say('听筒', '…我住402！！', 'angry'),
    show('师傅'),
    play('师傅', '跑'),
    sound('steps'),
    moveTo('师傅', { x: 215, y: -120 }, 0.5),
    play('师傅', '生气'),
    say('师傅', '我说我家咋下雨了！', 'angry'),
    sound('knock'),
    hide('泡泡'),
    meanwhile(moveBy('水', { y: -400 }, 0.8)),
    play('机主', '欢呼'),
    say('机主', '一个电话，十秒上门！', 'happy'),
    play('师傅', '哭'),
    say('师傅', '五星好评…给我留着！', 'sad'),
    wait(0.6),
  ],
  lost: [
    tell('三天后……'),
    rises(150),
    popUp('鱼'),
    play('机主', '待机'),
    show('师傅'),
    play('师傅', '跑'),
    moveTo('师傅', { x: 215, y: -120 }, 0.7),
    play('师傅', '惊讶'),
    say('师傅', '谁家叫修…水族馆？', 'surprised'),
    play('机主', '得意'),
    say('机主', '来都来了，游两圈？', 'sly'),
    wait(0.4),
  ],
  roads: {
    win: ['买十台', '房贷', '五星', '楼下'].map((name) => tap(name)),
    lose: ['漏水', '我是人', '一星', '养鱼'].map((name) => tap(name)),
  },
});
