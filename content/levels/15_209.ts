/*
 * Builds a cooking level from three guest rooms lying on top of one another, with a trolley that
 * belongs to none of them. Touching a guest's belongings runs steps that take the thing out of the
 * room, show its counterpart on the trolley and reach a numbered state. The serve button reads
 * those states: 1 to 4 make the sandwich, 6 to 10 the stew, 12 to 15 the drink. Hiding 一楼 uncovers
 * 二楼, and hiding that uncovers 三楼, so the rooms are listed with the last one first and the lobby
 * of the ending before them all.
 */
import { InputBlocker } from '#engine';
import { Level_15_209 } from '../../src/script/game/Game_15/Level_15_209';
import * as hotel from '../art/cast/roomService';
import { armchair, clothTable, door, locker, stool } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { closeButton, pageArrow } from '../art/panels';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, oval } from '../art/shapes';
import { nothing } from '../art/wardrobe';
import { component, label, node } from '../kit';
import { button, sprite } from '../kit/widgets';
import {
  area, bone, bubble, finish, freely, handOver, hide, judged, jumpBy, jumpTo, letTouch, level15, lift, lines, meanwhile,
  moveBy, moveHome, moveOver, onTake, onTap, onTouch, person, play, popUp, prop, putInto, reach, say, scaleTo, shake,
  show, sound, tap, tapped, touchable, used, wait, wear, words, WARNED,
} from '../kit/level';

/** The corridor with somebody's door: it hides his room. */
const closedRoom = (inside: string, number: string, colour: string) =>
  prop(
    room('corridor', { furnished: false }),
    { inside },
    node('房门', { x: 95, y: 10 }, sprite(door({ width: 300, height: 610, colour }))),
    node('门牌', { x: 95, y: 190, color: 0xffffff }, sprite(draw(150, 80, box(0, 0, 150, 80, 16, '#3a2f5a')))),
    node('房号', { x: 95, y: 192, color: 0xffe9a8 }, label(number, { size: 42 })),
  );
/** Whatever is taken first lies on it. */
const plate = draw(250, 56, oval(125, 34, 122, 20, '#c9bfd6'), oval(125, 26, 122, 22, '#ffffff'), oval(125, 24, 92, 14, '#ece6f3'));
/**
 * Spread into yezhu, tu and lu, so each stands on the same spot of his own room. The three nodes
 * of closedRoom also have x 95, which is why the closed door covers him. Things around his head
 * are placed by hand on that x too: 五个番茄 at y 215, 鹿头番茄 at y 192, the touch area 拖动鹿角 at y 180.
 * Shift the guest and those must shift with him.
 */
const guest = { x: 95, y: -95, plays: 'daiji' } as const;
/**
 * Clip names on the left, the movements they stand for on the right. yezhu takes this set as it
 * is, and his also list names exactly these two keys. A clip added here reaches tu and lu as well,
 * because moody spreads this object.
 */
const calm = { daiji: 'idle', daiji_sh: 'talk' } as const;
/**
 * tu and lu can lose their temper, so their also lists name all four clips. Keys written after the
 * spread would replace calm ones of the same name; these two are new and replace nothing. yezhu
 * has no shengqi clip to play.
 */
const moody = { ...calm, shengqi: 'angry', shengqi_sh: 'talk-angry' } as const;
/**
 * Starting values for food that appears on the trolley later. It is hidden because a touch script
 * shows it once its source has been taken. x 45 is the middle of 餐车; what goes into the hat or
 * beside the plate overrides it. The spread comes first, so a y written after it wins, and each
 * user gives its own. That builds the sandwich upwards from the plate at -404: 面包 -408, 生菜片 -394,
 * 排骨 -384, 芥末 -376.
 */
const onTrolley = { x: 45, y: -380, hidden: true } as const;

/** A page of the recipe book: a dish and what goes into it. */
const recipe = (title: string, note: string, ...needs: IconName[]) =>
  prop(
    hotel.page,
    { inside: '菜谱列表', hidden: true },
    node('菜名', { y: 212, color: 0x8f2f2a }, label(title, { size: 50 })),
    needs.map((each, i) => node(`料${i}`, { x: ((i % 3) - (Math.min(needs.length, 3) - 1) / 2) * 140, y: i < 3 ? 90 : -50 }, sprite(icon(each, { size: 116 })))),
    node('备注', { y: -190, color: 0x4b2f3f }, label(note, { size: 36 })),
  );

