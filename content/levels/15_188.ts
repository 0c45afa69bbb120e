/*
 * Builds a four-storey puzzle in which people in animal costumes must pass for a lion, a goat, a
 * panda and a zebra. The player drops items on the performer of the current storey, each item sets
 * a state, and the door then checks the two states which that storey needs. A pass slides the
 * whole building down by one STOREY and starts the next knock, while a failure ends in a hosing
 * that washes the disguises into their wet pictures. The inspector and the mist stand outside the
 * building, so they stay in place while the storeys move. The level is won when states 1 to 8 are
 * all set.
 */
import { Level_15_188 } from '../../src/script/game/Game_15/Level_15_188';
import { table } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import * as zoo from '../art/cast/zoo';
import { component, label, node } from '../kit';
import {
  area, bone, building, closed, doorSign, drag, dropped, fadeTo, finish, freely, given, goOn, hide, judged, judgedAgain,
  LAST_DEED, letTouch, level15, lift, lose, meanwhile, moveBy, onTap, part, person, play, prop, reach, regrets, run, say,
  shake, show, sound, step, STOREY, tap, tapped, touchable, used, wait, WARNED, wear,
} from '../kit/level';

/**
 * One background for each storey, from the ground up, so the order must match the animals: field
 * for the lion on 一层, mountain for the goat on 二层, bamboo for the panda on 三层 and farm for the
 * zebra on 四层. The first entry is also the room of the level itself, so changing it changes both.
 * The seeds give the mountain and the farm a fixed variant of their own.
 */
const cages = [room('field'), room('mountain', { seed: 2 }), room('bambooGrove'), room('farm', { seed: 3 })] as const;

/** What the visitors are promised. */
const sign = (inside: string, text: string) =>
  prop(
    signboard({ width: 300, height: 110, colour: '#3f8f5a' }),
    { inside, x: -150, y: 330 },
    node(`${text}字`, { y: 4 }, label(text, { size: 56 })),
  );
/**
 * The table that the items of a storey lie on. It has the same place in each storey, and the items
 * are placed on their own rather than inside it: they lie between x -305 and -100 and between y
 * -310 and -285. Moving or narrowing the table therefore means moving the items of all four
 * storeys as well, or they will hang in the air.
 */
const stand = (inside: string) =>
  prop(table({ width: 320, height: 190, colour: '#b9824f' }), { inside, x: -205, y: -435 });

/**
 * Shared by the lion and the goat, whose calm state is daiji and whose soaked state is zhongdu.
 * The panda and the zebra name their own animations instead, because theirs have other keys: du
 * for the panda, and guiyi, zhongdu_1 and zhongdu_2 for the zebra.
 */
const talks = { daiji: 'idle', zhongdu: 'dizzy' } as const;
/** Something that water changes: how it is in the dry, and how under the hose. */
const dry = { except: ['zhongdu', 'du'] } as const;
/**
 * Lists the soaked animations of all four performers, so one constant serves every wet slot. The
 * dry list above leaves out only zhongdu and du, which is enough because the zebra has no slot
 * that uses it: its stripes are switched as parts, and 待机牛奶箱2 supplies the wet belly. A dry slot
 * on the zebra would need zhongdu_1 and zhongdu_2 added to that list, or it would stay visible
 * under the hose.
 */
const wet = { during: ['zhongdu', 'du', 'zhongdu_1', 'zhongdu_2'] } as const;
/**
 * What happens when a disguise fails, shared by the lists 喷毒气 and 喷毒气4楼. Touches are shut off
 * first, so nothing can be dropped or tapped during the scene. The inspector's line runs alongside
 * the steps after it, so the water does not wait for him to finish speaking. The mist rises from 0
 * to 225, holds for 0.6 and fades back to 0 before lose(), which keeps it from hanging over the
 * losing scene. It leaves jiancha in his angry animation, and restsOutside undoes that after a
 * revival.
 */
