/*
 * Builds a courtyard puzzle in which a bully demands money from an old man and the player wins by
 * dressing the old man in his boxing honours. Progress lives in the states '1' to '5': rubbing off
 * the dust reaches '1', which lets the key open the chest and add '2', and the three honours add
 * '3', '4' and '5' when they are dropped on him. The drawings at the top serve both as things to
 * drag and as what he wears afterwards. Handing over the purse is the way to lose.
 */
import { Level_15_86 } from '../../src/script/game/Game_15/Level_15_86';
import { icon } from '../art/icons';
import { tree } from '../art/landscape';
import { compose, draw } from '../art/picture';
import { prizeChest, sheet } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, faint, line } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  area, drag, dropped, fadeTo, freely, hide, inAnyOrder, level15, lose, meanwhile, moveHome, moveTo, onRub, onTake, onTap, person, play,
  popUp, prop, reach, risky, rub, say, shake, show, sound, tapped, WARNED, wear, win,
} from '../kit/level';

/**
 * The bright tone shared by the chain and the belt. Both are drawn twice, a darker and larger copy
 * first and the gold a little higher on top, so a thick edge shows below. The chain's pendant
 * spans y 64 to 104 in the dark tone and 66 to 98 in gold, which leaves 2 units of edge above and
 * 6 below.
 */
const gold = '#ffc83d';
const chain = draw(150, 110, line('M10 10 C20 96 130 96 140 10', '#c98a12', 16), line('M10 8 C20 92 130 92 140 8', gold, 10), disc(75, 84, 20, '#c98a12'), disc(75, 82, 16, gold));
const belt = draw(210, 84, box(0, 22, 210, 42, 12, '#8a2434'), box(0, 20, 210, 38, 12, '#c5384a'), disc(105, 42, 41, '#c98a12'), disc(105, 39, 39, gold), disc(105, 39, 28, '#ffe694'));
const poster = compose([
  { picture: sheet({ width: 190, height: 230, lined: false }), x: 0, y: 0 },
  { picture: draw(166, 60, box(0, 0, 166, 60, 6, '#c5384a')), x: 12, y: 14 },
  { picture: icon('boxing-glove'), x: 35, y: 88, width: 120, height: 120 },
]);
/**
 * Six overlapping discs that reach from x 14 to 270 and y 2 to 206, so nothing is cut off by the
 * 280 by 230 canvas. The cloud is wider than the 230 of the chest it lies on. The exclamation
 * marks are for the type checker, which sees the inner arrays as plain number lists whose items
 * may be absent.
 */
const dust = draw(280, 230, faint(0.75, [[60, 70, 46], [130, 46, 44], [210, 74, 52], [70, 150, 56], [150, 130, 62], [222, 156, 48]].map(([x, y, r]) => disc(x!, y!, r!, '#b9aca6'))));
const spark = icon('sparkles', { size: 62 });

/**
 * Slots on the old man, not shown until wear() names them. The keys also type the "on" argument of
 * worn, so renaming one breaks the calls that use it. These are separate from the props that get
 * dragged: the chain is 130 wide as a prop and 104 once worn, and hide(item) in worn keeps both
 * from being seen together.
 */
const honours = {
  金链子: { on: 'torso', picture: chain, shown: false, y: 78, width: 104, under: 'head' },
  腰带: { on: 'torso', picture: belt, shown: false, y: 20, width: 128, under: 'head' },
  奖杯: { on: 'handRight', picture: icon('trophy'), shown: false, y: 26, width: 84, upright: true },
} as const;

/**
 * One list for both the win condition and worn, so the two can't drift apart. The honours may go
 * on in any order, so each of the three drops has to be able to end the level. With '1' and '2'
 * reached, chain, trophy, belt adds '3', '5', '4', and the belt is the one that completes the
 * list.
 */
const done = ['1', '2', '3', '4', '5'] as const;
/** What he once wore goes back to its place on him. */
const worn = <const I extends string>(item: I, place: 'c10' | 'c11' | '爷爷', on: keyof typeof honours, state: '3' | '4' | '5', words: string) =>
  inAnyOrder(
    done,
    dropped<'c10' | 'c11' | '爷爷', '3' | '4' | '5', I | '爷爷'>(
      place,
      { adds: [state] },
      hide(item),
      sound('magic'),
      wear('爷爷', on, on),
      play('爷爷', '得意'),
      say('爷爷', words, 'sly'),
    ),
    win(),
  );

/**
 * The key has two entries for the chest: the one that needs '1' comes first, and the plain one
 * answers while the dust is still there. Moving the flowerpot changes no state, and the winning
 * road leaves it out. The chain and the belt land on c10 and c11, two areas with the same position
 * and size as each other, while the trophy lands on the old man himself. The losing road gives the
 * purse twice, because the first time brings a warning, which is why WARNED is listed among the
 * states.
 */
