/*
 * Sets up a street level where a goose is saved from the pot before a ribbon is cut. The goose is
 * drawn as part of the boss, so its changes of dress and hold are four whole figures in one spot,
 * swapped by hide and show. A separate area named 鹅 takes the taps and drops while those figures
 * change. Drops on the sign, the chef and the goose bring states 2, 6 and 4, and winning needs
 * these together with 1. Salt leads to the loss, on its second use.
 */
import { Level_15_57 } from '../../src/script/game/Game_15/Level_15_57';
import { MoneyItem } from '../../src/script/game/widgets/MoneyItem';
import { icon } from '../art/icons';
import { shop } from '../art/landscape';
import { darker } from '../art/palette';
import { draw, place, type Picture } from '../art/picture';
import { redCarpet, signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, path, turn } from '../art/shapes';
import { component, label, node, ref } from '../kit';
import {
  area, byName, drag, dropped, faceLeft, finish, goOn, hide, jumpBy, level15, lines, lose, meanwhile, moveHome, moveTo, onTap,
  person, play, prop, reach, rub, say, shake, show, sound, wait,
} from '../kit/level';

/**
 * The keys must match colours inside the icon for the change to take. The dressed picture is built
 * on this same bird, so an edit here shows in all four poses and in the endings.
 */
const bird = icon('goose', { recolour: { '#a56953': '#ffffff', '#6d4534': '#cfd8ea', '#ffce7c': '#e9eef8' } });
/**
 * The goose sits 50 lower to make room for the hat. The two halves of the bow mirror each other
 * around x 46, and the knot covers the point where they meet.
 */
const dressed = draw(
  180,
  210,
  place(bird, 6, 50, { width: 160 }),
  place(icon('top-hat'), 6, 0, { width: 78 }),
  path('M46 128L22 112V146ZM46 128L70 112V146Z', '#f8394b'),
  disc(46, 129, 7, '#c5283d'),
);
/**
 * Both slot makers use the same slot name and differ in offset and width: 10 across for a goose in
 * the arms, 116 for one at the side.
 */
const held = (picture: Picture) => ({ 鹅: { on: 'torso', picture, width: 200, x: 10, y: 30 } }) as const;
const beside = (picture: Picture) => ({ 鹅: { on: 'torso', picture, width: 190, x: 116, y: -34 } }) as const;
/**
 * The position is fixed here so that swapping figures reads as a change of pose. They are hidden
 * unless told otherwise, and one call passes false, which leaves a single boss on stage at the
 * start.
 */
const boss = (slots: ReturnType<typeof held> | ReturnType<typeof beside>, plays: string, hidden = true) =>
  person({ look: 'boss', slots }, { x: -55, y: -120, hidden, plays });

/** The bow in the middle of a ribbon. */
const rosette = (colour: string) =>
  draw(
    200,
    190,
    path('M80 100L40 186L78 172L96 190L106 110Z', darker(colour, 0.2)),
    path('M120 100L160 186L122 172L104 190L94 110Z', darker(colour, 0.2)),
    Array.from({ length: 9 }, (_, i) => turn(i * 40, 100, 84, `<ellipse cx="100" cy="38" rx="25" ry="36" fill="${i % 2 ? colour : darker(colour, 0.1)}"/>`)),
    disc(100, 84, 26, darker(colour, 0.2)),
  );
/**
 * The same curve is drawn twice, the narrower one 6 higher. At the ends the dark band covers 7 to
 * 33 and the light one 5 to 23, leaving 10 units of dark as a shaded lower edge.
 */
const ribbon = draw(750, 60, line('M0 20Q375 60 750 20', '#c5283d', 26), line('M0 14Q375 54 750 14', '#f8394b', 18));
const tofu = draw(140, 110, path('M6 84H134L118 106H22Z', '#5aa9e6'), box(24, 22, 92, 62, 8, '#f3ead6'), path('M24 30L44 10H136L116 30Z', '#fffdf4'), path('M116 30L136 10V66L116 84Z', '#e0d4ba'));
/**
 * Serves as the board to drag and as the one shown on the sign. At x 118 and 190 wide it spans 23
 * to 213, which covers 大鹅 at 112 and leaves 铁锅炖 readable on the left.
 */
const patch = signboard({ width: 190, height: 104, colour: '#3f8a5a' });
/**
 * Height and colour repeat those of the sign's own words, so the patch blends in. The dragged
 * board is shrunk from 190 to 170, and its text goes down from 62 to 54 to suit.
 */
const gold = (text: string, size = 62) => node('字', { y: 8, color: 0xffe9a8 }, label(text, { size }));

