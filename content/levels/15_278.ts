/*
 * Builds the record for a blind date with two suitors, in which eight topics on the table show
 * which of them is selling something. Each topic in questions names the side to send out and the
 * talk that gives him away, and picks turns that table into the items, states, lists and roads of
 * the level. The regret lines follow the order of the topics and recall the honest suitor who was
 * sent off. The closing scenes turn the tables: on a win 小雅 brings out a contract herself, on a
 * loss the 主管 signs her up.
 */
import { Level_15_278 } from '../../src/script/game/Game_15/Level_15_278';
import { clothTable, window } from '../art/furniture';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import { sign } from '../art/signs';
import { component, ref } from '../kit';
import {
  bone, bubble, chooser, eight, goOn, handOver, hide, inRow, level15, meanwhile, moveTo, onTap, person, picks, play, popUp,
  prop, put, regrets, say, shake, sound, thing, wait,
} from '../kit/level';

/**
 * The keys are the things on the table and must match those of questions; the values only choose
 * the icon. 寿桃, for example, is shown as a birthday cake.
 */
const topics = {
  咖啡: 'hot-beverage',
  梳子: 'hair-pick',
  糖果: 'candy',
  蛋糕: 'shortcake',
  房子: 'house',
  手机: 'mobile-phone',
  寿桃: 'birthday-cake',
  戒指: 'ring',
} as const;

/**
 * The first entry is the side of the salesman, the one to be sent out, not of the honest man: for
 * 咖啡 the right one offers insurance, for 梳子 the left one sells hair transplants. When rewriting a
 * talk, keep the sales line with the suitor on that side. The regret line at the same position is
 * about the other man, so for 咖啡 it is the one who poured hot water.
 */
const questions = picks(
  {
    咖啡: ['right', say('小雅', '我胃疼…'), say('LeftZhuNode', '给你倒杯热水。', 'happy'), popUp('保单'), say('RightZhuNode', '先买份保险！', 'happy')],
    梳子: ['left', say('小雅', '我老掉头发。', 'sad'), say('LeftZhuNode', '植发！第二根半价！', 'happy'), say('RightZhuNode', '没事，我也快秃了。', 'sad')],
    糖果: ['right', say('小雅', '这糖真甜！', 'happy'), say('LeftZhuNode', '都给你吃。', 'happy'), say('RightZhuNode', '蛀牙了吧？种一排！', 'sly')],
    蛋糕: ['left', say('小雅', '我胖了吗？'), say('LeftZhuNode', '健身年卡，三千八！', 'happy'), say('RightZhuNode', '胖啥，再来一块！', 'happy')],
    房子: ['right', say('小雅', '你住哪儿？'), say('LeftZhuNode', '跟猫合租。', 'happy'), say('RightZhuNode', '海景房！首付两成！', 'sly')],
    手机: ['left', say('小雅', '留个电话？', 'happy'), say('LeftZhuNode', '扫码，送桶油！', 'happy'), say('RightZhuNode', '好，我…我手都抖了。', 'scared')],
    寿桃: ['right', say('小雅', '爷爷九十大寿！', 'happy'), say('LeftZhuNode', '我陪你拜寿！', 'happy'), say('RightZhuNode', '墓地趁早，打九折！', 'sly')],
    戒指: ['left', say('小雅', '想结婚吗？'), say('LeftZhuNode', '婚庆套餐，买一送一！', 'happy'), play('RightZhuNode', '害羞', 0.6), say('RightZhuNode', '想…刚刚开始想。', 'happy')],
  },
  { x: 60, y: -200, answers: true },
);

/** Who was the honest one that she has sent away. */
const regret = regrets({
  speaker: '小雅',
  voice: 'woman',
  lines: [
    '倒热水的，被我赶走了！',
    '陪我秃的，被我赶走了！',
    '让糖给我的，被赶走了！',
    '不嫌我胖的，被赶走了！',
    '养猫的，被我赶走了！',
    '手抖的，才是真心的！',
    '陪我拜寿的，被赶走了！',
    '害羞的，才是真心的！',
  ],
});

/**
 * One look for both suitors, the two who walk in, the eight outside the window and the 主管, so they
 * pass for the same man. A change here alters them all.
 */
const suitor = { look: 'man', build: 'slim', wear: 'shirt', colour: '#f6f9ff', second: '#3f6fd1', animations: { daiji: 'idle', hetong: 'cry' } } as const;
/**
 * Spread before each figure's own settings, so that left_Node and right_Node can replace the daiji
 * pose with walking.
 */
const standing = { anchorY: 0, size: 0.92, plays: 'daiji', also: ['hetong'] } as const;
/**
 * Used for the suitors' places and for the chooser, which keeps its marks in line with the men.
 * The walkers are placed relative to these: -600 inside the left place is -630 overall, and 500
 * inside the right one is 725.
 */
const places = { left: -30, right: 225 };
/**
 * The same sheet is the insurance policy, the paper the salesmen hold and the contract 小雅 produces
 * at the end, which ties her to their trade.
 */
const contract = icon('page-with-curl');

