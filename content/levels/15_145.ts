/*
 * Builds a level with an office above and a farm below, where things from one place fill the needs
 * of the other before two people change places. Eleven chores are ticked off on a checklist; most
 * are drops made by one helper, the rest a swipe, a long press and three knocks. A twelfth state
 * is reached through a list in which the colleague speaks, and only with all twelve does the
 * exchange count as timely. Trying it too early brings one telling-off, and the next attempt goes
 * through regardless, which is how the lose road runs.
 */
import { Level_15_145 } from '../../src/script/game/Game_15/Level_15_145';
import { scarecrow, seedlings, wateringCan, wheat } from '../art/garden';
import { icon } from '../art/icons';
import { cottage, haystack } from '../art/landscape';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, inside } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  again, area, checklist, drag, dropped, finish, handOver, hide, hold, letTouch, level15, meanwhile, moveBy, moveHome,
  moveTo, onDrop, onHold, onSwipe, onTap, onKnocks, person, play, popUp, prop, reach, say, shake, sound, swipe, tap, turnTo,
  wait, type Acts,
} from '../kit/level';

/** The office lies over the farm. */
const twoWorlds = draw(
  750,
  1250,
  place(room('field', { furnished: false }), 0, 0),
  inside(box(0, 0, 750, 604, 0, '#fff'), place(room('office'), 0, -400)),
  box(0, 600, 750, 14, 0, '#ffffff'),
);

/**
 * Used both as the starting places and as the goals of the exchange, so the two men end up exactly
 * where the other one stood.
 */
const inOffice = { x: -150, y: 190 };
const inField = { x: -95, y: -300 };

/** What both places lack. */
const chores = checklist(
  {
    1: icon('necktie'),
    2: icon('blackbird'),
    3: icon('herb'),
    4: wateringCan,
    5: icon('pile-of-poo'),
    6: wheat,
    7: icon('glass-of-milk'),
    8: icon('printer'),
    9: icon('ear-of-corn'),
    10: icon('mouse'),
    11: icon('spider-web'),
  },
  { y: 18, width: 640 },
);

/** One thing done; the script looks what comes of it. */
const done = <const S extends keyof typeof chores.wanted>(state: S) => [chores.tick(`${state}`), handOver(finish('updateGame'))];
/**
 * The chores of the office. Number 8, the printer, is done by knocking and not through given, but
 * it must be listed, as the last drop has to know whether it is done.
 */
const office = ['7', '8', '9', '10', '11'] as const;
/** When the office has all, somebody speaks as soon as this was heard. Otherwise the player goes on meanwhile. */
const given = <const I extends string, const T extends string, const S extends keyof typeof chores.wanted, const N extends string>(
  item: I,
  to: T,
  state: S,
  ...acts: Acts<N, never, never>[]
) => {
  // Names the rules may act on: the item, its target, whatever the extra acts touch, and the tick
  // that belongs to this chore.
  type All = I | T | N | `勾${S}`;
  // States the rules may ask for or add: the chore itself and those of the office.
  type Done = `${S}` | (typeof office)[number];
  // as const keeps the single literal, such as '7', instead of widening it to string.
  const adds = [`${state}`] as const;
  // What else the office needs. For 7 this leaves 8, 9, 10 and 11; for a farm chore such as 1
  // nothing is removed and five remain.
  const others = office.filter((each) => each !== adds[0]);
  // True if the filter took one away, which happens only when this chore is one of the office's: 4
  // < 5 for 7, but 5 < 5 fails for 1.
  const isOffice = others.length < office.length;
  // The conditional rule stands first, because the second has no condition and would fit as well.
  // Suppose 7, 8, 9 and 10 are done and 蜘蛛网 is dropped on 天线: the first rule applies, the net pops
  // up, the colleague speaks, and only then come the tick and updateGame. With 8 still open the
  // second applies and ticks at once, before the words. Farm chores get the second rule only.
  return [
    ...(isOffice ? [dropped<T, Done, All>(to, { if: others, adds }, hide(item), sound('right'), acts, done(state))] : []),
    dropped<T, Done, All>(to, { adds }, hide(item), sound('right'), done(state), acts),
  ];
};

/**
 * Both walk at the same time for 0.5, and the wait of 0.6 lets them arrive before the script hears
 * of the exchange. Shortening the wait below the walk would report it while they are still moving.
 */
const swapped = [
  sound('whoosh'),
  meanwhile(moveTo('小李', inField, 0.5), moveTo('老王', inOffice, 0.5)),
  wait(0.6),
  handOver(finish('交换人物')),
];

/**
 * One more than the checklist has: 12 is no chore but is reached at the end of the list 同事使唤.
 * changesWith asks for all of them in its first rule, which therefore must stay ahead of the
 * others. That rule also removes 急, so an earlier telling-off leaves no trace, while an exchange
 * made too early keeps it.
 */
