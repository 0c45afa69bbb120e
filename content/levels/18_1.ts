/*
 * Runs a search level in which a wife collects her husband's hidden cash until it comes to exactly
 * 520. Entries in `finds` say what each object is worth when taken, while `touches` and `lists`
 * handle chatter and the broom. Two finds are decoys that carry no amount, and the IOU takes money
 * away and loses. One note stays hidden until the sofa is swept, and the lottery ticket has to be
 * scratched before it counts.
 */
import { TouchMoves } from '../../src/script/game/picture/TouchMoves';
import { bookshelf, painting, plant, roundTable, sofa } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, line } from '../art/shapes';
import { component, label, node, ref } from '../kit';
import {
  area, caption, cover, drag, found, hide, level18, lose, LOW_PICTURE, moveHome, moveTo, onTap, person, play, playMusic, popUp,
  prop, raise, rub, say, shake, sound, tap, wait, warning,
} from '../kit/level';

/**
 * Real notes and `toyMoney` are the same icon with the same three colours replaced, here by reds
 * and there by purples. Colour and the toy's caption are all that tell them apart, so keep the two
 * palettes distinct.
 */
const note = icon('yen-banknote', { recolour: { '#f3c07b': '#ff9a94', '#b97028': '#d8344a', '#f3ad61': '#f0756f' } });
const toyMoney = icon('yen-banknote', {
  recolour: { '#f3c07b': '#b7a2ff', '#b97028': '#6b4fd0', '#f3ad61': '#9a83f0' },
});

/**
 * The cream panel is 182 by 84, leaving 3 free on every side of the 176 by 78 coat. Its middle
 * lies 4 below the ticket's middle, hence the prize label at y -4. The two discs sit 22 from
 * either edge.
 */
const ticket = draw(
  210,
  136,
  box(0, 6, 210, 130, 16, '#b3243f'),
  box(0, 0, 210, 130, 16, down('#ff6a6a', '#f0404f')),
  box(14, 30, 182, 84, 12, '#fff4d6'),
  [22, 188].map((x) => disc(x, 15, 6, '#ffd54a')),
);
/**
 * The scratch layer over the prize. Its slanted stripes are half-transparent white, and the last
 * runs from x 140 to 166, still inside the 176 width.
 */
const coat = draw(
  176,
  78,
  box(0, 0, 176, 78, 10, down('#d7d9e6', '#a9adc4')),
  [20, 60, 100, 140].map((x) => line(`M${x} 66 l26 -54`, '#ffffff66', 8)),
);

/** Stands before the amount in the bar above the picture. */
const purse = draw(90, 44, place(icon('money-bag'), 24, 0, { width: 44 }));

/**
 * The five real finds are 100, 200, 20, 50 and 150, which make exactly 520, so changing one amount
 * means changing another or the goal. 欠条上 covers the IOU: the first tap hits it, hides it and
 * warns, and a second reaches the paper itself, worth -300. The key 扫帚_沙发 joins the dragged broom
 * and its target, and that list pops up the note under the sofa. The flower money is raised before
 * it travels to the wife, so nothing drawn later covers it. `moneyTitle` must match the key under
 * `more.pictures`.
 */
