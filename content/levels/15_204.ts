/*
 * Builds a level of four floors, each with somebody who has called in sick, and an inspector who
 * must find out who is shamming. The constants at the top make the furniture, patients and step
 * lists that the floors share, and the definition below ties them to touches, dropped items and
 * named lists. Each sign that is found records a state with reach, and most of them also bring up
 * the verdict buttons. A right verdict plays its list, slides the whole building down by one
 * storey and runs the entrance again for the next floor. Because floors reuse the same lists,
 * whatever one floor leaves visible, moved or recorded has to be reset before the next begins.
 */
import { Level_15_204 } from '../../src/script/game/Game_15/Level_15_204';
import * as sick from '../art/cast/sickLeave';
import { drawer, table } from '../art/furniture';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import { nothing } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, bone, bubble, building, closed, countTo, darkness, drag, dropped, fadeTo, finish, freely, given, handOver, hide, LET_GO,
  letTouch, level15, lift, lose, meanwhile, moveBy, moveTo, notice, onTap, onTouch, person, placard, play, popUp, prop, put,
  reach, regrets, run, say, scaleTo, shake, show, sound, spotsOn, STOREY, tap, touchable, used, verdictButtons, wait, wear,
  win,
} from '../kit/level';

/**
 * One room for each floor, told apart by wall colour and seed alone. The same list goes to
 * building and, through its first entry, to the level's own room, so both agree on what the first
 * floor looks like. As a const tuple it has a known length, which lets the type checker accept
 * rooms[0] as present.
 */
const rooms = [
  room('bedroom', { furnished: false, wall: '#f9d9cf', seed: 2 }),
  room('bedroom', { furnished: false, wall: '#cfe3f7', seed: 4 }),
  room('bedroom', { furnished: false, wall: '#e6d6f5', seed: 6 }),
  room('bedroom', { furnished: false, wall: '#dfe8c4', seed: 8 }),
] as const;
/**
 * The patients' place on their floors and the base for the touch spots made by at. Both read it
 * from here, so changing it shifts figures and spots together. Things with positions of their own,
 * such as the bedside tables and their contents, stay where they are.
 */
const spot = { x: 30, y: -205 };
/**
 * What the four patients share. Each of them must define both daiji and dou among its animations,
 * since both are asked for here by name. Spread order matters on the fourth floor: mother comes
 * after patient, so x 57 and y -341 replace 30 and -205, while size 1.2 and the animations remain.
 */
const patient = { ...spot, size: 1.2, plays: 'daiji', also: ['daiji', 'dou'] };
/** How somebody is in bed, and how when a bonus is handed out. */
const ill = { except: ['dou'] } as const;
/**
 * The counterpart of ill, for pictures that belong to the bonus animation only. Where a patient
 * wears something in both, there are two slots, such as 缝合线 with ill and 中毒缝合线 with well, and the
 * conditions keep the pair from being drawn together. A picture changed in one twin therefore
 * needs the same change in the other. A slot with neither condition, such as 腮红, is not tied to
 * the animation.
 */
const well = { during: ['dou'] } as const;
/** As tall as he is who is hidden under the shawl. */
const mother = { x: 57, y: -341, anchorY: 0.23 };
/**
 * Makes touch areas from a floor, an offset from spot, a width and a height. l4_1 asks for 27
 * across because 30 + 27 = 57, the x of the figure in mother, which does not stand at spot. The
 * closing true belongs to l2_3 and l3_2, the two areas that stay hidden until the touch before
 * them shows them.
 */
const at = spotsOn(spot);
/**
 * The same bedside table at the same place on every floor. What seems to lie on it is a sibling
 * inside the floor and not a child of the table, so moving the table leaves those things behind.
 * With a width of 250 it reaches 125 to either side of -245, from -370 to -120, and the items sit
 * between -300 and -190.
 */
const stand = (inside: string) => prop(table({ width: 250, height: 180, colour: '#b9824f' }), { inside, x: -245, y: -390 });
/**
 * For the shammers of the first two floors: the sight of a bonus makes them cheer. The woman on
 * the third floor maps dou to dizzy instead, and that contrast is what the test with money shows
 * the player.
 */
const cured = { daiji: 'idle', dou: 'cheer' } as const;

