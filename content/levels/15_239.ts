/*
 * Runs a soup shop where three guests have two wants each, and each want is one question of a
 * quiz. A picked ingredient runs its entry in `lists`: for the first want of a guest `cooks` and
 * then `wants`, which asks the second, and for the second `serves`, after which a soup can be
 * dragged to him. The right soup sets p3, p6 or p9, and `makesWay` brings in the next guest until
 * the third one wins. The wrong soup runs `fails` and loses.
 */
import { secondsOf } from '../../src/engine/audio/recipes';
import { Level_15_239 } from '../../src/script/game/Game_15/Level_15_239';
import { flatIron } from '../art/cast/adNoodles';
import {
  bigTongue, brightEyes, doctoralHat, forkedTongue, moneyPig, noNose, pigNose, pots, rightSoup, thickGlasses, wrinkles,
  wrongSoup,
} from '../art/cast/soupShop';
import { rainCloud } from '../art/emblems';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { nothing } from '../art/wardrobe';
import { component, label, node, type Picture } from '../kit';
import {
  area, bone, bubble, drag, dropped, finish, hide, letTouch, level15, lines, lose, meanwhile, moveTo, onTap, part, person,
  pick, play, popUp, prop, put, quiz, quizBoard, quizFields, quizLists,
  quizPanel, reach, say, show, sound, used, wait, wear, win, write, type Acts, type Question,
} from '../kit/level';

const shopSign = draw(560, 120, box(0, 6, 560, 114, 18, '#5a2f22'), box(0, 0, 560, 110, 18, '#8a4a2c'), box(12, 12, 536, 86, 12, '#ffe7ae'));

/**
 * The order is fixed: two questions each for duobi, shenv and fudimo, and `wants`, `fails` and the
 * voices in `sounds` reach them by number. The first picture of each is the one that the win road
 * picks. A picture's name is also its key in `lists` and part of what the script is told, such as
 * 灯泡_diao, so a new name has to be changed in all these places.
 */
const questions: readonly Question[] = [
  { asks: '眼花了！要亮眼睛！', pictures: { 灯泡: icon('light-bulb'), 洋葱: icon('onion'), 黑球: icon('pool-8-ball') } },
  { asks: '一脸褶子，弄平！', pictures: { 熨斗: flatIron, 手风琴: icon('accordion'), 牛奶瓶: icon('glass-of-milk') } },
  { asks: '近视！看谁都像官人！', pictures: { 眼镜: icon('glasses'), 金鱼: icon('tropical-fish'), 望远镜: icon('telescope') } },
  { asks: '舌头分叉，漏风！', pictures: { 舌头: icon('tongue'), 剪刀: icon('scissors'), 辣锅: icon('hot-pepper') } },
  { asks: '没鼻子，闻不到饭香！', pictures: { 猪鼻子: icon('pig-nose'), 臭袜子: icon('socks'), 仙人掌: icon('cactus') } },
  { asks: '脑子空的，明天考研！', pictures: { 学院帽: icon('graduation-cap'), 西瓜: icon('watermelon'), 气球: icon('balloon') } },
];
/**
 * Spread into the level further down. `data` and `sounds` are merged again there, because a later
 * key of the same name would replace the spread one whole.
 */
const asking = quiz('granny', questions);
/**
 * Counts from 0, while `wants` and `fails` count questions from 1: `wants('shenv', 3)` reads
 * asked[2]. The text also sets how long the guest's talking animation runs.
 */
const asked = questions.map(({ asks = '' }) => asks);
/**
 * All 18 pictures in one record, so that hali can hold up whichever was picked. Names must differ
 * between questions, or the later picture replaces the earlier, and must not be 空 or 钱袋, which the
 * 火把 slot defines before this spread.
 */
const ingredients = Object.assign({}, ...questions.map(({ pictures }) => pictures)) as Record<string, Picture>;

/**
 * Lets the closing scene and `revived` run the same animation on all three; `as const` makes
 * `Guest` a union of these names and not just string.
 */
