/*
 * Runs a dressing game of eight either-or choices and then presents the result at a class reunion.
 * The two offer lists are read in step, and each choice leaves a two-digit state: the turn, then 1
 * for left or 2 for right. One right answer per turn makes up the win list and its opposite stands
 * under the other states, so a single slip loses. The choices are made on the seated figure 她,
 * while the standing figure 打扮好的她 is kept hidden for the ending. Both are built from the same
 * garment pictures, which keeps what was picked and what is shown alike.
 */
import { Skeleton } from '#engine';
import { Level_15_111 } from '../../src/script/game/Game_15/Level_15_111';
import { coatOf, legsOf, shoesOf, skirtOf, topOf, underwear, undressed, worn } from '../art/cast/dressing';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { mirror, signboard } from '../art/props';
import { room } from '../art/rooms';
import { disc, line, oval, path } from '../art/shapes';
import { garment, hairdo, hat, nothing, onFace, onHead, updo, wig } from '../art/wardrobe';
import { component, label, node, ref } from '../kit';
import {
  dressUp, headOnly, hide, level15, onTap, person, play, popUp, prop, put, regrets, say, show, sound, tap, wait,
} from '../kit/level';

/**
 * The pattern is anchored at the start, so it takes parts whose names begin with torso, collar or
 * skirt and passes over the rest, sleeves for example.
 */
const nightdress = garment({ look: 'woman', wear: 'sundress', colour: '#d9b8f0' }, /^(torso|collar|skirt)/);
/**
 * Like the nightdress, worn only by the seated figure, in the slot that the two skirts take over
 * later.
 */
const pyjamas = legsOf({ wear: 'pyjamas' });
/**
 * Shares a slot with the butterfly top on both figures, so one replaces the other instead of being
 * worn over it.
 */
const polo = topOf({ wear: 'sweater', colour: '#8a7a6a' });
const butterfly = topOf({ wear: 'qipao', colour: '#f28ab2' });
/**
 * Cardigan and blazer share a slot apart from the tops, which lets one of them be worn together
 * with a top.
 */
const cardigan = topOf({ wear: 'cardigan', colour: '#9fb38a' });
const blazer = topOf({ wear: 'suit', colour: '#3b3559' });
const whiteSkirt = skirtOf({ wear: 'sundress', colour: '#f4f7ff' });
/**
 * This is the picture on offer, while the figures wear the fishtail below. Both need the same
 * colour, or she would end up in a different dress from the one picked.
 */
const gown = coatOf({ wear: 'gown', colour: '#2f8a9a' });
const fishtail = skirtOf({ wear: 'gown', colour: '#2f8a9a' });
/**
 * Shoes appear on the standing figure alone; the seated one has no slot for them, so turn two
 * leaves her drawing as it was.
 */
const redShoes = shoesOf({ shoes: 'heels' });
const flats = shoesOf({ shoes: 'shoes' });

/**
 * A stud with its drop 26 below. In the 120 wide offer the pair stands at 28 and 92, so the drops,
 * 17 in radius, reach from 11 to 109 and leave equal margins.
 */
const earring = (x: number, y: number) => [disc(x, y, 10, '#ffc83d'), disc(x, y + 26, 17, '#e0352f'), disc(x - 5, y + 20, 5, '#ffb3a6')];
const earrings = onHead(earring(-80, -32), earring(80, -32));
const cap = hat('nurse');
/**
 * One arc per eye, centred 31 to either side and 38 wide. The control point at -38 pulls the
 * middle only half way up from -17, so the arc peaks at -27.5.
 */
const shadow = (colour: string) => onFace([-31, 31].map((x) => line(`M${x - 19} -17Q${x} -38 ${x + 19} -17`, colour, 14)));
const strong = shadow('#8b62bf');
const faint = shadow('#f7c9d6');
const lips = (colour: string) => onFace(oval(0, 44, 15, 6, colour));
/**
 * Holds the whole hairdo. That is why the seated figure's separate front slot is filled with
 * nothing.
 */
const waves = hairdo('perm', 'chestnut');
/**
 * The handle is written as raw markup because it has to be an open stroke with no fill. Each pair
 * has two numbers, so the assertions on x and y hold.
 */
const designer = draw(130, 120, path('M14 46H116L124 114H6z', '#c98a2f'), '<path d="M40 46Q40 8 65 8Q90 8 90 46" fill="none" stroke="#8a5a34" stroke-width="9"/>', [[38, 74], [65, 92], [92, 74]].map(([x, y]) => disc(x!, y!, 9, '#ffe27a')));
/**
 * Spread into the bag slots of both figures, so either bag hangs at the same offset sitting or
 * standing.
 */
