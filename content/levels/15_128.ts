/*
 * Lets a boy hide ten traces of late gaming before he switches off the light. Each trace has one
 * number, which ties together its state, its mark in the checklist, the deleteLose event sent to
 * the level's script and the scene in which his mother finds out. Touching a thing counts the
 * trace first and animates afterwards. The switch then plays the dark and hands the decision to
 * the script with iswin; a first tap that comes too early only earns a warning. Each discovery
 * scene ends by losing the level.
 */
import { Level_15_128 } from '../../src/script/game/Game_15/Level_15_128';
import { bed, cupboard, door } from '../art/furniture';
import { towel } from '../art/cast/haunted';
import { parrotOnPerch } from '../art/garden';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { mirror } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, glow, line, oval, path } from '../art/shapes';
import { component } from '../kit';
import {
  area, checklist, fadeTo, finish, freely, handOver, hide, level15, lose, meanwhile, moveTo, onTake, person, play, popUp,
  prop, reach, say, scaleTo, shake, show, sound, tap, tapped, turnTo, wait, words, type Acts,
} from '../kit/level';

// The bed clothes

const quilt = (colour: string, pattern: string, thick: number) =>
  draw(
    380,
    150,
    path(`M14 ${50 - thick}Q190 ${26 - thick} 366 ${50 - thick}Q380 100 370 146H10Q0 100 14 ${50 - thick}z`, colour),
    line(`M24 ${74 - thick / 2}Q190 ${52 - thick / 2} 356 ${74 - thick / 2}`, pattern, 7),
    [70, 150, 230, 310].map((x, i) => disc(x, 104 + (i % 2) * 14, 13, pattern)),
  );
/** Somebody sits under it. */
const heap = (colour: string, pattern: string) =>
  draw(
    460,
    270,
    path('M6 264Q-4 196 36 120Q74 8 150 12Q236 18 262 112Q300 158 410 158Q456 172 454 264z', colour),
    line('M62 130Q92 44 146 42M250 138Q286 190 400 186', pattern, 8),
    [[110, 150], [200, 190], [300, 220], [60, 220], [390, 232]].map(([x, y]) => disc(x!, y!, 14, pattern)),
  );
/**
 * The glow fades to full transparency at the rim of the oval, so no edge shows against the dark
 * room.
 */
const shining = draw(560, 420, oval(280, 210, 280, 210, glow('#fff2a0ee', '#ffe27a77', '#ffe27a00')));

/**
 * Six folds, 44 apart from 24 to 244. The same picture serves as the closed curtain and as mark 3
 * in the checklist. The open window has no picture of its own, only a touch area at the same
 * centre.
 */
const drape = draw(
  270,
  300,
  box(0, 6, 270, 292, 12, '#6c55b0'),
  [24, 68, 112, 156, 200, 244].map((x) => line(`M${x} 22V284`, '#5a459a', 9)),
  box(0, 0, 270, 16, 8, '#7a4f3a'),
);
/**
 * Has the size given to the mirror in the room, 130 by 180, and lies at the same place, so turning
 * it round doesn't make it jump.
 */
const mirrorBack = draw(130, 180, oval(65, 90, 65, 90, '#9a6a3f'), oval(65, 86, 54, 76, '#b8834f'), line('M40 60L90 112M90 60L40 112', '#8a5a34', 9));
const camera = draw(
  110,
  84,
  line('M96 18H70', '#7d86a8', 12),
  box(8, 16, 74, 46, 14, '#f4f5fb'),
  disc(26, 39, 18, '#3b3559'),
  disc(26, 39, 9, '#6fd0ff'),
  disc(68, 28, 6, '#f8394b'),
);
const lightSwitch = draw(100, 128, box(0, 5, 100, 123, 20, '#b9a9d9'), box(0, 0, 100, 122, 20, '#fffdf4'), box(26, 16, 48, 60, 10, '#ffd54a'), box(26, 16, 48, 30, 10, '#ffe78a'));
/**
 * Wider at the bottom, like light spreading over the floor. It disappears once the towel has moved
 * to the foot of the door and been squeezed flat.
 */
