/*
 * Sets up a game of helping seven brothers and then their father, one after the other, by dragging
 * the right thing to whoever stands in front. A thought bubble shows the trouble, and numbered
 * states record whose turn it is, so the same drop can help, earn a special retort or be turned
 * down. A single rig serves both the one in front and the one queueing, with animations to pick
 * the person. A good drop hands over to the script, which is told 变化_ and the number of the turn.
 */
import { Skeleton } from '#engine';
import { Level_15_167 } from '../../src/script/game/Game_15/Level_15_167';
import { rig, type FigureRecord, type Play } from '../art/figure';
import { icon, type IconName } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, inside, line, path } from '../art/shapes';
import { whole } from '../art/wardrobe';
import { component, label, node, ref } from '../kit';
import {
  area, bone, bubble, byName, drag, dropped, finish, handOver, hide, level15, lines, moveHome, onTap, person, play, prop, say,
  show, sound, tapped, thing, wait,
} from '../kit/level';

/**
 * Used twice: as a piece of the rig, switched off in start for both figures, and as the last thing
 * on the shelf.
 */
const seal = draw(110, 120, path('M34 8Q55 -8 76 8L84 52H26z', '#8be0ae'), disc(55, 26, 10, '#3fae74'), box(10, 50, 90, 44, 10, '#5cc48c'), box(10, 88, 90, 18, 6, '#d63a45'), line('M20 62H64', '#c4f2d6', 7));

/** The seven, what each of them worries about, and what helps him. */
const family = [
  { who: { wear: 'peasant', head: 'broad', build: 'strong' }, worry: 'leafy-green', help: '直播', picture: icon('mobile-phone') },
  { who: { wear: 'peasant', colour: '#a8703f', beard: 'goatee' }, worry: 'crossed-swords', help: '鞭炮', picture: icon('firecracker') },
  { who: { wear: 'apron', head: 'chubby', build: 'plump' }, worry: 'cold-face', help: '火锅', picture: icon('pot-of-food') },
  { who: { wear: 'scholar', build: 'slim' }, worry: 'scroll', help: '点赞', picture: icon('thumbs-up') },
  { who: { wear: 'tang', colour: '#5a8a6a', head: 'long' }, worry: 'hot-face', help: '奶茶', picture: icon('bubble-tea') },
  { who: { wear: 'peasant', colour: '#7a6fa8', beard: 'thin' }, worry: 'toilet', help: '卫生纸', picture: icon('roll-of-paper') },
  { who: { wear: 'peasant', colour: '#d98a4a', age: 'teen' }, worry: 'goal-net', help: '足球', picture: icon('soccer-ball') },
] as const satisfies readonly { who: FigureRecord; worry: IconName; help: string; picture: Picture }[];

/**
 * nth counts from 1. Later spreads win: the family's looks replace the common ones, and more
 * replaces both, so passing colour as undefined clears a brother's own colour.
 */
const brother = (nth: number, more: FigureRecord = {}): FigureRecord => ({ look: 'peasant', hat: null, hair: 'topknot', hairColour: 'ink', ...family[nth - 1]!.who, ...more });
/**
 * Two small discs lead up to the big one around 446, 98. The icon is 92 wide and starts at 400,
 * 52, which puts its middle on that same point.
 */
const thinking = (who: FigureRecord, worry: IconName) =>
  draw(520, 900, place(whole(who), 60, 0), disc(372, 196, 10, '#ffffff'), disc(396, 162, 16, '#ffffff'), disc(446, 98, 66, '#ffffff'), place(icon(worry), 400, 52, { width: 92 }));
/**
 * Same canvas and same offset of 60 as thinking(), so the man stays in place when his picture
 * changes.
 */
const changed = (who: FigureRecord) => draw(520, 900, place(whole(who), 60, 0));
const rich = (nth: number, holds: IconName, wear: FigureRecord['wear']) => changed(brother(nth, { wear, colour: undefined, mood: 'laughing', holds }));
const inOffice = (nth: number, holds: IconName) => changed(brother(nth, { look: 'official', hat: 'official', wear: 'official', colour: undefined, mood: 'happy', holds }));

/**
 * The keys are what shows() asks for: '1' to '7' with their troubles, 爹, and the changed 1, 3 and
 * 5. The changed 2, 4 and 6 are pictures of 七哥点赞胳膊 instead, and the seventh is put together from
 * two halves.
 */
const all = {
  ...Object.fromEntries(family.map(({ worry }, i) => [`${i + 1}`, thinking(brother(i + 1), worry)])),
  爹: thinking({ look: 'grandpa', wear: 'peasant', hair: 'topknot', hairColour: 'white' }, 'crown'),
  变1: rich(1, 'mobile-phone', 'tang'),
  变3: rich(3, 'pot-of-food', 'chef'),
  变5: rich(5, 'bubble-tea', 'tang'),
};
/** The star is dressed from two halves. */
const star = rich(7, 'trophy', 'tracksuit');
/**
 * Cuts a band from the star across the full width of the canvas. The bands used are 0 to 600 and
 * 600 to 900, so they meet without gap or overlap, provided both pieces keep the same width and y.
 */
