/*
 * Hands out twelve tools one by one, and the player gives each to the man to make him uglier or
 * throws it into the bin. The tools table says which is right, and the queue, drop handlers,
 * regrets and roads are derived from it. A right drop runs the list ZhengQue_n, which sets mark n
 * and may switch on a flaw, while a wrong one sets mark -n. Play goes on after either, and only
 * the twelfth tool asks for the verdict.
 */
import { Level_15_280 } from '../../src/script/game/Game_15/Level_15_280';
import { mouths } from '../art/figure/face';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { slot, spotlight } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, faint, inside, line, move, oval, path } from '../art/shapes';
import { hairdo, headOf, onFace, onHead, spectacles } from '../art/wardrobe';
import { component, label, node, ref } from '../kit';
import {
  area, byName, drag, dropped, finish, handedOut, handOver, hide, level15, moveHome, onTap, part, person, play, popUp,
  prop, reach, regrets, run, say, shake, show, sound, type, wait, warning, wear, words, type Act,
} from '../kit/level';

/**
 * Fills the double chin and the patch that hides his usual mouth under the frown. It has to blend
 * with the face, or the patch would show.
 */
const SKIN = '#ffd7c2';
/**
 * Mirrors a shape about the middle of the face: side * 52 puts one cheek's shine at -52 and the
 * other's at 52.
 */
const sides = [-1, 1];

/** What it does to a handsome face. */
const flaws = {
  头发: hairdo('bowl', 'black'),
  眼镜: spectacles('round'),
  油光: onFace(
    faint(
      0.8,
      oval(0, 20, 11, 14, '#ffffff'),
      sides.map((side) => oval(side * 52, 26, 17, 11, '#ffffff')),
    ),
  ),
  黑眼圈: onFace(
    sides.map((side) =>
      path(`M${side * 10} 14Q${side * 34} 64 ${side * 60} 12Q${side * 34} 30 ${side * 10} 14z`, '#6a4a86b0'),
    ),
  ),
  双下巴: onHead(
    path('M-62 -30Q-78 8 -34 20Q0 30 34 20Q78 8 62 -30Q30 2 0 2Q-30 2 -62 -30z', SKIN),
    line('M-40 4Q0 24 40 4', '#e9a88f', 5),
    line('M-28 -8Q0 6 28 -8', '#e9a88f', 4),
  ),
  领带: draw(
    60,
    150,
    path('M18 4H42L48 24L38 36H22L12 24z', '#d9303e'),
    path('M22 36H38L54 116L30 146L6 116z', '#f8394b'),
    line('M14 76L46 62M10 104L50 88', '#ffb0b8', 7),
  ),
  表情: onFace(
    oval(0, 42, 34, 20, SKIN),
    move(0, 44, mouths.frown()),
    line('M-40 -34L-18 -26M40 -34L18 -26', '#4a3a35', 7),
  ),
} as const satisfies Record<string, Picture>;
/**
 * One name serves as the picture, the slot on the man and the target in tools. His slots are made
 * from the entries of flaws, so a new flaw gets its slot without further work.
 */
type Flaw = keyof typeof flaws;

/** In the order in which they come: what makes him worse is right, the rest goes into the bin. */
const tools: Record<string, readonly [Picture, Flaw | '垃圾桶', string]> = {
  梳子: [icon('hair-pick'), '头发', '锅盖头！对味了！'],
  口红: [icon('lipstick'), '垃圾桶', '不许有气色！'],
  眼镜: [icon('glasses'), '眼镜', '好！呆了三分！'],
  美颜: [icon('sparkles'), '垃圾桶', '美颜？机器不认！'],
  大灯泡: [icon('light-bulb'), '油光', '满脸反光，能煎蛋！'],
  玫瑰: [icon('rose'), '垃圾桶', '又不是拍偶像剧！'],
  游戏机: [icon('video-game'), '黑眼圈', '熬个通宵，黑眼圈！'],
  剃须刀: [icon('razor'), '垃圾桶', '刮什么？邋遢点好！'],
  汉堡: [icon('hamburger'), '双下巴', '双下巴，买一送一！'],
  墨镜: [icon('sunglasses'), '垃圾桶', '耍帅？没收！'],
  领带: [flaws.领带, '领带', '歪一点，再歪一点！'],
  柠檬: [icon('lemon'), '表情', '像别人欠你八百万！'],
};
/**
 * The place in this list gives a tool its number, so inserting one renumbers those after it, and
 * what is derived here follows. The lose road does not: it names 梳子 and 口红 and then skips two, so
 * those must stay first.
 */
