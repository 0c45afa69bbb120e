/*
 * Turns a one-man flat into a make-believe head office before an investor is let in. Five
 * corrections, made by tapping, taking or dragging, add the states 2, 3, 6, 7 and 8; their order
 * is free except that the laptop has to wait for the desk. With all five held, dragging 秘书拖动 to
 * the door wins. The door is also the way to lose: while a correction is still open, the first tap
 * brings a warning and the second ends the round. Several corrections are swaps between two things
 * at about the same spot, one hidden while the other shows.
 */
import { Level_15_107 } from '../../src/script/game/Game_15/Level_15_107';
import { bed, desk, door } from '../art/furniture';
import { icon } from '../art/icons';
import { speechBubble } from '../art/panels';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line } from '../art/shapes';
import { clothes } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, drag, dropped, hide, level15, lose, moveTo, onTake, onTap, onTouch, person, play, popUp, prop, put,
  reach, regrets, say, shake, show, sound, tap, tapped, wait, WARNED, win,
} from '../kit/level';

/**
 * One board serves both signs. They hang at the same spot, so hiding 出租屋 and popping up 集团 reads
 * as the sign being turned over; move one and the other has to follow.
 */
const plate = draw(300, 84, box(0, 0, 300, 84, 16, '#b8862a'), box(8, 8, 284, 68, 10, '#fff2cf'));
/** From nail to nail. */
const washing = draw(
  410,
  150,
  line('M10 12Q205 44 400 12', '#8f9bb5', 6),
  [10, 400].map((x) => disc(x, 12, 9, '#6b7590')),
  place(icon('briefs'), 60, -11, { width: 92 }),
  place(icon('socks'), 168, 19, { width: 80 }),
  place(icon('briefs'), 262, -11, { width: 92 }),
);
/** Over her head as long as she waits. */
const wish = speechBubble({ width: 230, height: 104, tail: 50 });
/**
 * The outfit is drawn 400 wide and shifted 105 left and 76 up, so the 190 wide frame covers it
 * from 105 to 295, centred on its middle at 200.
 */
const suit = draw(190, 200, place(clothes({ look: 'boss' }), -105, -76, { width: 400 }));
/**
 * Shared by 小张 and 张总 so that both are plainly the same man. 张总 sets his own hair after spreading
 * this, and the later key wins over spiky.
 */
const boss = { look: 'man', hair: 'spiky' } as const;
/**
 * One position for 小张, 张总 and the drop area 总裁位. The suit is dropped where he stands, and the
 * dressed figure appears exactly in place of the other.
 */
const at = { x: 55, y: -215, size: 0.9 };
/**
 * The full set of corrections, used as the condition for the winning drag and for the changed
 * replies of 张总 and the door. 秘书 stays out of it because that state is only added by the winning
 * drag itself; including it would make the condition impossible to meet.
 */
const office = ['2', '3', '6', '7', '8'] as const;

/** What has given him away. */
const regret = regrets({
  speaker: '投资人',
  voice: 'grandpa',
  mood: 'surprised',
  lines: [
    ['2', '门口写着出租屋？'],
    ['3', '大集团晾裤衩？'],
    ['6', '公司里摆张床？'],
    ['7', '总裁穿睡衣？'],
    ['8', '拿泡面招待我？'],
  ],
});

/**
 * Rules for one item run from the narrowest condition to the unconditional one, which would fit
 * every time if it came first. A laptop dropped on the bed is answered by 张总 if state 7 is held
 * and by 小张 otherwise, because only one of them is visible. For the same reason the losing and
 * reviving scenes animate both. Corrections outlast a loss: the lose road gathers 2 and 7, and the
 * revived road adds just 3, 6 and 8 before the final drag. Reviving must also close the door
 * again, since losing swapped it for the open one.
 */
