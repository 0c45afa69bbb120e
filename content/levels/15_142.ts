/*
 * Builds a packing level in which nine presents are handed out and must each go to the right one
 * of four places: three on the truck, or the son's arms. The load table decides everything about a
 * present, from its picture and right place to where it is seen afterwards. A right drop hides the
 * handed-out copy and reveals a second one, either worn by the son or placed inside the truck, so
 * that it travels along in the closing scene. A wrong drop returns the present and counts as a
 * blunder; fragile things have extra rules for the ground.
 */
import { Level_15_142 } from '../../src/script/game/Game_15/Level_15_142';
import { icon } from '../art/icons';
import { draw, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { component } from '../kit';
import {
  area, blunder, byName, deal, dropped, finish, goOn, handedOut, hide, level15, meanwhile, moveBy, moveHome, moveTo, onTap, person,
  play, popUp, prop, reach, say, shake, sound, turnTo, wait, wear,
} from '../kit/level';

/**
 * (i % 2) * 22 staggers the three flowers, whose centres lie at heights 30, 52 and 30.
 */
const quilt = draw(
  150,
  100,
  box(0, 8, 150, 88, 26, '#c92f4f'),
  box(0, 0, 150, 86, 26, '#f2557a'),
  [30, 75, 120].map((x, i) => [disc(x, 30 + (i % 2) * 22, 13, '#ffc0d0'), disc(x, 30 + (i % 2) * 22, 6, '#ffd84a')]),
  line('M48 2V84M102 2V84', '#ffd84a', 7),
);
/**
 * The basket is painted after the eggs and hides their lower ends: the outer eggs reach down to 52
 * + 22 = 74, while the basket begins at 56. The handle comes first, so it passes behind them.
 */
const eggs = draw(
  130,
  110,
  line('M24 58Q65 -34 106 58', '#a5663f', 9),
  [38, 65, 92].map((x, i) => oval(x, i === 1 ? 46 : 52, 17, 22, i === 1 ? '#ffe6cf' : '#fbd0a8')),
  path('M8 56H122L108 100Q65 112 22 100z', '#d9944f'),
  line('M14 72H116M19 88H111', '#a5663f', 5),
);
/**
 * The light rim goes on last and covers the lower edges of the potatoes, which makes them look as
 * if they were inside the sack.
 */
const potatoes = draw(
  130,
  130,
  path('M22 36Q-4 90 16 122Q65 134 114 122Q134 90 108 36z', '#d9b27a'),
  [44, 66, 88].map((x, i) => oval(x, 32 - (i % 2) * 10, 20, 15, '#e8b35f')),
  path('M18 40Q65 56 112 40L108 30Q65 44 22 30z', '#b98d52'),
  line('M40 74q25 12 50 0', '#b98d52', 5),
);

/** On the cab: there is room up there. */
const rack = draw(190, 54, [14, 95, 176].map((x) => line(`M${x} 10V52`, '#6b6585', 9)), box(0, 26, 190, 11, 5, '#8a84a3'), box(0, 4, 190, 12, 6, '#b9b4cc'));

/**
 * 儿子 is a person as well as a place, so what he gets is worn in his hands, while the other three
 * places show a prop inside 车.
 */
type Spot = '车斗' | '驾驶室' | '车顶' | '儿子';

/** What it is, where it travels, what she says to that, and where it is seen on the way. */
const load = {
  土豆: [potatoes, '车斗', '五十斤，先吃着！', -66, 34, 96],
  白菜: [icon('leafy-green'), '车斗', '城里白菜不甜！', -134, 32, 92],
  腊肉: [icon('bacon'), '车斗', '猪杀了，全给你！', -196, 24, 84],
  公鸡: [icon('rooster'), '驾驶室', '它晕车，开点窗！', 76, 4, 78],
  大鹅: [icon('goose'), '驾驶室', '坐好，系安全带！', 128, 2, 84],
  棉被: [quilt, '车顶', '新弹的，又松又软！', 62, 122, 132],
  羽绒服: [icon('coat', { recolour: { '#ffdea7': '#ff8498', '#f3ad61': '#ee5a74', '#e19747': '#c93a56', '#f3c07b': '#ee5a74', '#8c5543': '#c93a56' } }), '车顶', '鸭绒的，轻着呢！', 50, 190, 96],
  鸡蛋: [eggs, '儿子', '抱紧！一个都不许碎！', 0, -46, 104],
  酱菜: [icon('amphora'), '儿子', '你最爱的，抱稳了！', 0, -34, 92],
} as const satisfies Record<string, readonly [Picture, Spot, string, number, number, number]>;

type Name = keyof typeof load;
/**
 * Row order, from 土豆 to 酱菜. The same list feeds the queue, the cargo, the drop rules, the win
 * states and the roads.
 */
const names = Object.keys(load) as Name[];
const queue = handedOut(
  byName(names, (name) => load[name][0]),
  { y: -500 },
);

/**
 * What 妈妈 says when something lands here that belongs elsewhere. The keys double as the list of
 * targets from which packed picks the wrong ones.
 */
const spots = {
  车斗: '会压坏的！别堆后头！',
  驾驶室: '前面留给活的坐！',
  车顶: '风一吹，全没了！',
  儿子: '别累着我儿子！',
} as const;

/**
 * The const type parameter keeps the literal, so loaded('土豆') has the type '装土豆' and can be
 * checked against the names of things. Both cargo and packed go through it; a name put together
 * differently in one of them would point at nothing.
 */
const loaded = <const N extends string>(name: N) => `装${name}` as const;

/** What her son must carry. On the ground it costs a try, unless it goes back to where it lay. */
const isFragile = (name: Name) => load[name][1] === '儿子';

/**
 * Makes the drop rules for one present. After a right drop goOn comes before 妈妈 speaks, so the
 * player need not wait for her line; updateGame is reported only after it.
 */
const packed = (name: Name) => {
  const [, home, comment] = load[name];
  // For 棉被, at home on 车顶, this leaves 车斗, 驾驶室 and 儿子. The first two answer with their own line
  // from spots; 儿子 has a special one for things from the roof, since the usual complaint about a
  // heavy load would not suit a quilt.
  const wrong = (Object.keys(spots) as Spot[]).filter((spot) => spot !== home);
  // Only 鸡蛋 and 酱菜 get rules for 竹匾 and 地上: back on the mat is free, on the bare ground is a
  // blunder. For the other seven the spreads are empty, so dropping them there has no rule here.
  return [
    dropped(
      home,
      {},
      hide(name),
      reach(name),
      sound(home === '驾驶室' ? 'boing' : 'thud'),
      isFragile(name) ? wear('儿子', name, name) : meanwhile(popUp(loaded(name)), shake('车', 0.3, 2)),
      finish('道具使用'),
      goOn(),
      say('妈妈', comment, 'happy'),
      finish('updateGame'),
    ),
    ...(isFragile(name) ? [dropped('竹匾', {}, moveHome(name, 0.2))] : []),
    ...wrong.map((spot) =>
      dropped(spot, {}, sound('wrong'), moveHome(name, 0.2), blunder(say('妈妈', spot === '儿子' && home === '车顶' ? '他不冷！轻的放车顶！' : spots[spot], 'angry'))),
    ),
    ...(isFragile(name) ? [dropped('地上', {}, sound('crash'), moveHome(name, 0.2), blunder(say('妈妈', '搁地上？碎了咋办！', 'angry')))] : []),
  ];
};

const mat = draw(
  230,
  60,
  oval(115, 34, 112, 25, '#a5663f'),
  oval(115, 28, 112, 25, '#e3bd7e'),
  oval(115, 28, 88, 17, '#c99a5b'),
);

/** In his hands. */
const carried = (name: '鸡蛋' | '酱菜', on: 'handLeft' | 'handRight') => {
  // Skips the place and the comment. For these two rows the last three numbers are measured from
  // the hand, not from the truck.
  const [picture, , , x, y, width] = load[name];
  // Hidden at first; packed calls wear with the item's name as the slot's name, so the slots of 儿子
  // must be called exactly like the rows.
  return { on, picture, shown: false, x, y, width } as const;
};
/**
 * Object.fromEntries forgets the individual keys, so the cast restores them for the typed names in
 * things.
 */
const cargo = Object.fromEntries(
  names.map((name) => {
    const [picture, , , x, y, width] = load[name];
    // 土豆 becomes 装土豆 at -66, 34 inside 车, 96 wide and hidden until it is packed. Being inside 车 it
    // shakes and drives off with it.
    return [loaded(name), prop(picture, { inside: '车', x, y, width, hidden: true })];
  }),
) as Record<`装${Name}`, ReturnType<typeof prop>>;

/**
 * 驾驶室 is a mere area, but it has a voice because it speaks for the goose in the closing scene. The
 * lose road sends fragile things to 车斗 and the rest to 儿子, so each deal is wrong.
 */
export default level15(142, {
  name: '妈妈的后备箱',
  title: '过完年回城，把妈妈给的全装上',
  hint: '活的坐驾驶室，怕碎的儿子抱（掉地上要扣次数！），又轻又软的上车顶，压不坏的扔车斗。',
  answer: ['活的坐前排，怕碎的抱怀里，', '又轻又软的，才上车顶！'],
  room: room('village'),
  music: 'festive',
  data: { downTimeNum: 150, totalStep: 3, errorAudio: true, showPictureProgress: true, progressTitle: '装车' },
  script: component(Level_15_142, queue.places),
  things: {
    地上: area({ y: -480, width: 750, height: 290 }),
    妈妈: person({ look: 'auntie', hair: 'bun', hairColour: 'black' }, { x: 250, y: -45, size: 0.95 }),
    车: prop(icon('pickup-truck', { flip: true }), { x: 95, y: -195, width: 520 }),
    行李架: prop(rack, { inside: '车', x: 62, y: 78, width: 172 }),
    车斗: area({ inside: '车', x: -140, y: 50, width: 240, height: 90 }),
    驾驶室: area({ inside: '车', x: 110, y: 20, width: 150, height: 90, voice: 'duck' }),
    车顶: area({ inside: '车', x: 50, y: 110, width: 170, height: 160 }),
    儿子: person({ look: 'clerk', wear: 'hoodie', glasses: null, slots: { 鸡蛋: carried('鸡蛋', 'handRight'), 酱菜: carried('酱菜', 'handLeft') } }, { x: -265, y: -220, size: 0.95 }),
    ...cargo,
    竹匾: prop(mat, { y: -560 }),
    ...queue.things,
  },
  start: [finish('道具使用'), say('妈妈', '活的坐前头，怕碎的你抱！', 'happy'), goOn(), say('妈妈', '又轻又软的，放车顶！', 'happy')],
  touches: {
    妈妈: onTap(say('妈妈', '城里啥都贵！多带点！')),
    儿子: onTap(say('儿子', '妈，一点点就行啊…', 'sad')),
    车: onTap(sound('phone'), shake('车', 0.3, 2), say('妈妈', '还有空！还能塞！', 'happy')),
  },
  items: byName(names, packed),
  states: { win: names },
  won: [
    // Whoever packs quickly hears what she says to the last thing.
    wait(0.8),
    say('妈妈', '齐了！快上车吧！', 'happy'),
    play('儿子', '惊讶'),
    say('儿子', '妈…那我坐哪儿？', 'surprised'),
    wait(0.3),
    sound('bell'),
    say('驾驶室', '嘎！（我来开车）'),
    sound('whoosh'),
    meanwhile(turnTo('车', 3, 0.2), play('儿子', '跑')),
    moveBy('车', { x: 900, easing: 'sineIn' }, 1.2),
    meanwhile(moveTo('儿子', { x: -120, y: -260 }, 0.5)),
    say('儿子', '大鹅！你没驾照！', 'scared'),
    meanwhile(moveTo('儿子', { x: 560, y: -260 }, 1.6)),
    say('妈妈', '到家来个电话！', 'happy'),
    wait(0.2),
  ],
  lost: [
    sound('crash'),
    play('儿子', '哭'),
    say('妈妈', '装都不会装？别走了！', 'angry'),
    say('儿子', '妈，我明天要上班！', 'sad'),
    wait(0.3),
  ],
  revived: [play('儿子', '待机'), say('妈妈', '装好的不动！再装错，真别走了！', 'angry')],
  roads: {
    win: [deal(byName(names, (name) => load[name][1]))],
    lose: [deal(byName(names, (name) => (load[name][1] === '儿子' ? '车斗' : '儿子')))],
  },
});
