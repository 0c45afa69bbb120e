/*
 * Sets up a round in which two grannies react to eight things on a washing line, and the player
 * decides which of them is the wolf. The table of reactions gives the level its states, items,
 * lists and roads, while the table of regrets gives it talks, sounds and things, so both have to
 * be wired in at several places. The pair on stage and the row of eight caught ones come from one
 * description, which keeps them alike until a test or the fence tells them apart. Losing changes
 * the scene, and the revival steps put it back for another try.
 */
import { Level_15_293 } from '../../src/script/game/Game_15/Level_15_293';
import { clothTable } from '../art/furniture';
import { icon } from '../art/icons';
import { fence } from '../art/landscape';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { both } from '../art/figure/face';
import { box, disc, line } from '../art/shapes';
import { headOf, nothing } from '../art/wardrobe';
import { component, ref } from '../kit';
import {
  bubble, chooser, eight, finish, handOver, hide, inRow, level15, meanwhile, moveTo, onTap, person, picks, play, popUp,
  prop, put, regrets, rowOfEight, say, show, sound, thing, wait, wear,
} from '../kit/level';

/** What hangs on the washing line. */
const tests = {
  手电: 'flashlight',
  毛线: 'yarn',
  母鸡: 'chicken',
  飞盘: 'flying-disc',
  蛋糕: 'birthday-cake',
  月亮: 'full-moon',
  假牙: 'tooth',
  音响: 'radio',
} as const;

/**
 * The word that opens an entry is the side where the wolf sits, and the steps after it act out the
 * clue. With 手电 it is left, so zuo is the one whose eyes light up; with 毛线 it is right, so you is
 * the one who wants the ball. Swapping the lines of the two speakers therefore means swapping the
 * side too. The keys have to be those of tests, and the regret lines follow the same order.
 */
const questions = picks(
  {
    手电: ['left', sound('click'), wear('zuo', '蓝眼睛', '蓝眼睛'), say('you', '晃眼睛！', 'angry'), say('zuo', '我戴的美瞳！', 'sly')],
    毛线: ['right', say('zuo', '给你织毛裤。', 'happy'), play('you', '欢呼', 0.6), say('you', '球！快扔球！', 'happy')],
    母鸡: ['left', say('you', '留着下蛋。', 'happy'), play('zuo', '喜欢', 0.6), say('zuo', '吸溜…真香！', 'happy')],
    飞盘: ['right', sound('whoosh'), say('zuo', '盘子飞了？', 'surprised'), play('you', '欢呼', 0.6), say('you', '接住了！汪！', 'surprised')],
    蛋糕: ['left', say('小红帽', '外婆几岁？'), say('you', '八十三。', 'calm'), say('zuo', '三岁…八十三！', 'scared')],
    月亮: ['right', say('zuo', '早点睡。', 'calm'), say('you', '嗷呜…嗓子痒。', 'scared')],
    假牙: ['left', popUp('牙'), say('you', '我的牙，借你。', 'happy'), say('zuo', '我四十二颗真牙！', 'happy')],
    音响: ['right', sound('bell'), play('zuo', '跳舞', 0.6), say('zuo', '动次打次！', 'happy'), say('you', '四条腿才好跳。', 'sad')],
  },
  { x: 60, y: 0 },
);

/** They shine in the light of a torch. */
const shining = draw(
  150,
  60,
  both((side) => [disc(75 + side * 36, 30, 25, '#5fd0ff88'), disc(75 + side * 36, 30, 15, '#c9f4ff'), disc(75 + side * 36, 30, 6, '#1f6fb8')]),
);

/**
 * The eye slot starts with an empty picture and shows the glow once the torch test asks for 蓝眼睛 by
 * name. Since caught spreads this object and then gives its own slots, the ones behind the fence
 * have a wolf's head in place of the eye slot.
 */
