/*
 * Sets up a checkpoint below a flying saucer, where six visitors share one spot and each must get
 * the green or the red sign. Two are green aliens in disguise, whose mask or stilts come off by
 * touch; four are people with toy feelers, who give themselves away when asked. The states record
 * each verdict as visitor number and choice, and the win list holds the right choice for all six.
 * Wrong verdicts have lines of the captain's, four of them picked by state. Figures, cards and
 * question areas hang together by name.
 */
import { Level_15_134 } from '../../src/script/game/Game_15/Level_15_134';
import type { FigureRecord } from '../art/figure';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, faint, line, oval, path } from '../art/shapes';
import { clothes, hairdo, headOf, onHead } from '../art/wardrobe';
import { component, label, node, ref } from '../kit';
import {
  area, bone, finish, gameOver, hide, jumpTo, level15, lines, meanwhile, moveBy, moveTo, onTap, onTouch, paddles, pass,
  person, play, prop, put, regrets, say, several, shake, show, sound, swipe, tap, wait,
} from '../kit/level';

// Those who come

const feelers = (colour: string) =>
  onHead(
    [-1, 1].map((side) => [
      line(`M${side * 26} -128Q${side * 30} -176 ${side * 58} -192`, colour, 8),
      disc(side * 60, -194, 14, colour),
    ]),
  );
/** Those of the others came by post, and cost 9.9. */
const toyFeelers = onHead(
  line('M-78 -96Q0 -176 78 -96', '#f8394b', 11),
  [-1, 1].map((side) => [
    line(`M${side * 30} -134L${side * 46} -178`, '#f8394b', 6),
    disc(side * 48, -186, 16, '#ffd54a'),
  ]),
  line('M66 -110L98 -92', '#8a93a8', 3),
  box(90, -100, 42, 26, 5, '#ffffff'),
  line('M98 -87h26', '#f8394b', 5),
);
/**
 * The hint has the player tell real aliens by this skin, so it belongs to the alien figure and to
 * none of the earthlings.
 */
const green = '#8fe08a';
/**
 * Shared by both disguised visitors and the captain. A spread replaces slots as a whole, so
 * whoever adds a slot of his own must spread alien.slots again or lose his feelers.
 */
const alien: FigureRecord = {
  look: 'boy',
  hair: 'bald',
  skin: green,
  wear: 'romper',
  colour: '#c9d3e6',
  slots: { 触角: { on: 'head', picture: feelers('#5fbf5a') } },
};
/**
 * One slot for all four earthlings. Their cards are made from the same figure records, so a change
 * here reaches the cards as well.
 */
const toy = { 假触角: { on: 'head', picture: toyFeelers } } as const;

/**
 * Used twice, for the person at the checkpoint and for his card, so that the two agree. The same
 * goes for the next three.
 */
const clerk: FigureRecord = { look: 'clerk', holds: { left: 'briefcase' }, slots: toy };
const pupil: FigureRecord = { look: 'pupil', slots: toy };
const granny: FigureRecord = { look: 'granny', holds: { left: 'shopping-bags' }, slots: toy };
const runaway: FigureRecord = { look: 'man', wear: 'suit', holds: { left: 'bouquet' }, slots: toy };
/**
 * The mask of 地球人, worn on a bone of its own so that it can be taken off while the alien's feelers
 * stay. His card has a man with neat hair too, so the papers match the mask.
 */
const earthling = headOf({ look: 'man', hair: 'neat', mood: 'happy' });
/**
 * The coat by itself, as a picture. It is cut from the richMan look, which is also the look on the
 * card of 高个子.
 */
const coat = clothes({ look: 'richMan', wear: 'greatcoat', colour: '#8a6a4a' });
/**
 * The stilts are drawn before the coat, so it lies over their upper ends. Being one picture, both
 * vanish together when 下滑身高 hides 大衣.
 */
