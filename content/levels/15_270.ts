/*
 * Has two swimmers freed from eight water ghosts, four on each side, by dragging a fitting object
 * to each. The tables of gifts and shocks give every object its icon, the word that sets off the
 * script's scene and the time the ghost talks; from these come the things, the drops and the
 * winning road. A drop hides the object, starts the scene, waits it out and only then hands touch
 * back. The mahjong tile is the trap: ghosts love it, and offering it again after the warning
 * loses.
 */
import { Level_15_270 } from '../../src/script/game/Game_15/Level_15_270';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, line, path } from '../art/shapes';
import { component, label, node, sprite } from '../kit';
import {
  byName, caption, drag, dropped, finish, handOver, hide, letTouch, level15, lines, lose, meanwhile, moveHome, moveTo,
  onTap, person, play, popUp, prop, put, risky, say, several, shake, show, sound, thing, wait, WARNED,
} from '../kit/level';

/**
 * Strings, not numbers, because they are joined into names such as 左鬼1, and the constant type lets
 * the compiler check those names one by one.
 */
const four = ['1', '2', '3', '4'] as const;
const sides = ['左', '右'] as const;
type Side = (typeof sides)[number];

/** Held out to either queue, with the word for it and how long the ghost talks. */
const gifts = {
  铜钱剑: ['dagger', '消失', 2.6],
  书: ['open-book', '消失', 1.9],
  黄符: ['scroll', '飘走', 1.4],
  手机: ['mobile-phone', '飘走', 4.1],
  钱: ['money-with-wings', '飘走', 2.6],
} as const satisfies Record<string, readonly [IconName, string, number]>;
/**
 * Here the word is passed on as it stands, without side or object, unlike the words of the gifts.
 * The number is again the length of the talk in seconds.
 */
const shocks = {
  泳裤: ['shorts', '脱衣服', 3.5],
  大太阳: ['sun-with-face', '掀荷叶', 3.9],
  童子尿: ['baby-bottle', '童子尿', 2.1],
} as const satisfies Record<string, readonly [IconName, string, number]>;
type Gift = keyof typeof gifts;
type Shock = keyof typeof shocks;
const all = { ...gifts, ...shocks };
/**
 * Gifts come first and shocks after, giving indices 0 to 7. That order decides where each object
 * lies and which side it goes to in the winning road.
 */
const names = Object.keys(all) as (Gift | Shock)[];
/**
 * Added to a shock's talking time before touch returns. It equals the two waits of 0.6 that follow
 * a gift.
 */
const TIDY = 1.2;
/**
 * Five objects in the upper row and four below, both centred. Index 0 gives x -284 and index 4
 * gives 284; index 5 starts the second row at -213 and index 8 ends it at 213. The eight objects
 * use 0 to 7, which leaves 8 for the mahjong tile.
 */
const spot = (i: number) => ({ x: (i % 5) * 142 - (i < 5 ? 284 : 213), y: i < 5 ? -440 : -555 });

/** The first in each queue stands beside the two and holds on to their feet. */
const places = [[190, -115], [295, 75], [150, 165], [280, 315]] as const;
/**
 * Returns the maker that several calls with a name and an index. The left side mirrors x, and nth
 * takes even numbers on the left and odd on the right, so no two of the eight share one. The
 * animation keys are also listed in also, and a slot such as 书 shows its picture only during the
 * animation named with it. The sword starts inactive in the hand.
 */
const ghost = (side: Side) => (_: string, i: number) =>
  person(
    {
      look: 'ghost',
      mood: 'sly',
      nth: i * 2 + (side === '左' ? 0 : 1),
      hair: (['long', 'bob', 'wavy', 'queue'] as const)[i],
      animations: { piaozou: 'shiver', dushu: 'shocked', kanshouji: 'love', naqian: 'bow', haixiu: 'shy', zheyang: 'refuse' },
      slots: {
        书: { on: 'handRight', picture: 'open-book', width: 90, during: ['dushu'] },
        手机: { on: 'handRight', picture: 'mobile-phone', width: 80, during: ['kanshouji'] },
        钱: { on: 'handRight', picture: 'money-with-wings', width: 100, during: ['naqian'] },
      },
    },
    {
      inside: `鬼${side}`,
      x: (side === '左' ? -1 : 1) * places[i]![0],
      y: places[i]![1],
      size: 0.56,
      also: ['piaozou', 'dushu', 'kanshouji', 'naqian', 'haixiu', 'zheyang'],
    },
    node('手里', { x: 40, y: -10 }, node('剑', { active: false, width: 70, height: 70 }, sprite(icon('dagger', { size: 70 })))),
  );

