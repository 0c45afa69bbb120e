/*
 * Runs a shop where six guests in turn want a filled dumpling, made by dragging fillings onto a
 * wrapper and pressing 包. Each filling does two things at once: it shows its picture on the
 * wrapper and reports itself by name through finish() to the level's script, which is handed the
 * bowl on 包. Some fillings have to be made first, by freezing, hammering, slapping or tapping the
 * guest's hand or pocket. The states 有馅, 有蒜 and 有牛肉 describe what is on the wrapper and must be
 * cleared together with it. Names are built from prefixes and table keys, so a renamed key changes
 * things, events and sounds alike.
 */
import { Level_15_123 } from '../../src/script/game/Game_15/Level_15_123';
import type { VoiceName } from '../../src/engine/audio/recipes';
import type { FigureRecord } from '../art/figure';
import { counter } from '../art/furniture';
import { icon } from '../art/icons';
import { button as key, speechBubble } from '../art/panels';
import { draw, place, type Picture } from '../art/picture';
import { lantern } from '../art/props';
import { room } from '../art/rooms';
import { frozenPear } from '../art/cast/southNorth';
import { box, disc, line, oval, path } from '../art/shapes';
import { component, label, node, sprite } from '../kit';
import {
  area, byName, caption, drag, dropped, fadeTo, finish, freely, handOver, hide, letTouch, level15, lift, meanwhile, moveHome,
  onPress, onTap, onTouch, person, play, popUp, prop, put, reach, regrets, say, scaleTo, show, sound, tap, tapped, tell, thing, wait,
  type Thing,
} from '../kit/level';

/**
 * Four strands leaning outwards: each starts 22 further right at the bottom but ends 24 further
 * right at the top. Odd ones are darker, so neighbours stay apart.
 */
const chilliStrip = draw(110, 110, [0, 1, 2, 3].map((i) => line(`M${14 + i * 22} 92Q${30 + i * 20} 50 ${22 + i * 24} 16`, i % 2 ? '#c5283d' : '#e8503c', 15)), [24, 52, 80].map((x) => disc(x, 50, 4, '#fff1a8')));
const cracker = draw(110, 110, path('M10 26L98 12L104 86L16 100Z', '#e8a84e'), path('M20 34L90 22L95 78L24 90Z', '#ffcf7a'), [[40, 46], [66, 40], [48, 70], [76, 64]].map(([x, y]) => disc(x!, y!, 4, '#c98a3c')));
const oil = draw(110, 110, path('M36 24H74L84 46V100Q84 106 76 106H34Q26 106 26 100V46Z', '#ffcf4a'), box(38, 8, 34, 18, 6, '#c5283d'), box(32, 58, 46, 26, 6, '#fff6d6'));
/**
 * Takes the colour because two fillings differ in nothing else. The last two digits of the
 * highlight are its opacity, which lets the paste show through.
 */
const paste = (colour: string) => draw(110, 110, oval(55, 84, 50, 20, '#5aa9e6'), path('M12 76Q20 30 55 28Q90 30 98 76Z', colour), oval(40, 48, 10, 6, '#ffffff55'));
/**
 * Each centre yields a ball and a highlight 8 up and 8 left of it, so a moved ball takes its shine
 * along.
 */
const meatball = draw(110, 110, [[34, 66], [76, 66], [55, 36]].map(([x, y]) => [disc(x!, y!, 25, '#9a5a3c'), disc(x! - 8, y! - 8, 7, '#c9855c')]));
/**
 * A heap built from the bottom up: six, five, four and two lumps, each row 14 higher. Rows are
 * centred on 55, so the lowest runs from 55 - 2.5 * 17 = 12.5 to 97.5. Adding the row to the index
 * shifts the three colours, which keeps them from forming columns.
 */
const mashed = draw(110, 110, [6, 5, 4, 2].map((many, row) => Array.from({ length: many }, (_, i) => disc(55 + (i - (many - 1) / 2) * 17, 88 - row * 14, 11, ['#fff2cf', '#f0cf88', '#dfb562'][(i + row) % 3]!))));
/**
 * The folds are written once and mirrored by side, -1 for the left half and 1 for the right, about
 * the middle at 55.
 */