const all = ['duobi', 'shenv', 'fudimo'] as const;
type Guest = (typeof all)[number];

/**
 * Touch goes off before the script hears of the ingredient, so that nothing else is picked during
 * the stirring, and it is not turned on again here. `serves` does that itself; `cooks` does not,
 * so `wants` has to follow it, as in the entry of 灯泡, or the player would stay locked out.
 */
const stirs = (what: string) => [letTouch(false), finish(`${what}_diao`), wait(1)];
/** Into the pot, and the cook says what it is good for. */
const cooks = (what: string, line: string) => [
  stirs(what),
  meanwhile(say('hali', line, 'happy')),
  wait(secondsOf({ kind: 'speech', text: line })),
];
/** The soup is ready, and can be served while he says so. */
const serves = (what: string, line: string) => [stirs(what), finish('updateTang'), letTouch(true), say('hali', line, 'happy')];
/** He asks for the next one, as long as his line takes. */
const wants = (who: Guest, n: number) => [
  letTouch(true),
  finish('updateGame'),
  wait(0.5),
  play(who, 'shuohua', secondsOf({ kind: 'speech', text: asked[n - 1]! })),
  play(who, 'daiji'),
];

/**
 * Shared by the right and the wrong soup. `fails` puts it into two rules for each guest: the first
 * needs the state of his opening question, such as '1', and also shows the bone he has grown; the
 * general one after it leaves the bone out. Both write his opening question again, so '3' gives
 * asked[2].
 */
const drinks = <const S extends '正确的汤' | '错误的汤'>(who: Guest, soup: S) => [used(soup), play(who, '吃', 0.9), sound('magic')];
/** What was right shows all the same, and his first wish is up again. */
const fails = <const N extends string = never>(who: Guest, first: '1' | '3' | '5', grown: string, ...acts: readonly Acts<N, never, never>[]) =>
  [true, false].map((isHalf) =>
    dropped<Guest, '1' | '3' | '5', Guest | '错误的汤' | '题字' | N, 'overGameAni'>(
      who,
      isHalf ? { if: [first] } : {},
      drinks(who, '错误的汤'),
      isHalf ? bone(who, grown, true) : [],
      write('题字', asked[Number(first) - 1]!),
      ...acts,
      lose(),
    ),
  );
/**
 * Where a guest stands to be served; 怪客处 takes its x from here. In `makesWay` the one who leaves
 * walks for 0.6 in the background, while the next waits 0.3 and then walks for 0.7. So `hide` runs
 * after about 1.0, when the way out is over.
 */
const GUEST = { x: 190, y: -130 };
/** One goes, and the next one comes in past him. */
const makesWay = (who: 'duobi' | 'shenv', next: 'shenv' | 'fudimo') => [
  play(who, '跑'),
  meanwhile(moveTo(who, { x: 560, y: -130 }, 0.6)),
  wait(0.3),
  show(next),
  play(next, '走'),
  moveTo(next, GUEST, 0.7),
  play(next, 'daiji'),
  hide(who),
];

/**
 * shenv and fudimo spread this and then set x to 560 and `hidden`, so they wait at the spot to
 * which `makesWay` sends the one who leaves.
 */
const guest = { ...GUEST, plays: 'daiji', also: ['shuohua'] };
/**
 * Ties the names that the level plays to the figures' own animations. `wants` plays shuohua and
 * then goes back to daiji, so each guest needs both.
 */
const manners = { daiji: 'idle', shuohua: 'talk-sad' } as const;

/** What he stirs: white with milk, red with chilli, else clear. */
const broths = ['bai', 'hong', 'qing'];
/**
 * One place and size for the three soups, so that they swap without a jump. They take turns: 奶汤
 * during the two `bai` animations, 辣汤 during the two `hong` ones, 白汤 at other times, the `qing`
 * ones included. A new entry in `broths` would show 白汤 until it gets a slot of its own.
 */
const pot = { width: 300, y: 92 };

