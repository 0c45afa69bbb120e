/*
 * Builds a cinema puzzle in which seven disturbances must be settled before a seat comes free.
 * Taps settle some through reach, drops settle others through adds, and both leave a numbered
 * state behind. Those states also choose what the old man says while the bags still block the
 * seat. Dragging 小王 to c4 wins, and knocking twice on the old man loses.
 */
import { Level_15_118 } from '../../src/script/game/Game_15/Level_15_118';
import { armchair } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, glow, line, oval, path } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  byName, drag, dropped, hide, level15, lose, meanwhile, moveHome, onKnocks, onTake, onTap, onTouch, person, play, popUp, prop, reach,
  say, shake, show, sound, tap, tapped, wait, wear, win,
} from '../kit/level';

const screen = draw(640, 420, box(0, 0, 640, 420, 26, '#8f9bb5'), box(20, 20, 600, 380, 14, '#14112b'));
/**
 * Drawn from back to front: the coat, the backpack over it, the shopping bags on top.
 */
const belongings = draw(190, 190, place(icon('coat'), 78, 0, { width: 108 }), place(icon('backpack'), 4, 24, { width: 108 }), place(icon('shopping-bags'), 46, 88, { width: 102 }));
const freeSeat = draw(220, 200, place(armchair({ width: 220, colour: '#ffb02e' }), 0, 0));
/**
 * In a path, t mirrors the last curve, so the waves swing up and down by turns. The first line
 * runs from 12 to 84, the second from 30 to 102, which leaves room for the stroke within 110.
 */
const stink = draw(110, 60, line('M12 46q12 -14 24 0t24 0t24 0M30 20q12 -14 24 0t24 0', '#b6d94a', 8));
const crisps = draw(
  90,
  112,
  path('M4 10l10 -8 10 8 11 -8 10 8 10 -8 11 8 10 -8 10 8L82 104H8z', '#ffc21f'),
  oval(45, 58, 27, 21, '#fff3c4'),
  oval(47, 58, 16, 13, '#e8971e'),
);
const sock = draw(62, 34, box(0, 0, 62, 34, 13, '#4f8fe0'), box(0, 8, 62, 7, 0, '#ffd35c'));
/**
 * The glow fades to its own colour with zero alpha, so the rim turns transparent without shifting
 * in hue.
 */
const projector = draw(240, 120, box(20, 10, 200, 96, 16, '#2e2440'), disc(120, 58, 58, glow('#fff3c4', '#fff3c400')), disc(120, 58, 20, '#fffbe6'));

/**
 * Places of the sitters as x and y, four columns in two rows. The front row has no entry at x 93,
 * because that is the blocked seat, built separately with its bags.
 */
const seats = { a: [-278, 165], b: [-93, 165], c: [93, 165], d: [278, 165], e: [-278, -110], f: [-93, -110], g: [278, -110] } as const;
/**
 * Object.keys returns plain strings; the cast keeps the seat names, so a lookup in seats still
 * type-checks.
 */
const row = Object.keys(seats) as (keyof typeof seats)[];
/**
 * The chairs are set 45 lower than the sitters: -110 becomes -155, which is also the height of the
 * blocked seat. Callers override by spreading this first, as with the sleeper's pose or the larger
 * size of 薯片弟.
 */
const sits = (seat: keyof typeof seats) => ({ x: seats[seat][0], y: seats[seat][1], size: 0.72, plays: '坐' });
/**
 * These clap at the end, and those awake also turn angry on a loss and sit again on revival. The
 * old man and the baby are not in it, so they take no part.
 */
const audience = ['手机哥', '妈妈', '帽子姐', '呼噜叔', '薯片弟', '脚臭哥'] as const;
/** One of them sleeps through whatever is given away. */
const awake = audience.filter((who) => who !== '呼噜叔');

/**
 * Shared by the sleeper and his snoring sign, so a tap on either one gives state 7 and removes the
 * sign.
 */
const wakes = onTouch(sound('boing'), hide('呼噜'), play('呼噜叔', '坐'), reach('7'), say('呼噜叔', '演到哪儿了？', 'surprised'));
/** Why nobody takes his bags from the seat yet. */
const disturbances = {
  '1': '手机还响着呢，谁顾得上拿包？',
  '2': '宝宝哭成这样，谁顾得上拿包？',
  '3': '大帽子挡着，看不见拿包！',
  '7': '呼噜这么响，谁顾得上拿包？',
  '8': '薯片咔嚓咔嚓，谁顾得上拿包？',
  '9': '谁脱鞋了？熏得拿不动包！',
  '10': '喇叭这么吵，谁顾得上拿包？',
} as const;
type Disturbance = keyof typeof disturbances;
/**
 * Keys that look like whole numbers come out in rising order, however they are written above, so
 * 10 follows 9. The list below pairs a complaint with the states before it and is then reversed,
 * longest first. With 1 and 3 settled but not 2, the longest list that fits is just 1, and the
 * words are about the crying baby.
 */
