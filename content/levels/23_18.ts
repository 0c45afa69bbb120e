/*
 * Has a clerk talk a ghost couple into sharing their cheap flat by answering each fright with a
 * saving. Nine rounds lead to one of two endings, and the fourth round, index 3, is the fork: its
 * first two replies, the wife or the landlord, both go on, and only the third is a slip. A third
 * ending is open to whoever takes the charm from the table and gets it onto his own face in time.
 * Each ending is a winGame list that calls gameWon with its own closing words.
 */
import { Level_23_18 } from '../../src/script/game/Game_23/Level_23_18';
import { door, table } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, line } from '../art/shapes';
import {
  area, bone, finish, freely, gameWon, hide, meanwhile, moveBy, moveTo, onDrop, onTap, play, popUp, prop, put, say, show,
  sound, wait,
} from '../kit/level';
import { duel23, slip } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

/**
 * One picture serves three things, all 62 wide, so that it looks like a single slip of paper on
 * the move: 符 on the table, 符 拷贝 to be dragged, 头上的符 on the face. The tap hides the first as it
 * shows the second, and winGame1 hides the second before it shows the third. Change the width of
 * one and the paper seems to change size.
 */
const charm = draw(70, 150, box(0, 0, 70, 150, 6, '#ffd54a'), line('M35 18V54M18 36H52M22 70q26 8 0 20t26 20M35 118v16', '#e0304a', 7));

/**
 * Worn by the husband on a bone of its own, 关门, which hangs on his torso. start switches that bone
 * off, lost switches it on as he sends the clerk away, and revived switches it off again.
 */
const noEntry = icon('no-entry', { size: 120 });

/** He thinks it over, whatever was said. */
const sums = [wait(2.2), say('对手', '等等，让我算算……', 'sly'), play('对手', '思考', 1), say('对手', '水电平摊，省一半！', 'happy'), play('对手', 'daiji')];

/**
 * Figures inside an area add their place to it: the husband's 85, 374 in nan at -330, -440 comes
 * to -245, -66, the same y that revived gives the clerk. It has to put him back because lost ran
 * him out to x 620. The landlord starts at 385 + 175 = 560, and winGame3 brings him in to 85 by
 * moving gzs, not him. pengzhuang has the clerk's x of 225, so the charm dropped on him signals
 * Panduan, while the tap's own list signals jieguoSB after two lines and 1.2 seconds. In won, the
 * long wait follows shishiba because the endings call gameWon themselves.
 */
