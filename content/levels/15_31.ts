/*
 * Has a father answer the door to his son at four ages and hand over what each asks for: coin,
 * passbook, car and house. A right gift is used up, earns thanks and calls the next visitor, while
 * a wrong one is refused by whoever got it and changes no state. The house goes to the last of
 * them and wins, and the won scene then brings the visitors from the future. The script is told by
 * finish() when to go on, and the lists 儿子敲门1 to 3 hold what is said at the visits in between.
 */
import { level_15_31 } from '../../src/script/game/Game_15/level_15_31';
import { door } from '../art/furniture';
import { icon } from '../art/icons';
import { darker } from '../art/palette';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, line } from '../art/shapes';
import { garment, hairdo } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  drag, dropped, finish, hide, level15, lift, meanwhile, moveTo, onTap, part, person, play, prop, reach, say, shake, show,
  sound, wait, wear, win,
} from '../kit/level';

/**
 * Shared by the opening and the three closed doors. They are all 280 by 470, so each door covers
 * the opening exactly.
 */
const AT = { x: 150, y: -95 };
/**
 * The light inside leaves 14 of frame at the left, right and top, but 14 + 456 reaches 470, so
 * there is no frame at the floor. In the things the opening comes before the sons and the doors
 * after them, which puts the sons between the two.
 */
const opening = draw(280, 470, box(0, 0, 280, 470, 10, '#6a5a78'), box(14, 14, 252, 456, 6, down('#ffe2b0', '#d9a878')));
const doorOfTomorrow = draw(
  280,
  470,
  box(0, 0, 280, 470, 40, '#5fd0e8'),
  box(14, 14, 252, 456, 30, down('#e9f7ff', '#a8c8ec')),
  line('M140 14V470', '#5fa8d8', 6),
  disc(140, 240, 40, '#5fd0e8'),
  disc(140, 240, 22, '#ffffff'),
);
/** It stands open and shows its edge. */
const leaf = (colour: string) =>
  draw(74, 480, box(0, 0, 74, 480, 6, darker(colour, 0.2)), box(10, 20, 54, 200, 4, colour), box(10, 250, 54, 210, 4, colour));
/**
 * The darker cover peeks out by 6 at the left and at the bottom. The pale plate runs from 14 to
 * 60, a little above the middle of the 96, and the label added in the things sits on it at y 9.
 */
const passbook = draw(130, 96, box(0, 0, 130, 96, 10, '#b8283c'), box(6, 0, 124, 90, 10, '#e2474f'), box(18, 14, 98, 46, 6, '#ffe2a8'));

/**
 * Each wish is used twice, when its son comes to the door and when he is tapped, so a player who
 * missed it can hear it again. The keys also settle who counts as a son for the drops.
 */
const wishes = {
  过去儿子: say('过去儿子', '爸！给五毛钱！', 'happy'),
  现在儿子1: say('现在儿子1', '爸！我要结婚，存折呢？', 'happy'),
  现在儿子2: say('现在儿子2', '爸！朋友都有车了！', 'sad'),
  现在儿子3: say('现在儿子3', '爸！房子住不下了！', 'sad'),
};
/**
 * Taken from the wishes, so the visitors from the future are not among them and no gift can be
 * dropped on them.
 */
type Son = keyof typeof wishes;
type Gift = '硬币' | '存折' | '车' | '房子';
/**
 * notFor() takes the right son out of this list and makes a refusal for each of the other three
 * and one for the father. The car has words of its own for 过去儿子; the coin has none for 现在儿子1, so
 * he falls back on the general line.
 */
const sons = Object.keys(wishes) as Son[];
/** What comes too early, and what whoever gets it thinks of it. */
const tooEarly: Partial<Record<Son, Partial<Record<Gift, string>>>> = {
  过去儿子: { 存折: '这本子能买辣条吗？', 车: '爸，我够不着油门！', 房子: '书包装不下！给五毛！' },
  现在儿子1: { 车: '车先欠着，存折呢？', 房子: '房子不急，先给存折！' },
  现在儿子2: { 房子: '房子又开不走！要车！' },
};
/** None of the others wants it, and dad least of all. */
const notFor = (gift: Gift, son: Son) => [
  ...sons.filter((each) => each !== son).map((each) => dropped(each, {}, say(each, tooEarly[each]?.[gift] ?? '爸，我要的不是这个！', 'sad'))),
  dropped('老爸', {}, say('老爸', '我不用，给儿子留着！', 'happy')),
];
/** The door is closed only for a moment. */
const next = [finish('下一位来访'), wait(1.2), sound('knock'), shake('门现在', 0.5, 1.5), wait(0.9)];
/**
 * Fits the two gifts in the middle, whose state has the same name as the thing. The coin and the
 * house are written out in the items: the coin adds 五毛, lifts 7_1 and clears away the past son and
 * his open door, and the house adds no state and goes on to win() instead of another knock.
 */
const gift = (name: '存折' | '车', son: Son, thanks: string) => [
  dropped(son, { adds: [name] }, hide(name), sound('coin'), say(son, thanks, 'happy'), next),
  ...notFor(name, son),
];

/**
 * The father wears rags from the start, with the torso and collar of a sweater as a part on top;
 * giving the house takes that part off and the rags show. His ageing hair is a slot that begins
 * unseen: grey before the second of the present sons speaks, white in the won scene. Both at the
 * start and in the won scene a state is reached, 7_1 and then 7, before 执行来访 is finished, so the
 * script finds the state in place when it is told to go on.
 */
