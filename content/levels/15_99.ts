/*
 * Runs a level in which a girl gives up her feathers one by one at the school gate and then
 * exposes what the headmaster wears under his hat. Each of three feathers dropped in the box
 * records its own state, and a tap on the hat checks for all three. Before that, the first tap on
 * the hat warns and the second loses. The gold feather goes home when taken and is not part of the
 * condition.
 */
import { Level_15_99 } from '../../src/script/game/Game_15/Level_15_99';
import { icon } from '../art/icons';
import { compose, draw } from '../art/picture';
import { crate, feather } from '../art/props';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { component, label, node, sprite } from '../kit';
import {
  again, area, drag, dropped, finish, goOn, hide, level15, lose, meanwhile, moveBy, moveHome, moveTo, onTake, onTap, person,
  play, prop, say, shake, show, sound, tap, tapped, wait, WARNED, wear, win,
} from '../kit/level';

/**
 * These four pictures are used twice, on the girl and in the headmaster's `plumes`, so his hidden
 * feathers match hers exactly.
 */
const red = feather({ colour: '#ff7b86' });
const blue = feather({ colour: '#6cc3f7' });
const green = feather({ colour: '#86d98a' });
const gold = feather({ colour: '#ffd35c' });
/** What he hides under his hat. */
const plumes = compose(
  [
    { picture: red, x: 18, y: 46, angle: -42 },
    { picture: blue, x: 62, y: 14, angle: -14 },
    { picture: green, x: 114, y: 14, angle: 14 },
    { picture: gold, x: 158, y: 46, angle: 42 },
  ],
  { width: 240, height: 200 },
);
/**
 * A red rim of 4 surrounds the cream plate. The sign's node has the same 140 by 56 size, so the
 * picture keeps its proportions.
 */
const plate = draw(140, 56, box(0, 0, 140, 56, 10, '#c5283d'), box(4, 4, 132, 48, 7, '#fff8e6'));

/** Into the headmaster's box, while she haggles. */
const seized = <const F extends '红羽毛' | '蓝羽毛' | '绿羽毛'>(name: F) => [
  dropped<'没收箱', F, F | '女孩'>('没收箱', { adds: [name] }, sound('drop'), hide(name), play('女孩', '说话-sad'), finish('yumao'), goOn(), wait(1.9), play('女孩', '待机')),
  dropped('校长', {}, say('校长', '拿开！我…我用不着！', 'scared')),
];

/**
 * One touch rule shared by the three loose feathers. It answers a tap with a pointer to the box,
 * while dropping them is handled under `items`.
 */
const fingered = onTap(say('校长', '别光摸，放进箱子里！', 'angry'));

/**
 * The generated `sounds` use the spoken sentence as both key and text, so the two must stay
 * identical. Their counts run four, three, two, one for each feather given up. The hat's rules
 * depend on their order: with just red and blue handed in and a warning already given, the tap
 * falls past the first rule and loses. In `won`, the plumes are put on before the hat flies off,
 * otherwise it would uncover a bare head. `revived` resets the two poses that `lost` set.
 */
export default level15(99, {
  name: '校长查仪容',
  title: '让她顺利进校门',
  hint: '校长只准素净。把羽毛一根根放进没收箱，剩最后一根时，看看校长的帽子！',
  answer: ['校长不许别人戴羽毛，', '自己的帽子底下，藏着四根！'],
  room: room('schoolyard'),
  music: 'playful',
  script: component(Level_15_99),
  sounds: Object.fromEntries(
    ['四', '三', '两'].map((count) => [`我不能戴${count}个吗？`, { kind: 'speech', text: `我不能戴${count}个吗？`, voice: 'girl', mood: 'sad' }]),
  ),
  things: {
    selectFeather: area({ x: -200, y: -50, width: 240, height: 160, topic: true }),
    红羽毛: prop(red, { inside: 'selectFeather', x: -66, y: -8, angle: 34 }),
    蓝羽毛: prop(blue, { inside: 'selectFeather', x: -24, y: 10, angle: 14 }),
    绿羽毛: prop(green, { inside: 'selectFeather', x: 58, y: 0, angle: -24 }),
    女孩: person('schoolgirl', { x: -200, y: -290 }),
    最后一根: prop(gold, { inside: '女孩', x: 14, y: 246, angle: 4, topic: true }),
    校长: person({ look: 'headmaster', slots: { hat: { on: 'hat', picture: plumes, y: 50, shown: false, under: 'head' } } }, { x: 200, y: -270, scaleX: -1 }),
    露馅: area({ inside: '校长', y: 222, width: 220, height: 100, topic: true, hidden: true }),
    帽子: prop(icon('top-hat'), { x: 200, y: -30, width: 190, topic: true }),
    没收箱: prop(crate({ width: 170 }), { x: 10, y: -500 }, node('牌', { y: 2, width: 140, height: 56 }, sprite(plate)), node('字', { y: 2, color: 0xc5283d }, label('没收箱', { size: 40 }))),
  },
  start: [say('校长', '站住！头上插的什么？', 'angry')],
  touches: {
    女孩: onTap(say('女孩', '校长，这叫时尚！', 'happy')),
    校长: onTap(say('校长', '本校长最讲仪容！')),
    没收箱: onTap(shake('没收箱', 0.3, 4), say('校长', '羽毛，统统放这里！', 'angry')),
    红羽毛: fingered,
    蓝羽毛: fingered,
    绿羽毛: fingered,
    最后一根: onTake(moveHome('最后一根'), say('女孩', '这个不行，它是幸运毛！', 'sly')).map(again),
  },
  items: {
    红羽毛: seized('红羽毛'),
    蓝羽毛: seized('蓝羽毛'),
    绿羽毛: seized('绿羽毛'),
    帽子: [
      tapped({ if: ['红羽毛', '蓝羽毛', '绿羽毛'] }, win()),
      tapped({ if: [WARNED] }, shake('帽子', 0.4), lose()),
      tapped({ adds: [WARNED] }, shake('帽子', 0.4), say('校长', '别碰我的帽子！先摘你的羽毛！', 'scared')),
    ],
  },
  states: { other: ['红羽毛', '蓝羽毛', '绿羽毛', WARNED] },
  won: [
    sound('whoosh'),
    wear('校长', 'hat', 'hat'),
    show('露馅'),
    moveBy('帽子', { x: 260, y: 420 }, 0.5),
    play('校长', '惊讶', 1),
    say('女孩', '您自己戴了四个！', 'surprised'),
    say('校长', '咳…这个叫发型。', 'scared'),
    play('女孩', '大笑'),
    wait(0.8),
    play('女孩', '跑'),
    moveTo('女孩', { x: 0, y: -190 }, 0.6),
  ],
  lost: [
    play('校长', '生气'),
    say('校长', '一头羽毛没摘，就来掀我的帽子？', 'angry'),
    meanwhile(play('女孩', '哭')),
    say('校长', '叫你家长来！', 'angry'),
  ],
  revived: [play('校长', '待机'), play('女孩', '待机'), say('校长', '家长说…他也怕我。', 'sly')],
  roads: {
    win: [drag('红羽毛', '没收箱'), drag('蓝羽毛', '没收箱'), drag('绿羽毛', '没收箱'), tap('帽子')],
    lose: [tap('帽子'), tap('帽子')],
  },
});