const granny = {
  look: 'granny',
  glasses: 'round',
  hat: 'towel',
  slots: {
    蓝眼睛: {
      on: 'eyes',
      pictures: { 待机黑眼睛: nothing, 蓝眼睛: shining },
    },
  },
  animations: { daiji: 'idle' },
} as const;
/** Found out, she does whatever she does as a wolf; a real one cries behind the fence. */
const caught = {
  ...granny,
  slots: { 狼头: { on: 'head', picture: headOf({ look: 'granny', head: 'wolf', hat: 'towel', glasses: 'round' }), except: ['daiji'] } },
  animations: { daiji: 'cry', langtou: 'sad' },
} as const;

/** What gave the wolf away. */
const regret = regrets({
  speaker: '小红帽',
  voice: 'girl',
  mood: 'scared',
  lines: [
    '眼睛发蓝光的，才是狼！',
    '外婆织毛裤，狼才追球！',
    '看见母鸡流口水的，才是狼！',
    '接飞盘还汪汪叫的，才是狼！',
    '外婆八十三，三岁的是狼！',
    '对着月亮嗷呜的，才是狼！',
    '四十二颗真牙？那是狼！',
    '四条腿跳舞的，才是狼！',
  ],
});

/**
 * These feed the two seats, the tooth that pops up on the right and the chooser, so a granny and
 * her button stay in line when a number changes here.
 */
const places = { left: -75, right: 200 };
/**
 * The curve runs from y 10 at both ends to a control point at 40, so its lowest point is y 25,
 * halfway between. The pegs work out their height from these numbers; change them together.
 */
const rope = draw(750, 70, line('M-10 10Q375 40 760 10', '#b5764a', 6));
/** Over what hangs there, at its top. */
const pegs = draw(
  750,
  70,
  Object.keys(tests).map((_, i) => {
    // Eight pegs at steps of 90 run from 60 to 690, which leaves 60 free at either end of the 750
    // wide drawing.
    const x = 60 + i * 90;
    // This is the height of the rope at x. Its control point lies midway, so x grows evenly along
    // the curve and the sag is 60 * t * (1 - t) with t = (x + 10) / 770. The first peg, at x 60,
    // gets about 15; the fourth, at x 330, gets about 24.8. It fits because rope and pegs have the
    // same size and the same y.
    const y = 10 + (60 * (x + 10) * (760 - x)) / 770 ** 2;
    return [box(x - 7, y - 12, 14, 46, 5, '#d9974f'), box(x - 7, y - 12, 6, 46, 3, '#f0bd7c'), line(`M${x - 8} ${y + 4}H${x + 8}`, '#8f9bb5', 5)];
  }),
);

/**
 * Each side holds two grannies: one who walks, starting 500 outside her seat, and one who sits in
 * a node that begins at opacity 0. Tests, touches and bubbles speak to the sitting ones, zuo and
 * you. The eight are inside JuJueArr, so moving that one node takes the whole row away at the end.
 * What lost alters has to be undone in revived: the table comes back, the wolf returns to x 560
 * and is hidden, and the blue eyes go. HuiFu_7 hides the tooth that the seventh test popped up.
 */
