/*
 * Builds a level in which a wife's wishes in five places are answered with one of three ideas, and
 * the last one by picking her lipstick up from the ground. The rounds give the choices and the
 * lines for the street, while Level_24_5 runs them and shares the texts that the sounds are keyed
 * by. One description of the blue dress makes both the gown she changes into and the photo at the
 * end, so the two agree.
 */
import { CHANT, HER, HIM, Level_24_5, quarrel, SCREAM } from '../../src/script/game/Game_24/Level_24_5';
import { both } from '../art/figure/face';
import { icon, type IconName } from '../art/icons';
import { compose, draw, type Picture } from '../art/picture';
import { room, type RoomKind } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { garment, onFace, whole } from '../art/wardrobe';
import { area, bone, finish, handOver, hide, moveOver, onTake, play, popUp, prop, say, sound, tap } from '../kit/level';
import { duel24, pick, retort, type Round } from '../kit/level/duel';
import { duelist, STAGE, street } from '../kit/level/duelCast';

const drawn = (name: IconName) => icon(name, { size: 172 });
const dress = { look: 'beauty', wear: 'gown', colour: '#46a4fb', second: '#6b438b' } as const;
/**
 * The pattern is tied to the start of a part's name, so it takes the parts of the dress itself and
 * leaves out those whose names begin otherwise. The result is laid over her sundress as a slot.
 */
const gown = garment(dress, /^(torso|collar|skirt|hips|seat)/);
const ideas: Record<string, Picture> = {
  冰咖啡: drawn('cup-with-straw'),
  三明治: drawn('sandwich'),
  火锅: drawn('pot-of-food'),
  法式长裙: drawn('dress'),
  法棍: drawn('baguette-bread'),
  蜗牛: drawn('snail'),
  斜挎包: drawn('handbag'),
  行李箱: drawn('luggage'),
  购物车: drawn('shopping-cart'),
  玫瑰: drawn('rose'),
  淡妆: drawn('lotion-bottle'),
  口罩: drawn('face-with-medical-mask'),
  美颜: drawn('selfie'),
  辣椒: drawn('hot-pepper'),
  纸袋: drawn('shopping-bags'),
};
/** All of them in their city. */
const places: readonly RoomKind[] = ['oldStreet', 'street', 'park', 'garden', 'cityGate'];
const wife = { look: 'beauty', hair: 'ponytail', hat: 'straw', wear: 'sundress', colour: '#f28ab2' } as const;

/** A white frame: the moment is kept. */
const frame = draw(
  750,
  1250,
  `<path fill-rule="evenodd" fill="#ffffff" d="M0 0H750V1250H0zM16 236V970H734V236z"/>`,
);
/** She is all of it; of him there is an elbow. */
const photo = compose([
  { picture: draw(420, 470, box(0, 0, 420, 470, 10, '#9fd8f5')), x: 0, y: 0 },
  { picture: whole({ ...dress, hair: 'ponytail', hat: 'straw', mood: 'happy' }), x: -50, y: -110, width: 520 },
  { picture: draw(110, 170, line('M112 22L34 84L112 146', '#6fb7a0', 44), line('M52 66L60 102M84 42L92 60M84 126L92 108', '#4f957f', 5)), x: 300, y: 232 },
  { picture: draw(420, 470, path('M0 0H420V470H0zM24 24V396H396V24z', '#ffffff')), x: 0, y: 0 },
]);

/**
 * Lids and cheeks are written once for both sides. For a side of 1 the lid runs from x 12 to 56
 * and the cheek sits at 52; a side of -1 mirrors them. The slot shows this during danzhuang and
 * danzhuang_sh.
 */
const made = onFace(
  both((side) => [path(`M${side * 12} -12q${side * 20} -26 ${side * 44} -4q${side * -20} -12 ${side * -44} 4z`, '#b06fd0'), disc(side * 52, 30, 15, '#ff7f9f88')]),
  path('M-18 40q9 -10 18 -3q9 -7 18 3q-18 20 -36 0z', '#e0203c'),
);
const strap = draw(180, 210, line('M30 10L150 200', '#8a5a34', 8));

/**
 * The right idea stands directly after the wish, where the winning road looks for it. The names
 * must match the keys of ideas, or a choice has no picture.
 */
const rounds: readonly Round[] = [
  ['热死了！我要透心凉！', ['冰咖啡', '冰咖啡，透心凉！'], ['三明治', '三明治，刚出冰箱！'], ['火锅', '火锅！以毒攻毒！']],
  ['我要在这儿，穿出巴黎味！', ['法式长裙', '法式长裙，换上！'], ['法棍', '法棍！抱着就是巴黎！'], ['蜗牛', '来一只法国蜗牛？']],
  ['手机、雨伞、零食，放哪儿？', ['斜挎包', '斜挎包，配裙子！'], ['行李箱', '行李箱！累了还能坐！'], ['购物车', '我推个购物车！']],
  ['我今天素颜，好看吧？', ['玫瑰', '好看！花都不敢开了！'], ['淡妆', '要不……化个淡妆？'], ['口罩', '风大，戴个口罩？']],
  ['要合影了！我的口红呢？', ['美颜', '不用！我开美颜！'], ['辣椒', '吃根辣椒，嘴就红了！'], ['纸袋', '套个纸袋，更省事！']],
];

