/*
 * Hands level15 a description of a game in which a nurse slides left or right before eight
 * windows, each offering two options. The windows, their right sides and the regrets share one
 * order, so an index means the same question in each of them. The poster figure and the nurse are
 * built from one model: the first is dressed straight away in the finished look, while the second
 * starts without the added parts. The endings move the holder 女主, and the nurse inside it goes
 * along.
 */
import { Skeleton } from '#engine';
import { Level_15_279 } from '../../src/script/game/Game_15/Level_15_279';
import { cut } from '../art/cast/dressing';
import { jacket, nurseBones, nurseSlots, PALE, top } from '../art/cast/nightNurse';
import { headOf } from '../art/wardrobe';
import { icon } from '../art/icons';
import { draw, type Picture } from '../art/picture';
import { playingCard } from '../art/props';
import { room } from '../art/rooms';
import { disc, oval } from '../art/shapes';
import { component, ref } from '../kit';
import {
  bone, choice, drag, freely, gateFrame, halves, headOnly, hide, level15, moveTo, onTap, pause, person, play, prop, put,
  readyGo, regrets, say, show, slides, sound, tap, thing, wear, type Option,
} from '../kit/level';

/**
 * Both hair options pass through the same four crop numbers, so the two heads are framed alike in
 * window 5. Inside the function the name hair means the parameter, not this helper.
 */
const hair = (hair: 'wavy' | 'fringe', hairColour: 'chestnut' | 'ink') => cut(headOf({ look: 'woman', hair, hairColour }), 30, 0, 260, 300);
/**
 * One crop for both garments of window 6, so the sweater and the jacket fill their halves equally.
 */
const worn = (picture: Picture) => cut(picture, 95, 30, 210, 200);
/**
 * Later shapes lie over earlier ones, so the white puffs go first and the compact covers their
 * lower parts. The two large ovals have one size and sit 10 units apart, which leaves the darker
 * one visible as a rim.
 */
const powder = draw(
  180,
  170,
  [[30, 40, 18], [150, 34, 22], [118, 16, 14], [66, 20, 16]].map(([x, y, size]) => disc(x!, y!, size!, '#ffffffc0')),
  oval(90, 128, 78, 36, '#e0729a'),
  oval(90, 118, 78, 36, '#ffb3cc'),
  oval(90, 116, 62, 26, '#fff3ea'),
  oval(90, 84, 48, 36, '#fff8f2'),
  oval(90, 62, 20, 10, '#ff8dae'),
);
/** The woman on the poster would take the one that the level's script knows. */
const windows: readonly (readonly [Option, Option])[] = [
  [['练瑜伽', 'person-in-lotus-position'], ['举大石头', 'rock']],
  [['晒一会儿', 'sun-behind-cloud'], ['晒一整天', 'sun']],
  [['再扑三斤粉', powder], ['好好洗脸', 'soap']],
  [['淡淡的妆', 'cherry-blossom'], ['大红唇', 'mouth']],
  [['大波浪', hair('wavy', 'chestnut')], ['齐刘海', hair('fringe', 'ink')]],
  [['毛线衣', worn(top('sweater', 'slim', '#ffc4d6'))], ['皮夹克', worn(jacket('slim'))]],
  [['短裤', icon('shorts', { recolour: { '#6afcac': '#4f4670', '#00d26a': '#3a3350' } })], ['牛仔裤', 'jeans']],
  [['菜刀', 'kitchen-knife'], ['板砖', 'brick']],
];
/**
 * The side to stand on at each window, in the order of windows: 左 is the first option of a pair
 * and 右 the second. The third entry is 右, so it picks 好好洗脸, which is also what the third regret is
 * about. Here only the win road reads this list.
 */
const sides = ['左', '左', '右', '右', '左', '右', '左', '右'] as const;

/**
 * Height of the holder's lower edge, since its anchorY is 0. The endings and the revive use it
 * too, so that she moves sideways without leaving the ground.
 */
const floor = -540;
/**
 * The first argument must be the name of the holder declared in things. Both the things and the
 * touches that come back have to be spread into the level.
 */
const ways = halves('女主', floor);

/** She is pale and bald, and wears whatever the slots say. */
const model = { look: 'woman', hair: 'bald', skin: PALE, marks: ['lashes'], wear: 'vest', bones: nurseBones, slots: nurseSlots } as const;

/**
 * Only the blank card: the woman on it is a person of her own, so that she can answer a tap.
 * Whatever hides one must hide the other, as the winning scene does.
 */
const poster = playingCard({ width: 150 });
/** What eight right answers make of the nurse. */
const goal = {
  胖身体正常白: '瘦身体正常白',
  高跟鞋脚正常白: '高跟鞋脚正常白',
  脸正常白: '脸正常白',
  海报素颜待机五官: '女主御姐妆正常白',
  温柔发型: '大波浪发型',
  针织衫瘦: '吊带皮夹克瘦',
  短裤瘦: '短裤瘦',
  板砖正常白瘦: '板砖正常白瘦',
} as const;
/** What she has not got at the start. */
const added = ['短裤瘦', '板砖惨白壮', '女主素颜', '大波浪发型'] as const;

/**
 * Keep these in the order of windows, one line for each. The talks, sounds and things go to three
 * places in the level, and told is the step that speaks in the losing scene.
 */
