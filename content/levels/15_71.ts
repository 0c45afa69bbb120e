/*
 * Runs a tidying level in which things are dragged to their places while a cat throws down
 * whatever is put on the table. Most successes go through tidied, which locks the thing, marks it
 * as reached and then reports 'updateWin' to move the bar; the painting and the puddle do the last
 * two steps themselves. The state 猫 is the hinge: once the cat sits in the carton, the table keeps
 * what it gets and the wool no longer tempts her. Before that, the wool first brings a warning,
 * and a second try loses the level.
 */
import { ProgressBar, Sprite } from '#engine';
import { CostStep } from '../../src/script/game/Game_15/CostStep';
import { Level_15_71 } from '../../src/script/game/Game_15/Level_15_71';
import { bookshelf, cupboard, painting, sofa, table, television } from '../art/furniture';
import { icon } from '../art/icons';
import { progressBar, progressFill } from '../art/panels';
import { draw } from '../art/picture';
import { throne } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { component, node, ref, sprite } from '../kit';
import {
  area, drag, dropped, fadeTo, finish, hide, level15, lift, lose, meanwhile, moveHome, moveTo, onTap, onTouch,
  passed, person, play, popUp, prop, put, reach, say, scaleTo, shake, show, sound, tap, turnTo, wait, type Acts,
} from '../kit/level';

/**
 * The darker shape lies 4 lower than the lighter one on top of it, so a strip of it stays visible
 * as the cushion's underside.
 */
const cushion = draw(120, 90, box(0, 4, 120, 86, 30, '#e0567a'), box(0, 0, 120, 82, 30, '#ff8fae'), box(44, 26, 32, 30, 12, '#ffd6e0'));
/** With its flaps out: a cat behind it sits in it. */
const carton = draw(
  190,
  140,
  path('M30 44L4 66L22 78L40 52z', '#e8b878'),
  path('M160 44L186 66L168 78L150 52z', '#e8b878'),
  box(26, 44, 138, 94, 5, '#c8874a'),
  path('M26 44H164L152 66H38z', '#f2cb8f'),
  box(82, 66, 26, 72, 0, '#a86c36'),
);
/**
 * The two small ovals are lighter patches and have to follow the large one, or it would cover
 * them.
 */
const puddle = draw(190, 60, oval(95, 32, 94, 26, '#6fbdf0'), oval(150, 24, 30, 8, '#cdeaff'), oval(70, 22, 40, 7, '#a8d8f8'));

/** What is left where the cat has been with the wool. */
const scratches = draw(130, 110, line('M22 12Q34 56 14 98M56 8Q70 56 48 102M90 10Q106 56 84 98', '#4a2f3f', 9));
/**
 * Each triple is the centre and radius of one tuft. TypeScript infers plain number arrays here, in
 * which an element may count as possibly undefined, hence the marks after x, y and r. The tufts
 * stay inside the picture: the lowest ends at 60 + 18 = 78 of 80.
 */
const stuffing = draw(190, 80, [[34, 50, 26], [70, 36, 30], [112, 48, 28], [150, 52, 24], [90, 60, 18]].map(([x, y, r]) => disc(x!, y!, r!, '#ffffff')));
/**
 * The damage that the lost scene pops up piece by piece. The revived scene hides the list as a
 * whole, so anything new that the cat wrecks belongs in it too.
 */
const torn = ['抓痕一', '棉花', '抓痕二', '抓痕三'] as const;

/** It is tidied up for good: nothing more to do with it. */
const tidied = <const N extends string, const W extends string = never>(thing: N, line: Acts<W, never, never> = []): Acts<N | W, never, N> => [
  finish('setClick_false', thing),
  sound('right'),
  reach(thing),
  line,
  finish('updateWin'),
];