export default level15(107, {
  name: '一个人的大集团',
  title: '投资人要来，把家变成大公司',
  hint: [
    ['2', '门口写着“出租屋”呢！点一下牌子，翻个面。'],
    ['3', '哪家公司晾裤衩？收下来！'],
    ['6', '床太扎眼，点一下，变办公桌。'],
    ['7', '总裁怎么穿睡衣？西装给他换上。'],
    ['8', '桌上是泡面？换成电脑！'],
    ['秘书', '秘书来了！把她拖到门口接客人。'],
  ],
  room: room('study', { furnished: false }),
  music: 'sneaky',
  script: component(Level_15_107),
  data: { talkInfos: regret.talks },
  sounds: regret.sounds,
  things: {
    门: prop(door({ width: 180, height: 380 }), { x: -265, y: 35 }),
    开着的门: prop(door({ width: 180, height: 380, open: true }), { x: -265, y: 35, hidden: true }),
    出租屋: prop(plate, { x: -225, y: 355 }, node('字', { color: 0x8a2f3a }, label('出租屋302', { size: 46 }))),
    集团: prop(plate, { x: -225, y: 355, hidden: true }, node('字', { color: 0x8a2f3a }, label('宇宙集团', { size: 52 }))),
    裤衩: prop(washing, { x: 148, y: 312 }),
    床: prop(bed({ width: 400 }), { x: 165, y: -120 }),
    办公桌: prop(desk({ width: 400 }), { x: 165, y: -130, hidden: true }),
    泡面: prop(icon('steaming-bowl'), { x: 245, y: -32, width: 110 }),
    桌上电脑: prop(icon('laptop'), { x: 230, y: 25, width: 140, hidden: true }),
    桌上: area({ x: 240, y: 0, width: 170, height: 170, stays: true }),
    敲门的: area({ x: -265, y: 60, width: 60, height: 60, voice: 'grandpa' }),
    投资人: person({ look: 'grandpa', wear: 'suit', colour: '#3a3350', glasses: 'sun', hat: 'top', holds: 'briefcase' }, { x: -255, y: -45, size: 0.86, hidden: true }),
    老爸: person({ look: 'grandpa', wear: 'suit', colour: '#3a3350', holds: 'briefcase' }, { x: -255, y: -45, size: 0.86, hidden: true }),
    小张: person({ ...boss, wear: 'pyjamas' }, at),
    张总: person({ ...boss, hair: 'slick', wear: 'suit', colour: '#5a4470' }, { ...at, hidden: true }),
    总裁位: area({ ...at, width: 190, height: 380, stays: true }),
    秘书拖动: person({ look: 'granny', wear: 'shirt', colour: '#fbf4fa', second: '#46406f', glasses: 'square', holds: 'clipboard' }, { x: 280, y: -300, size: 0.85, hidden: true }),
    去开门: prop(wish, { inside: '秘书拖动', x: -40, y: 250 }, node('字', { y: 9, color: 0x3b2f4a }, label('我去开门！', { size: 36 }))),
    ...regret.things,
    西装: prop(suit, { x: -290, y: -520, width: 130 }),
    电脑: prop(icon('laptop'), { x: -130, y: -530, width: 120 }),
  },
  start: [say('小张', '投资人马上到！我的公司…', 'scared'), say('小张', '就我一个人，还住这儿！', 'sad')],
  touches: {
    出租屋: onTouch(sound('boing'), hide('出租屋'), popUp('集团'), reach('2')),
    裤衩: onTake(sound('whoosh'), hide('裤衩'), reach('3'), say('小张', '还没干呢…')),
    床: onTouch(sound('magic'), hide('床'), put('泡面', { x: 245, y: 8 }), popUp('办公桌'), reach('6')),
    小张: onTap(say('小张', '哪家总裁穿睡衣、睡公司？', 'sad')),
    秘书拖动: onTap(hide('去开门'), say('秘书拖动', '妈来当秘书！带我去门口！', 'happy')),
  },
  items: {
    西装: dropped('总裁位', { adds: ['7'] }, sound('magic'), hide('西装', '小张'), show('张总'), say('张总', '叫我张总！', 'happy')),
    电脑: [
      dropped('桌上', { if: ['6'], adds: ['8'] }, sound('pop'), hide('电脑', '泡面'), popUp('桌上电脑')),
      dropped('桌上', { if: ['7'] }, say('张总', '总裁不在床上办公！', 'surprised')),
      dropped('桌上', {}, say('小张', '床上办公？一看就是我！', 'sad')),
    ],
    张总: [
      tapped({ if: office }, say('张总', '公司有了！妈，去开门！', 'happy')),
      tapped({}, say('张总', '气场有了，就差公司！', 'sly')),
    ],
    秘书拖动: dropped('门', { if: office, adds: ['秘书'] }, hide('去开门'), moveTo('秘书拖动', { x: -105, y: -90 }, 0.2), win()),
    门: [
      tapped({ if: office }, hide('去开门'), say('秘书拖动', '总裁别动！带我去开！', 'happy')),
      tapped({ if: [WARNED] }, sound('door'), lose()),
      tapped({ adds: [WARNED] }, sound('knock'), shake('门', 0.3, 2), say('敲门的', '我带了一个亿！总裁自己开门？', 'surprised')),
    ],
  },
  states: { other: [...office, '秘书', WARNED] },
  won: [
    say('秘书拖动', '张总，投资人到！', 'happy'),
    sound('door'),
    hide('门'),
    show('开着的门', '投资人'),
    say('投资人', '好大的集团！', 'happy'),
    say('投资人', '我投一个亿！', 'happy'),
    play('秘书拖动', '惊讶', 0.6),
    say('秘书拖动', '老头子？你不是去钓鱼了？', 'angry'),
    hide('投资人'),
    show('老爸'),
    play('张总', '惊讶'),
    say('张总', '爸？！', 'surprised'),
    say('老爸', '咳…我也是来借钱的。', 'sad'),
    play('秘书拖动', '生气', 0.6),
  ],
  lost: [
    hide('门'),
    show('开着的门', '投资人'),
    regret.told,
    play('投资人', '摇头'),
    say('投资人', '一个亿，没了！', 'angry'),
    play('小张', '哭'),
    play('张总', '哭'),
    wait(1),
  ],
  revived: [
    hide('开着的门', '投资人'),
    show('门'),
    play('小张', '待机'),
    play('张总', '待机'),
    say('敲门的', '我先去上个厕所。', 'happy'),
  ],
  roads: {
    win: [tap('出租屋'), tap('裤衩'), tap('床'), drag('西装', '总裁位'), drag('电脑', '桌上'), drag('秘书拖动', '门')],
    lose: [tap('出租屋'), drag('西装', '总裁位'), tap('门', 2)],
    revived: [tap('裤衩'), tap('床'), drag('电脑', '桌上'), drag('秘书拖动', '门')],
  },
});
