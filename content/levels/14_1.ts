/*
 * Describes a level in which gifts and a cup of tea fill a score. The pictures drawn at the top
 * serve as things, slots and worn parts of the people. From there on all is data: a touch or a
 * drop in `bar`, `items` or `touches` names the states it needs and adds, followed by the acts it
 * plays. Those states tie the entries together, since what one drop adds is what another asks for
 * under `if` or `unless`. `checkWin` closes the steps that can complete the set in `states.win`,
 * and `lose` ends the second offer of plain hot water.
 */
import { roundTable } from '../art/furniture';
import { icon } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, line } from '../art/shapes';
import {
  area, bone, checkWin, drag, dropped, goOn, hide, level14, lose, LOW_PICTURE, meanwhile, moveHome, moveTo, onTap,
  part, person, play, popUp, prop, say, score, shake, show, slot, sound, tap, tapped, turnTo, useUp, wait, WARNED, wear,
} from '../kit/level';

/**
 * The order is the layering. The handle comes first, so the body, which reaches to x = 76, covers
 * its ends at 74 and 70. The lighter strip repeats the body's outer radii on its left and has 0 on
 * the right, which gives it a straight edge at x = 40. The rim comes last and hides the upper edge
 * of both. With its stroke of 10 the handle reaches about x = 97, just inside the width of 100.
 */
const mug = draw(
  100,
  84,
  line('M74 26 q20 0 18 18 t-22 16', '#e6573f', 10),
  box(10, 8, 66, 72, [8, 8, 26, 26], '#ff7a5c'),
  box(10, 8, 30, 72, [8, 0, 0, 26], '#ff9a7d'),
  box(8, 4, 70, 14, 7, '#ffe9dc'),
);
/**
 * Each wisp climbs from y = 58 in two curves of 26 and ends at 6; `t` mirrors the bend of the
 * first curve, which makes the S. The bends reach about 6 to either side, so with a stroke of 7
 * the outer wisps stay within the width of 70. The picture serves twice, in `tea` and as 热气 inside
 * 茶杯.
 */
const steam = draw(
  70,
  64,
  [14, 35, 56].map((x) => line(`M${x} 58 q-12 -14 0 -26 t0 -26`, '#ffffffd0', 7)),
);
/**
 * The heights have to add up: the mug is 84 high and starts at 60, which gives 144. The steam is
 * 64 high and overlaps it by 4, yet its wisps start at 58, above the rim at 64. At x = 8 its width
 * of 70 matches the rim, which runs from 8 to 78.
 */
const tea = compose([{ picture: mug, x: 0, y: 60 }, { picture: steam, x: 8, y: 0 }], { width: 100, height: 144 });
/** Whatever he puts into the cup, it can wait there for the rest. */
const brewed = [sound('magic'), say('男友', '姜茶好了！趁热！', 'happy')] as const;

/**
 * The scores add up to 100: 5 at the start, 20 for 手机, 20 for 奶茶, 25 for 玫瑰 and 30 for 姜茶, so a
 * change to one needs a change to another. 姜 and 热水 go into the cup in either order and the second
 * one plays `brewed`; they need no `checkWin`, because 姜茶 asks for both and so comes after them.
 * Among drops on the same target, those with more conditions stand first, since the open one would
 * fit as well. A refused cup goes home with its states kept, so it can still be filled up.
 */
