/*
 * Feeds a prisoner under a mountain until he has eaten everything in the scene, two things that
 * are no food among them. One list, menu, drives the whole level: it yields the drop rules, the
 * states needed to win and the winning road. Four foods lie in the open, three peaches come from
 * shaking the tree and three more foods from tapping the bundle. Each feeding marks its item as
 * reached and then checks for the win, so the order is free. Tearing at the seal is the one way to
 * lose, on the second tap.
 */
import { Level_15_115 } from '../../src/script/game/Game_15/Level_15_115';
import { icon, type IconName } from '../art/icons';
import { cloud, rock, tree } from '../art/landscape';
import { compose, draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  byName, checkWin, drag, dropped, finish, hide, jumpTo, level15, lose, meanwhile, moveBy, moveTo, murmur, onKnocks, onTap, onTouch,
  person, play, prop, reach, say, shake, show, sound, tap, wait, write,
} from '../kit/level';

/** Five fingers of stone, with a hole for whoever is under them. */
const hill = draw(
  560,
  620,
  [
    [20, 190, 110],
    [120, 70, 116],
    [224, 10, 120],
    [332, 60, 112],
    [432, 200, 104],
  ].map(([x = 0, y = 0, width = 0]) => [
    box(x, y, width, 620 - y, [56, 56, 0, 0], '#b99a86'),
    box(x + 14, y + 16, width * 0.3, 150, 18, '#d3b7a1'),
    oval(x + width / 2, y + 190, width * 0.34, 12, '#a08272'),
  ]),
  path('M10 330Q280 250 550 330V620H10z', '#a98b78'),
  path('M150 620V500Q160 390 280 390Q400 390 410 500V620z', '#5c4642'),
);
/**
 * Kept apart from the hill picture because it has a life of its own: it shakes, vanishes when
 * torn, comes back on revival and flies off with the mountain.
 */
const seal = draw(84, 150, box(0, 0, 84, 150, 8, '#ffd54a'), line('M24 26H60M42 26V62M24 62Q42 84 60 62M26 96H58M42 88V126M28 126H56', '#e0352f', 8));
/**
 * The dark slot is painted after the body and ends at 92, the body's own right edge, so the mouth
 * opens to that side while its left end stays closed.
 */
const woodenFish = draw(110, 92, disc(52, 50, 40, '#c0703a'), disc(42, 38, 16, '#d98f55'), path('M20 58H92V68H20z', '#6a3a22'), disc(88, 34, 12, '#c0703a'));
/**
 * The oval spans 55 plus and minus 49, from 6 to 104, which matches the top corners of the bowl
 * and makes the opening meet its sides.
 */
const bowl = draw(110, 70, path('M6 12H104Q100 66 55 66Q10 66 6 12z', '#8a5a3a'), oval(55, 13, 49, 10, '#5c3a28'));

/** Everything that can be eaten, and what can't. */
const food = {
  香蕉: ['banana', -268, -482],
  西瓜: ['watermelon', -180, -540],
  馒头: ['dumpling', -60, -450],
  玉米: ['ear-of-corn', 60, -550],
  桃子1: ['peach', 210, -330],
  桃子2: ['peach', 300, -395],
  桃子3: ['peach', 190, -445],
  面条: ['steaming-bowl', 165, -540],
  包子: ['rice-ball', 320, -530],
  大饼: ['flatbread', -310, -560],
} as const satisfies Record<string, readonly [IconName, number, number]>;
/**
 * Object.keys is typed as plain strings, so the cast restores the names that food is indexed by.
 * It stays correct as long as food is this fixed literal.
 */
const loose = Object.keys(food) as (keyof typeof food)[];
/**
 * Hidden at first and revealed together by the tree, at the moment the painted peaches on it
 * disappear. That makes them seem to fall.
 */
const peaches = ['桃子1', '桃子2', '桃子3'] as const;
/**
 * Hidden until the bundle is tapped. As with the peaches, revealing them adds no state; only
 * eating does.
 */
const packed = ['面条', '包子', '大饼'] as const;
/**
 * Typed as plain strings on purpose: includes is asked about every food name, and on a list of
 * just these six names the type checker would refuse the others.
 */
const later: readonly string[] = [...peaches, ...packed];
/**
 * Ten foods plus the wooden fish and the bowl, twelve things to feed in all. Those two are kept
 * out of food because they have their own drawings and their own tap replies, but adding them here
 * makes them just as necessary for the win.
 */
const menu = [...loose, '木鱼', '饭碗'] as const;

/**
 * In a feeding, reach has to come before checkWin, or the twelfth item would be missing when the
 * win is checked. The fish and the bowl add a murmur from 师父; for the rest the empty list adds no
 * step. The winning road taps the tree and the bundle first because their six foods are hidden
 * until then. In the last scene 胖悟空 lands 150 above the cloud's centre, -70 against -220, and both
 * then sink by 190, to -260 and -410, so he stays seated. Reviving restores the seal and the
 * sign's old wording, which losing had changed.
 */
