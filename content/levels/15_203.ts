/*
 * Hands out ten gifts to be shared between two court ladies, with one present that must go back to
 * the visitor who brought it. The gifts table is the single source: drop handlers, voices, thrown
 * pictures, states and the winning road are all derived from it. A gift's place in the table is
 * its number n; a right drop records n and a wrong one -n. Most replies are then left to the
 * script through finish, with the side and the spoken text packed into the name. Side, women, idle
 * and hand translate between the table's 左 and 右 and the figures.
 */
import { Skeleton } from '#engine';
import { Level_15_203 } from '../../src/script/game/Game_15/Level_15_203';
import * as ladies from '../art/cast/courtLadies';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, move, oval, path, turn } from '../art/shapes';
import { head, pimples } from '../art/cast/slob';
import { hat, onFace } from '../art/wardrobe';
import { component, ref } from '../kit';
import {
  again, area, bone, bubble, byName, drag, dropped, finish, handedOut, handOver, headOnly, hide, jumpTo, level15, lines,
  meanwhile, moveHome, moveTo, onTap, onTouch, part, person, play, popUp, prop, put, reach, say, shake, show, sound,
  tapped, turnTo, untilSaid, wait, warning, wear,
} from '../kit/level';

/**
 * Worn by guifei at first. Her gown and both resting arms use this one cloth, so they match where
 * the slots meet.
 */
const grey = { main: '#b9c3d6', trim: '#7d8aa8' } as const;
/**
 * The finer set for guifei. Gown, left arm and right arm are separate pictures and have to change
 * together, or a grey sleeve would stay on a red gown.
 */
const red = { main: '#e0323e', trim: '#ffc83d', kind: 'golden' } as const;
/**
 * The cloth pangfei starts in. It is also used for her slim body in 变瘦不换衣服, so she can change
 * shape without changing clothes.
 */
const pink = { main: '#f2a0bc', trim: '#c9577f' } as const;
/**
 * Colours both the dress offered as a gift and the one pangfei can wear, so the player recognises
 * it on her.
 */
const violet = { main: '#9b7be0', trim: '#ffd84a', kind: 'golden' } as const;

/**
 * Each seed is drawn around 0, 0, turned there and then moved. The other way round, the turn would
 * swing it about the corner of the canvas. The first one is tilted by -60 and ends up at 28, 74.
 */
const seeds = draw(
  130,
  110,
  [[28, 74, -60], [44, 34, 24], [72, 78, 70], [88, 36, -20], [106, 80, 40]].map(([x, y, angle]) =>
    move(x!, y!, turn(angle!, 0, 0, path('M0 -30Q40 8 0 26Q-40 8 0 -30z', '#4a3f52'), line('M-7 -4Q-10 10 -5 16M7 -4Q10 10 5 16', '#fff4dc', 5))),
  ),
);
/**
 * The front of the bowl is painted after the water and covers its near edge. The bubbles come
 * last, at heights 34, 26 and 34, since the middle one is raised by 8.
 */
const basin = draw(
  150,
  110,
  oval(75, 40, 72, 26, '#c9a24a'),
  oval(75, 36, 60, 19, '#8fd3f5'),
  path('M3 42Q12 104 50 106H100Q138 104 147 42Q110 70 75 70Q40 70 3 42z', '#e8c05a'),
  [48, 74, 96].map((x, i) => disc(x, 34 - (i % 2) * 8, 9, '#ffffff')),
);
/**
 * The parts are made for a canvas of 320 by 480, as wideDress uses them. Shifting them by -50,
 * -118 leaves the window from x 50 to 270 and y 118 to 378, which cuts the gift down to the dress.
 */
const dress = draw(
  220,
  260,
  place(ladies.sleeves('瘦', violet), -50, -118),
  place(ladies.gown('瘦', violet), -50, -118),
);
/**
 * Serves as the gift and as what the visitor wears on her right hand. The middle is a pale oval
 * and not a hole, so it covers whatever lies behind it.
 */
const bracelet = draw(
  110,
  90,
  oval(55, 45, 50, 38, '#2f9a5c'),
  oval(55, 45, 32, 22, '#fdf6e8'),
  line('M18 30Q34 12 60 11', '#a8f0c4', 7),
);
/**
 * The handles are drawn after the rope and hide its two ends, which stop at y 36 inside them.
 */
