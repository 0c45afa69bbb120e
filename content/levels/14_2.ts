/*
 * Sets up a level against the clock in which six presents go to the animals whose complaints ask
 * for them. Two lists drive it: guests still wait, served already have theirs, and everybody joins
 * them to number the pages. The loops fill the shared records things and bar while the module
 * loads, and the level object takes both, so it has to come last. A right drop adds the present's
 * name as a state, and those six names are the win states; a wrong present gets a refusal and adds
 * none.
 */
import { icon, type IconName } from '../art/icons';
import { cloud } from '../art/landscape';
import { speechBubble } from '../art/panels';
import { draw } from '../art/picture';
import { room, type RoomKind } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { label, node, sprite } from '../kit';
import {
  checkWin, drag, dropped, fadeTo, finish, freely, goOn, hide, judge, jumpBy, letTouch, level14, lose, LOW_PICTURE, meanwhile,
  moveTo, onTap, popUp, prop, reach, run, say, shake, show, slot, sound, stretchTo, tell, thing, wait, WARNED, type Ends,
  type Slot, type Thing,
} from '../kit/level';

/**
 * The name is also a key: it names the animal in things and is the stem of others such as 鼠的年终奖
 * and 装鼠的锅, so no two animals may share one.
 */
interface Animal {
  name: string;
  look: IconName;
  home: RoomKind;
  /** How the present is worn or eaten, from the animal's middle. */
  used: { picture: IconName; x: number; y: number; width: number; angle?: number };
  thanks: string;
}

interface Guest extends Animal {
  wish: string;
  /**
   * The first part is the key in bar, the state a right drop adds and the entry in the win list,
   * so it has to be unique. The icon may differ from used.picture: 辣椒 lies in the bar as
   * hot-pepper and appears on 龙 as fire.
   */
  gift: readonly [name: string, look: IconName];
  /** The answer to anything else. */
  refuses: string;
}

/** Each complains, gets the right present, and thanks for it. */
const guests: readonly Guest[] = [
  {
    name: '鼠',
    look: 'rat',
    home: 'kitchen',
    wish: '别发奖金，发点香的！',
    gift: ['奶酪', 'cheese-wedge'],
    used: { picture: 'cheese-wedge', x: -150, y: -12, width: 100 },
    refuses: '这个不香。',
    thanks: '香！明年还加班！',
  },
  {
    name: '牛',
    look: 'ox',
    home: 'office',
    wish: '我都累成马了…',
    gift: ['咖啡', 'hot-beverage'],
    used: { picture: 'hot-beverage', x: -168, y: 20, width: 100 },
    refuses: '这个…不提神。',
    thanks: '还能再犁两亩！',
  },
  {
    name: '虎',
    look: 'tiger',
    home: 'mountain',
    wish: '牙疼，三天没凶人了。',
    gift: ['牙刷', 'toothbrush'],
    used: { picture: 'toothbrush', x: -150, y: -8, width: 100 },
    refuses: '嗷…硌牙！',
    thanks: '嗷呜！薄荷味的！',
  },
  {
    name: '兔',
    look: 'rabbit',
    home: 'bar',
    wish: '熬夜熬得眼睛通红…',
    gift: ['墨镜', 'sunglasses'],
    used: { picture: 'sunglasses', x: -92, y: 24, width: 120 },
    refuses: '这遮不住红眼睛呀！',
    thanks: '看不见，就没熬夜！',
  },
  {
    name: '龙',
    look: 'dragon',
    home: 'sky',
    wish: '嗓子哑了，喷不出火。',
    gift: ['辣椒', 'hot-pepper'],
    used: { picture: 'fire', x: -172, y: 50, width: 120, angle: 90 },
    refuses: '咳…不够劲！先发别人！',
    thanks: '咳！火来啦！',
  },
  {
    name: '蛇',
    look: 'snake',
    home: 'bedroom',
    wish: '天一冷，我就脚冷。',
    gift: ['袜子', 'socks'],
    used: { picture: 'socks', x: 138, y: -128, width: 110 },
    refuses: '嘶…脚还冷。先发别人！',
    thanks: '暖和！咦，我有脚吗？',
  },
];

