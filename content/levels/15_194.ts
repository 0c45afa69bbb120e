/*
 * Sets up level 194, an inspection of four dormitory floors where the supposed sleepers are
 * dummies. Tapping or dragging at a sign uncovers part of a dummy and records a numbered fact, and
 * the verdict button checks those facts floor by floor. A sound verdict slides the building down
 * one storey and runs the entrance again. The drawings come first, because a dummy is an ordinary
 * person whose slots cover or reveal them, often in one set for normal poses and another for chalk
 * dust. Helpers shared by the floors supply the touch spots, the verdict buttons and the parting
 * reproach, and reviving restores signs and disguises.
 */
import { Level_15_194 } from '../../src/script/game/Game_15/Level_15_194';
import { desk, bed } from '../art/furniture';
import { eyes, mouths } from '../art/figure/face';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, move, oval, path } from '../art/shapes';
import { onFace, onHead, hairdo } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, bone, building, closed, clue, drag, fadeTo, finish, given, hide, judged, judgedAgain, LET_GO, letTouch, level15,
  lift, lose, meanwhile, moveBy, moveHome, notice, onTap, onTouch, person, placard, play, popUp, prop, raid, reach,
  regrets, run, say, scaleTo, several, shake, show, sound, spotsOn, STOREY, tap, tapped, touchable, wait, WARNED, wear,
} from '../kit/level';

/**
 * One backdrop per floor, bottom up; things refer to the floors as 一层 to 四层, so number and order
 * must agree with those names. The first also serves as the level's own room. As a tuple, rooms[0]
 * is known to exist.
 */
const rooms = [
  room('bedroom', { furnished: false, wall: '#cfe0f2', seed: 2, time: 'night' }),
  room('bedroom', { furnished: false, wall: '#f3cfe0', seed: 3, time: 'night' }),
  room('study', { furnished: false, wall: '#d6ecc8', seed: 4, time: 'night' }),
  room('bathroom', { furnished: false, wall: '#cdeaf0', seed: 5, time: 'night' }),
] as const;

// What the dummies are made of

const sleepMask = onFace(
  path('M-86 -26Q0 -44 86 -26Q84 34 34 30Q0 4 -34 30Q-84 34 -86 -26z', '#5a6bc0'),
  line('M-48 4q14 10 28 0M20 4q14 10 28 0', '#ffffff', 5),
);
/**
 * The skin-coloured oval goes first to paint over the real eyes. Then come two paper squares that
 * have slipped unevenly: the left one at height 22, the right one lower at 46, tilted opposite
 * ways.
 */
const paperEyes = onFace(
  oval(0, -2, 70, 34, '#ffe0cd'),
  [-1, 1].map(
    (side) =>
      `<g transform="translate(${side * 40} ${side > 0 ? 46 : 22}) rotate(${side * 24})">${box(-24, -18, 48, 36, 5, '#ffffff')}${disc(0, 0, 11, '#2b2233')}</g>`,
  ),
);
/**
 * Nine strands fan out around the fifth: i - 4 runs from -4 to 4, so their ends lie between 18 and
 * 162 on the 180 width. It serves as the first dummy's chest and as the bather's body.
 */
const mop = draw(
  180,
  220,
  box(80, 10, 20, 200, 8, '#c98653'),
  Array.from({ length: 9 }, (_, i) =>
    line(`M90 60q${(i - 4) * 16} 30 ${(i - 4) * 18} 90`, i % 2 ? '#f1ead8' : '#dcd2ba', 13),
  ),
);
/**
 * Kept as loose pieces, not a finished face, so that it can be used alone or with the face pack
 * laid over it.
 */
const balloon = [
  oval(0, 6, 86, 84, '#ff8fae'),
  oval(-34, -34, 18, 12, '#ffd6e2'),
  move(-30, 0, disc(0, 0, 9, '#2b2233')),
  disc(30, 0, 9, '#2b2233'),
  line('M-24 40h48', '#2b2233', 6),
];
/**
 * Lies below the pack in the clean slots, so removing the pack's bone is enough to bring it into
 * view.
 */
