/*
 * Puts three big letters on a cliff that slides behind a hanging platform. Rock, cracks, letters
 * and cloths are all children of one area, so moving that area is what seems to lower or raise the
 * worker. Five blows finish a storey: its last list hangs a cloth there and reaches the storey's
 * number as a state. Water adds state 4 and the coat state 5, and pulling the cord wins, after
 * which all three letters are unveiled together.
 */
import { Level_15_137 } from '../../src/script/game/Game_15/Level_15_137';
import { icon } from '../art/icons';
import { pageArrow } from '../art/panels';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, faint, line, path } from '../art/shapes';
import { component, label, node, ref, sprite } from '../kit';
import {
  again, area, finish, freely, handOver, hide, level15, meanwhile, moveBy, moveTo, onDrop, onTake, onTap, onTapNumber,
  onTouch, person, play, popUp, prop, reach, say, scaleTo, shake, show, sound, lines, tap, tapped, thing, wait, win, words,
  type Acts, type Thing,
} from '../kit/level';

/**
 * Distance from one storey to the next. Each cliff is 4 taller than this, so neighbours overlap
 * and no gap shows between them.
 */
const STOREY = 1300;
/**
 * The outline has its corners at x 40 and 660 both above and below, so copies stacked on one
 * another join without a step, whatever bends lie between.
 */
const cliff = (colour: string, dark: string, light: string) =>
  draw(
    700,
    STOREY + 4,
    path(`M40 0L14 190L52 380L8 620L46 840L18 1080L40 ${STOREY + 4}H660L688 1100L650 860L694 600L656 400L684 180L660 0z`, colour),
    [[120, 130], [560, 210], [90, 480], [600, 700], [140, 960], [540, 1120]].map(([x, y]) => path(`M${x! - 50} ${y}L${x} ${y! - 34}L${x! + 60} ${y! - 10}L${x! + 30} ${y! + 30}z`, dark)),
    [[220, 60], [430, 1180], [600, 440], [100, 760]].map(([x, y]) => line(`M${x} ${y}l46 -18l40 12`, light, 9)),
  );
/**
 * Drawn lying down with the bit to the left. The angle of -125 under things turns it, so the
 * picture and that angle belong together.
 */
const drill = draw(
  210,
  110,
  path('M6 52L64 36V68z', '#8a93ab'),
  line('M22 50L34 58M38 46L50 62', '#5f6c8c', 6),
  box(62, 22, 104, 58, 16, '#ffb02e'),
  box(62, 22, 104, 24, 12, '#ffd36b'),
  box(110, 70, 36, 40, 10, '#3b3559'),
  disc(182, 50, 18, '#3b3559'),
);
/**
 * All five start from 150, 150, the middle of a 300 square, and so grow into one star. Their
 * number is also the number of blows: the lists treat index 4 as the last one, and the win road
 * taps five times per storey.
 */
const cracks = [
  'M150 150L90 80L110 20',
  'M150 150L230 100L280 30',
  'M150 150L70 190L30 250',
  'M150 150L210 220L190 280',
  'M150 150L260 170L290 220',
] as const;
/**
 * Hangs at the same height as the letter of its storey, whose place it takes until the unveiling.
 */
const cloth = draw(380, 400, path('M16 10H364L376 380Q345 398 314 380Q283 398 252 380Q221 398 190 380Q159 398 128 380Q97 398 66 380Q35 398 4 380z', '#d63a45'), [80, 190, 300].map((x) => faint(0.4, line(`M${x} 30V360`, '#8f2f2a', 10))), box(8, 0, 364, 26, 12, '#ffd54a'));
/**
 * Not a child of qiangti, so it stays still while the cliff slides past. The upper board ends at
 * 1176 and the darker one below it at 1194, which leaves a strip of 18 as the front edge.
 */
const gondola = draw(750, 1200, line('M16 0V1130M734 0V1130', '#8a5a34', 9), box(0, 1124, 750, 70, 12, '#8a5a34'), box(0, 1118, 750, 58, 12, '#c98a55'), [120, 250, 380, 510, 640].map((x) => line(`M${x} 1122V1172`, '#a86f42', 5)));

/** What he carves on each storey. */
const carved = { 1: '还', 2: '我', 3: '钱' } as const;
type Storey = keyof typeof carved;
/**
 * Written out as numbers because Object.keys(carved) would give strings, and inStorey and the
 * [storey - 1] lookups calculate with them. It must name the same storeys as carved.
 */
