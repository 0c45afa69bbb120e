/*
 * Sets up a dragging game in which nine belongings, two grandparents among them, are tied to a
 * tree before a typhoon. A drop on 树身 runs the rules built by ties(), which move the thing to its
 * spot, show its rope, tell the script and add a numbered state; all nine states make the win. The
 * balloon is the trap: its first drop earns a warning and swaps in a twin, and dropping the twin
 * loses the level.
 */
import { Level_15_165 } from '../../src/script/game/Game_15/Level_15_165';
import { television } from '../art/furniture';
import { icon } from '../art/icons';
import { cottage, tree } from '../art/landscape';
import { draw, type Picture } from '../art/picture';
import { balloons } from '../art/props';
import { room } from '../art/rooms';
import { box, line } from '../art/shapes';
import { component, node, ref } from '../kit';
import {
  area, drag, dropped, fadeTo, finish, handOver, hide, level15, lose, meanwhile, moveBy, moveHome, moveTo, onTap,
  person, play, popUp, prop, say, shake, show, sound, turnTo, wait, type Acts,
} from '../kit/level';

/** A rope around something, with a bow. */
const rope = (width: number) =>
  draw(
    width,
    46,
    line(`M8 14Q${width / 2} 34 ${width - 8} 14M8 26Q${width / 2} 46 ${width - 8} 26`, '#b98545', 11),
    line(`M8 12Q${width / 2} 32 ${width - 8} 12M8 24Q${width / 2} 44 ${width - 8} 24`, '#eac283', 7),
  );
/**
 * One dark sheet over the scene. It starts with opacity 0, is faded in to 120 for the storm and
 * goes back to 0 before the grandparents speak.
 */
const clouds = draw(750, 1250, box(0, 0, 750, 1250, 0, '#2a3358'));

/**
 * The position in this list is the thing's state: 牛 is '1', 奶奶 '4', 爷爷 '5', 花裤衩 '9'. The winning
 * states below are written out by hand, so a new name needs a state there, a wider Nth and an
 * entry in spots.
 */
const things = ['牛', '狗', '母鸡', '奶奶', '爷爷', '摩托', '电视', '泡菜坛', '花裤衩'] as const;
type Tied = (typeof things)[number];
type Nth = `${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`;
/** Where each is tied. */
const spots: Readonly<Record<Tied, readonly [x: number, y: number, rope: number]>> = {
  牛: [-135, -215, 150],
  狗: [165, -335, 90],
  母鸡: [-150, -85, 70],
  奶奶: [75, -190, 110],
  爷爷: [-35, -200, 110],
  摩托: [10, 140, 130],
  电视: [-30, -385, 120],
  泡菜坛: [-165, -370, 84],
  花裤衩: [95, 40, 60],
};

/**
 * The cast is not checked by the compiler; it holds as long as things has no more than nine names.
 */
const stateOf = (thing: Tied) => `${things.indexOf(thing) + 1}` as Nth;
const old = ['爷爷', '奶奶'] as const;
/**
 * The seven things that are not people. The cast is needed because includes() on the narrow tuple
 * accepts just its own two names.
 */
const belongings = things.filter((thing) => !old.includes(thing as (typeof old)[number]));

/** It lies under the rope from now on, wherever the tree goes. */
const ties = (thing: Tied, line: Acts<Tied, never, never>) => {
  const [x, y] = spots[thing];
  const state = stateOf(thing);
  // Taking away the click comes first, so the thing cannot be picked up again while it slides to
  // its spot. The rope is found by name: there has to be a thing called 绳 plus this name, hidden
  // until now.
  const bound = [finish('setClick_false', thing), moveTo(thing, { x, y }, 0.25), sound('rub'), popUp(`绳${thing}`)];
  const done = handOver(finish(`updateGame_${thing}`));
  // The states of the others without its own, which is not yet set when the rule is tested. For 牛
  // among all things that is '2' to '9'. The rules below run from narrow to wide: the winning road
  // ties 花裤衩 last, finds '1' to '8' and takes the first, with the line ahead of done. Before that
  // the unconditional one serves, where done comes ahead of the line.
  const after = (others: readonly Tied[]) => others.map(stateOf).filter((other) => other !== state);
  return [
    // The last one decides when its line was heard.
    dropped('树身', { if: after(things), adds: [state] }, bound, line, done),
    // Whoever ties all the belongings first is reminded of the two old people.
    ...(belongings.includes(thing)
      ? [dropped('树身', { if: after(belongings), unless: old.map(stateOf), adds: [state] }, bound, line, done, say('奶奶', '还有我俩！也绑上！', 'scared'))]
      : []),
    dropped('树身', { adds: [state] }, bound, done, line),
  ];
};
/**
 * Lying inside the thing, the rope travels along when the thing is moved. Its width is the third
 * number in spots; y lowers it by 40 on the grandparents.
 */
const ropeOn = (thing: Tied, y = 0) => prop(rope(spots[thing][2]), { inside: thing, y, hidden: true });
const item = (picture: Picture, x: number, y: number, width: number) => prop(picture, { x, y, width });
/**
 * Narrows onTap so that the compiler lets just the two grandparents speak in it. The animals
 * answer for themselves and use onTap directly.
 */
const tapped = (line: Acts<'奶奶' | '爷爷', never, never>) => onTap(line);

/**
 * 又是气球 waits hidden at the very place of 气球, so after the warning the balloon seems to be back.
 * When the level is lost, the balloon and the tree rise by the same 1150 in the same 1.6 seconds
 * and stay together; revived brings both home, ready for another try. In the winning scene the
 * house and the tornado likewise share 1.8 seconds, so the one seems to carry off the other.
 */
