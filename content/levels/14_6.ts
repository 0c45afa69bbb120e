/*
 * Describes a level in which six things are packed into a suitcase while a dragon reads his paper.
 * Three of them make him sneeze a hole into it, and the state 破洞 stands for that hole from the
 * sneeze until tape is put on. The drop rules come from packs and the luggage table, and the
 * counter behind looks and patched decides whether he peeps through. Packing or taping can bring
 * the win, but no step that leaves the hole open checks for it.
 */
import { ProgressBar, Sprite } from '#engine';
import { Level14_6 } from '../../src/script/game/Game_14/Level14_6';
import { armchair } from '../art/furniture';
import { icon } from '../art/icons';
import { progressBar, progressFill } from '../art/panels';
import { draw, type Picture } from '../art/picture';
import { feather } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { component, label, node, ref, sprite } from '../kit';
import {
  checkWin, countTo, drag, dropped, finish, goOn, hide, level14, lift, LOW_PICTURE, meanwhile, moveBy, moveHome, moveTo, onTake, onTap, pause, person,
  play, pocket, popUp, prop, reach, say, shake, show, slot, sound, tap, used, wait, WARNED, type Ends, type Rule,
} from '../kit/level';

const [left, right] = [-1, 1];

/**
 * The paper is 380 wide, so 190 is its middle and side mirrors the fingers about it. Each nail
 * starts 140 from the middle and points inwards: on the right from x 330 to 308.
 */
const claw = (side: number) => [0, 1, 2].map((i) => [box(190 + side * 176 - 32, 120 + i * 34, 64, 30, 15, '#3f9e5f'), path(`M${190 + side * 140} ${124 + i * 34}l${-side * 22} 11l${side * 22} 11z`, '#fff3d8')]);
const columns = (x: number) => [0, 1, 2, 3, 4, 5, 6, 7].map((i) => line(`M${x} ${112 + i * 18}h${i % 4 === 3 ? 60 : 128}`, '#b7ab9c', 5));
const paper = draw(380, 280, box(14, 6, 352, 268, 8, '#d8cdb8'), box(14, 0, 352, 268, 8, '#f8f1e0'), line('M34 82H346', '#6f6257', 5), columns(36), columns(214), line('M190 92V262', '#d8cdb8', 4), claw(left), claw(right));
const edge = 'M18 66Q2 40 34 34Q44 4 76 18Q108 -2 126 30Q160 34 146 68Q158 104 122 108Q100 134 74 114Q40 128 32 98Q4 92 18 66z';
/**
 * Lies inside edge, which leaves a rim around it. Both hole and eye draw it on a sheet of 160 by
 * 136 and are shown 160 wide, so the eye fills the opening exactly.
 */
const gap = 'M30 66Q22 46 44 42Q54 18 76 30Q102 14 116 40Q140 44 132 68Q140 94 114 96Q98 116 74 102Q48 110 42 90Q22 84 30 66z';
const hole = draw(160, 136, path(edge, '#4a2a1c'), path(gap, '#21131a'));
const eye = draw(160, 136, path(gap, '#2f7d49'), oval(80, 66, 38, 30, '#fff3a8'), oval(80, 66, 9, 27, '#2c1c24'), disc(74, 54, 5, '#ffffff'));
/**
 * Returns raw SVG text. The strip reaches from 4 to 176 and from 48 to 92, so its middle is 90,
 * 70, that of the patch's sheet, and the two strips cross there.
 */
const strip = (angle: number) => `<g transform="rotate(${angle} 90 70)">${box(4, 48, 172, 44, 4, '#e9c98acc')}${line('M4 48v44M176 48v44', '#c9a15e', 4)}</g>`;
const patch = draw(180, 140, strip(24), strip(-24));
const tape = draw(130, 130, disc(65, 68, 56, '#c08a3e'), disc(65, 64, 56, '#e9b65c'), disc(65, 64, 42, '#d39c46'), disc(65, 64, 30, '#8a5f2c'), disc(65, 64, 25, '#fff6e8'), path('M108 96L128 122L104 126L86 116z', '#f3cd85'));

type Luggage = '皇冠' | '镜子' | '高跟鞋' | '香水' | '花' | '羽毛';
/**
 * A packed thing is its own state, so each name in Luggage serves as item, state and win
 * condition.
 */
type State = Luggage | '破洞' | typeof WARNED;
type People = '龙' | '公主' | '行李箱' | '洞' | '眼睛' | '补丁';

interface Packed {
  picture: Picture;
  x: number;
  y: number;
  width: number;
  /** What tickles his nose makes him sneeze fire. */
  tickles?: boolean;
}
const luggage: Record<Luggage, Packed> = {
  皇冠: { picture: icon('crown'), x: 295, y: -125, width: 110 },
  香水: { picture: icon('lotion-bottle'), x: 85, y: -200, width: 100, tickles: true },
  镜子: { picture: icon('mirror'), x: -25, y: -190, width: 105 },
  花: { picture: icon('bouquet'), x: 300, y: -245, width: 115, tickles: true },
  高跟鞋: { picture: icon('high-heeled-shoe'), x: 190, y: -210, width: 100 },
  羽毛: { picture: feather({ colour: '#ff9fc6' }), x: 70, y: -360, width: 90, tickles: true },
};
const names = Object.keys(luggage) as Luggage[];

