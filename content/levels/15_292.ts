/*
 * Builds level 292, in which an emperor states ten demands and the player sends away the consort
 * who fails each one. For a demand n, KaiQi_n passes straight on to DaTi_n, HuiDiao_n plays the
 * two answers and ends by opening the chooser, and HuiFu_n, where there is one, clears up
 * afterwards. The demand texts, the failing sides, the regret lines and these lists are all
 * matched by number. One text table feeds both the spoken sound and the written repeat, so they
 * cannot drift apart.
 */
import { Level_15_292 } from '../../src/script/game/Game_15/Level_15_292';
import { consort } from '../art/cast/consorts';
import { icon } from '../art/icons';
import { painting } from '../art/furniture';
import { button } from '../art/panels';
import { room } from '../art/rooms';
import { sign } from '../art/signs';
import { component, label, node, ref, sprite } from '../kit';
import {
  bone, chooser, fadeTo, finish, hide, jumpBy, level15, meanwhile, moveTo, person, play, popUp, prop, put,
  regrets, say, shake, show, sound, step, tap, tapped, thing, wait, wear, type Act, type Thing,
} from '../kit/level';

/**
 * The demands, counted from one as in the names of the lists and sounds. Tables are counted from
 * zero, hence the n - 1 wherever one is read.
 */
const numbers = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
/**
 * Limits a demand number to 1 to 10, so a call such as ask(11) does not compile and the table
 * lookups stay in range.
 */
type Nth = (typeof numbers)[number];
/** Who does not please him, demand by demand. */
const out = ['右', '左', '右', '左', '右', '左', '右', '左', '右', '左'] as const;
/**
 * Turns the side as written in the table into the ending of the chooser's event: 左 gives
 * AnNiu_left.
 */
const sideOf = { 左: 'left', 右: 'right' } as const;

/**
 * One text for each demand, in order. The first becomes the sound 15_292_1 and the third 15_292_3,
 * so inserting a line shifts the later ones against their answers, sides and regrets.
 */
const said = [
  '朕的妃子相貌一定出众~',
  '朕的妃子不能太矮，不然皇子长不高~',
  '而且这身上不能有疤痕~',
  '她还必须要长在朕的审美上~',
  '身为淑女，一定要笑不露齿~',
  '朕的妃子一定要多才多艺，才能与朕琴瑟和鸣~',
  '她还要能够处事不惊~',
  '身段要好，不能太胖了~',
  '并且身体柔韧性也要好~',
  '最重要的一点是不准喜欢，除朕以外的男子~',
];

/**
 * The x of the two consorts and of the chooser's marks above them. 劈叉 follows the left value too,
 * but 摔倒 has its own x of 155 and must be moved by hand.
 */
const places = { left: -195, right: 195 };
/**
 * For the two consorts in front. With anchorY 0 their feet are at the holder's y of -430, whatever
 * their size.
 */
const lady = { anchorY: 0, size: 0.88 } as const;
/**
 * Says a demand again, text and voice together. repeat(3) takes said[2], the one about scars, and
 * the sound 15_292_3.
 */
const repeat = (nth: Nth) => step({ type: 'finish', value: { str: said[nth - 1]!, audio: { resUrl: `15_292_${nth}`, value: 1 } } });
/**
 * Opens the chooser with the failing side as the answer. ask(1) reads out[0], which is 右, and so
 * finishes with AnNiu_right. It has to be the last act of its list, or the player could choose
 * before hearing both consorts.
 */
const ask = (nth: Nth) => finish(`AnNiu_${sideOf[out[nth - 1]!]}`);

/**
 * Each line is tied to the state of its demand, so the eunuch explains the one that was answered
 * wrongly. There is no general line here, as a loss comes down to one of the ten.
 */
const regret = regrets({
  speaker: '太监',
  voice: 'man',
  mood: 'scared',
  lines: [
    '心灵美的，就是长得丑！', '踩高跷的，才是真矮！', '西瓜刀疤，也是疤呀！', '没黑眼圈，皇上不爱！', '笑得满口牙，不淑女！',
    '拆琵琶的，没有才艺！', '怕猫的，哪叫不惊？', '吸着气的，才是真胖！', '倒立摔倒的，柔韧不行！', '心里有大厨的，得请走！',
  ].map((info, i) => ({ state: [`${i + 1}`], info })),
});

