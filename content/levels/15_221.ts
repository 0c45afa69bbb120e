/*
 * Builds a two-storey scene in which a reader stretches her arm through the floor to poke the
 * artist below, who gives up one page per poke. The drag area at the hand is what the player
 * moves; a drop on the desk adds the next free state from 1 to 9, and the ninth calls `win()`.
 * After each drop, hit or miss, `back` shortens the arm again. The pile is a trap that warns once
 * and then loses.
 */
import { Align } from '#engine';
import { Level_15_221 } from '../../src/script/game/Game_15/Level_15_221';
import { bookshelf, desk, sofa, window } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { box, disc, line } from '../art/shapes';
import { component, label, node, sprite } from '../kit';
import {
  area, bone, byName, caption, drag, dropped, fadeTo, finish, goOn, hide, level15, lift, lose, meanwhile, moveHome, onTap,
  person, play, popUp, prop, say, shake, show, sound, stretchTo, wait, win,
} from '../kit/level';

/**
 * Depth at which the upper flat ends, counted from the top of the picture. The dividing strip is
 * 46 high and the lower flat 629, and 575 + 46 + 629 gives the full 1250, so a change here needs
 * the 629 adjusted too.
 */
const FLAT = 575;
const house = draw(
  750,
  1250,
  box(0, 0, 750, FLAT, 0, '#ffdfc9'),
  place(window({ width: 170 }), 40, 90),
  place(sofa({ colour: '#f48fb1' }), 330, 350, { width: 370 }),
  box(0, FLAT - 50, 750, 50, 0, '#e0a96d'),
  box(0, FLAT, 750, 46, 0, '#8a5440'),
  box(0, FLAT + 46, 750, 629, 0, '#cfe6fb'),
  place(bookshelf({ width: 210, height: 330 }), 20, 690),
  box(0, 1010, 750, 240, 0, '#d9b98a'),
  // The hole through which the neighbour reaches.
  box(310, FLAT - 8, 130, 62, 10, '#4a2f3a'),
);
const hand = draw(
  110,
  110,
  box(22, 0, 66, 34, 10, '#ff8fae'),
  disc(55, 54, 36, '#ffd2b3'),
  [24, 44, 66, 86].map((x, i) => line(`M${x} 66V${i === 1 ? 100 : 84}`, '#ffd2b3', 17)),
);
/**
 * Plain along its length, with one stripe running straight down, so it can be stretched in height
 * without looking distorted.
 */
const sleeve = draw(60, 100, box(0, 0, 60, 100, 0, '#ff8fae'), box(8, 0, 12, 100, 0, '#ffb8cb'));
/**
 * The remainder of n picks the colour of the top panel: yellow for odd, green for even. Indices
 * run from 0 to 8, so the row begins and ends with green. The shadow is drawn first and peeps out
 * from under the sheet.
 */
const page = (n: number) => draw(66, 84, box(3, 5, 62, 78, 5, '#3a1f4d2b'), box(0, 0, 62, 78, 5, '#ffffff'), box(8, 10, 46, 24, 3, n % 2 ? '#ffd98a' : '#bfe8c0'), box(8, 42, 20, 26, 3, '#f9c6cf'), box(34, 42, 20, 26, 3, '#bcdcf7'));
const called = (text: string) => caption(text, -56, 28, 0x3a2f5a);

/** One for each page that is missing. */
const excuses = [
  '在画了！在画了！',
  '笔没水了…',
  '猫坐在稿子上！',
  '灵感出门遛弯了…',
  '今天我奶奶生日！',
  '停电了！…哦来了。',
  '手酸，换脚画行吗？',
  '别戳了！痒痒痒！',
  '画完了！给你！',
] as const;
/**
 * Each state stands for one page. The drop cases are tried in this order and each is barred by its
 * own state: the first poke takes '1', the second finds '1' set and takes '2'. The same index
 * picks the excuse, so `excuses` needs as many entries as this list.
 */
const states = ['1', '2', '3', '4', '5', '6', '7', '8', '9'] as const;
/** She lets go: the arm is as short as it was. */
const REST = 95;
/**
 * Arm and drag area are separate things and have to return together, or the hand would be drawn
 * away from the spot where it can be grabbed. At rest the area lies at 35 - 95 = -60, the lower
 * end of the sleeve, and the hand is aligned to hang half below that end.
 */
const back = [meanwhile(stretchTo('摸脸右胳膊', { height: REST })), moveHome('手臂拖动节点', 0.2)];

/**
 * There is no `win` list, so the win comes only from the ninth poke. 外面 covers the desk as well
 * and therefore stands last among the arm's drops, as the answer to a miss. The first drop of 便便
 * on the artist sets 劝过 and a second one loses; `revived` lifts that state, so he pleads once more
 * before the next loss.
 */
