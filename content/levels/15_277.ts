/*
 * Builds the record for a quiz with six bosses, each in an office of his own, where the player
 * hands over what the boss really lacks. The bosses table is the source for walls, plates and
 * figures, which perOffice lays out in a row inside 背景. The questions follow the same order as the
 * bosses, and their picture names are the keys of the answer scenes. Each scene, right or wrong,
 * switches touch off first and ends with next, which switches it on again and reports updateGame.
 * The win and lose scenes play around the last boss and the newcomer nvzhu.
 */
import { Skeleton } from '#engine';
import { Level_15_277 } from '../../src/script/game/Game_15/Level_15_277';
import type { FigureRecord } from '../art/figure';
import { armchair, painting, plant, window } from '../art/furniture';
import { icon } from '../art/icons';
import { speechBubble } from '../art/panels';
import { draw, place } from '../art/picture';
import { cart } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { component, ref, type Picture } from '../kit';
import {
  area, bubble, byName, finish, freely, hide, jumpBy, letTouch, level15, meanwhile, moveBy, moveHome, moveTo, onTap,
  person, pick, play, popUp, prop, put, quake, quiz, quizFields, quizLists, quizPanel, regrets, say, shake, show, sound, wait,
  withRightOnes, words, wear, type Question, type Thing,
} from '../kit/level';

/**
 * Distance from one office to the next. Walls are made 2 wider than this, so neighbours overlap
 * and leave no gap between them.
 */
const OFFICE = 1070;

/**
 * Drawn at about a tenth of its final size: 107 by 78 becomes 1072 by 780, so the side strips of 3
 * end up about 30 wide. The coloured box must come first, as the strips are painted over it.
 */
const wall = (colour: string) =>
  draw(107, 78, box(0, 0, 107, 78, 0, colour), box(0, 74, 107, 4, 0, '#fff3dc'), box(0, 0, 3, 78, 0, '#fff3dc'), box(104, 0, 3, 78, 0, '#fff3dc'));
/**
 * The brown box lies 5 lower than the light one and reaches 6 further down, which leaves a darker
 * edge showing below the plate.
 */
const doorPlate = draw(250, 76, box(0, 5, 250, 71, 14, '#8a5a3c'), box(0, 0, 250, 70, 14, '#ffe7ae'));
/**
 * The darker outline is painted first and the lighter shape sits inside it, leaving a rim. The
 * same picture serves as the answer card, as what 困经理 needs and as 大枕头, so a change shows in all
 * of these.
 */
const pillow = draw(
  160,
  110,
  path('M14 12Q80 30 146 12Q136 55 148 98Q80 82 12 98Q24 55 14 12z', '#8fb8f5'),
  path('M22 20Q80 36 138 20Q130 55 138 88Q80 74 22 88Q30 55 22 20z', '#cfe0ff'),
);
/**
 * Drawn upright with the cap at the top; the level turns it by 180 over 冷主任, so the cap then
 * points down. The label is painted before the ice, which lies on top of it.
 */
const icedTea = draw(
  96,
  190,
  box(32, 0, 32, 22, 6, '#ffd23e'),
  path('M34 20h28v20q26 14 26 40v96q0 12 -12 12H20q-12 0 -12 -12V80q0 -26 26 -40z', '#c4642a'),
  box(8, 84, 80, 58, 4, '#ffe27a'),
  place(icon('ice'), 24, 88, { width: 50 }),
);
/**
 * The water is inset by 8 at the sides and the bottom (8 + 204 + 8 = 220, 34 + 108 + 8 = 150),
 * while the 34 above it stays pale as the empty part of the tank.
 */
const fishTank = draw(
  220,
  150,
  box(0, 0, 220, 150, 22, '#b9e6fb'),
  box(8, 34, 204, 108, 16, '#6cc4f2'),
  line('M22 52q20 -12 40 0t40 0t40 0t40 0', '#a6e0fb', 6),
);
const puddle = draw(170, 44, oval(85, 22, 84, 21, '#8fd3f5'), oval(70, 17, 40, 8, '#d5f1ff'));
/**
 * Worn only by 疼总监, on the left shin, as the visible clue that the leg hurts.
 */
