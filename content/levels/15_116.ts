/*
 * Plays a weigh-in from tables: what stands in the room, what a tap or drop does, and how the
 * endings run. Deeds gather as states: 1 for taking the chicken leg, 2 for feeding the baby, 3 for
 * putting him in dad's arms, 4 for the belt. Tapping the cloth on the scales then settles the
 * level by the states held.
 */
import { Level_15_116 } from '../../src/script/game/Game_15/Level_15_116';
import { armchair } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { embrace, whole } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, drag, dropped, finish, hide, level15, lose, moveHome, moveTo, onTake, onTap, person, play, popUp, prop, reach, regrets, say, shake, show, sound,
  tap, tapped, wait, WARNED, win, write,
} from '../kit/level';

/**
 * The post comes first, so the dial and the base drawn after it hide its two ends. The discs of
 * radius 80 and 66 leave a rim of 14.
 */
const scales = draw(
  330,
  560,
  line('M276 520V120', '#8f9bb5', 20),
  disc(250, 100, 80, '#5a6a9a'),
  disc(250, 100, 66, '#f7fbff'),
  box(0, 506, 310, 46, 18, '#5a6a9a'),
  box(12, 498, 286, 22, 11, '#c3ccdd'),
);
const cloth = draw(210, 170, path('M20 20Q105 -18 190 20L204 156Q180 138 156 160Q130 140 104 162Q78 140 52 160Q30 140 6 156z', '#ff8a9a'), [60, 110, 160].map((x) => disc(x, 70, 11, '#ffd9de')));
const belt = draw(170, 70, line('M16 44Q85 70 154 40', '#8a5440', 20), box(62, 34, 46, 36, 8, '#ffc83d'), box(72, 44, 26, 16, 4, '#8a5440'));

const dad = { look: 'dad', wear: 'pyjamas' } as const;
/**
 * The arms are made for the same look and build as the figure, so they fit it. The child's slot
 * stands between the two arm layers, behind and over, which makes him look held.
 */
const withChild = (build: 'plump' | 'slim') => {
  const { lacks, behind, over } = embrace({ ...dad, build });
  return { ...dad, build, lacks, slots: { 胳膊: behind, 孩子: { on: 'torso', picture: whole({ look: 'baby' }), y: 15, width: 300 }, 手: over } } as const;
};
/**
 * Shared by dad's four figures and the belly's area, so a swap looks like a change on the spot.
 * The chicken leg and 怀里 have their own coordinates and must be moved along by hand.
 */
const at = { x: -30, y: -130 };

/**
 * The first two lines go by what is still undone. State 3 needs 2, so feeding has no line of its
 * own; with 1 and 3 done, a loss can only come from the belt, which the last line covers.
 */
const regret = regrets({
  speaker: '妈妈',
  voice: 'woman',
  mood: 'happy',
  lines: [
    { state: ['3'], info: '就他一个！没宝宝可赖！' },
    { state: ['1'], info: '兜里还揣着鸡腿，能不胖？' },
    { info: '这肚子，可赖不了宝宝！' },
  ],
});

/**
 * Rules for one item run from the narrowest condition to the open one, which for the baby sends
 * him home unfed. The cloth tests the full set before WARNED, so 1 to 4 win even after a warning,
 * while a second tap with something missing loses. The revived road adds just 1 and 3, so 2 and 4
 * from the losing road have to outlast the loss.
 */
