/*
 * Sets up eight left-or-right choices in the street, followed by a face lock at the home door. A
 * choice leaves its mark as a state, the plain number when it was right and the number with a
 * minus when it was wrong, and the lock reads these marks to greet or refuse him. In between, the
 * named lists change his slots and let him comment on the result. The scene at the door ends by
 * giving touch back, since the lock has to be tapped to reach a verdict.
 */
import { Skeleton } from '#engine';
import { Level_15_272 } from '../../src/script/game/Game_15/Level_15_272';
import { giantBones, giantSlots, GREEN, remedies } from '../art/cast/greenGiant';
import { door } from '../art/furniture';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line } from '../art/shapes';
import { component, ref } from '../kit';
import {
  area, bone, drag, finish, gameOver, gateFrame, halves, handOver, headOnly, hide, letTouch, level15, moveTo, onTap,
  pause, person, play, playMusic, prop, quake, readyGo, say, shake, show, slides, sound, tap, tapped, thing, wait, wear,
} from '../kit/level';

/**
 * The helpful side for questions 1 to 8, in order. Only the winning road reads it, so it has to be
 * kept in step with the choices by hand. The first drag passes 1 as its last argument, the seven
 * later ones 5.4.
 */
const sides = ['右', '右', '右', '左', '左', '左', '右', '左'] as const;
/**
 * The position ties this to doubts: index 2 is answer '3', its failure is '-3', and the lock then
 * complains about the teeth. Extending one list means extending the other. Together with the
 * negatives and '9' and '10' these make the 18 declared states.
 */
const answers = ['1', '2', '3', '4', '5', '6', '7', '8'] as const;

/** What the lock misses first in whoever is not the master yet. */
const doubts = ['块头太大', '头发不对', '牙口不对', '脸皮不对', '眼神不对', '脸是绿的', '忘了几楼', '没拿手机'] as const;

/**
 * One slot carries build and skin colour together, which is why three different remedies and the
 * reset all write to it. The reset goes back to 大绿; a remedy that changes this slot needs no reset
 * line of its own.
 */
const BODY = '正常肌肉身体绿色手机';
/**
 * Drawn 96 wide, the width the prop is given, so it appears at its drawn size. Everything is
 * centred on 48: the eyes at 37 and 59 lie 11 to either side.
 */
const faceLock = draw(
  96,
  130,
  box(0, 0, 96, 130, 16, '#2c3350'),
  box(8, 8, 80, 92, 10, '#8fe0ff'),
  line('M20 34V20H34M62 20H76V34M20 74V88H34M62 88H76V74', '#ffffff', 5),
  disc(37, 46, 5, '#2c3350'),
  disc(59, 46, 5, '#2c3350'),
  line('M34 64q14 12 28 0', '#2c3350', 5),
  disc(48, 115, 8, '#ff5a5a'),
);
/**
 * The one standing height, shared by the two halves, the starting place and the walk to the door.
 * That walk therefore changes x alone, to -190.
 */
const street = -180;
/**
 * What gets dragged is the XiaoJiang holder, with the figure 大绿 inside it. Moving the holder
 * carries him along, while poses and slots are addressed to the figure.
 */
const ways = halves('XiaoJiang', street);
/**
 * The last step of all three failed endings, placed after their words and noises so that these are
 * played first.
 */
const over = gameOver();
const music = (clip: string) => playMusic(clip, 0.3);

const begin = readyGo();

/**
 * The lock's rules stand in order: the full set of right answers first, then one refusal for each
 * doubt, so '-3' and '-6' together bring up the teeth. A refusal adds '10' and finishes PanDuan_6
 * before the outcome is handed over; a welcome adds '9'. The hand-over comes last so that the lock
 * has spoken by then. The newspaper arm is hidden at the start and again in undone, because the
 * reset has to restore that starting pose.
 */
