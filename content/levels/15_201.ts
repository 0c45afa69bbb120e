/*
 * Sets up a house search over four flats, where the player strips a resident of disguises and then
 * releases or catches them. Constants draw the disguises and furniture, helpers bundle recurring
 * steps, and the level definition ties them to touches, drags and lists. A clue uses one key for
 * its touch area, its handler and its entry among the signs, and most clues record a number that
 * the verdict asks for. 进门 opens a flat, and after the verdict nextFlat moves the building and
 * runs 进门 again. Clue numbers must therefore agree across hints, regrets, verdicts and states.
 */
import { Level_15_201 } from '../../src/script/game/Game_15/Level_15_201';
import type { FigureRecord } from '../art/figure';
import { counter, desk, drawer } from '../art/furniture';
import * as haunted from '../art/cast/haunted';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { bunting } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { hat, onFace, onHead, spectacles } from '../art/wardrobe';
import { component } from '../kit';
import {
  area, bone, bubble, building, closed, clue, drag, dropped, fadeTo, finish, given, hide, judged, judgedAgain, LET_GO,
  letTouch, level15, lift, lines, lose, meanwhile, moveBy, moveHome, notice, onTap, onTouch, person, play, popUp, prop, raid, reach,
  regrets, run, say, scaleTo, shake, show, sound, spotsOn, STOREY, tap, touchable, used, wait, WARNED, wear,
} from '../kit/level';

/**
 * The rooms stand in storey order, matching the parents 一层 to 四层 used by the things below, and the
 * first one is also the backdrop of the level. They are unfurnished because the chest, desk,
 * shelves and counter are placed by hand, next to the touch areas that belong to them. The tuple
 * type keeps rooms[0] a definite room instead of a possibly missing one.
 */
const rooms = [
  room('bedroom', { furnished: false, wall: '#f7d3e4', seed: 5 }),
  room('livingRoom', { furnished: false, wall: '#dfe8c4', seed: 15 }),
  room('bedroom', { furnished: false, wall: '#d3e0f7', seed: 7 }),
  room('kitchen', { furnished: false, wall: '#ffe2b0', seed: 8 }),
] as const;

// How a cat passes for somebody

const slits = onFace(
  [-1, 1].map((side) => [oval(side * 31, 0, 19, 21, '#ffe27a'), oval(side * 31, 0, 5, 18, '#2b2233')]),
);
/**
 * Face art is measured from a point between the eyes, with y growing downwards. The upper edge
 * runs between two corners at y 14 with its control point at -4, so its middle lies at 14/4 - 4/2
 * + 14/4 = 5, just under the eyes. The same picture serves the slots 口罩 and 中毒口罩, so a change here
 * shows in both.
 */
const mask = onFace(
  path('M-74 14Q0 -4 74 14Q70 78 0 88Q-70 78 -74 14z', '#7fc4e8'),
  line('M-50 34Q0 24 50 34M-46 54Q0 48 46 54', '#5aa0c8', 5),
);
/**
 * Drawn on its own canvas and not with onFace, because it hangs from the torso at y 92. The darker
 * second path is the loose end, which reaches y 116 and so just fits the height of 120. The scarf
 * picked up later is a separate icon, not this drawing.
 */
const scarf = draw(
  180,
  120,
  path('M10 20Q90 50 170 20L160 60Q90 90 20 60z', '#e0352f'),
  path('M70 56L52 116H92L100 62z', '#c5282a'),
);
/**
 * The evidence under the scarf. It sits on the torso at the same y 92, has no bone of its own and
 * no limit to certain animations, so it needs no step to appear: taking the scarf bone off is
 * enough to uncover it.
 */
const collar = draw(
  120,
  70,
  line('M8 14Q60 44 112 14', '#5a86c9', 14),
  disc(60, 44, 19, '#ffc83d'),
  line('M48 46h24', '#a5663f', 5),
);
/**
 * Has to hide the fringe as well as the ears. It spans x -108 to 108 against the fringe's -92 to
 * 92, and the middle of its lower edge lies at y -40/4 - 84/2 - 40/4 = -62, level with the
 * fringe's middle point. A smaller cap would give clue '8' away before clue '7'.
 */
const showerCap = onHead(
  path('M-108 -40Q-128 -196 0 -204Q128 -196 108 -40Q0 -84 -108 -40z', '#ffc2d8'),
  [
    [-50, -120],
    [10, -160],
    [54, -106],
  ].map(([x, y]) => disc(x!, y!, 13, '#ffffff')),
);
/**
 * The three inner points at x 40, 0 and -40 all end at y -62, which keeps them behind the lower
 * edge of the shower cap. Moving them further down would let hair show while the cap is still on.
 */
