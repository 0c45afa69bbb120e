/*
 * Builds the level in which a couple's wedding photograph has to be put in order before the
 * shutter is pressed. Each correction reaches one of ten numbered states, and the flash camera s9
 * gives the ninth and then runs updateWin. Bride and groom exist once per outfit, the bride also
 * once per hand position, all standing on the same spot, so a correction exchanges figures instead
 * of redrawing one. The level15 call holds the areas that lie over them, the answers to touches
 * and drops, and the final joke with the mother-in-law.
 */
import { ProgressBar, Sprite } from '#engine';
import { Level_15_55 } from '../../src/script/game/Game_15/Level_15_55';
import { icon } from '../art/icons';
import { progressBar, progressFill } from '../art/panels';
import { draw, place } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, line, move, path } from '../art/shapes';
import { garland, hat, headOf } from '../art/wardrobe';
import { component, label, node, ref, sprite } from '../kit';
import {
  area, drag, dropped, faceLeft, fadeTo, finish, freely, goOn, hide, level15, meanwhile, moveTo, onPress, onRelease,
  onRub, onTap, onTouch, person, photograph, play, popUp, prop, reach, rub, say, show, sound, tap, tapped, turnTo, wait,
  wear,
} from '../kit/level';

const cloth = draw(480, 640, box(0, 0, 480, 640, 10, '#d63a45'), box(0, 0, 480, 20, 8, '#8a5340'), [90, 190, 290, 390].map((x) => line(`M${x} 30V624`, '#c22f3c', 8)));

const hand = { right: { picture: 'hand-with-index-finger-and-thumb-crossed-light', width: 96, y: 22 } } as const;
/**
 * Shared by all four brides and by the area 新娘, so she doesn't shift when one figure replaces
 * another and the area stays over her.
 */
const AT = { x: -150, y: -175 };
/**
 * Each bride carries the garland hidden. Dropping 头纱 puts it on all of BRIDES at once, since a
 * later change of coat or hand would otherwise show her without it.
 */
const veil = { 头纱: { on: 'head', picture: hat('veil'), shown: false } } as const;
/**
 * Hidden unless told otherwise: just the one in the sweater with her hand up passes false, and she
 * is the one who speaks in the start.
 */
const bride = (wears: 'sweater' | 'fur', plays: string, hidden = true) =>
  person(
    { look: 'woman', wear: wears, colour: wears === 'fur' ? '#8a6a52' : '#fbf4fa', holds: hand, slots: veil },
    { ...AT, hidden, plays },
  );
/** Only one of her is seen at a time. */
const BRIDES = ['女1毛衣向上比心', '女1毛衣向下比心', '女1大衣向上比心', '女1大衣向下比心'] as const;
/**
 * Here the default is visible, the reverse of bride: he begins in the fur, looking unhappy, and
 * the sweater version passes true to wait hidden.
 */
const groom = (wears: 'sweater' | 'fur', hidden = false) =>
  person(
    { look: 'man', wear: wears, colour: wears === 'fur' ? '#8a6a52' : '#fbf4fa', shoes: 'shoes' },
    { x: 45, y: -175, hidden, plays: wears === 'fur' ? '难过' : '待机' },
  );

/** Who is on the photograph in the end. */
const half = (who: Parameters<typeof headOf>[0], x: number) => move(x, 0, place(headOf(who), 0, 6, { width: 340 }));
/**
 * The inner svg cuts the heads off at the photograph's edge. Each is 340 wide in a window of 420:
 * his runs from -50 to 290, the mother-in-law's from 128 to 468. They overlap, and hers, written
 * second, lies in front.
 */
const certificate = draw(
  560,
  470,
  box(0, 8, 560, 462, 20, '#8f1f2c'),
  box(0, 0, 560, 460, 20, '#c5283d'),
  box(24, 24, 512, 412, 10, '#fffaf0'),
  box(70, 96, 420, 250, 6, '#e8505b'),
  `<svg x="70" y="96" width="420" height="250" viewBox="0 0 420 250">${half({ look: 'man', mood: 'surprised' }, -50)}${half({ look: 'auntie', mood: 'laughing' }, 128)}</svg>`,
);
/**
 * Drawn upright; the thing 结婚证完整 starts at 180 degrees, and touching s10 turns it to 0.
 */
const booklet = draw(86, 112, box(0, 4, 86, 108, 8, '#8f1f2c'), box(0, 0, 86, 106, 8, '#d8283d'), path('M43 44C30 20 6 40 43 72C80 40 56 20 43 44z', '#ffd45c'), box(20, 82, 46, 8, 4, '#ffd45c'));

