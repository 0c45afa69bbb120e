/*
 * Runs a checkpoint where three visitors, a doctor, a milkman and a girl, are tested one after
 * another and then let out or isolated. Tools and the window lever record numbered states, and
 * those states decide which reply a tool gives and whether a verdict has enough evidence. States
 * '3' and '6' mark the passage to the second and the third visitor, so the same tools serve all of
 * them. Between visitors two shutters close and open, and finish and handOver pass control to the
 * script component at set points. The window is the one test that must also be undone: its state
 * is set on opening and lifted on closing.
 */
import { ClipPlayer } from '#engine';
import { Level_15_205 } from '../../src/script/game/Game_15/Level_15_205';
import * as gate from '../art/cast/squareDance';
import type { FigureRecord } from '../art/figure';
import { icon, type IconName } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import { clip, component, label, node } from '../kit';
import { sprite } from '../kit/widgets';
import {
  area, bubble, fadeTo, finish, freely, handOver, hide, judged, LAST_DEED, LET_GO, letTouch, level15, lift, lines, lose,
  meanwhile, moveTo, onTap, onTouch, person, play, popUp, prop, reach, regrets, say, several, shake, show, sound, tap,
  tapped, wait, WARNED, words,
} from '../kit/level';

/**
 * Shared by the visitor, his identity photo, both heat pictures, the close-up after a wrong
 * release and the dancer in the last scene, so that he stays recognisable when one detail changes.
 */
const doctor = { look: 'doctor' } as const;
/**
 * Coat and hat have the same colour and should change together. hatColour is still present in the
 * heat picture but has nothing to tint there, since warm takes the hat away.
 */
const milkman = { look: 'courier', colour: '#5aa9e6', hatColour: '#5aa9e6' } as const;
/**
 * The final scene uses this record again for the lead dancer, which is how the player recognises
 * the third visitor there.
 */
const girl = { look: 'schoolgirl', hair: 'pigtails' } as const;

/**
 * Common height and size of the three visitors. Each stands in a small area of its own, so a
 * visitor can be hidden or shown through that area without touching the figure.
 */
const spot = { y: 40, size: 1.2 };
/**
 * Reduces a figure to two tones. The spread comes first so that the later fields win, and marks,
 * hat and glasses are emptied because they would keep their own colours. For the calm doctor, skin
 * and second become #ffb03a while hair and colour become #5fd0a0. The type asks only for a leading
 * hash, not for a valid colour.
 */
const warm = (who: FigureRecord, colour: `#${string}`, second: `#${string}`): FigureRecord => ({ ...who, skin: colour, hairColour: second, colour: second, second: colour, marks: [], hat: null, glasses: null });
/**
 * Puts a recoloured figure inside its heat picture. Whatever it plays is stored under the one name
 * 热, so plays and also need not vary. The cast stands in for a check: callers must pass the name
 * of an animation that figures really have, as with 'idle' and 'dance' here.
 */
const seenWarm = (who: FigureRecord, inside: string, plays = 'idle') => person({ ...who, animations: { 热: plays as 'idle' } }, { inside, y: -45, size: 1, plays: '热', also: ['热'] });

/**
 * An identity card with the photo on the left and three lines on the right. The lines lie 62
 * apart: 48 - 0 = 48, then -14, then -76. The photo is drawn from the visitor's own record, so the
 * two cannot drift apart. All cards start hidden inside 身份信息, and hiding that parent puts away
 * whichever one is open.
 */
const card = (inside: string, who: FigureRecord, name: string, age: string, likes: string) =>
  area(
    { inside, width: 520, height: 330, hidden: true },
    node('照片', { x: -150, y: -40, width: 180, height: 248 }, sprite(headOf(who))),
    [name, age, likes].map((line, i) => node(`行${i}`, { x: 80, y: 48 - i * 62, color: 0x4b2f3f }, label(line, { size: 34 }))),
  );
