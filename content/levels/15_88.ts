/*
 * Builds a night-time puzzle in which a man can't sleep for a mosquito, and the player wins by
 * feeding it tomato juice. The state 灯 splits the level in two: in the dark there is just the
 * buzzing note to aim at, and tapping the lamp swaps it for the mosquito itself. The four things
 * that can be dragged share inTheDark as their first entry, which sends them home while the light
 * is off. Swatting with the sandal is the way to lose.
 */
import { Level_15_88 } from '../../src/script/game/Game_15/Level_15_88';
import { bed, floorLamp } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, glow, line, path } from '../art/shapes';
import { component } from '../kit';
import {
  area, drag, dropped, fadeTo, hide, jumpBy, level15, lose, meanwhile, moveBy, moveHome, moveTo, onKnocks, onQuickTaps, onTap,
  person, play, popUp, prop, reach, say, scaleTo, shake, show, sound, tap, turnTo, wait, WARNED, win,
} from '../kit/level';

/**
 * Painted from back to front. The straw comes first, so its lower end, from the rim at y 26 down
 * to y 34, lies behind the glass. The juice starts at y 48 and stays 4 units inside the glass on
 * both sides at the top, and the lighter band over it marks its surface.
 */
const juice = draw(
  90,
  130,
  line('M58 34L72 4', '#ffffff', 9),
  path('M10 26H80L72 122Q45 132 18 122z', '#e8f3fb'),
  path('M14 48H76L70 118Q45 126 20 118z', '#f0443e'),
  path('M14 48H76L75 60H15z', '#ff7a6b'),
);
/**
 * Both colours are the same yellow and differ in their last two digits, the alpha: 77 is about 47
 * percent and 00 is fully clear, so the light fades out without a hard rim. The prop sits inside
 * 亮灯, so it appears with the lit lamp and the lamp's tap needn't name it.
 */
const shine = draw(640, 640, disc(320, 320, 320, glow('#ffe9a077', '#ffe9a000')));
/**
 * Drawn at a tenth of the 750 by 1250 it is stretched to, which costs nothing because it is one
 * flat colour.
 */
const night = draw(75, 125, box(0, 0, 75, 125, 0, '#1a1748'));

/** Nobody hits what he only hears. */
const inTheDark = <const I extends string>(item: I) =>
  dropped<'嗡嗡声', '灯', I | '阿强'>('嗡嗡声', { unless: ['灯'] }, moveHome(item), say('阿强', '黑灯瞎火的，它在哪儿？', 'sad'));

/**
 * The order of the sandal's entries matters. After the first swat 灯 still holds, so the entry that
 * also asks for WARNED has to stand before the one that adds it, or the second swat would warn
 * again instead of losing. Three knocks or one blow with the sandal turn the tomato into juice,
 * and both hide the tomato before the glass pops up. Offering the whole tomato adds 没牙, a detour
 * that the win doesn't need. The losing swat leaves the sandal on the man, so the lost scene
 * starts by sending it home.
 */
