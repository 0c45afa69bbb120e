/*
 * Sets up a level in which granny's purchases have to be worked off by her granddaughter. Waking
 * the girl reaches state 1, and that state opens the paid branch of each purchase built by
 * `bought`. A purchase calls the level script through `finish`, and the resulting job is dragged
 * to the girl, where `works` uses it up and `checkWin` follows. The girl is two separate things,
 * 孙女 in pyjamas and 孙女上工 in overalls, so the overalls have to be handed over before the other four
 * jobs find their target. States 1 to 9 make the win, while state 10 belongs to the losing nap.
 */
import { Level_15_138 } from '../../src/script/game/Game_15/Level_15_138';
import { moneyDui_24 } from '../../src/script/game/widgets/moneyDui_24';
import { door, sofa } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { banknote, sheet } from '../art/props';
import { room } from '../art/rooms';
import { box, line, path } from '../art/shapes';
import { hat, spectacles } from '../art/wardrobe';
import { component } from '../kit';
import {
  area, byName, drag, dropped, fadeTo, finish, goOn, hide, level15, lift, lines, meanwhile, moveHome, moveTo, onDrop, onTap,
  onTapNumber, person, pile, play, popUp, prop, put, reach, say, shake, show, sound, tap, tapped, tell, thing, wait, warning,
  words, checkWin, type Acts,
} from '../kit/level';

/**
 * The dark box starts 6 lower than the light one and ends at 30 against 22, which leaves an 8 unit
 * front edge showing. Both brackets sit 60 in from their end (450 - 374 - 16 = 60) and reach the
 * canvas bottom at 44.
 */
const shelf = draw(450, 44, box(0, 6, 450, 24, 8, '#a8703f'), box(0, 0, 450, 22, 8, '#d39a5f'), box(60, 28, 16, 16, 4, '#8a5a34'), box(374, 28, 16, 16, 4, '#8a5a34'));
/**
 * The yellow straps run at x 26 and 84, the outer edges of the two shoulder pieces, and stop at y
 * 34 where the bib begins. Changing the outline means moving them too.
 */
const overalls = draw(110, 130, path('M26 4H42V34H68V4H84L92 70L100 126H62L55 84L48 126H10L18 70z', '#3f7fd0'), box(36, 44, 38, 26, 5, '#6fa8ee'), line('M26 8V34M84 8V34', '#ffd54a', 8));
/**
 * Two sheets tilted opposite ways, 10 and -6, read as a bundle. The red strip comes last so that
 * it lies on the front sheet.
 */
const flyers = draw(120, 130, place(sheet({ width: 90, height: 110 }), 22, 4, { angle: 10 }), place(sheet({ width: 90, height: 110 }), 8, 12, { angle: -6 }), box(26, 40, 50, 18, 4, '#f8394b'));
/**
 * The arms mirror each other about x 35: 20 and 50, 34 and 36, 18 and 52. The curve joins them at
 * y 12 and rises to y 5 halfway (3 - 1 + 3).
 */
const tongs = draw(70, 150, line('M20 12L34 70L18 138M50 12L36 70L52 138', '#8a93ab', 11), line('M20 12Q35 -2 50 12', '#8a93ab', 11));
/**
 * Kept apart from `spareHelmet` because 当头儿, the one the girl wears, takes this picture directly.
 */
const helmet = hat('helmet', '#ffd23f');
/**
 * The same hat on a canvas of its own, moved 52 to the left, for the foreman's hand and for the
 * job waiting on the floor.
 */
const spareHelmet = draw(216, 120, place(helmet, -52, 0));

/** What granny wants for her holiday, and the work that pays for it. */
const wishes = ['草帽', '墨镜', '泳圈', '椰汁', '相机'] as const;
/**
 * Derived from the list, so a new wish widens the type at once. It also needs a thing of its own
 * name and one named `戴` plus that name, since `bought` hides the first and pops up the second.
 */
type Wish = (typeof wishes)[number];
/**
 * These names are the keys of the job things and of their drop rules, and `works` hides a job by
 * the same name.
 */