/**
 * A key with its picture above its name. The three tools stand 152 apart, at -125, 27 and 179. The
 * last position is shared with the cabinet door 冰柜门关 and its touch area, which cover the radio
 * until they are tapped; moving that key means moving both of them.
 */
const tool = (x: number, picture: IconName, text: string, colour: string, lip: string) =>
  prop(gate.key(colour, lip), { x, y: -425 }, node('图', { y: 20, width: 78, height: 78 }, sprite(icon(picture, { size: 78 }))), node('名', { y: -34, color: 0xffffff }, label(text, { size: 34 })));
/**
 * The larger keys for the two verdicts, in a row below the tools. This gives only their looks;
 * what a tap leads to is decided under items by judged.
 */
const verdict = (x: number, text: string, colour: string, lip: string) => prop(gate.verdictKey(colour, lip), { x, y: -560 }, node('名', { y: 6, color: 0xffffff }, label(text, { size: 46 })));

/**
 * Where the pane rests when the window is open, 560 above its closed height of 60. Both clips use
 * it, so closing starts exactly where opening ended.
 */
const HIGH = 620;
/**
 * Makes a straight slide from one height to another. The last keyframe and the length of the clip
 * are both 0.8 seconds and have to change together. The x in both keyframes is 0, which fits a
 * pane placed at x 0; if the pane is moved sideways, the clip would pull it back.
 */
const slides = (name: string, from: number, to: number) => clip(name, { '': { position: [[0, [0, from]], [0.8, [0, to]]] } }, { seconds: 0.8 });
/**
 * Where the shutter halves meet: 377 apart, around a middle of -3 and not 0.
 */
const CLOSED = { left: { x: -191.5, y: 60 }, right: { x: 185.5, y: 60 } } as const;
/**
 * Each half is 300 further out than when closed, -191.5 - 300 = -491.5 on the left. The level
 * starts with these positions. In both shutter lists the left half moves under meanwhile and the
 * right one is waited for; as both take 0.4 seconds, the next step finds the two at rest.
 */
const OPEN = { left: { x: -491.5, y: 60 }, right: { x: 485.5, y: 60 } } as const;

/**
 * Plays before either visitor's reply to the radio. The identity card goes first, so that it does
 * not cover the reaction. The fades and the pause take 0.2 + 0.5 + 0.2 = 0.9 seconds, and opacity
 * returns to 0, so a second tap looks the same as the first.
 */
const song = [hide('身份信息'), sound('bell'), fadeTo('毒气', 255, 0.2), wait(0.5), fadeTo('毒气', 0, 0.2)];
/**
 * The downward area is hidden at once, so the lever cannot be pulled twice. 开窗 is reached before
 * control is handed over, so it already holds while the window stands open and a loss in that time
 * finds the right regret. Pulling the lever back up lifts it again.
 */
const opensWindow = [sound('slide'), hide('拉杆下滑'), reach('开窗'), handOver(finish('打开窗户'))];

/**
 * Lines run from narrow to wide, because the wide conditions also hold in the narrow cases. A
 * milkman released without the song gives '3' and LET_GO but no '4', which is the first of the two
 * lines for that pair; with the song played but no milk offered, '4' is there and the second
 * applies. The pairs at the end cover the doctor's two tests.
 */
const regret = regrets({
  speaker: 'baoan',
  voice: 'man',
  mood: 'scared',
  lines: [
    { haveSates: ['开窗', '6'], info: '开了窗，得马上关！' },
    { haveSates: ['开窗'], info: '窗户一开，神曲飘进来了！' },
    { haveSates: ['6', LET_GO], info: '六十八岁的小姑娘，你也放？' },
    { haveSates: ['6'], info: '没证据！该开窗试试她！' },
    { haveSates: ['3', LET_GO], state: ['4'], info: '没放神曲试他！' },
    { haveSates: ['3', LET_GO], info: '没让他端牛奶，谁知道手抖不抖？' },
    { haveSates: ['3'], info: '送奶工没病，抓错了！' },
    { haveSates: [LET_GO], info: '博士浑身都在跳舞！' },
    ['1', '没放神曲试试博士！'],
    ['2', '没给博士测体温！'],
  ],
});

