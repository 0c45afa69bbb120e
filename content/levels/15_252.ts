/*
 * An elimination game with twelve lookalikes and ten tests. Nine tests are cards on the desk, to
 * be tapped in whatever order; the seventh has no card and starts when 拉左手 is dragged onto 开关.
 * Each test reaches its numbered state, waits as long as the script says it lasts, and then checks
 * for the win, which needs all ten. Knocking twice on an applicant picks him too early and loses.
 */
import { Label, Skeleton, Sprite } from '#engine';
import { lasting, Level_15_252, requirements } from '../../src/script/game/Game_15/Level_15_252';
import { desk } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { button, speechBubble } from '../art/panels';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, faint, oval } from '../art/shapes';
import { component, label, node, ref, sprite } from '../kit';
import {
  area, bone, checkWin, drag, dropped, handOver, hide, level15, lines, lose, meanwhile, moveTo, onKnocks, onTap, onTouch, person,
  play, prop, reach, say, several, show, sound, tap, tapped, tell, thing, wait, type Thing,
} from '../kit/level';

/**
 * Gives the applicants their names, n1 to n12, and the script its nodeArr in the same order. The
 * index starts at zero, so n7 is the first of the second row.
 */
const numbers = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12'] as const;

/**
 * Drawn on the same 120 square as the circle below, so that swapping one for the other in the slot
 * 圆 changes neither size nor place.
 */
const pie = draw(120, 120, disc(60, 60, 54, '#d98b3a'), disc(60, 60, 44, '#f5c065'), [[40, 42], [78, 46], [56, 78], [84, 78]].map(([x, y]) => disc(x!, y!, 9, '#c9442f')));
const circle = draw(120, 120, disc(60, 60, 54, '#ffffff'), '<circle cx="60" cy="60" r="40" fill="none" stroke="#3b2f4a" stroke-width="8"/>');
/**
 * Node and icon share one name. Every applicant gets four of these as children, all inactive at
 * first.
 */
const bill = (name: IconName) => node(name, { x: 34, y: -30, width: 72, height: 72, active: false }, component(Sprite, { frame: icon(name) }));

/** Twelve who look like the boss, each with his ways to show it. */
const applicant = (i: number) =>
  person(
    {
      look: 'boss',
      animations: {
        daiji: 'idle',
        xianqi: 'nod',
        maozi: 'refuse',
        fense_daiji: 'sleep',
        hese_daiji: 'talk',
        chuibudong: 'shy',
        chuidizi: 'proud',
        kedao: 'think',
        suanshu: 'think',
        heiban: 'happy',
        lanshuiyi: 'sleep',
        fenshuiyi: 'talk-angry',
        duanpen: 'bow',
        paozao: 'sit',
        tang: 'lie',
        che: 'cheer',
        wutui: 'dance',
      },
      bones: { 算数腿: { on: 'torso' }, 腿5: { on: 'head' } },
      slots: {
        圆: { on: 'torso', pictures: { 大饼: pie, 正圆: circle }, y: 40, width: 130, during: ['heiban'] },
        算盘: { on: '算数腿', picture: icon('abacus'), y: 44, width: 130, during: ['suanshu'] },
        金曲: { on: '腿5', picture: icon('glowing-star'), y: 210, width: 120, during: ['wutui'] },
      },
    },
    {
      inside: '章鱼Node',
      x: -305 + (i % 6) * 122,
      y: i < 6 ? 265 : -15,
      size: 0.63,
      plays: 'daiji',
      also: ['xianqi', 'maozi', 'fense_daiji', 'hese_daiji', 'chuibudong', 'chuidizi', 'kedao', 'suanshu', 'heiban', 'lanshuiyi', 'fenshuiyi', 'duanpen', 'paozao', 'tang', 'che', 'wutui'],
    },
    (['receipt', 'money-with-wings', 'mobile-phone', 'dashing-away'] as const).map(bill),
  );

/** What bosses are asked; the seventh asks itself, when the light is out. */
const cards = { 1: '加薪', 2: '开会', 3: '吹牛', 4: '买单', 5: '加班费', 6: '画饼', 8: '倒茶', 9: '团建', 10: '唱歌' } as const;
type Card = keyof typeof cards;
/**
 * Integer keys come back in ascending order but as strings, hence the Number. With 7 left out,
 * question 8 sits at index 6.
 */
const order = Object.keys(cards).map(Number) as Card[];
/**
 * Five colours for five cards in a row, so cards in the same column match.
 */
const colours = ['#f0677a', '#ff9d4d', '#4fb7a0', '#5a8df0', '#9a73d9'];
/**
 * Question 8, at index 6, lands in the second row at x -140 and y -568, in the second colour.
 * Cards 138 wide on steps of 140 leave just 2 between them.
 */
const card = (nth: Card, i: number) =>
  prop(button({ width: 138, height: 96, colour: colours[i % 5]! }), { x: -280 + (i % 5) * 140, y: i < 5 ? -468 : -568 }, node('字', { y: 6, color: 0xffffff }, label(cards[nth], { size: 44 })));

const questions = Object.fromEntries(order.map((nth, i) => [`题${nth}`, card(nth, i)])) as Record<`题${Card}`, Thing>;

/** The recruiter lets the player go on, or has found the right one. */
const test = <N extends Card | 7>(nth: N) => [handOver(reach(`${nth}`)), wait(lasting(nth)), checkWin()];
/**
 * The card is hidden before its test begins, so no question can be asked twice. The state is
 * reached first and the win checked only after the wait, which leaves the test time to play out.
 */
const ask = (nth: Card) => onTouch<`题${Card}`, never, `${Card}`>(sound('knock'), hide(`题${nth}`), test(nth));
/**
 * Uses the same 题 names as the cards, since touches are matched to things by name.
 */
