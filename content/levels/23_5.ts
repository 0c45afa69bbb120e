/*
 * Lets the player finish verses for a poet who has forgotten his words, where the reply must rhyme
 * without being the textbook line. The verses come from the script's module and serve twice, as
 * the rounds and as the source of the hints, so the two can't drift apart. Both endings close on
 * the pupil facing a heap of books: in one the new poem has to be learnt by heart, in the other
 * three hundred of them.
 */
import { Armature, Skeleton } from '#engine';
import { Level_23_5, verses } from '../../src/script/game/Game_23/Level_23_5';
import { table } from '../art/furniture';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import { nothing } from '../art/wardrobe';
import { ref } from '../kit';
import { play, popUp, prop, say, show, sound, tell } from '../kit/level';
import { countLoss, duel23 } from '../kit/level/duel';
import { duelist, heap, lightning } from '../kit/level/duelCast';

/**
 * Takes the element after the line as the right reply and quotes it in full. It has to be plain
 * text: a pair of short and full wording would be joined by a comma here.
 */
const hints = verses.map(([, right]) => `课本上的原句不算，还得押韵：「${right}」`);

/**
 * The first hint is doubled to allow for the level's count: indices 0 and 1 both serve verse 1,
 * and index 2 serves verse 2. The classroom at zIndex 3 covers the courtyard scene, while pupil
 * and teacher at 4 and the books at 6 stay in front of it.
 */
export default duel23(5, {
  name: '李白忘词了',
  title: '帮李白接诗：要押韵，别背课本',
  // The level counts ahead.
  hint: [hints[0]!, ...hints],
  room: room('courtyard', { time: 'night' }),
  music: 'elegant',
  script: Level_23_5,
  fields: {
    blueSpine: ref('主角', Skeleton),
    pinkSpine: ref('对手', Skeleton),
    blueTalk: ref('mainSayNode'),
    pinkTalk: ref('npcSayNode'),
    lightSke: ref('闪电', Armature),
  },
  things: {
    对手: duelist(
      { look: 'scholar', beard: 'three', marks: ['rosy'], colour: '#f6f1f7', second: '#8fb7d8', animations: { zan: 'clap' } },
      -200,
    ),
    主角: duelist(
      {
        look: 'pupil',
        animations: { dianji: 'electrified', yun: 'dizzy' },
        slots: { 哭哭: { on: 'eyes', pictures: { 待机眼睛: nothing, 得意: icon('sunglasses') }, width: 130 } },
      },
      205,
      { size: 1.1, zIndex: 4 },
    ),
    教室: prop(room('classroom'), { hidden: true, zIndex: 3 }),
    老师: duelist('teacher', -200, { hidden: true, zIndex: 4 }),
    闪电: lightning(205),
    桌子: prop(table({ width: 250, height: 130 }), { y: -240 }),
    酒: prop(icon('sake'), { x: -50, y: -130, width: 96 }),
    纸: prop(icon('scroll'), { x: 55, y: -140, width: 90 }),
    课本: prop(heap(icon('orange-book')), { x: 190, y: -255, width: 330, hidden: true, zIndex: 6 }),
  },
  rounds: verses,
  won: [
    play('对手', '欢呼'),
    say('对手', '好诗！我全记下来了！', 'happy'),
    play('主角', '得意'),
    sound('magic'),
    show('教室', '老师'),
    tell('回到一千多年后……'),
    say('老师', '李白的新诗，全文背诵！', 'happy'),
    sound('thud'),
    popUp('课本'),
    say('主角', '我图什么呀！', 'sad'),
    play('主角', '哭', 0.8),
  ],
  lost: [
    play('对手', '摇头'),
    say('对手', '课本的不要，不押韵的也不要！', 'sad'),
    say('对手', '算了，我自己写三百首。'),
    sound('thud'),
    popUp('课本'),
    say('主角', '三百首？都要背？！', 'scared'),
    countLoss,
  ],
});