/**
 * After a sneeze the dragon blinks for a moment before he looks through the hole. A patch takes one from the count: if it
 * is there by then, he looks at nothing.
 */
const looks = countTo(1, '洞', '偷看');
/**
 * Either order evens out. Patched before the look, the count goes 0, -1, 0 and misses 1; patched
 * after it, 0, 1, 0. The next hole thus starts from 0 again.
 */
const patched = countTo(1, '洞', '偷看', -1);

const packs = (name: Luggage): Rule<People | Luggage, Ends | '偷看', State>[] => {
  // Shared by all ways into the suitcase, so a thing counts as packed even while the hole is open.
  const packed = [used(name), reach(name), sound('drop')];
  // When these five are all packed, the thing in hand is the last, and a ticklish one then gets
  // the cry that calls for the final patch.
  const others = names.filter((other) => other !== name);
  /** The dragon sneezes a hole into his paper. */
  const burns = (cry: string) => [
    packed,
    say('龙', '阿…阿嚏！', 'surprised'),
    play('公主', '发抖'),
    sound('sizzle'),
    hide('补丁', '眼睛'),
    popUp('洞'),
    goOn(),
    say('公主', cry, 'scared'),
    wait(0.6),
    looks,
  ];
  // While 破洞 holds, the first rule packs even a ticklish thing without a second sneeze, so there
  // is one hole at a time. The rule that asks for all the others stands before the open one, which
  // would fit as well. Here checkWin is called just for a plain thing packed while the paper is
  // whole; otherwise the tape calls it after removing 破洞.
  return [
    dropped('行李箱', { if: ['破洞'] }, packed, play('公主', '发抖'), say('公主', '还破着呢，快贴！', 'scared')),
    ...(luggage[name].tickles
      ? [
          dropped('行李箱', { if: others, adds: ['破洞'] }, burns('装齐了！贴上就走！')),
          dropped('行李箱', { adds: ['破洞'] }, burns('破了！快贴胶带！')),
        ]
      : [dropped('行李箱', {}, packed, shake('行李箱', 0.3, 6), checkWin())]),
  ];
};

/**
 * The coins work in two steps: the first drop warns, the second lifts all six names, shows the
 * things again and removes WARNED, so the next one warns anew. It leaves 破洞 alone, so an open hole
 * stays open. The tape hides 洞 but not 眼睛 inside it, which is why burns hides the eye before it
 * shows 洞 again. No rule of 创可贴 changes a state. What lost does to 胶带 with setClick_false, revived
 * undoes with setClick_true.
 */
