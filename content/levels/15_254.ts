/*
 * Has the player sort fourteen pieces of luggage into two trays at a customs desk, one for what
 * may pass and one for what is taken. A single table gives the picture, the right tray and the
 * officer's remark for a piece. The queue, the checklist, the drop rules, the states needed to win
 * and both test roads are derived from it. A correct drop reaches the state named after the piece
 * and ticks it off, while other drops send it back. Adding luggage therefore mostly means adding a
 * row.
 */
import { Level_15_254 } from '../../src/script/game/Game_15/Level_15_254';
import { counter } from '../art/furniture';
import { icon } from '../art/icons';
import { cloud } from '../art/landscape';
import { draw, type Picture } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { component, label, node, ref } from '../kit';
import {
  blunder, byName, checklist, deal, dropped, finish, handedOut, handOver, level15, meanwhile, moveHome, moveTo, onTap, person,
  play, prop, raise, reach, say, shake, sound, turnTo, wait,
} from '../kit/level';

/**
 * The yellow stroke has two separate parts and covers just the ends of the rod. At 21 against 17
 * it stands out by 2 on either side, which makes the ends look like caps.
 */
const rod = draw(
  150,
  150,
  line('M18 132L132 18', '#d9303e', 17),
  line('M18 132L40 110M110 40L132 18', '#ffc83d', 21),
  line('M48 94L96 46', '#ff7a6b', 5),
);
/**
 * The teeth step 16 right and 16 down, from (78, 24) to (126, 72), so they follow the slanted head
 * that runs from (74, 24) to (128, 78).
 */
const rake = draw(
  150,
  150,
  line('M20 134L104 50', '#a5663f', 13),
  line('M74 24L128 78', '#8f9bb5', 16),
  [0, 1, 2, 3].map((i) => line(`M${78 + i * 16} ${24 + i * 16}l20 -18`, '#c3ccdd', 8)),
);
/**
 * The two discs overlap between y 62 and y 80, so they join into one body, and the red band
 * starting at y 76 crosses that joint.
 */
const gourd = draw(
  110,
  150,
  line('M55 22q10 -16 22 -8', '#5d8a3a', 8),
  disc(55, 52, 28, '#e08a2e'),
  disc(55, 104, 42, '#f2a64e'),
  oval(42, 94, 9, 18, '#ffd08a'),
  line('M34 76Q55 88 76 76', '#d9303e', 9),
);
/**
 * The handle begins at y 96, above the leaf's lower tip at y 104, and is drawn first so that the
 * leaf hides where they meet.
 */
const fan = draw(
  140,
  150,
  line('M70 96V146', '#a5663f', 11),
  path('M70 104Q2 96 8 44Q34 2 70 6Q106 2 132 44Q138 96 70 104z', '#5dab4f'),
  line('M70 102V14M70 102L28 28M70 102L112 28', '#9fd884', 6),
);

/**
 * These words are also the names of the two tray props and the targets of the drop rules. Renaming
 * one means renaming it in the things, the touches and the table as well.
 */
type Way = '放行' | '没收';

/** What the pilgrims bring, where it goes, and what the officer says to that. */
const luggage = {
  经书: [icon('scroll'), '放行', '学习资料，过！'],
  金箍棒: [rod, '没收', '一万三千斤，超重！'],
  饭钵: [icon('bowl-with-spoon'), '放行', '吃饭的家伙，过！'],
  钉耙: [rake, '没收', '管制刀具！没收！'],
  袈裟: [icon('kimono'), '放行', '换洗衣服，过！'],
  桃子: [icon('peach'), '没收', '水果不能带！'],
  芭蕉扇: [fan, '放行', '不用电的，过！'],
  葫芦: [gourd, '没收', '液体超标！里面有人？'],
  身份证: [icon('identification-card'), '放行', '五百岁？显年轻，过！'],
  筋斗云: [cloud({ width: 150 }), '没收', '无人机？没登记！'],
  佛珠: [icon('prayer-beads'), '放行', '保平安的，过！'],
  火种: [icon('fire'), '没收', '明火！快灭了！'],
  草鞋: [icon('thong-sandal'), '放行', '十万八千里，磨平了，过！'],
  爆竹: [icon('firecracker'), '没收', '会炸的！没收！'],
} as const satisfies Record<string, readonly [Picture, Way, string]>;
type Name = keyof typeof luggage;
/**
 * Object.keys returns plain strings, hence the cast. None of the keys looks like an integer, so
 * they come in the order of the table.
 */