const fringe = onHead(
  path(
    'M-92 -56Q-96 -140 0 -146Q96 -140 92 -56Q60 -90 40 -62Q20 -96 0 -62Q-20 -96 -40 -62Q-60 -90 -92 -56z',
    '#6b3f26',
  ),
);
/**
 * Three parallel strokes that the plaster must cover. They lie between x 26 and 66 and y 18 and
 * 54, inside the 68-wide plaster placed from 18, -6. Clue '6' swaps the picture in the slot 缝合线
 * and does not switch a bone off, so plaster and scratch never need separate slots.
 */
const scratch = onFace(line('M34 22l22 24M46 18l20 22M26 32l20 22', '#e0605a', 5));
/**
 * Reaches lower than the mask, with its middle at y 133 against 88, so part of it shows while the
 * mask is still on. There is no drag area for it: it comes off when the razor is dropped on daye,
 * which records clue '5'.
 */
const falseBeard = onFace(
  path('M-84 14Q-80 92 -38 116Q0 150 38 116Q80 92 84 14Q60 66 0 58Q-60 66 -84 14z', '#f7f3ee'),
  line('M-50 74Q-40 100 -22 112M0 78V124M50 74Q40 100 22 112', '#d9d2e2', 5),
);
/**
 * Third picture of the slot 缝合线, after plaster and scratch. Dropping the fish on jiejie puts it on
 * under the key 脸上嘴, so it takes the place of whichever of the two was showing. It hangs from y 44
 * to 122, around and below the mouth.
 */
const fishTail = onFace(
  path('M-6 44L8 96L-16 118L12 112L34 122L22 92L12 44z', '#5aa9e6'),
  line('M10 62L14 88', '#3f86c4', 4),
);
/** A human face to put on, */
const face = draw(
  140,
  140,
  oval(70, 84, 54, 50, '#ffe0cd'),
  path('M14 66Q12 10 70 10Q128 10 126 66Q70 44 14 66z', '#ffffff'),
  box(10, 58, 120, 12, 6, '#7fb4e8'),
  [48, 92].map((x) => disc(x, 88, 7, '#2b2233')),
  line('M52 110Q70 124 88 110', '#c0605a', 6),
);
/** and its inside. */
const faceInside = draw(
  140,
  140,
  oval(70, 84, 54, 50, '#d9a98c'),
  oval(70, 88, 40, 36, '#b9866a'),
  disc(70, 98, 13, '#ffd54a'),
  [50, 63, 77, 90].map((x, i) => disc(x, i % 3 ? 74 : 82, 7, '#ffd54a')),
);
/**
 * Stands on the counter at x -275, the same x as the broth, which lies 22 higher in the scene.
 * Shown at width 150 and not 170, it is scaled by about 0.88, so the broth at width 126 stays
 * within the rim. Move the two together.
 */
const basin = draw(170, 80, box(0, 0, 170, 18, 9, '#c3d3df'), path('M12 14H158L140 78H30z', '#dfeaf2'));
/**
 * Hidden until the faucet is touched, and then also a place to drop the empty bottle. Its main
 * orange is the colour the full bottle's milk is changed to, which tells the player that the
 * bottle holds what ran into the basin.
 */
const broth = draw(150, 40, oval(75, 18, 72, 16, '#f0904a'), oval(52, 14, 12, 5, '#ffc27a'), oval(98, 20, 14, 5, '#ffc27a'));
/**
 * Used for 喷头, which takes both a touch and a drop. The touch shows the broth and records 鱼汤, and
 * a bottle dropped here is filled just when that state is set. Without it the inspector asks for
 * the tap to be opened first.
 */
const faucet = draw(90, 110, path('M30 110V40Q30 12 58 12Q84 12 84 44V56H66V46Q66 30 56 30Q48 30 48 42V110z', '#9fb4c4'), box(18, 54, 44, 12, 6, '#7d93a6'));
/**
 * Hides the ears of nng as the shower cap does for jiejie. Its slot has no limit to certain
 * animations, so one picture and one bone are enough. Its clue is recorded as 绷带 among the other
 * states, so removing it is not needed for the win.
 */
