/*
 * Defines a level in which an office worker goes from the rooftop down through four floors,
 * preparing each one and then pressing the button 下班！ to move on. Props and touches record the
 * states 1 to 9, and the judged rule on 按钮 checks those the current floor needs; passing one check
 * is what the next one waits for. The list 下一层 plays the door sound and reports the change of
 * scene to the script Level_15_214. Pressing too early brings a warning before it costs the game,
 * and a loss plays the matching regrets.
 */
import { ClipPlayer, InputBlocker } from '#engine';
import { Level_15_214 } from '../../src/script/game/Game_15/Level_15_214';
import * as office from '../art/cast/goingHome';
import { armchair, desk, door, drawer, table } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { nothing } from '../art/wardrobe';
import { clip, component } from '../kit';
import {
  area, bone, bubble, darkness, drag, dropped, finish, given, handOver, hide, judged, judgedAgain, letTouch, level15,
  lines, lose, meanwhile, moveBy, notice, onTap, onTouch, person, play, popUp, prop, reach, regrets, say, shake, show,
  sound, tap, touchable, wait, WARNED, wear, words,
} from '../kit/level';

/**
 * Shared by xiao, whom the player helps, and by 小下班 in the closing street scene, so both are
 * visibly the same man. Only xiao adds bones and slots for mask, badge and papers, and start
 * switches those three bones off.
 */
const clerk = { look: 'clerk', colour: '#5a7ab8' } as const;
/**
 * A plain look name, used in two ways: 跑老板 passes the string straight to person, while laoban puts
 * it in an object to add animations. In the ending he runs from x -560 by 610 to 50, the longest
 * of the four first runs at 0.9 seconds. His move is the one without meanwhile, so his line comes
 * after the others have arrived.
 */
const boss = 'boss';
/**
 * Look of juwang on 三楼 and of 跑卷王 in the ending. The runner goes from -560 by 430 to -130, stops
 * to speak, then by 900 to 770, well past the right edge at 375 of a scene 750 wide.
 */
const rival = { look: 'student', age: 'adult', hair: 'spiky', glasses: 'round', hat: 'headband', wear: 'shirt', colour: '#ffffff' } as const;
/**
 * Look of tiangou on 二楼 and of 跑马屁精 in the ending. The runner's moves of 270 and 1000 take him
 * from -560 to 710. His second move is the one the steps wait for, and at one second none of the
 * others lasts longer, so the last line is spoken to an empty street.
 */
const flatterer = { look: 'man', build: 'slim', hair: 'slick', wear: 'suit', colour: '#8a6a3a' } as const;
/**
 * Look of baoan on 一楼 and of 跑保安 in the ending. baoan carries both monitor pictures as bones; 剪断电线
 * is switched on when the cable is cut, and the list fuhuo switches it off again.
 */
const guard = { look: 'man', build: 'strong', hat: 'police', wear: 'police', colour: '#4a5a6a' } as const;

/**
 * Each floor's room lies at the same spot and fills the screen, so the InputBlocker keeps a touch
 * from falling through to the floor beneath. 天台 sets the same component by hand because it also
 * needs to sit inside 四楼, and 大街, which serves the ending, goes without.
 */
const scene = (picture: ReturnType<typeof room>) => prop(picture, {}, component(InputBlocker));
/**
 * The sign is blank. The floor's name is a separate words thing placed inside it, so the sign's
 * key, such as 一楼牌, is also the parent name its text relies on.
 */
const sign = (inside: string) => prop(office.floorSign, { inside, x: -275, y: 268 });
/**
 * The same table on all four floors and on the rooftop. At y -548 and 130 high its top edge is at
 * -483, and the drawer of 一楼, at y -523, lies on its front.
 */
const stand = (inside: string) => prop(table({ width: 300, height: 130, colour: '#b9824f' }), { inside, x: 0, y: -548 });
/**
 * Returns a placement and not a prop, so a caller can spread it and add hidden. x and width decide
 * whether two things collide: on 四楼 the papers, 120 wide at -80, cover -140 to -20, and the badge,
 * 74 wide at 90, covers 53 to 127.
 */
const onStand = (inside: string, x: number, width: number) => ({ inside, x, y: -440, width });
/**
 * Covers the whole scene of 750 by 1250. 一楼, 二楼 and 三楼 have one each, while xiao is created inside
 * 四楼. The overlays 关灯 and 黑屏转场 reach the same size from a drawing of 75 by 125, stretched ten
 * times.
 */