/**
 * The repeat button tests the passed demands from the highest down: with 1, 2 and 3 passed, the
 * test for 3 is met first and gives the fourth demand, and with none passed the unconditional
 * entry gives the first. The eleven small figures stand at (n - 6) * 67, from -335 to 335 with the
 * sixth in the middle; there is one more than the demands because the won scene sends the last
 * consort away too. HuiDiao_9 fades both holders out for the tumbling pair, and HuiFu_9 must bring
 * them back for the tenth.
 */
export default level15(292, {
  name: '皇上选妃',
  title: '替皇上把不合适的请走',
  hint: '听清皇上的要求，再看两位怎么说：谁达不到要求，就点谁头上的红叉！',
  answer: ['皇上要什么，听清了再看人。', '做不到的，请走！'],
  room: room('palace'),
  music: 'elegant',
  data: { downTimeNum: 240, talkInfos: regret.talks },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'] },
  script: component(Level_15_292, { LeftNode: ref('LeftNode'), RightNode: ref('RightNode'), JuJueArr: ref('JuJueArr') }),
  sounds: {
    ...regret.sounds,
    ...Object.fromEntries(said.map((text, i) => [`15_292_${i + 1}`, { kind: 'speech', text, voice: 'man', mood: 'happy' }] as const)),
    '15_292_TaoTai': { kind: 'tone', name: 'gong' },
  },
  things: {
    皇上: person('emperor', { x: 0, y: -60, anchorY: 0, size: 0.8 }),
    太监: person('eunuch', { x: 265, y: -40, anchorY: 0, size: 0.66 }),
    画: prop(painting({ width: 190 }), { x: -250, y: 190, hidden: true }, node('脸', { y: 0, width: 110 }, sprite(icon('panda')))),
    左位: thing({ x: places.left, y: -430 }),
    右位: thing({ x: places.right, y: -430 }),
    LeftNode: thing({ inside: '左位' }),
    RightNode: thing({ inside: '右位' }),
    左妃: person(consort, { inside: 'LeftNode', ...lady }),
    右妃: person(consort, { inside: 'RightNode', ...lady }),
    ShenGao: prop(icon('straight-ruler'), { x: 0, y: -300, width: 150, hidden: true }),
    猫2: person('cat', { x: 0, y: -430, anchorY: 0, size: 0.8, hidden: true }),
    劈叉成功: thing({ y: -300, hidden: true }),
    劈叉: person(consort, { inside: '劈叉成功', x: places.left, y: 70, size: 0.85, angle: 180 }),
    摔倒: person(consort, { inside: '劈叉成功', x: 155, y: -90, anchorY: 0, size: 0.85 }),
    JuJueArr: thing({ y: -612 }),
    ...(Object.fromEntries(
      [...numbers, 11].map((n) => [`冷宫${n}`, person(consort, { inside: 'JuJueArr', x: (n - 6) * 67, anchorY: 0, size: 0.36, opacity: 0 })]),
    ) as Record<`冷宫${Nth | 11}`, Thing>),
    再问一次: prop(button({ width: 220, height: 80 }), { x: -255, y: 360, hidden: true, opacity: 0 }, node('words', { y: 6, color: 0xffffff }, label('再说一遍', { size: 38 }))),
    AnNiu: chooser({ asks: '谁不合适？请她走！', mark: sign('close', { size: 110, colour: '#f8394b' }), ...places, y: -240, markY: 230 }),
    ...regret.things,
  },
  start: [
    meanwhile(bone('左妃', '站立待机', false), bone('右妃', '站立待机', false), bone('左妃', '泪痣', false), bone('右妃', '泪痣', false), bone('摔倒', '站立待机', false), bone('摔倒', '面纱', false), bone('劈叉', '站立待机', false), bone('劈叉', '面纱', false)),
    say('太监', '各位娘娘，开始啦！', 'happy'),
    finish('PlayGame'),
  ],
  items: {
    // What he wants at present: he has so many consorts less to look at.
    再问一次: [
      ...numbers.slice(1).reverse().map((n) => tapped({ if: [`${(n - 1) as Nth}`] }, repeat(n))),
      tapped({}, repeat(1)),
    ],
  },
  lists: {
    ...(Object.fromEntries(numbers.map((n) => [`KaiQi_${n}`, [finish(`DaTi_${n}`)]])) as Record<`KaiQi_${Nth}`, Act<never, never, never>[]>),
    HuiDiao_1: [bone('左妃', '面纱', false), say('左妃', '臣妾天生丽质。', 'happy'), sound('gasp'), say('右妃', '臣妾…心灵特别美。', 'scared'), ask(1)],
    HuiDiao_2: [popUp('ShenGao'), say('右妃', '一米七，不用垫。', 'happy'), shake('左妃', 0.5, 6), say('左妃', '别碰我！踩着高跷呢！', 'scared'), ask(2)],
    HuiFu_2: [hide('ShenGao')],
    HuiDiao_3: [say('左妃', '滑得能当滑梯。', 'happy'), say('右妃', '这道？切西瓜切的。', 'sad'), ask(3)],
    HuiFu_3: [sound('whoosh', 0.3)],
    HuiDiao_4: [popUp('画'), say('皇上', '朕就爱画上这样的！', 'happy'), say('右妃', '巧了，我天天熬夜！', 'happy'), say('左妃', '我…没有黑眼圈。', 'sad'), ask(4)],
    HuiFu_4: [hide('画')],
    HuiDiao_5: [say('左妃', '嘻。', 'calm'), play('右妃', '大笑', 0.7), say('右妃', '哈哈哈！笑死我了！', 'happy'), ask(5)],
    HuiFu_5: [sound('whoosh', 0.3), play('右妃', '待机', 0)],
    HuiDiao_6: [sound('bell'), say('右妃', '琴棋书画，样样都会。', 'happy'), sound('crash'), say('左妃', '我会拆琵琶，不会装。', 'sad'), ask(6)],
    HuiFu_6: [sound('whoosh', 0.3)],
    HuiDiao_7: [show('猫2'), jumpBy('猫2', { x: 0, y: 0, height: 130 }, 0.5), say('左妃', '哦，猫。', 'calm'), play('右妃', '惊讶', 0.4), say('右妃', '老虎啊！！', 'scared'), ask(7)],
    HuiFu_7: [hide('猫2'), play('右妃', '待机', 0)],
    HuiDiao_8: [say('右妃', '一顿三粒米。', 'sad'), say('左妃', '我吸着气呢…噗！', 'scared'), sound('boing'), wear('左妃', '里衣胖', '里衣胖'), wait(0.6), ask(8)],
    HuiDiao_9: [
      meanwhile(fadeTo('LeftNode', 0, 0), fadeTo('RightNode', 0, 0)),
      show('劈叉成功'),
      sound('whoosh'),
      shake('劈叉', 0.5, 20),
      sound('thud'),
      play('摔倒', '晕倒', 0.9),
      play('摔倒', '躺'),
      ask(9),
    ],
    HuiFu_9: [hide('劈叉成功'), meanwhile(fadeTo('LeftNode', 255, 0), fadeTo('RightNode', 255, 0))],
    HuiDiao_10: [say('左妃', '心里只有皇上…和大厨。', 'happy'), say('右妃', '臣妾对男子没兴趣。', 'calm'), ask(10)],
  },
  won: [
    play('皇上', '喜欢', 0.6),
    say('皇上', '就是你了！爱妃爱什么？', 'happy'),
    show('猫2'),
    say('右妃', '臣妾只爱您的猫。', 'happy'),
    play('皇上', '生气', 0.4),
    say('皇上', '那你也走！', 'angry'),
    // She is sent away with two strokes of the gong.
    finish('XianShi'),
    wait(0.4),
    hide('RightNode'),
    finish('XianShi'),
    wait(0.5),
    play('猫2', '跑'),
    moveTo('猫2', { x: 300, y: -600 }, 0.7),
    play('猫2', '喜欢'),
    say('皇上', '朕的猫——！', 'sad'),
    play('皇上', '哭', 0.7),
  ],
  lost: [
    play('皇上', '生气', 0.6),
    say('皇上', '朕看上的，你请走了？', 'angry'),
    regret.told,
    say('太监', '皇上息怒，还有奴才呢！', 'happy'),
    play('皇上', '晕倒', 0.9),
  ],
  revived: [put('猫2', { x: 0, y: -430 }), play('皇上', '待机')],
  roads: {
    win: out.map((side) => tap(side === '左' ? '选左边' : '选右边')),
    lose: [tap('选左边')],
  },
});
