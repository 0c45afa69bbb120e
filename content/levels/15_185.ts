/*
 * Raises a palace maid to empress as the player drags modern beauty items onto her in the right
 * order. One table of ranks feeds the name plaques, her gowns and her headdresses, so all three
 * depend on the same keys. Correct drops add numbered states and later drops test those numbers,
 * which is how the order is enforced. A phone dropped on the emperor completes the chain and wins;
 * a vase dropped on him twice loses.
 */
import { Level_15_185 } from '../../src/script/game/Game_15/Level_15_185';
import type { FigureRecord } from '../art/figure';
import { beards, marks } from '../art/figure/face';
import type { HairName } from '../art/figure/hair';
import type { HatName } from '../art/figure/hats';
import { worktop } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, faint, line, move, oval, path } from '../art/shapes';
import { clothes, hairdo, hat, onFace, onHead } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  bone, drag, dropped, finish, headOnly, hide, level15, lose, meanwhile, moveTo, onTap, person, plaques, play, prop,
  say, shake, show, sound, wait, wear, win,
} from '../kit/level';

// The maid

interface Style {
  /**
   * Goes through clothes() and becomes one picture in the 皇后 slot, filed under the rank's name.
   */
  gown: FigureRecord;
  hair: HairName;
  /**
   * Optional: 奴婢, 答应 and 妃子 have none, and their headdress picture is the hair alone.
   */
  hat?: HatName;
}
/**
 * The template types turn a colour without a leading # into a compile error; the digits after it
 * are not checked.
 */
const gown = (look: 'maiden' | 'consort' | 'empress', colour: `#${string}`, second: `#${string}`): FigureRecord => ({
  look,
  colour,
  second,
});
/**
 * Lowest rank first: Object.keys passes this order on to the plaques. There are eight ranks and
 * seven drops that play promoted, so one step per drop ends at 皇后. The soap is the fourth step and
 * lands on 妃子, as the emperor's line there says. Renaming a key also renames its gown and
 * headdress pictures. The satisfies clause checks the entries but keeps the keys literal.
 */
const ranks = {
  奴婢: { gown: gown('maiden', '#b9b3a6', '#8f897c'), hair: 'buns' },
  官女子: { gown: gown('maiden', '#9fe0c0', '#ffc0a8'), hair: 'buns', hat: 'bow' },
  答应: { gown: gown('maiden', '#8fc7f0', '#ffe9a8'), hair: 'maiden' },
  贵人: { gown: gown('maiden', '#ff9fbd', '#fff1b8'), hair: 'maiden', hat: 'flower' },
  妃子: { gown: gown('consort', '#43a9a0', '#ffd54a'), hair: 'court' },
  贵妃: { gown: gown('consort', '#8b62bf', '#ffd54a'), hair: 'court', hat: 'flower' },
  皇贵妃: { gown: gown('consort', '#e0352f', '#ffd54a'), hair: 'court', hat: 'tiara' },
  皇后: { gown: gown('empress', '#f0a818', '#e0352f'), hair: 'parted', hat: 'phoenix' },
} as const satisfies Record<string, Style>;
/**
 * The explicit Style argument widens the entries, so style.hat can be read even for ranks that
 * leave it out. Gown pictures are keyed by the bare rank, headdresses by the rank plus 发型, as in
 * 妃子发型.
 */
const styles = Object.entries<Style>(ranks);

/** As ladies of the court like it: three pounds of flour and two red apples. */
const flour = onFace(
  oval(0, 12, 82, 74, '#ffffff'),
  [-1, 1].map((side) => disc(side * 50, 28, 22, '#ff5a5a')),
);
const washed = onFace(marks.rosy());
const glamour = onFace(
  marks.rosy(),
  marks.lashes(),
  [-1, 1].map((side) =>
    path(`M${side * 10} -12Q${side * 30} -34 ${side * 56} -14Q${side * 32} -20 ${side * 10} -12z`, '#b070d9'),
  ),
);
/**
 * Belongs to no rank; the won scene puts it on with wear. Side is -1 and then 1, which mirrors
 * each feature about x 0: one brow runs from 10 to 56, the other from -10 to -56.
 */
