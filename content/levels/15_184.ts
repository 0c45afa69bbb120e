/*
 * Plays four visits by an inspector, one per storey, and on each the player hides what gives a
 * tenant away. Drops and taps set the states '1' to '9', and a tap on the door sign has the
 * current tenant judged by those that belong to the storey. If he passes, the list 下一层 moves the
 * whole building down by one storey and knocks again; the list 喷毒气 is the failed visit and ends in
 * a loss. The storey states 二层, 三层 and 四层 tell hints and judging how far the climb has come.
 */
import { Level_15_184 } from '../../src/script/game/Game_15/Level_15_184';
import { bed, bookshelf, counter, cupboard, fridge, painting, table, wallClock, wallCupboards } from '../art/furniture';
import { icon } from '../art/icons';
import * as monsters from '../art/cast/monsters';
import { draw, type Picture } from '../art/picture';
import { bunting } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { component } from '../kit';
import {
  area, bone, bubble, building, closed, countTo, drag, dropped, fadeTo, finish, given, hide, judged, judgedAgain, jumpBy,
  LAST_DEED, letTouch, level15, lift, lose, meanwhile, moveBy, moveHome, notice, onRelease, onTap, onTouch, person, play,
  prop, reach, regrets, run, say, shake, show, sound, STOREY, swipe, tap, tapped, touchable, used, wait, WARNED, wear,
  words,
} from '../kit/level';

/**
 * One room for each storey from the bottom up, turned by building into the parts that things name
 * with inside, 一层 to 四层. The order therefore decides who lives where: the bedroom belongs to
 * maoliannan, the living room to chuxunv, the study to bengdainan and the kitchen to niunainan.
 * The first room also serves as the level's own room. They are unfurnished because the furniture
 * is added as separate props, which leaves space for the cupboards that hold the items.
 */
const rooms = [
  room('bedroom', { furnished: false, wall: '#cfe3c4', seed: 2 }),
  room('livingRoom', { furnished: false, wall: '#f3cfe0', seed: 3 }),
  room('study', { furnished: false, wall: '#cdd9f2', seed: 4 }),
  room('kitchen', { furnished: false, wall: '#ffe2b0', seed: 5 }),
] as const;

/**
 * Covers the seam between two storeys. Four storeys have three seams, so the level hangs it at 645
 * and then one and two times STOREY higher. The bricks are 120 wide and start 150 apart, which
 * leaves joints of 30. The slabs are inside 楼 and so travel with it.
 */
const slab = draw(
  750,
  40,
  box(0, 0, 750, 40, 0, '#a65b45'),
  [40, 190, 340, 490, 640].map((x) => box(x, 6, 120, 28, 5, '#c97a5c')),
);

/**
 * The string is drawn first, so the board covers its lower ends at (30,44) and (120,44). The
 * darker box sits 4 lower than the bright one and shows as a thick bottom edge. The word on it is
 * a separate thing placed inside 开门, which lets it move and hide with the sign.
 */
const sign = draw(
  150,
  110,
  line('M30 44L75 8L120 44', '#8a5440', 6),
  disc(75, 10, 8, '#f8394b'),
  box(0, 42, 150, 68, 16, '#1f8a3d'),
  box(0, 38, 150, 66, 16, '#43c94b'),
);

/**
 * The band as it lies on the cabinet, ready to be dragged. What bengdainan wears afterwards is
 * another picture, monsters.sweatband(), so a change of colour or stripe has to be made in both.
 * The white stripe follows the same curve as the red band, 11 lower at the top edge.
 */
const sweatband = draw(
  176,
  60,
  path('M2 12Q88 30 174 12V46Q88 64 2 46z', '#f8394b'),
  path('M2 23Q88 41 174 23V35Q88 53 2 35z', '#ffffff'),
);

/** A part of a figure that scripts and lists show or hide, on a joint of its own. */
const worn = <const B extends string>(on: B, picture: Picture, more = {}) => ({ on, picture, ...more });

