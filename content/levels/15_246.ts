/*
 * Builds a level in which a toy soldier flees down four storeys of a doll's house while the player
 * blocks doors, bridges holes and closes a window for him. The storeys hang below one another
 * inside 娃娃屋, and the list 爬楼 raises that house by one STOREY to bring up the next. Drags, swipes
 * and taps add numbered states, and 开门 weighs them floor by floor. Hints, needs and regrets use
 * the same numbers, so a deed must keep its number in all of them. Sizes and positions are shared
 * so that one picture can replace another without a jump.
 */
import { Mask } from '#engine';
import { Level_15_246 } from '../../src/script/game/Game_15/Level_15_246';
import type { FigureRecord } from '../art/figure';
import { bookshelf, door, table } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { mirror } from '../art/props';
import { room, type RoomKind } from '../art/rooms';
import { box, disc, down, inside, line, oval, path, turn } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import { component, label, ref } from '../kit';
import {
  area, beam, bubble, drag, dropped, finish, freely, handOver, hide, judged, judgedAgain, LAST_DEED, letTouch, level15,
  lift, lines, meanwhile, moveBy, moveHome, moveTo, murmur, onQuickTaps, onRelease, onSwipe, onTake, onTap, person, play,
  popUp, prop, reach, regrets, run, say, shake, show, sound, step, STOREY, stretchTo, swipe, tap, thing, type Thing,
  touchable, turnTo, used, wait, WARNED, win, words,
} from '../kit/level';

/** Where feet stand, and where the wall meets the floor. */
const GROUND = -335;
/**
 * Things against the back wall are set from this line, the holes and what covers them from GROUND,
 * 180 lower. A position is a picture's middle unless anchorY says otherwise, so about half the
 * height is added: the 400 high bookshelf stands at SEAM + 196.
 */
const SEAM = -155;
/**
 * Adding 210, half the height, puts the foot on the seam: the middle is at 55 and the lower edge
 * at 55 - 210 = -155. The bookshelf is pushed to this same x to cover the door.
 */
const DOOR = { x: -225, y: SEAM + 210, width: 230, height: 420 };

/**
 * The far edge is 190 wide and the near one 222, which makes the hole lie flat in the floor.
 */
const hole = draw(230, 90, path('M20 6H210L226 90H4z', down('#3a2c48', '#1c1428')), line('M20 6H210', '#6a5a78', 6));
/**
 * With both at x -3 on 四楼, the 290 wide plank overhangs the 230 wide hole by 30 at each end. Used
 * bare it is the laid bridge; lyingPlank wraps it for picking up.
 */
const plank = draw(290, 34, box(0, 4, 290, 26, 6, '#d99a5a'), line('M20 16H270', '#b87a3f', 4));
/** Room for a finger over and under it. */
const lyingPlank = draw(290, 110, place(plank, 0, 38));
/** A table on its side, the top towards the door. */
const barricade = draw(
  250,
  250,
  box(0, 0, 250, 250, 18, '#b9763f'),
  box(12, 12, 226, 226, 12, '#d99a5a'),
  [44, 172].map((x) => [44, 172].map((y) => [box(x, y, 34, 34, 8, '#8a5a34'), disc(x + 17, y + 17, 8, '#6a4226')])),
);
/**
 * The light face covers 0 to 86 of the 96, so its middle is 5 above the picture's. The word on it
 * is set 4 up for that reason.
 */
const handle = draw(190, 96, box(0, 8, 190, 88, 26, '#2f9a5a'), box(0, 0, 190, 86, 26, '#4fc47a'));
/**
 * One picture stretched to several lengths and hung by its upper end. The height given to slack
 * must equal the height in things, 500 for the lamp and 390 for the wire, or the cord would settle
 * at another length than it started with.
 */
const cord = (colour: string) => draw(12, 540, box(0, 0, 12, 540, 6, colour));
/**
 * The bulb's middle is 30 below the end of its cord, 530 against 500 at rest and 690 against 660
 * when held. Being 84 high, it then overlaps the cord by 12 and shows no gap, so change both
 * numbers together.
 */
const bulb = draw(110, 84, path('M6 58Q14 4 55 4Q96 4 104 58z', '#ffb02e'), disc(55, 62, 18, '#fff1a8'));
/**
 * Its sleeve has the same red as the bare cord above it. The middle is 420 below the ceiling and
 * the cord is 390 long, so the two overlap by 15.
 */
const wireEnd = draw(60, 90, box(18, 0, 24, 50, 10, '#f2554a'), line('M22 46L12 84M30 46V88M38 46L48 84', '#e8a04a', 6));
/**
 * Placed inside 电线, so the sparks travel with the wire end when it is dragged. They are put out
 * once he has had his shock.
 */
