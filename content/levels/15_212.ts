/*
 * Defines a four-storey gallery puzzle in which the person in each picture frame is dressed to
 * match the postcard beside it. The constants hold what the floors share, and the call at the end
 * ties them to the script Level_15_212 through named things, step lists and states. A right drop
 * or tap records a state such as 2_3 and shows the door sign. The lists start1 to start4 open a
 * floor, 下一层 slides the building by one STOREY and reports start, and error leads to the loss.
 * Hints, regrets and item rules share the state names, so a rename must reach them all.
 */
import { Level_15_212 } from '../../src/script/game/Game_15/Level_15_212';
import * as gallery from '../art/cast/gallery';
import { locker, table } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { nothing } from '../art/wardrobe';
import { component } from '../kit';
import {
  area, bone, building, closed, doorSign, drag, dropped, fadeTo, finish, freely, given, handOver, hide, letTouch, level15,
  lose, meanwhile, moveBy, notice, onTake, onTap, onTouch, part, person, play, popUp, prop, reach, regrets, say, shake, show,
  sound, STOREY, tap, tapped, tell, touchable, used, wait, wear,
} from '../kit/level';

/**
 * Only the wall colour differs between floors. The room comes unfurnished because frame, postcard
 * and stand are placed one by one as props.
 */
const hall = (wall: string) => room('boutique', { furnished: false, wall });
/**
 * One hall per storey, all handed to building('馆', halls), while halls[0] also serves as the
 * level's own room. Another storey would need more than a colour here: each floor also has its
 * door, its start list and its win state.
 */
const halls = [hall('#d9b8a4'), hall('#b9c9d6'), hall('#cfc2dc'), hall('#c4d6b4')] as const;

/**
 * Horizontal centre of the painting on each floor. Frame, sitter, dressing areas and the lamp on
 * 三层 all take their x from it and shift together. The left column at x -292 does not follow: a
 * dressing area 230 wide begins at -155, and the stand, 160 wide, ends at -212.
 */
const middle = -40;
/**
 * The frame is more than decoration on 二层: the finished hat is dropped on 画框2 and not on erceng,
 * so that name must remain something a prop can land on.
 */
const frameOn = (inside: string, scenery: Picture) => prop(scenery, { inside, x: middle, y: -195 });
/**
 * The small props are not children of this table. They have their own positions around y -320, so
 * moving or resizing the stand means moving 面具, 树枝剪, 气垫 and the others too.
 */
const stand = (inside: string) => prop(table({ width: 160, height: 170, colour: '#b9824f' }), { inside, x: -292, y: -445 });
/**
 * The four postcards share this place, and only their floor differs. A card 140 wide covers x -362
 * to -222, which leaves 15 units before the board on 一层, 330 wide around -42, begins at -207.
 */
const onWall = { x: -292, y: 250, width: 140 } as const;
/** Where somebody in a frame can be dressed: all of him. */
const body = (inside: string) => area({ inside, x: middle, y: -197, width: 230, height: 520 });
/**
 * Placement of the four sitters. plays names a clip, so whoever is placed with this must define
 * daiji among the animations. The tap areas c1 and c2 have the same centre and cover the sitter:
 * the bucket hides c1 and the cape hides c2, which leaves the sitter's own tap line to answer.
 */
const inFrame = { x: middle, y: -222, size: 1.12, plays: 'daiji' } as const;
/**
 * Gives the stock idle movement the clip name daiji. The key is repeated in inFrame and in the
 * also lists of the sitters and zhuanye, so it can only be renamed in all of them together.
 */
const idle = { daiji: 'idle' } as const;

/**
 * Used for the postcard on 一层 and again for 真迹一 in the ending, so the original who comes back
 * matches the card the player copied. The ending only adds sunglasses and a drink.
 */
const mona = { look: 'woman', hair: 'long', hairColour: 'ink', wear: 'gown', colour: '#5f6340' } as const;
/**
 * 真迹二 spreads this look and then sets wear to swimmer. The later key wins, so the spread has to
 * stay first; hair and colour carry over from here.
 */
