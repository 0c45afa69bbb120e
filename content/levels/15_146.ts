/*
 * Sets up a barber-shop puzzle as one data object: where things stand, what each drop does, and
 * what plays on a win, a loss and a revival. Five drops each add one of the states '1' to '5' and
 * then call checkWin(), and the win list names the same five, so they may come in whatever order
 * the player likes. Three of them are built by deafTo(), which pairs the useful drop on the
 * customer with a refusal by the salesman that sends the item home. The paddle is the losing path:
 * its first drop swaps it for a second one, whose drop hands over to the script with finish('拒绝').
 */
import { Level_15_146 } from '../../src/script/game/Game_15/Level_15_146';
import { armchair, table } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, line, oval } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  checkWin, drag, dropped, finish, handOver, hide, level15, lose, meanwhile, moveBy, moveHome, moveTo, onTap, person, play,
  popUp, prop, put, say, shake, show, sound, wear, type Acts,
} from '../kit/level';

/**
 * The handle is drawn first, so the board, which reaches down to 116, covers its top from 100 on
 * and no gap shows. The white face is inset by 9 on every side: 150 - 18 = 132 wide and 116 - 18 =
 * 98 high, which leaves the given colour as an even rim.
 */
const paddle = (colour: `#${string}`) =>
  draw(
    150,
    190,
    box(67, 100, 16, 88, 8, '#c98a52'),
    box(0, 0, 150, 116, 22, colour),
    box(9, 9, 132, 98, 16, '#ffffff'),
  );
/**
 * The node takes its name from its text, so '不办' and '真不办' get separate names. The y has to follow
 * the width the paddle is shown at: the board's middle lies 37 above the picture's middle (95 -
 * 58), so at width 96 that is 37 × 96 / 150, about 24, and at width 170 about 42.
 */
const written = (text: string, y: number, size: number) =>
  node(`${text}字`, { y, color: 0xe4405a }, label(text, { size }));
/** An arch over all that hair, and his face between the cups. */
const onHisEars = draw(
  300,
  250,
  line('M26 170Q26 14 150 14Q274 14 274 170', '#cdc4d6', 16),
  [3, 251].map((x) => [box(x, 132, 46, 104, 22, '#9b8fae'), box(x + (x < 99 ? 0 : 24), 142, 22, 84, 11, '#6b6580')]),
);
/** It stands in his lap. */
const sipped = draw(90, 250, line('M49 168L44 6', '#ff7fa8', 9), place(icon('bubble-tea'), 0, 130, { width: 90 }));
/** What was on his head. */
const tufts = draw(
  260,
  70,
  [0, 1, 2, 3, 4, 5, 6].map((i) => oval(28 + i * 34, 44 - (i % 3) * 12, 24, 13, i % 2 ? '#3a2f4a' : '#4d4062')),
);

/** The customer hears, sees or says nothing, and the salesman runs dry. */
const deafTo = <const I extends string, const S extends string>(
  item: I,
  state: S,
  refuses: string,
  ...acts: Acts<'托尼', never, never>[]
) => [
  dropped<'顾客', S, I | '顾客' | '托尼'>(
    '顾客',
    { adds: [state] },
    hide(item),
    sound('pop'),
    wear('顾客', item, item),
    acts,
    checkWin(),
  ),
  dropped<'托尼', never, I | '托尼'>('托尼', {}, moveHome(item), say('托尼', refuses, 'sly')),
];

/**
 * The customer, 剪一半 and 新发型 share one spot, so hiding one and showing another reads as a haircut;
 * move all three together. An item given to deafTo() must have a slot of the same name on the
 * customer, because wear() gets the item's name for both. The revived list undoes both losing
 * lists at once: overGameAni2 pushes the customer from (-125, -220) to (-545, -160), hence
 * moveHome(), while overGameAni1 swaps him for 剪一半, hence the hide and show. The won list hides
 * both paddles, since either may still be lying there, before the bill pops up nearby.
 */