const held = { x: 96, y: -10, width: 110 };

/**
 * Position in the list is what pairs the offers: the third of the first list, 高领, is shown against
 * the third of the second, 蝴蝶上衣, as states 31 and 32. Inserting or moving an entry in one list
 * shifts every later pair, and the win states, the regret lines, both roads and optionNum have to
 * change with it.
 */
const turns = dressUp(
  {
    bone: '眼影1',
    offers: {
      护士帽: cap,
      红: icon('high-heeled-shoe'),
      高领: polo,
      毛衫: cardigan,
      白裙: whiteSkirt,
      眼影1: strong,
      普通包: icon('shopping-bags'),
      头发高颅顶: wig('perm', 'chestnut'),
    },
  },
  {
    bone: '耳饰',
    offers: {
      耳饰: draw(120, 80, earring(28, 16), earring(92, 16)),
      低: icon('flat-shoe'),
      蝴蝶上衣: butterfly,
      西装: blazer,
      鱼: gown,
      眼影2: faint,
      名牌包: designer,
      护士头: wig('bun', 'ink'),
    },
  },
  { x: -130, y: -160 },
);

/** What gives her away first. */
const regret = regrets({
  speaker: '班长',
  voice: 'man',
  mood: 'happy',
  lines: [
    { haveSates: ['11'], info: '护士帽？来，先量血压！' },
    { haveSates: ['82'], info: '盘着头？护士才这么盘！' },
    { haveSates: ['51'], info: '这白裙子，是护士服吧？' },
    { haveSates: ['22'], info: '平底鞋？夜班站出来的？' },
    { haveSates: ['41'], info: '这毛衫，护士站都穿它！' },
    { haveSates: ['31'], info: '高领毛衣？刚查完房吧！' },
    { haveSates: ['62'], info: '妆这么淡？刚下夜班吧！' },
    { haveSates: ['71'], info: '购物袋？下班顺路买菜吧？' },
  ],
});

/**
 * The winning road reads straight off the win states: 12 is right, 21 is left, 32 is right, and so
 * on through 81. Both endings clear away the dressing figure, its background and the options
 * before showing the hall. The classmates and the banner are inside 同学会 and appear with it, but
 * 打扮好的她 is not, so she needs her own show and is then put at -210, -210 to leave room for them. 横幅
 * and 门诊 occupy one place in the hall; hiding the first before the second pops up changes the
 * sign.
 */
