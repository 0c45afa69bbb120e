/*
 * Makes a level of a family photo: three people must be brought to look up before grandpa's camera
 * is tapped. The right prop on each sets a state with that person's name, and 照相机 wins once all
 * three are set. A hasty tap and the firecracker draw a warning first and lose when repeated, and
 * the chilli has a warning state of its own. `regret` adds its talks, sounds and things to the
 * level, and its `told` runs between the flash and a hasty loss.
 */
import { Level_15_241 } from '../../src/script/game/Game_15/Level_15_241';
import { sofa } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { shelf } from '../art/mealtime';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, faint, inside, line, oval, path } from '../art/shapes';
import { onFace, whole } from '../art/wardrobe';
import { component } from '../kit';
import {
  area, drag, dropped, fadeTo, finish, hide, level15, lose, meanwhile, moveHome, onTap, part, person, play, popUp, prop, regrets,
  riskyEach, say, shake, show, sound, tap, tapped, wait, WARNED, wear, win,
} from '../kit/level';

/**
 * Can be small because it is one flat colour: 闪光 stretches it tenfold to 750 by 1250.
 */
const white = draw(75, 125, box(0, 0, 75, 125, 0, '#ffffff'));
/**
 * Puts an icon into the row at y 490. 收纳袋 has to repeat that height, because its picture is drawn
 * below and has no icon name.
 */
const shown = (name: IconName, x: number, width = 100) => prop(icon(name), { x, y: 490, width });

/** The family's picture, taken by grandpa: his thumb lies on the lens. */
const thumb = inside(
  box(26, 26, 408, 380, 6, '#fff'),
  box(26, 26, 408, 380, 6, '#f3d9b8'),
  place(whole({ look: 'dad' }), -100, -110, { width: 330 }),
  place(whole({ look: 'granny' }), 230, -110, { width: 330 }),
  path('M90 430Q70 120 230 84Q400 110 372 430z', '#e8a583'),
  path('M106 430Q90 136 230 98Q384 126 356 430z', '#f7c3a4'),
  path('M150 300Q146 146 230 122Q318 146 312 300Q230 330 150 300z', '#ffe6d8'),
  faint(0.6, path('M168 282Q166 166 214 142Q190 200 196 292z', '#ffffff')),
);
/**
 * The picture field is 408 wide with 26 on each side, 460 in all, and ends at 406, which leaves a
 * broad white border below it.
 */
const photo = draw(460, 500, box(0, 8, 460, 492, 14, '#c9bfd3'), box(0, 0, 460, 492, 14, '#fffdf8'), thumb);
/** The camera in grandpa's hands, as he sees it: one thumb is where it should not be. */
const held = draw(
  420,
  220,
  path('M0 220L70 96L124 130L96 220zM420 220L350 96L296 130L324 220z', '#7a8a5a'),
  box(150, 4, 60, 24, 8, '#f8394b'),
  box(90, 18, 240, 160, 22, '#2d2740'),
  box(114, 40, 192, 116, 10, '#bfe6fb'),
  line('M134 76V58H154M286 76V58H266M134 122V140H154M286 122V140H266', '#ffffff', 5),
  path('M56 118Q62 76 96 78Q122 84 116 112Q112 156 84 166Q60 160 56 118zM364 118Q358 76 324 78Q290 70 262 88Q250 108 278 116Q300 120 308 140Q320 166 340 164Q360 156 364 118z', '#f7c3a4'),
  path('M262 92Q254 106 276 110Q284 100 280 88Q270 86 262 92z', '#ffe6d8'),
);
/**
 * Sits on the head of 奶奶 from the start with `shown: false`; the firecracker turns it on and
 * `revived` turns it off.
 */
const soot = onFace(faint(0.6, oval(-54, 30, 22, 15, '#2b2230'), oval(56, 28, 24, 17, '#2b2230'), oval(18, -46, 28, 10, '#2b2230'), oval(0, 22, 13, 9, '#2b2230')));
const phonePouch = draw(
  130,
  130,
  box(6, 30, 118, 98, 18, '#5a77c9'),
  box(6, 24, 118, 92, 18, '#7f9cf0'),
  place(icon('no-mobile-phones'), 30, 32, { width: 72 }),
);