const names = Object.keys(tools);
/**
 * The marks '1' to '12', all of them needed to win. The same number with a minus is the mark for
 * that tool used wrongly.
 */
const numbers = names.map((_, i) => `${i + 1}`);
/**
 * Tools appear at y -515, the height of the tray 盘子, so they lie on it.
 */
const queue = handedOut(byName(names, (name) => tools[name]![0]), {
  y: -515,
  frame: 'DaoJuKuang',
  fades: true,
});

/**
 * The right move for a tool, for the roads: 口红 goes to the bin, 梳子 to 阿帅.
 */
const use = (name: string) => drag(name, tools[name]![1] === '垃圾桶' ? '垃圾桶' : '阿帅');

/** What each right use changes, also when a revive repeats it: the bar counts these words. */
const worse = Object.fromEntries(
  names.map((name, i) => {
    const flaw = tools[name]![1];
    // 梳子 is first, so ZhengQue_1 sets mark 1, puts the bowl cut into the slot 头发 and turns that
    // part on. 口红 belongs in the bin, so ZhengQue_2 sets mark 2 and leaves his looks alone. The
    // part step is needed because the slots start hidden. The cast restores the key type that
    // Object.fromEntries loses.
    return [`ZhengQue_${i + 1}`, [reach(`${i + 1}`), ...(flaw === '垃圾桶' ? [] : [wear('阿帅', flaw, flaw), part('阿帅', flaw, true)])]];
  }),
) as Record<`ZhengQue_${number}`, Act<'阿帅', never, string>[]>;
/** The bar takes each mark for progress, but he has become more handsome: one back for the mark, and one for the harm. */
const fairer = [finish('removeState_变帅'), finish('removeState_变帅')];

/**
 * Makes the drop handlers of one tool. nth counts from 1, so that it matches the marks and the
 * names of the ZhengQue lists.
 */
const used = (name: string, nth: number) => {
  const [, flaw, comment] = tools[name]!;
  // home is the right target and other the wrong one, with the photographer's warning and the
  // man's remark to go with it. For 口红, home is 垃圾桶 and other is 阿帅.
  const [home, other, doubt, spoilt] =
    flaw === '垃圾桶'
      ? (['垃圾桶', '阿帅', '这会变帅！扔垃圾桶！', '嘿嘿，我又帅了！'] as const)
      : (['阿帅', '垃圾桶', '别扔！这个能变丑！', '扔得好！还是很帅！'] as const);
  /** All of them are used before the photograph is taken. */
  const next = [show('先问阿帅', '先问垃圾桶'), handOver(finish('PlayGame'))];
  // Empty for tools 1 to 11. For the twelfth, 12 < 12 fails and the verdict is asked for, after
  // the spoken comment, whether that last drop was right or wrong.
  const judged = nth < names.length ? [] : finish('updateGameWin');
  // The first drop on the wrong side meets the area 先问 plus that side: it sends the tool home,
  // warns and hides both areas. A second wrong drop then reaches the real target and counts. next
  // shows the areas again, so the following tool has its own warning. Holding 大灯泡 to the lamp
  // costs nothing: it goes home with a hint, sets no mark and does not use up the warning.
  return [
    dropped(
      home,
      {},
      finish('destroy'),
      sound(flaw === '垃圾桶' ? 'thud' : 'boing'),
      run(`ZhengQue_${nth}`),
      next,
      say('摄影师', comment, 'happy'),
      judged,
    ),
    // For each thing he warns once.
    dropped(
      `先问${other}`,
      {},
      hide('先问阿帅', '先问垃圾桶'),
      sound('wrong'),
      moveHome(name, 0.2),
      warning(say('摄影师', doubt, 'angry')),
    ),
    ...(name === '大灯泡' ? [dropped('灯头', {}, moveHome(name, 0.2), say('摄影师', '别照墙，照他脸！'))] : []),
    dropped(other, {}, reach(`-${nth}`), fairer, finish('destroy'), sound('magic'), next, say('阿帅', spoilt, 'happy'), judged),
  ];
};

