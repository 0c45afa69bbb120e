/*
 * Describes a claw-machine duel in which a toy bear talks a girl into winning him. From the one
 * table of rounds the code derives more than the dialogue: the voices for each reply, the sounds
 * for mistakes and the counter on the machine. The script thinks in the coordinates of its own,
 * larger machine, so a scaled rail stands between them and the screen, and clawTo translates back.
 * The endings then move claw and bear separately, in matching steps and times.
 */
import { Skeleton } from '#engine';
import { Level_23_21 } from '../../src/script/game/Game_23/Level_23_21';
import type { VoiceName } from '../../src/engine/audio/recipes';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, faint, line } from '../art/shapes';
import { nothing } from '../art/wardrobe';
import { ref } from '../kit';
import {
  area, finish, hide, jumpTo, meanwhile, moveBy, moveTo, play, prop, put, raise, say, show, sound, wait, words, write,
} from '../kit/level';
import { duel23, retort, said, slip, type Round } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

/**
 * It hangs on the shrunken rail with scale 1 / 0.34, which cancels the shrinking. The motor and
 * the claw inside it are thus drawn at their own size, and only the distances they travel become
 * smaller.
 */
const motor = draw(150, 70, box(0, 0, 150, 66, 18, '#7d86a3'), box(14, 12, 122, 30, 10, '#9aa3bd'));
/**
 * The size 190 by 270 is repeated in the anchors of 机器臂. Those undo ARM: x gives 0.5 - 44.557 /
 * 190, about 0.27, and y gives 0.5 + 183.206 / 270, about 1.18, so the picture's middle lands at
 * (0, -110) under the motor although the node itself sits at ARM. Redraw it at another size, and
 * both divisors must follow.
 */
const claw = draw(
  190,
  270,
  box(84, 0, 22, 130, 6, '#9aa3bd'),
  box(50, 104, 90, 54, 16, '#f8394b'),
  line('M62 154Q10 190 40 250', '#c9d0e3', 16),
  line('M128 154Q180 190 150 250', '#c9d0e3', 16),
  line('M95 156V236', '#c9d0e3', 16),
  disc(95, 130, 10, '#ffd54a'),
);
/** The box that the dolls sit in; she stands outside. */
const glass = draw(
  490,
  850,
  box(0, 0, 490, 46, 14, '#ff7f9c'),
  box(0, 20, 22, 830, 6, '#ff7f9c'),
  box(468, 20, 22, 830, 6, '#ff7f9c'),
  faint(0.22, box(22, 46, 446, 780, 0, '#bfe8ff')),
  faint(0.5, line('M70 120L170 60M70 190L260 74', '#ffffff', 12)),
  box(0, 812, 490, 38, 10, '#e0587c'),
);
/**
 * Put at the same place as the exit and listed after it. It is 20 wider and 24 higher, so it hides
 * the exit entirely while it is there.
 */
const cover = draw(150, 84, box(0, 0, 150, 84, 6, '#fff3c4'), line('M30 20L120 64M120 20L30 64', '#e0304a', 12));
/**
 * The darker box shows 10 below the lighter one as a rim. Its top is at -194 + 100 = -94, while
 * the coin above reaches a little lower, so the coin seems to stick in it; for that the box must
 * come after the coin in `things`.
 */
const coinBox = draw(64, 200, box(0, 0, 64, 200, 14, '#c98a1e'), box(0, 0, 64, 190, 14, '#ffc83d'), box(14, 12, 36, 10, 5, '#5b4372'), box(16, 40, 32, 26, 6, '#fff3c4'));
/**
 * The way out, unseen as long as the cover lies over it. In `won` the bear jumps instead of using
 * it.
 */
const exit = draw(130, 60, box(0, 0, 130, 60, 14, '#5b4372'), box(12, 12, 106, 36, 10, '#2b2238'));

/** The script's machine goes further to each side than there is room behind the glass. */
const RAIL = { x: 128, y: 350, scale: 0.34 };
/** Where the script puts it back; it hangs right below the motor. */
const ARM = { x: -44.557, y: 73.206 };
/**
 * Takes a place on the screen and turns it into the rail's units. For (235, 160) that is (235 -
 * 128) / 0.34, about 315, and (160 - 350) / 0.34, about -559. At y 350 the result is 0, which is
 * the claw's height at rest.
 */