/**
 * The six grown parts are switched off in `start` and come on when a soup is drunk. For fudimo the
 * drop goes straight to `win`, so his nose and hat appear in `won`. 牛奶瓶 and 辣锅 call `reach` before
 * `serves`, so that their state is there when the stirring begins. `revived` hides 锅 because a
 * failure at duobi shows it. The lose road pairs a right pick, 灯泡, with a wrong one, 手风琴: one miss
 * is enough for 错误的汤.
 */
export default level15(239, {
  name: '缺啥补啥汤馆',
  title: '缺啥点啥，给三位怪客煮汤',
  hint: [
    ['p3', '吃什么就长什么！眼睛要亮用灯泡，脸要平用熨斗。汤好了，端给客人。'],
    ['p6', '看不清就补眼镜，舌头不好就补舌头。'],
    ['p9', '没鼻子，补个猪鼻子；没学问，补顶博士帽。'],
  ],
  answer: ['灯泡、熨斗', '眼镜、舌头', '猪鼻子、博士帽'],
  room: room('kitchen'),
  music: 'playful',
  ...asking,
  data: { ...asking.data, downTimeNum: 150 },
  sounds: {
    ...asking.sounds,
    ...lines('woman', 'sad', asked[2]!, asked[3]!),
    ...lines('monster', 'sad', asked[4]!, asked[5]!),
    放进锅里: { kind: 'tone', name: 'splash' },
    搅拌汤: { kind: 'tone', name: 'rub' },
    汤咕嘟咕嘟: { kind: 'tone', name: 'bubbles' },
  },
  script: component(Level_15_239, quizFields('选项区')),
  things: {
    招牌: prop(shopSign, { y: 400 }, node('字', { y: 5, color: 0x8a2f2a }, label('缺啥补啥汤馆', { size: 66 }))),
    hali: person(
      {
        look: 'chef',
        animations: { daiji: 'idle', ...Object.fromEntries(broths.flatMap((each) => [[`diao_${each}`, 'wave'], [`jiao_${each}`, 'dance']])) },
        slots: {
          火把: { on: 'handRight', pictures: { 空: nothing, 钱袋: icon('money-bag'), ...ingredients }, width: 96, y: -30, during: ['吃', ...broths.map((each) => `diao_${each}`)] },
          白汤: { on: 'root', pictures: { 汤: pots.汤 }, ...pot, except: ['diao_bai', 'jiao_bai', 'diao_hong', 'jiao_hong'] },
          奶汤: { on: 'root', picture: pots.奶汤, ...pot, during: ['diao_bai', 'jiao_bai'] },
          辣汤: { on: 'root', picture: pots.辣汤, ...pot, during: ['diao_hong', 'jiao_hong'] },
        },
      },
      { x: -180, y: -130, size: 1.05, plays: 'daiji', also: broths.flatMap((each) => [`diao_${each}`, `jiao_${each}`]) },
    ),
    // He bathes in the soup.
    小矮人: person({ look: 'hermit', age: 'child', hat: 'santa' }, { x: -100, y: -180, size: 0.6, hidden: true }),
    锅: prop(pots.汤, { x: -180, y: -245, width: 315, hidden: true }),
    duobi: person(
      {
        look: 'granny',
        glasses: null,
        animations: manners,
        bones: { 明亮眼睛: { on: 'head' }, 褶皱: { on: 'head' } },
        slots: { 褶皱: { on: '褶皱', picture: wrinkles, under: 'mouth' }, 明亮眼睛: { on: '明亮眼睛', picture: brightEyes } },
      },
      guest,
    ),
    shenv: person(
      {
        look: 'maiden',
        skin: '#bfe3a0',
        colour: '#3f9a6b',
        second: '#ffe27a',
        animations: manners,
        bones: { 黑框眼镜: { on: 'head' }, 舌头: { on: 'head' } },
        slots: { 信子: { on: 'head', picture: forkedTongue }, 黑框眼镜: { on: '黑框眼镜', picture: thickGlasses }, 舌头: { on: '舌头', picture: bigTongue } },
      },
      { ...guest, x: 560, hidden: true },
    ),
    fudimo: person(
      {
        look: 'jiangshi',
        glasses: null,
        hat: null,
        animations: manners,
        bones: { 学院帽: { on: 'head' }, 猪鼻子: { on: 'head' } },
        slots: { 没鼻子: { on: 'head', picture: noNose }, 猪鼻子: { on: '猪鼻子', picture: pigNose }, 学院帽: { on: '学院帽', picture: doctoralHat } },
      },
      { ...guest, x: 560, hidden: true },
    ),
    // Where their heads are.
    怪客处: area({ x: GUEST.x, y: -40, width: 170, height: 230 }),
    失败: prop(rainCloud(260), { x: -180, y: 170, hidden: true }),
    存钱罐: prop(moneyPig, { x: -180, y: -110, width: 250, hidden: true, voice: 'man' }),
    正确的汤: prop(rightSoup, { x: 0, y: -480, width: 190, hidden: true }),
    错误的汤: prop(wrongSoup, { x: 0, y: -480, width: 190, hidden: true }),
    多比SayNode: bubble('duobi'),
    怪SayNode: bubble('怪客处'),
    选项区: quizPanel({ y: -490 }),
    ...quizBoard('选项区', questions),
  },
  start: [
    bone('duobi', '明亮眼睛', false),
    ['黑框眼镜', '舌头'].map((each) => bone('shenv', each, false)),
    ['学院帽', '猪鼻子'].map((each) => bone('fudimo', each, false)),
    say('hali', '吃啥补啥！您缺点啥？', 'happy'),
    finish('startGame'),
  ],
  touches: {
    hali: onTap(say('hali', '缺啥补啥，包您满意！', 'happy')),
    duobi: onTap(say('duobi', '我缺啥？你看我这脸！', 'sad')),
    shenv: onTap(say('shenv', '官人，汤好了吗？', 'happy')),
    fudimo: onTap(say('fudimo', '饿了三百年，不差这会儿。')),
  },
  items: {
    正确的汤: [
      dropped(
        'duobi',
        { adds: ['p3'] },
        drinks('duobi', '正确的汤'),
        bone('duobi', '褶皱', false),
        bone('duobi', '明亮眼睛', true),
        play('duobi', '开心'),
        say('duobi', '真亮！灯都不用开！', 'happy'),
        makesWay('duobi', 'shenv'),
        wants('shenv', 3),
      ),
      dropped(
        'shenv',
        { adds: ['p6'] },
        drinks('shenv', '正确的汤'),
        part('shenv', '信子', false),
        bone('shenv', '黑框眼镜', true),
        bone('shenv', '舌头', true),
        play('shenv', '惊讶'),
        say('shenv', '看清了…都不是官人。', 'surprised'),
        makesWay('shenv', 'fudimo'),
        wants('fudimo', 5),
      ),
      dropped('fudimo', { adds: ['p9'] }, drinks('fudimo', '正确的汤'), win()),
    ],
    错误的汤: [
      fails('duobi', '1', '明亮眼睛', show('锅'), popUp('小矮人'), say('小矮人', '谁往我澡盆里乱扔？', 'angry')),
      fails('shenv', '3', '黑框眼镜', play('shenv', '头晕'), say('shenv', '官人…你有八个头？', 'scared')),
      fails('fudimo', '5', '猪鼻子', play('fudimo', '头晕'), say('fudimo', '我…好像又死了。', 'sad')),
    ].flat(),
  },
  lists: quizLists(questions, {
    灯泡: [cooks('灯泡', '吃灯泡，补亮！'), wants('duobi', 2)],
    洋葱: [cooks('洋葱', '吃洋葱，补眼泪！'), wants('duobi', 2)],
    黑球: [cooks('黑球', '吃黑球，补…黑眼圈？'), wants('duobi', 2)],
    熨斗: serves('熨斗', '吃熨斗，补平整！'),
    手风琴: serves('手风琴', '补褶子！二十四道！'),
    牛奶瓶: [reach('牛奶'), serves('牛奶瓶', '补白！褶子也白了！')],
    眼镜: [cooks('眼镜', '吃眼镜，补眼神！'), wants('shenv', 4)],
    金鱼: [cooks('金鱼', '补肿眼泡！'), wants('shenv', 4)],
    望远镜: [cooks('望远镜', '眼珠伸出来三米！'), wants('shenv', 4)],
    舌头: serves('舌头', '吃口条，补口条！'),
    剪刀: serves('剪刀', '叉上加叉！'),
    辣锅: [reach('火锅'), serves('辣锅', '漏风？让它漏火！')],
    猪鼻子: [cooks('猪鼻子', '十里外都闻得到！'), wants('fudimo', 6)],
    臭袜子: [cooks('臭袜子', '幸好他闻不到。'), wants('fudimo', 6)],
    仙人掌: [cooks('仙人掌', '补…鼻毛？'), wants('fudimo', 6)],
    学院帽: serves('学院帽', '喝完就是博士！'),
    西瓜: serves('西瓜', '这下脑子进水了。'),
    气球: serves('气球', '补空气！更空了！'),
  }),
  states: { win: ['p3', 'p6', 'p9'], other: ['牛奶', '火锅', '1', '3', '5'] },
  won: [
    bone('fudimo', '猪鼻子', true),
    bone('fudimo', '学院帽', true),
    part('fudimo', '没鼻子', false),
    play('fudimo', '欢呼'),
    say('fudimo', '我闻到了…博士的味道！', 'happy'),
    put('duobi', { x: 560, y: -130 }),
    show('duobi', 'shenv'),
    sound('steps'),
    meanwhile(moveTo('duobi', { x: 40, y: -150 }, 0.6)),
    meanwhile(moveTo('fudimo', { x: 278, y: -130 }, 0.4)),
    moveTo('shenv', { x: 160, y: -130 }, 0.6),
    all.map((each) => play(each, 'daiji')),
    say('hali', '三碗，收您三百！', 'happy'),
    all.map((each) => play(each, '摇头')),
    say('fudimo', '我们啥都不缺，就缺钱。', 'sad'),
    play('hali', '思考', 0.7),
    say('hali', '缺钱？那我也补补！', 'sly'),
    wear('hali', '火把', '钱袋'),
    sound('coin'),
    play('hali', '吃', 1),
    sound('magic'),
    hide('hali'),
    show('锅'),
    popUp('存钱罐'),
    all.map((each) => play(each, '惊讶')),
    wait(1.3),
    play('duobi', '喜欢'),
    say('duobi', '这存钱罐真俊，抱走！', 'happy'),
    meanwhile(moveTo('duobi', { x: -90, y: -170 }, 0.4)),
    moveTo('存钱罐', { x: -110, y: 130 }, 0.4),
    say('存钱罐', '我是老板！放我下来！', 'scared'),
    play('duobi', '跑'),
    meanwhile(moveTo('duobi', { x: -560, y: -170 }, 1)),
    moveTo('存钱罐', { x: -580, y: 130 }, 1),
    wait(0.3),
  ],
  lost: [show('失败'), play('hali', '哭'), say('hali', '差评？！我补错料了！', 'sad'), wait(0.3)],
  revived: [
    hide('锅'),
    play('hali', 'daiji'),
    all.map((each) => play(each, 'daiji')),
  ],
  roads: {
    win: [
      ['灯泡', '熨斗'].map(pick),
      drag('正确的汤', 'duobi'),
      ['眼镜', '舌头'].map(pick),
      drag('正确的汤', 'shenv'),
      ['猪鼻子', '学院帽'].map(pick),
      drag('正确的汤', 'fudimo'),
    ].flat(),
    lose: [pick('灯泡'), pick('手风琴'), drag('错误的汤', 'duobi')],
  },
});
