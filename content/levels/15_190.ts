/*
 * Builds a level about a four-storey house in which the player dresses up one ghost per floor to
 * pass for the living. Dropping an item on a ghost, or touching the right object, changes the
 * figure and records a state from 1 to 14. Tapping 开门 judges the current floor against the states
 * it needs. A pass runs a list that marks the next floor as reached and slides the whole house
 * down one storey. After that 敲门 brings the next tenant's grumble and gives touch back. The fourth
 * floor has no such list, because the won scene follows it.
 */
import { Level_15_190 } from '../../src/script/game/Game_15/Level_15_190';
import type { FigureRecord } from '../art/figure';
import { cupboard, painting, sink } from '../art/furniture';
import * as haunted from '../art/cast/haunted';
import { icon } from '../art/icons';
import { mirrorDoor, shelf } from '../art/cast/monsters';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  type Acts, area, bone, bubble, building, closed, countTo, doorSign, drag, dropped, finish, freely, given, hide, judged,
  judgedAgain, LAST_DEED, letTouch, level15, lines, lose, meanwhile, moveBy, moveHome, onSwipe, onTap, part, person, play,
  prop, reach, regrets, run, say, shake, show, sound, STOREY, swipe, tap, tapped, touchable, used, wait, WARNED, wear,
} from '../kit/level';

/**
 * One room per floor, lowest first, because building takes them in this order and the things below
 * are placed inside 一层 to 四层. The first and third share the study and its seed and differ in wall
 * colour alone. The first room also serves as the level's own room, so replacing it changes both
 * places. The furniture is left out here because it is added piece by piece among the things.
 */
const rooms = [
  room('study', { furnished: false, wall: '#c9c6ea', seed: 2, time: 'evening' }),
  room('kitchen', { furnished: false, wall: '#c4dfd8', seed: 3, time: 'evening' }),
  room('study', { furnished: false, wall: '#f0cdbf', seed: 2, time: 'evening' }),
  room('bathroom', { furnished: false, wall: '#bfdcec', seed: 5, time: 'night' }),
] as const;
/**
 * The floor plate between two storeys. It sits inside 楼, so it travels with the house when that
 * slides down; placed outside, it would stay on the screen while the rooms moved past. Counting
 * starts at 0: slab(0) lies at 645, slab(1) at 645 + STOREY and slab(2) at 645 + 2 × STOREY, which
 * gives three plates for four floors.
 */
const slab = (nth: number) =>
  prop(draw(750, 40, box(0, 0, 750, 40, 0, '#5f5590')), { inside: '楼', y: 645 + STOREY * nth });

/**
 * Maps the animation names used for the ghosts to movements of the kit, and is shared by the four
 * figure records. The helper below starts each ghost on daiji and passes one more name as the tied
 * pose: chanzhu on the first floor, shuanzhu on the second and fourth, jingkong on the third. That
 * name is typed as a plain string, so a misspelt one compiles; it has to be a key of this table.
 */
const moves = { daiji: 'idle', chanzhu: 'dizzy', shuanzhu: 'dizzy', jingkong: 'cry' } as const;
/** The ghost, and behind him how he is led away. */
const at = (inside: string, tied: string) => ({ inside, x: 45, y: -215, size: 1.15, plays: 'daiji', also: [tied] });
/**
 * Makes a chained twin of a ghost without touching the original, so the ghost that the player
 * dresses carries no chains. The inner spread of slots is needed: without it the new slots object
 * would replace the old one, and the twin would lose its tongue, belly or hair. Since 锁链 comes
 * last, it would also win over a slot of the same name. The twins stand at the same spot as the
 * originals with opacity 0.
 */
const caught = <const B extends string>(ghost: FigureRecord<B>): FigureRecord<B> => ({
  ...ghost,
  slots: { ...ghost.slots, 锁链: { on: 'torso', picture: haunted.chains } },
});