const bandage = draw(70, 60, box(0, 8, 70, 46, 18, '#ffffff'), line('M8 22L62 34M8 38L62 22', '#d9d2e2', 5), disc(35, 30, 7, '#f8394b'));

/**
 * What one office needs. The key of an entry in bosses is the name that scenes use to address the
 * figure, while plate is only the text on the door: 冷主任 is shown as 王主任.
 */
interface Boss {
  plate: string;
  /**
   * Paint for the office wall. The colour of the clothes, where one is given, belongs to who.
   */
  colour: string;
  who: FigureRecord;
  /**
   * Sits in the right hand from the start but is not shown until a scene calls wear. It need not
   * match the answer card: the card for 急总裁 is a toilet, yet he is handed a roll of paper.
   */
  needs: Picture;
  /** Gives away what he does not say. */
  idle: 'shiver' | 'sleep' | 'oneLegged' | 'think' | 'cry' | 'run';
  /**
   * The width goes with the picture because windows and paintings are hung at different sizes, 230
   * and 210.
   */
  decor: readonly [picture: Picture, width: number];
}

/** How each looks says the opposite of what he says. */
const bosses = {
  冷主任: { plate: '王主任', colour: '#c9e2f2', who: { look: 'man', wear: 'vest', hair: 'parted', glasses: 'square' }, needs: icon('coat'), idle: 'shiver', decor: [window(), 230] },
  困经理: { plate: '李经理', colour: '#d9cff0', who: { look: 'clerk', hair: 'neat' }, needs: pillow, idle: 'sleep', decor: [painting(), 210] },
  疼总监: { plate: '赵总监', colour: '#f6cfd8', who: { look: 'richLady', glasses: null }, needs: armchair(), idle: 'oneLegged', decor: [window(), 230] },
  饿部长: { plate: '钱部长', colour: '#f8e0b0', who: { look: 'boss' }, needs: icon('poultry-leg'), idle: 'think', decor: [painting(), 210] },
  哭副总: { plate: '孙副总', colour: '#cde8c4', who: { look: 'boss', hair: 'balding', beard: null, colour: '#46688f' }, needs: icon('roll-of-paper'), idle: 'cry', decor: [window(), 230] },
  急总裁: { plate: '周总裁', colour: '#f4c4a6', who: { look: 'richMan' }, needs: icon('roll-of-paper'), idle: 'run', decor: [painting(), 210] },
} satisfies Record<string, Boss>;
/**
 * Works because bosses is checked with satisfies: an annotation of Record<string, Boss> would
 * widen this type to string, and a misspelt boss would then compile.
 */
type BossName = keyof typeof bosses;
/**
 * Keys keep the order they are written in, and that order is the office number, from 冷主任 at 0 to
 * 急总裁 at 5. The questions, the regret lines and fixed places such as at(3) for the puddle rely on
 * it, so moving a boss means moving all of those.
 */
const names = Object.keys(bosses) as BossName[];

/**
 * Offices run to the left: number 0 is at 0, number 3 at -3210 and number 5 at -5350. The result
 * is an x inside 背景, not a place on the screen.
 */
const at = (nth: number) => -OFFICE * nth;

/**
 * Calls make once per boss and merges the results into one record. A repeated key would silently
 * replace the earlier thing, so make has to put the number or the boss's name into its keys.
 */
const perOffice = (make: (boss: Boss, nth: number, name: BossName) => Readonly<Record<string, Thing>>) =>
  Object.assign({}, ...names.map((name, nth) => make(bosses[name], nth, name))) as Record<string, Thing>;

/**
 * The number in each name keeps the offices apart. Office 2, for instance, has its wall at -2140,
 * its picture at -2345 and its plant at -1815. The text hangs inside its plate, so it needs no
 * office position of its own.
 */
const rooms = perOffice(({ plate, colour, decor: [picture, width] }, nth) => ({
  [`墙${nth}`]: prop(wall(colour), { inside: '背景', x: at(nth), y: 235, width: OFFICE + 2, height: 780 }),
  [`挂${nth}`]: prop(picture, { inside: '背景', x: at(nth) - 205, y: 215, width }),
  [`花${nth}`]: prop(plant(), { inside: '背景', x: at(nth) + 325, y: -175, width: 110 }),
  [`牌${nth}`]: prop(doorPlate, { inside: '背景', x: at(nth) + 120, y: 410 }),
  [`牌字${nth}`]: words(plate, { inside: `牌${nth}`, y: 4, size: 42, color: 0x6b4226 }),
}));