export default level18(1, {
  name: '老公的私房钱',
  title: '搜出私房钱，一共520元',
  hint: '露出一个角的都可疑，沙发底下得用扫帚扫。大富翁的钱买不了菜，欠条更不能要。',
  answer: ['私房钱总藏在没人打扫的地方，', '彩票刮中了，也得上交！'],
  room: room('livingRoom', { ...LOW_PICTURE, furnished: false }),
  music: 'sneaky',
  data: { moneyTitle: 'spr/私房钱', moneyUnit: '元' },
  more: { pictures: { 'spr/私房钱': purse } },
  things: {
    画里的钱: prop(note, { x: 196, y: 262, width: 110, angle: -38 }),
    画: prop(painting({ width: 230 }), { x: 110, y: 320 }),
    书架: prop(bookshelf({ width: 250 }), { x: -245, y: 110 }),
    书里的钱: prop(note, { x: -196, y: 196, width: 74, angle: 80 }),
    沙发: prop(sofa({ width: 400 }), { x: 120, y: 0 }),
    花里的钱: prop(note, { x: 246, y: -12, width: 84, angle: -55 }),
    花: prop(plant({ width: 150 }), { x: 305, y: -20 }),
    老婆: person({ look: 'woman', mood: 'sly' }, { x: -95, y: -140 }),
    老公: person('man', { x: 120, y: -140, plays: '发抖' }),
    沙发底的钱: prop(note, { x: 258, y: -122, width: 92, angle: 12, hidden: true }),
    扫帚: prop(icon('broom'), { x: -330, y: -165, width: 120 }, component(TouchMoves, { nodes: [ref('沙发')] })),
    鞋里的钱: prop(note, { x: -252, y: -330, width: 100, angle: 74 }),
    鞋: prop(icon('running-shoe'), { x: -270, y: -395, width: 170 }),
    茶几: prop(roundTable({ width: 330 }), { x: 195, y: -430 }),
    欠条: prop(
      icon('receipt'),
      { x: 312, y: -300, width: 96 },
      node('借据', { y: -4, color: 0xe0304a }, label('欠条', { size: 34, outline: { color: 0xffffff, width: 8 } })),
    ),
    欠条上: area({ x: 312, y: -300, width: 100, height: 100 }),
    大富翁: prop(
      toyMoney,
      { x: -90, y: -452, width: 120, angle: 12 },
      caption('大富翁', -34, 32, 0x4a3399),
    ),
    刮刮乐: prop(
      ticket,
      { x: 175, y: -310, width: 200 },
      node('prize', { y: -4, color: 0xe0304a }, label('150元', { size: 56 })),
      caption('刮开有奖', 51, 24, 0xb3243f),
      cover(coat, { radius: 34, share: 0.55 }),
    ),
  },
  start: [say('老婆', '我只收真钞，玩具钱不算！', 'sly'), say('老公', '私房钱？我穷得只剩你了！', 'scared')],
  touches: {
    老公: onTap(say('老公', '别搜身，怕痒！', 'scared')),
    老婆: onTap(say('老婆', '看我干嘛？接着搜！', 'sly')),
    沙发: onTap(say('老公', '沙发底？手伸不进去的！', 'scared')),
    扫帚: onTap(say('老婆', '哪儿没扫过？', 'sly')),
    书架: onTap(say('老公', '书我都没翻过！真的！', 'scared')),
    欠条上: onTap(hide('欠条上'), warning(say('老婆', '欠条？我倒贴三百？', 'angry'))),
  },
  lists: {
    扫帚_沙发: [sound('rub'), shake('扫帚', 0.4, 14), popUp('沙发底的钱'), moveHome('扫帚'), say('老婆', '哟，扫出宝了！', 'happy')],
  },
  finds: {
    鞋里的钱: found('鞋里', { money: 100 }, say('老公', '小心，那钱有味儿…', 'scared')),
    画里的钱: found('画后', { money: 200 }, say('老公', '艺术是无价的啊！', 'surprised')),
    书里的钱: found('书里', { money: 20 }, say('老公', '书中自有黄金屋…', 'sad')),
    沙发底的钱: found('沙发底', { money: 50 }, say('老公', '那是我的养老钱！', 'sad')),
    刮刮乐: found('彩票', { money: 150, covered: true }, say('老公', '刚中的，还热乎呢！', 'surprised')),
    欠条: found('欠条', { money: -300 }, say('老公', '这个你也要？', 'happy'), lose()),
    花里的钱: found(
      '花里',
      { decoy: true, hush: say('老婆', '咳！这是…浇花的钱！', 'scared') },
      raise('花里的钱'),
      moveTo('花里的钱', { x: -95, y: -140 }),
      hide('花里的钱'),
      playMusic('bgm', 0.3),
      say('老公', '原来…咱俩是同行？', 'sly'),
    ),
    大富翁: found(
      '大富翁',
      { decoy: true, hush: say('老婆', '玩具钱，不算！', 'angry') },
      hide('大富翁'),
      say('老公', '可惜，管够呢！', 'sad'),
    ),
  },
  places: 5,
  money: { goal: 520, rule: 'exactly' },
  won: [
    say('老婆', '520？你攒这个干嘛？', 'surprised'),
    play('老公', '害羞', 0.5),
    say('老公', '想给你买条项链…', 'sad'),
    play('老婆', '喜欢'),
    sound('magic'),
    moveTo('老婆', { x: -30, y: -140 }, 0.5),
    say('老婆', '今晚加个鸡腿！', 'happy'),
    wait(0.4),
  ],
  lost: [
    say('老婆', '这数目，不对吧？', 'angry'),
    play('老公', '跪', 0.5),
    shake('茶几'),
    say('老公', '我这就去洗碗！', 'scared'),
  ],
  roads: {
    win: [tap('花里的钱'), tap('鞋里的钱'), tap('画里的钱'), tap('书里的钱'), drag('扫帚', '沙发'), tap('沙发底的钱'), rub('刮刮乐', 3), tap('刮刮乐')],
    lose: [tap('大富翁'), tap('鞋里的钱'), tap('欠条上'), tap('欠条')],
  },
});