const walnut = draw(110, 110, disc(55, 58, 42, '#b57b45'), line('M55 18Q47 40 55 58Q63 78 55 98', '#7d4f28', 6), [-1, 1].map((side) => line(`M${55 + side * 16} 34Q${55 + side * 34} 46 ${55 + side * 18} 58Q${55 + side * 34} 72 ${55 + side * 15} 84`, '#8f5d31', 5)));
const heart = icon('hand-with-index-finger-and-thumb-crossed-light');

/** What can go into the wrapper. The first thirteen lie there from the start. */
const fillings = {
  辣椒: icon('hot-pepper'),
  辣条: chilliStrip,
  棒棒糖: icon('lollipop'),
  牛肉: icon('cut-of-meat'),
  梨: icon('pear'),
  薄脆: cracker,
  蒜: icon('garlic'),
  热油: oil,
  苹果: icon('red-apple'),
  花生: icon('peanuts'),
  核桃: walnut,
  豆沙: paste('#7a2f3a'),
  黑芝麻: paste('#2c2430'),
  冻梨: frozenPear,
  比心: heart,
  鸡蛋: icon('egg'),
  牛肉丸: meatball,
  蒜末: mashed,
} satisfies Record<string, Picture>;
/**
 * Every name here also needs a picture called 皮 plus the name on the wrapper; those are generated
 * from the same keys.
 */
type Filling = keyof typeof fillings;
/**
 * Depends on the key order of the table: a filling inserted among the first thirteen pushes the
 * last of them off the counter. The five left over come from the ice, the hand, the pocket, the
 * hammer and the slap. The layout counts on thirteen as well: seven in the upper row, centred on
 * index 3, and six below, centred on 9.5.
 */
const LAID_OUT = Object.keys(fillings).slice(0, 13) as Filling[];

/**
 * One topping goes at 88, and 88 + 37 = 125 is the middle of the bowl. Two go at 60 and 122 and
 * end at 196. A third would start at 184 and run to 258, past the width of 250.
 */
const bowlOf = (...toppings: Picture[]) =>
  draw(
    250,
    190,
    oval(125, 170, 74, 12, '#3a1f4d2b'),
    path('M10 70H240Q236 160 160 172H90Q14 160 10 70Z', '#5aa9e6'),
    oval(125, 70, 115, 30, '#fff6e6'),
    [[70, 58], [125, 66], [180, 58], [98, 44], [152, 44]].map(([x, y]) => [disc(x!, y!, 27, '#ffffff'), disc(x! - 8, y! - 9, 7, '#f3ecf8')]),
    toppings.map((each, i) => place(each, toppings.length > 1 ? 60 + i * 62 : 88, 0, { width: 74 })),
  );
const { 辣椒, 辣条, 棒棒糖, 牛肉, 梨, 薄脆, 蒜, 热油, 苹果, 花生, 核桃, 豆沙, 黑芝麻, 冻梨, 比心, 鸡蛋, 牛肉丸, 蒜末 } = fillings;
/**
 * The keys become the names of hidden things inside 汤圆碗, and a revive hides them all by these
 * keys. Two toppings are given where the guest's wish is a pair: crisp with egg, and mashed garlic
 * with oil.
 */
const bowls = {
  花生汤圆: bowlOf(花生),
  核桃汤圆: bowlOf(核桃),
  苹果汤圆: bowlOf(苹果),
  豆沙汤圆: bowlOf(豆沙),
  黑芝麻汤圆: bowlOf(黑芝麻),
  冻梨汤圆: bowlOf(冻梨),
  大蒜汤圆: bowlOf(蒜),
  梨汤圆: bowlOf(梨),
  棒棒糖汤圆: bowlOf(棒棒糖),
  油泼蒜末汤圆: bowlOf(蒜末, 热油),
  薄脆汤圆: bowlOf(薄脆),
  牛肉丸汤圆: bowlOf(牛肉丸),
  牛肉汤圆: bowlOf(牛肉),
  薄脆鸡蛋汤圆: bowlOf(薄脆, 鸡蛋),
  辣条汤圆: bowlOf(辣条),
  辣椒汤圆: bowlOf(辣椒),
  鸡蛋汤圆: bowlOf(鸡蛋),
  蒜末汤圆: bowlOf(蒜末),
};

/**
 * The order is the order of play: the winning road serves them this way, and the hints and regrets
 * follow it. The keys are also the six win states, so a seventh guest would be one more condition
 * for winning.
 */