/** A gift is for a ghost that is still there; elsewhere it goes back. */
const everyGhost = <R>(make: (side: Side, ghost: `${Side}鬼${(typeof four)[number]}`) => R) =>
  sides.flatMap((side) => four.map((n) => make(side, `${side}鬼${n}`)));
/** They want to be rid of them, not to have more. */
const notUs = (name: Gift | Shock) =>
  (['小伙', '姑娘'] as const).map((who) => dropped(who, {}, moveHome(name), say(who, '别给我，给它们！', 'scared')));
const give = (name: Gift) => {
  const [, word, seconds] = gifts[name];
  // Dropping 书 on 左鬼2 finishes 左鬼消失_书, waits 1.9 + 0.6 = 2.5 seconds, finishes 鬼销毁_左 and waits 0.6
  // more. The removal must come after the talk, or the ghost would vanish in mid-sentence. Dropped
  // on a swimmer, the object goes home and can be used again.
  return [
    ...everyGhost((side, ghost) =>
      dropped(ghost, {}, hide(name), sound('magic'), finish(`${side}鬼${word}_${name}`), wait(seconds + 0.6), finish(`鬼销毁_${side}`), wait(0.6), handOver(letTouch(true))),
    ),
    ...notUs(name),
  ];
};
const shock = (name: Shock) => {
  const [, word, seconds] = shocks[name];
  // The side is ignored, since the word is the same whichever ghost is hit. For 泳裤 that is 脱衣服,
  // followed by a wait of 3.5 + 1.2 = 4.7 seconds, with no separate removal step as for a gift.
  return [
    ...everyGhost((_, ghost) => dropped(ghost, {}, hide(name), sound('magic'), finish(word), wait(seconds + TIDY), handOver(letTouch(true)))),
    ...notUs(name),
  ];
};

/** It holds on by itself, long after its ghost has gone. */
const arms = draw(
  130,
  190,
  path('M96 164Q20 158 12 84Q8 44 34 14Q28 54 46 88Q62 118 104 128z', '#cfe0eecc'),
  place(icon('hand-with-fingers-splayed-light', { recolour: { '#ffd7c2': '#dbe8f5', '#f3c07b': '#a9c4de' } }), 66, 126, { width: 54 }),
);
const ticket = draw(360, 220, box(0, 6, 360, 214, 18, '#b9324a'), box(0, 0, 360, 210, 18, '#fff8e8'), line('M30 72H330', '#e8c9a8', 5));
/**
 * Spoken in the order of the objects, from the sword to the bottle. A longer line needs a larger
 * number of seconds in its table, because the waits go by that and not by the sound.
 */
const voices = ['可恶，谁把这玩意儿丢水里了', 'Vocal？！我居然不存在！', '这次算你走运', '刷到好多男菩萨，好看爱看~', '谢谢老板，有事您尽管吩咐', '讨厌，你怎么可以耍流氓', '这光线也太强了，我没涂防晒啊', '我嘞个豆，居然是童子尿'];

/**
 * The swimmers and the clutching arms sit in 人和鬼, so a single move drags them all under on a loss
 * and moveHome brings them all back. 老水鬼 waits at y -800 and must be put there again, having sunk
 * to -950. The shore at zIndex 10 covers the sea, so its people have 11 and the ticket 12. The
 * winning road alternates sides, which gives four objects to each.
 */
