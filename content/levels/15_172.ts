/*
 * Lets the player dress 古人 in six modern finds, each of which belongs at one odd place on his
 * body. The table finds holds the picture, the place and the words, and the queue, drop answers,
 * hints, answers and winning road are all made from it. restored turns a row into what happens on
 * each kind of drop: the right place wears the find and calls for the next, and the others send it
 * back.
 */
import { Level_15_172 } from '../../src/script/game/Game_15/Level_15_172';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { podium, signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  area, blunder, byName, drag, dropped, finish, handedOut, hide, level15, meanwhile, moveHome, moveTo, onTap, person, play, prop,
  reach, say, shake, show, sound, turnTo, wait, wear, win,
} from '../kit/level';

/**
 * Two closed outlines, the smaller inside the larger, so that the middle can stay open.
 */
const RING = 'M75 4Q146 4 144 90Q142 166 75 166Q8 166 6 90Q4 4 75 4z M75 40Q40 40 40 94Q42 132 75 132Q108 132 110 94Q110 40 75 40z';
/**
 * With evenodd, the area inside both outlines is left unfilled and the body shows through. The
 * replace counts on path() returning markup with '<path' in it; otherwise it would change nothing,
 * without an error. The slot turns the seat by 180, so the hinges drawn at the top hang at the
 * bottom.
 */
const seat = draw(
  150,
  170,
  line(RING, '#9c94ad', 7),
  path(RING, '#f7f4fb').replace('<path', '<path fill-rule="evenodd"'),
  line('M24 60Q30 24 62 18', '#d3cbe0', 8),
  [36, 90].map((x) => box(x, 0, 24, 28, 7, '#9c94ad')),
);
/**
 * The chicken comes first so that the bucket hides its lower half. The stripes start at 16, 54 and
 * 92, and their feet lean 4, 6 and 8 to the left.
 */
const chickenBucket = draw(
  130,
  120,
  [38, 66, 94].map((x, i) => oval(x, 22 + (i % 2) * 6, 22, 18, '#d98b3a')),
  path('M8 26H122L108 116H22z', '#ffffff'),
  [0, 1, 2].map((i) => path(`M${16 + i * 38} 26h19l${-4 + i * -2} 90h-13z`, '#f8394b')),
  disc(65, 70, 21, '#ffffff'),
  disc(65, 70, 14, '#ffd84a'),
);
/**
 * The prongs are drawn before the plug, which covers their last 4. The thin light line, 4 higher
 * than the dark one, gives the cable its shine.
 */
const cable = draw(
  160,
  60,
  line('M14 22Q80 54 146 22', '#3a3350', 11),
  line('M14 18Q80 50 146 18', '#6b6585', 4),
  [4, 134].map((x) => box(x, 12, 22, 16, 4, '#cfc8da')),
  [70, 84].map((x) => box(x, 4, 6, 18, 2, '#ffc83d')),
  box(58, 18, 44, 40, 8, '#fffdf6'),
  path('M84 24L70 40H79L75 53L91 36H81z', '#43c94b'),
);

/** What was dug up, where the professor wants it, as what, a hint, and what he says to any other place. The obvious use is never the right one. */
const finds = {
  马桶圈: [seat, '脖子', '国王的白玉大项链！', '白白的圆圈，套在古人脖子上。', '这是首饰！套哪儿好？'],
  马桶吸: [icon('plunger'), '右手', '号令天下的权杖！', '红头木棍，交到古人手里。', '国王得握着它！'],
  炸鸡桶: [chickenBucket, '头顶', '皇冠！还有香味！', '红白条的桶，扣在古人头上。', '这么气派，得顶着！'],
  键盘: [icon('keyboard'), '胸口', '护心甲！刻满咒语！', '键盘有一百多个符号，挂在胸口能辟邪。', '铠甲要护住要害！'],
  充电线: [cable, '腰', '腰带！离了它活不了！', '长长的线，系在古人腰上。', '这是系着的，别松手！'],
  光盘: [icon('optical-disk'), '耳朵', '耳环！闪瞎全城！', '圆圆的光盘，挂在古人耳朵上。', '首饰！另一只还没挖到！'],
} as const;
type Name = keyof typeof finds;
/**
 * This order is the one in which the finds are used, and the last name is the one that wins.
 */
