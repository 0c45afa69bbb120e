/*
 * Builds level 225, a makeover played as six choices between a left and a right picture, ending in
 * a won or a lost scene. Dressing data and regret lines are each prepared once and then spread
 * into the level, so that the script component, the things on stage and the sounds draw on the
 * same source. The start steps set up the heads and faces, then hand control to the script through
 * 'switchDress'. Each choice leaves a state such as '12', the round followed by the side, and
 * those states decide the ending.
 */
import { Skeleton } from '#engine';
import { Level_15_225 } from '../../src/script/game/Game_15/Level_15_225';
import * as coach from '../art/cast/loveCoach';
import { sofa } from '../art/furniture';
import { room } from '../art/rooms';
import { component, label, node, ref } from '../kit';
import {
  bone, bubble, dressUp, finish, headOnly, hide, letTouch, level15, lines, meanwhile, moveBy, moveTo, onTap, person, play, popUp, prop, regrets, say,
  show, sound, tap, wait,
} from '../kit/level';

/**
 * Six pictures are named here as the left side, one for each round; whatever else coach.chops
 * holds falls into right. A picture added to coach.chops therefore lands on the right side unless
 * it is also named here. 猪蹄 and 发光水晶摆件 are used again below as props in the won scene.
 */
const { 猪蹄, 切片黄瓜, 逗号刘海头, 休闲大背心, 头戴式耳机, 发光水晶摆件, ...right } = coach.chops;
/**
 * The result is used in two places: turns.fields goes into the script component and turns.things
 * onto the stage. Both must come from this one call so that the script's fields fit the things
 * they work on.
 */
const turns = dressUp(
  { bone: '切片黄瓜', offers: { 切片黄瓜, 猪蹄, 逗号刘海头, 休闲大背心, 头戴式耳机, 发光水晶摆件 } },
  { bone: '牛排', offers: right },
  { x: -120, y: -40 },
  { 脸红表情2: { pictures: coach.reactions, x: 275, y: 925, width: 170 } },
  true,
);
/**
 * Shared by the body slots of 假人 and 他, so both wear their bodies in the same layer beneath the
 * head. The const assertion keeps 'hips' and 'head' as literal types instead of plain strings.
 */
const onHips = { on: 'hips', under: 'head' } as const;

/** He makes room for her. */
const arrives = [
  hide('bg1', '选项', '假人'),
  sound('bell'),
  meanwhile(moveBy('他', { x: 45 }, 0.5)),
  play('女神', '走'),
  moveTo('女神', { x: -285, y: -190 }, 0.7),
];

/**
 * Five entries name the state of one wrong choice each: '11' is round one answered left, '22'
 * round two answered right. The wrong sixth choice, '62', has no entry of its own; the last line
 * has no haveSates and speaks of the gift, which is what round six is about.
 */
const regret = regrets({
  speaker: '阿胖',
  voice: 'man',
  lines: [
    { haveSates: ['11'], info: '都怪猪蹄，吃胖了！' },
    { haveSates: ['22'], info: '都怪化妆品，越抹越黑！' },
    { haveSates: ['32'], info: '都怪背头，像卖保险的！' },
    { haveSates: ['41'], info: '都怪大背心，像刚睡醒！' },
    { haveSates: ['52'], info: '都怪金链子，像收债的！' },
    { info: '都怪礼物，她爱水晶球！' },
  ],
});

/**
 * The right answers are 12, 21, 31, 42, 51 and 61, so the win road taps right, left, left, right,
 * left, left, and the lose road is its exact mirror. A change to one answer has to be made in
 * states, roads, regret and hint together. Touch is off during the opening talk, and headOnly runs
 * before the three face bones are switched on. Both endings share arrives, which clears the
 * options and 假人 before 女神 walks in from x -620; in the lost scene she is back there before the
 * regret is told.
 */
