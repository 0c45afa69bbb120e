/*
 * Sorts twelve traits between a clay man and a vat, the wanted ones being put on him and the rest
 * thrown away. One table gives each trait its picture, its right place and the remark it earns,
 * and the queue, drop rules, states and winning road are all derived from it. A right choice
 * reaches a positive number and a wrong one the same number negated. The first wrong choice in the
 * whole level only brings a warning, and a later one is recorded and judged at once.
 */
import { Level_15_182 } from '../../src/script/game/Game_15/Level_15_182';
import { aroundJoint } from '../art/figure/worn';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { barrel } from '../art/props';
import { room } from '../art/rooms';
import { disc, faint, line, oval, path } from '../art/shapes';
import { wig } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, byName, drag, dropped, finish, handedOut, hide, judge, level15, meanwhile, moveHome, moveTo, onTap, person,
  play, prop, reach, say, scaleTo, shake, show, sound, wait, warning, wear,
} from '../kit/level';

/**
 * Clay is the body colour and also that of the extra hands, the puddle and the heap, which makes
 * them look like one material.
 */
const CLAY = '#d09060';
/**
 * The shade that goes with the clay; the extra arms are drawn in it.
 */
const DARK = '#a86a40';

/**
 * The handle comes first so that the round pan covers its inner end. The same picture is handed
 * out and later worn on the torso.
 */
const pan = draw(
  150,
  150,
  line('M106 106L144 144', '#2c2740', 16),
  disc(66, 66, 62, '#2c2740'),
  disc(66, 66, 50, '#4a4560'),
  oval(48, 44, 15, 9, '#8f88a8'),
);
/**
 * The index shifts the middle dot: the three sit at heights 36, 54 and 36.
 */
const pillow = draw(
  150,
  100,
  path('M14 14Q75 -4 136 14Q152 50 136 88Q75 104 14 88Q-2 50 14 14z', '#9fd0f5'),
  path('M18 14Q75 -2 132 14Q146 48 132 78Q75 94 18 78Q4 48 18 14z', '#d9efff'),
  [40, 75, 110].map((x, i) => disc(x, 36 + (i % 2) * 18, 7, '#9fd0f5')),
);
/**
 * Moves the wig up and left so that it fits a canvas of its own as a loose item.
 */
const hair = draw(190, 180, place(wig('neat', 'black'), -66, -20));
/** Three more on each side. */
const manyArms = aroundJoint(
  [-1, 1].map((side) =>
    [-150, -96, -34].map((y, i) => [
      line(`M${side * 30} -74Q${side * (86 + i * 8)} ${y * 0.4 - 70} ${side * (112 + (i % 2) * 18)} ${y}`, DARK, 20),
      disc(side * (112 + (i % 2) * 18), y, 15, CLAY),
    ]),
  ),
);
/**
 * The mouth is drawn twice from one path, white first and then its outline, so both copies must
 * stay the same. The face has radius 72 around the centre of a 150 canvas, which leaves a margin
 * of 3.
 */
const smile = draw(
  150,
  150,
  disc(75, 75, 72, '#ffd84a'),
  [46, 104].map((x) => line(`M${x - 14} 62q14 -18 28 0`, '#5a3a1a', 8)),
  path('M36 86Q75 138 114 86z', '#ffffff'),
  line('M36 86Q75 138 114 86z', '#5a3a1a', 7),
);

/**
 * The two names are at once the drop targets and the names of things in the level.
 */
type Place = '泥人' | '大缸';

/** In the order in which they come: what a perfect worker needs, and what is left out. */
const traits = {
  咖啡: [icon('hot-beverage'), '泥人', '血管里，全流咖啡！'],
  枕头: [pillow, '大缸', '睡觉？没这个功能！'],
  大黑锅: [pan, '泥人', '背锅专用，贼结实！'],
  章鱼: [icon('octopus'), '泥人', '八只手，干八份活！'],
  头发: [hair, '大缸', '反正要掉，省了！'],
  闹钟: [icon('alarm-clock'), '泥人', '半夜三点，准时响！'],
  沙滩伞: [icon('beach-with-umbrella'), '大缸', '休假？听都没听过！'],
  笑脸: [smile, '泥人', '挨骂也得笑！'],
  爱心: [icon('red-heart'), '大缸', '恋爱？没空！删掉！'],
  电池: [icon('battery'), '泥人', '充五分钟，干一整天！'],
  炸弹: [icon('bomb'), '大缸', '脾气？拆了拆了！'],
  大饼: [icon('flatbread'), '泥人', '老板画的饼，管饱！'],
} as const satisfies Record<string, readonly [Picture, Place, string]>;
/**
 * Taken from the table, so a new trait is accepted by the rules below without a second list.
 */