const sparks = draw(130, 70, line('M4 10L34 24L22 36L52 54M126 8L98 26L112 36L80 56', '#ffd23a', 8));
/**
 * The niche and the small table in it share x 95 and both end within a unit of the seam, so the
 * table seems to stand inside.
 */
const chest = draw(150, 165, box(0, 0, 150, 165, [70, 70, 0, 0], down('#4a3f78', '#2c2450')));
/**
 * The open picture is wider, but its dark opening runs from 54 to 246, which is 192 across and
 * centred like the closed doors, so swapping them does not shift the cabinet. The closed picture
 * also serves, flattened to 250 by 74, as the boards over the hole of 二楼.
 */
const cabinetDoors = (open: boolean) => {
  const leaf = (x: number) => [box(x, 0, 96, 150, 8, '#a8683a'), box(x + 14, 16, 68, 118, 6, '#c98653')];
  return open
    ? draw(300, 150, box(54, 0, 192, 150, 8, '#4a2f24'), leaf(-42), leaf(246))
    : draw(192, 150, leaf(0), leaf(96), disc(84, 76, 8, '#ffd23a'), disc(108, 76, 8, '#ffd23a'));
};
/**
 * The first three blocks form the lower row at 60, the last two sit at 20 across the joints.
 * Colours go by index, so a block added here needs a colour too.
 */
const rubble = draw(190, 110, [30, 84, 138, 58, 112].map((x, i) => box(x - 26, i < 3 ? 60 : 20, 50, 44, 8, ['#f2554a', '#3fa7d6', '#ffb02e', '#7fc94a', '#b98ae0'][i]!)));
/**
 * Shares its size and its spot in the pit with the splinters. That works because the states 桌子垫洞
 * and 镜子垫洞 shut each other out: mirror and table cannot both be laid there.
 */
const shards = draw(200, 70, path('M10 60L50 8L64 56zM74 62L104 22L128 60zM136 58L170 4L190 62z', '#a9dcf5'), line('M50 8L64 56M170 4L160 60', '#ffffff', 4));
const splinters = draw(200, 70, turn(24, 50, 36, box(10, 26, 90, 18, 5, '#c98a4a')), turn(-32, 140, 36, box(100, 26, 88, 18, 5, '#b87a3f')));
const spade = draw(90, 150, box(38, 20, 14, 80, 6, '#b87a3f'), box(20, 4, 50, 18, 9, '#8a5a34'), path('M14 84H76V116Q76 140 45 148Q14 140 14 116z', '#8fa3b8'), path('M14 84H76V94H14z', '#6f8398'));
/**
 * The paper is 82 of the 90 high, which puts its middle 4 above the picture's, and the text is
 * raised by the same 4.
 */
const note = draw(420, 90, box(0, 4, 420, 86, 12, '#d9b45f'), box(0, 0, 420, 82, 12, '#fff4c8'));
/**
 * Stands in the closing toy shop, with the price tag on its front edge at x 80, right below the
 * place where the soldier lands.
 */
const shelf = draw(700, 40, box(0, 0, 700, 34, 8, '#b9824f'));

/**
 * 一楼 is left out because it is built by hand: it has a window and curtain instead of a hole, and a
 * garden behind its door.
 */
type Storey = '四楼' | '三楼' | '二楼';
/**
 * The three added fields are not part of the figure: storey() takes them off and passes the rest
 * on for drawing.
 */
interface Giant extends FigureRecord {
  eye: string;
  plays: string;
  size: number;
}
/**
 * The key type demands an entry for each storey built by storey(). The value of plays becomes the
 * name of an animation on the large figure, mapped there to angry.
 */
const giants: Readonly<Record<Storey, Giant>> = {
  四楼: { look: 'toddler', eye: '#5a3a2a', plays: 'shou_z', size: 1.9 },
  三楼: { look: 'girl', head: 'cat', hair: 'bald', eye: '#4fa04a', plays: 'kai_z', size: 1.7 },
  二楼: { look: 'girl', eye: '#3a2a4a', plays: 'e_z', size: 1.7 },
};

/** Somebody huge, as far as an opening of that size shows the face. */
const peeping = (who: FigureRecord, width: number, height: number, low = 265) =>
  draw(width, height, inside(box(0, 0, width, height, 8, '#fff'), box(0, 0, width, height, 0, down('#6a5a8a', '#3a2f58')), place(headOf(who), width / 2 - 272, height / 2 - low, { width: 544 })));

/** A closed door with an eye at its peephole. */
const watched = (eye: string) => {
  // The size comes from DOOR so that the closed door covers the doorway exactly. Iris and pupil
  // sit 12 and 14 right of the middle: the door is at the left, so the eye looks into the room.
  const { width, height } = DOOR;
  const x = width / 2;
  return draw(width, height, place(door({ width, height }), 0, 0), disc(x, 118, 50, '#7a4a2a'), disc(x, 118, 40, '#ffffff'), disc(x + 12, 122, 24, eye), disc(x + 14, 122, 12, '#201820'), disc(x + 20, 114, 5, '#ffffff'));
};

