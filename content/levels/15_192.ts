/*
 * Lays out level 192 as data: four visitors come to a chained door one after another, and the
 * player drags things onto whoever stands there. The thing a visitor fears records a number from
 * '1' to '4' and moves the level on, and the four numbers together are the win. A bait is forgiven
 * once, because the first drop records a fact that sends the second drop to a losing rule. The
 * step lists built first are spliced into several rules, and the positions are shared by things
 * that take turns in the same place. Reviving has to undo what the losing rules moved, turned or
 * hid.
 */
import { Level_15_192 } from '../../src/script/game/Game_15/Level_15_192';
import { cupboard, painting, plant, wallClock } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { onFace } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, bone, drag, dropped, finish, handOver, hide, jumpTo, letTouch, level15, lose, meanwhile, moveBy, moveHome,
  moveTo, onTap, person, play, popUp, prop, say, shake, show, sound, turnTo, used, wait, win,
} from '../kit/level';

/** The flat with its door ajar; a chain holds it. */
const hall = draw(
  750,
  1250,
  place(room('livingRoom', { furnished: false, time: 'evening', wall: '#f3c9a0' }), 0, 0),
  box(28, 210, 384, 690, 14, '#8a5440'),
  box(50, 232, 340, 668, 0, '#1f2350'),
  disc(110, 300, 30, '#ffe9a8'),
  [
    [200, 280],
    [300, 330],
    [340, 260],
    [90, 420],
  ].map(([x, y]) => disc(x!, y!, 4, '#ffffff')),
  box(50, 868, 340, 32, 0, '#3a3f70'),
  place(painting({ width: 180, height: 140 }), 450, 250),
  place(wallClock({ width: 84 }), 655, 270),
  place(cupboard({ width: 300 }), 436, 600),
  place(plant({ width: 84 }), 446, 453),
);
/**
 * Nine links on a pitch of 40 fill the 360 width. Even ones are rings and odd ones are bars seen
 * edge on: bar 1 runs from 44 to 76 and ring 2 from 78 to 122, so they meet once the stroke width
 * is counted.
 */
const chain = draw(
  360,
  44,
  Array.from({ length: 9 }, (_, i) =>
    i % 2
      ? line(`M${i * 40 + 4} 22h32`, '#b9b3c8', 9)
      : `<ellipse cx="${i * 40 + 20}" cy="22" rx="22" ry="14" fill="none" stroke="#d9d2e2" stroke-width="8"/>`,
  ),
);
/**
 * Pieces are painted in order, so the dark eye holes must follow the white sheet and the white
 * dots must follow the holes. The mask sits on a bone of its own, which lets the ending pull it
 * off while the head stays.
 */
const sheetMask = onFace(
  path('M-74 -30Q-70 -74 0 -78Q70 -74 74 -30Q78 52 0 80Q-78 52 -74 -30z', '#fdfdff'),
  [-1, 1].map((side) => oval(side * 31, -2, 21, 17, '#3b2f4a')),
  [-1, 1].map((side) => disc(side * 31, -2, 7, '#ffffff')),
  oval(0, 44, 20, 10, '#c5342d'),
);
/**
 * The shadow is the sheet shifted by 4 and 6, which just fills 120 by 150. The gap between the
 * rules at 22 and 104 is left for the mark, a label laid over the picture. Her angry line speaks
 * of twelve points, so label and line must change together.
 */
const exam = draw(
  120,
  150,
  box(4, 6, 116, 144, 8, '#3a1f4d2b'),
  box(0, 0, 116, 144, 8, '#ffffff'),
  line('M16 22h84M16 104h84M16 122h60', '#b9b3c8', 5),
);
/**
 * One blade is turned by 0, 120 and 240 degrees about 65, 62, the centre of the discs as well. Its
 * tip lies 48 from there, inside the pale disc of radius 50, and the hub comes last to cover the
 * inner ends.
 */
const fan = draw(
  130,
  170,
  box(56, 96, 18, 56, 4, '#8fb3e0'),
  box(26, 146, 78, 20, 10, '#5a86c9'),
  disc(65, 62, 60, '#5a86c9'),
  disc(65, 62, 50, '#e4f2ff'),
  [0, 120, 240].map((lean) => `<g transform="rotate(${lean} 65 62)">${oval(65, 38, 15, 24, '#8fb3e0')}</g>`),
  disc(65, 62, 11, '#5a86c9'),
);

