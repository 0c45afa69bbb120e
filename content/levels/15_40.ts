/*
 * Describes a level in which the player sorts out a bride, her bald groom and a mother who has
 * come in a wedding dress. Each item row pairs a touch or drop with the states it needs, adds or
 * removes, then lists the acts that swap pictures, speak a line and report to the level script.
 * Characters who change pose exist as several overlapping figures at one spot, of which the acts
 * hide one and show another. Progress rows end by asking the script to check for a win, while a
 * second helping of wine on the mother loses. The won, lost and roads lists cover the two endings
 * and the moves that reach them.
 */
import { ProgressBar, Sprite } from '#engine';
import { Level_15_40 } from '../../src/script/game/Game_15/Level_15_40';
import { roundTable } from '../art/furniture';
import { icon } from '../art/icons';
import { progressBar, progressFill } from '../art/panels';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, line, path } from '../art/shapes';
import { garland, garment, hat, wig } from '../art/wardrobe';
import { component, node, ref, sprite } from '../kit';
import {
  area, drag, dropped, finish, freely, hide, jumpTo, level15, lose, meanwhile, moveHome, moveTo, onPress, onRelease, onTap, person,
  play, popUp, prop, say, shake, show, sound, tap, tapped, turnTo, wait, wear, type Place,
} from '../kit/level';

/**
 * Shared centre of the mother's figures and of the two drop areas laid over her. Things worn by
 * her carry their own numbers and must be moved by hand along with it: the stockings at x 178 and
 * 205, the wine stain at 205, and the garland, whose 398, 268 counts from 头上 at -165, -252 and so
 * lands at 233, 16.
 */
const MUM = { x: 205, y: -175 };
const mum = (wears: 'wedding' | 'qipao', isSlanted: boolean, hidden = true) =>
  person({ look: 'auntie', wear: wears, shoes: 'flats' }, { ...MUM, hidden, angle: isSlanted ? -9 : 0, plays: isSlanted ? '得意' : '待机' });
/**
 * Used for both 光头侧 and 光头正, so the leaning and the upright groom differ by angle and animation
 * alone. Hair stays bald because the wig is a separate prop laid on top.
 */
const groom = { look: 'groom', hair: 'bald' } as const;

/**
 * One drawing serves the wig waiting in the tray and the two on his head. The negative offsets
 * pull the wig into the corner of its small canvas, so the width given to a prop measures little
 * but hair.
 */
const toupee = draw(220, 200, place(wig('curly'), -50, -24));

/** Two ankles. */
const stockings = draw(100, 34, box(16, 0, 26, 30, 8, '#2c2440'), box(58, 0, 26, 30, 8, '#2c2440'));
/**
 * The folded pair lying in the tray, drawn apart from the worn version. A drop on 妈妈 hides this
 * one and shows 黑丝歪 or 妈妈腿上黑丝, depending on whether 妈妈歪 is held.
 */
const pair = draw(130, 130, path('M20 6H54V70L96 96Q104 118 80 118H44Q20 116 20 92Z', '#2c2440'), line('M20 18H54', '#5a4a78', 7), path('M62 6H90V60L120 84Q126 100 108 104H100L62 76Z', '#433b6b'));
/**
 * The pattern is anchored at both ends, so just the parts named exactly torso, collar and skirt
 * are kept and the dress can lie empty in the tray.
 */
const dress = draw(210, 250, place(garment({ look: 'auntie', wear: 'qipao' }, /^(torso|collar|skirt)$/), -95, -78, { width: 400 }));

/**
 * The given place is spread last, so a caller could override hidden or width; the two callers here
 * set position and angle only. Both wigs start hidden, and the tray wig is a third prop.
 */
const wigAt = (place_: Place) => prop(toupee, { hidden: true, width: 215, ...place_ });
/** The feast comes nearer. */
const better = [finish('JIN_DU'), sound('right')];
/**
 * Stands last in each row that makes progress, so the pictures, sounds and spoken line of that
 * step come before the win check.
 */
const done = finish('updateWin');

/**
 * Rows for one target run from the strictest condition to the bare one, because the later ones
 * would match as well. Dropping 旗袍 while 妈妈歪 is held swaps the slanted figures, otherwise the
 * upright ones. 妈妈正 is needed to win, yet no row adds it: the tap on 妈妈 calls IFHS instead. The
 * first wine drop on 妈妈 sends the glass home and reveals the 婚纱 area, so the second can hit that
 * and lose. The won scene hides upright figures only, relying on 妈妈正.
 */