type Name = keyof typeof traits;
/**
 * Key order matters here: a trait's position plus one is its state number, so 咖啡 is '1' and 大饼 is
 * '12'. Items, states and the winning road all count from this list.
 */
const names = Object.keys(traits) as Name[];
/** The last of the list comes first. */
const queue = handedOut(
  Object.fromEntries([...names].reverse().map((name) => [name, traits[name][0]])) as Record<Name, Picture>,
  { y: -505 },
);

/**
 * Builds the four drop rules for one trait. Take 枕头, number 2, whose home is the vat: dropped
 * there it reaches '2'. Its first drop on the clay man meets the area 先问泥人, which hides both
 * asking areas and sends the pillow back. With those gone, the next wrong drop of this or another
 * trait lands on the figure or vat itself; for the pillow it reaches '-2' and is judged. The last
 * right drop speaks its remark before 'updateGame', so the ending doesn't cut in on it.
 */
const given = (name: Name, nth: number) => {
  const [, home, comment] = traits[name];
  const other = home === '泥人' ? '大缸' : '泥人';
  const remark = say('女娲', comment, 'happy');
  const warns = home === '泥人' ? '这个得留着干活！' : name === '头发' ? '加班要秃的，留它干嘛？' : '有了它，谁还上班？';
  return [
    dropped(
      home,
      {},
      hide(name),
      reach(`${nth}`),
      home === '泥人'
        ? [sound('magic'), wear('泥人', name, name)]
        : [sound('splash'), meanwhile(shake('大缸', 0.3, 5))],
      finish('道具使用_0.9'),
      // With the last one it is decided.
      nth < names.length ? [finish('updateGame'), remark] : [remark, finish('updateGame')],
    ),
    // Once she only warns.
    dropped(
      `先问${other}`,
      {},
      hide('先问泥人', '先问大缸'),
      sound('wrong'),
      moveHome(name, 0.2),
      warning(say('女娲', warns, 'angry')),
    ),
    dropped('女娲', {}, moveHome(name, 0.2), say('女娲', '装泥人身上，不要就扔缸里！')),
    dropped(other, {}, hide(name), reach(`-${nth}`), sound('crash'), say('女娲', warns, 'angry'), judge()),
  ];
};

/**
 * The puddle under the queue: dark rim, clay surface and a highlight, painted in that order.
 */
const mud = draw(250, 80, oval(125, 44, 122, 34, DARK), oval(125, 38, 106, 25, CLAY), oval(90, 32, 26, 7, '#e8b48a'));
/**
 * What is left of the clay man after a win. The two crosses at x 96 and 150 are his eyes.
 */
const heap = draw(
  260,
  130,
  path('M6 124Q10 70 66 62Q92 8 140 22Q196 20 204 70Q252 80 254 124z', DARK),
  path('M20 120Q26 78 76 72Q100 24 138 34Q184 34 190 78Q232 86 238 120z', CLAY),
  [96, 150].map((x) => line(`M${x - 9} 78l18 12m0 -12l-18 12`, '#5a3a2a', 6)),
  faint(0.5, oval(120, 48, 20, 8, '#f2d0b0')),
);

/**
 * A trait that belongs on 泥人 needs a slot there under exactly its own name, because the drop rule
 * passes that name as slot and picture; the seven slots match the seven such traits. The two
 * asking areas repeat the positions of 泥人 and 大缸 and must be moved with them. In the won scene he
 * is squashed to a tenth of his height before being hidden, and the heap appears at the same x and
 * speaks for him.
 */