/**
 * Gives all bosses the same three animation names, whatever lies behind them, so they can be
 * driven alike. 疼总监 gets a talking pose that stays on one leg, because the usual one would put the
 * sore foot down. The spread with && adds 伤脚 for that boss alone; spreading false adds nothing.
 */
const people = perOffice(({ who, idle, needs }, nth, name) => ({
  [name]: person(
    {
      ...who,
      animations: { daiji: idle, shuohua: 'talk', daiji_sh: idle === 'oneLegged' ? 'oneLegged-talk' : 'talk-surprised' },
      slots: {
        收下: { on: 'handRight', picture: needs, shown: false, width: 120, turn: 180 },
        ...(name === '疼总监' && { 伤脚: { on: 'shinLeft', picture: bandage, y: -34, width: 52 } }),
      },
    },
    { inside: '背景', x: at(nth) + 150, y: -120, size: 1.08, plays: 'daiji', also: ['daiji', 'shuohua', 'daiji_sh'] },
  ),
})) as Record<BossName, Thing>;

/** On to the next office once the answer has been heard. */
const next = [letTouch(true), finish('updateGame')];
/**
 * Opening of the scenes where the boss simply takes the thing in his hand. It leaves touch
 * switched off, so next has to follow it in the list.
 */
const gives = (line: string, boss: BossName) => [letTouch(false), sound('pop'), wear(boss, '收下', '收下'), say(boss, line, 'happy')];

/**
 * One question per boss, in the order of names. The winning road picks the first picture of each
 * question. Picture names become keys of one flat record of scenes, so they must differ across all
 * six questions. A name is only a key and may differ from what is seen: 锣 shows an alarm clock.
 * 推车图 is the card, while 推车 is the cart that appears in the office.
 */
const questions: readonly Question[] = [
  { asks: '不冷！我抖腿健身！', pictures: { 棉袄: icon('coat'), 冰红茶: icedTea, 雪人: icon('snowman') } },
  { asks: '没睡！我闭眼思考！', pictures: { 枕头: pillow, 茶叶: icon('teacup-without-handle'), 锣: icon('alarm-clock') } },
  { asks: '不疼！单脚有气质！', pictures: { 椅子: armchair(), 推车图: cart(), 高跟鞋: icon('high-heeled-shoe') } },
  { asks: '不饿！肚子唱歌呢！', pictures: { 鸡腿: icon('poultry-leg'), 话筒: icon('microphone'), 拖把: icon('broom') } },
  { asks: '没哭！眼睛出汗了！', pictures: { 纸巾: icon('roll-of-paper'), 鱼缸: icon('tropical-fish'), 洋葱: icon('onion') } },
  { asks: '不急！再开俩小时！', pictures: { 马桶: icon('toilet'), 西瓜: icon('watermelon'), 喷泉: icon('fountain') } },
];
/**
 * Holds several parts of the level record, data and sounds among them. They are spread into the
 * record below and then merged with the parts that regret brings.
 */
const asking = quiz('man', questions);
/** The last mistake is told: earlier ones were forgiven by a revive. */
const regret = regrets({
  speaker: '人事',
  voice: 'woman',
  mood: 'angry',
  lines: ['都抖成筛子了，是冷！', '站着打呼噜，是困！', '脚上缠绷带，是疼！', '口水流一地，是饿！', '眼泪哗哗的，是伤心！', '原地直跑，是想上厕所！']
    .map((info, i) => ({ haveSates: [`-${i + 1}`], info }))
    .reverse(),
});

/**
 * The data and sounds entries must stay after the asking spread and repeat its contents, since a
 * later key replaces an earlier one whole. In the won scene the bosses wait at at(5) + 560, beside
 * the last office, then run to offsets -120, -46, 28, 102, 176 and 250 in two staggered rows. That
 * run does not hold up the list, so the wait of 0.7 matches its length; a longer run needs a
 * longer wait. nvzhu stands outside 背景 and so uses plain positions, to which moveHome returns her.
 */
