/*
 * Has the player turn a wolf back into a wife before her husband sees her. Drawing the curtains
 * shuts out the moonlight, six sets of three objects then deal with one feature after another, and
 * the tail comes last. A set leaves a positive state for the right answer or a negative one for a
 * wrong answer. Touching the tail reaches 7, brings the husband in and calls for the verdict, so a
 * wrong answer can lie unpunished until then. Her laments and changes come from the script's
 * module, and the sounds and repeated hints are built from them.
 */
import { ClipPlayer, Skeleton } from '#engine';
import { changes, laments, Level_15_255, moonLine } from '../../src/script/game/Game_15/Level_15_255';
import * as wolf from '../art/cast/wolfWife';
import { painting, wardrobe } from '../art/furniture';
import { icon } from '../art/icons';
import { vacuumCleaner } from '../art/mealtime';
import { nothing } from '../art/wardrobe';
import { clip, component, ref } from '../kit';
import {
  answers, area, bone, bubble, finish, freely, headOnly, hide, judge, letTouch, level15, lines, lose, meanwhile, moveHome,
  moveTo, onTake, onTap, part, person, play, prop, reach, regrets, say, shake, show, sound, step, tap, tapped, touchable,
  wait, wear,
} from '../kit/level';

/**
 * One slot in the husband's hand with three pictures, the first of them empty. The won list
 * switches to the parcel and then to the bone, so unwrapping is just a change of picture.
 */
const gifts = { on: 'handLeft', pictures: { 空: nothing, 礼物: icon('wrapped-gift'), 磨牙棒: icon('bone') }, y: -20, width: 120 } as const;
/**
 * Shared with the quilt, but for x only. The quilt's y and the positions of the clipper, the glove
 * and the tail are separate numbers, so moving her means moving those by hand.
 */
const HER = { x: -10, y: -130 };
/**
 * He starts hidden at x 560, beyond the right edge, and is shown before he walks to 278. Both the
 * tail's touch and overGameAni1 use this. The lost list runs him back to 560, which is where the
 * next entrance needs him to start.
 */
const comesIn = [sound('door'), show('nansheng'), play('nansheng', '走'), moveTo('nansheng', { x: 278, y: -140 }, 0.6), play('nansheng', '待机')];

/** Whoever has missed what bothers her taps her, and hears it again. */
const worries = [...laments.map(([says]) => says), '尾巴！快藏好尾巴！'];
/**
 * Latest first, because earlier states still hold when later ones are reached. With 1 and -2 both
 * there, -2 has to be found before 1; its absolute value picks worries[2], what bothers her after
 * two answers. Right and wrong share a line, so the hint does not betray a mistake. Without any
 * answer the fallback says worries[0].
 */
const answered = ['6', '-6', '5', '-5', '4', '-4', '3', '-3', '2', '-2', '1', '-1'] as const;
/**
 * Builds the speaking step by hand, for her own bubble. The text doubles as the key of its sound,
 * so a line passed here must also be among the sounds, as the worries are. The default allows for
 * a lookup that finds no line.
 */
const sighs = (line = '') => step({ type: 'finish', value: { sayInfo: { node: 'nvSayNode', str: line, audio: { resUrl: line, value: 1 } } } });

/**
 * Begins and ends at -6 degrees, so the loop has no jump; one wag to 16 and back takes 0.36.
 */
const wags = clip('摇', { '': { angle: [[0, -6], [0.18, 16], [0.36, -6]] } }, { loop: true });
/** Up and down her side. */
const shaves = clip('嗡', { '': { position: [[0, [-70, -20]], [0.6, [-64, -190]], [1.2, [-70, -20]]] } }, { loop: true });

/** What gives her away, whichever of the two wrong answers it was. */
const regret = regrets({
  speaker: 'nansheng',
  voice: 'man',
  mood: 'surprised',
  lines: ['你的手…怎么有爪子？', '你的皮肤…怎么了？', '你的腰…怎么这样了？', '你的脸…怎么这个色？', '你的嘴…怎么这么长？', '你的耳朵…怎么这么尖？'],
});

