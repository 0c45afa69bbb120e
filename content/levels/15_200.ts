/*
 * Ten gifts come one after another, and each has to be dragged to the right one of two ladies. The
 * table gifts gives the picture, the owner, her comment and the change to her looks; given turns
 * each entry into drop rules, and the same table feeds the voices, the touches, the win states and
 * the winning road. Many changes only swap pictures or switch bones on the two figures, while
 * finish calls hand the rest to the script by name. Picture, slot and bone names therefore have to
 * match exactly.
 */
import { Level_15_200 } from '../../src/script/game/Game_15/Level_15_200';
import * as ladies from '../art/cast/courtLadies';
import { rainCloud } from '../art/emblems';
import { marks } from '../art/figure/face';
import { aroundJoint } from '../art/figure/worn';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, oval, path, turn } from '../art/shapes';
import { head, type Build, type Wash } from '../art/cast/slob';
import { clothes, headOf, onFace, onHead } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, bone, bubble, byName, drag, dropped, finish, handedOut, handOver, headOnly, hide, level15, lines, moveHome,
  onTap, part, person, play, prop, reach, say, shake, sound, untilSaid, wait, warning, wear, type Acts,
} from '../kit/level';

const rags = { main: '#a08a66', trim: '#6f5c42', kind: 'patched' } as const;
const plain = { main: '#d5ecf5', trim: '#7fb8d9' } as const;
const green = { main: '#7cc7a2', trim: '#2f8a66' } as const;
const golden = { main: '#e0323e', trim: '#ffc83d', kind: 'golden' } as const;
const sheer = { main: '#d9a8f0', trim: '#b070d9', kind: 'sheer' } as const;

/**
 * These characters become the endings of the picture names, so changing one breaks the wear calls
 * and shown values that spell the names out.
 */
const builds = ['胖', '瘦'] as const;
const washes = ['黑', '白'] as const;
/**
 * Makes two pictures, one per build: 待机内衣 gives 待机内衣胖 and 待机内衣瘦. The slot keeps its own name
 * whatever it wears, so the slot 待机内衣瘦 can show 待机内衣胖.
 */
const sized = (name: string, make: (build: Build) => Picture) =>
  Object.fromEntries(builds.map((build) => [name + build, make(build)]));
/**
 * Makes all four combinations, with the build before the wash: 身体胖黑, 身体胖白, 身体瘦黑 and 身体瘦白. Swapping
 * the two parts of the name would leave wear with names that don't exist.
 */
const each = (name: string, make: (build: Build, wash: Wash) => Picture) =>
  Object.fromEntries(builds.flatMap((build) => washes.map((wash) => [name + build + wash, make(build, wash)])));

// The things

const chopsticks = draw(
  120,
  120,
  line('M16 104L98 10M34 112L112 22', '#c97a45', 9),
  line('M16 104L34 84M34 112L50 94', '#f8394b', 9),
);
/**
 * The front wall comes after the two ovals and covers their near side. Its upper edge sags to y 47
 * in the middle, close to the rim's lowest point at 50, so wall and rim look like one basket.
 */
const steamer = draw(
  150,
  110,
  oval(75, 30, 66, 20, '#e3bd7e'),
  oval(75, 28, 54, 14, '#a5663f'),
  path('M9 30V84Q75 120 141 84V30Q75 64 9 30z', '#d9a860'),
  line('M9 56Q75 92 141 56', '#a5663f', 6),
);
/** Shorter than the one she plays: it must be known on a plate. */
const zither = draw(
  170,
  110,
  turn(
    -16,
    85,
    60,
    box(4, 36, 162, 52, 16, '#7d4526'),
    box(4, 32, 162, 46, 16, '#b9733f'),
    [42, 50, 58, 66].map((y) => line(`M14 ${y}H156`, '#ffe9b8', 2.5)),
    [0, 1, 2, 3, 4].map((i) => path(`M${38 + i * 20} ${40 + i * 7}l7 -9l7 9z`, '#fff6df')),
  ),
);
/**
 * Sleeves and gown share one offset, which keeps them fitted to each other, and the gown goes on
 * second to cover where they meet. The dress as a gift is cut for the build 瘦, whoever gets it.
 */
const dress = (cloth: Parameters<typeof ladies.gown>[1]) =>
  draw(220, 260, place(ladies.sleeves('瘦', cloth), -50, -118), place(ladies.gown('瘦', cloth), -50, -118));