const rider = { look: 'man', hair: 'short', wear: 'tuxedo', colour: '#3f5f9f' } as const;
/**
 * The bald head leaves no hair to show around the turban, which the postcard and 真迹三 add as a
 * picture along with the pearl. sanceng gets the same two pictures: 3_1 swaps 疤痕 for 头巾, and 3_4
 * swaps 无 for 鸡蛋.
 */
const girl = { look: 'woman', hair: 'bald', wear: 'gown', colour: '#b98a3f' } as const;
/**
 * The look itself has no wings; 真迹四 adds them in a slot of its own. siceng needs five states to
 * match, 4_1 to 4_5, and 4_4 is the one that takes something away, his beard.
 */
const cherub = { look: 'toddler', hair: 'curly', hairColour: 'blond' } as const;

/**
 * Standing place of an original in the ending. With anchorY 0 the y is that of the feet, so the
 * toddler and the adults share one ground line at -615. There is no inside, so they are not
 * carried along when 馆 moves, and they stay hidden until won pops them up.
 */
const back = (x: number) => ({ x, y: -615, anchorY: 0, size: 0.8, hidden: true });
/**
 * Opening steps of start1 to start4. Touch goes off first, and each start list turns it on again
 * after its own resets. zhuanye is hidden here because error leaves him on screen. The six names
 * are exactly the things with an onTouch or onTake handler, on whichever floor, so a new handler
 * of that kind needs its name added. touchable restores the touch only; it does not show a hidden
 * picture.
 */
const afresh = [
  letTouch(false),
  hide('zhuanye'),
  (['卫生间门', '柜门', '衣服缺', '帽子缺', '药箱关', 's4_4'] as const).map((name) => touchable(name, true)),
];
/** The door can be opened as soon as something has been tried. */
const tried = show('开门');
/**
 * Shared by both rules for dropping the dummy on s4_5. Either way 4_5 is added and only the spoken
 * line depends on 4_4: with the beard gone siceng is pleased, otherwise he says it is in the way,
 * and 4_4 is still to be done. Hiding c4_5 ends the tap line about his empty mouth.
 */
const sucks = [used('口罩道具'), hide('s4_5', 'c4_5'), sound('pop'), wear('siceng', '嘴', '奶嘴'), tried];
/**
 * notice returns two halves that belong together: fields goes to the script component and things
 * into the level's things. The board hangs inside 一层 and leaves with it, so the later floors have
 * only their postcards.
 */
const board = notice('照着明信片扮！', { inside: '一层', x: -42, y: 250, width: 330 });

/**
 * One complaint for each state that can be missing. Of the 16 smaller states 13 have a line; 1_3,
 * 2_2 and 3_2, which record a tapped postcard, washed-off flowers and an open curtain, have
 * neither line nor hint. The result is wired in four places: talks, sounds, things and told. lost
 * does not show zhuanye itself; error has done so before it calls lose.
 */
const regret = regrets({
  speaker: 'zhuanye',
  voice: 'man',
  mood: 'angry',
  lines: [
    ['1_1', '蒙娜丽莎在打呼噜？！'],
    ['1_2', '她那神秘的微笑呢？！'],
    ['2_1', '将军没有披风？！'],
    ['2_3', '将军没戴帽子？！'],
    ['2_4', '将军的马，跑了？！'],
    ['3_1', '少女的头巾呢？！'],
    ['3_4', '珍珠耳环，没有珍珠？'],
    ['3_3', '这幅画，背景是黑的！'],
    ['4_1', '天使没翅膀，怎么飞？'],
    ['4_2', '天使的弓箭呢？！'],
    ['4_4', '天使怎么长胡子了？'],
    ['4_3', '天使身上，该披块白布！'],
    ['4_5', '天使的奶嘴呢？！'],
  ],
});