export default level15(293, {
  name: '狼外婆团伙',
  title: '两个外婆，总有一个是狼',
  hint: '点晾衣绳上的东西试一试：哪个外婆露出狼的样子，就把她关进篱笆！关错一个，真外婆就得哭。',
  answer: ['爱追球、流口水、对月亮叫的是狼', '牙口太好、三岁的外婆也是狼'],
  room: room('forest', { seed: 3 }),
  music: ['整体背景音乐', 'playful', 0.5],
  data: { downTimeNum: 240, talkInfos: regret.talks },
  sounds: regret.sounds,
  states: questions.states,
  script: component(Level_15_293, {
    LeftNode: ref('LeftNode'),
    RightNode: ref('RightNode'),
    LeftSitNode: ref('LeftSitNode'),
    RightSitNode: ref('RightSitNode'),
    JuJueArr: ref('JuJueArr'),
  }),
  tile: { LeftNode: [0, 0], RightNode: [0, 0] },
  things: {
    绳子: prop(rope, { y: 408 }),
    ...inRow(tests, { y: 380 }),
    夹子: prop(pegs, { y: 408 }),
    左位: thing({ x: places.left, y: -330 }),
    右位: thing({ x: places.right, y: -330 }),
    LeftNode: thing({ inside: '左位', x: -500 }),
    RightNode: thing({ inside: '右位', x: 500 }),
    左站: person(granny, { inside: 'LeftNode', anchorY: 0, size: 0.95, plays: '走' }),
    右站: person(granny, { inside: 'RightNode', anchorY: 0, size: 0.95, plays: '走' }),
    LeftSitNode: thing({ inside: '左位', opacity: 0 }),
    RightSitNode: thing({ inside: '右位', opacity: 0 }),
    zuo: person(granny, { inside: 'LeftSitNode', y: -30, anchorY: 0, size: 0.95, plays: 'daiji' }),
    you: person(granny, { inside: 'RightSitNode', y: -30, anchorY: 0, size: 0.95, plays: 'daiji' }),
    饭桌: prop(clothTable({ width: 530, height: 150, colour: '#e0473a' }), { x: 62, y: -305 }),
    牙: prop(icon('tooth'), { x: places.right, y: -220, width: 70, hidden: true }),
    小红帽: person({ look: 'girl', hat: 'beanie', hatColour: '#e0352f', wear: 'hoodie', colour: '#e0352f', holds: 'basket' }, { x: -262, y: -400, anchorY: 0, size: 1.05 }),
    JuJueArr: thing({ y: -585 }),
    ...eight(caught, { inside: 'JuJueArr', anchorY: 0, size: 0.5, opacity: 0, plays: 'daiji', also: ['langtou'] }, 86),
    篱笆: prop(fence({ width: 750, height: 96 }), { y: -578 }),
    狼: person({ look: 'granny', head: 'wolf', hat: 'towel' }, { x: 560, y: -400, anchorY: 0, size: 1, hidden: true }),
    ...regret.things,
    LeftSayNode: bubble('zuo'),
    RightSayNode: bubble('you'),
    AnNiu: chooser({ asks: '哪个是狼？关进篱笆！', mark: icon('wolf', { size: 110 }), ...places, y: -40, markY: 185 }),
  },
  start: [say('小红帽', '两个外婆？！', 'surprised'), handOver(finish('PlayGame')), wait(1), say('小红帽', '拿绳子上的东西试试！', 'happy')],
  items: questions.items,
  touches: {
    小红帽: onTap(say('小红帽', '绳子上的东西，拿来试试！', 'happy')),
    zuo: onTap(say('zuo', '乖，我是真外婆！', 'happy')),
    you: onTap(say('you', '别听她的，我才是！', 'angry')),
  },
  lists: { HuiFu_7: [hide('牙')], ...questions.lists },
  won: [
    say('小红帽', '八只狼，全关起来了！', 'happy'),
    play('第4个', 'langtou'),
    say('第4个', '我们就想当回外婆…', 'sad'),
    play('小红帽', '思考', 0.6),
    say('小红帽', '那明天家长会，谁去？', 'sly'),
    sound('gasp'),
    meanwhile(rowOfEight.map((each) => play(each, '惊讶'))),
    wait(0.7),
    say('第5个', '家长会？快跑啊！', 'scared'),
    sound('steps'),
    moveTo('JuJueArr', { x: 800, y: -585 }, 0.8),
    play('小红帽', '大笑', 0.8),
  ],
  lost: [
    hide('饭桌'),
    say('小红帽', '哭的那个，是真外婆？！', 'scared'),
    regret.told,
    show('狼'),
    moveTo('狼', { x: 60, y: -400 }, 0.7),
    say('狼', '乖孙女，作业写完没？', 'sly'),
    play('小红帽', '哭'),
    say('小红帽', '比狼还可怕！', 'scared'),
  ],
  revived: [put('狼', { x: 560, y: -400 }), hide('狼'), show('饭桌'), play('小红帽', '待机'), handOver(wear('zuo', '蓝眼睛', '待机黑眼睛'))],
  roads: questions.roads,
});
