import { Level_15_246 } from '../../src/script/game/Game_15/Level_15_246';
import type { FigureRecord } from '../art/figure';
import { bookshelf, door, stool, table } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { mirror } from '../art/props';
import { room, type RoomKind } from '../art/rooms';
import { box, disc, down, line, path } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import { component, label, ref } from '../kit';
import {
  area, bubble, drag, dropped, finish, hide, judged, letTouch, level15, lines, loose, meanwhile, moveBy, moveTo, onSwipe,
  onTap, person, play, popUp, prop, put, say, shake, show, sound, swipe, tap, thing, wait, win, words, WARNED, type Thing,
} from '../kit/level';

const GROUND = -335;
const hole = draw(210, 90, path('M20 6H190L206 90H4z', down('#3a2c48', '#1c1428')), line('M20 6H190', '#6a5a78', 6));
const plank = draw(250, 34, box(0, 4, 250, 26, 6, '#d99a5a'), line('M20 16H230', '#b87a3f', 4));
const handle = draw(190, 96, box(0, 8, 190, 88, 26, '#2f9a5a'), box(0, 0, 190, 86, 26, '#4fc47a'));
const lamp = draw(90, 580, line('M45 0V510', '#8a92aa', 6), path('M6 540Q45 470 84 540z', '#ffb02e'), disc(45, 546, 16, '#fff1a8'));
const wire = draw(40, 580, line('M20 0V540', '#f2554a', 9), line('M12 540V576M28 540V576', '#c9d2e6', 7));
const rubble = draw(190, 110, [30, 84, 138, 58, 112].map((x, i) => box(x - 26, i < 3 ? 60 : 20, 50, 44, 8, ['#f2554a', '#3fa7d6', '#ffb02e', '#7fc94a', '#b98ae0'][i]!)));
const curtain = draw(200, 260, path('M0 0H200V250Q170 262 150 250T100 250T50 250T0 250z', '#e0708a'), line('M40 10V244M80 10V244M120 10V244M160 10V244', '#c2506c', 7), box(0, 0, 200, 14, 7, '#8a5440'));
const note = draw(420, 90, box(0, 4, 420, 86, 12, '#d9b45f'), box(0, 0, 420, 82, 12, '#fff4c8'));
const shelf = draw(700, 40, box(0, 0, 700, 34, 8, '#b9824f'));

type Storey = '四楼' | '三楼' | '二楼' | '一楼';
const giants: Readonly<Record<Storey, readonly [FigureRecord, string]>> = {
  四楼: [{ look: 'toddler' }, 'shou_z'],
  三楼: [{ look: 'girl', head: 'cat', hair: 'bald' }, 'kai_z'],
  二楼: [{ look: 'girl' }, 'e_z'],
  一楼: [{ look: 'mum' }, 'che_z'],
};

/** A floor seen from the open side of the doll's house, with somebody huge above it. */
function storey<const N extends Storey>(name: N, kind: RoomKind, seed: number): Record<N | `${N}${'巨人' | '巨人看' | '门' | '洞'}`, Thing> {
  const [giant, plays] = giants[name];
  return {
    [name]: prop(room(kind, { furnished: false, seed }), { hidden: name !== '四楼' }),
    [`${name}巨人`]: prop(headOf({ ...giant, mood: 'sly' }), { inside: name, x: -30, y: 428, width: 430 }),
    [`${name}巨人看`]: person({ ...giant, animations: { [plays]: 'angry' } }, { inside: name, x: -30, y: -190, anchorY: 0, size: 1.9, hidden: true, also: [plays] }),
    [`${name}门`]: prop(door({ width: 180, height: 320 }), { inside: name, x: -275, y: GROUND + 165 }),
    [`${name}洞`]: prop(hole, { inside: name, x: -70, y: GROUND - 30 }),
  } as Record<N | `${N}${'巨人' | '巨人看' | '门' | '洞'}`, Thing>;
}
const cover = { x: 130, y: GROUND + 70 };
const bridge = { x: -70, y: GROUND + 4 };
const below = (inside: Storey, x: number, width: number) => ({ inside, x, y: -545, width });

