/*
 * Builds a search in which a mother takes ten hidden treasures from her son's room. Most finds run
 * through seize, which pops the thing up, carries it over the crate, hides it, ticks it off the
 * checklist, reaches its state and checks for the win. That check follows every find because any
 * of them may be the last. The television behind the map and the gift in the boy's arms don't go
 * into the crate, so they spell out the tick, the state and the check themselves. Touching the
 * diary twice loses the level.
 */
import { Level_15_90 } from '../../src/script/game/Game_15/Level_15_90';
import { bed, bookshelf, plant, rug, television } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { crate } from '../art/props';
import { room } from '../art/rooms';
import { box, path } from '../art/shapes';
import { component, node, sprite } from '../kit';
import {
  area, checklist, checkWin, hide, hold, level15, lose, moveHome, moveOver, moveTo, onKnocks, onRub, onTake, onTap,
  onTouch, person, play, popUp, prop, reach, rub, say, shake, sound, swipe, tap, turnTo, type Acts,
} from '../kit/level';

/**
 * A lump under cloth, used for the blanket and for the rug in their own colours. The T command
 * mirrors the first control point: (20, 10) reflected through the top at (95, 6) gives (170, 2),
 * so both halves meet without a corner. The closing Z draws the flat underside at y 78, and the
 * shine comes second so that it lies on the left shoulder. Each lump has the same position as the
 * find beneath it, for example (235, -60) for s3 and 光盘, so the find pops up right where the lump
 * was.
 */
const bump = (colour: string, shine: string) =>
  draw(190, 80, path('M4 78Q20 10 95 6T186 78Z', colour), path('M40 44Q60 20 96 20Q64 30 52 52Z', shine));

/**
 * The grey box starts 4 units lower than the white one and ends at y 62, the full height of the
 * picture, while the white one ends at 56. That leaves a 6 unit edge below that gives the pillow
 * its thickness. It shares its position with 遥控器, and its touch hides the pillow before that find
 * pops up, so the two don't cover each other.
 */
const pillow = draw(104, 62, box(0, 4, 104, 58, 26, '#d9d3e6'), box(0, 0, 104, 56, 26, '#ffffff'));

/** Its own yellow is lost on his shirt. */
const gift = icon('wrapped-gift', { recolour: { '#fcd53f': '#7fd6e8', '#ffb02e': '#3fa9c9' } });

/** All that he hides. */
const hidden = checklist({
  1: icon('video-game'),
  2: icon('joystick'),
  3: icon('dvd'),
  4: icon('electric-plug'),
  6: icon('kite'),
  9: icon('mobile-phone'),
  10: icon('battery'),
  12: icon('racing-car'),
  11: icon('television'),
  13: icon('red-question-mark'),
});

/** Mum has found something: it goes into her crate. Any find may be the last one. */
const seize = <const N extends string, const S extends `${keyof typeof hidden.wanted}`>(
  thing: N,
  state: S,
  words: string,
): Acts<N | '没收箱' | '妈妈' | `勾${S}`, never, S> => [
  popUp(thing),
  sound('magic'),
  moveOver(thing, '没收箱', 0.4),
  hide(thing),
  sound('thud'),
  hidden.tick(state),
  reach(state),
  say('妈妈', words, 'angry'),
  checkWin(),
];

/**
 * The state numbers skip 5, 7 and 8, and the same ten must appear in the checklist, the hints and
 * the win list: a number added to the win list without a find that reaches it would make the level
 * impossible to win. The sparkling area c11 covers the map and is hidden first, then the map turns
 * and drops away, and the television stays on the wall. The boy's arms tell a rub from a tap:
 * rubbing gives up the gift, tapping just earns a plea. The diary's first knock warns and its
 * second loses.
 */