export default level15(146, {
  name: '托尼老师',
  title: '理完发，绝不办卡',
  hint: '先把剪刀递给托尼。他一推销，你就装聋、装瞎、装哑、装没电！千万别当面拒绝他。',
  answer: ['托尼能说会道，', '可说不动一个听不见的人！'],
  room: room('salon'),
  music: 'playful',
  script: component(Level_15_146),
  things: {
    椅子: prop(armchair({ width: 300 }), { x: -125, y: -275 }),
    顾客: person(
      {
        look: 'man',
        hair: 'afro',
        slots: {
          耳机: { on: 'face', picture: onHisEars, shown: false, width: 270, y: 52 },
          墨镜: { on: 'face', picture: 'sunglasses', shown: false, width: 150, y: 6 },
          奶茶: { on: 'torso', picture: sipped, shown: false, width: 74, y: 45 },
        },
      },
      { x: -125, y: -220, plays: '坐' },
    ),
    剪一半: person({ look: 'man', hair: 'mohawk', hairColour: 'black' }, { x: -125, y: -220, plays: '坐', hidden: true }),
    新发型: person({ look: 'man', hair: 'spiky', hairColour: 'pink' }, { x: -125, y: -220, plays: '坐', hidden: true }),
    托尼: person('singer', { x: 135, y: -200 }),
    碎发: prop(tufts, { x: -125, y: -440, hidden: true }),
    桌子: prop(table({ width: 640, height: 90 }), { x: 0, y: -580 }),
    剪刀: prop(icon('scissors'), { x: -245, y: -500, width: 90 }),
    耳机: prop(icon('headphone'), { x: -125, y: -498, width: 90 }),
    墨镜: prop(icon('sunglasses'), { x: -5, y: -505, width: 90 }),
    奶茶: prop(icon('bubble-tea'), { x: 105, y: -492, width: 90 }),
    手机: prop(icon('mobile-phone'), { x: 195, y: -495, width: 80 }),
    没电: prop(icon('low-battery'), { inside: '手机', width: 34 }),
    不办: prop(paddle('#e4405a'), { x: 285, y: -480, width: 96 }, written('不办', 24, 34)),
    真不办: prop(paddle('#e4405a'), { x: 285, y: -480, width: 120, hidden: true }, written('真不办', 24, 34)),
    账单: prop(paddle('#ffc83d'), { x: 290, y: -318, width: 170, hidden: true }, written('¥2000', 42, 44)),
  },
  lists: {
    overGameAni1: [
      say('托尼', '那就剪到这儿！', 'angry'),
      sound('cut'),
      hide('顾客'),
      show('剪一半'),
      play('剪一半', '哭', 1.2),
      lose(),
    ],
    overGameAni2: [
      say('托尼', '不办？门在那边！', 'angry'),
      sound('whoosh'),
      play('顾客', '惊讶'),
      moveBy('顾客', { x: -420, y: 60 }, 0.5),
      lose(),
    ],
  },
  start: [say('顾客', '就剪短一点点。'), say('托尼', '好嘞！剪刀递我！', 'happy')],
  touches: {
    顾客: onTap(say('顾客', '别看我，我没钱…', 'scared')),
    托尼: onTap(say('托尼', '哥，办张卡吧？', 'sly')),
  },
  items: {
    剪刀: [
      dropped(
        '托尼',
        { adds: ['1'] },
        hide('剪刀'),
        sound('cut'),
        popUp('碎发'),
        say('托尼', '哥，办张卡吧？', 'sly'),
        checkWin(),
      ),
      dropped('顾客', {}, moveHome('剪刀'), say('顾客', '自己剪？我可不敢！', 'scared')),
    ],
    耳机: deafTo('耳机', '2', '我不戴，我得推销！', say('托尼', '打八折！…喂？', 'surprised')),
    墨镜: deafTo('墨镜', '3', '我戴上，剪你耳朵咋办？', say('托尼', '您看看价目表啊！', 'sad')),
    奶茶: deafTo('奶茶', '4', '请我喝？也得办卡！', say('托尼', '您倒是说句话！', 'angry')),
    手机: [
      dropped(
        '托尼',
        { adds: ['5'] },
        put('手机', { x: 215, y: -190 }),
        shake('手机', 0.4, 12),
        say('托尼', '扫码…没电了？！', 'surprised'),
        hide('手机'),
        checkWin(),
      ),
      dropped('顾客', {}, moveHome('手机'), say('顾客', '没电了，让他扫去！', 'sly')),
    ],
    不办: dropped('托尼', {}, hide('不办'), popUp('真不办'), say('托尼', '别急着说不嘛！', 'angry')),
    真不办: dropped('托尼', {}, sound('gasp'), moveTo('真不办', { x: 15, y: -60 }, 0.2), handOver(finish('拒绝'))),
  },
  states: { win: ['1', '2', '3', '4', '5'] },
  won: [
    say('托尼', '算了，剪完了。', 'sad'),
    sound('magic'),
    hide('顾客'),
    show('新发型'),
    play('新发型', '惊讶', 0.9),
    say('新发型', '这叫一点点？！', 'surprised'),
    hide('不办', '真不办'),
    popUp('账单'),
    say('托尼', '一共两千！', 'happy'),
    say('托尼', '办卡，只要二十～', 'sly'),
    play('新发型', '哭', 0.5),
    say('新发型', '…办。', 'sad'),
    play('托尼', '欢呼', 1.2),
  ],
  lost: [play('托尼', '得意', 1)],
  revived: [
    meanwhile(moveHome('真不办'), moveHome('顾客')),
    hide('剪一半'),
    show('顾客'),
    play('顾客', '坐'),
    play('托尼', '待机'),
    say('托尼', '开玩笑的，哥！', 'happy'),
  ],
  roads: {
    win: [drag('剪刀', '托尼'), drag('耳机', '顾客'), drag('墨镜', '顾客'), drag('奶茶', '顾客'), drag('手机', '托尼')],
    lose: [drag('剪刀', '顾客'), drag('剪刀', '托尼'), drag('耳机', '托尼'), drag('不办', '托尼'), drag('真不办', '托尼')],
  },
});
