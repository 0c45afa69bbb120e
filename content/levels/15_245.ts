/*
 * Lets the player use a boy absorbed in his phone as a rack for household things. Each item in the
 * tray has a hidden twin placed on or around him; a right drop hides the one, shows the other and
 * reports through used, whose finish('胜利加1') is sent eight times in a full win. Two items can lose
 * the level, the broom while the jar is in the way and the game controller when it goes to the
 * boy. Both warn once first, each with its own flag.
 */
import { Skeleton } from '#engine';
import type { Mood } from '../../src/engine/audio/recipes';
import { Level_15_245 } from '../../src/script/game/Game_15/Level_15_245';
import { stool } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { disc, line, path } from '../art/shapes';
import { garment, hat } from '../art/wardrobe';
import { component, ref } from '../kit';
import {
  drag, dropped, fadeTo, finish, goOn, handOver, hide, level15, lose, meanwhile, moveHome, moveTo, onTap, person, play,
  popUp, prop, say, shake, show, sound, tap, tapped, wait, wear,
} from '../kit/level';

/**
 * Only frames the hat for the tray. On his head the slot 戴着 takes the plain hat picture instead,
 * because there the slot does the placing.
 */
const strawHat = draw(220, 130, place(hat('straw'), -50, 10));
/**
 * Five tiers 24 apart, each a pepper on the left and a flipped one on the right that hangs 8
 * lower: tier 2 lies at y 58 and 66. The stagger keeps the two columns from looking like mirrored
 * rows.
 */
const chillies = draw(
  90,
  150,
  line('M45 4V140', '#c98f4a', 6),
  [0, 1, 2, 3, 4].flatMap((i) => [
    place(icon('hot-pepper'), 2, 10 + i * 24, { width: 46 }),
    place(icon('hot-pepper', { flip: true }), 42, 18 + i * 24, { width: 46 }),
  ]),
);
/**
 * Takes a whole vest and keeps just the parts whose names begin with torso or collar, then shifts
 * them into the small canvas. The same picture serves in the tray and, wider, on the pole.
 */
const shirt = draw(150, 160, place(garment({ look: 'grandpa', wear: 'vest', colour: '#9fd0f0' }, /^(torso|collar)/), -125, -60));
/**
 * Used for the thing called 大花瓶, though the spoken lines call it a pickle jar. The lid and its
 * cord come last, to cover the neck.
 */
const jar = draw(
  170,
  210,
  path('M44 30H126Q176 90 150 190Q85 222 20 190Q-6 90 44 30z', '#8a5a3c'),
  path('M52 40H100Q140 100 118 188Q70 200 34 182Q14 96 52 40z', '#a8744e'),
  path('M36 12H134V38H36z', '#d9443c'),
  line('M38 40H132', '#e3bd7e', 8),
);
/**
 * Repeats the two browns of the jar, since it takes the jar's place when the broom knocks it over.
 */
const shards = draw(
  220,
  90,
  path('M10 80L40 24L78 80z', '#8a5a3c'),
  path('M70 84L110 40L140 84z', '#a8744e'),
  path('M140 82L186 20L212 82z', '#8a5a3c'),
  disc(60, 74, 12, '#7fc35a'),
  disc(126, 78, 12, '#7fc35a'),
);

/** One more use for him: it counts when its line was heard, and the player goes on meanwhile. */
const used = (who: '奶奶' | 'xiaohaige', line: string, mood: Mood = 'happy') => [goOn(), say(who, line, mood), handOver(finish('胜利加1'))];
/**
 * One rule shared by the seven items meant for the boy. It only speaks: nothing is hidden or
 * counted, so the item can still be used. The controller goes without it because there the
 * grandmother is the right target.
 */
const notHers = dropped('奶奶', {}, say('奶奶', '给我干啥？往他身上放！', 'sly'));