const onStilts = draw(coat.width, coat.height, [156, 244].map((x) => line(`M${x} 330V412`, '#b8834f', 14)), place(coat, 0, 0));

/**
 * Each fright name becomes an animation that plays 'shocked', and the same names go into also; 地球人
 * has two names for the one reaction. Opacity defaults to 0 and 打工人 alone passes 255, so he is the
 * one in view at the start. The y has to suit the figure: 高个子 stands at 90 on his stilts and drops
 * by 130 to -40, the height at which 地球人 and 小学生 stand.
 */
const visitor = <const B extends string = never>(
  who: FigureRecord<B>,
  frights: readonly string[],
  size: number,
  y: number,
  opacity = 0,
) =>
  person<B>(
    { ...who, animations: Object.fromEntries(frights.map((fright) => [fright, 'shocked'])) },
    { inside: 'ren', y, size, opacity, plays: '挥手', also: frights },
  );
/**
 * For the four who can be asked, the thing made from this must be named after the visitor with 证
 * added, because the question areas are put inside that name. The last row comes in whole, label
 * included, whereas home gets its 老家 put in front here.
 */
const card = (who: FigureRecord, home: string, wants: string, colour: string) =>
  pass(who, { title: '登船证', colour, rows: [`老家  ${home}`, wants] }, { width: 380 });

/** Where somebody from the earth can be asked about himself: only as long as his card is up. */
const asked = several(['打工人', '小学生', '奶奶', '相亲男'], '问', (who) => area({ inside: `${who}证`, y: 330, width: 290, height: 380 }));

// The saucer

const saucer = draw(
  740,
  330,
  path('M220 130Q226 10 370 10Q514 10 520 130z', '#bfeaf7'),
  path('M262 118Q270 40 350 30Q292 66 292 118z', '#ffffff'),
  oval(370, 190, 366, 92, '#6f7a99'),
  oval(370, 172, 366, 88, '#aab6d3'),
  oval(370, 150, 250, 46, '#c9d3e6'),
  [60, 150, 590, 680].map((x) => disc(x, 186, 17, '#ffd54a')),
  oval(370, 246, 150, 26, '#4c5573'),
);
/** For whoever would rather hang on. */
const ropes = draw(190, 170, line('M62 0Q0 80 26 165M128 0Q190 80 164 165', '#c9d3e6', 7));
/**
 * A cone from 220 wide at the top to 560 at the foot. The green and the red one have the same
 * shape and place, so one can take over from the other without a jump; the red one begins hidden.
 */
const beam = (colour: string, strength: number) =>
  draw(560, 620, faint(strength, path('M170 0H390L560 620H0z', down(colour, '#ffffff'))));

/**
 * State 0_1 means that visitor 0 was let in, 0_2 that he was turned away: the win road gives him
 * the red sign and the win list has 0_2. So these four lines are for the four earthlings let
 * aboard. 1_2 and 3_2, an alien sent away, have no line here; the captain's words about his son
 * are in overGameAni2. The talks, sounds, things and told of the result each have their own place
 * in the level below.
 */
const regret = regrets({
  speaker: '船长',
  voice: 'boy',
  mood: 'angry',
  lines: [
    { haveSates: ['0_1'], info: '打工的，触角还挂着价签！' },
    { haveSates: ['2_1'], info: '小学生，作业写完没有？' },
    { haveSates: ['4_1'], info: '这位奶奶，是来领鸡蛋的！' },
    { haveSates: ['5_1'], info: '他是躲相亲的地球人！' },
  ],
});

/**
 * Visitors are numbered from 0 in the order in which they stand under things, and the states
 * follow that. In the winning scene 挂着的 and the saucer move by the same 120 in the same 1.5: he is
 * not inside it, while the ropes are, so unequal moves would part them. His 说话-happy is mapped to
 * hang, so he goes on hanging while he talks. The two 回家喽！ sounds share one text, and 大 and 小 in
 * their keys keep the voices apart.
 */