const bandage = onHead(
  path('M-104 -50Q-110 -176 0 -182Q110 -176 104 -50Q0 -84 -104 -50z', '#ffffff'),
  line('M-86 -90Q0 -150 90 -110M-94 -66Q0 -110 98 -76', '#d9d2e2', 8),
  disc(44, -120, 15, '#ff8f8f'),
);
/**
 * Exactly as large as the touch area 右滑浴室门, and both stand at -235, 60, so they must be resized
 * together. The touch slides the screen by 300, more than its width of 250, which clears the
 * shelves. It is then hidden and put back in place unseen.
 */
const screen = draw(
  250,
  520,
  box(0, 0, 250, 520, 12, '#b9855a'),
  box(12, 12, 226, 496, 8, '#e0b98a'),
  box(30, 40, 190, 200, 8, '#d0a576'),
  box(30, 270, 190, 200, 8, '#d0a576'),
  disc(216, 260, 11, '#ffd54a'),
);
/**
 * Shelves lie at 98, 213 and 328, from row * 115 + 98, with three fish above each. The space from
 * about 340 to 443 stays empty for the face and towel: they stand some 170 below the centre of the
 * picture, or about 400 down from its top. At 460 high the shelves disappear behind the 520 of the
 * screen.
 */
const fishes = draw(
  250,
  460,
  box(0, 0, 250, 460, 8, '#eef6fb'),
  box(0, 443, 250, 12, 0, '#b5cbd9'),
  [0, 1, 2].map((row) => [
    box(0, row * 115 + 98, 250, 12, 0, '#b5cbd9'),
    [8, 88, 168].map((x) => place(icon('fish'), x, row * 115 + 22, { width: 74 })),
  ]),
);

/**
 * The shared base of the three cat residents and of 突脸. The extra fields are spread last, so a
 * caller can add clothes, bones and slots and could even replace the look or head. Jinglinger does
 * not use it, since she is a person who merely wears ears and lenses.
 */
const cat = (colour: `#${string}`, more: FigureRecord = {}): FigureRecord => ({
  look: 'man',
  head: 'cat',
  skin: colour,
  ...more,
});
/**
 * Shared by the pictures 创可贴 and 中毒创可贴, so the plaster looks the same in either animation.
 * Shifting it means checking that the scratch is still covered.
 */
const plaster = onFace(place(icon('adhesive-bandage'), 18, -6, { width: 68 }));
/**
 * Where the residents of the first three flats stand, and also the origin for their touch areas
 * and the place of the raid. Moving it moves all of these together. Nng has a position of its own,
 * 0, -400 measured from the feet, so the bandage area on the fourth floor is written out in full.
 */
const spot = { x: -60, y: -215 };
/**
 * Scale of the same three residents. The offsets of the touch areas are plain numbers that do not
 * follow it, so a new size calls for new offsets, or the ears and masks drift away from where they
 * can be touched.
 */
const size = 1.25;
/** Catnip shows what is left of a disguise. */
const sober = { except: ['dou'] } as const;
/**
 * The counterpart of sober. Each disguise of daye and jiejie has two slots, one shown except
 * during 'dou' and one during it, so exactly one of them is up at a time. Both figures must keep
 * an animation named 'dou' for this to work, and a removal has to reach both bones, which is what
 * off does.
 */
const merry = { during: ['dou'] } as const;
/** Taken off, for the catnip too. */
const off = <const N extends string>(name: N, what: string) => [bone(name, what, false), bone(name, `中毒${what}`, false)];
/**
 * Binds the residents' position once, so the calls below give a flat, an offset and a size. The
 * ears at 0, 240 thus lie around y -215 + 240 = 25 in the flat.
 */
const at = spotsOn(spot);
/**
 * Its things and its touches are both spread into the level below, and one without the other would
 * leave the raid half connected. It is placed 40 above the residents' spot, at y -175. The last
 * two digits of the colour are its opacity, d0 or 208 of 255, so the resident stays faintly
 * visible through it.
 */
const squad = raid({ guilty: '是猫！', innocent: '是人', colour: '#a8dc8ad0', x: spot.x, y: spot.y + 40 });
/**
 * Spoken by the inspector at the end of a find, after the thing has opened or appeared, so that
 * the words fit what is on screen. The parameter hides the imported drawing function line inside
 * this one expression.
 */
const found = (line: string) => say('jiancha', line, 'surprised');
/** What can be looked at again after a failure. */
const signs = [
  '下滑二楼抽屉',
  '下滑耳朵',
  '双击眼睛',
  '拖动口罩',
  '拖动眼镜',
  '拖动丝巾',
  '拖动头套',
  '拖动刘海',
  '拖动创可贴',
  '下滑三楼抽屉',
  '拖动绷带',
  '右滑浴室门',
  '毛巾',
  '喷头',
  '假牛奶工头1',
] as const;
/**
 * Shared by the two ways to fill the bottle: dropping it into the broth, or on the faucet once 鱼汤
 * is set. The empty bottle goes first because the full one pops up at the very same place and
 * width.
 */
