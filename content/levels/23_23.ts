/*
 * Describes a classroom duel in which a pupil must keep the teacher from his snack. Talking
 * carries him through four rounds, and then a tap on the baseball bat on the wall wins. The script
 * class is given its extra nodes by `fields`: two lightning effects, two classmates and the
 * writing on the blackboard. Touches, lists and endings refer to the things by name, and several
 * calls to `finish` hand over named moments. One drawing of the snack serves the bag, the gift and
 * the big packet in the ending.
 */
import { Armature, Skeleton } from '#engine';
import { GIVEN, Level_23_23 } from '../../src/script/game/Game_23/Level_23_23';
import { skins } from '../art/figure/looks';
import { blackboard } from '../art/furniture';
import { icon } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, line, oval, path } from '../art/shapes';
import { madeFace, nothing, onFace } from '../art/wardrobe';
import { label, node, ref } from '../kit';
import {
  again, finish, freely, hide, meanwhile, moveBy, moveTo, onTake, onTap, play, popUp, prop, say, shake, show, sound, tap, wait,
  win,
} from '../kit/level';
import { duel23, pick, retort, type Round } from '../kit/level/duel';
import { duelist, lightning } from '../kit/level/duelCast';

/**
 * The five strands differ by arithmetic alone: odd ones start and end 6 further right and are
 * darker, and the bend goes through three depths. Strand 0 runs from (32, 84) to (114, 86) with
 * its bend at y 76; strand 1 runs from (38, 98) to (120, 100) with its bend at 97.
 */
const pack = draw(
  150,
  180,
  path('M8 16L22 4L36 16L50 4L64 16L78 4L92 16L106 4L120 16L134 4L144 16V164L134 176L120 164L106 176L92 164L78 176L64 164L50 176L36 164L22 176L8 164z', '#e0301e'),
  box(22, 74, 108, 84, 14, '#ffe2b0'),
  [84, 98, 112, 126, 140].map((y, i) => line(`M${32 + (i % 2) * 6} ${y}Q76 ${y - 8 + (i % 3) * 7} ${114 + (i % 2) * 6} ${y + 2}`, i % 2 ? '#a82a14' : '#c9421f', 10)),
);
/** He has had some himself. */
const oily = onFace(path('M14 40Q36 30 40 48Q38 66 31 64Q27 53 14 53z', '#e0431e'), oval(33, 46, 3, 5, '#ffb08a'));
/**
 * The same two arrowheads are drawn twice, first brown and 17 thick, then yellow and 9 thick,
 * which leaves an outline of 4 on each side. The order of the colours matters, because index 0
 * picks the thick line.
 */
const pullMe = draw(
  72,
  60,
  ['#7a2a1a', '#ffd54a'].map((colour, i) => line('M12 28L36 8L60 28M12 52L36 32L60 52', colour, i ? 9 : 17)),
);
/** Something that wants out of the bag. */
const bag = compose([
  { picture: pullMe, x: 34, y: 0 },
  { picture: pack, x: 26, y: 40, width: 88 },
  { picture: icon('backpack', { size: 140 }), x: 0, y: 112 },
], { width: 140, height: 252 });

/** What the script lets a classmate look like. */
const faces = (slot: string) =>
  ({
    [slot]: {
      on: 'head',
      pictures: { 待机表情: nothing, 沮丧表情: madeFace('crying', skins.fair), 嘲笑表情: madeFace('sly', skins.fair) },
      under: 'hair',
    },
  }) as const;
/**
 * The thick end is at the top. The ball, 46 wide at x 44, ends at 90, exactly the edge of the
 * drawing, so it cannot go further right without widening the picture.
 */
const bat = compose([
  draw(
    90,
    300,
    path('M32 292L24 130Q12 60 14 36Q18 4 40 4Q62 4 66 36Q68 60 56 130L48 292z', '#d99a55'),
    path('M32 292L29 220H51L48 292z', '#7a4a2a'),
    box(27, 284, 26, 14, 7, '#7a4a2a'),
    line('M28 34Q26 70 34 120', '#f3c68c', 8),
  ),
  { picture: icon('baseball', { size: 46 }), x: 44, y: 180 },
]);
/**
 * Hangs at the same place as the bat and after it in `things`. At width 82 it is about 239 high,
 * while the bat at width 58 is about 193 high and, tilted by 6 degrees, some 78 wide. A bigger bat
 * or a stronger tilt would peep out from behind it.
 */
const poster = compose([
  draw(110, 320, box(0, 0, 110, 320, 8, '#7fb2e8'), box(10, 10, 90, 300, 4, '#dff0ff')),
  { picture: icon('globe-showing-asia-australia', { size: 84 }), x: 13, y: 50 },
]);
/** Nobody talks his way out: whoever asks for the sports lesson takes all of them along. */
const spoken = [hide('零食上滑')];

/**
 * The right reply stands second. Any reply to the third round runs `spoken`, which hides the snack
 * bag, so the chance to share it out is gone. In the fifth round the way to win is the bat, not an
 * answer; `roads` loses there with 自习课.
 */
const rounds: readonly Round[] = [
  ['你嘴里，在动什么？', ['在默念课文', '老师，我在默念课文。'], '口香糖', '您要来一口吗？'],
  ['那怎么嘎嘣嘎嘣响？', ['这篇课文太硬了', '这篇课文，太硬了。'], '薯片，原味的', '是我的牙'],
  ['书包鼓鼓的，装了什么？！', ['知识，满满的', '知识！满满一书包。'], '三包辣条……', '我弟弟'],
  ['校长来了！你自己说！', ['校长好，您嘴角有辣油', '校长好！您嘴角，有点辣油。'], '是老师吃的！', '校长救我！'],
  ['先上课！这节……什么课来着？', ['语文课', '语文课，我默念半天了！'], '自习课', '吃播课'],
];