type Jobs = '手里工装完整' | '扫把完整' | '传单完整' | '夹子完整' | '安全帽完整';
/**
 * Here `nth` is a shelf position counted from 0: 草帽 gets x -318 and 相机, at 4, gets -318 + 368 =
 * 50. It has nothing to do with the `nth` of `bought`, which is a state number from 2 to 4.
 */
const offered = (picture: Picture, nth: number) => prop(picture, { x: -318 + nth * 92, y: 210, height: 84 });
/** Work may pile up: each thing has a place of its own. */
const left = (picture: Picture, nth: number, height = 110) => prop(picture, { x: -58 + nth * 97, y: -535, height, hidden: true });

/** Granny gets it, and somebody else has to work for it. The last two show by their work alone. */
const bought = (wish: Wish, thanks: string, nth?: 2 | 3 | 4) => [
  dropped<Wish, '1' | `${2 | 3 | 4}`, Wish | `戴${Wish}` | '奶奶' | 'bgt' | '被卖大门'>(
    wish,
    { if: ['1'], adds: nth && [`${nth}`] },
    finish('DelMoney'),
    sound('coin'),
    hide(wish),
    popUp(`戴${wish}`),
    // The foreman is in the door by the time she has spoken.
    meanwhile(say('奶奶', thanks, 'happy')),
    wait(0.8),
    finish('baogongtou'),
    wait(3.5),
    goOn(),
    fadeTo('bgt', 0, 0.2),
    show('被卖大门'),
  ),
  dropped<Wish, never, '奶奶'>(wish, {}, say('奶奶', '先把闹钟弄响，叫她起来！', 'angry')),
];
/**
 * The shared opening of a finished handover: the job vanishes with a pop, then come the acts of
 * that job. The names in `Acts` are the things those acts may touch, so something new for her to
 * carry has to join that union. `checkWin` stays outside, after this list, so the girl's reply
 * comes before the check.
 */
const works = <const J extends Jobs>(job: J, ...acts: readonly Acts<J | '孙女' | '孙女上工' | '拿扫把' | '拿传单' | '拿夹子' | '当头儿', never, never>[]) => [hide(job), sound('pop'), ...acts];

/** However the clock gets to her. */
const wakes = [
  sound('alarm'),
  shake('闹钟', 0.6, 14),
  hide('闹钟', '枕头'),
  play('孙女', '惊讶'),
  moveTo('孙女', { x: 25, y: -190 }, 0.2),
  reach('1'),
  say('孙女', '才下午三点啊！', 'sad'),
  play('孙女', '待机'),
];
/** Things from the shelf cost money. */
const unpaid = say('奶奶', '得花钱买！钱拖给它！', 'sly');

/**
 * Shared by the four jobs that need 孙女上工. It answers a drop on 孙女, who is there until the overalls
 * hide her. It adds no state and hides nothing, so the job is not used up.
 */
const notYet = dropped('孙女', {}, say('梦话', '穿着睡衣咋干活？', 'angry'));

/**
 * Only the first three purchases add states (2 to 4); 5 to 9 come from the jobs, so 椰汁 and 相机
 * count through the work they bring. Notes are dragged from 钱堆, but the drop rules stand under
 * 手里的钱, the name given to `pile`. A second tap on 枕头 reaches 10 and also 2 to 9, but not 1, so the
 * winning set stays incomplete. `revived` lifts exactly those states and puts 闹钟 back at its
 * starting place, because it may have been dragged onto the girl before.
 */
