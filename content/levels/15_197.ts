/*
 * Runs a walk to a milk tea shop in nine steps, with one kind of weather and one fitting help at
 * each. The tables are joined by position: entry i of helps, weathers and complaints belongs to
 * the state named after i, so a step added or moved in one must be changed in the others too.
 * helping builds the drop rules for a help, which count only at its own step, and goesOn then
 * calls out her line and announces the next trouble. tooEarly, looks and goals hold the exceptions
 * for single helps.
 */
import { Level_15_197 } from '../../src/script/game/Game_15/Level_15_197';
import { dumbbell } from '../art/cast/idol';
import { icon } from '../art/icons';
import { shop } from '../art/landscape';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, faint, line, path, type Shape } from '../art/shapes';
import { hat, headOf, nothing } from '../art/wardrobe';
import { component, node, sprite } from '../kit';
import {
  bone, bubble, byName, caption, drag, dropped, finish, handOver, hide, level15, moveHome, lines, onTap, pause, person,
  play, popUp, prop, regrets, say, show, sound, step, tapped, thing, wait, wear, type Acts,
} from '../kit/level';

/** She climbs along it, and its top is the horizon. */
const hill = draw(
  750,
  980,
  path('M0 640Q300 440 620 20Q690 -10 750 30V980H0z', down('#9fd873', '#6cb84c')),
  path('M64 800L646 118L664 132L206 860Q120 860 64 800z', '#efd9a4'),
);
/**
 * Gives a number from 0 up to, but not including, range that looks random yet is the same for the
 * same i, so drops and hailstones keep their places each time the pictures are built. An i of 0
 * gives 0, because the sine of 0 is 0. Callers add 200 or 300 to i for the y value, so that x and
 * y do not follow each other.
 */
const scattered = (i: number, range: number) => Math.abs(Math.sin(i * 12.9898) * 43758.5453) % range;

/**
 * Matches the 750 by 1250 of the weather nodes. Called without shapes it gives an empty layer,
 * which the eighth step uses because its trouble is the grass on the hill and not the sky.
 */
const sky = (...shapes: Shape[]): Picture => draw(750, 1250, shapes);
/**
 * Covers the whole layer, so it has to come first in sky, with rain, lightning or hail painted
 * over it.
 */
const tint = (colour: string, share: number) => faint(share, box(0, 0, 750, 1250, 0, colour));
/**
 * The five lines get shorter from both ends on the way down: the first runs from x 700 to 160, the
 * fifth from 620 to 320. The curve at the end makes the curl.
 */
const gusts = (colour: string) =>
  [130, 330, 540, 760, 980].map((y, i) => line(`M${700 - i * 20} ${y}H${160 + i * 40}q-60 0 -60 -40t50 -34`, colour, 12));
/**
 * Used for both the fourth and the sixth step, so a change here shows in both. The x values use i
 * from 0 to 89 and the y values 200 to 289, so no number serves twice.
 */
const rain = sky(
  tint('#3a4a78', 0.28),
  faint(0.8, Array.from({ length: 90 }, (_, i) => line(`M${scattered(i, 750)} ${scattered(i + 200, 1240)}l-12 40`, '#8fc4f2', 5))),
);

/** From the far hills to this one. */
const rainbow = ['#f8342e', '#ffad33', '#fff06a', '#2fd06a', '#3f6aff', '#9266cc'].map((colour, i) =>
  line(`M${60 + i * 22} 600A${215 - i * 22} ${230 - i * 22} 0 0 1 ${490 - i * 22} 600`, colour, 23),
);

/** What comes at each step. */
const weathers = [
  sky(faint(0.75, gusts('#ffffff'))),
  sky(tint('#d9a14a', 0.42), faint(0.7, gusts('#b8772a'))),
  sky(place(icon('tornado'), 60, 90, { width: 520 })),
  rain,
  sky(tint('#2a2950', 0.4), place(icon('high-voltage'), 400, 90, { width: 190 }), place(icon('high-voltage'), 90, 60, { width: 150 })),
  rain,
  sky(tint('#5f7fb8', 0.2), Array.from({ length: 60 }, (_, i) => disc(scattered(i, 740), scattered(i + 300, 1240), 10 + (i % 3) * 4, '#eaf6ff'))),
  sky(),
  sky(faint(0.8, rainbow)),
];