const all = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12'] as const;
/** One takes the other's place; whoever tries it too early is told off once. */
const changesWith = <const W extends string, const O extends string>(who: W, other: O) => [
  dropped(other, { if: all, removes: ['急'] }, swapped),
  dropped(other, { if: ['急'] }, swapped),
  dropped<O, '急', W | O | '同事'>(other, { adds: ['急'] }, moveHome(who), say('同事', '活没干完，谁都别想溜！', 'angry')),
];

/** Neither of the two needs anything himself, but each knows where it is missing. */
const missingIn = (place: '村里' | '城里') => [
  dropped('老王', {}, say('老王', place === '城里' ? '我不缺，看看城里缺啥！' : '我不缺，看看地里缺啥！')),
  dropped('小李', {}, say('小李', place === '城里' ? '我只缺觉，看看同事缺啥！' : '我不缺，看看村里缺啥！')),
];

/**
 * Several results lie ready as hidden props, such as 打领带, 鼠标 and 网, and are popped up by the chore
 * that earns them. 麦子 has the position and width of 苗, so the ripe field takes the place of the
 * seedlings without a jump. 老鼠 has its own rule for 同事, who is scared of it, instead of the
 * general hints. The gestures in the win road go beyond their thresholds: a swipe of 80 for 50 and
 * a hold of 1 for 0.8. Reviving walks both men home, since an early exchange has moved them.
 */
