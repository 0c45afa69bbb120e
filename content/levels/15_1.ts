/*
 * Builds a level about waking a sleeper, where things are tapped, rubbed, pulled or dragged to
 * him. One thing wins, and it stays hidden until the box in front of it is pulled aside; the
 * others are used up in vain. A thing that was merely tapped sets off a ghostly hand that acts out
 * the next gesture. The one state kept is WARNED, which turns a second blow with the empty pan
 * into a loss.
 */
import { bed, cupboard } from '../art/furniture';
import { icon } from '../art/icons';
import { feather } from '../art/props';
import { room } from '../art/rooms';
import {
  area, drag, dropped, fadeTo, finish, freely, hide, hold, jumpBy, level15, lose, meanwhile, moveBy, moveHome, moveOver, moveTo,
  onHold, onKnocks, onPull, onRub, onTap, person, play, popUp, prop, rub, say, several, shake, show, sound, step,
  swipe, tap, turnTo, WARNED, win, type Acts,
} from '../kit/level';

/**
 * White and yellow both become the dark colour, so the egg vanishes into the pan. It is placed
 * with the same x, y and width as 平底锅, which makes the swap look like one pan being emptied.
 */
const emptyPan = icon('cooking', { recolour: { '#fff': '#433b6b', '#f9c23c': '#433b6b' } });

/** What can be brought to his ear. */
const alarms = {
  闹钟: prop(icon('alarm-clock'), { x: 295, y: 72, width: 110 }),
  公鸡: prop(icon('rooster'), { x: -300, y: 33, width: 140 }),
  羽毛: prop(feather({ width: 56 }), { x: 250, y: -480, angle: 64 }),
  平底锅: prop(icon('cooking'), { x: -240, y: -480, width: 160 }),
  麻将: prop(icon('mahjong-red-dragon'), { x: 165, y: 72, width: 84, hidden: true }),
};
type Alarm = keyof typeof alarms;
/**
 * Used twice: to make a 手里的 copy of each alarm inside 手, and to hide those copies when a new guide
 * begins. Without that hiding, a guide cut short by a tap on something else would leave its copy
 * in the hand.
 */
const names = Object.keys(alarms) as Alarm[];

/** This is everybody's first level: a hand shows what else to do with a thing that was only tapped. */
const guided = <const N extends string, const M extends string>(name: N, ...way: Acts<M, never, never>[]) => [
  step({ type: 'stop', node: '手', value: 'stop' }),
  moveOver('手', name, 0),
  hide(...names.map((each) => `手里的${each}` as const)),
  show('手'),
  way,
  hide('手'),
];
/**
 * The hand first jumps onto the named thing, then glides to a point beside 爷爷 with the faint copy
 * showing. The copies sit at 0, 0 inside 手, so moving the hand carries them along.
 */
const carried = (name: Alarm) => guided(name, show(`手里的${name}`), moveTo('手', { x: -120, y: -95 }, 0.8));
/**
 * The steps are relative and add up to 0: from the start the hand goes to 60, -60, 60, -60, 60,
 * -60 and back to 0, so it stays over the dust.
 */
const rubbing = [60, -120, 120, -120, 120, -120, 60].map((x) => moveBy('手', { x }, 0.25));
/**
 * Goes to 200, back to 0 and out to 200 again. The hand ends off the box, which does no harm
 * because guided hides it and places it anew next time.
 */
const pushing = [200, -200, 200].map((x) => moveBy('手', { x }, 0.6));

/** In vain, and however he was made to: he slips out of the hand. */
const crows = [
  finish('setClick_false', '公鸡'),
  sound('cheer'),
  shake('公鸡', 0.6, 12),
  moveTo('公鸡', { x: -520, y: 190 }, 0.4),
  hide('公鸡'),
  say('爷爷', '中午炖鸡汤吧…', 'sly'),
];

/**
 * The win road shows the order needed: rub away 灰尘, pull 木箱 further than 70, then drag out 麻将. 公鸡
 * escapes by the same crows steps whether knocked, held or dropped. 空锅 appears only after 平底锅 was
 * dropped, and its first blow sends it home so that it can be used again. 爷爷 lies at angle 84, so
 * won and lost turn him to 0 before he moves.
 */
