/*
 * Someone is to fall asleep under a singing neighbour, and tapping the bed is what puts the
 * preparations to the test. Headphones, fish, alarm clock, two strips of tape, phone and lamp
 * reach the states 1 to 7, in whatever order the player likes. The bed then compares those states
 * with its rules from the top and either hands over to the script's WinOrOver or makes the sleeper
 * complain. The three lists are defeats kept under names, and each of them ends in lose. Winning
 * plays the flood instead.
 */
import { Skeleton } from '#engine';
import { Level_15_258 } from '../../src/script/game/Game_15/Level_15_258';
import { openHouse } from '../art/flats';
import { bed, floorLamp, window } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { box, disc, faint, line, path, turn } from '../art/shapes';
import { component, ref } from '../kit';
import {
  area, bubble, drag, dropped, finish, handOver, hide, level15, lines, lose, meanwhile, moveBy, moveHome, moveTo, onTap,
  onTouch, person, play, popUp, prop, reach, say, scaleTo, shake, show, sound, tap, tapped, tell, wait, wear,
} from '../kit/level';

/**
 * These rectangles count from the top left corner, while the things below count from the centre
 * with y going up. On a screen of 750 by 1250 the lower room's middle is (375, 860), which is (0,
 * -235) for a thing, and that is where 夜 lies. The 40 between 600 and 640 is the floor that
 * separates the two homes.
 */
const house = openHouse(
  [
    { x: 30, y: 250, width: 690, height: 350, wall: '#f3c1c6' },
    { x: 30, y: 640, width: 690, height: 440, wall: '#b9cdea' },
  ],
  'night',
);
/**
 * The loose end is drawn first so that the roll covers where it starts. The pale disc in the
 * middle stands for the opening.
 */
const roll = draw(
  130,
  130,
  path('M66 116H128V96H66z', '#c9a45f'),
  disc(65, 65, 60, '#b98d48'),
  disc(65, 65, 52, '#e0bb77'),
  disc(65, 65, 30, '#8a6a3a'),
  disc(65, 65, 25, '#f4ead8'),
);
/**
 * The darker shape lies inside the lighter one, which leaves a rim of broken plaster. 墙胶 at 170 by
 * 150 is larger than this 130 by 120, so the hole disappears beneath it.
 */
const hole = draw(130, 120, path('M14 58L34 18L62 26L92 8L106 40L124 66L98 84L88 112L56 98L26 106L30 78z', '#6d7d9e'), path('M28 60L42 30L64 38L88 24L98 48L110 66L90 78L80 100L56 86L36 92L42 74z', '#33405f'));
/**
 * Two strips cross in the middle, turned 24 degrees either way. They are as long as the picture is
 * wide, and turning makes them need height: at a width of 190 the cross is about 114 high, at 170
 * about 106. The height passed in has to leave room for that, as 190 and 150 do.
 */
const tape = (width: number, height: number) =>
  draw(
    width,
    height,
    [-24, 24].map((angle) => turn(angle, width / 2, height / 2, box(0, height / 2 - 20, width, 40, 3, '#e0bb77'), box(0, height / 2 - 20, width, 7, 3, '#f0d49c'))),
  );
/**
 * One picture serves both window and wall. A note marks a place where the singing still gets in,
 * and taped hides the note of the place it closes.
 */
const note = icon('musical-note', { recolour: { '#402a32': '#ffd84a' } });
/**
 * It has the size of the lower room, 690 by 440, and must change along with it. It follows the
 * room's contents in things so that it darkens them, while tape, headphones and fish come after it
 * and stay bright.
 */
const night = draw(690, 440, faint(0.5, box(0, 0, 690, 440, 8, '#1d2350')));
/**
 * The surface line repeats the upper edge of the filled path, so the two curves have to be edited
 * together. Anchored at its bottom and scaled to 0 in height, the water rises from y -455, the
 * floor of the room, to -455 + 290 = -165.
 */
const water = draw(690, 290, faint(0.72, path('M0 20Q42 -6 84 20T169 20T253 20T338 20T422 20T507 20T591 20T690 20V290H0z', '#3f9fe8')), line('M0 20Q42 -6 84 20T169 20T253 20T338 20T422 20T507 20T591 20T690 20', '#d8f1ff', 7));