const place = (inside: string) => area({ inside, width: 750, height: 1250 });
/**
 * A lit and a black screen are stacked at the same x, and a touch hides one and shows the other.
 * The touch itself belongs to separate areas, 屏幕点击1 and 屏幕点击2, so it does not depend on which
 * picture is visible. The x values 10 and 250 lie 120 either side of the desk at 130. No state is
 * recorded, so the screens do not affect progress.
 */
const screen = (inside: string, x: number, picture: ReturnType<typeof draw>, hidden = false) => prop(picture, { inside, x, y: -118, width: 128, hidden });
/**
 * Walks 舔狗碰撞 from x 130 to -20 and back; the empty path is that node itself, so tiangou and his
 * cup move with it. The first key equals the area's own position and the last key, so neither the
 * start nor the loop jumps. tiangou is mirrored on the way left. The keys at 1.39 and 1.4 squeeze
 * the turn into a hundredth of a second; without the first, his scale would slide from -1 through
 * 0 to 1 and he would shrink flat while walking. seconds has to match the last key.
 */
const paces = clip(
  '来回走',
  {
    '': { position: [[0, [130, -80]], [1.4, [-20, -80]], [2.8, [130, -80]]] },
    tiangou: { scale: [[0, [-1, 1]], [1.39, [-1, 1]], [1.4, [1, 1]], [2.8, [1, 1]]] },
  },
  { seconds: 2.8, loop: true },
);

/**
 * What fuhuo makes touchable again when a floor restarts. These are exactly the things with an
 * onTouch handler; those with onTap are not listed. A new onTouch thing belongs here as well, or a
 * restarted floor would not switch its touch back on.
 */
const reusable = ['椅子', '屏幕点击1', '屏幕点击2', '开关', '下滑抽屉', '上滑口袋'] as const;
/**
 * The rooftop's own board, on the same picture as the floor signs. As with any notice, both halves
 * must be wired, fields into the script component and things into the level, and it goes out of
 * sight together with 天台.
 */
const board = notice('班味浓度：爆表', { inside: '天台', x: 0, y: 360, width: 420, height: 110 }, { paper: office.floorSign, size: 42, color: 0xffffff, speed: 6 });

/**
 * One regret for each of the states 1 to 9, the things the player has to do. The states 10 to 14
 * have a hint but no line here, since they stand for a finished floor. A new task therefore needs
 * a hint, a line here, an entry in states and a place in the needs of the button.
 */
const regret = regrets({
  speaker: 'xiao',
  voice: 'man',
  lines: [
    ['1', '忘戴口罩，中毒了…'],
    ['2', '手里没文件，谁信我忙？'],
    ['3', '忘挂工作证了…'],
    ['4', '没把活儿给卷王…'],
    ['5', '该抱条咸鱼吓跑他…'],
    ['6', '灯亮着，他看见我了…'],
    ['7', '该叫马屁精去倒水…'],
    ['8', '监控线没剪…'],
    ['9', '门卡忘了刷…'],
  ],
});

/**
 * The button's checks run as a chain: the first needs 1, the next waits for 10 and needs 2 and 3,
 * and so on. On 二楼 each need has its own wording, so with the light off but the cup not handed
 * over the warning is 别急，他还闲着呢！. The lose road passes the rooftop and then presses twice on 四楼
 * with nothing done, once for the warning and once for the loss. 咸鱼玩偶 only swaps the picture in
 * the slot 怀里文件; it is visible because state 2, needed to get this far, switched that bone on.
 */