const balloonFace = onFace(balloon);
/** The pillow that the balloon was tied to. */
const flatBalloon = onFace(
  box(-122, -92, 244, 190, 48, '#fdfdff'),
  line('M-96 -62q12 18 -4 34M96 -62q-12 18 4 34', '#d9d2e2', 6),
  path('M-46 -4Q0 -30 46 -4Q60 70 24 112Q6 84 -10 116Q-58 76 -46 -4z', '#ff8fae'),
  line('M-26 16l14 14M-12 16l-14 14M12 16l14 14M26 16l-14 14M-16 56q16 -12 32 0', '#2b2233', 6),
);
/**
 * Pieces again, for two uses: alone on a removable bone while she is clean, and painted onto the
 * balloon for the dusty pose. The skin-coloured holes precede the closed eyes, which would
 * otherwise be covered.
 */
const pack = [
  path('M-74 -30Q-70 -74 0 -78Q70 -74 74 -30Q78 52 0 80Q-78 52 -74 -30z', '#fdfdff'),
  [-1, 1].map((side) => oval(side * 31, -2, 19, 14, '#ffe0cd')),
  eyes.closed(),
  oval(0, 44, 20, 10, '#e0605a'),
];
/** The telephone that speaks for her. */
const voice = draw(70, 70, [16, 34, 52].map((reach) => line(`M8 ${35 - reach / 2}q${reach / 2} ${reach / 2} 0 ${reach}`, '#ffd54a', 6)));
/**
 * Wide enough to cover both gloves: they sit 72 from the middle and are 90 wide, so they reach
 * 117, against 120 for half the shawl. Its slot follows theirs, which puts it on top.
 */
const shawl = draw(
  240,
  150,
  path('M20 20Q120 -10 220 20L236 140Q120 170 4 140z', '#b287d8'),
  line('M30 120q90 24 180 0', '#ffd54a', 8),
);
/**
 * The stick is drawn first so that the glove covers its upper end. The same picture serves both
 * hands.
 */
const glove = draw(90, 130, box(38, 60, 14, 66, 5, '#c98653'), place(icon('gloves'), 0, 0, { width: 90 }));
/**
 * Replaces the painted face within one slot, so exactly one of the two shows. Cleaning her with
 * the lotion makes that switch.
 */
const ball = onFace(
  disc(0, 0, 98, '#f08a3c'),
  line('M-98 0H98M0 -98V98M-68 -70Q-14 0 -68 70M68 -70Q14 0 68 70', '#5a3a2a', 6),
  disc(-30, -14, 10, '#2b2233'),
  disc(30, -14, 10, '#2b2233'),
);
/**
 * Skin, eyes and mouth are drawn afresh because this face has to cover the person's own one. The
 * cheeks are half transparent and let the skin show through.
 */
const painted = onFace(
  oval(0, 8, 84, 80, '#ffe0cd'),
  eyes.sly(),
  move(0, 42, mouths.smirk()),
  [-1, 1].map((side) => disc(side * 52, 28, 13, '#ff7f8a88')),
);
/**
 * Subtracting 34, half the width of 68, centres a leaf on 96 at either side. That is close to the
 * ears at 92, which these leaves replace.
 */
const cabbage = onFace([-1, 1].map((side) => place(icon('leafy-green'), side * 96 - 34, -40, { width: 68 })));
/**
 * The ordinary look of the ear slot, until the studs are pulled.
 */
const ears = onFace([-1, 1].map((side) => disc(side * 92, 8, 20, '#ffe0cd')));
/**
 * On a bone of their own, apart from the ears, so that pulling them off and changing the ears are
 * separate steps.
 */
const studs = onFace([-1, 1].map((side) => disc(side * 96, 24, 9, '#c9d3e6')));
/**
 * The tufts gather around 54, 40, the cheek that the plaster covers from x 18 to 86. Moving one
 * means moving the other, or the stuffing comes out beside the wound.
 */
const cotton = onFace(
  [
    [42, 36],
    [60, 44],
    [48, 56],
    [66, 26],
  ].map(([x, y]) => disc(x!, y!, 13, '#ffffff')),
);
/**
 * Has eyes and a mouth of its own because it stands for the whole head. The turban hides its upper
 * part until the towel is pulled.
 */
