/*
 * Sets out a dragging level in which tools are handed out one at a time and belong on the boy,
 * where each clears one heap of homework. One table of tools feeds the queue, the heaps, the
 * spoken lines and the drop rules, so its keys and their order hold the level together. A tool
 * dropped on the boy is used up and calls for the next one, or wins if it was the last. Dropped on
 * the lifeguard or the old man it goes home to be tried again, but the old man counts it as a
 * blunder.
 */
import { Level_15_159 } from '../../src/script/game/Game_15/Level_15_159';
import { desk } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, faint, line, oval, path } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  blunder, byName, drag, dropped, fadeTo, finish, handedOut, hide, jumpBy, level15, meanwhile, moveBy, moveHome, moveTo, onTap,
  person, play, popUp, prop, say, shake, show, sound, thing, turnTo, wait, win, type Acts,
} from '../kit/level';

/** What the lifeguard finds, how it saves the boy from a pile of homework, and what the old man says to it. */
const gear = {
  水枪: ['water-pistol', '字全糊了！看不清！', '水里还滋我水？！'],
  狗: ['dog', '狗真把作业吃了！', '狗都比我会游！'],
  大喇叭: ['megaphone', '吼一声，吹跑了！', '喊啥？我在冬泳！'],
  钓鱼竿: ['fishing-pole', '英语卷子，上钩了！', '你拿我当鱼钓？！'],
  救生圈: ['ring-buoy', '套住数学，滚吧！', '我在冬泳！别捞我！'],
} as const;
/**
 * The tool names as literal types. Colours, subject words, heap names and drop rules are looked up
 * by them, so a new tool needs an entry in those tables as well.
 */
type Name = keyof typeof gear;
/** The last of the list comes first. */
const names = Object.keys(gear) as Name[];
/**
 * Reversed on a copy, because reverse works in place and would turn names round for the heaps and
 * the queue too. The ring buoy is first here and the water pistol last, which gives both the
 * winning road and the tool that ends the level.
 */
const inTurn = [...names].reverse();
/**
 * Gives two halves that belong together: the places go to the script component and the things into
 * the level.
 */
const queue = handedOut(
  byName(names, (name) => icon(gear[name][0])),
  { y: -500 },
);

/**
 * Keyed by the tool that clears the subject, as is the table of words below, so cover and
 * lettering stay with the right heap.
 */
const subjects = { 水枪: '#f2b134', 狗: '#6cb8f5', 大喇叭: '#8fd07a', 钓鱼竿: '#f48fb1', 救生圈: '#b08af0' } as const;
const words = { 水枪: '美术', 狗: '科学', 大喇叭: '语文', 钓鱼竿: '英语', 救生圈: '数学' } as const;
/**
 * The pages are painted first and the cover over their upper part. A book is 46 high while the
 * heap rises by 42, so neighbours overlap by 4 and leave no gap. The first name lies at the bottom
 * at y -275 and the fifth on top at -107; since tools come from the end of the list, the heap is
 * cleared from the top down.
 */
const pile = (name: Name) =>
  draw(
    190,
    46,
    box(4, 6, 182, 40, 6, '#d9d2e2'),
    line('M10 40H180M10 34H180', '#b8b0c6', 3),
    box(0, 0, 190, 29, 6, subjects[name]),
  );
/**
 * The constant assertion keeps the exact name as a type, so a misspelt heap is caught in the acts.
 * The same ending is written out in the types of piles and away and must change with it.
 */
const homework = <const N extends Name>(name: N) => `${name}的作业` as const;
const piles = Object.fromEntries(
  names.map((name, i) => [
    homework(name),
    prop(
      pile(name),
      { x: 178 + (i % 2) * 14, y: -275 + i * 42 },
      node('字', { y: 7 }, label(words[name], { size: 22, color: 0xffffff })),
    ),
  ]),
) as Record<`${Name}的作业`, ReturnType<typeof prop>>;

