/*
 * Sets up an inspection at a gate: pairs of couriers arrive, the player tries the objects on the
 * guard's desk and then marks the one who reacts like a zombie. Most of the play comes from one
 * table of questions, from which picks makes the items, states, lists and roads that are passed on
 * to level15. The desk objects, the questions and the guard's regrets follow the same order of
 * eight. Both riders look alike, so only what they say and do tells them apart.
 */
import { Level_15_282 } from '../../src/script/game/Game_15/Level_15_282';
import { icon, type IconName } from '../art/icons';
import { speechBubble } from '../art/panels';
import { bars } from '../art/props';
import { headOf } from '../art/wardrobe';
import { deskWithCloth, estateGate, looseArm, net } from '../art/cast/zombieGate';
import { component, label, node, ref, sprite } from '../kit';
import {
  bone, bubble, chooser, eight, finish, handOver, hide, inRow, jumpBy, level15, meanwhile, moveTo, onTap, person, picks,
  play, playMusic, prop, put, regrets, say, shake, show, sound, thing, wait, wear, words,
} from '../kit/level';

/** His true face, under the hat that he wears. */
const faceUnder = (hat: 'helmet' | 'police', hatColour?: `#${string}`) =>
  ({ 僵尸头: { on: 'head', pictures: { 僵尸头: headOf({ look: 'zombie', hat, hatColour }) }, shown: false } }) as const;
/**
 * One look for the two riders and the eight small figures above the gate, so nothing outside gives
 * the zombie away. The zombie head starts hidden and wears a helmet in a set colour, so that
 * showing it changes the face and keeps the hat. The animation idle also goes by the name daiji
 * here, which is the name the figures are told to play.
 */
const courier = { look: 'courier', slots: faceUnder('helmet', '#ffd12f'), animations: { daiji: 'idle' } } as const;

/** What the guard has on his desk to test them with, in the order of the questions. */
const tools = {
  体温枪: 'thermometer',
  算术: 'input-numbers',
  加班钟: 'alarm-clock',
  辣椒: 'hot-pepper',
  羽毛: 'feather',
  音响: 'radio',
  狗骨头: 'bone',
  脑花: 'brain',
} as const satisfies Record<string, IconName>;

/**
 * The first word of each row is the zombie's side: for 体温枪 it is right, where the rider measures
 * two below zero. For 音响 the arm on the body is hidden just before the loose one is shown. The two
 * jumps, -160 and -170, then 160 and 170, add up to zero, so the arm lands where it left before
 * the real one returns. In the seventh question the dog runs in to x -60, and the list HuiFu_7
 * takes it back to -560.
 */
const questions = picks({
  体温枪: ['right', sound('shutter'), say('左骑手', '36度5！', 'happy'), say('右骑手', '零下2度，我送冰棍的。', 'sly')],
  算术: ['left', say('保安', '一加一？'), say('左骑手', '等于…脑子！', 'happy'), say('右骑手', '等于二呀！', 'surprised')],
  加班钟: ['right', sound('alarm'), say('保安', '通宵加班！'), say('左骑手', '我要回家！', 'sad'), say('右骑手', '好耶，反正我不用睡！', 'happy')],
  辣椒: ['left', say('左骑手', '舌头掉了，没味儿。'), say('右骑手', '辣辣辣！水！水！', 'scared')],
  羽毛: ['right', sound('rub'), play('左骑手', '大笑'), say('左骑手', '哈哈，别挠！', 'happy'), say('右骑手', '随便挠，我早没知觉了。', 'sly')],
  音响: [
    'right',
    sound('bell'),
    play('左骑手', '跳舞'),
    play('右骑手', '跳舞', 0.9),
    sound('boing'),
    put('胳膊', { x: 260, y: -220 }),
    bone('右骑手', 'armRight', false),
    show('胳膊'),
    jumpBy('胳膊', { x: -160, y: -170, height: 260 }, 0.6),
    jumpBy('胳膊', { x: 160, y: 170, height: 120 }, 0.5),
    sound('click'),
    hide('胳膊'),
    bone('右骑手', 'armRight', true),
    say('右骑手', '没事，我胳膊常飞。'),
  ],
  狗骨头: [
    'left',
    play('狗', '跑'),
    moveTo('狗', { x: -60, y: -420 }, 0.7),
    play('狗', '喜欢'),
    say('右骑手', '小狗真乖！', 'happy'),
    say('左骑手', '别啃！那是我的腿骨！', 'scared'),
  ],
  脑花: ['left', say('右骑手', '呕…谁点的？', 'scared'), say('左骑手', '客人的…我就舔一小口。', 'sly')],
}, { answers: true });

/** By what he should have known the zombie whom he let go. */
const regret = regrets({
  speaker: '保安',
  voice: 'man',
  mood: 'surprised',
  lines: ['零下2度的', '算出脑子的', '不用睡觉的', '掉了舌头的', '不怕痒的', '飞胳膊的', '露腿骨的', '偷舔脑花的'].map((who) => `${who}，我放走了！`),
});

/**
 * Each rider and his scooter sit in a node that starts 500 to the side, inside a place fixed at
 * -72 or 214. Bringing that node to 0 sets the pair on its place, and the chooser uses the same
 * two numbers so that the nets hang over the right heads. The eight small figures are 750 / 9
 * apart, about 83. The guard has a hidden zombie face too, under a police hat, and the winning
 * scene puts it on when he owns up. After a loss, reviving sends the escaped zombie back to 560,
 * out of the way, and calms the guard.
 */