/**
 * The middle flower stands 20 higher than its neighbours: its stem ends at 100 instead of 120 and
 * its hub lies at 70 instead of 90. Four petals are turned around the hub in steps of 90 degrees,
 * and i * 20 sets the three heads at different angles. The centre of the turn has to equal the
 * centre of the disc, or the petals would come away from it.
 */
const fans = draw(
  430,
  240,
  [70, 215, 360].map((x, i) => [
    line(`M${x} 240V${120 - (i % 2) * 20}`, '#4f9a45', 12),
    [0, 90, 180, 270].map((turn) => `<g transform="rotate(${turn + i * 20} ${x} ${90 - (i % 2) * 20})">${path(`M${x} ${90 - (i % 2) * 20}q-34 -30 -6 -64q34 26 6 64z`, '#7fd0f0')}</g>`),
    disc(x, 90 - (i % 2) * 20, 13, '#ffd12f'),
  ]),
);

const named = (text: string) => caption(text, -50, 26, 0x3f6a2f);

/**
 * Drawn once for two uses: moved into a square of 190 it is the help to drag, and at a width of
 * 260 it is 他, who pops up in the thunderstorm.
 */
const cheat = headOf({ look: 'man', glasses: 'sun' });

/** In the order of the weathers; each is only of use in its own. */
const helps = {
  大树: [icon('deciduous-tree'), 'baoshu', '抱紧大树！'],
  护目镜: [icon('goggles'), 'renyidong', '眼睛不进沙！'],
  哑铃: [dumbbell, 'baoshu', '幸亏我…沉！'],
  雨伞: [icon('umbrella'), 'renyidong', '小雨，洒洒水！'],
  前男友: [draw(190, 190, place(cheat, -65, -40)), 'renyidong', '雷公，劈得好！'],
  晴天娃娃: [icon('ghost'), 'renyidong', '娃娃显灵！'],
  铁锅: [icon('cooking'), 'renyidong', '冰雹做刨冰！'],
  剪刀: [icon('scissors'), 'renyidong', '电扇草？剪了！'],
  喇叭: [icon('megaphone'), 'renyidong', '老板！给我留一杯！'],
} as const satisfies Record<string, readonly [Picture, 'baoshu' | 'renyidong', string]>;
/**
 * The table is checked with satisfies, which keeps its exact keys, so this is the set of nine
 * names and not just any string. A wrong key in tooEarly, looks or goals does not compile.
 */
type Name = keyof typeof helps;

/** What she says of it while its weather is still to come. */
const tooEarly: Partial<Record<Name, string>> = {
  护目镜: '眼睛没事，人要飞了！',
  哑铃: '太沉了，现在举不动！',
  雨伞: '风这么大，伞要翻了！',
  前男友: '他？他只会招雷劈！',
  晴天娃娃: '娃娃说，先忍一忍！',
  铁锅: '锅？留着接冰雹！',
  剪刀: '风雨可剪不断！',
  喇叭: '喊啥？店还远着呢！',
};

/** What she suffers from at each step, and so what she needs. */
const complaints = [
  '风好大！给我抱点啥！',
  '沙子迷眼睛了！',
  '我太轻，要飞走了！',
  '下雨了，要淋湿了！',
  '打雷了！该劈谁呀？',
  '又下？求个大晴天！',
  '冰雹砸头，好疼！',
  '什么草，扇我一脸风！',
  '天晴啦！可店要关门了！',
];
/**
 * The order of the keys is the order of the walk, and what is built from this list by index
 * depends on it.
 */
const names = Object.keys(helps) as Name[];
/**
 * Shared by the props, the slot in her hand and the umbrella over her head, so what she holds
 * looks like what was dragged.
 */
const pictures = byName(names, (name) => helps[name][0]);
/**
 * The states '0' to '8', and holding one means that the help of that step has been given. With
 * '0', '1' and '2' held she is at step 3, in the rain, and needs 雨伞.
 */
const steps = names.map((_, i) => `${i}`) as `${number}`[];