/**
 * Three slots, one for each deed on this floor. A drop calls wear with the slot name and then the
 * picture name, so both must match the keys here: the scarf turns 吊死鬼丝巾 from the pass to
 * haunted.redScarf. The tongue matters beyond its looks. State 3, gained when it is rolled up,
 * decides whether his replies come out clear or as a mumble with the meaning in brackets, so the
 * scarf and the glasses each have two versions of their drop.
 */
const clerk = {
  look: 'clerk',
  glasses: null,
  skin: '#dfe8f5',
  voice: 'ghost',
  animations: moves,
  slots: {
    吊死鬼丝巾: {
      on: 'torso',
      pictures: { 吊死鬼绳子: haunted.pass, 吊死鬼丝巾: haunted.redScarf },
      under: 'head',
    },
    舌头: { on: 'head', pictures: { 长舌头: haunted.hangingTongue, 卷舌头: haunted.rolledTongue } },
    吊死鬼眼睛突出: { on: 'head', pictures: { 吊死鬼眼睛突出: haunted.popEyes, 吊死鬼眼镜: haunted.neatEyes } },
  },
} as const satisfies FigureRecord;
/**
 * The belly has a bone of its own so that it can be switched without changing the rest of the
 * torso. Feeding him works by count and not by kind: powder, fungus and water each add one to both
 * counters, so the second bite runs 半饱 and the third runs 撑了, whatever the order, and the latter
 * turns the belly bone on. The fungus hair starts unshown; its drop shows the part before wearing
 * it, and fuhuo takes it off again.
 */
const starved: FigureRecord<'饿死鬼大肚子'> = {
  look: 'man',
  hair: 'bald',
  build: 'slim',
  skin: '#dfe9ef',
  voice: 'ghost',
  animations: moves,
  bones: { 饿死鬼大肚子: { on: 'torso' } },
  slots: {
    饿死鬼正常身体: {
      on: 'torso',
      pictures: { 饿死鬼瘦身体: haunted.ribs, 饿死鬼正常身体: haunted.fedBody },
      under: 'head',
    },
    饿死鬼大肚子: { on: '饿死鬼大肚子', picture: haunted.bigBelly, under: 'head' },
    饿死鬼头1: {
      on: 'head',
      pictures: { 饿死鬼头1: haunted.hollowCheeks, 饿死鬼头2: haunted.rosyCheeks },
      under: 'mouth',
    },
    木耳: { on: 'head', picture: haunted.fungusHair, shown: false },
  },
};
/**
 * Every removable piece gets a bone with the same name as its slot, since his changes are made by
 * switching bones and not by swapping pictures. Four drops switch on the shirt, wig, shades and
 * stung mouth, while the remote control switches the three smoke bones off together. A new piece
 * needs its name in the type argument, in bones and in slots, or it cannot be switched by itself.
 */
const smoker: FigureRecord<
  '烧死鬼烟' | '烧死鬼烟2' | '烧死鬼烟3' | '烧死鬼爆炸头假发' | '烧死鬼衣服身上' | '烧死鬼香肠嘴' | '墨镜'
