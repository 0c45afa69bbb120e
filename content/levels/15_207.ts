/*
 * Sets up a puzzle in which eleven look-alike extras are tested with props until the odd one out
 * can be caught. Each test adds one numbered state and then reports a key of slips to the script
 * through finish, so the table here and the one in the script have to agree. Eight tests come from
 * a table, while the television and the sun are written by hand as states 9 and 10. With all ten
 * states present the baton can catch him, and the net adds the same final state, 抓到.
 */
import { Level_15_207, slips, type Slip } from '../../src/script/game/Game_15/Level_15_207';
import { potBelly, sixPack } from '../art/cast/bellies';
import { icon } from '../art/icons';
import { draw, type Picture } from '../art/picture';
import { spotlight } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, inside, line, oval, path } from '../art/shapes';
import { risers } from '../art/theatre';
import { component } from '../kit';
import {
  area, bone, bubble, byName, caption, checkWin, drag, dropped, fadeTo, finish, handOver, hide, level15, lift, lines,
  lose, meanwhile, moveBy, moveHome, moveTo, onTake, onTap, person, play, prop, reach, say, several, show, sound, tap, touchable, used,
} from '../kit/level';

/**
 * Shared by the figure and the two belly pictures, which would otherwise stand out as patches on
 * the body.
 */
const SKIN = '#dfe9ea';
/** Pale, rosy and smiling: what extras take for a monster. */
const monster = {
  look: 'man',
  skin: SKIN,
  hair: 'bowl',
  marks: ['rosy'],
  wear: 'suit',
  colour: '#3a3350',
  second: '#f8394b',
  mood: 'sly',
  animations: {
    daiji: 'idle',
    fangpi: 'toot',
    diantou: 'dance',
    zhixi: 'breathless',
    zhixi_dou: 'shiver',
    yujia: 'yoga',
    che: 'angry',
    che_dou: 'cry',
    duzi: 'shy',
    fuji: 'flex',
    dian: 'electrified',
  },
} as const;
/**
 * The names under during must be keys of monster.animations, since they tie each belly to the
 * movement it is shown in. These slots stay apart from monster because 真伪人 is built from monster
 * alone.
 */
const undressed = {
  slots: {
    肚子: { on: 'torso', picture: potBelly(SKIN), over: 'torso', during: ['duzi'] },
    腹肌: { on: 'torso', picture: sixPack(SKIN), over: 'torso', during: ['fuji'] },
  },
} as const;

/**
 * Each entry ends up in two node names, one for the figure and one for its bubble, and the bubble
 * refers back to its figure as 群演 plus the entry.
 */
const extras = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一'] as const;
const BACK = 5;
/**
 * The first five stand in the upper row, from x -272 to 280 at y 30. The other six stand lower, at
 * y -170: index 5 gives -2.5 * 122 = -305 and index 10 gives 305. A different number of extras or
 * another BACK needs new centring offsets, 2 and 2.5 here.
 */
const extra = (_: string, i: number) =>
  person({ ...monster, ...undressed }, {
    inside: '伪人群体',
    ...(i < BACK ? { x: (i - 2) * 138 + 4, y: 30 } : { x: (i - BACK - 2.5) * 122, y: -170 }),
    anchorY: 0,
    size: 0.52,
    plays: 'daiji',
    also: Object.keys(monster.animations),
  });

const mat = draw(110, 84, box(30, 10, 78, 50, 8, '#8b62bf'), disc(32, 42, 32, '#a47fd6'), disc(32, 42, 20, '#8b62bf'), disc(32, 42, 9, '#a47fd6'));
const plank = draw(120, 84, box(2, 18, 116, 50, 6, '#d9a05f'), line('M10 34H64M80 34H110M10 50H40M54 50H110', '#b5764a', 4));
/**
 * Drawn once for two places: the prop that is dragged and the slot on nv's hip, which is switched
 * off when the baton is used too early a second time.
 */
const baton = draw(60, 130, box(18, 62, 24, 66, 9, '#3b3350'), box(15, 10, 30, 56, 8, '#5f6a8c'), box(18, 0, 6, 14, 2, '#c9d4e6'), box(36, 0, 6, 14, 2, '#c9d4e6'), path('M34 18L20 42H30L26 60L42 34H32z', '#ffd02f'));
const racket = oval(75, 72, 66, 70, '#f8394b');
/**
 * The inner oval is 11 smaller than the racket in both radii, which leaves an even red rim. The
 * wires run across the full width, so they need inside to cut them off at that oval.
 */
