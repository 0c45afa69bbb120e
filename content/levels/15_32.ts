/*
 * Sets up a photo puzzle in which the boyfriend's jealousy has to be soothed before he takes the
 * picture. Touching the heart balloon and the sign reaches states 1 and 2, dropping the coat and
 * the bear head adds 5 and 6, and the win list asks for 7 as well. Those handlers each end in
 * checkWin, so no fixed order is imposed on the player. The girlfriend is two figures on one spot,
 * in sweater and in coat, and each carries a heart hand and a V hand as separate props.
 */
import { level_15_32 } from '../../src/script/game/Game_15/level_15_32';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, line } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, bone, checkWin, drag, dropped, fadeTo, hide, level15, meanwhile, moveHome, moveTo, onTap, onTouch, part, person,
  play, popUp, prop, reach, say, scaleTo, show, sound, tap, tapped, turnTo, wait, wear, words, write,
} from '../kit/level';

const SWEATER = '#f7a8c4';
const COAT = '#f0bd6b';
/**
 * The sleeve ends at x 86, and the hand, 80 wide from x 46, is centred on that same 86, so it sits
 * on the wrist. Move one and the other has to follow.
 */
const arm = (sleeve: string, hand: IconName) => draw(130, 150, line('M14 132L66 122L86 76', sleeve, 28), place(icon(hand), 46, 0, { width: 80 }));
const HEART = 'hand-with-index-finger-and-thumb-crossed-light';
const VICTORY = 'victory-hand-light';
/**
 * Spread into all four arm props, so a change of hand sign or of clothes leaves the arm in the
 * same place on her.
 */
const AT_SHOULDER = { x: 88, y: 50 };

/**
 * The dark box is set 8 lower than the paper and shows as its edge. The rule near the top parts
 * the title from the price.
 */
const bill = draw(430, 250, box(0, 8, 430, 242, 22, '#b98a2e'), box(0, 0, 430, 240, 22, '#fff4d0'), line('M30 84H400', '#e3c67c', 5));

/**
 * Shared by both coat drops on her. The two figures stand at the same x and y, so hiding one and
 * showing the other looks like dressing her.
 */
const coatOn = [hide('外套', '女友'), show('女友披外套'), sound('magic'), say('男友', '穿我的！都知道你有主！', 'happy'), checkWin()];

/**
 * Handlers for one target run from the narrowest condition to the bare one. If state 7 is there
 * before the coat, the first coat drop also swaps the hidden figure's heart for the V, or the
 * heart would come back with the coat. The sign is squeezed to zero width before its words change,
 * so the text switches while edge-on. The coach's hat and hair are switched off before the bear
 * head goes on, so they don't stick out of it. When the level is lost both girlfriend figures walk
 * off, whichever is showing.
 */