/** The note by which somebody is off, with how many tricks there are to find. */
const leave = (inside: string, illness: string, tricks: string) =>
  prop(
    sick.note,
    { inside, x: -240, y: 285, width: 262, height: 150 },
    node('病', { y: 24, color: 0x4b2f3f }, label(illness, { size: 33 })),
    node('数', { y: -26, color: 0xc5282a }, label(tricks, { size: 30 })),
  );

/**
 * Makes the tilted stamps for success and failure. They start hidden and sit at different heights,
 * 20 and -140. The success stamp is used again on the second floor, which is why upstairs hides it
 * on the way.
 */
const stamp = (text: string, colour: string, y: number) =>
  prop(placard(colour), { x: -235, y, angle: 14, hidden: true }, node('字', { y: 4 }, label(text, { size: 46, color: 0xffffff })));

/** What he says to whoever is let off. */
const believes = '真病了！好好歇着！';
/**
 * Ends a find that may count against a patient or for her: the buttons are shown first, then the
 * inspector comments. They come with the first such find and not the last, so a verdict can be
 * given too early, as the losing road does after one tap. Steps that merely lead on to another,
 * such as l3_1, l3_2_1 and l3_3, speak or open something without calling this.
 */
const found = (line: string) => [show('按钮'), say('jingcha', line, 'surprised')];
/**
 * The areas and props whose handlers use onTouch. The spots that only answer with a remark, l1_1,
 * l3_2 and l4_1, use onTap and are not listed. Whoever adds another onTouch spot should list it
 * here as well, so that comesIn makes it touchable again at the start of a visit.
 */
const signs = ['l1_2', 'l2_1', 'l2_2', 'l2_3', 'l2_4', 'l3_1', 'l3_2_1', 'l3_3', 'l4_2', 'l4_3'] as const;
/**
 * The entrance, shared by all floors and by a visit that begins again. LET_GO is lifted first,
 * because a verdict left over from the floor below would otherwise count on this one and choose
 * the wrong regret. Hiding all four doors spares the list from knowing which floor it is on.
 * jingcha is put in place before he is shown, since upstairs hid him. Touch is still off at the
 * end: start and start2 switch it on themselves before the greeting.
 */
const comesIn = [
  letTouch(false),
  lift(LET_GO),
  signs.map((sign) => touchable(sign, true)),
  scaleTo('jingcha', { x: 1, y: 1 }, 0),
  sound('knock'),
  wait(0.5),
  sound('door'),
  hide('门1', '门2', '门3', '门4'),
  put('jingcha', { x: 236, y: -5 }),
  play('jingcha', '待机'),
  show('jingcha'),
];
/**
 * Moves the building and not the inspector, who is no part of a floor; he is hidden meanwhile and
 * comesIn brings him back. The move is relative, so each call adds one storey: after the first
 * three floors the building stands three storeys lower. It has to finish before the next entrance
 * runs, or the knock would come between two floors.
 */
const upstairs = [hide('jingcha', '成功'), sound('steps'), moveBy('楼', { y: -STOREY }, 0.8)];
/** Right verdicts, by their count: the script takes a floor as done after a wrong one, too. */
const seenThrough = (['判1', '判2'] as const).map((list, i) => countTo(i + 1, '楼', list, i ? 0 : 1));
/**
 * Used by right1 and wrong1 alike, so the bonus gives nothing away about the verdict until it has
 * passed. duqi is put back at y 300 each time because the last run left it at -560; it then falls
 * 860 units in 1.6 seconds while the fade-in runs alongside during the first quarter second. It
 * stays visible and touch stays off at the end: right1 fades it out itself, and the next entrance
 * gives touch back.
 */
const testedByMoney = [
  letTouch(false),
  say('jingcha', '发奖金喽！', 'happy'),
  sound('coin'),
  put('duqi', { x: 0, y: 300 }),
  meanwhile(fadeTo('duqi', 255, 0.25)),
  moveTo('duqi', { x: 0, y: -560 }, 1.6),
];
/**
 * The notice comes in two parts that must both be used: its things are spread among the level's
 * things and its fields go to the script component. It hangs inside the first floor, so it slides
 * away with that floor.
 */