const bare = onFace(
  marks.freckles(),
  [-1, 1].map((side) => [
    oval(side * 31, 20, 18, 8, '#8a7fa866'),
    line(`M${side * 10} -26L${side * 56} -34`, '#3b2f4a', 13),
  ]),
  disc(20, 50, 6, '#e0605a'),
);

// The guest from our days

const skin = '#ffe2d2';
/**
 * The shoulder is at 45, 120, the middle of the 90 by 240 canvas. The sleeve is drawn after the
 * skin so that it covers the top of the arm. This picture stands in for the figure's own right
 * arm, whose bone is switched off at the start.
 */
const armDown = draw(90, 240, move(45, 120, line('M0 0Q14 40 10 86', skin, 24), line('M0 0Q6 14 9 34', '#ff5fa0', 28)));
/**
 * The shoulder is again mid-canvas, 120, 130 of 240 by 260, because both arm pictures share one
 * slot position. Worn when she offers the emperor the vase in the losing drop.
 */
const armUp = draw(
  240,
  260,
  move(120, 130, line('M0 0Q40 -30 62 -96', skin, 24), line('M0 0Q16 -12 30 -26', '#ff5fa0', 28)),
);

const perfume = draw(
  90,
  120,
  box(34, 0, 22, 24, 6, '#ffd54a'),
  box(8, 28, 74, 88, 20, '#e79be8'),
  box(16, 60, 58, 48, 12, '#f9d5fa'),
  disc(98, 12, 3, '#ffffff'),
);
/**
 * The flakes look scattered but depend on i alone, so the picture is the same each time. For i =
 * 7, x is 959 % 750 = 209, y is 1477 % 900 = 577 and the radius is 5 + 1 * 2 = 7.
 */
const cold = draw(
  750,
  1250,
  place(room('chamber', { furnished: false, time: 'night' }), 0, 0),
  faint(0.35, box(0, 0, 750, 1250, 0, '#5f8fd0')),
  Array.from({ length: 26 }, (_, i) => disc((i * 137) % 750, (i * 211) % 900, 5 + (i % 3) * 2, '#ffffff')),
);

/**
 * Position matters: item() finds a picture by its index here, so moving a row without changing the
 * item(n) calls below puts the wrong picture under a thing's name.
 */
const things = [
  ['蝴蝶结', icon('ribbon')],
  ['高跟鞋', icon('high-heeled-shoe')],
  ['香水', perfume],
  ['香皂', icon('soap')],
  ['口红', icon('lipstick')],
  ['眼影刷', icon('paintbrush')],
  ['手机', icon('mobile-phone')],
] as const;
/**
 * Places are 91 apart for pictures 88 wide, leaving 3 between neighbours. Place 7, at x 319,
 * serves both vases, so the hidden one appears exactly where the first one stood.
 */
const at = (nth: number) => ({ x: -318 + nth * 91, y: -445, width: 88 });
/**
 * Takes 0 to 6. The exclamation mark only quiets the compiler; a higher number would throw as soon
 * as the level is defined.
 */
const item = (nth: number) => prop(things[nth]![1], at(nth));

/**
 * Shared by the seven correct drops, after the used item is hidden. With the phone, the emperor
 * speaks first and the promotion follows his words.
 */
const promoted = [sound('magic'), finish('升级'), wait(0.35)];
/**
 * Has no condition, so it fits each drop on the maid. Keep it below the entries that test states,
 * or it would answer in their place.
 */
const early = (line: string) => dropped('gudainv', {}, say('xiandainv', line));
/** Nobody is there yet who could promote her. */
const unsmelt = dropped('gudainv', { if: ['1', '2'] }, say('xiandainv', '先喷香水，把皇上熏来！'));
/** Her own face is done. */
const notHer = dropped('xiandainv', {}, say('xiandainv', '我早画好了，给她用！', 'happy'));