export default level15(145, {
  name: '交换人生',
  title: '城里村里互借东西，忙完再换人',
  hint: [
    ['6', '村里缺的，城里有：稻草人想打扮，乌鸦最怕吵。拔草、浇水、施肥，再按住苗不放！'],
    ['12', '城里缺的，村里有：电脑缺只…鼠标，天线缺张网，同事又渴又饿。打印机嘛，欠敲！'],
    ['换了', '两边都忙完了，把小李和老王换一换！'],
  ],
  answer: [
    '村里：领带给稻草人，喇叭赶乌鸦，拔草、浇水、施肥，再按住麦田',
    '城里：牛奶和玉米给同事，老鼠给电脑，蜘蛛网给天线，拍打打印机',
  ],
  room: twoWorlds,
  music: 'playful',
  data: { downTimeNum: 150 },
  script: component(Level_15_145),
  things: {
    电脑: area({ x: -45, y: 455, width: 460, height: 130 }),
    鼠标: prop(icon('mouse'), { x: 196, y: 424, width: 52, hidden: true }),
    天线: prop(icon('satellite-antenna'), { x: -312, y: 442, width: 80 }),
    网: prop(icon('spider-web'), { x: -275, y: 480, width: 66, hidden: true }),
    领带: prop(icon('necktie'), { x: 26, y: 432, width: 66 }),
    打印机: prop(icon('printer'), { x: 290, y: 130, width: 120 }),
    同事: person('secretary', { x: 95, y: 190, size: 0.62 }),
    喇叭: prop(icon('megaphone'), { x: -300, y: 90, width: 84 }),
    房子: prop(cottage({ width: 210 }), { x: 255, y: -95 }),
    草垛: prop(haystack({ width: 170 }), { x: 40, y: -130 }),
    稻草人: prop(scarecrow, { x: -280, y: -195, width: 150 }),
    打领带: prop(icon('necktie'), { inside: '稻草人', y: -20, width: 54, hidden: true }),
    乌鸦: prop(icon('blackbird'), { x: -205, y: -90, width: 76 }),
    蜘蛛网: prop(icon('spider-web'), { x: 325, y: -115, width: 74 }),
    奶牛: person('cow', { x: 215, y: -310, size: 0.62 }),
    牛奶: prop(icon('glass-of-milk'), { x: 90, y: -365, width: 70 }),
    肥料: prop(icon('pile-of-poo'), { x: 325, y: -395, width: 70 }),
    苗: prop(seedlings, { x: -95, y: -515, width: 430 }),
    麦子: prop(wheat, { x: -95, y: -515, width: 430, hidden: true }),
    杂草: prop(icon('herb'), { x: -130, y: -490, width: 110 }),
    老王: person('farmer', { ...inField, size: 0.62 }),
    小李: person('clerk', { ...inOffice, size: 0.62 }),
    水壶: prop(wateringCan, { x: 200, y: -545, width: 100 }),
    玉米: prop(icon('ear-of-corn'), { x: 315, y: -545, width: 84 }),
    老鼠: prop(icon('mouse'), { x: -310, y: -365, width: 84 }),
    长按麦田: area({ x: -95, y: -515, width: 430, height: 160, hidden: true }),
    手指: prop(
      icon('backhand-index-pointing-down'),
      { inside: '长按麦田', y: 60, width: 90 },
      node('按住', { x: 130, y: 6, color: 0xffffff }, label('按住不放', { size: 38, outline: { color: 0x3f6b34, width: 7 } })),
    ),
    ...chores.things,
    电话: prop(icon('mobile-phone-with-arrow'), { x: 10, y: -330, width: 90, hidden: true, voice: 'woman' }),
  },
  lists: {
    同事使唤: [
      say('同事', '再写个周报！', 'happy'),
      play('小李', '哭', 0.5),
      play('小李', '待机'),
      meanwhile(say('小李', '我想去种地…', 'sad')),
      // The next deed ends it all.
      wait(0.8),
      reach('12'),
      letTouch(true),
    ],
  },
  start: [say('小李', '上班好累…', 'sad'), say('老王', '种地好累…', 'sad')],
  touches: {
    杂草: onSwipe('Top', 50, sound('pop'), hide('杂草'), reach('3'), done(3)),
    长按麦田: onHold(
      0.8,
      sound('magic'),
      hide('长按麦田', '苗'),
      popUp('麦子'),
      reach('6'),
      done(6),
      say('老王', '想吹空调！', 'sad'),
    ),
    打印机: [
      ...onKnocks(3, [sound('knock'), shake('打印机', 0.3, 10)], sound('right'), reach('8'), say('同事', '果然要靠打！', 'happy'), done(8)),
      again(onDrop(['同事', '小李', '老王'], moveHome('打印机'), say('同事', '它不缺人，欠敲！', 'angry'))),
    ],
    同事: onTap(say('同事', '没网没鼠标没奶茶！', 'angry')),
    小李: onTap(say('小李', '周报、日报、月报…', 'sad')),
    老王: onTap(say('老王', '忙完再换，急啥！', 'happy')),
    奶牛: onTap(say('奶牛', '哞～', 'happy')),
  },
  items: {
    领带: [...given('领带', '稻草人', 1, popUp('打领带'), say('老王', '像个村长！', 'happy')), ...missingIn('村里')],
    喇叭: [...given('喇叭', '乌鸦', 2, turnTo('乌鸦', 30, 0.1), moveBy('乌鸦', { x: -300, y: 120 }, 0.5), hide('乌鸦')), ...missingIn('村里')],
    水壶: [...given('水壶', '苗', 4, sound('splash')), ...missingIn('村里')],
    肥料: [...given('肥料', '苗', 5, say('老王', '庄稼爱吃！', 'happy')), ...missingIn('村里')],
    牛奶: [...given('牛奶', '同事', 7, say('同事', '鲜奶拿铁！', 'happy')), ...missingIn('城里')],
    玉米: [...given('玉米', '同事', 9, say('同事', '减脂餐！', 'happy')), ...missingIn('城里')],
    老鼠: [
      ...given('老鼠', '电脑', 10, popUp('鼠标'), say('同事', '这鼠标会自己跑！', 'surprised')),
      dropped('同事', {}, moveHome('老鼠'), say('同事', '啊——！给电脑，别给我！', 'scared')),
    ],
    蜘蛛网: [...given('蜘蛛网', '天线', 11, popUp('网'), say('同事', '有网啦！', 'happy')), ...missingIn('城里')],
    小李: changesWith('小李', '老王'),
    老王: changesWith('老王', '小李'),
  },
  states: { win: all, other: ['急', '换了'] },
  won: [
    play('老王', '得意'),
    say('小李', '空气真好！', 'happy'),
    sound('phone'),
    popUp('电话'),
    say('电话', '在吗？改个方案。'),
    play('小李', '哭'),
    say('老王', '排好队，开饭啦！', 'happy'),
    play('老王', '大笑'),
    play('同事', '惊讶', 1.4),
  ],
  lost: [
    play('小李', '惊讶'),
    say('同事', '你的活谁干？！', 'angry'),
    say('小李', '地里也没干…', 'sad'),
    play('老王', '头晕'),
    play('小李', '哭', 1.2),
  ],
  revived: [
    meanwhile(moveHome('小李'), moveHome('老王')),
    play('小李', '待机'),
    play('老王', '待机'),
    say('老王', '干完活再换！', 'happy'),
  ],
  roads: {
    win: [
      drag('领带', '稻草人'),
      drag('喇叭', '乌鸦'),
      swipe('杂草', 0, 80),
      drag('水壶', '苗'),
      drag('肥料', '苗'),
      hold('长按麦田', 1),
      drag('牛奶', '同事'),
      drag('玉米', '同事'),
      drag('老鼠', '电脑'),
      drag('蜘蛛网', '天线'),
      tap('打印机', 3),
      drag('小李', '老王'),
    ],
    lose: [drag('老王', '小李'), drag('老王', '小李')],
  },
});
