/*
 * Sits a young man down to dinner with his girlfriend's parents, who test his work, cooking,
 * patience and tact in five rounds. The father is the rival in the duel, while the mother takes
 * part from the side with a figure, a bubble and a voice of her own. Good replies flatter or give
 * way to the elders, and the ending reveals that the father has taken him for somebody else.
 */
import { Armature, Skeleton } from '#engine';
import { Level_23_9 } from '../../src/script/game/Game_23/Level_23_9';
import { clothTable } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { disc, line, oval, path } from '../art/shapes';
import { ref } from '../kit';
import { moveTo, play, prop, say } from '../kit/level';
import { duel23 } from '../kit/level/duel';
import { duelBubble, duelist, lightning } from '../kit/level/duelCast';

/** Braised: the one thing at this table that is certainly done. */
const cookedFish = draw(
  200,
  110,
  oval(100, 76, 98, 30, '#c9bfd3'),
  oval(100, 70, 98, 30, '#ffffff'),
  oval(100, 70, 76, 20, '#f0b66a'),
  path('M146 52L186 26Q178 52 188 76z', '#a9521f'),
  path('M12 58Q44 18 96 22Q136 26 156 54Q130 84 88 82Q38 80 12 58z', '#c8692c'),
  line('M70 30L60 72M92 28L82 76M114 32L104 74', '#7d3a15', 6),
  line('M28 46L40 58M40 46L28 58', '#fff3dc', 5),
  line('M56 44L76 52M98 58L120 50M78 68L96 64', '#58b85c', 6),
  disc(66, 60, 5, '#f8394b'),
  disc(112, 64, 5, '#f8394b'),
);

/**
 * The mother isn't one of the two duelists, so the script gets her skeleton and her bubble through
 * separate fields. Her bubble and the clip 妈妈 hold the same words, 真的假的？, and must be changed
 * together, or what is heard won't match what is read. The lightning stands at -245, the father's
 * place, not the young man's. In each round the good reply comes first, as a short choice with its
 * full wording. The lost scene ends with a walk to x 560, away from the table.
 */
export default duel23(9, {
  name: '第一次见岳父',
  title: '过了岳父岳母这一关',
  hint: '嘴甜，会干活，还得懂得让着长辈。',
  room: room('livingRoom'),
  music: 'playful',
  script: Level_23_9,
  fields: { lightSke: ref('闪电', Armature), npc2Spine: ref('岳母', Skeleton), npc2Talk: ref('岳母的话') },
  things: {
    岳母: duelist({ look: 'mum', hair: 'perm', hairColour: 'grey', marks: ['wrinkles'] }, -30, { size: 0.95 }),
    对手: duelist({ look: 'dad', hairColour: 'grey', mood: 'thinking' }, -245),
    主角: duelist({ look: 'clerk', holds: 'wrapped-gift' }, 230),
    岳母的话: duelBubble(-30, ['真的假的？']),
    闪电: lightning(-245),
    桌子: prop(clothTable({ width: 600 }), { y: -310 }),
    茶: prop(icon('teapot'), { x: -140, y: -162, width: 96 }),
    鱼: prop(cookedFish, { x: 40, y: -172, width: 140 }),
    米饭: prop(icon('cooked-rice'), { x: 152, y: -166, width: 84 }),
  },
  clips: {
    妈妈: { kind: 'speech', text: '真的假的？', voice: 'woman', mood: 'surprised' },
    爸爸: { kind: 'speech', text: '我谢谢你啊！', voice: 'man', mood: 'angry' },
  },
  rounds: [
    [
      '小伙子，做什么工作的呀？',
      ['修电脑的，您家网我包了', '修电脑的，您家网我包了！'],
      '您猜？猜中有奖',
      '在家躺着，很自由',
    ],
    ['会做饭吗？', ['四菜一汤，还带洗碗', '会，四菜一汤，还带洗碗。'], '会点，会点外卖', '您女儿会就行'],
    ['平时，陪长辈下棋吗？', ['陪，而且从来没赢过', '陪！而且从来没赢过。'], '陪，十步之内赢您', '我只会飞行棋'],
    [
      '两个人吵架了，怎么办？',
      ['我先认错，错哪儿她定', '我先认错，错在哪儿由她定。'],
      '大声的那个有理',
      '叫上各自的妈',
    ],
    [
      '你阿姨烧的鱼，咸不咸？',
      ['不咸，是米饭太淡了', '不咸！是这米饭太淡了。'],
      '咸得像喝了一口海',
      '鱼是笑着走的吗？',
    ],
  ],
  won: [
    play('对手', '开心'),
    say('岳母', '再添一碗饭！', 'happy'),
    play('主角', '思考'),
    say('对手', '好！小刘，我看你行！', 'happy'),
    say('主角', '叔叔……我姓王。', 'scared'),
    play('岳母', '惊讶'),
    play('主角', '惊讶'),
    say('对手', '哦，小刘啊，是下午那个。', 'surprised'),
    play('岳母', '大笑', 1),
  ],
  lost: [
    say('岳母', '嘴不甜，活不干，棋还想赢？', 'angry'),
    say('对手', '慢走啊，电梯在那边。'),
    play('主角', '难过'),
    moveTo('主角', { x: 560, y: -65 }, 0.9),
  ],
});
