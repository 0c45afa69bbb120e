/*
 * Stages a cinema door where two guests in the same coat, hat and beard are questioned with things
 * from the counter, and one of them is really two children on top of each other. The table of
 * questions holds the clues along with the guilty side, and the level takes its states, items,
 * lists and roads from it. The regrets supply what is said after a wrong choice. Before play
 * begins, the start steps apply headOnly to both guests and to the eight in the seats.
 */
import { Level_15_297 } from '../../src/script/game/Game_15/Level_15_297';
import { counter } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { line } from '../art/shapes';
import { badge } from '../art/signs';
import { seatRow } from '../art/theatre';
import { coatBones, coatSlots } from '../art/cast/trenchCoat';
import { component, ref } from '../kit';
import {
  bubble, chooser, eight, finish, handOver, headOnly, hide, inRow, jumpBy, level15, moveTo, onTap, person, picks, play,
  popUp, prop, put, quake, regrets, rowOfEight, say, shake, sound, thing, wait,
} from '../kit/level';

/**
 * The names double as the keys of questions and as things on the counter. That is why the balloon
 * that flies up to the guests is a separate prop called 气球影.
 */
const tests = {
  作业: 'notebook',
  糖: 'lollipop',
  证件: 'identification-card',
  喇叭: 'loudspeaker',
  胡椒: 'salt',
  动画: 'television',
  气球: 'balloon',
  钱袋: 'money-bag',
} as const;

/**
 * The leading side is where the children are. For 作业 it is right, as that guest asks the one below
 * for the answer; for 糖 it is left, as that one wants two. The balloon entry ends by putting 气球影
 * back at 500, -800, outside the scene, so that it neither stays in view nor starts its next jump
 * from the wrong place. The regret lines keep the order of these entries.
 */
const questions = picks(
  {
    作业: ['right', say('检票员', '三七等于几？'), say('左客', '二十一。', 'calm'), say('右客', '下面的，你说！', 'scared')],
    糖: ['left', say('左客', '要！要两个！', 'happy'), say('右客', '我血糖高。', 'sad')],
    证件: ['right', say('左客', '照片有点胖。', 'calm'), say('右客', '蜡笔画的，像吧？', 'happy')],
    喇叭: ['left', say('检票员', '谁的妈妈来了？'), say('左客', '快！分头跑！', 'scared'), say('右客', '我妈在老家。', 'calm')],
    胡椒: ['right', sound('whoosh', 0.5), say('左客', '阿嚏！', 'angry'), shake('右客', 0.4, 4), say('右客', '我肚子说：阿嚏！', 'surprised')],
    动画: ['left', say('检票员', '改放动画片！'), play('左客', '欢呼', 0.5), say('左客', '耶！…哼，幼稚。', 'happy'), say('右客', '那我退票。', 'angry')],
    气球: ['right', jumpBy('气球影', { x: 0, y: 90, height: 60 }, 0.5), say('左客', '给我干嘛？', 'surprised'), say('右客', '我的！不，我的！', 'happy'), put('气球影', { x: 500, y: -800 })],
    钱袋: ['left', say('检票员', '月薪多少？'), say('左客', '两块，满分加一块！', 'happy'), say('右客', '还完房贷，没了。', 'sad')],
  },
  { x: -100, y: -120 },
);

/** Who was no child after all. */
const regret = regrets({
  speaker: '检票员',
  voice: 'man',
  mood: 'surprised',
  lines: [
    '算数靠下面的，才是小孩！',
    '要两个糖的，才是小孩！',
    '证件是蜡笔画的，才是小孩！',
    '怕妈妈来找的，才是小孩！',
    '肚子打喷嚏的，才是小孩！',
    '动画片就欢呼，那是小孩！',
    '两个人抢气球，那是小孩！',
    '一个月挣两块，那是小孩！',
  ],
});

/**
 * Both guests and the eight in the row are made from this, so a change to the disguise reaches
 * them together. If one of them had a feature of his own, the player could tell him without asking
 * anything.
 */
const guest = {
  look: 'man',
  head: 'round',
  hair: 'short',
  hat: 'bowler',
  hatColour: '#5a3f2a',
  glasses: 'sun',
  beard: 'handlebar',
  bones: coatBones,
  slots: coatSlots,
  animations: { daiji: 'idle', jin_idle: 'idle' },
} as const;
/**
 * Further left than the middle, because the ticket man stands at x 262. The chooser takes the same
 * numbers as the guests.
 */
const places = { left: -245, right: 0 };

/** The horror of the film hangs on strings that everybody can see. */
const horror = draw(190, 250, line('M48 0V110M142 0V110', '#3b2f4a', 3), place(icon('ghost'), 0, 60, { width: 190 }));

