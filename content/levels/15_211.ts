/*
 * Takes a coach's inspection up a building of four floors, where somebody on each floor has
 * something to hide. Dragged things and touched furniture change what a person wears or what
 * stands in the room, and reach the states 1 to 7. The door button hands the attempt over, and the
 * named lists hold the outcomes: the coach asks his question, the building moves down by a storey,
 * or he finds something out and the level is lost. Looks that must survive the hotpot steam exist
 * twice and are changed together.
 */
import { Level_15_211 } from '../../src/script/game/Game_15/Level_15_211';
import * as camp from '../art/cast/slimCamp';
import { bathtub, desk, drawer, locker, table } from '../art/furniture';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import { nothing } from '../art/wardrobe';
import { component } from '../kit';
import {
  area, bone, bubble, building, closed, darkness, doorSign, drag, fadeTo, finish, given, handOver, hide, LAST_DEED, letTouch,
  level15, lift, lines, lose, meanwhile, moveBy, moveHome, notice, onRelease, onTap, onTouch, person, play, popUp, prop,
  reach, regrets, run, say, several, shake, show, sound, STOREY, tap, tapped, touchable, wait, wear,
} from '../kit/level';

/**
 * The order is the order of the floors: building makes them into 一层 to 四层, inside which the other
 * things are placed. 爬楼 lowers the whole 楼 by one STOREY, so the next entry comes into view. The
 * first room also serves as the room of the level itself.
 */
const rooms = [
  room('bedroom', { furnished: false, wall: '#cfe3f7', seed: 2 }),
  room('livingRoom', { furnished: false, wall: '#f9dcc0', seed: 3 }),
  room('bedroom', { furnished: false, wall: '#f7d3e4', seed: 4 }),
  room('bathroom', { furnished: false, seed: 5 }),
] as const;

/**
 * The same table for the first three floors; the fourth has a lower one of its own. What lies on
 * it, and the drawers at the same x of -205, are placed in the room and not in the table, so they
 * do not follow if it is moved.
 */
const stand = (inside: string) => prop(table({ width: 320, height: 190, colour: '#b9824f' }), { inside, x: -205, y: -435 });

/**
 * Spread last into the three residents, so these values would win over an outfit written in one of
 * them. Change the colour here and all three change together.
 */
const camper = { wear: 'tshirt', colour: '#58c08a', build: 'plump' } as const;
/**
 * This look and the next two are each used twice, for the resident upstairs and for the trainee in
 * the office at the end. Keeping them as constants lets the player recognise the same three people
 * there.
 */
const boy = { look: 'man', hair: 'spiky', ...camper } as const;
const uncle = { look: 'uncle', hair: 'balding', ...camper } as const;
const aunt = { look: 'auntie', hair: 'bob', hairColour: '#4a3040', ...camper } as const;
/**
 * Dresses both the coach at the door and the one in his office. Only the first adds an animations
 * entry on top of it.
 */
const coach = { look: 'sportsman', build: 'plump', wear: 'tracksuit', colour: '#e0352f', hat: 'cap', hatColour: '#e0352f' } as const;
/**
 * Puts the residents of the first three floors on one spot. The touch areas 双击嘴巴 and 滑动头发 have the
 * same x of 45, and so has the paper that wipes the mouth, so they need to move along with it. The
 * courier stands in an area of his own and does not use this.
 */
const place = { x: 45, y: -215, size: 1.15, plays: 'daiji' } as const;
/**
 * du is the clip that the slots below look out for: it decides which of the doubled pictures are
 * seen and when the drool appears. Renaming it here means renaming it there and in the also lists.
 */
const moves = { daiji: 'idle', du: 'love' } as const;
/** What smells of food makes their mouths water, and what they wear on top may slip. */
const drool = { on: 'head', picture: camp.drool, during: ['du'] } as const;
/**
 * For a slot that is seen in each clip but du. It is the exact opposite of gassed, so of a pair
 * with both rules one half is always the right one to show.
 */
const calm = { except: ['du'] } as const;
/**
 * For the twin that takes over while du plays. The sweat, for example, is one picture in two
 * slots: 正常痕迹 gives way to 中毒痕迹 when the clip starts and comes back when it ends.
 */
