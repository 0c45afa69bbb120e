/*
 * Sets up a restaurant level where three dishes come out one after another and end up in the cook,
 * whether they are dropped on him or on the customer. The dishes table supplies pictures and
 * lines, and tasted turns one entry into the drop rules for that dish. Eating a dish brings out
 * the next, and the last one brings out the bill and the takeaway box instead. That box dropped on
 * chushi wins; the bill dropped on the customer a second time loses. Progress is held in named
 * states: '1' to '3' for dishes eaten, 不服 for the first refused bill.
 */
import { Level_15_195 } from '../../src/script/game/Game_15/Level_15_195';
import { aroundJoint } from '../art/figure/worn';
import { clothTable } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { plate } from '../art/props';
import { room } from '../art/rooms';
import { disc, line, oval, path } from '../art/shapes';
import { component } from '../kit';
import {
  caption, drag, dropped, finish, goOn, hide, level15, lose, moveHome, moveTo, onTap, person, play, popUp, prop, reach,
  say, shake, show, sound, wear, win,
} from '../kit/level';

/** His belly after so many dishes. */
const belly = (size: number) =>
  aroundJoint(
    oval(0, -26, 58 + size * 17, 50 + size * 13, '#d9dfea'),
    oval(-3, -30, 54 + size * 17, 46 + size * 13, '#ffffff'),
    [-1, 1].map((side) => [-52, -24, 4].map((y) => disc(side * 14, y, 5, '#f0677a'))),
  );

/** In the order in which the kitchen sends them. */
const dishes = {
  烧鹅: [icon('poultry-leg'), '等等！先尝咸淡！', '嗯…没尝出来。'],
  大龙虾: [icon('lobster'), '这个也得尝！', '有点淡…全淡！'],
  红烧面: [icon('steaming-bowl'), '最后一个！严谨！', '嗝！咸淡正好！'],
} as const;
/**
 * Taken from the keys of the table, so a call to tasted with a misspelt dish does not compile.
 */
type Dish = keyof typeof dishes;
/**
 * Object.keys keeps the order of the table for names like these, and tasted relies on it to find
 * the next dish. The cast is needed because Object.keys is typed as returning plain strings.
 */
const names = Object.keys(dishes) as Dish[];

/** Wherever it goes, it passes the cook. */
const tasted = (name: Dish, i: number) => {
  // The leading gap skips the picture, which the things below read straight from the table.
  const [, asks, judges] = dishes[name];
  // The index must match the dish's place in the table. For 烧鹅 with 0 this gives 大龙虾; for 红烧面 with
  // 2 it reads names[3], which is undefined and so marks the last dish.
  const next = names[i + 1];
  // Dishes count from 0 but bellies and states from 1, so 烧鹅 with i = 0 wears 肚子1 and reaches '1'.
  // The two checks of next are opposites: either the next dish pops up before he gives his
  // verdict, or the bill, the box and the angry customer follow it.
  const tasting = [
    moveHome(name, 0.15),
    say('chushi', asks, 'happy'),
    moveTo(name, { x: 190, y: -20 }, 0.25),
    sound('pop'),
    hide(name),
    play('chushi', '吃', 0.8),
    wear('chushi', '肚子', `肚子${i + 1}`),
    sound('boing'),
    reach(`${i + 1}` as '1' | '2' | '3'),
    finish('jianxiao'),
    next ? [popUp(next), goOn()] : [],
    say('chushi', judges, 'sly'),
    finish('jianxiao'),
    next ? [] : [popUp('账单'), popUp('打包盒'), play('客人', '待机-angry'), say('客人', '我的菜呢？！', 'angry')],
  ];
  // Both targets share one sequence, so dropping a dish on the customer gives the same result as
  // handing it to the cook.
  return [dropped('客人', {}, tasting), dropped('chushi', {}, tasting)];
};

/**
 * The handle starts and ends at y 60, the top edge of the body, so the two join. The box is later
 * placed at x 190, the same as chushi, and so pops up where he stands.
 */
const bigBox = draw(
  300,
  270,
  path('M8 60H292L262 262H38z', '#e6dccb'),
  path('M8 60H292L287 92H13z', '#f8394b'),
  path('M22 92H278L254 256H46z', '#fffaf0'),
  line('M60 60Q60 6 150 6Q240 6 240 60', '#c98a4a', 9),
);

/**
 * The three dishes share the spot at x 60, y -235, so the later two start hidden. For the bill,
 * the rule that needs 不服 stands before the one that adds it: the first drop on the customer sends
 * the bill home, the second loses. The winning scene hides the bill because the box can win while
 * it still lies there. 红烧面 was left beside the cook when eaten, so it goes home with a time of 0
 * before it pops up again.
 */