/** On the table nothing is safe as long as the cat is there. */
const onTable = <const N extends string>(thing: N, x: number, scolds: string) => {
  // Both outcomes use the same place, so that a thing looks properly set down before the cat
  // strikes. The table spans x -75 to 185, and the three things are given -40, 55 and 145, which
  // leaves room for them side by side.
  const place = { x, y: -5 };
  // The two rules exclude each other through the state 猫, so their order does not matter. Without
  // it the thing is put down and reached, stays for 0.4, and is then lifted and sent home. That
  // path neither locks the thing nor reports 'updateWin', so the bar stays put and the thing can
  // be dragged again. For example, 杯子 dropped too early returns to (190, -340), and the same drag
  // after the cat has moved ends in tidied.
  return [
    dropped<'桌子', '猫' | N, N>('桌子', { if: ['猫'] }, put(thing, place), turnTo(thing, 0, 0.1), tidied(thing)),
    dropped<'桌子', '猫' | N, N | '猫' | '主人'>(
      '桌子',
      { unless: ['猫'] },
      put(thing, place),
      turnTo(thing, 0, 0.1),
      reach(thing),
      wait(0.4),
      play('猫', '得意', 0.5),
      lift(thing),
      meanwhile(moveHome(thing, 0.35)),
      sound('crash'),
      say('主人', scolds, 'angry'),
      play('猫', '待机'),
    ),
  ];
};

/**
 * Eleven steps, one for each name in states.win. The cat must come before the cup, the vase and
 * the clock, which would otherwise be thrown off the table. Opening the parcel is left out because
 * the revived road starts with it already open, so the winning road puts that tap in front.
 */
const tidiesUp = [
  drag('猫', '空箱'),
  drag('杯子', '桌子'),
  drag('花瓶', '桌子'),
  drag('闹钟', '桌子'),
  drag('书', '书架'),
  drag('毛线', '书架'),
  drag('抱枕', '沙发'),
  drag('袜子', '桶'),
  drag('香蕉皮', '垃圾桶'),
  drag('海绵', '水渍'),
  tap('画'),
] as const;

/**
 * The total of 11 given to the script has to equal the length of states.win, or the bar and the
 * win would disagree. The wool's warning is kept by 疯猫, a hidden area inside the cat: the first
 * drop shows it, the next one lands on it and loses, and reviving hides it so that the warning
 * comes again. The unconditional rule for 猫 follows the one that asks for the settled cat, since
 * it would fit in both cases. 空箱 waits hidden at the same spot as 快递, so the parcel seems to turn
 * into the box.
 */
