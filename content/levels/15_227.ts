/*
 * Builds level 227, in which twelve things are dragged onto a crowd of fifteen look-alikes to sort
 * out who is not the husband. A single table, tests, drives the props, their captions, the drop
 * rules, the sounds and the win road; each drop adds one state and hands over to the script with
 * the habit it names. The megaphone is the trap: one use sets 想喊 and only warns, a second with no
 * test in between loses. All twelve states together bring on the won scene.
 */
import { habits, Level_15_227 } from '../../src/script/game/Game_15/Level_15_227';
import { potBelly, sixPack } from '../art/cast/bellies';
import { icon } from '../art/icons';
import { compose, draw, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval } from '../art/shapes';
import { risers } from '../art/theatre';
import { hairdo, hat, onFace } from '../art/wardrobe';
import { component, node, sprite } from '../kit';
import {
  area, bubble, byName, caption, drag, dropped, finish, handOver, hide, level15, lift, lines, lose, meanwhile, moveBy,
  moveHome, onTap, person, play, prop, say, several, shake, show, sound, turnTo, used, wait,
} from '../kit/level';

/** Checked shirt, square glasses, cap: so they are sold. */
const husband = {
  look: 'man',
  hair: 'bald',
  glasses: 'square',
  wear: 'checked',
  animations: {
    daiji: 'idle',
    yinghua: 'cry',
    dayouxi: 'cheer',
    qiangzhuang: 'flex',
    shouruo: 'dizzy',
    haipa: 'shiver',
    qiaomuyu: 'sleep',
    zhuang: 'flex',
    shou: 'shy',
    zazhi: 'love',
    qiang: 'point',
    jiangbei: 'proud',
    huapiao_2: 'shocked',
  },
  bones: { 害羞脸红: { on: 'head' }, 帽子: { on: 'head' } },
  slots: {
    肚子: { on: 'torso', picture: potBelly(), over: 'torso', during: ['shou'] },
    腹肌: { on: 'torso', picture: sixPack(), over: 'torso', during: ['zhuang'] },
    害羞脸红: { on: '害羞脸红', picture: onFace([-1, 1].map((side) => oval(side * 50, 26, 24, 17, '#ff4f6acc'))) },
    头发: { on: 'head', pictures: { 头发: hairdo('short'), 发际线: hairdo('balding') } },
    帽子: { on: '帽子', picture: hat('cap', '#4d7fd0') },
  },
} as const;

/**
 * Fifteen names fill three rows of five and become 男1 to 男15. stands works from the index, so more
 * names would start a fourth row below the three steps of 台阶.
 */
const men = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12', '13', '14', '15'] as const;
/**
 * Goes together with the spacing of 138 and 150 in stands; a larger size would make neighbours
 * overlap more.
 */
const SIZE = 0.47;
/**
 * Index 0 stands at x -270, y 110; index 7 at 6, -40; index 14 at 282, -190. The positions are
 * relative to 伙伴群体, so hiding or moving that one area takes the whole crowd along. anchorY 0 puts
 * y at the feet, and the row distance of 150 matches the 150 given to risers. The also list is
 * read from husband.animations, so a new animation there is included without a change here.
 */
const stands = (_: string, i: number) =>
  person(husband, {
    inside: '伙伴群体',
    x: ((i % 5) - 2) * 138 + 6,
    y: 110 - Math.floor(i / 5) * 150,
    anchorY: 0,
    size: SIZE,
    plays: 'daiji',
    also: Object.keys(husband.animations),
  });

/**
 * The parts mirror about x 65: plates at 6 to 34 and 96 to 124, end caps at 0 to 12 and 118 to
 * 130. The bar is drawn first, so the plates hide its ends.
 */
const dumbbell = draw(130, 84, box(30, 34, 70, 16, 6, '#8b93ad'), [6, 96].map((x) => box(x, 6, 28, 72, 9, '#3b3350')), [0, 118].map((x) => box(x, 22, 12, 40, 5, '#5f6a8c')));
/**
 * The stick and its round head come last, so that the striker lies on top of the fish.
 */
const woodenFish = draw(130, 90, oval(60, 54, 54, 34, '#b5663a'), oval(46, 40, 20, 9, '#d98b58'), line('M28 66Q60 78 96 58', '#5c2d1a', 8), line('M84 34L122 6', '#e3ab6a', 8), disc(82, 36, 9, '#e3ab6a'));
/** Whoever carries them is not to be seen. */
const bags = compose(
  [
    { picture: icon('shopping-bags'), x: 70, y: 0, width: 150 },
    { picture: icon('shopping-bags', { flip: true }), x: 20, y: 60, width: 150 },
    { picture: icon('shopping-bags'), x: 110, y: 66, width: 150 },
    { picture: icon('wrapped-gift'), x: 76, y: 84, width: 124 },
    { picture: icon('shopping-bags'), x: 0, y: 180, width: 170 },
    { picture: icon('shopping-bags', { flip: true }), x: 100, y: 184, width: 170 },
  ],
  { width: 270, height: 350 },
);
/**
 * Discs go from large to small, since each one covers the middle of the one before; in the reverse
 * order only the largest would be seen.
 */