const guests = {
  四川: { look: 'man', head: 'panda', wear: 'vest', colour: '#f8554b' },
  台湾: { look: 'schoolgirl', age: 'adult' },
  潮汕: { look: 'uncle', colour: '#6cc9a0', hair: 'slick' },
  东北: { look: 'man', wear: 'greatcoat', hat: 'ushanka', beard: 'full' },
  天津: { look: 'man', wear: 'scholar', colour: '#5a6a9a', second: '#3a3350', glasses: 'round', holds: 'folding-hand-fan' },
  西安: { look: 'soldier', skin: '#c9a27a' },
} satisfies Record<string, FigureRecord>;
/**
 * The tables of wishes, lines and remarks are keyed by this type, so a guest left out of one of
 * them is a compile error.
 */
type Guest = keyof typeof guests;
const GUESTS = Object.keys(guests) as Guest[];
/** Each thinks of what he means; how one comes by it is for the player to find out. */
const wishes: Record<Guest, readonly Picture[]> = { 四川: [辣椒], 台湾: [棒棒糖, 比心], 潮汕: [牛肉丸], 东北: [冻梨], 天津: [薄脆, 鸡蛋], 西安: [蒜末, 热油] };
/**
 * Runs parallel to the guests, so the same index finds a bubble's owner: 心愿四川 at 0 goes inside 四川.
 * Being inside, a bubble appears and disappears with its guest. The const assertion keeps the
 * exact names for hide().
 */
const THOUGHTS = GUESTS.map((name) => `心愿${name}` as const);
/**
 * Pictures are 84 wide and 86 apart. One starts at 110 - 43 = 67 and ends at 151; two start at 24
 * and 110 and end at 194. Either way the row is centred on 109, about the middle of the bubble.
 */
const thought = (wish: readonly Picture[]) =>
  draw(220, 160, place(speechBubble({ width: 220, height: 160, kind: 'think', tail: -80 }), 0, 0), wish.map((each, i) => place(each, 110 - wish.length * 43 + i * 86, 26, { width: 84 })));
/**
 * All six stand on the same spot, so only one may be visible at a time; 四川 is the one shown from
 * the beginning. The four animation names are given twice, once to map them to a movement and once
 * in the list of extra ones to include. The level itself plays daiji after a revive and at the
 * end.
 */
const guest = (name: Guest) =>
  person(
    { ...guests[name], animations: { shuohua: 'talk', daiji: 'idle', shengqi: 'angry', xiao: 'laugh' } },
    { x: 0, y: -5, hidden: name !== '四川', also: ['shuohua', 'daiji', 'shengqi', 'xiao'] },
    caption(name, -34, 44, 0xc5283d),
  );

/**
 * Each guest has an order, a pleased line and a displeased one, in that sequence. The texts double
 * as the keys of their recordings, so a changed character here changes the key too.
 */
const said: Record<Guest, { voice: VoiceName; texts: readonly string[] }> = {
  四川: { voice: 'man', texts: ['老板儿，要一份辣汤圆嘛！', '这味道巴适滴很', '不能吃辣去小孩那桌'] },
  台湾: { voice: 'girl', texts: ['老板，要一份甜甜的汤圆哦~', '甜甜的我吃甜甜的汤圆~', '不够甜，我换别家吃了。'] },
  潮汕: { voice: 'man', texts: ['靓女，要一份新鲜的肉汤圆！', '很正宗嘛', '你会不会吃牛肉啊！'] },
  东北: { voice: 'man', texts: ['老妹儿，来一份水果馅的汤圆!', '唉呀妈呀这小味儿整挺好啊。', '这味儿吃得我怪刺挠的。'] },
  天津: { voice: 'man', texts: ['姐姐，来一套汤圆！', '我们天津人就没有不自带鸡蛋的！', '你这是做的嘛啊？'] },
  西安: { voice: 'man', texts: ['掌柜的！要一份蒜香的汤圆！', '这油泼的滋味儿美的很！', '啥啥啥！你这是弄得啥！'] },
};
/** Whoever taps them hears what they are particular about. */
const insists: Record<Guest, string> = {
  四川: '辣条？莫哄我哦！',
  台湾: '再甜一点点嘛！',
  潮汕: '牛肉要捶出来的！',
  东北: '没冻过，不叫水果！',
  天津: '鸡蛋？我自带！',
  西安: '蒜要拍，油要泼！',
};
/**
 * The tilde is meant for the eye only: it is taken out of what is spoken but stays in the key, so
 * a line ending in 哦~ is still found by its written text.
 */
