/*
 * Builds a level about a walk through five places, where a wish is heard in each and one of three
 * presents is picked to meet it; the last wish is met by taking the apple from the tree. The
 * rounds supply both the choices and the lines for the street, and one table of pictures serves
 * the choices and the things in her hand. Level_24_4 is the script, and the touch on the apple
 * ends in its winGame step, after which the closing scene plays.
 */
import { Level_24_4, PLEASED, quarrel } from '../../src/script/game/Game_24/Level_24_4';
import { icon, type IconName } from '../art/icons';
import { compose, draw, type Picture } from '../art/picture';
import { room, type RoomKind } from '../art/rooms';
import { disc, faint, line, oval } from '../art/shapes';
import { whole } from '../art/wardrobe';
import { area, bone, finish, handOver, hide, moveOver, onTake, part, play, prop, say, show, sound, tap, wear } from '../kit/level';
import { duel24, pick, retort, type Round } from '../kit/level/duel';
import { duelist, STAGE, street } from '../kit/level/duelCast';

const big = 172;
const ball = draw(big, big, disc(86, 86, 80, '#5aa9e6'), [40, 66, 92].map((y) => line(`M12 ${y + 20}Q86 ${y + 54} 160 ${y + 20}`, '#8fd0ff', 7)), faint(0.5, oval(58, 44, 24, 14, '#ffffff')));
const seafood = compose(
  [
    { picture: draw(big, 80, oval(86, 44, 84, 32, '#e3e8f4'), oval(86, 38, 74, 24, '#ffffff')), x: 0, y: 92 },
    { picture: icon('lobster', { size: 84 }), x: 4, y: 40 },
    { picture: icon('crab', { size: 84 }), x: 84, y: 46 },
    { picture: icon('shrimp', { size: 72 }), x: 50, y: 84 },
  ],
  { width: big, height: big },
);
/**
 * Four rows of five spikes. Odd rows are shifted by 12, half the step of 24, so that the spikes
 * stand in the gaps: row 0 starts at x 22, row 1 at 34.
 */
const durian = draw(
  big,
  big,
  line('M86 34V10', '#8a5a34', 12),
  oval(86, 96, 78, 66, '#a8b83c'),
  [0, 1, 2, 3].flatMap((row) => [0, 1, 2, 3, 4].map((i) => line(`M${22 + i * 24 + (row % 2) * 12} ${64 + row * 26}l8 -16l8 16`, '#6f7f22', 6))),
);
const drawn = (name: IconName) => icon(name, { size: big });
const presents: Record<string, Picture> = {
  小龙虾: drawn('lobster'),
  玫瑰: drawn('rose'),
  口红: drawn('lipstick'),
  榴莲: durian,
  仙人掌: drawn('cactus'),
  刺猬: drawn('hedgehog'),
  海鲜拼盘: seafood,
  瑜伽球: ball,
  气球: drawn('balloon'),
  大面包: drawn('baguette-bread'),
  布熊: drawn('teddy-bear'),
  白云: drawn('cloud'),
  苹果派: drawn('pie'),
  手机: drawn('mobile-phone'),
  果汁: drawn('beverage-box'),
};
const slices = compose([0, 1, 2].map((i) => ({ picture: draw(70, 70, oval(35, 35, 32, 26, '#e8323f'), oval(35, 30, 30, 22, '#fff4d6'), disc(35, 32, 4, '#8a5a34')), x: i * 44, y: i % 2 ? 0 : 22 })), { width: 160, height: 100 });

const places: readonly RoomKind[] = ['park', 'market', 'cafe', 'cinema', 'garden'];
/**
 * Used for her own figure and for the picture of her inside his kiss, so that she looks the same
 * when one takes the place of the other.
 */
const girlfriend = { look: 'woman', hair: 'bob', wear: 'sundress', colour: '#ffb84d' } as const;
/**
 * These two are left out of the pictures for her hand, which leaves 13 of the 15 presents there.
 * They can still be chosen, since the choices use the full table.
 */
const unwieldy = ['瑜伽球', '海鲜拼盘'];
const held = Object.fromEntries(Object.entries(presents).filter(([name]) => !unwieldy.includes(name)));

/**
 * The right present stands directly after the wish, and the winning road relies on that. In the
 * fifth round that road picks none of the three and taps the apple.
 */