> = {
  look: 'beggar',
  hair: 'bald',
  skin: '#ffb59a',
  voice: 'ghost',
  animations: moves,
  bones: {
    烧死鬼烟: { on: 'head' },
    烧死鬼烟2: { on: 'head' },
    烧死鬼烟3: { on: 'head' },
    烧死鬼爆炸头假发: { on: 'head' },
    烧死鬼衣服身上: { on: 'torso' },
    烧死鬼香肠嘴: { on: 'head' },
    墨镜: { on: 'head' },
  },
  slots: {
    烧死鬼衣服身上: { on: '烧死鬼衣服身上', picture: haunted.holidayShirt, under: 'head' },
    烧死鬼烟: { on: '烧死鬼烟', picture: haunted.smoke(-44, -12) },
    烧死鬼烟2: { on: '烧死鬼烟2', picture: haunted.smoke(0, 12) },
    烧死鬼烟3: { on: '烧死鬼烟3', picture: haunted.smoke(46, 10) },
    烧死鬼香肠嘴: { on: '烧死鬼香肠嘴', picture: haunted.stungMouth },
    墨镜: { on: '墨镜', picture: haunted.shades },
    烧死鬼爆炸头假发: { on: '烧死鬼爆炸头假发', picture: haunted.clownWig },
  },
};
/**
 * Her two outward changes work in different ways. The dryer swaps one hair picture for the other
 * within a slot, so she has hair before and after, while the towel switches off the 溺水鬼水渍 bone and
 * leaves nothing in its place. Her third deed has no slot here: a tap on the area 四楼鬼 sends the
 * separate fish flying and adds state 14. That area turns itself off first, so a second tap cannot
 * start the flight again.
 */
const bather: FigureRecord<'溺水鬼水渍'> = {
  look: 'woman',
  hair: 'bald',
  wear: 'bathrobe',
  skin: '#d5ecf5',
  voice: 'ghost',
  animations: moves,
  bones: { 溺水鬼水渍: { on: 'hips' } },
  slots: {
    溺水鬼水渍: { on: '溺水鬼水渍', picture: haunted.wetSpots },
    溺水鬼吹干头: { on: 'head', pictures: { 溺水鬼头发: haunted.weedyHair, 溺水鬼吹干头: haunted.fluffyHair } },
  },
};

/**
 * The scene between two floors. Touch is locked first so that nothing can be dragged while the
 * house moves, and it is the closing 敲门 that unlocks it, so that call must stay. 牛头 stands outside
 * 楼 and would not travel with it, hence he is hidden before the slide. The move is relative: after
 * three passes the house has gone down 3 × STOREY and the fourth floor stands where the first was,
 * so running this twice for one floor would skip a storey.
 */
const passes = (verdict: string) => [
  letTouch(false),
  sound('door'),
  show('牛头'),
  say('牛头', verdict),
  hide('牛头'),
  sound('steps'),
  moveBy('楼', { y: -STOREY }, 0.9),
  run('敲门'),
];
/** Slides that way, and opens to a mere tap as well. */
const opens = <const N extends string>(way: 'Down' | 'Right', ...acts: readonly Acts<N, never, never>[]) => [onSwipe(way, 40, ...acts), onTap(...acts)];
/** One more bite: the second and the third have consequences. */
const eaten = [countTo(2, '第一次变化计数', '半饱'), countTo(3, '第二次变化计数', '撑了')];

/** He is only understood with his tongue rolled up. */
const spoken = <const I extends '丝巾' | '眼镜', const S extends '1' | '2'>(item: I, state: S, words: string, ...acts: readonly Acts<'diaosigui', never, never>[]) => [
  dropped<'diaosigui', S | '3', I | 'diaosigui'>('diaosigui', { if: ['3'], adds: [state] }, used(item), ...acts, say('diaosigui', `${words}！`, 'happy')),
  given(item, 'diaosigui', state, ...acts, say('diaosigui', `呜哇哦！（${words}）`, 'happy')),
];

/**
 * Reproaches by 牛头, keyed by the same numbers as the winning states; each line names the flaw that
 * its deed removes, as '1' speaks of the badge that the scarf covers. The result is spread over
 * four places of the level: the talks go into data, the sounds and things into their own tables,
 * and told opens the lost scene. A deed that is added or renumbered needs its line changed here
 * too.
 */
