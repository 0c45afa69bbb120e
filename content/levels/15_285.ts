/*
 * Lets the player drag household things onto a crowd of nine boys to find the real son by
 * elimination. Each of eight things makes one impostor give himself away, and the camera is the
 * trap that must stay on the table. Two tables drive it: one maps the script's animation names to
 * motions, with and without a coat, and the other gives each thing its icon, its boy and its
 * waiting time. A drop hides the thing and signals the script with that boy's number, and the
 * states 1 to 8 make up the win.
 */
import { Level_15_285 } from '../../src/script/game/Game_15/Level_15_285';
import type { RecipeName } from '../art/figure/motions';
import { aroundJoint } from '../art/figure/worn';
import { icon, type IconName } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval } from '../art/shapes';
import { garment } from '../art/wardrobe';
import { component, label, node, ref, sprite } from '../kit';
import {
  area, bubble, byName, caption, drag, dropped, finish, handOver, hide, level15, lift, lines, meanwhile, moveBy, moveHome,
  moveTo, onTap, person, play, popUp, prop, restsDuring, say, scaleTo, several, show, sound, wait,
} from '../kit/level';

/** The last one is the son. */
const boys = ['1', '2', '3', '4', '5', '6', '7', '8', '9'] as const;

/**
 * Motions without regard to clothes. Each is registered twice below, so a new entry serves the
 * coat and the sweater alike.
 */
const does: Readonly<Record<string, RecipeName>> = {
  daiji: 'idle',
  yilaguan: 'love',
  jingxia: 'shocked',
  '59': 'sad',
  '100': 'cheer',
  shuijiao: 'faint',
  kanshu: 'think',
  kaixin: 'happy',
  kanbu: 'dizzy',
  kan: 'point',
  banpi: 'hang',
  picha: 'kneel',
  shengqi: 'angry',
};
/**
 * One entry yields two names for the same motion: daiji gives waitao_daiji and maoyi_daiji, both
 * 'idle'. Only pang and daole stand without a prefix. The prefix matters, as it decides whether
 * the coat is seen.
 */
const animations = Object.fromEntries([
  ['pang', 'shy'],
  ['daole', 'cheer'],
  ...Object.entries(does).flatMap(([name, recipe]) => [[`waitao_${name}`, recipe], [`maoyi_${name}`, recipe]]),
]) as Record<string, RecipeName>;

/**
 * The names during which the coat is worn. Because they are filtered by prefix, new waitao_
 * motions join by themselves; daole has no prefix and is added by hand. In a maoyi_ motion the
 * coat is gone and the sweater shows.
 */
const inCoat = ['daole', ...Object.keys(animations).filter((name) => name.startsWith('waitao_'))];

/**
 * Only the parts whose names begin with torso, collar or skirt are taken from the greatcoat, so
 * that it can lie over the sweater as one picture.
 */
const coat = garment({ look: 'boy', age: 'adult', wear: 'greatcoat', colour: '#7f9a68' }, /^(torso|collar|skirt)/);
/**
 * Has the same orange as the sweater, so that it looks like part of it. It is seen only during
 * pang; change both colours together.
 */
const belly = aroundJoint(oval(0, -34, 86, 62, '#f2a14a'), line('M-70 -46Q0 -20 70 -46M-78 -22Q0 6 78 -22', '#d9852f', 6));

/** From left to right; whoever has something to show stands where no bubble hides him. */
const places = ['7', '2', '3', '4', '5', '6', '1', '8', '9'];
/**
 * Two discs, 22 and 19 in radius, leave a white rim 3 wide.
 */
const tag = draw(46, 46, disc(23, 23, 22, '#ffffff'), disc(23, 23, 19, '#fff3dc'));
/**
 * The place in the row sets both position and number, not the boy's own id. Boy 7 is at index 0: x
 * = (0 - 2) * 142 = -284 in the upper row, wearing number 1. Boy 1 is at index 6: x = (6 - 6.5) *
 * 160 = -80 in the lower row, wearing 7. Five stand above and four below, each row centred on x 0.
 * The number starts inactive and waits for the signal sent at the roll call.
 */
const boy = (n: (typeof boys)[number]) => {
  const i = places.indexOf(n);
  return person(
    {
      look: 'boy',
      voice: 'boy',
      wear: 'sweater',
      colour: '#f2a14a',
      animations,
      slots: {
        肚子: { on: 'hips', picture: belly, under: 'head', during: ['pang'] },
        外套: { on: 'hips', picture: coat, under: 'head', during: inCoat },
      },
    },
    { x: i < 5 ? (i - 2) * 142 : (i - 6.5) * 160, y: i < 5 ? 300 : 62, size: 0.78, plays: 'waitao_daiji', also: Object.keys(animations) },
    node('号码', { x: 0, y: -20, active: false, color: 0xd7263d }, sprite(tag), node('字', { y: 1 }, label(`${i + 1}`, { size: 34 }))),
  );
};