export default level15(270, {
  name: '水鬼不松手',
  title: '水鬼拽脚！把它们都打发走',
  hint: '拖东西给鬼，八样能打发八个。可别陪鬼打麻将，它们巴不得你留下！',
  answer: ['给它一样事做，鬼就走了。', '打麻将？那就不走了！'],
  room: room('sea', { furnished: false }),
  music: ['恐怖关卡背景音乐', 'tense', 1],
  data: { downTimeNum: 180 },
  script: component(Level_15_270),
  sounds: lines('ghost', 'calm', ...voices),
  things: {
    鬼左: thing({}),
    鬼右: thing({}),
    ...several(four, '左鬼', ghost('左')),
    ...several(four, '右鬼', ghost('右')),
    人和鬼: thing({ y: -150 }),
    小伙: person('swimmer', { inside: '人和鬼', x: -52, size: 0.72, plays: '发抖' }),
    姑娘: person({ look: 'student', wear: 'sundress', hair: 'ponytail' }, { inside: '人和鬼', x: 52, size: 0.72, plays: '发抖' }),
    鬼左Node: prop(arms, { inside: '人和鬼', x: -100, y: -80 }),
    鬼右Node: prop(arms, { inside: '人和鬼', x: 100, y: -80, scaleX: -1 }),
    ...byName(names, (name) => {
      // The maker is given a name and no index, so the place is looked up from the order of names.
      const i = names.indexOf(name);
      return prop(icon(all[name][0]), { ...spot(i), width: 76 }, caption(name, -50, 27, 0x1f3a6a));
    }),
    麻将: prop(icon('mahjong-red-dragon'), { ...spot(8), width: 76 }, caption('麻将', -50, 27, 0x1f3a6a)),
    老水鬼: person({ look: 'ghost', beard: 'long', hair: 'bald' }, { x: 0, y: -800, size: 0.9 }),
    岸上: thing({ width: 750, height: 1250, hidden: true, zIndex: 10 }, node('景', {}, sprite(room('riverside')))),
    上岸小伙: person('swimmer', { x: -200, y: -190, hidden: true, zIndex: 11 }),
    上岸姑娘: person({ look: 'student', wear: 'sundress', hair: 'ponytail' }, { x: -40, y: -190, hidden: true, zIndex: 11 }),
    保安: person('policeman', { x: 560, y: -170, zIndex: 11 }),
    罚单: prop(ticket, { x: 0, y: 330, hidden: true, zIndex: 12 }, node('题', { y: 62, color: 0xb9324a }, label('公园罚单', { size: 42 })), node('钱', { y: -24, color: 0xb9324a }, label('野泳 两百元', { size: 46 }))),
  },
  start: [say('小伙', '水鬼！快给它们点东西！', 'scared'), say('姑娘', '脚…被拽住了！', 'scared')],
  touches: {
    小伙: onTap(say('小伙', '快给它们东西！我憋不住了！', 'scared')),
    姑娘: onTap(say('姑娘', '说好的潜水体验呢？', 'sad')),
    ...byName(everyGhost((_, ghost) => ghost), (ghost) => onTap(say(ghost, ghost.startsWith('左') ? '三缺二，来陪我们嘛…' : '水里可凉快了…'))),
  },
  items: {
    // They have waited for this.
    麻将: everyGhost((_, ghost) => risky('麻将', ghost, ['小伙', '别打麻将！一打一百年！'], hide('麻将'), sound('magic'), lose())).flat(),
    ...byName(Object.keys(gifts) as Gift[], give), ...byName(Object.keys(shocks) as Shock[], shock),
  },
  states: { other: [WARNED] },
  won: [
    hide('鬼左Node', '鬼右Node'),
    sound('splash'),
    show('岸上', '上岸小伙', '上岸姑娘'),
    play('上岸姑娘', '欢呼'),
    say('上岸小伙', '上岸了！我们上岸了！', 'happy'),
    meanwhile(play('保安', '走')),
    moveTo('保安', { x: 190, y: -170 }, 0.8),
    play('保安', '待机'),
    say('保安', '上岸了？正好。'),
    popUp('罚单'),
    sound('gong'),
    play('上岸小伙', '惊讶'),
    play('上岸姑娘', '惊讶', 0.9),
    say('上岸姑娘', '…要不，再下去躲躲？', 'sly'),
    wait(0.4),
  ],
  lost: [
    sound('bubbles'),
    moveTo('老水鬼', { x: 0, y: -330 }, 0.5),
    say('老水鬼', '三缺二！可算等到了！', 'happy'),
    shake('人和鬼', 0.5, 8),
    meanwhile(moveTo('人和鬼', { x: 0, y: -800 }, 0.9)),
    moveTo('老水鬼', { x: 0, y: -950 }, 0.9),
  ],
  revived: [put('老水鬼', { x: 0, y: -800 }), moveHome('人和鬼'), say('小伙', '憋住气！再来！', 'scared')],
  roads: { win: names.map((name, i) => drag(name, `${sides[i % 2]!}鬼4`)), lose: [drag(names[0]!, '左鬼4'), drag('麻将', '右鬼4'), drag('麻将', '右鬼4')] },
});