/**
 * The three strips of moonlight meet at 370 and 580, so together they cover 0 to 830 without a
 * gap. In the tail's touch, input is shut off and the clock paused before anything moves, and the
 * verdict is asked for last, once the room is in daylight. Since touching the tail uses it up, the
 * revived list has to make it touchable again. The lose road shows a late verdict: 2_2 and 5_2 are
 * wrong, yet it goes on to the tail.
 */
export default level15(255, {
  name: '老婆今晚变狼',
  title: '老公要回来了，把狼变回老婆',
  hint: '先拉窗帘挡月光！账单吓回人形，胶带脱毛，吸尘器抽脂，粉底抹脸，气球练嘴，假发盖耳，最后藏好尾巴。',
  answer: ['月光一照，就变狼。', '先拉窗帘，再一样样收拾！'],
  room: wolf.bedroom,
  music: 'sneaky',
  script: component(Level_15_255, { selectArray: ref('选项'), nvsheng: ref('nvsheng', Skeleton), nansheng: ref('nansheng', Skeleton) }),
  data: { talkInfos: regret.talks },
  sounds: {
    ...regret.sounds,
    ...lines('woman', 'scared', moonLine, ...worries, ...Object.values(changes).map(({ says }) => says)),
    电动刮胡刀: { kind: 'tone', name: 'phone', pitch: -28, seconds: 2.6 },
    打篮球: { kind: 'tone', name: 'steps', seconds: 2.1 },
    打架音效: { kind: 'tone', name: 'thud', seconds: 1.4 },
    弹耳朵: { kind: 'tone', name: 'boing' },
  },
  things: {
    窗外晚上: prop(wolf.nightSky, { x: -205, y: 260 }),
    窗外白天: prop(wolf.daySky, { x: -205, y: 260, hidden: true }),
    月亮: prop(wolf.moon, { x: -160, y: 310 }),
    月光: area({ y: -30, width: 1, height: 1 }),
    月光1: prop(wolf.moonlight(0, 370), { inside: '月光', hidden: true }),
    月光2: prop(wolf.moonlight(370, 580), { inside: '月光', hidden: true }),
    月光3: prop(wolf.moonlight(580, 830), { inside: '月光', hidden: true }),
    窗帘拉开: prop(wolf.openCurtains, { x: -205, y: 260 }),
    窗帘拉上: prop(wolf.closedCurtains, { x: -205, y: 260, hidden: true }),
    画: prop(painting({ width: 150, height: 120, seed: 4 }), { x: 262, y: 330 }),
    衣柜: prop(wardrobe({ width: 210, height: 380, colour: '#8a6fc0' }), { x: 262, y: 15 }),
    黑暗蒙版: prop(wolf.dusk, { hidden: true }),
    nvsheng: person(
      {
        look: 'woman',
        hair: 'long',
        wear: 'vest',
        mood: 'scared',
        lacks: /^hairBack$/,
        animations: { daiji: 'idle', paiqiu: 'dribble' },
        bones: wolf.wolfWifeBones,
        slots: wolf.wolfWifeSlots,
      },
      { ...HER, size: 1.1, plays: 'daiji', also: ['paiqiu'], stays: true },
    ),
    weiba: prop(wolf.tail, { x: -185, y: -330, width: 165, anchorX: 1, hidden: true }, component(ClipPlayer, { clips: [wags], auto: '摇' })),
    被子盖女主: prop(wolf.quilt, { x: HER.x, y: -268, width: 400, hidden: true }),
    tuizi: prop(wolf.clipper, { x: -70, y: -20, width: 90, hidden: true }, component(ClipPlayer, { clips: [shaves], auto: '嗡' })),
    拳: prop(icon('boxing-glove'), { x: -170, y: 20, width: 130, hidden: true }),
    nansheng: person({ look: 'man', wear: 'suit', hair: 'parted', glasses: 'round', slots: { 手里: gifts } }, { x: 560, y: -140, size: 1.08, hidden: true }),
    nvSayNode: bubble('nvsheng'),
    ...regret.things,
    ...answers(
      '选项',
      {
        '1': { '1_1': wolf.bill, '1_2': icon('teapot'), '1_3': icon('ice') },
        '2': { '2_1': wolf.tape, '2_2': icon('candle'), '2_3': wolf.clipper },
        '3': { '3_1': vacuumCleaner(), '3_2': wolf.bandageRoll, '3_3': icon('basketball') },
        '4': { '4_1': wolf.powder, '4_2': wolf.flourBag, '4_3': icon('garlic') },
        '5': { '5_1': icon('balloon'), '5_2': wolf.mask, '5_3': icon('boxing-glove') },
        '6': { '6_1': wolf.wigCard, '6_2': wolf.redHood, '6_3': wolf.hairband },
      },
      { calls: 'clickBtnFun', fades: false },
    ),
  },
  start: [
    headOnly('nvsheng'),
    part('nvsheng', 'head', false),
    part('nvsheng', 'face', false),
    (['身上红痕', '绷带勒住肉', '异味', '口罩', '人类身体拍球胳膊'] as const).map((each) => bone('nvsheng', each, false)),
    show('1'),
    // One line: whoever answers at once must not be talked over.
    say('nvsheng', '月光害我变狼！快吓我！', 'scared'),
  ],
  touches: {
    窗帘拉开: onTake(sound('slide'), show('窗帘拉上', '黑暗蒙版'), hide('窗帘拉开', '月光'), finish('窗帘状态')).map((each) => freely(each)),
    月亮: freely(onTap(shake('月亮', 0.3, 10))),
    // The script only lets the blows be heard.
    '5_3': freely(onTap(show('拳'), [1, 2, 3].map(() => [moveTo('拳', { x: -60, y: 20 }, 0.14), moveHome('拳', 0.24)]), hide('拳'))),
    weiba: onTake(
      letTouch(false),
      finish('pauseTime'),
      sound('pop'),
      hide('weiba'),
      reach('7'),
      comesIn,
      say('nansheng', '老婆！天亮了还拉窗帘？', 'happy'),
      sound('slide'),
      moveHome('窗帘拉开', 0),
      hide('窗外晚上', '月亮', '窗帘拉上', '黑暗蒙版'),
      show('窗外白天', '窗帘拉开'),
      judge(),
    ),
  },
  items: {
    nvsheng: [...answered.map((state) => tapped({ if: [state] }, sighs(worries[Math.abs(Number(state))]))), tapped({}, sighs(worries[0]))],
  },
  lists: {
    overGameAni1: [finish('pauseTime'), comesIn, play('nansheng', '惊讶'), say('nansheng', '谁家的大狗？！', 'surprised'), play('nvsheng', '害羞'), say('nvsheng', '汪。', 'sad'), lose()],
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7'], other: ['-1', '-2', '-3', '-4', '-5', '-6'] },
  won: [
    say('nvsheng', '欢迎回…汪！我是说，哇！', 'scared'),
    wear('nansheng', '手里', '礼物'),
    say('nansheng', '给你带了礼物！', 'happy'),
    sound('pop'),
    wear('nansheng', '手里', '磨牙棒'),
    play('nvsheng', '惊讶'),
    sound('gasp'),
    say('nansheng', '磨牙棒，牛肉味！', 'happy'),
    say('nvsheng', '你…早就知道？！', 'surprised'),
    play('nansheng', '喜欢'),
    say('nansheng', '你天天在门口等我，还摇尾巴！', 'happy'),
    play('nvsheng', '喜欢'),
    show('weiba'),
    wait(1.6),
  ],
  lost: [
    hide('被子盖女主'),
    regret.told,
    say('nansheng', '我老婆呢？！', 'scared'),
    play('nansheng', '跑'),
    meanwhile(moveTo('nansheng', { x: 560, y: -140 }, 0.6)),
    play('nvsheng', '哭'),
    wait(1),
  ],
  revived: [hide('nansheng', '拳'), moveHome('拳', 0), touchable('weiba', true), bone('nvsheng', '瘦耳朵发箍', true), play('nvsheng', 'daiji')],
  roads: {
    win: ['窗帘拉开', '1_1', '2_1', '3_1', '4_1', '5_1', '6_1', 'weiba'].map((each) => tap(each)),
    lose: ['窗帘拉开', '1_1', '2_2', '3_1', '4_1', '5_2', '6_1', 'weiba'].map((each) => tap(each)),
  },
});