export default level15(88, {
  name: '蚊子不睡觉',
  title: '让他睡个好觉',
  hint: [
    ['灯', '黑灯瞎火的，谁也打不着。先开灯！'],
    ['喝饱', '打是打不着的，越打它越来劲。它爱喝红红的！'],
  ],
  detourHint: [['喝饱', '它没牙！番茄多敲几下，榨成汁再请它喝。']],
  answer: ['蚊子没牙，只能喝番茄汁。', '喝饱了，它就不咬人了！'],
  room: room('bedroom', { furnished: false, time: 'night' }),
  music: 'sneaky',
  script: component(Level_15_88),
  things: {
    窗户: area({ x: -21, y: 250, width: 230, height: 260 }),
    夜: prop(night, { width: 750, height: 1250, opacity: 90 }),
    灯: prop(floorLamp({ width: 150, colour: '#8f88b5' }), { x: 290, y: -90, topic: true }),
    亮灯: prop(floorLamp({ width: 150, lit: true }), { x: 290, y: -90, hidden: true }),
    灯光: prop(shine, { inside: '亮灯', y: 170 }),
    床: prop(bed({ width: 560 }), { x: -75, y: -250 }),
    阿强: person('man', { x: -70, y: -185, angle: 84, plays: '难过' }),
    拖鞋: prop(icon('thong-sandal'), { x: -260, y: -520, width: 110, angle: -20 }),
    番茄: prop(icon('tomato'), { x: 60, y: -520, width: 110 }),
    番茄汁: prop(juice, { x: 60, y: -510, width: 90, hidden: true }),
    风扇: prop(icon('folding-hand-fan'), { x: 235, y: -530, width: 120 }),
    嗡嗡声: prop(icon('musical-note'), { x: -190, y: 60, width: 70 }),
    蚊子: prop(icon('mosquito'), { x: -190, y: 40, width: 110, hidden: true }),
    呼噜: prop(icon('zzz'), { x: 170, y: 90, width: 130, hidden: true }),
  },
  start: [shake('嗡嗡声', 0.8, 20), say('阿强', '嗡嗡嗡…又来了！', 'sad')],
  touches: {
    灯: onTap(sound('click'), hide('灯', '嗡嗡声', '夜'), show('亮灯', '蚊子'), reach('灯'), say('阿强', '原来你在这儿！', 'surprised')),
    嗡嗡声: onTap(sound('whoosh'), meanwhile(jumpBy('嗡嗡声', { x: 0, y: 0, height: 120 }, 0.3)), say('阿强', '太黑了，摸不着！', 'sad')),
    窗户: onTap(say('阿强', '开窗？外面还有一群！', 'scared')),
    阿强: onTap(say('阿强', '它不走，我就睡不着！', 'sad')),
    番茄: onKnocks(3, [sound('splash'), shake('番茄', 0.25, 14)], sound('splash'), hide('番茄'), popUp('番茄汁')),
    蚊子: [
      onQuickTaps(2, sound('slap'), jumpBy('蚊子', { x: 0, y: 0, height: 160 }, 0.4), say('蚊子', '两只手拍？谢谢鼓掌！', 'happy')),
      onTap(sound('whoosh'), jumpBy('蚊子', { x: 0, y: 0, height: 120 }, 0.3), say('蚊子', '打不着～打不着～', 'sly')),
    ],
  },
  items: {
    拖鞋: [
      inTheDark('拖鞋'),
      dropped('番茄', {}, sound('slap'), hide('番茄'), popUp('番茄汁'), moveHome('拖鞋')),
      dropped('蚊子', { if: ['灯', WARNED] }, moveTo('拖鞋', { x: -190, y: -150 }, 0.15), sound('slap'), say('蚊子', '差一点点哦！', 'happy'), lose()),
      dropped('蚊子', { if: ['灯'], adds: [WARNED] }, sound('slap'), moveHome('拖鞋'), say('蚊子', '再打就打到他脸了！', 'sly')),
      dropped('阿强', {}, sound('slap'), meanwhile(moveHome('拖鞋')), say('阿强', '打蚊子，别打我！', 'angry')),
    ],
    番茄: [
      inTheDark('番茄'),
      dropped('蚊子', { adds: ['没牙'] }, moveHome('番茄'), say('蚊子', '我没牙！榨成汁嘛！', 'sad')),
      dropped('阿强', {}, meanwhile(moveHome('番茄')), say('阿强', '我要睡觉，不要夜宵！', 'sad')),
    ],
    风扇: [
      inTheDark('风扇'),
      dropped('蚊子', {}, sound('wind'), moveBy('蚊子', { x: 160, y: 120 }), moveHome('蚊子'), meanwhile(moveHome('风扇')), say('蚊子', '好凉快，再来！', 'happy')),
      dropped('阿强', {}, meanwhile(moveHome('风扇')), say('阿强', '我不热，我烦！', 'angry')),
    ],
    番茄汁: [
      inTheDark('番茄汁'),
      dropped('蚊子', { adds: ['喝饱'] }, sound('bubbles'), hide('番茄汁'), scaleTo('蚊子', 2.1, 0.6), win()),
      dropped('阿强', {}, meanwhile(moveHome('番茄汁')), say('阿强', '我刷过牙了！', 'sad')),
    ],
  },
  states: { detour: ['没牙'], other: ['灯', '喝饱', WARNED] },
  won: [
    say('蚊子', '嗝…晚安。', 'happy'),
    meanwhile(turnTo('蚊子', 14, 0.4)),
    moveTo('蚊子', { x: 85, y: -62 }, 0.4),
    play('阿强', '睡觉'),
    wait(1),
    popUp('呼噜'),
    sound('gong'),
    meanwhile(shake('呼噜', 2, 12), shake('蚊子', 2, 8)),
    play('阿强', '惊讶'),
    say('阿强', '它打呼噜比我还响！', 'angry'),
    wait(0.6),
  ],
  lost: [
    play('阿强', '生气'),
    // It falls off his face.
    meanwhile(moveHome('拖鞋', 0.3)),
    turnTo('阿强', 0, 0.2),
    say('阿强', '谁打我脸？！', 'angry'),
    fadeTo('蚊子', 0),
  ],
  roads: {
    win: [tap('灯'), tap('番茄', 3), drag('番茄汁', '蚊子')],
    lose: [tap('灯'), drag('番茄', '蚊子'), drag('风扇', '蚊子'), drag('拖鞋', '蚊子'), drag('拖鞋', '蚊子')],
  },
});