/**
 * The fuhuo list turns each of these touchable again, one step per name, so their order has no
 * effect. They are the touch targets that advance the level, from the cupboard on the first floor
 * to the last door on the third, plus the soap. A new ingredient needs its name here too, or fuhuo
 * will not switch it back on. The constant tuple keeps the exact names instead of widening them to
 * string.
 */
const cookable = [
  '右滑柜子',
  '右滑浴室门',
  '猫咪',
  '生菜',
  '右滑洗手间门',
  '小番茄',
  '葡萄',
  '拖动水',
  '肥皂',
  '猪肋排车上',
  '番茄',
  '上滑沙发',
  '右滑厨房门',
  '挂着辣椒',
  '上滑野猪手',
] as const;
/**
 * Sandwich parts on the trolley, with the finished sandwich among them. fuhuo hides them, and so
 * does taking the tip, 上滑野猪手, which must empty the trolley before the stew: it also removes 盘子 and
 * shows 猪肋排车上 for the next guest. In that script the cook is put into 蛤蟆最外图层 before 一楼 is hidden,
 * because anything still inside the room would vanish with it.
 */
const layers = ['面包', '面包完整', '生菜片', '芥末', '排骨'] as const;
/**
 * The pot and the five things in it, cleared in one go by the hat trick. 泡泡 is not among them
 * because soap is settled at the button. Taking 肥皂 reaches '-1', and with '5' reached the first
 * press then only warns and adds WARNED, while the second removes '6' and hands over. The entry
 * that asks for WARNED stands first, since the looser one would fit as well. Tapping 泡泡 lifts both
 * marks.
 */
const stewed = ['魔术帽反', '魔术帽加水', '魔术帽葡萄', '魔术帽番茄晃', '魔术帽红酒晃', '猪肋排车上完整'] as const;

/** Something of the guest's goes to the trolley. */
const taken = <const N extends string>(name: N) => [sound('pop'), moveOver(name, '餐车', 0.3), used(name), sound('splash')];
/**
 * Makes the whole touch script for an ingredient that goes straight into the hat. With '葡萄',
 * '魔术帽葡萄' and '7', the grapes fly to 餐车 in 0.3 seconds and are used up, the pot and the grapes in
 * it appear, '7' is reached and tu complains. The pot is shown each time because the ingredients
 * may come in different orders, and whichever is first has to bring it. The written type arguments
 * keep the literal names and the state in the result.
 */
const cooked = <const N extends string, const M extends string, const S extends string>(name: N, layer: M, state: S, line: string) =>
  onTake<N | M | '餐车' | '魔术帽反' | 'tu', never, S>(taken(name), show('魔术帽反'), show(layer), reach(state), say('tu', line, 'surprised'));
/**
 * Opens a sliding door and returns plain steps, so the caller can add what is taken from behind
 * it. The touch area goes first, which stops a second touch from starting the slide again. A door
 * at x 285 moves to 435, is hidden, and only then returns to 285 in no time, so nobody sees it
 * jump and it is in place if shown again. 红酒 starts hidden and has to be shown before these steps;
 * 冰块 and 黄芥末酱 already stand behind their doors.
 */
const opens = <const N extends string, const M extends string>(touched: N, door: M) => [
  hide(touched),
  sound('slide'),
  moveBy(door, { x: 150 }, 0.3),
  hide(door),
  moveHome(door, 0),
];
/**
 * Follows the tomato, the pepper and the vodka, each time after its state is reached and before lu
 * speaks. The wait gives the pouring 0.7 seconds, then the cook goes back to his idle clip
 * whatever he was playing. The ice does not use these steps.
 */
const pours = [finish('加酒'), wait(0.7), play('hama', 'daiji')];

/**
 * Serving is judged in three rounds. The first needs 1 to 4, the second counts after '5' and needs
 * 6 to 10, the third counts after '11' and needs 12 to 15. An early press brings a warning, and a
 * second one loses, as the losing road shows: cupboard, button, button. The list under states also
 * holds marks that belong to no dish, such as '-1', 小费 and 戏法. The ending hides 三楼 and the trolley
 * before anybody speaks, because the lobby with its four speakers lies beneath them.
 */