/**
 * In items the order of entries decides the reply: entries with a condition precede the general
 * one. The first pull on the lever only warns and adds '9', the second opens the window, and once
 * '6' is held it opens at once with the girl's silk. In the verdicts, an entry without after is
 * for the doctor, '3' is for the milkman and '6' for the girl; needs lists the evidence for a
 * right verdict. The losing road taps 放行 twice because the first tap brings a warning. A revived
 * visit lifts WARNED and 开窗, so it starts unwarned and with the window counted as shut.
 */
export default level15(205, {
  name: '广场舞病毒',
  title: '跳舞病毒来了，只放健康人出去',
  hint: [
    ['1', '拉开音响柜，给博士放一首神曲，看他动不动。'],
    ['2', '再给他测体温！'],
    ['3', '四十二度，在跳舞！隔离他。'],
    ['4', '给送奶工也放首神曲。'],
    ['5', '点牛奶请他喝，看他手抖不抖。'],
    ['6', '一滴没洒，是健康人：放行！'],
    ['7', '小姑娘不简单！拉开窗户，她一伸手，马上再拉回来！'],
    [LAST_DEED, '她露馅了，隔离！'],
  ],
  answer: ['博士：神曲、测温，隔离', '送奶工：神曲、牛奶，放行', '小姑娘：开窗马上关，隔离'],
  room: room('lobby', { furnished: false, seed: 2 }),
  music: ['恐怖关卡背景音乐', 'sneaky', 1],
  data: { downTimeNum: 200, talkInfos: regret.talks },
  script: component(Level_15_205),
  sounds: {
    ...regret.sounds,
    刀碰到玻璃声: { kind: 'tone', name: 'thud' },
    ...lines('man', 'calm', '我已经打过血清了，不会被感染，不信你看！', '这个好像没什么问题啊~'),
    ...lines('man', 'scared', '住手！——不！！！', '放我出去！'),
    ...lines('man', 'sad', '拜托，放我出去，你们一定是搞错了~'),
    ...lines('man', 'happy', '为了表达感谢！以后每天我都会给你送去新鲜的牛奶~'),
    ...lines('girl', 'sly', '差一点点，你还真是狡猾啊！'),
  },
  things: {
    来访者: area({ y: 40, width: 190, height: 470 }),
    博士: area({ width: 10, height: 10 }),
    boshi: person(
      { ...doctor, animations: { daiji: 'idle', daiji_sh: 'talk', bianyi: 'dance', bianyi_sh: 'talk-scared' } },
      { inside: '博士', ...spot, plays: 'daiji', also: ['daiji', 'daiji_sh', 'bianyi', 'bianyi_sh'] },
    ),
    牛奶工: area({ width: 10, height: 10, hidden: true }),
    niunaigong: person(
      { ...milkman, animations: { qiao: 'idle', qiao_sh: 'talk-sad', ganxie: 'happy', ganxie_sh: 'talk-happy' } },
      { inside: '牛奶工', ...spot, plays: 'qiao', also: ['qiao', 'qiao_sh', 'ganxie', 'ganxie_sh'] },
    ),
    女生: area({ width: 10, height: 10, hidden: true }),
    nvsheng: person(
      { ...girl, animations: { daiji: 'idle', chushou: 'proud', chushou_sh: 'talk-sly' } },
      { inside: '女生', ...spot, plays: 'daiji', also: ['daiji', 'chushou', 'chushou_sh'] },
    ),
    博士热成像: prop(gate.warmth, { y: 60, hidden: true }),
    博士热: seenWarm(warm(doctor, '#ffb03a', '#5fd0a0'), '博士热成像'),
    博士红温: prop(gate.warmth, { y: 60, hidden: true }),
    博士舞: seenWarm(warm(doctor, '#ff3a2f', '#ff8a2a'), '博士红温', 'dance'),
    红温字: words('四十二度！在跳舞！', { inside: '博士红温', y: 235, size: 44, color: 0xffe14a }),
    牛奶工热成像: prop(gate.warmth, { y: 60, hidden: true }),
    牛奶工热: seenWarm(warm(milkman, '#ffb03a', '#5fd0a0'), '牛奶工热成像'),
    女生热成像: prop(gate.warmth, { y: 60, hidden: true }),
    女生热: seenWarm(warm(girl, '#ffb03a', '#5fd0a0'), '女生热成像'),
    玻璃: prop(gate.glass, { y: 60 }, component(ClipPlayer, { clips: [slides('打开窗户', 60, HIGH), slides('关闭窗户', HIGH, 60)] })),
    女生触手: prop(gate.silk, { x: -185, y: -40, hidden: true }),
    关门左: prop(gate.shutter, { ...OPEN.left }),
    关门右: prop(gate.shutter, { ...OPEN.right }),
    门楣: prop(gate.lintel, { y: 500 }),
    门楣字: words('出口检查站', { inside: '门楣', y: -36, size: 50, color: 0xc5282a }),
    毒气: prop(gate.tune, { y: 80, opacity: 0 }),
    博士突脸: person({ ...doctor, animations: { 舞: 'dance' } }, { x: 60, y: -60, size: 1.6, plays: '舞', hidden: true, also: ['舞'] }),

    台面: prop(gate.desk, { y: -450 }),
    汉堡: prop(icon('hamburger'), { x: -60, y: -262, width: 86 }),
    甜品: prop(icon('cupcake'), { x: 45, y: -262, width: 86 }),
    牛奶瓶满: prop(icon('glass-of-milk'), { x: 150, y: -258, width: 92 }),
    牛奶瓶空: prop(icon('glass-of-milk', { recolour: { '#f3eef8': '#c4e8ff' } }), { x: 150, y: -258, width: 92, hidden: true }),
    牛奶瓶红: prop(icon('folding-hand-fan'), { x: 150, y: -262, width: 92, hidden: true }),
    看证件: tool(-125, 'identification-card', '看证件', '#5a9be6', '#2f6ab0'),
    测温枪: tool(27, 'thermometer', '测体温', '#ffa13a', '#c96a1a'),
    血袋: tool(179, 'radio', '放神曲', '#c06ae0', '#8a3aa8'),
    冰柜门关: prop(gate.key('#8fa3bd', '#5f7390'), { x: 179, y: -425 }, node('名', { y: 4, color: 0xffffff }, label('音响柜', { size: 34 }))),
    打开冰柜: area({ x: 179, y: -425, width: 130, height: 130 }),
    拉杆开: prop(gate.leverUp, { x: 325, y: -385 }),
    拉杆关: prop(gate.leverDown, { x: 325, y: -385, hidden: true }),
    拉杆字: words('窗户', { x: 325, y: -510, size: 34, color: 0xfff3d6 }),
    放行: verdict(-68, '放行', '#43c94b', '#1f8a3d'),
    隔离: verdict(168, '隔离', '#f8394b', '#a81a2a'),
    baoan: person({ look: 'policeman', colour: '#4a6aa8' }, { x: -290, y: -345, size: 0.95 }),
    拉杆屏蔽: area({ width: 750, height: 1250, hidden: true }),
    拉杆下滑: area({ x: 325, y: -385, width: 110, height: 220 }),
    拉杆上滑: area({ x: 325, y: -385, width: 110, height: 220, hidden: true }),
    测温屏蔽: area({ width: 750, height: 1250, hidden: true }),
    测温字: words('点一下收起', { inside: '测温屏蔽', x: 190, y: -110, size: 30, color: 0xfff3d6 }),
    身份信息: prop(gate.identity, { y: 90, hidden: true }),
    证件字: words('身份证', { inside: '身份信息', y: 128, size: 36, color: 0xffffff }),
    身份信息博士: card('身份信息', doctor, '王博士', '四十岁', '爱好：安静'),
    身份信息牛奶工: card('身份信息', milkman, '小牛', '二十五岁', '爱好：睡觉'),
    身份信息女生: card('身份信息', girl, '小红', '六十八岁？', '爱好：领舞'),
    ...regret.things,
    生物SayNode: bubble('来访者', { width: 470, height: 178 }),

    刀光: prop(icon('folding-hand-fan'), { x: 20, y: 60, width: 420, angle: -20, hidden: true }),
    黑屏: prop(draw(75, 125, box(0, 0, 75, 125, 0, '#1a1030')), { width: 750, height: 1250, opacity: 150, hidden: true }),
    最终底图: prop(room('park', { time: 'evening' }), { hidden: true }),
    横幅: prop(gate.pennant, { inside: '最终底图', y: 380 }),
    横幅字: words('全国广场舞冠军', { inside: '横幅', y: 6, size: 58, color: 0xffe9a8 }),
    ...several(['奶奶一', '奶奶二', '奶奶三'], '', (_, i) => person({ look: 'granny', nth: i, animations: { 舞: 'dance' } }, { inside: '最终底图', x: (i - 1) * 235, y: 30, plays: '舞', also: ['舞'] })),
    领舞: person({ ...girl, animations: { 舞: 'dance' } }, { inside: '最终底图', x: -200, y: -160, size: 1.1, plays: '舞', also: ['舞'] }),
    舞博士: person({ ...doctor, animations: { 舞: 'dance' } }, { inside: '最终底图', x: 30, y: -150, size: 1.05, plays: '舞', also: ['舞'] }),
    奖杯: prop(icon('trophy'), { inside: '最终底图', x: -85, y: -350, width: 130 }),
    下岗保安: person({ look: 'policeman', colour: '#4a6aa8' }, { inside: '最终底图', x: 240, y: -385 }),
    最终拿枪: prop(icon('water-pistol'), { x: 150, y: -400, width: 90, hidden: true }),
    最终拿文件: prop(icon('scroll'), { x: 150, y: -400, width: 120, hidden: true }, node('字', { color: 0xc5282a }, label('辞职', { size: 30 }))),
  },
  start: [letTouch(false), finish('initGame'), handOver(finish('屏障打开ts'))],
  lists: {
    屏障关闭: [letTouch(false), sound('slide'), meanwhile(moveTo('关门左', CLOSED.left, 0.4)), moveTo('关门右', CLOSED.right, 0.4)],
    屏障打开: [
      letTouch(false),
      meanwhile(say('baoan', '下一位！')),
      wait(0.5),
      finish('initGame'),
      sound('slide'),
      meanwhile(moveTo('关门左', OPEN.left, 0.4)),
      moveTo('关门右', OPEN.right, 0.4),
      finish('屏障打开ts'),
    ],
    overGameAni1: [sound('gasp'), lose()],
    overGameAni2: [hide('博士'), popUp('博士突脸'), say('博士突脸', '来呀，一起跳！', 'happy'), lose()],
    overGameAni3: [sound('gasp'), lose()],
    overGameAni4: [show('女生触手'), popUp('刀光'), say('nvsheng', '叔叔，我们缺个伴舞！', 'happy'), lose()],
  },
  touches: {
    boshi: onTap(say('boshi', '看我干嘛？开门呀！', 'scared')),
    niunaigong: onTap(say('niunaigong', '还有三百户等着喝奶呢！')),
    nvsheng: onTap(say('nvsheng', '叔叔，你会跳舞吗？', 'sly')),
    baoan: onTap(say('baoan', '有病的隔离，健康的放行！')),
    看证件: onTap(sound('click'), popUp('身份信息')),
    身份信息: freely(onTap(hide('身份信息'))),
    测温枪: onTap(sound('click'), hide('身份信息'), finish('测温')),
    测温屏蔽: onTap(sound('click'), finish('关闭测温ts')),
    拉杆屏蔽: freely(onTap(sound('tick'))),
    打开冰柜: onTap(sound('door'), hide('打开冰柜', '冰柜门关')),
    拉杆上滑: onTouch(sound('slide'), lift('开窗'), hide('女生触手', '拉杆上滑'), handOver(finish('关上窗户'))),
    汉堡: onTap(say('boshi', '我要保持身材跳…咳！', 'scared')),
    甜品: onTap(shake('甜品', 0.3, 8), say('baoan', '那是我的夜宵！', 'angry')),
    牛奶瓶红: onTap(shake('牛奶瓶红', 0.3, 8), reach('8'), say('nvsheng', '叔叔，那是我的扇子。', 'sly')),
  },
  items: {
    血袋: [
      tapped({ if: ['3'], adds: ['4'] }, song, say('niunaigong', '吵死了！我要睡觉！', 'angry')),
      tapped({ adds: ['1'] }, song, say('boshi', '我没动！就是…有点热。', 'scared')),
    ],
    牛奶瓶满: [
      tapped({ if: ['3'], adds: ['5'] }, hide('身份信息', '牛奶瓶满'), show('牛奶瓶空'), sound('splash'), say('niunaigong', '一滴没洒！我手稳！', 'happy')),
      tapped({}, say('boshi', '牛奶？会洒的…我手抖。', 'scared')),
    ],
    拉杆下滑: [
      tapped({ if: ['6'] }, sound('gasp'), meanwhile(popUp('女生触手')), opensWindow),
      tapped({ if: ['9'] }, opensWindow),
      tapped({ adds: ['9'] }, say('baoan', '别开窗！会被拉去跳舞！', 'scared')),
    ],
    放行: judged(
      'baoan',
      [
        { warns: '等等，先放首神曲试试！' },
        { after: '3', needs: ['4', '5'], warns: '先试试他的手脚稳不稳！' },
        { after: '6', warns: '等等，六十八岁的小姑娘？' },
      ],
      '放走',
      finish(`addState_${LET_GO}`),
    ),
    隔离: judged(
      'baoan',
      [
        { needs: ['1', '2'], warns: '放首神曲，再测体温！' },
        { after: '3', warns: '等等，他好像没问题？' },
        { after: '6', needs: ['7'], warns: '没证据！开窗试她，马上关！' },
      ],
      '杀死',
      finish(`removeState_${LET_GO}`),
    ),
  },
  states: { other: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '开窗', LET_GO, WARNED] },
  won: [
    say('baoan', '守住了！去隔离区看看…', 'happy'),
    show('最终底图', '最终拿枪'),
    sound('cheer'),
    wait(1.2),
    play('下岗保安', '惊讶'),
    say('下岗保安', '隔离区…拿了冠军？！', 'surprised'),
    say('领舞', '叔叔，来不来？', 'happy'),
    hide('最终拿枪'),
    popUp('最终拿文件'),
    say('下岗保安', '…还缺人吗？', 'sly'),
    hide('最终拿文件'),
    play('下岗保安', '跳舞'),
    wait(1.4),
  ],
  lost: [regret.told, show('黑屏'), fadeTo('毒气', 255, 0.3), play('baoan', '跳舞'), say('baoan', '我的腿停不下来了！', 'surprised'), play('baoan', '跳舞'), wait(0.8)],
  revived: [lift(WARNED), lift('开窗'), hide('拉杆上滑'), play('baoan', '待机'), handOver(wait(0))],
  roads: {
    win: [
      tap('打开冰柜'),
      tap('血袋'),
      tap('测温枪'),
      tap('测温屏蔽'),
      tap('隔离'),
      tap('打开冰柜'),
      tap('血袋'),
      tap('牛奶瓶满'),
      tap('放行'),
      tap('拉杆下滑'),
      tap('拉杆上滑'),
      tap('隔离'),
    ],
    lose: [tap('看证件'), tap('身份信息'), tap('放行'), tap('放行')],
  },
});
