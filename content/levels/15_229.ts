/*
 * Defines level 229 as data: a fan in the last row of a concert has to see an idol who has turned
 * her back. Progress is kept as named states. Moving the hat gives '1', touching the crowd gives
 * '5' and dropping the red shirt on huangmao gives '6', in whatever order the player likes. The
 * megaphone dropped on the fan wins only once all three are held. Beside that runs a losing path:
 * the food box dropped on the fan brings a warning the first time and ends the level the second.
 */
import { Level_15_229 } from '../../src/script/game/Game_15/Level_15_229';
import { aroundJoint } from '../art/figure/worn';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { spotlight } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  bone, caption, drag, dropped, finish, hide, level15, lose, meanwhile, moveBy, moveHome, onPull, onTap, onTouch, person, play,
  popUp, prop, reach, say, shake, sound, tap, tapped, touchable, turnTo, used, wait, win,
} from '../kit/level';

/** A fan's shirt; green is for another star. */
const shirt = (colour: string) =>
  aroundJoint(
    path('M-44 -100Q0 -84 44 -100L50 8H-50z', colour),
    path('M0 -20C-26 -42 -30 -68 -12 -66Q-2 -64 0 -54Q2 -64 12 -66C30 -68 26 -42 0 -20z', '#ffffff'),
  );
/**
 * One constant for her hair, the back of her head and the pigtails, so the three cannot drift
 * apart. The fan's headband spells out the same colour separately and has to be changed by hand.
 */
const pink = '#ff8fae';
/** She has turned her back to everybody. */
const backOfHead = aroundJoint(
  oval(0, -92, 100, 96, pink),
  path('M-60 -60Q-70 60 0 90Q70 60 60 -60z', '#f2749a'),
  box(-26, -74, 52, 22, 10, '#ffe066'),
  line('M-50 -150Q-70 -110 -66 -70M50 -150Q70 -110 66 -70', '#ffb6ca', 8),
);
/**
 * Draws one tail per side by multiplying the x values by -1 and 1: the tail starts at x -70 on one
 * side and 70 on the other, with a hair tie at -84 or 84. Only one curve has to be edited, as the
 * other mirrors it.
 */
const pigtails = aroundJoint(
  [-1, 1].map((side) => [
    path(`M${side * 70} -140Q${side * 170} -150 ${side * 140} -20Q${side * 120} 0 ${side * 112} -40Q${side * 110} -100 ${side * 70} -100z`, pink),
    disc(side * 84, -124, 13, '#ffe066'),
  ]),
);
/**
 * The board fills the top 150 of the 170 units, so its middle lies at 75 while the picture's lies
 * at 85. That is why the label on the sign is raised by y 10.
 */
const plank = draw(300, 170, box(0, 0, 300, 150, 20, '#ffffff'), box(10, 10, 280, 130, 12, '#2a2440'), box(138, 148, 24, 22, 4, '#a5663f'));
/** The rows in front, with their phones up. */
const crowd = draw(
  800,
  400,
  [0, 1, 2, 3, 4, 5, 6, 7].map((i) => {
    const [x, y, colour] = [i * 108 + 22, 140 + (i % 2) * 24, i % 2 ? '#4a3f6e' : '#3b3260'];
    return [line(`M${x + 40} ${y + 40}V${y - 90}`, '#e9a880', 18), box(x + 16, y - 136, 50, 76, 8, '#1f1a33'), box(x + 21, y - 130, 40, 62, 5, '#8fd0f5'), disc(x, y, 50, colour), box(x - 56, y + 44, 112, 240, 36, colour)];
  }),
);

/** How far a hat and a sign fall when nobody holds them any more. */
const FALL = 560;
/**
 * Shared by tap and pull on the hat, so both ways count as state '1'. Touch is switched off before
 * the hat moves: the moves are relative, and a second run would push hat and man further. From
 * (-95, 335) the hat ends at (-515, 575), turning during the same half second, while the tall man
 * goes from (-95, 60) to (-265, -50).
 */