const names = Object.keys(finds) as Name[];
/**
 * queue.places goes to the script and queue.things into the level's things; both are needed.
 */
const queue = handedOut(
  byName(names, (name) => finds[name][0]),
  { y: -590, up: 100 },
);

/**
 * Each right drop calls finish('道具使用') for the next find, except the last, which calls win(). With
 * the call in start that makes 1 + 5 = 6 for six finds. Only the bin and the floor count as
 * blunders; the table, 教授, 古人 and 石棺 just send the find home. 地上 stands last because it spans y
 * -625 to -275, which takes in the bin and the table.
 */
const restored = (name: Name) => {
  // The two gaps skip the picture and the hint, which the queue and the level read themselves. The
  // order of a row in finds must not change.
  const [, place, meaning, , doubt] = finds[name];
  return [
    dropped(
      place,
      {},
      hide(name),
      reach(name),
      wear('古人', name, name),
      sound('magic'),
      finish('updateGame'),
      name === names.at(-1) ? [] : finish('道具使用'),
      say('教授', meaning, 'happy'),
      name === names.at(-1) ? win() : [],
    ),
    dropped(
      '垃圾桶',
      {},
      sound('wrong'),
      moveHome(name, 0.2),
      blunder(say('教授', '国宝！你敢扔？！', 'angry')),
    ),
    dropped('桌子', {}, moveHome(name, 0.2)),
    dropped('教授', {}, moveHome(name, 0.2), say('教授', '别给我！我没三千岁！')),
    // His arm lies over the coffin.
    dropped('古人', {}, sound('boing'), moveHome(name, 0.2), say('教授', doubt)),
    dropped('石棺', {}, sound('knock'), moveHome(name, 0.2), say('教授', '给站着那位！')),
    dropped('地上', {}, sound('crash'), moveHome(name, 0.2), blunder(say('教授', '掉地上了！国宝会碎的！', 'scared'))),
  ];
};

const table = draw(
  300,
  80,
  box(0, 8, 300, 28, 8, '#8a5ad0'),
  box(0, 0, 300, 26, 8, '#b48af0'),
  box(24, 36, 20, 44, 0, '#6b45ad'),
  box(256, 36, 20, 44, 0, '#6b45ad'),
);
const bin = draw(
  110,
  140,
  path('M8 24H102L92 136H18z', '#7d8aa8'),
  box(0, 8, 110, 20, 8, '#5a6685'),
  line('M36 44L40 120M55 44V120M74 44L70 120', '#5a6685', 6),
);

/**
 * Measured from 古人, so the areas stay with him. Some overlap: 腰 runs from -145 to -35 and 胸口 from
 * -65 to -5. That causes no mix-up, because a find answers to its own place and otherwise to 古人 as
 * a whole.
 */
const onBody = (x: number, y: number, width: number, height: number) => area({ inside: '古人', x, y, width, height });

/**
 * The slots of 古人 carry the names of the finds, since wear uses the name for both slot and
 * picture. In won the coffin turns and slides aside before 加班的人, hidden near it, is shown. revived
 * has to undo the poses that lost gave to 古人 and 教授. The losing road drops the same find in the
 * bin three times, which works because it goes home after each blunder.
 */