/** The chef reaches for the goose. */
const reaching = draw(190, 96, line('M176 24Q130 66 84 52', '#f4f4fa', 36), place(icon('leftwards-hand-light'), 0, 0, { width: 96 }));
/**
 * Lets the four poses share one tap reply. The pose that was tapped is also the speaker, so the
 * words come from the figure on stage.
 */
const bosses = ['没穿衣服搂着', '穿衣服搂着', '没穿衣服抱着', '穿衣服抱着'] as const;

/** One more thing is ready. */
const ready = [sound('coin'), finish('updateMoeny_10')];

/**
 * The hat has two rules because tofu may come before or after it. With 6 present it swaps the
 * goose in the arms, otherwise the goose at the side, and the stricter rule is listed first. The
 * first salt returns home and shows 怒鹅 over the same area as 鹅; the next one meets 怒鹅 and loses.
 * That can happen in any pose, so lost hides all four. The red s1 waits exactly where the dusty t1
 * lies.
 */
export default level15(57, {
  name: '铁锅炖大鹅',
  title: '保住大鹅，准备剪彩',
  hint: '招牌要换：把“豆腐”盖上去！礼帽给大鹅，豆腐给厨师，红花蒙了灰，左右来回擦。',
  answer: ['招牌写着铁锅炖大鹅，', '它能不跑吗？换成豆腐！'],
  room: room('street', { furnished: false }),
  music: 'festive',
  data: { moneyTitleStr: '开业红包', moneyUnit: '元' },
  script: component(Level_15_57, { t1: ref('t1') }),
  sounds: { 1: lines('man', 'angry', '秘书！秘书怎么干的活！')['秘书！秘书怎么干的活！']! },
  things: {
    店: prop(shop({ width: 620, height: 560 }), { y: 110 }, component(MoneyItem)),
    地毯: prop(redCarpet({ width: 420, height: 460 }), { y: -400 }),
    招牌: prop(signboard({ width: 480, height: 130 }), { y: 290 }, node('前', { x: -105, y: 8, color: 0xffe9a8 }, label('铁锅炖', { size: 66 })), node('后', { x: 112, y: 8, color: 0xffe9a8 }, label('大鹅', { size: 66 }))),
    新招牌: prop(patch, { x: 118, y: 292, hidden: true }, gold('豆腐')),
    秘书: person('secretary', { x: -270, y: -130, size: 0.95 }),
    厨师: person({ look: 'chef', holds: { right: 'pot-of-food' } }, { x: 262, y: -125 }),
    没穿衣服搂着: boss(beside(bird), '待机', false),
    穿衣服搂着: boss(beside(dressed), '开心'),
    没穿衣服抱着: boss(held(bird), '发抖'),
    穿衣服抱着: boss(held(dressed), '发抖'),
    空手老板: person('boss', { x: -110, y: -120, hidden: true }),
    '厨师手-1': prop(reaching, { x: 192, y: -130, hidden: true }),
    '厨师手-2': prop(reaching, { x: 192, y: -130, hidden: true }),
    鹅: area({ x: 50, y: -165, width: 160, height: 190, voice: 'duck' }),
    // It has warned once.
    怒鹅: area({ x: 50, y: -165, width: 160, height: 190, hidden: true }),
    丝带: prop(ribbon, { y: -335 }),
    s1: prop(rosette('#f8394b'), { y: -365, hidden: true }),
    t1: prop(rosette('#b3a5a0'), { y: -365 }),
    爱心: prop(icon('dashing-away'), { x: 80, y: -330, width: 80 }),
    豆腐牌: prop(patch, { x: -260, y: -545, width: 170 }, gold('豆腐', 54)),
    礼帽: prop(icon('top-hat'), { x: -80, y: -545, width: 120 }),
    豆腐: prop(tofu, { x: 90, y: -545, width: 130 }),
    盐: prop(icon('salt'), { x: 260, y: -545, width: 110 }),
    大鹅董事长: prop(dressed, { x: 40, y: -190, width: 190, hidden: true, voice: 'duck' }),
  },
  start: [say('厨师', '开业啦！大鹅呢？下锅！', 'happy'), say('鹅', '嘎？！', 'surprised')],
  touches: {
    秘书: onTap(say('秘书', '董事长马上到！快准备！', 'scared')),
    厨师: onTap(say('厨师', '没有大鹅，我炖什么？')),
    ...byName(bosses, (boss) => onTap(say(boss, '小声点，别吓着大鹅！'))),
    鹅: onTap(sound('boing'), say('鹅', '嘎嘎！（别吃我）', 'scared')),
    招牌: onTap(shake('招牌', 0.4, 3), say('鹅', '嘎！（看见就怕）', 'scared')),
    t1: onTap(say('秘书', '花上全是灰，来回擦！')),
  },
  items: {
    豆腐牌: [
      dropped('招牌', { adds: ['2'] }, hide('豆腐牌'), show('新招牌'), ready, say('鹅', '嘎～（好菜！）', 'happy'), finish('updateWin')),
      dropped('鹅', {}, moveHome('豆腐牌'), say('秘书', '别举着，盖到招牌上！')),
      dropped('厨师', {}, moveHome('豆腐牌'), say('厨师', '招牌？挂上面去！')),
    ],
    礼帽: [
      dropped('鹅', { if: ['6'], adds: ['4'] }, hide('礼帽', '没穿衣服抱着'), show('穿衣服抱着'), ready, say('秘书', '大鹅好有派头！', 'happy'), finish('updateWin')),
      dropped('鹅', { adds: ['4'] }, hide('礼帽', '没穿衣服搂着'), show('穿衣服搂着'), ready, say('秘书', '大鹅好有派头！', 'happy'), finish('updateWin')),
      dropped('没穿衣服搂着', {}, moveHome('礼帽'), say('没穿衣服搂着', '今天的主角是大鹅！', 'happy')),
      dropped('厨师', {}, moveHome('礼帽'), say('厨师', '我的帽子更高！', 'sly')),
      dropped('秘书', {}, moveHome('礼帽'), say('秘书', '我哪敢戴董事长的帽子！', 'scared')),
    ],
    豆腐: [
      dropped('厨师', {}, hide('豆腐'), say('厨师', '豆腐？再配只鹅！', 'sly'), reach('6'), ready, goOn(), say('秘书', '老板抱紧了！它是家人！', 'scared'), hide('厨师手-1', '厨师手-2'), finish('updateWin')),
      dropped('鹅', {}, moveHome('豆腐'), say('鹅', '嘎。（给厨师去）')),
      dropped('秘书', {}, moveHome('豆腐'), say('秘书', '生的？给厨师呀！')),
    ],
    盐: [
      dropped('怒鹅', {}, hide('盐'), lose()),
      dropped('鹅', {}, moveHome('盐'), sound('boing'), show('怒鹅'), say('鹅', '嘎！！（你腌我？）', 'angry')),
      dropped('厨师', {}, moveHome('盐'), say('厨师', '盐够了，缺鹅！')),
    ],
  },
  states: { win: ['1', '2', '4', '6'] },
  won: [
    wait(1),
    say('秘书', '有请董事长剪彩！', 'happy'),
    sound('cheer'),
    hide('穿衣服抱着', '穿衣服搂着', '没穿衣服抱着'),
    show('空手老板', '大鹅董事长'),
    play('空手老板', '鞠躬'),
    play('秘书', '鞠躬'),
    jumpBy('大鹅董事长', { x: -20, y: -70, height: 60 }, 0.5),
    sound('cut'),
    meanwhile(moveTo('s1', { x: 0, y: -760 }, 0.5), moveTo('丝带', { x: 0, y: -760 }, 0.5)),
    say('大鹅董事长', '嘎。（开业）', 'happy'),
    play('厨师', '惊讶'),
    say('厨师', '董…董事长？！', 'scared'),
    meanwhile(play('厨师', '晕倒', 1.2), moveTo('厨师', { x: 110, y: -370 }, 0.8)),
  ],
  lost: [
    hide('没穿衣服搂着', '穿衣服搂着', '没穿衣服抱着', '穿衣服抱着', '礼帽'),
    show('空手老板', '大鹅董事长'),
    sound('boing'),
    play('空手老板', '跑'),
    play('秘书', '跑'),
    play('厨师', '跑'),
    faceLeft('空手老板', '秘书'),
    meanwhile(moveTo('空手老板', { x: -560, y: -120 }, 0.9), moveTo('秘书', { x: -640, y: -130 }, 0.7), moveTo('厨师', { x: 560, y: -125 }, 0.7)),
    jumpBy('大鹅董事长', { x: -120, y: 0, height: 160 }, 0.5),
    say('大鹅董事长', '嘎！！（谁给我撒的盐？）', 'angry'),
    say('大鹅董事长', '（大鹅发火，全场逃命）'),
  ],
  roads: {
    win: [drag('豆腐牌', '招牌'), drag('豆腐', '厨师'), drag('礼帽', '鹅'), rub('t1')],
    lose: [drag('盐', '鹅'), drag('盐', '鹅')],
  },
});