const spoken = (text: string, voice: VoiceName) => ({ kind: 'speech', text: text.replaceAll('~', ''), voice }) as const;
/**
 * Four entries a guest, 24 in all. Equal keys would overwrite each other here, leaving only the
 * last voice.
 */
const sounds = Object.fromEntries(
  GUESTS.flatMap((name) => {
    const { voice, texts } = said[name];
    // The refusal is worded the same for everybody, so the guest's name is added to the key;
    // without it all six would share the voice of the last one. The spoken text leaves the name
    // out.
    return [...texts.map((text) => [text, spoken(text, voice)]), [`这不是我要的汤圆（${name}）`, spoken('这不是我要的汤圆！', voice)]];
  }),
);

/** It goes into the wrapper; there is always more of it. */
const putIn = <const N extends string, const F extends Filling>(name: N, filling: F) => [
  finish(`addtangxuanxian_${filling}`),
  sound('pop'),
  reach('有馅'),
  show(`皮${filling}` as `皮${F}`),
  finish(`sizeInit_${name}`),
  meanwhile(moveHome(name, 0)),
];
/**
 * Shared by the reset button, the arrival of a guest and a revive. The states have to go with the
 * contents: a leftover 有馅 would let an empty wrapper be sold, 有蒜 would let a tap produce mashed
 * garlic from nothing, and 有牛肉 would let the hammer make meatballs without beef.
 */
const empty = [finish('tangyuanClear'), lift('有馅'), lift('有蒜'), lift('有牛肉')];
/** Lies in a broad place for the finger, and counts where its picture is. */
const picked = (name: string) => freely(onPress(finish(`sizeChange_${name}`)));
/**
 * The touch area, 104 by 112, is larger than the 86 picture but still narrower than the spacing of
 * 105, so neighbours don't overlap. Positions count from 拖动Node at y -460: the frozen pear at 310
 * lands at -150, exactly on the ice. Whatever is passed in comes last and could override the size.
 */
const laid = (picture: Picture, at: { x: number; y: number; hidden?: boolean }): Thing =>
  thing({ inside: '拖动Node', width: 104, height: 112, ...at }, node('图', { width: 86, height: 86 }, sprite(picture, { sizeMode: 'custom' })));

/**
 * These nine do nothing but go into the wrapper, so they share one rule. The other four on the
 * counter have their own: apple and pear react to the ice, while beef and garlic leave a state for
 * the next step.
 */
const PLAIN = ['辣椒', '辣条', '棒棒糖', '薄脆', '热油', '花生', '核桃', '豆沙', '黑芝麻'] as const;
const wrapper = draw(210, 130, oval(105, 72, 104, 56, '#cbbfae'), oval(105, 64, 104, 56, '#fffdf6'), oval(105, 62, 80, 40, '#f6efdf'));
/**
 * Laid over the 天津 guest and hidden at the start. Touching it brings out the nest and the egg that
 * can be dragged.
 */
const pocket = draw(90, 84, path('M6 10H84V60Q84 80 64 80H26Q6 80 6 60Z', '#3f4f7a'), line('M10 16H80', '#ffe08a', 6));

/**
 * Serves the first two guests in seven steps. Both roads use it, and the revive position is
 * counted from it: one leading tap on 包 plus seven makes eight, which is where the beef begins in
 * the winning road. A step added here moves that position along.
 */
const firstTwo = [drag('辣椒', '汤圆皮'), tap('包'), drag('棒棒糖', '汤圆皮'), tap('上滑胳膊'), drag('拖动比心', '汤圆皮'), tap('包')];

/**
 * The last line has no state and so serves the one guest not named above it, 西安. The result has to
 * be plugged in at four places below: the talks in the data, the sounds, the things and the told
 * line after losing.
 */
const regret = regrets({
  speaker: '老板娘',
  voice: 'woman',
  lines: [
    { state: ['四川'], info: '四川的辣，得放真辣椒！' },
    { state: ['台湾'], info: '她要甜，再包个比心！' },
    { state: ['潮汕'], info: '潮汕牛肉，得捶成丸！' },
    { state: ['东北'], info: '东北的梨，得先冻上！' },
    { state: ['天津'], info: '天津汤圆，薄脆配鸡蛋！' },
    { info: '大蒜拍碎，再浇热油！' },
  ],
});

