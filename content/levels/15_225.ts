import { Skeleton } from '#engine';
import { Level_15_225 } from '../../src/script/game/Game_15/Level_15_225';
import * as coach from '../art/cast/loveCoach';
import { sofa } from '../art/furniture';
import { room } from '../art/rooms';
import { component, ref } from '../kit';
import {
  bubble, dressUp, finish, headOnly, hide, letTouch, level15, lines, meanwhile, moveBy, moveTo, person, play, prop, say,
  show, sound, tap, wait,
} from '../kit/level';

const { 猪蹄, 切片黄瓜, 逗号刘海头, 休闲大背心, 头戴式耳机, 发光水晶摆件, ...right } = coach.chops;
const turns = dressUp(
  { bone: '切片黄瓜', offers: { 切片黄瓜, 猪蹄, 逗号刘海头, 休闲大背心, 头戴式耳机, 发光水晶摆件 } },
  { bone: '牛排', offers: right },
  { x: -120, y: -40 },
  { 脸红表情2: { pictures: coach.reactions, x: 275, y: 925, width: 170 } },
);
const onHips = { on: 'hips', under: 'head' } as const;

/** He makes room for her. */
const arrives = [
  hide('bg1', '选项'),
  sound('bell'),
  meanwhile(moveBy('他', { x: 45 }, 0.5)),
  play('女神', '走'),
  moveTo('女神', { x: -285, y: -190 }, 0.7),
];

export default level15(225, {
  name: '为她改头换面',
  title: '女神要来了，帮他改头换面',
  hint: '看手机里女神的脸色！她喜欢：牛排、黄瓜、刘海、卫衣、耳机。礼物嘛，送啥都一样。',
  answer: ['右、左、左、右、左', '礼物随便选'],
  room: room('livingRoom', { furnished: false, wall: '#cfe6dc', seed: 3 }),
  music: 'playful',
  script: component(Level_15_225, { ...turns.fields, sitSpine: ref('他', Skeleton), optionNum: 6 }),
  sounds: {
    ...lines('man', 'sly', '你想吃哪个？', '你想用哪个？', '你想要什么发型？', '你想穿哪个？', '你想戴哪个？', '你想送什么礼物？'),
    ...lines('man', 'happy', '选左边', '选右边'),
  },
  things: {
    电锯男胖: prop(coach.scales(false), { x: 80, y: 450, width: 130 }),
    电锯男瘦: prop(coach.scales(true), { x: 80, y: 450, width: 130, hidden: true }),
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
          好看脸惨白: { on: '好看脸惨白', pictures: coach.faces, under: 'mouth' },
          胡子拉碴胖: { on: '胡子拉碴胖', pictures: coach.stubbles, under: 'mouth' },
          逗号刘海头胖: { on: '逗号刘海头胖', pictures: coach.hairs },
          头戴式耳机瘦: { on: '头戴式耳机瘦', pictures: coach.extras },
        },
      },
      { x: -120, y: -115, size: 1.12, plays: 'diaji', also: ['diaji', 'shuohua_shang', 'shuohua_xia_s', 'shuohua_xia_p'] },
    ),
    ...turns.things,
    沙发后SayNode: bubble('阿胖'),
    电锯人SayNode: bubble('他'),
    女神: person(coach.her, { x: -620, y: -190, size: 1.05 }),
  },
  start: [letTouch(false), headOnly('他'), say('他', '女神今晚要来！咋办？', 'scared'), say('阿胖', '听我的，包你变帅！', 'sly'), finish('switchDress')],
  states: { win: ['1', '12', '2', '21', '3', '31', '4', '42', '5', '51', '6'], other: ['11', '22', '32', '41', '52'] },
  lists: { 不合适: [sound('wrong'), say('阿胖', '她翻白眼了！快换一个！', 'scared')] },
  won: [
    arrives,
    play('女神', '待机'),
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
    say('阿胖', '兄弟，我尽力了…', 'sad'),
    wait(0.3),
  ],
  roads: {
    win: (['right', 'left', 'left', 'right', 'left', 'left'] as const).map((side) => tap(side)),
    lose: (['left', 'left', 'right', 'right', 'left', 'right', 'right'] as const).map((side) => tap(side)),
  },
});