export default level15(172, {
  name: '三千年后',
  title: '三千年后，专家这样复原古人',
  hint: names.map((name) => [name, finds[name][3]] as const),
  answer: names.map((name) => `${name}：${finds[name][1]}`),
  room: room('museum'),
  music: 'elegant',
  data: { downTimeNum: 120, totalStep: 3 },
  script: component(Level_15_172, queue.places),
  things: {
    招牌: prop(
      signboard({ width: 430, colour: '#5a4aa0' }),
      { y: 420 },
      node('字', { y: 4 }, label('三千年后博物馆', { size: 38, color: 0xffffff })),
    ),
    地上: area({ y: -450, width: 750, height: 350 }),
    石棺: prop(icon('coffin'), { x: -270, y: -120, width: 230 }),
    加班的人: person(
      { look: 'clerk', hair: 'spiky', marks: ['stubble'], holds: 'laptop' },
      { x: -245, y: -230, size: 0.85, hidden: true },
    ),
    台子: prop(podium({ width: 300 }), { x: -75, y: -300 }),
    古人: person(
      {
        look: 'man',
        skin: '#d8d2e2',
        hair: 'bald',
        marks: [],
        shoes: 'bare',
        wear: 'vest',
        colour: '#c3bccf',
        second: '#a9a2b8',
        slots: {
          马桶圈: { on: 'torso', picture: seat, shown: false, y: 80, width: 104, turn: 180, under: 'head' },
          键盘: { on: 'torso', picture: finds.键盘[0], shown: false, y: 46, width: 104 },
          充电线: { on: 'hips', picture: cable, shown: false, y: 4, width: 96 },
          光盘: { on: 'head', picture: finds.光盘[0], shown: false, x: -86, y: 34, width: 58 },
          炸鸡桶: { on: 'head', picture: chickenBucket, shown: false, y: 170, width: 118 },
          马桶吸: { on: 'handRight', picture: finds.马桶吸[0], shown: false, y: -34, width: 120, turn: 180 },
        },
      },
      { x: -75, y: -20, size: 1.15 },
    ),
    头顶: onBody(0, 215, 170, 100),
    耳朵: onBody(0, 90, 260, 90),
    脖子: onBody(0, 15, 110, 50),
    胸口: onBody(0, -35, 110, 60),
    腰: onBody(0, -90, 150, 110),
    // Nobody minds which one.
    右手: onBody(8, -60, 225, 110),
    教授: person({ look: 'hermit', glasses: 'round', wear: 'doctor' }, { x: 265, y: -150, size: 0.95 }),
    垃圾桶: prop(bin, { x: -290, y: -440 }),
    桌子: prop(table, { y: -575 }),
    ...queue.things,
  },
  start: [finish('道具使用'), say('教授', '快给古人戴上！别掉地上！', 'happy')],
  touches: {
    古人: onTap(shake('古人', 0.3, 3), say('教授', '小心！他三千岁了！')),
    教授: onTap(say('教授', '越离谱，越像真的！', 'sly')),
    石棺: onTap(sound('knock'), shake('石棺', 0.4, 4), say('教授', '里面有敲键盘的声音…', 'scared')),
    垃圾桶: onTap(shake('垃圾桶', 0.3, 6), say('教授', '这桶也是国宝！')),
  },
  items: byName(names, restored),
  states: { other: names },
  won: [
    sound('gong'),
    play('教授', '鼓掌'),
    say('教授', '完美！这就是古代国王！', 'happy'),
    sound('knock'),
    shake('石棺', 0.5, 8),
    sound('door'),
    meanwhile(turnTo('石棺', 30, 0.3)),
    moveTo('石棺', { x: -330, y: -160 }, 0.3),
    show('加班的人'),
    play('教授', '惊讶'),
    say('加班的人', '别吵，我还在加班。', 'sad'),
    say('教授', '活、活的？！', 'scared'),
    say('加班的人', '还有末班车吗？', 'calm'),
    wait(0.3),
  ],
  lost: [
    sound('crash'),
    play('古人', '晕倒'),
    play('教授', '哭'),
    say('教授', '国宝碎了！我的奖金！', 'sad'),
    wait(0.3),
  ],
  revived: [play('古人', '待机'), play('教授', '待机'), say('教授', '粘好了！再摔就真没了！', 'scared')],
  roads: {
    win: names.map((name) => drag(name, finds[name][1])),
    lose: [drag('马桶圈', '垃圾桶'), drag('马桶圈', '垃圾桶'), drag('马桶圈', '垃圾桶')],
  },
});