const board = notice('公司规定：真病才能歇！', { inside: '一层', x: -110, y: 440 }, { size: 36 });

/**
 * Chooses what the inspector regrets after a loss, and supplies talks, sounds, things and the told
 * step, each of which is used below. The narrower conditions stand first, because whoever holds
 * both LET_GO and '3' meets the plain LET_GO line as well. The short pairs name a sign and the
 * line for having missed it: with '1_2' found but not '1_1', the remark is about the bandage that
 * was not cut.
 */
const regret = regrets({
  speaker: 'jingcha',
  voice: 'man',
  lines: [
    { haveSates: [LET_GO, '3'], state: ['4'], info: '喷嚏来了才信，晚了！' },
    { haveSates: [LET_GO], info: '他装病，我还心疼他！' },
    { haveSates: ['3'], state: ['4'], info: '她是真病，我错怪她了！' },
    ['1_2', '护颈没摘，没证据！'],
    ['1_1', '绷带没剪开，没证据！'],
    ['2_1', '脸红是画的，没擦！'],
    ['2_2', '帽子底下没看！'],
    ['2_3', '额头上那张没撕！'],
    ['4_1', '阿姨的脸没擦！'],
    ['4_2', '被窝没掀开看！'],
    ['4_3', '墙边的鱼竿没查！'],
  ],
});

/**
 * Order carries meaning in several places. In items, the entry with a condition precedes the open
 * one: 卸妆水 cleans pengke's face only once '3_1' is reached, otherwise the next entry asks for the
 * sunglasses to come off. Some finds unlock others: l2_2 shows l2_3, l3_2_1 brings out 卸妆水, and
 * l3_3 brings out the thermometer. Only 放 records LET_GO, after switching touch off. Before the
 * first entrance, start hides two bones of baimaonan, the smeared rouge and the sticky marks,
 * which his touches reveal later.
 */
