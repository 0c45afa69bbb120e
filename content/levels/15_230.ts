/*
 * Defines level 230, a video call in which wutiao has to get trousers and shoes on before the boss
 * sees all of him. The states '1', '2' and '4' stand for the covered camera, the trousers and the
 * shoes. Tapping the boss is the test: with all three the level is won, too early it brings a
 * warning and then a loss. The trousers must first be traded from the dog for the bone and need
 * the camera covered; the shoes can go on at any time.
 */
import { Level_15_230 } from '../../src/script/game/Game_15/Level_15_230';
import { aroundJoint } from '../art/figure/worn';
import { cupboard, desk, television } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, move, path } from '../art/shapes';
import { component } from '../kit';
import {
  bone, drag, dropped, finish, hide, level15, lose, moveHome, onTap, person, play, popUp, prop, regrets, say, shake, show, sound,
  tap, tapped, wait, wear, win,
} from '../kit/level';

/** What the camera does not show. */
const bareLegs = (shorts: string, dots: string) =>
  aroundJoint(
    line('M-21 10V102M21 10V102', '#fcc9a6', 41),
    line('M-30 62l-6 5M-14 70l-6 5M30 60l-6 5M16 74l-6 5', '#c98a6a', 3),
    box(-48, -18, 44, 66, 10, shorts),
    box(4, -18, 44, 66, 10, shorts),
    box(-48, -20, 96, 36, 12, shorts),
    [-32, -8, 16, 38].map((x, i) => disc(x, i % 2 ? 4 : 26, 6, dots)),
  );
/**
 * The waist starts at y -20 and is 96 wide, like the shorts in `bareLegs`, because both are
 * pictures of one slot and replace each other on the same joint. The shoes begin at 96, just below
 * the legs.
 */
const trousers = aroundJoint(
  line('M-23 6V92M23 6V92', '#3d4f8a', 38),
  box(-48, -20, 96, 40, 12, '#3d4f8a'),
  box(-48, -20, 96, 10, 4, '#8a5a3c'),
  box(-9, -22, 18, 14, 4, '#ffc83d'),
);
/**
 * Drawn around the hip joint, so x runs from -84 to 84 and y starts at -20. The worn skirt uses it
 * as it is; the item moves it by (85, 22) to fit a 170 by 104 picture, where x then runs from 1 to
 * 169.
 */
const flowery = [
  path('M-46 -20H46L84 66Q0 86 -84 66z', '#ff8fae'),
  [[-40, 40], [-8, 20], [26, 46], [54, 54], [-62, 58], [14, -2], [-24, 2]].map(([x, y]) => [disc(x!, y!, 9, '#ffffff'), disc(x!, y!, 4, '#ffc83d')]),
];
const skirt = aroundJoint(line('M-21 60V102M21 60V102', '#fcc9a6', 41), flowery);
const polished = aroundJoint(
  [-1, 1].map((side) => [box(side * 24 - 21, 96, 42, 26, 12, '#4a2c1e'), box(side * 24 - 14, 100, 18, 6, 3, '#a5663f')]),
);
/**
 * Serves both as the item, 100 wide, and as the copy stuck on the laptop, 62 wide. Dropping it
 * there hides the first and pops up the second.
 */
const note = draw(90, 90, box(0, 4, 90, 86, 6, '#d9a92e'), box(0, 0, 90, 84, 6, '#ffe066'), line('M16 26H74M16 46H60', '#c99a1e', 5));
const cord = draw(160, 60, line('M8 20Q80 40 152 20M70 30Q50 60 40 50M86 30Q110 62 120 48', '#f3ead6', 8));
/**
 * Taken from `trousers`, so the folded pair keeps the look of the worn one. Two props use it: the
 * pair in the dog's mouth, and the item that replaces it once the bone is given.
 */
const folded = draw(110, 110, place(trousers, -105, -210));
/**
 * Three panels 204 wide at a step of 212. Their middles are 118, 330 and 542, which measured from
 * the wall's middle at 330 gives the -212, 0 and 212 where the three people stand. Change the step
 * and those places together.
 */
const wall = draw(660, 600, box(0, 0, 660, 600, 30, '#352f55'), [0, 1, 2].map((i) => box(16 + i * 212, 16, 204, 568, 16, ['#bfe0f5', '#ffe2c4', '#d5ecd9'][i]!)));

/** In a meeting: well dressed as far as one can see. */
const colleague = (look: 'clerk' | 'secretary' | 'boss', shorts: string, dots: string) =>
  ({ look, build: 'normal', wear: 'suit', shoes: 'bare', slots: { 腿: { on: 'hips', picture: bareLegs(shorts, dots), under: 'torso' } } }) as const;

/**
 * Used by both trouser rules that succeed. They differ in whether `calls` follows: it does when
 * '1' and '4' are already held, since the trousers are then the last thing lacking.
 */