export default level15(1, {
  name: '叫爷爷起床',
  title: '想办法叫醒爷爷',
  hint: '闹钟叫不醒他，牌友才行！擦擦那个旧箱子，推开它，把藏着的东西拿到爷爷耳边。',
  answer: ['箱子后面，藏着一张麻将牌。', '三缺一，爷爷比谁都急！'],
  room: room('bedroom', { furnished: false }),
  music: 'playful',
  things: {
    柜子: prop(cupboard({ width: 300 }), { x: 205, y: -55 }),
    床: prop(bed({ width: 600 }), { x: -30, y: -170 }),
    爷爷: person('grandpa', { x: -20, y: -105, angle: 84, plays: '睡觉' }),
    ...alarms,
    空锅: prop(emptyPan, { x: -240, y: -480, width: 160, hidden: true }),
    木箱: prop(icon('package'), { x: 165, y: 90, width: 130 }),
    灰尘: prop(icon('spider-web'), { x: 165, y: 92, width: 150 }),
    手: area({ width: 10, height: 10, hidden: true }),
    ...several(names, '手里的', (name) => ({ ...alarms[name], place: { ...alarms[name].place, inside: '手', x: 0, y: 0, opacity: 160, hidden: true } })),
    手指: prop(icon('backhand-index-pointing-up'), { inside: '手', x: 10, y: -50, width: 110 }),
  },
  touches: {
    爷爷: onTap(shake('爷爷', 0.3, 4), say('爷爷', '装睡的人，叫不醒…呼…', 'sly')),
    闹钟: [
      ...onKnocks(
        3,
        [sound('tick'), meanwhile(shake('闹钟', 0.3, 14), say('爷爷', '太远…听不见…呼…')), carried('闹钟')],
        sound('alarm'),
        shake('闹钟', 0.8, 14),
        jumpBy('闹钟', { x: 260, y: -500, height: 200 }),
        hide('闹钟'),
        say('爷爷', '再睡五分钟…'),
      ),
    ],
    公鸡: [
      ...onKnocks(3, [sound('cheer'), meanwhile(shake('公鸡', 0.4, 14), say('爷爷', '谁唱歌…大点声…呼…')), carried('公鸡')], crows),
      onHold(1, crows),
    ],
    羽毛: freely(onTap(meanwhile(shake('羽毛', 0.4)), carried('羽毛'))),
    平底锅: freely(onTap(meanwhile(shake('平底锅', 0.4), say('爷爷', '好香…端过来…呼…', 'happy')), carried('平底锅'))),
    空锅: freely(onTap(sound('knock'), shake('空锅', 0.4))),
    灰尘: [
      freely(onTap(meanwhile(shake('灰尘', 0.4), say('爷爷', '灰好大…擦擦…呼…')), guided('灰尘', rubbing))),
      freely(onRub(0.12, sound('rub'), fadeTo('灰尘', 0), hide('灰尘'))),
    ],
    木箱: [
      freely(onTap(sound('knock'), meanwhile(shake('木箱', 0.3), say('爷爷', '别搬…里头有宝贝…呼…')), guided('木箱', pushing))),
      onPull(70, moveTo('木箱', { x: 520, y: 90 }, 0.3), hide('木箱'), popUp('麻将'), sound('magic')),
    ],
    麻将: freely(onTap(sound('knock'), meanwhile(say('爷爷', '嗯？谁在打麻将…')), carried('麻将'))),
  },
  items: {
    闹钟: dropped('爷爷', {}, sound('alarm'), shake('闹钟', 0.6, 14), hide('闹钟'), say('爷爷', '已关机…呼…')),
    公鸡: dropped('爷爷', {}, crows),
    羽毛: dropped('爷爷', {}, shake('爷爷', 0.8, 4), fadeTo('羽毛', 0), hide('羽毛'), say('爷爷', '嘿嘿…别闹…呼…', 'happy')),
    平底锅: dropped('爷爷', {}, sound('splash'), hide('平底锅'), show('空锅'), say('爷爷', '煎蛋…放那儿…呼…', 'happy')),
    空锅: [
      dropped('爷爷', { if: [WARNED] }, sound('gong'), shake('爷爷', 0.5, 10), lose()),
      dropped('爷爷', { adds: [WARNED] }, sound('gong'), meanwhile(moveHome('空锅')), shake('爷爷', 0.5, 10), say('爷爷', '再敲…零花钱没收…呼…')),
    ],
    麻将: dropped('爷爷', {}, sound('knock'), hide('麻将'), win()),
  },
  states: { other: [WARNED] },
  won: [
    play('爷爷', '惊讶'),
    turnTo('爷爷', 0, 0.25),
    jumpBy('爷爷', { x: 60, y: -150, height: 200 }),
    say('爷爷', '三缺一？别开局，我来了！', 'happy'),
    play('爷爷', '跑'),
    moveTo('爷爷', { x: 560, y: -255 }, 0.9),
    play('爷爷', '待机', 0.3),
    moveTo('爷爷', { x: 265, y: -255 }, 0.3),
    say('爷爷', '早饭别等我！', 'happy'),
  ],
  lost: [hide('空锅'), play('爷爷', '生气'), turnTo('爷爷', 0, 0.25), moveTo('爷爷', { x: 0, y: -250 }, 0.3), say('爷爷', '醒是醒了，零花钱没收！', 'angry')],
  roads: {
    win: [rub('灰尘'), swipe('木箱', 160, 0), drag('麻将', '爷爷')],
    lose: [tap('闹钟', 3), hold('公鸡', 1.2), drag('羽毛', '爷爷'), drag('平底锅', '爷爷'), drag('空锅', '爷爷'), drag('空锅', '爷爷')],
  },
});