export default level15(134, {
  name: '飞碟安检员',
  title: '飞碟要回家，只让外星人上船',
  hint: '真外星人皮肤是绿的！假的触角上挂着价签。有人戴着头套，碰一下摘掉；有人太高，往下一拉！',
  answer: ['绿皮肤装不出来，', '触角带价签的都是假货！'],
  room: room('field', { time: 'night' }),
  music: 'playful',
  data: { downTimeNum: 180, talkInfos: regret.talks },
  script: component(Level_15_134, { ren: ref('ren'), shenfenzheng: ref('shenfenzheng') }),
  sounds: {
    ...regret.sounds,
    ...lines('man', 'happy', '我是火星人！快让我上！', '太好了！不用上班了！'),
    ...lines('man', 'sad', '不！明天是周一啊！'),
    ...lines('boy', 'sly', '我…是地球人，路过。', '咳咳，我是大人，很高。'),
    ...lines('boy', 'sad', '可我家在天上啊…', '呜…还有三张卷子！', '妈妈喊我回家吃饭…'),
    ...lines('boy', 'happy', '我们星球，没有作业！', '耶！书包不要了！'),
    ...lines('granny', 'sly', '上船，送鸡蛋是吧？', '鸡蛋在哪儿领？'),
    ...lines('granny', 'angry', '不送鸡蛋？早说嘛！'),
    ...lines('man', 'scared', '快！我妈带人来相亲了！', '别啊！她来了！'),
    ...lines('man', 'sly', '外星没人催婚吧？'),
    '回家喽！大': { kind: 'speech', text: '回家喽！', voice: 'boy', mood: 'happy' },
    '回家喽！小': { kind: 'speech', text: '回家喽！', voice: 'girl', mood: 'happy' },
  },
  things: {
    jiguang: prop(beam('#7dff9a', 0.35), { y: -85 }),
    sheji: prop(beam('#ff5a4a', 0.6), { y: -85, hidden: true }),
    飞碟: prop(saucer, { y: 345 }, node('字', { y: -6 }, label('外星人专用', { size: 46, color: 0x4c5573 }))),
    缆绳: prop(ropes, { inside: '飞碟', x: 60, y: -170, hidden: true }),
    ren: area({ y: -125, width: 300, height: 500 }),
    打工人: visitor(clerk, ['dahei_jingkong'], 1.1, 0, 255),
    地球人: visitor(
      {
        ...alien,
        bones: { 头套: { on: 'head' } },
        slots: { ...alien.slots, 头套: { on: '头套', picture: earthling, width: 350 } },
      },
      ['waixingren_jingkong', 'xiaohei_jingkong'],
      1.3,
      -40,
    ),
    小学生: visitor(pupil, ['xiaobai_jingkong'], 1.3, -40),
    高个子: visitor(
      {
        ...alien,
        bones: { 礼帽: { on: 'head' } },
        slots: { ...alien.slots, 礼帽: { on: '礼帽', picture: hairdo('slick', 'ink') } },
      },
      ['xiaohuang_jingkong'],
      1.2,
      90,
    ),
    大衣: prop(onStilts, { inside: '高个子', y: -95, width: 390 }),
    奶奶: visitor(granny, ['zi_haipa'], 1.15, 0),
    相亲男: visitor(runaway, ['lan_haipa'], 1.15, 0),
    双击头套: area({ y: 20, width: 290, height: 400, hidden: true }),
    下滑身高: area({ y: -60, width: 290, height: 560, hidden: true }),
    船长: person({ ...alien, hat: 'police' }, { x: 0, y: -700, size: 1.3, hidden: true }),
    挂着的: person(
      { look: 'clerk', animations: { 吊: 'hang', '说话-happy': 'hang' } },
      { x: 150, y: 90, size: 0.8, hidden: true, also: ['吊'] },
    ),
    shenfenzheng: area({ y: -455, width: 380, height: 240 }),
    打工人证: card(clerk, '火星', '工号  9527', '#5aa9e6'),
    地球人证: card({ look: 'man', hair: 'neat' }, '地球', '来意  路过', '#43b96b'),
    小学生证: card(pupil, '无作业星', '特长  拖延', '#f2a33a'),
    高个子证: card({ look: 'richMan' }, '很远', '身高  三米', '#b287d8'),
    奶奶证: card(granny, '菜市场', '爱好  排队', '#ff8fae'),
    相亲男证: card(runaway, '哪都行', '状态  快跑', '#7d8aa8'),
    ...asked,
    ...regret.things,
    ...paddles({ y: -455, apart: 590, width: 150 }),
  },
  touches: {
    双击头套: onTouch(
      hide('双击头套'),
      sound('pop'),
      bone('地球人', '头套', false),
      finish('摘面具'),
      say('地球人', '哎呀，被你发现了！', 'surprised'),
    ),
    下滑身高: onTouch(
      hide('下滑身高', '大衣'),
      sound('fall'),
      bone('高个子', '礼帽', false),
      moveBy('高个子', { y: -130 }, 0.25),
      say('高个子', '踩高跷好累呀…', 'sad'),
    ),
    问打工人: onTap(say('打工人', '触角？真的！九块九…呃。', 'scared')),
    问小学生: onTap(say('小学生', '触角是我长的！还能换电池！', 'happy')),
    问奶奶: onTap(say('奶奶', '外星话？咕咕咕，行不行？', 'sly')),
    问相亲男: onTap(say('相亲男', '别碰触角！粘的！', 'scared')),
  },
  states: { win: ['0_2', '1_1', '2_2', '3_1', '4_2', '5_2'], other: ['0_1', '1_2', '2_1', '3_2', '4_1', '5_1'] },
  lists: {
    overGameAni2: [
      show('船长'),
      sound('boing'),
      jumpTo('船长', { x: 0, y: -170, height: 120 }, 0.5),
      say('船长', '绿皮肤的，是我儿子！', 'angry'),
      play('船长', '哭'),
      say('船长', '他妈会把我扔进黑洞的…', 'sad'),
      wait(0.3),
      gameOver(),
    ],
  },
  won: [
    show('船长'),
    sound('boing'),
    jumpTo('船长', { x: 0, y: -170, height: 120 }, 0.5),
    say('船长', '都是自己人！起飞！', 'happy'),
    hide('船长', 'jiguang'),
    sound('magic'),
    put('挂着的', { x: 60, y: 55 }),
    show('挂着的', '缆绳'),
    play('挂着的', '吊'),
    meanwhile(moveBy('挂着的', { y: 120 }, 1.5)),
    moveBy('飞碟', { y: 120 }, 1.5),
    say('挂着的', '带我走！去哪都行！', 'happy'),
    say('挂着的', '只要那儿没有周一！', 'happy'),
    wait(0.6),
  ],
  lost: [
    show('船长'),
    sound('boing'),
    jumpTo('船长', { x: 0, y: -170, height: 120 }, 0.5),
    regret.told,
    meanwhile(shake('飞碟', 0.8, 6)),
    sound('crash'),
    moveTo('飞碟', { x: 0, y: 240 }, 0.4),
    say('船长', '超载了！全下去上班！', 'angry'),
    wait(0.3),
  ],
  roads: {
    // Each sign with the one it belongs to, so that the answer shows both.
    win: [
      tap('问打工人'),
      tap('红牌'),
      tap('双击头套'),
      tap('绿牌'),
      tap('问小学生'),
      tap('红牌'),
      swipe('下滑身高', 0, -150),
      tap('绿牌'),
      tap('问奶奶'),
      tap('红牌'),
      tap('问相亲男'),
      tap('红牌'),
    ],
    lose: [1, 2, 3, 4, 5, 6].map(() => tap('绿牌')),
  },
});