const swatter = draw(
  150,
  250,
  box(64, 134, 22, 114, 10, '#3b3350'),
  racket,
  inside(oval(75, 72, 55, 59, '#e9f6ff'), oval(75, 72, 55, 59, '#e9f6ff'), line('M35 0V150M55 0V150M75 0V150M95 0V150M115 0V150M0 32H150M0 52H150M0 72H150M0 92H150M0 112H150', '#8fa6c9', 3)),
  path('M84 36L56 78H74L66 110L96 66H78z', '#ffc21f'),
);

const named = (text: string) => caption(text, -56, 25, 0x3a2f5a);
/** What the extras are tested with, by the states that it leaves. */
const tests = {
  算盘: [icon('abacus'), '算数', 'typing'],
  企划书: [icon('clipboard'), '企划书', 'slide'],
  烂苹果: [icon('red-apple'), '烂苹果', 'pop'],
  录音机: [icon('radio'), '录音机播放', 'magic'],
  憋气: [icon('diving-mask'), '憋气', 'bubbles'],
  瑜伽: [mat, '瑜伽', 'gong'],
  木板: [plank, '扯木板', 'crash'],
  吹气球: [icon('balloon'), '吹气', 'wind'],
} as const satisfies Record<string, readonly [Picture, keyof typeof slips, string]>;
type Name = keyof typeof tests;
/**
 * Object.keys returns string[], hence the cast. The order of the table carries meaning: index i
 * picks both the spot and the state, so 算盘 adds '1' and 吹气球 adds '8'. A new row would push into
 * '9', which the television already uses.
 */
const names = Object.keys(tests) as Name[];
/**
 * The states left by dragged props, without the sun's '10'. The baton compares the two lists to
 * tell a player who lacks just the sun from one who is done.
 */
const props = ['1', '2', '3', '4', '5', '6', '7', '8', '9'] as const;
const states = [...props, '10'] as const;
/**
 * Two rows of five, starting at x -118 to leave room for nv on the left. Index 8, the television,
 * gives column 3, so x 218 and y -525. Indexes from 10 on would land on top of the second row.
 */
const spot = (i: number) => ({ x: -118 + (i % 5) * 112, y: i < 5 ? -385 : -525 });

/** Net or baton, he is caught. */
const caught = [
  finish('lastNode', '小电网'),
  hide('小电网', '电棒'),
  sound('sizzle'),
  hide('伪人群体'),
  show('真伪人'),
  play('真伪人', 'dian', 1.3),
  lift('怕电'),
  checkWin(),
];

/**
 * The baton's rules go from narrow to broad, with the unconditional warning last. The rule for a
 * missing sun stands before the one for 怕电, so an early warning does not turn that near miss into
 * 触电. Once he is caught, 怕电 is lifted before checkWin, as it is not among the winning states. The
 * sun is made untouchable first, so a second tap cannot restart its fall. 录音机 is moved beside the
 * extras where the other tested props are hidden.
 */