export default level15(225, {
  name: '为她改头换面',
  title: '照着女神的偶像，帮他改头换面',
  hint: '照着墙上的偶像来：又瘦又干净，刘海、卫衣、耳机，爱吃牛排、黄瓜，还爱水晶球！',
  answer: ['照着偶像改，一样也别自己想。', '又瘦又干净就对了！'],
  room: room('livingRoom', { furnished: false, wall: '#cfe6dc', seed: 3 }),
  music: 'playful',
  data: { talkInfos: regret.talks },
  script: component(Level_15_225, { ...turns.fields, sitSpine: ref('他', Skeleton), standSpine: ref('假人', Skeleton), optionNum: 6 }),
  sounds: {
    ...regret.sounds,
    ...lines('man', 'sly', '你想吃哪个？', '你想用哪个？', '你想要什么发型？', '你想穿哪个？', '你想戴哪个？', '你想送什么礼物？'),
    ...lines('man', 'happy', '选左边', '选右边'),
  },
  things: {
    偶像海报: prop(coach.poster, { x: -55, y: 415 }, node('字', { y: 118, color: 0xd9303e }, label('我的偶像', { size: 34 }))),
    偶像: person(coach.idol, { inside: '偶像海报', y: 6, size: 0.42 }),
    电锯男胖: prop(coach.scales(false), { x: 122, y: 460, width: 120 }),
    电锯男瘦: prop(coach.scales(true), { x: 122, y: 460, width: 120, hidden: true }),
    假人: person(
      {
        ...coach.dummy,
        slots: {
          男主胖惨白卫衣蜷缩: { ...onHips, pictures: coach.dummyBodies },
          瘦背头: { on: 'head', pictures: coach.dummyHairs },
        },
      },
      { x: -300, y: -90, size: 0.75 },
    ),
    阿胖: person({ look: 'man', build: 'plump', head: 'chubby', hair: 'bowl', colour: '#ff9d4d' }, { x: 215, y: -18, size: 1.1 }),
    猪蹄: prop(猪蹄, { x: 215, y: 26, width: 120, hidden: true }),
    沙发: prop(sofa({ width: 330 }), { x: 205, y: -185 }),
    他: person(
      {
        look: 'man',
        hair: 'bald',
        marks: [],
        animations: { diaji: 'idle', shuohua_shang: 'think', shuohua_xia_s: 'talk-happy', shuohua_xia_p: 'talk' },
        bones: { 好看脸惨白: { on: 'head' }, 胡子拉碴胖: { on: 'head' }, 逗号刘海头胖: { on: 'head' }, 头戴式耳机瘦: { on: 'head' } },
        slots: {
          休闲背心肥宅身惨白: { ...onHips, pictures: coach.bodies },
          胖头惨白: { on: 'head', pictures: coach.heads, over: 'head' },
          好看脸惨白: { on: '好看脸惨白', pictures: coach.faces, shown: false, under: 'mouth' },
          胡子拉碴胖: { on: '胡子拉碴胖', pictures: coach.stubbles, shown: false, under: 'mouth' },
          逗号刘海头胖: { on: '逗号刘海头胖', pictures: coach.hairs, shown: '秃头瘦' },
          头戴式耳机瘦: { on: '头戴式耳机瘦', pictures: coach.extras },
        },
      },
      { x: -120, y: -115, size: 1.12, plays: 'diaji', also: ['diaji', 'shuohua_shang', 'shuohua_xia_s', 'shuohua_xia_p'] },
    ),
    礼物: prop(发光水晶摆件, { x: -122, y: -180, width: 85, hidden: true }),
    ...turns.things,
    沙发后SayNode: bubble('阿胖'),
    电锯人SayNode: bubble('他'),
    女神: person(coach.her, { x: -620, y: -190, size: 1.05 }),
    ...regret.things,
  },
  start: [
    letTouch(false),
    headOnly('他'),
    headOnly('假人'),
    say('他', '女神今晚要来！咋办？', 'scared'),
    // From now on it shows what he puts on his head.
    (['好看脸惨白', '胡子拉碴胖', '逗号刘海头胖'] as const).map((each) => bone('他', each, true)),
    say('阿胖', '照着她偶像打扮，稳了！', 'sly'),
    finish('switchDress'),
  ],
  touches: {
    偶像海报: onTap(say('阿胖', '照着他来，准没错！', 'sly')),
    他: onTap(say('他', '我长得像偶像吗？')),
    阿胖: onTap(say('阿胖', '看墙上的海报呀！', 'happy')),
  },
  states: { win: ['1', '12', '2', '21', '3', '31', '4', '42', '5', '51', '6', '61'], other: ['11', '22', '32', '41', '52', '62'] },
  won: [
    arrives,
    play('女神', '待机'),
    popUp('礼物'),
    say('他', '礼物！送给你！', 'happy'),
    say('女神', '不要。…什么味？真香！', 'surprised'),
    sound('pop'),
    show('猪蹄'),
    play('阿胖', '吃', 0.8),
    say('阿胖', '他不要的猪蹄。', 'happy'),
    play('女神', '走'),
    moveTo('女神', { x: 75, y: -210 }, 0.6),
    play('女神', '喜欢'),
    say('女神', '猪蹄！分我一半！', 'happy'),
    play('女神', '喜欢'),
    play('他', '惊讶'),
    say('他', '那我白饿了？！', 'scared'),
    wait(0.8),
  ],
  lost: [
    arrives,
    play('女神', '惊讶'),
    say('女神', '对不起，走错门了！', 'scared'),
    play('女神', '跑'),
    moveTo('女神', { x: -620, y: -190 }, 0.5),
    regret.told,
    say('阿胖', '兄弟，我尽力了…', 'sad'),
    wait(0.3),
  ],
  roads: {
    win: (['right', 'left', 'left', 'right', 'left', 'left'] as const).map((side) => tap(side)),
    lose: (['left', 'right', 'right', 'left', 'right', 'right'] as const).map((side) => tap(side)),
  },
});
