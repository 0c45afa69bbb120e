/*
 * Lets the player share out fourteen gifts between silang, who gets the comforts, and feizai, who
 * gets the work. One table holds a gift's picture, owner, spoken line and effects, and offered
 * turns it into the places, things, items, states and roads that the level spreads in. Effects
 * change what is on stage: rings darken under the eyes of feizai, and visitors appear. Several
 * effects clear away what an earlier gift brought in, so the order of the rows matters.
 */
import { Level_15_202 } from '../../src/script/game/Game_15/Level_15_202';
import { badge } from '../art/cast/goingHome';
import { airConditioner } from '../art/cast/haunted';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, line, oval, path } from '../art/shapes';
import { onFace } from '../art/wardrobe';
import { component } from '../kit';
import {
  bone, hide, level15, meanwhile, moveTo, offered, onTap, person, play, prop, put, say, shake, show, sound, wait, wear,
} from '../kit/level';

/** Too little sleep, ever darker. */
const rings = (depth: number): Picture =>
  onFace(
    [-1, 1].map((side) => [
      path(`M${side * 12} 2Q${side * 36} ${26 + depth * 11} ${side * 62} 2Q${side * 36} ${16 + depth * 3} ${side * 12} 2z`, '#3a3650'),
      depth > 2 && oval(side * 36, 2, 12 + depth * 5, 10 + depth * 6, '#3a365099'),
    ]),
  );
/**
 * Sits in the slot 开心头 of both figures, under the mouth, and stands in for a whole happy head. Its
 * ovals are larger and pinker than those of calm.
 */
const joy = onFace([-1, 1].map((side) => oval(side * 56, 28, 18, 12, '#ff9aa8')));
/**
 * Uses the same centres as joy, 56 to each side and 28 down, so that changing from one to the
 * other looks like a blush growing and not like cheeks moving.
 */
const calm = onFace([-1, 1].map((side) => oval(side * 56, 28, 15, 9, '#ffc2c2')));

/**
 * The cord ends at y 24, two below the top of the plate, so no gap shows between them. The panda,
 * 42 wide from x 24, fits the pale panel that runs from 22 to 68.
 */
const tally = draw(90, 130, line('M45 6V24', '#f8394b', 7), box(12, 22, 66, 100, 12, '#2f9a5a'), box(22, 34, 46, 76, 8, '#8fe0a8'), place(icon('panda'), 24, 50, { width: 42 }));
/**
 * The pole is drawn first, so the cabin covers its middle and leaves an end sticking out on either
 * side, x 4 to 38 and 132 to 166. The roof comes down to y 42 and overlaps the cabin, which starts
 * at 40.
 */
const sedan = draw(
  170,
  140,
  line('M4 92H166', '#a5663f', 11),
  path('M24 42L85 6L146 42z', '#ffc83d'),
  box(38, 40, 94, 86, 8, '#d9303e'),
  box(58, 56, 54, 50, 6, '#ffe2a8'),
);

/**
 * Shared by the receivers in the table and by the figures themselves, so that a gift is dropped
 * where its owner is seen to stand.
 */
const AT = { silang: { x: -160, y: -150 }, feizai: { x: 190, y: -150 } } as const;

/** How he looks after so much work. */
const tired = (depth: number) => [wear('feizai', '黑眼圈', `黑眼圈${depth}`), meanwhile(shake('feizai', 0.3, 4))];
/** Somebody looks in, and goes again before the next thing. */
const visit = (who: 'feizi' | 'fumu' | 'laopo' | 'taihou', x: number) => [put(who, { x, y: -250 }), show(who), sound('pop')];

/**
 * A row reads picture, owner, the owner's line, steps, and a remark by the other one. 佛跳墙 has an
 * empty list of steps to keep its remark in fifth place. The rings go from 1 to 5 down the table.
 * 微信 hides feizi before taihou looks in, 空调 hides taihou and 轿子 hides fumu, so moving a row can
 * leave two visitors on stage.
 */
const offers = offered(
  {
    时间表: [icon('spiral-calendar'), 'feizai', '早九晚九，周六接着有！', tired(1)],
    中西世界史: [icon('books'), 'feizai', '午睡当枕头，正好！'],
    工作牌: [badge, 'feizai', '牌子一戴，谁都不爱。', tired(2)],
    冰块: [icon('ice'), 'silang', '天热了，抱着睡！'],
    佛跳墙: [icon('pot-of-food'), 'silang', '营养师说我又瘦了！', [], '一碗顶我半月工资！'],
    炸鸡汉堡可乐: [icon('hamburger'), 'feizai', '加班三件套，胖三斤。', [bone('feizai', '薯条可乐', true), tired(3)]],
    绿头牌: [tally, 'silang', '相亲？翻她的牌子！', visit('feizi', -30), '我连周末都没有…'],
    微信: [icon('mobile-phone-with-arrow'), 'feizai', '半夜两点，老板喊我！', [hide('feizi'), visit('taihou', 30), tired(4)]],
    空调: [airConditioner, 'silang', '二十四小时，不许关！', hide('taihou'), '我工位在锅炉房…'],
    兵法: [icon('scroll'), 'silang', '三十六计，躺为上计！', bone('silang', '兵法', true), '教人躺平的？我不敢…'],
    孝顺父母: [icon('wrapped-gift'), 'feizai', '妈，我请了半天假！', visit('fumu', 20)],
    轿子: [sedan, 'silang', '翻个身，都有人抬！', hide('fumu')],
    小汽车: [icon('automobile'), 'feizai', '堵两小时，到公司了。', tired(5)],
    钻戒: [icon('ring'), 'feizai', '攒了三年，够买盒子！', visit('laopo', 20)],
  },
  {
    people: {
      silang: { ...AT.silang, refuses: '本宝不上班！' },
      feizai: { ...AT.feizai, refuses: '我哪有这福气…' },
    },
    labels: { 中西世界史: '厚书', 炸鸡汉堡可乐: '加班餐', 绿头牌: '相亲牌', 微信: '老板消息', 孝顺父母: '给妈妈的礼物', 时间表: '加班表' },
    marks: { suffix: '1', lie: 'kept' },
  },
);