/**
 * Where visitors stand. The chain and the pin's touch area repeat this place in numbers of their
 * own, so they have to be moved by hand with it. The pin area lies 27 to the right, close to the
 * pin bone's offset of 24 at size 1.15, which is 27.6.
 */
const door = { x: -155, y: -30 };
/**
 * Two places on the floor that the visitors' things take in turn: what drives a visitor off lies
 * left, the bait right. The balloon man's bait is the pin on his body, so his right place stays
 * empty. The dog widens its place to 180 and reaches x 30, still clear of the right one, which
 * starts at 55.
 */
const [LEFT, RIGHT] = [
  { x: -60, y: -430, width: 130 },
  { x: 120, y: -430, width: 130 },
];
/**
 * Sits in the middle of the first three exits: after the visitor has taken fright, before he is
 * moved away and hidden together with his leftover things. The fourth visitor has nobody behind
 * her, so her rule calls win() instead.
 */
const next = handOver(finish('updateGame'));
const confess = say('孩子', '妈妈，家里来客人了…', 'sad');
/** Well fed, he takes the chain off himself. */
const comesIn = <const N extends string>(who: N) => [
  hide('门链'),
  sound('door'),
  jumpTo(who, { x: -40, y: -190, height: 40 }, 0.5),
];
/**
 * Spread into three visitors, with hidden added for the later ones. The balloon man differs: he
 * stands inside the area 第三个, which takes the drops, and turning or moving that area carries him
 * along. His size is therefore written out again.
 */
const stands = { ...door, size: 1.15 };

/**
 * Builds the card for a lost ending, hidden until its losing rule shows it. The picture starts at
 * 216 and is 128 wide, so its middle is 280, half of the 560 card. The caption hangs 74 below the
 * centre, under the picture.
 */
const failure = (picture: ReturnType<typeof icon>, text: string) =>
  prop(
    draw(
      560,
      250,
      box(4, 12, 556, 238, 30, '#3a1f4d2b'),
      box(0, 0, 560, 240, 30, '#fffdf6'),
      place(picture, 216, 14, { width: 128 }),
    ),
    { x: 0, y: 400, hidden: true },
    node('字', { y: -74 }, label(text, { size: 42, color: 0xe0352f })),
  );

/**
 * Rules for one thing are ordered, with the guarded one ahead of the plain one for the same
 * target. Dropping 烧鸡 on 第一个 first records 鸡 and sends the leg home so that it can be dragged
 * again; the next drop fails the unless and reaches the rule that ends in lose(). The bait facts
 * stand under other, so they don't count towards winning. In revived, turning and moving take no
 * time, since they put visitors back before play resumes; the chain and the face mask return
 * because losing endings may have removed them.
 */