const putsOnTrousers = [finish('destroy_裤子'), sound('slide'), wear('wutiao', '裤子', '裤子'), say('wutiao', '有裤子的人生，真好。', 'happy')];
/**
 * Here `calls` follows when '1' and '2' are held. The other shoe rule has no condition, so shoes
 * may go on before the camera is covered.
 */
const putsOnShoes = [hide('皮鞋'), sound('steps'), bone('wutiao', '穿上鞋', true), say('wutiao', '鞋亮，心不慌！', 'happy')];
/** Nothing is missing any more. */
const calls = [shake('屏幕', 0.5, 3), say('老板', '人呢？点我，看全身！', 'angry')];

/**
 * Has to be plugged in at four places: `talks` in `data`, `sounds` and `things` in the fields of
 * those names, and `told` as a step of `lost`. By their wording the lines rank the reasons:
 * trousers first, then shoes, then the camera when neither of those is to blame.
 */
const regret = regrets({
  speaker: 'wutiao',
  voice: 'man',
  mood: 'scared',
  lines: [
    { state: ['2'], info: '裤子还在狗嘴里呢！' },
    { state: ['4'], info: '鞋！我忘了穿鞋！' },
    { info: '镜头没挡好！' },
  ],
});

/**
 * The first tap on the boss without the full set adds '催'; the next takes the losing rule. That
 * rule also removes '1' and hides the stuck note, and `revived` shows the note item again. These
 * belong together, since the camera has to be covered anew before trousers can go on. The winning
 * rule stands first, so a complete outfit wins even after a warning. Trousers refused while the
 * camera is open go back with `moveHome`, which keeps them in play.
 */