const filled = [used('空牛奶瓶'), sound('bubbles'), popUp('装红牛奶瓶')];
/**
 * The common end of 下一层 and 下一层2. The inspector is hidden first because he does not stand inside
 * the building and would hang in the air while it slides. The move is relative, one STOREY down
 * per run, so running this twice would skip a flat. 进门 then clears LET_GO and 鱼汤, so a release
 * does not carry over to the next resident.
 */
const nextFlat = [hide('jiancha'), sound('steps'), moveBy('楼', { y: -STOREY }, 0.8), run('进门')];
/**
 * Hangs inside the first flat and leaves the screen with it. Its fields go to the script and its
 * things to the level, while the touch on 告示 is written separately below.
 */
const board = notice('查户口：猫不许冒充人！', { inside: '一层', x: -70, y: 430 });

/**
 * What the chief says after a failure, chosen by what was done or left undone. The first entry
 * asks for both LET_GO and '21', and the two after it for just one of these, so the narrow case
 * stands before the wide ones. The pairs name a clue and the reproach for having missed it. Talks,
 * sounds, things and the step told are each passed on separately below, and all four are needed.
 */
const regret = regrets({
  speaker: '长官',
  voice: 'man',
  mood: 'angry',
  lines: [
    { haveSates: [LET_GO], state: ['21'], info: '没查清就放？万一是猫呢？' },
    { haveSates: [LET_GO], info: '你放走的，是只猫！' },
    { state: ['21'], info: '她是真人！猫耳朵是发箍！' },
    ['3', '口罩底下还没看呢！'],
    ['4', '老花镜没摘，看不到猫眼！'],
    ['5', '大胡子没刮，哪来证据？'],
    ['6', '创可贴底下还没看呢！'],
    ['7', '浴帽没掀，耳朵藏里面！'],
    ['8', '刘海是贴的，没掀吧？'],
    ['9', '没拿鱼试她？猫都馋鱼！'],
    ['11', '他的柜子还没查呢！'],
    ['10', '毛巾底下还没查清！'],
    ['12', '没给他喝鱼汤？一舔就露馅！'],
  ],
});

/**
 * A win needs sixteen states: clues '1' to '12' and verdicts '21' to '24'. Verdicts are chained:
 * after '21' a catch asks for '3', '4' and '5', and warns if one is missing. The losing road shows
 * the second step, as 抓 is tapped twice in the first flat and the first tap merely warns. For the
 * empty bottle, the faucet drop that requires 鱼汤 must stand before the plain one. The list fuhuo
 * makes all signs touchable again but leaves the building where it is, so play resumes in the same
 * flat.
 */