export default level15(204, {
  name: '装病请假',
  title: '四个员工请病假，谁是装的？',
  hint: [
    ['1_2', '一楼的脖子真断了？点一下她的护颈！'],
    ['1_1', '再用剪刀剪开她手上的绷带。'],
    ['判1', '脖子能转，指甲刚做：点“装病”！'],
    ['2_1', '二楼：他脸上的红，点一下试试。'],
    ['2_2', '点一下他的帽子。'],
    ['2_3', '额头上贴着什么？撕掉！'],
    ['判2', '腮红加暖宝宝：点“装病”！'],
    ['3_1', '三楼：摘下她的墨镜。'],
    ['3_2', '打开柜子，用卸妆水给她擦脸。'],
    ['3_3', '点她的嘴，看看嗓子。'],
    ['3_4', '体温计给她含上。'],
    ['判3', '真的四十度！点“真病”，让她好好休息。'],
    ['4_1', '四楼：用纸巾给这位“妈妈”擦把脸。'],
    ['4_2', '被窝里真的是人吗？点一下！'],
    ['4_3', '再点一下墙边的鱼竿。'],
    ['判4', '妈是假的，被窝里是西瓜：点“装病”！'],
  ],
  answer: ['一、二、四楼装病：找全破绽再点“装病”', '三楼真病：查清楚点“真病”'],
  room: rooms[0],
  music: ['恐怖关卡背景音乐', 'sneaky', 1],
  data: { downTimeNum: 270, talkInfos: regret.talks },
  script: component(Level_15_204, board.fields),
  sounds: {
    ...regret.sounds,
    女中毒: { kind: 'speech', text: '奖金？！', voice: 'woman', mood: 'happy' },
    男中毒: { kind: 'speech', text: '奖金？！', voice: 'man', mood: 'happy' },
    信号干扰: { kind: 'speech', text: '上车喽！', voice: 'woman', mood: 'happy' },
    '该居民嫌疑已排除！': { kind: 'speech', text: believes, voice: 'man' },
  },
  things: {
    ...building('楼', rooms),

    ...board.things,
    门1: closed('一层', '#d76f98'),
    假条一: leave('一层', '脖子手全断了', '破绽两处'),
    桌一: stand('一层'),
    剪刀挂: prop(icon('bubble-tea'), { inside: '一层', x: -300, y: -250, width: 90 }),
    一楼伪人: area({ inside: '一层', width: 10, height: 10 }),
    shimingjie: person(
      {
        look: 'woman',
        hair: 'ponytail',
        wear: 'pyjamas',
        colour: '#ffb0c8',
        animations: cured,
        bones: { 颈托: { on: 'head' }, 绷带: { on: 'handLeft' } },
        slots: {
          美甲: { on: 'handLeft', picture: sick.manicure },
          绷带: { on: '绷带', picture: sick.bandagedHand },
          颈托: { on: '颈托', picture: sick.neckBrace },
        },
      },
      { inside: '一楼伪人', ...patient },
    ),
    l1_1: at('一层', -85, -60, 110, 120),
    l1_2: at('一层', 0, 34, 190, 96),
    剪刀: prop(icon('scissors'), { inside: '一层', x: -190, y: -262, width: 100 }),

    门2: closed('二层', '#6aa06a'),
    假条二: leave('二层', '高烧四十度', '破绽三处'),
    桌二: stand('二层'),
    药: prop(icon('pill'), { inside: '二层', x: -245, y: -262, width: 90 }),
    二楼伪人: area({ inside: '二层', width: 10, height: 10 }),
    baimaonan: person(
      {
        look: 'man',
        wear: 'pyjamas',
        colour: '#8fc3f0',
        animations: cured,
        bones: {
          蓝色瞳孔: { on: 'head' },
          缝合线: { on: 'head' },
          玩具: { on: 'handLeft' },
          中毒缝合线: { on: 'head' },
          中毒玩具: { on: 'handLeft' },
        },
        slots: {
          腮红: { on: 'head', picture: sick.rouge },
          蓝色瞳孔: { on: '蓝色瞳孔', picture: sick.smearedRouge },
          头发掀上: { on: 'head', pictures: { 帽子: sick.warmHat, 顺毛: sick.warmForehead, 头发掀上: sick.redForehead }, ...ill },
          缝合线: { on: '缝合线', picture: sick.stickyMarks, ...ill },
          玩具: { on: '玩具', picture: icon('video-game'), width: 84, y: -16, ...ill },
          中毒头发掀上: {
            on: 'head',
            pictures: { 中毒帽子: sick.warmHat, 中毒顺毛: sick.warmForehead, 中毒头发掀上: sick.redForehead },
            ...well,
          },
          中毒缝合线: { on: '中毒缝合线', picture: sick.stickyMarks, ...well },
          中毒玩具: { on: '中毒玩具', picture: icon('video-game'), width: 84, y: -16, ...well },
        },
      },
      { inside: '二楼伪人', ...patient },
    ),
    l2_1: at('二层', 0, 95, 180, 90),
    l2_2: at('二层', 0, 220, 210, 130),
    l2_3: at('二层', 0, 180, 190, 100, true),
    l2_4: at('二层', -85, -75, 120, 120),

    门3: closed('三层', '#5a86c9'),
    假条三: leave('三层', '好像有点小感冒', '先查四处'),
    桌三: stand('三层'),
    柜子开: prop(drawer({ open: true }), { inside: '三层', x: -245, y: -375, hidden: true }),
    l3_2_1: prop(drawer(), { inside: '三层', x: -245, y: -375 }),
    三楼伪人: area({ inside: '三层', width: 10, height: 10 }),
    pengke: person(
      {
        look: 'beauty',
        colour: '#a13fb0',
        animations: { daiji: 'idle', dou: 'dizzy' },
        slots: {
          待机脸: { on: 'head', pictures: { 待机墨镜: sick.glamour, 待机化妆脸: sick.makeUp, 待机脸: sick.reallyIll }, ...ill },
          待机呲尖牙: {
            on: 'head',
            pictures: { 待机正常嘴: nothing, 待机呲尖牙: sick.soreThroat, 体温计: sick.withThermometer },
            ...ill,
          },
          中毒脸: { on: 'head', pictures: { 中毒墨镜: sick.glamour, 中毒化妆脸: sick.makeUp, 中毒脸: sick.reallyIll }, ...well },
        },
      },
      { inside: '三楼伪人', ...patient },
    ),
    l3_1: at('三层', 0, 135, 190, 80),
    l3_2: at('三层', 0, 135, 190, 80, true),
    l3_3: at('三层', 0, 62, 170, 96),
    l3_4: prop(icon('thermometer'), { inside: '三层', x: -300, y: -255, width: 96, hidden: true }),
    卸妆水: prop(icon('lotion-bottle'), { inside: '三层', x: -205, y: -255, width: 96, hidden: true }),

    门4: closed('四层', '#c98653'),
    假条四: leave('四层', '病得起不来', '破绽三处'),
    匕首: prop(sick.melonBed, { inside: '四层', x: -180, y: -120, hidden: true }),
    倒地牛奶工: prop(sick.sickbed, { inside: '四层', x: -180, y: -120 }),
    四楼伪人: area({ inside: '四层', width: 10, height: 10 }),
    l4_3: prop(icon('fishing-pole'), { inside: '四层', x: -285, y: 110, width: 170 }),
    niunaigong: person(
      {
        look: 'man',
        hair: 'bun',
        hairColour: 'grey',
        wear: 'cardigan',
        colour: '#a8609a',
        animations: { daiji: 'idle', dou: 'cheer' },
        slots: { 油漆头: { on: 'head', pictures: { 血头: sick.motherly, 胡子: sick.stubbly }, under: 'hair' } },
      },
      { inside: '四楼伪人', ...patient, ...mother },
    ),
    l4_1: at('四层', 27, 110, 180, 130),
    l4_2: area({ inside: '四层', x: -180, y: -120, width: 330, height: 170 }),
    桌四: stand('四层'),
    毛巾: prop(icon('roll-of-paper'), { inside: '四层', x: -245, y: -255, width: 100 }),
    weiren: person(
      { look: 'man', hat: 'straw', wear: 'tshirt', holds: 'fishing-pole' },
      { inside: '四层', ...mother, x: 238, y: -278, size: 1.2, hidden: true, also: ['走'] },
    ),

    jingcha: person('boss', { x: 236, y: -5, size: 0.9, hidden: true }),
    jingcha1say: bubble('jingcha', { width: 370, height: 136 }, false, believes),
    duqi: prop(sick.bonus, { x: 0, y: -60, opacity: 0 }),
    ...regret.things,
    屋子变暗: darkness,
    xiaohei: person(
      { look: 'woman', hat: 'straw', wear: 'sundress', colour: '#ff9d3c', glasses: 'sun', holds: 'triangular-flag' },
      { x: 258, y: -503, anchorY: 0, size: 1.2, hidden: true },
    ),
    横幅: prop(placard('#ff9d3c'), { inside: 'xiaohei', y: 610, width: 330 }, node('字', { y: 4 }, label('海边三日游', { size: 44, color: 0xffffff }))),
    wrongNode: prop(icon('money-with-wings'), { x: -205, y: 300, width: 190, hidden: true }),
    成功: stamp('识破！', '#43b96b', 20),
    失败: stamp('上当！', '#f8394b', -140),
    ...verdictButtons({ guilty: '装病！', innocent: '真病', calls: ['zhuabu', 'likai'] }),

    病房: prop(room('bedroom', { furnished: false, wall: '#ffe9c9', seed: 9 }), { hidden: true }),
    床头: prop(sick.headboard, { inside: '病房', y: -60 }),
    病老板: person(
      {
        look: 'boss',
        wear: 'pyjamas',
        hat: 'towel',
        bones: { 病: { on: 'head' } },
        slots: { 病: { on: '病', picture: sick.reallyIll } },
      },
      { inside: '病房', y: -60, size: 1.25 },
    ),
    被子: prop(sick.quilt, { inside: '病房', y: -260 }),
    员工一: person({ look: 'woman', hair: 'ponytail', colour: '#ff8dbb' }, { inside: '病房', x: -250, y: -390 }),
    员工二: person({ look: 'man', colour: '#5aa9e6', holds: 'magnifying-glass-tilted-left' }, { inside: '病房', x: 5, y: -405 }),
    员工三: person({ look: 'man', hat: 'straw', holds: 'fishing-pole' }, { inside: '病房', x: 250, y: -390 }),
  },
  start: [
    bone('baimaonan', '蓝色瞳孔', false),
    bone('baimaonan', '缝合线', false),
    letTouch(false),
    finish('提示字'),
    wait(0.8),
    run('start'),
  ],
  lists: {
    start: [comesIn, letTouch(true), say('jingcha', '探病来喽！病得重吗？', 'happy')],
    start2: [comesIn, letTouch(true), say('niunaigong', '我是他妈！他病得好惨！', 'sad')],
    判1: [reach('判1')],
    判2: [reach('判2')],
    right1: [seenThrough, testedByMoney, show('成功'), say('jingcha', '病好了？上班去！', 'sly'), fadeTo('duqi', 0, 0.2), upstairs, run('start')],
    right3: [
      reach('判3'),
      letTouch(false),
      sound('thunder'),
      say('pengke', '阿—嚏！！！', 'sad'),
      play('jingcha', '惊讶'),
      say('jingcha', '多、多喝热水…', 'scared'),
      play('jingcha', '待机'),
      upstairs,
      run('start2'),
    ],
    right4: [
      reach('判4'),
      letTouch(false),
      say('jingcha', '阿姨，您该刮胡子了！', 'sly'),
      play('niunaigong', '惊讶'),
      say('niunaigong', '我…替我儿子去上班！', 'scared'),
      win(),
    ],
    wrong1: [
      testedByMoney,
      play('jingcha', '惊讶'),
      show('wrongNode'),
      say('jingcha', '没查清楚，奖金白发了！', 'scared'),
      lose(),
    ],
    wrong3: [
      letTouch(false),
      say('jingcha', '小感冒？明天来上班！', 'sly'),
      sound('thunder'),
      say('pengke', '阿—嚏！！！', 'sad'),
      play('jingcha', '惊讶'),
      say('jingcha', '没查清楚…全公司都传染了！', 'scared'),
      lose(),
    ],
    error4: [say('weiren', '妆白化了，钓鱼去！', 'happy'), lose()],
  },
  touches: {
    // He who is on his way out hears no more.
    放: freely(onTap(sound('click'), hide('按钮'), letTouch(false), reach(LET_GO))),
    shimingjie: onTap(say('shimingjie', '脖子断了，不能说话！', 'sad')),
    baimaonan: onTap(say('baimaonan', '我烧糊涂了…你是谁？', 'sad')),
    pengke: onTap(say('pengke', '没事…阿…阿…没打出来。', 'sad')),
    niunaigong: onTap(say('niunaigong', '我儿子，真的起不来！', 'sad')),
    jingcha: onTap(say('jingcha', '别点我，我可没装病！', 'angry')),
    告示: onTap(shake('告示', 0.3, 3), say('jingcha', '点点他身上，哪里是装的？')),
    剪刀挂: onTap(shake('剪刀挂', 0.3, 8), say('shimingjie', '医生让我喝奶茶的。', 'sly')),
    药: onTap(shake('药', 0.3, 8), say('baimaonan', '那是…巧克力豆。', 'scared')),
    l1_1: onTap(say('shimingjie', '别碰！剪刀也不行！', 'scared')),
    l1_2: onTouch(
      hide('l1_2'),
      sound('pop'),
      bone('shimingjie', '颈托', false),
      reach('1_2'),
      play('shimingjie', '摇头', 0.8),
      play('shimingjie', 'daiji'),
      found('脖子转得比我还快！'),
    ),
    l2_1: onTouch(hide('l2_1'), sound('rub'), bone('baimaonan', '蓝色瞳孔', true), reach('2_1'), found('脸红是腮红画的！')),
    l2_2: onTouch(
      hide('l2_2'),
      sound('pop'),
      wear('baimaonan', '头发掀上', '顺毛'),
      show('l2_3'),
      reach('2_2'),
      found('额头上贴的什么？'),
    ),
    l2_3: onTouch(
      hide('l2_3'),
      sound('cut'),
      wear('baimaonan', '头发掀上', '头发掀上'),
      bone('baimaonan', '缝合线', true),
      reach('2_3'),
      found('暖宝宝！难怪四十度！'),
    ),
    l2_4: onTouch(
      hide('l2_4'),
      sound('pop'),
      bone('baimaonan', '玩具', false),
      reach('2_4'),
      say('baimaonan', '别！马上就赢了！', 'scared'),
    ),
    l3_1: onTouch(
      hide('l3_1'),
      sound('pop'),
      wear('pengke', '待机脸', '待机化妆脸'),
      show('l3_2'),
      reach('3_1'),
      say('pengke', '生病…也要美美的。', 'sad'),
    ),
    l3_2: onTap(say('jingcha', '妆太厚，得用卸妆水！')),
    l3_2_1: onTouch(hide('l3_2_1'), sound('slide'), show('柜子开'), popUp('卸妆水')),
    l3_3: onTouch(
      hide('l3_3'),
      wear('pengke', '待机呲尖牙', '待机呲尖牙'),
      reach('3_3'),
      popUp('l3_4'),
      say('jingcha', '嗓子肿成红灯笼了！', 'surprised'),
    ),
    l4_1: onTap(say('niunaigong', '别摸！粉还没干！', 'scared')),
    l4_2: onTouch(
      hide('l4_2', '倒地牛奶工'),
      show('匕首'),
      sound('boing'),
      reach('4_2'),
      found('被窝里是个西瓜！'),
    ),
    l4_3: onTouch(shake('l4_3', 0.4, 10), reach('4_3'), found('鱼饵都挂好了？！')),
  },
  items: {
    剪刀: given('剪刀', 'shimingjie', '1_1', hide('l1_1'), sound('cut'), bone('shimingjie', '绷带', false), found('刚做的美甲？！')),
    卸妆水: [
      dropped(
        'pengke',
        { if: ['3_1'], adds: ['3_2'] },
        used('卸妆水'),
        hide('l3_2'),
        sound('rub'),
        wear('pengke', '待机脸', '待机脸'),
        found('脸都绿了！张嘴看看？'),
      ),
      dropped('pengke', {}, say('jingcha', '先把墨镜摘了！')),
    ],
    l3_4: given('l3_4', 'pengke', '3_4', wear('pengke', '待机呲尖牙', '体温计'), found('四十度！快歇着！')),
    毛巾: [
      given('毛巾', 'niunaigong', '4_1', hide('l4_1'), sound('rub'), wear('niunaigong', '油漆头', '胡子'), found('阿姨…您有胡子？！')),
      dropped('倒地牛奶工', {}, say('niunaigong', '别碰他！他…皮薄！', 'scared')),
    ],
  },
  states: {
    win: ['1', '2', '3', '4'],
    other: ['1_1', '1_2', '2_1', '2_2', '2_3', '2_4', '3_1', '3_2', '3_3', '3_4', '4_1', '4_2', '4_3', '判1', '判2', '判3', '判4', LET_GO],
  },
  won: [
    show('病房'),
    sound('thunder'),
    say('病老板', '阿嚏！我真病了…', 'sad'),
    say('员工二', '真的？我们也查查！', 'sly'),
    say('员工三', '老板，客户打款一个亿！', 'happy'),
    bone('病老板', '病', false),
    sound('boing'),
    play('病老板', '欢呼'),
    meanwhile(moveBy('病老板', { y: 130 }, 0.25)),
    say('病老板', '一个亿？！在哪？！', 'happy'),
    play('员工一', '大笑'),
    play('员工三', '大笑'),
    say('员工二', '装病！！！', 'happy'),
    play('员工二', '大笑'),
  ],
  lost: [
    wait(1.5),
    scaleTo('jingcha', { x: 1, y: 1 }, 0),
    play('jingcha', '惊讶'),
    show('失败'),
    sound('fail'),
    regret.told,
  ],
  // The visit that begins anew gives them back.
  revived: [handOver(wait(0))],
  roads: {
    win: [
      tap('l1_2'),
      drag('剪刀', 'shimingjie'),
      tap('抓'),
      tap('l2_1'),
      tap('l2_2'),
      tap('l2_3'),
      tap('抓'),
      tap('l3_1'),
      tap('l3_2_1'),
      drag('卸妆水', 'pengke'),
      tap('l3_3'),
      drag('l3_4', 'pengke'),
      tap('放'),
      drag('毛巾', 'niunaigong'),
      tap('l4_2'),
      tap('l4_3'),
      tap('抓'),
    ],
    lose: [tap('l1_2'), tap('放')],
  },
});
