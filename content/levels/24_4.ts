import { Sprite } from '#engine';
import { Level_24_4 } from '../../src/script/game/Game_24/Level_24_4';
import { icon, type IconName } from '../art/icons';
import { room, type RoomKind } from '../art/rooms';
import { component, ref } from '../kit';
import { area, hide, play, popUp, prop, say, sound, thing, type Thing } from '../kit/level';
import { duel24 } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

const presents: Record<string, IconName> = {
  小龙虾: 'lobster',
  玫瑰: 'rose',
  口红: 'lipstick',
  披萨: 'pizza',
  戒指: 'ring',
  灯泡: 'light-bulb',
  猕猴桃: 'kiwi-fruit',
  小猫: 'cat-face',
  围巾: 'scarf',
  大面包: 'baguette-bread',
  布熊: 'teddy-bear',
  白云: 'cloud',
  火锅: 'pot-of-food',
  同心锁: 'locked',
  房子: 'house-with-garden',
};
const places: readonly RoomKind[] = ['park', 'beach', 'market', 'cinema', 'restaurant'];

export default duel24(4, {
  name: '吃货女友的暗号',
  title: '猜中女朋友想要的礼物',
  hint: '浪漫，又不能当饭吃。',
  room: room('park'),
  music: 'elegant',
  script: Level_24_4,
  fields: { beijing: ref('背景'), liwu: ref('礼物', Sprite) },
  things: {
    背景: area({ width: 750, height: 1250 }),
    ...(Object.fromEntries(
      places.map((place, i) => [`地点${i + 1}`, prop(room(place), { x: -750 * i, inside: '背景' })]),
    ) as Record<'地点1', Thing>),
    对手: duelist(
      { look: 'woman', hair: 'bob', wear: 'sundress', colour: '#ffb84d', animations: { kaixin: 'happy', haixiu: 'shy', zou: 'walk' } },
      -185,
    ),
    主角: duelist({ look: 'man', wear: 'sweater', colour: '#5a8fe0', animations: { qinqin: 'love' } }, 190),
    礼物: thing({ x: 0, y: -90, width: 150, height: 150, hidden: true, zIndex: 8 }, component(Sprite, { sizeMode: 'custom' })),
    心: prop(icon('two-hearts'), { x: 0, y: 120, width: 130, hidden: true, zIndex: 9 }),
    钻戒: prop(icon('ring'), { x: 0, y: -60, width: 150, hidden: true, zIndex: 9 }),
  },
  clips: { 亲: { kind: 'tone', name: 'pop' } },
  pictures: Object.fromEntries(Object.entries(presents).map(([name, drawing]) => [name, icon(drawing, { size: 172 })])),
  rounds: [
    ['人家想要，又红又热烈的！', ['小龙虾', '麻辣小龙虾，三斤！'], ['玫瑰', '九十九朵玫瑰！'], ['口红', '大红色口红！']],
    ['人家想要，圆圆的，会发亮的！', ['披萨', '披萨！油光锃亮！'], ['戒指', '银戒指一枚！'], ['灯泡', '灯泡，一百瓦！']],
    ['人家想要，毛茸茸的！', ['猕猴桃', '猕猴桃，一大箱！'], ['小猫', '小猫，刚满月！'], ['围巾', '我亲手织的围巾！']],
    ['人家想要，能抱着睡的！', ['大面包', '一米长的大面包！'], ['布熊', '大布熊一只！'], ['白云', '给你摘朵白云！']],
    ['人家想要，能过一辈子的！', ['火锅', '鸳鸯锅，终身会员！'], ['同心锁', '同心锁，钥匙扔啦！'], ['房子', '房子，还贷三十年！']],
  ],
  won: [
    hide('心', '礼物'),
    play('主角', '跪'),
    popUp('钻戒'),
    say('主角', '那……这个呢？嫁给我！', 'happy'),
    play('对手', '吃', 0.8),
    sound('crash'),
    hide('钻戒'),
    play('主角', '惊讶'),
    say('对手', '嘎嘣脆！我愿意！还有吗？', 'happy'),
    play('主角', '哭', 0.9),
  ],
  lost: [say('主角', '她跟卖烤串的走了……', 'sad'), play('主角', '哭', 0.9)],
  revived: [play('主角', 'daiji')],
});
