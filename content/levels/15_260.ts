/*
 * Three steps have to follow one another to quieten a drilling neighbour: pull the lever, cut the
 * cable, light the grill. Each is remembered as a state that the next one asks for, except the
 * last, which calls win directly. Two dangerous mistakes, cutting under power and burning the
 * cable, first leave a state as a warning and lose when repeated. Rules for the same target are
 * tried from the top, so the special cases stand before the general ones.
 */
import { Level_15_260 } from '../../src/script/game/Game_15/Level_15_260';
import { bed } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { pocketLighter } from '../art/props';
import { room } from '../art/rooms';
import { box, line, path } from '../art/shapes';
import { component } from '../kit';
import {
  drag, dropped, finish, hide, level15, lose, meanwhile, moveHome, moveTo, onTake, onTap, person, play, popUp, prop, put,
  quake, reach, say, several, shake, show, sound, tap, tapped, wait, win,
} from '../kit/level';

/**
 * The bit points left, towards the wall between the flats. The other uses turn or flip this
 * picture, so redrawing it the other way round would reverse them as well.
 */
const drill = draw(
  190,
  120,
  box(0, 40, 60, 10, 4, '#8f9bb5'),
  path('M56 30L84 18V72L56 60z', '#5a6480'),
  box(80, 12, 84, 66, 16, '#f8c22e'),
  box(92, 24, 50, 12, 6, '#fff3b8'),
  path('M112 70H148L156 118H116z', '#3b2f4a'),
);
/**
 * Joints every 62 from the top: the last of the 21 is at 20 * 62 = 1240, just inside the 1250.
 */
const wall = draw(44, 1250, box(0, 0, 44, 1250, 0, '#9a8f86'), Array.from({ length: 21 }, (_, i) => line(`M2 ${i * 62}H42`, '#b5aba2', 4)));
/**
 * Its middle is at x 10. The drill at x 90 is 160 wide, so its tip reaches 90 - 80 = 10 and ends
 * in the hole.
 */
const hole = draw(100, 100, path('M50 4L64 24L92 20L82 46L98 66L70 72L62 96L44 78L16 88L20 60L2 42L30 34z', '#3b2f4a'));
/**
 * The grey slot runs from 28 to 124 of 150. At a width of 140 that is about y 535 down to 423 on
 * the screen, which holds the lever's way from 512 to 450.
 */
const breaker = draw(120, 150, box(0, 0, 120, 150, 14, '#c3ccdd'), box(10, 10, 100, 130, 8, '#eef1f7'), box(44, 28, 32, 96, 8, '#8f9bb5'), path('M66 14L54 26H64L56 38', '#f8394b'));
/**
 * Kept apart from the box so that it can slide by itself. The darker copy 8 lower makes its
 * thickness visible.
 */
const lever = draw(60, 56, box(0, 8, 60, 48, 12, '#b0303c'), box(0, 0, 60, 48, 12, '#f8394b'), line('M14 24H46', '#ffb0a8', 6));
/**
 * It is shown mirrored, which brings the upper end to the left, under the handle of the drill.
 */
const cable = draw(150, 230, line('M146 6Q90 40 110 110Q130 180 20 224', '#3b2f4a', 12));
/**
 * Same size and same two ends as the whole cable, so the swap happens on the spot. The gap runs
 * from 90 to 140, with sparks around it. Both must keep the same position and mirroring.
 */
const cutCable = draw(150, 230, line('M146 6Q90 40 108 90', '#3b2f4a', 12), line('M104 140Q110 190 20 224', '#3b2f4a', 12), line('M96 96l-14 8M112 98l10 12M96 132l-12 -8', '#ffc83d', 5));
/**
 * The skewers start at 20, 70 and 120 and are 80 wide, so neighbours overlap by 30 and the last
 * ends at 200, inside the 210.
 */
