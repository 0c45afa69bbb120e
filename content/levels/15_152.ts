/*
 * Describes a race puzzle with two chains of drops and two free moves. On the rabbit's side the
 * carrot must come before the pillow; on the tortoise's side the skateboard must come before the
 * rocket. Feeding the rooster and pulling off the shell can happen at whatever point the player
 * chooses. Each success records a state, and checkWin() follows wherever that state could be the
 * sixth and last. Items used too early go home with a line that hints at what is lacking, and the
 * tortoise creeps forward as his own three steps are done.
 */
import { Level_15_152 } from '../../src/script/game/Game_15/Level_15_152';
import { icon } from '../art/icons';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { finishLine, pillow, shell, tortoise } from '../art/cast/tortoise';
import { component, label, node } from '../kit';
import {
  area, checkWin, drag, dropped, goOn, hide, level15, lose, meanwhile, moveBy, moveHome, moveTo, onTake, onTap, person, play, popUp,
  prop, put, reach, risky, say, shake, show, sound, swipe, tapped, wait, WARNED,
} from '../kit/level';

/** He gets on a little, with his shell as long as he has it. The next thing may come at once. */
const onward = [goOn(), meanwhile(moveBy('龟壳', { x: 70 }, 0.4)), moveBy('乌龟', { x: 70 }, 0.4)];

/**
 * Shared by the two rocket cases, with the shell off and with it still on. The loose rocket is
 * hidden and 背着 pops up in its place; that one sits inside 乌龟, so it travels with him without a
 * move of its own. onward comes last so that he starts with the rocket already on his back. It
 * shifts the shell by the same 70 as the tortoise, which keeps the shell on him if he still wears
 * it and goes unseen if it is already hidden.
 */
const launched = [hide('火箭'), sound('whoosh'), popUp('背着'), onward];

/**
 * Cases for one target run from the strictest condition to none, and that order matters. A rocket
 * dropped on the tortoise with 滑板 and 脱壳 launches and checks for the win; with 滑板 alone it
 * launches but skips checkWin(), since the shell is still to come and its onTake() checks instead;
 * with neither it goes home. The sleeping rabbit's case stands before risky(), so he cannot be
 * given the rocket once asleep. Three advances of 70 bring the tortoise from -235 to -25, while
 * the final dash uses an absolute moveTo(). After a loss the rabbit is set back to his starting
 * numbers, so change both together.
 */