export default level15(246, {
  name: '玩具兵长大逃亡',
  title: '帮玩具兵长逃出娃娃屋',
  hint: [
    ['1', '巨人在看！先用小桌子挡住兵长。'],
    ['2', '地上有洞，拿尺子铺上。'],
    ['3', '猫最爱照镜子，把镜子拖给它！'],
    ['4', '凳子正好塞进洞里。'],
    ['5', '躲到书架后面去。'],
    ['6', '积木也能铺路。'],
    ['7', '把窗帘往右拉上。'],
    ['8', '用铲子铲走门口的积木堆。'],
    ['9', '气球或者遥控车，选一个给兵长！'],
  ],
  answer: ['四楼：桌子挡、尺子铺；三楼：镜子给猫、凳子填洞', '二楼：书架、积木；一楼：拉窗帘、铲积木', '气球或遥控车给兵长'],
  room: room('nursery', { furnished: false }),
  music: 'sneaky',
  data: { downTimeNum: 240 },
  script: component(Level_15_246, { textLabel: ref('便条字'), typingSpeed: 6, content: '先躲好，再铺路！' }),
  sounds: {
    惨叫声: { kind: 'tone', name: 'fall' },
    ...lines('baby', 'angry', '想往哪儿跑？'),
    ...lines('cat', 'sly', '找到你了喵！'),
    ...lines('girl', 'angry', '你跑不掉的！'),
    ...lines('woman', 'surprised', '这儿还有一个！'),
    ...lines('man', 'scared', '太高了，跳不下去！'),
  },
  things: {
    ...storey('一楼', 'livingRoom', 2),
    一楼洞: thing({ inside: '一楼', hidden: true }),
    碎石: prop(rubble, { inside: '一楼', x: -255, y: GROUND + 40 }),
    右滑窗帘: prop(curtain, { inside: '一楼', x: -60, y: -10 }),
    窗帘拉上: prop(curtain, { inside: '一楼', x: 130, y: GROUND + 120, hidden: true }),
    铁锹: prop(icon('spoon'), below('一楼', -200, 96)),
    气球: prop(icon('balloon'), below('一楼', 0, 96)),
    遥控车: prop(icon('racing-car'), below('一楼', 200, 120)),

    ...storey('二楼', 'study', 3),
    裸漏电线: prop(wire, { inside: '二楼', x: 240, y: 640, anchorY: 1, width: 34 }),
    电线: area({ inside: '二楼', x: 240, y: 130, width: 90, height: 120 }),
    书架门关: prop(bookshelf({ width: 160, height: 230 }), { inside: '二楼', x: cover.x, y: GROUND + 105, hidden: true }),
    二楼木板: prop(rubble, { inside: '二楼', ...bridge, y: GROUND - 25, width: 220, hidden: true }),
    书架: prop(bookshelf({ width: 160, height: 230 }), below('二楼', -110, 86)),
    积木: prop(rubble, below('二楼', 110, 130)),

    ...storey('三楼', 'bedroom', 4),
    挂着灯: prop(lamp, { inside: '三楼', x: 250, y: 680, anchorY: 1 }),
    灯: area({ inside: '三楼', x: 250, y: 140, width: 100, height: 120 }),
    梳妆镜墙壁: prop(mirror({ width: 150 }), { inside: '三楼', x: 40, y: 210, hidden: true }),
    凹陷处桌子完整: prop(stool({ width: 150 }), { inside: '三楼', x: bridge.x, y: GROUND - 45, hidden: true }),
    梳妆镜: prop(mirror({ width: 150 }), below('三楼', -110, 76)),
    凹陷处桌子: prop(stool({ width: 150 }), below('三楼', 110, 110)),

    ...storey('四楼', 'nursery', 5),
    侧翻桌子挡: prop(table({ width: 190, height: 130 }), { inside: '四楼', ...cover, angle: 90, hidden: true }),
    长木板垫: prop(plank, { inside: '四楼', ...bridge, hidden: true }),
    侧翻桌子: prop(table({ width: 190, height: 130 }), below('四楼', -110, 120)),
    长木板: prop(plank, below('四楼', 110, 190)),
    便条: prop(note, { inside: '四楼', x: 120, y: 150, zIndex: -1 }),
    便条字: thing({ inside: '便条', y: 4, width: 390, height: 70, color: 0x6a4a1a }, label('', { size: 40 })),

    兵长楼层: thing({}),
    兵长遮罩: thing({ inside: '兵长楼层', x: -145, y: GROUND + 128 }),
    bingzhang: person(
      { look: 'soldier', animations: { daiji: 'idle', tui: 'walk', dang: 'refuse' } },
      { inside: '兵长遮罩', x: 395, size: 0.6, plays: 'daiji', also: ['daiji', 'tui', 'dang'] },
    ),
    开门: prop(handle, { x: 250, y: -430, hidden: true }),
    开门字: words('冲！', { inside: '开门', y: 4, size: 48, color: 0xffffff }),
    失败: thing({ hidden: true }),
    兵长SayNode: bubble('bingzhang'),

    玩具店: prop(room('shop', { furnished: false }), { hidden: true, zIndex: 10 }),
    货架: prop(shelf, { inside: '玩具店', y: -215 }),
    甲兵: person('soldier', { inside: '玩具店', x: -250, y: -90, size: 0.62 }),
    乙兵: person('soldier', { inside: '玩具店', x: -90, y: -90, size: 0.62 }),
    兵长回来: person('soldier', { inside: '玩具店', x: 80, y: 700, size: 0.62 }),
    价签: prop(draw(150, 70, box(0, 0, 150, 70, 12, '#f8394b')), { inside: '玩具店', x: 80, y: -255 }),
    价签字: words('九块九', { inside: '价签', size: 36, color: 0xffffff }),
    小宝: person('toddler', { inside: '玩具店', x: 560, y: -400, size: 1.3 }),
  },
  start: [finish('提示字'), say('bingzhang', '巨人玩腻了我，快跑！', 'scared'), finish('楼层初始')],
  lists: {
    爬楼: [letTouch(false), sound('steps'), wait(2.7), finish('楼层初始')],
    fuhuo: [finish('楼层初始')],
    winGameAni1: [put('气球', { x: 300, y: 15 }), popUp('气球'), sound('whoosh'), say('bingzhang', '起飞！自由啦！', 'happy'), meanwhile(moveBy('气球', { y: 1300 }, 1)), moveBy('bingzhang', { y: 1300 }, 1), win()],
    winGameAni2: [put('遥控车', { x: 250, y: GROUND + 14 }), popUp('遥控车'), sound('slide'), say('bingzhang', '油门踩到底！自由啦！', 'happy'), meanwhile(moveBy('遥控车', { x: -900 }, 0.9)), moveBy('bingzhang', { x: -1000 }, 0.9), win()],
  },
  touches: {
    ...loose('侧翻桌子', '长木板', '梳妆镜', '凹陷处桌子', '书架', '积木', '铁锹', '气球', '遥控车'),
    四楼巨人: onTap(say('四楼巨人', '嗯？谁在动？')),
    三楼巨人: onTap(say('三楼巨人', '喵？')),
    二楼巨人: onTap(say('二楼巨人', '我的娃娃呢？')),
    一楼巨人: onTap(say('一楼巨人', '该收玩具了。')),
    右滑窗帘: onSwipe('Right', 110, sound('whoosh'), hide('右滑窗帘'), show('窗帘拉上'), finish('addState_7'), say('bingzhang', '拉上，谁也看不见！', 'happy')),
    碎石: onTap(shake('碎石', 0.3, 4), say('bingzhang', '门口全是积木！')),
  },
  items: {
    开门: judged('bingzhang', [
      { needs: ['1', '2'], warns: '等等，先躲好、铺好路！' },
      { after: '14', needs: ['3', '4'], warns: '猫还盯着呢！' },
      { after: '13', needs: ['5', '6'], warns: '没躲好，路也没铺！' },
      { after: '12', needs: ['7', '8'], warns: '拉窗帘！铲积木！' },
    ]),
    侧翻桌子: dropped('bingzhang', { adds: ['1'] }, hide('侧翻桌子'), sound('thud'), show('侧翻桌子挡'), say('bingzhang', '看不见我，看不见我…', 'sly')),
    长木板: dropped('四楼洞', { adds: ['2'] }, hide('长木板'), sound('thud'), show('长木板垫'), say('bingzhang', '桥有了！', 'happy')),
    梳妆镜: [
      dropped('三楼巨人', { adds: ['3'] }, hide('梳妆镜'), sound('magic'), show('梳妆镜墙壁'), say('三楼巨人', '好美的猫！是我喵！', 'happy')),
      dropped('三楼洞', {}, say('bingzhang', '镜子会踩碎的！', 'scared')),
    ],
    凹陷处桌子: dropped('三楼洞', { adds: ['4'] }, hide('凹陷处桌子'), sound('thud'), show('凹陷处桌子完整'), say('bingzhang', '刚刚好！', 'happy')),
    书架: dropped('bingzhang', { adds: ['5'] }, hide('书架'), sound('thud'), show('书架门关'), say('bingzhang', '读书，能救命。', 'sly')),
    积木: dropped('二楼洞', { adds: ['6'] }, hide('积木'), sound('thud'), show('二楼木板'), say('bingzhang', '硌脚，但能走！', 'happy')),
    铁锹: dropped('碎石', { adds: ['8'] }, hide('铁锹', '碎石'), sound('crash'), say('bingzhang', '门口通了！', 'happy')),
    气球: dropped('bingzhang', { adds: ['9'] }, hide('气球'), sound('boing'), say('bingzhang', '抓紧了！', 'happy')),
    遥控车: dropped('bingzhang', { adds: ['11'] }, hide('遥控车'), sound('slide'), say('bingzhang', '这车，我熟！', 'happy')),
  },
  states: { other: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '11', '12', '13', '14', WARNED] },
  won: [
    show('玩具店'),
    sound('bell'),
    moveTo('兵长回来', { x: 80, y: -90 }, 0.5),
    sound('thud'),
    say('甲兵', '兵长！欢迎回货架！', 'happy'),
    play('兵长回来', '惊讶', 0.9),
    play('小宝', '走'),
    moveTo('小宝', { x: 230, y: -400 }, 0.8),
    play('小宝', '欢呼'),
    say('小宝', '妈妈！再买一个！', 'happy'),
    play('兵长回来', '哭', 1.2),
  ],
  lost: [sound('fail'), show('失败'), say('bingzhang', '又…又要陪玩了…', 'sad')],
  roads: {
    win: [
      drag('侧翻桌子', 'bingzhang'),
      drag('长木板', '四楼洞'),
      tap('开门'),
      drag('梳妆镜', '三楼巨人'),
      drag('凹陷处桌子', '三楼洞'),
      tap('开门'),
      drag('书架', 'bingzhang'),
      drag('积木', '二楼洞'),
      tap('开门'),
      swipe('右滑窗帘', 170, 0),
      drag('铁锹', '碎石'),
      drag('气球', 'bingzhang'),
      tap('开门'),
    ],
    lose: [drag('长木板', '四楼洞'), tap('开门'), tap('开门')],
  },
});