/** Each is held out to all of them, and after so many seconds one has given himself away. */
const tests = {
  易拉罐: ['canned-food', 1, 3.3],
  气球: ['balloon', 2, 2.8],
  试卷: ['memo', 3, 2.8],
  课本: ['open-book', 4, 2.9],
  优惠券: ['admission-tickets', 5, 3.5],
  木头: ['wood', 6, 2.6],
  火炉: ['fire', 7, 3.7],
  舞鞋: ['ballet-shoes', 8, 3.7],
} as const satisfies Record<string, readonly [IconName, number, number]>;
/**
 * Taken from the table, so a new test also demands its entry wherever a full record is asked for.
 */
type Name = keyof typeof tests;
/**
 * Object.keys returns plain strings, hence the cast. The order is that of the table and decides
 * where each thing lies.
 */
const names = Object.keys(tests) as Name[];
const named = (text: string) => caption(text, -50, 26, 0x4a3a6a);
/**
 * Nine places, 82 apart and 70 wide, which leaves gaps of 12. The tests take 0 to 7, from x -328,
 * and the camera takes 8, at x 328; a ninth test would land on the camera.
 */
const spot = (i: number) => ({ x: (i - 4) * 82, y: -545, width: 70 });

/**
 * Later discs cover earlier ones, so the body comes first and the highlight and red light last.
 */
const lens = draw(420, 420, disc(210, 210, 205, '#2b2d42'), disc(210, 210, 150, '#565c78'), disc(210, 210, 96, '#12131f'), disc(175, 170, 30, '#aebbe8'), disc(352, 84, 18, '#f8394b'));
/**
 * The lower step starts at 236, while the upper one reaches 250; the overlap of 14 leaves no gap
 * between them.
 */
const stand = draw(750, 360, box(0, 0, 750, 250, 0, '#c98d5a'), box(0, 0, 750, 16, 0, '#e8b98a'), box(0, 236, 750, 124, 0, '#a86f42'), box(0, 236, 750, 16, 0, '#e8b98a'));
/** Hangs from above the picture. */
const banner = draw(470, 160, line('M40 0V70M430 0V70', '#8a5340', 6), box(0, 60, 470, 94, 14, '#a81f2c'), box(0, 54, 470, 94, 14, '#e5394a'));
/**
 * The darker box is set 8 lower and shows as an edge beneath the card.
 */
const villa = draw(560, 400, box(0, 8, 560, 392, 26, '#b98a2e'), box(0, 0, 560, 390, 26, '#fff4d0'), place(icon('castle'), 150, 40, { width: 260 }));

/**
 * The boys share one drop area, so it doesn't matter which boy a thing is dropped on. After a drop
 * the camera rests for that test's time, 3.3 seconds for 易拉罐, before the signal end_1 goes out;
 * the stove first sends 变胖. The camera's losing rule stands first and needs 露馅: the first drop
 * only adds that state and sends the camera home, the second loses. A good test lifts 露馅 again, so
 * camera, test, camera brings just another warning. Reviving must bring back both the son, who
 * walked off by 700, and the camera.
 */