/** The others came early, and show what they have got. */
const served: readonly Animal[] = [
  {
    name: '马',
    look: 'horse',
    home: 'field',
    used: { picture: 'bed', x: 0, y: -95, width: 300 },
    thanks: '发了张床！谁也别骑我！',
  },
  {
    name: '羊',
    look: 'ram',
    home: 'salon',
    used: { picture: 'scarf', x: -76, y: 4, width: 120 },
    thanks: '这围巾…怎么有点眼熟？',
  },
  {
    name: '猴',
    look: 'monkey',
    home: 'forest',
    used: { picture: 'crown', x: -62, y: 128, width: 120 },
    thanks: '本王领过了，退下吧！',
  },
  {
    name: '鸡',
    look: 'rooster',
    home: 'village',
    used: { picture: 'alarm-clock', x: -34, y: -26, width: 100 },
    thanks: '它打鸣，我补觉！',
  },
  {
    name: '狗',
    look: 'dog',
    home: 'park',
    used: { picture: 'bone', x: -140, y: 8, width: 110 },
    thanks: '汪！领完了，做狗真好！',
  },
  {
    name: '猪',
    look: 'pig',
    home: 'restaurant',
    used: { picture: 'shortcake', x: -160, y: -30, width: 110 },
    thanks: '吃饱了，才有力气减肥！',
  },
];
/**
 * Guests come first, so an index below six means the same animal in guests and in everybody. The
 * next loop relies on it: guests[i] is undefined exactly for the animals in served.
 */
const everybody = [...guests, ...served];

/** A fuse burns for so many seconds. Then it is New Year. */
const SECONDS = 120;
const fuse = { from: -300, to: 200, y: 470, height: 12 };
const rope = draw(fuse.to - fuse.from, fuse.height, box(0, 0, fuse.to - fuse.from, fuse.height, 6, '#8a4b2c'));
const cracker = draw(
  130,
  60,
  box(0, 0, 130, 60, 14, '#b81f2c'),
  box(0, 0, 130, 52, 14, '#ee3b3b'),
  [16, 100].map((x) => box(x, 0, 14, 60, 0, '#ffc93c')),
  box(40, 10, 50, 8, 4, '#ff8a7a'),
);

/** The rabbit complains of it, and its picture has a black one. */
const redEye = draw(36, 36, disc(18, 18, 17, '#f0405a'), disc(18, 18, 8, '#5a0f1e'));

/** Whoever is in the hotpot looks out over its rim. */
const potFront = draw(
  460,
  240,
  [28, 432].map((x) => `<circle cx="${x}" cy="90" r="20" fill="none" stroke="#9d92ad" stroke-width="14"/>`),
  path('M40 20Q230 76 420 20L396 196Q390 236 350 236H110Q70 236 64 196z', '#c9bfd4'),
  line('M46 30Q230 84 414 30', '#f4562a', 20),
  line('M40 20Q230 74 420 20', '#e6dfec', 10),
);

/** So many presents lie in the bar at once. */
const SHOWN = 4;

const things: Record<string, Thing> = {};
const bar: Record<string, Slot<string, Ends>> = {};

// The animal lies in his page, bg_1 to bg_12, and eye, present and pot lie in the animal, so their
// offsets count from his middle and they go along when he shakes or jumps.
everybody.forEach(({ name, look, used: { picture, ...place } }, i) => {
  const page = `bg_${i + 1}`;
  const guest = guests[i];
  const words = guest?.wish ?? everybody[i]!.thanks;
  things[name] = prop(icon(look), { inside: page, y: -190, width: 330 });
  if (name === '兔') things['红眼睛'] = prop(redEye, { inside: name, x: -98, y: 24 });
  things[`${name}的年终奖`] = prop(icon(picture), { inside: name, ...place, hidden: guest !== undefined });
  things[`装${name}的锅`] = prop(potFront, { inside: name, y: -95, hidden: true });
  things[`${name}的愿望`] = thing(
    { inside: page, y: 100, width: 480, height: 150 },
    sprite(speechBubble({ width: 480, height: 150 })),
    node('words', { y: 8, width: 430, height: 90, color: 0x4b2f3f }, label(words, { size: 40, overflow: 'shrink' })),
  );
});

