/*
 * Defines level 64, in which a bathhouse set up in a dormitory room has to be tidied away before
 * the door is opened. Every chore records a state, and a tap on the door compares these with two
 * nested lists to decide between winning, a specific reminder, a general warning and losing. The
 * things left lying around are described once, and their names, states, hints, drops and the
 * filled basket are derived from that table. The guest exists as four pictures, bare or in uniform
 * and standing or in bed, which the drops swap for one another.
 */
import { Level_15_64 } from '../../src/script/game/Game_15/Level_15_64';
import { bunk, curtain, hamper, nameplate, puddle, showerHead, tuckedIn } from '../art/cast/dormitory';
import { towel } from '../art/cast/haunted';
import { door, plant } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { clothes } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, byName, drag, dropped, hide, level15, lift, lose, finish, moveTo, onTap, onTouch, person, play, popUp, prop,
  reach, say, shake, show, sound, tap, tapped, touchable, wait, WARNED, win,
} from '../kit/level';

/**
 * Cuts the top out of a full set of clothes. The clothes are scaled to 400 wide and shifted by
 * -105 and -76, so the window of 190 by 200 shows x from 105 to 295 and y from 76 to 276 of them.
 */
const uniform = draw(190, 200, place(clothes({ look: 'man', wear: 'tracksuit' }), -105, -76, { width: 400 }));
/**
 * Shared by the bunk and both sleeping pictures, so that the blanket keeps its colour when someone
 * is put to bed.
 */
const BLANKET = '#f7c98a';
/**
 * The bare version. The uniformed ones spread it and then replace wear and set hat to null, so a
 * change here reaches all four pictures of him.
 */
const customer = { look: 'uncle', wear: 'swimmer', hat: 'towel' } as const;

/** What bathers leave lying around. */
const washing = {
  't4_1': [icon('soap'), { x: -125, y: -540 }],
  't4_2': [icon('sponge'), { x: -15, y: -470 }],
  't4_3': [towel, { x: 95, y: -545 }],
  't4_4': [icon('thong-sandal'), { x: 205, y: -490 }],
} as const;
type Washing = keyof typeof washing;
/**
 * Object.keys is typed as plain strings, hence the cast. The order is that of the table above, and
 * the hints, the filled basket and the roads follow it.
 */
const litter = Object.keys(washing) as Washing[];
/**
 * Cuts off the leading t, so 't4_1' gives '4_1'. The return type does the same cut at compile
 * time, which lets the results stand as exact state names in the lists below. A new entry in
 * washing must therefore start with t as well.
 */
const stateOf = <const T extends Washing>(thing: T) => thing.slice(1) as T extends `t${infer S}` ? S : never;
/**
 * The nine states that earn no reminder of their own at the door: 1, 2, 3, the four from the
 * litter, 5 and 8.
 */
const plain = ['1', '2', '3', ...litter.map(stateOf), '5', '8'] as const;
/**
 * Adds the shower head, 10, and the guest in bed, 13_1. The door asks for all eleven before it
 * lets the player win.
 */
const chores = [...plain, '10', '13_1'] as const;

/**
 * The door's rows run from most to least complete. All chores win; without 13_1 it mentions the
 * guest; without 10 it mentions the shower head, even if the guest is missing too. Only below
 * these come the loss after a warning and the warning itself, so once the plain chores are done a
 * tap can't lose. Reviving lifts the warning, and the next early tap warns again. The uniform may
 * come before or after bedtime: with 13_1 it goes to 下铺, without it to s8, and both ways end at
 * 穿校服装睡.
 */