/** How each pile goes. */
const away = (name: Name): Acts<`${Name}的作业`, never, never> => {
  // Whichever way is taken, the heap must end up out of sight: faded, hidden or carried past the
  // right edge.
  const heap = homework(name);
  if (name === '水枪') return [sound('splash'), fadeTo(heap, 0, 0.5)];
  if (name === '狗') return [sound('rub'), shake(heap, 0.4, 12), hide(heap)];
  // The turn runs beside the move and lasts equally long, so both end together. From x 178 the
  // heap comes to 598, well outside a scene 750 wide and centred on 0.
  if (name === '大喇叭')
    return [sound('wind'), meanwhile(turnTo(heap, 220, 0.6)), moveBy(heap, { x: 420, y: 260 }, 0.6)];
  // This jump ends at about x -48, still in view, so the heap has to be hidden after the splash.
  if (name === '钓鱼竿')
    return [sound('whoosh'), jumpBy(heap, { x: -240, y: 240, height: 200 }, 0.7), sound('splash'), hide(heap)];
  // Reached without a test: it serves the ring buoy, and a tool added without a branch of its own
  // would leave this way too.
  return [sound('slide'), meanwhile(turnTo(heap, -360, 0.7)), moveBy(heap, { x: 420, y: -60 }, 0.7)];
};

const rescue = (name: Name) => {
  // The last tool sends no call for another and wins instead. The start sends that call once and
  // the four earlier rescues once each, which makes five calls for five tools. The empty lists
  // just fill the place of an act that is not wanted.
  const isLast = name === inTurn.at(-1);
  return [
    dropped(
      '小孩',
      {},
      hide(name),
      play('小孩', '欢呼'),
      away(name),
      play('小孩', '待机'),
      finish('updateGame'),
      isLast ? [] : finish('道具使用'),
      say('小孩', gear[name][1], 'happy'),
      isLast ? win() : [],
    ),
    // Before the old man, whose feet are in the water behind the lifeguard's head.
    dropped('救生员', {}, moveHome(name, 0.2), say('救生员', '别救我，我会游！', 'happy')),
    dropped(
      '大爷',
      {},
      sound('splash'),
      meanwhile(shake('大爷', 0.4, 8)),
      moveHome(name, 0.2),
      blunder(say('大爷', gear[name][2], 'angry')),
    ),
  ];
};

/**
 * Each T mirrors the bend before it, so one curve gives crests and troughs in turn every 94 units
 * across the full width.
 */
const water = draw(
  750,
  100,
  path('M0 18Q47 -4 94 16T188 16T282 16T376 16T470 16T564 16T658 16T750 16V100H0z', '#6cc3f0'),
  line('M30 54q26 -14 52 0M250 78q26 -14 52 0M420 50q26 -14 52 0M610 84q26 -14 52 0', '#c4ebfc', 7),
);
/**
 * The three legs meet at y 100, behind the lower end of the case, which is painted later and hides
 * the joint.
 */
const phone = draw(
  120,
  170,
  line('M60 100L30 168M60 100L90 168M60 100V168', '#4a4560', 8),
  box(26, 4, 68, 108, 12, '#3a3350'),
  box(33, 14, 54, 88, 6, '#8fd3f5'),
  oval(60, 58, 14, 14, '#f8394b'),
);

/**
 * Serves as letter size and as the measure of a line's width, taking a character to be as wide as
 * it is high. Eight characters make 352, so the centre goes to 385 + 176 = 561 and the text begins
 * just outside the right edge at 375.
 */
const COMMENT = 44;
/**
 * The nodes are named by the ending and a number from 1, such as 孩1 to 孩5, and sit 68 apart
 * downwards. Spreading the text counts whole characters rather than code units. Showing the parent
 * shows the lines together.
 */