const rope = draw(
  150,
  130,
  line('M30 36Q-10 130 75 118Q160 130 120 36', '#3f8fe0', 9),
  box(20, 6, 20, 46, 9, '#f8394b'),
  box(110, 6, 20, 46, 9, '#f8394b'),
);

/**
 * The visitor is left out on purpose: 客 is added just for the owner column, so the maps by side
 * need two entries and a check of the owner is enough to narrow the type.
 */
type Side = '左' | '右';

/** Whose it is, what she says to that, and what the other one would. */
const gifts = {
  瓜子: [seeds, '左', '正好看宫斗！', '塞牙！拿走！'],
  凤冠: [icon('crown'), '左', '气场，两米八！', '太沉！压得我更矮！'],
  祛痘膏: [icon('lotion-bottle'), '右', '脸滑溜溜！', '本宫从不长痘！'],
  话本: [icon('books'), '左', '霸道王爷？不睡了！', '有字！我头疼！'],
  鸡腿: [icon('poultry-leg'), '右', '肉归我，汤浇花！', '油！别碰我袖子！'],
  枯花: [icon('wilted-flower'), '右', '其实…我浇死的。', '晦气！快拿走！'],
  花裙子: [dress, '右', '能藏三只鸡！', '土！像床单！'],
  洗脸水: [basin, '右', '炭灰洗掉啦！', '本宫洗过三遍了！'],
  镯子: [bracelet, '客', '哎呀，肚子疼！', '这镯子…有毒！'],
  跳绳: [rope, '右', '裙子都松了！', '本宫从不出汗！'],
} as const satisfies Record<string, readonly [Picture, Side | '客', string, string]>;
/**
 * Taken from the table, so a new row becomes a valid name by itself and a misspelt one fails to
 * compile.
 */
type Name = keyof typeof gifts;
/**
 * The cast is needed because Object.keys returns plain strings. The order is that of the rows, and
 * index + 1 is the number of the gift: 瓜子 is '1', 花裙子 '7', 洗脸水 '8' and 镯子 '9'. The list pretty and
 * the check for '8' when pangfei is tapped rely on these numbers, so new rows belong at the end.
 */
const names = Object.keys(gifts) as Name[];
/**
 * The height matches the point 用过的 below and lies just above the tray at -560. Both places and
 * things of the result have to reach the level.
 */
const queue = handedOut(
  byName(names, (name) => gifts[name][0]),
  { y: -505 },
);

/**
 * These ids are at once the figures in things, the drop targets and the speakers.
 */
const women = { 左: 'guifei', 右: 'pangfei' } as const;
/**
 * The pose to return to after a reply. The two figures name theirs differently, and each value
 * must equal the one her figure plays at the start.
 */
const idle = { 左: 'daiji', 右: 'zhan' } as const;
/**
 * Start of a throw. The landing x is this x times -1.6, so 140 leads to -224 and -140 to 224, and
 * the gift crosses the middle either way.
 */
const hand = { 左: { x: 140, y: 330 }, 右: { x: -140, y: 330 } } as const;
/** These change her looks. */
const pretty = ['2', '3', '7', '8', '10'];

/**
 * Sends the gift home while it is hidden, so the jump back is not seen and the gift is in place if
 * it has to be offered again.
 */
const taken = (name: Name) => [hide(name), moveHome(name, 0)];
/**
 * Records the number before the reply is played. Take 花裙子, number 7: '7' is reached, 正确7 is
 * finished because '7' is in pretty, and after the happy pose the script gets 说话_true_右_能藏三只鸡！.
 * The wilted flower replaces that pose with a quarrel, waiting for two spoken lines before the
 * tears. The last wait lets the reply stand before she goes back to idle.
 */
const accepts = (name: Name, nth: number, side: Side) =>
  dropped(
    women[side],
    {},
    taken(name),
    reach(`${nth}`),
    sound('magic'),
    pretty.includes(`${nth}`) ? finish(`正确${nth}`) : [],
    // Its owner storms in first; then comes the confession.
    name === '枯花' ? [finish('打'), wait(1), untilSaid('就是你害了我的孩子'), untilSaid('本宫没有'), finish('右女哭_1.5')] : play(women[side], '说话-happy'),
    handOver(finish(`说话_true_${side}_${gifts[name][2]}`)),
    wait(1.5),
    play(women[side], idle[side]),
  );