export default level15(115, {
  name: '压了五百年',
  title: '救孙悟空出来，先让他吃饱',
  hint: '饿了五百年，有吃的都给他！\n桃树摇一摇，包袱点一点，\n再看看师父手边。符可别撕！',
  answer: ['饿了五百年，木鱼和饭碗都吃！', '封条可撕不得。'],
  room: room('village', { furnished: false }),
  music: 'playful',
  data: { showPictureProgress: true, progressTitle: '吃饱' },
  script: component(Level_15_115),
  sounds: {
    '不够，再来！': { kind: 'speech', text: '不够，再来！', voice: 'boy', mood: 'angry' },
    饱嗝: { kind: 'speech', text: '嗝~', voice: 'monster', mood: 'happy' },
  },
  things: {
    五行山: prop(hill, { x: -60, y: 60 }),
    山牌: prop(draw(250, 80, box(0, 0, 250, 80, 14, '#6a3a22'), box(8, 8, 234, 64, 10, '#f5d9a4')), { x: -60, y: 145 }, node('字', { color: 0x8a2f3a }, label('压五百年', { size: 44 }))),
    符: prop(seal, { x: -60, y: 290 }),
    hou: person({ look: 'monkeyKing', animations: { dage: 'shocked' } }, { x: -60, y: -185, size: 0.95, also: ['dage'] }),
    乱石: prop(compose([{ picture: rock({ width: 230 }), y: 20 }, { picture: rock({ width: 210 }), x: 170, y: 30 }], { width: 400, height: 170 }), { x: -60, y: -290 }),
    胖悟空: person({ look: 'monkeyKing', build: 'plump' }, { x: -60, y: -185, size: 1.05, scaleX: 1.25, hidden: true }),
    桃树: prop(tree({ width: 250 }), { x: 270, y: -90 }),
    树上的桃: prop(draw(180, 110, place(icon('peach'), 0, 20, { width: 50 }), place(icon('peach'), 68, 0, { width: 50 }), place(icon('peach'), 124, 48, { width: 50 })), { x: 268, y: 10 }),
    师父: person('monk', { x: -262, y: -235, size: 0.82 }),
    包袱: prop(icon('backpack'), { x: 55, y: -440, width: 120 }),
    木鱼: prop(woodenFish, { x: -210, y: -400, width: 88 }),
    饭碗: prop(bowl, { x: -330, y: -410, width: 92 }),
    ...byName(loose, (name) => {
      const [picture, x, y] = food[name];
      return prop(icon(picture), { x, y, width: 92, hidden: later.includes(name) });
    }),
    神掌: prop(icon('hand-with-fingers-splayed', { size: 400 }), { x: -60, y: 900, hidden: true, voice: 'grandpa' }),
    筋斗云: prop(cloud({ width: 300 }), { x: 800, y: 60, hidden: true, voice: 'cat' }),
  },
  start: [say('师父', '悟空，为师来救你了！', 'happy'), say('hou', '先给口吃的！五百年没开饭了！', 'sad')],
  touches: {
    桃树: onTouch(sound('wind'), shake('桃树', 0.4, 5), hide('树上的桃'), show(...peaches), sound('drop')),
    包袱: onTouch(sound('pop'), shake('包袱', 0.3), show(...packed)),
    hou: onTap(say('hou', '别戳，饿得没劲躲…', 'sad')),
    师父: onTap(say('师父', '为师吃得少，都给他。')),
    木鱼: onTap(sound('knock'), say('师父', '这是敲的，不能吃…吧？')),
    饭碗: onTap(say('师父', '这可是为师吃饭的家伙！')),
    符: onKnocks(2, [shake('符', 0.3), say('师父', '别撕！撕了要加刑的！', 'scared')], sound('cut'), hide('符'), lose()),
  },
  items: {
    ...byName(menu, (name) => [
      dropped(
        'hou',
        {},
        hide(name),
        reach(name),
        sound('pop'),
        play('hou', '吃', 0.5),
        play('hou', '待机'),
        finish('yuyin'),
        name === '木鱼' ? murmur('师父', '那是木鱼，不是鱼！') : name === '饭碗' ? murmur('师父', '我的饭碗！') : [],
        checkWin(),
      ),
      dropped('师父', {}, say('师父', '为师不饿，快喂他！')),
    ]),
  },
  states: { win: menu },
  won: [
    wait(1.8),
    sound('thunder'),
    meanwhile(shake('五行山', 0.7, 3), shake('乱石', 0.7, 6)),
    wait(0.5),
    meanwhile(moveBy('五行山', { y: 1200 }, 0.6), moveBy('山牌', { y: 1300 }, 0.6), moveBy('符', { y: 1300 }, 0.6), moveBy('乱石', { x: 900, y: 300 }, 0.6)),
    hide('hou'),
    show('胖悟空'),
    play('师父', '惊讶'),
    wait(0.7),
    say('胖悟空', '咦？山呢？', 'surprised'),
    say('师父', '让你一个饱嗝崩飞了。', 'surprised'),
    say('胖悟空', '筋斗云！走！', 'happy'),
    show('筋斗云'),
    moveTo('筋斗云', { x: 120, y: -220 }, 0.5),
    jumpTo('胖悟空', { x: 120, y: -70, height: 160 }, 0.5),
    sound('boing'),
    meanwhile(moveBy('胖悟空', { y: -190 }, 0.3), moveBy('筋斗云', { y: -190 }, 0.3)),
    wait(0.4),
    say('筋斗云', '超载了！下去一个！', 'angry'),
    say('胖悟空', '就我一个…', 'sad'),
  ],
  lost: [
    show('神掌'),
    moveTo('神掌', { x: -60, y: 390 }, 0.4),
    sound('crash'),
    meanwhile(shake('五行山', 0.5, 3)),
    say('神掌', '偷撕封条？', 'angry'),
    write('山牌', '压一千年'),
    sound('gong'),
    play('hou', '哭'),
    say('hou', '师父！你手怎么这么欠！', 'sad'),
  ],
  revived: [
    hide('神掌'),
    write('山牌', '压五百年'),
    show('符'),
    play('hou', '待机'),
    say('师父', '我给佛祖认过错了。', 'sad'),
  ],
  roads: {
    win: [
      tap('桃树'), tap('包袱'),
      ...menu.map((name) => drag(name, 'hou')),
    ],
    lose: [tap('符', 2)],
  },
});