const hosed = [
  letTouch(false),
  play('jiancha', '生气'),
  meanwhile(say('jiancha', '水枪一冲就知道！', 'angry')),
  sound('splash'),
  fadeTo('duqi', 225, 0.7),
  wait(0.6),
  fadeTo('duqi', 0, 0.5),
  lose(),
];
/**
 * Both revival lists use this to put the inspector back as he was before the failed check: out of
 * sight and in daiji instead of 生气. Without it he would already be standing in the cage when the
 * knock comes again, although 开门 is what shows him.
 */
const restsOutside = [hide('jiancha'), play('jiancha', 'daiji')];
/**
 * Takes the player up one storey after a good check, with the inspector's praise as the only
 * difference between calls. He is hidden before the move because he is not inside the building and
 * would otherwise stay on screen while the cages slide past. The building goes down by STOREY, so
 * the cage above comes into view: the bars at 590 + STOREY end up where those at 590 were. Running
 * 敲门 comes last, so the next knock is heard only when the new storey is in place. Touches stay off
 * throughout.
 */
const passes = (words: string) => [
  letTouch(false),
  say('jiancha', words, 'happy'),
  hide('jiancha'),
  sound('steps'),
  moveBy('园', { y: -STOREY }, 0.9),
  run('敲门'),
];

/**
 * The inspector's complaints, keyed by the same states 1 to 8 that the items set and the win
 * needs. They go in pairs by storey: 1 and 2 are the lion's mane and teeth, 3 and 4 the goat's
 * collar and beard, 5 and 6 the panda's eyes and ears, 7 and 8 the zebra's stripes and grunting. A
 * renumbered item needs its line renumbered too, or he will complain about the wrong thing. The
 * result is spread over four places below: talks in data, sounds, things, and told at the start of
 * the losing scene.
 */
const regret = regrets({
  speaker: 'jiancha',
  voice: 'man',
  mood: 'angry',
  lines: [
    ['1', '狮子的鬃毛呢？！'],
    ['2', '狮子的尖牙呢？！'],
    ['3', '山羊领口里，有个人！'],
    ['4', '山羊怎么没胡子？！'],
    ['5', '熊猫不用熬夜的吗？！'],
    ['6', '熊猫的耳朵是白的？！'],
    ['7', '斑马的条纹呢？！'],
    ['8', '斑马怎么哼哼叫？！'],
  ],
});

/**
 * The door checks 1 and 2 first, then 3 and 4 after 楼上, 5 and 6 after 三层, 7 and 8 after 四层. The
 * lose road shows a failure: the mane sets 1, but shutting the mouth sets only 闭嘴, so 2 is
 * missing; one door tap warns and the next loses. Giving 假牙 or 领带 also hides the matching tap
 * area, since a later tap could put the shut mouth over the fangs. 丝巾 covers the panda's hands but
 * is not needed to win. The start switches off the beard, headphone and scarf bones that their
 * items switch on.
 */
