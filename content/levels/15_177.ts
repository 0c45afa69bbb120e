/*
 * Sets up a level in which five pets have to be disguised as furniture before the tenant opens the
 * door to the landlady. A correct drop adds the pet's state, hides the tray item, advances a
 * shared counter and pops up a costume placed inside that pet. Other listed drops only produce a
 * remark and leave the item in the tray. The door reads the collected states and chooses between
 * winning, a first warning and losing. After a loss, the revived list restores the closed door so
 * that play can go on.
 */
import { Level_15_177 } from '../../src/script/game/Game_15/Level_15_177';
import { door, stool } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { hat } from '../art/wardrobe';
import { component } from '../kit';
import {
  area, countTo, drag, dropped, finish, hide, level15, lose, meanwhile, onTap, person, play, popUp, prop, say, shake, show,
  sound, tap, tapped, wait, win,
} from '../kit/level';

/**
 * The pale strip comes after the body and the trim lines come last, so the trim covers the strip's
 * ends as well. One picture serves as the tray item at width 124 and as the dog's costume at width
 * 190.
 */
const shade = draw(
  200,
  150,
  path('M52 8H148L196 138Q100 152 4 138z', '#ffc35a'),
  path('M52 8H84L54 142Q22 140 4 138z', '#ffd98a'),
  line('M54 12H146M8 132Q100 146 192 132', '#e0893a', 9),
);
/**
 * With the even-odd rule the inner rectangle of each path becomes a hole, so the cat stays visible
 * through the middle. The bright band runs from 8 to 22 inside a darker one from 0 to 30, which
 * leaves a dark edge of 8 units on both sides.
 */
const frame = draw(
  240,
  280,
  `<path fill-rule="evenodd" d="M0 0H240V280H0zM30 30V250H210V30z" fill="#c98a2f"/>`,
  `<path fill-rule="evenodd" d="M8 8H232V272H8zM22 22V258H218V22z" fill="#ffd36b"/>`,
);
/**
 * The hem is a chain of curves whose joints lie 36 or 37 units apart, from x = 290 back to 0.
 * Spots alternate between y = 60 and y = 120. The top band is drawn last to cover the cloth's raw
 * upper edge.
 */
const cloth = draw(
  290,
  190,
  path('M14 10H276L290 170Q272 190 254 172Q236 190 218 172Q200 190 182 172Q164 190 145 172Q127 190 109 172Q91 190 73 172Q55 190 37 172Q18 190 0 170z', '#f28a7a'),
  [40, 110, 180, 250].map((x, i) => disc(x, 60 + (i % 2) * 60, 14, '#ffd9cf')),
  box(10, 4, 270, 18, 9, '#ffb3a6'),
);
/**
 * The brackets start at y = 16, four units above the board's lower edge, so no gap shows where
 * they meet.
 */
const plank = draw(230, 34, box(0, 0, 230, 20, 8, '#c98653'), box(30, 16, 16, 18, 4, '#8a5a34'), box(184, 16, 16, 18, 4, '#8a5a34'));
/**
 * The tulip goes in first, so the vase body hides the lower stem and the flower seems to stand in
 * it. At x = 6 with width 88 it is centred in the 100-unit picture. It has no tray item of its
 * own: the tablecloth drop pops it up.
 */
const vase = draw(100, 160, place(icon('tulip'), 6, 0, { width: 88 }), path('M30 78H70L64 96Q88 120 70 158H30Q12 120 36 96z', '#7fb6e8'), line('M30 80H70', '#4f8fc9', 7));
/**
 * The handle is drawn before the body, which covers its lower ends. The bag stays hidden until the
 * won list shows it and pops the dog up beside it.
 */
const handbag = draw(160, 110, line('M44 36Q80 -26 116 36', '#8a2f4f', 9), path('M8 30H152L160 104Q80 116 0 104z', '#d94f7c'), box(8, 26, 144, 14, 7, '#f08aa8'), disc(80, 62, 11, '#ffd35c'));
/**
 * Both hands start at the centre, 50 50, so the dial reads properly at either size: 100 wide in
 * the tray and 78 on the rooster.
 */
const dial = draw(100, 100, disc(50, 50, 50, '#b8433c'), disc(50, 50, 40, '#fffaf0'), line('M50 50V22M50 50L70 60', '#3b3559', 7));