const bucket = onFace(
  path('M-92 -74H92L74 84H-74z', '#7fb3e0'),
  box(-98, -86, 196, 20, 10, '#5a8cc0'),
  disc(-32, 0, 11, '#2b2233'),
  disc(32, 0, 11, '#2b2233'),
  line('M-30 44q30 20 60 0', '#2b2233', 7),
);
/**
 * Reaches up to -186, far above the bucket's rim at -86, so it is fitted as headwear and not as a
 * face.
 */
const turban = onHead(
  path('M-94 -60Q-100 -180 0 -186Q100 -180 94 -60Q0 -96 -94 -60z', '#ffffff'),
  line('M-70 -84Q10 -150 74 -130M-50 -70Q20 -120 84 -96', '#d9d2e2', 8),
);
/**
 * Covers the mop and is taken away through its bone. The slot skips the pose zhongdu_1, in which
 * the mop is bare even if the bone is still on.
 */
const robe = draw(230, 230, path('M40 0H190L226 220H4z', '#ffd54a'), line('M115 6L96 220M60 110H170', '#f2a33a', 9));

/**
 * Shared by toukan and nng, who take turns in the bathroom, so that swapping one for the other
 * isn't noticed. Slots are layered in the order written: bucket and mop first, then the robe and
 * towel that hide them. The two have separate bones, which is why pulling the towel switches it
 * off on both.
 */
const bather = {
  look: 'man',
  hair: 'bald',
  skin: '#c98653',
  wear: 'pelt',
  bones: { 毛巾: { on: 'head' }, 浴袍: { on: 'torso', y: -20 } },
  slots: {
    水桶: { on: 'head', picture: bucket },
    杆子: { on: 'torso', picture: mop, y: -10, width: 200 },
    浴袍: { on: '浴袍', picture: robe, except: ['zhongdu_1'] },
    毛巾: { on: '毛巾', picture: turban },
  },
} as const;

/**
 * Drawn once and placed twice: 330 wide in front of the bather as the closed door, and squeezed to
 * 70 at the side as the opened one. Opening slides the wide one off, hides it, puts it back home
 * unseen and shows the narrow one, so after a revival the closed door has its proper position.
 */
const partition = draw(
  250,
  520,
  box(0, 0, 250, 520, 12, '#8fd0e0'),
  box(12, 12, 226, 496, 8, '#c9f0f7'),
  line('M60 60L190 220M60 130L150 240', '#ffffff', 12),
  box(210, 230, 14, 70, 7, '#5a9cb0'),
);
/**
 * Shares a slot with the cotton, so peeling it off is a change of picture and not a removal.
 */
const plaster = onFace(place(icon('adhesive-bandage'), 18, -6, { width: 68 }));
/** What chalk dust shows of them is told apart from how they pass for people. */
const clean = { except: ['dou', 'du'] } as const;
/**
 * The exact counterpart of clean: those slots skip the poses dou and du, and these show in them
 * alone. Keep both lists equal, or a part appears twice in a pose or is missing from it. The first
 * dummy uses dou, the next two du.
 */
const dusty = { during: ['dou', 'du'] } as const;
/**
 * Where the dummy of each floor stands. The touch spots, the bathroom door and the squad's
 * position are taken from it, so moving it shifts them together. The phone by her ear and the beds
 * have numbers of their own.
 */
const spot = { x: -60, y: -215 };
/**
 * Scales the dummies but not their touch spots, whose widths and heights are written out; a new
 * size means measuring those again.
 */
const size = 1.25;
/**
 * Placed 40 above the dummies' point, at -175. Its things and touches both have to be spread into
 * the level, or the verdict can't be given.
 */
const squad = raid({ guilty: '是假人！', innocent: '是真人', colour: '#ffffffd0', x: spot.x, y: spot.y + 40 });
/**
 * Measures a touch spot from where the dummy stands: 0 and 125 for the eye mask means x -60, y
 * -90. The last two numbers are width and height.
 */