export default level15(64, {
  name: '四零四澡堂',
  title: '查寝了，快把澡堂变回宿舍',
  hint: [
    ['1', '帘子后头还有人洗澡唱歌！点一下，拉开帘子。'],
    ['2', '收音机也太吵了，点一下关掉。'],
    ['3', '门上写着“澡堂”呢！点一下牌子，翻个面。'],
    ...litter.map((thing) => [stateOf(thing), '肥皂、搓澡巾、毛巾、拖鞋，全扔进筐里。'] as const),
    ['5', '筐满了，点一下，塞到床底下。'],
    ['10', '宿舍哪来的花洒？插到花盆上，就说是浇花的。'],
    ['8', '光膀子可不像学生，把校服拖给他。'],
    ['13_1', '把客人拖到下铺，盖上被子装睡。'],
    ['开门', '都收好了，开门！'],
  ],
  room: room('salon', { furnished: false }),
  music: ['3', 'festive'],
  data: { downTimeNum: 150 },
  script: component(Level_15_64),
  sounds: {
    1: { kind: 'speech', text: '躲被窝里那个，你哪个宿舍的？', voice: 'grandpa', mood: 'angry' },
    2: { kind: 'speech', text: '有哪个宿舍像你们这样啊', voice: 'grandpa', mood: 'angry' },
  },
  things: {
    门: prop(door({ width: 170, height: 350 }), { x: 25, y: 20 }),
    开着的门: prop(door({ width: 170, height: 350, open: true }), { x: 25, y: 20, hidden: true }),
    宿管: person({ look: 'grandpa', wear: 'police', hat: 'cap', hatColour: '#3d4f8a' }, { x: 25, y: -50, size: 0.85, hidden: true }),
    年卡: prop(icon('identification-card'), { x: 95, y: -70, width: 90, hidden: true }),
    床: prop(bunk('#f0a03c', BLANKET), { x: -205, y: 40 }),
    招牌: prop(nameplate, { x: 25, y: 260 }, node('字', { color: 0x8a2f3a }, label('404澡堂', { size: 42 }))),
    门牌: prop(nameplate, { x: 25, y: 260, hidden: true }, node('字', { color: 0x3b4a8f }, label('404宿舍', { size: 42 }))),
    下铺: area({ x: -205, y: -50, width: 300, height: 130 }),
    光膀子装睡: prop(tuckedIn(customer, BLANKET), { x: -210, y: -30, hidden: true, voice: 'man' }),
    穿校服装睡: prop(tuckedIn({ ...customer, wear: 'tracksuit', hat: null }, BLANKET), { x: -210, y: -30, hidden: true, voice: 'man' }),
    t10: prop(showerHead, { x: 270, y: 215, width: 100, hidden: true }),
    客人: person(customer, { x: 240, y: -30, size: 0.85 }),
    穿校服的客人: person({ ...customer, wear: 'tracksuit', hat: null }, { x: 240, y: -30, size: 0.85, hidden: true }),
    s8: area({ x: 240, y: -30, width: 150, height: 340, hidden: true, stays: true }),
    帘子: prop(curtain(), { x: 245, y: 40 }),
    帘子拉开: prop(curtain(true), { x: 245, y: 40, hidden: true }),
    水柱: prop(puddle, { x: 235, y: -195, width: 250 }),
    s4: prop(hamper(), { x: -40, y: -290, width: 170 }),
    c5: prop(hamper(litter.map((thing) => washing[thing][0])), { x: -40, y: -290, width: 170, hidden: true }),
    盆栽: prop(plant({ width: 130 }), { x: 310, y: -330 }),
    收音机: prop(icon('radio'), { x: 170, y: -330, width: 120 }),
    音符: prop(icon('musical-notes'), { x: 200, y: -245, width: 64 }),
    室友: person('student', { x: -270, y: -360, size: 0.85 }),
    ...byName(litter, (thing) => prop(washing[thing][0], { ...washing[thing][1], width: 92 })),
    t8: prop(uniform, { x: 310, y: -535, width: 120 }),
  },
  start: [sound('knock'), say('室友', '宿管来查寝了！快收摊！', 'scared')],
  touches: {
    帘子: onTouch(sound('slide'), reach('1'), say('客人', '哎！我还没唱完呢！', 'surprised')),
    收音机: onTouch(sound('click'), shake('收音机', 0.3), hide('音符'), reach('2')),
    招牌: onTouch(sound('boing'), hide('招牌'), popUp('门牌'), reach('3')),
    c5: onTouch(sound('slide'), moveTo('c5', { x: -205, y: -215 }, 0.4), hide('c5'), reach('5')),
    室友: onTap(say('室友', '搓一位十块，生意太好了！', 'sly')),
    t10: onTap(say('室友', '宿舍哪来的花洒？', 'scared')),
    客人: onTap(say('客人', '洗完犯困，哪儿能躺？')),
    穿校服的客人: onTap(say('穿校服的客人', '洗完犯困，哪儿能躺？')),
    光膀子装睡: onTap(say('光膀子装睡', '呼…再搓会儿背…呼…')),
    穿校服装睡: onTap(say('穿校服装睡', '呼…老师我没睡…呼…')),
  },
  items: {
    ...byName(litter, (thing) => dropped('s4', { adds: [stateOf(thing)] }, sound('drop'), hide(thing))),
    t10: [
      dropped('盆栽', { adds: ['10'] }, touchable('t10', false), finish('setClick_false', 't10'), sound('splash'), moveTo('t10', { x: 322, y: -180 }, 0.2), say('室友', '这是浇花的！', 'sly')),
      dropped('s4', {}, say('室友', '筐里冒个花洒？更可疑！', 'scared')),
    ],
    盆栽: [
      tapped({ if: ['10'] }, say('室友', '别碰，浇着花呢！', 'sly')),
      tapped({}, say('室友', '花渴了，拿啥浇呢？')),
    ],
    t8: [
      dropped('下铺', { if: ['13_1'], adds: ['8'] }, hide('t8', '光膀子装睡'), show('穿校服装睡'), say('穿校服装睡', '校服紧…勒肚子…')),
      dropped('s8', { unless: ['13_1'], adds: ['8'] }, hide('t8', '客人'), show('穿校服的客人'), say('穿校服的客人', '我像大几的？', 'happy')),
    ],
    客人: dropped('下铺', { adds: ['13_1'] }, hide('客人'), show('光膀子装睡'), say('光膀子装睡', '呼…呼…')),
    穿校服的客人: dropped('下铺', { adds: ['13_1'] }, hide('穿校服的客人'), show('穿校服装睡'), say('穿校服装睡', '呼…呼…')),
    门: [
      tapped({ if: chores, adds: ['开门'] }, sound('door'), win()),
      tapped({ if: [...plain, '10'] }, shake('门', 0.3, 2), say('室友', '等等！客人还没上床呢！', 'scared')),
      tapped({ if: plain }, shake('门', 0.3, 2), say('室友', '等等！花洒怎么解释？', 'scared')),
      tapped({ if: [WARNED] }, sound('door'), lose()),
      tapped({ adds: [WARNED] }, shake('门', 0.3, 2), say('室友', '别开！还像澡堂呢！', 'scared')),
    ],
  },
  states: { other: [...chores, '开门', WARNED] },
  won: [
    hide('门'),
    show('开着的门', '宿管'),
    say('宿管', '查寝！'),
    say('宿管', '嗯，像宿舍。'),
    play('宿管', '思考', 0.8),
    say('宿管', '…那澡堂呢？', 'sad'),
    popUp('年卡'),
    play('室友', '惊讶'),
    say('宿管', '我刚办年卡！', 'sad'),
    wait(0.4),
  ],
  lost: [
    hide('门'),
    show('开着的门', '宿管'),
    play('宿管', '生气'),
    finish('失败判断'),
    wait(2.8),
    say('室友', '大爷…搓澡吗？给您打折。', 'scared'),
  ],
  // The button that revives lies over the door.
  revived: [lift(WARNED), hide('开着的门', '宿管'), show('门'), say('室友', '他拿毛巾去了！快收！', 'scared')],
  roads: {
    win: [
      tap('帘子'), tap('收音机'), tap('招牌'), ...litter.map((thing) => drag(thing, 's4')), tap('c5'), drag('t10', '盆栽'),
      drag('t8', 's8'), drag('穿校服的客人', '下铺'), tap('门'),
    ],
    lose: [tap('帘子'), drag('客人', '下铺'), tap('门', 2)],
    revived: [
      tap('收音机'), tap('招牌'), ...litter.map((thing) => drag(thing, 's4')), tap('c5'), drag('t10', '盆栽'), drag('t8', '下铺'), tap('门'),
    ],
  },
});
