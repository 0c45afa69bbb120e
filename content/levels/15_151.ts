/*
 * Builds a park puzzle in which seven idlers must be roused before the radio will start. Most are
 * roused by an item through moves(), which adds the state, uses up the item, stops the idler's tap
 * line and calls finish('updateGame'); the laptop and the phone spell out similar steps
 * themselves. For the other idlers lost() fills in a grumble from the old man, leaving out those
 * who have a reply of their own: the alarm clock names two, so five get the grumble. Once states
 * '1' to '7' are in, taps on the radio go to the script, which steps it through its own states.
 */
import { Level_15_151 } from '../../src/script/game/Game_15/Level_15_151';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line } from '../art/shapes';
import { component } from '../kit';
import {
  drag, dropped, finish, handOver, hide, letTouch, level15, lose, meanwhile, moveBy, moveHome, moveTo, onKnocks, onTap,
  person, play, prop, reach, risky, say, shake, show, sound, tap, tapped, touchable, turnTo, wait, WARNED, type Acts,
} from '../kit/level';

/**
 * Both slabs are centred on the 170 width, the upper with 14 free on either side. The lower one
 * begins at 20, above the upper one's bottom edge at 24, so the two overlap and no seam shows. The
 * plinth shares x 265 with the statue, so the two must be moved together.
 */
const plinth = draw(170, 60, box(14, 0, 142, 24, 6, '#c9c3d6'), box(0, 20, 170, 34, 8, '#aaa3bd'));
/**
 * Shapes are listed from back to front: the disc of radius 18 has to follow the one of radius 38
 * with the same centre, or it would be covered. The red disc ends at y 50 and the large one starts
 * at 60, which keeps them apart.
 */
const speaker = draw(
  120,
  150,
  box(0, 0, 120, 150, 16, '#46415f'),
  disc(60, 98, 38, '#6b648f'),
  disc(60, 98, 18, '#2d2947'),
  disc(60, 32, 18, '#f8554b'),
);

/**
 * The ring comes from stacked discs, not from a stroke: radius 48 over 56 leaves a white rim of 8,
 * and radius 34 over 48 leaves a glowing band of 14. The stand is drawn first because its pole
 * starts at 110, just inside the outer disc's lower edge at 114. The dark box is centred on the
 * discs at (60, 58).
 */
const ringLight = draw(
  120,
  170,
  line('M60 110V160M60 146L36 166M60 146L84 166', '#46415f', 8),
  disc(60, 58, 56, '#ffffff'),
  disc(60, 58, 48, '#ffe9a8'),
  disc(60, 58, 34, '#8a84a8'),
  box(48, 34, 24, 48, 6, '#3b3559'),
);

/** Everybody who is to exercise, and where he was found. */
const crowd = ['胖叔', '大妈', '码农', '雕像', '小孩', '网红', '小狗'] as const;
/**
 * Puts the seven plays into one meanwhile(), so the crowd changes as a group and not one after
 * another. The old man is not in the crowd, which is why the won list gives him a play() of his
 * own after the dance and the surprise.
 */
const all = (animation: string) => meanwhile(...crowd.map((name) => play(name, animation)));

/** What gets somebody going. */
const moves = <const I extends string, const T extends string, const S extends string>(
  item: I,
  who: T,
  state: S,
  ...acts: Acts<I | T | '爷爷', never, never>[]
) =>
  dropped<T, S, I | T | '爷爷'>(
    who,
    { adds: [state] },
    hide(item),
    // What he says to a tap is over, too.
    touchable(who, false),
    sound('pop'),
    play(who, '开心'),
    finish('updateGame'),
    acts,
  );

/** On whom a thing is lost. */
const lost = (...found: readonly (typeof crowd)[number][]) =>
  crowd.filter((who) => !found.includes(who)).map((who) => dropped(who, {}, say('爷爷', '这招对他没用！', 'angry')));

/**
 * Shared by the script's mustStates, the condition on the radio and the win list, so that the
 * three cannot drift apart. The numbers belong to the idlers: '1' 胖叔, '2' 大妈, '3' 码农, '4' 雕像, '5'
 * 小孩, '6' 网红, '7' 小狗. It is a readonly tuple, so the two lists that need a plain array spread it
 * into a new one.
 */
