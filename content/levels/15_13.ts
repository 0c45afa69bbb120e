/*
 * Plays a level around two states, 凉了 and 有牙, that decide what happens when 护工 is dragged to 老头.
 * The ice adds the first and the teeth add the second, in either order; with both he eats and
 * `win()` follows, otherwise he blows her away and the player may try again. The flight is done by
 * a second figure, 飞走的护工, so `blownAway` moves that one and `backAgain` makes the real nurse
 * visible afterwards. The pepper leads to `lose()`, and `revived` puts the poses back.
 */
import { Skeleton } from '#engine';
import { Level_15_13 } from '../../src/script/game/Game_15/Level_15_13';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import { hairdo, wig } from '../art/wardrobe';
import { component, ref } from '../kit';
import {
  drag, dropped, fadeTo, hide, jumpBy, level15, lose, meanwhile, moveHome, moveTo, onTap, part, person, play, playOnce,
  popUp, prop, put, risky, say, show, sound, tap, tapped, turnTo, wait, WARNED, win,
} from '../kit/level';

/**
 * The pot icon turned to pale porridge: one colour becomes near-white and three others share a
 * single cream, so their shapes melt into each other. It carries no steam. 热气 is a separate slot
 * on the same hand, so that the ice can take the steam away and leave the pot, which goes later as
 * `heldLeft` once he has eaten.
 */
const congee = icon('pot-of-food', { recolour: { '#ff6723': '#fffaf0', '#7d4533': '#f0dfb4', '#990838': '#f0dfb4', '#fcd53f': '#f0dfb4' } });

/** He blows, and she is off. */
const blownAway = [
  sound('whoosh'),
  put('飞走的护工', { x: 90, y: -200 }),
  show('飞走的护工'),
  meanwhile(turnTo('飞走的护工', -540, 0.8)),
  moveTo('飞走的护工', { x: 620, y: 260 }, 0.8),
  hide('飞走的护工'),
  turnTo('飞走的护工', 0, 0),
];
/**
 * 255 is full opacity. It stands apart from `blownAway` because a line of 老头 is spoken between the
 * two, while she is still gone. A sequence that uses `blownAway` must go on to this, as the tap
 * and both failing drops do; the winning drop places and shows her itself.
 */
const backAgain = fadeTo('护工', 255);

/**
 * The three drops of 护工 on 老头 go from both states to none. With teeth but hot porridge, the first
 * two rules lack 凉了, so the `{}` rule answers that it is too hot; with ice alone the second one
 * asks for teeth. In `won` the wig on the son is hidden just as 飞走的假发 appears near his head, and
 * the wait of 1.1 outlasts the longest flight, which takes 1, so he laments after the wig has
 * gone.
 */