/** On to the first who still waits: his present is always in the bar. */
const leafOn = (served: number) => [finish(`finishPage_${served + 1}`), finish('nextPage')];
const SERVED = '我领过啦，别加班了！';
/**
 * Builds the rule for a wrong drop. The wish is faded to 0 before the answer and back to 255 after
 * it, so that the two bubbles do not show together. With has left empty the rule has no condition.
 */
const refused = (name: string, words: string, has: string[] = []) =>
  dropped(name, { if: has }, fadeTo(`${name}的愿望`, 0, 0), finish('tip_退货！'), shake(name, 0.3), goOn(), say(name, words, 'sad'), fadeTo(`${name}的愿望`, 255, 0));

guests.forEach(({ name, gift: [gift, picture], thanks }, i) => {
  // The first two presents each bring in one that waits: 奶酪 (0 + 4) shows 辣椒 and 咖啡 (1 + 4) shows
  // 袜子. From the third on the index runs past the list, and nothing is shown.
  const next = guests[i + SHOWN]?.gift[0];
  // The right animal comes first, then two refusals for every other guest. The one that needs that
  // guest's own present stands before the open one, so a guest already served answers SERVED and
  // one who still waits answers with his refuses. checkWin stands last, when the state is added
  // and the tick is shown.
  bar[gift] = slot(
    icon(picture),
    dropped(
      name,
      { adds: [gift] },
      hide(gift, `${name}的愿望`),
      popUp(`${name}的年终奖`),
      meanwhile(jumpBy(name, { height: 90, jumps: 2 })),
      say(name, thanks, 'happy'),
      next ? show(next) : [],
      popUp(`${name}已领`),
      leafOn(i),
      checkWin(),
    ),
    ...guests.filter((guest) => guest.name !== name).flatMap((guest) => [
      refused(guest.name, SERVED, [guest.gift[0]]),
      refused(guest.name, guest.refuses),
    ]),
    ...served.map((animal) => refused(animal.name, SERVED)),
  );
});
// The warning is one state for all twelve animals, and no rule here takes it away: after a first
// drop on 鼠, a drop on 牛 loses. The rule that needs WARNED stands first, so that the open rule
// does not answer the second drop too.
bar['火锅'] = slot(
  icon('pot-of-food'),
  ...everybody.flatMap(({ name }) => [
    dropped(name, { if: [WARNED] }, hide(`${name}的愿望`), sound('splash'), popUp(`装${name}的锅`), shake(name, 0.6, 14), say(name, '救命！放我出来！', 'scared'), lose()),
    dropped(name, { adds: [WARNED] }, fadeTo(`${name}的愿望`, 0, 0), shake(name, 0.3), say(name, '等等，锅里要放谁？', 'scared'), fadeTo(`${name}的愿望`, 255, 0)),
  ]),
);

/** All of them, for the photo at the end. */
const rows = [165, -68, -300];
things['合影'] = thing({ y: -20, width: 700, height: 700, hidden: true });
rows.forEach((y, i) => (things[`云${i + 1}`] = prop(cloud(), { inside: '合影', y: y - 96, width: 730, height: 130 })));
// Four stand in a row. 马 has index 6, so column 2 and row 1: x is 14 + (2 - 1.5) * 176 = 102 and y
// is -68.
everybody.forEach(({ name, look, used: { picture, x, y, width, angle } }, i) => {
  const small = 0.46;
  const place = { inside: '合影', x: 14 + ((i % 4) - 1.5) * 176, y: rows[Math.floor(i / 4)]! };
  things[`合影里的${name}`] = prop(icon(look), { ...place, width: 330 * small, voice: 'man' });
  // The offsets fit an animal 330 wide, so they shrink with him: the bed of 马 goes from y -95 to
  // -43.7 and from 300 to 138 wide. The angle needs no scaling.
  things[`${name}晒的年终奖`] = prop(icon(picture), { inside: `合影里的${name}`, x: x * small, y: y * small, width: width * small, angle });
});
/** Who waits, in this order, and who has got his present. */
things['名单'] = prop(draw(430, 76, box(0, 6, 430, 70, 35, '#8a2434'), box(0, 0, 430, 70, 35, '#fff3dc')), { y: 397 });
guests.forEach(({ name, look }, i) => {
  const x = (i - 2.5) * 68;
  things[`名单上的${name}`] = prop(icon(look), { inside: '名单', x, y: 3, width: 54 });
  things[`${name}已领`] = prop(icon('check-mark-button'), { inside: '名单', x: x + 18, y: -14, width: 32, hidden: true });
});
// With anchorX 1 the right end stays fixed, so the rope shortens from the left while 火星 moves
// right. Both run linearly over SECONDS, about 4.2 units a second, which keeps the flame at the
// burning end.
things['引线'] = prop(rope, { x: fuse.to, y: fuse.y, anchorX: 1 });
things['鞭炮'] = prop(cracker, { x: fuse.to + 62, y: fuse.y });
things['火星'] = prop(icon('fire'), { x: fuse.from, y: fuse.y + 14, width: 56 });
things['炸响'] = prop(icon('collision'), { x: fuse.to + 40, y: fuse.y - 30, width: 260, hidden: true });
/**
 * Both lists for the end of the fuse begin with this. Touch is shut off first, so that no new drag
 * comes between the bang and judge.
 */
