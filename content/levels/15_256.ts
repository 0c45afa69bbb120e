/*
 * Runs a barber's shop where five customers take the same chair in turn and the player drags
 * hairstyles from the wall onto them. One table of styles feeds the wall, the hair the customers
 * can wear and the drop rules. States record who has been served and what has been prepared:
 * collar down, hat off, eyes covered, hair cut. A drop that passes these conditions reports the
 * style to the script, which also seats the customers. The last one is different, since she is
 * judged when her blindfold comes off.
 */
import { CUSTOMERS, Level_15_256 } from '../../src/script/game/Game_15/Level_15_256';
import type { FigureRecord } from '../art/figure';
import { armchair } from '../art/furniture';
import { icon } from '../art/icons';
import { well } from '../art/panels';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, path } from '../art/shapes';
import { hairdo, hat, headOf, nothing, onFace, wig } from '../art/wardrobe';
import { component } from '../kit';
import {
  again, area, bone, bubble, byName, drag, dropped, finish, handOver, hide, letTouch, level15, lines, meanwhile, moveBy,
  moveHome, moveTo, onTap, onTouch, person, play, prop, reach, say, show, sound, swipe, tap, turnTo, WARNED, wear, type Thing,
  type Touch,
} from '../kit/level';

/** The hairstyles on the wall, by the names under which customers wear them. */
const styles = {
  金木头发: ['perm', 'black'],
  卡卡西头发: ['perm', 'chestnut'],
  狗卷头发: ['mohawk', 'green'],
  路飞头发: ['balding', 'grey'],
  五条悟头发: ['long', 'brown'],
} as const;
/**
 * Records typed by this must have an entry for all five styles, so a style added to the table is
 * asked for wherever the compiler can check it.
 */
type Hairstyle = keyof typeof styles;
/**
 * The order carries meaning. A style's index is its place on the wall and also the number of the
 * customer it is meant for, counted from 0, so 路飞头发 at index 3 belongs to the fourth. Reordering
 * the table changes who wants what.
 */
const names = Object.keys(styles) as Hairstyle[];
/** Three years of hair at once: larger than hair grows. */
const huge = (hair: Picture) => draw(320, 600, `<g transform="translate(160 232) scale(1.3) translate(-160 -158)">${place(hair, 0, 0)}</g>`);
/**
 * One set of drawings for both wall and heads, so a customer gets what the picture promised. The
 * enlarged one maps the point (160, 158) to (160, 232) and grows by 1.3 around it: a point 100
 * higher lands 130 higher, at y 102, still inside the sheet of 600.
 */
const hairstyles = Object.fromEntries(
  names.map((name) => [name, name === '金木头发' ? huge(hairdo('perm')) : hairdo(styles[name][0], styles[name][1])]),
) as Record<Hairstyle, Picture>;
/** On a head, or nobody would know a fringe of grey for what it is. */
const head = headOf({ look: 'man', hair: 'bald', mood: 'sly' });
/**
 * Subtracting half the height puts the middle of any hairstyle at y 260, however tall its sheet
 * is. The enlarged one is 600 high, so it starts at 260 - 300 = -40, and what reaches beyond the
 * 290 square lies outside the picture.
 */
const shown = (name: Hairstyle) => draw(290, 290, place(head, -15, 40), place(hairstyles[name], -15, 260 - hairstyles[name].height / 2));

/**
 * The first argument names both a bone on the head and the slot hanging from it, and that slot
 * holds all five styles, so even a wrong one can be worn. The figure itself is bald, or its own
 * hair would show underneath. Bones and slots are taken out of the record and merged, because
 * spreading the record alone would replace the hair. A slot of the same name passed in wins, which
 * is how 五条悟头发 becomes the last customer's hair at first. At x -1000 they wait far to the left of
 * the chair.
 */