/**
 * Says what was done wrong: 口红 belonged in the bin, so its line has 没扔, while 梳子 was needed, so
 * its line has 扔了. One line per tool, in the order of names.
 */
const regret = regrets({
  speaker: '摄影师',
  voice: 'man',
  mood: 'angry',
  lines: names.map((name) => `${name}${tools[name]![1] === '垃圾桶' ? '没扔' : '扔了'}，还是太帅！`),
});

/**
 * The same blue is used in the photograph and behind the portrait, so the picture seems to be
 * taken in front of this sheet.
 */
const backdrop = draw(
  470,
  720,
  box(0, 0, 470, 22, 8, '#6b6585'),
  box(14, 14, 442, 700, 6, '#5aa9e6'),
  faint(0.35, disc(228, 260, 190, '#ffffff')),
);
/**
 * Drawn 130 by 160, the size of the area 先问垃圾桶 at the same spot, so the warning covers the whole
 * bin.
 */
const bin = draw(
  130,
  160,
  oval(65, 152, 56, 8, '#3a1f4d2b'),
  path('M10 28H120L108 150H22z', '#7d8aa8'),
  box(2, 12, 126, 24, 10, '#5a6685'),
  line('M42 50L46 136M65 50V136M88 50L84 136', '#5a6685', 7),
);

/**
 * The blue field at the right waits for the portrait, which is a separate prop. The card is shown
 * 520 wide instead of 420, about 1.24 times, so the field's 160 become 198. Its centre lies 102
 * right of and 22 below the card's, which gives 126 and -27. Change the card's width and those
 * three numbers must change too.
 */
const photo = draw(
  420,
  290,
  box(6, 10, 414, 280, 26, '#3a1f4d2b'),
  box(0, 0, 414, 280, 26, '#eaf4ff'),
  box(0, 0, 414, 54, [26, 26, 0, 0], '#5aa9e6'),
  box(232, 74, 160, 186, 8, '#5aa9e6'),
);
/**
 * A fixed portrait, not a copy of the figure's slots. The head is 190 wide in a box of 160, and
 * inside keeps it within the edges.
 */
const ugly = inside(
  box(0, 0, 160, 186, 8, '#5aa9e6'),
  path('M14 190Q18 136 60 126H100Q142 136 146 190z', '#ffffff'),
  place(flaws.领带, 68, 128, { width: 28, angle: 24 }),
  place(headOf({ look: 'man', hair: 'bowl', head: 'chubby', glasses: 'round', mood: 'sad', marks: ['stubble'] }), -15, -3, { width: 190 }),
);

/**
 * In ChuShi, clear must come before reach('开拍'), because winning needs that mark as well as the
 * twelve numbers. The same list hides all the flaws, and start runs it before anyone speaks. The
 * lose road drops 口红 on the man twice, since the first drop only brings the warning; the rest are
 * then used rightly, so just one mark is wrong.
 */