export default level15(277, {
  name: '领导都嘴硬',
  title: '看穿六位领导的真心话',
  hint: '别听领导说什么，看他什么样！打哆嗦的是冷，站着闭眼的是困…',
  answer: ['嘴上说不，身体很诚实。', '缺什么，就递什么！'],
  room: room('corridor', { furnished: false }),
  music: 'sneaky',
  ...asking,
  data: { ...asking.data, talkInfos: regret.talks },
  sounds: { ...asking.sounds, ...regret.sounds },
  script: component(Level_15_277, { ...quizFields('选项区'), lingdao: names.map((name) => ref(name, Skeleton)) }),
  things: {
    背景: area({ width: 10, height: 10 }),
    ...rooms,
    口水: prop(puddle, { inside: '背景', x: at(3) + 150, y: -345 }),
    大椅子: prop(armchair(), { inside: '背景', x: at(2) + 150, y: -232, width: 330, hidden: true }),
    大枕头: prop(pillow, { inside: '背景', x: at(1) + 15, y: -290, width: 260, hidden: true }),
    ...people,
    ...regret.things,
    龟1: prop(icon('turtle'), { inside: '背景', x: at(4) + 10, y: -300, width: 110 }),
    水管鱼缸: prop(fishTank, { inside: '背景', x: at(4) + 150, y: -300, hidden: true }),
    金鱼: prop(icon('tropical-fish'), { inside: '背景', x: at(4) + 150, y: -300, width: 80, hidden: true }),
    冰红茶组: prop(icedTea, { inside: '背景', x: at(0) + 150, y: 130, width: 80, angle: 180, hidden: true }),
    雪王组: prop(icon('snowman'), { inside: '背景', x: at(0) + 290, y: -200, width: 230, hidden: true }),
    推车: prop(cart(), { inside: '背景', x: at(2) + 150, y: -330, width: 300, hidden: true }),
    banyungong: person('worker', { inside: '背景', x: at(2) + 330, y: -140, hidden: true }),
    wangma: person({ look: 'auntie', holds: 'broom' }, { inside: '背景', x: at(3) + 330, y: -140, hidden: true }),
    nvzhu: person(
      { look: 'woman', hair: 'ponytail', wear: 'shirt', animations: { daiji: 'idle' } },
      { x: -205, y: -145, also: ['daiji'] },
    ),
    问话处: area({ x: 150, y: -120, width: 160, height: 450 }),
    人事: person('secretary', { x: 520, y: -145, hidden: true }),
    火锅: prop(icon('pot-of-food'), { x: -20, y: -320, width: 260, hidden: true }),
    领导SayNode: bubble('问话处'),
    选项区: quizPanel({ y: -490 }),
    // He sticks to what he has said until he gets something.
    题板: prop(speechBubble({ width: 370, height: 164, tail: 95 }), { inside: '选项区', x: 55, y: 670 }),
    题字: words(questions[0]!.asks!, { inside: '题板', y: 18, size: 38, color: 0x3b2f4a }),
  },
  start: [say('nvzhu', '头天上班，听领导的！', 'happy'), finish('startGame')],
  touches: {
    nvzhu: freely(onTap(sound('boing'), jumpBy('nvzhu', { x: 0, y: 0, height: 40 }, 0.3))),
    ...byName(names, (boss) => onTap(say(boss, '别看我！听我说的！', 'angry'))),
  },
  lists: quizLists(withRightOnes(questions), {
    棉袄: [gives('我替衣服暖身子。', '冷主任'), next],
    冰红茶: [letTouch(false), popUp('冰红茶组'), sound('splash'), say('冷主任', '透…透心凉！', 'scared'), next],
    雪人: [letTouch(false), popUp('雪王组'), sound('wind'), say('冷主任', '他…他比我还热乎！', 'scared'), next],
    枕头: [letTouch(false), sound('thud'), popUp('大枕头'), play('困经理', '躺着睡觉'), say('困经理', '躺着想，更深！', 'happy'), next],
    茶叶: [letTouch(false), sound('bubbles'), play('困经理', '惊讶'), say('困经理', '完了，三天别想睡了！', 'scared'), next],
    锣: [letTouch(false), sound('bell'), shake('困经理', 0.5, 10), say('困经理', '散会！…咦，没开会？', 'angry'), next],
    椅子: [letTouch(false), sound('thud'), popUp('大椅子'), play('疼总监', '坐'), say('疼总监', '我是给椅子面子。', 'happy'), next],
    推车图: [
      letTouch(false),
      show('banyungong'),
      popUp('推车'),
      say('banyungong', '这件易碎，轻拿轻放！', 'happy'),
      say('疼总监', '我是总监，不是快递！', 'angry'),
      next,
    ],
    高跟鞋: [letTouch(false), sound('thud'), shake('疼总监', 0.6, 14), say('疼总监', '嗷——！有…有气质…', 'scared'), next],
    鸡腿: [gives('我是怕它浪费！', '饿部长'), next],
    话筒: [letTouch(false), sound('crash'), quake(0.5, 1), say('饿部长', '别录！全楼都听见了！', 'scared'), next],
    拖把: [
      letTouch(false),
      show('wangma'),
      sound('rub'),
      hide('口水'),
      say('wangma', '谁的口水？我拖三遍了！', 'angry'),
      show('口水'),
      next,
    ],
    纸巾: [gives('谢谢…我擦擦汗。', '哭副总'), next],
    鱼缸: [
      letTouch(false),
      hide('龟1'),
      popUp('水管鱼缸'),
      popUp('金鱼'),
      sound('splash'),
      say('哭副总', '还养上鱼了？！', 'surprised'),
      next,
    ],
    洋葱: [letTouch(false), sound('cut'), say('哭副总', '呜哇——这汗止不住了！', 'sad'), next],
    马桶: [
      letTouch(false),
      sound('steps'),
      wear('急总裁', '收下', '收下'),
      play('急总裁', '跑'),
      meanwhile(moveBy('急总裁', { x: 420 }, 0.5)),
      say('nvzhu', '领导，会还开吗？', 'sly'),
      say('急总裁', '散会——！', 'happy'),
      next,
    ],
    西瓜: [letTouch(false), sound('bubbles'), say('急总裁', '利…利尿的你也敢给？', 'scared'), next],
    喷泉: [letTouch(false), sound('splash'), say('急总裁', '别让我听见水声！', 'scared'), next],
  }),
  won: [
    play('nvzhu', '哭'),
    say('nvzhu', '我不累！我最爱上班！', 'sad'),
    names.map((name) => [put(name, { x: at(5) + 560, y: -100 }), play(name, '跑')]),
    sound('steps'),
    meanwhile(names.map((name, i) => moveTo(name, { x: at(5) + i * 74 - 120, y: i % 2 ? -95 : -150 }, 0.7))),
    wait(0.7),
    names.map((name) => play(name, '指')),
    say('急总裁', '嘴硬！比我们还硬！', 'angry'),
    sound('magic'),
    popUp('火锅'),
    names.map((name) => play(name, '欢呼')),
    say('冷主任', '收工！火锅我请！', 'happy'),
    play('nvzhu', '喜欢'),
    say('nvzhu', '我不饿…我是怕它浪费！', 'happy'),
    wait(0.8),
  ],
  lost: [
    show('人事'),
    play('人事', '走'),
    moveTo('人事', { x: -30, y: -145 }, 0.8),
    play('人事', '待机'),
    say('人事', '小林，明天不用来了！', 'angry'),
    regret.told,
    play('人事', '生气'),
    play('nvzhu', '欢呼'),
    say('nvzhu', '头一天就放假？谢领导！', 'happy'),
    play('nvzhu', '跑'),
    moveTo('nvzhu', { x: -560, y: -145 }, 0.6),
    wait(0.3),
  ],
  revived: [hide('人事'), play('nvzhu', '待机'), moveHome('nvzhu', 0)],
  roads: {
    win: ['棉袄', '枕头', '椅子', '鸡腿', '纸巾', '马桶'].map(pick),
    lose: ['棉袄', '茶叶'].map(pick),
  },
});