/** A floor seen from the open side of the doll's house, with a hole in the floor and somebody huge behind the door. */
function storey<const N extends Storey>(name: N, kind: RoomKind, seed: number, under: number, at: number): Record<N | `${N}${'巨人' | '巨人看' | '门' | '门洞' | '洞'}`, Thing> {
  // What remains in giant is a plain figure, used twice: for the face in the doorway and for the
  // whole person who starts hidden.
  const { eye, plays, size, ...giant } = giants[name];
  // Leaves x and y in middle, because the size is already given to the drawings. The face is 198
  // by 404 and set 8 lower, so it ends at 47 - 202 = -155, level with the door's foot, and leaves
  // 16 for the frame at the sides and top.
  const { width, height, ...middle } = DOOR;
  // Listed from back to front: doorway, face and door share one place, and the door has to cover
  // the face. The names are joined at run time, so 四楼 gives 四楼门, 四楼洞 and so on, which touches,
  // items and roads then spell out in full. TypeScript loses such names, hence the cast; a key
  // added here must be added to both unions as well. A greater under puts the storey lower, and 0
  // is the one seen first.
  return {
    [name]: prop(room(kind, { furnished: false, seed }), { inside: '娃娃屋', y: -STOREY * under }, beam),
    [`${name}门洞`]: prop(door({ width, height, open: true }), { inside: name, ...middle }),
    [`${name}巨人`]: prop(peeping({ ...giant, mood: 'sly' }, width - 32, height - 16, 215), { inside: name, ...middle, y: middle.y - 8 }),
    [`${name}门`]: prop(watched(eye), { inside: name, ...middle }),
    [`${name}洞`]: prop(hole, { inside: name, x: at, y: GROUND - 30 }),
    [`${name}巨人看`]: person({ ...giant, animations: { [plays]: 'angry' } }, { inside: name, x: -190, y: -250, anchorY: 0, size, hidden: true, also: [plays] }),
  } as Record<N | `${N}${'巨人' | '巨人看' | '门' | '门洞' | '洞'}`, Thing>;
}
/** In the front of a floor, where loose things lie. */
const below = (inside: Storey | '一楼', x: number, width: number) => ({ inside, x, y: -545, width });
/** In front of the door. */
const shield = { x: DOOR.x, y: SEAM + 85 };
/** Over the holes of the lower floors. */
const PIT = -68;

/**
 * Cords hang from here with anchorY 1, so a greater height lengthens them downwards. It is also
 * the hinge of 拉着灯: turning that swings cord and bulb together.
 */
const CEILING = 640;

/**
 * The size of the window. The face behind it is 8 smaller each way, so its edges end under the 16
 * wide frame.
 */
const house = { height: 320, width: 240 };
/**
 * Shared by the face and the closed window. The swipe area lies 105 to the left, over the window's
 * left edge at 40 - 120 = -80, where the tied curtain hangs.
 */
const WINDOW = { x: 40, y: 200 };
/**
 * The middle stays open, so the face behind it can be seen until a curtain covers it.
 */
const frame = (...shapes: string[]) => draw(house.width, house.height, line('M8 8H232V312H8z', '#fffaf0', 16), shapes);
/**
 * The open sash makes this picture 330 wide, 90 more than the frame. It is therefore placed 45
 * further right, which keeps the frame where the closed one will be, and the curtain inside it
 * goes 45 back to the left.
 */
const openWindow = draw(330, house.height, line('M8 8H232V312H8z', '#fffaf0', 16), path('M240 0L326 34V286L240 320z', '#fffaf0'), path('M252 24L314 50V272L252 298z', '#bfe9ff'));
const closedWindow = frame(line('M120 8V312M8 130H232', '#fffaf0', 12), path('M30 300L110 20H140L60 300z', '#ffffff66'));
/**
 * One colour for the three curtain pictures, which have to pass for the same curtain.
 */
const cloth = '#e0708a';
const folds = '#c2506c';
/**
 * Drawn last in both wide curtains, since the cloth begins at 6 and its upper edge must vanish
 * behind the rod.
 */
const rod = box(0, 0, 260, 16, 8, '#8a5440');
/**
 * At 260 by 340 it reaches 10 past the window on each side. It belongs to the closed window and
 * blown to the open one. The swipe shows both at once, and which is seen depends on the window
 * that is showing, so curtain and window can be done in either order.
 */
const drawn = draw(260, 340, path('M4 6H256V326Q226 340 196 328T130 328T64 328T4 328z', cloth), line('M50 16V318M100 16V318M150 16V318M200 16V318', folds, 7), rod);
/**
 * The cloth sweeps up to the left and bares the lower right, so drawing the curtain is not enough
 * while the window is open.
 */