/**
 * A template without a parent. 手里的大衣 copies it and its place to add inside, which leaves this
 * object unchanged.
 */
const coat = prop(icon('coat'), { width: 110, hidden: true });
/** What he wears comes off under the finger. */
const lifted = <const N extends string>(name: N) => [freely(onPress(show(name))), freely(onRelease(hide(name)))];
/**
 * Common to the three drops that return the coat, whether it is dragged from him to her or from
 * her to him. Each of them adds state 1 itself.
 */
const swap = [finish('换衣服'), sound('magic')];

/**
 * Sound and state for corrections made by touch or rubbing. The const type parameter keeps the
 * state as its literal, so '3' isn't widened to string. States 1, 6 and 8 come from adds on a drop
 * instead, and 9 is reached directly by s9.
 */
const right = <const S extends string>(state: S) => [sound('right'), reach(state)];

/**
 * The groom's answers are ordered from the latest state to none: with 1 reached but not 10, he is
 * asked about the booklet, and before that about the coat. The cobweb needs rubbing, while a mere
 * tap on it only gives a tip. The mother-in-law's state is reached before she speaks and walks, so
 * it doesn't depend on her arriving. In won the bride speaks through 女1大衣向下比心, because by then
 * both the coat (1) and the hand (3) have been put right. won also turns the mother-in-law round
 * and runs her back between the couple just before photograph().
 */