/** Once she only warns. Then it flies, and with it the good mood of the emperor. */
const refuses = (name: Name, nth: number, side: Side) => {
  // Fourth column of the row. Of the two drops below, the first hits an area laid over the lady
  // and records nothing. It hides both areas at once, so the single warning counts for both ladies
  // and the next mistake reaches the figure itself. There the gift is hidden, shown again at her
  // hand and thrown with two full turns, 720 degrees. Angle and place are reset before -n is
  // recorded, or the gift would come back tilted and out of place.
  const [, , , refusal] = gifts[name];
  return [
    dropped(
      `先问${side}`,
      {},
      hide('先问左', '先问右'),
      sound('boing'),
      moveHome(name, 0.2),
      warning(say(women[side], refusal, 'angry')),
    ),
    dropped(
      women[side],
      {},
      taken(name),
      finish(`${side}女扔_${name}`),
      wait(0.35),
      put(name, hand[side]),
      show(name),
      sound('whoosh'),
      meanwhile(turnTo(name, 720, 0.6)),
      jumpTo(name, { x: hand[side].x * -1.6, y: 60, height: 240 }, 0.6),
      sound('crash'),
      hide(name),
      turnTo(name, 0, 0),
      moveHome(name, 0),
      reach(`-${nth}`),
      handOver(finish(`说话_false_${side}_${refusal}`)),
    ),
  ];
};

/** The visitor's present is best worn by herself. */
const poisoned = (nth: number, side: Side) =>
  dropped(
    women[side],
    {},
    taken('镯子'),
    show('中毒'),
    sound('gasp'),
    reach(`-${nth}`),
    handOver(finish(`说话_false_${side}_${gifts.镯子[3]}`)),
  );

/**
 * Builds the drop handlers for one gift. The number counts from 1, so the caller passes its index
 * plus one.
 */
function given(name: Name, nth: number) {
  // The picture in the first column is skipped, as the queue has already taken it.
  const [, owner, thanks] = gifts[name];
  // An ordinary gift gets three drops: one for the owner, and a warning plus a throw for the other
  // lady. 凤冠, number 2, is accepted on the left and refused on the right.
  if (owner !== '客') return [accepts(name, nth, owner), ...refuses(name, nth, owner === '左' ? '右' : '左')];
  // The visitor's present has the opposite logic: giving it back to xiangjian records '9', while
  // either lady taking it records '-9'. No first warning softens this mistake.
  return [
    dropped(
      'xiangjian',
      {},
      taken(name),
      reach(`${nth}`),
      sound('boing'),
      play('xiangjian', '发抖'),
      handOver(finish(`说话_true_香见_${thanks}`)),
    ),
    poisoned(nth, '左'),
    poisoned(nth, '右'),
  ];
}

// The two, the visitors and the cold palace

const thrownBy = (side: Side) =>
  Object.fromEntries(names.filter((name) => gifts[name][1] !== side).map((name) => [name, gifts[name][0]]));
/**
 * Four keys of the slot 哭表情 share this one picture, because the tears look alike whichever body
 * and face colour she has at that moment.
 */
const drops = onFace(
  [-1, 1].map((side) =>
    path(`M${side * 30} 14Q${side * 42} 50 ${side * 34} 66Q${side * 22} 52 ${side * 30} 14z`, '#6cc3f0'),
  ),
);
/**
 * For the loud crying after a failure. Subtracting 8, half the width, centres each stream on 33 to
 * its side, so the right one covers x 25 to 41.
 */
const rivers = onFace([-1, 1].map((side) => box(side * 33 - 8, 8, 16, 62, 8, '#6cc3f0')));
/**
 * Used by guifei alone, in the same slot as her rolling eyes, so one mark replaces the other.
 */
const angry = icon('anger-symbol');
/**
 * Shared by both ladies. Pangfei has it under two keys, for the washed and the sooty face,
 * although the picture is the same.
 */
const rolling = icon('face-with-rolling-eyes');
/**
 * Spread into the slots of both ladies, so their marks float at the same height beside the head
 * and in the same size.
 */
const mood = { x: 84, y: 150, width: 60 };
/**
 * Despite its name it draws both arms, -1 for one side and 1 for the other, so that a pose can
 * change them as one picture. It keeps the 320 by 480 canvas of the gowns, and the two line up
 * because both hang from the hips.
 */