const storeys = [1, 2, 3] as const;
/**
 * Deeper storeys have a lower y inside qiangti: inStorey(2, 130) gives -2600 + 130 = -2470. When a
 * storey is level with the screen, 130 is also the height of 滑动墙体, so cracks and letter lie right
 * where the player taps. Storey 0 is the granite top, which gets no letter.
 */
const inStorey = (storey: Storey | 0, y = 0) => ({ inside: 'qiangti', y: -storey * STOREY + y });

/**
 * Thirteen things per storey, the rock first. The cast names just rock, letter and cloth; the
 * cracks and the 1 by 1 areas exist at run time but are unknown to the type checker.
 */
const wall = Object.fromEntries(
  storeys.flatMap((storey): [string, Thing][] => [
    [`岩${storey}`, prop(cliff(['#b9aa9a', '#b3a48f', '#a89a8c'][storey - 1]!, '#97887a', '#d6c9b8'), inStorey(storey))],
    ...cracks.map((d, i): [string, Thing] => [`${storey}裂缝${i + 1}`, prop(draw(300, 300, line(d, '#5a4a42', 15)), { ...inStorey(storey, 130), width: 380, hidden: true })]),
    ...cracks.map((_, i): [string, Thing] => [`${storey}裂缝计数${i + 1}`, area({ ...inStorey(storey), width: 1, height: 1 })]),
    [`字${storey}`, thing({ ...inStorey(storey, 130), color: 0xfff3dc, hidden: true, topic: true }, label(carved[storey], { size: 560, outline: { color: 0x6b4a2f, width: 30 } }))],
    [`红布${storey}`, prop(cloth, { ...inStorey(storey, 130), hidden: true })],
  ]),
) as Record<`${'岩' | '字' | '红布'}${Storey}`, Thing>;

type Seen = '工匠' | '老板' | '电钻';
/**
 * Blows 1 to 4 each show one crack. The fifth shows none: it clears the cracks, pops up the cloth
 * and reaches the storey before 判断上衣 is finished, so the state is already there by then.
 */
const lists = Object.fromEntries(
  storeys.flatMap((storey) =>
    cracks.map((_, i): [string, readonly Acts<string, never, string>[]] => [
      `${storey}裂缝出现${i + 1}`,
      i < 4
        ? [sound('thud'), show(`${storey}裂缝${i + 1}`)]
        : [
            sound('crash'),
            cracks.map((_d, k) => hide(`${storey}裂缝${k + 1}`)),
            popUp(`红布${storey}`),
            reach(`${storey}`),
            finish('判断上衣'),
            say('工匠', ['头一个字，妥了！', '第二个字，盖好！', '齐了！热死我了…'][storey - 1]!, 'happy'),
          ],
    ]),
  ),
) as Record<`${Storey}裂缝出现${1 | 2 | 3 | 4 | 5}`, readonly Acts<Seen, never, never>[]>;

/**
 * Shared by tapping the water and by dropping it on the worker; either way the water is hidden
 * first. State 4 is reached before 判断上衣 is finished, in the same order as on the fifth blow.
 */
const drinks = [hide('水'), sound('bubbles'), reach('4'), finish('判断上衣'), say('工匠', '咕嘟咕嘟…哈！', 'happy')];
/**
 * The way is that of the wall, opposite to the arrow: 往下 passes 上滑墙体, since the platform seems to
 * sink when the rock goes up.
 */
const slideTo = (way: '上滑墙体' | '下滑墙体') => onTap(sound('slide'), handOver(finish(way)));
/**
 * Three rounds of one step down and five blows. The first step leaves the granite of storey 0, so
 * the blows land on storeys 1, 2 and 3.
 */
const dug = storeys.flatMap(() => [tap('往下'), tap('滑动墙体', 5)]);

/**
 * The worker's answers test 1, 2 and 3 together first, then 3 alone, which means that the bottom
 * is done while a storey above was skipped. In the winning scene the cliff shrinks to 0.27 and
 * moves to y 736: letter 1, at -1170, ends up at 736 - 316 = 420, letter 2 at about 69 and letter
 * 3 at about -282, so they stand in one column. A new STOREY or letter height means working out
 * both numbers again.
 */