type Owner = 'nvzhu' | 'nvpei';
type Act = Acts<Owner, never, '2' | 'bai' | 'shou'>;
/**
 * The slot names end in 瘦白, but the pictures put on are 胖白: the soap is the second gift and 空蒸笼,
 * which makes her slim, only the fourth. If the soap came later, these lines would put the wide
 * pictures back.
 */
const washed = ['拿东西小臂', '下垂胳膊', '身体'].map((slot) => wear('nvzhu', `${slot}瘦白`, `${slot}胖白`));

/** In the order in which they come: whose it is, what she says to that, and what it changes. */
const gifts = {
  筷子: [chopsticks, 'nvzhu', '插上就是发髻！', bone('nvzhu', '簪子', true)],
  香皂: [icon('soap'), 'nvzhu', '我这么白？！', [reach('bai'), washed, wear('nvzhu', '害羞头', '脸胖白'), bone('nvzhu', '乌青', false), bone('nvzhu', '张嘴状态黑', false)]],
  大肘子: [
    icon('meat-on-bone'),
    'nvpei',
    '就一口…来十个！',
    ['待机内衣', '待机小臂', '身体', '脸'].map((name, i) =>
      wear('nvpei', ['待机内衣瘦', '待机衣服小臂瘦', '身体', '脸'][i]!, `${name}胖`),
    ),
  ],
  空蒸笼: [steamer, 'nvzhu', '偷的馒头，还你！', [reach('shou'), finish('女主变瘦')]],
  素裙子: [dress(plain), 'nvzhu', '轻便，好干活！', finish('女主淡雅素装')],
  金衣服: [dress(golden), 'nvpei', '真金！走不动道！', finish('女配华丽衣服')],
  黄瓜: [icon('cucumber'), 'nvzhu', '敷完还能凉拌！', bone('nvzhu', '雀斑', false)],
  情书: [icon('love-letter'), 'nvpei', '湖边见？换薄纱！', finish('女配书信')],
  古筝: [zither, 'nvzhu', '我弹过棉花！', bone('nvzhu', '古筝', true)],
  炒锅: [icon('shallow-pan-of-food'), 'nvzhu', '绝活：蛋炒饭！', []],
} as const satisfies Record<string, readonly [Picture, Owner, string, Act]>;
type Name = keyof typeof gifts;
/**
 * Object.keys gives plain strings, hence the cast. It keeps the order of the table for names like
 * these, and both the queue and the state numbers depend on it. A key that looks like a whole
 * number would jump to the front.
 */
const names = Object.keys(gifts) as Name[];
/**
 * Its things and places are used separately below: the things join the scene, the places go to the
 * script component. The y of -505 puts a gift just above the tray at -555.
 */
const queue = handedOut(
  byName(names, (name) => gifts[name][0]),
  { y: -505 },
);

/**
 * The first part of the names passed to finish. Together with true or false and the spoken text
 * they make names such as 女主说话_true_插上就是发髻！
 */
const speeches = { nvzhu: '女主说话', nvpei: '女配说话' } as const;
/**
 * Used both for the spoken line and for the list of voices, so text and sound can't drift apart.
 */
const GIVES_UP = '该给她的！我回厨房喽！';

/** What she says to what isn't hers. */
const refuses: Partial<Record<Name, string>> = {
  大肘子: '别！我减肥，给她吃！',
  金衣服: '太沉！干不了活，给她！',
  情书: '我不识字，给她吧！',
};

/**
 * The number nth counts from 1 and is also the state that a right gift reaches. The win states are
 * built from the same positions, so 大肘子 reaches 3, and without it that state stays missing.
 */