const arm = (build: '胖' | '瘦', wash: '黑' | '白', cloth: ladies.Cloth) =>
  draw(
    320,
    480,
    place(ladies.dressedArm(build, wash, cloth, -1), 0, 0),
    place(ladies.dressedArm(build, wash, cloth, 1), 0, 0),
  );
/**
 * The body goes under the gown. The arms are missing because they have slots of their own and must
 * be able to move or change without it.
 */
const gownOf = (build: '胖' | '瘦', wash: '黑' | '白', cloth: ladies.Cloth) =>
  draw(320, 480, place(ladies.body(build, wash), 0, 0), place(ladies.gown(build, cloth), 0, 0));

/**
 * Clothes without a body, laid over the figure from the slot 胖裙子. Here the sleeves are painted
 * over the gown, while in the gift they lie beneath it.
 */
const wideDress = draw(320, 480, place(ladies.gown('胖', violet), 0, 0), place(ladies.sleeves('胖', violet), 0, 0));

/**
 * Large enough to cover the poison mark: about 60 by 56 against 54 by 42 once that is scaled, with
 * their centres 4 apart.
 */
const patch = draw(64, 60, box(2, 2, 60, 56, 14, '#f59ab5'), line('M10 46H54', '#ffffff', 6));
/**
 * Uses the green of the bracelet so that the two are seen as one thing. The skull, 28 wide from x
 * 18, is centred on 32.
 */
const poison = draw(
  64,
  50,
  oval(32, 25, 30, 22, '#2f9a5c'),
  oval(32, 25, 18, 12, '#c9f5d8'),
  place(icon('skull'), 18, 10, { width: 28 }),
);
/**
 * The brown oval lies 7 lower than the gold one and gives the tray its thickness. It stands 55
 * below the gifts, which seem to rest on it.
 */
const tray = draw(
  240,
  70,
  oval(120, 40, 116, 27, '#8a5a2a'),
  oval(120, 33, 116, 27, '#ffc83d'),
  oval(120, 33, 94, 19, '#e8a21c'),
);

/**
 * Drawn body parts replace those of the figures, so the start reduces both ladies to their heads
 * and then takes off the head of pangfei too, as hers is a set of pictures. Her taps are listed
 * under items and not touches because the answer depends on '8'; the conditional line must come
 * before the plain one. A win needs '1' to '10', and '-1' to '-10' mark mistakes. The losing road
 * drops 凤冠 on pangfei twice, since the first time earns a warning.
 */
