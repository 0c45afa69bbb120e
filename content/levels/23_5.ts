import { Armature } from '#engine';
import { Level_23_5 } from '../../src/script/game/Game_23/Level_23_5';
import { table } from '../art/furniture';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import { ref } from '../kit';
import { play, popUp, prop, say, show, sound, tell } from '../kit/level';
import { duel23 } from '../kit/level/duel';
import { duelist, heap, lightning } from '../kit/level/duelCast';

export default duel23(5, {
  name: '李白忘词了',
  title: '帮李白接出下一句',
  hint: '课本上的原句不算！自己编一句，还得押韵。',
  room: room('courtyard', { time: 'night' }),
  music: 'elegant',
  script: Level_23_5,
  fields: { lightSke: ref('闪电', Armature) },
  things: {
    对手: duelist(
      { look: 'scholar', beard: 'three', marks: ['rosy'], colour: '#f6f1f7', second: '#8fb7d8', animations: { zan: 'clap' } },
      -200,
    ),
    主角: duelist({ look: 'pupil', animations: { deyi: 'proud', dianji: 'electrified', yun: 'dizzy' } }, 205, { size: 1.1, zIndex: 4 }),
    教室: prop(room('classroom'), { hidden: true, zIndex: 3 }),
    老师: duelist('teacher', -200, { hidden: true, zIndex: 4 }),
    闪电: lightning(205),
    桌子: prop(table({ width: 250, height: 130 }), { y: -240 }),
    酒: prop(icon('sake'), { x: -50, y: -130, width: 96 }),
    纸: prop(icon('scroll'), { x: 55, y: -140, width: 90 }),
    课本: prop(heap(icon('orange-book')), { x: 190, y: -190, width: 330, hidden: true, zIndex: 6 }),
  },
  rounds: [
    ['床前明月光……下句是啥？', '我饿得发慌', '疑是地上霜', '月亮好圆呀'],
    ['春眠不觉晓……', '迟到罚不少', '处处闻啼鸟', '再睡五分钟'],
    ['白日依山尽……', '加班没有劲', '黄河入海流', '太阳下班了'],
    ['锄禾日当午……', '西瓜两块五', '汗滴禾下土', '好热好热呀'],
    ['离离原上草……', '我头发更少', '一岁一枯荣', '牛说真好吃'],
    ['两个黄鹂鸣翠柳……', '我妈喊我快点走', '一行白鹭上青天', '叽叽喳喳叽叽喳'],
    ['飞流直下三千尺……', '水费单子三张纸', '疑是银河落九天', '哗啦哗啦哗啦啦'],
    ['问君能有几多愁？', '工资不够买块肉', '恰似春水向东流', '没有，我挺开心'],
  ],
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
    say('对手', '算了，我自己写三百首。'),
    sound('thud'),
    popUp('课本'),
    say('主角', '三百首？都要背？！', 'scared'),
  ],
});