const bang = [letTouch(false), hide('火星', '鞭炮'), sound('crash'), popUp('炸响')];
const pages = everybody.map((_, i) => `bg_${i + 1}` as const);

/**
 * After its 120 seconds 点火 finishes overTime. The first of talkInfos names the five states other
 * than 袜子. Its list hides all pages before it shows bg_6, because bg_6 is among them, and reaches
 * 袜子 itself, so that judge finds the sixth state too; 蛇晒的年终奖 is hidden, as the socks were not
 * handed over. The list 过年了 reaches nothing before judge. Both later and next count from SHOWN, so
 * they name the same two presents.
 */
export default level14(2, {
  name: '生肖年终奖',
  title: '给六位生肖补发年终奖',
  hint: '前六位还没领：它抱怨什么，就送什么。下面没有合适的，先发别人！火锅…就别端出来了。',
  answer: ['想要什么，抱怨里都说了。', '火锅谁也不要：怕自己下锅！'],
  room: room('sky', LOW_PICTURE),
  music: 'festive',
  data: {
    removeTime: true,
    correctAudio: true,
    errorAudio: true,
    talkInfos: [
      { haveSates: ['奶酪', '咖啡', '牙刷', '墨镜', '辣椒'], tweenName: '只差蛇' },
      { tweenName: '过年了' },
    ],
  },
  pages: everybody.map(({ home }) => ({ ...room(home, LOW_PICTURE), sharpness: 0.9 })),
  things,
  states: { win: guests.map(({ gift: [gift] }) => gift), other: [WARNED] },
  bar,
  touches: Object.fromEntries(everybody.map(({ name }) => [name, freely(onTap(sound('boing'), shake(name, 0.3, 6)))])),
  later: guests.slice(SHOWN).map(({ gift: [gift] }) => gift),
  shuffled: true,
  start: [served.map((_, i) => finish(`finishPage_${guests.length + i + 1}`)), run('点火')],
  lists: {
    点火: [
      meanwhile(stretchTo('引线', { width: 0, height: fuse.height, easing: 'linear' }, SECONDS)),
      moveTo('火星', { x: fuse.to, y: fuse.y + 14, easing: 'linear' }, SECONDS),
      finish('overTime'),
    ],
    只差蛇: [
      bang,
      hide(...pages, '蛇的愿望'),
      show('bg_6'),
      say('蛇', '袜子？算了，我没脚。', 'sly'),
      hide('蛇晒的年终奖'),
      reach('袜子'),
      judge(),
    ],
    过年了: [bang, tell('过年啦！年终奖？下次一定！'), judge()],
  },
  won: [
    hide('名单', '鞭炮', '引线', '火星', '炸响', '火锅', 'btnLeft', 'btnRight', ...pages),
    sound('cheer'),
    popUp('合影'),
    say('合影里的虎', '一二三——茄子！', 'happy'),
    sound('shutter'),
    jumpBy('合影', { height: 60, jumps: 2 }),
    say('合影里的鼠', '明年，还是我们十二个！', 'happy'),
    wait(0.4),
  ],
  lost: [sound('gong')],
  roads: {
    win: guests.map(({ name, gift: [gift] }) => drag(gift, name)),
    lose: [drag('咖啡', '鼠'), drag('奶酪', '鼠'), drag('火锅', '牛'), drag('火锅', '牛')],
  },
});