const regret = regrets({
  speaker: '牛头',
  voice: 'monster',
  mood: 'angry',
  lines: [
    ['1', '地府工牌还挂着呢！'],
    ['2', '活人眼珠子不往外掉！'],
    ['3', '舌头都拖到胸口了！'],
    ['4', '瘦得就剩骨头了！'],
    ['5', '头发一根都没有！'],
    ['6', '脸都渴瘪了！'],
    ['7', '衣服都烧糊了！'],
    ['8', '头顶烧得光光的！'],
    ['9', '眼睛熏得通红！'],
    ['10', '嘴唇没一点血色！'],
    ['11', '头上还冒着烟呢！'],
    ['12', '头发上挂着水草！'],
    ['13', '身上还滴着水！'],
    ['14', '嘴里还有条活鱼！'],
  ],
});
/**
 * Turns the names of what is still wrong into a warning, so lacks('脖子') gives “等等！脖子还不像活人！”. The
 * words come from the second half of the pairs under needs, which is why those are short nouns
 * that fit in front of 还不像活人.
 */
const lacks = (what: string) => `等等！${what}还不像活人！`;

/**
 * The deed numbers tie the tables together: hint, needs, items, regret lines and states all use
 * them, so renumber them together. Most states come from drops, but 11 and 14 are added by
 * touches, through addState_11 and addState_14. A first tap on 开门 with something missing warns,
 * and another loses, as the losing road shows with the scarf alone. Drawers and the mirror door
 * hide their touch area once opened, which uncovers the items behind. The fuhuo list makes those
 * areas touchable again and ends with 敲门, which unlocks touch.
 */
