/*
 * Builds a level in which ten belongings are handed out and divided between a cat and a dog. The
 * goods table names the owner and his reason, and from it come the queue, the drop rules, the
 * copies on the shelves and the roads. A right drop hides the dealt thing, reveals its copy on the
 * owner's shelf and adds its name as a state; a wrong one returns it, shows anger and reports
 * costStep. Hearts and anger signs are hidden props shared by all drops, so the rules also have to
 * clear them away.
 */
import { Level_15_144 } from '../../src/script/game/Game_15/Level_15_144';
import { rug, sofa } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  area, byName, deal, dropped, finish, handedOut, hide, inAnyOrder, level15, meanwhile, moveHome, moveTo, onTap, person,
  play, popUp, prop, reach, say, shake, show, sound, wait,
} from '../kit/level';

type Pet = '猫' | '狗';

/**
 * The darker disc lies 4 lower than the light one and shows as a rim below it.
 */
const tennisBall = draw(100, 100, disc(50, 52, 46, '#8fae22'), disc(50, 48, 46, '#c3e03c'), line('M18 16Q44 46 16 80M82 16Q56 46 84 80', '#ffffff', 6));
/**
 * Painted from back to front: the raised back, the two rims, the cushion and at last the cat's
 * face on the front.
 */
const petBed = draw(
  150,
  116,
  path('M8 70Q4 24 18 2L50 18Q75 12 100 18L132 2Q146 24 142 70z', '#9a6ade'),
  oval(75, 80, 72, 34, '#8a5ad0'),
  oval(75, 72, 72, 34, '#b48af0'),
  oval(75, 64, 54, 21, '#fff3dc'),
  place(icon('cat-face'), 54, 72, { width: 42 }),
);

/**
 * Colours of the coat's icon on the left, what replaces them on the right. A key that does not
 * occur in the icon would change nothing.
 */
const black = {
  '#ffdea7': '#4a4560',
  '#f3c07b': '#3a3350',
  '#f3ad61': '#2c2740',
  '#8c5543': '#221d33',
  '#e19747': '#6b6585',
};

/** What it is, who wants it, and why. */
const goods = {
  空纸箱: [icon('package'), '猫', '空的！这是我的城堡！'],
  键盘: [icon('keyboard'), '猫', '热乎的，正好躺着！'],
  玻璃杯: [icon('glass-of-milk'), '猫', '推下去，听个响！'],
  毛线球: [icon('yarn'), '猫', '缠它！缠到天亮！'],
  黑大衣: [icon('coat', { recolour: black }), '猫', '黑的？最好粘毛！'],
  名牌猫窝: [petBed, '狗', '三千块，猫不睡我睡！'],
  拖鞋: [icon('thong-sandal'), '狗', '咬它！只咬左脚的！'],
  网球: [tennisBall, '狗', '扔！快扔！再扔！'],
  大骨头: [icon('bone'), '狗', '先埋沙发底下！'],
  快递员裤子: [icon('jeans'), '狗', '追了三条街抢的！'],
} as const satisfies Record<string, readonly [Picture, Pet, string]>;

type Name = keyof typeof goods;
/**
 * Rows of one owner stand in the order in which they fill his shelf, so moving a row also moves
 * its place there.
 */
const names = Object.keys(goods) as Name[];
const queue = handedOut(
  byName(names, (name) => goods[name][0]),
  { y: -500 },
);

/**
 * Left belongs to 猫 and right to 狗, as they stand on the stage. The values must be names of
 * things, since shared pops them up and hides them.
 */
const feelings = { 猫: { 爱: '左爱心', 气: '左生气' }, 狗: { 爱: '右爱心', 气: '右生气' } } as const;
const refusals = { 猫: '哼，本喵看不上。', 狗: '汪？这咋玩啊？' } as const;

/**
 * Names the copy on the shelf: owned('网球') has the literal type '得网球'. heaps creates the props
 * under these names and shared pops them up.
 */
const owned = <const N extends string>(name: N) => `得${name}` as const;
const shared = (name: Name) => {
  const [, owner, thanks] = goods[name];
  // With two pets, whoever is not the owner is the wrong target, so two kinds of rule cover both
  // of them.
  const other = owner === '猫' ? '狗' : '猫';
  // A heart is left standing after a right drop, and the next drop of either kind hides it,
  // whichever side it is on. The anger sign is different: its own rule takes it away after the
  // words, and costStep comes last, when the stage is tidy again.
  return [
    ...inAnyOrder(
      names,
      dropped(
        owner,
        { adds: [name] },
        hide(name, '左爱心', '右爱心'),
        // For the bar.
        reach(name),
        finish(`道具使用_${name}`),
        sound('pop'),
        meanwhile(popUp(owned(name)), popUp(feelings[owner].爱)),
        say(owner, thanks, 'happy'),
      ),
      finish('updateGame'),
    ),
    dropped(
      other,
      {},
      hide('左爱心', '右爱心'),
      sound('wrong'),
      meanwhile(moveHome(name), popUp(feelings[other].气)),
      say(other, refusals[other], 'angry'),
      hide(feelings[other].气),
      finish('costStep'),
    ),
  ];
};