export default level15(137, {
  name: '悬崖刻大字',
  title: '替老板在悬崖上刻三个字',
  hint: '山顶太硬，点箭头往下降。每层对着石头钻五下，钻完三层喝水、脱外套，再拉绳揭幕。',
  answer: ['山顶硬，越往下越好钻。', '渴了喝水，热了脱衣！'],
  room: room('mountain', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 120 },
  script: component(Level_15_137, { qiangti: ref('qiangti') }),
  sounds: lines('man', 'sad', '根本钻不动啊，是不是搞错什么了？', '还是钻不动啊'),
  things: {
    qiangti: area({ width: 700, height: STOREY }),
    岩0: prop(cliff('#7d7a90', '#67647c', '#a5a2b8'), inStorey(0)),
    ...wall,
    硬: thing({ ...inStorey(0, 330), color: 0xffffff }, label('花岗岩', { size: 64, outline: { color: 0x4b4860, width: 10 } })),
    滑动墙体: area({ y: 130, width: 420, height: 420 }),
    工匠: person({ look: 'worker', wear: 'greatcoat' }, { x: -235, y: -300, size: 0.9 }),
    脱了外套: person({ look: 'worker', wear: 'vest' }, { x: -235, y: -300, size: 0.9, hidden: true }),
    电钻: prop(drill, { x: -132, y: -385, width: 200, angle: -125 }),
    老板: person({ look: 'boss' }, { x: 240, y: -300, size: 0.9 }),
    水: prop(icon('teapot'), { x: 20, y: -440, width: 120 }),
    吊篮: prop(gondola, { y: 30 }),
    往上: thing({ x: 310, y: 330, width: 100, height: 100, angle: 90 }, sprite(pageArrow({ size: 100 }))),
    往下: thing({ x: 310, y: 190, width: 100, height: 100, angle: -90 }, sprite(pageArrow({ size: 100 }))),
    上升: words('上升', { x: 310, y: 398, size: 32, color: 0x4b2f3f }),
    下降: words('下降', { x: 310, y: 124, size: 32, color: 0x4b2f3f }),
    双击上衣: thing({ x: -235, y: -330, width: 170, height: 190, hidden: true }, node('字', { y: -110, color: 0xd63a45 }, label('双击脱！', { size: 44, outline: { color: 0xffffff, width: 8 } }))),
    拉手: prop(draw(60, 330, line('M30 0V250', '#e3bd7e', 14), disc(30, 280, 28, '#d63a45'), line('M30 300V326', '#ffd54a', 14)), { x: 60, y: 460, hidden: true }),
  },
  start: [say('老板', '给我刻“我最帅”！', 'happy'), say('工匠', '老板，上回的工钱…', 'sad'), say('老板', '刻完再说！', 'angry')],
  touches: {
    滑动墙体: freely(onTap(meanwhile(shake('电钻', 0.3, 10)), finish('钻墙'))),
    往下: slideTo('上滑墙体'),
    往上: slideTo('下滑墙体'),
    电钻: freely(again(onTouch(meanwhile(shake('电钻', 0.3, 10)), finish('钻墙')))),
    老板: onTap(say('老板', '三个字！刻深点！', 'angry')),
    水: [onTap(drinks), onDrop('工匠', drinks)],
    双击上衣: [onTapNumber(2, sound('whoosh'), hide('双击上衣', '工匠'), show('脱了外套'), reach('5')), freely(onTap(shake('工匠', 0.2, 4)))],
    拉手: onTake(moveBy('拉手', { y: -60 }, 0.2), win()),
  },
  items: {
    工匠: [
      tapped({ if: ['1', '2', '3'] }, say('工匠', '字刻齐了！渴，还热！')),
      tapped({ if: ['3'] }, say('工匠', '上头还缺字呢！往上升！', 'surprised')),
      tapped({}, say('工匠', '点石头我就钻，钻不动往下降！')),
    ],
    脱了外套: [
      tapped({ if: ['1', '2', '3'] }, say('脱了外套', '凉快！拉绳揭幕！', 'happy')),
      tapped({}, say('脱了外套', '上头还缺字呢！往上升！', 'surprised')),
    ],
  },
  lists: { ...lists, dianzuandaiji: [sound('drop')] },
  states: { win: ['1', '2', '3', '4', '5'] },
  won: [
    hide('拉手', '往上', '往下', '上升', '下降', '工匠', '电钻'),
    show('脱了外套'),
    say('老板', '揭幕！“我最帅”！', 'happy'),
    meanwhile(moveTo('qiangti', { x: 0, y: 736 }, 1), scaleTo('qiangti', { x: 0.27, y: 0.27 }, 1)),
    wait(1.1),
    sound('magic'),
    hide('红布1', '红布2', '红布3'),
    popUp('字1'),
    popUp('字2'),
    popUp('字3'),
    play('老板', '惊讶'),
    sound('gong'),
    wait(1.2),
    say('脱了外套', '一字没少！', 'sly'),
    wait(1),
  ],
  lost: [say('老板', '太慢了！不要了！', 'angry')],
  roads: { win: [...dug, tap('水'), tap('双击上衣', 2), tap('拉手')] },
});