const names = Object.keys(luggage) as Name[];
const pictures = byName(names, (name) => luggage[name][0]);
/**
 * The y of -505 lies on the conveyor belt, which is 120 high around -545 and so reaches up to
 * -485. Move the two together.
 */
const queue = handedOut(pictures, { y: -505, frame: 'DaoJuKuang', fades: true });
const seen = checklist(pictures, { y: 515 });

/** Who misses what is taken. */
const owners: Partial<Record<Name, '悟空' | '八戒'>> = { 金箍棒: '悟空', 筋斗云: '悟空', 桃子: '悟空', 钉耙: '八戒' };

/**
 * Builds the six drop rules of one piece: right tray, wrong tray, the officer and the three
 * pilgrims. Just the first reaches a state; the other five move the piece home, so a mistaken drop
 * never loses luggage.
 */
const checked = (name: Name) => {
  const [, way, verdict] = luggage[name];
  // Undefined for pieces nobody mourns, and then an empty list stands where the sad and the normal
  // pose would go. For 钉耙 it is 八戒, who looks sad until the officer has spoken.
  const owner = owners[name];
  // The tray that is wrong for this piece. 桃子 belongs in 没收, so this is 放行 and the officer
  // objects; for 经书 it is 没收 and 悟空 wants it back.
  const other = way === '放行' ? '没收' : '放行';
  // Order matters in the first rule. The state is reached and the piece ticked before it is
  // destroyed, PlayGame is sent before the remark and updateGameWin after it, so whatever the
  // latter sets off waits until the officer has finished.
  return [
    dropped(
      way,
      {},
      reach(name),
      seen.tick(name),
      finish('destroy'),
      sound(way === '放行' ? 'right' : 'thud'),
      meanwhile(shake(way, 0.3, 5)),
      owner ? play(owner, '难过') : [],
      handOver(finish('PlayGame')),
      say('关员', verdict, way === '放行' ? 'happy' : 'angry'),
      owner ? play(owner, '待机') : [],
      finish('updateGameWin'),
    ),
    dropped(
      other,
      {},
      sound('wrong'),
      moveHome(name, 0.2),
      blunder(way === '放行' ? say('悟空', '这能带！还给俺！', 'angry') : say('关员', '站住！这也敢带？', 'angry')),
    ),
    dropped('关员', {}, moveHome(name, 0.2), say('关员', '别塞给我！放桌上！', 'angry')),
    ...(['悟空', '八戒', '师父'] as const).map((pilgrim) => dropped(pilgrim, {}, moveHome(name, 0.2), say(pilgrim, '嘘！她盯着咱呢！', 'sly'))),
  ];
};

/**
 * The coloured front ends at y 134 and the dark body at y 150, so a strip of 16 shows below as
 * thickness. The slot ends at y 60, which leaves the front below it free for the label that the
 * props add.
 */
const tray = (colour: `#${string}`, dark: `#${string}`) =>
  draw(
    230,
    150,
    box(0, 40, 230, 110, 18, dark),
    box(0, 30, 230, 104, 18, colour),
    box(14, 20, 202, 40, 14, dark),
    box(22, 30, 186, 26, 10, '#2a2440'),
  );
/**
 * Thirteen slanted ribs, 60 apart, start at x 10 and end at x 730, so they fill the width of 750.
 */
const belt = draw(
  750,
  120,
  box(0, 0, 750, 120, 0, '#4a4560'),
  box(0, 0, 750, 12, 0, '#8f88a8'),
  box(0, 108, 750, 12, 0, '#2a2440'),
  Array.from({ length: 13 }, (_, i) => line(`M${i * 60 + 10} 16L${i * 60 - 14} 104`, '#5d5878', 5)),
);
const scanner = draw(
  110,
  90,
  path('M55 8Q100 8 100 62H10Q10 8 55 8z', '#f8394b'),
  box(0, 58, 110, 30, 8, '#4a4560'),
  oval(40, 34, 10, 15, '#ffb0a8'),
);

