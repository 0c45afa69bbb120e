/*
 * Sets up a dressing game in which a robot has to pass for four family members in turn, by its
 * hair, clothes, body and what it holds. The drawings go into one rig whose parts have numbered
 * pictures, and arrow buttons send a part's name and a step to the level script. The turns form a
 * chain: asks() opens one, the Tween lists answer right or wrong, and both outcomes lead to the
 * next customer, until the fourth ends in judge(). States '0' to '4' make up the win, while '-0'
 * to '-3' select the regrets told after a loss.
 */
import { Skeleton } from '#engine';
import { Level_15_164 } from '../../src/script/game/Game_15/Level_15_164';
import { rig } from '../art/figure/rig';
import { icon } from '../art/icons';
import { button as plate, pageArrow } from '../art/panels';
import { draw, place, type Picture } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { hairdo, locks } from '../art/wardrobe';
import { button, component, label, node, ref, sprite } from '../kit';
import {
  area, bone, finish, hide, jumpBy, judge, letTouch, level15, meanwhile, moveBy, moveHome, onTap, pause, person, play,
  prop, regrets, say, shake, show, sound, tally, tap, tapped, thing, wait, words, write, type Acts,
} from '../kit/level';

// The robot, in pieces of 240 × 260

const steel = '#b9c6da';
/**
 * The outline goes down twice, first in a darker tone and then in steel 6 units higher, which
 * leaves a dark rim along the lower edge. The marks come last, or the metal would cover them.
 */
const torso = (shape: string, ...marks: Parameters<typeof draw>[2][]) =>
  draw(240, 260, path(shape, '#8594b3'), `<g transform="translate(0 -6)">${path(shape, steel)}</g>`, marks);
const knob = disc(120, 214, 9, '#ffd54a');
const hoops = line('M38 150Q120 172 202 150M52 200Q120 222 188 200', '#6c7a99', 13);
const staves = line('M90 120L92 240M150 120L148 240', '#9fadc6', 6);
const navel = [oval(86, 150, 26, 14, '#d8e1ee'), line('M112 190L128 206M128 190L112 206', '#6c7a99', 6), line('M62 226Q120 252 178 226', '#8594b3', 7)];
/**
 * The numbers are the choices the arrows step through: 1 has the narrow waist, 2 is square, 3 is
 * the barrel, 4 has the belly. The wishes and the winning road count on this order. In 3 the
 * staves come before the hoops, so that the bands run across the wood.
 */
const bodies = {
  身体1: torso('M82 14H158L146 120L158 246H82L94 120z', knob),
  身体2: torso('M60 14H180V246H60z', knob),
  身体3: torso('M70 14H170Q240 130 170 246H70Q0 130 70 14z', staves, hoops),
  身体4: torso('M70 14H170L176 90Q244 200 176 246H64Q-4 200 64 90z', navel),
};
/** Cut short: the figure that was chosen shows below. */
const short = (...parts: Parameters<typeof draw>[2][]) => draw(240, 260, '<g transform="translate(0 6) scale(1 0.56)">', ...parts, '</g>');
/**
 * Drawn at full height and then squashed by short(), where y becomes 6 + 0.56 · y: the suit's hem
 * at 196 lands at about 116 of 260. The round spots of 衣服3 come out flat that way, 26 wide and
 * about 15 high.
 */
const clothes = {
  衣服1: short(path('M62 20H178L182 196H58z', '#3b4470'), path('M98 20H142L120 120z', '#ffffff'), path('M112 40H128L134 104L120 122L106 104z', '#d7263d')),
  衣服2: short(path('M62 20H178L182 196H58z', '#3f8fd9'), path('M62 20H92L86 196H58zM148 20H178L182 196H154z', '#ffffff'), line('M120 24V192', '#ffffff', 7)),
  衣服3: short(path('M72 20H168L206 214Q120 236 34 214z', '#e0408a'), [[90, 80], [150, 100], [100, 150], [160, 170], [70, 190]].map(([x, y]) => [disc(x!, y!, 13, '#ffd54a'), disc(x!, y!, 5, '#ffffff')])),
  衣服4: short(path('M66 20H96V64H144V20H174L182 196H58z', '#8a9a4f'), box(72, 120, 40, 44, 6, '#6f7d3c'), box(128, 120, 40, 44, 6, '#6f7d3c')),
};
const cup = draw(90, 130, box(18, 0, 54, 26, 8, '#3b3559'), box(10, 22, 70, 104, 14, '#d7263d'), box(20, 50, 50, 44, 8, '#fff3dc'), line('M34 66H56M34 78H56', '#d7263d', 5));
/**
 * One arm is fixed and the other ends at x, y, with the curve pulled out to x + 24 so that it
 * bends at the elbow. The hand is a disc on the same point, so moving x, y moves both together.
 */