export default level15(192, {
  name: '妈妈不在家',
  title: '一个人在家，别让坏蛋进门',
  hint: '狼怕狗，熊怕蜜蜂，气球人怕风。最后敲门的像女鬼？拿试卷给她看看！',
  answer: ['坏蛋也有怕的东西。', '最后那位，只怕你考得差！'],
  room: hall,
  script: component(Level_15_192),
  music: ['恐怖关卡背景音乐', 'sneaky', 1],
  things: {
    第一个: person({ look: 'granny', head: 'wolf', hat: 'towel', skin: '#8f97a8' }, stands),
    第二个: person({ look: 'mechanic', head: 'bear' }, { ...stands, hidden: true }),
    第三个: area({ ...door, width: 260, height: 480, hidden: true }),
    qiqiuren: person(
      {
        look: 'man',
        hair: 'bald',
        build: 'plump',
        skin: '#ff7b9a',
        wear: 'romper',
        colour: '#ff7b9a',
        hat: 'party',
        holds: { left: 'balloon' },
        bones: { 别针: { on: 'torso', x: 24, y: 56 } },
        slots: { 别针: { on: '别针', picture: icon('safety-pin'), width: 60 } },
      },
      { inside: '第三个', size: 1.15 },
    ),
    第四个: person(
      {
        look: 'mum',
        hair: 'long',
        hairColour: 'ink',
        wear: 'gown',
        colour: '#fdfdff',
        second: '#e4e0ee',
        bones: { 面膜: { on: 'head' } },
        slots: { 面膜: { on: '面膜', picture: sheetMask } },
      },
      { ...stands, hidden: true },
    ),
    门链: prop(chain, { x: -155, y: -110 }),
    孩子: person('pupil', { x: 240, y: -220, size: 1.35 }),
    大狗: prop(icon('dog', { recolour: { '#f3ad61': '#ffd24a', '#d3883e': '#8f5a2b' } }), { ...LEFT, width: 180 }),
    烧鸡: prop(icon('poultry-leg'), RIGHT),
    蜜蜂: prop(icon('honeybee'), { ...LEFT, hidden: true }),
    果酱: prop(icon('honey-pot'), { ...RIGHT, hidden: true }),
    电风扇: prop(fan, { ...LEFT, hidden: true }),
    别针: area({ x: -128, y: -12, width: 110, height: 110, hidden: true }),
    试卷: prop(exam, { ...LEFT, hidden: true }, node('字', { y: 8 }, label('12', { size: 54, color: 0xe0352f }))),
    扫把: prop(icon('broom'), { ...RIGHT, hidden: true }),
    结局1: failure(icon('poultry-leg'), '狼吃完，又点了个外卖'),
    结局2: failure(icon('honey-pot'), '熊住下了，不走了'),
    结局3: failure(icon('balloon'), '满屋子乱飞，全砸了'),
    结局4: failure(icon('broom'), '打的是亲妈'),
  },
  start: [sound('knock'), say('孩子', '妈妈说，谁来都不开门！', 'calm'), say('第一个', '乖孙子，外婆来啦！', 'sly')],
  lists: {
    第二个进场: [letTouch(false), popUp('蜜蜂'), popUp('果酱'), letTouch(true), say('第二个', '开门，查水表！')],
    第三个进场: [
      letTouch(false),
      popUp('电风扇'),
      show('别针'),
      letTouch(true),
      say('qiqiuren', '小朋友，要气球吗？', 'sly'),
    ],
    第四个进场: [
      letTouch(false),
      popUp('试卷'),
      popUp('扫把'),
      play('孩子', '发抖'),
      say('第四个', '开——门——', 'calm'),
      play('孩子', '待机'),
      letTouch(true),
      say('孩子', '女、女鬼？！脸好白！', 'scared'),
    ],
  },
  touches: {
    孩子: onTap(say('孩子', '用地上的东西，把它赶走！')),
    第一个: onTap(say('第一个', '外婆的牙？吃糖吃的！', 'sly')),
    第二个: onTap(say('第二个', '毛多？工作服，保暖！')),
    第三个: onTap(say('qiqiuren', '我很轻，别让我吹风！')),
    第四个: onTap(say('第四个', '快开门…我脸要干了…')),
    别针: onTap(say('qiqiuren', '别拔！拔了我会漏气！', 'scared')),
    门链: onTap(shake('门链', 0.3, 3), say('孩子', '链子挂着，进不来！')),
  },
  items: {
    大狗: [
      dropped(
        '第一个',
        { adds: ['1'] },
        hide('大狗'),
        sound('alarm'),
        say('孩子', '大黄，上！', 'happy'),
        say('第一个', '外婆…锅没关！', 'scared'),
        play('第一个', '跑'),
        next,
        moveBy('第一个', { x: -420 }, 0.5),
        hide('第一个', '烧鸡'),
      ),
      dropped('孩子', {}, say('孩子', '别舔我！门口那个！', 'happy')),
    ],
    烧鸡: [
      dropped(
        '第一个',
        { unless: ['鸡'], adds: ['鸡'] },
        moveHome('烧鸡', 0.2),
        say('第一个', '闻着真香！开门，我来吃！', 'happy'),
      ),
      dropped('孩子', {}, say('孩子', '我不饿，我怕！', 'scared')),
      dropped('第一个', {}, used('烧鸡'), say('第一个', '吃饱了，进去睡一觉！', 'happy'), comesIn('第一个'), show('结局1'), confess, lose()),
    ],
    蜜蜂: [
      dropped(
        '第二个',
        { adds: ['2'] },
        sound('bubbles'),
        say('第二个', '蜜蜂！水表没问题！', 'scared'),
        hide('蜜蜂'),
        play('第二个', '跑'),
        next,
        moveBy('第二个', { x: -420 }, 0.5),
        hide('第二个', '果酱'),
      ),
      dropped('孩子', {}, say('孩子', '别蜇我！蜇他！', 'scared')),
    ],
    果酱: [
      dropped(
        '第二个',
        { unless: ['酱'], adds: ['酱'] },
        moveHome('果酱', 0.2),
        say('第二个', '闻着真甜！冰箱里还有吗？', 'happy'),
      ),
      dropped('孩子', {}, say('孩子', '现在不是吃糖的时候！')),
      dropped('第二个', {}, used('果酱'), say('第二个', '水表不查了，我住这儿！', 'happy'), comesIn('第二个'), show('结局2'), confess, lose()),
    ],
    电风扇: [
      dropped(
        '第三个',
        { adds: ['3'] },
        moveHome('电风扇', 0.2),
        sound('wind'),
        shake('电风扇', 0.5, 6),
        say('qiqiuren', '起风啦——', 'scared'),
        meanwhile(turnTo('第三个', 200, 0.6)),
        next,
        moveBy('第三个', { x: -120, y: 560 }, 0.6),
        hide('第三个', '别针', '电风扇'),
      ),
      dropped('孩子', {}, say('孩子', '我不热！吹他！')),
    ],
    别针: [
      dropped(
        '孩子',
        { unless: ['针'], adds: ['针'] },
        moveHome('别针', 0.2),
        say('qiqiuren', '放、放回去！我会炸的！', 'scared'),
      ),
      dropped(
        '孩子',
        {},
        used('别针'),
        bone('qiqiuren', '别针', false),
        sound('whoosh'),
        meanwhile(turnTo('第三个', 720, 1.2)),
        moveTo('第三个', { x: 200, y: 250 }, 0.4),
        moveTo('第三个', { x: -200, y: 100 }, 0.4),
        moveTo('第三个', { x: 150, y: -200 }, 0.4),
        sound('crash'),
        show('结局3'),
        confess,
        lose(),
      ),
    ],
    试卷: [
      dropped(
        '第四个',
        { adds: ['4'] },
        hide('试卷', '扫把'),
        play('第四个', '惊讶', 0.6),
        say('第四个', '数学怎么又是十二分？！', 'angry'),
        win(),
      ),
      dropped('孩子', {}, say('孩子', '拿开！这比鬼还吓人！', 'scared')),
    ],
    扫把: [
      dropped(
        '第四个',
        { unless: ['扫'], adds: ['扫'] },
        moveHome('扫把', 0.2),
        say('第四个', '敢打我？你等着…', 'angry'),
      ),
      dropped('孩子', {}, say('孩子', '这时候让我扫地？！', 'surprised')),
      dropped(
        '第四个',
        {},
        used('扫把'),
        sound('slap'),
        bone('第四个', '面膜', false),
        show('结局4'),
        say('第四个', '我是你亲妈！', 'angry'),
        say('孩子', '妈…我以为是女鬼…', 'sad'),
        lose(),
      ),
    ],
  },
  states: { win: ['1', '2', '3', '4'], other: ['鸡', '酱', '针', '扫'] },
  won: [
    play('孩子', '欢呼'),
    say('孩子', '是妈妈！鬼没这么凶！', 'happy'),
    hide('门链'),
    sound('door'),
    jumpTo('第四个', { x: -40, y: -190, height: 40 }, 0.5),
    sound('pop'),
    bone('第四个', '面膜', false),
    play('第四个', '生气', 0.8),
    say('第四个', '我敷个面膜，下楼丢垃圾！', 'angry'),
    say('孩子', '那…试卷签个字？', 'sly'),
    wait(0.8),
  ],
  lost: [play('孩子', '哭', 1)],
  revived: [
    turnTo('第三个', 0, 0),
    moveHome('第一个', 0),
    moveHome('第二个', 0),
    moveHome('第三个', 0),
    show('门链'),
    bone('第四个', '面膜', true),
    play('孩子', '待机'),
    say('孩子', '再来一次！这次我聪明点。'),
  ],
  roads: {
    win: [drag('大狗', '第一个'), drag('蜜蜂', '第二个'), drag('电风扇', '第三个'), drag('试卷', '第四个')],
    lose: [drag('烧鸡', '第一个'), drag('烧鸡', '第一个')],
  },
});