export default level15(280, {
  name: '证件照必须丑',
  title: '他太帅了，帮他拍丑证件照',
  isNew: true,
  hint: '能把他变丑的，给他！能让他变好看的，扔垃圾桶！一样用错，照片就不合格。',
  answer: ['证件照，要的就是丑。', '能变帅的，统统扔掉！'],
  room: room('salon', { furnished: false, wall: '#efe3f5', floor: '#c78c62' }),
  music: 'playful',
  data: { downTimeNum: 150, showPictureProgress: true, progressTitle: '变丑', talkInfos: regret.talks },
  script: component(Level_15_280, { DaoJuNode: ref('没来的') }),
  sounds: regret.sounds,
  things: {
    背景布: prop(backdrop, { x: -40, y: 60 }),
    灯光: prop(spotlight({ width: 260, height: 420 }), { x: -270, y: 200, opacity: 120 }),
    阿帅: person(
      {
        look: 'man',
        hair: 'neat',
        wear: 'shirt',
        colour: '#ffffff',
        skin: 'fair',
        marks: [],
        slots: Object.fromEntries(
          Object.entries(flaws).map(([name, picture]) => [
            name,
            name === '领带'
              ? { on: 'torso', picture, shown: false, y: 52, x: 8, width: 44, turn: 24 }
              : { on: 'head', picture, shown: false },
          ]),
        ),
      },
      { x: -40, y: -75, size: 1.6 },
    ),
    先问阿帅: area({ x: -40, y: -75, width: 250, height: 640 }),
    摄影师: person(
      { look: 'uncle', wear: 'checked', colour: '#4f9a7a', glasses: 'round', holds: 'camera' },
      { x: 250, y: -325, size: 1 },
    ),
    灯头: area({ x: -280, y: 380, width: 110, height: 110 }),
    垃圾桶: prop(bin, { x: -295, y: -380 }),
    先问垃圾桶: area({ x: -295, y: -380, width: 130, height: 160 }),
    盘子: prop(slot({ width: 170, height: 150 }), { y: -515 }),
    照片: prop(
      photo,
      { x: -40, y: -290, width: 520, hidden: true, zIndex: 40 },
      node('题', { y: 154 }, label('居民身份证', { size: 40, color: 0xffffff })),
    ),
    丑脸: prop(draw(160, 186, ugly), { inside: '照片', x: 126, y: -27, width: 198 }),
    说明: prop(
      draw(10, 10),
      { inside: '照片', x: -130, y: 20 },
      node('一', { y: 40 }, label('姓名：阿帅', { size: 40, color: 0x3b2f4a })),
      node('二', { y: -30 }, label('有效期：', { size: 40, color: 0x3b2f4a })),
    ),
    几年: words('', { inside: '照片', x: -130, y: -74, size: 56, color: 0xf8394b }),
    OverDaoJu: area({ x: 0, y: -515, width: 1, height: 1 }),
    ...queue.things,
    ...regret.things,
  },
  start: [run('ChuShi'), say('摄影师', '太帅！不像证件照！', 'angry'), handOver(finish('PlayGame')), say('摄影师', '变丑的给他，变帅的扔桶！')],
  touches: {
    阿帅: onTap(say('阿帅', '我能不能留点帅？', 'sad')),
    摄影师: onTap(sound('shutter'), say('摄影师', '证件照，越丑越标准！', 'sly')),
    垃圾桶: onTap(shake('垃圾桶', 0.3, 6), say('摄影师', '让人好看的，扔这儿！')),
  },
  lists: {
    ChuShi: [finish('clear'), reach('开拍'), ...Object.keys(flaws).map((name) => part('阿帅', name, false))],
    HuiFuNode: [finish('PlayGame')],
    ...worse,
  },
  items: byName(names, (name, i) => used(name, i + 1)),
  states: { win: ['开拍', ...numbers], other: [...numbers.map((number) => `-${number}`), '变帅'] },
  won: [
    say('摄影师', '完美！别动！', 'happy'),
    sound('shutter'),
    wait(0.3),
    sound('magic'),
    popUp('照片'),
    sound('typing'),
    type('几年', '二十年', 0.9),
    wait(0.4),
    play('阿帅', '哭'),
    say('阿帅', '这张…要用二十年？！', 'scared'),
    wait(0.6),
  ],
  lost: [
    play('阿帅', '得意'),
    sound('shutter'),
    regret.told,
    say('阿帅', '这还不够丑？！', 'scared'),
    wait(0.3),
  ],
  revived: [play('阿帅', '待机')],
  roads: {
    win: names.map(use),
    lose: [drag('梳子', '阿帅'), drag('口红', '阿帅'), drag('口红', '阿帅'), ...names.slice(2).map(use)],
  },
});