export default level15(31, {
  name: '三十年敲门',
  title: '儿子来敲门，要啥给啥',
  hint: '听儿子要什么，就把下面的东西拖给他：五毛钱、存折、车，最后是房子！',
  answer: ['儿子越大，要的越贵。', '给完了房子，就没啦！'],
  room: room('livingRoom', { furnished: false, wall: '#f1e6d3' }),
  music: 'playful',
  data: { downTimeNum: 150 },
  script: component(level_15_31),
  things: {
    门洞: prop(opening, AT),
    过去儿子: person('pupil', { x: 150, y: -170 }),
    现在儿子1: person({ look: 'groom' }, { x: 150, y: -125, hidden: true }),
    现在儿子2: person({ look: 'man', wear: 'hoodie', glasses: 'sun' }, { x: 150, y: -125, hidden: true }),
    现在儿子3: person({ look: 'man', build: 'plump', wear: 'suit', beard: 'moustache' }, { x: 150, y: -125, hidden: true }),
    未来儿子1: person({ look: 'man', hair: 'neat', hairColour: 'grey', wear: 'hero', colour: '#8fc4f2' }, { x: 150, y: -115, hidden: true }),
    未来儿子2: person({ look: 'boy', wear: 'hero' }, { x: 215, y: -215, size: 0.66, hidden: true }),
    未来儿子3: person({ look: 'dog' }, { x: 85, y: -275, size: 0.5, hidden: true }),
    门过去: prop(door({ width: 280, height: 470, colour: '#a8713f' }), AT),
    门过去打开: prop(leaf('#a8713f'), { x: 322, y: -98, hidden: true }),
    门现在: prop(door({ width: 280, height: 470, colour: '#5f7fa8' }), { ...AT, hidden: true }),
    门未来: prop(doorOfTomorrow, { ...AT, hidden: true }),
    老爸: person(
      {
        look: 'dad',
        wear: 'rags',
        slots: {
          体面衣服: { on: 'hips', picture: garment({ look: 'dad', wear: 'sweater' }, /^(torso|collar)/), under: 'head' },
          老了: { on: 'head', pictures: { 花白: hairdo('short', '#7f7683'), 全白: hairdo('short', 'white') }, shown: false, over: 'hair' },
        },
      },
      { x: -200, y: -160 },
    ),
    硬币: prop(icon('coin'), { x: -240, y: -530, width: 100 }),
    存折: prop(passbook, { x: -80, y: -530, width: 115 }, node('字', { y: 9, color: 0x8a2030 }, label('存折', { size: 34 }))),
    车: prop(icon('automobile'), { x: 85, y: -530, width: 120 }),
    房子: prop(icon('house'), { x: 250, y: -530, width: 120 }),
  },
  start: [
    reach('7_1'),
    finish('执行来访'),
    sound('knock'),
    shake('门过去', 0.5, 1.5),
    wishes.过去儿子,
    say('老爸', '哟，儿子放学了！', 'happy'),
  ],
  lists: {
    儿子敲门1: [wishes.现在儿子1],
    儿子敲门2: [wear('老爸', '老了', '花白'), wishes.现在儿子2],
    儿子敲门3: [wishes.现在儿子3],
  },
  touches: {
    老爸: onTap(say('老爸', '儿子要啥，爸都有！', 'happy')),
    过去儿子: onTap(wishes.过去儿子),
    现在儿子1: onTap(wishes.现在儿子1),
    现在儿子2: onTap(wishes.现在儿子2),
    现在儿子3: onTap(wishes.现在儿子3),
  },
  items: {
    硬币: [
      dropped('过去儿子', { adds: ['五毛'] }, hide('硬币'), sound('coin'), say('过去儿子', '长大了，我养您！', 'happy'), lift('7_1'), hide('过去儿子', '门过去打开'), next),
      ...notFor('硬币', '过去儿子'),
    ],
    存折: gift('存折', '现在儿子1', '谢谢爸！婚礼您别来，远！'),
    车: gift('车', '现在儿子2', '谢谢爸！改天带您兜风！'),
    房子: [
      dropped('现在儿子3', {}, hide('房子'), sound('coin'), part('老爸', '体面衣服', false), say('现在儿子3', '谢谢爸！您…先租着住！', 'happy'), finish('下一位来访'), wait(0.9), win()),
      ...notFor('房子', '现在儿子3'),
    ],
  },
  states: { other: ['7', '7_1', '开门中', '五毛', '存折', '车'] },
  won: [
    show('门未来'),
    wear('老爸', '老了', '全白'),
    play('老爸', '难过'),
    say('老爸', '又过三十年…就剩我了。', 'sad'),
    reach('7'),
    show('未来儿子1', '未来儿子2', '未来儿子3'),
    finish('执行来访'),
    sound('knock'),
    shake('门未来', 0.5, 1.5),
    wait(1.6),
    say('未来儿子1', '爸！上飞船，享福去！', 'happy'),
    play('老爸', '欢呼', 1),
    say('老爸', '我就知道，没白养！', 'happy'),
    say('未来儿子1', '油钱…您先垫一下？', 'sly'),
    meanwhile(play('老爸', '晕倒', 1.6), moveTo('老爸', { x: -125, y: -260 }, 0.6)),
  ],
  lost: [say('老爸', '门一直关着…他走了。', 'sad'), play('老爸', '哭', 1)],
  roads: { win: [drag('硬币', '过去儿子'), drag('存折', '现在儿子1'), drag('车', '现在儿子2'), drag('房子', '现在儿子3')] },
});
