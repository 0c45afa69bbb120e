/*
 * Runs a canteen counter where five dishes, dragged to 皇上 in the order he hints at, raise feizi
 * from 奴婢 to 皇后. Each right dish adds a number that the next one asks for in its if, so the order
 * is kept by states and not by hiding food. serves plays the helping, promoted raises the rank and
 * wish writes the next riddle on 菜牌. The cursed tray stands outside this chain: the first time it
 * is refused, the second time it loses. The gowns and arms for all the ranks are made from one
 * table.
 */
import { Level_15_174 } from '../../src/script/game/Game_15/Level_15_174';
import type { FigureRecord } from '../art/figure';
import { worktop } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { pillar, signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, move, oval, path } from '../art/shapes';
import { busyArm, clothes, hat } from '../art/wardrobe';
import { component } from '../kit';
import {
  bone, byName, drag, dropped, finish, headOnly, hide, level15, lose, meanwhile, moveBy, onTap, part, person, plaques, play,
  prop, put, putInto, say, shake, show, sound, wait, wear, win, words, write,
} from '../kit/level';

/**
 * Lowest to highest. Six ranks need five promotions, one for each right dish. The names also begin
 * the picture names that dressed makes, so changing one here changes those too.
 */
const ranks = ['奴婢', '答应', '常在', '妃子', '贵妃', '皇后'] as const;

/** What each rank wears: the colour of the gown is also that of the sleeve that reaches out. */
const gowns: Record<(typeof ranks)[number], FigureRecord & { colour: string; second: string }> = {
  奴婢: { look: 'maiden', colour: '#9fe0c0', second: '#ffc0a8' },
  答应: { look: 'maiden', colour: '#8fc7f0', second: '#ffe9a8' },
  常在: { look: 'maiden', colour: '#ff9fbd', second: '#fff1b8' },
  妃子: { look: 'consort', colour: '#8b62bf', second: '#ffd54a' },
  贵妃: { look: 'consort', colour: '#e0352f', second: '#ffd54a' },
  皇后: { look: 'empress', colour: '#f0a818', second: '#e0352f' },
};
/**
 * Shared by the hands in reaching, hanging, bowl and ladle, so that they match.
 */
const skin = '#ffd7c2';

/** Around the shoulder, to the right. */
const reaching = (colour: string, hem: string) =>
  draw(
    620,
    160,
    move(
      310,
      80,
      line('M206 4H296', '#8a93a8', 10),
      path('M262 -6H308Q308 34 285 34Q262 34 262 -6z', '#a9b3c8'),
      disc(206, 4, 15, skin),
      path('M0 -17H150Q196 -24 196 4Q196 50 160 46Q140 20 0 17A17 17 0 0 1 0 -17z', colour),
      path('M176 -18Q204 -16 198 10Q194 48 160 46Q184 20 176 -18z', hem),
    ),
  );
/**
 * The shoulder is moved to 80, 130, the middle of the drawing, as reaching does with 310, 80. Both
 * bones sit at the same spot on the torso, x 43 and y 96, so swapping one arm for the other leaves
 * the shoulder in place. The hand is drawn first and the sleeve covers its top.
 */
const hanging = (colour: string, hem: string) =>
  draw(
    160,
    260,
    move(
      80,
      130,
      disc(10, 98, 14, skin),
      path('M-15 0A15 15 0 0 1 15 0Q20 50 36 88Q10 106 -18 90Q-16 50 -15 0z', colour),
      path('M32 78L36 88Q10 106 -18 90V80Q8 92 32 78z', hem),
    ),
  );
/**
 * Makes one picture for each rank, named by rank and ending: with '胳膊' the keys run from 奴婢胳膊 to
 * 皇后胳膊. All gowns have the same type, so that of 奴婢 stands for any of them. For the bodies, the
 * ranks below 皇后 leave out the right sleeve, because hanging or reaching draws it on a bone of its
 * own.
 */
const dressed = <T>(end: string, make: (gown: (typeof gowns)['奴婢']) => T): Record<string, T> =>
  Object.fromEntries(ranks.map((rank) => [rank + end, make(gowns[rank])]));

/**
 * The order is what makes the food sit in the tray: shadow, food, then the front and rim, which
 * hide the food's lower edge from 110 down. The shadow's colour has eight digits; the last two,
 * 2b, make it about 17 percent opaque.
 */
const tray = (...foods: string[]) =>
  draw(
    150,
    160,
    oval(75, 144, 72, 15, '#3a1f4d2b'),
    foods,
    path('M2 116H148L136 150Q134 154 128 154H22Q16 154 14 150z', '#b9c3d6'),
    box(0, 110, 150, 14, 7, '#dfe6f0'),
  );