export default level15(282, {
  name: '外卖僵尸',
  title: '八对外卖员，抓八个僵尸！',
  hint: '点桌上的东西考考他俩，谁的反应不像活人，就点谁头上的网！一个都不能抓错。',
  answer: ['怕辣怕痒怕加班的，是活人。', '什么都不怕，就抓！'],
  room: estateGate(),
  music: 'sneaky',
  data: { downTimeNum: 330, talkInfos: regret.talks },
  states: questions.states,
  script: component(Level_15_282, { LeftNode: ref('LeftNode'), RightNode: ref('RightNode'), JuJueArr: ref('JuJueArr') }),
  sounds: {
    ...regret.sounds,
    '15_282_ZhuaCuo': { kind: 'speech', text: '整错了你们！', voice: 'man', mood: 'scared' },
    '15_282_RenLei': { kind: 'speech', text: '我们都是活人！', voice: 'man', mood: 'happy' },
  },
  tile: { LeftNode: [0, 0], RightNode: [0, 0] },
  things: {
    小区: words('幸福小区', { y: 193, size: 54, color: 0xffe9b0 }),
    JuJueArr: thing({ y: 242 }),
    ...eight(courier, { inside: 'JuJueArr', y: 86, size: 0.41, opacity: 0, plays: 'daiji' }, 750 / 9),
    笼子: prop(bars({ height: 240 }), { y: 356 }),
    左位: thing({ x: -72 }),
    右位: thing({ x: 214 }),
    LeftNode: thing({ inside: '左位', x: -500 }),
    RightNode: thing({ inside: '右位', x: 500 }),
    左骑手: person(courier, { inside: 'LeftNode', y: -229, size: 1, plays: 'daiji' }),
    右骑手: person(courier, { inside: 'RightNode', y: -229, size: 1, plays: 'daiji' }),
    左车: prop(icon('motor-scooter', { flip: true }), { inside: 'LeftNode', y: -366, width: 218 }),
    右车: prop(icon('motor-scooter'), { inside: 'RightNode', y: -366, width: 218 }),
    胳膊: prop(looseArm, { x: 260, y: -220, hidden: true }),
    狗: person('dog', { x: -560, y: -400, size: 0.9 }),
    送餐员: person({ look: 'courier', hair: 'ponytail', marks: ['blush', 'lashes'], voice: 'woman' }, { x: 560, y: -229, size: 1 }),
    漏网僵尸: person({ look: 'zombie', hat: 'helmet', hatColour: '#ffd12f', wear: 'hoodie', colour: '#ffc21f' }, { x: 560, y: -229, size: 1 }),
    保安: person({ look: 'uncle', hat: 'police', wear: 'police', slots: faceUnder('police') }, { x: -276, y: -310 }),
    桌子: prop(deskWithCloth, { y: -552 }),
    ...inRow(tools),
    LeftSayNode: bubble('左骑手', { width: 290, height: 96 }),
    RightSayNode: bubble('右骑手', { width: 290, height: 96 }),
    talkNode_3: thing(
      { x: 70, y: 70, width: 370, height: 124, hidden: true, zIndex: 100 },
      sprite(speechBubble({ width: 370, height: 124 })),
      node('words', { y: 10, color: 0x3b2f4a }, label('我们都是活人！', { size: 40 })),
    ),
    ...regret.things,
    AnNiu: chooser({ asks: '谁是僵尸？用网抓他！', mark: net, left: -72, right: 214 }),
  },
  start: [meanwhile(say('保安', '外卖里有僵尸！给我查！', 'angry')), wait(1), handOver(finish('PlayGame'))],
  touches: {
    左骑手: onTap(say('左骑手', '我是活人！不信考我！', 'happy')),
    右骑手: onTap(say('右骑手', '桌上的随便考！', 'happy')),
    保安: onTap(say('保安', '看我干嘛？我…我可是活人！', 'scared')),
  },
  items: questions.items,
  lists: {
    HuiFu_7: [play('狗', '跑'), moveTo('狗', { x: -560, y: -400 }, 0.7)],
    BGM_Kai: [playMusic('bgm', 0.3)],
    ...questions.lists,
  },
  won: [
    say('保安', '八个僵尸，全抓住了！', 'happy'),
    sound('bell'),
    moveTo('送餐员', { x: 150, y: -229 }, 0.7),
    say('送餐员', '您好！八份脑花谁点的？', 'happy'),
    play('保安', '害羞', 0.8),
    sound('magic'),
    wear('保安', '僵尸头', '僵尸头'),
    say('保安', '嘘…是我点的。', 'sly'),
    sound('gasp'),
    play('送餐员', '惊讶', 0.7),
    play('送餐员', '晕倒', 1),
  ],
  lost: [
    shake('笼子', 0.5, 3),
    regret.told,
    moveTo('漏网僵尸', { x: 150, y: -229 }, 0.9),
    say('漏网僵尸', '谢谢放行！脑子在几楼？', 'sly'),
    play('保安', '发抖', 0.8),
  ],
  revived: [put('漏网僵尸', { x: 560, y: -229 }), handOver(play('保安', '待机'))],
  roads: questions.roads,
});
