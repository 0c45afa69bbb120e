/*
 * Plays a level on a landing in two parts: first the door is cleared of what would scare the
 * teacher off, then she is paid until she comes in. Taking the note and the wig reaches 没纸条 and
 * 没假发, and the door opens only when both are held, which brings out the first wad and the
 * homework. A wad dropped on daoshi brings out the next one, and the third wins. There are two
 * ways to lose, both after one warning: tapping the uncleared door again, recorded by 急了, or
 * showing her the homework again, recorded by 露馅.
 */
import { Level_15_196 } from '../../src/script/game/Game_15/Level_15_196';
import { door } from '../art/furniture';
import { draw, place } from '../art/picture';
import { banknote } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line } from '../art/shapes';
import { headOf, wig } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, caption, drag, dropped, hide, LAST_DEED, level15, lift, lose, meanwhile, moveHome, moveTo, onTake, onTap, person,
  play, popUp, prop, reach, say, shake, show, sound, tap, tapped, wait, warning, win,
} from '../kit/level';

/**
 * The first box lies 4 to the right of and below the yellow one, and its colour ends in the alpha
 * 2b, 43 of 255 or about 17 percent, so it shows as a shadow. The writing is a label on the prop,
 * not part of this picture.
 */
const note = draw(
  150,
  130,
  box(6, 8, 140, 118, 6, '#3a1f4d2b'),
  box(2, 4, 140, 118, 6, '#ffe98a'),
  disc(72, 12, 9, '#f8394b'),
);
/**
 * A row is a ruled line with a red cross beside it. The cross starts 8 above the line and is 16
 * high, so for y = 50 it runs from 42 to 58 and is centred on the line.
 */
const homework = draw(
  130,
  150,
  box(6, 6, 120, 140, 8, '#c9b89a'),
  box(2, 2, 120, 140, 8, '#fffdf5'),
  [50, 72, 94, 116].map((y) => [line(`M14 ${y}h56`, '#9fb6d9', 4), line(`M84 ${y - 8}l18 16M102 ${y - 8}l-18 16`, '#f8394b', 6)]),
);
/**
 * Notes pile upwards, 8 higher each time, with the odd ones shifted 6 to the right. With a count
 * of 6 the last note sits at y = 0, so a larger count would start above the top of the picture.
 */
const wad = (count: number) =>
  draw(
    190,
    130,
    Array.from({ length: count }, (_, i) => place(banknote({ width: 170 }), 8 + (i % 2) * 6, 40 - i * 8)),
  );
/**
 * The head is 950 wide and starts at -100, so it reaches 100 past both sides of the 750 wide
 * picture and fills the view when the homework is shown to her a second time.
 */
const face = draw(750, 1250, box(0, 0, 750, 1250, 0, '#3a1f4dcc'), place(headOf({ look: 'teacher', mood: 'scared' }), -100, -20, { width: 950 }));

/**
 * Shared by the three door props, so the closed door has the same measure as the open ones behind
 * it.
 */
const DOOR = { width: 250, height: 500 };
/**
 * Also shared by the three doors. If one of them were moved alone, hiding 门 would no longer
 * uncover an opening in the same place.
 */
const AT = { x: -90, y: 91 };
const tag = (text: string, y = -74) => caption(text, y);

/** What comes out of the flat after each sum of money. */
const sums = {
  一沓钱: [2, '行，再听听。', '讲九遍了！！', '九遍？！加钱！'],
  两沓钱: [4, '这还差不多。', '我的心脏啊！！', '还有生命危险？加钱！'],
} as const;

/**
 * Serves the first two wads only; the third has rules of its own because it wins instead of
 * bringing more. The second argument must be the wad that follows the first, as nothing here works
 * it out.
 */