/** Without a pose of its own: she goes on walking. */
const calls = (line: string) => step({ type: 'finish', value: { sayInfo: { node: '女SayNode', str: line, audio: { resUrl: line, value: 1 } } } });

/** She is a step further, calling out on her way, and says what comes next. */
const goesOn = (name: Name, i: number) => [
  handOver(finish(helps[name][1])),
  calls(helps[name][2]),
  wait(2.2),
  name === '雨伞' ? wear('nv', '头顶', '空') : [],
  name === '铁锅' ? show('风扇草') : [],
  i < names.length - 1 ? [wear('nv', '晴天娃娃', '待机后胳膊'), play('nv', 'daiji'), say('nv', complaints[i + 1]!, 'scared')] : [],
];

/**
 * Helps that are not simply put in her hand: the goggles are a bone that is switched on, the
 * umbrella goes into the slot above her head, and 前男友 appears beside her, is struck and vanishes.
 */
const looks: Partial<Record<Name, readonly Acts<'nv' | '他' | '他的下场', never, never>[]>> = {
  护目镜: [bone('nv', '护目镜', true)],
  雨伞: [wear('nv', '头顶', '雨伞')],
  前男友: [popUp('他'), say('他', '我发誓没骗你！', 'sly'), sound('thunder'), hide('他'), popUp('他的下场'), wait(0.5), hide('他的下场')],
};
/**
 * The slot called 晴天娃娃 holds whichever help is in her hand, not just the doll. goesOn empties it
 * again with 待机后胳膊 before the next complaint.
 */
const inHand = (name: Name) => looks[name] ?? [wear('nv', '晴天娃娃', name)];

/** Where else a help does its work. */
const goals: Partial<Record<Name, '风扇草' | '奶茶店'>> = { 剪刀: '风扇草', 喇叭: '奶茶店' };

/**
 * A help without an entry in goals gets one working rule, on nv, because the empty array vanishes
 * in flat; 剪刀 and 喇叭 get a second one on their own target. For 雨伞 with i = 3 the rule needs '0' to
 * '2', refuses once one of '3' to '8' is held, and adds '3'. The last rule has no condition and
 * must stay behind: it sends a help home at the wrong time. 大树 needs no line in tooEarly, since no
 * step comes before its own.
 */
const helping = (name: Name, i: number) => [
  ...['nv' as const, goals[name] ?? []].flat().map((goal) =>
    dropped(
      goal,
      { if: steps.slice(0, i), unless: steps.slice(i), adds: [steps[i]!] },
      hide(name),
      finish('clearTween'),
      sound('right'),
      inHand(name),
      goesOn(name, i),
    ),
  ),
  dropped('nv', {}, moveHome(name), say('nv', tooEarly[name] ?? '这挡不住！看看天上！', 'scared')),
];

/**
 * Pairs a state with the help that earns it, so the entry for '3' blames the missing 雨伞. The
 * result is used in four places of the level: talks in data, sounds, things, and told in the
 * losing scene.
 */
const regret = regrets({
  speaker: 'nv',
  voice: 'girl',
  lines: names.map((name, i) => ({ state: [steps[i]!], info: `都怪没给我${name}！` })),
});

/**
 * calls plays a line by its own text, so the same texts are registered under sounds. The helps lie
 * in two centred rows: five from x -290 to 290, then four from -217.5 to 217.5, as (5 - 6.5) * 145
 * gives the first of them. The rules for tapping nv are reversed because the one for step 0 has no
 * condition and would cover the rest if it came first; with '0' and '1' held, the first that fits
 * is the one for step 2, about being too light.
 */