export default level15(209, {
  name: '就地取材',
  title: '厨房空了！就用客人房里的做菜',
  hint: [
    ['1', '野猪的柜子里有面包，打开它。'],
    ['2', '他养的盆栽…不就是生菜吗？'],
    ['3', '拉开浴室门，看看他用什么护发。'],
    ['4', '猫咪坐着什么？点一下猫！'],
    ['5', '料齐了，点“上菜”！'],
    ['小费', '野猪给的小费，快拿走！'],
    ['6', '魔术师的礼帽能当锅！先加架子上的水。'],
    ['7', '葡萄也下锅。'],
    ['8', '小番茄也下锅。'],
    ['9', '右边的门后面藏着红酒。'],
    ['10', '最后放餐车上的肉。'],
    ['11', '炖好了，点“上菜”！'],
    ['戏法', '魔术师吃饱了，点他的礼帽！'],
    ['12', '番茄扔到鹿角上，榨汁！'],
    ['13', '墙上挂的辣椒，拿来！'],
    ['14', '沙发底下有酒。'],
    ['15', '打开右边的门，拿冰块。'],
  ],
  answer: ['一楼：柜子、盆栽、浴室门、猫', '二楼：架子上三样、右边的门、肉', '三楼：番茄、辣椒、沙发、右边的门'],
  room: room('corridor', { furnished: false }),
  music: ['恐怖背景音乐', 'sneaky', 1],
  data: { downTimeNum: 270 },
  script: component(Level_15_209),
  sounds: {
    ...lines('man', 'happy', '你好，客房服务，请问您晚餐吃点什么？'),
    给我个三明治: { kind: 'speech', text: '给我个三明治。', voice: 'man', mood: 'calm' },
    ...lines('man', 'happy', '手艺不错！', '我吃的很饱，谢谢你。'),
    ...lines('man', 'calm', '我想吃一点肉，你知道的，魔术师非常耗费体力！', '给我来一杯血腥玛丽。', '嗯，不错的调酒...不过...'),
    ...lines('man', 'angry', '噢，你的手艺真是太差劲了！', '这不能满足我的需求！', '怎么，调酒都不会吗？糟糕的酒店'),
  },
  things: {
    大堂: prop(room('lobby', { furnished: false, seed: 2 }), {}),
    客猪: person({ look: 'man', head: 'pig', build: 'plump', wear: 'pyjamas', colour: '#7fb4e8' }, { inside: '大堂', x: -250, y: -60 }),
    客兔: person({ look: 'man', head: 'rabbit', wear: 'tuxedo' }, { inside: '大堂', x: 0, y: -30 }),
    客鹿: person({ look: 'man', head: 'dog', skin: '#b5764a', wear: 'bathrobe', slots: { 鹿角: { on: 'head', picture: hotel.antlers } } }, { inside: '大堂', x: 250, y: -60 }),
    结账的: person({ look: 'chef', head: 'frog' }, { inside: '大堂', x: -130, y: -400, size: 0.9 }),
    账单: prop(hotel.bill, { inside: '大堂', x: 150, y: -410, hidden: true }),
    账单字: words('食材采摘费', { inside: '账单', y: 74, size: 40, color: 0x4b2f3f }),
    账单数: words('八百八', { inside: '账单', y: -12, size: 72, color: 0xd9303e }),

    三楼: prop(room('livingRoom', { furnished: false, wall: '#dfe8c4', seed: 5 }), {}, component(InputBlocker)),
    架子三: prop(hotel.ledge, { inside: '三楼', x: -245, y: 60 }),
    番茄: prop(icon('tomato'), { inside: '三楼', x: -290, y: 112, width: 86 }),
    挂着辣椒: prop(icon('hot-pepper'), { inside: '三楼', x: -195, y: 118, width: 92 }),
    伏特加: prop(hotel.vodka, { inside: '三楼', x: -85, y: -230, width: 52, hidden: true }),
    上滑沙发: prop(armchair({ width: 180 }), { inside: '三楼', x: -85, y: -215 }),
    三楼小间: prop(hotel.nook, { inside: '三楼', x: 285, y: 40 }),
    冰块: prop(icon('ice'), { inside: '三楼', x: 285, y: 60, width: 92 }),
    厨房门: prop(hotel.woodenDoor, { inside: '三楼', x: 285, y: 40 }),
    右滑厨房门: area({ inside: '三楼', x: 285, y: 40, width: 170, height: 400 }),
    lu: person(
      {
        look: 'man',
        head: 'dog',
        skin: '#b5764a',
        wear: 'bathrobe',
        animations: moody,
        bones: { 鹿角: { on: 'head' } },
        slots: { 鹿角: { on: '鹿角', picture: hotel.antlers } },
      },
      { inside: '三楼', ...guest, also: ['daiji', 'daiji_sh', 'shengqi', 'shengqi_sh'] },
    ),
    鹿头番茄: prop(hotel.speared, { inside: '三楼', x: 95, y: 192, hidden: true }),
    鹿角: prop(hotel.loose, { inside: '三楼', x: -45, y: -320, width: 150, hidden: true }),
    拖动鹿角: area({ inside: '三楼', x: 95, y: 180, width: 220, height: 80 }),
    三楼门: closedRoom('三楼', '三楼', '#6aa06a'),

    二楼: prop(room('livingRoom', { furnished: false, wall: '#e6d6f5', seed: 4 }), {}, component(InputBlocker)),
    架子二: prop(hotel.ledge, { inside: '二楼', x: -235, y: 60, width: 260 }),
    拖动水: prop(icon('droplet'), { inside: '二楼', x: -320, y: 116, width: 80 }),
    葡萄: prop(icon('grapes'), { inside: '二楼', x: -235, y: 120, width: 86 }),
    小番茄: prop(icon('tomato'), { inside: '二楼', x: -150, y: 112, width: 80 }),
    五个番茄: prop(hotel.juggled, { inside: '二楼', x: 95, y: 215, hidden: true }),
    帽凳: prop(stool({ width: 120 }), { inside: '二楼', x: -85, y: -240 }),
    肥皂: prop(icon('soap'), { inside: '二楼', x: 265, y: -270, width: 104 }),
    魔术帽正: prop(icon('top-hat'), { inside: '二楼', x: -85, y: -140, width: 130 }),
    二楼小间: prop(hotel.nook, { inside: '二楼', x: 285, y: 40 }),
    红酒: prop(icon('bottle-with-popping-cork'), { inside: '二楼', x: 285, y: 70, width: 110, hidden: true }),
    洗手间门: prop(hotel.woodenDoor, { inside: '二楼', x: 285, y: 40 }),
    右滑洗手间门: area({ inside: '二楼', x: 285, y: 40, width: 170, height: 400 }),
    tu: person(
      {
        look: 'man',
        head: 'rabbit',
        wear: 'tuxedo',
        animations: moody,
        bones: { 魔术帽带: { on: 'head' } },
        slots: { 魔术帽带: { on: '魔术帽带', picture: hotel.showHat } },
      },
      { inside: '二楼', ...guest, also: ['daiji', 'daiji_sh', 'shengqi', 'shengqi_sh'] },
    ),
    二楼门: closedRoom('二楼', '二楼', '#8d65c5'),

    一楼: prop(room('bedroom', { furnished: false, wall: '#f9dcc0', seed: 2 }), {}, component(InputBlocker)),
    柜子里: prop(locker({ open: true }), { inside: '一楼', x: -250, y: 120, hidden: true }),
    右滑柜子: prop(locker(), { inside: '一楼', x: -250, y: 120 }),
    猫凳: prop(stool({ width: 120 }), { inside: '一楼', x: -85, y: -240 }),
    坐垫: prop(icon('cheese-wedge'), { inside: '一楼', x: -85, y: -165, width: 96 }),
    猫咪: prop(icon('cat'), { inside: '一楼', x: -85, y: -120, width: 130 }),
    猫屎: prop(icon('pile-of-poo'), { inside: '一楼', x: -10, y: -290, width: 52 }),
    一楼小间: prop(hotel.nook, { inside: '一楼', x: 285, y: 40 }),
    黄芥末酱: prop(hotel.mustard, { inside: '一楼', x: 285, y: 90, width: 66 }),
    浴室门: prop(hotel.glassDoor, { inside: '一楼', x: 285, y: 40 }),
    右滑浴室门: area({ inside: '一楼', x: 285, y: 40, width: 170, height: 400 }),
    yezhu: person(
      { look: 'man', head: 'pig', build: 'plump', wear: 'pyjamas', colour: '#7fb4e8', animations: calm },
      { inside: '一楼', ...guest, also: ['daiji', 'daiji_sh'] },
    ),
    生菜: prop(hotel.pottedLettuce, { inside: '一楼', x: 265, y: -270 }),
    上滑野猪手: prop(icon('coin'), { inside: '一楼', x: 190, y: -130, width: 110, hidden: true }),
    一楼门: closedRoom('一楼', '一楼', '#e0763f'),

    餐车: prop(clothTable({ width: 280, height: 170, colour: '#5aa9e6' }), { x: 45, y: -500 }),
    盘子: prop(plate, { x: 45, y: -404 }),
    面包: prop(hotel.slice, { ...onTrolley, y: -408 }),
    生菜片: prop(hotel.leaves, { ...onTrolley, y: -394 }),
    排骨: prop(hotel.cheese, { ...onTrolley, y: -384 }),
    芥末: prop(hotel.squirt, { ...onTrolley, y: -376 }),
    面包完整: prop(icon('sandwich'), { ...onTrolley, y: -365, width: 200 }),
    魔术帽葡萄: prop(icon('grapes'), { ...onTrolley, x: 50, y: -285, width: 66 }),
    魔术帽番茄晃: prop(icon('tomato'), { ...onTrolley, x: 100, y: -290, width: 54 }),
    魔术帽红酒晃: prop(icon('wine-glass'), { ...onTrolley, x: 138, y: -285, width: 60 }),
    猪肋排车上完整: prop(icon('meat-on-bone'), { ...onTrolley, x: 90, y: -270, width: 110 }),
    魔术帽反: prop(hotel.hatPot, { x: 90, y: -355, hidden: true }),
    魔术帽加水: prop(hotel.water, { x: 90, y: -306, hidden: true }),
    泡泡: prop(icon('bubbles'), { x: 90, y: -255, width: 130, hidden: true }),
    猪肋排车上: prop(icon('meat-on-bone'), { x: -45, y: -375, width: 110, hidden: true }),
    兔子车上: prop(icon('top-hat'), { x: 45, y: -365, width: 120, hidden: true }),
    番茄汁: prop(hotel.juice, { ...onTrolley, x: -45, y: -355, width: 70 }),
    辣椒酱: prop(hotel.sauce, { ...onTrolley, x: 138, y: -355, width: 70 }),
    蛤蟆最外图层: area({ width: 750, height: 1250 }),
    hama: person(
      {
        look: 'chef',
        head: 'frog',
        animations: { daiji: 'idle', qiaomen_sh: 'wave', chao: 'dance' },
        slots: { 伏特加: { on: 'handRight', pictures: { 无: nothing, ...hotel.drinks }, y: -14, width: 52 } },
      },
      { inside: '蛤蟆最外图层', x: -250, y: -340, size: 0.95, plays: 'daiji', also: ['daiji', 'qiaomen_sh', 'chao'] },
    ),
    魔术帽头上: prop(icon('top-hat'), { x: -250, y: -110, width: 150, hidden: true }),
    按钮: prop(draw(180, 104, box(0, 8, 180, 96, 24, '#1f8a3d'), box(0, 0, 180, 94, 24, '#43c94b')), { x: 275, y: -545, hidden: true }),
    按钮字: words('上菜！', { inside: '按钮', y: 5, size: 46, color: 0xffffff }),
    翻菜谱: prop(icon('open-book'), { x: -310, y: 440, width: 104 }, button('openCaipu'), node('菜谱字', { y: -64, color: 0x4b2f3f }, label('菜谱', { size: 34 }))),

    突脸: prop(hotel.bill, { x: 30, y: 340, hidden: true, width: 430 }),
    差评: words('差评！一颗星', { inside: '突脸', y: 0, size: 58, color: 0xd9303e }),
    菜谱: area({ width: 520, height: 600, hidden: true, zIndex: 120 }),
    菜谱列表: area({ inside: '菜谱', width: 520, height: 600 }),
    菜谱1: recipe('三明治', '都在客人房里！', 'bread', 'leafy-green', 'lotion-bottle', 'cheese-wedge'),
    菜谱2: recipe('礼帽炖肉', '礼帽就是锅！', 'droplet', 'grapes', 'tomato', 'wine-glass', 'meat-on-bone'),
    菜谱3: recipe('血腥玛丽', '不血腥，是番茄！', 'tomato', 'hot-pepper', 'bottle-with-popping-cork', 'ice'),
    菜谱4: recipe('西北风', '开窗就能喝。', 'wind-face'),
    菜谱5: recipe('画大饼', '老板最拿手。', 'flatbread'),
    菜谱6: recipe('吃瓜', '邻居吵架时上。', 'watermelon'),
    上一页: prop(pageArrow({ flip: true }), { inside: '菜谱', x: -290, y: 0 }, button('caipuDel')),
    下一页: prop(pageArrow(), { inside: '菜谱', x: 290, y: 0 }, button('caipuAdd')),
    合上: prop(closeButton(), { inside: '菜谱', x: 240, y: 285 }),

    厨师SayNode: bubble('hama', { width: 470, height: 136 }),
    一楼客人SayNode: bubble('yezhu'),
    二楼客人SayNode: bubble('tu', { width: 470, height: 136 }),
    三楼客人SayNode: bubble('lu'),
  },
  start: [letTouch(false), finish('startGame'), say('hama', '厨房空了…看我的！', 'sly'), handOver(finish('客房服务'))],
  lists: {
    fuhuo: [
      letTouch(false),
      cookable.map((each) => touchable(each, true)),
      hide(...layers, '泡泡'),
      show('肥皂'),
      wear('hama', '伏特加', '无'),
      finish('客房服务'),
    ],
  },
  touches: {
    合上: freely(onTap(hide('菜谱'))),
    菜谱列表: freely(onTap(hide('菜谱'))),
    猫屎: onTap(shake('猫屎', 0.3, 10), say('hama', '这个…真不是酱！', 'scared')),
    右滑柜子: onTouch(hide('右滑柜子'), sound('door'), show('柜子里'), popUp('面包'), reach('1'), say('yezhu', '那是我的夜宵！', 'surprised')),
    生菜: onTake(taken('生菜'), show('生菜片'), reach('2'), say('yezhu', '我养了三年的盆栽！', 'sad')),
    右滑浴室门: onTouch(
      opens('右滑浴室门', '浴室门'),
      taken('黄芥末酱'),
      show('芥末'),
      reach('3'),
      say('yezhu', '我拿它护发的！', 'surprised'),
    ),
    猫咪: onTouch(
      sound('boing'),
      jumpBy('猫咪', { x: -260, y: -60, height: 120 }, 0.4),
      used('猫咪'),
      taken('坐垫'),
      show('排骨'),
      reach('4'),
      say('yezhu', '猫的坐垫是芝士？！', 'surprised'),
    ),
    上滑野猪手: onTouch(hide('上滑野猪手'), reach('小费'), sound('coin'), say('hama', '小费！谢谢老板！', 'happy'), hide(...layers, '盘子'), show('猪肋排车上'), putInto('hama', '蛤蟆最外图层'), hide('一楼'), handOver(finish('客房服务'))),
    拖动水: cooked('拖动水', '魔术帽加水', '6', '我浇花的水！'),
    葡萄: cooked('葡萄', '魔术帽葡萄', '7', '那是变魔术的道具！'),
    小番茄: onTake(
      hide('小番茄'),
      sound('whoosh'),
      show('五个番茄'),
      jumpBy('五个番茄', { height: 50 }, 0.5),
      hide('五个番茄'),
      sound('splash'),
      show('魔术帽反', '魔术帽番茄晃'),
      reach('8'),
      say('tu', '我练抛球用的！', 'surprised'),
    ),
    肥皂: onTake(taken('肥皂'), show('魔术帽反', '泡泡'), reach('-1'), say('tu', '那是我吹泡泡的！', 'surprised')),
    泡泡: onTap(hide('泡泡'), sound('pop'), lift('-1'), lift(WARNED), say('hama', '泡沫撇干净了！', 'happy')),
    右滑洗手间门: onTouch(
      show('红酒'),
      opens('右滑洗手间门', '洗手间门'),
      taken('红酒'),
      show('魔术帽反', '魔术帽红酒晃'),
      reach('9'),
      say('tu', '谁把红酒藏厕所？…我。', 'scared'),
    ),
    猪肋排车上: cooked('猪肋排车上', '猪肋排车上完整', '10', '帽子…在冒热气！'),
    番茄: onTake(
      jumpTo('番茄', { x: 95, y: 200, height: 120 }, 0.4),
      used('番茄'),
      show('鹿头番茄'),
      sound('splash'),
      wait(0.4),
      hide('拖动鹿角', '鹿头番茄'),
      bone('lu', '鹿角', false),
      show('鹿角'),
      shake('鹿角', 0.5, 14),
      show('番茄汁'),
      reach('12'),
      pours,
      say('lu', '用我的角榨汁？！', 'surprised'),
    ),
    挂着辣椒: onTake(taken('挂着辣椒'), show('辣椒酱'), reach('13'), pours, say('lu', '那是我挂着辟邪的！', 'sad')),
    上滑沙发: onTouch(
      sound('slide'),
      moveBy('上滑沙发', { y: 110 }, 0.3),
      show('伏特加'),
      taken('伏特加'),
      moveHome('上滑沙发', 0.2),
      reach('14'),
      pours,
      say('lu', '你怎么知道藏那儿？', 'surprised'),
    ),
    右滑厨房门: onTouch(opens('右滑厨房门', '厨房门'), taken('冰块'), reach('15'), say('lu', '我敷脸的冰块！', 'sad')),
    拖动鹿角: onTap(say('lu', '别摸！刚做的保养！', 'angry')),
  },
  items: {
    按钮: [
      // Soap spoils the stew.
      tapped({ if: ['5', '-1', WARNED], removes: ['6'] }, sound('click'), handOver(finish('updateGame'))),
      tapped({ if: ['5', '-1'], adds: [WARNED] }, say('hama', '全是泡沫！先点一下，撇掉！', 'scared')),
      ...judged('hama', [
        { needs: ['1', '2', '3', '4'], done: show('面包完整'), warns: '还缺料！翻翻他的房间！' },
        {
          after: '5',
          needs: ['6', '7', '8', '9', '10'],
          // Once he has thanked.
          done: [wait(2.6), say('tu', '请你看魔术！点我的礼帽！', 'happy'), shake('魔术帽正', 0.6, 12)],
          warns: '还没炖好，再找点料！',
        },
        { after: '11', needs: ['12', '13', '14', '15'], warns: '酒还没调好，再找找！' },
      ]),
    ],
    // Only a full magician does tricks.
    魔术帽正: tapped(
      { adds: ['戏法'] },
      letTouch(false),
      say('tu', '看好了，大变活厨师！', 'happy'),
      hide(...stewed, '魔术帽正'),
      show('魔术帽头上'),
      sound('magic'),
      meanwhile(scaleTo('hama', { x: 0.1, y: 0.1 }, 0.4)),
      moveBy('魔术帽头上', { y: -230 }, 0.4),
      wait(0.3),
      used('魔术帽头上'),
      bone('tu', '魔术帽带', true),
      wait(0.4),
      putInto('hama', '蛤蟆最外图层'),
      hide('二楼'),
      show('兔子车上'),
      moveHome('hama', 0),
      scaleTo('hama', 1, 0.3),
      say('hama', '咦？到三楼了？', 'surprised'),
      handOver(finish('客房服务')),
    ),
  },
  states: { other: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12', '13', '14', '15', '-1', '小费', '戏法', WARNED] },
  won: [
    hide('三楼', '餐车', '兔子车上', '番茄汁', '辣椒酱', 'hama', '翻菜谱'),
    say('客猪', '三明治是我的面包！', 'angry'),
    say('客兔', '锅是我的帽子！', 'angry'),
    say('客鹿', '酒也是我的！', 'angry'),
    say('结账的', '对呀，现摘现做！', 'happy'),
    sound('coin'),
    popUp('账单'),
    play('客猪', '惊讶'),
    play('客兔', '惊讶'),
    play('客鹿', '惊讶'),
    say('结账的', '采摘费，八百八！', 'sly'),
    wait(0.9),
  ],
  lost: [popUp('突脸'), sound('fail'), wait(1)],
  revived: [handOver(wait(0))],
  roads: {
    win: [
      tap('右滑柜子'),
      tap('生菜'),
      tap('右滑浴室门'),
      tap('猫咪'),
      tap('按钮'),
      tap('上滑野猪手'),
      tap('拖动水'),
      tap('葡萄'),
      tap('小番茄'),
      tap('右滑洗手间门'),
      tap('猪肋排车上'),
      tap('按钮'),
      tap('魔术帽正'),
      tap('番茄'),
      tap('挂着辣椒'),
      tap('上滑沙发'),
      tap('右滑厨房门'),
      tap('按钮'),
    ],
    lose: [tap('右滑柜子'), tap('按钮'), tap('按钮')],
  },
});
