import { Skeleton } from '#engine';
import { Level_24_3 } from '../../src/script/game/Game_24/Level_24_3';
import type { FigureRecord } from '../art/figure';
import { counter } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { room } from '../art/rooms';
import { ref } from '../kit';
import { area, hide, moveTo, play, popUp, prop, say, sound, type Thing } from '../kit/level';
import { duel24 } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

const proofs: Record<string, IconName> = {
  音箱: 'radio',
  报纸: 'rolled-up-newspaper',
  轮椅: 'manual-wheelchair',
  拖鞋: 'thong-sandal',
  奶茶: 'bubble-tea',
  玫瑰: 'rose',
  手机: 'mobile-phone',
  戒指: 'ring',
  镜子: 'mirror',
  火锅: 'pot-of-food',
  秤: 'balance-scale',
  跑鞋: 'running-shoe',
  小狗: 'dog-face',
  书包: 'backpack',
  游戏机: 'video-game',
  美颜: 'selfie',
  卸妆: 'lotion-bottle',
  旧照片: 'framed-picture',
};

/** The second to the last; the first is the rival. */
const others = {
  妈妈: 'mum',
  小伙: { look: 'man', hair: 'curly', glasses: 'round', wear: 'checked' },
  大叔: 'uncle',
  学生: 'pupil',
  网红: { look: 'beauty', hairColour: 'pink', glasses: 'sun' },
} satisfies Record<string, FigureRecord['look'] | FigureRecord>;
type Other = keyof typeof others;
const OUTSIDE = -620;
const visitor = (who: Parameters<typeof duelist>[0]) => {
  const record = typeof who === 'string' ? { look: who } : who;
  return duelist({ ...record, animations: { zou: 'walk' } } as FigureRecord, OUTSIDE, { also: ['zou', 'shuohua', 'daiji'] });
};

export default duel24(3, {
  name: '请证明你是你',
  title: '帮六个人开出证明',
  hint: '别按规矩来：想想看，什么东西一拿出来，他马上就藏不住了？',
  room: room('bank'),
  music: 'playful',
  script: Level_24_3,
  lives: 2,
  fields: {
    NodeAniArr: ['对手', ...Object.keys(others)].map((name) => ref(name, Skeleton)),
    baoan: ref('保安'),
    place: ref('窗口前'),
  },
  things: {
    窗口前: area({ x: -170, y: 0, width: 10, height: 10 }),
    主角: duelist('secretary', 215),
    柜台: prop(counter({ width: 240, height: 190 }), { x: 235, y: -215 }),
    对手: visitor('grandpa'),
    ...(Object.fromEntries(Object.entries(others).map(([name, who]) => [name, visitor(who)])) as Record<Other, Thing>),
    孩子: duelist('boy', -45, { size: 0.85, hidden: true, zIndex: 3 }),
    狗: duelist('dog', -40, { size: 0.85, hidden: true, zIndex: 3 }),
    保安: duelist('policeman', -760, { plays: '走' }),
  },
  speakers: { 1: '妈妈', 2: '小伙', 3: '大叔', 4: '学生', 5: '网红' },
  pictures: Object.fromEntries(Object.entries(proofs).map(([name, drawing]) => [name, icon(drawing, { size: 172 })])),
  rounds: [
    ['我要证明，我还活着！', ['音箱', '来，您跳一段。'], ['报纸', '您先看会儿报纸。'], ['轮椅', '您先坐下歇歇。']],
    ['我要证明，我是孩子他妈！', ['拖鞋', '您把拖鞋举起来。'], ['奶茶', '孩子，谁买奶茶跟谁走？'], ['玫瑰', '来，闻闻花香。']],
    ['我要证明，我单身！', ['手机', '看看谁给您发消息。'], ['戒指', '您戴上戒指试试。'], ['镜子', '您自己照照镜子。']],
    ['我要证明，我在减肥！', ['火锅', '来，闻闻这锅。'], ['秤', '您上秤称称。'], ['跑鞋', '这鞋底，怎么是新的？']],
    ['我要证明，作业写完了！', ['小狗', '让你家狗打个嗝。'], ['书包', '打开书包看看。'], ['游戏机', '这是什么作业？']],
    ['我要证明，我就是我！', ['美颜', '开个美颜，再对照片。'], ['卸妆', '您先卸个妆。'], ['旧照片', '这张是您爷爷吧？']],
  ],
  lists: {
    办成1: [play('对手', '跳舞'), say('对手', '瞧，比你还活！', 'happy')],
    办成2: [popUp('孩子'), play('孩子', '跪'), say('妈妈', '看，他跪下了！', 'happy'), hide('孩子')],
    办成3: [play('小伙', '哭'), say('小伙', '全是催快递的……', 'sad')],
    办成4: [play('大叔', '哭'), say('大叔', '我……就闻闻！', 'sad')],
    办成5: [popUp('狗'), play('学生', '得意'), say('学生', '它打嗝，数学味的！', 'happy'), hide('狗')],
    办成6: [play('网红', '喜欢'), say('网红', '这才是我嘛！', 'happy')],
    没办成: [sound('alarm'), say('保安', '材料不齐，跟我走！', 'angry')],
  },
  won: [
    play('主角', '欢呼'),
    say('主角', '下班啦！', 'happy'),
    play('保安', '走'),
    moveTo('保安', { x: -120, y: -66 }, 0.8),
    play('保安', '待机'),
    say('保安', '等等，请证明你下班了。'),
    play('主角', '惊讶', 0.7),
    play('主角', '哭', 0.9),
  ],
  lost: [play('主角', '难过'), say('主角', '两个人没办成，我被投诉了……', 'sad')],
  revived: [play('主角', 'daiji')],
});