const target = draw(300, 300, disc(150, 150, 146, '#ffffff'), disc(150, 150, 112, '#f8394b'), disc(150, 150, 76, '#ffffff'), disc(150, 150, 40, '#f8394b'));
/**
 * Five copies become 孔0 to 孔4 on the target. The farthest lies about 25.6 from the centre, which
 * with the radius of 14 still keeps it inside the red middle of radius 40.
 */
const hole = draw(30, 30, disc(15, 15, 14, '#3b3350'), disc(15, 15, 7, '#8b93ad'));

/**
 * The things are 66 high, so their lower edge is at -33 and the caption at -44 hangs clear below
 * it.
 */
const named = (text: string) => caption(text, -44, 23);
/** What she tries on them, by the states that it leaves. */
const tests = {
  樱花: [icon('cherry-blossom'), '樱花', 'magic'],
  游戏机: [icon('video-game'), '游戏机', 'typing'],
  哑铃: [dumbbell, '哑铃', 'thud'],
  鬼面具: [icon('ghost'), '鬼怪', 'gasp'],
  木鱼: [woodenFish, '木鱼', 'knock'],
  大风: [icon('wind-face'), '帽子', 'wind'],
  暖气: [icon('fire'), '领口', 'sizzle'],
  牵手: [icon('handshake'), '摸', 'pop'],
  家电杂志: [icon('newspaper'), '家电杂志', 'slide'],
  水枪: [icon('water-pistol'), '射击', 'click'],
  成绩单: [icon('scroll'), '成绩单', 'slide'],
  逛街券: [icon('admission-tickets'), '花票', 'bell'],
} as const satisfies Record<string, readonly [Picture, keyof typeof habits, string]>;
/**
 * Taken from the table's keys, so a misspelt thing fails to compile wherever Name is asked for.
 */
type Name = keyof typeof tests;
/**
 * Object.keys gives plain strings, hence the cast. The order of the table matters: it sets each
 * thing's place on the floor, its state and its turn in the win road.
 */
const names = Object.keys(tests) as Name[];
/**
 * Paired with names by index: 樱花 leaves '1', 牵手 '8' and 逛街券 '12'. Both lists must stay equally
 * long, because states[i]! below silences the compiler where an entry is missing.
 */
const states = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12'] as const;
/**
 * Seven to a row, 102 apart: index 0 is at x -306, y -452, and index 7 starts the second row at
 * -306, -560. The twelve tests end at index 11, and the megaphone takes spot 12, at 204, -560.
 */
const spot = (i: number) => ({ x: ((i % 7) - 3) * 102, y: i < 7 ? -452 : -560 });

/** Whoever holds her bags is the last one she would try. */
const notHim = (name: Name | '喇叭') => dropped('袋子', {}, moveHome(name), say('nv', '那是拎包的，不算！', 'sly'));
/**
 * Adds no state and hides nothing, so the thing can still be tried on the crowd afterwards.
 */
const notHer = dropped('nv', {}, say('nv', '试他们！我又没丢！', 'angry'));

/**
 * The bags reach up to about y -80 while the crowd's area goes down to -180, so a drop can touch
 * both; notHim is therefore listed first. In the megaphone's rules the one that needs 想喊 comes
 * before the one that sets it. A test lifts 想喊 again, so the lose road uses the megaphone twice in
 * a row. In the won scene 停电 covers the stage before the crowd is swapped for 最后一个, which hides
 * the change. Revival puts the crowd back at once, as the lost scene moved it down by 260.
 */