export default level15(90, {
  name: '没收大作战',
  title: '搜出儿子藏的所有宝贝',
  hint: [
    ['1', '书架顶上那本字典厚得可疑，点一下。'],
    ['2', '书架顶上的小熊肚子鼓鼓的，点一下。'],
    ['3', '床上的被子鼓了个包，掀开看看！'],
    ['4', '地毯鼓了个包，掀开看看！'],
    ['6', '书架顶上露出一只风筝，拿下来！'],
    ['9', '枕头底下压着东西，掀起来。'],
    ['10', '窗台上的花盆，土里埋着东西。'],
    ['12', '床边开出来一辆赛车，没收！'],
    ['11', '墙上的地图在闪光，揭开它！'],
    ['13', '儿子怀里还抱着一件！来回挠他痒痒。'],
  ],
  answer: ['点字典和小熊，儿子一慌，被子和地毯就鼓包', '再点风筝、枕头、花盆、赛车、闪光的地图', '最后来回挠儿子怀里的东西。日记别碰！'],
  room: room('bedroom', { furnished: false, wall: '#d5ecd9' }),
  music: 'sneaky',
  data: { downTimeNum: 150 },
  script: component(Level_15_90),
  things: {
    ...hidden.things,
    书架: prop(bookshelf({ width: 200, height: 400 }), { x: -268, y: 40 }),
    熊: prop(icon('teddy-bear'), { x: -310, y: 300, width: 130 }),
    字典: prop(icon('closed-book'), { x: -210, y: 288, width: 100 }),
    电视: prop(television({ width: 180 }), { x: 235, y: 274 }),
    地图: prop(icon('world-map'), { x: 235, y: 280, width: 260 }),
    c11: area({ x: 235, y: 280, width: 260, height: 230, hidden: true }, node('闪光', { x: 85, y: 70, width: 110 }, sprite(icon('sparkles')))),
    c6: prop(icon('kite'), { x: -212, y: 292, width: 110, hidden: true }),
    花盆: prop(plant({ width: 84 }), { x: -25, y: 180 }),
    床: prop(bed({ width: 390 }), { x: 170, y: -130 }),
    s3: prop(bump('#6fa8ee', '#a9cdf7'), { x: 235, y: -60, width: 170, hidden: true }),
    枕头: prop(pillow, { x: 62, y: -72 }),
    c12: prop(icon('racing-car'), { x: 275, y: -255, width: 150, hidden: true }),
    地毯: prop(rug({ width: 420, height: 120, colour: '#a78be0' }), { x: 135, y: -510 }),
    s4: prop(bump('#8f72cf', '#bda6ee'), { x: 240, y: -480, width: 150, hidden: true }),
    日记: prop(icon('notebook-with-decorative-cover'), { x: 310, y: -370, width: 90, angle: 14 }, node('锁', { y: -6, width: 40 }, sprite(icon('locked')))),
    妈妈: person('mum', { x: -165, y: -260 }),
    儿子: person('boy', { x: 95, y: -335 }),
    儿子抱手: area({ inside: '儿子', width: 190, height: 380, hidden: true }, node('礼物', { y: -62, width: 84, height: 84 }, sprite(gift))),
    没收箱: prop(crate({ width: 170 }), { x: -280, y: -505 }),
    游戏机: prop(icon('video-game'), { x: -210, y: 288, width: 110, hidden: true }),
    手柄: prop(icon('joystick'), { x: -310, y: 300, width: 100, hidden: true }),
    光盘: prop(icon('dvd'), { x: 235, y: -60, width: 100, hidden: true }),
    电线: prop(icon('electric-plug'), { x: 240, y: -480, width: 100, hidden: true }),
    遥控器: prop(icon('mobile-phone'), { x: 62, y: -72, width: 90, hidden: true }),
    电池: prop(icon('battery'), { x: -25, y: 180, width: 90, hidden: true }),
    耳机: prop(icon('headphone'), { inside: '妈妈', y: 105, width: 205, hidden: true }),
  },
  start: [say('妈妈', '作业写完了？我不信！', 'angry'), say('儿子', '我屋里只有书！', 'scared')],
  touches: {
    字典: onTouch(hide('字典'), seize('游戏机', '1', '字典里查游戏机？')),
    熊: onTouch(shake('熊'), seize('手柄', '2', '小熊也打游戏？')),
    s3: onTake(hide('s3'), seize('光盘', '3', '床上孵光盘呢？')),
    s4: onTake(hide('s4'), seize('电线', '4', '地毯还要充电？')),
    c6: onTake(seize('c6', '6', '风筝也不许放！')),
    枕头: onTake(hide('枕头'), seize('遥控器', '9', '枕着手机做梦？')),
    花盆: onTouch(shake('花盆', 0.5, 12), seize('电池', '10', '种电池，能长啥？')),
    c11: onTouch(
      hide('c11'),
      sound('fall'),
      turnTo('地图', -70),
      moveTo('地图', { x: 235, y: -800 }, 0.5),
      hide('地图'),
      shake('电视', 0.4, 5),
      hidden.tick('11'),
      reach('11'),
      say('妈妈', '世界那么大，全是电视！', 'surprised'),
      checkWin(),
    ),
    c12: onTake(sound('slide'), moveTo('c12', { x: 280, y: -430 }), seize('c12', '12', '学习别开小差！')),
    儿子抱手: [
      onRub(
        0.2,
        shake('儿子', 0.6, 8),
        play('儿子', '大笑'),
        hide('儿子抱手'),
        hidden.tick('13'),
        reach('13'),
        say('儿子', '哈哈哈痒！给你给你！', 'happy'),
        checkWin(),
      ),
      onTap(shake('儿子', 0.3, 4), say('儿子', '不给！…别挠我痒痒！', 'scared')),
    ],
    // What hides nothing yet gives him away.
    书架: onTap(say('儿子', '书架上…顶上别看！', 'scared')),
    床: onTap(say('儿子', '枕头有点硬，正常！', 'scared')),
    地毯: onTap(say('儿子', '地毯下只有地板…现在。', 'sly')),
    地图: onTap(shake('地图', 0.3, 3), say('儿子', '地图钉死了，先看别处！', 'scared')),
    儿子: onTap(say('儿子', '我…我在背单词！', 'scared')),
    妈妈: onTap(shake('清单', 0.4, 2), say('妈妈', '没打勾的，都得找出来！', 'angry')),
    没收箱: onTap(shake('没收箱', 0.3, 5), say('儿子', '我的宝贝们…', 'sad')),
    日记: onKnocks(2, [shake('日记', 0.4, 12), say('儿子', '日记不能看！再碰我就走！', 'angry')], sound('gasp'), lose()),
  },
  states: { win: ['1', '2', '3', '4', '6', '9', '10', '11', '12', '13'] },
  won: [
    play('妈妈', '惊讶'),
    say('妈妈', '给我的生日礼物？', 'surprised'),
    play('妈妈', '喜欢'),
    popUp('耳机'),
    sound('magic'),
    say('妈妈', '呜呜，降噪耳机！', 'happy'),
    say('儿子', '戴上就听不见自己唠叨啦！', 'happy'),
    play('妈妈', '生气'),
    play('儿子', '跑'),
    moveTo('儿子', { x: 560, y: -335 }, 0.7),
  ],
  lost: [
    play('儿子', '哭'),
    say('儿子', '偷看日记！我离家出走！', 'angry'),
    play('儿子', '跑'),
    moveTo('儿子', { x: 560, y: -335 }, 0.7),
    play('妈妈', '惊讶', 0.5),
  ],
  revived: [
    play('妈妈', '待机'),
    play('儿子', '走'),
    moveHome('儿子', 0.7),
    play('儿子', '待机'),
    say('儿子', '门口转了圈，饿了。', 'sad'),
  ],
  roads: {
    win: [
      tap('字典'),
      rub('熊'),
      tap('c6'),
      swipe('s3', 100, 0),
      swipe('s4', 100, 0),
      swipe('枕头', 0, 90),
      hold('花盆', 0.8),
      tap('c12'),
      tap('c11'),
      rub('儿子抱手'),
    ],
    lose: [tap('日记'), tap('日记')],
  },
});
