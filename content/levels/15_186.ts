/*
 * Sends a queue of six ghosts to a door at night, each of which leaves when the player drags the
 * right thing from the shelves to the doorway. Every right drop adds one numbered state and
 * requires the one before it, so the ghosts can only be served in queue order. The figure records
 * are shared between the queue and the closing scenes, which keeps a character looking the same in
 * both. Hiding under the blanket is the losing road and takes two drops on the wife.
 */
import { Level_15_186 } from '../../src/script/game/Game_15/Level_15_186';
import type { FigureRecord } from '../art/figure';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { mirror } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  area, drag, dropped, finish, hide, level15, lose, moveBy, moveTo, onTap, person, play, prop, say, shake, show,
  sound, tapped, wait, win,
} from '../kit/level';

// The house, cut open, and the night before it

const WALL = 445;
/**
 * The street fills the whole canvas first and the house is painted over its right part. The 305 is
 * what remains of 750 after WALL, so the two numbers must change together. The post is 28 wide and
 * starts 14 before WALL, which centres it on the edge.
 */
const house = draw(
  750,
  1250,
  place(room('street', { time: 'night' }), 0, 0),
  box(WALL, 0, 305, 1250, 0, '#ffe2c4'),
  box(WALL, 830, 305, 420, 0, '#d99a68'),
  box(WALL, 816, 305, 18, 0, '#c07e50'),
  box(WALL - 14, 0, 28, 1250, 0, '#8a5440'),
);
const shelf = draw(250, 26, box(0, 0, 250, 18, 6, '#c98653'), box(0, 12, 250, 10, 4, '#a5663f'));
const door = draw(
  34,
  440,
  box(0, 0, 34, 440, 8, '#5f3a2a'),
  box(4, 6, 26, 428, 6, '#c97a45'),
  disc(8, 230, 7, '#ffd54a'),
);
const washboard = draw(
  120,
  170,
  box(0, 0, 120, 170, 14, '#a5663f'),
  box(6, 4, 108, 160, 12, '#e0a468'),
  [44, 62, 80, 98, 116, 134].map((y) => line(`M18 ${y}h84`, '#a5663f', 7)),
);
/**
 * The shadow goes first, offset by 3 and 6, so only a strip at the right and bottom shows past the
 * sheet. The wording is a separate label node, added where the prop is made.
 */
const bill = draw(
  110,
  140,
  box(3, 6, 107, 134, 8, '#3a1f4d2b'),
  box(0, 0, 107, 134, 8, '#ffffff'),
  line('M14 24h78M14 112h78', '#f8394b', 5),
);
const blanket = draw(
  130,
  90,
  box(0, 6, 130, 84, 18, '#2f8f50'),
  box(0, 0, 130, 78, 18, '#5fbf6a'),
  line('M8 26h114M8 50h114', '#c4f0b8', 7),
);
/**
 * T mirrors the previous control point, which turns each line into a full wave. For y = 160 the
 * first control point is 190, 90, the middle is 375, 150 and the mirrored point is 560, 210.
 */
const bigBlanket = draw(
  750,
  700,
  path('M0 60Q190 -20 375 40T750 40V700H0z', '#5fbf6a'),
  [160, 290, 420, 550].map((y) => line(`M0 ${y}Q190 ${y - 70} 375 ${y - 10}T750 ${y - 10}`, '#c4f0b8', 16)),
);

// Who knocks

const pale = '#dfeaf7';
/**
 * Spread into five of the figures after their look, giving them the same pale clothes and skin.
 * The husband does not get it.
 */
const white = { colour: '#f7fbff', second: '#cfe0f2', skin: pale } as const;
const drunkard: FigureRecord = { look: 'uncle', ...white, marks: ['rosy'], holds: { left: 'sake' } };
const glutton: FigureRecord = { look: 'fatBoy', age: 'adult', ...white };
const gambler: FigureRecord = { look: 'man', hair: 'slick', ...white, glasses: 'sun' };
const miser: FigureRecord = { look: 'grandpa', ...white, holds: { left: 'money-bag' } };
const coward: FigureRecord = { look: 'student', ...white, mood: 'scared' };
/**
 * Used twice: with pale skin as 死鬼 in the queue, and unchanged as 老公 once the door is open. He
 * keeps his ordinary clothes in both, which is what makes him recognisable.
 */
const husband: FigureRecord = { look: 'clerk', hair: 'neat' };

/** The script's queue is steep; along the street nobody stands where the first one's words hang. */
const STREET = { angle: 55, scale: 0.85 };
/**
 * Place 0 is the head of the queue, and each further place adds -55 to x and 150 to y. The parent
 * 街 is turned and scaled, so both are undone here: the angle is negated to keep the figure
 * upright, and 0.74 / 0.85 gives about 0.87, which the parent's 0.85 brings back to 0.74. The
 * extra animation names are aliases for wave, eat and idle.
 */
const knocking = (nth: number, who: FigureRecord) =>
  person(
    { ...who, animations: { qiao: 'wave', chi: 'eat', daiji: 'idle' } },
    { inside: '鬼排队', x: nth * -55, y: nth * 150, angle: -STREET.angle, size: 0.74 / STREET.scale, plays: 'daiji', also: ['qiao', 'chi', 'daiji'] },
  );