/**
 * Both lightning effects repeat the x of their figures, -270 and 265, and must be moved with them.
 * Taking the bag swaps it and the backpack for the packet before it reports 零食捐出. A knock on the
 * poster merely shakes it; the win hangs on the bat behind. In 出现 the headmaster walks in from
 * -620 and speaks before initGame is finished. In `won` four figures run off at once, since each
 * moveBy is in `meanwhile`; wait(1) lasts as long as their run, or the packet would pop up among
 * them. The headmaster is left out of that list because he stays to eat.
 */
export default duel23(23, {
  name: '上课偷吃辣条',
  title: '别让老师没收你的辣条',
  hint: '学校里什么都能说成好事。书包里的东西，分给大家也行。',
  hints: { 4: '别开口！墙上露出什么来了？点它：该上体育课啦！' },
  answer: ['最后点墙上的棒球棍。'],
  deeds: [4],
  room: room('classroom', { furnished: false }),
  music: 'sneaky',
  script: Level_23_23,
  fields: {
    lightSkeMain1: ref('老师的闪电', Armature),
    lightSkeMain2: ref('我的闪电', Armature),
    npc2Spine: ref('同桌', Skeleton),
    npc3Spine: ref('班长', Skeleton),
    textLabel: ref('黑板字'),
    typingSpeed: 4,
    content: '上课不许吃东西！',
  },
  things: {
    黑板: prop(
      // Over the one that every classroom has.
      blackboard({ width: 580, height: 410 }),
      { y: 305 },
      node('黑板字', { y: 137, width: 480, height: 70, color: 0xffffff }, label('', { size: 46, overflow: 'shrink' })),
    ),
    棒球棍: prop(bat, { x: 331, y: 350, width: 58, angle: 6 }),
    棒球棍遮挡: prop(poster, { x: 331, y: 350, width: 82 }),
    同桌: duelist({ look: 'schoolgirl', age: 'child', slots: faces('待机表情') }, 25, { size: 0.82 }),
    班长: duelist({ look: 'fatBoy', slots: faces('嘲笑表情') }, 125, { size: 0.82 }),
    校长: duelist({ look: 'headmaster', slots: { 油: { on: 'head', picture: oily } } }, -620),
    对手: duelist({ look: 'teacher', mood: 'angry', animations: { dain: 'electrified' } }, -270),
    主角: duelist({ look: 'pupil', animations: { deyi2: 'shiver' } }, 265, { size: 1.1 }),
    老师的闪电: lightning(-270),
    我的闪电: lightning(265),
    零食角: prop(icon('backpack'), { x: 300, y: -240, width: 100, zIndex: 11 }),
    零食上滑: prop(bag, { x: 300, y: -190, width: 112, hidden: true, zIndex: 12 }),
    零食: prop(pack, { x: 75, y: -240, width: 100, hidden: true, zIndex: 12 }),
    辣条: prop(pack, { x: 75, y: -425, width: 190, hidden: true, zIndex: 12 }, node('字', { y: 62, color: 0xffffff }, label('辣条', { size: 46 }))),
  },
  sounds: { [GIVEN]: retort(GIVEN, 'boy', 'happy') },
  touches: {
    零食上滑: onTake(hide('零食上滑', '零食角'), show('零食'), finish('零食捐出')).map(again),
    棒球棍: onTake(win()),
    棒球棍遮挡: freely(onTap(sound('knock'), shake('棒球棍遮挡', 0.3, 4))),
  },
  start: [finish('提示字')],
  rounds,
  lists: {
    ans2_1: spoken,
    ans2_2: spoken,
    ans2_3: spoken,
    出现: [
      hide('零食'),
      meanwhile(sound('steps')),
      play('校长', '走'),
      moveTo('校长', { x: -95, y: -66 }, 0.7),
      play('校长', '待机'),
      say('校长', '谁在吃？我闻到了！', 'angry'),
      finish('initGame'),
    ],
  },
  won: [
    hide('零食上滑', '棒球棍'),
    play('主角', '欢呼'),
    say('主角', '老师，体育课，打棒球啦！', 'happy'),
    play('对手', '惊讶'),
    say('对手', '哎呀，忘了！都下楼！', 'surprised'),
    meanwhile(sound('steps')),
    (['对手', '同桌', '班长', '主角'] as const).map((name) => [play(name, '跑'), meanwhile(moveBy(name, { x: 800 }, 1))]),
    wait(1),
    popUp('辣条'),
    play('校长', '吃', 0.8),
    say('校长', '我留下，看着教室。', 'sly'),
    play('校长', '吃', 0.9),
  ],
  lost: [
    play('对手', '得意'),
    say('对手', '没收！放学来办公室！', 'angry'),
    say('主角', '可这节……是体育课呀！', 'sad'),
    play('对手', '惊讶', 0.8),
  ],
  revived: [play('对手', 'daiji')],
  roads: {
    win: [...rounds.slice(0, 4).map(([, right]) => pick(right)), tap('棒球棍')],
    lose: [...rounds.slice(0, 4).map(([, right]) => pick(right)), pick('自习课')],
  },
});
