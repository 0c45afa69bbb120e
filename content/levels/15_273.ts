/*
 * Lays out an unloading puzzle: eight passengers and goods are dragged from a motorbike to the
 * roadside, and a drop there marks a state and reports to the script. Seven of them share one
 * helper; the suitcase has rules of its own because it depends on granny having got off first. The
 * money is a trap in two steps, where the first offer only brings out a bigger bundle and the
 * second loses the game.
 */
import { Skeleton } from '#engine';
import { Level_15_273 } from '../../src/script/game/Game_15/Level_15_273';
import { fridge } from '../art/furniture';
import { rig } from '../art/figure/rig';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import { component } from '../kit';
import {
  area, bone, drag, dropped, fadeTo, finish, freely, handOver, hide, jumpTo, level15, lose, moveHome, moveTo, onPress,
  onTap, person, play, popUp, prop, say, sound, thing, touchable, wait,
} from '../kit/level';

/**
 * Used twice at the same width, as a piece of the motorbike and as the prop that can be dragged.
 * Sharing the picture hides the change from one to the other when it is pressed.
 */
const suitcase = icon('luggage', { size: 130 });
/** Whoever travels in a suitcase looks out of it. */
const stowaway = draw(
  150,
  200,
  box(52, 150, 20, 48, 8, '#4a86d8'),
  box(78, 150, 20, 48, 8, '#4a86d8'),
  box(46, 104, 58, 62, 18, '#ffd54a'),
  place(headOf({ look: 'boy' }), -25, -12, { width: 200 }),
);
/** On the pavement he still looks out. */
const arrived = draw(
  150,
  200,
  place(headOf({ look: 'boy' }), -25, -12, { width: 200 }),
  place(icon('luggage', { crop: [0, 0.28, 1, 0.72] }), 10, 104, { width: 130 }),
);
/**
 * A separate piece, so the grip on the bike stays visible when the suitcase is pressed and its own
 * piece vanishes. It goes away together with the body once the suitcase is dropped with '6' set.
 */
const hands = draw(130, 30, box(14, 4, 30, 22, 11, '#ffd7c2'), box(86, 4, 30, 22, 11, '#ffd7c2'));

/** More of the same money. */
const bundle = draw(150, 130, [-24, 0, 24].map((angle, i) => place(icon('yen-banknote'), 10 + i * 22, 26 - (i % 2) * 16, { width: 92, angle })));

/**
 * Centred at y -512 and 226 high, it runs from -625 up to -399. The drop area reaches from -615 to
 * -385, a little above the kerb, and whoever gets off is set down at -490, inside both.
 */
const pavement = draw(750, 226, box(0, 0, 750, 226, 0, '#d9d5df'), box(0, 0, 750, 16, 0, '#b7b3c4'));

/**
 * The bike hangs at (-20, -300) and its suitcase piece at (-215, 180), which adds up to (-235,
 * -120), the very place of the draggable suitcase. That prop starts at opacity 0; pressing it
 * hides the piece and makes the prop opaque, so it seems to be pulled off the bike. Move the bike
 * or the piece and the prop must move by the same amount, or it will jump.
 */
const motorbike = rig({
  pieces: {
    车: { picture: icon('motorcycle', { size: 540 }), y: 170 },
    '5身体': { picture: stowaway, x: -215, y: 188, width: 110 },
    '5行李箱': { picture: suitcase, x: -215, y: 180, width: 130 },
    '5胳膊': { picture: hands, x: -215, y: 242, width: 100 },
  },
  animations: { 抖: 'tremble' },
});

/** Everybody finds a place at the roadside. */
const getsOff = <const W extends string, const S extends string>(who: W, state: S, x: number, words: string, mood: Mood = 'happy') =>
  dropped<'路边', S, W | '路边'>('路边', { adds: [state] }, sound('pop'), moveTo(who, { x, y: -490 }, 0.3), touchable(who, false), finish('setClick_false', who), handOver(finish('记录')), say(who, words, mood));
/**
 * The feelings a passenger may show on getting off, with happy as the default. The helper above
 * can use the type before this line because types are not bound to order. Moods such as angry or
 * sly go straight to say and need no entry here.
 */
type Mood = 'happy' | 'sad' | 'surprised' | 'calm';

/**
 * Granny's drop adds '6'. With it, the suitcase swaps its pictures and then reports to 判断_4;
 * without it, the second rule makes the same report and changes no picture, so the conditional
 * rule has to stand first. The seven roadside places run from -310 to 230 in steps of 80 to 100,
 * which leaves everyone a spot whatever the order. Once down, a passenger can't be touched again
 * and so is counted once. The winning road moves granny before the suitcase for the same reason.
 */