/**
 * Touch is off from the start until the list jiekong turns it on again. Prepared fillings replace
 * their raw picture: garlic sets 有蒜 and shows 皮蒜, then a tap hides that, reports 蒜末 and shows 皮蒜末;
 * the hammer does the same for beef. Pictures on the wrapper are scattered by their index, so
 * index 3 gets x = 111 % 90 - 45 = -24, and x stays between -45 and 44. For the ending the guests,
 * until now on one spot, are spread from -305 to 305 in steps of 122.
 */
export default level15(123, {
  name: '六地汤圆铺',
  title: '包对每位客人的汤圆',
  hint: [
    ['四川', '四川客人要真辣：放辣椒！辣条是给小孩的。包之前看看馅对不对。'],
    ['台湾', '一根棒棒糖不够甜！点她的手，再加一个比心。'],
    ['潮汕', '潮汕客人只认牛肉丸：放牛肉，再用锤子捶。'],
    ['东北', '东北的水果馅，得是冻梨！先把梨放到冰块上。'],
    ['天津', '天津客人自带鸡蛋！点他的口袋，鸡蛋配薄脆。'],
    ['西安', '放蒜，点一下拍成蒜末，再浇热油！'],
  ],
  room: room('oldStreet', { furnished: false }),
  music: 'festive',
  data: { downTimeNum: 240, talkInfos: regret.talks },
  script: component(Level_15_123),
  sounds: { ...sounds, ...regret.sounds },
  things: {
    灯笼1: prop(lantern({ width: 90, lit: true }), { x: -315, y: 330 }),
    灯笼2: prop(lantern({ width: 90, lit: true }), { x: 315, y: 330 }),
    ...byName(GUESTS, guest),
    ...byName(THOUGHTS, (name, i) => prop(thought(wishes[GUESTS[i]!]), { inside: GUESTS[i]!, x: 190, y: 300 })),
    上滑胳膊: prop(icon('raised-back-of-hand-light'), { x: 88, y: -120, width: 100, angle: -14, hidden: true }),
    上滑口袋: prop(pocket, { x: 50, y: -100, hidden: true }),
    摊子: prop(counter({ width: 730, height: 190, colour: '#d98a5a' }), { y: -255 }),
    冰块: prop(icon('ice'), { x: -305, y: -150, width: 110 }),
    汤圆皮: prop(wrapper, { x: -95, y: -170 }),
    ...(byName(
      (Object.keys(fillings) as Filling[]).map((name) => `皮${name}` as const),
      (name, i) => prop(fillings[name.slice(1) as Filling], { inside: '汤圆皮', x: ((i * 37) % 90) - 45, y: 18 + ((i * 11) % 18), width: 70, hidden: true }),
    ) as Record<`皮${Filling}`, Thing>),
    汤圆碗: area({ x: 130, y: -150, width: 200, height: 150, hidden: true }),
    ...byName(Object.keys(bowls) as (keyof typeof bowls)[], (name) => prop(bowls[name], { inside: '汤圆碗', width: 200, hidden: true })),
    包: prop(key({ width: 150, height: 100, colour: '#43c94b' }), { x: 290, y: -265 }, node('字', { y: 6, color: 0xffffff }, label('包！', { size: 44 }))),
    清空: prop(key({ width: 150, height: 84, colour: '#8a87a5' }), { x: -290, y: -268 }, node('字', { y: 6, color: 0xffffff }, label('重放', { size: 36 }))),
    场景鸡蛋: prop(icon('nest-with-eggs'), { x: 250, y: -150, width: 100, hidden: true }),
    锤子: prop(icon('hammer'), { x: 280, y: -150, width: 110, hidden: true }),
    拖动Node: area({ y: -460, width: 10, height: 10 }),
    ...byName(LAID_OUT, (name, i) => laid(fillings[name], { x: i < 7 ? (i - 3) * 105 : (i - 9.5) * 115, y: i < 7 ? 55 : -70 })),
    冻梨: laid(冻梨, { x: -305, y: 310, hidden: true }),
    拖动比心: laid(比心, { x: 130, y: 430, hidden: true }),
    拖动鸡蛋: laid(鸡蛋, { x: 40, y: 345, hidden: true }),
    老板娘: area({ x: -250, y: -560, width: 10, height: 10, voice: 'woman' }),
    ...regret.things,
  },
  start: [letTouch(false), finish('lairen')],
  touches: {
    上滑胳膊: onTouch(hide('上滑胳膊'), sound('magic'), popUp('拖动比心')),
    上滑口袋: onTouch(hide('上滑口袋'), sound('pop'), show('场景鸡蛋'), popUp('拖动鸡蛋')),
    清空: onTap(sound('drop'), empty),
    冰块: onTap(tell('水果放上来，能冻住！')),
    ...byName(GUESTS, (name) => onTap(say(name, insists[name]))),
    ...(byName([...LAID_OUT, '冻梨', '拖动比心', '拖动鸡蛋'] as const, picked) as Record<Filling, ReturnType<typeof picked>>),
  },
  lists: {
    jiekong: [letTouch(true)],
    lairen: [empty, hide('冻梨', '拖动比心', '拖动鸡蛋', '锤子'), finish('lairen')],
  },
  items: {
    包: [
      tapped({ if: ['有馅'] }, sound('whoosh'), handOver(finish('baotangyuan'))),
      tapped({}, tell('还没放馅呢！拖一样进来！')),
    ],
    ...(byName(PLAIN, (name) => dropped<'汤圆皮', never, '汤圆皮'>('汤圆皮', {}, ...(putIn(name, name) as never[]))) as object),
    苹果: [
      dropped('冰块', {}, tell('冻苹果？太硌牙了！')),
      dropped('汤圆皮', {}, putIn('苹果', '苹果')),
    ],
    牛肉: dropped('汤圆皮', { adds: ['有牛肉'] }, putIn('牛肉', '牛肉')),
    蒜: dropped('汤圆皮', { adds: ['有蒜'] }, putIn('蒜', '蒜'), tell('拍一下，才出蒜香！')),
    梨: [
      dropped('冰块', {}, moveHome('梨', 0), sound('wind'), popUp('冻梨')),
      dropped('汤圆皮', {}, putIn('梨', '梨')),
    ],
    冻梨: dropped('汤圆皮', {}, putIn('冻梨', '冻梨')),
    拖动比心: dropped('汤圆皮', {}, putIn('拖动比心', '比心')),
    拖动鸡蛋: dropped('汤圆皮', {}, putIn('拖动鸡蛋', '鸡蛋')),
    锤子: [
      dropped('汤圆皮', { if: ['有牛肉'] }, sound('knock'), hide('皮牛肉'), putIn('锤子', '牛肉丸')),
      dropped('汤圆皮', {}, moveHome('锤子'), tell('先放牛肉，再捶！')),
    ],
    汤圆皮: [
      tapped({ if: ['有蒜'] }, sound('slap'), hide('皮蒜'), finish('addtangxuanxian_蒜末'), show('皮蒜末')),
      tapped({}, tell('把馅拖进来！')),
    ],
  },
  states: { win: GUESTS, other: ['有馅', '有蒜', '有牛肉'] },
  won: [
    hide('汤圆碗', '包', '清空', '冰块', ...THOUGHTS),
    GUESTS.map((name, i) => [put(name, { x: (i - 2.5) * 122, y: i % 2 ? -20 : 40 }), meanwhile(scaleTo(name, 0.8, 0)), show(name), meanwhile(fadeTo(name, 255, 0.3)), play(name, 'daiji')]),
    sound('cheer'),
    wait(0.6),
    say('四川', '老板，你自己吃啥子馅？', 'happy'),
    tell('我？就吃原味黑芝麻的。'),
    GUESTS.map((name) => play(name, '惊讶')),
    wait(0.5),
    say('天津', '嚯！口味真怪！', 'surprised'),
    wait(0.5),
  ],
  lost: [sound('wrong'), wait(1.6), regret.told, tell('招牌要砸了…再来一碗？')],
  revived: [empty, hide('汤圆碗', ...(Object.keys(bowls) as (keyof typeof bowls)[])), GUESTS.map((name) => play(name, 'daiji')), tell('客人说：再给你一次机会。')],
  roads: {
    win: [
      tap('包'),
      ...firstTwo,
      drag('牛肉', '汤圆皮'), drag('锤子', '汤圆皮'), tap('包'),
      drag('梨', '冰块'), drag('冻梨', '汤圆皮'), tap('包'),
      drag('薄脆', '汤圆皮'), tap('上滑口袋'), drag('拖动鸡蛋', '汤圆皮'), tap('包'),
      drag('蒜', '汤圆皮'), tap('汤圆皮'), drag('热油', '汤圆皮'), tap('包'),
    ],
    lose: [...firstTwo, drag('牛肉', '汤圆皮'), tap('包')],
    revived: 1 + firstTwo.length,
  },
});