const blown = draw(260, 340, path('M4 6H256V40Q250 96 190 84T120 130T40 190L4 214z', cloth), line('M50 16Q56 90 28 176M110 16Q116 70 92 130M176 16Q184 50 160 84', folds, 7), rod);
/**
 * The cloth is narrowest near 190, where the yellow band holds it.
 */
const tied = draw(70, 340, path('M4 6H66Q60 130 40 190Q56 250 60 330H6Q10 250 26 190Q8 130 4 6z', cloth), line('M22 16Q24 120 32 186M46 16Q44 120 34 186', folds, 5), box(16, 180, 36, 16, 8, '#ffd23a'));
/**
 * Takes the place of the open doorway on 一楼, with the same 16 wide frame and 198 by 404 opening.
 * The hills are wider than that and are cut off by the inner box.
 */
const garden = draw(DOOR.width, DOOR.height, box(0, 0, DOOR.width, DOOR.height, [16, 16, 0, 0], '#fff6e8'), inside(box(16, 16, 198, 404, 0, '#fff'), box(16, 16, 198, 404, 0, down('#8fd2ff', '#e2f5ff')), oval(60, 410, 150, 90, '#8fcf83'), oval(200, 420, 130, 110, '#a9dc93')));
/**
 * The board of the losing scene. Its zIndex of 8 lifts it over the rooms but keeps it under the
 * toy shop at 10.
 */
const prize = draw(680, 620, box(0, 10, 680, 610, 50, '#c2506c'), box(0, 0, 680, 606, 50, '#ffd9e6'), box(24, 24, 632, 558, 36, '#fff0f6'));

/** The giants tramp about until a door opens, and he can run. */
const arrives = [step({ type: 'audio', value: { resUrl: '巨人走路声', value: 0.6, isRepeat: true } }), handOver(finish('楼层初始'))];
/** A cord that was pulled hangs down again. */
const slack = <const N extends string>(name: N, height: number) =>
  freely(onRelease(meanwhile(turnTo(name, 0, 0.1)), stretchTo(name, { height }, 0.1)));

/**
 * The numbered lines speak of a deed left undone, while 触电 is a state he has come into. The result
 * is used in four places: talks in data, sounds in sounds, things in things and told in lost. A
 * number here must be the one that the deed adds in items or reaches in touches.
 */
const regret = regrets({
  speaker: '公主兵长',
  voice: 'man',
  lines: [
    { haveSates: ['触电'], info: '我一叫，巨人全听见了…' },
    ['1', '门没挡，被看见了…'],
    ['2', '洞上没搭桥，掉下去了…'],
    ['3', '门没挡，被猫看见了…'],
    ['4', '洞太宽，该抓着吊灯荡…'],
    ['5', '书柜没堵住门…'],
    ['6', '洞上没铺木板…'],
    ['7', '窗帘没拉，被看见了…'],
    ['8', '窗没关，风掀开了窗帘…'],
  ],
});

/**
 * 开门 works in stages: deeds 1 and 2 first, 3 and 4 after state 14, 5 and 6 after 13, 7 and 8 after
 * 12, so these marks count down as he descends. In items, entries with a condition stand before
 * the general one for the same target. The wire shows why: the first drop on him adds 怕电 and sends
 * it home, the second finds 怕电 and gives the shock. With the order reversed the warning would
 * catch every drop. The list fuhuo lifts 怕电 and 触电 again, so the wire warns once more after a
 * revival.
 */