export default level15(214, {
  name: '准点下班',
  title: '六点了！帮他准点下班',
  hint: [
    ['1', '楼里全是班味！先把口罩给他戴上。'],
    ['10', '熏不到了，点“下班！”'],
    ['2', '老板在盯着？挂上一沓文件，装作很忙！'],
    ['3', '工作证也给他挂上。'],
    ['11', '看着真忙！点“下班！”'],
    ['4', '卷王爱干活？把桌上的活全给他！'],
    ['5', '点一下椅子，咸鱼抱枕给他背上。卷王最怕咸鱼！'],
    ['12', '卷王不敢过来了，下班！'],
    ['6', '老板说要省电，把墙上的灯关了！'],
    ['7', '老板的杯子空了，拖给马屁精去倒水。'],
    ['13', '灯关了，人也走开了，下班！'],
    ['8', '拉开抽屉，用剪刀剪断监控线。'],
    ['9', '点他的口袋，把门卡拖到闸机上。'],
    ['14', '闸机开了，快下班！'],
  ],
  answer: ['天台戴口罩；四楼挂文件、工作证', '三楼把活给卷王，背咸鱼；二楼关灯、递杯子', '一楼剪监控线、刷门卡'],
  room: room('lobby', { furnished: false }),
  music: ['恐怖背景音乐', 'sneaky', 0.2],
  data: { downTimeNum: 240, talkInfos: regret.talks },
  script: component(Level_15_214, board.fields),
  sounds: {
    ...regret.sounds,
    走路声: { kind: 'tone', name: 'steps' },
    敲击键盘: { kind: 'tone', name: 'typing' },
    警报声: { kind: 'tone', name: 'alarm' },
    男中毒: { kind: 'speech', text: '我爱加班！！！', voice: 'man', mood: 'happy' },
    ...lines('man', 'angry', '工作做完了吗，不准走！', '当牛马就要有牛马的觉悟！', '我让你走了吗？'),
    ...lines('man', 'angry', '你怎么跟我比，卷死你！  卷死你！', '没人能卷得过我！'),
    ...lines('man', 'sly', '我的话就是老板的话，你们都得听我的！', '没人能逃过我的监视！', '发现你了哦！'),
    ...lines('man', 'angry', '你竟敢不把我放在眼里！'),
  },
  things: {
    大街: prop(room('street', { time: 'evening' }), {}),
    跑马屁精: person(flatterer, { inside: '大街', x: -560, y: -110 }),
    跑卷王: person(rival, { inside: '大街', x: -560, y: -150 }),
    跑老板: person(boss, { inside: '大街', x: -560, y: -200, size: 1.1 }),
    小下班: person(clerk, { inside: '大街', x: 235, y: -330, size: 1.05 }),
    跑保安: person(guard, { inside: '大街', x: -560, y: -390 }),

    一楼: scene(room('lobby', { furnished: false, seed: 3 })),
    一楼牌: sign('一楼'),
    一楼字: words('一楼', { inside: '一楼牌', y: 4, size: 42, color: 0xffffff }),
    闸机门: prop(office.barrier, { inside: '一楼', x: 285, y: -220 }),
    上滑闸机门: prop(office.openBarrier, { inside: '一楼', x: 285, y: -220, hidden: true }),
    baoan: person(
      {
        ...guard,
        animations: { qiao: 'idle', zhi: 'point' },
        bones: { 显示器红光: { on: 'root' }, 剪断电线: { on: 'root' } },
        slots: {
          显示器红光: { on: '显示器红光', picture: office.watching, x: -120, y: 150, width: 140 },
          剪断电线: { on: '剪断电线', picture: office.snowing, x: -120, y: 150, width: 140 },
        },
      },
      { inside: '一楼', x: 130, y: -60, plays: 'qiao', also: ['qiao', 'zhi'] },
    ),
    保安桌: prop(desk({ width: 330, height: 170 }), { inside: '一楼', x: 60, y: -215 }),
    电线: prop(office.cable, { inside: '一楼', x: -150, y: -135, width: 240 }),
    剪断电线: prop(office.cutCable, { inside: '一楼', x: -150, y: -135, width: 240, hidden: true }),
    桌一: stand('一楼'),
    拉开抽屉: prop(drawer({ open: true }), { inside: '一楼', x: 0, y: -523, hidden: true }),
    下滑抽屉: prop(drawer(), { inside: '一楼', x: 0, y: -523 }),
    剪刀: prop(icon('scissors'), { ...onStand('一楼', 5, 96), hidden: true }),
    一楼位置: place('一楼'),
    上滑口袋: prop(office.pocket, { inside: '一楼', x: -250, y: -300, width: 62 }),
    闸机卡: prop(office.gateCard, { ...onStand('一楼', -110, 100), hidden: true }),

    二楼: scene(room('corridor', { furnished: false, seed: 4 })),
    关灯: prop(draw(75, 125, box(0, 0, 75, 125, 0, '#1a1540')), { inside: '二楼', width: 750, height: 1250, opacity: 170, hidden: true }),
    二楼牌: sign('二楼'),
    二楼字: words('二楼', { inside: '二楼牌', y: 4, size: 42, color: 0xffffff }),
    老板像: prop(icon('framed-picture'), { inside: '二楼', x: 150, y: 260, width: 190 }),
    开关: prop(office.lightSwitch, { inside: '二楼', x: -270, y: 130 }),
    舔狗碰撞: area({ inside: '二楼', x: 130, y: -80, width: 200, height: 420 }, component(ClipPlayer, { clips: [paces] })),
    tiangou: person(
      {
        ...flatterer,
        animations: { daiji: 'idle', zou: 'walk' },
        slots: { 正面头: { on: 'head', pictures: { 正面头: nothing, 侧面头: office.worship, '正面头 红眼': office.redEyes } } },
      },
      { inside: '舔狗碰撞', plays: 'daiji', also: ['daiji', 'zou'] },
    ),
    舔狗水杯: prop(icon('hot-beverage'), { inside: '舔狗碰撞', x: 0, y: -60, width: 90, hidden: true }),
    桌二: stand('二楼'),
    老板杯: prop(icon('hot-beverage'), onStand('二楼', 5, 110)),
    二楼位置: place('二楼'),

    三楼: scene(room('study', { furnished: false, seed: 5 })),
    三楼牌: sign('三楼'),
    三楼字: words('三楼', { inside: '三楼牌', y: 4, size: 42, color: 0xffffff }),
    juwang: person({ ...rival, animations: { qiao: 'nod', zhua: 'angry' } }, { inside: '三楼', x: 130, y: -55, plays: 'qiao', also: ['qiao', 'zhua'] }),
    卷王桌: prop(desk({ width: 400, height: 190 }), { inside: '三楼', x: 130, y: -260 }),
    左亮屏: screen('三楼', 10, office.busyScreen),
    右亮屏: screen('三楼', 250, office.busyScreen),
    左黑屏: screen('三楼', 10, office.blackScreen, true),
    右黑屏: screen('三楼', 250, office.blackScreen, true),
    屏幕点击1: area({ inside: '三楼', x: 10, y: -118, width: 130, height: 120 }),
    屏幕点击2: area({ inside: '三楼', x: 250, y: -118, width: 130, height: 120 }),
    桌三: stand('三楼'),
    扔文件: prop(office.papers, { ...onStand('三楼', -90, 120), hidden: true }),
    咸鱼玩偶: prop(office.saltedFish, { ...onStand('三楼', 85, 150), hidden: true }),
    椅子: prop(armchair({ width: 170 }), { inside: '三楼', x: 85, y: -470 }),
    椅子移开: prop(armchair({ width: 170 }), { inside: '三楼', x: 265, y: -400, hidden: true }),
    三楼位置: place('三楼'),

    四楼: scene(room('bossOffice', { furnished: false, seed: 6 })),
    四楼牌: sign('四楼'),
    四楼字: words('四楼', { inside: '四楼牌', y: 4, size: 42, color: 0xffffff }),
    laoban: person({ look: boss, animations: { sao: 'think', ting: 'angry' } }, { inside: '四楼', x: 130, y: -60, size: 1.1, plays: 'sao', also: ['sao', 'ting'] }),
    桌四: stand('四楼'),
    一沓资料: prop(office.papers, onStand('四楼', -80, 120)),
    工作证工位: prop(office.badge, onStand('四楼', 90, 74)),
    天台: prop(room('rooftop', { time: 'evening', furnished: false }), { inside: '四楼' }, component(InputBlocker)),
    ...board.things,
    楼梯口: prop(door({ width: 230, height: 420, open: true }), { inside: '天台', x: 220, y: 25 }),
    冒出的班味: prop(office.smell, { inside: '天台', x: 200, y: 20 }),
    桌五: stand('天台'),
    口罩: prop(office.looseMask, onStand('天台', 5, 120)),
    xiao: person(
      {
        ...clerk,
        animations: { daiji: 'idle', dou: 'shiver', dou_2: 'cheer', zou: 'walk' },
        bones: { 怀里文件: { on: 'torso' }, '工作证 带上': { on: 'torso' }, 口罩: { on: 'head' } },
        slots: {
          '工作证 带上': { on: '工作证 带上', picture: office.badge, y: 62, width: 44 },
          怀里文件: { on: '怀里文件', pictures: { 怀里文件: office.papers, 咸鱼玩偶: office.saltedFish }, y: 34, width: 104 },
          报东西胳膊: { on: 'torso', pictures: { 待机胳膊: nothing, 报东西胳膊: office.tray } },
          口罩: { on: '口罩', picture: office.dustMask },
        },
      },
      { inside: '四楼', x: -250, y: -236, plays: 'daiji', also: ['daiji', 'dou', 'dou_2', 'zou'] },
    ),
    工作证点击: area({ inside: '四楼', x: -250, y: -270, width: 90, height: 90, hidden: true }),

    duqi: prop(office.overtime, { y: 415, hidden: true }),
    屋子变暗: darkness,
    黑屏转场: prop(draw(75, 125, box(0, 0, 75, 125, 0, '#15102a')), { width: 750, height: 1250, opacity: 0 }),
    按钮: prop(office.leaving, { x: 260, y: -540, hidden: true }),
    按钮字: words('下班！', { inside: '按钮', y: 5, size: 50, color: 0xffffff }),
    ...regret.things,
    四楼SayNode: bubble('laoban'),
    三楼SayNode: bubble('juwang'),
    二楼SayNode: bubble('tiangou'),
    二楼瞬移SayNode: bubble('tiangou'),
    一楼SayNode: bubble('baoan'),
    一楼瞬移SayNode: bubble('baoan'),
  },
  start: [
    bone('xiao', '怀里文件', false),
    bone('xiao', '工作证 带上', false),
    bone('xiao', '口罩', false),
    letTouch(false),
    finish('startGame'),
    finish('提示字'),
    handOver(finish('开门')),
    say('xiao', '六点啦！下班！', 'happy'),
  ],
  lists: {
    下一层: [letTouch(false), play('xiao', 'daiji'), sound('door'), finish('场景切换'), finish('开场')],
    overGameAni0: [wait(2.4), show('duqi'), say('xiao', '今晚我要通宵！', 'happy'), lose()],
    fuhuo: [letTouch(false), reusable.map((each) => touchable(each, true)), bone('baoan', '剪断电线', false), finish('开场')],
    fuhuoTiantai: [letTouch(false), show('天台'), hide('duqi'), play('xiao', 'daiji'), finish('开门')],
  },
  touches: {
    xiao: onTap(say('xiao', '我只想准点下班！', 'sad')),
    laoban: onTap(say('laoban', '看什么看？接着干！', 'angry')),
    juwang: onTap(say('juwang', '别说话，影响我卷！', 'angry')),
    tiangou: onTap(say('tiangou', '别挡着我看老板像！', 'happy')),
    baoan: onTap(say('baoan', '监控里，啥都看得见！', 'sly')),
    冒出的班味: onTap(sound('wind'), say('xiao', '呕…好浓的班味！', 'scared')),
    工作证点击: onTap(say('xiao', '工号：九九六。', 'sad')),
    屏幕点击1: onTouch(sound('click'), hide('左亮屏'), show('左黑屏'), say('juwang', '我的表格还没存！', 'scared')),
    屏幕点击2: onTouch(sound('click'), hide('右亮屏'), show('右黑屏'), say('juwang', '不怕，我还有手机！', 'angry')),
    椅子: onTouch(hide('椅子'), sound('slide'), show('椅子移开'), popUp('咸鱼玩偶')),
    老板像: onTap(say('tiangou', '老板的画，挂歪都好看！', 'happy')),
    开关: onTouch(sound('click'), show('关灯'), reach('6'), say('tiangou', '老板说省电？关得好！', 'happy')),
    电线: onTap(shake('电线', 0.3, 4), say('xiao', '监控线？得用剪刀！')),
    闸机门: onTap(shake('闸机门', 0.3, 3), say('xiao', '要刷门卡，在我口袋里！')),
    下滑抽屉: onTouch(hide('下滑抽屉'), sound('slide'), show('拉开抽屉'), popUp('剪刀')),
    上滑口袋: onTouch(hide('上滑口袋'), sound('pop'), popUp('闸机卡')),
  },
  items: {
    按钮: judged(
      'xiao',
      [
        { needs: ['1'], warns: '等等，楼里班味太浓了！' },
        { after: '10', needs: ['2', '3'], warns: '别急，老板看着我呢！' },
        { after: '11', needs: ['4', '5'], warns: '别急，卷王盯着我呢！' },
        { after: '12', needs: [['6', '灯还亮着'], ['7', '他还闲着']], warns: (what) => `别急，${what}呢！` },
        { after: '13', needs: [['8', '监控还开着'], ['9', '门卡还没刷']], warns: (what) => `别急，${what}！` },
      ],
      'updateGame',
      play('xiao', 'zou'),
    ),
    口罩: [
      given('口罩', 'xiao', '1', sound('pop'), bone('xiao', '口罩', true), say('xiao', '班味，别想熏到我！', 'happy')),
      dropped('冒出的班味', {}, say('xiao', '堵不住的，给我戴上！')),
    ],
    一沓资料: [
      given(
        '一沓资料',
        'xiao',
        '2',
        sound('slap'),
        bone('xiao', '怀里文件', true),
        wear('xiao', '怀里文件', '怀里文件'),
        wear('xiao', '报东西胳膊', '报东西胳膊'),
        say('xiao', '让让，我很忙！', 'sly'),
      ),
      dropped('laoban', {}, say('laoban', '给我干吗？你抱着干！', 'angry')),
    ],
    工作证工位: [
      given('工作证工位', 'xiao', '3', sound('pop'), bone('xiao', '工作证 带上', true), show('工作证点击'), say('xiao', '一看就是好员工！', 'happy')),
      dropped('laoban', {}, say('laoban', '我？我从来不用打卡！', 'sly')),
    ],
    扔文件: [
      given('扔文件', 'juwang', '4', sound('slap'), say('juwang', '全是我的！谁也别抢！', 'happy')),
      dropped('xiao', {}, say('xiao', '谁爱卷，给谁！')),
    ],
    咸鱼玩偶: [
      given('咸鱼玩偶', 'xiao', '5', sound('boing'), wear('xiao', '怀里文件', '咸鱼玩偶'), say('juwang', '咸鱼？！别传染我！', 'scared')),
      dropped('juwang', {}, say('juwang', '拿走！谁爱躺谁抱！', 'scared')),
    ],
    老板杯: [
      given('老板杯', 'tiangou', '7', show('舔狗水杯'), sound('splash'), say('tiangou', '给老板倒水？我最会！', 'happy')),
      dropped('xiao', {}, say('xiao', '我不倒！有人抢着倒！', 'sly')),
      dropped('老板像', {}, say('tiangou', '画里的老板，不渴！', 'happy')),
    ],
    剪刀: [
      given('剪刀', '电线', '8', hide('电线'), show('剪断电线'), sound('cut'), bone('baoan', '剪断电线', true), say('baoan', '咦？怎么下雪了？', 'surprised')),
      dropped('baoan', {}, say('baoan', '我不理发，上班呢！', 'angry')),
      dropped('闸机门', {}, say('xiao', '剪不动，得刷门卡！')),
    ],
    闸机卡: [
      given('闸机卡', '闸机门', '9', hide('闸机门'), show('上滑闸机门'), sound('right'), say('xiao', '门开了！', 'happy')),
      dropped('baoan', {}, say('baoan', '给我没用，刷闸机！')),
    ],
  },
  states: { other: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12', '13', '14', WARNED] },
  won: [
    say('小下班', '六点下班，真爽！', 'happy'),
    sound('steps'),
    play('跑老板', '跑'),
    play('跑卷王', '跑'),
    play('跑马屁精', '跑'),
    play('跑保安', '跑'),
    play('小下班', '惊讶'),
    meanwhile(moveBy('跑保安', { x: 340 }, 0.7)),
    meanwhile(moveBy('跑马屁精', { x: 270 }, 0.6)),
    meanwhile(moveBy('跑卷王', { x: 430 }, 0.8)),
    moveBy('跑老板', { x: 610 }, 0.9),
    say('跑老板', '终于有人敢先走了！', 'happy'),
    say('跑卷王', '我早就想走了！', 'happy'),
    sound('steps'),
    play('跑老板', '跑'),
    play('跑卷王', '跑'),
    meanwhile(moveBy('跑老板', { x: 800 }, 0.7)),
    meanwhile(moveBy('跑卷王', { x: 900 }, 0.9)),
    meanwhile(moveBy('跑保安', { x: 1000 }, 1)),
    moveBy('跑马屁精', { x: 1000 }, 1),
    say('小下班', '…等等我啊！', 'surprised'),
  ],
  lost: [hide('屋子变暗'), sound('fail'), regret.told, say('xiao', '今晚又吃泡面…', 'sad')],
  // The floor that begins anew gives them back.
  revived: judgedAgain,
  roads: {
    win: [
      drag('口罩', 'xiao'),
      tap('按钮'),
      drag('一沓资料', 'xiao'),
      drag('工作证工位', 'xiao'),
      tap('按钮'),
      drag('扔文件', 'juwang'),
      tap('椅子'),
      drag('咸鱼玩偶', 'xiao'),
      tap('按钮'),
      tap('开关'),
      drag('老板杯', 'tiangou'),
      tap('按钮'),
      tap('下滑抽屉'),
      drag('剪刀', '电线'),
      tap('上滑口袋'),
      drag('闸机卡', '闸机门'),
      tap('按钮'),
    ],
    lose: [drag('口罩', 'xiao'), tap('按钮'), tap('按钮'), tap('按钮')],
    revived: 2,
  },
});