const all7 = ['1', '2', '3', '4', '5', '6', '7'] as const;

/**
 * The radio needs two taps once everyone is up, as the winning road shows: from 关 to 摇篮曲, whose
 * list ends with letTouch(true) so that a further tap can be made, then to 早操, which supplies the
 * last win state. Its guarded tap stands before the unguarded one, which answers while somebody is
 * still idle. The loudspeaker is risky(): the first drop warns and the second loses. At the end
 * the crowd leaves at staggered speeds, 0.9 + (i % 3) × 0.25, so 0.9, 1.15 and 1.4 seconds in
 * turn, then 0.9 again for the fourth.
 */
export default level15(151, {
  name: '全民早操',
  title: '叫齐七个懒虫，开收音机做操',
  hint: '睡的叫醒，玩手机的没收，网红要打光，敲代码的帮他多敲几下电脑，雕像嘛…投个币。都精神了就开收音机！',
  answer: ['每个懒虫，都有一个开关。', '人齐了，再开收音机！'],
  room: room('park'),
  music: 'playful',
  data: { downTimeNum: 120, mustStates: [...all7], optionalStates: ['收音机_State_早操'] },
  script: component(Level_15_151),
  things: {
    底座: prop(plinth, { x: 265, y: -325 }),
    胖叔: person('uncle', { x: -275, y: -190, size: 0.65, plays: '睡觉' }),
    大妈: person('auntie', { x: -95, y: -185, size: 0.65, plays: '思考' }),
    码农: person('clerk', { x: 85, y: -190, size: 0.65, plays: '难过' }),
    电脑: prop(icon('laptop'), { x: 85, y: -215, width: 100 }),
    雕像: person(
      { look: 'scholar', skin: '#cfcadb', hairColour: '#a8a2ba', colour: '#d9d4e4', second: '#b9b3ca', marks: [] },
      { x: 265, y: -170, size: 0.65 },
    ),
    小孩: person('fatBoy', { x: -215, y: -425, size: 0.75, plays: '得意' }),
    手机: prop(icon('mobile-phone'), { x: -165, y: -450, width: 56 }),
    网红: person('beauty', { x: -45, y: -405, size: 0.62, plays: '害羞' }),
    小狗: person('dog', { x: 110, y: -475, size: 0.75, plays: '睡觉' }),
    爷爷: person({ look: 'grandpa', wear: 'tracksuit', colour: '#f8394b' }, { x: 285, y: -430, size: 0.72 }),
    收音机: prop(icon('radio'), { x: 195, y: -575, width: 100, voice: 'man' }),
    就点它: prop(icon('backhand-index-pointing-down'), { x: 195, y: -490, width: 80, hidden: true }),
    闹钟: prop(icon('alarm-clock'), { x: -35, y: -582, width: 80 }),
    骨头: prop(icon('bone'), { x: -225, y: -585, width: 80 }),
    扇子: prop(icon('folding-hand-fan'), { x: -130, y: -580, width: 84 }),
    补光灯: prop(ringLight, { x: -320, y: -572, width: 72 }),
    硬币: prop(icon('coin'), { x: 55, y: -585, width: 70 }),
    音箱: prop(speaker, { x: -332, y: -350, width: 72 }),
    拖鞋: prop(icon('thong-sandal'), { x: -300, y: 520, width: 110, hidden: true }),
  },
  lists: {
    开启收音机: [sound('bell'), show('就点它'), shake('收音机', 0.6, 10)],
    收音机_State_摇篮曲: [
      all('思考'),
      say('收音机', '睡吧～睡吧～小宝贝～'),
      say('爷爷', '谁点的摇篮曲？换台！', 'angry'),
      all('待机'),
      letTouch(true),
    ],
  },
  start: [say('爷爷', '早操！都动起来！', 'angry')],
  touches: {
    电脑: onKnocks(
      3,
      [sound('typing'), meanwhile(shake('电脑', 0.3, 14)), say('码农', '别敲！要死机了！', 'scared')],
      sound('crash'),
      hide('电脑'),
      touchable('码农', false),
      play('码农', '开心'),
      reach('3'),
      finish('updateGame'),
      say('码农', '我还没保存！', 'scared'),
    ),
    码农: onTap(say('码农', '等我敲完这行代码…', 'sad')),
    胖叔: onTap(say('胖叔', '呼…再睡五分钟…')),
    雕像: onTap(sound('knock')),
    网红: onTap(say('网红', '光线不好，不营业！')),
    大妈: onTap(say('大妈', '空着手，怎么跳？')),
    小孩: onTap(say('小孩', '别吵！就剩我俩了！', 'happy')),
    小狗: onTap(say('小狗', '呼…汪…呼…')),
    爷爷: onTap(say('爷爷', '一个都不能少！', 'angry')),
  },
  items: {
    闹钟: [
      moves('闹钟', '胖叔', '1', sound('alarm'), say('胖叔', '我迟到了？！', 'surprised')),
      dropped('码农', {}, say('码农', '我就没睡过！', 'sad')),
      ...lost('胖叔', '码农'),
    ],
    扇子: [moves('扇子', '大妈', '2', say('大妈', '跳舞？我领舞！', 'happy')), ...lost('大妈')],
    硬币: [moves('硬币', '雕像', '4', sound('coin'), say('雕像', '谢谢老板！', 'happy')), dropped('爷爷', {}, say('爷爷', '早操不收费！', 'angry')), ...lost('雕像')],
    手机: [
      tapped({ adds: ['5'] }, sound('pop'), hide('手机'), touchable('小孩', false), play('小孩', '开心'), finish('updateGame'), say('小孩', '我马上就赢了！', 'angry')),
      // Whoever carries it away takes it too.
      dropped('爷爷', {}, hide('手机')),
    ],
    补光灯: [moves('补光灯', '网红', '6', say('网红', '家人们，开播啦！', 'happy')), ...lost('网红')],
    骨头: [moves('骨头', '小狗', '7', say('小狗', '汪汪汪！', 'happy')), dropped('小孩', {}, say('小孩', '我又不是小狗！', 'angry')), ...lost('小狗', '小孩')],
    音箱: risky('音箱', '大妈', ['爷爷', '太吵了！楼上要扔拖鞋！'], lose()),
    收音机: [
      tapped({ if: all7 }, sound('click'), finish('switchState', '收音机'), handOver(finish('updateIsEnd'))),
      tapped({}, say('爷爷', '人没齐，不许开！', 'angry')),
    ],
  },
  itemData: { 收音机: { allState: ['关', '摇篮曲', '早操'] } },
  states: { win: [...all7, '收音机_State_早操'], other: [WARNED] },
  won: [
    hide('就点它'),
    all('跳舞'),
    play('爷爷', '跳舞'),
    say('收音机', '早操，现在开始！', 'happy'),
    wait(1.6),
    say('收音机', '插播：鸡蛋五毛！'),
    all('惊讶'),
    play('爷爷', '惊讶', 0.8),
    sound('whoosh'),
    all('跑'),
    meanwhile(...crowd.map((name, i) => moveBy(name, { x: -720 }, 0.9 + (i % 3) * 0.25))),
    wait(1),
    say('爷爷', '给我留一筐！', 'scared'),
    play('爷爷', '跑'),
    moveBy('爷爷', { x: -820 }, 1.1),
  ],
  lost: [
    sound('thunder'),
    meanwhile(shake('音箱', 0.8, 10)),
    play('爷爷', '发抖', 1),
    show('拖鞋'),
    moveTo('拖鞋', { x: 285, y: -300 }, 0.4),
    sound('slap'),
    turnTo('拖鞋', 70, 0.1),
    say('爷爷', '谁扔的拖鞋？！', 'angry'),
    play('爷爷', '头晕', 1.2),
  ],
  revived: [
    hide('拖鞋'),
    moveHome('音箱'),
    moveHome('拖鞋'),
    play('爷爷', '待机'),
    say('爷爷', '小声点，楼上在睡！'),
  ],
  roads: {
    win: [
      drag('闹钟', '胖叔'),
      drag('扇子', '大妈'),
      tap('电脑', 3),
      drag('硬币', '雕像'),
      drag('手机', '爷爷'),
      drag('补光灯', '网红'),
      drag('骨头', '小狗'),
      tap('收音机', 2),
    ],
    lose: [tap('收音机'), drag('音箱', '大妈'), drag('音箱', '大妈')],
  },
});