const at = spotsOn(spot);
/** What an unlucky look takes back for another try. */
const signs = [
  '下滑眼罩',
  '双击缝合线',
  '双击嘴巴',
  '拖动面膜',
  '拖动假发',
  '下滑披肩',
  '拖动创可贴',
  '双击骨钉1',
  '双击骨钉2',
  '浴室门',
  '下滑伪人衣服',
  '毛巾',
] as const;
/**
 * For discoveries that are spelled out step by step, such as the ears, the bathroom door and the
 * lotion. The others hand their line to clue.
 */
const found = (line: string) => say('jiancha', line, 'surprised');

/**
 * Shared by both studs, so pulling either one settles the pair. Both spots are hidden first;
 * otherwise the second stud could still be pulled and would record 7 again. After that the studs'
 * bone goes off and the ears change to cabbage.
 */
const earOff = [
  hide('双击骨钉1', '双击骨钉2'),
  sound('pop'),
  bone('pengke', '骨钉', false),
  wear('pengke', '尖耳朵', '菜叶耳朵'),
  reach('7'),
  found('耳朵是白菜叶！'),
];
/**
 * Hangs on the first floor and moves away with it. Things and fields are passed on separately, the
 * latter to the script component.
 */
const board = notice('今晚查寝：人不在，扣十分！', { inside: '一层', x: -70, y: 430 });

/**
 * What the superior says after a loss, tied to the facts. Remarks 1 to 10 match the signs; 11 to
 * 14 have none, because they stand for verdicts and not for something overlooked. Letting a dummy
 * go heads the list with its own entry, and 进门 lifts that mark on arrival at a floor. Talks,
 * sounds, things and the closing step are handed to the level below.
 */
const regret = regrets({
  speaker: '长官',
  voice: 'man',
  mood: 'angry',
  lines: [
    { haveSates: [LET_GO], info: '你把假人放过了！' },
    ['1', '眼罩底下没看吧？'],
    ['2', '他胸口藏着拖把！'],
    ['3', '说话的是手机，没听出来？'],
    ['4', '面膜底下是气球！'],
    ['5', '披肩底下没有手！'],
    ['6', '没卸妆，你哪知道是球？'],
    ['7', '耳朵是白菜，拉过没有？'],
    ['8', '浴室的门都没开！'],
    ['9', '浴袍底下是拖把！'],
    ['10', '毛巾底下是水桶！'],
  ],
});

/**
 * The verdict table chains the floors: the first needs 1 and 2, and 11 must stand before the
 * second asks for 3, 4 and 5. So it goes on to 14, which makes ten signs and four verdicts for the
 * win. 假发 and 创可贴 are extras that no verdict asks for. On the third floor a need is paired with a
 * word, so that the warning can name the face or the ears. fuhuo puts the bather's robe and towel
 * back and makes the signs touchable before 进门 runs; a new sign belongs in that list too.
 */