export default level15(227, {
  name: '老公寄存处',
  title: '全商场都是格子衫，领走她老公',
  hint: '下面的东西一样样拖给他们，不像的自己走。喇叭别乱喊，一喊全答应！',
  answer: ['不是她老公的，爱好都不一样。', '喇叭一喊，全都答应！'],
  room: room('shop', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 240 },
  script: component(Level_15_227),
  sounds: {
    抖动: { kind: 'tone', name: 'rub' },
    木鱼: { kind: 'tone', name: 'knock' },
    枪: { kind: 'tone', name: 'splash' },
    ...lines('woman', 'calm', ...Object.values(habits).map(({ says }) => says)),
  },
  things: {
    台阶: prop(risers(3, 150, '#c98a6a'), { y: 60 }),
    伙伴群体: area({ x: 0, y: 150, width: 750, height: 660 }),
    ...several(men, '男', stands),
    全场: area({ y: 400, width: 1, height: 1, voice: 'man' }),
    枪靶: prop(target, { y: 130, hidden: true }, [[-20, 14], [16, 20], [4, -18], [-8, -4], [24, -6]].map(([x, y], i) => node(`孔${i}`, { x, y, width: 30, height: 30 }, sprite(hole)))),
    老公: person({ ...husband, hair: 'short', bones: {}, slots: {} }, { x: 225, y: -400, anchorY: 0, size: 0.66 }),
    袋子: prop(bags, { x: 225, y: -232, width: 235 }),
    nv: person({ look: 'woman', colour: '#ff7f9f', animations: { daiji: 'idle', shuohua: 'talk', mo: 'wave' } }, { x: -270, y: -400, anchorY: 0, size: 0.68, plays: 'daiji', also: ['shuohua', 'mo'] }),
    ...byName(names, (name, i) => prop(tests[name][0], { ...spot(i), height: 66 }, named(name))),
    喇叭: prop(icon('megaphone'), { ...spot(12), height: 66 }, named('喊老公')),
    最后一个: person({ ...husband, bones: {}, slots: { 头发: husband.slots.头发 } }, { x: -50, y: -400, anchorY: 0, size: 0.66, hidden: true }),
    停电: prop(draw(75, 125, box(0, 0, 75, 125, 0, '#1b1730')), { width: 750, height: 1250, hidden: true }),
    女SayNode: bubble('nv', { width: 400, height: 112 }),
  },
  start: [say('nv', '我老公呢？咋全长一个样！', 'surprised')],
  touches: {
    伙伴群体: onTap(say('nv', '光看认不出，拿东西试！')),
    袋子: onTap(sound('pop'), shake('袋子', 0.4, 6), say('老公', '唔！唔唔唔！', 'scared')),
    nv: onTap(say('nv', '结婚十年，我还认不出？', 'sly')),
  },
  items: {
    ...(Object.fromEntries(
      names.map((name, i) => [
        name,
        [notHim(name), dropped('伙伴群体', { adds: name === '牵手' ? [states[i]!, '脱衣服'] : [states[i]!] }, hide(name), sound(tests[name][2]), lift('想喊'), handOver(finish(tests[name][1]))), notHer],
      ]),
    ) as Record<Name, ReturnType<typeof dropped<'伙伴群体' | 'nv', '1' | '想喊' | '脱衣服'>>[]>),
    喇叭: [
      notHim('喇叭'),
      dropped('伙伴群体', { if: ['想喊'] }, used('喇叭'), finish('lastNode', '喇叭'), say('nv', '老公——！', 'happy'), lose()),
      dropped('伙伴群体', { adds: ['想喊'] }, moveHome('喇叭'), say('nv', '别喊，怕全场都答应！', 'scared')),
    ],
  },
  states: { win: states, other: ['想喊', '脱衣服'] },
  won: [
    hide('喇叭'),
    sound('click'),
    show('停电'),
    hide('伙伴群体'),
    show('最后一个'),
    wait(0.7),
    sound('click'),
    hide('停电'),
    say('nv', '老公！就剩你了！', 'happy'),
    say('最后一个', '大姐，我是来修灯的…', 'scared'),
    sound('gasp'),
    play('nv', '惊讶', 0.8),
    shake('袋子', 0.5, 8),
    sound('crash'),
    meanwhile(turnTo('袋子', -70, 0.5)),
    moveBy('袋子', { y: -290 }, 0.5),
    say('老公', '老婆…我一直在给你拎包！', 'sad'),
    sound('thud'),
    play('老公', '晕倒', 1.8),
  ],
  lost: [
    sound('cheer'),
    say('全场', '哎——！！！', 'happy'),
    sound('steps'),
    meanwhile(moveBy('伙伴群体', { y: -260 }, 0.8)),
    play('nv', '惊讶', 0.6),
    say('nv', '救命！咋都答应啊！', 'scared'),
  ],
  revived: [moveHome('伙伴群体', 0), play('nv', 'daiji'), say('nv', '好险…还是慢慢认吧。')],
  roads: {
    win: names.map((name) => drag(name, '伙伴群体')),
    lose: [drag('樱花', '伙伴群体'), drag('喇叭', '伙伴群体'), drag('喇叭', '伙伴群体')],
  },
});