const rounds: readonly Round[] = [
  ['想要又红又热烈的！', ['小龙虾', '麻辣小龙虾，三斤！'], ['玫瑰', '九十九朵玫瑰…哎，别啃！'], ['口红', '大红色口红…这不能吃！']],
  ['想要带刺、心里甜的！', ['榴莲', '榴莲！全是肉！'], ['仙人掌', '仙人掌…你别下嘴呀！'], ['刺猬', '小刺猬…它不是零食！']],
  ['想要又大又圆的惊喜！', ['海鲜拼盘', '海鲜拼盘，脸盆大！'], ['瑜伽球', '瑜伽球…啃不动吧？'], ['气球', '气球…不能吃，能飞！']],
  ['想要能抱着睡的！', ['大面包', '一米长的大面包！'], ['布熊', '大布熊…吐出来，是棉花！'], ['白云', '白云…不是棉花糖！']],
  ['走累了！想吃树上的苹果！', ['苹果派', '苹果派…啊，要树上的？'], ['手机', '苹果手机…树上没有这个！'], ['果汁', '苹果汁…得先摘苹果？']],
];

/**
 * Rounds count from 0 in hints and deeds, so 4 is the fifth. The tree and the apple hang four
 * stages to the left for the same reason, inside the background, and would need a new x if the
 * places changed. The apple is hidden once it has reached her, and winGame follows that. In the
 * closing scene the ring is taken from his hand before it appears in hers, so that there is one
 * ring to be seen.
 */
export default duel24(4, {
  name: '吃货女友的暗号',
  title: '猜中女朋友想要的礼物',
  hint: '浪漫，又不能当饭吃。',
  hints: { 4: '她要的苹果就在树上：\n别买了，点一下，摘给她！' },
  answer: ['最后摘下树上的苹果。'],
  deeds: [4],
  room: room('park'),
  music: 'elegant',
  script: Level_24_4,
  things: {
    ...street(places, rounds.map(([line]) => line)),
    苹果树: prop(icon('deciduous-tree'), { x: -STAGE * 4 + 55, y: -40, width: 430, inside: '背景' }),
    苹果: prop(icon('red-apple'), { x: -STAGE * 4 + 55, y: 70, width: 104, inside: '背景' }),
    身边: area({ x: -28, width: 10, height: 10 }),
    主角: duelist(
      {
        look: 'man', wear: 'sweater', colour: '#5a8fe0', animations: { qinqin: 'love' },
        slots: {
          女友: { on: 'root', picture: whole({ ...girlfriend, mood: 'love' }, 0), x: 126, during: ['qinqin'] },
          钻戒: { on: 'handRight', picture: icon('ring'), width: 96, y: -30, turn: 180, shown: false },
        },
      },
      -150,
      { also: ['qinqin', 'ku'] },
    ),
    对手: duelist(
      {
        ...girlfriend,
        animations: { kaixin: 'happy', kaixin_sh: 'talk-happy', shengqi_sh: 'talk-angry', bei: 'walk' },
        bones: { 榴莲: { on: 'handLeft' } },
        slots: {
          榴莲: { on: '榴莲', pictures: { ...held, 苹果切片: slices }, width: 120 },
          钻戒: { on: 'handRight', picture: icon('ring'), width: 84, shown: false },
        },
      },
      279,
      { inside: '身边', also: ['daiji_sh', 'kaixin', 'kaixin_sh', 'shengqi', 'shengqi_sh', 'bei'] },
    ),
  },
  touches: {
    苹果: onTake(finish('yincangxuanxiang'), moveOver('苹果', '对手', 0.4), hide('苹果'), handOver(finish('winGame'))),
  },
  clips: { 亲: { kind: 'tone', name: 'pop' } },
  sounds: { [PLEASED]: retort(PLEASED, 'woman', 'happy'), [quarrel.she]: retort(quarrel.she, 'woman', 'angry'), [quarrel.he]: retort(quarrel.he, 'man', 'sad') },
  pictures: presents,
  rounds,
  won: [
    // The kiss has her in his picture.
    show('对手'),
    play('对手', 'daiji'),
    bone('对手', '榴莲', false),
    wear('主角', '钻戒', '钻戒'),
    say('主角', '嫁给我吧！', 'happy'),
    play('主角', '指'),
    say('对手', '哇，冰糖！', 'happy'),
    part('主角', '钻戒', false),
    wear('对手', '钻戒', '钻戒'),
    play('对手', '吃', 0.45),
    part('对手', '钻戒', false),
    sound('crash'),
    play('主角', '惊讶', 0.6),
    say('主角', '那是钻戒！！', 'scared'),
    say('对手', '嘎嘣脆！再来一颗，我就嫁！', 'happy'),
    play('对手', 'kaixin'),
    play('主角', '哭', 0.9),
  ],
  lost: [play('主角', '难过'), say('主角', '她没吃饱，跟卖烤串的走了……', 'sad'), play('主角', '哭', 0.9)],
  revived: [handOver(play('主角', 'daiji'))],
  roads: { win: [...rounds.slice(0, 4).map(([, right]) => pick(right)), tap('苹果')] },
});