export default level15(188, {
  name: '动物园没动物',
  title: '园长来检查，别让假动物露馅',
  hint: [
    ['1', '狗要像狮子，先得有一圈鬃毛！'],
    ['2', '狮子吃肉，牙得够尖。光闭嘴可憋不住！'],
    ['楼上', '像狮子了，请园长进来！'],
    ['3', '衣领开着，里面的人都露出来了。用铃铛遮住！'],
    ['4', '山羊的下巴上有什么？'],
    ['三层', '像山羊了，开门！'],
    ['5', '熊猫怎么能没有黑眼圈？'],
    ['6', '黑耳朵没有？黑耳机有一副！'],
    ['四层', '国宝也齐了，开门！'],
    ['7', '猪身上刷几道黑，就是斑马。'],
    ['8', '它一张嘴就哼哼。给它含颗糖！'],
    [LAST_DEED, '斑马不哼哼了，请园长进来！'],
  ],
  answer: ['一楼：鬃毛、尖牙', '二楼：铃铛、胡子', '三楼：黑眼圈、黑耳机', '四楼：油漆、糖'],
  room: cages[0],
  music: ['恐怖关卡背景音乐', 'sneaky', 1],
  data: { downTimeNum: 150, talkInfos: regret.talks },
  script: component(Level_15_188),
  sounds: {
    ...regret.sounds,
    男中毒: { kind: 'speech', text: '阿嚏！好冷！', voice: 'man', mood: 'scared' },
    女中毒: { kind: 'speech', text: '咕噜咕噜！', voice: 'woman', mood: 'scared' },
    撞门声: { kind: 'tone', name: 'knock' },
  },
  things: {
    ...building('园', cages),
    栏杆一: prop(zoo.bars, { inside: '园', y: 590 }),
    栏杆二: prop(zoo.bars, { inside: '园', y: 590 + STOREY }),
    栏杆三: prop(zoo.bars, { inside: '园', y: 590 + STOREY * 2 }),
    栏杆四: prop(zoo.bars, { inside: '园', y: 590 + STOREY * 3 }),

    狮子牌: sign('一层', '狮子'),
    一楼门: closed('一层', '#c98653'),
    桌一: stand('一层'),
    chuxunv: person(
      {
        look: 'man',
        head: 'dog',
        skin: '#e5a55c',
        wear: 'pelt',
        voice: 'dog',
        animations: talks,
        slots: {
          触须眼睛: { on: 'head', pictures: { 触须眼睛: zoo.noMane, 鬃毛: zoo.mane }, under: 'head', ...dry },
          牙齐咧嘴: {
            on: 'head',
            pictures: { 锯齿嘴脸: zoo.tongue, 锯齿咧嘴: zoo.barking, 尖牙: zoo.fangs, 闭嘴: zoo.shut },
          },
          中毒发带: { on: 'head', pictures: { 中毒发带: zoo.wetMane, 中毒触须眼睛: zoo.splashed }, ...wet },
        },
      },
      { inside: '一层', x: 45, y: -215, size: 1.15, plays: 'daiji', also: ['zhongdu'] },
    ),
    双击闭嘴: area({ inside: '一层', x: 45, y: -140, width: 130, height: 80 }),
    发带: prop(zoo.maneItem, { inside: '一层', x: -285, y: -285, width: 150 }),
    假牙: prop(zoo.falseTeeth, { inside: '一层', x: -140, y: -300, width: 120 }),

    山羊牌: sign('二层', '山羊'),
    二楼门: closed('二层', '#7f9f5a'),
    桌二: stand('二层'),
    yanbanan: person(
      {
        look: 'man',
        head: 'sheep',
        wear: 'pelt',
        skin: '#fff3e6',
        voice: 'grandpa',
        animations: talks,
        bones: {
          缝合线: { on: 'torso' },
          敞开领口: { on: 'torso' },
          胡子: { on: 'head' },
          中毒系扣子: { on: 'torso' },
          中毒胡子: { on: 'head' },
        },
        slots: {
          缝合线: { on: '缝合线', picture: zoo.seam, under: 'head' },
          敞开领口: {
            on: '敞开领口',
            pictures: { 敞开领口: zoo.openCollar, 系扣子: zoo.closedCollar },
            under: 'head',
          },
          铃铛: { on: 'torso', picture: zoo.bellCollar, shown: false },
          胡子: { on: '胡子', picture: zoo.goatee, ...dry },
          中毒敞开领口: { on: '中毒系扣子', picture: zoo.wetCollar, shown: false, under: 'head', ...wet },
          中毒胡子: { on: '中毒胡子', picture: zoo.wetGoatee, ...wet },
        },
      },
      { inside: '二层', x: 45, y: -215, size: 1.15, plays: 'daiji', also: ['zhongdu'] },
    ),
    双击衣领: area({ inside: '二层', x: 45, y: -230, width: 120, height: 90 }),
    领带: prop(icon('bell'), { inside: '二层', x: -280, y: -295, width: 110 }),
    胡子: prop(zoo.looseBeard, { inside: '二层', x: -140, y: -290, width: 78 }),

    熊猫牌: sign('三层', '熊猫'),
    三楼门: closed('三层', '#5a9f86'),
    桌三: stand('三层'),
    chushounv: person(
      {
        look: 'woman',
        head: 'bear',
        skin: '#fffdf8',
        wear: 'pelt',
        build: 'plump',
        animations: { daiji: 'idle', du: 'dizzy' },
        bones: {
          网状瞳孔: { on: 'head' },
          耳机: { on: 'head' },
          丝巾: { on: 'torso' },
          小手1: { on: 'torso' },
          小手2: { on: 'torso' },
          中毒耳机: { on: 'head' },
          中毒丝巾: { on: 'torso' },
          中毒小手1: { on: 'torso' },
          中毒小手2: { on: 'torso' },
        },
        slots: {
          小手1: { on: '小手1', picture: zoo.leftHand, under: 'head', ...dry },
          小手2: { on: '小手2', picture: zoo.rightHand, under: 'head', ...dry },
          中毒小手1: { on: '中毒小手1', picture: zoo.leftHand, under: 'head', ...wet },
          中毒小手2: { on: '中毒小手2', picture: zoo.rightHand, under: 'head', ...wet },
          丝巾: { on: '丝巾', picture: zoo.scarf, under: 'head', ...dry },
          中毒丝巾: { on: '中毒丝巾', picture: zoo.wetScarf, under: 'head', ...wet },
          黑眼圈: { on: 'head', picture: zoo.patches, under: 'mouth', ...dry },
          网状瞳孔: { on: '网状瞳孔', picture: zoo.noPatches, under: 'mouth', ...dry },
          中毒网状瞳孔: {
            on: 'head',
            pictures: { 中毒表情: zoo.wetPatches, 中毒网状瞳孔: zoo.splashed },
            under: 'mouth',
            ...wet,
          },
          耳机: { on: '耳机', picture: zoo.headphones, ...dry },
          中毒耳机: { on: '中毒耳机', picture: zoo.wetHeadphones, ...wet },
        },
      },
      { inside: '三层', x: 45, y: -215, size: 1.15, plays: 'daiji', also: ['du'] },
    ),
    美瞳: prop(zoo.inkPads, { inside: '三层', x: -305, y: -310, width: 110 }),
    耳机: prop(icon('headphone', { recolour: { '#cdc4d6': '#3a3340', '#998ea4': '#5a5266' } }), { inside: '三层', x: -200, y: -298, width: 98 }),
    丝巾: prop(icon('scarf'), { inside: '三层', x: -100, y: -298, width: 92 }),

    斑马牌: sign('四层', '斑马'),
    四楼门: closed('四层', '#b0705a'),
    清洁工: prop(icon('broom'), { inside: '四层', x: -85, y: -115, width: 130 }),
    光腿: person(
      { look: 'uncle', wear: 'swimmer', hat: 'cat' },
      { inside: '四层', x: -235, y: -55, size: 0.72, hidden: true },
    ),
    浴室门: prop(zoo.cabin, { inside: '四层', x: -235, y: -60 }),
    打开浴室门: area({ inside: '四层', x: -235, y: -60, width: 190, height: 330 }),
    桌四: stand('四层'),
    niunainan: person(
      {
        look: 'man',
        head: 'pig',
        build: 'plump',
        skin: '#ffb0b4',
        wear: 'pelt',
        voice: 'pig',
        animations: { guiyi: 'idle', zhongdu_1: 'dizzy', zhongdu_2: 'dizzy' },
        slots: {
          条纹: { on: 'torso', picture: zoo.stripes, shown: false, under: 'head' },
          脸条纹: { on: 'head', picture: zoo.faceStripes, shown: false },
          糖: { on: 'head', picture: zoo.lolly, shown: false },
          待机牛奶箱2: { on: 'torso', pictures: { 红色牛奶箱: zoo.plainBelly, 待机牛奶箱: zoo.washedStripes }, ...wet },
        },
      },
      { inside: '四层', x: 45, y: -215, size: 1.15, plays: 'guiyi', also: ['zhongdu_1', 'zhongdu_2'] },
    ),
    油漆桶: prop(zoo.paintPot, { inside: '四层', x: -280, y: -285, width: 120 }),
    糖: prop(icon('lollipop'), { inside: '四层', x: -140, y: -298, width: 96 }),

    jiancha: person(
      { look: 'headmaster', holds: 'clipboard', animations: { daiji: 'idle' } },
      { x: 236, y: -5, size: 0.86, hidden: true, plays: 'daiji' },
    ),
    ...regret.things,
    ...doorSign(),
    屋子变暗: prop(draw(750, 1250, box(0, 0, 750, 1250, 0, '#1a1440')), { opacity: 90, hidden: true }),
    duqi: prop(zoo.mist, { x: 30, y: -170, opacity: 0 }),
  },
  start: [
    letTouch(false),
    bone('yanbanan', '胡子', false),
    bone('chushounv', '耳机', false),
    bone('chushounv', '丝巾', false),
    run('开场'),
  ],
  lists: {
    开场: [say('chuxunv', '动物借走了，全靠演！'), run('敲门')],
    敲门: [
      letTouch(false),
      show('屋子变暗'),
      step({ type: 'audio', value: { resUrl: '撞门声', value: 1 } }),
      finish('房间伪人说话'),
    ],
    一楼说话: [say('chuxunv', '汪…不，嗷呜！')],
    三楼说话: [reach('三层'), say('chushounv', '我俩…我是熊猫！')],
    四楼说话: [reach('四层'), say('niunainan', '哼哼…不，嘶儿！')],
    下一层: [reach('楼上'), passes('真的！下一只！')],
    去4楼: passes('国宝！自带音乐！'),
    喷毒气: hosed,
    喷毒气4楼: hosed,
    执行发带: [sound('pop')],
    fuhuo: [letTouch(false), restsOutside, part('yanbanan', '铃铛', false), bone('yanbanan', '中毒胡子', true), run('敲门')],
    fuhuo4楼: [
      letTouch(false),
      restsOutside,
      lift('油漆桶'),
      lift('糖'),
      touchable('打开浴室门', true),
      ['条纹', '脸条纹', '糖'].map((slot) => part('niunainan', slot, false)),
      run('敲门'),
    ],
  },
  touches: {
    双击闭嘴: onTap(
      hide('双击闭嘴'),
      sound('slap'),
      wear('chuxunv', '牙齐咧嘴', '闭嘴'),
      finish('addState_闭嘴'),
      say('chuxunv', '唔…唔唔！（憋不住）'),
    ),
    双击衣领: onTap(
      hide('双击衣领'),
      sound('click'),
      wear('yanbanan', '敞开领口', '系扣子'),
      bone('yanbanan', '缝合线', false),
      finish('addState_系扣子'),
      say('yanbanan', '勒…勒得慌，要崩了。'),
    ),
    打开浴室门: onTap(
      hide('打开浴室门'),
      sound('door'),
      hide('浴室门'),
      show('光腿'),
      goOn(),
      say('光腿', '别看！虎皮还没干！', 'scared'),
      sound('door'),
      show('浴室门'),
      hide('光腿'),
      finish('addState_没衣服关门'),
    ),
    yanbanan: onTap(say('yanbanan', '咩～有草吃吗？我吃面。')),
    chushounv: onTap(say('chushounv', '别挤！…我是说，吼！', 'scared')),
    niunainan: onTap(say('niunainan', '斑马不吃白菜吧？哼哼。')),
    清洁工: freely(onTap(sound('rub'), shake('清洁工', 0.4, 10))),
    狮子牌: freely(onTap(sound('pop'), shake('狮子牌', 0.3, 4))),
  },
  items: {
    chuxunv: [
      tapped({ if: ['2'] }, say('chuxunv', '像狮子吧？嗷——汪！', 'sly')),
      tapped({ if: ['闭嘴'] }, say('chuxunv', '唔？唔唔！', 'sad')),
      tapped({}, say('chuxunv', '像狮子吧？汪…嗷！', 'sly')),
    ],
    开门: judged(
      '开门',
      [
        { needs: ['1', '2'], warns: '狮子得有鬃毛和尖牙！' },
        { after: '楼上', needs: ['3', '4'], warns: '山羊得有铃铛和胡子！' },
        { after: '三层', needs: ['5', '6'], warns: '熊猫的眼圈和耳朵要黑！' },
        { after: '四层', needs: ['7', '8'], warns: '斑马有条纹，不哼哼！' },
      ],
      'updateGame',
      sound('door'),
      show('jiancha'),
    ),
    发带: given('发带', 'chuxunv', '1', sound('magic'), wear('chuxunv', '触须眼睛', '鬃毛'), say('chuxunv', '头大，王者的感觉！', 'happy')),
    假牙: given('假牙', 'chuxunv', '2', hide('双击闭嘴'), sound('click'), wear('chuxunv', '牙齐咧嘴', '尖牙'), say('chuxunv', '奶奶的假牙，真好使！', 'happy')),
    领带: given(
      '领带',
      'yanbanan',
      '3',
      hide('双击衣领'),
      sound('bell'),
      part('yanbanan', '铃铛', true),
      wear('yanbanan', '铃铛', '铃铛'),
      wear('yanbanan', '敞开领口', '系扣子'),
      bone('yanbanan', '缝合线', false),
      say('yanbanan', '咩～工资多少来着？', 'happy'),
    ),
    胡子: given('胡子', 'yanbanan', '4', sound('pop'), bone('yanbanan', '胡子', true), say('yanbanan', '一下老了二十岁，咩。')),
    美瞳: given('美瞳', 'chushounv', '5', sound('rub'), bone('chushounv', '网状瞳孔', false), say('chushounv', '不用画，我天天加班！', 'happy')),
    耳机: given('耳机', 'chushounv', '6', sound('click'), bone('chushounv', '耳机', true), say('chushounv', '耳朵有了，还能听歌！', 'happy')),
    丝巾: given(
      '丝巾',
      'chushounv',
      '丝巾',
      sound('pop'),
      bone('chushounv', '丝巾', true),
      bone('chushounv', '小手1', false),
      bone('chushounv', '小手2', false),
      say('chushounv', '里面那位，手别乱动！', 'sly'),
    ),
    油漆桶: dropped(
      'niunainan',
      { adds: ['7', '油漆桶'] },
      used('油漆桶'),
      sound('rub'),
      part('niunainan', '条纹', true),
      part('niunainan', '脸条纹', true),
      wear('niunainan', '条纹', '条纹'),
      wear('niunainan', '脸条纹', '脸条纹'),
      say('niunainan', '横条纹…显胖吗？'),
    ),
    糖: dropped(
      'niunainan',
      { adds: ['8', '糖'] },
      used('糖'),
      sound('pop'),
      part('niunainan', '糖', true),
      wear('niunainan', '糖', '糖'),
      say('niunainan', '真甜！哼都不想哼了。', 'happy'),
    ),
  },
  states: {
    win: ['1', '2', '3', '4', '5', '6', '7', '8'],
    other: ['闭嘴', '系扣子', '丝巾', '油漆桶', '糖', '没衣服关门', '楼上', '三层', '四层', WARNED],
  },
  won: [
    say('jiancha', '好！全是真动物！', 'happy'),
    play('niunainan', '得意'),
    say('jiancha', '明天，统统放归大草原！', 'happy'),
    sound('gasp'),
    play('niunainan', '惊讶'),
    say('niunainan', '啊？！草原有狼啊！', 'scared'),
    show('光腿'),
    hide('浴室门'),
    sound('door'),
    say('光腿', '我申请…继续看大门！', 'scared'),
    wait(0.3),
  ],
  lost: [regret.told, say('jiancha', '这动物园，就我是真的！', 'angry'), wait(0.3)],
  revived: judgedAgain,
  roads: {
    win: [
      drag('发带', 'chuxunv'),
      drag('假牙', 'chuxunv'),
      tap('开门'),
      drag('领带', 'yanbanan'),
      drag('胡子', 'yanbanan'),
      tap('开门'),
      drag('美瞳', 'chushounv'),
      drag('耳机', 'chushounv'),
      tap('开门'),
      tap('打开浴室门'),
      drag('油漆桶', 'niunainan'),
      drag('糖', 'niunainan'),
      tap('开门'),
    ],
    lose: [drag('发带', 'chuxunv'), tap('双击闭嘴'), tap('开门'), tap('开门')],
  },
});
