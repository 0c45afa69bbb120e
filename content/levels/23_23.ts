import { Skeleton } from '#engine';
import { Level_23_23 } from '../../src/script/game/Game_23/Level_23_23';
import { blackboard } from '../art/furniture';
import { icon } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, line, oval, path } from '../art/shapes';
import { onFace } from '../art/wardrobe';
import { label, node, ref } from '../kit';
import { finish, meanwhile, moveTo, onTake, play, popUp, prop, say, sound } from '../kit/level';
import { duel23, retort } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

const pack = draw(
  150,
  180,
  path('M8 16L22 4L36 16L50 4L64 16L78 4L92 16L106 4L120 16L134 4L144 16V164L134 176L120 164L106 176L92 164L78 176L64 164L50 176L36 164L22 176L8 164z', '#e0301e'),
  box(22, 74, 108, 84, 14, '#ffe2b0'),
  [84, 98, 112, 126, 140].map((y, i) => line(`M${32 + (i % 2) * 6} ${y}Q76 ${y - 8 + (i % 3) * 7} ${114 + (i % 2) * 6} ${y + 2}`, i % 2 ? '#a82a14' : '#c9421f', 10)),
);
/** He has had some himself. */
const oily = onFace(path('M14 40Q36 30 40 48Q38 66 31 64Q27 53 14 53z', '#e0431e'), oval(33, 46, 3, 5, '#ffb08a'));
/** Something that wants out of the bag. */
const bag = compose([
  { picture: icon('up-arrow', { size: 60 }), x: 40, y: 0 },
  { picture: pack, x: 26, y: 40, width: 88 },
  { picture: icon('backpack', { size: 140 }), x: 0, y: 112 },
], { width: 140, height: 252 });

/** The classmates want some too. */
const onHisSide = { ku: 'laugh', xiao: 'shiver' } as const;

export default duel23(23, {
  name: '上课偷吃辣条',
  title: '别让老师没收你的辣条',
  hint: '学校里什么都能说成好事。书包里的东西，分给大家也行。',
  room: room('classroom', { furnished: false }),
  music: 'sneaky',
  script: Level_23_23,
  fields: {
    npc2Spine: ref('同桌', Skeleton),
    npc3Spine: ref('班长', Skeleton),
    textLabel: ref('黑板字'),
    typingSpeed: 4,
    content: '上课不许吃东西！',
  },
  things: {
    黑板: prop(
      blackboard({ width: 580, height: 320 }),
      { y: 350 },
      node('黑板字', { y: 92, width: 480, height: 70, color: 0xffffff }, label('', { size: 46, overflow: 'shrink' })),
    ),
    同桌: duelist({ look: 'schoolgirl', age: 'child', animations: onHisSide }, 25, { size: 0.82 }),
    班长: duelist({ look: 'fatBoy', animations: onHisSide }, 125, { size: 0.82 }),
    校长: duelist({ look: 'headmaster', slots: { 油: { on: 'head', picture: oily } } }, -620),
    对手: duelist({ look: 'teacher', mood: 'angry', animations: { deyi: 'proud' } }, -270),
    主角: duelist({ look: 'pupil', animations: { deyi: 'proud' } }, 265, { size: 1.1 }),
    零食上滑: prop(bag, { x: 300, y: -190, width: 112, hidden: true, zIndex: 12 }),
    辣条: prop(pack, { x: 75, y: -425, width: 190, hidden: true, zIndex: 12 }, node('字', { y: 62, color: 0xffffff }, label('辣条', { size: 46 }))),
  },
  sounds: { '3.零食': retort('老师，这些是给大家的！', 'boy', 'happy') },
  touches: { 零食上滑: onTake(finish('零食捐出')) },
  start: [finish('提示字')],
  rounds: [
    ['你嘴里，在动什么？', ['在默念课文', '老师，我在默念课文。'], '口香糖', '您要来一口吗？'],
    ['那怎么嘎嘣嘎嘣响？', ['这篇课文太硬了', '这篇课文，太硬了。'], '薯片，原味的', '是我的牙'],
    ['书包鼓鼓的，装了什么？！', ['知识，满满的', '知识！满满一书包。'], '三包辣条……', '我弟弟'],
    ['校长来了！你自己说！', ['校长好，您嘴角有辣油', '校长好！您嘴角，有点辣油。'], '是老师吃的！', '校长救我！'],
    ['校长，您也……吃了？', ['校长在检查食品安全', '校长这是在检查食品安全！'], '他偷吃我的！', '他昨天就吃了'],
    ['那剩下的辣条，怎么办？', ['全班一起，消灭罪证', '全班一起，把罪证消灭掉！'], '还给我', '埋到操场'],
  ],
  lists: {
    出现: [
      meanwhile(sound('steps')),
      play('校长', '走'),
      moveTo('校长', { x: -95, y: -66 }, 0.7),
      play('校长', '待机'),
      say('校长', '谁在吃？我闻到了！', 'angry'),
      finish('initGame'),
    ],
  },
  won: [
    popUp('辣条'),
    meanwhile(play('同桌', '吃'), play('班长', '吃'), play('校长', '吃'), play('主角', '吃')),
    play('对手', '吃', 1),
    say('校长', '检查完毕，味道合格！', 'happy'),
    say('对手', '下不为例！……明天带两包。', 'sly'),
    play('校长', '大笑'),
    play('主角', '大笑', 1),
  ],
  lost: [
    play('对手', '得意'),
    say('对手', '没收！放学来办公室！', 'angry'),
    say('主角', '老师，您嘴角……', 'sad'),
    play('对手', '惊讶', 0.8),
  ],
});
