/*
 * Defines level 61, a wheel of fortune that has to be freed of its tricks before it is turned.
 * Taking the magnet records 6-1 and cutting the rope records 6-2, in either order. A tap on the
 * wheel looks at these states and either turns it or, the first time, gives a warning instead. The
 * regrets built at the top supply talks, sounds, things and a closing step, which are spread over
 * four places in the level's table.
 */
import { Level_15_61 } from '../../src/script/game/Game_15/Level_15_61';
import { pointer, wheel } from '../art/emblems';
import { counter } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { line, turn } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  area, drag, dropped, finish, handOver, hide, level15, lines, moveHome, onTake, onTap, onTouch, person, play, popUp, prop, reach,
  regrets, say, shake, show, sound, tap, tapped, wait, WARNED,
} from '../kit/level';

/** The first prize lies at the top. Wherever the magnet stops the wheel, there are peanuts. */
const prizes: readonly IconName[] = ['trophy', 'peanuts', 'balloon', 'peanuts', 'banana', 'peanuts'];
/**
 * Six prizes at 60 degrees each fill the circle, so another number of prizes needs another angle
 * and another set of colours. Each icon is drawn at the top and then turned about the centre: 183
 * plus half of 74 is 220, the middle. That puts the trophy at 0 degrees and the banana, at index
 * 4, at 240. The wheel below is turned back by 30, half a sector.
 */
const fortune = draw(
  440,
  440,
  place(wheel({ size: 440, colours: ['#ffd257', '#7fd07a', '#6cc9f2', '#c79bf0', '#ffa75c', '#ff9fc4'] }), 0, 0, { angle: -30 }),
  prizes.map((name, i) => turn(i * 60, 220, 220, place(icon(name), 183, 52, { width: 74 }))),
);
/**
 * The same curve twice: the dark one, 15 wide, shows 3.5 on either side of the yellow one, 8 wide,
 * as an outline. Both paths have to be changed together.
 */
const rope = draw(90, 290, line('M66 6C46 90 78 160 62 216Q50 262 8 284', '#8a5340', 15), line('M66 6C46 90 78 160 62 216Q50 262 8 284', '#ffd257', 8));

/**
 * Here i is the place in the queue, counted from 0, and nth goes on to the figure. Places are
 * offsets within 女生父节点, so the last girl stands at 440, 140 from it, and moving the parent moves
 * the whole queue. The animations get the names zou and daiji, and plays and also must use those.
 */
const queuing = (nth: number, i: number) =>
  person({ look: 'woman', nth, animations: { zou: 'walk', daiji: 'idle' } }, { inside: '女生父节点', x: i * 110, y: i * 35, size: 0.82, plays: 'daiji', also: ['zou', 'daiji'] });

/**
 * The line about the magnet is tied to state 6-1, the same one that taking the magnet reaches,
 * while the line about the rope carries no condition.
 */
const regret = regrets({
  speaker: 'nv1',
  voice: 'woman',
  lines: [
    { state: ['6-1'], info: '转盘边吸着磁铁，能中才怪！' },
    { info: '他脚下还拽着根绳子！' },
  ],
});

/**
 * The rows of s999 go from most to least specific. With both tricks removed it clears the warning
 * and turns; warned before, it turns all the same; otherwise it just warns. So an untouched wheel
 * takes two taps to lose, as the losing road shows. Were the second row first, a player once
 * warned would keep the warning even after removing both tricks. The sound l2 is looked up in the
 * result of lines by its full text, so the two copies of that sentence must match to the letter;
 * the exclamation mark would hide a miss from the compiler.
 */