/**
 * Places are 140 apart and alternate between two heights: 0 gives -280, 30, then 1 gives -140, 70.
 * The wife has place 2, the middle one, at x 0.
 */
const inBed = (who: FigureRecord, nth: number) =>
  person(who, { inside: '失败场景', x: -280 + nth * 140, y: 30 + (nth % 2) * 40, size: 0.95 });

/**
 * Played after each of the first five right drops, with the next ghost's wish straight after it.
 * The order matters: the served ghost vanishes, the queue moves up, and only then comes the new
 * knock.
 */
const gone = [finish('鬼消失'), sound('whoosh'), wait(0.5), finish('鬼下移'), wait(0.6), finish('鬼敲门')];
/**
 * The fallback for a wrong gift. It has no condition, so it goes last in each list; the beer needs
 * no earlier state and does without it.
 */
const notMine = dropped('门口', {}, say('老婆', '不对！听它念叨啥！', 'scared'));

/** What each wants, and says again to whoever knocks back. */
const wishes = {
  酒鬼: say('酒鬼', '嗝…再来一杯…', 'sly'),
  馋鬼: say('馋鬼', '好香…面煮好了没…', 'happy'),
  赌鬼: say('赌鬼', '三缺一…就差你了…', 'sly'),
  小气鬼: say('小气鬼', '听说这儿白吃白拿？', 'sly'),
  胆小鬼: say('胆小鬼', '外面好黑…我怕有鬼…', 'scared'),
  死鬼: say('死鬼', '老婆…开门…是我…', 'scared'),
};

/**
 * The doorway's tap entries count down from state 5 because earlier states stay set. After beer
 * and noodles, 1 and 2 both hold; the entry for 2 is met first and the third ghost, 赌鬼, speaks. In
 * the opposite order the entry without a condition would answer for everyone. The green blanket
 * only warns on its first drop and is replaced by 旧毯子 in the same spot; dropping that one loses at
 * any stage of the queue.
 */