export default level15(207, {
  name: '多了一个群演',
  title: '群演多了一个，揪出真伪人！',
  hint: '道具一样样拖给他们，太阳也能点：像人的就下班。最后剩下一个，马上用电网拍！',
  answer: ['像人的，都下班了。', '剩下那个，赶紧上电网！'],
  room: room('graveyard', { time: 'evening', sun: false }),
  music: ['恐怖背景音乐', 'sneaky', 0.5],
  data: { downTimeNum: 240 },
  script: component(Level_15_207),
  sounds: {
    放屁: { kind: 'tone', name: 'boing' },
    电击: { kind: 'tone', name: 'sizzle' },
    ...lines('man', 'sad', '我要去投诉你', ...Object.values<Slip>(slips).flatMap(({ him }) => him ?? [])),
    '3488.阿巴阿巴': { kind: 'speech', text: '阿巴阿巴', voice: 'man', mood: 'sad' },
    ...lines('woman', 'calm', ...Object.values<Slip>(slips).flatMap(({ her }) => her ?? [])),
  },
  things: {
    太阳: prop(icon('sun'), { x: 270, y: 470, width: 150 }),
    灯: prop(spotlight({ width: 300 }), { x: -240, y: 330 }),
    台阶: prop(risers(2, 200, '#8a6a8f'), { y: -40 }),
    伪人群体: area({ x: 0, y: 120, width: 750, height: 480 }),
    ...several(extras, '群演', extra),
    伪人群体消失: area({ x: 0, y: 120, width: 750, height: 480 }),
    真伪人: person(monster, { x: 60, y: -230, anchorY: 0, size: 0.85, plays: 'dian', hidden: true }),
    nv: person(
      {
        look: 'woman',
        hat: 'cap',
        wear: 'hoodie',
        colour: '#ffb02e',
        holds: 'megaphone',
        animations: { daiji: 'idle' },
        bones: { 电棒: { on: 'hips' } },
        slots: { 电棒: { on: '电棒', picture: baton, width: 34, x: -44, y: -14, turn: 20 } },
      },
      { x: -272, y: -585, anchorY: 0, size: 0.84, plays: 'daiji' },
    ),
    ...byName(names, (name, i) => prop(tests[name][0], { ...spot(i), height: 84 }, named(name))),
    电视关: prop(icon('television'), { ...spot(8), height: 84 }, named('电视')),
    电视开: prop(icon('television'), { x: 130, y: -200, width: 200, hidden: true, voice: 'robot' }),
    电棒: prop(baton, { ...spot(9), height: 90 }, named('电棒')),
    小电网: prop(swatter, { x: 110, y: -440, hidden: true }, caption('快拍他！', -150, 46, 0xc5283d)),
    伪人气泡: area({ width: 750, height: 1250, zIndex: 100 }),
    ...several(extras, '气泡', (who) => {
      // The place is taken out of the finished bubble so that it can be extended while the other
      // settings pass through untouched.
      const { place, ...paper } = bubble(`群演${who}`, { width: 330, height: 102 });
      // Putting inside last moves the bubble under 伪人气泡, whose zIndex of 100 lifts the bubbles
      // above the crowd, and keeps the rest of its place.
      return { ...paper, place: { ...place, inside: '伪人气泡' } };
    }),
    伪人气泡消失: area({ width: 750, height: 1250 }),
    失败: prop(draw(750, 1250, box(0, 0, 750, 1250, 0, '#1a1540')), { opacity: 120, hidden: true }),
    女SayNode: bubble('nv'),
  },
  start: [say('nv', '请了十个群演，咋站了十一个？', 'surprised')],
  touches: {
    太阳: onTake(touchable('太阳', false), sound('fall'), meanwhile(fadeTo('太阳', 0, 0.9)), moveBy('太阳', { y: -260 }, 0.9), reach('10'), handOver(finish('太阳下山'))),
    nv: onTap(say('nv', '天黑想下班的，才是真人！', 'sly')),
    伪人群体: onTap(say('nv', '光看没用，拿道具试！')),
  },
  items: {
    ...(Object.fromEntries(
      names.map((name, i) => [
        name,
        [
          dropped('伪人群体', { adds: [states[i]!] }, name === '录音机' ? meanwhile(moveTo(name, { x: 70, y: -215 }, 0.15)) : hide(name), sound(tests[name][2]), handOver(finish(tests[name][1]))),
          dropped('nv', {}, say('nv', '别试我！我是导演！', 'angry')),
        ],
      ]),
    ) as Record<Name, ReturnType<typeof dropped<'伪人群体' | 'nv', '1'>>[]>),
    电视关: dropped('伪人群体', { adds: ['9'] }, hide('电视关'), sound('click'), show('电视开'), say('电视开', '只要九九八！', 'happy'), handOver(finish('电视'))),
    电棒: [
      dropped('伪人群体', { if: states, adds: ['抓到'] }, caught),
      // The sun is no prop: who has tried all of these does not think of it.
      dropped('伪人群体', { if: props, unless: ['10'] }, moveHome('电棒'), say('nv', '还剩俩！太阳下山，谁急着下班？', 'sly')),
      dropped('伪人群体', { if: ['怕电'] }, finish('lastNode', '电棒'), used('电棒'), bone('nv', '电棒', false), handOver(finish('触电'))),
      dropped('伪人群体', { adds: ['怕电'] }, moveHome('电棒'), say('nv', '先别电！万一是真人呢？', 'scared')),
    ],
    小电网: [dropped('伪人群体', { adds: ['抓到'] }, caught)],
  },
  lists: {
    overGameAni1: [hide('小电网', '伪人群体'), sound('whoosh'), say('nv', '最后那个…溜了？！', 'scared'), lose()],
  },
  states: { win: [...states, '抓到'], other: ['怕电'] },
  won: [
    play('真伪人', '发抖'),
    say('真伪人', '别电！我也是来面试的！', 'scared'),
    play('nv', '惊讶', 0.6),
    say('nv', '真伪人？那咋没选上你？', 'surprised'),
    play('真伪人', '哭'),
    say('真伪人', '导演说我…演得不像！', 'sad'),
    play('真伪人', '哭', 1),
  ],
  lost: [hide('伪人群体'), show('失败'), sound('steps'), play('nv', '难过'), say('nv', '全跑了，这戏没法拍了！', 'sad')],
  revived: [play('nv', 'daiji'), say('nv', '盒饭加鸡腿，都回来了！', 'happy')],
  roads: {
    win: [...names.map((name) => drag(name, '伪人群体')), drag('电视关', '伪人群体'), tap('太阳'), drag('小电网', '伪人群体')],
    lose: [drag('算盘', '伪人群体'), drag('电棒', '伪人群体'), drag('电棒', '伪人群体')],
  },
});