const regret = regrets({
  speaker: '护士',
  voice: 'woman',
  lines: [
    '都怪没练瑜伽，不像她！',
    '都怪晒过了头，不像她！',
    '都怪没好好洗脸！',
    '都怪没涂大红唇！',
    '都怪没烫大波浪！',
    '都怪没穿皮夹克！',
    '都怪没换上短裤！',
    '都怪没拿板砖！',
  ],
});

/**
 * Its waits step stands before the nurse's two opening lines, and for that reason both roads begin
 * with a tap on 开始.
 */
const begin = readyGo();

/**
 * In the winning scene the building site has zIndex 10, the foreman 11 and the nurse's holder 12,
 * so the site covers the street while both figures stay in front of it. The wear steps name a slot
 * first and a picture second: undone puts 胖身体惨白 back into the slot 胖身体正常白. Parts in added are
 * hidden both in start and in undone, so a new part belongs in that list.
 */
export default level15(279, {
  name: '夜班护士变御姐',
  title: '照着海报，变成飒爽御姐',
  hint: '看看左上角的海报：每次站到海报姐姐会选的那一边，一样也别错！',
  answer: ['海报姐姐身材瘦、脸色好，', '手里还拎着一块板砖。'],
  room: room('crossing', { time: 'night', seed: 3 }),
  music: 'sneaky',
  data: { downTimeNum: 240, talkInfos: regret.talks },
  script: component(Level_15_279, { XiaoJiang: ref('护士', Skeleton) }),
  sounds: regret.sounds,
  things: {
    ...begin.things,
    // Below the line that tells how to play.
    海报纸: prop(poster, { x: -265, y: 280, width: 200, height: 300 }),
    海报姐姐: person({ ...model, hair: 'wavy', hairColour: 'chestnut', mood: 'sly' }, { x: -265, y: 152, anchorY: 0, size: 0.62 }),
    ...regret.things,
    ...ways.things,
    玻璃窗: thing({ y: -60, scale: 0.5, hidden: true }, gateFrame('#f06a9b'), windows.map((pair, i) => choice(`${i + 1}`, pair))),
    女主: thing({ y: floor, width: 240, height: 400, anchorY: 0, zIndex: 12 }),
    护士: person(model, { inside: '女主', anchorY: 0, size: 0.92 }),
    鬼: person('ghost', { x: 560, y: -450, anchorY: 0 }),
    工地: prop(room('site'), { hidden: true, zIndex: 10 }),
    工头: person('worker', { x: 190, y: -450, anchorY: 0, hidden: true, zIndex: 11 }),
  },
  start: [
    headOnly('海报姐姐'),
    (['围裙壮', '护士帽子'] as const).map((each) => bone('海报姐姐', each, false)),
    Object.entries(goal).map(([slot, picture]) => wear('海报姐姐', slot, picture)),
    headOnly('护士'),
    added.map((each) => bone('护士', each, false)),
    begin.waits,
    say('护士', '点一边！错一样就不像了！', 'happy'),
    say('护士', '我要变飒，像海报那样！', 'happy'),
  ],
  touches: {
    ...begin.touches,
    女主: slides,
    ...ways.touches,
    海报姐姐: freely(onTap(say('海报姐姐', '姐不淡，姐很辣。', 'sly'))),
  },
  lists: { chushi: [play('护士', '待机')] },
  won: [
    moveTo('女主', { x: -150, y: floor }, 0.3),
    play('护士', '得意', 0.8),
    say('护士', '飒不飒？找工作去！', 'happy'),
    sound('whoosh'),
    hide('海报姐姐', '海报纸'),
    show('工地', '工头'),
    moveTo('工头', { x: 170, y: -450 }, 0.1),
    say('工头', '砖都自己带了？好员工！', 'happy'),
    sound('thud'),
    say('工头', '今天先搬三千块！', 'happy'),
    play('护士', '惊讶', 0.4),
    say('护士', '做鬼那会儿，不用上班！', 'sad'),
  ],
  lost: [
    regret.told,
    moveTo('女主', { x: -150, y: floor }, 0.3),
    play('鬼', '偷偷走'),
    moveTo('鬼', { x: 200, y: -450 }, 0.8),
    say('鬼', '同事，下班了…', 'happy'),
    play('鬼', '惊讶', 0.5),
    say('鬼', '鬼啊——！', 'scared'),
    play('鬼', '跑'),
    moveTo('鬼', { x: 560, y: -450 }, 0.4),
    play('护士', '难过', 0.8),
  ],
  undone: [
    added.map((each) => bone('护士', each, false)),
    wear('护士', '胖身体正常白', '胖身体惨白'),
    wear('护士', '高跟鞋脚正常白', '高跟鞋脚惨白'),
    wear('护士', '针织衫瘦', '护士服胖'),
    wear('护士', '围裙胖', '围裙胖'),
    wear('护士', '脸正常白', '脸惨白'),
  ],
  revived: [put('鬼', { x: 560, y: -450 }), put('女主', { x: 0, y: floor })],
  roads: {
    win: [tap('开始'), ...sides.map((side, i) => drag('女主', `${i + 1}${side}`, 1))],
    lose: [tap('开始'), pause(95)],
  },
});
