/*
 * Sets up a level in which ten parcels are divided between an emperor on the left and a programmer
 * on the right, after which a tap on the painting wins. One table of parcels drives the pictures,
 * spoken lines, drop rules, states and winning road. The right man keeps a parcel and reaches its
 * number. The wrong man refuses at first and raises the shared flag 提醒; a further mistake while it
 * is up makes him throw the parcel, which adds the negative number. Several steps call the script
 * by names put together from side, parcel and text, so these must keep their form.
 */
import { Skeleton } from '#engine';
import { Level_15_217 } from '../../src/script/game/Game_15/Level_15_217';
import { cupboard, floorLamp, plant, rug } from '../art/furniture';
import { icon } from '../art/icons';
import { colours, darker } from '../art/palette';
import { compose, draw, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { component, node, ref, sprite } from '../kit';
import {
  area, bubble, byName, drag, dropped, finish, handOver, hide, jumpTo, level15, meanwhile, moveHome, onTap, person, play,
  popUp, prop, put, say, shake, show, sound, tap, tappingHand, thing, turnTo, untilSaid, wait, win, type Acts,
} from '../kit/level';

/**
 * `satisfies` checks each row against this shape while the table keeps its exact texts and owners
 * as types.
 */
interface Parcel {
  /**
   * Used both for the parcel that is dragged and, through `thrownBy`, for the copy in the hand of
   * the man who throws it.
   */
  picture: Picture;
  /** Whose it is: the emperor stands on the left, the programmer on the right. */
  owner: '左' | '右';
  /** What he says to it, and what the other one would. */
  thanks: string;
  /**
   * Spoken directly at the first mistake and passed to the script inside a name at the throw. The
   * same text is also the key of its sound, so reword it only here.
   */
  refusal: string;
  /** Not everything is a treat. */
  mood?: 'happy' | 'sad';
}

/** Like the one he wears. */
const checkedShirt = compose([
  icon('t-shirt', { recolour: { '#86d72f': '#4d7fd0', '#c3ef3c': '#4d7fd0', '#44911b': '#2f55a0', '#00d26a': '#9fc0f5' } }),
  draw(128, 128, line('M46 56V119M64 58V119M82 56V119M33 74H95M33 91H95M33 108H95', '#2f55a0', 4)),
]);

/** In the order in which they are delivered. */
const parcels = {
  皇冠: { picture: icon('crown'), owner: '左', thanks: '西洋帽子？收下！', refusal: '戴这个怎么挤地铁？' },
  键盘: { picture: icon('keyboard'), owner: '右', thanks: '机械的！不睡了！', refusal: '这琴怎么不响？！' },
  奏折: { picture: icon('scroll'), owner: '左', thanks: '唉，又要加班…', refusal: '又改需求？不看！', mood: 'sad' },
  生发液: { picture: icon('lotion-bottle'), owner: '右', thanks: '头发，等我！', refusal: '朕头发多得很！' },
  毛笔: { picture: icon('paintbrush'), owner: '左', thanks: '朕写个“已阅”。', refusal: '这触控笔连不上啊！' },
  咖啡: { picture: icon('hot-beverage'), owner: '右', thanks: '续命水！干了！', refusal: '苦！有人要害朕！' },
  珊瑚: { picture: icon('coral'), owner: '左', thanks: '珊瑚！摆上！', refusal: '我又不养鱼！' },
  格子衫: { picture: checkedShirt, owner: '右', thanks: '第三十件格子衫！', refusal: '龙呢？朕的龙呢？！' },
  画像: { picture: icon('framed-picture'), owner: '左', thanks: '挂上，先盖着！', refusal: '房东不让钉钉子！' },
  耳机: { picture: icon('headphone'), owner: '右', thanks: '听不见“平身”了！', refusal: '这护耳，不够威风！' },
} as const satisfies Record<string, Parcel>;

type Name = keyof typeof parcels;
/**
 * The position in the table, plus one, is the parcel's state: 皇冠 is '1', 耳机 is '10'. Moving a row
 * renumbers it, and whichever row is last carries the steps that lead to the painting.
 */
const names = Object.keys(parcels) as Name[];

/** Whoever takes the box below takes what came in it. */
const REACH = { width: 130, height: 280, anchorY: 0.77 };

/**
 * Turns a side into the key of the figure under `things`, which is what the drop rules and roads
 * aim at.
 */
const men = { 左: '皇上', 右: '码农' } as const;
/**
 * A throw starts at the thrower's entry, while its end takes the other man's x times 2.4: 170
 * becomes 408.
 */
const hand = { 左: { x: 170, y: 330 }, 右: { x: -170, y: 330 } } as const;

/** What the other one owns can be thrown back. */
const thrownBy = (side: '左' | '右') =>
  Object.fromEntries(
    names.filter((name) => parcels[name].owner !== side).map((name) => [name, parcels[name].picture]),
  );

/** Some parcels change the room at once. */
const unpacked: Partial<Record<Name, Acts<'珊瑚左' | '珊瑚右' | '挂画', never, never>>> = {
  珊瑚: [popUp('珊瑚左'), popUp('珊瑚右')],
  画像: [sound('knock'), popUp('挂画')],
};

/**
 * Returns the three drop rules of one parcel, with `nth` counted from 1. 提醒 belongs to the whole
 * level, not to one parcel: refuse 键盘, then give another parcel to the wrong man, and that one is
 * thrown at once. A correct delivery clears it. The rule with `unless` must stay ahead of the last
 * one, which has no condition and covers the same man.
 */
function rulesOf(name: Name, nth: number) {
  // The annotation widens the row to `Parcel`. Without it `mood` could not be read, since just one
  // row has it.
  const { owner, thanks, refusal, mood = 'happy' }: Parcel = parcels[name];
  const other = owner === '左' ? '右' : '左';
  // Hidden first and sent home in no time, so the jump back is not seen. Both the delivery and the
  // throw begin with these steps.
  const taken = [hide('拖动道具'), hide(name), moveHome(name, 0)];
  // In the throw, `put` comes before `show`, or the parcel would flash up at home, where `taken`
  // left it. The spin runs alongside the jump for the same 0.7 and makes two full turns; angle and
  // place are reset once it is hidden. For 键盘 the state added is -2. In the delivery, only the
  // tenth parcel waits for the thanks to end and then brings up the pointing hand.
  return [
    dropped(
      men[owner],
      { adds: [String(nth)], removes: ['提醒'] },
      taken,
      sound('magic'),
      unpacked[name] ?? [],
      play(men[owner], `说话-${mood}`),
      handOver(finish(`说话_true_${owner}_${thanks}`)),
      // By then the cloth has come down.
      nth === names.length ? [untilSaid(thanks), sound('whoosh'), popUp('点它'), play('码农', '待机'), say('码农', '画里的人眨眼了？！戳一下！', 'scared')] : [],
    ),
    dropped(men[other], { unless: ['提醒'], adds: ['提醒'] }, moveHome(name), shake(name, 0.3, 12), say(men[other], refusal, 'angry')),
    dropped(
      men[other],
      { removes: ['提醒'] },
      taken,
      finish(`${other}男扔_${name}`),
      wait(0.6),
      put(name, hand[other]),
      show(name),
      sound('whoosh'),
      meanwhile(turnTo(name, 720, 0.7)),
      jumpTo(name, { x: hand[owner].x * 2.4, y: -40, height: 260 }, 0.7),
      sound('crash'),
      hide(name),
      turnTo(name, 0, 0),
      moveHome(name, 0),
      finish(`addState_-${nth}`),
      handOver(finish(`说话_false_${other}_${refusal}`)),
    ),
  ];
}

/**
 * The empress is not part of this drawing. She is a figure of her own inside 挂画, so that she can
 * move and speak in the winning scene.
 */
const canvas = draw(
  290,
  350,
  box(0, 6, 290, 344, 14, '#9a6a1a'),
  box(0, 0, 290, 342, 14, '#e8a21c'),
  box(10, 10, 270, 322, 8, '#ffc83d'),
  box(24, 24, 242, 294, 4, '#7fb8a8'),
  path('M24 240Q90 190 145 226Q200 190 266 240V318H24z', '#5d9a88'),
  disc(222, 70, 24, '#ffe9a8'),
);

/**
 * Larger than the painting, 316 by 384 against 290 by 350, so it overlaps the frame all round. It
 * has a touch of its own that only shakes it, while the winning tap belongs to 挂画 beneath.
 */
const cloth = draw(
  316,
  384,
  path(
    'M4 20Q158 -10 312 20L306 368Q280 384 254 368Q228 384 202 368Q176 384 150 368Q124 384 98 368Q72 384 46 368Q26 382 10 368z',
    colours.red,
  ),
  path('M4 20Q158 -10 312 20V48Q158 18 4 48z', darker(colours.red, 0.2)),
  line('M70 60Q62 200 78 330M158 50Q150 200 160 334M244 60Q252 200 236 330', darker(colours.red, 0.16), 9),
);

/**
 * Each slot a man throws from holds just the pictures he may refuse. `states` lists '1' to '10'
 * for the win and their negatives beside 提醒, matching what `rulesOf` adds. In `won` the hand is
 * moved far aside first, since the tap may come before it has popped up.
 */
export default level15(217, {
  name: '皇上的室友',
  title: '快递到了，分给两位室友',
  hint: '谁用得上就给谁：一个要上朝，一个要上班。分完了，去看看墙上的画！',
  answer: ['一个上朝，一个上班。', '分完了，再点墙上的画！'],
  room: room('boutique', { furnished: false, wall: '#f6dcae', floor: '#c98f62' }),
  music: ['琵琶背景音乐', 'elegant', 0.5],
  data: { downTimeNum: 150 },
  script: component(Level_15_217, {
    daojuliebiao: ref('没拆的'),
    daoju: ref('手上的'),
    xiaoshi: ref('拆过的'),
    zuobian: ref('皇上', Skeleton),
    youbian: ref('码农', Skeleton),
  }),
  sounds: {
    ...Object.fromEntries(
      names.flatMap((name) => {
        const { owner, thanks, refusal } = parcels[name];
        // The owner's voice comes first, for the thanks; the other man's second, for the refusal.
        const voices = owner === '左' ? (['grandpa', 'man'] as const) : (['man', 'grandpa'] as const);
        // Keyed by the text itself, which gives 20 entries. Two equal lines would collapse into
        // one, with the later voice.
        return [
          [thanks, { kind: 'speech' as const, text: thanks, voice: voices[0] }],
          [refusal, { kind: 'speech' as const, text: refusal, voice: voices[1] }],
        ];
      }),
    ),
  },
  things: {
    挂画: prop(canvas, { x: 0, y: 330, hidden: true }),
    皇后: person('empress', { inside: '挂画', y: -24, size: 0.56 }),
    挂画遮挡: prop(cloth, { inside: '挂画', y: -2 }),
    点它: tappingHand({ inside: '挂画', x: 70, y: -150, hidden: true }),
    柜子: prop(cupboard({ width: 420, height: 200 }), { x: 0, y: -80 }),
    珊瑚左: prop(icon('coral'), { x: -130, y: 76, width: 130, hidden: true }),
    珊瑚右: prop(icon('coral'), { x: 130, y: 76, width: 130, scaleX: -1, hidden: true }),
    落地灯: prop(floorLamp({ lit: true }), { x: -320, y: 30 }),
    盆栽: prop(plant(), { x: 315, y: -60 }),
    地毯: prop(rug({ width: 560 }), { x: 0, y: -440 }),
    皇上: person(
      {
        look: 'emperor',
        voice: 'grandpa',
        animations: { daiji: 'idle', reng: 'angry', reng_sh: 'talk-angry' },
        bones: { 珐琅瓷器: { on: 'handRight' } },
        slots: { 奏折: { on: '珐琅瓷器', pictures: thrownBy('左'), width: 84 } },
      },
      { x: -225, y: -215, size: 1.1, plays: 'daiji', also: ['reng', 'reng_sh'] },
    ),
    码农: person(
      {
        look: 'clerk',
        hair: 'balding',
        wear: 'checked',
        colour: '#4d7fd0',
        marks: ['stubble'],
        animations: { daiji: 'idle', reng: 'refuse', shuohua: 'talk-angry' },
        bones: { 珐琅瓷器: { on: 'handLeft' } },
        slots: { 珐琅瓷器: { on: '珐琅瓷器', pictures: thrownBy('右'), width: 84 } },
      },
      { x: 225, y: -215, size: 1.1, plays: 'daiji', also: ['reng', 'shuohua'] },
    ),
    拖动道具: prop(icon('package'), { x: 0, y: -505, width: 190, hidden: true }),
    拆过的: area({ x: 0, y: -385, width: 1, height: 1 }),
    没拆的: area({ x: 0, y: -385, width: 1, height: 1 }),
    手上的: area({ x: 0, y: -385, width: 1, height: 1 }),
    ...byName(names, (name) => thing({ inside: '没拆的', ...REACH, hidden: true }, node('东西', { width: 130 }, sprite(parcels[name].picture)))),
    左SayNode: bubble('皇上', { width: 460, height: 102 }),
    右SayNode: bubble('码农', { width: 460, height: 102 }),
  },
  start: [sound('drop'), popUp('拖动道具'), finish('道具开启'), say('码农', '快递！帮我们分一下？', 'happy')],
  touches: {
    皇上: onTap(say('皇上', '免礼，平身！')),
    码农: onTap(say('码农', '别催，在编译了！')),
    拖动道具: onTap(sound('pop'), shake('拖动道具', 0.3, 6)),
    珊瑚左: onTap(shake('珊瑚左', 0.4, 8), say('皇上', '摸坏了，诛九族！', 'angry')),
    挂画遮挡: onTap(shake('挂画遮挡', 0.4, 3), say('皇上', '快递分完才许看！')),
    挂画: onTap(win()),
  },
  items: byName(names, (name, i) => rulesOf(name, i + 1)),
  states: { win: names.map((_, i) => String(i + 1)), other: [...names.map((_, i) => `-${i + 1}`), '提醒'] },
  won: [
    // A quick tap comes before it.
    put('点它', { x: 900, y: 0 }),
    sound('gong'),
    // A look first: whoever taps her at once hears the programmer begin, and her interrupt him.
    play('皇后', '生气', 0.7),
    say('皇后', '陛下，玩够了没有？', 'angry'),
    play('皇上', '跪'),
    say('皇上', '爱妃！朕…朕在加班！', 'scared'),
    say('码农', '他天天打游戏。', 'sly'),
    wait(0.3),
  ],
  lost: [play('皇上', '生气'), play('码农', '生气'), say('码农', '差评！退货！', 'angry')],
  revived: [hide('点它'), popUp('拖动道具')],
  roads: {
    win: [...names.map((name) => drag(name, men[parcels[name].owner])), tap('挂画')],
    lose: [drag('皇冠', '皇上'), drag('键盘', '皇上'), drag('键盘', '皇上')],
  },
});