/**
 * The keys 黑眼圈1 to 黑眼圈5 are built from the same numbers that tired passes to wear, and both sides
 * must keep that form. The rings deepen with the number: their control points lie 18 apart at
 * depth 1 and 50 apart at depth 5, and a see-through shade joins in from depth 3. The start
 * switches off the scroll and the drink, which their gifts switch on. No later row removes laopo,
 * so the win does.
 */
export default level15(202, {
  name: '国宝和打工人',
  title: '把东西分给国宝和打工人',
  hint: '享福的全给熊猫，受累的全给打工人。留心他的黑眼圈！',
  answer: ['国宝只管享福，', '受累的，都归打工人！'],
  room: room('bambooGrove'),
  music: ['琵琶背景音乐', 'playful', 0.5],
  data: { downTimeNum: 180 },
  script: component(Level_15_202, offers.places),
  things: {
    dachen: person({ look: 'worker', wear: 'overalls', colour: '#4f9a5a', hat: 'straw' }, { x: 430, y: -620, size: 0.95, hidden: true }),
    taihou: person('boss', { x: -420, y: -375, size: 0.7, hidden: true }),
    feizi: person({ look: 'woman', head: 'panda', wear: 'dress', hat: 'bow' }, { x: -13, y: 700, size: 0.75, hidden: true }),
    fumu: person({ look: 'granny', animations: { daiji: 'idle' } }, { x: -475, y: -530, size: 0.75, hidden: true, also: ['daiji'] }),
    laopo: person('beauty', { x: 554, y: -545, size: 0.75, hidden: true }),
    silang: person(
      {
        look: 'fatBoy',
        head: 'panda',
        wear: 'pandaPelt',
        animations: { daiji: 'idle' },
        bones: { 兵法: { on: 'handRight' } },
        slots: {
          开心头: { on: 'head', pictures: { 待机头: calm, 开心头: joy }, under: 'mouth' },
          兵法: { on: '兵法', picture: icon('scroll'), width: 90, y: -16, turn: 180 },
        },
      },
      { ...AT.silang, size: 1.25, also: ['daiji'] },
    ),
    feizai: person(
      {
        look: 'clerk',
        glasses: null,
        animations: { daiji: 'idle' },
        bones: { 薯条可乐: { on: 'handRight' } },
        slots: {
          黑眼圈: { on: 'head', pictures: Object.fromEntries([1, 2, 3, 4, 5].map((n) => [`黑眼圈${n}`, rings(n)])), shown: false, under: 'eyes' },
          开心头: { on: 'head', pictures: { 待机头: calm, 开心头: joy }, under: 'mouth' },
          薯条可乐: { on: '薯条可乐', picture: icon('cup-with-straw'), width: 80, y: -16, turn: 180 },
        },
      },
      { ...AT.feizai, size: 1.05, also: ['daiji'] },
    ),
    ...offers.things,
    竹子: prop(icon('bento-box'), { x: 30, y: -420, width: 100, hidden: true }),
  },
  start: [
    show('时间表'),
    bone('silang', '兵法', false),
    bone('feizai', '薯条可乐', false),
    say('feizai', '当国宝真舒服啊…', 'sad'),
    say('silang', '你也配？分东西！', 'sly'),
  ],
  touches: {
    silang: onTap(say('silang', '我的工作：可爱。', 'sly')),
    feizai: onTap(say('feizai', '我的工作：工作。', 'sad')),
  },
  items: offers.items,
  states: offers.states,
  won: [
    hide('laopo'),
    put('dachen', { x: 480, y: -150 }),
    show('dachen'),
    meanwhile(moveTo('feizai', { x: 30, y: -150 }, 0.5)),
    moveTo('dachen', { x: 240, y: -150 }, 0.5),
    say('dachen', '哎呀！国宝跑出来了！', 'surprised'),
    play('feizai', '惊讶'),
    say('dachen', '这黑眼圈，错不了！', 'happy'),
    show('竹子'),
    play('feizai', '开心'),
    say('feizai', '包吃包住？我干！', 'happy'),
    play('silang', '惊讶'),
    say('silang', '喂！这是我的编制！', 'angry'),
    wait(0.6),
  ],
  lost: [play('silang', '大笑'), play('feizai', '哭'), say('feizai', '分错了，今晚又加班…', 'sad')],
  revived: [hide('dachen', 'taihou', 'feizi', 'fumu', 'laopo'), offers.again, say('silang', '行吧，重新分！')],
  roads: offers.roads,
});