export default level15(32, {
  name: '私教合影',
  title: '拍张合影，别让男友吃醋',
  hint: '爱心戳破，情侣牌子翻过去，熊头给教练戴上，男友的外套给她披上，最后点她比心的手！',
  answer: ['身体离得远，醋就吃不着。', '比心改比耶！'],
  room: room('gym', { furnished: false }),
  music: 'playful',
  script: component(level_15_32),
  things: {
    牌子: prop(signboard({ width: 380 }), { x: -20, y: 450 }),
    牌子字: words('情侣办卡  五折', { inside: '牌子', y: 8, size: 40, color: 0xffe9a8 }),
    教练: person(
      { look: 'sportsman', build: 'strong', slots: { 熊头: { on: 'head', picture: headOf({ head: 'bear', hair: 'bald' }), width: 356, y: 8, shown: false } } },
      { x: 205, y: -115, size: 1.08 },
    ),
    女友: person({ look: 'woman', wear: 'sweater', colour: SWEATER }, { x: 0, y: -150 }),
    女友毛衣比心: prop(arm(SWEATER, HEART), { ...AT_SHOULDER, inside: '女友' }),
    女友毛衣比耶: prop(arm(SWEATER, VICTORY), { ...AT_SHOULDER, inside: '女友', hidden: true }),
    女友披外套: person({ look: 'woman', wear: 'greatcoat', colour: COAT }, { x: 0, y: -150, hidden: true }),
    外衣比心: prop(arm(COAT, HEART), { ...AT_SHOULDER, inside: '女友披外套' }),
    外衣比耶: prop(arm(COAT, VICTORY), { ...AT_SHOULDER, inside: '女友披外套', hidden: true }),
    女友手臂Col: area({ x: 100, y: -70, width: 130, height: 180 }),
    爱心气球: prop(icon('heart-with-arrow'), { x: 110, y: 175, width: 130 }),
    男友: person({ look: 'man', holds: { right: { picture: 'camera', width: 96, y: 14 } } }, { x: -240, y: -250, plays: '生气' }),
    外套: prop(icon('coat'), { x: -120, y: -540, width: 130 }),
    熊头: prop(headOf({ head: 'bear', hair: 'bald' }), { x: 130, y: -540, width: 170 }),
    闪光: prop(draw(75, 125, box(0, 0, 75, 125, 0, '#ffffff')), { width: 750, height: 1250, opacity: 0, hidden: true }),
    账单: prop(bill, { x: 130, y: -470, hidden: true, zIndex: 60 }, node('题', { y: 72, color: 0x8a5a1c }, label('私教卡  一百节', { size: 40 }))),
    价钱: words('原价 99999 元', { inside: '账单', y: -38, size: 54, color: 0xe0304a }),
  },
  start: [
    (['女友', '女友披外套'] as const).map((her) => bone(her, 'armRight', false)),
    say('女友', '亲爱的，给我和教练拍一张！', 'happy'),
    play('男友', '生气'),
  ],
  lists: { 女友手臂音效: [sound('right'), play('男友', '开心')] },
  touches: {
    爱心气球: onTouch(sound('pop'), hide('爱心气球'), reach('1'), say('男友', '碍眼的，先破一个！', 'sly'), checkWin()),
    牌子: onTouch(
      sound('whoosh'),
      scaleTo('牌子', { x: 0, y: 1 }, 0.15),
      write('牌子字', '单身办卡  原价'),
      scaleTo('牌子', { x: 1, y: 1 }, 0.15),
      reach('2'),
      say('男友', '谁跟谁是情侣？！', 'angry'),
      checkWin(),
    ),
    女友: onTap(say('女友', '快拍呀，手都举酸了！')),
    女友披外套: onTap(say('女友披外套', '快拍呀，手都举酸了！')),
    教练: onTap(say('教练', '收腹！挺胸！茄子！', 'happy')),
  },
  items: {
    外套: [
      dropped('教练', {}, moveHome('外套'), say('男友', '他不冷！给她披！', 'angry')),
      dropped('男友', {}, moveHome('外套'), say('男友', '我不冷！给她披！', 'angry')),
      dropped('女友', { if: ['7'], adds: ['5'] }, hide('外衣比心'), show('外衣比耶'), coatOn),
      dropped('女友', { adds: ['5'] }, coatOn),
    ],
    男友: [
      tapped({ if: ['1', '2', '5', '6'] }, say('男友', '她的手，还在比心？！', 'angry')),
      tapped({ if: ['1', '2'] }, say('男友', '他太帅，你穿太少！', 'angry')),
      tapped({}, say('男友', '牌子、爱心、比心的手，都碍眼！', 'angry')),
    ],
    熊头: [
      dropped('教练', { adds: ['6'] }, hide('熊头'), part('教练', 'hat', false), part('教练', 'hair', false), wear('教练', '熊头', '熊头'), sound('magic'), say('男友', '这样…就不帅了。', 'sly'), checkWin()),
      dropped('男友', {}, moveHome('熊头'), say('男友', '该遮的是他的脸！', 'angry')),
      ...(['女友', '女友披外套'] as const).map((her) => dropped(her, {}, moveHome('熊头'), say('男友', '别遮她！遮他！', 'angry'))),
    ],
  },
  states: { win: ['1', '2', '5', '6', '7'] },
  won: [
    play('男友', '开心'),
    say('男友', '三二一，茄子！', 'happy'),
    sound('shutter'),
    show('闪光'),
    fadeTo('闪光', 255, 0.1),
    fadeTo('闪光', 0, 0.4),
    say('教练', '本来，你俩办卡五折。'),
    popUp('账单'),
    sound('gong'),
    play('男友', '惊讶'),
    say('教练', '您刚把牌子翻了。', 'happy'),
    turnTo('账单', -6, 0.2),
    moveTo('男友', { x: -120, y: -250 }, 0.3),
    play('男友', '晕倒', 1.6),
  ],
  lost: [
    say('女友', '磨叽！教练，咱练腿去！', 'angry'),
    play('女友披外套', '走'),
    play('教练', '走'),
    play('女友', '走'),
    meanwhile(moveTo('女友', { x: 560, y: -150 }, 1.2), moveTo('女友披外套', { x: 560, y: -150 }, 1.2)),
    moveTo('教练', { x: 760, y: -115 }, 1.2),
    play('男友', '哭'),
    wait(1),
  ],
  roads: {
    win: [tap('爱心气球'), tap('牌子'), drag('外套', '女友'), drag('熊头', '教练'), tap('女友手臂Col')],
  },
});