export default level15(111, {
  name: '护士去同学会',
  title: '别让人看出她是护士',
  hint: '越不像护士越好：耳环、红高跟、花上衣、西装、鱼尾裙、浓妆、名牌包、大波浪。护士帽可别戴！',
  answer: ['护士总想着干活方便。', '越不方便，越像明星！'],
  room: room('bedroom', { seed: 2, wall: '#d3ecee', accent: '#f2a0b8' }),
  music: 'playful',
  script: component(Level_15_111, { ...turns.fields, sitSpine: ref('她', Skeleton), standSpine: ref('打扮好的她', Skeleton), optionNum: 8 }),
  sounds: { ...turns.sounds, ...regret.sounds },
  data: { talkInfos: regret.talks },
  touches: {
    ...turns.touches,
    她: onTap(say('她', '我像不像大明星？', 'happy')),
    闺蜜: onTap(say('闺蜜', '低调？不存在的！', 'sly')),
  },
  things: {
    镜子: prop(mirror({ width: 230, height: 330 }), { x: -130, y: 130 }),
    她: person(
      {
        ...undressed,
        bones: { 浓: { on: 'head' }, 坐护士帽: { on: 'head' }, 坐普通包: { on: 'torso' }, '坐波浪头发（前）': { on: 'head' }, 坐耳环: { on: 'head' }, 坐西装: { on: 'hips' }, 坐高领: { on: 'hips' } },
        slots: {
          内衣: underwear,
          坐睡裙: worn('hips', { 坐睡裙: nightdress, 坐睡裤: pyjamas, 坐普通裙: whiteSkirt, 坐鱼尾裙: fishtail }),
          坐高领: worn('坐高领', { 坐高领: polo, 坐蝴蝶上衣: butterfly }),
          坐西装: worn('坐西装', { 坐西装: blazer, 坐毛衫: cardigan }),
          坐嘴待机妆: { on: 'head', pictures: { 坐嘴待机妆: nothing, 坐嘴浓妆: lips('#d7263d'), 坐嘴淡妆: lips('#ff9fae') } },
          浓: { on: '浓', pictures: { 浓: strong, 淡: faint } },
          坐护士头: { on: 'head', pictures: { 坐朵拉头: hairdo('bob', 'ink'), 坐护士头: updo('bun', 'ink'), '坐波浪头发（后）': waves } },
          '坐波浪头发（前）': { on: '坐波浪头发（前）', picture: nothing },
          坐耳环: { on: '坐耳环', picture: earrings },
          坐护士帽: { on: '坐护士帽', picture: cap },
          坐普通包: { on: '坐普通包', pictures: { 坐名牌包: designer, 坐普通包: 'shopping-bags' }, ...held },
        },
      },
      { x: -130, y: -160, size: 1.1 },
    ),
    闺蜜: person({ look: 'beauty' }, { x: 220, y: -190 }),
    ...turns.things,
    ...regret.things,
    同学会: prop(room('weddingHall'), { hidden: true }),
    横幅: prop(signboard({ width: 420, height: 100 }), { inside: '同学会', y: 330 }, node('字', { y: 4, color: 0xfff0c0 }, label('同学会', { size: 54 }))),
    门诊: prop(signboard({ width: 420, height: 100, colour: '#2f8a5a' }), { inside: '同学会', y: 330, hidden: true }, node('字', { y: 4, color: 0xffffff }, label('免费门诊', { size: 54 }))),
    班长: person({ look: 'boss' }, { inside: '同学会', x: 20, y: -200, size: 0.95 }),
    老同学: person({ look: 'uncle', nth: 1 }, { inside: '同学会', x: 165, y: -180, size: 0.9 }),
    同桌: person({ look: 'woman', nth: 2 }, { inside: '同学会', x: 300, y: -200, size: 0.95 }),
    打扮好的她: person(
      {
        ...undressed,
        bones: { 站护士帽: { on: 'head' }, 站耳饰: { on: 'head' }, 站高领: { on: 'hips' } },
        slots: {
          内衣: underwear,
          站红鞋: worn('hips', { 站红鞋: redShoes, 站黑鞋: flats }),
          站普通裙: worn('hips', { 站普通裙: whiteSkirt, 站鱼: fishtail }),
          站高领: worn('站高领', { 站高领: polo, 站蝴蝶上衣: butterfly }),
          站毛衫: worn('hips', { 站毛衫: cardigan, 站西装: blazer }),
          站护士头: { on: 'head', pictures: { 站护士头: updo('bun', 'ink'), 站波浪头发: waves } },
          站耳饰: { on: '站耳饰', picture: earrings },
          站护士帽: { on: '站护士帽', picture: cap },
          站名牌包: { on: 'torso', pictures: { 站名牌包: designer, 站普通包: 'shopping-bags' }, ...held },
        },
      },
      { x: -130, y: -160, size: 1.05, hidden: true },
    ),
  },
  start: [headOnly('她'), headOnly('打扮好的她'), say('她', '同学会，谁也别提上班！', 'happy'), say('闺蜜', '那就怎么张扬怎么来！', 'sly')],
  states: { win: ['12', '21', '32', '42', '52', '61', '72', '81'], other: ['11', '22', '31', '41', '51', '62', '71', '82'] },
  won: [
    hide('她', 'bg1', '选项'),
    show('同学会', '打扮好的她'),
    put('打扮好的她', { x: -210, y: -210 }),
    say('班长', '大明星！干哪行的？', 'happy'),
    play('班长', '晕倒'),
    sound('thud'),
    wait(0.4),
    say('打扮好的她', '让开！我是护士！', 'angry'),
    hide('横幅'),
    popUp('门诊'),
    sound('gong'),
    play('班长', '待机'),
    say('老同学', '护士，帮我看看腰！', 'happy'),
    play('打扮好的她', '惊讶'),
    wait(1.2),
  ],
  lost: [
    hide('她', 'bg1', '选项'),
    show('同学会', '打扮好的她'),
    put('打扮好的她', { x: -210, y: -210 }),
    regret.told,
    play('打扮好的她', '难过'),
    say('打扮好的她', '被认出来了…', 'sad'),
    wait(0.4),
  ],
  roads: {
    win: (['right', 'left', 'right', 'right', 'right', 'left', 'right', 'left'] as const).map((side) => tap(side)),
    // One mistake, the nurse's cap, is enough.
    lose: (['left', 'left', 'right', 'right', 'right', 'left', 'right', 'left'] as const).map((side) => tap(side)),
  },
});