const arms = (x: number, y: number) => [
  line(`M74 36Q26 84 50 142M166 36Q${x + 24} 80 ${x} ${y}`, '#8594b3', 17),
  [disc(50, 146, 14, '#5f6c8c'), disc(x, y, 14, '#5f6c8c')],
];
/**
 * The arms are drawn after the thing, so the hand at 160, 166 closes over it. With its top at 114
 * and a height of 106 the thing has its middle at 167, where the hand grips.
 */
const hand = (picture: Picture) => draw(240, 260, place(picture, 132, 114, { height: 106 }), arms(160, 166));
/**
 * 饰品1 is a pair of empty hands. It is the choice for 小宝, whose schoolbag is a thing of its own and
 * not one of these.
 */
const things = { 饰品1: draw(240, 260, arms(206, 148)), 饰品2: hand(icon('fishing-pole')), 饰品3: hand(icon('folding-hand-fan')), 饰品4: hand(cup) };
const head = draw(240, 200, line('M120 44V20', '#8594b3', 9), disc(120, 16, 12, '#f8394b'), box(44, 44, 152, 140, 40, '#8594b3'), box(44, 40, 152, 136, 40, steel), box(62, 66, 116, 82, 26, '#2f3558'), disc(94, 104, 13, '#7ff0e0'), disc(146, 104, 13, '#7ff0e0'), line('M102 128Q120 140 138 128', '#7ff0e0', 6));
const legs = draw(240, 120, [78, 134].map((x) => [box(x, 0, 28, 90, 8, '#8594b3'), oval(x + 14, 98, 28, 17, '#5f6c8c')]), [16, 196].map((x) => disc(x + 14, 12, 1, steel)));
const card = draw(90, 60, box(0, 0, 90, 60, 8, '#ffffff'), box(8, 12, 26, 34, 4, '#ffb98a'), line('M44 20H78M44 36H70', '#3f8fd9', 6));

/**
 * A picture is named by its part and a number, as in 头发3, and the arrows use the same part names.
 * 遮挡衣服 is a piece with nothing drawn in it. 学生证 is switched off in start and comes on once the
 * stain is rubbed away.
 */
const robot = rig({
  pieces: {
    腿: { picture: legs, y: 60 },
    身体: { pictures: bodies, y: 210 },
    衣服: { pictures: clothes, y: 214 },
    遮挡衣服: { picture: draw(10, 10), y: 214 },
    学生证: { picture: card, width: 62, x: 36, y: 250 },
    饰品: { pictures: things, y: 200 },
    头: { picture: head, y: 400 },
    头发: { pictures: { 头发1: hairdo('bowl'), 头发2: hairdo('perm', 'grey'), 头发3: hairdo('balding'), 头发4: locks('ponytail', 'brown') }, width: 300, y: 330 },
  },
  animations: { 走: 'hop' },
});

/**
 * The button's text carries the request, as in 头发_1 or 身体_-1, so the part must be spelled like its
 * piece in the rig. Choices carry over between customers and wrap round, as the winning road
 * shows: two steps forward from 头发1 give the bald 头发3, one step back from 身体1 gives the belly of
 * 身体4.
 */
const arrow = (part: string, way: 1 | -1, y: number) =>
  thing({ x: way > 0 ? 318 : -52, y, width: 92, height: 92 }, sprite(pageArrow({ flip: way < 0 })), button('addisrightFun', { text: `${part}_${way}` }));
const caption = (text: string, y: number) => words(text, { x: -52, y, size: 34, color: 0x4b2f3f });

/**
 * This is the order of the turns. Tween1 to Tween4 and the regrets '-0' to '-3' count along it, so
 * a change here has to be made there too.
 */
const customers = ['爸爸', '妈妈', '爷爷', '小宝'] as const;
type Customer = (typeof customers)[number];
/**
 * The first text is spoken, the second written on the sign. As a Record over Customer it stops
 * compiling when a name joins customers without a wish.
 */
const wishes: Readonly<Record<Customer, readonly [says: string, list: string]>> = {
  爸爸: ['替我去开会！', '替爸爸开会：秃头、啤酒肚、西装、保温杯'],
  妈妈: ['替我领舞！', '替妈妈跳舞：马尾、细腰、花裙、扇子'],
  爷爷: ['替我钓鱼去！', '替爷爷钓鱼：卷毛、圆桶身、马甲、鱼竿'],
  小宝: ['替我去上学！', '替小宝上学：蘑菇头、方身子、校服、书包。校服要干净，书包别带游戏机！'],
};
/**
 * Touch, switched off by sent() and refused(), comes back as the last step, when the sign and the
 * speech are done. 确认 starts hidden and first appears here.
 */