/**
 * States steer the rules, as on 三层: tapping 窗帘 adds 3_2, and while it stands the lamp c3_3 goes
 * off and comes straight back on. Tapping 窗户开 removes 3_2, and then the lamp stays off; once 3_3
 * is set the curtain refuses to open. One right prop is enough to show the door sign, so the lose
 * road drags just 面具, lacks 1_1 and loses at the door. 衣服缺 and 帽子缺 are swapped when taken for a
 * twin at opacity 0 that fades to 255, and the item rules name that twin.
 */
export default level15(212, {
  name: '名画去度假',
  title: '名画跑了，帮员工扮成画',
  hint: [
    ['1_1', '保安睡着了，头发还炸着。打开储物柜，用水桶泼醒他！'],
    ['1_2', '蒙娜丽莎最出名的是微笑，贴上！'],
    ['1', '神秘地笑着呢，点“开门”！'],
    ['2_1', '将军得有披风！抖开桌布就是！'],
    ['2_3', '把礼帽折一折，就是将军帽。'],
    ['2_4', '没有马？用剪刀把扫帚剪成马！'],
    ['2', '将军上马了，开门！'],
    ['3_1', '少女头上裹着什么？拖头巾！'],
    ['3_4', '珍珠耳环没有，鸡蛋有！'],
    ['3_3', '那幅画背景是黑的。拉好窗帘，关掉射灯！'],
    ['3', '珍珠会发光了，开门！'],
    ['4_1', '小天使有翅膀！'],
    ['4_2', '还有一把小弓箭！'],
    ['4_4', '哪有天使长胡子？点胡子，拔掉！'],
    ['4_3', '打开药箱，拿白布给他披上。'],
    ['4_5', '再给他个奶嘴。'],
    ['4', '馆长像天使了，开门！'],
  ],
  answer: ['一楼：水桶、微笑', '二楼：桌布、礼帽、剪刀', '三楼：头巾、鸡蛋、关灯', '四楼：翅膀、弓箭、拔胡子、药箱里两样'],
  room: halls[0],
  music: ['恐怖背景音乐', 'sneaky', 0.5],
  data: { downTimeNum: 240, talkInfos: regret.talks },
  script: component(Level_15_212, board.fields),
  sounds: regret.sounds,
  things: {
    ...building('馆', halls),

    ...board.things,
    门1: closed('一层', '#a8624a'),
    画框1: frameOn('一层', gallery.frame(gallery.lake)),
    海报: prop(gallery.postcard('#a9b98a', mona), { inside: '一层', ...onWall }),
    yiceng: person(
      {
        look: 'man',
        hair: 'bald',
        wear: 'police',
        colour: '#5f6340',
        animations: idle,
        bones: { 面具: { on: 'head' } },
        slots: {
          正常头发: { on: 'head', pictures: { 火焰头发: gallery.guardHair, 湿头发: gallery.wetHair } },
          一只眼: { on: 'head', pictures: { 一只眼: gallery.asleep, 两只眼: nothing } },
          面具: { on: '面具', picture: gallery.paperSmile },
        },
      },
      { inside: '一层', ...inFrame, also: ['daiji'] },
    ),
    c1: area({ inside: '一层', x: middle, y: -222, width: 230, height: 470 }),
    s1: body('一层'),
    桌1: stand('一层'),
    桶: prop(icon('bucket'), { inside: '一层', x: -292, y: -70, width: 110, hidden: true }),
    卫生间门: prop(draw(140, 190, box(0, 0, 140, 190, 10, '#8a5440'), box(10, 10, 120, 170, 6, '#c98a5a'), box(104, 80, 12, 36, 6, '#ffd54a')), { inside: '一层', x: -292, y: -50 }),
    面具: prop(gallery.smileCard, { inside: '一层', x: -292, y: -328, width: 120 }),

    门2: closed('二层', '#5a86a9'),
    画框2: frameOn('二层', gallery.frame(gallery.alps)),
    名画2: prop(gallery.postcard('#8fb0d0', rider, gallery.bicorneHat), { inside: '二层', ...onWall }),
    erceng: person(
      {
        look: 'auntie',
        hair: 'bun',
        wear: 'apron',
        colour: '#7fa8d9',
        animations: idle,
        bones: { 树叶花: { on: 'torso' }, 长衣: { on: 'torso' }, 帽子: { on: 'head' } },
        slots: {
          长衣: { on: '长衣', picture: gallery.cape, under: 'footLeft' },
          树叶花: { on: '树叶花', picture: gallery.flowers, under: 'head' },
          帽子: { on: '帽子', picture: gallery.bicorneHat },
          树枝: { on: 'hips', pictures: { 树枝: icon('broom'), 马: gallery.hobbyHorse }, x: 62, y: -20, width: 120 },
        },
      },
      { inside: '二层', ...inFrame, also: ['daiji'] },
    ),
    c2: area({ inside: '二层', x: middle, y: -222, width: 230, height: 470 }),
    s2: body('二层'),
    桌2: stand('二层'),
    柜里2: prop(locker({ open: true }), { inside: '二层', x: 255, y: -330 }),
    除草剂: prop(icon('lotion-bottle'), { inside: '二层', x: 255, y: -330, width: 110, hidden: true }),
    柜门: prop(locker(), { inside: '二层', x: 255, y: -330 }),
    衣服完整: prop(gallery.looseCape, { inside: '二层', x: -292, y: -40, width: 130, opacity: 0 }),
    衣服缺: prop(gallery.tablecloth, { inside: '二层', x: -292, y: -40, width: 130 }),
    帽子完整: prop(gallery.looseHat, { inside: '二层', x: -326, y: -332, width: 98, opacity: 0 }),
    帽子缺: prop(gallery.feltHat, { inside: '二层', x: -326, y: -330, width: 98 }),
    树枝剪: prop(icon('scissors'), { inside: '二层', x: -246, y: -325, width: 76 }),

    门3: closed('三层', '#8a6aa8'),
    画框3: frameOn('三层', gallery.frame(gallery.studio)),
    名画3: prop(gallery.postcard('#17121f', girl, gallery.turban, gallery.pearl), { inside: '三层', ...onWall }),
    sanceng: person(
      {
        look: 'man',
        hair: 'bald',
        marks: ['stubble'],
        wear: 'hoodie',
        colour: '#e0a040',
        animations: idle,
        bones: { 螺丝: { on: 'head' } },
        slots: {
          三层电机光: { on: 'root', pictures: { 绿皮待机: gallery.daylight, 黑皮: gallery.darkness }, y: 232, width: 256, under: 'footLeft' },
          头发2: { on: 'head', pictures: { 待机头发: gallery.courierCap, 没帽子: nothing } },
          发带: { on: 'head', pictures: { 疤痕: nothing, 头巾: gallery.turban } },
          螺丝: { on: '螺丝', picture: gallery.nut },
          耳环: { on: 'head', pictures: { 无: nothing, 鸡蛋: gallery.pearl } },
        },
      },
      { inside: '三层', ...inFrame, also: ['daiji'] },
    ),
    c3_4: area({ inside: '三层', x: middle, y: -145, width: 270, height: 80 }),
    s3: body('三层'),
    桌3: stand('三层'),
    c3_3: prop(gallery.spot(true), { inside: '三层', x: middle, y: 150, width: 170 }),
    c3_3_2: prop(gallery.spot(false), { inside: '三层', x: middle, y: 150, width: 170, hidden: true }),
    窗帘: prop(gallery.curtains, { inside: '三层', x: -292, y: 20, width: 140 }),
    窗户开: prop(icon('window'), { inside: '三层', x: -292, y: 20, width: 150, height: 175, hidden: true }),
    发带: prop(gallery.turban, { inside: '三层', x: -330, y: -330, width: 100 }),
    气垫: prop(icon('egg'), { inside: '三层', x: -246, y: -322, width: 72 }),

    门4: closed('四层', '#6a9a5a'),
    画框4: frameOn('四层', gallery.frame(gallery.heaven)),
    名画4: prop(gallery.postcard('#a8dcf5', cherub), { inside: '四层', ...onWall }),
    siceng: person(
      {
        look: 'boss',
        build: 'plump',
        wear: 'nappy',
        animations: idle,
        bones: { 绷带: { on: 'torso' } },
        slots: {
          绷带: { on: '绷带', pictures: { 绷带: gallery.sash }, under: 'head' },
          右胳膊: { on: 'handRight', pictures: { 右胳膊: nothing, 弓: icon('bow-and-arrow') }, width: 110 },
          翅膀: { on: 'torso', pictures: { 后面胳膊: nothing, 翅膀: gallery.wings }, under: 'footLeft' },
          嘴: { on: 'head', pictures: { 嘴: nothing, 奶嘴: gallery.dummy } },
        },
      },
      { inside: '四层', ...inFrame, also: ['daiji'] },
    ),
    c4_1: area({ inside: '四层', x: middle, y: -240, width: 250, height: 90 }),
    c4_2: area({ inside: '四层', x: middle, y: -330, width: 250, height: 100 }),
    c4_5: area({ inside: '四层', x: middle, y: -135, width: 130, height: 90 }),
    s4_4: area({ inside: '四层', x: middle, y: -125, width: 130, height: 60 }),
    s4_2: body('四层'),
    s4_3: body('四层'),
    s4_5: body('四层'),
    桌4: stand('四层'),
    手套: prop(icon('bow-and-arrow'), { inside: '四层', x: 255, y: -380, width: 130 }),
    翅膀摆件: prop(gallery.looseWings, { inside: '四层', x: -292, y: -20, width: 150 }),
    药箱开: prop(gallery.medicineChest(true), { inside: '四层', x: -292, y: -315, width: 120, hidden: true }),
    药箱关: prop(gallery.medicineChest(false), { inside: '四层', x: -292, y: -315, width: 120 }),
    绷带: prop(icon('roll-of-paper'), { inside: '四层', x: -330, y: -240, width: 84, hidden: true }),
    口罩道具: prop(gallery.looseDummy, { inside: '四层', x: -250, y: -240, width: 84, hidden: true }),

    zhuanye: person(
      { look: 'headmaster', holds: 'magnifying-glass-tilted-left', animations: idle },
      { x: 236, y: -5, size: 0.86, hidden: true, also: ['daiji'] },
    ),
    门外: area({ x: 240, y: 62, width: 210, height: 440, voice: 'grandpa' }),
    ...regret.things,
    ...doorSign('kaimen'),

    真迹一: person({ ...mona, glasses: 'sun', holds: 'tropical-drink' }, back(-275)),
    真迹二: person({ ...rider, wear: 'swimmer', slots: { 帽子: { on: 'head', picture: gallery.bicorneHat } } }, back(-95)),
    真迹三: person({ ...girl, holds: 'soft-ice-cream', slots: { 头巾: { on: 'head', picture: gallery.turban }, 珍珠: { on: 'head', picture: gallery.pearl } } }, back(95)),
    真迹四: person({ ...cherub, slots: { 翅膀: { on: 'torso', picture: gallery.wings, under: 'footLeft' } } }, back(275)),
  },
  start: [
    letTouch(false),
    bone('yiceng', '面具', false),
    bone('erceng', '长衣', false),
    bone('erceng', '帽子', false),
    bone('siceng', '绷带', false),
    finish('提示字'),
    wait(0.5),
    sound('knock'),
    tell('名画度假去了！员工快顶上！'),
    handOver(finish('start')),
  ],
  lists: {
    start1: [afresh, letTouch(true), say('门外', '我是专家，来看画！')],
    start2: [afresh, bone('erceng', '帽子', false), letTouch(true), say('门外', '下一幅呢？')],
    start3: [afresh, wear('sanceng', '耳环', '无'), part('siceng', 'beard', true), letTouch(true), say('门外', '还有吗？')],
    start4: [afresh, letTouch(true), say('门外', '最后一幅！')],
    下一层: [
      letTouch(false),
      sound('door'),
      show('zhuanye'),
      say('zhuanye', '真迹！一个亿！', 'happy'),
      hide('zhuanye'),
      sound('steps'),
      moveBy('馆', { y: -STOREY }, 0.9),
      finish('start'),
    ],
    error: [letTouch(false), sound('door'), show('zhuanye'), say('zhuanye', '咦？跟明信片不一样！', 'angry'), lose()],
  },
  touches: {
    海报: freely(onTap(shake('海报', 0.3, 6), reach('1_3'))),
    名画2: freely(onTap(shake('名画2', 0.3, 6))),
    名画3: freely(onTap(shake('名画3', 0.3, 6))),
    名画4: freely(onTap(shake('名画4', 0.3, 6))),
    卫生间门: onTouch(hide('卫生间门'), sound('door'), popUp('桶')),
    c1: onTap(say('yiceng', '呼…下班再叫我…')),
    c2: onTap(say('erceng', '将军？我只会扫地！')),
    柜门: onTouch(hide('柜门'), sound('door'), popUp('除草剂')),
    衣服缺: onTake(hide('衣服缺'), sound('wind'), fadeTo('衣服完整', 255, 0.2)),
    帽子缺: onTake(hide('帽子缺'), sound('pop'), fadeTo('帽子完整', 255, 0.2)),
    c3_4: onTap(say('sanceng', '耳环？我只有螺丝！')),
    药箱关: onTouch(hide('药箱关'), show('药箱开'), sound('click'), popUp('绷带'), popUp('口罩道具')),
    c4_1: onTap(say('siceng', '背上凉飕飕的…')),
    c4_2: onTap(say('siceng', '手里得拿点啥吧？')),
    c4_5: onTap(say('siceng', '嘴里没味儿…')),
    s4_4: onTouch(
      hide('s4_4'),
      sound('rub'),
      part('siceng', 'beard', false),
      reach('4_4'),
      tried,
      say('siceng', '嘶！我的胡子！', 'scared'),
    ),
    yiceng: onTap(say('yiceng', '站着不动？这活我熟！', 'sly')),
    erceng: onTap(say('erceng', '站一天，算加班不？')),
    sanceng: onTap(say('sanceng', '我还有三单没送呢！', 'sad')),
    siceng: onTap(say('siceng', '馆长也得上！衣服都脱了！')),
  },
  items: {
    桶: given('桶', 'yiceng', '1_1', hide('c1'), sound('splash'), wear('yiceng', '一只眼', '两只眼'), wear('yiceng', '正常头发', '湿头发'), tried, say('yiceng', '下…下班了？！', 'surprised')),
    面具: given('面具', 's1', '1_2', hide('s1'), sound('pop'), bone('yiceng', '面具', true), tried, say('yiceng', '神秘吧？', 'sly')),
    衣服完整: given('衣服完整', 'erceng', '2_1', hide('c2'), sound('wind'), bone('erceng', '长衣', true), tried, say('erceng', '会议室的桌布？！')),
    帽子完整: given('帽子完整', '画框2', '2_3', sound('pop'), bone('erceng', '帽子', true), tried, say('erceng', '像顶着个饺子！', 'happy')),
    树枝剪: given('树枝剪', 's2', '2_4', hide('s2'), sound('cut'), wear('erceng', '树枝', '马'), tried, say('erceng', '驾！冲啊！', 'happy')),
    除草剂: given('除草剂', 'erceng', '2_2', sound('splash'), bone('erceng', '树叶花', false), say('erceng', '我的碎花！全洗没了！', 'sad')),
    发带: given('发带', 's3', '3_1', hide('s3'), sound('pop'), wear('sanceng', '头发2', '没帽子'), wear('sanceng', '发带', '头巾'), tried, say('sanceng', '我送个快递，招谁惹谁了？', 'sad')),
    气垫: given('气垫', 'sanceng', '3_4', hide('c3_4'), sound('click'), bone('sanceng', '螺丝', false), wear('sanceng', '耳环', '鸡蛋'), tried, say('sanceng', '别煮熟了啊！', 'happy')),
    c3_3: [
      tapped(
        { if: ['3_2'] },
        sound('click'),
        hide('c3_3'),
        show('c3_3_2'),
        finish('c3_3'),
        say('sanceng', '太阳照着呢，关灯没用！'),
        hide('c3_3_2'),
        show('c3_3'),
      ),
      tapped({}, sound('click'), hide('c3_3'), show('c3_3_2'), finish('c3_3'), tried, wait(0.5), say('sanceng', '黑得真高级！', 'surprised')),
    ],
    窗帘: [
      tapped({ if: ['3_3'] }, say('sanceng', '别拉！好不容易黑了！', 'scared')),
      tapped({ adds: ['3_2'] }, sound('slide'), show('窗户开')),
    ],
    窗户开: tapped({ removes: ['3_2'] }, sound('slide'), hide('窗户开')),
    翅膀摆件: given('翅膀摆件', 'siceng', '4_1', hide('c4_1'), sound('magic'), wear('siceng', '翅膀', '翅膀'), tried, say('siceng', '我飞…飞不动。', 'sad')),
    手套: given('手套', 's4_2', '4_2', hide('s4_2', 'c4_2'), sound('pop'), wear('siceng', '右胳膊', '弓'), tried, say('siceng', '谁不听话，射谁！', 'sly')),
    绷带: given('绷带', 's4_3', '4_3', hide('s4_3'), sound('wind'), bone('siceng', '绷带', true), tried, say('siceng', '总算有件衣服了。', 'happy')),
    口罩道具: [
      dropped('s4_5', { if: ['4_4'], adds: ['4_5'] }, sucks, say('siceng', '唔唔，真甜！', 'happy')),
      dropped('s4_5', { adds: ['4_5'] }, sucks, say('siceng', '唔唔，胡子碍事！', 'sad')),
    ],
  },
  states: {
    win: ['1', '2', '3', '4'],
    other: ['1_1', '1_2', '1_3', '2_1', '2_2', '2_3', '2_4', '3_1', '3_2', '3_3', '3_4', '4_1', '4_2', '4_3', '4_4', '4_5'],
  },
  won: [
    sound('door'),
    show('zhuanye'),
    say('zhuanye', '真迹！全是真迹！', 'happy'),
    sound('steps'),
    meanwhile(popUp('真迹一')),
    meanwhile(popUp('真迹二')),
    meanwhile(popUp('真迹三')),
    popUp('真迹四'),
    say('真迹一', '我们度假回来啦！', 'happy'),
    play('zhuanye', '惊讶'),
    say('zhuanye', '那…框里这位是谁？！', 'surprised'),
    play('zhuanye', '惊讶'),
    say('siceng', '我是…续集！', 'sly'),
    wait(1),
  ],
  lost: [regret.told, say('zhuanye', '假画！我要报警！', 'angry'), wait(0.3)],
  // The floor begins anew, and lets the player touch again.
  revived: [handOver(wait(0))],
  roads: {
    win: [
      tap('卫生间门'),
      drag('桶', 'yiceng'),
      drag('面具', 's1'),
      tap('开门'),
      tap('衣服缺'),
      drag('衣服完整', 'erceng'),
      tap('帽子缺'),
      drag('帽子完整', '画框2'),
      drag('树枝剪', 's2'),
      tap('开门'),
      drag('发带', 's3'),
      drag('气垫', 'sanceng'),
      tap('c3_3'),
      tap('开门'),
      drag('翅膀摆件', 'siceng'),
      drag('手套', 's4_2'),
      tap('s4_4'),
      tap('药箱关'),
      drag('绷带', 's4_3'),
      drag('口罩道具', 's4_5'),
      tap('开门'),
    ],
    lose: [drag('面具', 's1'), tap('开门')],
  },
});