const gassed = { during: ['du'] } as const;

/**
 * Touching is switched off before the coach appears, so nothing can be changed while he talks. The
 * steps leave him standing there: 爬楼 and both revival lists hide him again before the next knock.
 */
const comesIn = [letTouch(false), sound('door'), show('jiancha')];
/**
 * What a push at the door does once it counts. It names no outcome itself. On the first floor
 * without '1' and '2', the first push only adds 慌 and yilou begs for time; the next push finds 慌
 * and runs these steps. With both states reached they run at once.
 */
const knocked = [sound('click'), handOver(finish('updateGame'))];
/** As if nobody were at home. */
const lightsOut = [sound('click'), show('屋子变暗'), handOver(finish('房间伪人说话'))];
/** Inside a closed cupboard is what somebody hides. */
const opens = <const N extends string, const M extends string>(touched: N, door: M) =>
  onTouch<N | M, never, never>(hide(touched), sound('slide'), moveBy(door, { x: 150 }, 0.3), hide(door), moveHome(door, 0));
/**
 * Switches a look on or off in both of its versions. Drop one of the two and the picture would
 * vanish, or come back, as soon as du starts: with only 正常长耳朵 off, the sausages would show again
 * in the steam. The part is a plain string, so a misspelt one is not caught here; it has to match
 * a pair of bones listed on that person.
 */
const looks = <const N extends string>(who: N, part: string, on: boolean) => [bone(who, `正常${part}`, on), bone(who, `中毒${part}`, on)];
/**
 * Starting values for the people in the office, each of whom sets his own x and y after the
 * spread. The office as a whole is hidden until the ending, so the coach and the courier override
 * hidden and appear with it. The three trainees keep it and stay unseen until they pop up one by
 * one. With anchorY 0 the y is that of the feet.
 */
const faces = { x: 0, y: -230, anchorY: 0, hidden: true, inside: '教练办公室' } as const;
/**
 * One call gives both the things to place and the fields for the level component, and the two must
 * stay together. The board hangs inside 一层, so it leaves the view with that floor.
 */
const board = notice('减肥营：谁也不许偷吃！', { inside: '一层', x: -100, y: 430 }, { size: 36 });

/**
 * The keys are the numbers of the win states, so each line names the slip that belongs to that
 * deed. The result is used in four places: talks in data, then sounds, things, and told at the
 * start of lost. Half measures such as 创可贴, 剃须刀 or covering the mouth reach states under other,
 * which have no line here and do not count towards winning. The proper remedy hides the half
 * measure first, so 针线 removes 创可贴.
 */
const regret = regrets({
  speaker: 'jiancha',
  voice: 'man',
  mood: 'angry',
  lines: [
    ['1', '嘴上全是辣油！'],
    ['2', '一滴汗都没有，没练吧？'],
    ['3', '炸鸡桶藏在柜子里！'],
    ['4', '衬衫都撑破了！'],
    ['5', '耳朵后面夹着烤肠！'],
    ['6', '一嘴的奶油！'],
    ['7', '送奶茶的没藏好！'],
  ],
});

/**
 * The entries for 开门 run from the latest progress to the earliest, because states stay reached and
 * '1' with '2' would otherwise fit on the upper floors too. With '5' and '6' a push adds 四楼 and
 * knocks. The next one finds 四楼, adds 真开 and lets the courier plead; another finds 真开 and knocks.
 * Once the bathtub gives '7', a push knocks directly. revived lifts 慌 and 真开, so the pleading push
 * is there again. After his escape the courier is moved home while hidden, ready for fuhuo4楼 to
 * show him.
 */