/**
 * The broom's rules go from most to least specific. With 挪开 set it sweeps, even if the warning was
 * given earlier; without it, the first drop adds 险 and goes home, and the second finds 险 and
 * loses. Laundry and chillies both show 杆子, as either may be hung first. Tapping the jar only sets
 * 挪开 and moves it aside; it does not count as a chore, so the win road has nine steps for eight
 * counts. After the cheer over the controller, the grandmother is returned to 待机.
 */
export default level15(245, {
  name: '人形晾衣架',
  title: '孙子只会玩手机，拿他干活',
  hint: '帽子、衣服、鸡、狗、娃，都往孙子身上放！扫地前先把咸菜缸挪开。手柄别给他，给奶奶！',
  answer: ['肯站着不动的，就是好架子。', '手柄得给奶奶！'],
  room: room('village'),
  music: 'playful',
  script: component(Level_15_245, { xiaohaige: ref('xiaohaige', Skeleton) }),
  things: {
    凳子: prop(stool({ width: 180 }), { x: 70, y: -235 }),
    杆子: prop(draw(440, 20, line('M10 10H430', '#c98f4a', 14), line('M10 7H430', '#e8b878', 4)), { x: 60, y: 14, hidden: true }),
    xiaohaige: person(
      {
        look: 'boy',
        hair: 'bowl',
        holds: { right: 'mobile-phone' },
        animations: { wanshouji: 'sit', 说话: 'sit-talk', '说话-surprised': 'sit-talk' },
        slots: { 戴着: { on: 'head', picture: hat('straw'), shown: false } },
      },
      { x: 70, y: -60, size: 1.6, plays: 'wanshouji', also: ['wanshouji'] },
    ),
    晾着衣服: prop(shirt, { x: -102, y: -16, width: 130, hidden: true }),
    挂着辣椒: prop(chillies, { x: 235, y: -50, width: 84, hidden: true }),
    蹲着母鸡: prop(icon('rooster'), { x: 70, y: 217, width: 150, hidden: true }),
    拴着小狗: prop(icon('guide-dog'), { x: 245, y: -255, width: 160, hidden: true }),
    夹着扫把: prop(icon('broom'), { x: -40, y: -220, width: 150, hidden: true }),
    抱着宝宝: person('baby', { x: 70, y: -216, size: 0.8, hidden: true }),
    碎片: prop(shards, { x: -110, y: -335, width: 210, hidden: true }),
    奶奶: person('granny', { x: -240, y: -50, size: 1.25 }),
    大花瓶: prop(jar, { x: -110, y: -290, width: 140, stays: true }),
    奶奶的手柄: prop(icon('video-game'), { x: -232, y: -60, width: 120, hidden: true }),
    草帽: prop(strawHat, { x: -270, y: -435, width: 140 }),
    湿衣服: prop(shirt, { x: -90, y: -430, width: 108 }),
    辣椒串: prop(chillies, { x: 90, y: -430, width: 74 }),
    母鸡: prop(icon('rooster'), { x: 270, y: -430, width: 116 }),
    小狗: prop(icon('guide-dog'), { x: -270, y: -558, width: 116 }),
    扫把: prop(icon('broom'), { x: -90, y: -558, width: 112 }),
    游戏手柄2: prop(icon('video-game'), { x: 90, y: -558, width: 116 }),
    宝宝: prop(icon('baby-light'), { x: 270, y: -558, width: 104 }),
    老板: person({ look: 'richMan', glasses: 'sun' }, { x: 580, y: -70, size: 1.1 }),
  },
  start: [say('奶奶', '叫他干活，他说“马上”！', 'angry')],
  touches: {
    xiaohaige: onTap(say('xiaohaige', '马上，打完这局。')),
    奶奶: onTap(say('奶奶', '他不动，正好当架子！', 'sly')),
  },
  items: {
    草帽: [dropped('xiaohaige', {}, hide('草帽'), sound('pop'), wear('xiaohaige', '戴着', '戴着'), used('奶奶', '稻草人，有了！')), notHers],
    湿衣服: [dropped('xiaohaige', {}, hide('湿衣服'), sound('splash'), show('杆子'), popUp('晾着衣服'), used('xiaohaige', '马上。', 'calm')), notHers],
    辣椒串: [dropped('xiaohaige', {}, hide('辣椒串'), sound('pop'), show('杆子'), popUp('挂着辣椒'), used('奶奶', '这儿通风！')), notHers],
    母鸡: [dropped('xiaohaige', {}, hide('母鸡'), sound('boing'), popUp('蹲着母鸡'), used('奶奶', '站得高，好打鸣！')), notHers],
    小狗: [dropped('xiaohaige', {}, hide('小狗'), sound('pop'), popUp('拴着小狗'), used('奶奶', '拴他腿上，跑不了！', 'sly')), notHers],
    宝宝: [dropped('xiaohaige', {}, hide('宝宝'), sound('pop'), popUp('抱着宝宝'), used('xiaohaige', '嗯嗯，马上。', 'calm')), notHers],
    大花瓶: tapped({ adds: ['挪开'] }, sound('thud'), moveTo('大花瓶', { x: -280, y: -315 }, 0.5), say('奶奶', '对，先把咸菜挪开！', 'happy')),
    扫把: [
      dropped('xiaohaige', { if: ['挪开'] }, hide('扫把'), sound('rub'), popUp('夹着扫把'), meanwhile(shake('夹着扫把', 0.6, 16)), used('奶奶', '他一抖腿，地就扫了！')),
      dropped('xiaohaige', { if: ['险'] }, fadeTo('扫把', 0, 0.1), finish('扫把失败'), moveHome('扫把', 0), hide('大花瓶'), show('碎片'), sound('crash'), say('奶奶', '咸菜缸都没挪开！', 'angry'), lose()),
      dropped('xiaohaige', { adds: ['险'] }, moveHome('扫把', 0.2), shake('大花瓶', 0.5, 10), say('奶奶', '当心！先挪开咸菜缸！', 'scared')),
      notHers,
    ],
    游戏手柄2: [
      dropped('奶奶', {}, hide('游戏手柄2'), sound('win'), popUp('奶奶的手柄'), play('奶奶', '欢呼'), used('奶奶', '让开，奶奶五杀！'), play('奶奶', '待机')),
      dropped('xiaohaige', { if: ['别给'] }, fadeTo('游戏手柄2', 0, 0.1), finish('游戏机失败'), moveHome('游戏手柄2', 0), play('xiaohaige', '欢呼'), sound('crash'), say('奶奶', '一给他手柄，他就疯！', 'angry'), lose()),
      dropped('xiaohaige', { adds: ['别给'] }, moveHome('游戏手柄2', 0.2), say('奶奶', '别给他！给我玩！', 'angry')),
    ],
  },
  states: { other: ['挪开', '险', '别给'] },
  won: [
    moveTo('老板', { x: 295, y: -70 }, 0.6),
    play('老板', '惊讶'),
    say('老板', '这雕塑太绝了！多少钱？', 'surprised'),
    say('奶奶', '八百！包邮！', 'sly'),
    play('老板', '欢呼'),
    wait(0.3),
    say('xiaohaige', '奶奶，新家有网吗？', 'surprised'),
    wait(0.6),
  ],
  lost: [play('奶奶', '生气'), say('奶奶', '这下全完了，你扫！', 'angry'), say('xiaohaige', '马上…')],
  revived: [play('奶奶', '待机'), say('奶奶', '再信他一回。')],
  roads: {
    win: [
      drag('草帽', 'xiaohaige'),
      drag('湿衣服', 'xiaohaige'),
      drag('辣椒串', 'xiaohaige'),
      drag('母鸡', 'xiaohaige'),
      drag('小狗', 'xiaohaige'),
      drag('宝宝', 'xiaohaige'),
      tap('大花瓶'),
      drag('扫把', 'xiaohaige'),
      drag('游戏手柄2', '奶奶'),
    ],
    lose: [drag('扫把', 'xiaohaige'), drag('扫把', 'xiaohaige')],
  },
});