/**
 * All the names together form the win list, so winning takes every piece in its right tray. The
 * lose road deals each piece to the opposite one. Left and right are spoken of by the officer, so
 * the trays must keep their sides. In the won list the layers are raised before the master moves,
 * so the order of drawing is settled by the time he reaches the tray.
 */
export default level15(254, {
  name: '取经团过海关',
  title: '取完经回国，先过海关！',
  recommend: true,
  hint: '纸、珠子、扇子、衣服鞋子、饭碗都能带。刀棍、水果、液体，会飞会着火的，一律没收！',
  answer: ['能读能穿能吃饭的，放行。', '会飞会打会着火的，没收！'],
  room: room('lobby', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 150, totalStep: 3 },
  script: component(Level_15_254, { DaoJuNode: ref('没来的') }),
  things: {
    ...seen.things,
    牌子: prop(
      signboard({ width: 300, colour: '#2f6fb8' }),
      { y: 335 },
      node('字', { y: 4 }, label('海关检查', { size: 42, color: 0xffffff })),
    ),
    八戒: person('pigMonk', { x: -265, y: 70, size: 0.95 }),
    悟空: person('monkeyKing', { x: -110, y: 60, size: 1 }),
    师父: person('monk', { x: 60, y: 70, size: 0.95 }),
    关员: person('policewoman', { x: 245, y: 85, size: 0.95 }),
    柜台: prop(counter({ width: 250, height: 190 }), { x: 255, y: -130 }),
    警灯: prop(scanner, { x: 330, y: -2, width: 70 }),
    放行: prop(
      tray('#43b96a', '#2c8a4a'),
      { x: -170, y: -265 },
      node('字', { y: -30 }, label('放行', { size: 46, color: 0xffffff })),
    ),
    没收: prop(
      tray('#e8505b', '#b0303c'),
      { x: 170, y: -265 },
      node('字', { y: -30 }, label('没收', { size: 46, color: 0xffffff })),
    ),
    传送带: prop(belt, { y: -545 }),
    ...queue.things,
  },
  start: [
    say('师父', '阿弥陀佛，终于回国了。'),
    say('关员', '行李，一件一件过！'),
    handOver(finish('PlayGame')),
  ],
  touches: {
    师父: onTap(say('师父', '贫僧只带了一身肉…')),
    悟空: onTap(say('悟空', '俺会七十二变，查不着！', 'sly')),
    八戒: onTap(say('八戒', '别看我！我办过检疫！', 'scared')),
    关员: onTap(say('关员', '能带放左边，不能放右边。')),
    放行: onTap(shake('放行', 0.3, 5)),
    没收: onTap(shake('没收', 0.3, 5)),
    警灯: onTap(sound('alarm'), shake('警灯', 0.3, 8)),
  },
  items: byName(names, checked),
  states: { win: names },
  won: [
    play('悟空', '欢呼'),
    say('悟空', '过关喽！回花果山！', 'happy'),
    sound('alarm'),
    shake('警灯', 0.8, 14),
    say('关员', '等等！有肉制品！', 'angry'),
    play('悟空', '惊讶'),
    play('八戒', '发抖'),
    say('关员', '吃了长生不老？没收！', 'angry'),
    sound('boing'),
    raise('师父'),
    raise('没收', 2),
    meanwhile(turnTo('师父', 14, 0.4)),
    moveTo('师父', { x: 170, y: -60 }, 0.5),
    meanwhile(play('悟空', '哭'), play('八戒', '大笑')),
    say('师父', '悟空！救我！', 'scared'),
    wait(0.4),
  ],
  lost: [
    sound('alarm'),
    play('师父', '哭'),
    say('关员', '全体回西天，重新排队！', 'angry'),
    say('八戒', '十万八千里啊…', 'sad'),
    wait(0.3),
  ],
  revived: [play('师父', '待机'), say('关员', '别走了，接着查！')],
  roads: {
    win: [deal(byName(names, (name) => luggage[name][1]))],
    lose: [deal(byName(names, (name) => (luggage[name][1] === '放行' ? '没收' : '放行')))],
  },
});