export default level15(182, {
  name: '女娲造打工人',
  title: '帮女娲捏一个最强打工人',
  hint: '能干活、能挨骂的，装到泥人身上；睡觉、休假、恋爱、脾气，通通扔进大缸！',
  answer: ['打工人要能扛能熬，', '爱睡爱玩的，全扔掉！'],
  room: room('mountain'),
  music: 'elegant',
  data: { downTimeNum: 150, showPictureProgress: true, progressTitle: '捏好' },
  script: component(Level_15_182, queue.places),
  things: {
    女娲: person({ look: 'maiden', hat: 'wreath', colour: '#7fd0a8' }, { x: -255, y: -110, size: 1.05 }),
    大缸: prop(
      barrel({ width: 180 }),
      { x: 265, y: -270 },
      node('字', { y: 0 }, label('不要的', { size: 38, color: 0xffffff })),
    ),
    泥堆: prop(heap, { x: 10, y: -330, hidden: true, voice: 'man' }),
    泥人: person(
      {
        look: 'man',
        skin: CLAY,
        hair: 'bald',
        marks: [],
        shoes: 'bare',
        wear: 'vest',
        colour: '#e0a878',
        second: DARK,
        slots: {
          大黑锅: { on: 'torso', picture: pan, shown: false, y: 40, width: 210, under: 'footLeft' },
          章鱼: { on: 'hips', picture: manyArms, shown: false, under: 'footLeft' },
          电池: { on: 'torso', picture: icon('battery'), shown: false, y: 44, width: 62 },
          闹钟: { on: 'head', picture: icon('alarm-clock'), shown: false, y: 178, width: 84 },
          笑脸: { on: 'head', picture: smile, shown: false, y: 66, width: 132 },
          咖啡: { on: 'handRight', picture: icon('hot-beverage'), shown: false, y: -14, width: 70, turn: 180 },
          大饼: { on: 'handLeft', picture: icon('flatbread'), shown: false, y: -14, width: 78, turn: 180 },
        },
      },
      { x: 10, y: -160, size: 1.1 },
    ),
    老板: person('boss', { x: 560, y: -180, size: 1.05, hidden: true }),
    先问泥人: area({ x: 10, y: -160, width: 170, height: 420 }),
    先问大缸: area({ x: 265, y: -270, width: 180, height: 220 }),
    泥坑: prop(mud, { y: -560 }),
    ...queue.things,
  },
  start: [finish('道具开启'), say('女娲', '今天不捏人，捏打工人！', 'happy'), say('泥人', '啥叫…打工？')],
  touches: {
    女娲: onTap(say('女娲', '甲方催着要，今晚交货！')),
    泥人: onTap(say('泥人', '我能当一棵树吗？', 'sad')),
    大缸: onTap(shake('大缸', 0.3, 5), say('女娲', '耽误干活的，扔这儿！')),
  },
  items: byName(names, (name, i) => given(name, i + 1)),
  states: { win: names.map((_, i) => `${i + 1}`), other: names.map((_, i) => `-${i + 1}`) },
  won: [
    sound('gong'),
    play('女娲', '鼓掌'),
    say('女娲', '完美！老板，验货！', 'happy'),
    show('老板'),
    play('老板', '走'),
    moveTo('老板', { x: 250, y: -180 }, 0.7),
    play('老板', '待机'),
    say('老板', '不错！月薪…两百！', 'sly'),
    sound('crash'),
    scaleTo('泥人', { x: 1.2, y: 0.1 }, 0.3),
    hide('泥人'),
    show('泥堆'),
    play('老板', '惊讶'),
    say('泥堆', '我还是当泥吧。', 'calm'),
    wait(0.4),
  ],
  lost: [
    play('泥人', '得意'),
    say('泥人', '我不干了，我要当老板！', 'happy'),
    play('女娲', '哭'),
    say('女娲', '又捏坏一个！', 'sad'),
    wait(0.3),
  ],
  roads: {
    win: names.map((name) => drag(name, traits[name][1])),
    lose: [drag('咖啡', '泥人'), drag('枕头', '泥人'), drag('枕头', '泥人')],
  },
});