const given = (name: Name, nth: number) => {
  const [, owner, comment, change] = gifts[name];
  // The comment is both the text she says and the key of its voice, so it has to be passed on
  // unchanged. One answer is made here for the right owner; the wrong one has its own below.
  const answers = handOver(finish(`${speeches[owner]}_true_${comment}`));
  // The gift is hidden before it goes home in no time, so the jump isn't seen. Her looks change
  // before she comments on them. The check on nth is about the place in the table, not about how
  // many gifts were given: it closes the round after 炒锅 because that one is last. There untilSaid
  // holds updateGame back until her comment is over.
  const right = dropped(
    owner,
    {},
    hide(name),
    moveHome(name, 0),
    reach(`${nth}`),
    sound('magic'),
    change,
    answers,
    nth === names.length ? [untilSaid(comment), finish('updateGame')] : [],
  );
  // A gift for nvzhu that lands on nvpei costs nothing: it reaches no state and returns in 0.2
  // seconds, ready for another try.
  if (owner === 'nvzhu')
    return [
      right,
      dropped('nvpei', {}, sound('boing'), moveHome(name, 0.2), say('nvpei', '这破烂，给她吧！', 'angry')),
    ];
  // The area 先问女主 lies over nvzhu and its rule comes first, so it catches the first wrong drop,
  // warns and hides itself. Nothing here brings it back, so the warning is given once for all
  // three gifts, not once for each. The next wrong drop reaches nvzhu herself, who gives up. Each
  // gift owned by nvpei needs an entry in refuses, because the exclamation mark only silences the
  // type check.
  return [
    right,
    // Once she only says no.
    dropped(
      '先问女主',
      {},
      hide('先问女主'),
      sound('boing'),
      moveHome(name, 0.2),
      warning(say('nvzhu', refuses[name]!, 'scared')),
    ),
    dropped('nvzhu', {}, hide(name), sound('wrong'), handOver(finish(`女主说话_false_${GIVES_UP}`))),
  ];
};

// The two

const tears = onFace(
  [-1, 1].map((side) =>
    path(`M${side * 30} 14Q${side * 42} 50 ${side * 34} 66Q${side * 22} 52 ${side * 30} 14z`, '#6cc3f0'),
  ),
);
/** All of her, back in her rags. */
const failing = (build: Build, wash: Wash) =>
  aroundJoint(
    place(ladies.dressed(build, wash, rags), -160, -240),
    place(head(build, wash), -160, -332),
  );
/**
 * The last two digits of the colour make it about 60 percent opaque, so skin shows through and the
 * overlap of the two ovals is darker. Both spots made with it are switched off by the soap.
 */
const soot = (x: number, y: number) => onFace(oval(x, y, 15, 9, '#4a3f3a99'), oval(x + 9, y + 7, 9, 6, '#4a3f3a99'));
/**
 * One closed outline, mirrored about x -96. It narrows there to the 20 between y -112 and -92,
 * which reads as the knot between two loops.
 */
const ribbon = onHead(path('M-96 -112Q-130 -140 -126 -96Q-128 -70 -96 -92Q-64 -70 -66 -96Q-62 -140 -96 -112z', '#f8394b'));
/**
 * A still picture, not a person: it hangs in a slot of nvzhu beneath her back hair, so he stands
 * behind her and moves with her.
 */
const prince = draw(
  400,
  640,
  place(clothes({ look: 'emperor' }), 0, 200),
  place(headOf({ look: 'emperor', beard: null, mood: 'happy' }), 40, 78),
);
/**
 * His arm is separate from the rest of him because it has to lie in front of her while his body
 * stays behind.
 */
const embrace = aroundJoint(line('M118 -70Q60 -46 -20 -58', '#f2c230', 30), disc(-30, -58, 17, '#ffe0cd'));
/**
 * The lower oval has the same size and sits 7 further down, so it shows as the thickness of the
 * rim.
 */
const tray = draw(
  240,
  70,
  // Pale: whatever lies on it must be seen before the carpet.
  oval(120, 40, 116, 27, '#c99a4a'),
  oval(120, 33, 116, 27, '#fff3d6'),
  oval(120, 33, 94, 19, '#f3dfb4'),
);

/**
 * Gives extra names to existing animations. Both ladies get the whole map, but also lists only
 * those each one uses: daiji for both, shuohua for nvpei, bai_sh and hei_sh for nvzhu.
 */
const moods = { daiji: 'idle', bai_sh: 'talk-happy', hei_sh: 'talk', shuohua: 'talk-sly' } as const;

/**
 * At the start seven bones of nvzhu are switched off first and then given their pictures. From
 * then on the picture is in place and one call of bone is enough to show it, as the chopsticks and
 * the zither do; the other order could show it for a moment. Winning takes fourteen states: 丫头 and
 * 小姐 are reached at the start, bai and shou come with the soap and the steamer, and the ten gifts
 * give the rest. The losing road gives 大肘子 to nvzhu twice, once for the warning and once for the
 * loss.
 */