const customer = (hair: string, { bones, slots, ...who }: FigureRecord<string>) =>
  person<string>(
    {
      hair: 'bald',
      animations: { daiji: 'sit', 说话: 'sit-talk', daiji_sh: 'sit-talk', shengqi: 'angry', shengqi_sh: 'talk-angry' },
      ...who,
      bones: { [hair]: { on: 'head' }, ...bones },
      slots: { [hair]: { on: hair, pictures: hairstyles }, ...slots },
    },
    { inside: '椅子', x: -1000, size: 1.02, plays: 'daiji', also: ['daiji_sh', 'shengqi', 'shengqi_sh'] },
  );

/**
 * A smaller y sits higher on the face. The last customer's band covers her eyes at -20 and is
 * pushed up to -86 when lifted. The lighter box is 12 shorter, which leaves a dark lower edge.
 */
const band = (y: number, light: string, dark: string) => onFace(box(-80, y, 160, 40, 16, dark), box(-80, y, 160, 28, 14, light));
/**
 * The second shape repeats the upper curve of the first, so it reads as a folded rim. Pulling the
 * collar down swaps the whole drawing for an empty one.
 */
const collar = draw(220, 130, path('M10 30Q110 -16 210 30L220 130Q110 96 0 130z', '#7a5bb0'), path('M10 30Q110 -16 210 30L207 52Q110 10 13 52z', '#9a7bd0'));

/** Reached as each of them leaves happy. */
const served = ['1', '2', '3', '4', '5'] as const;
/** Who sits there is known by those who have gone. The first wrong hairdo only makes the barber ask. */
const hung = (name: Hairstyle, i: number) => [
  dropped('椅子', { if: ['4', '剪掉头发'], adds: name === '五条悟头发' ? ['戴假发', name] : ['戴假发'], removes: name === '五条悟头发' ? [] : ['五条悟头发'] }, moveHome(name, 0.2), finish('faxing', name), say('lifashi', '快，揭开围巾！', 'sly')),
  dropped('椅子', { if: ['4'] }, moveHome(name, 0.2), say('lifashi', '还没剪呢！先蒙住她眼睛！', 'sly')),
  dropped('椅子', { if: ['3'], unless: ['4', '摘掉草帽'] }, moveHome(name, 0.2), say('lufei', '先摘我的草帽！')),
  dropped('椅子', { if: ['2'], unless: ['3', '拉下领子'] }, moveHome(name, 0.2), say('goujuan', '呜呜…领子挡着呢！')),
  dropped('椅子', { if: served.slice(0, i), unless: [served[i]!] }, moveHome(name, 0.2), handOver(finish('faxing', name))),
  dropped('椅子', { unless: [WARNED], adds: [WARNED] }, moveHome(name, 0.2), say('lifashi', '是这款吗？点客人再问问！', 'surprised')),
  dropped('椅子', {}, moveHome(name, 0.2), handOver(finish('faxing', name))),
];

/**
 * Five pictures of 142 stand edge to edge, centred from -284 to 284. Together they take 710 of the
 * 730 of the panel behind them.
 */
const pictures = Object.fromEntries(
  names.map((name, i) => [name, prop(shown(name), { x: -284 + i * 142, y: 415, width: 142 })]),
) as Record<Hairstyle, Thing>;
/**
 * The rules of a style run from the special to the general, and their order decides. The fifth
 * customer with her hair cut must come before the fifth customer as such, or the barber would go
 * on saying that nothing is cut. For index 2 the matching rule needs 1 and 2 but not 3, so it fits
 * the third customer, after the collar rule has stopped blocking. A wrong style first adds the
 * warning and reports nothing; the next one goes to the script, which is why the lose road drags
 * the same style twice.
 */
const rules = byName(names, hung);

/**
 * The last customer needs a chain: the cloth covers her eyes, the scissors work only after that,
 * and a wig is taken only once the hair is cut. Dropping another wig removes the state 五条悟头发, so
 * it tells whether the right one is on when the blindfold is lifted. Cloth and scissors are hidden
 * first and then sent home in no time, ready to be brought out again. Their rules for her come
 * before those for the chair, which answer for the customers before her. Reviving turns her
 * original hair back on.
 */