const grill = draw(
  210,
  190,
  line('M40 90L20 180M170 90L190 180', '#5a6480', 12),
  box(8, 60, 194, 44, 14, '#3b2f4a'),
  [30, 80, 130].map((x) => place(icon('oden'), x - 10, 0, { width: 80 })),
);
/**
 * In the order of 左, 上 and 下, whose index picks the entry. The drill's bit points left by itself,
 * so 180 makes it come in from the left edge, 90 turns it down from the ceiling and -90 up through
 * the floor.
 */
const breaches = [
  { x: -335, y: 250, angle: 180 },
  { x: -250, y: 550, angle: 90 },
  { x: -120, y: -540, angle: -90 },
] as const;

/**
 * For the scissors on the cable, 断电 is asked first, so an earlier warning does no harm once the
 * power is off. Without it the first drop adds 险 and the second loses, which is the lose road.
 * Tapping men asks for 剪了 before 断电, because after the cut both hold and the later stage should
 * answer. A burning cable moves 火 to (195, -240), so the revival hides it and puts it back at
 * (240, -420), where the grill expects it.
 */
export default level15(260, {
  name: '周末七点钻墙',
  title: '邻居又在钻墙，让她睡个懒觉',
  hint: '先把红色电闸往下拉，再剪断电钻的线。还不停？点着烤炉，请他吃串！',
  answer: ['没电、没线，他还有手。', '只有烤串，能让他停下！'],
  room: room('livingRoom', { furnished: false, wall: '#e9dcf5', accent: '#a78be0' }),
  data: { bgm: { resUrl: '前BGM', value: 0.25 } },
  script: component(Level_15_260),
  sounds: { 前BGM: { kind: 'music', mood: 'tense' }, 成功音效: { kind: 'music', mood: 'playful' } },
  things: {
    隔壁: prop(room('warehouse', { width: 375, height: 1250 }), { x: 188, width: 375, height: 1250 }),
    墙: prop(wall, { x: 10 }),
    床: prop(bed({ width: 340 }), { x: -195, y: -190 }),
    meinv: person({ look: 'beauty', wear: 'pyjamas', mood: 'angry', animations: { daiji: 'idle' } }, { x: -185, y: -60, size: 1.1, plays: 'daiji', also: ['daiji'] }),
    墙洞: prop(hole, { x: 10, y: -60, width: 90 }),
    men: person({ look: 'mechanic', hat: 'helmet', animations: { zuan: 'laugh' } }, { x: 235, y: -70, size: 1.1, plays: 'zuan', also: ['zuan'] }),
    电线: prop(cable, { x: 206, y: -225, scaleX: -1 }),
    断线: prop(cutCable, { x: 206, y: -225, scaleX: -1, hidden: true }),
    电钻: prop(drill, { x: 90, y: -72, width: 160 }),
    电闸: prop(breaker, { x: 290, y: 480, width: 140 }),
    下划: prop(lever, { x: 290, y: 512, width: 76 }),
    s8: prop(grill, { x: 240, y: -480, width: 200 }),
    火: prop(icon('fire'), { x: 240, y: -420, width: 110, hidden: true }),
    剪刀道具: prop(icon('scissors'), { x: -280, y: -520, width: 130 }),
    打火机道具: prop(pocketLighter, { x: -110, y: -520, width: 80 }),
    失败: person({ look: 'policeman', animations: { tie: 'point' } }, { x: -560, y: -70, size: 1.1, also: ['tie'] }),
    ...several(['左', '上', '下'], '钻头', (_, i) => prop(drill, { ...breaches[i]!, width: 190, hidden: true })),
    她的电钻: prop(draw(190, 120, place(drill, 0, 0, { flip: true })), { x: -110, y: -150, width: 270, hidden: true }),
  },
  start: [sound('alarm'), meanwhile(shake('电钻', 2, 5), shake('墙洞', 2, 9)), say('meinv', '周日！早上！七点！', 'angry')],
  touches: {
    meinv: onTap(say('meinv', '让我睡觉！', 'sad')),
    s8: onTap(say('men', '串是凉的，没人点火。', 'sad')),
    下划: [
      ...onTake(
        reach('断电'),
        moveTo('下划', { x: 290, y: 450 }, 0.2),
        sound('click'),
        play('men', '惊讶'),
        say('men', '停电了？我等来电！', 'surprised'),
      ),
    ],
  },
  items: {
    men: [
      tapped({ if: ['剪了'] }, say('men', '咦，锤子放哪儿了？', 'surprised')),
      tapped({ if: ['断电'] }, say('men', '别急，来电接着钻！', 'happy')),
      tapped({}, say('men', '啥？钻着呢，听不见！', 'happy')),
    ],
    电钻: [tapped({ if: ['断电'] }, sound('click')), tapped({}, sound('rub'), shake('电钻', 0.4, 6))],
    剪刀道具: [
      dropped('电线', { if: ['断电'], adds: ['剪了'] }, hide('剪刀道具', '电线'), sound('cut'), show('断线'), play('men', '生气'), say('men', '线断了？我还有锤子！', 'sly')),
      dropped('电线', { if: ['险'] }, moveHome('剪刀道具', 0), finish('被电击'), sound('thunder'), hide('下划'), play('meinv', '发抖'), quake(0.4, 2), say('meinv', '忘…忘了拉…电闸…', 'scared'), lose()),
      dropped('电线', { adds: ['险'] }, moveHome('剪刀道具', 0.2), say('meinv', '有电！得先拉电闸！', 'scared')),
      dropped('men', {}, say('men', '我刚理过发。')),
      dropped('meinv', {}, moveHome('剪刀道具'), say('meinv', '剪我头发？剪线！', 'angry')),
    ],
    打火机道具: [
      dropped('s8', { if: ['剪了'] }, hide('打火机道具'), sound('sizzle'), popUp('火'), play('men', '开心'), say('men', '哇，串！不钻了不钻了！', 'happy'), win()),
      dropped('s8', {}, say('men', '等我钻完这面墙！')),
      dropped('电线', { if: ['玩火'] }, hide('打火机道具', '剪刀道具', 's8'), sound('alarm'), put('火', { x: 195, y: -240 }), show('火'), say('meinv', '电线烧着了！', 'scared'), lose()),
      dropped('电线', { adds: ['玩火'] }, moveHome('打火机道具', 0.2), say('meinv', '烧电线？会着火的！', 'scared')),
      dropped('men', {}, say('men', '干活呢，不抽烟！')),
      dropped('meinv', {}, moveHome('打火机道具'), say('meinv', '我火气够大了！', 'angry')),
    ],
  },
  states: { other: ['断电', '剪了', '险', '玩火'] },
  won: [
    finish('成功BGM'),
    play('meinv', '开心'),
    say('meinv', '终于安静了…', 'happy'),
    wait(0.5),
    sound('alarm'),
    popUp('钻头左'),
    sound('rub'),
    popUp('钻头上'),
    sound('rub'),
    popUp('钻头下'),
    play('meinv', '惊讶'),
    say('meinv', '楼上楼下也装修？！', 'surprised'),
    sound('magic'),
    popUp('她的电钻'),
    play('meinv', '得意'),
    say('meinv', '行，那就一起钻！', 'sly'),
    quake(0.8, 2),
    wait(0.4),
  ],
  lost: [
    sound('door'),
    meanwhile(moveTo('meinv', { x: -95, y: -60 }, 0.4)),
    moveTo('失败', { x: -290, y: -70 }, 0.5),
    play('失败', 'tie'),
    say('失败', '女士，您扰民了！罚款！', 'angry'),
    play('meinv', '哭', 1.2),
  ],
  revived: [hide('火'), put('火', { x: 240, y: -420 }), moveHome('失败', 0), moveHome('meinv', 0), say('meinv', '冷静！先断电，再剪线！')],
  roads: {
    win: [tap('下划'), drag('剪刀道具', '电线'), drag('打火机道具', 's8')],
    lose: [drag('剪刀道具', '电线'), drag('剪刀道具', '电线')],
  },
});