export default level15(272, {
  name: '大绿要回家',
  title: '变回原样，家门才认得你',
  hint: '东西飘过来时，站到能让大绿变回普通人的那一边；到家门口，让人脸锁照一照！',
  answer: ['动一动、吃点苦，绿就退了。', '门只认原来那张脸！'],
  room: room('street', { seed: 2 }),
  music: 'playful',
  data: { downTimeNum: 240 },
  states: { other: [...answers, '9', '10', ...answers.map((each) => `-${each}` as const)] },
  script: component(Level_15_272, { XiaoJiang: ref('大绿', Skeleton), XuanXiang: ref('XuanXiang', Skeleton) }),
  sounds: { 家门口: { kind: 'music', mood: 'sneaky' } },
  things: {
    ...begin.things,
    ...ways.things,
    玻璃窗: thing({ y: -60, scale: 0.5, hidden: true }, gateFrame('#a97fe0')),
    XuanXiang: thing({ inside: '玻璃窗' }, component(Skeleton, { data: remedies, animation: '待机', loop: true })),
    左: area({ inside: '玻璃窗', x: -152, width: 280, height: 420 }),
    右: area({ inside: '玻璃窗', x: 152, width: 280, height: 420 }),
    开锁: prop(room('landing'), { hidden: true }),
    大门: area({ inside: '开锁', x: -80, y: -10, width: 190, height: 400 }),
    开着的门: prop(door({ width: 250, height: 500, open: true }), { inside: '开锁', x: -90, y: 94, hidden: true }),
    小绿: person({ look: 'boy', build: 'strong', skin: GREEN, hair: 'spiky', hairColour: 'green', wear: 'nappy' }, { inside: '开锁', x: -80, y: -170, anchorY: 0, size: 0.9, hidden: true }),
    人脸锁: prop(faceLock, { inside: '开锁', x: 92, y: 40, width: 96, voice: 'robot' }),
    BG_2: thing({ y: -370 }),
    XiaoJiang: thing({ inside: 'BG_2', y: street, width: 260, height: 400, anchorY: 0 }),
    大绿: person(
      { look: 'man', hair: 'bald', skin: GREEN, build: 'strong', wear: 'rags', bones: giantBones, slots: giantSlots },
      { inside: 'XiaoJiang', anchorY: 0, size: 0.85 },
    ),
  },
  start: [
    headOnly('大绿'),
    bone('大绿', '大肌肉右大臂看报纸绿', false),
    begin.waits,
    say('大绿', '点一边，我就站过去！', 'happy'),
    say('大绿', '绿汁喝多了，家门不认我！', 'sad'),
  ],
  touches: {
    ...begin.touches,
    XiaoJiang: slides,
    ...ways.touches,
    大门: onTap(say('大绿', '钥匙早撑丢了，刷脸吧！', 'sad')),
  },
  items: {
    人脸锁: [
      tapped({ if: answers, adds: ['9'] }, sound('shutter'), say('人脸锁', '滴！欢迎主人回家！', 'happy'), handOver(finish('WinOrOver'))),
      ...doubts.map((doubt, i) =>
        tapped({ if: [`-${answers[i]!}`], adds: ['10'] }, sound('shutter'), finish('PanDuan_6'), say('人脸锁', `滴！${doubt}，查无此人！`), handOver(finish('WinOrOver'))),
      ),
    ],
  },
  lists: {
    ChuShi: [hide('开锁', '小绿'), play('大绿', '待机')],
    BGM_QieHuan: [music('bgm')],
    ZhengQue_1: [sound('magic'), wear('大绿', BODY, '常绿'), say('大绿', '跑瘦了，能进门了！', 'happy')],
    ZhengQue_2: [sound('magic'), wear('大绿', '头发', '黑发'), say('大绿', '辣是辣，真长头发！', 'happy')],
    ZhengQue_3: [sound('rub'), say('大绿', '大牙刷干净了，汪！', 'happy')],
    ZhengQue_4: [sound('magic'), say('大绿', '凉凉的，不掉皮了！', 'happy')],
    ZhengQue_5: [sound('boing'), say('大绿', '小人跳着舞，说我真帅！', 'happy')],
    ZhengQue_6_1: [sound('magic'), wear('大绿', '正常头肤色', '正常头肤色'), wear('大绿', BODY, '常肤'), say('大绿', '喝奶变白，是真的！', 'happy')],
    ZhengQue_6_2: [sound('magic'), wear('大绿', '正常头肤色', '正常头肤色'), wear('大绿', BODY, '大肤'), say('大绿', '白是白了，还是大！', 'surprised')],
    ZhengQue_7: [sound('magic'), say('大绿', '吃脑补脑，想起我住几楼了！', 'happy')],
    CuoWu_1: [sound('wrong'), say('大绿', '又练大了一圈！', 'surprised')],
    CuoWu_2: [sound('wrong'), wear('大绿', '头发', '长草'), say('大绿', '头上长草了！', 'surprised')],
    CuoWu_3: [sound('crash'), say('大绿', '牙刷断在嘴里了。', 'sad')],
    CuoWu_4: [sound('wrong'), say('大绿', '绿脸红腮，像西瓜。', 'sad')],
    CuoWu_5: [sound('wrong'), say('大绿', '我要统治小区！', 'angry')],
    CuoWu_6: [sound('wrong'), say('大绿', '又红又绿，成红绿灯了！', 'surprised')],
    CuoWu_7: [sound('wrong'), say('大绿', '嗷呜！生的香！', 'angry')],
    OverAni: [
      wait(0.5),
      music('家门口'),
      show('开锁'),
      moveTo('XiaoJiang', { x: -190, y: street }, 0.3),
      sound('steps'),
      say('大绿', '到家了！刷脸开门！', 'happy'),
      shake('人脸锁', 0.5, 10),
      letTouch(true),
    ],
    OverAni_1: [say('大绿', '站着不动，果然没用。', 'sad'), play('大绿', '哭', 1.2), over],
    OverAni_2: [say('大绿', '老婆，真的是我呀！', 'sad'), sound('click'), say('人脸锁', '已经替您报警了。', 'happy'), play('大绿', '惊讶', 1), over],
    OverAni_3: [say('大绿', '我就轻轻敲一下…', 'sad'), sound('crash'), shake('开锁', 0.6, 3), say('人脸锁', '门没了，不用锁了。'), over],
  },
  won: [
    sound('door'),
    show('开着的门', '小绿'),
    say('小绿', '爸！冰箱里的绿汁真好喝！', 'happy'),
    play('大绿', '惊讶', 0.5),
    sound('crash'),
    quake(0.5, 3),
    play('小绿', '欢呼', 0.8),
    say('大绿', '儿子…走，爸带你跑步。', 'sad'),
  ],
  lost: [say('大绿', '天都黑了，我还是绿的。', 'sad'), play('大绿', '哭', 1)],
  undone: [
    wear('大绿', '头发', '光头'),
    wear('大绿', BODY, '大绿'),
    wear('大绿', '正常头肤色', '待机头肤色'),
    wear('大绿', '正常肌肉左手放下绿', '正常肌肉左手放下绿'),
    wear('大绿', '正常肌肉右手放下 肤色', '正常肌肉右手放下'),
    bone('大绿', '正常肌肉右手放下绿', true),
    bone('大绿', '大肌肉右大臂看报纸绿', false),
  ],
  revived: [],
  roads: {
    win: [tap('开始'), ...sides.map((side, i) => drag('XiaoJiang', side, i > 0 ? 5.4 : 1)), tap('人脸锁')],
    lose: [tap('开始'), pause(95), tap('人脸锁')],
  },
});