export default level15(138, {
  name: '奶奶收了钱',
  title: '钱给奶奶花，活给孙女干',
  hint: '先点闹钟叫孙女起床。把钱拖给架子上每一样，工头每送来一样活，就拖给孙女。',
  answer: ['奶奶忙了一辈子，该花钱了。', '活嘛，孙女年轻！'],
  room: room('boutique', { furnished: false, wall: '#fbdcc9', floor: '#e0aa74' }),
  music: 'playful',
  data: { downTimeNum: 150 },
  script: component(Level_15_138),
  sounds: lines('man', 'angry', '你奶奶收了钱，快去干活吧。'),
  things: {
    开着的门: prop(door({ width: 200, open: true }), { x: 265, y: 65 }),
    bgt: person(
      {
        look: 'worker',
        animations: { shuohua: 'talk-angry', daiji: 'idle' },
        bones: { 传单手里: { on: 'handRight' } },
        slots: {
          传单手里: { on: '传单手里', pictures: { 传单手里: flyers, 手里工装: overalls, 扫把手里: icon('broom'), 夹子手里: tongs, 安全帽手里: spareHelmet }, shown: false, width: 90 },
        },
      },
      { x: 235, y: -60, opacity: 0, also: ['shuohua', 'daiji'] },
    ),
    被卖大门: prop(door({ width: 200 }), { x: 265, y: 65 }),
    架子: prop(shelf, { x: -132, y: 158, width: 480 }),
    草帽: offered(icon('womans-hat'), 0),
    墨镜: offered(icon('sunglasses'), 1),
    泳圈: offered(icon('ring-buoy'), 2),
    椰汁: offered(icon('coconut'), 3),
    相机: offered(icon('camera'), 4),
    沙发: prop(sofa({ width: 360 }), { x: 25, y: -190 }),
    孙女: person({ look: 'girl', age: 'adult', hair: 'long', wear: 'pyjamas', voice: 'woman', holds: 'mobile-phone' }, { x: 45, y: 5, plays: '躺着睡觉' }),
    梦话: area({ x: -30, y: 0, width: 160, height: 160, voice: 'woman' }),
    孙女上工: person({ look: 'girl', age: 'adult', hair: 'long', wear: 'overalls', voice: 'woman' }, { x: 25, y: -250, hidden: true }),
    拿扫把: prop(icon('broom'), { inside: '孙女上工', x: 92, y: -60, width: 130, hidden: true }),
    拿传单: prop(flyers, { inside: '孙女上工', x: -84, y: -70, width: 80, hidden: true }),
    拿夹子: prop(tongs, { inside: '孙女上工', x: 8, y: -100, width: 40, hidden: true }),
    当头儿: prop(helmet, { inside: '孙女上工', y: 34, hidden: true }),
    奶奶: person(
      { look: 'granny', glasses: null },
      { x: -245, y: -260 },
    ),
    戴泳圈: prop(icon('ring-buoy'), { inside: '奶奶', y: -70, width: 200, hidden: true }),
    戴墨镜: prop(spectacles('sun'), { inside: '奶奶', x: 0, y: 18, hidden: true }),
    戴草帽: prop(hat('straw'), { inside: '奶奶', y: 18, hidden: true }),
    戴椰汁: prop(icon('coconut'), { inside: '奶奶', x: 92, y: -50, width: 84, hidden: true }),
    戴相机: prop(icon('camera'), { inside: '奶奶', x: -88, y: -50, width: 84, hidden: true }),
    奶奶扫把: prop(icon('broom'), { inside: '奶奶', x: -88, y: -60, width: 130, hidden: true }),
    闹钟: prop(icon('alarm-clock'), { x: 200, y: -330, width: 120 }),
    起床: words('起床', { inside: '闹钟', y: -78, size: 32, color: 0x4b2f3f }),
    枕头: prop(icon('zzz'), { x: 318, y: -330, width: 100 }),
    接着睡: words('接着睡', { inside: '枕头', y: -78, size: 32, color: 0x4b2f3f }),
    钱堆: thing({ x: -200, y: -545, width: 150, height: 110 }, pile('手里的钱', banknote({ width: 140 }), 5, moneyDui_24)),
    手里的钱: thing({ x: -200, y: -900, width: 100, height: 80 }),
    手里工装完整: left(overalls, 0),
    扫把完整: left(icon('broom'), 1),
    传单完整: left(flyers, 2),
    夹子完整: left(tongs, 3),
    安全帽完整: left(spareHelmet, 4, 56),
  },
  start: [say('奶奶', '我要去海边度假！', 'happy'), say('奶奶', '钱嘛…让孙女去挣。', 'sly')],
  touches: {
    ...byName(wishes, () => onTap(unpaid)),
    闹钟: [onTap(...wakes), onDrop('孙女', ...wakes)],
    枕头: [
      onTap(warning(say('梦话', '再睡…五分钟…'))),
      onTapNumber(
        2,
        hide('闹钟', '枕头'),
        tell('梦里，她把活全干完了。'),
        reach('10'),
        [reach('2'), reach('3'), reach('4'), reach('5'), reach('6'), reach('7'), reach('8'), reach('9')],
        finish('updateLose'),
      ),
    ],
    孙女上工: onTap(say('孙女上工', '还有啥活？', 'sad')),
  },
  items: {
    ...byName(wishes, (wish) => dropped('奶奶', {}, moveHome(wish), unpaid)),
    奶奶: [tapped({ if: ['1'] }, say('奶奶', '钱拖给我想买的！', 'happy')), tapped({}, say('奶奶', '闹钟呢？把她弄醒！', 'sly'))],
    孙女: [tapped({ if: ['1'] }, say('孙女', '我梦里刚发工资…', 'sad')), tapped({}, say('梦话', '呼…'))],
    手里的钱: [
      ...bought('草帽', '晒不黑了！', 2),
      ...bought('墨镜', '谁也认不出我！', 3),
      ...bought('泳圈', '正好护腰！', 4),
      ...bought('椰汁', '练练咬吸管。'),
      ...bought('相机', '把我拍瘦点！'),
      dropped('奶奶', {}, say('奶奶', '我不要钱，要架子上的！', 'happy')),
      dropped('孙女', {}, say('奶奶', '钱不给她，活给她！', 'sly')),
    ],
    手里工装完整: dropped('孙女', { adds: ['5'] }, works('手里工装完整', hide('孙女'), show('孙女上工'), say('孙女上工', '睡衣都不让穿？', 'sad')), checkWin()),
    扫把完整: [dropped('孙女上工', { adds: ['6'] }, works('扫把完整', popUp('拿扫把'), say('孙女上工', '扫地机器人呢？', 'angry')), checkWin()), notYet],
    传单完整: [dropped('孙女上工', { adds: ['7'] }, works('传单完整', popUp('拿传单'), say('孙女上工', '游泳健身了解一下…')), checkWin()), notYet],
    夹子完整: [dropped('孙女上工', { adds: ['8'] }, works('夹子完整', popUp('拿夹子'), say('孙女上工', '捡瓶子我最快！', 'happy')), checkWin()), notYet],
    安全帽完整: [dropped('孙女上工', { adds: ['9'] }, works('安全帽完整', popUp('当头儿'), say('孙女上工', '这回干啥？')), checkWin()), notYet],
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8', '9'], other: ['10'] },
  won: [
    hide('被卖大门'),
    fadeTo('bgt', 255, 0.4),
    say('bgt', '帽子都戴了，你来当工头！', 'happy'),
    sound('cheer'),
    play('孙女上工', '得意'),
    wait(0.5),
    say('孙女上工', '奶奶，我也收了钱。', 'sly'),
    play('奶奶', '惊讶'),
    hide('拿扫把', '戴相机'),
    popUp('奶奶扫把'),
    sound('boing'),
    wait(0.5),
    say('孙女上工', '快去干活吧！', 'happy'),
    wait(1),
  ],
  lost: [sound('slap'), say('奶奶', '醒醒！梦里挣的不算！', 'angry'), play('孙女', '惊讶'), wait(0.8)],
  revived: [
    lift('10'),
    [lift('2'), lift('3'), lift('4'), lift('5'), lift('6'), lift('7'), lift('8'), lift('9')],
    play('孙女', '躺着睡觉'),
    put('闹钟', { x: 200, y: -330 }),
    show('闹钟'),
    say('奶奶', '快，把闹钟弄响！', 'angry'),
  ],
  roads: {
    win: [
      tap('闹钟'),
      drag('钱堆', '草帽'), drag('手里工装完整', '孙女'),
      drag('钱堆', '墨镜'), drag('扫把完整', '孙女上工'),
      drag('钱堆', '泳圈'), drag('传单完整', '孙女上工'),
      drag('钱堆', '椰汁'), drag('夹子完整', '孙女上工'),
      drag('钱堆', '相机'), drag('安全帽完整', '孙女上工'),
    ],
    lose: [tap('枕头', 2)],
  },
});