export default level15(285, {
  name: '谁是亲儿子',
  title: '装穷爸妈认儿子，别认错',
  hint: '把下面的东西一件件拖给男孩们，谁露馅谁走人。摄像头可别拿出来！',
  answer: ['亲儿子不嫌家里穷。', '露馅的，自己就走！'],
  room: room('schoolyard', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 180 },
  script: component(Level_15_285, { nodeArr: boys.map((n) => ref(`N_${n}`)) }),
  sounds: {
    易拉罐掉地: { kind: 'tone', name: 'coin' },
    男孩惊讶: { kind: 'tone', name: 'pop' },
    劈柴: { kind: 'tone', name: 'thud' },
    脱下外套: { kind: 'tone', name: 'whoosh' },
    ...lines('man', 'happy', '咱儿子见着易拉罐都走不动道', '我儿子会劈柴', '我儿子可是练体育的好苗子'),
    ...lines('man', 'calm', '不认真读书的不是', '他打小穷养，怎么可能长那么胖'),
    ...lines('woman', 'calm', '不感到震惊的不是我儿子', '我儿子可是学霸', '我儿子看到优惠券就两眼放光'),
    ...lines('boy', 'angry', '原来你们一直在监视我！'),
  },
  things: {
    男孩们: area({ x: 0, y: 180, width: 750, height: 500 }),
    看台: prop(stand, { y: 8 }),
    娃娃架: area({ y: 702, width: 10, height: 10 }),
    小娃娃: prop(banner, { inside: '娃娃架' }, node('字', { y: -22, color: 0xfff3c4 }, label('劈叉大赛', { size: 54 }))),
    ...several(boys, 'N_', boy),
    爸爸: person({ look: 'dad', wear: 'rags' }, { x: -265, y: -330, size: 0.82 }),
    妈妈: person({ look: 'mum', wear: 'rags' }, { x: 265, y: -330, size: 0.82 }),
    ...byName(names, (name, i) => prop(icon(tests[name][0]), spot(i), named(name))),
    摄像头: prop(icon('video-camera'), spot(8), named('摄像头')),
    镜头特写: prop(lens, { y: 80, hidden: true }),
    房产证: prop(villa, { y: 370, hidden: true }, node('字', { y: -150, color: 0x8a5a1c }, label('首富之家', { size: 52 }))),
    nanSay: bubble('爸爸', { width: 610, height: 110 }),
    nvSay: bubble('妈妈', { width: 610, height: 110 }),
    erziSay: bubble('N_9', { width: 400, height: 122 }),
  },
  start: [
    say('妈妈', '装穷十年，认不出儿子了！', 'scared'),
    say('爸爸', '排队，报数！'),
    finish('LvTiActive_号码'),
    finish('armatureAni_daole'),
    sound('cheer', 0.6),
    wait(0.9),
    meanwhile(boys.map((n) => play(`N_${n}`, 'waitao_daiji'))),
    say('爸爸', '考考他们，别穿帮！', 'sly'),
  ],
  touches: {
    爸爸: onTap(say('爸爸', '咱家有钱，嘘——！', 'sly')),
    妈妈: onTap(say('妈妈', '拿东西试试他们！')),
    男孩们: onTap(say('妈妈', '哪个是咱儿子？', 'scared')),
  },
  items: {
    ...(Object.fromEntries(
      names.map((name) => [
        name,
        [
          dropped('男孩们', {}, hide(name), sound('magic'), lift('露馅'), name === '火炉' ? finish('变胖') : [], restsDuring('摄像头', tests[name][2], handOver(finish(`end_${tests[name][1]}`)))),
          dropped('爸爸', {}, say('爸爸', '考他们，别考我！', 'scared')),
          dropped('妈妈', {}, say('妈妈', '给那些男孩试试！')),
        ],
      ]),
    ) as Record<Name, ReturnType<typeof dropped<'男孩们', '露馅'>>[]>),
    摄像头: [
      dropped('男孩们', { if: ['露馅'] }, hide('摄像头'), popUp('镜头特写'), handOver(finish('end_9'))),
      dropped('男孩们', { adds: ['露馅'] }, moveHome('摄像头'), say('妈妈', '收起来！要穿帮了！', 'scared')),
    ],
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8'], other: ['露馅'] },
  won: [
    hide('摄像头'),
    play('N_9', '走'),
    meanwhile(scaleTo('N_9', 1.25, 0.6)),
    moveTo('N_9', { x: 0, y: -180 }, 0.6),
    play('N_9', '待机'),
    say('爸爸', '儿子！其实咱家…是首富！', 'happy'),
    popUp('房产证'),
    sound('gong'),
    wait(0.4),
    say('N_9', '我知道啊。'),
    play('爸爸', '惊讶'),
    play('妈妈', '惊讶', 0.9),
    say('妈妈', '那你还天天捡瓶子？！', 'surprised'),
    say('N_9', '看你俩演得开心嘛。', 'sly'),
    play('N_9', '得意', 0.8),
  ],
  lost: [meanwhile(moveBy('N_9', { x: 700 }, 1.4)), play('爸爸', '哭'), play('妈妈', '哭'), say('妈妈', '儿子！家里真的有钱！', 'sad'), wait(0.4)],
  revived: [moveHome('N_9', 0), play('爸爸', '待机'), play('妈妈', '待机'), show('摄像头'), moveHome('摄像头', 0), say('爸爸', '监控？这是…手电筒！', 'sly')],
  roads: { win: names.map((name) => drag(name, '男孩们')), lose: [drag('摄像头', '男孩们'), drag('摄像头', '男孩们')] },
});
