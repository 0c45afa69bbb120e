import { Level_23_17 } from '../../src/script/game/Game_23/Level_23_17';
import { icon } from '../art/icons';
import { compose, draw, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import { hide, moveTo, play, prop, put, say, show, sound, tell, wait, finish } from '../kit/level';
import { duel23 } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

const girl = { look: 'student', hair: 'ponytail', glasses: null, age: 'adult', wear: 'hoodie', colour: '#f7c548', voice: 'woman' } as const;

/** What the camera in a corridor sees. */
const monitor = (colour: string, ...seen: { picture: Picture; x: number; y: number; width?: number }[]): Picture =>
  compose([
    { picture: draw(420, 330, box(0, 0, 420, 330, 24, '#2b2238'), box(18, 18, 384, 270, 10, colour), disc(380, 308, 9, '#f8394b')), x: 0, y: 0 },
    ...seen,
  ]);
const SCREEN = { x: 0, y: 345, hidden: true, zIndex: 40 };

export default duel23(17, {
  name: '密室里的打工鬼',
  title: '劝密室里的鬼放你出去',
  hint: '他不想吓人，他想诉苦：站在他这边。他说过的走廊，要记住！',
  room: room('corridor', { time: 'night' }),
  music: 'sneaky',
  script: Level_23_17,
  things: {
    对手: duelist({ look: 'zombie', hat: 'bandage', mood: 'angry' }, -200, { zIndex: 3 }),
    主角: duelist(girl, 200, { zIndex: 3 }),
    '密室玩家2 走廊视频01': prop(monitor('#bfe8ff', { picture: icon('door', { size: 150 }), x: 135, y: 100 }, { picture: icon('sun', { size: 90 }), x: 290, y: 34 }), SCREEN),
    '密室玩家2 走廊视频02': prop(monitor('#8fa3b8', { picture: headOf({ look: 'boss', mood: 'angry' }), x: 115, y: 60, width: 190 }), SCREEN),
    '密室玩家2 走廊视频03': prop(
      monitor('#dfe9f2', { picture: headOf({ look: 'zombie', mood: 'dizzy' }), x: 50, y: 80, width: 150 }, { picture: headOf({ ...girl, mood: 'dizzy' }), x: 215, y: 80, width: 150 }),
      SCREEN,
    ),
    外面: prop(room('street'), { hidden: true, zIndex: 2 }),
  },
  rounds: [
    ['嗷呜——！怕不怕？！', ['你吓一天，挣多少？', '你吓人一天，能挣多少？'], '啊！救命啊！', '再来一遍，没听清'],
    ['八、八十，还不管饭……', ['八十？化妆都不够', '八十？你化妆都不够。'], '挺多的呀', '比我工资高'],
    ['吓哭一个，才加两块！', ['那我哭一个，你拿着', '那我哭一个，钱你拿着。'], '那你加油', '我从来不哭'],
    ['上回有个大哥，给了我一拳！', ['这是工伤，得赔！', '这是工伤，得让老板赔！'], '手感怎么样？', '他手疼不疼？'],
    ['老板说，鬼没有工伤……', ['鬼也得讲道理', '鬼也得讲道理呀！'], '说得也对', '那你投胎吧'],
    ['他天天蹲在左边走廊，抓我偷懒！', ['左边，记住了', '左边有老板，记住了。'], '他好勤快', '那你偷懒了吗？'],
    ['右边走廊是面镜子，我天天撞！', ['右边，也记住了', '右边是镜子，也记住了。'], '照照镜子挺好', '那你吓自己呀'],
    ['我早就不想干了……', ['走，咱俩一起逃', '走！咱俩一起逃。'], '再忍忍吧', '你走了谁吓我？'],
    ['好！前面三条走廊，走哪条？', '中间那条', '左边那条', '右边那条'],
  ],
  lists: {
    走廊: [sound('steps'), play('对手', '跑'), play('主角', '跑'), wait(1.8), finish('Panduan')],
  },
  won: [
    hide('密室玩家2 走廊视频01'),
    show('外面'),
    put('对手', { x: -150, y: -66 }),
    play('对手', '欢呼'),
    play('主角', '开心'),
    say('对手', '我自由啦！去哪儿上班好呢？', 'happy'),
    say('主角', '来我公司，加班的都不用化妆。', 'sly'),
    play('对手', '惊讶', 0.9),
  ],
  lost: [
    play('对手', '得意'),
    play('主角', '惊讶'),
    tell('老板：正好缺人，你留下来当鬼！'),
    say('主角', '管……管饭吗？', 'scared'),
  ],
  revived: [moveTo('对手', { x: -200, y: -66 }, 0.1), play('对手', 'daiji'), play('主角', 'daiji')],
});