export default level15(203, {
  name: '宫斗闺蜜',
  title: '帮两位娘娘分礼物，别让人害了',
  hint: '爱美爱看书的是左边；爱吃、长痘、一脸炭灰的是右边。客人送的镯子，让她自己先戴！',
  answer: ['一个爱美，一个爱吃。', '外人送的镯子，让她先戴！'],
  room: room('chamber'),
  music: ['琵琶背景音乐', 'elegant', 0.5],
  data: { downTimeNum: 150 },
  script: component(Level_15_203, {
    ...queue.places,
    xiaoshi: ref('用过的'),
    zuobian: ref('guifei', Skeleton),
    youbian: ref('pangfei', Skeleton),
  }),
  sounds: {
    扇巴掌: { kind: 'tone', name: 'slap' },
    ...lines('woman', 'angry', '本宫没有', ...names.map((name) => gifts[name][3])),
    ...lines('girl', 'sad', '就是你害了我的孩子', gifts.镯子[2]),
    ...lines('woman', 'happy', ...names.filter((name) => gifts[name][1] !== '客').map((name) => gifts[name][2])),
  },
  things: {
    皇上: person('emperor', { x: 0, y: -30, size: 1, hidden: true }),
    香见: area({ x: 0, y: -40, width: 10, height: 10, hidden: true }),
    xiangjian: person(
      {
        look: 'maiden',
        nth: 2,
        bones: { 毒镯子: { on: 'handRight' } },
        slots: { 毒镯子: { on: '毒镯子', picture: bracelet, shown: false, width: 40 } },
      },
      { inside: '香见', size: 0.95 },
    ),
    毒镯子: prop(poison, { inside: '香见', x: 62, y: -66, width: 54, hidden: true }),
    上滑袖子: prop(patch, { inside: '香见', x: 62, y: -62, hidden: true }),
    pipajing: person(
      { look: 'maid', nth: 1, holds: 'wilted-flower', animations: { daiji: 'cry', beida: 'dizzy' } },
      { x: 0, y: -50, size: 1.05, hidden: true, also: ['daiji', 'beida'] },
    ),
    监牢背景: prop(room('prison'), { hidden: true }),
    失败皇帝: person('emperor', { x: 0, y: 40, size: 1, hidden: true }),
    guifei: person(
      {
        look: 'consort',
        wear: 'tshirt',
        animations: { daiji: 'idle', reng: 'angry', da: 'point', da_2: 'point' },
        bones: {
          草药: { on: 'handRight' },
          毒镯子: { on: 'handLeft' },
          张嘴: { on: 'head' },
          愤怒表情: { on: 'head' },
        },
        slots: {
          好看衣服: {
            on: 'hips',
            pictures: { 身子待机: gownOf('瘦', '白', grey), 好看衣服: gownOf('瘦', '白', red) },
            under: 'head',
          },
          左手: {
            on: 'hips',
            pictures: {
              胳膊待机: ladies.dressedArm('瘦', '白', grey, -1),
              胳膊待机左手小臂扔: ladies.dressedArm('瘦', '白', grey, -1),
              左手: ladies.dressedArm('瘦', '白', red, -1),
              左手丟东西: ladies.dressedArm('瘦', '白', red, -1),
            },
            under: 'head',
          },
          右手: {
            on: 'hips',
            pictures: { 待机右手: ladies.dressedArm('瘦', '白', grey, 1), 右手: ladies.dressedArm('瘦', '白', red, 1) },
            under: 'head',
          },
          好看发型: {
            on: 'head',
            pictures: { 待机发型: draw(2, 2, disc(1, 1, 1, '#2c2740')), 好看发型: hat('phoenix') },
          },
          草药: { on: '草药', pictures: thrownBy('左'), shown: false, width: 80 },
          不屑表情: { on: '愤怒表情', pictures: { 不屑表情: rolling, 愤怒表情: angry }, shown: false, ...mood },
        },
      },
      { x: -225, y: -170, size: 1.08, plays: 'daiji', also: ['reng', 'da', 'da_2'] },
    ),
    pangfei: person(
      {
        look: 'maiden',
        voice: 'girl',
        hair: 'buns',
        wear: 'tshirt',
        animations: { zhan: 'idle', reng: 'refuse', ku: 'cry' },
        bones: {
          待机胳膊: { on: 'hips' },
          胖裙子: { on: 'hips' },
          痘痘: { on: 'head' },
          哭表情白: { on: 'head' },
          捂嘴哭手: { on: 'hips' },
          不屑胖白: { on: 'head' },
          拿东西胳膊白: { on: 'hips' },
          平板: { on: 'handLeft' },
          巴掌: { on: 'head' },
        },
        slots: {
          变瘦身体: {
            on: 'hips',
            pictures: {
              身体黑: gownOf('胖', '黑', pink),
              身体白: gownOf('胖', '白', pink),
              变瘦身体: gownOf('瘦', '白', violet),
              变瘦身体黑: gownOf('瘦', '黑', violet),
              变瘦不换衣服白: ladies.dressed('瘦', '白', pink),
              变瘦不换衣服黑: ladies.dressed('瘦', '黑', pink),
            },
            under: 'head',
          },
          待机胳膊: {
            on: '待机胳膊',
            pictures: {
              待机胳膊黑: arm('胖', '黑', pink),
              待机胳膊白: arm('胖', '白', pink),
              待机胳膊: arm('瘦', '白', violet),
              '待机胳膊 黑': arm('瘦', '黑', violet),
            },
            under: 'head',
          },
          胖裙子: { on: '胖裙子', picture: wideDress, shown: false, under: 'head' },
          拿东西胳膊白: {
            on: '拿东西胳膊白',
            pictures: {
              拿东西胳膊白: ladies.dressedArm('胖', '白', pink, -1),
              拿东西胳膊黑: ladies.dressedArm('胖', '黑', pink, -1),
            },
            shown: false,
            under: 'head',
          },
          捂嘴哭手: {
            on: '捂嘴哭手',
            pictures: { 捂嘴哭的手白: arm('胖', '白', pink), 捂嘴哭的手黑: arm('胖', '黑', pink) },
            shown: false,
            under: 'head',
          },
          头: {
            on: 'head',
            pictures: { 头黑: head('胖', '黑'), 头白: head('胖', '白'), 头: head('瘦', '白'), 脸黑: head('瘦', '黑') },
            under: 'face',
          },
          痘痘: { on: '痘痘', picture: pimples('胖'), under: 'mouth' },
          哭表情: {
            on: '哭表情白',
            pictures: {
              哭表情白: drops,
              哭表情黑: drops,
              哭表情: drops,
              '哭表情 黑': drops,
              失败大哭白: rivers,
              失败大哭黑: rivers,
            },
            shown: false,
          },
          平板: { on: '平板', pictures: thrownBy('右'), shown: false, width: 80 },
          不屑胖白: { on: '不屑胖白', pictures: { 不屑胖白: rolling, 不屑胖黑: rolling }, shown: false, ...mood },
        },
      },
      { x: 225, y: -170, size: 1.08, plays: 'zhan', also: ['reng', 'ku'] },
    ),
    先问左: area({ x: -225, y: -170, width: 200, height: 440 }),
    先问右: area({ x: 225, y: -170, width: 230, height: 440 }),
    中毒: prop(icon('skull-and-crossbones'), { x: 0, y: 250, width: 190, hidden: true }),
    拖动道具: prop(tray, { y: -560 }),
    用过的: area({ x: 0, y: -505, width: 1, height: 1 }),
    ...queue.things,
    左SayNode: bubble('guifei', { width: 400, height: 112 }),
    右SayNode: bubble('pangfei', { width: 400, height: 112 }),
    香见SayNode: bubble('xiangjian', { width: 400, height: 112 }),
    琵琶精SayNode: bubble('pipajing', { width: 430, height: 112 }),
  },
  start: [
    headOnly('guifei'),
    headOnly('pangfei'),
    part('pangfei', 'head', false),
    wear('pangfei', '胖裙子', '胖裙子'),
    finish('道具开启'),
    say('guifei', '又有人送礼了。'),
    say('pangfei', '我刚烤完红薯！有鸡吗？', 'happy'),
  ],
  touches: {
    guifei: onTap(say('guifei', '本宫只爱美和看书。')),
    xiangjian: onTap(say('xiangjian', '姐姐，快戴上呀！', 'sly')),
    上滑袖子: again(onTouch(sound('slide'), hide('上滑袖子'), say('xiangjian', '哎！别掀我袖子！', 'scared'))),
    毒镯子: onTap(shake('毒镯子', 0.4, 10), say('guifei', '绿得发黑…让她自己戴！', 'surprised')),
  },
  items: {
    ...byName(names, (name, i) => given(name, i + 1)),
    pangfei: [
      tapped({ if: ['8'] }, say('pangfei', '脸洗干净啦！有鸡吗？', 'happy')),
      tapped({}, say('pangfei', '脸上？炭灰，烤红薯呢！', 'happy')),
    ],
  },
  states: { win: names.map((_, i) => `${i + 1}`), other: names.map((_, i) => `-${i + 1}`) },
  won: [
    sound('gong'),
    meanwhile(hide('拖动道具')),
    popUp('皇上'),
    say('皇上', '爱妃们，谁陪朕用膳？', 'happy'),
    say('guifei', '没空，约了麻将。'),
    say('pangfei', '三缺一，你来不来？', 'happy'),
    play('皇上', '欢呼'),
    say('皇上', '来来来！朕带钱了！', 'happy'),
    wait(0.3),
  ],
  lost: [
    sound('thud'),
    finish('失败'),
    say('失败皇帝', '礼都收错？去冷宫！', 'angry'),
    say('guifei', '冷宫…有瓜子吗？', 'sad'),
    wait(0.4),
  ],
  revived: [moveTo('皇上', { x: 0, y: -30 }, 0), bone('pangfei', '哭表情白', false)],
  roads: {
    win: names.map((name) => drag(name, gifts[name][1] === '客' ? 'xiangjian' : women[gifts[name][1] as Side])),
    lose: [drag('瓜子', 'guifei'), drag('凤冠', 'pangfei'), drag('凤冠', 'pangfei')],
  },
});
