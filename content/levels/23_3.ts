/*
 * Stages a mother questioning her toddler about a vanished cake, over seven rounds and three
 * hearts. ledDuel receives the questions and the cast, and small functions turn a round number
 * into the names and steps that round needs. Control passes on through finish(), whose name
 * depends on whether the last round has been reached. The last good reply mentions the sofa, which
 * prepares the father's entrance in the won scene.
 */
import { Level_23_3 } from '../../src/script/game/Game_23/Level_23_3';
import { sofa } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { line } from '../art/shapes';
import { component } from '../kit';
import { finish, freely, hide, jumpBy, moveTo, onTap, play, prop, say, shake, show, sound, wait, win } from '../kit/level';
import { duelist, hearts } from '../kit/level/duelCast';
import { ledDuel } from '../kit/level/ledDuel';

/**
 * Spells each speaker's name as the audio names need it. The keys must match hero and rival below,
 * because a speaker without an entry would put "undefined" into the name.
 */
const talkers = { 妈妈: 'MaMa', 宝宝: 'BaoBao' } as Record<string, string>;
/**
 * Must equal the number of rounds, counted from 1. If a round is added without raising it, round 7
 * still finishes with 'ifwin' and the new one is cut off.
 */
const LAST = 7;
/**
 * The same outline is stroked twice: dark at width 15, then light at width 8, which leaves a dark
 * rim. The colours must keep this order.
 */
const fork = draw(
  60,
  170,
  ['#6f7890', '#e6ebf5'].map((colour, i) => line('M12 10V48Q12 66 30 66Q48 66 48 48V10M30 10V160', colour, i ? 8 : 15)),
);

export default ledDuel(3, {
  name: '蛋糕去哪儿了',
  title: '帮宝宝把蛋糕圆过去',
  hint: '别承认，也别问东问西：用小宝宝的道理，一本正经地讲。',
  room: room('nursery'),
  music: 'sneaky',
  script: component(Level_23_3),
  hero: '宝宝',
  rival: '妈妈',
  things: {
    血条: hearts(3),
    爸爸: duelist({ look: 'dad', holds: 'shortcake' }, 20, { size: 0.95, hidden: true }),
    沙发: prop(sofa({ width: 330 }), { x: 30, y: -178 }),
    妈妈: duelist({ look: 'mum', mood: 'thinking' }, -240, { also: ['shuohua', 'daiji'] }),
    宝宝: duelist({ look: 'toddler', beard: 'cream', holds: { picture: fork, width: 56, turn: 180, y: 46 } }, 250, { size: 1.35, also: ['shuohua', 'daiji'] }),
    盘子: prop(icon('fork-and-knife-with-plate'), { x: -120, y: -264, width: 74 }),
    小脚印: prop(icon('footprints'), { x: 130, y: -268, width: 40, angle: -70 }),
    大脚印: prop(icon('footprints'), { x: 20, y: -266, width: 66, angle: -80 }),
  },
  touches: { 沙发: freely(onTap(sound('pop'), shake('沙发', 0.3, 4))) },
  rounds: [
    ['宝宝，桌上的蛋糕呢？', '它自己走了，没穿鞋', '在我肚子里', '什么蛋糕？还有吗？'],
    ['那你嘴边，是什么呀？', '是胡子，我长大了', '是奶油……', '妈妈也舔一口？'],
    ['那它怎么是甜的？', '因为我爱笑呀', '因为糖放多了', '妈妈你偷尝！'],
    ['叉子怎么在你手里？', '它迷路了，我牵着它', '吃蛋糕用的呀', '因为勺子太小'],
    ['地上的小脚印，谁的？', '蛋糕的，它没穿鞋呀', '我的，可爱吧', '爷爷缩水了'],
    ['那旁边的大脚印呢？', '爸爸说，不能说', '也是我的，我长得快', '有大脚印吗？'],
    ['哦？那爸爸在哪儿？', '反正，不在沙发后面', '爸爸是谁？', '在月亮上吃蛋糕'],
  ],
  // Rounds count from 1, so the third question uses 获取问题_3.
  asks: (round) => `获取问题_${round}`,
  opens: 'ifHP',
  // Scales the length by 0.6 and keeps exactly one decimal: 宝宝 with 2 seconds gives
  // audioBaoBao_1.2, and 5 seconds gives 3.0, not 3.
  talks: (speaker, seconds) => `audio${talkers[speaker]}_${(seconds * 0.6).toFixed(1)}`,
  // The toddler goes back to 待机 before finish(), so the next step doesn't begin in the proud pose.
  right: (round) => [
    play('宝宝', '得意'),
    play('妈妈', '大笑', 1.2),
    play('宝宝', '待机'),
    finish(round < LAST ? 'ifHP' : 'ifwin'),
  ],
  // A bad reply finishes 'DeHp' in any round. In round 7 there is no further question, so after
  // 1.4 seconds 'ifwin' follows as well.
  wrong: (round) => [finish('DeHp'), ...(round < LAST ? [] : [wait(1.4), finish('ifwin')])],
  lists: {
    妈妈胜利: [play('妈妈', '生气'), play('宝宝', '哭', 1.2), play('妈妈', '待机'), play('宝宝', '待机'), finish('ifHP')],
    判断胜利: [win()],
  },
  won: [
    play('妈妈', '思考', 0.6),
    say('妈妈', '沙发后面？', 'surprised'),
    sound('boing'),
    show('爸爸'),
    jumpBy('爸爸', { x: 0, y: 90, height: 60 }, 0.4),
    say('爸爸', '我……在修沙发。', 'scared'),
    play('妈妈', '生气'),
    say('宝宝', '妈妈，他那块比较大！', 'happy'),
    play('爸爸', '哭', 1),
  ],
  lost: [
    say('妈妈', '小骗子，去站墙角！', 'angry'),
    play('宝宝', '走'),
    moveTo('宝宝', { x: 300, y: -150 }, 0.5),
    play('宝宝', '哭'),
    show('爸爸'),
    jumpBy('爸爸', { x: 0, y: 60, height: 20 }, 0.3),
    say('爸爸', '好险……', 'sly'),
    hide('爸爸'),
  ],
});