const half = (top: number, height: number) => {
  const cut = box(0, top, 520, height, 0, '#fff');
  return draw(520, 900, inside(cut, place(star, 0, 0)));
};
type Piece = '人' | '七哥下半身' | '七哥待机上半身' | '七哥点赞胳膊' | '玉玺';
/**
 * Shows one whole picture and hides the other three pieces, or the changed clothes of an earlier
 * brother would stay on. 玉玺 is left alone, since bone() switches it. A larger bob makes the
 * listening figure move more than the waiting one.
 */
const shows = (picture: string | null, bob = 5): Play<Piece> => ({
  seconds: 2,
  pieces: {
    人: { show: [[0, picture]], move: [[0, 0, 0], [1, 0, bob]] },
    七哥下半身: { show: [[0, null]] },
    七哥待机上半身: { show: [[0, null]] },
    七哥点赞胳膊: { show: [[0, null]] },
  },
});
/** The script tells what he wears. */
const bare: Play<Piece> = { seconds: 2, pieces: { 人: { show: [[0, null]] } } };
/**
 * Animation names carry the number: zhan_3 and ting_3 show the third brother, bian_3 the same man
 * after his change. 爹 has ba alone.
 */
const listener = rig<Piece>({
  pieces: {
    人: { pictures: all, width: 470, y: 118 },
    七哥下半身: { picture: half(600, 300), shown: false, width: 470, y: 118 },
    七哥待机上半身: { picture: half(0, 600), shown: false, width: 470, y: 118 },
    七哥点赞胳膊: {
      pictures: { 二哥举炸药胳膊: inOffice(2, 'firecracker'), 四哥点赞胳膊: inOffice(4, 'thumbs-up'), 六哥举卫生纸胳膊: inOffice(6, 'roll-of-paper') },
      shown: false,
      width: 470,
      y: 118,
    },
    玉玺: { picture: seal, width: 90, x: 14, y: 150 },
  },
  animations: {
    ...Object.fromEntries(family.flatMap((_, i) => [[`zhan_${i + 1}`, shows(`${i + 1}`)], [`ting_${i + 1}`, shows(`${i + 1}`, 16)]])),
    ...Object.fromEntries([1, 3, 5].map((n) => [`bian_${n}`, shows(`变${n}`)])),
    bian_7: bare,
    guanfu: bare,
    ba: shows('爹'),
  },
});
/**
 * With anchorY 0 the y is where the feet stand, so the smaller figure in the queue shrinks towards
 * the ground and does not float.
 */
const figure = (x: number, y: number, animation: string, scale = 1) =>
  thing({ x, y, width: 190, height: 400, anchorY: 0, scale }, component(Skeleton, { data: listener, animation, loop: true }));

/**
 * Counted from 0, so the first brother's question is calls[0]. Its sound is stored under the text
 * with three dots behind it; a change of wording changes that key as well.
 */
const calls = ['大哥，菜卖不掉？', '二哥，打仗没动静？', '三哥，冬天冷不冷？', '四哥，皇上的诗难夸？', '五哥，热得没客人？', '六哥，皇上蹲坑没带…？', '七哥，想当球星？', '爹，您还缺个啥？'];
/**
 * Counted from 1, unlike calls: the first entry only holds the place, and slice(1) leaves it out
 * of the recordings.
 */
const thanks = ['', '家人们，上链接！', '敌人全吓跑了！', '全城都来排队！', '点个赞就升官！', '加冰就发财了！', '救驾有功！', '球进啦！', '朕…登基啦！'];

/**
 * The order is that of the turns: the thing at index i helps number i + 1, and the seal, at the
 * end, is for the father. pictures runs parallel to it.
 */
const helps = [...family.map(({ help }) => help), '玉玺印'] as const;
const pictures = [...family.map(({ picture }) => picture), seal];
/**
 * The place on the shelf for each of the helps, so that the row does not give away the turns. 直播
 * gets place 4 and x (4 - 3.5) · 92 = 46; 鞭炮 gets place 0 and x -322. The numbers 0 to 7 must each
 * occur once, or two things would lie on top of each other.
 */
