/*
 * Lets the player pick between two brides for a series of wishes, with objects on the stage that
 * bring out how the two differ. Touching an object, a lantern or a bride reveals something about
 * the left one, the right one or both, and one of two buttons then makes the pick. The script
 * class is handed those buttons and the number of wishes. Two-digit states stand for a pick, wish
 * first and side second, and both the win list and the regret lines use them. The evidence on the
 * stage, the win list and the regrets therefore have to agree on the side.
 */
import { Level_15_253, wishes } from '../../src/script/game/Game_15/Level_15_253';
import { rainCloud } from '../art/emblems';
import { fringe } from '../art/cast/lovers';
import type { FigureRecord } from '../art/figure';
import { icon, type IconName } from '../art/icons';
import { button as plate, well } from '../art/panels';
import { draw } from '../art/picture';
import { lantern } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { nothing, onHead } from '../art/wardrobe';
import { button, component, label, node, ref, sprite } from '../kit';
import {
  again, area, bone, bubble, darkness, finish, freely, handOver, hide, level15, lines, meanwhile, moveHome, moveTo, onTap, onTouch, person,
  play, popUp, prop, regrets, say, several, show, sound, tap, tapped, turnTo, wait,
} from '../kit/level';

/**
 * Places, evidence and buttons for the left bride all derive from this x, and those for the right
 * one from its mirror image. Keep using the two constants, or a clue may end up beside the wrong
 * bride.
 */
const LEFT = -190;
const RIGHT = 190;
/**
 * Nine entries make nine small figures in the gallery, 78 apart: the first stands at -312 and the
 * last at -312 + 8 * 78 = 312, so the row is centred. A tenth would stand at 390, beyond the
 * gallery's half width of 375.
 */
const waiting = ['甲', '乙', '丙', '丁', '戊', '己', '庚', '辛', '壬'] as const;
/**
 * The figures are told to play daiji, and this maps that name to the idle movement. The const
 * assertion keeps the strings as literal types instead of widening them to string.
 */
const looks = { look: 'bride', animations: { daiji: 'idle' } } as const;
/**
 * Index 0 is the left bride and index 1 the right one. Both records are used twice, for the figure
 * that walks and for the one that stands, so that the two look alike. The fringe of the second
 * matters to the story: it is the one that turns out to be glued on.
 */
const brides: readonly [FigureRecord, FigureRecord] = [{ ...looks, hair: 'bob', hairColour: 'chestnut' }, { ...looks, hair: 'fringe', hairColour: 'ink' }];
/** Nobody sees who comes next. */
const cloth = onHead(path('M0 -196Q92 -190 100 -96Q112 10 92 62Q0 96 -92 62Q-112 10 -100 -96Q-92 -190 0 -196z', '#e0243f'), line('M-90 44Q0 78 90 44', '#ffd54a', 9), disc(0, -66, 26, '#ffd54a'), disc(0, -66, 15, '#e0243f'));

/** They wait up there. */
const gallery = draw(750, 34, box(0, 0, 750, 34, 0, '#f0a9bd'), box(0, 0, 750, 20, 0, '#fff3f6'));
/** Between the two: what they can be tried with, and what shows then. */
const test = (name: IconName) => prop(well({ width: 130, height: 130 }), { y: 30, hidden: true }, node('sample', { width: 96, height: 96 }, sprite(icon(name))));
/**
 * Evidence that belongs to a test and is placed relative to it, unlike the clues that stand on the
 * stage by themselves. It starts hidden and pops up on touch. The four pieces made here are hidden
 * again by name in the revived list, so a new one needs adding there too.
 */
const found = (inside: string, name: IconName, x: number) => prop(icon(name), { inside, x, y: -50, width: 130, hidden: true });

/**
 * Uses the same record and the same size, 0.84, as the walking figure on that side, so one can
 * take the other's place without a change of looks. It starts hidden.
 */
const candidate = (inside: string, who: FigureRecord) => person(who, { inside, size: 0.84, plays: 'daiji', hidden: true });
/** What a test brings to light: tapped, it says more. */
const shown = (name: IconName, x: number, y: number) => prop(icon(name), { x, y, width: 110, hidden: true });
/**
 * The factor pushes the buttons outwards from the brides: 190 * 1.27 is about 241, so a plate 230
 * wide reaches from about 126 to 356 and stays inside the 375 of half the stage. The method name
 * is a plain string, so the compiler does not notice a misspelt one.
 */
const choice = (method: string, x: number) =>
  prop(plate({ width: 230, height: 104, colour: '#f0577a' }), { x: x * 1.27, y: -325, hidden: true }, button(method), node('字', { y: 6, color: 0xffffff }, label('就她！', { size: 54 })));