export default duel23(18, {
  name: '三百块的鬼屋',
  title: '说服一屋子鬼跟你合租',
  hint: '什么鬼都没有穷可怕：他说吓人的事，你就说省钱的好处。桌上的符别乱动；动了，就快贴到自己脸上！',
  room: room('livingRoom', { time: 'night', wall: '#b9b3d6', accent: '#7a6aa8', seed: 5 }),
  music: ['恐怖背景音乐', 'sneaky', 0.5],
  script: Level_23_18,
  forks: [3],
  things: {
    nvren: area({ width: 10, height: 10 }),
    鬼太太: duelist({ look: 'ghost' }, -25, { size: 0.92, inside: 'nvren' }),
    门: prop(door({ width: 170, height: 420 }), { x: 280, y: 50, stays: true }),
    开门: prop(door({ width: 170, height: 420, open: true }), { x: 280, y: 50 }),
    nan: area({ x: -330, y: -440, width: 10, height: 10 }),
    对手: duelist(
      {
        look: 'zombie', hair: 'neat', wear: 'suit', colour: '#6a7390', skin: '#cfe0e8', voice: 'ghost',
        bones: { 关门: { on: 'torso' } },
        slots: { 禁止入内: { on: '关门', picture: noEntry, y: 30, width: 110 } },
      },
      85,
      { y: 374, inside: 'nan' },
    ),
    主角: duelist({ look: 'clerk', holds: { left: 'luggage' } }, 225),
    gzs: area({ x: 385, width: 10, height: 10 }),
    房东: duelist({ look: 'uncle', holds: 'key' }, 175, { size: 0.95, inside: 'gzs' }),
    桌子: prop(table({ width: 170, height: 110 }), { x: 90, y: -262 }),
    符: prop(charm, { x: 90, y: -150, width: 62, angle: 10, zIndex: 9 }),
    pengzhuang: area({ x: 225, y: 70, width: 130, height: 130, hidden: true }),
    '符 拷贝': prop(charm, { x: 330, y: 90, width: 62, hidden: true, zIndex: 13 }),
    上划: prop(icon('left-arrow'), { x: 328, y: 95, width: 70, hidden: true, zIndex: 14 }),
    '000': prop(icon('fire'), { x: 90, y: -170, width: 130, hidden: true, zIndex: 12 }),
    头上的符: prop(charm, { x: 225, y: 60, width: 62, hidden: true, zIndex: 12 }),
    火锅: prop(icon('pot-of-food'), { x: -25, y: -150, width: 150, hidden: true, zIndex: 12 }),
  },
  start: [bone('对手', '关门', false)],
  touches: {
    // Whoever has it in his hand must be quick.
    符: freely(
      onTap(
        hide('符'),
        show('pengzhuang', '符 拷贝', '上划'),
        meanwhile(sound('alarm')),
        popUp('000'),
        say('对手', '谁动了我的符？！', 'angry'),
        say('对手', '谁拿的，我吃谁！贴了符的不吃！', 'angry'),
        wait(1.2),
        finish('jieguoSB'),
      ),
    ),
    '符 拷贝': onDrop('pengzhuang', finish('Panduan')),
  },
  rounds: [
    ['滚——出——去——！', ['不行，押一付三呢', '不行，我押一付三呢。'], slip('好的，马上滚', '押金不退的'), slip('您先请', '他先住进来的')],
    ['这屋子，闹鬼！', ['难怪，一个月才三百', '难怪！一个月才三百。'], slip('救命！我要退租！', '哪还有三百的房'), slip('鬼？你吗？', '他生气了')],
    ['我们半夜会哭！', ['没事，我半夜加班', '没事，我半夜都在加班。'], slip('我也会，呜呜呜', '他笑话我'), slip('能改成白天吗？', '白天我要上班')],
    ['说！我们俩，你更怕谁？', ['怕嫂子，气场太强了', '怕嫂子，嫂子气场太强了。'], ['怕房东，他要涨租', '都不怕。我怕房东涨租。'], slip('都不怕，来呀', '他真来了')],
    ['冰箱门，会自己打开！', ['顺手帮我拿瓶可乐', '那顺手帮我拿瓶可乐。'], slip('坏了？我来修', '修理费我出'), slip('我今晚睡阳台', '房租白交了')],
    ['灯也会自己灭！', ['太好了，省电费', '太好了！省电费。'], slip('我怕黑！', '他更来劲了'), slip('那我点蜡烛', '蜡烛也要钱')],
    ['半夜，我会飘过你床头！', ['顺手帮我盖被子', '那顺手帮我盖盖被子。'], slip('那我睡门口', '房租白交了'), slip('别踩到我的头', '他不用脚走路')],
    ['我们俩，都没有体温！', ['夏天省空调钱', '太好了，夏天省空调钱！'], slip('我给你们生个火', '柴火也要钱'), slip('快去看医生', '来不及了')],
    ['你到底走不走？！', ['不走，咱们合租吧', '不走！咱们合租吧。'], slip('天一亮就走', '我还没住够'), slip('你们先走', '这是他们家')],
  ],
  lists: {
    ans8_1: sums,
    ans8_2: sums,
    ans8_3: sums,
    winGame1: [
      hide('符 拷贝', '上划', '000', 'pengzhuang'),
      meanwhile(sound('slap')),
      show('头上的符'),
      play('主角', '发抖'),
      say('对手', '哎哟，原来是自己人！', 'happy'),
      play('鬼太太', '鼓掌'),
      say('主角', '我……我是新来的。', 'scared'),
      gameWon('打不过，就加入！'),
    ],
    winGame2: [
      meanwhile(sound('bell')),
      moveTo('nvren', { x: 0, y: 0 }, 0.6),
      popUp('火锅'),
      say('鬼太太', '吃饭啦！多加了双筷子。', 'happy'),
      say('主角', '嫂子，这火锅……怎么是凉的？', 'surprised'),
      say('对手', '我们家，没有活火。', 'sly'),
      play('鬼太太', '大笑', 1),
      gameWon('恭喜入住，三餐全包！'),
    ],
    winGame3: [
      meanwhile(sound('door')),
      play('房东', '走'),
      moveTo('gzs', { x: -90, y: 0 }, 0.8),
      say('房东', '小王，下月涨到三千！', 'sly'),
      play('对手', '生气'),
      play('鬼太太', '生气'),
      say('对手', '滚——出——去——！', 'angry'),
      play('房东', '跑'),
      meanwhile(sound('steps')),
      moveBy('gzs', { x: 560 }, 0.6),
      say('主角', '哥，嫂子，今晚我请客！', 'happy'),
      gameWon('从此房租三块，管饱管住！'),
    ],
  },
  // Which of two endings it is has been chosen at the fork.
  won: [finish('shishiba'), wait(20)],
  lost: [
    bone('对手', '关门', true),
    say('对手', '就知道怕，不会省钱！慢走！', 'happy'),
    play('主角', '跑'),
    moveTo('主角', { x: 620, y: -66 }, 0.8),
    meanwhile(sound('door')),
    hide('开门'),
  ],
  revived: [put('主角', { x: 225, y: -66 }), bone('对手', '关门', false)],
});