/**
 * The contract is in 小雅's hand from the beginning, so start hides its bone before she speaks and
 * won shows it again for the twist. HuiFu_1 puts away the policy that the 咖啡 talk pops up; it
 * stands before the spread, so a list of that name in questions.lists would replace it. revived
 * repeats the starting places from things, 560 for the 主管 and -272 for 小雅, because lost moves them
 * to 130 and -170; keep both pairs equal.
 */
export default level15(278, {
  name: '相亲八连单',
  title: '相亲遇到推销员，请他出门',
  hint: '点桌上的东西聊一个话题：谁一开口就想卖东西，就把谁请出去！一个真心的也别赶走。',
  answer: ['真心的人不提价钱，', '一说打折，就请出门！'],
  room: room('cafe', { furnished: false }),
  music: 'elegant',
  data: { downTimeNum: 330, talkInfos: regret.talks },
  states: questions.states,
  script: component(Level_15_278, { LeftZhuNode: ref('LeftZhuNode'), RightZhuNode: ref('RightZhuNode'), JuJueArr: ref('JuJueArr') }),
  sounds: {
    ...regret.sounds,
    '15_278_HeTong': { kind: 'speech', text: '为什么拒绝我？', voice: 'man', mood: 'sad' },
    '15_278_XingFu': { kind: 'speech', text: '祝你幸福~', voice: 'man', mood: 'sad' },
  },
  things: {
    窗: prop(window({ width: 720, height: 340 }), { y: 250 }),
    JuJueArr: thing({ y: 92 }),
    ...eight({ ...suitor, holds: { picture: contract, width: 90 } }, { inside: 'JuJueArr', anchorY: 0, size: 0.5, hidden: true, plays: 'daiji' }, 84),
    窗台: prop(clothTable({ width: 740, height: 40, colour: '#d99a63' }), { y: 84 }),
    左位: thing({ x: places.left, y: -425 }),
    右位: thing({ x: places.right, y: -425 }),
    left_Node: person(suitor, { ...standing, inside: '左位', x: -600, plays: '走' }),
    right_Node: person(suitor, { ...standing, inside: '右位', x: 500, plays: '走' }),
    LeftZhuNode: person(suitor, { ...standing, inside: '左位' }),
    RightZhuNode: person(suitor, { ...standing, inside: '右位' }),
    保单: prop(contract, { inside: 'RightZhuNode', x: 78, y: 130, width: 90, hidden: true }),
    小雅: person(
      { look: 'woman', wear: 'sundress', colour: '#ff8dbb', bones: { 合同: { on: 'handRight' } }, slots: { 合同: { on: '合同', picture: contract, width: 110, y: -10 } } },
      { x: -272, y: -425, anchorY: 0, size: 0.92 },
    ),
    桌子: prop(clothTable({ width: 750, height: 190, colour: '#f8667a' }), { y: -540 }),
    ...inRow(topics, { y: -462 }),
    主管: person({ ...suitor, holds: { picture: contract, width: 150 } }, { x: 560, y: -425, anchorY: 0, size: 1 }),
    LeftSayNode: bubble('LeftZhuNode'),
    RightSayNode: bubble('RightZhuNode'),
    ...regret.things,
    AnNiu: chooser({ asks: '谁是来推销的？请出去！', mark: sign('close', { size: 110, colour: '#f8394b' }), ...places, y: -240, markY: 0 }),
  },
  start: [bone('小雅', '合同', false), say('小雅', '挑个话题，试试他们！', 'sly'), goOn(), say('小雅', '相亲？怎么像卖货的？', 'surprised')],
  items: questions.items,
  touches: {
    小雅: onTap(say('小雅', '桌上挑个话题聊聊吧！', 'happy')),
    LeftZhuNode: onTap(say('LeftZhuNode', '我真是来相亲的！', 'happy')),
    RightZhuNode: onTap(say('RightZhuNode', '我才是来相亲的！', 'happy')),
  },
  lists: { HuiFu_1: [hide('保单')], ...questions.lists },
  won: [
    play('小雅', '喜欢'),
    say('小雅', '终于，遇到真心的人了。', 'happy'),
    sound('knock'),
    shake('窗', 0.4, 2),
    say('第4个', '经理！我们都没签成！', 'sad'),
    meanwhile(play('LeftZhuNode', '惊讶'), play('RightZhuNode', '惊讶')),
    play('小雅', '得意', 0.6),
    say('小雅', '笨，看我的。', 'sly'),
    sound('magic'),
    bone('小雅', '合同', true),
    say('小雅', '亲爱的，签个字？', 'happy'),
    sound('gasp'),
    wait(0.8),
  ],
  lost: [
    regret.told,
    moveTo('主管', { x: 130, y: -425 }, 0.7),
    say('主管', '恭喜！您的套餐开通了！', 'happy'),
    sound('coin'),
    play('小雅', '惊讶', 0.6),
    say('小雅', '我是来找对象的呀！', 'sad'),
    say('主管', '对象也有，分期付款！', 'sly'),
    moveTo('小雅', { x: -170, y: -425 }, 0.2),
    play('小雅', '晕倒', 0.9),
  ],
  revived: [put('主管', { x: 560, y: -425 }), put('小雅', { x: -272, y: -425 }), handOver(play('小雅', '待机'))],
  roads: questions.roads,
});