/** When the last one is hidden, she knocks again. */
const hidden = countTo(5, '大门', '催门');

/**
 * The door tests all five pet states first, then 急了, then nothing. Tapping it twice at the start
 * therefore warns once and then loses, as the lose road does; with every pet hidden, an earlier
 * warning does no harm. The rooster's state is 鸡, although the thing is called 公鸡, so conditions
 * must use the shorter name. Counter and states are separate: the fifth hiding triggers the
 * reminder, but only the states open the door to a win. The won list removes every costume before
 * the pets cheer.
 */
export default level15(177, {
  name: '房东来查宠物',
  title: '把宠物都变成家具',
  hint: '看看谁像什么：谁会报时？谁站着像灯？谁宽得像张桌子？全藏好了，再去开门！',
  answer: ['公鸡会报时，猪宽得像桌子；', '露出一只，房东就认出来了'],
  room: room('livingRoom', { furnished: false, seed: 2, wall: '#d6ecd2', accent: '#7cc7a2' }),
  music: 'tense',
  script: component(Level_15_177),
  sounds: { 急促敲门声: { kind: 'tone', name: 'knock', seconds: 1.6 } },
  things: {
    大门: prop(door({ width: 200, colour: '#7fa8c9' }), { x: -255, y: 60, stays: true }),
    开着的门: prop(door({ width: 200, colour: '#7fa8c9', open: true }), { x: -255, y: 60, hidden: true }),
    房东: person({ look: 'richLady' }, { x: -250, y: 10, size: 0.88, hidden: true }),
    包里的狗: person('dog', { x: -150, y: -70, size: 0.5, hidden: true }),
    包: prop(handbag, { x: -150, y: -128, width: 130, hidden: true }),
    搁板: prop(plank, { x: -25, y: 52 }),
    猫: person('cat', { x: -25, y: 130, size: 0.95 }),
    猫像: prop(frame, { x: -25, y: 150, hidden: true }),
    熊: person('bear', { x: 205, y: -60, size: 0.9 }),
    熊帽: prop(hat('top', '#3b3559'), { inside: '熊', x: 30, y: 30, width: 250, hidden: true }),
    熊伞: prop(icon('umbrella'), { inside: '熊', x: 72, y: -70, width: 130, hidden: true }),
    狗: person('dog', { x: 30, y: -245, size: 0.95 }),
    狗灯罩: prop(shade, { inside: '狗', x: 35, y: 78, width: 190, hidden: true }),
    鸡凳: prop(stool({ width: 110 }), { x: -95, y: -330 }),
    鸡冠: area({ x: -95, y: -205, width: 40, height: 90 }),
    公鸡: person('rooster', { x: -95, y: -205, size: 0.9 }),
    鸡钟: prop(dial, { inside: '公鸡', x: -8, y: -18, width: 78, hidden: true }),
    猪: person('pig', { x: 235, y: -370, size: 1 }),
    猪桌布: prop(cloth, { inside: '猪', x: -10, y: -6, width: 230, hidden: true }),
    花瓶: prop(vase, { inside: '猪', x: -30, y: 128, width: 80, hidden: true }),
    租客: person({ look: 'student', wear: 'hoodie' }, { x: -265, y: -320, size: 0.9 }),
    钟面: prop(dial, { x: -300, y: -560, width: 100 }),
    画框: prop(frame, { x: -150, y: -555, width: 100 }),
    灯罩: prop(shade, { x: 0, y: -560, width: 124 }),
    礼帽: prop(icon('top-hat'), { x: 150, y: -560, width: 110 }),
    桌布: prop(cloth, { x: 300, y: -560, width: 130 }),
  },
  start: [finish('kaishijishi'), say('租客', '谁呀？…房东！', 'scared'), play('租客', '发抖'), say('租客', '合同写着：不许养宠物！', 'scared')],
  touches: {
    猫: onTap(say('猫', '喵？', 'calm')),
    狗: onTap(say('狗', '汪！', 'happy')),
    猪: onTap(say('猪', '哼哼。', 'calm')),
    公鸡: onTap(say('公鸡', '喔喔？', 'surprised')),
    熊: onTap(say('熊', '我就是来借住的。')),
  },
  items: {
    租客: [
      tapped({ if: ['狗', '猫', '鸡', '猪', '熊'] }, say('租客', '哪有宠物？开门去！', 'sly')),
      tapped({}, say('租客', '全变成家具，再开门！', 'scared')),
    ],
    灯罩: [
      // The dog is so near that it would get what is meant for him.
      dropped('鸡冠', {}, say('公鸡', '天黑了？那我睡了。', 'sly')),
      dropped('狗', { adds: ['狗'] }, hide('灯罩'), hidden, popUp('狗灯罩'), say('租客', '落地灯，会摇尾巴。', 'sly')),
      dropped('熊', {}, say('熊', '我又不是灯！', 'angry')),
    ],
    画框: [
      dropped('猫', { adds: ['猫'] }, hide('画框'), hidden, popUp('猫像'), say('租客', '名画：《嫌弃》。', 'sly')),
      dropped('猪', {}, say('猪', '太窄，哼。', 'sad')),
    ],
    钟面: [
      dropped('公鸡', { adds: ['鸡'] }, hide('钟面'), hidden, popUp('鸡钟'), say('租客', '闹钟，原声的！', 'happy')),
      dropped('猫', {}, say('猫', '喵？（我从不准时）', 'sly')),
      dropped('狗', {}, say('租客', '它又不会打鸣！')),
    ],
    桌布: [
      dropped('猪', { adds: ['猪'] }, hide('桌布'), hidden, popUp('猪桌布'), popUp('花瓶'), say('猪', '别放热汤。')),
      dropped('熊', {}, say('熊', '太短，遮不住我的美。', 'sly')),
      dropped('狗', {}, say('租客', '这桌子太小，还会跑！')),
    ],
    礼帽: [
      dropped('熊', { adds: ['熊'] }, hide('礼帽'), hidden, popUp('熊帽'), popUp('熊伞'), say('熊', '衣帽架，月租三百。', 'sly')),
      dropped('狗', {}, say('狗', '汪？', 'surprised')),
    ],
    大门: [
      tapped({ if: ['狗', '猫', '鸡', '猪', '熊'] }, win()),
      tapped({ if: ['急了'] }, lose()),
      tapped({ adds: ['急了'] }, finish('kaishijishi'), shake('大门', 0.5, 3), say('租客', '先藏宠物！别开门！', 'scared')),
    ],
  },
  states: { other: ['狗', '猫', '鸡', '猪', '熊', '急了'] },
  lists: { 催门: [wait(1.8), finish('kaishijishi'), shake('大门', 0.6, 3), say('租客', '藏好啦！去开门吧！', 'happy')] },
  won: [
    sound('door'),
    hide('大门'),
    show('开着的门', '房东'),
    play('租客', '得意'),
    say('房东', '没养宠物吧？', 'angry'),
    say('租客', '没有！全是家具！', 'happy'),
    play('房东', '难过'),
    say('房东', '唉，真没养啊…', 'sad'),
    show('包'),
    popUp('包里的狗'),
    sound('boing'),
    play('租客', '惊讶'),
    wait(0.5),
    say('房东', '我还想寄养一只呢。', 'sad'),
    hide('狗灯罩', '猫像', '鸡钟', '猪桌布', '花瓶', '熊帽', '熊伞'),
    sound('cheer'),
    meanwhile(play('狗', '欢呼'), play('猫', '欢呼'), play('公鸡', '欢呼'), play('猪', '欢呼'), play('熊', '欢呼')),
    wait(1.4),
  ],
  lost: [
    sound('door'),
    hide('大门'),
    show('开着的门', '房东'),
    play('房东', '惊讶'),
    say('房东', '这是我家还是动物园？', 'angry'),
    play('租客', '哭'),
    say('熊', '别看我，我是亲戚。', 'sly'),
    wait(0.4),
  ],
  revived: [hide('开着的门', '房东'), show('大门'), play('租客', '待机'), say('租客', '她忘带眼镜，回去拿了！', 'happy')],
  roads: {
    win: [
      drag('钟面', '公鸡'),
      drag('画框', '猫'),
      drag('灯罩', '狗'),
      drag('礼帽', '熊'),
      drag('桌布', '猪'),
      tap('大门'),
    ],
    lose: [tap('大门', 2)],
  },
});
