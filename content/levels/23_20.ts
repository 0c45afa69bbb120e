import { Level_23_20 } from '../../src/script/game/Game_23/Level_23_20';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc } from '../art/shapes';
import { hide, meanwhile, play, popUp, prop, say, shake, show, sound, step } from '../kit/level';
import { duel23 } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

/** Whoever talks on the phone is seen in it. */
const phone = draw(
  340,
  640,
  box(0, 0, 340, 640, 44, '#2b2238'),
  box(16, 44, 308, 540, 14, '#cfe6ff'),
  box(16, 470, 308, 114, 14, '#9fc4ee'),
  box(130, 18, 80, 10, 5, '#5b4a78'),
  disc(170, 612, 14, '#5b4a78'),
);
const WINDOW = { x: -195, y: 10 };
const headset = { hat: 'headphones', wear: 'shirt' } as const;

export default duel23(20, {
  name: '请转人工',
  title: '转到真正的人工客服',
  hint: '别跟着它的按键走！它说自己是人，就想办法让它露馅。',
  room: room('livingRoom', { accent: '#5aa9e6', seed: 8 }),
  music: 'playful',
  script: Level_23_20,
  lives: 2,
  things: {
    手机: prop(phone, WINDOW),
    对手: duelist({ look: 'secretary', ...headset, colour: '#fbf4fa' }, WINDOW.x, { size: 0.94 }),
    机器脸: prop(icon('robot'), { x: WINDOW.x, y: 45, width: 220, hidden: true, zIndex: 3 }),
    真人: duelist({ look: 'mum', ...headset, colour: '#ff9f5a' }, WINDOW.x, { size: 0.94, hidden: true }),
    主角: duelist({ look: 'man', hair: 'spiky', wear: 'tshirt', colour: '#7bc47f', holds: 'mobile-phone' }, 200),
    包裹: prop(icon('package'), { x: 40, y: -250, width: 110 }),
  },
  sounds: { 喘息: { kind: 'music', mood: 'elegant' } },
  rounds: [
    ['您好！退款请按一，不退请按二。', ['我按井号，转人工', '我按井号！转人工！'], '我按一！按了！', '能按回车吗？'],
    ['请说出，您要什么服务。', ['人！活的！会喘气的！', '要人！活的！会喘气的！'], '我要退款！', '陪我聊聊天'],
    ['前面还有九百九十九位。', ['他们都是我，我先来', '他们都是我！让我先来！'], '那我再等等……', '我插个队行吗？'],
    ['您好，我是真人小美，哔——', ['小美，“哔”是谁？', '小美，那个“哔”，是谁？'], '小美声音真好听', '太好了，是真人！'],
    ['系统……不，我很抱歉。', ['那你选出所有红绿灯', '那请你，选出所有的红绿灯！'], '没关系，爱你哦', '你老板是谁？'],
    ['验证失败……我只能转真人了。', ['快转！我数到三', '快转！一、二……'], '别走，再聊会儿', '算了，不退了'],
  ],
  lists: {
    利世: [meanwhile(sound('alarm')), popUp('机器脸'), shake('机器脸', 0.4)],
    overGame1: [
      play('主角', '哭'),
      say('对手', '请听完，三小时的音乐。', 'happy'),
      say('主角', '音乐还挺好听……', 'sad'),
      step({ type: 'over' }),
    ],
    overGame2: [say('对手', '感谢来电，请打五星！', 'happy'), play('主角', '生气', 0.9), step({ type: 'over' })],
  },
  won: [
    hide('对手', '机器脸'),
    meanwhile(sound('magic')),
    show('真人'),
    say('真人', '您好，真人客服……儿子？！', 'surprised'),
    play('主角', '惊讶'),
    say('主角', '妈？！', 'scared'),
    play('真人', '生气'),
    say('真人', '又乱买东西！退什么退！', 'angry'),
    play('主角', '哭', 0.9),
  ],
  lost: [],
  revived: [play('对手', 'daiji'), play('主角', 'daiji')],
});