const lightUnderDoor = draw(190, 34, path('M14 0H176L190 34H0z', '#ffe27acc'));
/**
 * Used at opacity 190 of 255, so the room stays faintly visible. It comes earlier in the list than
 * the heaps, the open door and the mother, since those have to stand out against it. The ending
 * fades it to 90 when the boy is uncovered.
 */
const dark = draw(750, 1250, box(0, 0, 750, 1250, 0, '#120e36'));
/**
 * Fades to nothing at the rim. It lies just ahead of the mother in the list, at nearly the same
 * spot, so it lights her from behind.
 */
const phoneLight = draw(300, 300, disc(150, 150, 150, glow('#d8f6ffcc', '#8fe0ff00')));

/**
 * The keys are the numbers of the traces and must match the states 1 to 10 and the lists over1 to
 * over10. An eleventh would also need a touch, a scene, a win state and a place in the condition
 * of the switch. The first picture is a little quilt of the same colours and thickness as the
 * folded one on the floor.
 */
const todo = checklist({
  1: quilt('#e0525f', '#ffd0a0', 18),
  2: icon('bell-with-slash'),
  3: drape,
  4: towel,
  5: icon('parrot'),
  6: mirror(),
  7: icon('alarm-clock'),
  8: camera,
  9: icon('electric-plug'),
  10: icon('radio'),
});

/** One trace less. */
type Nth = keyof typeof todo.wanted;
/**
 * Marks a trace in three places that have to agree. For 3 it reaches state 3, which the switch
 * looks at, sends deleteLose_3 to the script, and ticks the third picture for the player. It
 * stands first in each touch, ahead of anything that takes time.
 */
const thoughtOf = (nth: Nth) => [reach(`${nth}`), finish(`deleteLose_${nth}`), todo.tick(`${nth}`)];
/** He is in a hurry: the next thing can be taken, or the light switched off, while this one still moves or speaks. So it counts at once. */
const quickly: typeof onTake = (...acts) => onTake(...acts).map(freely);
/**
 * Used by every discovery scene, before or after the tell-tale has spoken. The sound leads, and
 * the short wait lets her be seen before she talks.
 */
const mumComes = [sound('door'), show('开着的门', '妈妈'), wait(0.2)];
/**
 * Comes after the rule has decided whether to show the dark heap. The boy and the bed clothes are
 * hidden as one, because the thick quilt lies inside 铺盖; hiding the group leaves the quilt's own
 * visibility alone, so a revive only has to show the group. The wait of 0.6 gives the player a
 * look at the dark before the outcome.
 */
const lightsOut = [
  sound('click'),
  finish('beizi'),
  show('关灯黑底'),
  hide('人', '铺盖'),
  wait(0.6),
  handOver(finish('iswin')),
];
/** Mum finds out in a way of her own. */
const found = (...acts: readonly Acts<'开着的门' | '妈妈' | '王婶' | '鹦鹉' | '摄像头' | '被窝' | '没电', never, never>[]) => [wait(0.5), ...acts, lose()];

/**
 * The switch has four rules, from the narrowest to the widest. With all ten states it shows the
 * dark heap at once. After a warning it shows the heap only if the quilt, trace 1, was taken, and
 * with just 3 and 7 done it goes dark without it. With neither it warns and sets 急了. The losing
 * road follows this: switch, quilt, switch. A revive clears away every night picture but lifts no
 * state, and the winning road goes on from step 1, since the quilt is already done.
 */