export default level15(200, {
  name: '烧火丫头选妃',
  title: '太子选妃，帮烧火丫头赢过她',
  hint: '肉、金衣服、情书哄那位小姐；朴素的、能干活的，都给烧火丫头！',
  answer: ['会干活的，饭香飘得远。', '好看的，都哄住小姐！'],
  room: room('palace'),
  music: 'elegant',
  data: { downTimeNum: 150 },
  script: component(Level_15_200, queue.places),
  sounds: {
    ...lines('girl', 'happy', ...names.filter((name) => gifts[name][1] === 'nvzhu').map((name) => gifts[name][2])),
    ...lines('woman', 'happy', ...names.filter((name) => gifts[name][1] === 'nvpei').map((name) => gifts[name][2])),
    ...lines('girl', 'happy', GIVES_UP),
  },
  things: {
    匾: prop(
      signboard({ width: 330 }),
      { y: 400 },
      node('字', { y: 4 }, label('太子选妃', { size: 44, color: 0xffe08a })),
    ),
    nvpei: person(
      {
        look: 'consort',
        wear: 'tshirt',
        animations: moods,
        slots: {
          身体: {
            on: 'hips',
            pictures: { 身体瘦: ladies.body('瘦', '白'), 身体胖: ladies.body('胖', '白') },
            under: 'head',
          },
          待机内衣瘦: {
            on: 'hips',
            pictures: {
              ...sized('待机内衣', (build) => ladies.gown(build, green)),
              ...sized('华丽内衣', (build) => ladies.gown(build, golden)),
            },
            shown: '待机内衣瘦',
            under: 'head',
          },
          华丽外衣瘦: {
            on: 'hips',
            pictures: {
              ...sized('华丽外衣', (build) => ladies.gown(build, golden)),
              ...sized('薄纱外衣', (build) => ladies.gown(build, sheer)),
            },
            shown: false,
            under: 'head',
          },
          待机衣服小臂瘦: {
            on: 'hips',
            pictures: {
              ...sized('待机小臂', (build) => ladies.sleeves(build, green)),
              ...sized('华丽衣服小臂', (build) => ladies.sleeves(build, golden)),
              ...sized('薄纱小臂', (build) => ladies.sleeves(build, sheer)),
            },
            shown: '待机小臂瘦',
            under: 'head',
          },
          脸: { on: 'head', pictures: { 脸瘦: head('瘦', '白'), 脸胖: head('胖', '白') }, under: 'face' },
          待机表情: {
            on: 'head',
            pictures: { 得意表情: icon('sparkles'), 生气表情: icon('anger-symbol') },
            shown: false,
            x: 84,
            y: 150,
            width: 62,
          },
        },
      },
      { x: 195, y: -150, size: 1.12, also: ['shuohua', 'daiji'] },
    ),
    nvzhu: person(
      {
        look: 'maiden',
        wear: 'tshirt',
        voice: 'girl',
        animations: moods,
        bones: {
          簪子: { on: 'head' },
          雀斑: { on: 'head' },
          眼泪1: { on: 'head' },
          害羞头: { on: 'head' },
          女主整齐头发: { on: 'head' },
          女主待机表情白: { on: 'head' },
          张嘴状态黑: { on: 'head' },
          乌青: { on: 'head' },
          女主失败瘦白: { on: 'hips' },
          身体胖白: { on: 'hips' },
          下垂胳膊瘦白: { on: 'hips' },
          拿东西小臂瘦白: { on: 'hips' },
          淡雅素装胖: { on: 'hips' },
          淡雅素装小臂瘦: { on: 'hips' },
          古筝: { on: 'hips' },
          男主: { on: 'hips' },
          男主投影: { on: 'hips' },
          男主楼人手: { on: 'hips' },
        },
        names: { hair: '头发后' },
        slots: {
          男主投影: { on: '男主投影', picture: icon('red-heart'), x: 80, y: 300, width: 90, shown: false },
          男主: { on: '男主', picture: prince, x: 160, y: 50, under: 'hairBack', shown: false },
          身体瘦白: { on: '身体胖白', pictures: each('身体', ladies.body), shown: '身体胖黑', under: 'head' },
          下垂胳膊瘦白: {
            on: '下垂胳膊瘦白',
            pictures: each('下垂胳膊', (build, wash) => ladies.arm(build, wash, -1)),
            shown: '下垂胳膊胖黑',
            under: 'head',
          },
          拿东西小臂瘦白: {
            on: '拿东西小臂瘦白',
            pictures: each('拿东西小臂', (build, wash) => ladies.arm(build, wash, 1)),
            shown: '拿东西小臂胖黑',
            under: 'head',
          },
          淡雅素装瘦: {
            on: '淡雅素装胖',
            pictures: {
              ...sized('破衣服', (build) => ladies.gown(build, rags)),
              ...sized('淡雅素装', (build) => ladies.gown(build, plain)),
            },
            shown: '破衣服胖',
            under: 'head',
          },
          淡雅素装小臂瘦: {
            on: '淡雅素装小臂瘦',
            pictures: {
              ...sized('破衣服小臂', (build) => ladies.sleeves(build, rags)),
              ...sized('淡雅素装小臂', (build) => ladies.sleeves(build, plain)),
            },
            shown: '破衣服小臂胖',
            under: 'head',
          },
          害羞头: {
            on: '害羞头',
            pictures: { ...each('脸', head), 害羞头: head('瘦', '白') },
            shown: '脸胖黑',
            under: 'face',
          },
          雀斑: { on: '雀斑', picture: onFace(marks.freckles()), under: 'mouth' },
          簪子: { on: '簪子', picture: onHead(line('M-70 -190L40 -120M-52 -206L52 -132', '#c97a45', 8)), shown: false },
          古筝: { on: '古筝', picture: ladies.guzheng, shown: false },
          眼泪1: { on: '眼泪1', picture: draw(320, 760, place(tears, 0, 160), place(rainCloud(230), 45, 0)), shown: false },
          张嘴状态黑: { on: '张嘴状态黑', picture: soot(34, 52) },
          乌青: { on: '乌青', picture: soot(-52, 18) },
          女主待机表情白: { on: '女主待机表情白', picture: onFace(marks.blush()), under: 'mouth' },
          女主整齐头发: { on: '女主整齐头发', picture: ribbon },
          男主楼人手: { on: '男主楼人手', picture: embrace, shown: false },
          女主失败瘦白: { on: '女主失败瘦白', pictures: each('女主失败', failing), shown: false, under: 'face' },
        },
      },
      { x: -195, y: -150, size: 1.12, also: ['bai_sh', 'hei_sh', 'daiji'] },
    ),
    先问女主: area({ x: -195, y: -150, width: 200, height: 460 }),
    太子: area({ x: -15, y: -90, width: 150, height: 420, voice: 'man' }),
    托盘: prop(tray, { y: -555 }),
    ...queue.things,
    左SayNode: bubble('nvzhu', { width: 400, height: 112 }),
    右SayNode: bubble('nvpei', { width: 400, height: 112 }),
  },
  start: [
    headOnly('nvzhu'),
    headOnly('nvpei'),
    part('nvzhu', 'head', false),
    part('nvpei', 'head', false),
    ['簪子', '眼泪1', '女主失败瘦白', '古筝', '男主', '男主投影', '男主楼人手'].map((name) => [
      bone('nvzhu', name, false),
      wear('nvzhu', name, name),
    ]),
    reach('丫头'),
    reach('小姐'),
    finish('道具开启'),
    say('nvpei', '烧火的也来选妃？', 'sly'),
    say('nvzhu', '哼，走着瞧！', 'angry'),
  ],
  touches: {
    nvzhu: onTap(say('nvzhu', '我会烧火，还会炒菜！', 'happy')),
    nvpei: onTap(say('nvpei', '本小姐天生丽质！', 'sly')),
    匾: onTap(shake('匾', 0.3, 4)),
    ...byName(names, (name) => onTap(say('nvzhu', `${name}？给我，还是给她？`))),
  },
  items: byName(names, (name, i) => given(name, i + 1)),
  states: { win: ['丫头', '小姐', 'bai', 'shou', ...names.map((_, i) => `${i + 1}`)] },
  won: [
    sound('gong'),
    finish('成功'),
    say('太子', '这香味…就是她！', 'happy'),
    play('nvpei', '生气'),
    say('nvpei', '她哪点比我美？！', 'angry'),
    say('太子', '美不美的先不说…'),
    say('太子', '饭好了没？饿死了！', 'happy'),
    wait(0.3),
  ],
  lost: [finish('失败'), play('nvzhu', '哭'), say('nvpei', '回去烧火吧你！', 'sly'), wait(0.5)],
  roads: {
    win: names.map((name) => drag(name, gifts[name][1])),
    lose: [drag('筷子', 'nvzhu'), drag('香皂', 'nvzhu'), drag('大肘子', 'nvzhu'), drag('大肘子', 'nvzhu')],
  },
});