/**
 * Shared beginning for both lanterns. It leaves the darkness showing, so a list that spreads it
 * has to end by hiding 天黑, as both do after the bride's line.
 */
const lightsOut = [sound('click'), show('天黑')];

/**
 * The keys are the seven wrong picks. State 42 means the fourth wish and the right bride: the shoe
 * makes her faint, so its line speaks of smelly feet, while 41 stands in the win list. Changing
 * which bride suits a wish means changing the clue, the key here, the win list and the roads
 * together.
 */
const regret = regrets({
  speaker: 'xinlang',
  voice: 'man',
  lines: [
    { haveSates: ['11'], info: '要大长腿，她是小鸡腿！' },
    { haveSates: ['22'], info: '要小鸟依人，她是老鹰！' },
    { haveSates: ['31'], info: '胳膊像面条，咋扛米？' },
    { haveSates: ['42'], info: '我脚一臭，她就晕了！' },
    { haveSates: ['51'], info: '她也怕黑，谁去关灯？' },
    { haveSates: ['61'], info: '没暖气，她直打喷嚏！' },
    { haveSates: ['72'], info: '她的刘海，是粘上去的！' },
  ],
});

/**
 * The win road tries the objects before choosing, in the order of the wishes. The lose road
 * follows the same picks except for the fourth, where right instead of left gives 42. In the won
 * list the turn of -720 degrees, two full rounds, runs alongside the groom's flight because it is
 * wrapped in meanwhile. Both take 1.1, so they end together before the next groom moves in.
 */