export default level15(116, {
  name: '过年胖了三十斤',
  title: '妈妈要看体重，帮爸爸混过去',
  hint: [
    ['1', '爸爸兜里露出个鸡腿！点一下，拿走。'],
    ['2', '宝宝饿了，谁也不让抱。先给他奶瓶！'],
    ['3', '把宝宝拖给爸爸抱着，多重都能赖给宝宝！'],
    ['4', '肚子太显眼了，用皮带勒住！'],
    ['掀布', '都准备好了，点秤上的布！'],
  ],
  room: room('bedroom'),
  music: 'sneaky',
  script: component(Level_15_116),
  data: { talkInfos: regret.talks },
  sounds: regret.sounds,
  things: {
    妈妈: person('mum', { x: -275, y: -130, size: 0.9 }),
    秤: prop(scales, { x: 25, y: -100, voice: 'woman' }),
    读数: prop(draw(2, 2), { x: 110, y: 80 }, node('字', { color: 0xe0352f }, label('95', { size: 56 }))),
    布: prop(cloth, { x: 110, y: 90 }),
    椅子: prop(armchair({ width: 210 }), { x: 265, y: -225 }),
    爸爸: person({ ...dad, build: 'plump' }, at),
    胖抱孩: person(withChild('plump'), { ...at, hidden: true }),
    胳膊瘦抬: person({ ...dad, build: 'slim' }, { ...at, hidden: true, plays: '欢呼' }),
    睡衣瘦抱孩: person(withChild('slim'), { ...at, hidden: true }),
    肚子: area({ ...at, width: 190, height: 380, stays: true }),
    怀里: area({ x: -30, y: -140, width: 60, height: 40, voice: 'baby' }),
    鸡腿: prop(icon('poultry-leg'), { x: 45, y: -210, width: 80, angle: 20 }),
    宝宝: person('baby', { x: 265, y: -165, plays: '哭' }),
    奶瓶: prop(icon('baby-bottle'), { x: -200, y: -500, width: 110 }),
    皮带: prop(belt, { x: 0, y: -500 }),
    蛋糕: prop(icon('shortcake'), { x: 200, y: -500, width: 110 }),
    ...regret.things,
    西兰花: prop(icon('broccoli'), { x: 70, y: -140, width: 110, hidden: true }),
  },
  start: [say('妈妈', '过完年了，掀开布看看多重！', 'sly'), say('爸爸', '等…等一下！', 'scared')],
  touches: {
    鸡腿: onTake(sound('pop'), hide('鸡腿'), reach('1'), say('妈妈', '咦，哪来的鸡腿味？')),
    妈妈: onTap(say('妈妈', '超过七十公斤，没有夜宵！')),
    肚子: onTap(say('爸爸', '我不胖，是骨架大！', 'sly')),
    宝宝: onTap(say('宝宝', '啊呜！')),
  },
  items: {
    宝宝: [
      dropped('肚子', { if: ['2', '4'], adds: ['3'] }, hide('宝宝', '胳膊瘦抬'), show('睡衣瘦抱孩'), say('睡衣瘦抱孩', '宝宝，帮爸爸背个锅。', 'sly')),
      dropped('肚子', { if: ['2'], adds: ['3'] }, hide('宝宝', '爸爸'), show('胖抱孩'), say('胖抱孩', '宝宝，帮爸爸背个锅。', 'sly')),
      dropped('肚子', {}, moveHome('宝宝'), say('宝宝', '哇！要喝奶！', 'sad')),
    ],
    奶瓶: dropped('宝宝', { adds: ['2'] }, hide('奶瓶'), sound('bubbles'), play('宝宝', '开心'), say('宝宝', '抱抱！', 'happy')),
    皮带: dropped('肚子', { adds: ['4'] }, hide('皮带', '爸爸', '胖抱孩'), sound('boing'), finish('bianshou'), moveTo('鸡腿', { x: 72, y: -310 }, 0.2)),
    蛋糕: [
      dropped('肚子', {}, moveHome('蛋糕'), say('妈妈', '还吃？！', 'angry')),
      dropped('妈妈', {}, moveHome('蛋糕'), say('妈妈', '想收买我？先上秤！', 'sly')),
    ],
    布: [
      tapped({ if: ['1', '2', '3', '4'], adds: ['掀布'] }, win()),
      tapped({ if: [WARNED] }, lose()),
      tapped({ adds: [WARNED] }, shake('布', 0.4), say('妈妈', '心虚了？我可真掀了！', 'sly')),
    ],
  },
  states: { other: ['1', '2', '3', '4', '掀布', WARNED] },
  won: [
    sound('whoosh'),
    hide('布'),
    play('妈妈', '惊讶'),
    say('妈妈', '九十五公斤？！', 'surprised'),
    say('睡衣瘦抱孩', '我这么瘦，肯定是宝宝重。', 'sly'),
    play('妈妈', '思考', 1),
    say('妈妈', '有道理。宝宝，明天起减肥！'),
    popUp('西兰花'),
    sound('gong'),
    say('怀里', '我才半岁！', 'angry'),
    wait(0.5),
  ],
  lost: [
    sound('whoosh'),
    hide('布'),
    write('读数', '??'),
    shake('秤', 0.5, 3),
    say('秤', '请一个一个上秤！', 'scared'),
    play('妈妈', '大笑', 0.8),
    regret.told,
  ],
  revived: [show('布'), write('读数', '95'), play('妈妈', '待机'), say('妈妈', '秤吓坏了，重来！', 'happy')],
  roads: {
    win: [tap('鸡腿'), drag('奶瓶', '宝宝'), drag('宝宝', '肚子'), drag('皮带', '肚子'), tap('布')],
    lose: [drag('奶瓶', '宝宝'), drag('皮带', '肚子'), tap('布', 2)],
    revived: [tap('鸡腿'), drag('宝宝', '肚子'), tap('布')],
  },
});