export default level15(165, {
  name: '台风来了',
  title: '把家当全绑到大树上',
  hint: '九样东西一件件拖到树上：牛、狗、鸡、摩托、电视、坛子、裤衩，连爷爷奶奶也要绑！气球可别绑。',
  answer: ['风再大，大树也不走。', '气球？它先走了！'],
  room: room('village', { furnished: false }),
  music: 'tense',
  script: component(Level_15_165, { chanshu: ref('缠树') }),
  things: {
    房子: prop(cottage({ width: 330 }), { x: -215, y: 20 }),
    绑树: prop(tree({ width: 400 }), { x: 20, y: -40 }),
    缠树: area(
      { inside: '绑树', y: -205, width: 10, height: 10 },
      [0, 1, 2, 3].map((n) => node(`圈${n + 1}`, { y: 44 - n * 26 }, prop(rope(78), {}).parts)),
    ),
    树身: area({ x: 20, y: -120, width: 230, height: 520 }),
    牛: person('cow', { x: -250, y: -290, size: 0.85 }),
    绳牛: ropeOn('牛'),
    摩托: item(icon('motor-scooter'), 170, -500, 170),
    绳摩托: ropeOn('摩托'),
    狗: person('dog', { x: 290, y: -420, size: 0.75 }),
    绳狗: ropeOn('狗'),
    母鸡: person('chicken', { x: -300, y: -440, size: 0.75 }),
    绳母鸡: ropeOn('母鸡'),
    爷爷: person('grandpa', { x: 225, y: -130, size: 0.78 }),
    绳爷爷: ropeOn('爷爷', -40),
    奶奶: person('granny', { x: 305, y: -165, size: 0.78 }),
    绳奶奶: ropeOn('奶奶', -40),
    电视: item(television({ width: 150, height: 104 }), -130, -545, 150),
    绳电视: ropeOn('电视'),
    泡菜坛: item(icon('amphora'), 20, -540, 110),
    绳泡菜坛: ropeOn('泡菜坛'),
    花裤衩: item(icon('shorts'), -285, -560, 100),
    绳花裤衩: ropeOn('花裤衩'),
    气球: prop(balloons({ width: 130 }), { x: 305, y: 190 }),
    又是气球: prop(balloons({ width: 130 }), { x: 305, y: 190, hidden: true }),
    乌云: prop(clouds, { opacity: 0 }),
    龙卷风: prop(icon('tornado'), { x: -520, y: 60, width: 330 }),
  },
  start: [sound('wind'), say('爷爷', '台风来啦！快绑东西！', 'scared'), say('奶奶', '树最牢，都绑树上！')],
  touches: {
    房子: tapped(say('奶奶', '房子沉，飞不了！')),
    绑树: tapped(say('奶奶', '把东西拖过来绑上！')),
    爷爷: tapped(say('爷爷', '风再大点，我就上天了！', 'scared')),
    奶奶: tapped(say('奶奶', '别点了，快绑！')),
    牛: onTap(say('牛', '哞——')),
    狗: onTap(say('狗', '汪！')),
    母鸡: onTap(say('母鸡', '咯咯哒！')),
  },
  items: {
    牛: ties('牛', say('牛', '哞？', 'surprised')),
    狗: ties('狗', say('奶奶', '大黄乖，不许咬绳。')),
    母鸡: ties('母鸡', say('爷爷', '它吓得下了个蛋。', 'happy')),
    奶奶: ties('奶奶', say('奶奶', '紧点儿！显腰身！', 'happy')),
    爷爷: ties('爷爷', say('爷爷', '老婆子，我痒痒…', 'sad')),
    摩托: ties('摩托', say('爷爷', '这下不用买锁了。', 'sly')),
    电视: ties('电视', say('奶奶', '别耽误我追剧！')),
    泡菜坛: ties('泡菜坛', say('奶奶', '我的命根子！', 'scared')),
    花裤衩: ties('花裤衩', say('爷爷', '哎，那是我的！', 'surprised')),
    气球: dropped('树身', {}, hide('气球'), show('又是气球'), say('奶奶', '绑气球？树要上天的！', 'angry')),
    又是气球: dropped('树身', {}, lose()),
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8', '9'] },
  won: [
    sound('wind'),
    meanwhile(fadeTo('乌云', 120, 0.5)),
    moveTo('龙卷风', { x: -190, y: 60 }, 0.7),
    sound('thunder'),
    meanwhile(shake('绑树', 1.6, 4)),
    meanwhile(turnTo('房子', 400, 1.8), moveTo('房子', { x: 620, y: 700 }, 1.8)),
    moveTo('龙卷风', { x: 700, y: 420 }, 1.8),
    fadeTo('乌云', 0, 0.3),
    play('爷爷', '得意'),
    say('爷爷', '哈哈，一样没丢！', 'happy'),
    play('奶奶', '惊讶'),
    say('奶奶', '老头子…房子呢？', 'surprised'),
    play('爷爷', '惊讶'),
    wait(0.7),
    say('爷爷', '没事，房贷也飞了！', 'happy'),
    play('奶奶', '欢呼'),
    wait(1.2),
  ],
  lost: [
    moveTo('又是气球', { x: 30, y: 190 }, 0.3),
    sound('slide'),
    meanwhile(moveBy('又是气球', { y: 1150 }, 1.6)),
    moveBy('绑树', { y: 1150 }, 1.6),
    say('奶奶', '我说什么来着？', 'angry'),
  ],
  revived: [moveHome('又是气球'), moveHome('绑树'), say('爷爷', '树又栽回来了！', 'happy')],
  roads: {
    win: things.map((name) => drag(name, '树身')),
    lose: [drag('气球', '树身'), drag('又是气球', '树身')],
  },
});