export default level15(71, {
  name: '猫主子',
  title: '把屋子收拾干净',
  hint: '桌上放什么，猫就推什么！先点开快递，再把猫拖进空纸箱。毛线别给猫，收到书架上！',
  answer: ['猫有了纸箱，就不守着桌子了，', '摆上去的东西才站得住。'],
  room: room('livingRoom', { furnished: false, wall: '#c9e6e2' }),
  music: 'playful',
  data: { downTimeNum: 150 },
  script: component(Level_15_71, { bar: ref('整洁度', ProgressBar), total: 11 }),
  things: {
    整洁度: prop(
      progressBar({ width: 420, height: 48 }),
      { x: 20, y: 455 },
      component(ProgressBar, { bar: ref('格子', Sprite) }),
      node('格子', { y: 1 }, sprite(progressFill({ width: 406, height: 34, colour: '#43c94b' }))),
      node('扫把', { x: -215, width: 90 }, sprite(icon('broom'))),
    ),
    画: prop(painting({ width: 150, height: 120 }), { x: 45, y: 270, angle: 22 }),
    书架: prop(bookshelf({ width: 190, height: 150 }), { x: 255, y: 270 }),
    沙发: prop(sofa({ width: 300 }), { x: -215, y: -115 }),
    桌子: prop(table({ width: 260, height: 130 }), { x: 55, y: -110 }),
    柜子: prop(cupboard({ width: 180, height: 120 }), { x: 280, y: -110 }),
    电视: prop(television({ width: 190 }), { x: 275, y: 10 }),
    抓痕一: prop(scratches, { x: -300, y: -110, hidden: true }),
    棉花: prop(stuffing, { x: -290, y: -45, hidden: true }),
    抓痕二: prop(scratches, { x: 150, y: 190, width: 100, hidden: true }),
    抓痕三: prop(scratches, { x: 95, y: -60, width: 100, hidden: true }),
    水渍: prop(puddle, { x: 30, y: -385 }),
    垃圾桶: prop(icon('wastebasket'), { x: 315, y: -270, width: 110 }),
    桶: prop(icon('bucket'), { x: -310, y: -290, width: 110 }),
    主人: person('woman', { x: -160, y: -310, size: 0.9 }),
    猫: person('cat', { x: 55, y: 20, size: 0.7 }),
    疯猫: area({ inside: '猫', width: 160, height: 160, hidden: true }),
    海绵: prop(icon('sponge'), { x: -312, y: -228, width: 90, hidden: true }, component(CostStep)),
    杯子: prop(icon('teacup-without-handle'), { x: 190, y: -340, width: 80 }),
    花瓶: prop(icon('amphora'), { x: 20, y: -270, width: 84, angle: 80 }),
    闹钟: prop(icon('alarm-clock'), { x: -50, y: -470, width: 80 }),
    香蕉皮: prop(icon('banana'), { x: 170, y: -240, width: 84 }),
    袜子: prop(icon('socks'), { x: 150, y: -450, width: 90 }),
    书: prop(icon('orange-book'), { x: 20, y: -540, width: 84, angle: 24 }),
    抱枕: prop(cushion, { x: -285, y: -480 }),
    毛线: prop(icon('yarn'), { x: -155, y: -555, width: 84 }),
    空箱: prop(carton, { x: 280, y: -500, width: 170, hidden: true }),
    猫窝: prop(throne({ width: 105 }), { x: 125, y: -555, hidden: true }),
    快递: prop(icon('package'), { x: 280, y: -500, width: 170 }),
  },
  start: [show('海绵'), say('主人', '我才出门十分钟！', 'surprised'), say('猫', '喵。', 'sly')],
  touches: {
    快递: onTap(hide('快递'), sound('cut'), popUp('空箱'), popUp('猫窝'), say('主人', '九百九的真皮猫窝！', 'happy')),
    主人: onTap(say('主人', '乱放的、歪的、湿的，都收！')),
    猫: onTap(say('猫', '喵？', 'sly')),
    猫窝: onTap(say('主人', '九百九，它早晚会坐的！', 'sad')),
    画: onTouch(turnTo('画', 0), sound('right'), reach('画'), finish('updateWin')),
  },
  items: {
    猫: [
      dropped('猫窝', {}, moveHome('猫'), say('猫', '呸，俗气！', 'angry'), say('主人', '九百九啊…', 'sad')),
      dropped('空箱', {}, put('猫', { x: 280, y: -430 }), play('猫', '喜欢'), tidied('猫', say('猫', '喵～纸箱真香！', 'happy'))),
      dropped('快递', {}, moveHome('猫'), shake('快递', 0.4, 6), say('主人', '快递还封着，先点开！')),
    ],
    猫窝: [
      dropped('猫', {}, moveHome('猫窝'), say('猫', '呸，俗气！', 'angry')),
      dropped('垃圾桶', {}, moveHome('猫窝'), say('主人', '九百九！不许扔！', 'scared')),
    ],
    杯子: [
      ...onTable('杯子', -40, '我的杯子！'),
      dropped('垃圾桶', {}, moveHome('杯子'), say('主人', '茶还热着呢！放桌上！')),
    ],
    花瓶: [
      ...onTable('花瓶', 55, '我的古董花瓶！'),
      dropped('垃圾桶', {}, moveHome('花瓶'), say('主人', '这是古董！放桌上！', 'scared')),
    ],
    闹钟: onTable('闹钟', 145, '它只是想上班！'),
    书: dropped('书架', {}, put('书', { x: 311, y: 264 }), meanwhile(scaleTo('书', 0.6, 0.1)), turnTo('书', 0, 0.1), tidied('书')),
    抱枕: dropped('沙发', {}, put('抱枕', { x: -290, y: -90 }), tidied('抱枕')),
    袜子: [
      dropped('桶', {}, hide('袜子'), tidied('袜子', say('主人', '这味儿…猫都不碰！', 'scared'))),
      dropped('垃圾桶', {}, moveHome('袜子'), say('主人', '洗洗还能穿！放水桶！')),
    ],
    香蕉皮: [
      dropped('垃圾桶', {}, hide('香蕉皮'), tidied('香蕉皮')),
      dropped('桶', {}, moveHome('香蕉皮'), say('主人', '香蕉不用洗！扔垃圾桶！')),
    ],
    // The bar counts what is told, not what the rule adds.
    海绵: passed('水渍', { unless: ['水渍'], adds: ['水渍'] }, sound('rub'), fadeTo('水渍', 0), hide('水渍'), reach('水渍'), finish('updateWin')),
    毛线: [
      dropped('猫', { if: ['猫'] }, moveHome('毛线'), say('猫', '喵？纸箱更香！', 'happy')),
      dropped('疯猫', { unless: ['猫'] }, hide('毛线'), lose()),
      dropped(
        '猫',
        {},
        play('猫', '喜欢'),
        meanwhile(shake('桌子', 0.8, 4)),
        say('主人', '快拿开！它玩毛线会拆家！', 'scared'),
        moveHome('毛线'),
        show('疯猫'),
        play('猫', '待机'),
      ),
      dropped('书架', {}, put('毛线', { x: 215, y: 371 }), scaleTo('毛线', 0.65, 0.1), tidied('毛线')),
      ...(['桶', '垃圾桶', '沙发', '桌子', '空箱'] as const).map((place) =>
        dropped(place, {}, moveHome('毛线'), say('主人', '猫够得着！放书架上！')),
      ),
    ],
  },
  states: { win: ['猫', '杯子', '花瓶', '闹钟', '香蕉皮', '袜子', '书', '抱枕', '毛线', '画', '水渍'] },
  won: [
    play('主人', '开心'),
    say('主人', '收拾完啦！躺平！', 'happy'),
    moveTo('猫', { x: 190, y: 0 }, 0.6),
    play('猫', '得意', 0.6),
    meanwhile(turnTo('电视', -80, 0.5), moveTo('电视', { x: 215, y: -380 }, 0.5)),
    wait(0.5),
    sound('crash'),
    play('主人', '惊讶'),
    say('主人', '那是…电视…', 'scared'),
    say('猫', '喵。', 'sly'),
  ],
  lost: [
    play('猫', '跑'),
    moveTo('猫', { x: -220, y: 40 }, 0.35),
    sound('crash'),
    meanwhile(popUp('抓痕一')),
    meanwhile(popUp('棉花')),
    moveTo('猫', { x: 255, y: 370 }, 0.35),
    meanwhile(popUp('抓痕二')),
    meanwhile(shake('书架', 0.8, 14), shake('电视', 0.8, 14), shake('画', 0.8, 20)),
    moveTo('猫', { x: 55, y: 20 }, 0.35),
    sound('crash'),
    meanwhile(popUp('抓痕三')),
    play('猫', '待机'),
    play('主人', '哭'),
    say('主人', '疯了！全疯了！', 'sad'),
  ],
  revived: [hide('疯猫', ...torn), show('毛线'), play('主人', '待机'), say('主人', '毛线收高点！重来！', 'angry')],
  roads: {
    win: [tap('快递'), ...tidiesUp],
    lose: [drag('杯子', '桌子'), tap('快递'), drag('猫', '猫窝'), drag('毛线', '猫'), drag('毛线', '猫')],
    revived: tidiesUp,
  },
});