export default level15(230, {
  name: '上半身开会',
  title: '老板要看全身，快帮他穿裤子',
  hint: '先用便利贴挡住电脑镜头。骨头给狗，把裤子换回来，再穿皮鞋。穿好了点老板！',
  answer: ['镜头挡上，才好换裤子。', '狗咬着不放？拿骨头换！'],
  room: room('study', { wall: '#d9e6f5' }),
  music: 'sneaky',
  data: { talkInfos: regret.talks },
  script: component(Level_15_230),
  sounds: regret.sounds,
  things: {
    屏幕: prop(television({ width: 470, height: 330 }), { x: 0, y: 345 }),
    老板: person({ look: 'boss', wear: 'suit' }, { x: 0, y: 280, size: 0.95, stays: true }),
    屏幕下边: prop(draw(470, 44, box(0, 0, 470, 44, [0, 0, 16, 16], '#352f55')), { x: 0, y: 208 }),
    柜子: prop(cupboard({ width: 500, height: 190 }), { x: 0, y: 95 }),
    书桌: prop(desk({ width: 260, height: 170 }), { x: -240, y: -165 }),
    电脑: prop(icon('laptop'), { x: -255, y: -30, width: 150 }),
    贴住: prop(note, { x: -255, y: -10, width: 62, angle: 8, hidden: true }),
    wutiao: person(
      {
        look: 'clerk',
        wear: 'suit',
        colour: '#3d4f8a',
        shoes: 'bare',
        bones: { 穿上鞋: { on: 'hips' } },
        slots: {
          裤子: { on: 'hips', pictures: { 没穿: bareLegs('#f8394b', '#ffffff'), 裤子: trousers, 裙子: skirt }, under: 'torso' },
          皮鞋: { on: '穿上鞋', picture: polished },
        },
      },
      { x: 30, y: -130, size: 1.35 },
    ),
    KunTiao_2: prop(cord, { inside: 'wutiao', y: -85, width: 150, hidden: true }),
    小狗: person('dog', { x: 270, y: -270, size: 1.1, scaleX: -1 }),
    叼着裤子: prop(folded, { x: 215, y: -290, width: 110, angle: 20 }),
    便利贴: prop(note, { x: -270, y: -520, width: 100 }),
    骨头: prop(icon('bone'), { x: -90, y: -520, width: 120 }),
    皮鞋: prop(icon('mans-shoe'), { x: 90, y: -520, width: 120 }),
    花裙子: prop(draw(170, 104, move(85, 22, flowery)), { x: 270, y: -520, width: 140 }),
    裤子: prop(folded, { x: 215, y: -340, width: 130, hidden: true }),
    会议墙: prop(wall, { x: 0, y: 130, hidden: true }),
    秘书: person(colleague('secretary', '#8fd0b8', '#ffffff'), { inside: '会议墙', x: -212, y: -20, size: 0.95 }),
    站起来的老板: person(colleague('boss', '#ff8fae', '#f8394b'), { inside: '会议墙', x: 0, y: -20, size: 0.95 }),
    同事: person(colleague('clerk', '#ffd35c', '#3d4f8a'), { inside: '会议墙', x: 212, y: -20, size: 0.95 }),
    ...regret.things,
  },
  start: [bone('wutiao', '穿上鞋', false), say('老板', '西装不错！退后，看看全身！', 'happy'), say('wutiao', '完了，我没穿裤子！', 'scared')],
  touches: {
    小狗: onTap(shake('叼着裤子', 0.5, 12), say('小狗', '呜——汪！', 'angry')),
  },
  items: {
    wutiao: [
      tapped({ if: ['2', '4'] }, say('wutiao', '穿齐了！让老板看！', 'happy')),
      tapped({ if: ['2'] }, say('wutiao', '还差一双鞋！')),
      tapped({ if: ['4'] }, say('wutiao', '有鞋没裤子，更怪了！', 'scared')),
      tapped({}, say('wutiao', '快，裤子和鞋！', 'scared')),
    ],
    电脑: [tapped({ if: ['1'] }, say('wutiao', '镜头挡住了！快穿！')), tapped({}, say('wutiao', '得先挡住镜头！', 'scared'))],
    便利贴: [
      dropped('电脑', { adds: ['1'] }, hide('便利贴'), sound('pop'), popUp('贴住'), say('老板', '咦？怎么黑屏了？', 'surprised')),
      dropped('老板', {}, say('wutiao', '挡他没用，要挡镜头！', 'scared')),
      dropped('wutiao', {}, say('wutiao', '这么小，遮得住啥？', 'scared')),
      dropped('小狗', {}, say('wutiao', '狗又没偷看！', 'sly')),
    ],
    叼着裤子: dropped('wutiao', {}, moveHome('叼着裤子'), sound('boing'), say('wutiao', '它不松口！拿吃的换？', 'scared')),
    骨头: [
      dropped('小狗', {}, hide('骨头'), play('小狗', '开心'), sound('drop'), hide('叼着裤子'), popUp('裤子'), say('wutiao', '裤子！快给我！', 'happy')),
      dropped('wutiao', {}, say('wutiao', '我不啃，狗啃！')),
    ],
    裤子: [
      dropped('wutiao', { if: ['1', '4'], adds: ['2'] }, putsOnTrousers, calls),
      dropped('wutiao', { if: ['1'], adds: ['2'] }, putsOnTrousers),
      dropped('wutiao', {}, moveHome('裤子'), say('wutiao', '镜头开着呢！先挡住它！', 'scared')),
      dropped('小狗', {}, moveHome('裤子'), say('wutiao', '刚抢回来，别再给它！', 'scared')),
    ],
    皮鞋: [dropped('wutiao', { if: ['1', '2'], adds: ['4'] }, putsOnShoes, calls), dropped('wutiao', { adds: ['4'] }, putsOnShoes), dropped('小狗', {}, say('wutiao', '别再让它叼走鞋！', 'scared'))],
    花裙子: dropped('wutiao', {}, moveHome('花裙子'), say('wutiao', '这是我妈的广场舞裙！', 'scared')),
    老板: [
      tapped({ if: ['1', '2', '4'] }, hide('贴住'), finish('PanDuan'), win()),
      tapped(
        { if: ['催'], removes: ['1'] },
        hide('贴住', '花裙子'),
        finish('PanDuan'),
        sound('whoosh'),
        say('老板', '别磨蹭了，退后！', 'angry'),
        lose(),
      ),
      tapped({ adds: ['催'] }, say('wutiao', '等等！还没穿好！', 'scared'), say('老板', '再不退后，我可生气了！', 'angry')),
    ],
  },
  states: { win: ['1', '2', '4'], other: ['催'] },
  won: [
    play('wutiao', '得意'),
    say('老板', '真精神！我站起来给你鼓掌！', 'happy'),
    sound('boing'),
    hide('老板'),
    popUp('会议墙'),
    play('站起来的老板', '鼓掌'),
    play('秘书', '惊讶'),
    play('同事', '大笑'),
    wait(1),
    say('同事', '老板…您的裤子呢？', 'sly'),
    play('站起来的老板', '惊讶'),
    say('站起来的老板', '散会！都散会！', 'scared'),
    wait(0.4),
  ],
  lost: [
    play('wutiao', '害羞', 0.8),
    play('老板', '惊讶'),
    say('老板', '这身不错，明天都这么穿！', 'surprised'),
    regret.told,
    play('wutiao', '晕倒', 1),
  ],
  revived: [
    play('wutiao', '待机'),
    play('老板', '待机'),
    hide('KunTiao_2'),
    show('便利贴'),
    say('老板', '信号不好，重来一遍！'),
  ],
  roads: {
    win: [drag('便利贴', '电脑'), drag('骨头', '小狗'), drag('裤子', 'wutiao'), drag('皮鞋', 'wutiao'), tap('老板')],
    lose: [tap('老板'), tap('老板')],
  },
});
