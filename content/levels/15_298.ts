/*
 * Tells of a flooded bathroom whose smart butler meets every request to stop the water with
 * another question. An answer runs the list of the same name, which replies and then runs the next
 * question or asks for the verdict. Silly answers raise the water, but the first three questions
 * cannot decide the round. Pulling the plug wins, and it is offered in the fourth question and
 * again in the fifth.
 */
import { Level_15_298 } from '../../src/script/game/Game_15/Level_15_298';
import { washingMachine } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, path } from '../art/shapes';
import { component, ref } from '../kit';
import {
  answers, ask, finish, freely, hide, judge, jumpBy, letTouch, level15, meanwhile, moveBy, moveTo, onTap, person, play, popUp,
  prop, reach, run, say, shake, show, sound, tap, tell, wait,
} from '../kit/level';

/** On the wall; the house obeys it, more or less. */
const tablet = draw(
  210,
  340,
  box(0, 6, 210, 334, 34, '#2a2440'),
  box(0, 0, 210, 330, 34, '#4a4266'),
  box(14, 20, 182, 288, 20, down('#a9e3ff', '#e7f7ff')),
  place(icon('robot'), 35, 62, { width: 140 }),
  disc(105, 258, 22, '#2f9bf4'),
  disc(105, 258, 11, '#e7f7ff'),
);
/**
 * Two layers of the same wave, the darker one 16 higher, give the crest an edge. Eight pieces of
 * 95 fill the width of 760, and T mirrors the curve before it, so crest and trough alternate. It
 * is 1000 deep because the surface climbs: four silly answers and the losing scene lift it by 4 *
 * 85 + 150 = 490.
 */
const water = draw(
  760,
  1000,
  path('M0 24Q47 0 95 24T190 24T285 24T380 24T475 24T570 24T665 24T760 24V1000H0z', '#4fb3ef'),
  path('M0 40Q47 18 95 40T190 40T285 40T380 40T475 40T570 40T665 40T760 40V1000H0z', '#6cc8f7'),
);

/**
 * The question runs alongside the list, so PlayGame is finished half a second after it begins and
 * not when it has been spoken.
 */
const asks = (question: string, mood: 'happy' | 'sly' = 'happy') => [meanwhile(ask('小智', question, mood)), wait(0.5), finish('PlayGame')];
/**
 * Water and duck move by the same distance in the same time, which keeps the duck afloat at the
 * surface.
 */
const rises = (by: number) => [meanwhile(moveBy('水', { y: by }, 0.8)), meanwhile(moveBy('鸭子', { y: by }, 0.8))];
/**
 * The state has to be reached before the verdict is asked for, since it is the one that wins. Both
 * plug answers share these steps.
 */
const pulled = [letTouch(false), reach('插头拔了'), judge()];
/**
 * A good answer earns a bell and leaves the water where it is. Touch goes off first, so a second
 * tap cannot cut into the reply.
 */
const pleased = (line: string) => [letTouch(false), sound('bell'), say('小智', line, 'happy')];
/**
 * The butler is cheerful, the water climbs by 85, and the owner groans. The caller adds the next
 * question, so the same steps serve all of the first four.
 */
const useless = (line: string, groan: string) => [
  letTouch(false),
  say('小智', line, 'happy'),
  sound('splash'),
  rises(85),
  shake('洗衣机', 0.5, 6),
  play('机主', '哭'),
  say('机主', groan, 'scared'),
];

/**
 * The lists bear the names of the answers, so renaming an answer means renaming its list. In the
 * fifth question 再确定 and 客服 go to the verdict without reaching 插头拔了, and that loses. When the plug
 * is pulled the water sinks by 400, more than the 4 * 85 = 340 it can have risen by then, so it
 * ends at least 60 below its starting level. The neighbour starts hidden at x 560 and must be
 * shown before he runs in. The winning road stops at the fourth question; the losing one goes
 * through all five.
 */
