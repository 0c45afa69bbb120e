/*
 * Puts a courier through a job interview in which plain truth amuses the boss and boasting
 * doesn't. Each good reply is literally about delivering food, and the joke is only explained in
 * the ending, when the takeout box appears. The script gets three figures to work with besides the
 * usual pair's lines: a lightning for each side and the secretary's skeleton.
 */
import { Armature, Skeleton } from '#engine';
import { Level_23_7 } from '../../src/script/game/Game_23/Level_23_7';
import { table } from '../art/furniture';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import { ref } from '../kit';
import { hide, moveTo, onTap, play, popUp, prop, say, shake, sound } from '../kit/level';
import { duel23 } from '../kit/level/duel';
import { duelist, lightning } from '../kit/level/duelCast';

/**
 * There is one hint per round, in the same order, so rounds and hints have to be moved together.
 * Each lightning shares its x with the figure it belongs to, -240 for the boss and 230 for the
 * courier. 外卖 starts hidden because both endings reveal it with popUp; the lost one hides it again
 * before the courier walks out to x 560, or it would be left hanging over the table.
 */
export default duel23(7, {
  name: '老实人面试',
  title: '有一说一，逗笑老板',
  hint: [
    '别夸自己，说说你刚才在干什么。',
    '说个真有的优点，赔得起的那种。',
    '谁会爱加班？想想夜里多挣多少。',
    '别惦记老板的椅子，想想车上的座。',
    '一个亿太贪，不要钱太假。好评呢？',
  ],
  room: room('bossOffice'),
  music: 'playful',
  script: Level_23_7,
  fields: {
    lightSkeNpc: ref('老板的闪电', Armature),
    lightSkeMain: ref('闪电', Armature),
    npc2Spine: ref('秘书', Skeleton),
  },
  things: {
    秘书: duelist({ look: 'secretary', animations: { cuo: 'refuse' } }, -25, { size: 0.94 }),
    对手: duelist({ look: 'boss', mood: 'thinking' }, -240),
    主角: duelist('courier', 230),
    老板的闪电: lightning(-240),
    闪电: lightning(230),
    外卖: prop(icon('takeout-box'), { x: 135, y: -150, width: 110, hidden: true, zIndex: 6 }),
    桌子: prop(table({ width: 560 }), { y: -310 }),
    简历: prop(icon('page-with-curl'), { x: -130, y: -160, width: 90 }),
    咖啡: prop(icon('hot-beverage'), { x: 40, y: -164, width: 84 }),
  },
  touches: {
    简历: onTap(sound('slide'), shake('简历')),
    咖啡: onTap(sound('bubbles'), shake('咖啡')),
  },
  rounds: [
    [
      '先做个自我介绍吧。',
      ['我在楼下等您半天了', '我姓刘，在楼下等您半天了。'],
      '本人精通八国语言',
      '我是来拯救贵公司的',
    ],
    [
      '你最大的优点是什么？',
      ['准时，迟到我自己赔钱', '准时。迟到一分钟，我自己赔钱。'],
      '太完美，招人嫉妒',
      '谦虚，全国第一谦虚',
    ],
    [
      '我们常常忙到半夜，行吗？',
      ['行啊，夜里单价高', '行啊！夜里一单，还多两块。'],
      '加班使我快乐！',
      '半夜？我九点就睡',
    ],
    [
      '五年后，你想坐什么位置？',
      ['后座，也该换别人骑了', '后座。骑了五年，该换别人骑了。'],
      '您现在这个位置',
      '头等舱，靠窗',
    ],
    ['说说你期望的待遇。', '给个五星好评就行', '一年一个亿，先付后干', '不要钱，我倒贴'],
  ],
  won: [
    play('对手', '大笑', 0.8),
    say('对手', '幽默！明天就来上班！', 'happy'),
    popUp('外卖'),
    say('主角', '那您点的盖饭……趁热吃？'),
    play('对手', '惊讶'),
    say('秘书', '老板，他是送外卖的。', 'sly'),
  ],
  lost: [
    say('对手', '没一句实话，回去等通知吧。'),
    popUp('外卖'),
    say('主角', '那您的外卖也等通知？', 'sad'),
    hide('外卖'),
    play('主角', '走'),
    moveTo('主角', { x: 560, y: -60 }, 0.9),
  ],
});