const asks = (who: Customer) => [show(who), meanwhile(play(who, '欢呼')), write('要求', wishes[who][1]), say(who, wishes[who][0], 'happy'), show('确认'), letTouch(true)];
const results = tally(customers, { y: 510, colour: '#4f6fb0' });
type Seen = Customer | `星${Customer}` | 'ren' | '要求' | '确认';
/** The next one comes, whatever became of the last. */
const then = (who: Customer, next: Customer) => [hide(who), asks(next)];
/**
 * Touch goes off first, or a second press could land in the middle of the farewell. The robot
 * walks from x 130 to 650 and is back in place before then() brings the next customer, who has to
 * find it there.
 */
const sent = (who: Customer, next: Customer, ...acts: readonly Acts<Seen, never, never>[]) => [
  letTouch(false),
  sound('right'),
  results.right(who),
  acts,
  sound('steps'),
  moveBy('ren', { x: 520 }, 0.5),
  moveHome('ren', 0.5),
  then(who, next),
];
/**
 * Touch is still off at the end. The caller has to go on with then(), whose asks() turns it on
 * again, or with judge() after the fourth customer.
 */
const refused = (who: Customer, text: string) => [letTouch(false), sound('wrong'), results.wrong(who), play(who, '摇头'), shake('要求', 0.4, 4), say(who, text, 'angry')];

/** What the teacher must not see on the last one. */
const unpack = [finish('c11'), sound('pop'), jumpBy('c1', { x: -190, y: -80, height: 60 }, 0.4), wait(0.3), hide('c1')];
/**
 * c1 and s1 may be tapped in either order. The first leaves a marker, 没带 or 干净; the second finds
 * it, removes it and adds '4', which the win needs. Taking out the console alone, or rubbing off
 * the stain alone, is therefore not enough.
 */
const clean = [finish('s11'), finish('xueshengzheng1'), sound('rub'), hide('s1'), bone('ren', '学生证', true)];

/**
 * The index becomes the state, so the first line belongs to '-0' and the last to '-3', in the
 * order of customers. What comes back is used in four places below: talks, sounds, things and
 * told.
 */
const regret = regrets({
  speaker: '小宝',
  voice: 'boy',
  lines: ['开会要秃头、大肚、西装！', '跳舞要马尾、细腰、花裙！', '钓鱼要卷毛、圆桶、马甲！', '上学要蘑菇头、干净校服！'].map((info, i) => ({
    haveSates: [`-${i}`],
    info,
  })),
});

/**
 * A mistake does not break the chain, which is why the losing road simply presses 确认 four times.
 * The fourth turn has no then(): right or wrong it goes to judge(), and the robot stays where it
 * is for the closing scene.
 */