export default level14(1, {
  name: '她说没事',
  title: '把满意度哄到满格',
  hint: [
    ['手机', '先把手机放下，她才肯理你。'],
    ['奶茶', '她爱喝甜的：奶茶拖给她。'],
    ['玫瑰', '光有喝的不够，花呢？'],
    ['姜', '热水本身没错，错的是只有热水。先往茶杯里放块姜！'],
    ['热水', '姜在杯子里了，倒热水！'],
    ['姜茶', '姜茶泡好了，连杯子一起端给她。'],
  ],
  answer: ['放下手机，再送奶茶和玫瑰', '把姜和热水放进茶杯，再把茶端给她', '千万别直接递热水'],
  room: room('livingRoom', { ...LOW_PICTURE, time: 'evening' }),
  music: 'calm',
  data: { sliderScore: true, removeTime: true },
  things: {
    女友: person(
      {
        look: 'woman',
        slots: {
          花: { on: 'head', picture: icon('rose'), shown: false, x: -62, y: 140, width: 76 },
          姜茶: { on: 'handRight', upright: true, picture: tea, shown: false, y: 24, width: 80 },
        },
      },
      { x: 165, y: -110, plays: '生气' },
    ),
    男友: person(
      {
        look: 'man',
        bones: { 手机: { on: 'handRight' } },
        slots: { 手机: { on: '手机', picture: icon('mobile-phone'), width: 66, y: 4 } },
      },
      { x: -190, y: -110 },
    ),
    手机: area({ x: -128, y: -135, width: 110, height: 130 }),
    茶几: prop(roundTable({ width: 260 }), { x: -10, y: -425 }),
    茶杯: prop(mug, { x: -10, y: -312, width: 86 }),
    她的奶茶: prop(icon('bubble-tea'), { x: 78, y: -298, width: 84, hidden: true }),
    爱心: prop(icon('red-heart'), { x: 105, y: 230, width: 120, hidden: true }),
    热气: prop(steam, { y: 66, width: 60, inside: '茶杯', hidden: true }),
    键盘: prop(icon('keyboard'), { x: -190, y: -338, width: 230, height: 130, hidden: true }),
  },
  states: { win: ['手机', '奶茶', '玫瑰', '姜', '热水', '姜茶'], other: [WARNED] },
  start: [score(5), wait(0.8), say('女友', '我没事。', 'angry'), say('男友', '哦，没事就好。')],
  bar: {
    热水: slot(
      icon('teapot'),
      dropped('茶杯', { if: ['姜'], adds: ['热水'] }, useUp('热水'), sound('bubbles'), popUp('热气'), brewed),
      dropped(
        '茶杯',
        { adds: ['热水'] },
        useUp('热水'),
        sound('bubbles'),
        popUp('热气'),
        say('女友', '又是白开水？', 'sly'),
      ),
      dropped('女友', { if: [WARNED] }, say('男友', '多喝热水！', 'happy'), lose()),
      dropped('女友', { adds: [WARNED] }, say('男友', '多喝热水！', 'happy'), say('女友', '你，再说一遍？', 'angry')),
      dropped('男友', {}, say('男友', '我不渴，我慌。', 'scared')),
      tapped({}, say('男友', '光点没用，拖过去！')),
    ),
    奶茶: slot(
      icon('bubble-tea'),
      dropped('女友', { unless: ['手机'] }, say('女友', '陪你的手机喝吧！', 'angry')),
      dropped(
        '女友',
        { adds: ['奶茶'] },
        useUp('奶茶'),
        popUp('她的奶茶'),
        play('女友', '待机'),
        score(20),
        say('女友', '三分糖？算你记得。'),
        checkWin(),
      ),
      dropped('男友', {}, say('女友', '你敢喝一口试试？', 'angry')),
      tapped({}, say('男友', '得端过去给她！')),
    ),
    姜: slot(
      icon('ginger-root'),
      dropped('茶杯', { if: ['热水'], adds: ['姜'] }, useUp('姜'), sound('drop'), shake('茶杯'), brewed),
      dropped(
        '茶杯',
        { adds: ['姜'] },
        useUp('姜'),
        sound('drop'),
        shake('茶杯'),
        say('男友', '有姜了，还差热水。'),
      ),
      dropped('女友', {}, say('女友', '让我生啃？', 'angry')),
      dropped('男友', {}, say('男友', '够辣，像她。', 'sly')),
      dropped('热水', { unless: ['热水'] }, say('男友', '壶口太小，放杯子里泡。')),
      tapped({}, say('男友', '拖到哪儿好呢？')),
    ),
    玫瑰: slot(
      icon('rose'),
      dropped('女友', { unless: ['手机'] }, say('女友', '打你的游戏去！', 'angry')),
      dropped(
        '女友',
        { adds: ['玫瑰'] },
        useUp('玫瑰'),
        wear('女友', '花', '花'),
        play('女友', '待机'),
        score(25),
        say('女友', '今天什么日子？', 'sly'),
        say('男友', '你消气的好日子！', 'happy'),
        checkWin(),
      ),
      dropped('男友', {}, say('男友', '送我自己？也行…', 'sly')),
      tapped({}, say('男友', '花要送到她手上！')),
    ),
  },
  touches: {
    女友: onTap(say('女友', '都说了，我没事！', 'angry')),
    男友: onTap(say('男友', '她说没事，那就是有事…', 'scared')),
  },
  items: {
    手机: tapped(
      { adds: ['手机'] },
      hide('手机'),
      bone('男友', '手机', false),
      sound('drop'),
      say('男友', '兄弟们，我有大事！'),
      score(20),
      say('女友', '哟，舍得放下了？', 'sly'),
      checkWin(),
    ),
    // Whatever she does not want goes back to the table.
    茶杯: [
      dropped(
        '女友',
        { if: ['姜', '热水'], adds: ['姜茶'] },
        hide('茶杯'),
        wear('女友', '姜茶', '姜茶'),
        play('女友', '惊讶'),
        score(30),
        goOn(),
        say('女友', '姜茶？你亲手煮的？', 'happy'),
        play('女友', '待机'),
        checkWin(),
      ),
      dropped('女友', { if: ['热水'] }, moveHome('茶杯'), say('女友', '白开水？加点诚意！', 'angry')),
      dropped('女友', { if: ['姜'] }, moveHome('茶杯'), say('女友', '干姜？你想辣哭我？', 'angry')),
      dropped('女友', {}, moveHome('茶杯'), say('女友', '给我一只空杯子？', 'angry')),
      dropped('男友', {}, moveHome('茶杯'), say('男友', '给她的，我不敢喝。', 'scared')),
    ],
  },
  won: [
    // She needs both hands now.
    part('女友', '姜茶', false),
    play('女友', '喜欢'),
    say('男友', '其实…姜茶也是热水。', 'sly'),
    say('女友', '闭嘴，过来抱抱。', 'happy'),
    play('男友', '喜欢'),
    moveTo('男友', { x: 40, y: -110 }, 0.5),
    play('女友', '喜欢'),
    meanwhile(turnTo('男友', -7, 0.3)),
    meanwhile(turnTo('女友', 7, 0.3)),
    sound('magic'),
    popUp('爱心'),
    wait(1.2),
  ],
  lost: [
    play('女友', '生气'),
    say('女友', '又、是、热、水！', 'angry'),
    bone('男友', '手机', false),
    say('男友', '我错了！', 'scared'),
    sound('thud'),
    show('键盘'),
    play('男友', '跪', 0.7),
    say('女友', '跪稳，别按回车。', 'sly'),
    wait(0.5),
  ],
  roads: {
    win: [
      tap('手机'),
      drag('奶茶', '女友'),
      drag('玫瑰', '女友'),
      // Too early, twice: it comes back.
      drag('茶杯', '女友'),
      drag('姜', '热水'),
      drag('热水', '茶杯'),
      drag('茶杯', '女友'),
      drag('姜', '茶杯'),
      drag('茶杯', '女友'),
    ],
    lose: [drag('热水', '女友'), drag('热水', '女友')],
  },
});