const asks = Object.fromEntries(order.map((nth) => [`题${nth}`, ask(nth)])) as Record<`题${Card}`, ReturnType<typeof ask>>;

/**
 * One handler serves all twelve, the right one included: the losing road taps n7 twice.
 */
const hasty = onKnocks(2, say('秘书', '还没考完呢！灯也没关！', 'surprised'), lose());
const applicants = several(numbers, 'n', (_, i) => applicant(i));
/**
 * The names are read from the applicants themselves, so nobody can be left without the handler.
 */
const knocks = Object.fromEntries(Object.keys(applicants).map((name) => [name, hasty])) as Record<keyof typeof applicants, typeof hasty>;

/**
 * Stands in for the secretary's arms, which are switched off at the start. Anchored at its top, y
 * -280, and 86 long, it hangs down to -366, with the hand inside the area 拉左手 that the player
 * drags.
 */
const sleeve = draw(34, 200, box(3, 0, 28, 176, 12, '#f7f3ff'), box(3, 0, 9, 176, 8, '#dcd4ee'), oval(17, 184, 16, 16, '#ffd9bf'));
/**
 * At 0.55 opacity the applicants stay visible in the dark. It is listed after them but before 秘书,
 * the desk and the cards, which therefore stay bright.
 */
const dark = draw(750, 1250, faint(0.55, box(0, 0, 750, 1250, 0, '#131a45')));
/**
 * Taken from the script's own requirements, so the spoken lines cannot drift from the texts used
 * there.
 */
const remarks = lines('woman', 'sly', ...Object.values(requirements).map(({ says }) => says));

/**
 * Dropping 拉左手 on the switch carries no condition, so the light may go out before the cards are
 * finished; the win still waits for them. That drop hides the handle and both sleeves and turns
 * the real arms back on, so it happens once. The hint that one question remains needs the nine
 * card states and stands before the open entry. In the ending n7 is the one chosen, and n5 comes
 * back to protest.
 */
export default level15(252, {
  name: '谁最像老板',
  title: '给老板招替身，只留最像的',
  hint: '桌上的考题挨个点，谁露馅谁走。剩下几个，拉秘书的手去关灯！',
  answer: ['真老板不加薪、不买单，', '半夜关了灯还发消息'],
  room: room('bossOffice', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 150 },
  script: component(Level_15_252, { haimian: ref('秘书', Skeleton), nodeArr: numbers.map((n) => ref(`n${n}`)) }),
  sounds: remarks,
  things: {
    开关: prop(icon('light-bulb'), { x: 305, y: 490, width: 110 }),
    看台: prop(draw(750, 150, box(0, 0, 750, 150, 0, '#8f5f3a'), box(0, 0, 750, 26, 0, '#d9a05f')), { y: 68 }),
    章鱼Node: area({ width: 750, height: 500 }),
    ...applicants,
    背景黑: prop(dark, { hidden: true }),
    秘书: person({ look: 'secretary', animations: { daiji: 'idle', daiji_sh: 'talk-sly' } }, { x: -285, y: -290, size: 0.64, plays: 'daiji', also: ['daiji_sh'] }),
    左手: prop(sleeve, { x: -251, y: -280, width: 19, height: 86, anchorY: 1 }),
    右手: prop(sleeve, { x: -319, y: -280, width: 19, height: 86, anchorY: 1 }),
    拉左手: area({ x: -251, y: -350, width: 120, height: 110 }),
    桌子: prop(desk({ width: 740, height: 230 }), { y: -515 }),
    ...questions,
    海绵SayNode: thing(
      { x: 60, y: -260, width: 500, height: 120, hidden: true, zIndex: 100 },
      sprite(speechBubble({ width: 500, height: 120, tail: -210 })),
      node('words', { y: 10, width: 450, height: 70, color: 0x3b2f4a }, component(Label, { fontSize: 40, overflow: 'shrink' })),
    ),
  },
  start: [bone('秘书', 'armLeft', false), bone('秘书', 'armRight', false), say('秘书', '老板懒得开会，要招个替身！')],
  touches: { ...asks, ...knocks, 开关: onTap(say('秘书', '拉我的手去关灯！')) },
  items: {
    秘书: [
      tapped({ if: ['1', '2', '3', '4', '5', '6', '8', '9', '10'] }, say('秘书', '就剩最后一题了，拉我的手去关灯！', 'sly')),
      tapped({}, say('秘书', '老板有多抠，我最清楚。', 'sly')),
    ],
    拉左手: dropped(
      '开关',
      {},
      sound('click'),
      show('背景黑'),
      hide('开关', '拉左手', '左手', '右手'),
      bone('秘书', 'armLeft', true),
      bone('秘书', 'armRight', true),
      test(7),
    ),
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'] },
  won: [
    meanwhile(moveTo('n7', { x: 125, y: -60 }, 0.5)),
    play('n7', '得意'),
    say('秘书', '恭喜！你最像老板！', 'happy'),
    sound('door'),
    moveTo('n5', { x: 290, y: -60 }, 0.6),
    say('n5', '我才是老板！', 'angry'),
    say('秘书', '保安！有人冒充老板！', 'scared'),
    say('n5', '那我…重考一次？', 'sad'),
    meanwhile(play('n5', '哭')),
    play('秘书', '惊讶', 1.2),
  ],
  lost: [say('秘书', '行，就他了！', 'happy'), tell('他上班第一天，给全员放假一年。公司没了。'), play('秘书', '哭', 0.8)],
  revived: [play('秘书', 'daiji'), say('秘书', '还是老实考试吧！')],
  roads: {
    win: [...order.map((nth) => tap(`题${nth}` as const)), drag('拉左手', '开关')],
    lose: [tap('n7'), tap('n7')],
  },
});