const order = [4, 0, 6, 2, 7, 1, 5, 3];
const shelf = byName(helps, (name, i) =>
  prop(pictures[i]!, { x: (order[i]! - 3.5) * 92, y: -530, height: 82 }, node('名', { y: -60, color: 0x4b2f3f }, label(name, { size: 25 }))),
);
/** Near misses, by whose turn it is. */
const misses: Partial<Record<(typeof helps)[number], readonly [nth: number, answer: string]>> = {
  点赞: [1, '点赞不能当饭吃！'],
  火锅: [1, '涮三天也吃不完！'],
  足球: [2, '打仗，不是踢球！'],
  奶茶: [3, '大冷天，喝冰的？'],
  卫生纸: [4, '皇上的诗，擦不得！'],
};
/**
 * True while number nth is waiting: the one before him is done and he is not. turn(1) has no if,
 * turn(3) needs '2' without '3', turn(8) has no unless. In given the helping rule comes first,
 * then the near miss, then the plain refusal: 点赞 dropped in the first turn fails turn(4), matches
 * turn(1) and gets its own retort.
 */
const turn = (nth: number) => ({ ...(nth > 1 && { if: [`${nth - 1}`] }), ...(nth < 8 && { unless: [`${nth}`] }) });
/** She asks again what he needs. */
const refused = (help: (typeof helps)[number], answer: string) => [moveHome(help), say('听的人', answer, 'sad'), finish('穿越女说话')];
/** It helps only the one whose turn it is. */
const given = Object.fromEntries(
  helps.map((help, i) => [
    help,
    [
      dropped('gege', { ...turn(i + 1), adds: [`${i + 1}`] }, hide(help), sound('magic'), handOver(finish(`变化_${i + 1}`))),
      ...(misses[help] ? [dropped('gege', turn(misses[help][0]), refused(help, misses[help][1]))] : []),
      dropped('gege', {}, refused(help, '妹，这帮不上我呀。')),
      dropped('meimei', {}, moveHome(help), say('meimei', '我啥都有，先帮哥哥！', 'happy')),
    ],
  ]),
);

/**
 * Tapping the sister or the man in front asks the same question again, as do the start and a
 * refusal, all through 穿越女说话. Once '7' is set, a tap on the queue asks too, as the father is the
 * last. The winning road follows helps from end to end, whatever the order on the shelf.
 */
export default level15(167, {
  name: '穿越妹妹有办法',
  title: '帮七个哥哥想办法',
  hint: '看哥哥头上想着什么，把能帮忙的东西拖给他。点妹妹，她会问一问。',
  answer: ['哥哥想什么，头上都写着。', '最后别忘了爹！'],
  room: room('oldStreet'),
  music: 'festive',
  data: { downTimeNum: 150 },
  script: component(Level_15_167, { gege: ref('gege'), paiduigege: ref('paiduigege'), chuangyueNvSays: calls, nanSays: thanks }),
  sounds: { ...Object.fromEntries(calls.map((text) => [`${text}...`, lines('girl', 'happy', text)[text]!])), ...lines('man', 'happy', ...thanks.slice(1)) },
  things: {
    paiduigege: figure(290, -360, 'zhan_2', 0.85),
    gege: figure(-10, -430, 'zhan_1'),
    听的人: area({ inside: 'gege', y: 230, width: 160, height: 380, voice: 'man' }),
    愁事: area({ inside: 'gege', x: 166, y: 424, width: 120, height: 120, topic: true }),
    排队的人: area({ inside: 'paiduigege', y: 230, width: 160, height: 380, voice: 'man' }),
    meimei: person({ look: 'schoolgirl', animations: { shuohua: 'talk-happy', daiji: 'idle' } }, { x: -235, y: -275, also: ['shuohua', 'daiji'] }),
    皇上: person({ look: 'emperor', age: 'old', hairColour: 'white', beard: 'full' }, { x: 40, y: -225, hidden: true }),
    ...shelf,
    穿越女SayNode: bubble('meimei'),
    男SayNode: bubble('gege'),
  },
  start: [bone('gege', '玉玺', false), bone('paiduigege', '玉玺', false), say('meimei', '哥哥们全在发愁…', 'surprised'), finish('穿越女说话')],
  touches: { meimei: onTap(finish('穿越女说话')), gege: onTap(finish('穿越女说话')) },
  // Nobody queues behind their father.
  items: { ...given, paiduigege: [tapped({ if: ['7'] }, finish('穿越女说话')), tapped({}, say('排队的人', '先帮前头的，我排队！'))] },
  states: { other: ['1', '2', '3', '4', '5', '6', '7', '8'] },
  won: [
    hide('gege', 'paiduigege'),
    show('皇上'),
    sound('gong'),
    play('皇上', '得意'),
    wait(0.6),
    say('皇上', '闺女，皇上几点下班？', 'happy'),
    say('meimei', '没下班，干到老。', 'sly'),
    play('皇上', '惊讶'),
    sound('boing'),
    wait(1),
    say('皇上', '…这玉玺能退不？', 'sad'),
    wait(0.8),
  ],
  lost: [say('meimei', '时间到，我得回去上学了！', 'sad')],
  roads: { win: helps.map((help) => drag(help, 'gege')) },
});