export default level14(6, {
  name: '恶龙看报纸',
  title: '公主要搬家，别让恶龙看见',
  hint: '把公主的六样东西拖进行李箱。恶龙一打喷嚏，报纸就烧出洞：快拖胶带去贴上！',
  answer: ['香水、花和羽毛，一闻就喷火。', '喷一次火，就补一次报纸！'],
  // A gem on a rock would look like luggage.
  room: room('cave', { ...LOW_PICTURE, furnished: false }),
  music: 'sneaky',
  data: { downTimeNum: 120 },
  script: component(Level14_6, { bar: ref('行李', ProgressBar), total: names.length }),
  things: {
    行李: prop(
      progressBar({ width: 420, height: 48 }),
      { x: 20, y: 510 },
      component(ProgressBar, { bar: ref('格子', Sprite) }),
      node('格子', { y: 1 }, sprite(progressFill({ width: 406, height: 34, colour: '#43c94b' }))),
      node('箱子', { x: -215, width: 80 }, sprite(icon('luggage'))),
    ),
    椅子: prop(armchair({ colour: '#b8433c' }), { x: 95, y: 60, width: 430 }),
    龙: prop(icon('dragon-face'), { x: 95, y: 200, width: 300, voice: 'monster' }),
    龙的创可贴: prop(icon('adhesive-bandage'), { x: 137, y: 246, width: 76 }),
    报纸: prop(paper, { x: 95, y: 70, width: 380 }, node('报名', { y: 94, color: 0x4b2f3f }, label('恶龙日报', { size: 46 }))),
    洞: prop(hole, { inside: '报纸', y: -30, width: 160, hidden: true }),
    眼睛: prop(eye, { inside: '洞', width: 160 }),
    补丁: prop(patch, { inside: '报纸', y: -30, width: 180, hidden: true }),
    公主: person('princess', { x: -248, y: -130 }),
    行李箱: prop(icon('luggage'), { x: -130, y: -330, width: 190 }),
    金币: prop(icon('money-bag'), { x: 240, y: -385, width: 130 }),
    ...Object.fromEntries(names.map((name) => [name, prop(luggage[name].picture, { x: luggage[name].x, y: luggage[name].y, width: luggage[name].width })])) as Record<Luggage, ReturnType<typeof prop>>,
    骑士: person('knight', { x: -560, y: -150 }),
  },
  tile: { 龙: [40, 90], 报纸: [40, -85] },
  states: { win: names, other: ['破洞', WARNED] },
  start: [say('公主', '它看报，我搬家！', 'sly')],
  later: ['创可贴'],
  bar: {
    胶带: slot(
      tape,
      dropped('报纸', { if: ['破洞'], removes: ['破洞'] }, patched, finish('tape'), hide('洞'), sound('slap'), popUp('补丁'), play('公主', '待机'), say('公主', '呼…好险！', 'happy'), checkWin()),
      dropped('报纸', {}, say('公主', '没破，先别贴！')),
      dropped('行李箱', { if: [WARNED] }, say('公主', '贴十层也兜不住那袋！', 'scared')),
      dropped('行李箱', {}, say('公主', '胶带省着贴洞！', 'sly')),
      dropped('公主', {}, say('公主', '贴我嘴干嘛！', 'angry')),
    ),
    创可贴: slot(
      icon('adhesive-bandage'),
      dropped('报纸', { if: ['破洞'] }, say('公主', '太小了，用胶带！', 'scared')),
      dropped('公主', {}, say('公主', '我没受伤！')),
    ),
  },
  touches: {
    公主: onTap(say('公主', '嘘！小点声！', 'scared')),
    龙: onTap(say('龙', '别挡光，看报呢！')),
    龙的创可贴: onTake(sound('pop'), pocket('龙的创可贴', '创可贴'), say('龙', '嘶！哪来的蚊子？', 'surprised')),
    报纸: onTap(say('龙', '嗯…龙肉又涨价了？', 'surprised')),
    行李箱: onTap(shake('行李箱', 0.3, 6)),
  },
  items: {
    ...Object.fromEntries(names.map((name) => [name, packs(name)])) as Record<Luggage, Rule<never, Ends | '偷看', State>[]>,
    金币: [
      dropped(
        '行李箱',
        { if: [WARNED], removes: [WARNED] },
        moveHome('金币'),
        sound('crash'),
        shake('行李箱', 0.4, 14),
        show(...names),
        names.map((name) => lift(name)),
        finish('removeAll'),
        say('公主', '箱底掉了！重新装！', 'sad'),
      ),
      dropped('行李箱', { adds: [WARNED] }, moveHome('金币'), say('公主', '太沉！箱底会掉的！', 'scared')),
      dropped('报纸', {}, moveHome('金币'), say('龙', '放那儿吧，看完报再数。')),
    ],
  },
  lists: { 偷看: [finish('newspaper'), popUp('眼睛'), play('公主', '发抖'), say('公主', '它在看！胶带！', 'scared')] },
  won: [
    sound('steps'),
    meanwhile(moveTo('行李箱', { x: -520, y: -330 }, 0.8)),
    moveTo('公主', { x: -600, y: -130 }, 0.8),
    moveTo('骑士', { x: -230, y: -130 }, 0.6),
    say('骑士', '恶龙！放开公主！', 'angry'),
    moveBy('报纸', { y: -170 }, 0.3),
    say('龙', '她搬走了。你租吗？', 'sly'),
    play('骑士', '思考'),
    say('骑士', '…包水电吗？'),
    wait(1.2),
  ],
  lost: [
    // What the finger still holds comes too late.
    finish('setClick_false', '胶带'),
    sound('gasp'),
    hide('眼睛'),
    moveBy('报纸', { y: -170 }, 0.3),
    say('龙', '洞里都看见了！想搬家？', 'angry'),
    play('公主', '发抖'),
    say('公主', '我可是你抢来的！', 'scared'),
    say('龙', '那也得交房租！', 'angry'),
  ],
  // He reads on, and no more through this hole. It is still to be patched.
  revived: [finish('setClick_true', '胶带'), finish('tape'), moveHome('报纸', 0.2), play('公主', '待机'), say('公主', '它又看报了，快！', 'sly')],
  roads: {
    win: [
      drag('皇冠', '行李箱'), drag('镜子', '行李箱'), drag('高跟鞋', '行李箱'),
      drag('香水', '行李箱'), drag('胶带', '报纸'), drag('花', '行李箱'), drag('胶带', '报纸'), drag('羽毛', '行李箱'), drag('胶带', '报纸'),
    ],
    lose: [
      drag('皇冠', '行李箱'), drag('金币', '行李箱'), drag('金币', '行李箱'), drag('皇冠', '行李箱'), tap('龙的创可贴'),
      drag('香水', '行李箱'), drag('创可贴', '报纸'), pause(13),
    ],
    revived: [
      drag('镜子', '行李箱'), drag('高跟鞋', '行李箱'), drag('花', '行李箱'), drag('胶带', '报纸'), drag('羽毛', '行李箱'), drag('胶带', '报纸'),
    ],
  },
});