export default level15(273, {
  name: '摩托车上有几个人',
  title: '交警来了，快请八位下车',
  hint: '一个一个拖到路边，交警身后还藏着一台冰箱！行李箱得先请奶奶松手。千万别塞钱！',
  answer: ['都到了路边，交警才放行。', '行李箱嘛，等奶奶松手！'],
  room: room('street', { furnished: false }),
  music: 'festive',
  script: component(Level_15_273),
  sounds: { 我的土特产: { kind: 'speech', text: '我的土特产', voice: 'boy', mood: 'happy' } },
  things: {
    人行道: prop(pavement, { x: 0, y: -512 }),
    路边: area({ x: 0, y: -500, width: 750, height: 230 }),
    冰箱: prop(fridge({ width: 110, height: 230 }), { x: 175, y: -40, voice: 'man' }),
    爷爷: person('grandpa', { x: -150, y: 20, size: 0.66 }),
    奶奶: person('granny', { x: -230, y: -30, size: 0.62 }),
    老婆: person('mum', { x: -50, y: 0, size: 0.7 }),
    司机: person({ look: 'man', hat: 'helmet', hatColour: '#f8554b' }, { x: 45, y: -20, size: 0.74 }),
    鸡: person('chicken', { x: 45, y: 205, size: 0.6 }),
    motuo: thing({ x: -20, y: -300, width: 10, height: 10 }, component(Skeleton, { data: motorbike, animation: '抖', loop: true })),
    儿子: person('boy', { x: 140, y: -80, size: 0.56 }),
    狗: person('dog', { x: 118, y: 30, size: 0.48 }),
    行李箱: prop(suitcase, { x: -235, y: -120, width: 130, opacity: 0 }),
    土特产: prop(arrived, { x: -312, y: -550, width: 108, hidden: true }),
    交警: person('policeman', { x: 305, y: -170, size: 0.84 }),
    钱: prop(icon('yen-banknote'), { x: 320, y: -560, width: 92 }),
    一沓钱: prop(bundle, { x: 305, y: -560, width: 140, hidden: true }),
  },
  start: [say('交警', '停车！一共几个人？', 'angry'), say('司机', '就…就我一个！', 'scared')],
  touches: {
    行李箱: freely(onPress(bone('motuo', '5行李箱', false), fadeTo('行李箱', 255, 0))),
    交警: onTap(say('交警', '我数数…一、二、三…', 'surprised')),
    老婆: onTap(say('老婆', '快拉我下去，腿麻了！', 'sad')),
    儿子: onTap(say('儿子', '嘟嘟！出发！', 'happy')),
    爷爷: onTap(say('爷爷', '嘘，我是后视镜。', 'sly')),
    奶奶: onTap(say('奶奶', '挤一挤，暖和！', 'happy')),
    司机: onTap(say('司机', '我得开车，我不下。', 'sly')),
  },
  lists: { 可以Click: [moveHome('行李箱', 0), say('奶奶', '箱子别动！我攥着呢！', 'angry')] },
  items: {
    老婆: getsOff('老婆', '1', 60, '可算能伸腿了！'),
    儿子: getsOff('儿子', '2', 150, '爸，再来一圈！'),
    爷爷: getsOff('爷爷', '3', -40, '我是搭便车的。', 'calm'),
    奶奶: getsOff('奶奶', '6', -130, '哎哟，手都麻了。', 'sad'),
    狗: getsOff('狗', '5', 230, '汪！'),
    鸡: getsOff('鸡', '7', -210, '咯咯…哒！', 'surprised'),
    冰箱: getsOff('冰箱', '8', -310, '（嗡嗡…还通着电）', 'calm'),
    行李箱: [
      dropped(
        '路边',
        { if: ['6'] },
        bone('motuo', '5身体', false),
        bone('motuo', '5胳膊', false),
        fadeTo('行李箱', 0, 0),
        sound('pop'),
        popUp('土特产'),
        handOver(finish('判断_4', '行李箱')),
      ),
      dropped('路边', {}, handOver(finish('判断_4', '行李箱'))),
    ],
    钱: dropped('交警', {}, hide('钱'), popUp('一沓钱'), say('交警', '想干什么？收回去！', 'angry')),
    一沓钱: dropped('交警', {}, hide('一沓钱'), lose()),
  },
  states: { other: ['1', '2', '3', '4', '5', '6', '7', '8'] },
  won: [
    say('交警', '这还差不多，走吧！', 'happy'),
    play('司机', '开心'),
    wait(0.5),
    say('交警', '等等，你去哪儿？', 'surprised'),
    say('司机', '回老家过年。', 'happy'),
    sound('boing'),
    jumpTo('交警', { x: -60, y: 10, height: 160 }, 0.6),
    say('交警', '顺路！捎我一段！', 'happy'),
    play('司机', '惊讶', 1),
  ],
  lost: [say('交警', '超载，还行贿？全都下来！', 'angry'), play('司机', '哭'), say('司机', '年夜饭要凉了…', 'sad')],
  revived: [play('司机', '待机'), say('交警', '念你初犯，接着卸！')],
  roads: {
    win: [
      ...['老婆', '儿子', '爷爷', '奶奶', '狗', '鸡', '冰箱', '行李箱'].map((who) => drag(who, '路边')),
    ],
    lose: [drag('行李箱', '路边'), drag('钱', '交警'), drag('一沓钱', '交警')],
  },
});