export default level15(221, {
  name: '楼上的催更人',
  title: '拉长手臂，催他交九页稿！',
  hint: '按住粉袖子的手往下拖，戳到漫画家，他就交一页。戳九次！便便别给他。',
  answer: ['稿子不会自己来。', '戳一下，交一页！'],
  room: house,
  music: 'playful',
  data: { downTimeNum: 120 },
  script: component(Level_15_221),
  things: {
    duzhe: person(
      {
        look: 'schoolgirl',
        wear: 'hoodie',
        colour: '#ff8fae',
        holds: 'bubble-tea',
        animations: {
          daiji: 'idle',
          ...{ xi_9: 'eat', xi_8: 'happy', xi_7: 'angry', xi_6: 'cheer', xi_5: 'shocked', xi_4: 'cry', xi_3: 'laugh', xi_2: 'shiver', xi_1: 'love' },
        },
      },
      { x: 88, y: 255, size: 0.85, also: ['daiji', ...states.map((n) => `xi_${n}`)] },
    ),
    manhuajia: person(
      {
        look: 'man',
        hair: 'spiky',
        glasses: 'round',
        wear: 'hoodie',
        animations: { daijicf: 'think', daijisj: 'sleep' },
        bones: { 屎上雕花: { on: 'hips' } },
        slots: { 屎上雕花: { on: '屎上雕花', picture: draw(150, 150, place(icon('pile-of-poo'), 20, 34, { width: 110 }), place(icon('hibiscus'), 52, 0, { width: 56 })), y: 60 } },
      },
      { x: 20, y: -370, plays: 'daijicf', also: ['daijicf', 'daijisj'] },
    ),
    桌子: prop(desk({ width: 430, height: 170 }), { x: 60, y: -540 }),
    ...byName(states, (n, i) => prop(page(i), { x: (i - 4) * 76, y: -60, width: 58 })),
    摸脸右胳膊: prop(
      sleeve,
      { x: 0, y: 35, height: REST, width: 60, anchorY: 1 },
      node('手', { width: 100, height: 100 }, sprite(hand), component(Align, { bottom: -50 })),
    ),
    手臂拖动节点: area({ x: 0, y: 35 - REST, width: 110, height: 180 }),
    /** Bubbles keep off what he has made of it. */
    雕花处: area({ x: 20, y: -375, width: 170, height: 170, hidden: true, topic: true }),
    画桌: area({ x: 0, y: -400, width: 750, height: 260 }),
    刀片完整: prop(icon('razor'), { x: -300, y: -545, width: 90 }, called('刮胡刀')),
    便便: prop(icon('pile-of-poo'), { x: 315, y: -545, width: 90 }, called('便便')),
    外面: area({ width: 3000, height: 4000 }),
    漫画: prop(draw(420, 300, box(6, 8, 412, 290, 16, '#3a1f4d44'), box(0, 0, 412, 290, 16, '#ffffff'), box(18, 18, 376, 254, 8, '#fff3dc')), { x: 0, y: 60, hidden: true, zIndex: 50 }, node('字', { color: 0xd9303e }, label('未完待续', { size: 76 }))),
    失败: area({ width: 1, height: 1, hidden: true }),
  },
  start: [
    bone('manhuajia', '屎上雕花', false),
    say('duzhe', '大结局呢？三年了！', 'angry'),
    say('manhuajia', '明天…明天一定画…', 'sad'),
  ],
  touches: {
    duzhe: onTap(say('duzhe', '看我的无敌长臂！', 'sly')),
    manhuajia: onTap(say('manhuajia', '楼上不会来催吧…', 'scared')),
  },
  items: {
    手臂拖动节点: [
      ...states.map((state, i) =>
        dropped(
          '画桌',
          { unless: [state], adds: [state] },
          sound('slap'),
          finish('xiguan'),
          finish('blood'),
          meanwhile(shake('manhuajia', 0.3, 8)),
          back,
          i === 8 ? [say('manhuajia', excuses[i]!, 'happy'), win()] : [goOn(), say('manhuajia', excuses[i]!, 'scared')],
        ),
      ),
      dropped('外面', {}, back, say('duzhe', '够不着！再拉长点！', 'angry')),
    ],
    刀片完整: [
      dropped('manhuajia', {}, hide('刀片完整'), sound('cut'), say('manhuajia', '谢谢！正好刮胡子。', 'happy')),
      dropped('duzhe', {}, moveHome('刀片完整'), say('duzhe', '我没胡子！')),
    ],
    便便: [
      dropped('manhuajia', { if: ['劝过'] }, fadeTo('便便', 0, 0.1), bone('manhuajia', '屎上雕花', true), show('雕花处'), sound('magic'), lose()),
      dropped('manhuajia', { adds: ['劝过'] }, moveHome('便便'), say('manhuajia', '别！我真会画它！', 'scared')),
      dropped('duzhe', {}, moveHome('便便'), say('duzhe', '拿远点！我喝奶茶呢！', 'angry')),
    ],
  },
  states: { other: [...states, '劝过'] },
  won: [
    play('duzhe', '欢呼'),
    say('duzhe', '大结局！我看看！', 'happy'),
    sound('magic'),
    popUp('漫画', 0.4),
    wait(1.2),
    hide('漫画'),
    sound('gong'),
    play('duzhe', '晕倒', 0.8),
    play('manhuajia', 'daijisj'),
    say('manhuajia', '晚安，明年见…', 'happy'),
    wait(0.5),
  ],
  lost: [
    play('manhuajia', '得意'),
    say('manhuajia', '大结局：屎上雕花！', 'happy'),
    play('duzhe', '哭'),
    say('duzhe', '我催稿，谁让你递便便？！', 'sad'),
  ],
  revived: [lift('劝过'), hide('雕花处'), moveHome('刀片完整', 0), moveHome('便便', 0), say('duzhe', '不算！重画！', 'angry')],
  roads: {
    win: states.map(() => drag('手臂拖动节点', 'manhuajia')),
    lose: [drag('便便', 'manhuajia'), drag('便便', 'manhuajia')],
  },
});