export default level15(86, {
  name: '别惹这位爷爷',
  title: '帮爷爷赶走收保护费的',
  hint: '墙角的旧箱子有故事：擦掉灰，用花盆后面的钥匙打开，给爷爷穿戴整齐！',
  answer: ['混混敢欺负老爷爷，', '可不敢惹老拳王！'],
  room: room('courtyard', { furnished: false }),
  music: 'tense',
  script: component(Level_15_86),
  things: {
    桃树: prop(tree({ width: 230, colour: '#f2a0b5' }), { x: 310, y: -40 }),
    s9: prop(poster, { x: -306, y: -22, width: 130, angle: -5, hidden: true }, node('赛名', { y: 51, color: 0xfff1b8 }, label('拳王赛', { size: 32 }))),
    钥匙: prop(icon('old-key'), { x: -264, y: -216, width: 84, angle: 30 }),
    花盆: prop(icon('potted-plant'), { x: -318, y: -205, width: 120 }),
    旧箱子: prop(prizeChest({ width: 230 }), { x: -215, y: -500 }),
    开箱子: prop(prizeChest({ width: 230, open: true }), { x: -215, y: -490, hidden: true }),
    灰尘: prop(dust, { x: -215, y: -490 }),
    c3: prop(spark, { x: -330, y: -400, hidden: true }),
    c4: prop(spark, { x: -100, y: -410, hidden: true }),
    c5: prop(spark, { x: -215, y: -340, hidden: true }),
    c6: prop(spark, { x: -330, y: -560, hidden: true }),
    c7: prop(spark, { x: -95, y: -560, hidden: true }),
    爷爷: person({ look: 'grandpa', slots: honours }, { x: -40, y: -230 }),
    c10: area({ x: -40, y: -230, width: 200, height: 340, active: false }),
    c11: area({ x: -40, y: -230, width: 200, height: 340, active: false }),
    混混: person('thug', { x: 225, y: -220, scaleX: -1 }),
    金链子完整: prop(chain, { x: -20, y: -482, width: 130, hidden: true }),
    腰带拖动点: prop(belt, { x: 5, y: -582, width: 180, hidden: true }),
    奖杯拖动点: prop(icon('trophy'), { x: 150, y: -505, width: 110, hidden: true }),
    钱包: prop(icon('purse'), { x: 270, y: -560, width: 100 }),
    拳头: prop(icon('boxing-glove'), { x: -20, y: -170, width: 190, scaleX: -1, hidden: true }),
    砰: prop(icon('collision'), { x: 215, y: -110, width: 300, hidden: true }),
  },
  start: [say('混混', '老头，交保护费！', 'angry'), say('爷爷', '别欺负老人家…', 'sad')],
  touches: {
    灰尘: freely(onRub(0.4, sound('rub'), fadeTo('灰尘', 0), hide('灰尘'), reach('1'))),
    花盆: onTake(sound('slide'), moveTo('花盆', { x: -330, y: -330 }, 0.3)),
    混混: onTap(say('混混', '看什么看？加五十！', 'angry')),
    s9: onTap(say('爷爷', '海报上那拳头，是我的。', 'sly')),
    旧箱子: onTap(shake('旧箱子', 0.3), sound('knock'), say('爷爷', '锁着呢。钥匙放哪儿了？')),
  },
  items: {
    爷爷: [tapped({ if: ['2'] }, say('爷爷', '当年，我可是练过的。', 'sly')), tapped({}, say('爷爷', '那箱子，好久没碰了…'))],
    钥匙: [
      dropped('旧箱子', { if: ['1'], adds: ['2'] }, hide('钥匙', '旧箱子'), sound('door'), show('开箱子'), say('爷爷', '三十年没打开过了…', 'surprised')),
      dropped('旧箱子', {}, say('爷爷', '灰太厚，找不着锁眼。')),
    ],
    金链子完整: [
      ...worn('金链子完整', 'c10', '金链子', '3', '还合身。'),
      dropped('混混', {}, say('混混', '这链子…怎么有点眼熟？', 'scared')),
    ],
    腰带拖动点: worn('腰带拖动点', 'c11', '腰带', '4', '就是肚子大了点。'),
    奖杯拖动点: worn('奖杯拖动点', '爷爷', '奖杯', '5', '八八年，全国冠军。'),
    s9: [
      dropped('爷爷', {}, moveHome('s9'), say('爷爷', '海报上那拳头，是我的。', 'sly')),
      dropped('混混', {}, moveHome('s9'), say('混混', '就你？还拳王？', 'sly')),
    ],
    钱包: [
      ...risky('钱包', '混混', ['爷爷', '给了这回，还有下回！'], hide('钱包'), sound('coin'), say('混混', '才这么点？下个月翻倍！', 'angry'), lose()),
      dropped('爷爷', {}, say('爷爷', '我揣着，他更惦记！')),
    ],
  },
  states: { win: done, other: [WARNED] },
  won: [
    play('混混', '惊讶'),
    say('混混', '您…您是铁拳老王？！', 'scared'),
    show('拳头'),
    moveTo('拳头', { x: 190, y: -110 }, 0.15),
    sound('crash'),
    popUp('砰', 0.1),
    meanwhile(play('混混', '头晕')),
    moveTo('混混', { x: 620, y: 520 }, 0.6),
    hide('砰', '拳头'),
    say('爷爷', '哎哟，我的老腰！', 'surprised'),
    play('爷爷', '躺', 1.6),
  ],
  lost: [play('混混', '大笑'), play('爷爷', '难过'), say('爷爷', '这个月只能喝粥了…', 'sad')],
  revived: [play('混混', '待机'), say('爷爷', '钱没了，力气还在！', 'angry')],
  roads: {
    win: [
      rub('灰尘'),
      drag('钥匙', '旧箱子'),
      drag('金链子完整', 'c10'),
      drag('腰带拖动点', 'c11'),
      drag('奖杯拖动点', '爷爷'),
    ],
    lose: [drag('钱包', '混混'), drag('钱包', '混混')],
  },
});