const disturbing = Object.entries(disturbances) as [Disturbance, string][];
/** The first of them that is still there, told by the states of those before it. */
const stillThere = disturbing.map(([, words], i) => [disturbing.slice(0, i).map(([state]) => state), words] as const).reverse();

/**
 * The bags give the same complaint whether they are tapped or 小王 is dropped on them, but the drop
 * also sends him home. c4 starts hidden, and on the winning road it is the target once the seven
 * are settled. The sock gag with the sleeper is barred once state 7 is held, as he would no longer
 * be snoring. The winning scene hides the big screen again before the faces and the clapping,
 * which it would otherwise cover.
 */
export default level15(118, {
  name: '看场安静的电影',
  title: '让全场安静，帮小王坐到7号座',
  hint: [
    ['1', '手机响个不停，点一下关掉。'],
    ['2', '宝宝哭了，把奶瓶拖给他。'],
    ['3', '大帽子挡住后面了，拿下来！'],
    ['7', '有人打呼噜，点他，叫醒！'],
    ['8', '薯片太脆了，换根香蕉，软的不响。'],
    ['9', '谁脱鞋了？袜子给他穿上。'],
    ['10', '卖瓜子的喇叭，也点一下关掉。'],
    ['坐下', '大家把包拿走了！把小王拖到7号座。别问看过的大爷。'],
  ],
  room: room('shop', { furnished: false, wall: '#6b5478', floor: '#4a3a5c', accent: '#8a3f5c' }),
  music: 'tense',
  script: component(Level_15_118),
  things: {
    放映窗: prop(projector, { x: 0, y: 415 }),
    ...byName(row, (seat) => prop(armchair({ width: 180, colour: '#d9485f' }), { x: seats[seat][0], y: seats[seat][1] - 45 })),
    手机哥: person('clerk', sits('a')),
    铃声: prop(icon('mobile-phone'), { x: -250, y: 80, width: 74 }),
    妈妈: person('mum', sits('b')),
    宝宝: person('baby', { x: -93, y: 66, size: 0.74, plays: '哭' }),
    帽子姐: person('richLady', sits('c')),
    大帽子: prop(icon('womans-hat'), { x: 93, y: 295, width: 230 }),
    呼噜叔: person({ look: 'uncle', mood: 'calm' }, { ...sits('d'), plays: '睡觉' }),
    呼噜: prop(icon('zzz'), { x: 320, y: 300, width: 90 }),
    薯片弟: person('fatBoy', { ...sits('e'), size: 0.85 }),
    薯片: prop(crisps, { x: -270, y: -195, width: 80 }),
    脚臭哥: person(
      {
        look: 'student',
        shoes: 'bare',
        slots: {
          左袜: { on: 'footLeft', picture: sock, shown: false, x: 12, y: -9 },
          右袜: { on: 'footRight', picture: sock, shown: false, x: 12, y: -9 },
        },
      },
      sits('f'),
    ),
    脚臭: prop(stink, { x: -60, y: -215 }),
    占着的座: prop(armchair({ width: 180, colour: '#d9485f' }), { x: 93, y: -155 }),
    行李: prop(belongings, { x: 93, y: -125 }),
    c4: prop(freeSeat, { x: 93, y: -140, hidden: true }, node('字', { y: 20, color: 0x8a2f3a }, label('7号', { size: 54 }))),
    坐下的小王: person('courier', { ...sits('g'), x: 93, hidden: true }),
    大爷: person('grandpa', sits('g')),
    小王: person({ look: 'courier', holds: 'ticket' }, { x: -265, y: -425, size: 0.75 }),
    卖瓜子的: person('auntie', { x: 285, y: -420, size: 0.75 }),
    喇叭: prop(icon('megaphone'), { x: 192, y: -418, width: 100 }),
    奶瓶: prop(icon('baby-bottle'), { x: -130, y: -530, width: 92 }),
    香蕉: prop(icon('banana'), { x: -15, y: -530, width: 100 }),
    袜子: prop(icon('socks'), { x: 105, y: -530, width: 100 }),
    银幕: prop(screen, { x: 0, y: 120, hidden: true }, node('字', { color: 0xffffff }, label('剧 终', { size: 120 }))),
  },
  start: [meanwhile(shake('铃声', 1, 14), shake('喇叭', 1, 10)), say('卖瓜子的', '瓜子饮料矿泉水！', 'happy'), say('小王', '我就想安静看场电影…', 'sad')],
  touches: {
    铃声: onTouch(sound('click'), hide('铃声'), reach('1'), say('手机哥', '哦，忘关了。')),
    大帽子: onTake(sound('whoosh'), hide('大帽子'), reach('3'), say('帽子姐', '哎呀，人家没洗头！', 'surprised')),
    呼噜: wakes,
    呼噜叔: wakes,
    手机哥: onTap(say('手机哥', '谁的手机？吵死了！')),
    c4: onTap(say('大爷', '7号空了！快叫他来坐！', 'happy')),
    喇叭: onTouch(sound('click'), hide('喇叭'), reach('10'), say('卖瓜子的', '行行行，我小声卖。')),
    大爷: onKnocks(2, say('大爷', '我看过三遍！再问我可说了！', 'sly'), lose()),
    卖瓜子的: onTap(say('卖瓜子的', '前面的腿收一下！')),
  },
  items: {
    行李: stillThere.map(([settled, words]) => tapped({ if: settled }, say('大爷', words))),
    薯片弟: [tapped({ if: ['8'] }, say('薯片弟', '香蕉真软，没声儿！', 'happy')), tapped({}, say('薯片弟', '咔嚓！咔嚓！真脆！', 'happy'))],
    脚臭哥: [tapped({ if: ['9'] }, say('脚臭哥', '脚暖和了，真好。', 'happy')), tapped({}, say('脚臭哥', '脱了鞋，脚有点凉…', 'sad'))],
    奶瓶: [
      dropped('宝宝', { adds: ['2'] }, sound('bubbles'), hide('奶瓶'), play('宝宝', '开心'), say('妈妈', '谢谢！可算不哭了。', 'happy')),
      dropped('薯片弟', {}, say('薯片弟', '我早断奶了！', 'angry')),
      dropped('大爷', {}, say('大爷', '我喝？牙都没了，也行…', 'sly')),
    ],
    香蕉: [
      dropped('薯片弟', { adds: ['8'] }, sound('pop'), hide('香蕉', '薯片'), play('薯片弟', '吃'), say('薯片弟', '香蕉一点都不响！', 'happy')),
      dropped('宝宝', {}, say('妈妈', '他还没长牙呢！')),
      dropped('脚臭哥', {}, say('脚臭哥', '我不饿，我脚凉。', 'sad')),
    ],
    袜子: [
      dropped('脚臭哥', { adds: ['9'] }, sound('magic'), hide('袜子', '脚臭'), wear('脚臭哥', '左袜', '左袜'), wear('脚臭哥', '右袜', '右袜'), say('脚臭哥', '不好意思…', 'sad')),
      dropped('宝宝', {}, say('妈妈', '拿开！大人的袜子！', 'angry')),
      dropped('呼噜叔', { unless: ['7'] }, say('呼噜叔', '呼…好香…呼…')),
      dropped('卖瓜子的', {}, say('卖瓜子的', '堵我的嘴？没门！', 'angry')),
    ],
    小王: [
      dropped('c4', { adds: ['坐下'] }, hide('小王'), show('坐下的小王'), sound('drop'), win()),
      ...stillThere.map(([settled, words]) => dropped('行李', { if: settled }, moveHome('小王'), say('大爷', words))),
      dropped('大爷', {}, say('大爷', '这座有人！我不是人？', 'angry')),
      dropped('脚臭哥', {}, say('小王', '呕…我要坐7号！', 'scared')),
      dropped('薯片弟', {}, say('薯片弟', '别坐我腿上！', 'angry')),
    ],
  },
  states: { other: ['1', '2', '3', '7', '8', '9', '10', '坐下'] },
  won: [
    say('坐下的小王', '终于安静了！开始看！', 'happy'),
    wait(0.4),
    sound('gong'),
    popUp('银幕'),
    wait(1.6),
    hide('银幕'),
    play('坐下的小王', '惊讶'),
    say('坐下的小王', '剧…剧终？！', 'surprised'),
    audience.map((who) => play(who, '鼓掌')),
    sound('cheer'),
    say('大爷', '这结局，看三遍都哭！', 'happy'),
  ],
  lost: [
    say('大爷', '凶手就是那个管家！', 'happy'),
    sound('gasp'),
    awake.map((who) => play(who, '生气')),
    say('手机哥', '大爷！！', 'angry'),
    play('小王', '哭'),
    say('小王', '我还没坐下呢…', 'sad'),
  ],
  revived: [awake.map((who) => play(who, '坐')), play('小王', '待机'), say('大爷', '放心，下一部我没看过。')],
  roads: {
    win: [
      tap('铃声'), drag('奶瓶', '宝宝'), tap('大帽子'), tap('呼噜'), drag('香蕉', '薯片弟'), drag('袜子', '脚臭哥'), tap('喇叭'), drag('小王', 'c4'),
    ],
    lose: [tap('大爷', 2)],
  },
});