/** Tearing tape is loud: only while she sings nobody hears it. */
const taped = <const P extends '窗' | '墙'>(place: P, nth: '4' | '5') =>
  dropped<typeof place, '4' | '5' | '墙胶水' | '窗胶水', '胶带' | `${P}胶` | `${P}音符`>(
    place,
    { adds: [nth, `${place}胶水`] },
    finish('lastNode', '胶带'),
    sound('cut'),
    meanwhile(moveBy('胶带', { x: 90 }, 0.5)),
    wait(0.2),
    finish('唱戏停否'),
    hide(`${place}音符` as `${P}音符`),
    popUp(`${place}胶` as `${P}胶`),
    moveHome('胶带'),
  );

/**
 * The order of the bed's rules decides the outcome. The complete set comes first, so a player who
 * was warned earlier can still finish properly. Next comes 硬睡 with the light off, then the warning
 * that adds 硬睡, and last the answer for a lamp still lit. In the lose road the lamp gives '7', the
 * first tap on the bed warns, and the second matches the rule above it. Taping adds two states at
 * once, a number and the glue of its place, and the complete set asks for both. A drop elsewhere
 * sends the roll home, because it is needed twice.
 */
export default level15(258, {
  name: '楼上又开嗓',
  title: '趁楼上唱戏，帮她安静睡觉',
  hint: '戴耳机、喂猫、关闹钟、关手机、关灯，胶带封窗和墙洞，再点床。楼上一停就别出声！',
  answer: ['一点声、一点光，她都睡不着；', '楼上唱得响，才盖得住动静'],
  room: house,
  data: { downTimeNum: 150 },
  script: component(Level_15_258, { nv: ref('nv', Skeleton) }),
  sounds: { 唱戏bgm: { kind: 'music', mood: 'elegant' }, ...lines('woman', 'sad', '又唱！明天还要上班呢…') },
  things: {
    楼上: area({ x: -250, y: 205, width: 10, height: 10 }),
    huadan: person(
      { look: 'consort', hat: 'phoenix', marks: ['rosy'], animations: { zou: 'aria' } },
      { inside: '楼上', x: 120, size: 0.66, also: ['zou'] },
    ),
    // She answers without missing a beat.
    戏腔: area({ inside: 'huadan', y: 30, width: 90, height: 220, voice: 'woman' }),
    窗: prop(window({ width: 190, height: 220, sky: 'night' }), { x: -235, y: -132 }),
    窗音符: prop(note, { x: -285, y: -95, width: 70 }),
    窗胶: prop(tape(190, 190), { x: -240, y: -130, hidden: true }),
    墙: prop(hole, { x: -30, y: -130 }),
    墙音符: prop(note, { x: -24, y: -125, width: 66 }),
    墙胶: prop(tape(170, 150), { x: -30, y: -130, hidden: true }),
    灯: prop(floorLamp({ width: 110, lit: true }), { x: 300, y: -262 }),
    水滴: prop(icon('sweat-droplets'), { x: 90, y: -110, width: 64 }),
    床: prop(bed({ width: 370, colour: '#8f7fe0' }), { x: 70, y: -325, stays: true }),
    闹钟: prop(icon('alarm-clock'), { x: -62, y: -262, width: 66 }),
    手机: prop(icon('mobile-phone'), { x: 150, y: -322, width: 64, angle: -20 }),
    nv: person(
      { look: 'woman', wear: 'pyjamas', animations: { daiji_sh: 'talk-sad', dou: 'shiver' }, slots: { 耳机: { on: 'head', picture: icon('headphone'), width: 196, y: 86, shown: false } } },
      { x: -205, y: -275, size: 0.68, also: ['daiji_sh', 'dou'] },
    ),
    猫: person('cat', { x: -290, y: -378, size: 0.6, plays: '说话' }),
    夜: prop(night, { y: -235, hidden: true }),
    水: prop(water, { y: -455, anchorY: 0, scaleY: 0, hidden: true }),
    胶带: prop(roll, { x: -215, y: -545, width: 116 }),
    耳机: prop(icon('headphone'), { x: 0, y: -545, width: 120 }),
    鱼: prop(icon('fish'), { x: 215, y: -545, width: 120 }),
    nvSayNode: bubble('nv'),
  },
  start: [handOver(finish('Start说话'))],
  touches: {
    huadan: onTap(say('戏腔', '你家——水——呀——', 'sad'), say('nv', '唱的啥？听不懂！', 'angry')),
    水滴: onTap(sound('drop'), say('nv', '滴水？明天再说…')),
    猫: onTap(say('猫', '喵——呀——咿——', 'happy'), say('nv', '你怎么也唱上了！', 'surprised')),
    灯: onTouch(sound('click'), show('夜'), reach('7')),
    nv: onTap(say('nv', '她唱着，我才敢出声。', 'sly')),
  },
  items: {
    胶带: [
      taped('窗', '4'),
      taped('墙', '5'),
      dropped('水滴', {}, moveHome('胶带'), say('nv', '滴水？明天再说…')),
      dropped('huadan', {}, moveHome('胶带'), say('戏腔', '封我嘴？没——门——', 'angry')),
    ],
    nv: dropped('床', {}, moveHome('nv', 0.2), say('nv', '我自己躺，点床就行！')),
    耳机: dropped('nv', { adds: ['1'] }, hide('耳机'), sound('pop'), wear('nv', '耳机', '耳机'), say('nv', '轻了一点点…')),
    鱼: dropped('猫', { adds: ['2'] }, hide('鱼'), sound('pop'), play('猫', '睡觉'), say('猫', '嗝——', 'happy')),
    闹钟: tapped({ adds: ['3'] }, sound('click'), hide('闹钟'), say('nv', '闹钟，睡被窝里去！')),
    手机: tapped({ adds: ['6'] }, sound('click'), hide('手机'), say('nv', '手机，关！')),
    床: [
      tapped({ if: ['1', '2', '3', '4', '5', '墙胶水', '窗胶水', '6', '7'] }, handOver(finish('WinOrOver'))),
      tapped({ if: ['7', '硬睡'] }, handOver(finish('WinOrOver'))),
      tapped({ if: ['7'], adds: ['硬睡'] }, shake('床', 0.3, 3), say('nv', '还有声音，硬睡会疯的！', 'sad')),
      tapped({}, say('nv', '灯还亮着，睡不着！')),
    ],
  },
  lists: {
    overGameAni1: [
      play('huadan', '思考', 0.6),
      say('huadan', '我一停，楼下就有动静？知音！', 'surprised'),
      say('huadan', '那我再加唱三小时！', 'happy'),
      lose(),
    ],
    overGameAni2: [moveTo('nv', { x: 60, y: -190 }, 0.2), play('nv', '躺着睡觉', 0.8), sound('phone'), show('手机'), say('nv', '喂？…我不贷款！', 'angry'), lose()],
    overGameAni3: [moveTo('nv', { x: 60, y: -190 }, 0.2), play('nv', '躺着睡觉', 0.8), sound('gong'), say('huadan', '咿——呀——！', 'happy'), lose()],
  },
  states: { other: ['1', '2', '3', '4', '5', '6', '7', '墙胶水', '窗胶水', '硬睡'] },
  won: [
    play('huadan', '待机'),
    moveTo('nv', { x: 60, y: -190 }, 0.3),
    play('nv', '躺着睡觉'),
    tell('世界终于安静了…'),
    play('nv', '躺着睡觉'),
    hide('夜'),
    show('水'),
    sound('splash'),
    play('猫', '跑'),
    meanwhile(scaleTo('水', { x: 1, y: 1 }, 1.6), moveBy('nv', { y: 115 }, 1.6), moveBy('床', { y: 100 }, 1.6), moveBy('猫', { y: 215 }, 1.6)),
    wait(1),
    play('huadan', '生气'),
    say('huadan', '我唱了一晚上——', 'angry'),
    say('huadan', '你家水管爆啦——！', 'angry'),
    play('nv', '惊讶'),
    meanwhile(moveBy('nv', { y: -45 }, 0.2)),
    say('nv', '您倒是说人话呀！', 'scared'),
    wait(0.5),
  ],
  lost: [meanwhile(play('nv', '哭')), say('nv', '又是一夜没睡…', 'sad')],
  revived: [moveHome('nv', 0.2), moveHome('胶带', 0.1), play('nv', '待机'), say('nv', '我就不信了！', 'angry')],
  roads: {
    win: [
      tap('灯'),
      drag('耳机', 'nv'),
      drag('鱼', '猫'),
      drag('胶带', '窗'),
      drag('胶带', '墙'),
      tap('闹钟'),
      tap('手机'),
      tap('床'),
    ],
    lose: [tap('灯'), tap('床'), tap('床')],
  },
});