export default level15(211, {
  name: '减肥营查房',
  title: '教练来查房，别露出偷吃的样子',
  hint: [
    ['1', '一嘴辣油！柜子里有纸巾，给他擦擦。'],
    ['2', '用喷壶喷他一脸汗，就像刚练完。捂嘴可捂不住！'],
    ['二楼', '嘴干净，又满头汗：开门！'],
    ['3', '柜子里的炸鸡桶，扣在头上当帽子！'],
    ['4', '衬衫撑破了，拉开抽屉找针线。创可贴粘不牢！'],
    ['三楼', '衬衫缝好了，开门！'],
    ['5', '耳朵后面藏着烤肠？用发夹卷起来，就是烫头！'],
    ['6', '满嘴奶油？抽屉里有黄瓜，贴上就是面膜！别用刮胡刀。'],
    ['四楼', '烤肠烫头，奶油面膜：开门！'],
    ['7', '浴缸后面的墙是新砌的？点一下浴缸！'],
    [LAST_DEED, '人都从地道跑了，放心开门！'],
  ],
  answer: ['一楼：纸巾、喷壶', '二楼：炸鸡桶、针线', '三楼：发夹、黄瓜', '四楼：推开浴缸'],
  room: rooms[0],
  music: ['恐怖关卡背景音乐', 'sneaky', 1],
  data: { downTimeNum: 240, talkInfos: regret.talks },
  script: component(Level_15_211, board.fields),
  sounds: {
    ...regret.sounds,
    男中毒: { kind: 'speech', text: '好香啊啊啊！', voice: 'man', mood: 'happy' },
    女中毒: { kind: 'speech', text: '好香啊啊啊！', voice: 'woman', mood: 'happy' },
    ...lines('man', 'surprised', '我嘞个豆！'),
    ...lines('man', 'happy', '没见过', '来的正好！'),
    ...lines('man', 'scared', '糟糕，这里也不安全！'),
    ...lines('man', 'calm', '我刚搬来，没见过'),
    ...lines('woman', 'angry', '这群烦人的家伙！'),
    ...lines('woman', 'calm', '没有印象'),
  },
  things: {
    ...building('楼', rooms),

    ...board.things,
    一楼门: closed('一层', '#5a86c9'),
    桌一: stand('一层'),
    龙虾: prop(icon('lobster'), { inside: '一层', x: -300, y: -305, width: 96 }),
    yilou: person(
      {
        ...boy,
        animations: { ...moves, jian_sh: 'talk-surprised', zc_sh: 'talk-happy' },
        bones: { 正常痕迹: { on: 'head' }, 中毒痕迹: { on: 'head' } },
        slots: {
          正常闭嘴: { on: 'head', pictures: { 正常尖牙嘴: camp.chilliMouth, 正常齐牙嘴: nothing, 捂嘴: camp.coveredMouth } },
          正常痕迹: { on: '正常痕迹', picture: camp.sweat, ...calm },
          中毒痕迹: { on: '中毒痕迹', picture: camp.sweat, ...gassed },
          口水: drool,
        },
      },
      { inside: '一层', ...place, also: ['daiji', 'du', 'jian_sh', 'zc_sh'] },
    ),
    双击嘴巴: area({ inside: '一层', x: 45, y: -135, width: 150, height: 90 }),
    磨牙: prop(icon('roll-of-paper'), { inside: '一层', x: 45, y: -105, width: 110, hidden: true }),
    画脸: prop(camp.mist, { inside: '一层', x: 30, y: -70, hidden: true }),
    完整马克笔: prop(camp.spray, { inside: '一层', x: 160, y: -70, width: 90, hidden: true }),
    吊柜一: prop(locker({ open: true }), { inside: '一层', x: -260, y: 10 }),
    锉刀: prop(icon('roll-of-paper'), { inside: '一层', x: -260, y: -42, width: 84 }),
    厨房门: prop(locker(), { inside: '一层', x: -260, y: 10 }),
    右滑厨房门: area({ inside: '一层', x: -260, y: 10, width: 190, height: 200 }),
    马克笔: prop(camp.spray, { inside: '一层', x: -125, y: -262, width: 76 }),
    马克笔笔筒里: prop(camp.jar, { inside: '一层', x: -125, y: -306 }),

    二楼门: closed('二层', '#c98653'),
    桌二: stand('二层'),
    二楼抽屉拉开: prop(drawer({ open: true }), { inside: '二层', x: -205, y: -405, hidden: true }),
    下滑二楼抽屉: prop(drawer(), { inside: '二层', x: -205, y: -405 }),
    erlou: person(
      {
        ...uncle,
        animations: { ...moves, shuohua: 'talk-scared' },
        bones: { 正常美瞳: { on: 'head' } },
        slots: {
          正常创可贴: {
            on: 'torso',
            pictures: { 正常小嘴巴: camp.burstShirt, 创可贴: camp.plasteredShirt, 缝合线: camp.sewnShirt },
            under: 'head',
            ...calm,
          },
          中毒小嘴巴: { on: 'torso', pictures: { 中毒小嘴巴: camp.burstShirt, 中毒缝合线: camp.sewnShirt }, under: 'head', ...gassed },
          正常美瞳: { on: '正常美瞳', picture: camp.bucketHat },
          口水: drool,
        },
      },
      { inside: '二层', ...place, also: ['daiji', 'du', 'shuohua'] },
    ),
    吊柜二: prop(locker({ open: true }), { inside: '二层', x: -260, y: 10 }),
    美瞳: prop(camp.bucket, { inside: '二层', x: -260, y: -30, width: 106 }),
    浴室门: prop(locker(), { inside: '二层', x: -260, y: 10 }),
    右滑浴室门: area({ inside: '二层', x: -260, y: 10, width: 190, height: 200 }),
    创可贴: prop(icon('adhesive-bandage', { recolour: { '#26c9fc': '#f2a96a', '#00a6ed': '#ffd9a8' } }), { inside: '二层', x: -130, y: -298, width: 92 }),
    抽屉针线: prop(icon('thread'), { inside: '二层', x: -205, y: -402, width: 60, hidden: true }),
    针线: prop(icon('thread'), { inside: '二层', x: -230, y: -298, width: 96, hidden: true }),

    三楼门: closed('三层', '#d76f98'),
    桌三: stand('三层'),
    sanlou: person(
      {
        ...aunt,
        animations: { ...moves, shuohua: 'talk-angry' },
        bones: {
          正常长耳朵: { on: 'head' },
          正常头发: { on: 'head' },
          正常耳骨钉: { on: 'head' },
          中毒长耳朵: { on: 'head' },
          中毒头发: { on: 'head' },
          中毒耳骨钉: { on: 'head' },
        },
        slots: {
          正常长耳朵: { on: '正常长耳朵', picture: camp.sausageEars, ...calm },
          正常头发: { on: '正常头发', picture: camp.hairOverEars, ...calm },
          正常耳骨钉: { on: '正常耳骨钉', picture: camp.sausageCurlers, ...calm },
          正常一字眉: {
            on: 'head',
            pictures: { 正常一字眉: camp.creamMouth, 面膜: camp.creamMask, 刮过: camp.shavedCream },
            ...calm,
          },
          中毒长耳朵: { on: '中毒长耳朵', picture: camp.sausageEars, ...gassed },
          中毒头发: { on: '中毒头发', picture: camp.hairOverEars, ...gassed },
          中毒耳骨钉: { on: '中毒耳骨钉', picture: camp.sausageCurlers, ...gassed },
          中毒一字眉: {
            on: 'head',
            pictures: { 中毒一字眉: camp.creamMouth, 中毒正常眉毛: camp.creamMask, 中毒眉茬: camp.shavedCream },
            ...gassed,
          },
          口水: drool,
        },
      },
      { inside: '三层', ...place, also: ['daiji', 'du', 'shuohua'] },
    ),
    滑动头发: area({ inside: '三层', x: 45, y: -60, width: 250, height: 110 }),
    蛋糕: prop(icon('shortcake'), { inside: '三层', x: -300, y: -298, width: 96 }),
    耳钉: prop(camp.hairpins, { inside: '三层', x: -200, y: -293, width: 94 }),
    剃须刀: prop(icon('razor'), { inside: '三层', x: -105, y: -298, width: 84 }),
    三楼抽屉拉开: prop(drawer({ open: true }), { inside: '三层', x: -205, y: -405, hidden: true }),
    下滑三楼抽屉: prop(drawer(), { inside: '三层', x: -205, y: -405 }),
    刮眉刀: prop(icon('cucumber'), { inside: '三层', x: -205, y: -385, width: 96, hidden: true }),

    四楼门: closed('四层', '#6aa06a'),
    裂缝: prop(camp.brokenWall, { inside: '四层', x: -235, y: -165 }),
    暗道: prop(camp.tunnel, { inside: '四层', x: -235, y: -165, hidden: true }),
    toukan: prop(camp.peeping, { inside: '四层', x: -235, y: -160, hidden: true }),
    四楼伪人: area({ inside: '四层', x: 75, y: -215, width: 10, height: 10 }),
    niunaigong: person(
      {
        look: 'courier',
        colour: '#ffb545',
        hatColour: '#ffb545',
        holds: 'bubble-tea',
        animations: { dou: 'idle' },
        slots: {
          白色身体: { on: 'torso', pictures: { 白色身体: nothing, 营服: camp.campShirt }, under: 'head' },
          正常头: { on: 'head', pictures: { 诡异头: nothing, 含糖: icon('lollipop') }, x: 34, y: 22, width: 60 },
        },
      },
      { inside: '四楼伪人', size: 1.12, plays: 'dou', also: ['dou'] },
    ),
    浴缸: prop(bathtub({ width: 270 }), { inside: '四层', x: -225, y: -330 }),
    右滑浴缸: area({ inside: '四层', x: -235, y: -240, width: 270, height: 330 }),
    桌四: prop(table({ width: 300, height: 130, colour: '#b9824f' }), { inside: '四层', x: -205, y: -540 }),
    衣服: prop(camp.hanging, { inside: '四层', x: -275, y: -425, width: 110 }),
    糖: prop(icon('lollipop'), { inside: '四层', x: -140, y: -430, width: 92 }),

    屋子变暗: darkness,
    jiancha: person({ ...coach, animations: { daiji: 'idle' } }, { x: 236, y: -5, size: 0.86, hidden: true, also: ['daiji'] }),
    门外: area({ x: 240, y: 62, width: 210, height: 440, voice: 'man' }),
    ...regret.things,
    ...doorSign(),
    duqi: prop(camp.hotpotSteam, { x: 30, y: -170, opacity: 0 }),
    失败: prop(icon('running-shoe'), { x: 190, y: -480, width: 180, hidden: true }),
    一楼伪人SayNode: bubble('yilou'),
    二楼伪人SayNode: bubble('erlou'),
    三楼伪人SayNode: bubble('sanlou'),
    四楼伪人SayNode: bubble('niunaigong'),

    教练办公室: prop(room('bossOffice', { furnished: false }), { hidden: true }),
    教练: person(coach, { ...faces, x: 205, y: -390, hidden: false, size: 1.15 }),
    奶茶哥: person({ look: 'courier', colour: '#ffb545', hatColour: '#ffb545', holds: 'bubble-tea' }, { ...faces, x: -180, y: -292, hidden: false }),
    办公桌: prop(desk({ width: 430, height: 230 }), { inside: '教练办公室', x: -150, y: -370 }),
    ...several(['1', '2', '3', '4', '5'], '奶茶', (_, i) => prop(icon('bubble-tea'), { inside: '教练办公室', x: -310 + i * 80, y: -205, width: 96 })),
    ...several(['1', '2', '3', '4'], '高处奶茶', (_, i) => prop(icon('bubble-tea'), { inside: '教练办公室', x: -270 + i * 80, y: -118, width: 96 })),
    学员一: person(boy, { ...faces, x: -260, y: -800 }),
    学员二: person(uncle, { ...faces, x: -30, y: -820 }),
    学员三: person(aunt, { ...faces, x: 240, y: -800 }),
  },
  start: [letTouch(false), finish('startGame'), finish('提示字'), wait(0.9), sound('knock'), say('门外', '查房！谁点了奶茶？', 'angry'), lightsOut],
  lists: {
    敲门: [letTouch(false), sound('knock'), wait(0.4), lightsOut],
    询问一楼: [reach('二楼'), comesIn, say('jiancha', '练得好！见过送奶茶的吗？', 'happy'), finish('询问牛奶')],
    询问: [reach('三楼'), comesIn, say('jiancha', '挺潮！见过送奶茶的吗？', 'surprised'), finish('询问牛奶')],
    爬楼: [letTouch(false), hide('jiancha'), sound('steps'), moveBy('楼', { y: -STOREY }, 0.9), run('敲门')],
    喷毒气: [
      comesIn,
      sound('wind'),
      fadeTo('duqi', 235, 0.5),
      wait(0.6),
      fadeTo('duqi', 60, 0.4),
      say('jiancha', '火锅味一喷，全露馅！', 'sly'),
      lose(),
    ],
    询问牛奶工: [comesIn, say('jiancha', '新来的？奶茶还拿着呢！', 'angry'), lose()],
    抓捕: [comesIn, say('jiancha', '送奶茶的！可抓到你了！', 'angry'), lose()],
    fuhuo: [letTouch(false), hide('jiancha'), (['双击嘴巴', '右滑厨房门', '右滑浴室门', '下滑二楼抽屉', '下滑三楼抽屉', '滑动头发'] as const).map((name) => touchable(name, true)), run('敲门')],
    fuhuo4楼: [letTouch(false), hide('jiancha'), touchable('右滑浴缸', true), show('niunaigong', '裂缝'), run('敲门')],
  },
  touches: {
    告示: onTap(shake('告示', 0.3, 3), say('yilou', '我没偷吃！…嗝。', 'scared')),
    yilou: onTap(say('yilou', '我这就去练！…嗝。', 'scared')),
    erlou: onTap(say('erlou', '这衣服，洗缩水了！', 'sly')),
    sanlou: onTap(say('sanlou', '我就闻了闻！', 'scared')),
    niunaigong: onTap(say('niunaigong', '三十杯！手都拎酸了！', 'sad')),
    双击嘴巴: onTouch(
      hide('双击嘴巴'),
      sound('slap'),
      wear('yilou', '正常闭嘴', '捂嘴'),
      reach('闭嘴'),
      say('yilou', '唔！（捂不了多久）'),
    ),
    龙虾: onRelease(shake('龙虾', 0.4, 12), say('yilou', '那是我养的宠物！', 'sly')),
    蛋糕: onRelease(shake('蛋糕', 0.4, 8), say('sanlou', '摆设！那是摆设！', 'scared')),
    下滑二楼抽屉: onTouch(hide('下滑二楼抽屉'), sound('slide'), show('二楼抽屉拉开', '抽屉针线'), wait(0.3), hide('抽屉针线'), popUp('针线')),
    下滑三楼抽屉: onTouch(hide('下滑三楼抽屉'), sound('slide'), show('三楼抽屉拉开'), popUp('刮眉刀')),
    右滑厨房门: opens('右滑厨房门', '厨房门'),
    右滑浴室门: opens('右滑浴室门', '浴室门'),
    滑动头发: onTouch(
      hide('滑动头发'),
      sound('slide'),
      looks('sanlou', '头发', true),
      reach('头发'),
      say('sanlou', '头发盖着…它在滴油！', 'scared'),
    ),
    右滑浴缸: onTouch(
      hide('右滑浴缸'),
      sound('slide'),
      moveBy('浴缸', { x: 210 }, 0.5),
      hide('裂缝'),
      show('暗道'),
      sound('gasp'),
      say('niunaigong', '地道！我先撤！', 'happy'),
      play('niunaigong', '跑'),
      moveBy('niunaigong', { x: -300, y: 20 }, 0.5),
      hide('niunaigong'),
      moveHome('niunaigong', 0),
      play('niunaigong', 'dou'),
      popUp('toukan'),
      reach('7'),
    ),
  },
  items: {
    // The first push at the door only startles whoever is not ready.
    开门: [
      tapped({ if: ['7'] }, ...knocked),
      tapped({ if: ['真开'] }, ...knocked),
      tapped({ if: ['四楼'], adds: ['真开'] }, say('niunaigong', '别开！先把我弄出去！', 'scared')),
      tapped({ if: ['5', '6'], adds: ['四楼'] }, ...knocked),
      tapped({ if: ['慌'] }, ...knocked),
      tapped({ if: ['1', '2'] }, ...knocked),
      tapped({ adds: ['慌'] }, say('yilou', '别开！我还没藏好！', 'scared')),
    ],
    锉刀: given('锉刀', 'yilou', '1', hide('双击嘴巴'), show('磨牙'), sound('rub'), shake('磨牙', 0.6, 16), hide('磨牙'), wear('yilou', '正常闭嘴', '正常齐牙嘴'), say('yilou', '擦完了，能再舔一口吗？', 'happy')),
    马克笔: given('马克笔', 'yilou', '2', show('完整马克笔', '画脸'), sound('splash'), shake('完整马克笔', 0.5, 8), hide('完整马克笔', '画脸'), looks('yilou', '痕迹', true), say('yilou', '呼…练了一晚上！', 'sly')),
    美瞳: given('美瞳', 'erlou', '3', sound('pop'), bone('erlou', '正常美瞳', true), say('erlou', '今年最流行渔夫帽！', 'happy')),
    创可贴: given('创可贴', 'erlou', '创可贴', sound('slap'), wear('erlou', '正常创可贴', '创可贴'), say('erlou', '别让我吸气，会崩的！', 'scared')),
    针线: given('针线', 'erlou', '4', hide('创可贴'), sound('cut'), wear('erlou', '正常创可贴', '缝合线'), say('erlou', '瘦了！一下瘦了两圈！', 'happy')),
    耳钉: given(
      '耳钉',
      'sanlou',
      '5',
      hide('滑动头发'),
      sound('click'),
      looks('sanlou', '长耳朵', false),
      looks('sanlou', '头发', false),
      looks('sanlou', '耳骨钉', true),
      say('sanlou', '烤肠烫头，自带香味！', 'happy'),
    ),
    剃须刀: given('剃须刀', 'sanlou', '剃须刀', sound('rub'), wear('sanlou', '正常一字眉', '刮过'), say('sanlou', '奶油又不是胡子！', 'scared')),
    刮眉刀: given('刮眉刀', 'sanlou', '6', hide('剃须刀'), sound('bubbles'), wear('sanlou', '正常一字眉', '面膜'), say('sanlou', '奶油面膜，能吃的！', 'happy')),
    衣服: given('衣服', 'niunaigong', '衣服', sound('pop'), wear('niunaigong', '白色身体', '营服'), say('niunaigong', '可教练认得我呀！', 'scared')),
    糖: given('糖', 'niunaigong', '糖', sound('pop'), wear('niunaigong', '正常头', '含糖'), say('niunaigong', '甜！能带我出去吗？')),
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7'], other: ['闭嘴', '创可贴', '剃须刀', '头发', '衣服', '糖', '慌', '二楼', '三楼', '四楼', '真开'] },
  won: [
    comesIn,
    say('jiancha', '人呢？！地道？追！', 'surprised'),
    hide('jiancha'),
    show('教练办公室'),
    play('教练', '惊讶'),
    say('奶茶哥', '教练，您点的三十杯！', 'happy'),
    meanwhile(popUp('学员一')),
    meanwhile(popUp('学员二')),
    popUp('学员三'),
    sound('gasp'),
    play('学员一', '生气'),
    play('学员二', '生气'),
    play('学员三', '生气'),
    say('学员二', '原来是你点的？！', 'angry'),
    say('教练', '我…替你们试试毒…', 'scared'),
    play('教练', '害羞'),
    wait(0.8),
  ],
  lost: [regret.told, popUp('失败'), say('jiancha', '罚跑五公里！', 'angry'), wait(0.3)],
  revived: [lift('慌'), lift('真开'), handOver(wait(0))],
  roads: {
    win: [
      tap('右滑厨房门'),
      drag('锉刀', 'yilou'),
      drag('马克笔', 'yilou'),
      tap('开门'),
      tap('右滑浴室门'),
      drag('美瞳', 'erlou'),
      tap('下滑二楼抽屉'),
      drag('针线', 'erlou'),
      tap('开门'),
      drag('耳钉', 'sanlou'),
      tap('下滑三楼抽屉'),
      drag('刮眉刀', 'sanlou'),
      tap('开门'),
      tap('右滑浴缸'),
      tap('开门'),
    ],
    lose: [tap('双击嘴巴'), tap('开门'), tap('开门')],
  },
});
