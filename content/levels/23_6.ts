/*
 * Runs a haggle over a cabbage at a market stall, where agreeing with the seller's own words
 * brings the price down. The price lives in the spoken lines alone, so the rounds only make sense
 * in their order. Touching the goods is a side joke: it answers with a sound, a shake and a tip,
 * apart from the replies.
 */
import { Armature } from '#engine';
import { Level_23_6 } from '../../src/script/game/Game_23/Level_23_6';
import { icon } from '../art/icons';
import { props } from '../art/props';
import { room } from '../art/rooms';
import { ref } from '../kit';
import { finish, freely, jumpBy, onTap, play, prop, say, shake, show, sound } from '../kit/level';
import { duel23 } from '../kit/level/duel';
import { duelist, heap, lightning } from '../kit/level/duelCast';

/**
 * Builds the tap handler for one of the goods. The words become part of the name given to
 * finish(), so 白菜 finishes 'tip_摸一下，涨五毛！'. The const type parameter keeps the name as a literal
 * instead of widening it to string.
 */
const dearer = <const N extends string>(name: N, words: string) =>
  freely(onTap(sound('coin'), shake(name, 0.3, 8), finish(`tip_${words}`)));

/**
 * The good replies come first and name the falling price: eight at the start, then seven, six,
 * four and three, which the seller repeats in the last round. A changed number must therefore be
 * changed in the next lines too. 通电了 is a second, glowing figure, hidden on the same spot as 主角;
 * the lightning strikes at 185 as well, so these three positions have to move together.
 */
export default duel23(6, {
  name: '砍价王',
  title: '把白菜砍到三块',
  hint: '别求她便宜：她说什么，就顺着什么说。',
  room: room('market', { time: 'day' }),
  music: 'playful',
  script: Level_23_6,
  fields: { lightSke: ref('闪电', Armature), lightMain: ref('通电了') },
  things: {
    对手: duelist({ look: 'shopkeeper', mood: 'sly', animations: { cuo: 'cry' } }, -195),
    主角: duelist(
      { look: 'man', wear: 'hoodie', colour: '#4d9de0', holds: 'shopping-bags', animations: { cuo: 'proud' } },
      185,
    ),
    通电了: duelist(
      {
        look: 'man',
        hair: 'spiky',
        hairColour: '#ffb02e',
        skin: '#fff6b8',
        wear: 'hoodie',
        colour: '#ffe066',
        animations: { daiji: 'shiver' },
      },
      185,
      { hidden: true },
    ),
    闪电: lightning(185),
    萝卜: prop(icon('carrot'), { x: -60, y: -108, width: 84 }),
    番茄: prop(icon('tomato'), { x: 62, y: -112, width: 76 }),
    白菜: prop(icon('leafy-green'), { x: 0, y: -82, width: 130 }),
    筐: prop(props.crate(), { x: 0, y: -220, width: 190 }),
    白菜山: prop(heap(icon('leafy-green')), { x: 190, y: -190, width: 330, hidden: true, zIndex: 5 }),
  },
  touches: {
    白菜: dearer('白菜', '摸一下，涨五毛！'),
    萝卜: dearer('萝卜', '看一眼，涨三毛！'),
    番茄: dearer('番茄', '捏一下，算你买了！'),
  },
  // She comes down by herself, whatever he replies: only he names prices.
  rounds: [
    [
      '白菜八块！亲妈来了也不打折！',
      ['那我叫您亲妈来试试', '巧了，您亲妈住我家隔壁。七块！'],
      ['八块？行，来十斤', '八块？行，来十斤！咦，没砍价？'],
      ['能不能……九块？', '能不能……九块？糟，喊高了！'],
    ],
    [
      '刚拔的，新鲜着呢！',
      ['难怪，它还没睡醒', '难怪叫它不理我，没睡醒！六块！'],
      ['哇，那我加两块', '哇，那我加两块！哎，加反了！'],
      ['起得早，该多给点', '起得早，该多给点！咦，给谁？'],
    ],
    [
      '多水灵，一掐一包水！',
      ['水按水费算，菜按菜价算', '水按水费算，菜按菜价，四块！'],
      ['我就喜欢喝贵的水', '我就喜欢喝贵的水！钱包不喜欢……'],
      ['真水灵，贵点也值', '真水灵，贵点也值！糟，夸过头了！'],
    ],
    [
      '这价我都亏，晚上得哭！',
      ['您放心哭，纸巾我出', '您放心哭，纸巾我出。三块！'],
      ['您别哭，我给二十', '您别哭，我给二十！哎，该我哭了！'],
      ['别哭，我全要了', '别哭，我全要了！哎，买多了！'],
    ],
    [
      '服了你了，三块！要几斤？',
      ['来一片，兔子过生日', '来一片叶子，我家兔子过生日。'],
      ['还是按八块算吧', '还是按八块算吧！哎，白砍了！'],
      ['三块？太便宜了吧', '三块？太便宜了吧！哎，我帮谁呢？'],
    ],
  ],
  won: [
    play('对手', '惊讶', 1),
    say('对手', '小伙子，明天来我摊上帮忙吧！', 'happy'),
    say('主角', '一天多少钱？再高点行吗？', 'sly'),
    play('对手', '大笑', 1),
  ],
  lost: [
    show('白菜山'),
    sound('thud'),
    jumpBy('白菜山', { x: 0, y: 0, height: 60 }, 0.4),
    say('主角', '咦？我买了一车白菜？', 'sad'),
    play('主角', '哭'),
  ],
});