/**
 * One figure on each side both arrives and talks: his node starts 500 outside his place and
 * carries him in. The seats come after the eight in things, and the counter after the guests, so
 * they cover the lower part of those behind them. The uncle waits at x -560. When the round is won
 * he runs in and out again; when it is lost he stays at -90 and dances in front of the cartoon, so
 * revived hides the cartoon, puts him back at -560 and calms the ticket man.
 */
export default level15(297, {
  name: '大衣里有两个人',
  title: '找出大衣里的小孩，请去后排',
  hint: '点柜台上的东西考考他俩：谁是两个小孩叠起来的，就请他去后排坐好！',
  answer: ['想吃糖、怕妈妈、爱动画片的是小孩', '算不出数、肚子会打喷嚏的也是'],
  room: room('cinema', { furnished: false }),
  music: ['整体背景音乐_01', 'sneaky', 0.25],
  data: { downTimeNum: 330, talkInfos: regret.talks },
  sounds: regret.sounds,
  states: questions.states,
  script: component(Level_15_297, { LeftNode: ref('LeftNode'), RightNode: ref('RightNode'), JuJueArr: ref('JuJueArr') }),
  things: {
    恐怖片: prop(horror, { x: -190, y: 262, hidden: true }),
    动画片: prop(icon('unicorn'), { x: -190, y: 250, width: 190, hidden: true }),
    JuJueArr: thing({ y: -95 }),
    ...eight(guest, { inside: 'JuJueArr', anchorY: 0, size: 0.46, opacity: 0, plays: 'daiji' }, 90),
    座位: prop(seatRow('#d6404f'), { y: -110 }),
    左位: thing({ x: places.left, y: -440 }),
    右位: thing({ x: places.right, y: -440 }),
    LeftNode: thing({ inside: '左位', x: -500 }),
    RightNode: thing({ inside: '右位', x: 500 }),
    左客: person(guest, { inside: 'LeftNode', anchorY: 0, size: 0.88, plays: 'daiji', also: ['jin_idle'] }),
    右客: person(guest, { inside: 'RightNode', anchorY: 0, size: 0.88, plays: 'daiji', also: ['jin_idle'] }),
    气球影: prop(icon('balloon'), { x: 500, y: -800, width: 90 }),
    检票员: person({ look: 'waiter', hat: 'cap', hatColour: '#d6404f', colour: '#d6404f' }, { x: 262, y: -450, anchorY: 0, size: 0.95 }),
    柜台: prop(counter({ width: 760, height: 170, colour: '#8d65c5' }), { y: -545 }),
    ...inRow(tests, { y: -472 }),
    ...regret.things,
    大人: person('uncle', { x: -560, y: -440, anchorY: 0, size: 0.95 }),
    LeftSayNode: bubble('左客'),
    RightSayNode: bubble('右客'),
    AnNiu: chooser({ asks: '谁是小孩叠的？', mark: badge(icon('baby')), ...places, y: -210, markY: 235 }),
  },
  start: [
    headOnly('左客'),
    headOnly('右客'),
    rowOfEight.map((each) => headOnly(each)),
    say('检票员', '小孩都去后排！', 'angry'),
    handOver(finish('PlayGame')),
    wait(2.2),
    say('检票员', '柜台上的东西，考考他们！', 'happy'),
  ],
  items: questions.items,
  touches: {
    检票员: onTap(say('检票员', '柜台上的东西，考考他们！', 'happy')),
    左客: onTap(say('左客', '看什么看，大人一个！', 'angry')),
    右客: onTap(say('右客', '我也是！别掀大衣！', 'scared')),
  },
  lists: questions.lists,
  won: [
    say('检票员', '小孩都坐好！电影开场！', 'happy'),
    sound('thunder'),
    popUp('恐怖片'),
    quake(0.4, 2),
    play('大人', '跑'),
    moveTo('大人', { x: -90, y: -440 }, 0.5),
    say('大人', '妈呀！太吓人了！', 'scared'),
    moveTo('大人', { x: 620, y: -440 }, 0.6),
    say('第4个', '就这？线都穿帮了。', 'calm'),
    play('检票员', '发抖', 0.6),
    say('检票员', '你们…陪我看完行吗？', 'scared'),
  ],
  lost: [
    sound('bell'),
    popUp('动画片'),
    say('检票员', '恐怖片怎么变动画片了？', 'surprised'),
    play('大人', '跑'),
    moveTo('大人', { x: -90, y: -440 }, 0.6),
    say('大人', '小孩混进来换的！', 'angry'),
    regret.told,
    play('大人', '跳舞'),
    say('大人', '…还挺好看，再放一遍！', 'happy'),
    wait(0.3),
  ],
  revived: [hide('动画片'), put('大人', { x: -560, y: -440 }), handOver(play('检票员', '待机'))],
  roads: questions.roads,
});