const clawTo = (x: number, y: number, seconds: number) =>
  moveTo('机器', { x: (x - RAIL.x) / RAIL.scale, y: (y - RAIL.y) / RAIL.scale }, seconds);

/**
 * The right reply comes first after the girl's line; each wrong one is a `slip` with a second
 * thought to follow. Replies are numbered by place, so reordering them moves their voices and
 * groans along. For the voices `choir` keeps what stands before the first '……', and a right reply
 * containing that mark would be cut short, too.
 */
const rounds: readonly Round[] = [
  ['哇，小熊！你会干什么？', ['陪你睡觉，不抢被子', '我会陪你睡觉，还不抢被子！'], slip('会掉毛', '说漏嘴了'), slip('会吃你零食', '别瞪我，就一口')],
  ['可是，你有点胖哦。', ['胖才好抱，像个枕头', '胖才好抱呀，像个枕头！'], slip('你也不瘦呀', '哎，你别走呀'), slip('是棉花胖，不是我', '可我就是棉花')],
  ['旁边的兔子，也好可爱！', ['它磨牙，我不磨', '它晚上磨牙，我不磨！'], slip('那你抓它吧', '等等，那我呢'), slip('它是租来的', '糟，我也是租的')],
  ['妈妈说，只能玩一次。', ['一次就够，我配合你', '一次就够，我配合你！'], slip('让妈妈再掏钱', '妈妈在瞪我'), slip('那下辈子见', '我就客气一下')],
  ['可是爪子好松，会掉的！', ['我抱紧它', '没事，它不抓我，我抱它！'], slip('那就认命吧', '可我不想认'), slip('找老板退币', '那谁来抓我')],
  ['你会说别的话吗？', ['会，我会说“带我走”', '会！我会说：带我走！'], slip('不会，我是布的', '那谁在说话'), slip('会骂人', '不骂你，别哭')],
  ['出口怎么贴着纸呀？', ['撕了它，我要出去', '快撕了它，我要出去！'], slip('那我就住这儿', '唉，又住一年'), slip('店长贴的，别动', '那我咋出去')],
  ['那我开始瞄准啦！', ['瞄准我的大肚子', '瞄准我的大肚子！'], slip('瞄准兔子吧', '不对，瞄我呀'), slip('你会不会呀？', '我错了，您请')],
  ['那我按啦！准备好了吗？', ['左一点，再左一点！', '左一点！再左一点！按！'], slip('等等，我恐高！', '爪子走远了'), slip('我先上个厕所', '币都投了呀')],
];
/** The whole choir: who else says what the hero says, but for his second thoughts. */
const choir = (letter: string, voice: VoiceName) =>
  Object.fromEntries(
    rounds.flatMap(([, ...replies], i) => replies.map((reply, n) => [`${i + 1}${n + 1}${letter}`, retort(said(reply).split('……')[0]!, voice, 'happy')])),
  );

/** The right reply chimes, and a wrong one can be heard, too. */
const groans = Object.fromEntries(
  rounds.flatMap((_, i) => [2, 3].map((n) => [`${i + 1}${n}n`, { kind: 'tone', name: 'wrong' } as const])),
);

/** It stands on the machine. */
const told = (answers: number) => (answers < rounds.length ? `已聊 ${answers}/${rounds.length} 句` : '开抓！');

/** She takes aim. */
const aim = [wait(2.4), say('对手', '看我的！左一点……', 'happy'), sound('click'), sound('slide')];
/** Which reply is right only the script knows: a chime tells, and no face of hers. */
const heard = rounds.flatMap((_, i) => [1, 2, 3].map((n) => [`ans${i}_${n}`, [write('句数', told(i + 1)), i === rounds.length - 1 ? aim : []]] as const));