const paid = (name: keyof typeof sums, next: '两沓钱' | '三沓钱') => {
  // The last two lines belong together: 屋里 shouts the first of them and her demand answers it.
  const [, thanks, roar, more] = sums[name];
  // The used wad is hidden, and the next one pops up before she asks for more. Dropped on 妈妈, the
  // wad only goes home and no state changes, so it can be tried again.
  return [
    dropped(
      'daoshi',
      {},
      hide(name),
      sound('coin'),
      say('daoshi', thanks, 'happy'),
      sound('crash'),
      say('屋里', roar, 'angry'),
      play('daoshi', '发抖'),
      meanwhile(popUp(next)),
      say('daoshi', more, 'scared'),
    ),
    dropped('妈妈', {}, moveHome(name), say('妈妈', '给老师呀！', 'happy')),
  ];
};

/** She takes the door along. */
const runsAway = (seen: string) => [
  play('daoshi', '惊讶'),
  say('daoshi', seen, 'scared'),
  sound('whoosh'),
  play('daoshi', '跑'),
  hide('开门'),
  meanwhile(moveTo('纸条', { x: 655, y: 100 }, 0.9), moveTo('门', { x: 660, y: 0 }, 0.9)),
  moveTo('daoshi', { x: 760, y: -150 }, 0.9),
  lose(),
];

/**
 * The door's rules run from the most specific to the most general, and a general one placed
 * earlier would cover those after it. Opening needs both items gone; 急了 with 没纸条 leaves only the
 * wig to be seen; 急了 alone means the note still hangs there; the last rule warns and adds 急了. Two
 * taps on an untouched door therefore give the warning, then runsAway with the line about the
 * note. revived lifts 急了 and 露馅, so a warning comes first again, and brings back the note, door
 * and teacher that runsAway moved.
 */