export default level15(61, {
  name: '十块转一次',
  title: '拆穿转盘，转出头奖',
  hint: '别急着转！转盘边上吸着磁铁，拿掉它。老板脚下还拴着绳子，用剪刀剪断，再转。',
  answer: ['转盘吸着磁铁，还拴着绳子：', '不拆掉，转到明年也没奖！'],
  room: room('park', { furnished: false }),
  music: 'festive',
  script: component(Level_15_61),
  data: { talkInfos: regret.talks },
  sounds: { ...regret.sounds, l2: lines('man', 'surprised', 'Vocal，这都能中，你应得的！')['Vocal，这都能中，你应得的！']! },
  things: {
    招牌: prop(signboard({ width: 330, height: 96 }), { x: 195, y: 330 }, node('字', { y: 7, color: 0xffe9a8 }, label('十块转一次', { size: 48 }))),
    架子: prop(draw(300, 330, line('M150 0L30 320M150 0L270 320', '#8a5340', 22)), { x: -95, y: -20 }),
    转盘: prop(fortune, { x: -95, y: 150 }),
    指针: prop(pointer(74), { x: -95, y: 372 }),
    s999: area({ x: -95, y: 150, width: 400, height: 400 }, node('转', { color: 0xc5283d }, label('转', { size: 62, outline: { color: 0xffffff, width: 10 } }))),
    磁铁: prop(icon('magnet'), { x: 140, y: 150, width: 110, angle: -90 }),
    女生父节点: area({ x: 65, y: -190, width: 10, height: 10 }),
    女生5: queuing(2, 4),
    女生4: queuing(5, 3),
    女生3: queuing(4, 2),
    女生2: queuing(3, 1),
    女生1: queuing(1, 0),
    laoban: person({ look: 'uncle', hat: 'cap', animations: { jingya: 'shocked', daiji: 'idle' } }, { x: -280, y: -190, plays: 'daiji', also: ['jingya', 'daiji'] }),
    绳子: prop(rope, { x: -168, y: -175, height: 290 }),
    新老板: person({ look: 'secretary', glasses: 'sun' }, { x: -280, y: -190, hidden: true, plays: '得意' }),
    起跑: area({ x: -185, y: -225, width: 10, height: 10 }),
    nv1: person('secretary', { x: -45, y: -225, size: 0.9 }),
    旋风腿打工人: person('secretary', { inside: '起跑', x: 140, y: 0, size: 0.9, plays: '跑', hidden: true }),
    旋风: prop(icon('tornado'), { inside: '旋风腿打工人', y: -120, width: 190 }),
    排队的老板: person({ look: 'uncle', mood: 'sad' }, { x: -45, y: -245, hidden: true }),
    摊子: prop(counter({ width: 230, height: 150 }), { x: -270, y: -370 }),
    剪刀: prop(icon('scissors'), { x: 120, y: -530, width: 130 }),
    ...regret.things,
    头奖: prop(signboard({ width: 560, height: 190 }), { x: 40, y: 335, hidden: true }, node('一', { y: 34, color: 0xffe9a8 }, label('头奖', { size: 56 })), node('二', { y: -28, color: 0xffffff }, label('本摊位一个', { size: 60 }))),
  },
  start: [say('laoban', '头奖超值！十块转一次！', 'sly'), say('nv1', '又是花生？！', 'angry'), finish('女生移动'), wait(0.8), say('nv1', '前面一百人，全是花生…', 'sad')],
  touches: {
    磁铁: onTake(hide('磁铁'), sound('pop'), reach('6-1'), say('nv1', '磁铁？怪不得不中！', 'angry')),
    绳子: onTap(shake('绳子', 0.4, 4), say('laoban', '那是…鞋带！鞋带！', 'scared')),
    // One does not even try.
    女生2: onTouch(say('女生2', '花生？我家里有！', 'happy'), finish('仅移动'), wait(0.8)),
    laoban: onTap(say('laoban', '公平公正，童叟无欺！', 'sly')),
    nv1: onTap(say('nv1', '转盘边上好像有东西…')),
  },
  items: {
    s999: [
      tapped({ if: ['6-1', '6-2'], removes: [WARNED] }, sound('slide'), handOver(finish('转盘'))),
      tapped({ if: [WARNED] }, sound('slide'), handOver(finish('转盘'))),
      tapped({ adds: [WARNED] }, say('nv1', '等等！这转盘有鬼！', 'scared')),
    ],
    剪刀: [
      dropped('绳子', { adds: ['6-2'] }, hide('剪刀', '绳子'), sound('cut'), say('laoban', '我的刹车！', 'scared')),
      dropped('laoban', {}, moveHome('剪刀'), say('laoban', '剪我干嘛！', 'scared')),
    ],
  },
  states: { win: ['6-1', '6-2', '2'], other: [WARNED] },
  won: [
    wait(0.75),
    play('nv1', '欢呼'),
    say('nv1', '跑一圈庆祝！头奖是啥？', 'happy'),
    popUp('头奖', 0.4),
    sound('gong'),
    say('laoban', '头奖是…我的摊位？！', 'surprised'),
    hide('laoban', '头奖', 'nv1'),
    show('新老板', '排队的老板'),
    say('新老板', '下一位！十块转一次！', 'happy'),
    say('排队的老板', '…我转一次。', 'sad'),
    wait(0.4),
  ],
  lost: [wait(1.8), say('laoban', '恭喜！又是花生！', 'happy'), regret.told, play('nv1', '哭', 0.8)],
  roads: {
    win: [tap('磁铁'), drag('剪刀', '绳子'), tap('s999')],
    lose: [tap('s999'), tap('女生2'), tap('s999')],
  },
});