export default level15(253, {
  name: '新郎要求真多',
  title: '听新郎的要求，先试再选新娘',
  hint: '先试再选：点中间的图标，或者点新娘、点灯笼，看谁符合他的要求，再按“就她”。',
  answer: ['说的不算，试了才算。', '试完再按“就她”！'],
  room: room('weddingHall'),
  music: 'festive',
  data: { downTimeNum: 150, talkInfos: regret.talks },
  script: component(Level_15_253, { leftBtn: ref('选左边'), rightBtn: ref('选右边'), optionNum: wishes.length }),
  sounds: { ...lines('man', 'happy', ...wishes), ...regret.sounds },
  tile: { xinniangzhan1: [0, 0], xinniangzhan2: [0, 0] },
  things: {
    楼台: prop(gallery, { y: 344 }),
    新娘待机: area({ y: 430, width: 10, height: 10 }),
    ...several(waiting, '候选', (_, i) => person({ look: 'bride', slots: { 盖头: { on: 'head', picture: cloth } } }, { inside: '新娘待机', x: -312 + i * 78, size: 0.33 })),
    新娘离开: area({ y: 430, width: 10, height: 10 }),
    灯笼1: prop(lantern({ width: 90, lit: true }), { x: -325, y: 40 }),
    灯笼2: prop(lantern({ width: 90, lit: true }), { x: 325, y: 40 }),
    左位: area({ x: LEFT, y: 35, width: 10, height: 10 }),
    右位: area({ x: RIGHT, y: 35, width: 10, height: 10 }),
    xinniangzhan1: area({ inside: '左位', x: -500, width: 10, height: 10 }),
    xinniangzhan2: area({ inside: '右位', x: 500, width: 10, height: 10 }),
    走来的左: person(brides[0], { inside: 'xinniangzhan1', size: 0.84, plays: '走' }),
    走来的右: person(brides[1], { inside: 'xinniangzhan2', size: 0.84, plays: '走' }),
    xinniang1: candidate('左位', brides[0]),
    xinniang2: candidate('右位', brides[1]),
    上滑裙子: test('dress'),
    短腿: found('上滑裙子', 'poultry-leg', LEFT),
    长腿: found('上滑裙子', 'leg-light', RIGHT),
    上滑新娘手臂: test('flexed-biceps'),
    细胳膊: found('上滑新娘手臂', 'spaghetti', LEFT),
    粗胳膊: found('上滑新娘手臂', 'mechanical-arm', RIGHT),
    鞋: test('running-shoe'),
    拖动新郎嘴: test('wind-face'),
    上滑新娘盖头: test('hair-pick'),
    拖动盖头1: shown('lion', LEFT, 20),
    拖动盖头2: shown('egg', RIGHT, 20),
    拖动刘海: prop(fringe, { x: RIGHT + 8, y: 122, width: 130, angle: -22, hidden: true }),
    xinlang: person(
      {
        look: 'groom',
        build: 'plump',
        hair: 'balding',
        animations: { daiji: 'idle' },
        bones: { 鞋: { on: 'torso' } },
        slots: { 鞋: { on: '鞋', picture: icon('running-shoe'), x: 90, y: 60, width: 120 }, 胳膊: { on: 'torso', picture: nothing } },
      },
      { y: -420, size: 0.74, plays: 'daiji' },
    ),
    上滑新郎手臂: shown('feather', 130, -430),
    下一位新郎: person({ look: 'groom', hair: 'curly' }, { x: -620, y: -420, size: 0.74 }),
    天黑: darkness,
    选左边: choice('clickBtnLeft', LEFT),
    选右边: choice('clickBtnRight', RIGHT),
    失败: prop(rainCloud(200), { y: -10, hidden: true }),
    新郎SayNode: bubble('xinlang', undefined, true),
    ...regret.things,
  },
  start: [bone('xinlang', '鞋', false), handOver(finish('startGame')), say('xinlang', '我要求不高，就一点点。', 'sly')],
  touches: {
    灯笼1: freely(onTap(...lightsOut, say('xinniang1', '啊！黑！妈妈！', 'scared'), hide('天黑'))),
    灯笼2: freely(onTap(...lightsOut, say('xinniang2', '黑？我上夜班的。'), hide('天黑'))),
    上滑裙子: again(onTouch(sound('slide'), meanwhile(popUp('短腿')), popUp('长腿'))),
    上滑新娘手臂: again(onTouch(sound('slide'), meanwhile(popUp('细胳膊')), popUp('粗胳膊'), popUp('上滑新郎手臂'))),
    上滑新郎手臂: onTap(say('xinlang', '我只扛得动这个。', 'sly')),
    鞋: again(
      onTouch(bone('xinlang', '鞋', true), sound('gasp'), play('xinniang2', '晕倒', 1), say('xinniang1', '怎么了？我没闻见。'), play('xinniang2', 'daiji')),
    ),
    拖动新郎嘴: again(
      onTouch(sound('wind'), meanwhile(play('xinniang1', '发抖')), say('xinniang1', '冷冷冷！阿嚏！', 'scared'), say('xinniang2', '凉快！我爱冬泳。', 'happy'), play('xinniang1', 'daiji')),
    ),
    上滑新娘盖头: again(onTouch(sound('slide'), meanwhile(popUp('拖动盖头1')), popUp('拖动盖头2'), popUp('拖动刘海'))),
    拖动盖头1: onTap(say('xinniang1', '头发？梳断三把梳子！', 'happy')),
    拖动盖头2: onTap(say('xinniang2', '…别掀！', 'scared')),
    拖动刘海: onTap(say('xinniang2', '我的刘海！那是粘的！', 'scared')),
    xinlang: onTap(say('xinlang', '我条件也不高！', 'sly')),
  },
  items: { xinniang1: tapped({}, moveHome('xinniang1', 0.1), say('xinniang1', '人家就想靠着你！', 'happy')), xinniang2: tapped({}, moveHome('xinniang2', 0.1), say('xinniang2', '来，你靠着我！', 'angry')) },
  states: { win: ['1', '12', '2', '21', '3', '32', '4', '41', '5', '52', '6', '62', '7', '71'] },
  won: [
    play('xinlang', '喜欢'),
    say('xinlang', '就是你了！嫁给我！', 'happy'),
    say('xinniang1', '你挑完了？该我挑了。', 'sly'),
    say('xinniang1', '会做饭吗？会洗碗吗？'),
    say('xinlang', '我会…我会泡面！', 'scared'),
    say('xinniang1', '不合适。下一位！', 'angry'),
    wait(0.3),
    sound('whoosh'),
    meanwhile(turnTo('xinlang', -720, 1.1)),
    moveTo('xinlang', { x: 620, y: 500 }, 1.1),
    moveTo('下一位新郎', { x: 0, y: -420 }, 0.8),
    say('下一位新郎', '我会八大菜系！', 'happy'),
    play('xinniang1', '喜欢', 1),
  ],
  lost: [show('失败'), meanwhile(play('xinlang', '哭')), say('xinlang', '娶错了！说好的不是这样！', 'sad'), regret.told, play('xinlang', '哭', 0.8)],
  revived: [hide('短腿', '长腿', '细胳膊', '粗胳膊')],
  roads: {
    win: [
      tap('上滑裙子'),
      tap('选右边'),
      tap('xinniang1'),
      tap('选左边'),
      tap('上滑新娘手臂'),
      tap('选右边'),
      tap('鞋'),
      tap('选左边'),
      tap('灯笼2'),
      tap('选右边'),
      tap('拖动新郎嘴'),
      tap('选右边'),
      tap('上滑新娘盖头'),
      tap('拖动盖头1'),
      tap('选左边'),
    ],
    lose: ['右', '左', '右', '右', '右', '右', '左'].map((side) => tap(`选${side as '左'}边`)),
    revived: 6,
  },
});