/**
 * The order of the spreads in `sounds` matters. `choir` with 'n' gives all 27 replies a pig's
 * voice, and `groans` then replaces those for replies 2 and 3, so 11n still speaks while 12n and
 * 13n groan. Sound keys count rounds from 1, but the ans keys from 0: ans0_1 writes 已聊 1/9 句, and
 * any ans8 writes 开抓！ and lets her aim. In `won` the claw and the bear rise in the same 0.6
 * seconds, then both go 125 to the left, to x 110. He drops by the 170 he was lifted, so he lands
 * at his old height before he jumps.
 */
export default duel23(21, {
  name: '娃娃机里的小熊',
  title: '让小女孩把你抓回家',
  hint: '多说自己的好，还要说得她放心。',
  room: room('shop', { accent: '#ff9fbd' }),
  music: 'playful',
  script: Level_23_21,
  fields: { npc2Spine: ref('兔子', Skeleton) },
  things: {
    轨道: area({ x: RAIL.x, y: RAIL.y, width: 10, height: 10, scale: RAIL.scale }),
    机器: prop(motor, { inside: '轨道', scale: 1 / RAIL.scale }),
    机器臂: prop(claw, { ...ARM, anchorX: 0.5 + ARM.x / 190, anchorY: 0.5 + (ARM.y + 110) / 270, inside: '机器' }),
    兔子: duelist(
      {
        look: 'girl', head: 'rabbit', wear: 'pelt', animations: { gaohu: 'cheer', wanyao: 'bow' },
        slots: { 弯腰1: { on: 'head', pictures: { 弯腰1: nothing, 高呼1身体: icon('musical-notes') }, x: 80, y: 150, width: 80 } },
      },
      50,
      { size: 0.95, also: ['wanyao'] },
    ),
    主角: duelist({ look: 'boy', head: 'bear', wear: 'pelt', build: 'plump', animations: { gaohu: 'cheer', wanyao: 'bow' } }, 235, { size: 1.1, also: ['wanyao'] }),
    玻璃: prop(glass, { x: 128, y: 120 }),
    句数: words(told(0), { x: 128, y: 522, size: 30, color: 0xffffff }),
    // Over the replies.
    出口: prop(exit, { x: 5, y: -240 }),
    zhedang: prop(cover, { x: 5, y: -240 }),
    nvzongcai1: prop(icon('coin'), { x: -106, y: -78, width: 56 }),
    nvzongcai: prop(icon('money-with-wings'), { x: -106, y: -60, width: 110, hidden: true, zIndex: 2 }),
    投币箱: prop(coinBox, { x: -106, y: -194 }),
    对手: duelist({ look: 'girl' }, -230, { size: 1.1 }),
  },
  sounds: { ...choir('f', 'girl'), ...choir('n', 'pig'), ...groans },
  rounds,
  lists: Object.fromEntries(heard),
  won: [
    finish('jieshu'),
    clawTo(235, 350, 0.4),
    clawTo(235, 160, 0.4),
    meanwhile(sound('slide'), clawTo(235, 350, 0.6)),
    moveBy('主角', { y: 170 }, 0.6),
    meanwhile(clawTo(110, 350, 0.5)),
    moveBy('主角', { x: -125 }, 0.5),
    meanwhile(sound('fall')),
    moveBy('主角', { y: -170 }, 0.3),
    play('对手', '哭'),
    say('对手', '呜……又掉了！', 'sad'),
    say('主角', '爪子不行，我自己来！', 'happy'),
    meanwhile(sound('boing')),
    raise('主角'),
    jumpTo('主角', { x: -65, y: -240, height: 320 }, 0.6),
    play('对手', '喜欢'),
    play('兔子', '惊讶'),
    say('兔子', '还能这样？！', 'surprised'),
  ],
  lost: [
    finish('jieshu'),
    hide('nvzongcai1'),
    show('nvzongcai'),
    meanwhile(sound('slide'), moveBy('机器臂', { y: -60 }, 0.5)),
    say('对手', '那我抓兔子吧！', 'happy'),
    play('兔子', '欢呼'),
    play('主角', '哭'),
    say('主角', '它真的磨牙……', 'sad'),
  ],
  revived: [raise('主角', 0), put('主角', { x: 235, y: -100 }), play('主角', 'daiji'), play('兔子', 'daiji')],
});