export default level15(197, {
  name: '风雨奶茶路',
  title: '风雨无阻，送她去买奶茶',
  hint: '看天上下什么，就拖什么给她：刮风抱树，沙尘戴镜，龙卷风举哑铃…她撑不了太久！',
  answer: ['天上下什么，就拿什么挡。', '为了奶茶，都值得！'],
  room: room('field', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 240, talkInfos: regret.talks },
  script: component(Level_15_197),
  sounds: {
    ...regret.sounds,
    刮风: { kind: 'tone', name: 'wind' },
    沙尘暴: { kind: 'tone', name: 'wind' },
    龙卷风: { kind: 'tone', name: 'wind' },
    下雨: { kind: 'tone', name: 'splash' },
    雷电: { kind: 'tone', name: 'thunder' },
    下冰雹: { kind: 'tone', name: 'crash' },
    被吹飞: { kind: 'tone', name: 'fall' },
    风扇草吹走: { kind: 'tone', name: 'wind' },
    ...lines('girl', 'scared', '坚持不住了啊！！！'),
    ...lines('girl', 'happy', ...names.map((name) => helps[name][2])),
  },
  things: {
    山坡: prop(hill, { y: -135 }),
    奶茶店: prop(shop({}), { x: 305, y: 395, width: 120 }),
    天气后节点: thing({}),
    女主位置: thing({ x: -500, y: -650, inside: '天气后节点' }),
    nv: person(
      {
        look: 'girl',
        animations: { daiji: 'shiver', bao_1: 'shocked', bao_2: 'shiver', zou: 'walk' },
        bones: { 待机前胳膊: { on: 'handRight' }, 护目镜: { on: 'head' } },
        slots: {
          护目镜: { on: '护目镜', picture: hat('goggles'), y: -66 },
          晴天娃娃: { on: 'handRight', pictures: { 待机后胳膊: nothing, ...pictures }, width: 130, y: 20 },
          头顶: { on: 'head', pictures: { 空: nothing, 雨伞: pictures.雨伞 }, width: 240, y: 175, under: 'hairBack' },
        },
      },
      { inside: '女主位置', x: 290, y: 395, plays: 'daiji', also: ['bao_1', 'bao_2', 'zou'] },
    ),
    天气: thing({}, weathers.map((weather, i) => node(`${i}`, { active: false, width: 750, height: 1250 }, node('画', {}, sprite(weather))))),
    天气前节点: thing({}),
    风扇草: prop(fans, { x: 285, y: 170, width: 150, hidden: true }),
    他: prop(cheat, { x: 150, y: 190, width: 260, hidden: true, voice: 'man' }),
    他的下场: prop(headOf({ look: 'man', hair: 'afro', skin: 'dark', mood: 'dizzy' }), { x: 150, y: 190, width: 260, hidden: true }),
    ...byName(names, (name, i) => prop(pictures[name], { x: i < 5 ? (i - 2) * 145 : (i - 6.5) * 145, y: i < 5 ? -452 : -550, width: 72 }, named(name))),
    女SayNode: bubble('nv'),
    店: thing({ width: 750, height: 1250, hidden: true, zIndex: 10 }, node('屋子', {}, sprite(room('cafe')))),
    她: person({ look: 'girl', hair: 'afro', mood: 'dizzy' }, { x: -150, y: -200, hidden: true, zIndex: 11 }),
    店员: person('shopkeeper', { x: 170, y: -170, hidden: true, zIndex: 11 }),
    手机: prop(icon('mobile-phone'), { x: -20, y: 335, width: 190, hidden: true, zIndex: 12 }),
    ...regret.things,
  },
  start: [bone('nv', '护目镜', false), say('nv', '天塌了，也要喝奶茶！', 'happy'), finish('tianqibianhua'), say('nv', complaints[0], 'scared')],
  touches: { 奶茶店: onTap(say('nv', '就在山那边，冲！', 'happy')) },
  items: {
    ...byName(names, helping),
    // The latest weather first.
    nv: complaints.map((text, i) => tapped({ if: steps.slice(0, i) }, say('nv', text, 'scared'))).reverse(),
  },
  states: { other: steps },
  won: [
    show('店', '她', '店员'),
    sound('bell'),
    say('她', '一杯…奶茶…去冰…', 'sad'),
    say('店员', '这么大风，咋不点外卖？', 'surprised'),
    popUp('手机'),
    sound('phone'),
    wait(0.3),
    play('她', '惊讶', 1),
    say('店员', '今天还免配送费呢。', 'happy'),
    play('她', '晕倒', 1.4),
  ],
  lost: [say('nv', '我的奶茶——！', 'sad'), regret.told, wait(0.4)],
  revived: [say('nv', '再来！奶茶等我！', 'happy')],
  roads: { win: names.map((name) => drag(name, 'nv')), lose: [pause(16)] },
});