/**
 * These names are persons and states at once. The state 爸爸 still holds when the figure 爸爸 is
 * hidden and 不看手机的爸爸 stands in the same place. The camera's winning rule asks for the whole list,
 * so a name added here also needs a drop that sets it.
 */
const all = ['宝宝', '奶奶', '爸爸'] as const;
/**
 * The lines go by the names in `all`, so someone added there needs a complaint here as well.
 */
const regret = regrets({
  speaker: '妈妈',
  voice: 'woman',
  mood: 'angry',
  lines: [
    ['宝宝', '宝宝还哭着呢！'],
    ['奶奶', '奶奶还睡着呢！'],
    ['爸爸', '爸爸还看手机呢！'],
  ],
});

/** Somebody was not looking yet when grandpa wanted to press. */
const HASTY = '手快';
/**
 * Kept apart from WARNED, which the firecracker uses, so that a warning about one does not make
 * the first try with the other fatal.
 */
const HOT = '劝过辣椒';
/**
 * Shared by the winning tap and the hasty one. The sheet starts hidden at opacity 0, so `show` has
 * to come before the quick fade to 255; after the slower fade back it is hidden again and no
 * longer lies over the whole scene.
 */
const shutter = [
  finish('kuaimen'),
  show('闪光'),
  fadeTo('闪光', 255, 0.1),
  fadeTo('闪光', 0, 0.4),
  hide('闪光'),
] as const;

/**
 * The camera's rules depend on their order: all three ready wins, a tap with HASTY set loses, and
 * what remains sets HASTY and only shakes the camera. The firecracker does the same with WARNED,
 * but its rules for 奶奶 hold only while she sleeps, through `unless`. The win road's three drags do
 * not depend on each other. The lose road collects the warnings of camera and firecracker, which
 * end nothing, and then drops the chilli twice.
 */