/**
 * The food starts at 12 and is 126 wide, which leaves 12 on either side of the 150 tray.
 */
const trayOf = (food: IconName) => tray(place(icon(food), 12, 0, { width: 126 }));
/**
 * The cake spans 0 to 92 and the tomato 62 to 150, so the tomato overlaps it by 30. Two props use
 * this picture at the same place: 再来一份 appears when 月饼炒番茄 is hidden, and looks like the same tray
 * put back.
 */
const cursedTray = tray(place(icon('moon-cake'), 0, 28, { width: 92 }), place(icon('tomato'), 62, 28, { width: 88 }));

/**
 * The food without a tray, for the bowl of 皇上 and for the meat in the ladle. The keys match the
 * names of the tray props, which lets serves hide the tray and fill the bowl with one word.
 */
const foods = {
  鸡腿: icon('poultry-leg'),
  饺子: icon('dumpling'),
  大虾: icon('fried-shrimp'),
  米饭: icon('cooked-rice'),
  红烧肉: icon('meat-on-bone'),
  月饼: icon('moon-cake'),
};
/**
 * 月饼 is left out because no tray bears that name, so serves could not hide it. It is worn in lost,
 * straight from foods.
 */
type Food = Exclude<keyof typeof foods, '月饼'>;

/**
 * The fingers come last so that they lie over the side of the bowl. The food slot has the same x
 * as the bowl but sits 84 - 46 = 38 higher, so the helping rises above the rim.
 */
const bowl = draw(
  130,
  80,
  path('M4 10H126Q122 74 84 76H46Q8 74 4 10z', '#ffffff'),
  path('M4 10H126L125 24H5z', '#5aa9e6'),
  path('M44 48Q65 30 86 48Q65 66 44 48z', '#5aa9e6'),
  path('M128 40Q112 28 98 44Q88 58 94 70Q108 84 124 70z', skin),
  line('M98 52L114 56M98 62L112 66', '#e8b49c', 3),
);

/**
 * Gives two things that belong together: lacks goes to the figure of 皇上 as it is, and slot becomes
 * 端碗的手. Using one without the other would leave him with an arm too many or too few.
 */
const holdsBowl = busyArm({ look: 'emperor' }, 'Left', '吃');

/**
 * The hand is drawn at the left end of the handle. The prop has anchorX 0, so its x is that of the
 * hand's end and the scoop reaches out to the right.
 */
const ladle = draw(
  250,
  90,
  line('M6 40H170', '#8a93a8', 11),
  path('M150 34H246Q246 88 198 88Q150 88 150 34z', '#a9b3c8'),
  disc(18, 40, 16, skin),
);

/** She reaches over the whole counter. */
const serves = (food: Food) => [
  hide(food),
  finish('伸胳膊'),
  bone('feizi', '常在胳膊', false),
  bone('feizi', '贵妃伸胳膊', true),
  sound('slide'),
  wait(0.3),
  part('皇上', '菜', true),
  wear('皇上', '菜', food),
  sound('pop'),
  write('想吃', '朕先尝尝……'),
  wait(0.3),
  bone('feizi', '贵妃伸胳膊', false),
  bone('feizi', '常在胳膊', true),
  play('皇上', '吃', 0.6),
];
/**
 * The rank goes up through finish('升级'), and the short wait lets it be seen before the next
 * riddle. For the last dish this comes after the praise and just before win().
 */
const promoted = [sound('coin'), finish('升级'), wait(0.4)];
/**
 * Replaces the line that serves left on the sign while he was tasting. The shake runs alongside,
 * so what he says next is not held up. The fifth dish has no wish, and won hides the sign.
 */
const wish = (text: string) => [write('想吃', text), meanwhile(shake('菜牌', 0.3, 3))];

/**
 * Each dish but the first has two answers: the one with if comes first, and the plain one after it
 * catches a drop made too early. 大虾 before 饺子, for instance, lacks '2', so he complains and the
 * tray stays. In won, each piece of meat is moved from 大勺 to 柜台 before it falls by 215; left
 * inside, it would go on shaking with the ladle. 嬷嬷 is hidden at the start of won and shown again
 * for the last word. revived empties the bowl, since lost put 月饼 in it, and resets both poses.
 */