/**
 * Makes the warning for a tenant who opens too early. The three upper storeys pass this function
 * together with pairs of state and name, so a missing '3' paired with 触角 gives “等等！触角还露着呢！”. The
 * ground floor uses a fixed sentence instead, because its two states, foam and shave, concern the
 * same hairy face.
 */
const shows = (what: string) => `等等！${what}还露着呢！`;

/** Each floor is entered once: it is known by their count. */
const storeys = ['二层到了', '三层到了', '四层到了'] as const;
/**
 * Three checks of one counter, 楼, run one after another on each climb. The first passes 1 and the
 * others 0, so a climb raises the count once and not three times. After the first climb the count
 * is 1 and 二层到了 runs, after the second 2 and 三层到了, after the third 3 and 四层到了. Those lists set the
 * storey states that the after conditions wait for. The step comes before the building moves and
 * the next knock, so the state is already right when the next tenant is judged.
 */
const climbed = storeys.map((list, i) => countTo(i + 1, '楼', list, i ? 0 : 1));

/**
 * What the inspector says after a loss, matched to what was left undone. The two entries with
 * haveSates go by a state that is present and stand first, since a numbered line can fit at the
 * same moment: after a dry shave 直接剃须 is set while '1' is still missing, and the stubble should be
 * named, not the fur. The other lines follow the order of the storeys. The result is used in four
 * places, data, sounds, things and the lost scene, and taking it out of one would leave the rest
 * without their counterpart.
 */
const regret = regrets({
  speaker: '检查员',
  voice: 'woman',
  mood: 'angry',
  lines: [
    { haveSates: ['直接剃须'], info: '这胡渣，比刷子还硬！' },
    { haveSates: ['绷带'], info: '木乃伊？也是妖怪！' },
    ['1', '满脸是毛，不是人！'],
    ['2', '泡沫底下全是毛！'],
    ['3', '人哪有触角？！'],
    ['4', '这是苍蝇的眼睛！'],
    ['5', '脑门上有只眼瞪我！'],
    ['6', '脸上怎么还有张嘴？'],
    ['7', '舌头比围巾还长！'],
    ['8', '脖子上拧着螺丝！'],
    ['9', '后面有条牛尾巴！'],
  ],
});

/**
 * Hung inside 一层, so it leaves the screen with the ground floor. Its fields go to the script and
 * its things to the level, and both spreads are needed.
 */
const board = notice('今日查房：妖怪一律搬走！', { inside: '一层', x: -40, y: 440 });

/**
 * Shaving can be done in the wrong order and mended. The razor without '1' sets 直接剃须; the cream
 * then removes that state, sets '1' and shows the razor again, so that '2' is still within reach.
 * 绷带 is undone in the same spirit by tapping bengdainan, which lifts the state and puts the roll
 * back. 墨镜 and 绷带 set states that no storey asks for. The worn disguises have no hidden flag of
 * their own, so start has to switch off their bones one by one; a new one needs a line there too.
 */
