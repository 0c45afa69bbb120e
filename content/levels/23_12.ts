/*
 * Plays a cook who must flatter an empress over five rounds of three replies, with her eunuch
 * standing by. The first reply of each round is the one that flatters; it comes as a short text
 * and the fuller sentence. The two others are bare strings, with no remark on why they fail. Both
 * closing lists bring up a thing that was hidden until then.
 */
import { Armature, Skeleton } from '#engine';
import { Level_23_12 } from '../../src/script/game/Game_23/Level_23_12';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import { ref } from '../kit';
import { play, popUp, prop, say } from '../kit/level';
import { duel23 } from '../kit/level/duel';
import { duelist, heap, lightning } from '../kit/level/duelCast';

/**
 * lightSkeMain is the eunuch's 闪电, not the cook's, who has none; both flashes take the x of their
 * owner, -20 and -250. The last right reply asks for soup for the eunuch, so won pops up 汤 before
 * he praises it. In lost, 碗 comes up before the sentence of three hundred bowls.
 */
export default duel23(12, {
  name: '太后不高兴',
  title: '把太后哄笑',
  hint: '夸她，还要夸得拐个弯。',
  room: room('palace'),
  music: 'elegant',
  script: Level_23_12,
  fields: {
    lightSkeNpc: ref('太后的闪电', Armature),
    lightSkeMain: ref('公公的闪电', Armature),
    npc2Spine: ref('公公', Skeleton),
  },
  things: {
    公公: duelist('eunuch', -250, { size: 0.95 }),
    对手: duelist({ look: 'empress', age: 'old', build: 'plump', hairColour: 'grey', voice: 'granny', mood: 'thinking' }, -20),
    主角: duelist({ look: 'peasant', hat: 'towel', holds: 'pot-of-food' }, 235),
    太后的闪电: lightning(-20),
    公公的闪电: lightning(-250),
    花: prop(icon('wilted-flower'), { x: -138, y: -252, width: 100 }),
    花二: prop(icon('wilted-flower', { flip: true }), { x: 112, y: -252, width: 100 }),
    汤: prop(icon('bowl-with-spoon'), { x: -250, y: -150, width: 130, hidden: true, zIndex: 6 }),
    碗: prop(heap(icon('bowl-with-spoon')), { x: 190, y: -200, width: 330, hidden: true, zIndex: 6 }),
  },
  rounds: [
    [
      '小厨子，你看哀家多大年纪？',
      ['您怕是跟公主同岁', '小的眼拙，您跟公主同岁吧？'],
      '六十八，零三个月',
      '比这城墙年轻',
    ],
    [
      '可李公公说，你这汤咸了。',
      ['公公馋哭了，眼泪掉进去了', '那是公公馋哭了，眼泪掉进去了。'],
      '那我再加点糖',
      '咸就少喝两口',
    ],
    ['哀家近来……是不是胖了？', ['是椅子瘦了', '您没胖，是这椅子瘦了。'], '胖得很匀称', '一点点，两百斤'],
    ['御花园的花，怎么都低着头？', ['见了您，它们害羞', '它们见了您，害羞。'], '忘了浇水', '它们在找手帕'],
    [
      '好！说吧，想要什么赏赐？',
      ['给公公也盛一碗吧', '给公公也盛一碗吧，他站一天了。'],
      '银子一千两，现结',
      '要公公那顶帽子',
    ],
  ],
  won: [
    play('对手', '开心'),
    popUp('汤'),
    say('公公', '这汤……真好喝！', 'sad'),
    say('对手', '以后你做饭，他洗碗。', 'happy'),
    play('公公', '惊讶', 0.8),
    play('对手', '大笑', 1),
  ],
  lost: [
    play('对手', '生气'),
    say('对手', '句句实话，没一句中听！', 'angry'),
    popUp('碗'),
    say('对手', '来人！罚他洗三百个碗！', 'angry'),
    play('公公', '大笑'),
    say('主角', '汤都没喝，就洗碗……', 'sad'),
  ],
});