export default level15(186, {
  name: '半夜鬼敲门',
  title: '鬼在敲门！给它想要的，请它走',
  hint: [
    ['1', '打着嗝的是酒鬼，给它啤酒。'],
    ['2', '闻着香味来的是馋鬼，给它泡面。'],
    ['3', '三缺一的是赌鬼，给它麻将。'],
    ['4', '想占便宜的是小气鬼，给它账单！'],
    ['5', '怕黑的是胆小鬼，让它照照镜子。'],
    ['6', '最后这个…是“死鬼”！把搓衣板给他。'],
  ],
  answer: ['鬼念叨什么，就给它什么。', '躲进毯子？它也进来！'],
  room: house,
  script: component(Level_15_186),
  music: ['恐怖关卡背景音乐', 'sneaky', 1],
  sounds: { 敲门: { kind: 'tone', name: 'knock' } },
  things: {
    搁板一: prop(shelf, { x: 232, y: 290 }),
    搁板二: prop(shelf, { x: 232, y: 140 }),
    搁板三: prop(shelf, { x: 232, y: -10 }),
    啤酒: prop(icon('beer-mug'), { x: 170, y: 350, width: 92 }),
    镜子: prop(mirror({ width: 80, height: 112 }), { x: 295, y: 358 }),
    泡面: prop(icon('steaming-bowl'), { x: 170, y: 200, width: 92 }),
    账单: prop(
      bill,
      { x: 295, y: 205, width: 82 },
      node('字', {}, label('请付\n888元', { size: 24, color: 0x3b2f4a })),
    ),
    麻将: prop(icon('mahjong-red-dragon'), { x: 170, y: 48, width: 88 }),
    搓衣板: prop(washboard, { x: 295, y: 56, width: 82 }),
    老婆: person({ look: 'woman', wear: 'pyjamas', hair: 'curly', colour: '#ff9fbd' }, { x: 250, y: -235 }),
    绿毯子: prop(blanket, { x: 150, y: -510, width: 120 }),
    旧毯子: prop(blanket, { x: 150, y: -510, width: 120, hidden: true }),
    绿毯子拖动: prop(blanket, { x: 250, y: -260, width: 260, height: 420, hidden: true }),
    门: prop(door, { x: 70, y: -225 }),
    街: area({ x: -50, y: -280, width: 10, height: 10, ...STREET }),
    鬼排队: area({ inside: '街', width: 10, height: 10 }),
    死鬼: knocking(5, { ...husband, skin: pale }),
    胆小鬼: knocking(4, coward),
    小气鬼: knocking(3, miser),
    赌鬼: knocking(2, gambler),
    馋鬼: knocking(1, glutton),
    酒鬼: knocking(0, drunkard),
    门口: area({ x: -45, y: -260, width: 230, height: 340, voice: 'ghost' }),
    板子: prop(washboard, { x: 105, y: -455, width: 170, height: 70, hidden: true }),
    老公: person(husband, { x: 105, y: -270, size: 0.95, plays: '跪', hidden: true }),
    失败场景: prop(room('bedroom', { time: 'night', furnished: false }), { hidden: true }),
    床上一: inBed(drunkard, 0),
    床上二: inBed(glutton, 1),
    床上老婆: inBed({ look: 'woman', wear: 'pyjamas', hair: 'curly', colour: '#ff9fbd' }, 2),
    床上三: inBed(miser, 3),
    床上四: inBed(coward, 4),
    大毯子: prop(bigBlanket, { inside: '失败场景', y: -330 }),
  },
  start: [
    finish('鬼敲门'),
    wait(0.4),
    wishes.酒鬼,
    say('老婆', '半夜三更，谁敲门？', 'scared'),
  ],
  touches: {
    老婆: onTap(say('老婆', '拿架子上的东西打发它！')),
    门: onTap(shake('门', 0.3, 2), say('老婆', '不能开！先打发它走！', 'scared')),
    绿毯子: onTap(say('老婆', '真想钻进去躲躲…', 'scared')),
  },
  items: {
    门口: [
      tapped({ if: ['5'] }, sound('knock'), wishes.死鬼),
      tapped({ if: ['4'] }, sound('knock'), wishes.胆小鬼),
      tapped({ if: ['3'] }, sound('knock'), wishes.小气鬼),
      tapped({ if: ['2'] }, sound('knock'), wishes.赌鬼),
      tapped({ if: ['1'] }, sound('knock'), wishes.馋鬼),
      tapped({}, sound('knock'), wishes.酒鬼),
    ],
    啤酒: dropped(
      '门口',
      { adds: ['1'] },
      hide('啤酒'),
      finish('鬼吃'),
      say('酒鬼', '好酒！敬月亮去！', 'happy'),
      gone,
      wishes.馋鬼,
    ),
    泡面: [
      dropped(
        '门口',
        { if: ['1'], adds: ['2'] },
        hide('泡面'),
        finish('鬼吃'),
        say('馋鬼', '还加了蛋！呜呜！', 'happy'),
        gone,
        wishes.赌鬼,
      ),
      notMine,
    ],
    麻将: [
      dropped(
        '门口',
        { if: ['2'], adds: ['3'] },
        hide('麻将'),
        finish('鬼待机'),
        say('赌鬼', '红中！胡了！撤！', 'happy'),
        gone,
        wishes.小气鬼,
      ),
      notMine,
    ],
    账单: [
      dropped(
        '门口',
        { if: ['3'], adds: ['4'] },
        hide('账单'),
        finish('鬼待机'),
        say('小气鬼', '要钱？！告辞！', 'scared'),
        gone,
        wishes.胆小鬼,
      ),
      notMine,
    ],
    镜子: [
      dropped(
        '门口',
        { if: ['4'], adds: ['5'] },
        finish('鬼待机'),
        moveTo('镜子', { x: 10, y: -190 }, 0.15),
        sound('gasp'),
        say('胆小鬼', '妈呀！真有鬼！', 'scared'),
        hide('镜子'),
        gone,
        wishes.死鬼,
      ),
      notMine,
    ],
    搓衣板: [
      dropped(
        '门口',
        { if: ['5'], adds: ['6'] },
        hide('搓衣板'),
        play('老婆', '生气'),
        say('老婆', '死鬼！你还知道回来！', 'angry'),
        win(),
      ),
      notMine,
    ],
    绿毯子: [
      dropped('老婆', {}, hide('绿毯子'), show('旧毯子'), say('老婆', '躲毯子里？鬼也会掀被子！', 'scared')),
      notMine,
    ],
    旧毯子: [
      dropped(
        '老婆',
        {},
        finish('lastNode', '旧毯子'),
        hide('旧毯子'),
        show('绿毯子拖动'),
        say('老婆', '看不见我，看不见我…', 'scared'),
        lose(),
      ),
      notMine,
    ],
  },
  states: { win: ['1', '2', '3', '4', '5', '6'] },
  won: [
    hide('绿毯子', '旧毯子'),
    sound('door'),
    moveBy('门', { y: 430 }, 0.3),
    hide('死鬼'),
    moveBy('老婆', { x: 30 }, 0.2),
    show('板子', '老公'),
    sound('thud'),
    wait(0.5),
    say('老公', '老婆，外面真的有鬼！', 'scared'),
    say('老婆', '有鬼？就你一个死鬼！', 'angry'),
    say('老公', '那…酒味是前面那位的。', 'sly'),
    wait(0.8),
  ],
  lost: [
    show('失败场景'),
    sound('boing'),
    say('床上四', '你一躲，门就没人看啦！', 'happy'),
    say('床上三', '往里挤挤，毯子不要钱。', 'sly'),
    say('床上四', '人多，我就不怕了！', 'happy'),
    say('床上老婆', '…你们的脚好冰！', 'scared'),
    wait(0.4),
  ],
  revived: [say('老婆', '都出去！排好队！', 'angry')],
  roads: {
    win: (['啤酒', '泡面', '麻将', '账单', '镜子', '搓衣板'] as const).map((item) => drag(item, '门口')),
    lose: [drag('啤酒', '门口'), drag('绿毯子', '老婆'), drag('旧毯子', '老婆')],
  },
});