/**
 * The strap and the bag are switched off at the start, because their bones would otherwise show
 * them before the round about the bag. CHANT and SCREAM are spoken by both, so HER or HIM is added
 * to the key: the text alone could hold one voice, and the second entry would replace the first.
 * The lipstick lies in the fifth place, four stages to the left, and reaches her before winGame is
 * finished. The losing road gives three wrong answers, with a right one in the second round.
 */
export default duel24(5, {
  name: '给老婆拍照',
  title: '哄好老婆，拍张合影',
  hint: '听她要什么，就给什么。别出歪主意，更别说她该化妆！',
  hints: { 4: '她的口红掉在地上了：\n别回话，点一下，捡起来给她！' },
  answer: ['最后捡起地上的口红。'],
  deeds: [4],
  room: room('oldStreet'),
  music: 'playful',
  script: Level_24_5,
  things: {
    ...street(places, rounds.map(([line]) => line)),
    口红: prop(icon('lipstick'), { x: -STAGE * 4 + 55, y: -262, width: 92, angle: 70, inside: '背景' }),
    身边: area({ x: -110, width: 10, height: 10 }),
    主角: duelist(
      { look: 'dad', wear: 'checked', colour: '#6fb7a0', holds: { left: 'camera' }, animations: { chengong: 'cheer', shibai: 'cry' } },
      -190,
      { also: ['chengong', 'shibai'] },
    ),
    对手: duelist(
      {
        ...wife,
        animations: { chenggong: 'cheer', danzhuang: 'idle', danzhuang_sh: 'talk-happy', shengqi_sh: 'talk-angry' },
        bones: { 三明治: { on: 'handLeft' }, 链子: { on: 'torso' }, 黄包: { on: 'hips' } },
        slots: {
          黑裙子: { on: 'hips', pictures: { 黑裙子: gown }, shown: false, under: 'head' },
          链子: { on: '链子', picture: strap, y: 50, under: 'head' },
          黄包: { on: '黄包', picture: icon('handbag', { size: 96 }), x: 66, y: -10, under: 'head' },
          淡妆: { on: 'head', picture: made, during: ['danzhuang', 'danzhuang_sh'] },
          冰美式: { on: '三明治', pictures: { 冰美式: icon('cup-with-straw', { size: 96 }), 三明治: icon('sandwich', { size: 96 }) }, shown: false },
        },
      },
      279,
      { inside: '身边', also: ['daiji_sh', 'danzhuang', 'danzhuang_sh', 'shengqi', 'shengqi_sh', 'chenggong'] },
    ),
    A: prop(frame, { hidden: true, zIndex: 40 }),
    照片: prop(photo, { x: 0, y: -330, width: 270, hidden: true, zIndex: 20 }),
  },
  start: [bone('对手', '链子', false), bone('对手', '黄包', false)],
  touches: {
    口红: onTake(finish('yincangxuanxiang'), moveOver('口红', '对手', 0.4), hide('口红'), handOver(finish('winGame'))),
  },
  sounds: Object.fromEntries([
    ...[CHANT, SCREAM].flatMap((text) => [
      [`${text}${HER}`, retort(text, 'woman', 'happy')],
      [`${text}${HIM}`, retort(text, 'man', 'happy')],
    ]),
    [quarrel.she, retort(quarrel.she, 'woman', 'angry')],
    [quarrel.he, retort(quarrel.he, 'man', 'sad')],
  ]),
  pictures: ideas,
  rounds,
  won: [
    say('对手', '拍了五百张，就这张能看！', 'happy'),
    sound('magic'),
    popUp('照片'),
    play('主角', '惊讶', 0.7),
    say('主角', '那个胳膊肘……是我！', 'happy'),
    say('对手', '哦对，把它裁了。', 'sly'),
    play('主角', '哭', 0.9),
  ],
  lost: [play('主角', '难过'), say('主角', '她不肯合影，打车走了……', 'sad'), play('主角', '哭', 0.9)],
  revived: [handOver(play('主角', 'daiji'))],
  roads: {
    win: [...rounds.slice(0, 4).map(([, right]) => pick(right)), tap('口红')],
    lose: [pick(rounds[0]![2]), pick(rounds[1]![1]), pick(rounds[2]![2]), pick(rounds[3]![2])],
  },
});