export default level15(13, {
  name: '百岁肺活量',
  title: '让爷爷把粥喝了',
  hint: '粥太烫，爷爷一吹，护工就飞了！冰块放进粥里，假牙还给爷爷，再把护工拖过去喂。',
  answer: ['粥凉了、牙有了，才不用吹。', '他一吹，谁也站不住！'],
  room: room('livingRoom', { accent: '#e0353f', seed: 4 }),
  music: 'playful',
  script: component(Level_15_13, { hugong: ref('护工'), laotou: ref('老头', Skeleton) }),
  things: {
    儿子: person({ look: 'dad', hair: 'bald', slots: { 假发: { on: 'head', picture: hairdo('neat') } } }, { x: 15, y: 5, size: 0.9 }),
    老头: person({ look: 'grandpa', animations: { chui: 'blow' } }, { x: -210, y: -210, also: ['chui'] }),
    护工: person(
      {
        look: 'nurse',
        holds: { left: { picture: congee, width: 104, y: 6 } },
        slots: { 热气: { on: 'handLeft', upright: true, picture: icon('hot-springs', { recolour: { '#f8312f': '#ffffff' } }), y: 52, width: 70 } },
      },
      { x: 190, y: -210 },
    ),
    冰块: prop(icon('ice'), { x: -230, y: -530, width: 110 }),
    假牙: prop(icon('tumbler-glass'), { x: 0, y: -530, width: 110 }),
    牙: prop(icon('tooth'), { inside: '假牙', y: -6, width: 50 }),
    辣椒: prop(icon('hot-pepper'), { x: 230, y: -530, width: 110 }),
    飞走的护工: person('nurse', { x: 90, y: -200, plays: '惊讶', hidden: true }),
    蛋糕: prop(icon('birthday-cake'), { x: 10, y: -290, width: 230, hidden: true, topic: true }),
    飞走的假发: prop(wig('neat'), { x: 15, y: 80, width: 290, hidden: true }),
    火: prop(icon('fire'), { x: 0, y: -160, width: 260, angle: -90, hidden: true }),
  },
  // Long lines would find no room beside the son's face, and hide the pot.
  start: [say('护工', '爷爷，喝粥！', 'happy'), say('护工', '刚出锅的！', 'happy')],
  touches: {
    护工: onTap(blownAway, say('老头', '等等，我先吹一口！', 'happy'), backAgain, say('护工', '我怎么在门外？', 'surprised')),
    儿子: onTap(say('儿子', '我爸一百岁，肺特别好！', 'happy')),
  },
  items: {
    老头: [
      tapped({ if: ['凉了', '有牙'] }, say('老头', '啊——快来喂我！', 'happy')),
      tapped({}, say('老头', '粥要凉，牙要有！')),
    ],
    护工: [
      dropped(
        '老头',
        { if: ['凉了', '有牙'], adds: ['护工喂饭'] },
        sound('bubbles'),
        put('护工', { x: -30, y: -210 }),
        show('护工'),
        play('老头', '吃', 1.2),
        part('护工', 'heldLeft', false),
        say('老头', '香！浑身是劲！', 'happy'),
        win(),
      ),
      dropped('老头', { if: ['凉了'] }, blownAway, say('老头', '没牙，怎么嚼？', 'angry'), backAgain, say('护工', '他的牙在杯子里！', 'scared')),
      dropped('老头', {}, blownAway, say('老头', '太烫！我吹吹！', 'angry'), backAgain, say('护工', '粥得先放凉…', 'scared')),
    ],
    冰块: [
      dropped('护工', { adds: ['凉了'] }, hide('冰块'), part('护工', '热气', false), sound('splash'), say('护工', '不烫了！', 'happy')),
      dropped('老头', {}, moveHome('冰块'), say('老头', '放粥里，别放我嘴里！')),
    ],
    假牙: [
      dropped('老头', { adds: ['有牙'] }, hide('假牙'), sound('knock'), play('老头', '大笑', 0.9), play('老头', '待机'), say('老头', '咔咔！牙回来了！', 'happy')),
      dropped('护工', {}, moveHome('假牙'), say('护工', '这是爷爷的牙，不是我的！', 'scared')),
    ],
    辣椒: [
      ...risky('辣椒', '护工', ['护工', '爷爷会喷火！'], hide('辣椒'), lose()),
      dropped('老头', {}, moveHome('辣椒'), say('老头', '我只喝粥！')),
    ],
  },
  states: { other: ['凉了', '有牙', '护工喂饭', WARNED] },
  won: [
    moveTo('护工', { x: 250, y: -170 }, 0.4),
    popUp('蛋糕'),
    say('儿子', '爸，百岁快乐！吹蜡烛！', 'happy'),
    say('护工', '别…别对着我！', 'scared'),
    playOnce('老头', 'chui', 0.65),
    sound('whoosh'),
    part('儿子', '假发', false),
    show('飞走的假发'),
    play('儿子', '惊讶'),
    meanwhile(
      turnTo('护工', -500, 0.9),
      moveTo('护工', { x: 640, y: 330 }, 0.9),
      turnTo('飞走的假发', -400, 1),
      moveTo('飞走的假发', { x: 560, y: 380 }, 1),
      jumpBy('蛋糕', { x: 560, y: 60, height: 140 }, 0.8),
    ),
    wait(1.1),
    say('儿子', '我的头发！！', 'sad'),
    play('老头', '得意', 0.9),
  ],
  lost: [
    say('护工', '辣的！您闻！', 'happy'),
    play('老头', '惊讶', 0.5),
    say('老头', '啊…啊…', 'surprised'),
    playOnce('老头', 'chui', 0.6),
    popUp('火', 0.2),
    sound('sizzle'),
    play('护工', '头晕'),
    wait(0.8),
    hide('火'),
    say('老头', '辣椒粥，闻一下都喷火！', 'angry'),
  ],
  revived: [play('老头', '待机'), play('护工', '待机'), show('护工'), say('护工', '辣椒我扔了，重来！')],
  roads: {
    win: [drag('冰块', '护工'), drag('假牙', '老头'), drag('护工', '老头')],
    lose: [tap('护工'), drag('护工', '老头'), drag('辣椒', '护工'), drag('辣椒', '护工')],
  },
});