const hatOff = [
  reach('1'),
  sound('whoosh'),
  touchable('高帽子', false),
  meanwhile(turnTo('高帽子', 200, 0.5)),
  moveBy('高帽子', { x: -420, y: 240 }, 0.5),
  meanwhile(moveBy('高个子', { x: -170, y: -110 }, 0.4)),
  say('高个子', '哎哟，我坐下看！', 'surprised'),
];

/**
 * Rules for one item run from the most demanding to the least, with the empty condition as
 * fallback. With '1' and '6' but not '5', the megaphone gets the remark about phones; with only
 * '1' it gets the general one. Without '缺德' the food box meets the rule that adds it and sends the
 * box home, so the next drop loses. Losing lowers hat and sign by FALL, and `revived` adds the
 * same amounts back in zero time, x included (-40 and 40, 20 and -20), so those pairs must be
 * changed together.
 */
export default level15(229, {
  name: '最后一排',
  title: '前排挡住了，让他看清偶像',
  hint: '挡路的有三样：帽子、手机、牌子。都让开了，再想法让偶像回头！',
  answer: ['黄毛是来看小绿的：', '换上红衣服，他就不举牌了'],
  room: room('stage', { time: 'night' }),
  music: 'festive',
  script: component(Level_15_229),
  things: {
    灯光: prop(spotlight({ height: 700 }), { x: 0, y: 220 }),
    '7v': person(
      {
        look: 'beauty',
        hair: 'bob',
        hairColour: pink,
        wear: 'evening',
        bones: { 正面马尾: { on: 'head' }, 侧面马尾: { on: 'head' }, 麦克风错误: { on: 'handRight' }, 麦克风错误侧: { on: 'handRight' } },
        slots: {
          正面马尾: { on: '正面马尾', picture: pigtails, under: 'torso' },
          侧面马尾: { on: '侧面马尾', picture: backOfHead },
          麦克风错误: { on: '麦克风错误', picture: icon('poultry-leg'), width: 110 },
          麦克风错误侧: { on: '麦克风错误侧', picture: icon('microphone'), width: 90 },
        },
      },
      { x: 0, y: 190, size: 1, plays: '跳舞' },
    ),
    高个子: person({ look: 'uncle', wear: 'suit' }, { x: -95, y: 60, size: 1.2 }),
    高帽子: prop(icon('top-hat'), { x: -95, y: 335, width: 230 }),
    huangmao: person(
      {
        look: 'man',
        hair: 'mohawk',
        hairColour: 'blond',
        slots: { 正常身体绿: { on: 'torso', pictures: { 正常身体绿: shirt('#43c94b'), 正常身体红: shirt('#e8505b') }, over: 'torso' } },
      },
      { x: 165, y: 0, size: 1.05 },
    ),
    牌子: prop(plank, { x: 165, y: 330, width: 290 }, node('字', { y: 10, color: 0x7fe08a }, label('小绿！\n看我！', { size: 44 }))),
    伙伴群体: prop(crowd, { x: 0, y: -180 }),
    粉丝: person({ look: 'student', hat: 'headband', hatColour: '#ff8fae' }, { x: -215, y: -360, size: 1.05 }),
    大喇叭: prop(icon('megaphone'), { x: 0, y: -510, width: 130 }),
    红T恤: prop(icon('t-shirt', { recolour: { '#86d72f': '#f8554b', '#44911b': '#b0303c', '#c3ef3c': '#ff8a80', '#00d26a': '#e8505b' } }), { x: 145, y: -510, width: 120 }),
    臭豆腐: prop(icon('takeout-box'), { x: 290, y: -500, width: 110 }, caption('臭豆腐', -68, 30)),
    臭气: prop(icon('dashing-away'), { x: -40, y: -240, width: 260, hidden: true }),
  },
  start: [bone('7v', '正面马尾', false), bone('7v', '麦克风错误', false), say('粉丝', '攒钱三年，只看见帽子！', 'sad')],
  touches: {
    '7v': onTap(say('7v', '啦啦…嗝…啦啦～', 'happy')),
    高个子: onTap(say('高个子', '我没戴帽子，也两米一！', 'sly')),
    高帽子: [onTap(...hatOff), onPull(60, ...hatOff)],
    伙伴群体: onTouch(reach('5'), sound('slide'), moveBy('伙伴群体', { y: -110 }, 0.4), say('粉丝', '手机放下，用眼睛看！', 'angry')),
    牌子: onTap(shake('牌子', 0.4, 6), say('粉丝', '哥，今天是小粉唱！', 'surprised')),
  },
  items: {
    粉丝: [
      tapped({ if: ['1', '5', '6'] }, say('粉丝', '全看清了！可她背对着我…', 'sad')),
      tapped({}, say('粉丝', '前面的，让一让嘛！', 'sad')),
    ],
    huangmao: [
      tapped({ if: ['6'] }, say('huangmao', '小粉好像…也不错？', 'happy')),
      tapped({}, say('huangmao', '小绿！看我！小绿！', 'happy')),
    ],
    红T恤: [
      dropped(
        'huangmao',
        { adds: ['6'] },
        hide('红T恤'),
        finish('放下手'),
        sound('slide'),
        hide('牌子'),
        moveBy('huangmao', { x: 90, y: -120 }, 0.4),
        say('huangmao', '啊？我走错场了？', 'surprised'),
      ),
      dropped('粉丝', {}, say('粉丝', '给那个举牌的黄毛！')),
      dropped('高个子', {}, say('高个子', '这是给我当袖套的？', 'surprised')),
    ],
    大喇叭: [
      dropped(
        '粉丝',
        { if: ['1', '5', '6'], adds: ['10'] },
        hide('大喇叭'),
        sound('alarm'),
        say('粉丝', '小粉——！看这边——！', 'happy'),
        finish('转头'),
        finish('麦克风'),
        win(),
      ),
      dropped('粉丝', { if: ['1', '6'] }, say('粉丝', '前排手机举太高，看不见！', 'sad')),
      dropped('粉丝', {}, say('粉丝', '还挡着呢，喊了也看不见！', 'sad')),
      dropped('7v', {}, say('粉丝', '喇叭给我，我来喊她！', 'happy')),
    ],
    臭豆腐: [
      dropped(
        '粉丝',
        { if: ['缺德'] },
        finish('lastNode', '臭豆腐'),
        used('臭豆腐'),
        sound('wind'),
        popUp('臭气'),
        hide('伙伴群体'),
        play('高个子', '晕倒'),
        play('huangmao', '晕倒'),
        meanwhile(moveBy('高帽子', { x: -40, y: -FALL }, 0.5)),
        meanwhile(moveBy('牌子', { x: 20, y: -FALL }, 0.5)),
        lose(),
      ),
      dropped('粉丝', { adds: ['缺德'] }, moveHome('臭豆腐', 0.2), say('粉丝', '在这儿吃臭豆腐？缺德吧！', 'scared')),
      dropped('huangmao', {}, say('huangmao', '呕…拿远点！', 'scared')),
      dropped('高个子', {}, say('高个子', '我个子高，闻不着！', 'sly')),
      dropped('伙伴群体', {}, say('粉丝', '请他们吃？我就买了一份！')),
    ],
  },
  states: { other: ['1', '5', '6', '10', '缺德'] },
  won: [
    play('7v', '吃', 1),
    play('粉丝', '惊讶'),
    say('粉丝', '话筒呢？那是鸡腿？！', 'surprised'),
    play('7v', '惊讶', 0.6),
    say('7v', '唔…歌是录好的，别说！', 'scared'),
    play('7v', '吃'),
    play('粉丝', '欢呼'),
    say('粉丝', '啃得真好听！再来一个！', 'happy'),
    wait(0.4),
  ],
  lost: [play('7v', '晕倒'), say('粉丝', '人全熏跑了，偶像也倒了…', 'sad'), wait(0.4)],
  revived: [
    hide('臭气'),
    moveBy('高帽子', { x: 40, y: FALL }, 0),
    moveBy('牌子', { x: -20, y: FALL }, 0),
    play('高个子', '待机'),
    play('huangmao', '待机'),
    play('7v', '跳舞'),
    say('粉丝', '我错了，我回家再吃。', 'sad'),
  ],
  roads: {
    win: [tap('高帽子'), tap('伙伴群体'), drag('红T恤', 'huangmao'), drag('大喇叭', '粉丝')],
    lose: [drag('臭豆腐', '粉丝'), drag('臭豆腐', '粉丝')],
  },
});