export default level15(298, {
  name: '智能管家真智能',
  title: '让智能管家把水关了',
  isNew: true,
  hint: '能试用就别充钱，广告点小叉叉。证明是人，说说人才有的烦恼。最后，谁怕拔插头？',
  answer: ['管家怕的不是水，', '是拔插头！'],
  room: room('bathroom'),
  music: 'playful',
  script: component(Level_15_298, { Options: ref('选项') }),
  things: {
    洗衣机: prop(washingMachine(), { x: -215, y: -160, width: 270 }),
    泡泡: prop(icon('bubbles'), { x: -225, y: 55, width: 170 }),
    机主: person({ look: 'man', wear: 'pyjamas', mood: 'sad' }, { x: 35, y: -120, size: 1.05 }),
    小智: prop(tablet, { x: 265, y: 75, width: 170, voice: 'robot' }),
    邻居: person({ look: 'uncle', wear: 'bathrobe', hat: 'towel' }, { x: 560, y: -120, size: 1.05, hidden: true }),
    鱼: prop(icon('tropical-fish'), { x: 130, y: -130, width: 120, hidden: true }),
    鸭子: prop(icon('duck'), { x: -105, y: -395, width: 110 }),
    水: prop(water, { y: -920, opacity: 185 }),
    ...answers(
      '选项',
      {
        '1': { 试用: '先试用七天！', 充钱: '充！充一百年！', 主人: '我可是你主人！' },
        '2': { 房贷: '我每月还房贷！', 圆周率: '我会背圆周率！', 我是人: '我就是人啊！' },
        '3': { 叉叉: '点右上角小叉叉！', 看完: '行，我看完它！', 下载: '点“立即下载”！' },
        '4': { 插头: '拔插头！', 确定: '确定！确定！', 取消: '取消“取消关水”！' },
        '5': { 拔掉: '把插头拔了！', 再确定: '再确定一次！', 客服: '转人工客服！' },
      },
      { calls: 'ClickButt' },
    ),
  },
  start: [
    sound('splash'),
    say('机主', '洗衣机成喷泉了！快关水！', 'scared'),
    asks('关水，是会员功能哦！'),
  ],
  touches: {
    洗衣机: freely(onTap(sound('splash'), shake('洗衣机', 0.4, 8))),
    机主: freely(onTap(sound('splash'), jumpBy('机主', { x: 0, y: 0, height: 30 }, 0.3))),
    小智: freely(onTap(sound('phone'), shake('小智', 0.4, 5))),
    鸭子: freely(onTap(sound('boing'), jumpBy('鸭子', { x: 0, y: 0, height: 50 }, 0.4))),
  },
  lists: {
    试用: [pleased('试用成功！七天后扣您八百！'), run('问二')],
    充钱: [useless('谢谢老板！放水庆祝！', '别庆祝！！'), run('问二')],
    主人: [useless('主人好！主人请续费！', '我还得给你钱？！'), run('问二')],
    问二: asks('请证明，您不是机器人！'),
    房贷: [pleased('机器人没房贷，是真人！'), run('问三')],
    圆周率: [useless('哇，您是我表哥！', '谁是你表哥！'), run('问三')],
    我是人: [useless('机器人都这么说。', '那人怎么说？！'), run('问三')],
    问三: asks('先看个广告，就一小时！'),
    叉叉: [pleased('哎呀，被您找到了。'), run('问四')],
    看完: [useless('真棒！再送您一条！', '我不要了！'), run('问四')],
    下载: [useless('已下载：《三天学会游泳》！', '…好像用得上。'), run('问四')],
    问四: asks('确定取消关水吗？', 'sly'),
    插头: pulled,
    确定: [useless('好的，不关了！', '这么聪明，插头在哪？'), run('问五')],
    取消: [useless('我也绕晕了…', '这么聪明，插头在哪？'), run('问五')],
    问五: asks('别找插头！再确定一次？', 'sly'),
    拔掉: pulled,
    再确定: [letTouch(false), say('小智', '好的，永远不关了！', 'happy'), judge()],
    客服: [letTouch(false), say('小智', '前面还有九千人排队！', 'happy'), judge()],
  },
  states: { win: ['插头拔了'] },
  won: [
    say('小智', '别…别拔！我有满减券…', 'scared'),
    sound('fall'),
    hide('小智', '泡泡'),
    meanwhile(moveBy('水', { y: -400 }, 0.8)),
    play('机主', '欢呼'),
    say('机主', '早该拔了！', 'happy'),
    show('邻居'),
    play('邻居', '跑'),
    sound('steps'),
    moveTo('邻居', { x: 215, y: -120 }, 0.5),
    play('邻居', '生气'),
    say('邻居', '楼上的！我家下雨了！', 'angry'),
    play('机主', '害羞'),
    say('机主', '对不起！拔掉就好了！', 'scared'),
    play('邻居', '惊讶'),
    wait(0.5),
    play('邻居', '喜欢'),
    say('邻居', '真的？快来！我家马桶也智能！', 'surprised'),
    wait(0.7),
  ],
  lost: [
    tell('三天后…'),
    rises(150),
    popUp('鱼'),
    play('机主', '待机'),
    show('邻居'),
    play('邻居', '跑'),
    moveTo('邻居', { x: 215, y: -120 }, 0.7),
    play('邻居', '惊讶'),
    say('邻居', '你家…开水族馆了？', 'surprised'),
    play('机主', '得意'),
    say('机主', '早知道就拔插头…游两圈？', 'sly'),
    wait(0.4),
  ],
  roads: {
    win: ['试用', '房贷', '叉叉', '插头'].map((name) => tap(name)),
    lose: ['充钱', '我是人', '下载', '确定', '再确定'].map((name) => tap(name)),
  },
});