export default level15(201, {
  name: '楼里全是猫',
  title: '查户口！楼里混进了猫，找出来',
  hint: [
    ['1', '一楼的猫耳朵，点一下，是真的吗？'],
    ['2', '再点一下她的眼睛。'],
    ['21', '耳朵和眼睛都是戴上去的：她是人，放她走！'],
    ['3', '二楼：揭开口罩看看。'],
    ['4', '把老花镜也摘了。'],
    ['5', '大胡子是真的？拉开抽屉，拿刮胡刀给他刮刮。'],
    ['22', '胡子下面还有胡子：是猫，抓！'],
    ['6', '三楼：揭掉脸上的创可贴。'],
    ['7', '掀开浴帽。'],
    ['8', '再掀开刘海。'],
    ['9', '拉开抽屉，把里面的鱼拖给她！'],
    ['23', '见了鱼就喵：是猫，抓！'],
    ['11', '四楼：滑开他身后的柜门。'],
    ['10', '掀开柜子里的毛巾，再点点下面那张脸。'],
    ['12', '打开水龙头，用空瓶接满，递给他！'],
    ['24', '都查清了，放他走还是抓他？舔汤的，是猫！'],
  ],
  answer: ['一楼是真人，查清楚再放行', '二三四楼是猫，找全破绽再抓'],
  room: rooms[0],
  music: ['恐怖关卡背景音乐', 'sneaky', 1],
  data: { downTimeNum: 270, talkInfos: regret.talks },
  script: component(Level_15_201, board.fields),
  sounds: {
    ...regret.sounds,
    女中毒: { kind: 'speech', text: '阿嚏！阿嚏！', voice: 'woman', mood: 'surprised' },
    男中毒: { kind: 'speech', text: '喵呜～喵～', voice: 'boy', mood: 'happy' },
    匕首掉落: { kind: 'tone', name: 'thud' },
    ...lines('man', 'angry', '不许动，突击检查！', '不许动，把刀放下！'),
    ...lines('man', 'calm', '该居民嫌疑已排除！'),
    ...lines('girl', 'scared', '桥豆麻袋，我只是在玩COS啊！'),
  },
  things: {
    ...building('楼', rooms),

    彩旗: prop(bunting({ width: 700 }), { inside: '一层', y: 540 }),
    ...board.things,
    一楼门: closed('一层', '#d76f98'),
    一楼伪人: area({ inside: '一层', width: 10, height: 10 }),
    jinglinger: person(
      {
        look: 'schoolgirl',
        age: 'adult',
        hair: 'long',
        hairColour: 'pink',
        animations: { daiji: 'idle', shuohua: 'talk-scared', zhongdu: 'cry' },
        bones: { 精灵耳朵: { on: 'head' }, 美瞳: { on: 'head' } },
        slots: { 精灵耳朵: { on: '精灵耳朵', picture: hat('cat') }, 美瞳: { on: '美瞳', picture: slits } },
      },
      { inside: '一楼伪人', ...spot, size, plays: 'daiji', also: ['daiji', 'shuohua', 'zhongdu'] },
    ),
    下滑耳朵: at('一层', 0, 240, 230, 130),
    双击眼睛: at('一层', 0, 110, 190, 110),

    矮柜: prop(haunted.chest, { inside: '二层', x: -235, y: -430, width: 270 }),
    下滑二楼抽屉: area({ inside: '二层', x: -235, y: -430, width: 270, height: 170 }),
    抽屉打开: prop(haunted.drawer, { inside: '二层', x: -235, y: -443, width: 240, hidden: true }),
    刮胡刀: prop(icon('razor'), { inside: '二层', x: -235, y: -425, width: 96, hidden: true }),
    丝巾: prop(icon('scarf'), { inside: '二层', x: -270, y: -298, width: 96, hidden: true }),
    二楼门: closed('二层', '#6aa06a'),
    二楼伪人: area({ inside: '二层', width: 10, height: 10 }),
    daye: person(
      {
        ...cat('#b9b3c0', { wear: 'cardigan', colour: '#7d8a6a' }),
        animations: { daiji: 'idle', dou: 'dance' },
        bones: {
          衬衣里的丝巾: { on: 'torso', y: 92 },
          络腮胡: { on: 'head' },
          口罩: { on: 'head' },
          老花镜: { on: 'head' },
          中毒衬衣里的丝巾: { on: 'torso', y: 92 },
          中毒络腮胡: { on: 'head' },
          中毒口罩: { on: 'head' },
          中毒老花镜: { on: 'head' },
        },
        slots: {
          铃铛: { on: 'torso', picture: collar, y: 92 },
          衬衣里的丝巾: { on: '衬衣里的丝巾', picture: scarf, ...sober },
          络腮胡: { on: '络腮胡', picture: falseBeard, ...sober },
          口罩: { on: '口罩', picture: mask, ...sober },
          老花镜: { on: '老花镜', picture: spectacles('square'), ...sober },
          中毒衬衣里的丝巾: { on: '中毒衬衣里的丝巾', picture: scarf, ...merry },
          中毒络腮胡: { on: '中毒络腮胡', picture: falseBeard, ...merry },
          中毒口罩: { on: '中毒口罩', picture: mask, ...merry },
          中毒老花镜: { on: '中毒老花镜', picture: spectacles('square'), ...merry },
        },
      },
      { inside: '二楼伪人', ...spot, size, plays: 'daiji', also: ['daiji', 'dou'] },
    ),
    拖动眼镜: at('二层', 0, 145, 190, 70),
    拖动口罩: at('二层', 0, 78, 170, 70),
    拖动丝巾: at('二层', 0, -15, 190, 110),

    桌三: prop(desk({ width: 330, height: 210 }), { inside: '三层', x: -290, y: -450 }),
    三楼门: closed('三层', '#5a86c9'),
    三楼伪人: area({ inside: '三层', width: 10, height: 10 }),
    jiejie: person(
      {
        ...cat('#f2a35a', { wear: 'bathrobe', colour: '#ffd6e6' }),
        animations: { dou2: 'idle', dou: 'dance' },
        bones: {
          缝合线: { on: 'head' },
          刘海: { on: 'head' },
          防水肿头套: { on: 'head' },
          中毒缝合线: { on: 'head' },
          中毒刘海: { on: 'head' },
          中毒防水肿头套: { on: 'head' },
        },
        slots: {
          缝合线: { on: '缝合线', pictures: { 创可贴: plaster, 缝合线: scratch, 脸上嘴: fishTail }, ...sober },
          刘海: { on: '刘海', picture: fringe, ...sober },
          防水肿头套: { on: '防水肿头套', picture: showerCap, ...sober },
          中毒缝合线: { on: '中毒缝合线', pictures: { 中毒创可贴: plaster, 中毒缝合线: scratch, 中毒脸上嘴: fishTail }, ...merry },
          中毒刘海: { on: '中毒刘海', picture: fringe, ...merry },
          中毒防水肿头套: { on: '中毒防水肿头套', picture: showerCap, ...merry },
        },
      },
      { inside: '三楼伪人', ...spot, size, plays: 'dou2', also: ['dou2', 'dou'] },
    ),
    拖动刘海: at('三层', 0, 190, 200, 60),
    拖动头套: at('三层', 0, 250, 240, 120),
    拖动创可贴: at('三层', 55, 95, 100, 80),
    下滑三楼抽屉: area({ inside: '三层', x: -200, y: -420, width: 150, height: 130 }),
    抽屉打开3楼: prop(drawer({ open: true }), { inside: '三层', x: -198, y: -405, width: 130, hidden: true }),
    刀: prop(icon('fish'), { inside: '三层', x: -198, y: -375, width: 110, hidden: true }),

    四楼门: closed('四层', '#c98653'),
    鱼柜: prop(fishes, { inside: '四层', x: -235, y: 60 }),
    假牛奶工头1: prop(face, { inside: '四层', x: -235, y: -110, width: 104 }),
    假牛奶工头2: prop(faceInside, { inside: '四层', x: -235, y: -110, width: 104, hidden: true }),
    毛巾: prop(haunted.towel, { inside: '四层', x: -235, y: -108, width: 132 }),
    浴室门: prop(screen, { inside: '四层', x: -235, y: 60 }),
    右滑浴室门: area({ inside: '四层', x: -235, y: 60, width: 250, height: 520 }),
    四楼伪人: area({ inside: '四层', width: 10, height: 10 }),
    nng: person(
      {
        ...cat('#fdf6ea', { wear: 'apron', colour: '#7fb4e8' }),
        animations: {
          daiji: 'idle',
          diao: 'shocked',
          diao_daiji: 'shiver',
          dou: 'dance',
          dou2: 'dizzy',
          dou3: 'laugh',
          chouchu: 'run',
        },
        bones: { 匕首: { on: 'handRight' }, 握瓶子: { on: 'handRight' }, 绷带: { on: 'head' } },
        slots: {
          匕首: { on: '匕首', picture: icon('kitchen-knife'), width: 90, y: -10, during: ['daiji'] },
          握瓶子: { on: '握瓶子', picture: icon('fish'), width: 100, y: -10 },
          绷带: { on: '绷带', picture: bandage },
        },
      },
      {
        inside: '四楼伪人',
        x: 0,
        y: -400,
        anchorY: 0,
        size: 1.15,
        plays: 'daiji',
        also: ['daiji', 'diao', 'diao_daiji', 'dou', 'dou2', 'dou3', 'chouchu'],
      },
    ),
    拖动绷带: area({ inside: '四层', x: 0, y: 30, width: 230, height: 110 }),
    台面: prop(counter({ width: 300, height: 170 }), { inside: '四层', x: -230, y: -440 }),
    喷头: prop(faucet, { inside: '四层', x: -330, y: -262, width: 84 }),
    水池: prop(basin, { inside: '四层', x: -275, y: -328, width: 150 }),
    浴缸的血: prop(broth, { inside: '四层', x: -275, y: -306, width: 126, hidden: true }),
    空牛奶瓶: prop(icon('glass-of-milk', { recolour: { '#f3eef8': '#c4e8ff' } }), { inside: '四层', x: -145, y: -305, width: 96 }),
    装红牛奶瓶: prop(icon('glass-of-milk', { recolour: { '#f3eef8': '#f0904a' } }), {
      inside: '四层',
      x: -145,
      y: -305,
      width: 96,
      hidden: true,
    }),

    jiancha: person('policeman', { x: 232, y: -10, size: 0.86, hidden: true }),
    ...squad.things,
    ...regret.things,
    一楼伪人SayNode: bubble('jinglinger', { width: 470, height: 136 }),
    xiaohei: prop(icon('black-cat'), { x: 170, y: -550, anchorY: 0, width: 230, hidden: true }),

    长官: person({ look: 'policeman', nth: 1, beard: 'moustache' }, { x: 145, y: -270, size: 1.05, hidden: true }),
    突脸: person(cat('#4a4358'), { x: -60, y: -430, size: 2.6, hidden: true }),

    天台: prop(room('livingRoom'), { hidden: true }),
    猫窝: prop(draw(520, 190, oval(260, 110, 256, 78, '#b5764a'), oval(260, 92, 220, 56, '#ffe2c4')), {
      inside: '天台',
      y: -400,
    }),
    主人一: person(
      { look: 'uncle', hat: 'cat', wear: 'pyjamas' },
      { inside: '天台', x: -120, y: -190, size: 1.1, plays: '坐' },
    ),
    主人二: person(
      { look: 'woman', hat: 'cat', wear: 'pyjamas' },
      { inside: '天台', x: 120, y: -190, size: 1.1, plays: '坐' },
    ),
  },
  start: [letTouch(false), finish('startGame'), finish('提示字'), wait(0.8), run('进门')],
  lists: {
    进门: [letTouch(false), lift(LET_GO), lift('鱼汤'), sound('knock'), wait(0.4), show('jiancha'), finish('突击检查')],
    喷毒气: [
      letTouch(false),
      sound('wind'),
      meanwhile(fadeTo('duqi', 240, 0.4)),
      say('jiancha', '猫薄荷，喷！', 'happy'),
      finish('updateGame'),
      fadeTo('duqi', 0, 0.5),
    ],
    直接抓捕: [letTouch(false), say('jiancha', '鱼汤都舔光了，抓！', 'angry'), finish('updateGame')],
    下一层: [wait(1), say('jiancha', '喵了！抓走！', 'happy'), nextFlat],
    下一层2: [lift(WARNED), say('jinglinger', '谢谢！喵～', 'happy'), nextFlat],
    overGameAni1: [
      wait(1.6),
      hide('xiaohei'),
      sound('gasp'),
      popUp('突脸'),
      say('突脸', '喵！盒饭归我了！', 'happy'),
      lose(),
    ],
    overGameAni2: [wait(1), say('jiancha', '糟了，没查清就喷…', 'sad'), lose()],
    overGameAni4: [say('jiancha', '等等，我还没查清楚啊？', 'scared'), lose()],
    fuhuo: [
      letTouch(false),
      hide('jiancha', '按钮'),
      scaleTo('jiancha', { x: 1, y: 1 }, 0),
      signs.map((sign) => touchable(sign, true)),
      run('进门'),
    ],
  },
  touches: {
    ...squad.touches,
    告示: onTap(shake('告示', 0.3, 3), say('jiancha', '点点他身上，哪里像猫？')),
    jinglinger: onTap(say('jinglinger', '叔叔，我去漫展！喵～', 'happy')),
    daye: onTap(say('daye', '尊重老喵…老人！', 'angry')),
    jiejie: onTap(say('jiejie', '刚洗完脸，用爪…手洗的！', 'scared')),
    nng: onTap(play('nng', 'diao_daiji'), say('nng', '我不抓老鼠…没什么！', 'scared')),
    下滑耳朵: clue('下滑耳朵', 'pop', '1', '耳朵是发箍。', bone('jinglinger', '精灵耳朵', false)),
    双击眼睛: clue('双击眼睛', 'pop', '2', '眼睛是美瞳。她是人！', bone('jinglinger', '美瞳', false)),
    拖动口罩: clue('拖动口罩', 'slide', '3', '胡子往两边长？！', off('daye', '口罩')),
    拖动眼镜: clue('拖动眼镜', 'pop', '4', '大爷，您眼睛真圆。', off('daye', '老花镜')),
    拖动丝巾: clue('拖动丝巾', 'bell', '丝巾', '脖子上有铃铛！', off('daye', '衬衣里的丝巾'), show('丝巾')),
    下滑二楼抽屉: onTouch(
      hide('下滑二楼抽屉'),
      sound('slide'),
      show('抽屉打开'),
      popUp('刮胡刀'),
      found('刮胡刀？给他刮刮看！'),
    ),
    拖动头套: clue('拖动头套', 'pop', '7', '耳朵长在头顶？！', off('jiejie', '防水肿头套')),
    拖动刘海: clue('拖动刘海', 'pop', '8', '刘海是贴上去的！', off('jiejie', '刘海')),
    拖动创可贴: clue('拖动创可贴', 'pop', '6', '猫抓的？自己抓的？', wear('jiejie', '缝合线', '缝合线')),
    下滑三楼抽屉: onTouch(
      hide('下滑三楼抽屉'),
      sound('slide'),
      show('抽屉打开3楼'),
      popUp('刀'),
      found('抽屉里有鱼！给她闻闻？'),
    ),
    拖动绷带: clue('拖动绷带', 'pop', '绷带', '没受伤，是猫耳朵！', bone('nng', '绷带', false)),
    右滑浴室门: onTouch(
      hide('右滑浴室门'),
      sound('door'),
      moveBy('浴室门', { x: -300 }, 0.3),
      hide('浴室门'),
      moveHome('浴室门', 0),
      reach('11'),
      found('一柜子全是鱼！'),
    ),
    毛巾: clue('毛巾', 'slide', '毛巾', '一颗人头？！'),
    假牛奶工头1: clue('假牛奶工头1', 'boing', '10', '原来是人脸面具！', show('假牛奶工头2')),
    喷头: onTouch(sound('splash'), show('浴缸的血'), reach('鱼汤'), found('水龙头里流出鱼汤！')),
  },
  items: {
    抓: judged(
      'jiancha',
      [
        { warns: '等等！她的耳朵和眼睛是真的？' },
        { after: '21', needs: ['3', '4', '5'], warns: '等等！他的脸还没看清楚！' },
        { after: '22', needs: [['6', '脸'], ['7', '浴帽'], ['8', '刘海'], ['9', '抽屉']], warns: (what) => `等等！${what}查了吗？` },
        { after: '23', needs: [['10', '毛巾'], ['11', '柜子'], ['12', '水池']], warns: (what) => `等等！${what}查了吗？` },
      ],
      'ifPen',
    ),
    刮胡刀: given('刮胡刀', 'daye', '5', sound('rub'), off('daye', '络腮胡'), found('胡子下面还有胡子？！')),
    空牛奶瓶: [
      dropped('浴缸的血', {}, filled),
      dropped('喷头', { if: ['鱼汤'] }, filled),
      dropped('喷头', {}, say('jiancha', '先把水龙头打开！')),
      dropped('nng', {}, say('nng', '空的…我要有味道的！', 'sad')),
    ],
    装红牛奶瓶: given('装红牛奶瓶', 'nng', '12', sound('bubbles'), play('nng', 'diao_daiji'), say('nng', '吧唧吧唧…喵！', 'happy'), found('舔着喝的？！')),
    刀: given('刀', 'jiejie', '9', sound('gasp'), wear('jiejie', '缝合线', '脸上嘴'), say('jiejie', '喵！…我是说，谢谢。', 'happy')),
  },
  states: {
    win: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12', '21', '22', '23', '24'],
    other: ['丝巾', '毛巾', '绷带', '鱼汤', LET_GO, WARNED],
  },
  won: [
    say('jiancha', '全是猫！那主人呢？', 'angry'),
    show('天台'),
    play('主人一', '吃', 0.7),
    say('主人一', '猫替我上班，我替猫睡觉。', 'happy'),
    say('主人二', '喵～别告诉老板。', 'sly'),
    wait(0.8),
  ],
  lost: [
    hide('屋子变暗', '突脸'),
    show('长官'),
    sound('fail'),
    regret.told,
    say('长官', '扣小鱼干！', 'angry'),
    wait(0.3),
  ],
  revived: judgedAgain,
  roads: {
    win: [
      tap('下滑耳朵'),
      tap('双击眼睛'),
      tap('放'),
      tap('拖动口罩'),
      tap('拖动眼镜'),
      tap('下滑二楼抽屉'),
      drag('刮胡刀', 'daye'),
      tap('抓'),
      tap('拖动头套'),
      tap('拖动刘海'),
      tap('拖动创可贴'),
      tap('下滑三楼抽屉'),
      drag('刀', 'jiejie'),
      tap('抓'),
      tap('右滑浴室门'),
      tap('毛巾'),
      tap('假牛奶工头1'),
      tap('喷头'),
      drag('空牛奶瓶', '浴缸的血'),
      drag('装红牛奶瓶', 'nng'),
      tap('抓'),
    ],
    lose: [tap('下滑耳朵'), tap('抓'), tap('抓')],
  },
});
