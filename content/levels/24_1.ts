/*
 * Runs a corner shop where a customer asks for eight riddling things and takes the cow if three
 * are lacking. Replies are chosen by picture: the first text of a pair is a key into the pictures,
 * the second is what the shopkeeper says. Customers stand in a queue built from two nested areas,
 * the outer one enlarged and the inner one shrunk again. The cow waits between the two sides,
 * since both endings are about her.
 */
import { Armature } from '#engine';
import { Level_24_1 } from '../../src/script/game/Game_24/Level_24_1';
import { icon, type IconName } from '../art/icons';
import { room } from '../art/rooms';
import { ref } from '../kit';
import { area, faceLeft, meanwhile, moveBy, moveTo, play, say, scaleTo, sound, wait } from '../kit/level';
import { duel24 } from '../kit/level/duel';
import { duelist, lightning } from '../kit/level/duelCast';

/** Whoever comes next waits right beside the picture. */
const QUEUE = 1.2;
/**
 * The customer, her lightning and the queue are all placed from this x. The queue's area lies at
 * -185 + 192.753 * 1.2, about 46.3, so an inner x of -192.753 falls exactly on the counter. The
 * inner area starts at -492.753, which comes out at -545, and its scale of 1 / 1.2 brings the
 * waiting guest back to normal size.
 */
const COUNTER = -185;
/** She laughs behind the other hand. */
const guest = { look: 'auntie', holds: { left: 'handbag' } } as const;

/**
 * Needs an entry for each of the 24 replies, three in each of eight rounds. The keys are plain
 * strings, so a misspelt name isn't caught by the compiler, while a wrong icon name is.
 */
const goods: Record<string, IconName> = {
  热狗: 'hot-dog',
  小狗: 'dog-face',
  布熊: 'teddy-bear',
  蜗牛: 'snail',
  奶牛: 'cow',
  牛排: 'cut-of-meat',
  爆米花: 'popcorn',
  玫瑰: 'rose',
  郁金香: 'tulip',
  手机: 'mobile-phone',
  公鸡: 'rooster',
  鸡腿: 'poultry-leg',
  奖杯: 'trophy',
  奶茶: 'bubble-tea',
  啤酒: 'beer-mug',
  降落伞: 'parachute',
  雨伞: 'closed-umbrella',
  湿伞: 'umbrella-with-rain-drops',
  壁虎: 'lizard',
  老虎: 'tiger-face',
  豹子: 'leopard',
  拥抱: 'hugging-face',
  飞钱: 'money-with-wings',
  信用卡: 'credit-card',
};

/**
 * Hints and rounds run in parallel, eight of each. In the lost scene the customer's move is
 * wrapped in meanwhile, so that she and the cow leave together in the same 1.2 seconds. Her move
 * is relative and ends at x -685; the cow's is absolute and ends at -600, a little behind her.
 */
export default duel24(1, {
  name: '什么都有小卖部',
  title: '别缺货，保住奶牛',
  hint: [
    '别想真的，想字面：不会叫的狗，能吃。',
    '背着房子的牛，爬得特别慢。',
    '越嚼越香的花，看电影时吃。',
    '能打电话的“鸡”，人人揣在兜里。',
    '装不了水的杯，得了第一才有。',
    '下雨没用的伞，跳飞机才用。',
    '爬墙的虎，尾巴断了还会长。',
    '不花钱的，张开双臂就有。',
  ],
  room: room('shop'),
  music: 'playful',
  script: Level_24_1,
  fields: { lightSkeMain1: ref('闪电', Armature), lightSkeMain2: ref('大妈的闪电', Armature), zhan: ref('排队的') },
  things: {
    牛: duelist('cow', 12, { size: 0.72, y: -80 }),
    队伍: area({ x: COUNTER + 192.753 * QUEUE, y: 0, width: 100, height: 100, scale: QUEUE }),
    排队的: area({ x: -492.753, y: 0, width: 100, height: 100, inside: '队伍', scale: 1 / QUEUE }),
    下一位: duelist(guest, 0, { inside: '排队的', plays: '走' }),
    对手: duelist(guest, COUNTER),
    主角: duelist({ look: 'man', wear: 'apron', colour: '#35a5f5' }, 205),
    大妈的闪电: lightning(COUNTER),
    闪电: lightning(205),
  },
  pictures: Object.fromEntries(Object.entries(goods).map(([name, drawing]) => [name, icon(drawing, { size: 172 })])),
  rounds: [
    [
      '缺三样，牛归我！一，不会叫的狗！',
      ['热狗', '热狗一根，保证不叫。'],
      ['小狗', '这只不叫……汪！'],
      ['布熊', '这只也不叫，就是胖了点。'],
    ],
    [
      '二，背着房子的牛！',
      ['蜗牛', '蜗牛一头，独栋带院。'],
      ['奶牛', '这头……房子还在还贷。'],
      ['牛排', '这头搬家了。'],
    ],
    [
      '三，越嚼越香的花！',
      ['爆米花', '爆米花，刚开的。'],
      ['玫瑰', '您嚼慢点，有刺。'],
      ['郁金香', '闻着香，嚼着……您试试？'],
    ],
    [
      '四，能打电话的鸡！',
      ['手机', '手机，还会拍照呢。'],
      ['公鸡', '它只接早上的电话。'],
      ['鸡腿', '喂？喂？油得很。'],
    ],
    [
      '五，装不了水的杯！',
      ['奖杯', '奖杯，专装面子。'],
      ['奶茶', '装不了水，装了奶茶。'],
      ['啤酒', '喝完就装得下了。'],
    ],
    [
      '六，下雨没用的伞！',
      ['降落伞', '降落伞，只打晴天。'],
      ['雨伞', '下雨……它可太有用了。'],
      ['湿伞', '这把正用着呢，还滴水。'],
    ],
    [
      '七，爬墙的虎！',
      ['壁虎', '壁虎，还帮您抓蚊子。'],
      ['老虎', '它说它恐高。'],
      ['豹子', '它说它姓豹，不姓虎。'],
    ],
    [
      '最后第八样，不花钱的！',
      ['拥抱', '来，抱一个，这个不收钱。'],
      ['飞钱', '这个花得最快。'],
      ['信用卡', '今天不花，下月一起花。'],
    ],
  ],
  won: [
    play('对手', '哭'),
    say('对手', '算你行……牛我不要了！', 'sad'),
    play('牛', '欢呼'),
    say('牛', '保住啦！', 'happy'),
    play('对手', '得意'),
    say('对手', '那来杯牛奶，现挤的！', 'sly'),
    sound('boing'),
    meanwhile(moveTo('牛', { x: 12, y: -50 }, 0.3)),
    scaleTo('牛', 1.35, 0.3),
    say('牛', '挤？我只挤过地铁！', 'scared'),
    play('对手', '大笑'),
    play('主角', '大笑', 1.2),
  ],
  lost: [
    play('主角', '难过'),
    say('对手', '缺了三样！牛，归我啦！', 'happy'),
    say('牛', '我就知道……', 'sad'),
    faceLeft('牛', '对手'),
    play('牛', '走'),
    play('对手', '走'),
    play('主角', '哭'),
    meanwhile(moveBy('对手', { x: -500 }, 1.2)),
    moveTo('牛', { x: -600, y: -80 }, 1.2),
    wait(0.3),
  ],
});