/** What each has got stands on its shelf. */
const heaps = Object.fromEntries(
  (['猫', '狗'] as const).flatMap((owner) =>
    names
      .filter((name) => goods[name][1] === owner)
      .map((name, i) => {
        // i counts after the filter, so it starts at 0 for each owner. Five things each give the
        // positions -130, -65, 0, 65 and 130, which fit a shelf 340 wide; a sixth would stand at
        // 195, beyond its end.
        const { width, height } = goods[name][0];
        // Scales the longer side to 62, a little less than the spacing of 65, so neighbours do not
        // touch. 名牌猫窝 is 150 by 116 and becomes 62 by about 48.
        const size = 62 / Math.max(width, height);
        // Half the scaled height is added to 12 so that tall and flat things stand on the same
        // line: 网球, 62 high, has its centre at 12 + 31 = 43. Within this callback the name hides
        // the imported place function.
        const place = { x: (i - 2) * 65, y: 12 + (height * size) / 2, width: width * size };
        // Inside the shelf, so the coordinates are counted from it and both owners can use the
        // same ones.
        return [owned(name), prop(goods[name][0], { inside: `${owner}架子`, ...place, hidden: true })] as const;
      }),
  ),
) as Record<`得${Name}`, ReturnType<typeof prop>>;

const shelf = draw(
  340,
  50,
  box(0, 0, 340, 24, 7, '#c98653'),
  box(0, 16, 340, 10, 3, '#a5663f'),
  [44, 280].map((x) => path(`M${x} 26h16v20z`, '#8a5440')),
);

/**
 * The strip widens from 14 at the top to 36 at the bottom, as if it ran along the floor towards
 * the viewer. Stripes follow every 62, and the last ends at 246, just within the height of 250.
 */
const tape = draw(
  36,
  250,
  path('M11 0H25L36 250H0z', '#ffd84a'),
  [16, 78, 140, 202].map((y) => path(`M5 ${y + 24}L31 ${y}v20L5 ${y + 44}z`, '#3a3350')),
);
/** Here comes what is to be dealt out. */
const mat = draw(230, 120, oval(115, 62, 113, 56, '#00000018'), oval(115, 56, 113, 56, '#fff3dc'), oval(115, 56, 100, 47, '#ffe2a8'));

/**
 * 左 and 右 are tiny areas that serve as anchors for the hearts and anger signs. 主人 waits hidden at
 * x 520 and is shown before walking in. In the lose road the owners are exchanged, so each deal is
 * wrong.
 */
export default level15(144, {
  name: '猫狗分家',
  title: '猫和狗要分家，东西归谁？',
  hint: '别按人的想法分！贵的猫窝猫不睡，空纸箱才是宝贝。咬的、追的、埋的都归狗。',
  answer: ['猫要能躺、能推、能粘毛的', '三千块的猫窝？狗睡！'],
  room: room('boutique', { furnished: false, wall: '#cfe8e0', floor: '#d9a66f' }),
  music: 'playful',
  data: { downTimeNum: 150, totalStep: 3, showPictureProgress: true, progressTitle: '分好' },
  script: component(Level_15_144, queue.places),
  things: {
    猫牌: prop(icon('cat-face'), { x: -190, y: 345, width: 96 }),
    狗牌: prop(icon('dog-face'), { x: 190, y: 345, width: 96 }),
    猫架子: prop(shelf, { x: -190, y: 200 }),
    狗架子: prop(shelf, { x: 190, y: 200 }),
    沙发: prop(sofa(), { y: -50, width: 430 }),
    地毯: prop(rug({ width: 720 }), { y: -330 }),
    胶带: prop(tape, { y: -292 }),
    垫子: prop(mat, { y: -520 }, node('归谁', { y: -84, color: 0x6b4a2f }, label('这个归谁？', { size: 30 }))),
    ...heaps,
    主人: person({ look: 'clerk', wear: 'hoodie', glasses: null }, { x: 520, y: -340, size: 0.82, zIndex: 5, hidden: true }),
    猫: person({ look: 'cat', colour: '#ffb04a' }, { x: -195, y: -245, size: 1.42 }),
    狗: person('dog', { x: 195, y: -235, size: 1.2, scaleX: -1 }),
    左: area({ x: -292, y: -112, width: 10, height: 10 }),
    右: area({ x: 292, y: -112, width: 10, height: 10 }),
    左爱心: prop(icon('red-heart'), { inside: '左', width: 74, hidden: true }),
    左生气: prop(icon('anger-symbol'), { inside: '左', width: 74, hidden: true }),
    右爱心: prop(icon('red-heart'), { inside: '右', width: 74, hidden: true }),
    右生气: prop(icon('anger-symbol'), { inside: '右', width: 74, hidden: true }),
    ...queue.things,
  },
  start: [finish('道具开启'), say('猫', '不过了！分家！', 'angry'), say('狗', '汪！分就分！', 'angry')],
  touches: {
    猫: onTap(say('猫', '摸一下，一个罐头。', 'sly')),
    狗: onTap(say('狗', '摸我！再摸！别停！', 'happy')),
    沙发: onTap(shake('沙发', 0.3, 3), say('猫', '沙发？早挠烂了。', 'sly')),
  },
  items: byName(names, shared),
  states: { win: names },
  won: [
    sound('door'),
    show('主人'),
    play('主人', '走'),
    moveTo('主人', { x: -5, y: -340 }, 0.9),
    play('主人', '开心'),
    say('主人', '宝贝们！我归谁呀？', 'happy'),
    say('狗', '归我！归我！', 'happy'),
    say('猫', '归你。罐头归我。', 'calm'),
    play('主人', '哭'),
    wait(0.7),
  ],
  lost: [
    play('猫', '生气'),
    play('狗', '生气'),
    say('猫', '你懂不懂猫啊？', 'angry'),
    say('狗', '不分了！拆家！', 'angry'),
    sound('crash'),
    shake('沙发', 0.6, 12),
  ],
  revived: [play('猫', '待机'), play('狗', '待机'), say('狗', '分好的算数！再分错，真拆家！', 'angry')],
  roads: {
    win: [deal(byName(names, (name) => goods[name][1]))],
    lose: [deal(byName(names, (name) => (goods[name][1] === '猫' ? '狗' : '猫')))],
  },
});