export default level15(246, {
  name: '玩具兵长大逃亡',
  title: '帮玩具兵长逃出娃娃屋',
  hint: [
    ['1', '一跑，门就开！先把小桌子拖到门前，挡住巨人。'],
    ['2', '地上有洞，拿木板搭座桥。'],
    ['14', '门挡了，桥也有了，点“冲！”'],
    ['3', '猫最爱照镜子，把镜子拖到门前！'],
    ['4', '垫什么都会碎。把吊灯拽给兵长，荡过去！'],
    ['13', '吊灯抓牢了，冲！'],
    ['5', '把书柜往左推，堵住门！'],
    ['6', '快速点两下柜门，拿出斧头，给兵长劈块木板。'],
    ['12', '路铺好了，冲！'],
    ['7', '把窗帘往右拉，别让巨人看见！'],
    ['8', '风会掀开窗帘：点一下窗户，关上它。'],
    ['9', '用铲子铲走门口的积木。给小车上满发条也行！'],
    [LAST_DEED, '门口通了，冲！'],
  ],
  answer: [
    '四楼：桌子挡门，木板搭桥；三楼：镜子挡门，吊灯拽给兵长',
    '二楼：书柜左推，点两下柜门，斧头给兵长',
    '一楼：窗帘右拉，关窗，铲走积木',
  ],
  room: room('nursery', { furnished: false }),
  music: 'sneaky',
  data: { downTimeNum: 240, talkInfos: regret.talks },
  script: component(Level_15_246, { textLabel: ref('便条字'), typingSpeed: 6, content: '一跑门就开：先挡门，再铺路！' }),
  sounds: {
    ...regret.sounds,
    巨人走路声: { kind: 'tone', name: 'steps' },
    惨叫声: { kind: 'tone', name: 'fall' },
    玻璃碎裂声: { kind: 'tone', name: 'crash' },
    ...lines('baby', 'angry', '想往哪儿跑？'),
    ...lines('cat', 'sly', '找到你了喵！'),
    ...lines('girl', 'angry', '你跑不掉的！'),
    ...lines('woman', 'surprised', '这儿还有一个！'),
    ...lines('man', 'scared', '门口堵死了，过不去！'),
  },
  things: {
    娃娃屋: area({ width: 750, height: 1250 }),

    一楼: prop(room('kitchen', { furnished: false }), { inside: '娃娃屋', y: -STOREY * 3 }, beam),
    一楼门洞: prop(garden, { inside: '一楼', ...DOOR }),
    一楼门: prop(door({ width: DOOR.width, height: DOOR.height, colour: '#5a9f86' }), { inside: '一楼', ...DOOR }),
    碎石: prop(rubble, { inside: '一楼', x: DOOR.x, y: SEAM + 30, width: 230 }),
    一楼巨人: prop(peeping({ look: 'mum', mood: 'sly' }, house.width - 8, house.height - 8), { inside: '一楼', ...WINDOW }),
    窗户关闭: prop(closedWindow, { inside: '一楼', ...WINDOW, hidden: true }),
    窗帘拉上: prop(drawn, { inside: '窗户关闭', hidden: true }),
    窗户打开: prop(openWindow, { inside: '一楼', x: WINDOW.x + 45, y: WINDOW.y }),
    窗帘吹起来: prop(blown, { inside: '窗户打开', x: -45, hidden: true }),
    右滑窗帘: area({ inside: '一楼', x: WINDOW.x - 105, y: WINDOW.y, width: 90, height: 340 }),
    窗帘系上: prop(tied, { inside: '右滑窗帘' }),
    铁锹: prop(spade, below('一楼', -110, 62)),
    遥控车: prop(icon('racing-car'), below('一楼', 90, 150)),
    一楼巨人看: person(
      { look: 'mum', animations: { che_z: 'angry' } },
      { inside: '一楼', x: 10, y: -290, anchorY: 0, size: 1.7, hidden: true, also: ['che_z'] },
    ),

    ...storey('二楼', 'study', 3, 2, PIT),
    书架: prop(bookshelf({ width: 230, height: 400 }), { inside: '二楼', x: 75, y: SEAM + 196 }),
    书架门开: prop(cabinetDoors(true), { inside: '书架', y: -110, hidden: true }),
    书架门关: prop(cabinetDoors(false), { inside: '书架', y: -110 }),
    双击柜门: area({ inside: '书架', y: -110, width: 192, height: 150 }),
    二楼木板: prop(cabinetDoors(false), { inside: '二楼', x: PIT, y: GROUND - 28, width: 250, height: 74, hidden: true }),
    斧子: prop(icon('axe'), { ...below('二楼', 60, 110), hidden: true }),
    裸漏电线: prop(cord('#f2554a'), { inside: '二楼', x: 250, y: CEILING, anchorY: 1, height: 390 }),
    电线: prop(wireEnd, { inside: '二楼', x: 250, y: CEILING - 420 }),
    dian: prop(sparks, { inside: '电线', y: -40 }),

    ...storey('三楼', 'bedroom', 4, 1, PIT),
    凹陷处: prop(chest, { inside: '三楼', x: 95, y: SEAM + 82 }),
    凹陷处桌子: prop(table({ width: 126, height: 90 }), { inside: '三楼', x: 95, y: SEAM + 46 }),
    破桌子墙壁: prop(barricade, { inside: '三楼', ...shield, height: 290, width: 250, hidden: true }),
    梳妆镜墙壁: prop(mirror({ width: 210, height: 300 }), { inside: '三楼', x: shield.x, y: shield.y + 20, hidden: true }),
    破桌子放: prop(table({ width: 210, height: 110 }), { inside: '三楼', x: PIT, y: GROUND - 22, hidden: true }),
    破桌子碎裂: prop(splinters, { inside: '三楼', x: PIT, y: GROUND - 32, hidden: true }),
    梳妆镜凹槽: prop(mirror({ width: 230, height: 84 }), { inside: '三楼', x: PIT, y: GROUND - 28, hidden: true }),
    梳妆镜凹槽碎: prop(shards, { inside: '三楼', x: PIT, y: GROUND - 32, hidden: true }),
    梳妆镜: prop(mirror(), below('三楼', -110, 76)),
    凹陷处桌子完整: prop(table({ width: 170, height: 110 }), { ...below('三楼', 90, 140), hidden: true }),
    deng: thing({ inside: '三楼', x: -30, y: CEILING }),
    挂着灯: prop(cord('#8a92aa'), { inside: 'deng', anchorY: 1, height: 500 }),
    灯: prop(bulb, { inside: '三楼', x: -30, y: CEILING - 530 }),
    拉着灯: thing({ inside: '三楼', x: -30, y: CEILING, angle: 22, hidden: true }),
    拉着灯绳: prop(cord('#8a92aa'), { inside: '拉着灯', anchorY: 1, height: 660 }),
    拉着灯泡: prop(bulb, { inside: '拉着灯', y: -690 }),

    ...storey('四楼', 'nursery', 5, 0, -3),
    侧翻桌子挡: prop(barricade, { inside: '四楼', ...shield, height: 290, width: 250, hidden: true }),
    长木板垫: prop(plank, { inside: '四楼', x: -3, y: GROUND + 4, hidden: true }),
    侧翻桌子: prop(table({ width: 190, height: 130 }), below('四楼', -150, 120)),
    长木板: prop(lyingPlank, below('四楼', 60, 190)),
    便条: prop(note, { inside: '四楼', x: 130, y: 420, width: 460 }),
    便条字: thing({ inside: '便条', y: 4, width: 430, height: 70, color: 0x6a4a1a }, label('', { size: 32 })),

    兵长楼层: thing({}),
    兵长遮罩: thing({ inside: '兵长楼层', y: GROUND - 72, anchorY: 0, width: 1250, height: 1700, scale: 0.65 }, component(Mask)),
    bingzhang: person(
      { look: 'soldier', animations: { daiji: 'idle', tui: 'walk', dang: 'hang', 触电: 'electrified' } },
      { inside: '兵长遮罩', x: 395, y: 112, anchorY: 0, size: 0.92, plays: 'daiji', also: ['daiji', 'tui', 'dang'] },
    ),
    跑车: prop(icon('racing-car'), { inside: 'bingzhang', y: 112, width: 400, hidden: true }),
    开门: prop(handle, { x: 250, y: -430, hidden: true }),
    开门字: words('冲！', { inside: '开门', y: 4, size: 48, color: 0xffffff }),
    兵长SayNode: bubble('bingzhang'),

    失败: prop(prize, { hidden: true, zIndex: 8 }),
    得主: person('toddler', { inside: '失败', x: -160, y: -250, anchorY: 0, size: 1.9 }),
    公主兵长: person({ look: 'soldier', hat: 'tiara', wear: 'dress', colour: '#ff9fbd' }, { inside: '失败', x: 135, y: -250, anchorY: 0, size: 0.62 }),

    ...regret.things,

    玩具店: prop(room('shop', { furnished: false }), { hidden: true, zIndex: 10 }),
    货架: prop(shelf, { inside: '玩具店', y: -215 }),
    甲兵: person('soldier', { inside: '玩具店', x: -250, y: -90, size: 0.62 }),
    乙兵: person('soldier', { inside: '玩具店', x: -90, y: -90, size: 0.62 }),
    兵长回来: person('soldier', { inside: '玩具店', x: 80, y: 700, size: 0.62 }),
    价签: prop(draw(150, 70, box(0, 0, 150, 70, 12, '#f8394b')), { inside: '玩具店', x: 80, y: -255 }),
    价签字: words('九块九', { inside: '价签', size: 36, color: 0xffffff }),
    小宝: person('toddler', { inside: '玩具店', x: 560, y: -425, size: 1.05 }),
  },
  start: [finish('提示字'), arrives, say('bingzhang', '巨人玩腻了我，快跑！', 'scared')],
  lists: {
    爬楼: [letTouch(false), sound('steps'), moveBy('娃娃屋', { y: STOREY }, 1.4), wait(1.1), arrives],
    fuhuo: [show('遥控车'), hide('拉着灯'), lift('怕电'), lift('触电'), lift(WARNED), arrives],
    劈柜门: [hide('书架门开'), sound('crash'), popUp('二楼木板'), say('bingzhang', '柜门当桥，结实！', 'happy')],
    winGameAni1: [
      say('bingzhang', '门口通了，自由啦！', 'happy'),
      play('bingzhang', 'tui'),
      moveBy('bingzhang', { x: -741, y: 240 }, 1),
      hide('bingzhang'),
      win(),
    ],
    winGameAni2: [
      popUp('跑车'),
      sound('slide'),
      say('bingzhang', '油门踩到底，让开！', 'happy'),
      moveBy('bingzhang', { x: -700, y: 246 }, 0.7),
      sound('crash'),
      meanwhile(moveBy('碎石', { x: -300, y: 700 }, 0.4)),
      hide('bingzhang'),
      wait(0.5),
      win(),
    ],
  },
  touches: {
    bingzhang: onTap(say('bingzhang', '我是兵长，不是娃娃！', 'angry')),
    四楼门: onTap(say('四楼巨人', '我的小兵兵呢？')),
    三楼门: onTap(say('三楼巨人', '喵？有动静…')),
    二楼门: onTap(say('二楼巨人', '我的娃娃呢？')),
    一楼门: onTap(sound('knock'), say('bingzhang', '出了这扇门，就自由了！')),
    一楼巨人: onTap(say('一楼巨人', '该收玩具了。')),

    灯: slack('挂着灯', 500),
    凹陷处桌子: onTake(
      used('凹陷处桌子'),
      sound('slide'),
      show('凹陷处桌子完整'),
      touchable('凹陷处桌子', true),
      say('bingzhang', '这桌子，腿都松了…'),
    ),
    梳妆镜凹槽: onTap(sound('pop'), hide('梳妆镜凹槽'), show('梳妆镜'), finish('removeState_镜子垫洞')),
    破桌子放: onTap(sound('pop'), hide('破桌子放'), show('凹陷处桌子完整'), finish('removeState_桌子垫洞')),

    电线: slack('裸漏电线', 390),
    书架: onSwipe('Left', 150, moveTo('书架', { x: DOOR.x, y: SEAM + 196 }, 0.2), sound('thud'), reach('5'), say('bingzhang', '堵死！谁也看不见！', 'happy')),
    双击柜门: [
      onQuickTaps(2, hide('双击柜门', '书架门关'), sound('door'), show('书架门开'), popUp('斧子'), say('bingzhang', '柜子里有把斧头！', 'surprised')),
      onTap(sound('knock'), shake('书架门关', 0.3, 3), say('bingzhang', '卡住了，连敲两下！')),
    ],

    右滑窗帘: onSwipe(
      'Right',
      90,
      used('右滑窗帘'),
      sound('whoosh'),
      show('窗帘拉上', '窗帘吹起来'),
      reach('7'),
      murmur('窗帘吹起来', '呼——'),
      wait(0.5),
      touchable('右滑窗帘', true),
    ),
    窗户打开: onTap(sound('door'), hide('窗户打开'), show('窗户关闭'), reach('8'), say('bingzhang', '关紧了，风进不来！', 'happy')),
    碎石: onTap(shake('碎石', 0.3, 4), say('bingzhang', '门口全是积木！')),
    遥控车: onTap(sound('typing'), shake('遥控车', 0.5, 6), reach('10'), say('bingzhang', '发条上满了！', 'happy')),
  },
  items: {
    开门: judged('bingzhang', [
      { needs: [['1', '先挡门'], ['2', '先铺路']], warns: (what) => `等等，${what}！` },
      {
        after: '14',
        needs: [['3', '先挡门'], ['4', '这洞得荡过去']],
        // The word filled in is the one beside the missing deed: without 3 he says 等等，先挡门！ This
        // stage brings its own run, because he swings. The lamp turns from 22 to -20 while he
        // moves, and both take 0.48, or he would part from the bulb. His numbers are inside a mask
        // scaled to 0.65, so 395 to -444 is about 257 to -289 in the room. The bulb, 690 below a
        // hinge at x -30, goes from about 228 to -266.
        warns: (what) => `等等，${what}！`,
        done: [meanwhile(turnTo('拉着灯', -20, 0.48)), moveTo('bingzhang', { x: -444, y: 112 }, 0.48)],
      },
      { after: '13', needs: [['5', '门没堵'], ['6', '路没铺']], warns: (what) => `等等，${what}！` },
      { after: '12', needs: [['7', '窗帘'], ['8', '窗户']], warns: (what) => `窗外有人！${what}要关好！` },
    ]),
    侧翻桌子: [
      dropped('四楼门', { adds: ['1'] }, used('侧翻桌子'), sound('thud'), show('侧翻桌子挡'), say('bingzhang', '看不见我，看不见我…', 'sly')),
      dropped('四楼洞', {}, say('bingzhang', '太小，会掉下去的！')),
      dropped('bingzhang', {}, say('bingzhang', '别挡我，去挡门！')),
    ],
    长木板: [
      dropped('四楼洞', { adds: ['2'] }, used('长木板'), sound('thud'), show('长木板垫'), say('bingzhang', '桥有了！', 'happy')),
      dropped('四楼门', {}, say('bingzhang', '太窄，挡不住巨人！')),
      dropped('bingzhang', {}, say('bingzhang', '我扛不动，直接铺上！')),
    ],
    梳妆镜: [
      dropped('三楼门', { unless: ['3'], adds: ['3', '镜子挡墙'] }, used('梳妆镜'), sound('magic'), show('梳妆镜墙壁'), say('bingzhang', '臭美猫，照镜子去！', 'sly')),
      dropped('三楼洞', { unless: ['桌子垫洞'], adds: ['镜子垫洞'] }, used('梳妆镜'), sound('thud'), show('梳妆镜凹槽'), say('bingzhang', '踩镜子？肯定碎啊！', 'scared')),
      dropped('bingzhang', {}, say('bingzhang', '我不照，猫才爱照！')),
    ],
    凹陷处桌子完整: [
      dropped('三楼门', { unless: ['3'], adds: ['3'] }, used('凹陷处桌子完整'), sound('thud'), show('破桌子墙壁'), say('bingzhang', '晃是晃，能挡就行！', 'sly')),
      dropped('三楼洞', { unless: ['镜子垫洞'], adds: ['桌子垫洞'] }, used('凹陷处桌子完整'), sound('thud'), show('破桌子放'), say('bingzhang', '嘎吱…踩上去要散架！', 'scared')),
    ],
    灯: [
      dropped('bingzhang', { adds: ['4'] }, used('灯'), hide('deng'), show('拉着灯'), sound('boing'), say('bingzhang', '抓牢了，荡过去！', 'happy')),
      dropped('三楼洞', {}, say('bingzhang', '灯别垫洞，给我抓！')),
    ],
    斧子: [
      dropped('bingzhang', { adds: ['6'] }, used('斧子'), run('劈柜门')),
      dropped('书架', { adds: ['6'] }, used('斧子'), run('劈柜门')),
      dropped('二楼洞', {}, say('bingzhang', '斧头太小，去劈块木板！')),
    ],
    电线: [
      dropped('bingzhang', { if: ['怕电'], adds: ['触电'] }, used('电线'), letTouch(false), sound('sizzle'), play('bingzhang', '触电', 1.3), play('bingzhang', 'daiji'), hide('dian'), say('bingzhang', '啊——！！！', 'scared'), handOver(finish('jurenkan'))),
      dropped('bingzhang', { adds: ['怕电'] }, moveHome('电线', 0.1), say('bingzhang', '冒火花呢！我不抓！', 'scared')),
    ],
    铁锹: [
      dropped('碎石', { adds: ['9'] }, used('铁锹'), hide('碎石'), sound('crash'), say('bingzhang', '门口通了！', 'happy')),
      dropped('bingzhang', {}, say('bingzhang', '我打不过巨人！铲积木！', 'scared')),
    ],
    遥控车: [
      dropped('bingzhang', { if: ['10'], adds: ['11'] }, used('遥控车'), sound('slide'), say('bingzhang', '这车，我熟！', 'happy')),
      dropped('bingzhang', {}, say('bingzhang', '没上发条，先点它！')),
      dropped('碎石', {}, say('bingzhang', '没人开，撞不动！')),
    ],
  },
  states: {
    other: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12', '13', '14', '桌子垫洞', '镜子垫洞', '镜子挡墙', '怕电', '触电', WARNED],
  },
  won: [
    show('玩具店'),
    sound('bell'),
    moveTo('兵长回来', { x: 80, y: -90 }, 0.5),
    sound('thud'),
    say('甲兵', '兵长！欢迎回货架！', 'happy'),
    play('兵长回来', '惊讶', 0.9),
    play('小宝', '走'),
    moveTo('小宝', { x: 230, y: -425 }, 0.8),
    play('小宝', '欢呼'),
    say('小宝', '妈妈！再买一个！', 'happy'),
    play('兵长回来', '哭', 1.2),
  ],
  lost: [
    step({ type: 'stopAudio', value: '巨人走路声' }),
    wait(0.6),
    sound('fail'),
    popUp('失败'),
    regret.told,
    say('公主兵长', '又…又要当公主了…', 'sad'),
  ],
  revived: judgedAgain,
  roads: {
    win: [
      drag('侧翻桌子', '四楼门'),
      drag('长木板', '四楼洞'),
      tap('开门'),
      drag('梳妆镜', '三楼门'),
      drag('灯', 'bingzhang'),
      tap('开门'),
      swipe('书架', -200, 0),
      tap('双击柜门', 2),
      drag('斧子', 'bingzhang'),
      tap('开门'),
      swipe('右滑窗帘', 150, 0),
      tap('窗户打开'),
      drag('铁锹', '碎石'),
      tap('开门'),
    ],
    lose: [
      drag('侧翻桌子', '四楼门'),
      drag('长木板', '四楼洞'),
      tap('开门'),
      tap('凹陷处桌子'),
      drag('凹陷处桌子完整', '三楼门'),
      drag('梳妆镜', '三楼洞'),
      tap('开门', 2),
    ],
    revived: 3,
  },
});