export default level15(40, {
  name: '两个新娘',
  title: '让妈妈别抢新娘风头',
  hint: '妈妈站歪了，点点她。旗袍、黑丝袜给妈妈，头上的花环还给新娘。假发给新郎，再叫他回头！',
  answer: ['今天的主角是新娘。', '可妈妈，也欠一场婚礼！'],
  room: room('weddingHall'),
  music: 'elegant',
  data: { downTimeNum: 150 },
  script: component(Level_15_40, { jindu: ref('进度', ProgressBar) }),
  things: {
    进度: prop(
      progressBar({ width: 420, height: 48 }),
      { x: 20, y: 455 },
      component(ProgressBar, { bar: ref('格子', Sprite), progress: 0.4 }),
      node('格子', { y: 1 }, sprite(progressFill({ width: 406, height: 34, colour: '#f26fa5' }))),
      node('心', { x: -215, width: 84 }, sprite(icon('wedding'))),
    ),
    新娘: person({ look: 'bride', hat: null, slots: { 头纱: { on: 'head', picture: hat('veil'), shown: false } } }, { x: -255, y: -175, plays: '生气', stays: true }),
    光头侧: person(groom, { x: -75, y: -165, angle: 10, plays: '喜欢' }),
    光头正: person(groom, { x: -75, y: -165, hidden: true }),
    假发侧: wigAt({ x: -92, y: -20, angle: 10 }),
    假发正: wigAt({ x: -75, y: -16 }),
    蛋糕桌: prop(roundTable({ width: 170 }), { x: 60, y: -390 }),
    蛋糕: prop(icon('birthday-cake'), { x: 60, y: -285, width: 130 }),
    新郎: area({ x: -75, y: -130, width: 170, height: 330 }),
    妈妈穿婚纱: mum('wedding', true, false),
    妈妈婚纱正: mum('wedding', false),
    旗袍歪妈妈: mum('qipao', true),
    旗袍正妈妈: mum('qipao', false),
    黑丝歪: prop(stockings, { x: 178, y: -366, angle: -9, hidden: true }),
    妈妈腿上黑丝: prop(stockings, { x: 205, y: -366, hidden: true }),
    妈妈: area({ ...MUM, width: 190, height: 400 }),
    // Somebody has been warned.
    婚纱: area({ ...MUM, width: 150, height: 360, hidden: true }),
    头上: area({ x: -165, y: -252, width: 10, height: 10 }),
    头纱: prop(garland, { inside: '头上', x: 398, y: 268, width: 190, angle: -9 }),
    旗袍: prop(dress, { x: -280, y: -530, width: 120 }),
    黑丝: prop(pair, { x: -130, y: -545, width: 110 }),
    假发: prop(toupee, { x: 30, y: -545, width: 140 }),
    红酒: prop(icon('wine-glass'), { x: 190, y: -545, width: 110 }),
    酒渍: prop(draw(130, 110, path('M60 6Q100 0 112 40Q130 70 96 92Q60 116 30 90Q-4 70 20 40Q30 10 60 6Z', '#8f1f3ac0')), { x: 205, y: -230, hidden: true }),
    爸爸: person({ look: 'grandpa', age: 'adult', wear: 'tuxedo', holds: 'bouquet' }, { x: 560, y: -190, scaleX: -1, hidden: true }),
  },
  start: [finish('INIT_STATE'), say('新娘', '妈！今天谁结婚？', 'angry'), say('妈妈穿婚纱', '穿着玩玩嘛！', 'sly')],
  touches: {
    旗袍: [freely(onPress(finish('touchStartIFZY'))), freely(onRelease(finish('touchEndIFZY')))],
    蛋糕: onTap(shake('蛋糕'), say('新娘', '等会儿再切！')),
  },
  items: {
    // She names what is still wrong, one thing after the other.
    新娘: [
      tapped({ if: ['花环', '妈妈旗袍', '黑丝就位', '新郎头发', '新郎头正'] }, say('新娘', '妈，你站直了！')),
      tapped({ if: ['花环', '妈妈旗袍', '黑丝就位', '新郎头发'] }, say('新娘', '老公，你看谁呢？', 'angry')),
      tapped({ if: ['花环', '妈妈旗袍', '黑丝就位'] }, say('新娘', '他的头，比灯还亮！', 'sad')),
      tapped({ if: ['花环', '妈妈旗袍'] }, say('新娘', '妈，光着腿不冷吗？')),
      tapped({ if: ['花环'] }, say('新娘', '妈，换件衣服吧！', 'angry')),
      tapped({}, say('新娘', '我的花环在她头上！', 'angry')),
    ],
    妈妈: [
      tapped({ if: ['妈妈歪'] }, hide('黑丝歪'), finish('IFHS'), better, wait(0.2), done),
      tapped({}, sound('pop'), say('新娘', '妈，你站好就行！')),
    ],
    新郎: [
      tapped({ if: ['新郎头歪'], adds: ['新郎头正'], removes: ['新郎头歪'] }, finish('IFXL'), better, say('光头正', '啊？我在看蛋糕…', 'scared'), done),
      tapped({}, say('光头正', '老婆，我准备好了！', 'happy')),
    ],
    旗袍: [
      dropped('妈妈', { if: ['妈妈歪'], adds: ['妈妈旗袍'], removes: ['妈妈婚纱'] }, hide('旗袍', '妈妈穿婚纱'), show('旗袍歪妈妈'), better, say('旗袍歪妈妈', '哟，显瘦！', 'happy'), done),
      dropped('妈妈', { adds: ['妈妈旗袍'], removes: ['妈妈婚纱'] }, hide('旗袍', '妈妈婚纱正'), show('旗袍正妈妈'), better, say('旗袍正妈妈', '哟，显瘦！', 'happy'), done),
      dropped('新娘', {}, moveHome('旗袍'), say('新娘', '给妈妈穿！', 'angry')),
      dropped('新郎', {}, moveHome('旗袍'), say('新娘', '那我嫁给谁？！', 'surprised')),
    ],
    黑丝: [
      dropped('妈妈', { if: ['妈妈歪'], adds: ['黑丝就位'] }, hide('黑丝'), show('黑丝歪'), better, done),
      dropped('妈妈', { adds: ['黑丝就位'] }, hide('黑丝'), show('妈妈腿上黑丝'), better, done),
      dropped('新郎', {}, moveHome('黑丝'), say('新娘', '他穿丝袜？！', 'surprised')),
      dropped('新娘', {}, moveHome('黑丝'), say('新娘', '给妈妈穿！', 'angry')),
    ],
    头纱: [
      dropped('新娘', { adds: ['花环'], removes: ['新娘生气'] }, hide('头纱'), wear('新娘', '头纱', '头纱'), play('新娘', '开心'), better, say('新娘', '这才像新娘！', 'happy'), done),
      dropped('新郎', {}, moveHome('头纱'), say('新娘', '那是我的花环！', 'angry')),
    ],
    假发: [
      dropped('新郎', { adds: ['新郎头发'] }, hide('假发'), finish('IFXL'), better, say('新娘', '终于看不见反光了！', 'happy'), done),
      dropped('妈妈', {}, moveHome('假发'), say('新娘', '她头发够多啦！')),
      dropped('新娘', {}, moveHome('假发'), say('新娘', '缺头发的是他！', 'angry')),
    ],
    红酒: [
      dropped('婚纱', {}, hide('红酒'), lose()),
      dropped('妈妈', {}, moveHome('红酒'), show('婚纱'), say('新娘', '别泼！衣服是租的！', 'scared')),
      dropped('新郎', {}, moveHome('红酒'), say('新娘', '他一杯就倒！', 'scared')),
      dropped('新娘', {}, moveHome('红酒'), say('新娘', '喝醉了，谁来嫁？')),
    ],
  },
  states: { win: ['妈妈旗袍', '妈妈正', '黑丝就位', '新郎头发', '新郎头正', '花环'], other: ['妈妈歪', '妈妈婚纱', '新郎头歪', '新娘生气'] },
  won: [
    hide('蛋糕桌', '蛋糕', '红酒'),
    sound('bell'),
    show('爸爸'),
    play('爸爸', '走'),
    meanwhile(moveTo('爸爸', { x: 60, y: -215 }, 0.9)),
    wait(0.9),
    play('爸爸', '害羞'),
    say('爸爸', '老伴，欠你的婚礼，补上！', 'happy'),
    hide('旗袍正妈妈', '妈妈腿上黑丝'),
    show('妈妈婚纱正'),
    sound('magic'),
    play('妈妈婚纱正', '喜欢'),
    say('新娘', '妈，今天咱俩一起嫁！', 'happy'),
    play('新娘', '欢呼'),
    play('光头正', '欢呼'),
    // He jumps out of it.
    meanwhile(turnTo('假发正', 350, 0.5), jumpTo('假发正', { x: -150, y: -430, height: 160 }, 0.5)),
    say('光头正', '那…红包收两份？', 'sly'),
    wait(0.4),
  ],
  lost: [popUp('酒渍'), sound('splash'), say('新娘', '押金三千啊！！', 'sad'), play('新娘', '哭', 1)],
  roads: {
    win: [tap('新郎'), drag('旗袍', '妈妈'), drag('假发', '新郎'), drag('黑丝', '妈妈'), tap('妈妈'), drag('头纱', '新娘')],
    lose: [drag('红酒', '妈妈'), drag('红酒', '妈妈')],
  },
});