export default level15(184, {
  name: '妖怪公寓',
  title: '帮妖怪邻居们混过查房',
  hint: [
    ['1', '哪里不像人，就遮哪里。打开镜柜，先抹剃须膏！'],
    ['2', '抹好泡沫再刮。干刮会留一脸胡渣！'],
    ['二层', '脸干净了，点“开门”！'],
    ['3', '触角藏哪儿？戴顶大假发。'],
    ['4', '眼睛那么大，墨镜可遮不住。换个大家伙！'],
    ['三层', '触角和眼睛都藏好了，开门！'],
    ['5', '脑门上的第三只眼，用发带遮。缠了绷带？点他一下就拆掉。'],
    ['6', '脸上多出来一张嘴？贴上创可贴。'],
    ['四层', '三只眼剩两只，开门！'],
    ['7', '舌头那么长，给他含颗糖。'],
    ['8', '脖子上有螺丝，戴上颈托。'],
    ['9', '屁股后面是什么？点一下！'],
    [LAST_DEED, '浑身上下都像人了，开门吧！'],
  ],
  answer: ['一楼：剃须膏、剃须刀', '二楼：假发、VR眼镜', '三楼：发带、创可贴', '四楼：棒棒糖、颈托，点尾巴'],
  room: rooms[0],
  music: ['恐怖关卡背景音乐', 'sneaky', 1],
  data: { downTimeNum: 270, talkInfos: regret.talks },
  script: component(Level_15_184, board.fields),
  sounds: {
    ...regret.sounds,
    男中毒: { kind: 'speech', text: '咳咳咳咳！', voice: 'man', mood: 'scared' },
    女中毒: { kind: 'speech', text: '咳咳咳咳！', voice: 'woman', mood: 'scared' },
    '该死，怎么又来了！': { kind: 'speech', text: '该死，怎么又来了！', voice: 'man', mood: 'angry' },
    得赶紧伪装一下: { kind: 'speech', text: '得赶紧伪装一下', voice: 'woman', mood: 'scared' },
    '就不能消停会儿吗？！': { kind: 'speech', text: '就不能消停会儿吗？！', voice: 'man', mood: 'angry' },
    '终于...来了': { kind: 'speech', text: '终于...来了', voice: 'man', mood: 'sly' },
  },
  things: {
    ...building('楼', rooms),
    楼板一: prop(slab, { inside: '楼', y: 645 }),
    楼板二: prop(slab, { inside: '楼', y: 645 + STOREY }),
    楼板三: prop(slab, { inside: '楼', y: 645 + STOREY * 2 }),

    ...board.things,
    床: prop(bed({ width: 350 }), { inside: '一层', x: -200, y: -250 }),
    一楼门: closed('一层', '#c98653'),
    镜柜: prop(monsters.shelf(), { inside: '一层', x: -240, y: 150, width: 210 }),
    maoliannan: person(
      {
        look: 'uncle',
        hair: 'spiky',
        hairColour: '#6b3f26',
        animations: { mao: 'idle', du_mao: 'dizzy', du_huzi: 'dizzy' },
        slots: {
          毛头: {
            on: 'face',
            pictures: {
              毛头: monsters.furryFace(),
              泡沫头: monsters.foamyFace(),
              胡渣头: monsters.patchyFace(),
              光头: monsters.shavedFace(),
            },
            under: 'mouth',
          },
        },
      },
      { inside: '一层', x: 0, y: -215, size: 1.15, plays: 'mao', also: ['du_mao', 'du_huzi'] },
    ),
    剃须膏: prop(icon('lotion-bottle'), { inside: '一层', x: -285, y: 205, width: 84 }),
    剃须刀: prop(icon('razor'), { inside: '一层', x: -195, y: 205, width: 84 }),
    浴室门: prop(monsters.mirrorDoor(), { inside: '一层', x: -240, y: 150, width: 210 }),
    浴室门滑动: area({ inside: '一层', x: -240, y: 150, width: 210, height: 228 }),

    灯串: prop(bunting({ width: 700 }), { inside: '二层', y: 540 }),
    画: prop(painting({ width: 210, height: 160, seed: 4 }), { inside: '二层', x: 45, y: 400 }),
    梳妆台: prop(table({ width: 310, height: 210, colour: '#e58fb0' }), { inside: '二层', x: -205, y: -425 }),
    二楼门: closed('二层', '#d76f98'),
    chuxunv: person(
      {
        look: 'woman',
        hair: 'bald',
        skin: '#cfe8b4',
        colour: '#8d65c5',
        animations: { daiji: 'idle', dou: 'dizzy' },
        bones: { 触须眼睛: { on: 'face' }, 头发: { on: 'face' }, 墨镜: { on: 'face' }, 待机头发眼睛: { on: 'face' } },
        slots: {
          触须眼睛: worn('触须眼睛', monsters.flyEyes()),
          头发: worn('头发', monsters.wig()),
          墨镜: worn('墨镜', monsters.smallShades()),
          待机头发眼睛: worn('待机头发眼睛', monsters.headset()),
        },
      },
      { inside: '二层', x: 45, y: -215, size: 1.15, plays: 'daiji', also: ['dou'] },
    ),
    假发: prop(monsters.wig(), { inside: '二层', x: -295, y: -292, width: 150 }),
    VR设备: prop(monsters.headset(), { inside: '二层', x: -195, y: -302, width: 120 }),
    墨镜: prop(icon('sunglasses'), { inside: '二层', x: -105, y: -309, width: 80 }),

    书架: prop(bookshelf({ width: 190, height: 400 }), { inside: '三层', x: -270, y: 30 }),
    钟: prop(wallClock({ width: 120 }), { inside: '三层', x: 190, y: 400 }),
    药柜: prop(cupboard({ width: 310, height: 200 }), { inside: '三层', x: -205, y: -430 }),
    三楼门: closed('三层', '#5a86c9'),
    bengdainan: person(
      {
        look: 'student',
        age: 'adult',
        glasses: null,
        hair: 'short',
        animations: { daiji: 'idle', du: 'dizzy' },
        bones: { 发带: { on: 'face' }, 绷带: { on: 'face' } },
        slots: {
          第三只眼: worn('face', monsters.thirdEye()),
          创可贴: { on: 'face', pictures: { 脸上嘴: monsters.cheekMouth(), 创可贴: monsters.plaster() } },
          发带: worn('发带', monsters.sweatband()),
          绷带: worn('绷带', monsters.mummyFace()),
        },
      },
      { inside: '三层', x: 45, y: -215, size: 1.15, plays: 'daiji', also: ['du'] },
    ),
    发带: prop(sweatband, { inside: '三层', x: -300, y: -300, width: 104 }),
    创可贴: prop(icon('adhesive-bandage'), { inside: '三层', x: -205, y: -295, width: 84 }),
    绷带: prop(icon('roll-of-paper'), { inside: '三层', x: -110, y: -290, width: 86 }),

    吊柜: prop(wallCupboards({ width: 300 }), { inside: '四层', x: -215, y: 400 }),
    冰箱: prop(fridge({ width: 190 }), { inside: '四层', x: -265, y: 20 }),
    台面: prop(counter({ width: 310, height: 210 }), { inside: '四层', x: -205, y: -425 }),
    四楼门: closed('四层', '#6aa06a'),
    niunainan: person(
      {
        look: 'mechanic',
        colour: '#ffffff',
        second: '#7fb4e8',
        hatColour: '#ffffff',
        animations: { daiji: 'idle', zc_zhongdu: 'dizzy', gy_zhongdu: 'dizzy' },
        bones: { 颈托: { on: 'face' }, 尾巴: { on: 'hips' } },
        slots: {
          尾巴: worn('尾巴', monsters.cowTail(), { x: 76, y: -40, under: 'torso' }),
          舌头: { on: 'face', pictures: { 舌头: monsters.longTongue(), 棒棒糖: monsters.lolly() } },
          螺丝: worn('face', monsters.neckScrews()),
          颈托: worn('颈托', monsters.neckBrace(), { y: -76, width: 180 }),
          中毒腿: { on: 'hips', picture: monsters.hooves(), y: -80, shown: false, during: ['zc_zhongdu', 'gy_zhongdu'] },
        },
      },
      { inside: '四层', x: 45, y: -215, size: 1.15, plays: 'daiji', also: ['zc_zhongdu', 'gy_zhongdu'] },
    ),
    尾巴处: area({ inside: '四层', x: 150, y: -350, width: 110, height: 190 }),
    糖: prop(icon('lollipop'), { inside: '四层', x: -280, y: -280, width: 90 }),
    颈托: prop(monsters.neckBrace(), { inside: '四层', x: -155, y: -295, width: 130 }),

    检查员: person(
      {
        look: 'auntie',
        slots: {
          尾巴: { on: 'hips', picture: monsters.foxTail(), x: 112, y: 52, width: 150, under: 'torso', shown: false },
        },
      },
      { x: 222, y: -10, size: 0.86, hidden: true },
    ),
    开门: prop(sign, { x: 268, y: -62, hidden: true }),
    开门字: words('开门', { inside: '开门', y: -16, size: 46 }),
    duqi: prop(monsters.spray(), { x: 25, y: -190, opacity: 0 }),
    // Where their heads are.
    住户: area({ x: 25, y: -95, width: 190, height: 230 }),
    伪人SayNode: bubble('住户'),
    ...regret.things,
  },
  start: [
    letTouch(false),
    bone('chuxunv', '头发', false),
    bone('chuxunv', '墨镜', false),
    bone('chuxunv', '待机头发眼睛', false),
    bone('bengdainan', '发带', false),
    bone('bengdainan', '绷带', false),
    bone('niunainan', '颈托', false),
    finish('提示字'),
    wait(1.5),
    run('敲门'),
  ],
  lists: {
    敲门: [letTouch(false), sound('knock'), wait(0.7), finish('房间伪人说话')],
    二层到了: [reach('二层')],
    三层到了: [reach('三层')],
    四层到了: [reach('四层')],
    下一层: [
      letTouch(false),
      climbed,
      sound('door'),
      show('检查员'),
      say('检查员', '嗯，是个人！下一家！'),
      hide('检查员'),
      sound('steps'),
      moveBy('楼', { y: -STOREY }, 1.2),
      run('敲门'),
    ],
    喷毒气: [
      letTouch(false),
      sound('door'),
      show('检查员'),
      play('检查员', '生气'),
      wait(0.3),
      sound('wind'),
      fadeTo('duqi', 235, 0.6),
      wait(1.2),
      fadeTo('duqi', 90, 0.5),
      say('检查员', '照妖水一喷，原形毕露！', 'angry'),
      lose(),
    ],
    执行假发: [sound('pop')],
    fuhuo: [
      letTouch(false),
      hide('检查员'),
      touchable('浴室门滑动', true),
      touchable('尾巴处', true),
      show('尾巴处'),
      wear('niunainan', '舌头', '舌头'),
      bone('niunainan', '尾巴', true),
      bone('niunainan', '颈托', false),
      run('敲门'),
    ],
  },
  touches: {
    浴室门滑动: onTouch(
      hide('浴室门滑动'),
      moveHome('浴室门滑动', 0),
      sound('slide'),
      moveBy('浴室门', { x: 215 }, 0.35),
      hide('浴室门'),
      moveHome('浴室门', 0),
    ),
    告示: onTap(shake('告示', 0.3, 3), say('maoliannan', '看啥？我可是人！', 'scared')),
    chuxunv: onTap(say('chuxunv', '看什么看？没见过双眼皮？')),
    bengdainan: onTap(
      bone('bengdainan', '绷带', false),
      lift('绷带'),
      show('绷带'),
      say('bengdainan', '我们俩都不想说话！'),
    ),
    niunainan: onTap(say('niunainan', '我是人，哞…不，没事！', 'scared')),
    尾巴处: onRelease(
      hide('尾巴处'),
      sound('boing'),
      bone('niunainan', '尾巴', false),
      finish('addState_9'),
      say('niunainan', '塞进裤子里了，有点痒…', 'sly'),
    ),
  },
  items: {
    maoliannan: [
      tapped({ if: ['2'] }, say('maoliannan', '脸上好凉…快开门！')),
      tapped({}, say('maoliannan', '毛多怎么了？保暖！', 'sly')),
    ],
    开门: judged('住户', [
      { needs: ['1', '2'], warns: '等等！我这一脸毛，得刮干净！' },
      { after: '二层', needs: [['3', '触角'], ['4', '大眼睛']], warns: shows },
      { after: '三层', needs: [['5', '第三只眼'], ['6', '脸上的嘴']], warns: shows },
      { after: '四层', needs: [['7', '舌头'], ['8', '螺丝'], ['9', '尾巴']], warns: shows },
    ]),
    剃须膏: [
      dropped(
        'maoliannan',
        { unless: ['直接剃须'], adds: ['1'] },
        used('剃须膏'),
        sound('bubbles'),
        wear('maoliannan', '毛头', '泡沫头'),
        say('maoliannan', '咦，是奶油味的！', 'happy'),
      ),
      dropped(
        'maoliannan',
        { if: ['直接剃须'], adds: ['1'], removes: ['直接剃须'] },
        used('剃须膏'),
        show('剃须刀'),
        sound('bubbles'),
        wear('maoliannan', '毛头', '泡沫头'),
        say('maoliannan', '有泡沫早说啊！重刮重刮！', 'sad'),
      ),
    ],
    剃须刀: [
      dropped(
        'maoliannan',
        { if: ['1'], adds: ['2'] },
        used('剃须刀'),
        sound('rub'),
        shake('maoliannan', 0.5, 3),
        wear('maoliannan', '毛头', '光头'),
        say('maoliannan', '我妈都不认识我了！', 'happy'),
      ),
      dropped(
        'maoliannan',
        { unless: ['1'], adds: ['直接剃须'] },
        used('剃须刀'),
        sound('cut'),
        shake('maoliannan', 0.5, 8),
        wear('maoliannan', '毛头', '胡渣头'),
        say('maoliannan', '嗷！干刮啊？！', 'sad'),
      ),
    ],
    假发: given('假发', 'chuxunv', '3', sound('pop'), bone('chuxunv', '头发', true), say('chuxunv', '触角别顶，要塌了！', 'happy')),
    VR设备: given('VR设备', 'chuxunv', '4', sound('magic'), bone('chuxunv', '待机头发眼睛', true), say('chuxunv', '哇，好多苍蝇拍！', 'scared')),
    墨镜: [
      dropped('chuxunv', { if: ['4'] }, say('chuxunv', '眼镜上面再戴眼镜？')),
      given('墨镜', 'chuxunv', '墨镜', sound('boing'), bone('chuxunv', '墨镜', true), say('chuxunv', '…有大一点的吗？', 'sad')),
    ],
    发带: given('发带', 'bengdainan', '5', sound('pop'), bone('bengdainan', '发带', true), say('bengdainan', '老三，你先睡会儿。')),
    创可贴: given('创可贴', 'bengdainan', '6', sound('slap'), wear('bengdainan', '创可贴', '创可贴'), say('bengdainan', '唔唔！…终于清静了。', 'happy')),
    绷带: given('绷带', 'bengdainan', '绷带', sound('rub'), bone('bengdainan', '绷带', true), say('bengdainan', '木乃伊也是妖怪！点我拆掉！', 'surprised')),
    糖: given('糖', 'niunainan', '7', sound('pop'), wear('niunainan', '舌头', '棒棒糖'), say('niunainan', '甜！舌头收好了。', 'happy')),
    颈托: given('颈托', 'niunainan', '8', sound('click'), bone('niunainan', '颈托', true), say('niunainan', '头终于不掉了。', 'happy')),
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8', '9'], other: ['直接剃须', '墨镜', '绷带', '二层', '三层', '四层', WARNED] },
  won: [
    sound('door'),
    show('检查员'),
    say('检查员', '好，整栋楼都是人！', 'happy'),
    meanwhile(moveBy('niunainan', { x: -65 }, 0.4)),
    moveBy('检查员', { x: -55 }, 0.4),
    sound('boing'),
    wear('检查员', '尾巴', '尾巴'),
    meanwhile(jumpBy('检查员', { x: 0, y: 0, height: 40 }, 0.3)),
    say('niunainan', '大姐…您尾巴掉出来了。', 'surprised'),
    say('检查员', '嘘——都是同行！', 'sly'),
    wait(0.3),
  ],
  lost: [regret.told, say('检查员', '妖怪一律搬走！', 'angry'), wait(0.3)],
  revived: judgedAgain,
  roads: {
    win: [
      swipe('浴室门滑动', 150, 0),
      drag('剃须膏', 'maoliannan'),
      drag('剃须刀', 'maoliannan'),
      tap('开门'),
      drag('假发', 'chuxunv'),
      drag('VR设备', 'chuxunv'),
      tap('开门'),
      drag('发带', 'bengdainan'),
      drag('创可贴', 'bengdainan'),
      tap('开门'),
      drag('糖', 'niunainan'),
      drag('颈托', 'niunainan'),
      tap('尾巴处'),
      tap('开门'),
    ],
    lose: [swipe('浴室门滑动', 150, 0), drag('剃须刀', 'maoliannan'), tap('开门'), tap('开门')],
  },
});