export default level15(55, {
  name: '领证合影',
  title: '摆好九处，再按快门',
  hint: '貂皮大衣穿反了，拖给她！歪的扶正，挡脸的放下，多余的人请走，花环戴上，红本本别拿反，镜头擦干净。',
  answer: ['挡脸的、抢镜的都请走，', '结婚照，只拍两个人！'],
  room: room('lobby', { furnished: false }),
  music: 'elegant',
  data: { downTimeNum: 150 },
  script: component(Level_15_55, { jindu: ref('lv15_55_progress', ProgressBar) }),
  things: {
    偷看的人: person('uncle', { x: -275, y: -50, size: 0.85, plays: '挥手' }),
    红布: prop(cloth, { x: -50, y: 5 }),
    招牌: prop(signboard({ width: 330 }), { x: -50, y: 345, angle: -13 }, node('字', { y: 8, color: 0xffe9a8 }, label('百年好合', { size: 46 }))),
    男2毛衣: groom('sweater', true),
    男2大衣: groom('fur'),
    女1毛衣向上比心: bride('sweater', '挥手', false),
    女1毛衣向下比心: bride('sweater', '待机'),
    女1大衣向上比心: bride('fur', '挥手'),
    女1大衣向下比心: bride('fur', '待机'),
    新娘: area({ ...AT, width: 180, height: 400 }),
    新郎: area({ x: 45, y: -175, width: 160, height: 400 }),
    比心的手: area({ x: -45, y: -95, width: 120, height: 130 }),
    结婚证完整: prop(booklet, { x: 50, y: -205, width: 74, angle: 180, hidden: true }),
    s10: area({ x: 50, y: -205, width: 130, height: 150, hidden: true }),
    t1_1: area({ x: 60, y: -235, width: 150, height: 150 }),
    手里的大衣: { ...coat, place: { ...coat.place, inside: 't1_1' } },
    t1_2: area({ x: -165, y: -235, width: 110, height: 150 }),
    t1_2_2: area({ x: -165, y: -235, width: 110, height: 150, hidden: true }),
    丈母娘: person('auntie', { x: 232, y: -190, plays: '欢呼' }),
    小狗: person('dog', { x: -265, y: -430, plays: '睡觉' }),
    骨头: prop(icon('bone'), { x: -120, y: -560, width: 96 }),
    头纱: prop(garland, { x: 265, y: -545, width: 170 }),
    三脚架: prop(draw(150, 170, line('M75 10L22 160M75 10L128 160M75 10V160', '#4b4570', 12)), { x: 75, y: -545 }),
    相机: prop(icon('camera'), { x: 75, y: -440, width: 150, voice: 'man' }),
    s9: prop(icon('camera-with-flash'), { x: 75, y: -440, width: 170, hidden: true }),
    蛛网: prop(icon('spider-web'), { x: 75, y: -448, width: 130 }),
    lv15_55_progress: prop(
      progressBar({ width: 420, height: 48 }),
      { x: 20, y: 512 },
      component(ProgressBar, { bar: ref('格子', Sprite) }),
      node('格子', { y: 1 }, sprite(progressFill({ width: 406, height: 34, colour: '#f8394b' }))),
      node('心', { x: -215, width: 84 }, sprite(icon('red-heart'))),
    ),
    结婚证: prop(certificate, { x: 0, y: 60, hidden: true }, node('题', { y: 172, color: 0xc5283d }, label('结婚证', { size: 50 }))),
  },
  start: [say('相机', '领证照，一辈子就一张！', 'happy'), say('男2大衣', '我怎么穿着她的貂？', 'scared'), say('女1毛衣向上比心', '冷死我了！', 'scared')],
  touches: {
    t1_1: lifted('手里的大衣'),
    比心的手: onTouch(hide('比心的手'), finish('比心'), right('3'), say('相机', '好，不挡脸了！', 'happy')),
    招牌: onTouch(turnTo('招牌', 0), right('4')),
    丈母娘: onTouch(right('2'), goOn(), say('丈母娘', '我让，我让还不行？', 'sly'), play('丈母娘', '走'), moveTo('丈母娘', { x: 305, y: -230 }, 0.5), play('丈母娘', '待机')),
    偷看的人: onTouch(right('5'), goOn(), say('偷看的人', '我就蹭个喜气！', 'happy'), faceLeft('偷看的人'), play('偷看的人', '走'), moveTo('偷看的人', { x: -520, y: -50 }, 0.6), hide('偷看的人')),
    蛛网: [onRub(0.25, sound('rub'), fadeTo('蛛网', 0), hide('蛛网'), right('7')), onTap(say('相机', '镜头糊了，来回擦擦！'))],
    s10: onTouch(turnTo('结婚证完整', 0), right('10'), say('男2毛衣', '拿反了？怪不得！', 'happy')),
    相机: onTap(say('相机', '还没摆好呢，看进度条！')),
    s9: onTouch(reach('9'), finish('updateWin')),
  },
  items: {
    t1_1: dropped('新娘', { adds: ['1'] }, swap, say('男2毛衣', '凉快！', 'happy')),
    t1_2: dropped('新郎', { adds: ['1'] }, swap, say('男2毛衣', '凉快！', 'happy')),
    t1_2_2: dropped('新郎', { adds: ['1'] }, swap, say('男2毛衣', '凉快！', 'happy')),
    新娘: [
      tapped({ if: ['3'] }, say('相机', '新娘今天真好看！', 'happy')),
      tapped({}, say('相机', '新娘，手挡着新郎的脸了！')),
    ],
    新郎: [
      tapped({ if: ['10'] }, say('相机', '新郎，笑一个！', 'happy')),
      tapped({ if: ['1'] }, say('相机', '新郎，红本本拿正了吗？', 'happy')),
      tapped({}, say('相机', '新郎，这大衣是谁的？', 'happy')),
    ],
    小狗: [tapped({ if: ['6'] }, play('小狗', '开心'), say('小狗', '汪！快拍！', 'happy')), tapped({}, say('小狗', '呼…骨头…', 'sad'))],
    骨头: [
      dropped('小狗', { adds: ['6'] }, hide('骨头'), sound('right'), play('小狗', '开心'), say('小狗', '汪！看镜头！', 'happy')),
      dropped('丈母娘', {}, say('丈母娘', '给我干啥？我又不啃！', 'angry')),
    ],
    头纱: [
      dropped('新娘', { adds: ['8'] }, hide('头纱'), sound('right'), BRIDES.map((each) => wear(each, '头纱', '头纱'))),
      dropped('新郎', {}, say('相机', '花环是新娘的！')),
      dropped('丈母娘', {}, say('丈母娘', '我戴好看？那我不客气…', 'sly')),
    ],
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'] },
  won: [
    say('相机', '三、二、一，茄子！', 'happy'),
    faceLeft('丈母娘'),
    play('丈母娘', '跑'),
    meanwhile(moveTo('丈母娘', { x: -30, y: -215 }, 0.3)),
    photograph(),
    say('女1大衣向下比心', '妈！你怎么进来了？', 'surprised'),
    popUp('结婚证', 0.4),
    sound('gong'),
    wait(0.4),
    say('相机', '章都盖了，改不了啦！', 'sly'),
    wait(0.6),
  ],
  lost: [say('相机', '下班了，明天再领吧！'), play('丈母娘', '哭'), wait(0.8)],
  roads: {
    win: [
      tap('比心的手'),
      drag('t1_1', '新娘'),
      tap('s10'),
      tap('招牌'),
      tap('丈母娘'),
      tap('偷看的人'),
      drag('骨头', '小狗'),
      drag('头纱', '新娘'),
      rub('蛛网'),
      tap('s9'),
    ],
  },
});