export default level15(195, {
  name: '大厨先尝一口',
  title: '给客人上菜，治治贪吃大厨',
  hint: '菜都进了大厨的肚子？那就拿打包盒，把大厨打包带走！',
  answer: ['菜一上桌，大厨就先尝。', '把他打包，菜才到得了！'],
  room: room('restaurant'),
  music: 'playful',
  script: component(Level_15_195),
  things: {
    客人: person('uncle', { x: -200, y: -95, plays: '待机-sad' }),
    chushi: person(
      {
        look: 'chef',
        animations: { pang_x: 'laugh', shou_x: 'talk-sly' },
        slots: {
          肚子: { on: 'hips', pictures: { 肚子1: belly(1), 肚子2: belly(2), 肚子3: belly(3) }, shown: false, under: 'head' },
        },
      },
      { x: 190, y: -95, also: ['pang_x', 'shou_x'] },
    ),
    桌子: prop(clothTable({ width: 660, height: 230 }), { y: -350 }),
    空盘子: prop(plate({ width: 170 }), { x: -200, y: -262 }),
    烧鹅: prop(dishes.烧鹅[0], { x: 60, y: -235, width: 130 }),
    大龙虾: prop(dishes.大龙虾[0], { x: 60, y: -235, width: 140, hidden: true }),
    红烧面: prop(dishes.红烧面[0], { x: 60, y: -235, width: 130, hidden: true }),
    账单: prop(
      icon('receipt'),
      { x: -130, y: -525, width: 110, hidden: true },
      caption('账单', -64),
    ),
    打包盒: prop(
      icon('takeout-box'),
      { x: 130, y: -525, width: 120, hidden: true },
      caption('打包盒', -64),
    ),
    大盒子: prop(bigBox, { x: 190, y: -165, hidden: true }),
  },
  start: [say('客人', '等了一小时，饿扁了！', 'sad'), say('chushi', '来了来了，端给他吧！', 'happy')],
  touches: {
    客人: onTap(say('客人', '把菜端过来呀！', 'sad')),
    chushi: onTap(goOn(), say('chushi', '我从不偷吃，我只尝！', 'sly'), finish('jianxiao')),
    空盘子: onTap(shake('空盘子'), say('客人', '盘子都让我舔亮了。', 'sad')),
  },
  items: {
    烧鹅: tasted('烧鹅', 0),
    大龙虾: tasted('大龙虾', 1),
    红烧面: tasted('红烧面', 2),
    账单: [
      dropped('chushi', {}, moveHome('账单'), say('chushi', '给我干嘛？客人付！', 'sly'), finish('jianxiao')),
      dropped('客人', { if: ['不服'] }, hide('账单'), sound('coin'), lose()),
      dropped('客人', { adds: ['不服'] }, moveHome('账单'), play('客人', '待机-angry'), say('客人', '一口没吃，我付啥？', 'angry')),
    ],
    打包盒: [
      dropped('客人', {}, moveHome('打包盒'), play('客人', '待机-angry'), say('客人', '空的！菜在他肚子里！', 'angry')),
      dropped('chushi', {}, hide('打包盒'), sound('thud'), popUp('大盒子', 0.35), win()),
    ],
  },
  states: { other: ['1', '2', '3', '不服'] },
  won: [
    hide('账单'),
    play('chushi', '惊讶'),
    play('客人', '大笑'),
    say('客人', '菜在哪儿，我打包哪儿！', 'happy'),
    play('客人', '待机-happy'),
    say('chushi', '别别！放我出来，我重做！', 'scared'),
    sound('magic'),
    hide('大盒子'),
    play('chushi', '欢呼'),
    moveHome('红烧面', 0),
    popUp('红烧面', 0.3),
    play('客人', '欢呼'),
    say('chushi', '重做好了！不过…', 'happy'),
    finish('jianxiao'),
    say('chushi', '我先尝尝咸淡！', 'sly'),
    hide('红烧面'),
    sound('gong'),
    moveTo('客人', { x: 30, y: -95 }, 0.2),
    play('客人', '晕倒', 1.4),
  ],
  lost: [
    play('客人', '哭'),
    say('客人', '菜他吃了，钱我付了…', 'sad'),
    finish('jianxiao'),
    say('chushi', '欢迎再来…看我吃！', 'sly'),
  ],
  revived: [play('客人', '待机-angry'), show('账单'), moveHome('账单', 0), say('客人', '不对！钱还我！', 'angry')],
  roads: {
    win: [drag('烧鹅', '客人'), drag('大龙虾', '客人'), drag('红烧面', '客人'), drag('打包盒', 'chushi')],
    lose: [
      drag('烧鹅', '客人'),
      drag('大龙虾', 'chushi'),
      drag('红烧面', '客人'),
      drag('账单', '客人'),
      drag('账单', '客人'),
    ],
  },
});