export default level15(241, {
  name: '全家福',
  title: '让全家人都看镜头',
  hint: '宝宝要奶瓶，奶奶听见麻将声就醒，爸爸的手机得没收。都看镜头了，再点爷爷手里的相机！',
  answer: ['哭的、睡的、看手机的，', '都叫回来了，才好按快门。'],
  room: room('livingRoom', { furnished: false, seed: 3 }),
  music: 'playful',
  script: component(Level_15_241),
  data: { talkInfos: regret.talks },
  sounds: regret.sounds,
  things: {
    沙发: prop(sofa({ width: 640, colour: '#7bbf8f' }), { y: -135 }),
    爸爸: person({ look: 'dad', holds: { right: 'mobile-phone' } }, { x: -210, y: -100, plays: '思考' }),
    不看手机的爸爸: person('dad', { x: -210, y: -100, hidden: true }),
    奶奶: person({ look: 'granny', slots: { 黑脸: { on: 'head', picture: soot, shown: false } } }, { x: 205, y: -110, plays: '睡觉' }),
    妈妈: person('mum', { x: 0, y: -100 }),
    宝宝: person({ look: 'toddler', slots: { 喝奶: { on: 'handRight', picture: icon('baby-bottle'), shown: false, y: 24, width: 110, upright: true } } }, { x: 0, y: -290, plays: '哭' }),
    架子: prop(shelf(720), { y: 420 }),
    奶瓶: shown('baby-bottle', -290, 90),
    辣椒: shown('hot-pepper', -145),
    麻将: shown('mahjong-red-dragon', 0, 84),
    收纳袋: prop(phonePouch, { x: 145, y: 490, width: 110 }),
    雷管: shown('firecracker', 290),
    砰: prop(icon('collision'), { x: 205, y: -10, width: 300, hidden: true }),
    照相机: prop(held, { y: -535, voice: 'grandpa' }),
    取景框: area({ x: 0, y: -60, width: 10, height: 10 }),
    闪光: prop(white, { width: 750, height: 1250, opacity: 0, hidden: true }),
    照片: prop(photo, { x: 0, y: 446, width: 320, hidden: true, topic: true }),
    ...regret.things,
  },
  start: [say('妈妈', '难得团圆，爷爷给拍一张！', 'happy')],
  touches: {
    爸爸: onTap(say('爸爸', '等我打完这局…')),
    妈妈: onTap(say('妈妈', '我早就准备好啦！', 'happy')),
  },
  items: {
    奶奶: [tapped({ if: ['奶奶'] }, say('奶奶', '快拍！那边三缺一！', 'happy')), tapped({}, say('奶奶', '呼…三缺一…'))],
    宝宝: [tapped({ if: ['宝宝'] }, say('宝宝', '嗝～', 'happy')), tapped({}, say('宝宝', '哇——饿！', 'sad'))],
    照相机: [
      tapped({ if: all }, ...shutter, win()),
      tapped({ if: [HASTY] }, ...shutter, regret.told, lose()),
      tapped({ adds: [HASTY] }, shake('照相机', 0.3, 5), say('妈妈', '等等！还有人没看镜头！', 'scared')),
    ],
    奶瓶: dropped('宝宝', { adds: ['宝宝'] }, hide('奶瓶'), sound('bubbles'), wear('宝宝', '喝奶', '喝奶'), play('宝宝', '开心'), say('宝宝', '咕嘟咕嘟！', 'happy')),
    麻将: [
      dropped('奶奶', { adds: ['奶奶'] }, hide('麻将'), sound('knock'), play('奶奶', '待机'), say('奶奶', '碰！…啊，拍照呢？', 'surprised')),
      dropped('爸爸', {}, say('爸爸', '我打的是手机上那局…')),
      dropped('宝宝', {}, say('妈妈', '别！他什么都往嘴里塞！', 'scared')),
    ],
    收纳袋: dropped(
      '爸爸',
      { adds: ['爸爸'] },
      hide('收纳袋'),
      sound('whoosh'),
      hide('爸爸'),
      show('不看手机的爸爸'),
      say('不看手机的爸爸', '原来我家客厅长这样！', 'surprised'),
    ),
    辣椒: [
      ...riskyEach(HOT, '辣椒', '宝宝', ['妈妈', '宝宝哪能吃辣椒！'], finish('lastNode', '辣椒'), hide('辣椒'), sound('sizzle'), say('宝宝', '哇啊啊啊——！', 'scared'), lose()),
      dropped('奶奶', { unless: ['奶奶'] }, say('奶奶', '呼…这火锅…真香…')),
    ],
    雷管: [
      dropped('奶奶', { if: [WARNED], unless: ['奶奶'] }, finish('lastNode', '雷管'), hide('雷管'), sound('crash'), popUp('砰', 0.1), wear('奶奶', '黑脸', '黑脸'), play('奶奶', '惊讶', 0.5), hide('砰'), say('奶奶', '过年啦？！', 'surprised'), play('奶奶', '睡觉'), lose()),
      dropped('奶奶', { unless: ['奶奶'], adds: [WARNED] }, moveHome('雷管'), say('妈妈', '别拿炮仗叫奶奶！', 'scared')),
      dropped('爸爸', {}, shake('爸爸', 0.4), say('爸爸', '等我打完这局…'), meanwhile(moveHome('雷管'))),
      dropped('宝宝', {}, moveHome('雷管'), say('妈妈', '拿走！那不是奶嘴！', 'scared')),
    ],
  },
  states: { other: [...all, WARNED, HASTY, HOT] },
  won: [
    wait(0.3),
    popUp('照片', 0.4),
    play('妈妈', '惊讶'),
    say('妈妈', '爷爷！全是你的大拇指！', 'surprised'),
    meanwhile(play('奶奶', '大笑'), play('宝宝', '大笑')),
    play('不看手机的爸爸', '大笑'),
    wait(1.2),
  ],
  lost: [say('妈妈', '还拍不拍了？重来！', 'angry')],
  revived: [part('奶奶', '黑脸', false), play('妈妈', '待机'), say('妈妈', '最后一次，都给我笑！', 'sly')],
  roads: {
    win: [drag('奶瓶', '宝宝'), drag('麻将', '奶奶'), drag('收纳袋', '爸爸'), tap('照相机')],
    lose: [tap('照相机'), drag('雷管', '奶奶'), drag('辣椒', '宝宝'), drag('辣椒', '宝宝')],
  },
});