export default level15(152, {
  name: '龟兔又赛跑',
  title: '这一次，也要让乌龟赢',
  hint: '兔子吃饱了才犯困，犯困了要枕头，公鸡可别吵醒它。乌龟嘛，太重了就脱，太慢了就装！',
  answer: ['兔子吃饱就睡，没人叫醒它。', '乌龟卸了壳，就是赛车！'],
  room: room('schoolyard'),
  music: 'playful',
  script: component(Level_15_152),
  things: {
    终点线: prop(finishLine, { x: 225, y: -385, height: 400 }),
    终点: prop(
      signboard({ width: 190, height: 84 }),
      { x: 225, y: -148 },
      node('终点字', { color: 0xfff0c0 }, label('终点', { size: 38 })),
    ),
    公鸡: person('rooster', { x: -285, y: -190, size: 0.9 }),
    兔子: person('rabbit', { x: -120, y: -250, size: 1.5, plays: '得意' }),
    枕着: prop(pillow, { x: -50, y: -320, width: 150, height: 66, hidden: true }),
    呼噜: prop(icon('zzz'), { x: -40, y: -120, width: 84, hidden: true }),
    蜗牛: prop(icon('snail', { flip: true }), { x: 325, y: -385, width: 88, voice: 'granny' }),
    奖牌: prop(icon('1st-place-medal'), { x: 322, y: -305, width: 80, hidden: true, topic: true }),
    乌龟: prop(tortoise, { x: -235, y: -430, width: 210, voice: 'grandpa', topic: true }),
    // Far from his middle, over which the rabbit stands.
    乌龟脸: area({ inside: '乌龟', x: 72, y: 28, width: 60, height: 60, voice: 'grandpa' }),
    踩着: prop(icon('skateboard'), { inside: '乌龟', x: -10, y: -82, width: 170, angle: -45, hidden: true }),
    背着: prop(icon('rocket'), { inside: '乌龟', x: -62, y: 20, width: 110, angle: -45, hidden: true }),
    龟壳: prop(shell, { x: -252, y: -410, width: 150 }),
    玉米: prop(icon('ear-of-corn'), { x: -315, y: -580, width: 84 }),
    滑板: prop(icon('skateboard'), { x: -185, y: -585, width: 100 }),
    火箭: prop(icon('rocket'), { x: -45, y: -580, width: 90 }),
    胡萝卜: prop(icon('carrot'), { x: 80, y: -580, width: 84 }),
    枕头: prop(pillow, { x: 200, y: -590, width: 110 }),
  },
  start: [say('兔子', '让你先跑三天！', 'sly'), say('乌龟脸', '年轻人，别太狂。')],
  touches: {
    龟壳: onTake(
      sound('pop'),
      reach('脱壳'),
      meanwhile(moveBy('乌龟', { x: 70 }, 0.4)),
      moveBy('龟壳', { x: -300, y: 500 }, 0.6),
      hide('龟壳'),
      say('乌龟脸', '别看！凉快多了…', 'surprised'),
      checkWin(),
    ),
    蜗牛: onTap(shake('蜗牛', 0.3, 6), say('蜗牛', '嘘，别说见过我。', 'sly')),
  },
  items: {
    兔子: [tapped({ if: ['睡着'] }, play('兔子', '睡觉'), say('兔子', '反正…你追不上我…')), tapped({}, say('兔子', '反正…你追不上我！', 'sly'))],
    乌龟: [tapped({ if: ['脱壳'] }, say('乌龟脸', '在跑了，在跑了…')), tapped({}, say('乌龟脸', '在跑了…就是壳好重。'))],
    公鸡: [
      tapped({ if: ['安静'] }, say('公鸡', '唔…唔唔？')),
      tapped({ if: ['睡着'] }, say('公鸡', '喔喔喔！再喊两声，准醒！', 'sly')),
      tapped({}, say('公鸡', '喔喔喔！谁也别想睡！', 'happy')),
    ],
    胡萝卜: [
      dropped('兔子', { adds: ['吃饱'] }, hide('胡萝卜'), play('兔子', '吃', 1), play('兔子', '待机'), say('兔子', '嗝…有点困。', 'happy'), checkWin()),
      dropped('乌龟', {}, moveHome('胡萝卜'), say('乌龟脸', '吃饱了，更跑不动！')),
    ],
    枕头: [
      dropped('兔子', { if: ['吃饱'], adds: ['睡着'] }, hide('枕头'), show('枕着'), play('兔子', '睡觉'), popUp('呼噜'), say('兔子', '就睡…五分钟…'), checkWin()),
      dropped('兔子', {}, moveHome('枕头'), say('兔子', '饿着肚子睡不着！')),
    ],
    玉米: dropped('公鸡', { adds: ['安静'] }, hide('玉米'), play('公鸡', '吃', 0.8), say('公鸡', '喔…唔唔唔。'), checkWin()),
    滑板: [
      dropped('乌龟', { adds: ['滑板'] }, hide('滑板'), sound('slide'), show('踩着'), onward, checkWin()),
      dropped('兔子', { if: ['睡着'] }, moveHome('滑板'), say('乌龟脸', '嘘…它睡着呢！')),
      dropped('兔子', {}, moveHome('滑板'), say('兔子', '我有腿，用不着！', 'sly')),
    ],
    火箭: [
      dropped('乌龟', { if: ['滑板', '脱壳'], adds: ['火箭'] }, launched, checkWin()),
      dropped('乌龟', { if: ['滑板'], adds: ['火箭'] }, launched, say('乌龟脸', '壳好重…帮我掀了吧！', 'sad')),
      dropped('乌龟', {}, moveHome('火箭'), say('乌龟脸', '没轮子，会翻车！', 'scared')),
      dropped('兔子', { if: ['睡着'] }, moveHome('火箭'), say('乌龟脸', '嘘…它睡着呢！')),
      ...risky('火箭', '兔子', ['兔子', '给我？那我真飞了啊！'], lose()),
    ],
  },
  states: { win: ['吃饱', '睡着', '安静', '脱壳', '滑板', '火箭'], other: [WARNED] },
  won: [
    sound('whoosh'),
    moveTo('乌龟', { x: 165, y: -500 }, 0.5),
    say('乌龟脸', '冠军！我是冠军！', 'happy'),
    sound('gong'),
    popUp('奖牌'),
    say('蜗牛', '不好意思，你第二。', 'sly'),
    say('乌龟脸', '你几时跑的？！', 'surprised'),
    wait(0.5),
    say('蜗牛', '去年。'),
    wait(1.4),
  ],
  lost: [
    sound('whoosh'),
    play('兔子', '欢呼', 0.5),
    meanwhile(moveTo('火箭', { x: 330, y: 950 }, 0.9)),
    moveTo('兔子', { x: 330, y: 900 }, 0.9),
    say('乌龟脸', '它飞过终点了…', 'sad'),
    wait(0.6),
  ],
  revived: [put('兔子', { x: -120, y: -250 }), moveHome('火箭'), play('兔子', '得意'), say('兔子', '飞过头了，重来！')],
  roads: {
    win: [drag('胡萝卜', '兔子'), drag('枕头', '兔子'), drag('玉米', '公鸡'), swipe('龟壳', 0, 80), drag('滑板', '乌龟'), drag('火箭', '乌龟')],
    lose: [drag('枕头', '兔子'), drag('火箭', '兔子'), drag('火箭', '兔子')],
  },
});