export default level15(196, {
  name: '第十任家教',
  title: '千万别让家教老师跑了！',
  hint: [
    ['没纸条', '老师正擦眼镜呢！趁她看不清，收走门上的纸条。'],
    ['没假发', '地上的假发也收走，别让她看见。'],
    ['开', '门口干净了，点门！'],
    [LAST_DEED, '她一说“加钱”，就把钱拖给她。作业本可别让她看见！'],
  ],
  answer: ['点纸条、点假发、点门', '把钱一次次拖给老师'],
  room: room('landing'),
  music: ['bgm', 'sneaky', 0.5],
  script: component(Level_15_196),
  things: {
    门洞: prop(door({ ...DOOR, open: true }), AT),
    开门: prop(door({ ...DOOR, open: true }), AT),
    屋里: area({ x: 5, y: 235, width: 60, height: 80, voice: 'man' }),
    妈妈: person('mum', { x: -120, y: 20, size: 0.95, hidden: true }),
    爸爸: person('dad', { x: -60, y: -60, hidden: true }),
    孩子: person('pupil', { x: -250, y: -140, hidden: true }),
    门: prop(door({ ...DOOR, colour: '#c9704a' }), { ...AT, stays: true }),
    纸条: prop(note, { x: -95, y: 190, width: 170 }, node('字', { y: -2, color: 0xd9303e }, label('快跑！\n第九任', { size: 40 }))),
    假发: prop(wig('parted'), { x: -90, y: -205, width: 170 }),
    daoshi: person(
      { look: 'teacher', animations: { qiao: 'wave' } },
      { x: 260, y: -150, size: 1.1, plays: 'qiao', also: ['qiao'] },
    ),
    一沓钱: prop(wad(2), { x: -190, y: -540, width: 170, hidden: true }),
    两沓钱: prop(wad(4), { x: -190, y: -540, width: 170, hidden: true }),
    三沓钱: prop(wad(6), { x: -190, y: -540, width: 170, hidden: true }),
    作业本: prop(homework, { x: 40, y: -510, width: 100, hidden: true }, tag('作业')),
    失败突脸: prop(face, { hidden: true, zIndex: 60 }),
  },
  start: [
    reach('看门'),
    sound('knock'),
    say('daoshi', '有人吗？我是新家教！', 'happy'),
    say('daoshi', '眼镜花了，我先擦擦…'),
  ],
  touches: {
    纸条: onTake(sound('cut'), hide('纸条'), reach('没纸条'), warning(say('屋里', '好险！差点看见！', 'sly'))),
    假发: onTake(sound('pop'), hide('假发'), reach('没假发'), say('daoshi', '刚才是不是有只猫？')),
    daoshi: onTap(say('daoshi', '我教书十年，啥没见过！', 'happy')),
    妈妈: onTap(say('妈妈', '别让她走！加钱！', 'scared')),
  },
  items: {
    门: [
      tapped(
        { if: ['没纸条', '没假发'], adds: ['开'] },
        sound('door'),
        hide('门'),
        show('妈妈'),
        play('daoshi', '待机'),
        say('妈妈', '老师快请进！', 'happy'),
        sound('crash'),
        say('屋里', '三加五，等于几！！', 'angry'),
        play('daoshi', '惊讶'),
        meanwhile(popUp('一沓钱'), popUp('作业本')),
        say('daoshi', '这孩子嗓门真粗…得加钱！', 'scared'),
      ),
      tapped({ if: ['急了', '没纸条'] }, runsAway('咦，地上…谁的头发？！')),
      tapped({ if: ['急了'] }, runsAway('咦，这儿写着…快跑？')),
      tapped({ adds: ['急了'] }, shake('门', 0.3, 2), say('屋里', '等等！外面还没收拾！', 'scared')),
    ],
    一沓钱: paid('一沓钱', '两沓钱'),
    两沓钱: paid('两沓钱', '三沓钱'),
    三沓钱: [
      dropped('daoshi', {}, hide('三沓钱'), sound('coin'), say('daoshi', '为了教育，我进！', 'happy'), win()),
      dropped('妈妈', {}, moveHome('三沓钱'), say('妈妈', '给老师呀！', 'happy')),
    ],
    作业本: [
      dropped(
        'daoshi',
        { if: ['露馅'] },
        hide('作业本'),
        say('daoshi', '三加五…等于八百？！', 'scared'),
        sound('thunder'),
        popUp('失败突脸'),
        shake('失败突脸', 0.6, 4),
        lose(),
      ),
      dropped('daoshi', { adds: ['露馅'] }, moveHome('作业本'), say('妈妈', '别！先别给她看！', 'scared')),
      dropped('妈妈', {}, moveHome('作业本'), say('妈妈', '拿开，我高血压！', 'sad')),
    ],
  },
  lists: {
    addMoney: [play('daoshi', '待机'), show('作业本'), moveHome('作业本', 0), say('妈妈', '老师别走！再加！', 'scared')],
  },
  states: { other: ['看门', '没纸条', '没假发', '开', '急了', '露馅'] },
  won: [
    hide('作业本'),
    show('孩子'),
    say('孩子', '老师，不是教我。', 'happy'),
    meanwhile(moveTo('妈妈', { x: -270, y: 0 }, 0.3)),
    show('爸爸'),
    play('爸爸', '哭'),
    play('daoshi', '惊讶'),
    say('孩子', '请教教我爸，别发火。', 'happy'),
    say('爸爸', '三加五…等于八啊…', 'sad'),
    sound('boing'),
    play('爸爸', '哭'),
    say('daoshi', '这个…得加钱！', 'sly'),
    wait(0.6),
  ],
  lost: [say('屋里', '唉，第十个也跑了…', 'sad'), wait(0.3)],
  revived: [lift('急了'), lift('露馅'), moveHome('纸条', 0), moveHome('门', 0), moveHome('daoshi', 0), sound('steps')],
  roads: {
    win: [
      tap('门'),
      tap('纸条'),
      tap('假发'),
      tap('门'),
      drag('一沓钱', 'daoshi'),
      drag('作业本', 'daoshi'),
      drag('两沓钱', 'daoshi'),
      drag('三沓钱', 'daoshi'),
    ],
    lose: [tap('门'), tap('门')],
  },
});
