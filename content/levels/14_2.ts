import { icon, type IconName } from '../art/icons';
import { speechBubble } from '../art/panels';
import { room, type RoomKind } from '../art/rooms';
import { label, node, sprite } from '../kit';
import {
  checkWin,
  drag,
  dropped,
  hide,
  jumpBy,
  level14,
  lose,
  LOW_PICTURE,
  nextPage,
  popUp,
  prop,
  say,
  shake,
  show,
  slot,
  sound,
  thing,
  type Ends,
  type Slot,
  type Thing,
} from '../kit/level';

interface Guest {
  name: string;
  look: IconName;
  home: RoomKind;
  wish: string;
  gift: readonly [name: string, look: IconName];
  thanks: string;
}

/** Each complains, gets the right present, and thanks for it. */
const guests: readonly Guest[] = [
  {
    name: '鼠',
    look: 'rat',
    home: 'kitchen',
    wish: '别发奖金，发点香的！',
    gift: ['奶酪', 'cheese-wedge'],
    thanks: '香！明年还加班！',
  },
  {
    name: '牛',
    look: 'ox',
    home: 'office',
    wish: '我都累成马了…',
    gift: ['咖啡', 'hot-beverage'],
    thanks: '续上了！还能犁两亩！',
  },
  {
    name: '虎',
    look: 'tiger',
    home: 'mountain',
    wish: '牙疼，三天没凶人了。',
    gift: ['牙刷', 'toothbrush'],
    thanks: '嗷呜——薄荷味的！',
  },
  {
    name: '兔',
    look: 'rabbit',
    home: 'bar',
    wish: '熬夜熬得眼睛通红…',
    gift: ['墨镜', 'sunglasses'],
    thanks: '看不见红，就不算熬夜！',
  },
  {
    name: '龙',
    look: 'dragon',
    home: 'sky',
    wish: '嗓子哑了，喷不出火。',
    gift: ['辣椒', 'hot-pepper'],
    thanks: '咳！火来啦！',
  },
  {
    name: '蛇',
    look: 'snake',
    home: 'bedroom',
    wish: '天一冷，我就脚冷。',
    gift: ['袜子', 'socks'],
    thanks: '暖和！咦，我有脚吗？',
  },
  {
    name: '马',
    look: 'horse',
    home: 'field',
    wish: '我都累成狗了…',
    gift: ['小床', 'bed'],
    thanks: '今天谁也别骑我！',
  },
  {
    name: '羊',
    look: 'ram',
    home: 'salon',
    wish: '理发师说：只剪一点点。',
    gift: ['围巾', 'scarf'],
    thanks: '这羊毛…怎么有点眼熟？',
  },
  {
    name: '猴',
    look: 'monkey',
    home: 'forest',
    wish: '山里没老虎，该轮到我了。',
    gift: ['王冠', 'crown'],
    thanks: '本王宣布：放假！',
  },
  {
    name: '鸡',
    look: 'rooster',
    home: 'village',
    wish: '我天天叫醒大家，谁叫我？',
    gift: ['闹钟', 'alarm-clock'],
    thanks: '你打鸣，我补觉！',
  },
  { name: '狗', look: 'dog', home: 'park', wish: '我都累成人了…', gift: ['骨头', 'bone'], thanks: '汪！做狗真好！' },
  {
    name: '猪',
    look: 'pig',
    home: 'restaurant',
    wish: '我在减肥，千万别喂我。',
    gift: ['蛋糕', 'shortcake'],
    thanks: '吃饱了，才有力气减！',
  },
];

/** So many presents lie in the bar at once. */
const SHOWN = 4;

const things: Record<string, Thing> = {};
const bar: Record<string, Slot<string, Ends>> = {};
guests.forEach(({ name, look, wish, gift: [gift, picture], thanks }, i) => {
  const page = `bg_${i + 1}`;
  const next = guests[i + SHOWN]?.gift[0];
  things[name] = prop(icon(look), { inside: page, y: -190, width: 330 });
  things[`${name}的愿望`] = thing(
    { inside: page, y: 100, width: 480, height: 150 },
    sprite(speechBubble({ width: 480, height: 150 })),
    node('words', { y: 8, width: 430, height: 90, color: 0x4b2f3f }, label(wish, { size: 40, overflow: 'shrink' })),
  );
  things[`${name}的${gift}`] = prop(icon(picture), { inside: page, x: 210, y: -310, width: 130, hidden: true });
  bar[gift] = slot(
    icon(picture),
    dropped(
      name,
      { adds: [gift] },
      hide(gift, `${name}的愿望`),
      popUp(`${name}的${gift}`),
      jumpBy(name, { height: 90, jumps: 2 }),
      say(name, thanks, 'happy'),
      next ? show(next) : [],
      nextPage(i + 1),
      checkWin(),
    ),
  );
});
bar['火锅'] = slot(
  icon('pot-of-food'),
  ...guests.map(({ name }) =>
    dropped(name, {}, hide(`${name}的愿望`), shake(name, 0.6, 14), say(name, '等等，锅里要放谁？', 'scared'), lose()),
  ),
);

export default level14(2, {
  name: '生肖年终奖',
  title: '给十二生肖发对年终奖',
  hint: '听清楚它抱怨什么，再从下面挑一样送过去。火锅…就别端出来了。',
  answer: guests.map(({ name, gift: [gift] }) => `${name}：${gift}`),
  room: room('sky', LOW_PICTURE),
  music: 'festive',
  data: { downTimeNum: 150, correctAudio: true, errorAudio: true },
  pages: guests.map(({ home }) => ({ ...room(home, LOW_PICTURE), sharpness: 0.9 })),
  things,
  states: { win: guests.map(({ gift: [gift] }) => gift) },
  bar,
  later: guests.slice(SHOWN).map(({ gift: [gift] }) => gift),
  shuffled: true,
  won: [sound('cheer'), jumpBy('猪', { height: 120, jumps: 3 }, 0.9), say('猪', '明年，我们还做同事！', 'happy')],
  lost: [sound('gong')],
  roads: {
    win: guests.map(({ name, gift: [gift] }) => drag(gift, name)),
    lose: [drag('奶酪', '鼠'), drag('火锅', '牛')],
  },
});