export default level15(190, {
  name: '活人装得像一点',
  title: '牛头来抓鬼，帮鬼装成活人',
  hint: [
    ['1', '地府工牌别露出来，围条围巾！'],
    ['2', '往下拉开抽屉，打开眼镜盒，管住那双眼睛。'],
    ['3', '舌头太长？像刘海一样卷起来！'],
    ['二层', '像活人了，点“开门”！'],
    ['4', '打开洗手池下面的柜门，给他冲点奶粉。'],
    ['5', '没头发？木耳黑黑的，正合适。'],
    ['6', '点一下水龙头，给他喝口水。'],
    ['三层', '吃饱喝足，开门！'],
    ['7', '衣服都烧破了，换件新的。'],
    ['8', '头顶光光的，戴顶假发。'],
    ['9', '眼睛都熏红了，戴上墨镜。'],
    ['10', '点开窗户，让马蜂给他补个口红。'],
    ['11', '还在冒烟！拉开抽屉，找遥控器开空调。'],
    ['四层', '烟也散了，开门！'],
    ['12', '往右滑开镜柜，用吹风机吹头发。'],
    ['13', '身上还在滴水，用浴巾擦擦。'],
    ['14', '她嘴里好像有东西，点她一下！'],
    [LAST_DEED, '全楼都像活人了，开门！'],
  ],
  answer: [
    '一楼：围巾、眼镜、卷发筒',
    '二楼：奶粉、木耳、水',
    '三楼：衣服、假发、墨镜、马蜂、空调',
    '四楼：吹风机、浴巾，点她',
  ],
  room: rooms[0],
  music: ['恐怖关卡背景音乐', 'sneaky', 1],
  data: { downTimeNum: 180, talkInfos: regret.talks },
  script: component(Level_15_190),
  sounds: {
    ...regret.sounds,
    ...lines('ghost', 'angry', '话都说不清楚，该怎么明了', '好烦啊！谁有力气陪你们检查啊！', '热得我人都燥了，真不想理！', '人家才刚洗完澡，真不礼貌！'),
  },
  things: {
    ...building('楼', rooms),
    楼板一: slab(0),
    楼板二: slab(1),
    楼板三: slab(2),
    第一次变化计数: area({ width: 1, height: 1 }),
    第二次变化计数: area({ width: 1, height: 1 }),

    画: prop(painting({ width: 140, height: 180, seed: 6 }), { inside: '一层', x: -285, y: 280 }),
    一楼门: closed('一层', '#8f78c9'),
    书柜: prop(haunted.chest, { inside: '一层', x: -205, y: -425 }),
    diaosigui: person(clerk, at('一层', 'chanzhu')),
    diaosigui2: person(caught(clerk), { ...at('一层', 'chanzhu'), opacity: 0 }),
    丝巾: prop(icon('scarf'), { inside: '一层', x: -205, y: -272, width: 104 }),
    下滑一楼抽屉: area({ inside: '一层', x: -205, y: -425, width: 310, height: 190 }),
    抽屉拉开: prop(haunted.drawer, { inside: '一层', x: -205, y: -440, hidden: true }),
    眼镜盒: prop(haunted.glassesCase, { inside: '一层', x: -265, y: -425, width: 120, hidden: true }),
    眼镜: prop(icon('glasses'), { inside: '一层', x: -265, y: -420, width: 92, hidden: true }),
    眼镜盒盖子: prop(haunted.caseLid, { inside: '眼镜盒', width: 120 }),
    刘海卷: prop(haunted.curler, { inside: '一层', x: -140, y: -425, width: 96, hidden: true }),

    二楼门: closed('二层', '#5f9f94'),
    洗手池: prop(sink({ width: 320 }), { inside: '二层', x: -205, y: -380 }),
    奶粉: prop(haunted.milkPowder, { inside: '二层', x: -270, y: -465, width: 78 }),
    木耳: prop(haunted.fungus, { inside: '二层', x: -145, y: -470, width: 104 }),
    洗手台门: prop(haunted.sinkDoor, { inside: '二层', x: -205, y: -460, width: 290 }),
    双击洗手池: area({ inside: '二层', x: -205, y: -285, width: 250, height: 140 }),
    水流: prop(haunted.stream, { inside: '二层', x: -205, y: -290, width: 26, hidden: true }),
    esigui: person(starved, at('二层', 'shuanzhu')),
    esigui2: person(caught(starved), { ...at('二层', 'shuanzhu'), opacity: 0 }),
    水: prop(icon('glass-of-milk', { recolour: { '#f3eef8': '#8fd8ff', '#fff': '#d6f1ff' } }), {
      inside: '二层',
      x: -110,
      y: -270,
      width: 92,
      hidden: true,
    }),

    空调: prop(haunted.airConditioner, { inside: '三层', x: -190, y: 500 }),
    空调度数: prop(
      draw(96, 44, box(0, 0, 96, 44, 10, '#2b3f6b')),
      { inside: '三层', x: -130, y: 506, hidden: true },
      node('度数字', { y: 2 }, label('16度', { size: 32 })),
    ),
    窗: prop(haunted.openWindow, { inside: '三层', x: -72, y: 268, width: 290 }),
    三楼门: closed('三层', '#c97a5c'),
    抽屉柜: prop(haunted.chest, { inside: '三层', x: -205, y: -425 }),
    shaosigui: person(smoker, at('三层', 'jingkong')),
    shaosigui2: person(caught(smoker), { ...at('三层', 'jingkong'), opacity: 0 }),
    烧死鬼衣服: prop(haunted.shirtItem, { inside: '三层', x: -305, y: -270, width: 96 }),
    爆炸头假发: prop(haunted.wigItem, { inside: '三层', x: -200, y: -285, width: 108 }),
    墨镜: prop(icon('sunglasses'), { inside: '三层', x: -100, y: -300, width: 84 }),
    马蜂: prop(icon('honeybee'), { inside: '三层', x: -120, y: 290, width: 100 }),
    窗户打开: prop(haunted.glassPane, { inside: '三层', x: -72, y: 268, width: 252 }),
    下滑三楼抽屉: area({ inside: '三层', x: -205, y: -425, width: 310, height: 190 }),
    抽屉拉开三楼: prop(haunted.drawer, { inside: '三层', x: -205, y: -440, hidden: true }),
    遥控器: prop(
      draw(
        56,
        110,
        box(0, 0, 56, 110, 14, '#ffffff'),
        box(10, 12, 36, 26, 5, '#8fd0b8'),
        box(16, 52, 24, 16, 6, '#f8394b'),
        box(16, 78, 24, 12, 6, '#b9c6dc'),
      ),
      {
        inside: '三层',
        x: -205,
        y: -422,
        width: 46,
        angle: 70,
        hidden: true,
      },
    ),

    四楼门: closed('四层', '#5f8fc4'),
    浴缸柜: prop(cupboard({ width: 300, height: 190, colour: '#9fc4d9' }), { inside: '四层', x: -215, y: -435 }),
    鸭子: prop(icon('duck'), { inside: '四层', x: -255, y: -300, width: 96 }),
    镜柜: prop(shelf(), { inside: '四层', x: -235, y: 92, width: 220 }),
    nisigui: person(bather, at('四层', 'shuanzhu')),
    nisigui2: person(caught(bather), { ...at('四层', 'shuanzhu'), opacity: 0 }),
    四楼鬼: area({ inside: '四层', x: 45, y: -215, width: 190, height: 480 }),
    小鱼: prop(icon('fish'), { inside: '四层', x: 45, y: -70, width: 90, hidden: true }),
    吹风机: prop(haunted.dryer, { inside: '四层', x: -282, y: 142, width: 92 }),
    浴巾: prop(haunted.towel, { inside: '四层', x: -188, y: 142, width: 88 }),
    浴室门: prop(mirrorDoor(), { inside: '四层', x: -235, y: 92, width: 220 }),
    浴室门右滑: area({ inside: '四层', x: -235, y: 92, width: 220, height: 240 }),

    牛头: person(
      { look: 'official', head: 'cow', colour: '#3a3360', voice: 'monster' },
      { x: 232, y: -5, size: 0.86, hidden: true },
    ),
    ...regret.things,
    ...doorSign(),
    // Where their heads are.
    住户: area({ x: 45, y: -50, width: 170, height: 190, voice: 'ghost' }),
    一楼鬼SayNode: bubble('住户', { width: 400, height: 136 }),
    三楼鬼SayNode: bubble('住户', { width: 400, height: 136 }),
    四楼鬼SayNode: bubble('住户', { width: 400, height: 136 }),
  },
  start: [
    letTouch(false),
    ...(['diaosigui', 'diaosigui2'] as const).map((name) => bone(name, 'eyes', false)),
    finish('startGame'),
    wait(0.8),
    run('敲门'),
  ],
  lists: {
    // Whoever grumbles can be dressed up meanwhile.
    敲门: [letTouch(false), sound('knock'), wait(0.4), finish('房间鬼说话'), letTouch(true)],
    去二楼: [reach('二层'), passes('挺斯文，活人！')],
    去三楼: [reach('三层'), passes('吃撑了，活人！')],
    去四楼: [reach('四层'), passes('会吹空调，活人！')],
    勾魂: [
      letTouch(false),
      sound('gong'),
      show('牛头'),
      play('牛头', '生气'),
      finish('房间鬼被绑'),
      wait(0.8),
      lose(),
    ],
    fuhuo: [
      letTouch(false),
      hide('牛头'),
      wear('diaosigui', '舌头', '长舌头'),
      part('esigui', '木耳', false),
      touchable('下滑一楼抽屉', true),
      touchable('下滑三楼抽屉', true),
      touchable('浴室门右滑', true),
      run('敲门'),
    ],
    半饱: [sound('bubbles')],
    撑了: [sound('boing'), bone('esigui', '饿死鬼大肚子', true), meanwhile(shake('esigui', 0.4, 5))],
  },
  touches: {
    画: freely(onTap(sound('pop'), shake('画', 0.3, 5))),
    shaosigui: onTap(say('shaosigui', '生前…就爱吃烧烤。', 'sad')),
    nisigui: onTap(say('nisigui', '我看着，像活人吧？', 'happy')),
    鸭子: freely(onTap(sound('boing'), shake('鸭子', 0.3, 10))),
    下滑一楼抽屉: opens(
      'Down',
      hide('下滑一楼抽屉'),
      moveHome('下滑一楼抽屉', 0),
      sound('slide'),
      show('抽屉拉开', '眼镜盒', '刘海卷'),
    ),
    眼镜盒盖子: onTap(sound('click'), hide('眼镜盒盖子'), show('眼镜')),
    洗手台门: onTap(sound('door'), hide('洗手台门')),
    双击洗手池: onTap(hide('双击洗手池'), sound('splash'), show('水流', '水')),
    窗户打开: onTap(sound('slide'), hide('窗户打开')),
    下滑三楼抽屉: opens(
      'Down',
      hide('下滑三楼抽屉'),
      moveHome('下滑三楼抽屉', 0),
      sound('slide'),
      show('抽屉拉开三楼', '遥控器'),
    ),
    遥控器: onTap(
      sound('click'),
      hide('遥控器'),
      show('空调度数'),
      sound('wind'),
      (['烧死鬼烟', '烧死鬼烟2', '烧死鬼烟3'] as const).map((name) => bone('shaosigui', name, false)),
      finish('addState_11'),
      say('shaosigui', '活过来了！…没有，凉快了。', 'happy'),
    ),
    浴室门右滑: opens(
      'Right',
      hide('浴室门右滑'),
      moveHome('浴室门右滑', 0),
      sound('slide'),
      moveBy('浴室门', { x: 215 }, 0.35),
      hide('浴室门'),
      moveHome('浴室门', 0),
    ),
    四楼鬼: onTap(
      touchable('四楼鬼', false),
      sound('bubbles'),
      show('小鱼'),
      moveBy('小鱼', { x: -120, y: -330 }, 0.6),
      finish('addState_14'),
      say('nisigui', '咳！住了三百年。'),
      hide('小鱼'),
      moveHome('小鱼', 0),
    ),
  },
  items: {
    开门: judged('住户', [
      { needs: [['1', '脖子'], ['2', '眼睛'], ['3', '舌头']], warns: lacks },
      { after: '二层', needs: [['4', '肚子'], ['5', '头发'], ['6', '脸色']], warns: lacks },
      {
        after: '三层',
        needs: [['7', '衣服'], ['8', '头顶'], ['9', '眼睛'], ['10', '嘴唇'], ['11', '体温']],
        // This floor has five needs, so the list of faults can grow too long for a bubble. The
        // names arrive joined by “、”, and splitting on it counts them: “衣服、头顶、眼睛” gives 3 and is
        // spelled out by lacks, while adding “、嘴唇” gives 4 and gets the fixed sentence about
        // looking burnt from head to foot. The other floors have three needs at most and could not
        // reach this case. A different joining mark would make the count 1 every time.
        warns: (what) => (what.split('、').length > 3 ? '等等！我从头到脚还像烧焦的！' : lacks(what)),
      },
      { after: '四层', needs: [['12', '头发'], ['13', '衣服'], ['14', '嘴里']], warns: lacks },
    ]),
    diaosigui: [tapped({ if: ['3'] }, say('diaosigui', '都怪加班！', 'sad')), tapped({}, say('diaosigui', '呜噜…（都怪加班）', 'sad'))],
    esigui: [tapped({ if: ['4', '5', '6'] }, say('esigui', '嗝…吃撑了！', 'happy')), tapped({}, say('esigui', '我能吃下一头牛！', 'sad'))],
    丝巾: spoken('丝巾', '1', '好暖和', sound('pop'), wear('diaosigui', '吊死鬼丝巾', '吊死鬼丝巾')),
    眼镜: spoken('眼镜', '2', '看清了', sound('magic'), wear('diaosigui', '吊死鬼眼睛突出', '吊死鬼眼镜')),
    刘海卷: given('刘海卷', 'diaosigui', '3', sound('boing'), wear('diaosigui', '舌头', '卷舌头'), say('diaosigui', '终于能说人话了！', 'happy')),
    奶粉: given('奶粉', 'esigui', '4', sound('bubbles'), wear('esigui', '饿死鬼正常身体', '饿死鬼正常身体'), eaten, say('esigui', '三百年，第一顿！', 'happy')),
    木耳: given(
      '木耳',
      'esigui',
      '5',
      sound('pop'),
      part('esigui', '木耳', true),
      wear('esigui', '木耳', '木耳'),
      eaten,
      say('esigui', '新发型，饿了还能吃！', 'happy'),
    ),
    水: given('水', 'esigui', '6', sound('splash'), wear('esigui', '饿死鬼头1', '饿死鬼头2'), eaten, say('esigui', '咕咚咕咚…脸都红了！', 'happy')),
    烧死鬼衣服: given('烧死鬼衣服', 'shaosigui', '7', sound('pop'), bone('shaosigui', '烧死鬼衣服身上', true), say('shaosigui', '像去海边度假！', 'happy')),
    爆炸头假发: given('爆炸头假发', 'shaosigui', '8', sound('boing'), bone('shaosigui', '烧死鬼爆炸头假发', true), say('shaosigui', '低调，低调。', 'sly')),
    墨镜: given('墨镜', 'shaosigui', '9', sound('magic'), bone('shaosigui', '墨镜', true), say('shaosigui', '大晚上的，真酷。', 'sly')),
    马蜂: given('马蜂', 'shaosigui', '10', sound('slap'), bone('shaosigui', '烧死鬼香肠嘴', true), say('shaosigui', '嗷！…嘴唇有血色了！', 'surprised')),
    吹风机: given('吹风机', 'nisigui', '12', sound('wind'), wear('nisigui', '溺水鬼吹干头', '溺水鬼吹干头'), say('nisigui', '海星呢？我的发卡呢？', 'surprised')),
    浴巾: given('浴巾', 'nisigui', '13', sound('rub'), bone('nisigui', '溺水鬼水渍', false), say('nisigui', '干了！三百年头一回！', 'happy')),
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12', '13', '14'], other: ['二层', '三层', '四层', WARNED] },
  won: [
    sound('door'),
    show('牛头'),
    say('牛头', '奇怪，整栋楼都是活人？'),
    play('nisigui', '得意'),
    say('nisigui', '对对，大活人！', 'happy'),
    say('牛头', '活人？那明早八点上班！', 'angry'),
    sound('gasp'),
    play('nisigui', '惊讶'),
    say('nisigui', '我是鬼！快带我走！！', 'scared'),
    wait(0.4),
  ],
  lost: [regret.told, say('牛头', '再练练，下辈子再来！'), wait(0.3)],
  revived: judgedAgain,
  roads: {
    win: [
      drag('丝巾', 'diaosigui'),
      swipe('下滑一楼抽屉', 0, -120),
      tap('眼镜盒盖子'),
      drag('眼镜', 'diaosigui'),
      drag('刘海卷', 'diaosigui'),
      tap('开门'),
      tap('洗手台门'),
      drag('奶粉', 'esigui'),
      drag('木耳', 'esigui'),
      tap('双击洗手池'),
      drag('水', 'esigui'),
      tap('开门'),
      drag('烧死鬼衣服', 'shaosigui'),
      drag('爆炸头假发', 'shaosigui'),
      drag('墨镜', 'shaosigui'),
      tap('窗户打开'),
      drag('马蜂', 'shaosigui'),
      swipe('下滑三楼抽屉', 0, -120),
      tap('遥控器'),
      tap('开门'),
      swipe('浴室门右滑', 150, 0),
      drag('吹风机', 'nisigui'),
      drag('浴巾', 'nisigui'),
      tap('四楼鬼'),
      tap('开门'),
    ],
    lose: [drag('丝巾', 'diaosigui'), tap('开门'), tap('开门')],
  },
});