const comments = (ending: string, texts: readonly string[]) =>
  thing(
    { x: 0, y: 400, hidden: true, zIndex: 60 },
    texts.map((text, i) =>
      node(
        `${ending}${i + 1}`,
        { x: 385 + ([...text].length * COMMENT) / 2, y: 130 - i * 68, color: i === 3 ? 0xfff04a : 0xffffff },
        label(text, { size: COMMENT, outline: { color: 0x3a3350, width: 4 } }),
      ),
    ),
  );

/**
 * The signal for the first tool goes out before anyone speaks. In both endings the comments are
 * shown before the finish signal is sent, and the long waits, 6 and 4.5 seconds, leave time to
 * read them. The losing road can use the ring buoy three times because the old man sends it home
 * after each drop.
 */
export default level15(159, {
  name: '谁在喊救命',
  title: '河边有人喊救命！快去救他',
  hint: '大爷天天冬泳，用不着救。真正快淹死的，是作业堆里的小孩！',
  answer: ['大爷是冬泳，不是落水。', '作业堆里那位，才叫救命！'],
  room: room('riverside', { furnished: false }),
  music: 'tense',
  data: { downTimeNum: 120, totalStep: 3 },
  script: component(Level_15_159, queue.places),
  things: {
    大爷: person({ look: 'grandpa', wear: 'swimmer', hat: 'headband', glasses: null }, { x: -200, y: 8, size: 0.88 }),
    河水: prop(water, { y: -125 }),
    小孩: person('pupil', { x: 180, y: -115, size: 1.05 }),
    书桌: prop(desk({ width: 350, height: 160 }), { x: 185, y: -375 }),
    ...piles,
    手机: prop(phone, { x: -300, y: -330 }),
    救生员: person({ look: 'sportsman', colour: '#f8394b' }, { x: -160, y: -330, size: 0.8 }),
    被子: prop(
      draw(
        230,
        250,
        path('M115 0Q218 20 224 210H6Q12 20 115 0z', '#e0566f'),
        faint(0.4, line('M60 60V200M115 30V200M170 60V200', '#ffd0d8', 10)),
      ),
      {
        inside: '大爷',
        y: -118,
        hidden: true,
      },
    ),
    救孩子结局: comments('孩', [
      '终于有人懂孩子了',
      '哈哈哈哈哈哈',
      '我也想被救！',
      '班主任：我在看',
      '校长：我也在看',
    ]),
    救老人结局: comments('老', ['又捞大爷？！', '今天第三回了', '哈哈哈哈', '孩子还在喊呢！', '大爷：？']),
    工具箱: prop(icon('toolbox'), { y: -565, width: 120 }),
    ...queue.things,
  },
  start: [
    finish('道具使用'),
    say('小孩', '救命啊！救命啊！', 'scared'),
    say('救生员', '来了！是谁在喊？', 'surprised'),
  ],
  touches: {
    大爷: onTap(say('大爷', '一二三四，真凉快！', 'happy')),
    小孩: onTap(say('小孩', '作业…淹到脖子了！', 'sad')),
    救生员: onTap(say('救生员', '工具在下面，快拖！')),
    手机: onTap(shake('手机', 0.3, 6), say('救生员', '正在直播救人呢！', 'happy')),
  },
  items: byName(names, rescue),
  won: [
    sound('cheer'),
    play('小孩', '跳舞'),
    show('救孩子结局'),
    finish('救孩子'),
    say('小孩', '得救啦！自由啦！', 'happy'),
    wait(6),
    play('小孩', '惊讶'),
    say('小孩', '老师？！救命啊！', 'scared'),
    wait(0.2),
  ],
  lost: [
    sound('splash'),
    meanwhile(moveTo('大爷', { x: -200, y: 42 }, 0.4)),
    popUp('被子'),
    play('大爷', '生气'),
    show('救老人结局'),
    finish('救老人'),
    say('大爷', '我就想游个泳啊！', 'angry'),
    wait(4.5),
  ],
  roads: {
    win: inTurn.map((name) => drag(name, '小孩')),
    lose: [drag('救生圈', '大爷'), drag('救生圈', '大爷'), drag('救生圈', '大爷')],
  },
});