export default level15(256, {
  name: '就剪一厘米',
  title: '听清要求，给五位客人做发型',
  hint: '把墙上的发型拖给客人。领子挡着先拉，草帽先摘，最后一位先蒙眼再剪！',
  answer: ['前四位要什么，就给什么；', '最后一位看不见，才不心疼'],
  room: room('salon'),
  music: 'playful',
  data: { downTimeNum: 150 },
  script: component(Level_15_256),
  sounds: {
    ...lines('man', 'happy', '三年没头发，全补上！', '够用到退休了！', '相亲，要高十厘米！', '一米八！谁敢不信？'),
    ...lines('woman', 'happy', '照我家贵宾犬烫！', '汪！一模一样！', '就剪一厘米！', '一点没多！'),
    ...lines('grandpa', 'happy', '只剪中间，给你半价！', '省一半，真会过！'),
    ...lines('man', 'angry', '就这点？不够掉三天的！', '怎么看着更矮了！'),
    ...lines('woman', 'angry', '我家狗都不认识我了！', '这叫一厘米？！'),
    ...lines('grandpa', 'angry', '剪多了！我可不加钱！'),
  },
  tile: { goujuan: [0, 0] },
  things: {
    发型墙: prop(well({ width: 730, height: 210 }), { y: 415 }),
    座椅: prop(armchair({ width: 360, colour: '#d6504a' }), { x: -50, y: -215 }),
    lifashi: person(
      { look: 'man', hair: 'slick', hairColour: 'pink', wear: 'apron', animations: { animation: 'idle', zhengjing: 'shocked' } },
      { x: 255, y: -150, plays: 'animation', also: ['zhengjing'] },
    ),
    椅子: area({ x: -50, y: -120, width: 260, height: 420 }),
    jinmu: customer('金木头发', {
      look: 'clerk',
      bones: { 手: { on: 'torso' }, 眼罩: { on: 'head' } },
      slots: { 手: { on: '手', picture: icon('thumbs-up'), x: 80, y: 70, width: 90 }, 眼罩: { on: '眼罩', picture: band(-78, '#5a5278', '#3b3550') } },
    }),
    kakaxi: customer('卡卡西头发', { look: 'auntie', holds: { left: { picture: 'poodle', width: 130, y: 10 } } }),
    goujuan: customer('狗卷头发', {
      look: 'man',
      colour: '#8f6fd0',
      slots: { 衣服立领: { on: 'head', pictures: { 衣服立领: collar, 放下: nothing }, y: 14 } },
    }),
    下滑衣领: area({ inside: 'goujuan', y: 60, width: 200, height: 150 }),
    lufei: customer('路飞头发', {
      look: 'farmer',
      hat: null,
      bones: { 戴草帽: { on: 'head' }, 草帽背: { on: 'cape' }, 草帽带子: { on: 'torso' } },
      slots: {
        戴帽子身体: { on: 'torso', pictures: { 戴帽子身体: nothing } },
        草帽背: { on: '草帽背', picture: hat('straw'), y: -40, under: 'torso' },
        草帽带子: { on: '草帽带子', picture: nothing },
        戴草帽: { on: '戴草帽', picture: hat('straw') },
      },
    }),
    拖动草帽: area({ inside: 'lufei', y: 170, width: 240, height: 130 }),
    wutiaowu: customer('原来头发', {
      look: 'beauty',
      bones: { 眼罩: { on: 'head' } },
      slots: {
        原来头发: { on: '原来头发', pictures: hairstyles, shown: '五条悟头发' },
        秃头被剪: { on: 'head', pictures: { 秃头: nothing, ...hairstyles } },
        眼罩: { on: '眼罩', pictures: { 眼罩: band(-20, '#f8394b', '#ca0b4a'), 掀开眼罩: band(-86, '#f8394b', '#ca0b4a') } },
        身体: { on: 'torso', pictures: { 身体: nothing, 掀身体: icon('mirror') }, x: 70, y: 70, width: 100 },
      },
    }),
    摘下眼罩: area({ inside: 'wutiaowu', y: 90, width: 220, height: 130 }),
    飞走的头发: prop(draw(250, 250, place(wig('long', 'brown'), -35, 0)), { x: -50, y: 20, width: 210, hidden: true }),
    布条: prop(icon('scarf'), { x: -200, y: -540, width: 150 }),
    拖动剪刀: prop(icon('scissors'), { x: 40, y: -540, width: 120 }),
    ...pictures,
    // Where each of them has his head while he sits there, with room for the highest hair.
    问客处: area({ x: -50, y: -35, width: 200, height: 230 }),
    客人SayNode: bubble('问客处'),
  },
  start: [letTouch(false), finish('initRenwu'), handOver(finish('updateGame'))],
  touches: {
    // Whoever has not listened hears it again.
    ...(Object.fromEntries(CUSTOMERS.map(({ name, asks }) => [name, onTap(say(name, asks))])) as Record<'jinmu', Touch<'jinmu', never, never>>),
    下滑衣领: again(onTouch(hide('下滑衣领'), sound('slide'), wear('goujuan', '衣服立领', '放下'), reach('拉下领子'))),
    拖动草帽: again(
      onTouch(hide('拖动草帽'), sound('pop'), bone('lufei', '戴草帽', false), bone('lufei', '草帽背', true), reach('摘掉草帽'), say('lufei', '哎，凉快！')),
    ),
    摘下眼罩: again(onTouch(hide('摘下眼罩'), sound('whoosh'), handOver(finish('panduanGame')))),
    lifashi: onTap(say('lifashi', '墙上都是招牌，随便挑！', 'happy')),
    ...byName(names, () => onTap(say('lifashi', '看中了？拖到客人头上！', 'happy'))),
  },
  items: {
    ...rules,
    布条: [
      dropped('wutiaowu', { adds: ['遮住眼睛'] }, hide('布条'), moveHome('布条', 0), sound('slide'), bone('wutiaowu', '眼罩', true), say('wutiaowu', '干嘛蒙我？惊喜吗？', 'happy')),
      dropped('椅子', {}, say('lifashi', '他又不怕看！')),
    ],
    拖动剪刀: [
      dropped('wutiaowu', { if: ['遮住眼睛'], adds: ['剪掉头发'] }, hide('拖动剪刀'), moveHome('拖动剪刀', 0), sound('cut'), bone('wutiaowu', '原来头发', false), play('lifashi', 'zhengjing', 0.8), say('lifashi', '坏了…手滑，全没了！', 'scared')),
      dropped('wutiaowu', {}, say('wutiaowu', '我盯着你呢！就一厘米！', 'angry')),
      dropped('椅子', {}, say('lifashi', '先给他选个发型！')),
    ],
  },
  states: { other: ['1', '2', '3', '4', '5', '拉下领子', '摘掉草帽', '遮住眼睛', '剪掉头发', '戴假发', '五条悟头发', WARNED] },
  won: [
    say('lifashi', '慢走，别吹风啊！', 'scared'),
    sound('whoosh'),
    wear('wutiaowu', '秃头被剪', '秃头'),
    show('飞走的头发'),
    meanwhile(turnTo('飞走的头发', -300, 1), play('lifashi', '偷偷走'), moveBy('lifashi', { x: 330 }, 1.8)),
    moveTo('飞走的头发', { x: -520, y: 420 }, 1),
    say('wutiaowu', '头怎么凉飕飕的？', 'surprised'),
    play('wutiaowu', '惊讶', 1),
  ],
  lost: [say('lifashi', '要不…我给您接回去？', 'scared')],
  // Nothing that takes time: the script already lets the player go on.
  revived: [bone('wutiaowu', '原来头发', true)],
  roads: {
    win: [
      drag('金木头发', '椅子'),
      drag('卡卡西头发', '椅子'),
      tap('下滑衣领'),
      drag('狗卷头发', '椅子'),
      swipe('拖动草帽', 0, 150),
      drag('路飞头发', '椅子'),
      drag('布条', 'wutiaowu'),
      drag('拖动剪刀', 'wutiaowu'),
      drag('五条悟头发', '椅子'),
      tap('摘下眼罩'),
    ],
    lose: [drag('路飞头发', '椅子'), drag('路飞头发', '椅子')],
  },
});