export default level15(194, {
  name: '查寝：全是假人',
  title: '查寝！找全破绽，再喊“是假人”',
  hint: [
    ['1', '眼罩底下有问题，点一下眼罩！'],
    ['2', '再点一下他的胸口，里面是啥？'],
    ['11', '眼睛会掉，胸口有拖把。按“是假人”！'],
    ['3', '点一点她耳边的手机，谁在说话？'],
    ['4', '把她的面膜揭了！'],
    ['5', '披肩也掀开看看。'],
    ['12', '气球脑袋，手套手。按“是假人”！'],
    ['6', '桌上的卸妆水，拖给她。'],
    ['7', '拉一拉她的耳钉！'],
    ['13', '篮球脸，白菜耳朵。按“是假人”！'],
    ['8', '先打开浴室的门。'],
    ['9', '点一下浴袍。'],
    ['10', '再掀开头上的毛巾！'],
    ['14', '水桶加拖把，还等什么？按“是假人”！'],
  ],
  answer: ['每层先点出全部破绽', '再按“是假人”，一个都别放过'],
  room: rooms[0],
  music: ['恐怖关卡背景音乐', 'sneaky', 1],
  data: { downTimeNum: 240, talkInfos: regret.talks },
  script: component(Level_15_194, board.fields),
  sounds: {
    ...regret.sounds,
    男中毒: { kind: 'tone', name: 'crash' },
    女中毒: { kind: 'tone', name: 'crash' },
    '该居民嫌疑已排除！': { kind: 'speech', text: '该居民嫌疑已排除！', voice: 'man', mood: 'calm' },
  },
  things: {
    ...building('楼', rooms),

    ...board.things,
    床一: prop(bed({ width: 420 }), { inside: '一层', x: -150, y: -380 }),
    一楼门: closed('一层', '#5a86c9'),
    一楼伪人: area({ inside: '一层', width: 10, height: 10 }),
    yanzhaonan: person(
      {
        look: 'student',
        glasses: null,
        wear: 'pyjamas',
        animations: { daiji: 'idle', dou: 'dizzy' },
        bones: {
          站立敞开领口: { on: 'torso', y: 40 },
          中毒敞开领口: { on: 'torso', y: 40 },
          中毒眼罩: { on: 'head' },
        },
        slots: {
          站立眼睛掉: { on: 'head', pictures: { 站立眼罩: sleepMask, 站立眼睛掉: paperEyes }, ...clean },
          站立敞开领口: { on: '站立敞开领口', picture: mop, width: 120, ...clean },
          中毒眼睛掉: { on: 'head', picture: paperEyes, ...dusty },
          中毒眼罩: { on: '中毒眼罩', picture: sleepMask, ...dusty },
          中毒敞开领口: { on: '中毒敞开领口', picture: mop, width: 120, ...dusty },
        },
      },
      { inside: '一楼伪人', ...spot, size, plays: 'daiji', also: ['daiji', 'dou'] },
    ),
    下滑眼罩: at('一层', 0, 125, 220, 150),
    双击缝合线: at('一层', 0, -50, 190, 170),

    床二: prop(bed({ width: 420, colour: '#ff9fbd' }), { inside: '二层', x: -150, y: -380 }),
    二楼门: closed('二层', '#d76f98'),
    二楼伪人: area({ inside: '二层', width: 10, height: 10 }),
    laotai: person(
      {
        look: 'woman',
        hair: 'bald',
        skin: '#ff8fae',
        wear: 'pyjamas',
        colour: '#ffd6e6',
        animations: { daiji: 'idle', du: 'dizzy', sh: 'talk' },
        bones: {
          披肩: { on: 'torso', y: 50 },
          小手1: { on: 'torso', x: -72, y: 40 },
          小手2: { on: 'torso', x: 72, y: 40 },
          面膜: { on: 'head' },
          白头发: { on: 'head' },
          中毒披肩: { on: 'torso', y: 50 },
          中毒小手1: { on: 'torso', x: -72, y: 40 },
          中毒小手2: { on: 'torso', x: 72, y: 40 },
          中毒嘴巴脸: { on: 'head', x: 160, y: 60 },
          中毒白头发: { on: 'head' },
        },
        slots: {
          待机五官: { on: 'head', picture: balloonFace, ...clean },
          面膜: { on: '面膜', picture: onFace(pack), ...clean },
          白头发: { on: '白头发', picture: hairdo('curly', 'chestnut'), ...clean },
          小手1: { on: '小手1', picture: glove, ...clean },
          小手2: { on: '小手2', picture: glove, ...clean },
          披肩: { on: '披肩', picture: shawl, ...clean },
          // Dust makes the balloon leak, unless a pack keeps it tight.
          中毒中毒五官: { on: 'head', pictures: { 中毒面膜: onFace(balloon, pack), 中毒嘴巴脸: flatBalloon }, ...dusty },
          中毒白头发: { on: '中毒白头发', picture: hairdo('curly', 'chestnut'), ...dusty },
          中毒小手1: { on: '中毒小手1', picture: glove, ...dusty },
          中毒小手2: { on: '中毒小手2', picture: glove, ...dusty },
          中毒披肩: { on: '中毒披肩', picture: shawl, ...dusty },
          中毒嘴巴脸: { on: '中毒嘴巴脸', picture: voice, ...dusty },
        },
      },
      { inside: '二楼伪人', ...spot, size, plays: 'daiji', also: ['daiji', 'du', 'sh'] },
    ),
    双击嘴巴: prop(icon('mobile-phone'), { inside: '二层', x: 62, y: -62, width: 76 }),
    拖动面膜: at('二层', 0, 110, 190, 120),
    拖动假发: at('二层', 0, 235, 230, 120),
    下滑披肩: at('二层', 0, -50, 250, 170),

    桌三: prop(desk({ width: 330, height: 200 }), { inside: '三层', x: -205, y: -420 }),
    三楼门: closed('三层', '#6aa06a'),
    三楼伪人: area({ inside: '三层', width: 10, height: 10 }),
    pengke: person(
      {
        look: 'woman',
        hair: 'mohawk',
        hairColour: 'green',
        wear: 'hoodie',
        colour: '#3a3350',
        animations: { daiji: 'idle', du: 'dizzy' },
        bones: { 骨钉: { on: 'head' }, 中毒骨钉: { on: 'head' } },
        slots: {
          尖耳朵: { on: 'head', pictures: { 正常耳朵: ears, 菜叶耳朵: cabbage }, under: 'hair', ...clean },
          中毒尖耳朵: { on: 'head', pictures: { 中毒正常耳朵: ears, 中毒尖耳朵: cabbage }, under: 'hair', ...dusty },
          化妆脸: { on: 'head', pictures: { 正常脸: painted, 篮球脸: ball }, under: 'hair', ...clean },
          中毒不化妆脸: { on: 'head', pictures: { 正常脸中毒: painted, 中毒不化妆脸: ball }, under: 'hair', ...dusty },
          伤口: { on: 'head', pictures: { 创可贴: plaster, 棉花: cotton }, ...clean },
          中毒伤口: { on: 'head', pictures: { 中毒创可贴: plaster, 中毒伤口: cotton }, ...dusty },
          骨钉: { on: '骨钉', picture: studs, ...clean },
          中毒骨钉: { on: '中毒骨钉', picture: studs, ...dusty },
        },
      },
      { inside: '三楼伪人', ...spot, size, plays: 'daiji', also: ['daiji', 'du'] },
    ),
    拖动创可贴: at('三层', 50, 95, 110, 90),
    双击骨钉1: at('三层', -110, 120, 90, 110),
    双击骨钉2: at('三层', 115, 135, 80, 90),
    卸妆水: prop(icon('lotion-bottle'), { inside: '三层', x: -250, y: -275, width: 96 }),

    四楼门: closed('四层', '#5a9cb0'),
    四楼伪人: area({ inside: '四层', width: 10, height: 10 }),
    toukan: person({ ...bather, animations: { du: 'dizzy' } }, { inside: '四楼伪人', ...spot, size, also: ['du'] }),
    nng: person(
      { ...bather, animations: { guiyi: 'idle', zhongdu_1: 'dizzy', zhongdu_2: 'dizzy' } },
      { inside: '四层', ...spot, size, hidden: true, also: ['guiyi', 'zhongdu_1', 'zhongdu_2'] },
    ),
    毛巾: at('四层', 0, 225, 240, 130),
    下滑伪人衣服: at('四层', 0, -40, 230, 220),
    浴室门: prop(partition, { inside: '四层', ...spot, width: 330, height: 600 }),
    右滑浴室门: prop(partition, { inside: '四层', x: -345, y: spot.y, width: 70, height: 600, hidden: true }),
    niunaiqingjie: prop(
      placard('#ffd54a'),
      { inside: '四楼伪人', x: -190, y: 470, width: 300 },
      node('字', { y: 4 }, label('正在洗澡', { size: 40, color: 0x4b2f3f })),
    ),

    jiancha: person('headmaster', { x: 232, y: -10, size: 0.86, hidden: true }),
    nvjiancha: person('auntie', { x: 232, y: -10, size: 0.86, hidden: true }),
    ...squad.things,
    ...regret.things,
    xiaohei: person(
      { look: 'student', holds: { left: 'video-game' } },
      { x: 170, y: -550, anchorY: 0, size: 1.1, hidden: true },
    ),
    niunaigong: person(
      { look: 'boy', age: 'adult', holds: { left: 'video-game' } },
      { x: 210, y: -570, anchorY: 0, size: 1.1, hidden: true },
    ),
    长官: person('boss', { x: -60, y: -260, size: 1.1, hidden: true }),
    突脸: person({ look: 'student', mood: 'happy' }, { x: -60, y: -430, size: 2.6, hidden: true }),
    网吧: prop(room('office', { furnished: false, time: 'night' }), { hidden: true }),
    网吧招牌: prop(
      placard('#8b62bf'),
      { inside: '网吧', y: 460, width: 420 },
      node('字', { y: 4 }, label('通宵网吧', { size: 44, color: 0xffffff })),
    ),
    网友一: person('student', { inside: '网吧', x: -240, y: -110, size: 1.05 }),
    网友二: person(
      { look: 'woman', hair: 'mohawk', hairColour: 'green' },
      { inside: '网吧', x: -20, y: -110, size: 1.05 },
    ),
    校长: person({ look: 'boss', hat: 'headphones' }, { inside: '网吧', x: 215, y: -110, size: 1.05 }),
    电脑桌: prop(desk({ width: 740, height: 250 }), { inside: '网吧', y: -390 }),
    ...several(['一', '二', '三'], '电脑', (_n, i) =>
      prop(icon('desktop-computer'), { inside: '网吧', x: -230 + i * 230, y: -215, width: 150 }),
    ),
  },
  start: [letTouch(false), finish('startGame'), finish('提示字'), wait(0.5), run('进门')],
  lists: {
    进门: [
      letTouch(false),
      lift(LET_GO),
      sound('knock'),
      wait(0.4),
      finish('突击检查'),
      sound('door'),
      show('jiancha'),
      say('jiancha', '查寝！看看是不是真人！'),
    ],
    喷毒气: [
      letTouch(false),
      meanwhile(say('jiancha', '吃我粉笔灰！', 'angry')),
      wait(0.7),
      sound('wind'),
      fadeTo('duqi', 240, 0.4),
      wait(0.3),
      finish('updateGame'),
      fadeTo('duqi', 0, 0.5),
    ],
    直接抓捕: [letTouch(false), say('jiancha', '浴室里的，我数到三！', 'angry'), finish('updateGame')],
    下一层: [
      wait(0.5),
      say('jiancha', '假人！下一层！', 'angry'),
      hide('jiancha'),
      sound('steps'),
      moveBy('楼', { y: -STOREY }, 0.7),
      run('进门'),
    ],
    overGameAni1: [
      wait(1.6),
      say('xiaohei', '主任好，我刚从网吧回来…', 'surprised'),
      hide('xiaohei'),
      popUp('突脸'),
      say('突脸', '您没看见我吧？', 'sly'),
      lose(),
    ],
    overGameAni2: [hide('toukan'), show('nng'), wait(0.7), say('jiancha', '没找全破绽，它不认账！', 'sad'), lose()],
    overGameAni3: [
      say('nvjiancha', '洗三天了？我来看看！', 'angry'),
      sound('splash'),
      say('nvjiancha', '里面就一个水桶！', 'angry'),
      lose(),
    ],
    overGameAni4: [sound('splash'), say('jiancha', '哎哟！地上有肥皂！', 'scared'), lose()],
    fuhuo: [
      letTouch(false),
      // A loss on any floor puts the stand-in into the bathroom.
      hide('jiancha', 'nvjiancha', 'niunaigong', 'nng'),
      show('toukan'),
      scaleTo('jiancha', { x: 1, y: 1 }, 0),
      hide('按钮'),
      bone('toukan', '浴袍', true),
      bone('toukan', '毛巾', true),
      bone('nng', '毛巾', true),
      wear('laotai', '中毒中毒五官', '中毒面膜'),
      signs.map((sign) => touchable(sign, true)),
      run('进门'),
    ],
  },
  touches: {
    ...squad.touches,
    jiancha: onTap(say('jiancha', '凑近点看，哪儿不对劲？')),
    yanzhaonan: onTap(say('jiancha', '同学？…站着睡着了？')),
    laotai: onTap(say('laotai', '人家在敷面膜，别碰～', 'sly')),
    告示: onTap(shake('告示', 0.3, 3), say('jiancha', '点点他，哪儿不对劲！')),
    下滑眼罩: clue('下滑眼罩', 'fall', '1', '眼睛…掉下来了？！', wear('yanzhaonan', '站立眼睛掉', '站立眼睛掉')),
    双击缝合线: clue('双击缝合线', 'pop', '2', '胸口长出个拖把！', bone('yanzhaonan', '站立敞开领口', true)),
    双击嘴巴: clue('双击嘴巴', 'phone', '3', '说话的是手机录音！', finish('老太说话_1')),
    拖动面膜: clue('拖动面膜', 'slide', '4', '面膜下面是气球！', bone('laotai', '面膜', false)),
    拖动假发: clue('拖动假发', 'boing', '假发', '头发也是借的！', bone('laotai', '白头发', false)),
    下滑披肩: clue('下滑披肩', 'slide', '5', '手是两只手套！', bone('laotai', '披肩', false), bone('laotai', '小手1', true), bone('laotai', '小手2', true)),
    拖动创可贴: clue('拖动创可贴', 'pop', '创可贴', '伤口冒棉花？', wear('pengke', '伤口', '棉花')),
    双击骨钉1: onTouch(earOff),
    双击骨钉2: onTouch(earOff),
    浴室门: onTouch(
      sound('slide'),
      moveBy('浴室门', { x: -330 }, 0.3),
      hide('浴室门'),
      moveHome('浴室门', 0),
      show('右滑浴室门'),
      reach('8'),
      found('洗澡还穿浴袍？'),
    ),
    下滑伪人衣服: clue('下滑伪人衣服', 'slide', '9', '身体是个拖把！', bone('toukan', '浴袍', false)),
    毛巾: clue('毛巾', 'pop', '10', '脑袋是个水桶！', bone('toukan', '毛巾', false), bone('nng', '毛巾', false)),
    niunaiqingjie: onTap(say('jiancha', '洗三天了，还没洗完？', 'sly')),
  },
  items: {
    抓: judged(
      'jiancha',
      [
        { needs: ['1', '2'], warns: '等等！他身上还有破绽！' },
        { after: '11', needs: ['3', '4', '5'], warns: '等等！她身上还有破绽！' },
        { after: '12', needs: [['6', '脸'], ['7', '耳朵']], warns: (what) => `等等！她的${what}查过吗？` },
        { after: '13', needs: ['8', '9', '10'], warns: '等等！浴室里那位还没查清楚！' },
      ],
      'ifPen',
    ),
    pengke: [
      tapped({ if: ['6'] }, say('jiancha', '篮球也染头发？')),
      tapped({}, say('jiancha', '妆这么厚，得擦擦！')),
    ],
    卸妆水: given('卸妆水', 'pengke', '6', sound('rub'), wear('pengke', '化妆脸', '篮球脸'), found('卸完妆，是个篮球！')),
  },
  states: {
    win: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12', '13', '14'],
    other: ['假发', '创可贴', LET_GO, WARNED],
  },
  won: [
    wait(0.6),
    say('jiancha', '全是假人！人都去哪了？', 'angry'),
    show('网吧'),
    sound('typing'),
    say('网友一', '快推塔！主任查寝呢！', 'happy'),
    say('网友二', '放心，床上有假人！', 'sly'),
    play('校长', '惊讶'),
    say('校长', '嘘…我办公室也放了一个。', 'sly'),
    wait(0.8),
  ],
  lost: [
    hide('屋子变暗', '突脸'),
    show('长官'),
    sound('fail'),
    regret.told,
    say('长官', '扣奖金！', 'angry'),
    wait(0.3),
  ],
  revived: judgedAgain,
  roads: {
    win: [
      tap('下滑眼罩'),
      tap('双击缝合线'),
      tap('抓'),
      tap('双击嘴巴'),
      tap('拖动面膜'),
      tap('下滑披肩'),
      tap('抓'),
      drag('卸妆水', 'pengke'),
      tap('双击骨钉1'),
      tap('抓'),
      tap('浴室门'),
      tap('下滑伪人衣服'),
      tap('毛巾'),
      tap('抓'),
    ],
    lose: [tap('下滑眼罩'), tap('放')],
  },
});