export default level15(164, {
  name: '替身机器人',
  title: '照着牌子，四个替身全装对',
  hint: '看上面的牌子，点箭头换头发、衣服、身材和手里的东西。四个替身，个个都要像！',
  answerShows: { 确认: 'ren' },
  answer: ['头发、身材、衣服、手里的，', '四样都像，才算替身！'],
  room: room('warehouse', { wall: '#dfe6f2', floor: '#b8bfd4' }),
  music: 'playful',
  data: { downTimeNum: 150, talkInfos: regret.talks },
  script: component(Level_15_164, { ren: ref('ren') }),
  sounds: regret.sounds,
  things: {
    牌子: prop(signboard({ width: 720, height: 150, colour: '#4f6fb0' }), { y: 385 }),
    ...results.things,
    要求: thing({ y: 390, width: 640, height: 110, color: 0xffffff }, label('', { size: 46, overflow: 'shrink' })),
    ren: thing({ x: 130, y: -430, width: 240, height: 540, anchorY: 0 }, component(Skeleton, { data: robot, animation: '待机', loop: true })),
    书包整体: prop(icon('backpack'), { inside: 'ren', x: 88, y: 120, width: 130 }),
    c1: prop(icon('video-game'), { inside: 'ren', x: 90, y: 112, width: 80 }),
    s1: prop(draw(70, 60, path('M10 30Q4 8 30 10Q52 -4 60 22Q74 44 48 48Q30 66 18 50Q0 46 10 30z', '#2a2f5a')), { inside: 'ren', x: -34, y: 262, hidden: true }),
    机器人: area({ inside: 'ren', y: 330, width: 200, height: 300, voice: 'robot' }),
    爸爸: person({ look: 'dad', hair: 'balding' }, { x: -235, y: -250, hidden: true }),
    妈妈: person('mum', { x: -235, y: -250, hidden: true }),
    爷爷: person({ look: 'grandpa', hair: 'curly' }, { x: -235, y: -250, hidden: true }),
    小宝: person('pupil', { x: -235, y: -290, hidden: true }),
    头发前: arrow('头发', -1, 50),
    头发后: arrow('头发', 1, 50),
    头发字: caption('头发', 112),
    衣服前: arrow('衣服', -1, -100),
    衣服后: arrow('衣服', 1, -100),
    衣服字: caption('衣服', -38),
    身体前: arrow('身体', -1, -250),
    身体后: arrow('身体', 1, -250),
    身体字: caption('身材', -188),
    饰品前: arrow('饰品', -1, -400),
    饰品后: arrow('饰品', 1, -400),
    饰品字: caption('手上', -338),
    确认: thing({ x: 130, y: -540, width: 300, height: 110, hidden: true }, sprite(plate({ width: 300, height: 110 })), node('字', { y: 7, color: 0xffffff }, label('出发', { size: 50 })), button('enter')),
    ...regret.things,
  },
  start: [bone('ren', '学生证', false), asks('爸爸')],
  touches: {
    爸爸: onTap(say('爸爸', '我那会，开了三年了。', 'sad')),
    妈妈: onTap(say('妈妈', '我一跳，舞队就散！', 'sad')),
    爷爷: onTap(say('爷爷', '鱼都认识我了，不上钩！', 'sad')),
    小宝: onTap(say('小宝', '我作业还没写呢…', 'scared')),
  },
  items: {
    c1: [tapped({ if: ['干净'], adds: ['4'], removes: ['干净'] }, unpack), tapped({ adds: ['没带'] }, unpack)],
    s1: [tapped({ if: ['没带'], adds: ['4'], removes: ['没带'] }, clean), tapped({ adds: ['干净'] }, clean)],
  },
  lists: {
    Tween1Right: sent('爸爸', '妈妈', say('爸爸', '比我还像我！', 'happy')),
    Tween2Right: sent('妈妈', '爷爷', say('妈妈', '这腰，给我留着！', 'happy')),
    Tween3Right: sent('爷爷', '小宝', say('爷爷', '它不嫌鱼少！', 'happy')),
    Tween4Right: [letTouch(false), sound('right'), results.right('小宝'), judge()],
    Tween1Error: [refused('爸爸', '跟牌子对不上！我被开除了！'), then('爸爸', '妈妈')],
    Tween2Error: [refused('妈妈', '牌子上是这样？笑死人了！'), then('妈妈', '爷爷')],
    Tween3Error: [refused('爷爷', '不照牌子来，鱼都不认！'), then('爷爷', '小宝')],
    Tween4Error: [refused('小宝', '老师一眼就看穿了！'), judge()],
  },
  states: { win: ['0', '1', '2', '3', '4'], other: ['-0', '-1', '-2', '-3', '没带', '干净'] },
  won: [
    hide('头发前', '头发后', '头发字', '衣服前', '衣服后', '衣服字', '身体前', '身体后', '身体字', '饰品前', '饰品后', '饰品字'),
    say('小宝', '太像了！快去上学！', 'happy'),
    hide('确认', '书包整体'),
    moveBy('ren', { x: 520 }, 0.6),
    play('小宝', '跳舞'),
    wait(0.8),
    sound('steps'),
    moveHome('ren', 0.6),
    play('小宝', '惊讶'),
    say('小宝', '你怎么回来了？', 'surprised'),
    say('机器人', '我派我的替身去了。', 'happy'),
    wait(1.2),
  ],
  lost: [play('小宝', '待机'), regret.told, say('机器人', '没装对的，算谁的？', 'sad'), say('小宝', '算爸爸的！', 'sly')],
  roads: {
    win: [
      tap('头发后', 2), tap('身体前'), tap('饰品前'), tap('确认'), pause(1.2),
      tap('头发后'), tap('身体后'), tap('衣服后', 2), tap('饰品前'), tap('确认'), pause(1.2),
      tap('头发前', 2), tap('身体后', 2), tap('衣服后'), tap('饰品前'), tap('确认'), pause(1.2),
      tap('头发前'), tap('身体前'), tap('衣服前', 2), tap('饰品前'), tap('c1'), tap('s1'), tap('确认'),
    ],
    lose: [1, 2, 3, 4].map(() => tap('确认')),
  },
});