export default level15(174, {
  name: '打饭升皇后',
  title: '皇上点菜，帮宫女打对，当皇后',
  hint: [
    ['1', '会打鸣的是公鸡。把鸡腿拖给皇上。'],
    ['2', '肚子里有馅的，是饺子。'],
    ['3', '弯着腰、驼着背的，是大虾。'],
    ['4', '一粒一粒、白白胖胖的，是米饭。'],
    ['5', '剩下红烧肉！月饼炒番茄可千万别给。'],
  ],
  answer: ['打鸣的鸡、带馅的饺子、驼背的虾、', '白胖的米饭，最后是红烧肉！'],
  room: room('kitchen', { furnished: false, wall: '#f6dcae', floor: '#c98f62' }),
  music: 'festive',
  script: component(Level_15_174),
  things: {
    御花园: prop(room('garden', { furnished: false }), { hidden: true }),
    金銮殿: prop(room('palace'), { hidden: true }),
    ...plaques(ranks, { shown: '奴婢' }),
    左柱: prop(pillar({ width: 34, height: 900, colour: '#b98a5e' }), { x: -318, y: -90 }),
    右柱: prop(pillar({ width: 34, height: 900, colour: '#b98a5e' }), { x: 318, y: -90 }),
    菜牌: prop(signboard({ width: 690, height: 120 }), { y: 362 }),
    想吃: words('今日菜单：皇上说了算', { inside: '菜牌', y: -4, size: 44, color: 0xfff1b8 }),
    嬷嬷: person(
      { look: 'granny', wear: 'apron', hat: 'towel', holds: { right: 'spoon' } },
      { x: -15, y: -90, size: 1.05 },
    ),
    feizi: person(
      {
        look: 'woman',
        hair: 'buns',
        wear: 'tshirt',
        bones: { 常在胳膊: { on: 'torso', x: 43, y: 96 }, 贵妃伸胳膊: { on: 'torso', x: 43, y: 96 } },
        slots: {
          奴婢身体: {
            on: 'hips',
            pictures: dressed('身体', (gown) =>
              gown.look === 'empress' ? clothes(gown) : clothes(gown, { without: 'Right' }),
            ),
            under: 'head',
          },
          奴婢胳膊: {
            on: '常在胳膊',
            pictures: dressed('胳膊', ({ colour, second }) => hanging(colour, second)),
            y: 0,
          },
          奴婢伸胳膊: {
            on: '贵妃伸胳膊',
            pictures: dressed('伸胳膊', ({ colour, second }) => reaching(colour, second)),
            width: 520,
          },
          冠: { on: 'head', picture: hat('phoenix'), shown: false },
        },
      },
      { x: -240, y: -200, size: 1.25 },
    ),
    皇上: person(
      {
        look: 'emperor',
        lacks: holdsBowl.lacks,
        slots: {
          端碗的手: holdsBowl.slot,
          菜: { on: 'torso', pictures: foods, shown: false, x: -56, y: 84, width: 92 },
          碗: { on: 'torso', picture: bowl, x: -56, y: 46, width: 116 },
        },
      },
      { x: 212, y: -200, size: 1.25 },
    ),
    柜台: prop(worktop(), { y: -510 }),
    月饼炒番茄: prop(cursedTray, { x: -310, y: -424, width: 122 }),
    再来一份: prop(cursedTray, { x: -310, y: -424, width: 122, hidden: true }),
    米饭: prop(trayOf('cooked-rice'), { x: -186, y: -424, width: 122 }),
    大虾: prop(trayOf('fried-shrimp'), { x: -62, y: -424, width: 122 }),
    红烧肉: prop(trayOf('meat-on-bone'), { x: 186, y: -424, width: 122 }),
    鸡腿: prop(trayOf('poultry-leg'), { x: 310, y: -424, width: 122 }),
    饺子: prop(trayOf('dumpling'), { x: 62, y: -424, width: 122 }),
    大勺: prop(ladle, { x: -192, y: -296, anchorX: 0, hidden: true }),
    肉一: prop(foods.红烧肉, { inside: '大勺', x: 170, y: 40, width: 70 }),
    肉二: prop(foods.红烧肉, { inside: '大勺', x: 200, y: 52, width: 70 }),
    肉三: prop(foods.红烧肉, { inside: '大勺', x: 225, y: 38, width: 70 }),
  },
  start: [
    headOnly('feizi'),
    bone('feizi', '贵妃伸胳膊', false),
    wish('朕想吃：会打鸣的！'),
    say('皇上', '朕要会打鸣的！', 'happy'),
    say('嬷嬷', '手要抖！省肉！', 'sly'),
    say('feizi', '奴婢手稳，抖不了…'),
  ],
  touches: {
    嬷嬷: onTap(shake('嬷嬷', 0.5, 5), say('嬷嬷', '看好了，抖，再抖！', 'sly')),
    皇上: onTap(say('皇上', '朕排了半天队，快点！', 'angry')),
    feizi: onTap(say('feizi', '把菜拖给皇上，我来打！')),
    ...byName(['鸡腿', '饺子', '大虾', '米饭', '红烧肉'], () => onTap(say('feizi', '拖给皇上，我来打！'))),
    ...byName(['月饼炒番茄', '再来一份'], () => onTap(say('嬷嬷', '我的拿手菜！没人敢点。', 'sly'))),
  },
  items: {
    鸡腿: dropped(
      '皇上',
      { adds: ['1'] },
      serves('鸡腿'),
      promoted,
      wish('朕想吃：一肚子馅的！'),
      say('皇上', '一点没抖！升答应！', 'happy'),
    ),
    饺子: [
      dropped(
        '皇上',
        { if: ['1'], adds: ['2'] },
        serves('饺子'),
        promoted,
        wish('朕想吃：弯腰驼背的！'),
        say('皇上', '满满一勺！升常在！', 'happy'),
      ),
      dropped('皇上', {}, say('皇上', '它会打鸣吗？你叫一个！')),
    ],
    大虾: [
      dropped(
        '皇上',
        { if: ['2'], adds: ['3'] },
        serves('大虾'),
        promoted,
        wish('朕想吃：白白胖胖的！'),
        say('皇上', '爱妃！去御花园！', 'happy'),
      ),
      dropped('皇上', {}, say('皇上', '不对不对，看菜牌！', 'angry')),
    ],
    米饭: [
      dropped(
        '皇上',
        { if: ['3'], adds: ['4'] },
        serves('米饭'),
        promoted,
        wish('朕想吃：肥而不腻的！'),
        say('皇上', '堆成山了！升贵妃！', 'happy'),
      ),
      dropped('皇上', {}, say('皇上', '光吃饭？看看菜牌！', 'angry')),
    ],
    红烧肉: [
      dropped(
        '皇上',
        { if: ['4'], adds: ['5'] },
        serves('红烧肉'),
        say('皇上', '连汤都给了！封皇后！', 'happy'),
        promoted,
        win(),
      ),
      dropped('皇上', {}, say('皇上', '香！但先看菜牌！')),
    ],
    月饼炒番茄: dropped(
      '皇上',
      {},
      hide('月饼炒番茄'),
      show('再来一份'),
      say('皇上', '月饼…炒番茄？再敢端来试试！', 'scared'),
    ),
    再来一份: dropped('皇上', {}, hide('再来一份'), lose()),
  },
  states: { win: ['1', '2', '3', '4', '5'] },
  won: [
    hide('月饼炒番茄', '再来一份', '左柱', '右柱', '菜牌', '嬷嬷'),
    wear('feizi', '冠', '冠'),
    part('皇上', '菜', false),
    play('皇上', '开心'),
    say('皇上', '皇后，再来一勺肉！', 'happy'),
    show('大勺'),
    sound('boing'),
    shake('大勺', 0.5, 10),
    putInto('肉一', '柜台'),
    meanwhile(moveBy('肉一', { x: -30, y: -215 }, 0.35)),
    sound('thud'),
    shake('大勺', 0.5, 12),
    putInto('肉二', '柜台'),
    meanwhile(moveBy('肉二', { y: -215 }, 0.35)),
    sound('thud'),
    shake('大勺', 0.5, 14),
    putInto('肉三', '柜台'),
    meanwhile(moveBy('肉三', { x: 30, y: -215 }, 0.35)),
    sound('thud'),
    play('皇上', '惊讶'),
    say('皇上', '朕的肉呢？！', 'surprised'),
    meanwhile(shake('大勺', 1.2, 9)),
    say('feizi', '奇怪，一升官，手就抖了。', 'sly'),
    put('嬷嬷', { x: -15, y: -90 }),
    show('嬷嬷'),
    say('嬷嬷', '恭喜娘娘，出师了！', 'happy'),
    wait(0.6),
  ],
  lost: [
    wear('皇上', '菜', '月饼'),
    play('皇上', '晕倒'),
    play('feizi', '发抖'),
    sound('thud'),
    wait(0.8),
    say('嬷嬷', '皇上吃了一口…升天了？', 'scared'),
    play('皇上', '生气'),
    say('皇上', '没死！把她送去洗碗！', 'angry'),
    play('feizi', '难过'),
    wait(0.8),
  ],
  revived: [part('皇上', '菜', false), play('皇上', '待机'), play('feizi', '待机'), say('feizi', '碗洗好了，接着打！', 'happy')],
  roads: {
    win: (['鸡腿', '饺子', '大虾', '米饭', '红烧肉'] as const).map((food) => drag(food, '皇上')),
    lose: [drag('月饼炒番茄', '皇上'), drag('再来一份', '皇上')],
  },
});