export default level15(128, {
  name: '半夜偷偷打游戏',
  title: '藏好十个破绽，再关灯',
  hint: '会发光的遮住，会出声的弄哑，会告状的堵嘴。上面十样都打了勾，再去按开关！',
  answer: ['发光的、出声的、告状的，', '漏一个，妈就来了！'],
  room: room('bedroom', { furnished: false, time: 'night' }),
  music: 'sneaky',
  script: component(Level_15_128),
  things: {
    拉上的窗帘: prop(drape, { x: -20, y: 245, hidden: true }),
    窗帘: area({ x: -20, y: 245, width: 240, height: 280 }),
    王婶: person('auntie', { x: -20, y: 130, size: 0.62, hidden: true }),
    镜子: prop(mirror({ width: 130, height: 180 }), { x: -270, y: 60 }),
    镜子背面: prop(mirrorBack, { x: -270, y: 60, hidden: true }),
    鹦鹉: prop(parrotOnPerch, { x: -270, y: 260, width: 130, voice: 'duck' }),
    花生: prop(icon('peanuts'), { inside: '鹦鹉', x: -52, y: 22, width: 60, hidden: true }),
    门: prop(door({ width: 210 }), { x: 255, y: 65 }),
    漏光: prop(lightUnderDoor, { x: 255, y: -176 }),
    摄像头: prop(camera, { x: 300, y: 345, width: 120, voice: 'woman' }),
    袜子: prop(icon('socks'), { x: 268, y: 340, width: 104, hidden: true }),
    床: prop(bed({ width: 560 }), { x: -80, y: -300 }),
    人: person({ look: 'boy', wear: 'pyjamas', holds: 'mobile-phone' }, { x: -110, y: -215 }),
    铃声: prop(icon('bell'), { x: 6, y: -110, width: 84 }),
    静音: prop(icon('bell-with-slash'), { x: 6, y: -110, width: 84, hidden: true }),
    被子: prop(quilt('#a9dcf5', '#e6f8ff', 0), { x: -12, y: -318 }),
    // What lies on the bed comes back after a revive as it was.
    铺盖: area({ x: -12, y: -316, width: 1, height: 1 }),
    厚被子: prop(quilt('#e0525f', '#ffd0a0', 22), { inside: '铺盖', width: 410, hidden: true }),
    床头柜: prop(cupboard({ width: 170, height: 130 }), { x: 290, y: -405 }),
    闹钟: prop(icon('alarm-clock'), { x: 250, y: -303, width: 84 }),
    电池: prop(icon('battery'), { x: 302, y: -385, width: 52, hidden: true }),
    录音机: prop(icon('radio'), { x: 332, y: -297, width: 92 }),
    呼噜: prop(icon('zzz'), { x: 330, y: -215, width: 80, hidden: true }),
    叠好的厚被: prop(quilt('#e0525f', '#ffd0a0', 18), { x: -240, y: -545, width: 210 }),
    充电器: prop(icon('electric-plug'), { x: 0, y: -545, width: 110 }),
    毛巾: prop(towel, { x: 220, y: -545, width: 110 }),
    点击关灯: prop(lightSwitch, { x: 100, y: -30, width: 84 }),
    关灯: words('关灯', { inside: '点击关灯', y: -34, size: 28, color: 0x4b2f3f }),
    ...todo.things,
    关灯黑底: prop(dark, { opacity: 190, hidden: true }),
    被子发光: prop(shining, { x: -130, y: -215, hidden: true }),
    被子盖住头: prop(heap('#fff0a0', '#ffd84a'), { x: -80, y: -275, hidden: true }),
    鼓包: prop(heap('#7a3a5f', '#98557a'), { x: -80, y: -275, hidden: true }),
    没电: prop(icon('low-battery'), { x: -110, y: -80, width: 110, hidden: true }),
    被窝: area({ x: -120, y: -200, width: 200, height: 180, voice: 'boy' }),
    开着的门: prop(door({ width: 210, open: true }), { x: 255, y: 65, hidden: true }),
    手机光: prop(phoneLight, { x: 205, y: -20, hidden: true }),
    妈妈: person({ look: 'mum', wear: 'pyjamas', holds: 'mobile-phone' }, { x: 215, y: -20, hidden: true }),
  },
  start: [say('人', '妈睡了，开黑！', 'sly'), say('人', '可别露馅…', 'scared')],
  touches: {
    叠好的厚被: quickly(thoughtOf(1), sound('whoosh'), hide('叠好的厚被', '被子'), popUp('厚被子')),
    铃声: quickly(thoughtOf(2), sound('bell'), hide('铃声'), popUp('静音')),
    窗帘: quickly(thoughtOf(3), sound('slide'), show('拉上的窗帘')),
    毛巾: quickly(thoughtOf(4), moveTo('毛巾', { x: 255, y: -165 }, 0.3), scaleTo('毛巾', { x: 1.8, y: 0.42 }, 0.15), sound('thud'), hide('漏光')),
    鹦鹉: quickly(thoughtOf(5), say('鹦鹉', '没睡！他没睡！', 'happy'), popUp('花生'), say('鹦鹉', '唔唔唔唔。')),
    镜子: quickly(thoughtOf(6), sound('rub'), hide('镜子'), popUp('镜子背面')),
    闹钟: quickly(thoughtOf(7), shake('闹钟', 0.4, 16), sound('pop'), popUp('电池'), turnTo('闹钟', 90, 0.2)),
    摄像头: quickly(thoughtOf(8), sound('whoosh'), popUp('袜子')),
    充电器: quickly(thoughtOf(9), moveTo('充电器', { x: -22, y: -262 }, 0.3), scaleTo('充电器', 0.6, 0.15), sound('right')),
    录音机: quickly(thoughtOf(10), sound('click'), popUp('呼噜'), say('人', '我去年录的呼噜。', 'sly')),
    人: freely({ type: 'click', once: false, acts: [say('人', '上面打勾的才算藏好。')] }),
  },
  items: {
    点击关灯: [
      tapped({ if: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'] }, show('鼓包'), lightsOut),
      tapped({ if: ['急了', '1'] }, show('鼓包'), lightsOut),
      tapped({ if: ['急了'] }, lightsOut),
      tapped({ adds: ['急了'] }, shake('点击关灯', 0.3, 8), say('人', '等等，还没藏好呢！', 'scared')),
    ],
  },
  lists: {
    over1: found(mumComes, say('妈妈', '被窝里养萤火虫？', 'sly')),
    over2: found(sound('phone'), wait(0.6), mumComes, say('妈妈', '谁半夜喊你开黑？', 'angry')),
    over3: found(show('王婶'), say('王婶', '嫂子！你家娃没睡！', 'happy'), mumComes, say('妈妈', '谢谢啊，王婶。')),
    over4: found(mumComes, say('妈妈', '门缝都闪出花来了。', 'angry')),
    over5: found(say('鹦鹉', '他没睡！开黑啦！', 'happy'), mumComes, say('妈妈', '乖，明天加瓜子。', 'happy')),
    over6: found(mumComes, say('妈妈', '镜子里那是啥在亮？', 'surprised')),
    over7: found(sound('alarm'), wait(0.8), mumComes, say('妈妈', '半夜一点，起这么早？', 'sly')),
    over8: found(say('摄像头', '宝贝，看镜头。', 'sly'), mumComes),
    over9: found(popUp('没电'), say('被窝', '妈！借个充电器！'), mumComes, say('妈妈', '给。手机也给我。', 'sly')),
    over10: found(mumComes, say('妈妈', '不打呼噜？准是装睡！', 'angry')),
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'], other: ['急了'] },
  won: [
    say('被窝', '嘿嘿，谁也看不见！', 'sly'),
    sound('phone'),
    wait(0.5),
    say('被窝', '队友姐姐别怕，我来！', 'happy'),
    wait(0.3),
    sound('door'),
    show('开着的门', '手机光', '妈妈'),
    play('妈妈', '惊讶'),
    wait(0.5),
    say('妈妈', '…你喊谁姐姐？', 'surprised'),
    hide('鼓包'),
    show('人', '铺盖'),
    meanwhile(fadeTo('关灯黑底', 90, 0.4)),
    play('人', '惊讶'),
    sound('boing'),
    wait(1.2),
    say('妈妈', '愣着干嘛，快加血！', 'angry'),
    wait(1),
  ],
  lost: [
    play('妈妈', '得意'),
    say('妈妈', '没收！这局我替你打。', 'sly'),
    wait(0.5),
  ],
  revived: [
    hide('关灯黑底', '被子盖住头', '被子发光', '鼓包', '开着的门', '妈妈', '王婶', '没电'),
    show('人', '被子', '铺盖'),
    say('人', '还好是个梦！再藏藏。', 'scared'),
  ],
  roads: {
    win: [
      ...(['叠好的厚被', '铃声', '窗帘', '毛巾', '鹦鹉', '镜子', '闹钟', '摄像头', '充电器', '录音机', '点击关灯'] as const).map((name) => tap(name)),
    ],
    lose: [tap('点击关灯'), tap('叠好的厚被'), tap('点击关灯')],
    revived: 1,
  },
});