/**
 * Entries for one item run from the strictest condition to the loosest, because states pile up and
 * several can match. With 1, 2 and 3 set, the brush fails the two tests that need 4, then meets
 * the one for 3, so she is told to wash first. Bow and shoes need nothing and may come in either
 * order. The emperor stands at x 645 until the perfume brings him to 232. His vase drops test no
 * state: the first swaps in the hidden twin, the second loses.
 */
export default level15(185, {
  name: '美妆博主闯后宫',
  title: '用现代化妆，把宫女变皇后',
  hint: [
    ['1', '先打扮：把蝴蝶结拖给宫女。'],
    ['2', '高跟鞋，拖给宫女。'],
    ['3', '喷点香水，皇上鼻子可灵了。'],
    ['4', '皇上来了！用香皂把脸洗干净。'],
    ['5', '洗完脸，涂口红。'],
    ['6', '再用眼影刷画眼睛。'],
    ['7', '最后，把手机拖给皇上自拍。花瓶别乱动！'],
  ],
  answer: ['蝴蝶结、高跟鞋、香水', '香皂洗脸，再口红、眼影刷', '手机给皇上'],
  room: room('chamber', { furnished: false, wall: '#f7d9d0' }),
  script: component(Level_15_185),
  music: ['古风旋律', 'festive'],
  things: {
    ...plaques(Object.keys(ranks) as (keyof typeof ranks)[], { shown: '奴婢' }),
    gudainv: person(
      {
        look: 'woman',
        hair: 'bald',
        wear: 'tshirt',
        marks: [],
        slots: {
          大白脸: {
            on: 'head',
            pictures: {
              '奴婢、官女子、答应、贵人脸': flour,
              '妃子、贵妃脸': washed,
              皇贵妃皇后脸: glamour,
              素颜: bare,
            },
            under: 'mouth',
          },
          皇后: {
            on: 'hips',
            pictures: Object.fromEntries(styles.map(([rank, style]) => [rank, clothes(style.gown)])),
            under: 'head',
          },
          皇后帽子: {
            on: 'head',
            pictures: Object.fromEntries(
              styles.map(([rank, style]) => [
                `${rank}发型`,
                onHead(place(hairdo(style.hair, 'ink'), -160, -220), style.hat && place(hat(style.hat), -160, -220)),
              ]),
            ),
          },
        },
      },
      { x: -215, y: -150, size: 1.25 },
    ),
    xiandainv: person(
      {
        look: 'beauty',
        hair: 'ponytail',
        hairColour: 'pink',
        wear: 'tshirt',
        colour: '#ff5fa0',
        skin,
        bones: { 花瓶: { on: 'torso', x: 100, y: 215 } },
        slots: {
          待机胳膊: { on: 'torso', pictures: { 待机胳膊: armDown, 举花瓶: armUp }, x: 43, y: 94 },
          花瓶: { on: '花瓶', picture: icon('amphora'), width: 110, turn: -30 },
        },
      },
      { x: 20, y: -135, size: 1.18 },
    ),
    huangdi: person(
      {
        look: 'emperor',
        hat: null,
        beard: null,
        hair: 'bald',
        animations: { daiji: 'idle' },
        bones: { 胡子: { on: 'head' }, 冠: { on: 'head' } },
        slots: {
          胡子: { on: '胡子', picture: onFace(beards.three('#2b2233')) },
          冠: {
            on: '冠',
            picture: onHead(place(hairdo('slick', 'ink'), -160, -220), place(hat('emperor'), -160, -220)),
          },
        },
      },
      { x: 645, y: -268, size: 1.2, plays: 'daiji', also: ['daiji'] },
    ),
    梳妆台: prop(worktop({ colour: '#d76f98', top: '#ffd6e2' }), { y: -505 }),
    蝴蝶结: item(0),
    高跟鞋: item(1),
    香水: item(2),
    香皂: item(3),
    口红: item(4),
    眼影刷: item(5),
    手机: item(6),
    花瓶: prop(icon('amphora'), at(7)),
    传家花瓶: prop(icon('amphora'), { ...at(7), hidden: true }),
    失败场景: prop(cold, { hidden: true }),
    冷宫: prop(
      signboard({ width: 300, height: 110, colour: '#5a6b8c' }),
      { inside: '失败场景', y: 330 },
      node('字', {}, label('冷宫', { size: 56 })),
    ),
    冷宫女: person(
      { look: 'beauty', hair: 'ponytail', hairColour: 'pink', wear: 'tshirt', colour: '#ff5fa0', skin },
      { inside: '失败场景', x: 130, y: -150, size: 1.1, plays: '发抖' },
    ),
    冷宫妃: person(
      { look: 'maiden', hair: 'buns' },
      { inside: '失败场景', x: -130, y: -150, size: 1.1, plays: '发抖' },
    ),
  },
  start: [
    headOnly('gudainv'),
    bone('xiandainv', 'shoulderRight', false),
    bone('xiandainv', '花瓶', false),
    say('xiandainv', '家人们！今天直播画宫女！', 'happy'),
    say('gudainv', '奴婢这脸，刷了三斤面粉…', 'sad'),
  ],
  touches: {
    gudainv: onTap(say('gudainv', '一笑，就掉渣…')),
    xiandainv: onTap(say('xiandainv', '东西都拖给她！上链接！', 'happy')),
    huangdi: onTap(say('huangdi', '朕就看看，朕不说话。')),
  },
  items: {
    蝴蝶结: [
      dropped(
        'gudainv',
        { adds: ['1'] },
        hide('蝴蝶结'),
        promoted,
        say('gudainv', '头上有蝴蝶！快赶走！', 'scared'),
      ),
      notHer,
    ],
    高跟鞋: [
      dropped(
        'gudainv',
        { adds: ['2'] },
        hide('高跟鞋'),
        promoted,
        say('gudainv', '奴婢…站到二楼了！', 'surprised'),
      ),
      notHer,
    ],
    香水: [
      dropped(
        'gudainv',
        { if: ['1', '2'], adds: ['3'] },
        hide('香水'),
        sound('wind'),
        promoted,
        finish('皇帝出现'),
        play('huangdi', '偷偷走'),
        moveTo('huangdi', { x: 232, y: -140 }, 0.8),
        play('huangdi', 'daiji'),
        say('huangdi', '什么味儿？御膳房炖花了？', 'surprised'),
      ),
      early('先戴蝴蝶结、穿高跟鞋！'),
      notHer,
    ],
    香皂: [
      dropped(
        'gudainv',
        { if: ['3'], adds: ['4'] },
        hide('香皂'),
        sound('bubbles'),
        shake('gudainv', 0.4, 3),
        promoted,
        say('huangdi', '原来你有五官！封妃！', 'surprised'),
      ),
      unsmelt,
      early('别急着洗！先戴蝴蝶结、穿高跟鞋！'),
      notHer,
    ],
    口红: [
      dropped(
        'gudainv',
        { if: ['4'], adds: ['5'] },
        hide('口红'),
        promoted,
        say('huangdi', '嘴这么红…你吃人了？', 'scared'),
      ),
      dropped('gudainv', { if: ['3'] }, say('xiandainv', '先洗脸！面粉上涂不住。')),
      unsmelt,
      early('先戴蝴蝶结、穿高跟鞋！'),
      notHer,
    ],
    眼影刷: [
      dropped(
        'gudainv',
        { if: ['4', '5'], adds: ['6'] },
        hide('眼影刷'),
        promoted,
        say('huangdi', '她眨眼…朕心脏漏风！', 'happy'),
      ),
      dropped('gudainv', { if: ['4'] }, say('xiandainv', '先涂口红，再画眼睛！')),
      dropped('gudainv', { if: ['3'] }, say('xiandainv', '别急，先洗脸，再涂口红。')),
      unsmelt,
      early('先戴蝴蝶结、穿高跟鞋！'),
      notHer,
    ],
    手机: [
      dropped(
        'huangdi',
        { if: ['6'], adds: ['7'] },
        hide('手机'),
        sound('shutter'),
        say('huangdi', '美颜里的朕…真帅！封后！', 'happy'),
        promoted,
        win(),
      ),
      dropped('huangdi', {}, say('xiandainv', '等她画完，再合影！')),
      dropped('gudainv', { if: ['3'] }, say('xiandainv', '手机给皇上，他爱自拍！')),
      early('等皇上来了，给他自拍！'),
      dropped('xiandainv', {}, say('xiandainv', '我天天自拍，给皇上！')),
    ],
    花瓶: [
      dropped('huangdi', {}, hide('花瓶'), show('传家花瓶'), say('huangdi', '放下！花瓶会砸到朕的！', 'scared')),
      early('她靠本事，不当花瓶！'),
      dropped('xiandainv', {}, say('xiandainv', '我也不当花瓶！', 'angry')),
    ],
    传家花瓶: [
      dropped(
        'huangdi',
        {},
        finish('lastNode', '传家花瓶'),
        hide('传家花瓶'),
        wear('xiandainv', '待机胳膊', '举花瓶'),
        bone('xiandainv', '花瓶', true),
        say('xiandainv', '您要花瓶？接着！', 'happy'),
        sound('crash'),
        bone('xiandainv', '花瓶', false),
        play('huangdi', '头晕', 0.8),
        lose(),
      ),
      early('她靠本事，不当花瓶！'),
      dropped('xiandainv', {}, say('xiandainv', '我也不当花瓶！', 'angry')),
    ],
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7'] },
  won: [
    hide('xiandainv', '花瓶', '传家花瓶'),
    meanwhile(moveTo('huangdi', { x: 165, y: -140 }, 0.5)),
    moveTo('gudainv', { x: -150, y: -150 }, 0.5),
    say('gudainv', '皇上，臣妾先卸个妆。', 'happy'),
    sound('bubbles'),
    wait(0.5),
    wear('gudainv', '大白脸', '素颜'),
    play('huangdi', '惊讶'),
    sound('gasp'),
    wait(0.7),
    say('huangdi', '你…你哪位？！', 'scared'),
    say('gudainv', '皇上，您不卸？', 'sly'),
    sound('pop'),
    bone('huangdi', '胡子', false),
    sound('boing'),
    bone('huangdi', '冠', false),
    play('huangdi', '害羞'),
    wait(0.6),
    say('huangdi', '巧了，朕也是画的。', 'sly'),
    play('gudainv', '大笑'),
    wait(1),
  ],
  lost: [
    show('失败场景'),
    sound('wind'),
    say('冷宫妃', '说好的上热门呢？', 'sad'),
    say('冷宫女', '家人们…冷宫没信号…', 'sad'),
    wait(0.4),
  ],
  revived: [say('huangdi', '朕没事！刚才做梦呢。')],
  roads: {
    win: [
      drag('蝴蝶结', 'gudainv'),
      drag('高跟鞋', 'gudainv'),
      drag('香水', 'gudainv'),
      drag('香皂', 'gudainv'),
      drag('口红', 'gudainv'),
      drag('眼影刷', 'gudainv'),
      drag('手机', 'huangdi'),
    ],
    lose: [
      drag('蝴蝶结', 'gudainv'),
      drag('高跟鞋', 'gudainv'),
      drag('香水', 'gudainv'),
      drag('花瓶', 'huangdi'),
      drag('传家花瓶', 'huangdi'),
    ],
  },
});
