/*
 * Builds level 193 from a few tables: a mother reaches out of a phone to tidy her daughter's room.
 * Parcels go from the queue to the place each belongs, and a misplaced one costs a blunder. Her
 * hand is dragged as well, onto the things she confiscates. Both kinds of drop record facts, and
 * once those are complete the hand may open the wardrobe, which brings the last fact and the win.
 * Arm and palm are separate props, so the hand's rules end their trip by springing both back.
 */
import { Level_15_193 } from '../../src/script/game/Game_15/Level_15_193';
import { wardrobe } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, inside, line, oval, path } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import { component } from '../kit';
import {
  blunder, bone, byName, drag, dropped, finish, freely, handedOut, hide, jumpBy, level15, meanwhile, moveHome, moveOver, moveTo,
  onTap, person, play, popUp, prop, reach, say, shake, show, sound, stretchTo, turnTo, wait, type Acts,
} from '../kit/level';

const slipper = draw(
  130,
  90,
  oval(66, 66, 62, 20, '#2f6fb8'),
  oval(66, 58, 62, 20, '#6cb8f5'),
  path('M52 50Q60 12 100 22Q128 32 122 62Q90 76 60 66z', '#2f8df4'),
);
/**
 * The middle disc is lifted by 26, from 84 to 58, to make the heap uneven. Colours are picked by
 * index, so a fourth position would need a fourth colour.
 */
const rubbish = draw(
  190,
  120,
  path('M10 110Q0 60 46 56Q60 16 104 30Q150 20 156 64Q190 70 180 110z', '#b9b3c6'),
  [40, 84, 132].map((x, i) => disc(x, 84 - (i % 2) * 26, 16, ['#f2e6c9', '#d9d2e2', '#fffdf6'][i]!)),
  line('M66 100l26 -22M120 104l20 -26', '#8f88a8', 6),
);

/**
 * Shared by the framed photograph and the mother on the phone, so that both show the same face.
 * Clothes are added where she is placed.
 */
const mum = { look: 'mum', hair: 'bun' } as const;
/**
 * Used twice, as the parcel she hands over and as the picture hung where the nail was. The box
 * given to inside repeats the pane's measurements, so change both together; the first shoulder
 * oval reaches down to 216, well past the pane's edge at 176.
 */
const family = draw(
  220,
  190,
  box(0, 0, 220, 190, 10, '#d9944f'),
  box(14, 14, 192, 162, 4, '#cfe9fb'),
  inside(
    box(14, 14, 192, 162, 4, '#ffffff'),
    oval(67, 176, 42, 40, '#ffb84d'),
    oval(149, 182, 36, 36, '#9fd8f8'),
    place(headOf(mum), -18, 20, { width: 170 }),
    place(headOf({ look: 'schoolgirl', mood: 'happy' }), 74, 42, { width: 150 }),
  ),
);

/** What mother hands through the screen: where it belongs, what it mends, and who says what to that. */
const parcels = {
  鸡汤: [icon('pot-of-food'), '女儿', ['喝汤', '不饿'], '女儿', '比外卖香一百倍！'],
  扫帚: [icon('broom'), '垃圾堆', ['扫地', '不臭'], '妈妈', '哟，原来有地板！'],
  拖鞋: [slipper, '蟑螂', ['蟑螂', '不怕'], '妈妈', '稳准狠！学着点！'],
  全家福: [family, '钉子', ['挂画', '想家'], '妈妈', '想妈了，就看看！'],
  苹果: [icon('red-apple'), '女儿', ['苹果', '不上火'], '女儿', '妈，隔着屏幕削皮？！'],
} as const satisfies Record<string, readonly [Picture, string, readonly [string, string], '女儿' | '妈妈', string]>;
type Name = keyof typeof parcels;
/**
 * Object.keys gives plain strings, hence the cast. The order is that of the table, and it carries
 * over to the queue, the win facts and the winning road, so a new parcel added above reaches them
 * without further edits.
 */
const names = Object.keys(parcels) as Name[];
/**
 * Both halves are needed: places goes to the script component and things is spread into the
 * level's things.
 */
const queue = handedOut(byName(names, (name) => parcels[name][0]), {
  y: -510,
});

/** What she takes away. */
const taken = { 外卖盒: '又吃外卖？没收！', 游戏机: '熬夜打游戏？没收！', 奶茶: '全糖？妈替你喝！' } as const;
/**
 * One key does three jobs: it names the thing on the floor, the fact recorded when it is taken,
 * and her line about it.
 */
type Taken = keyof typeof taken;

/**
 * The arm hangs from this point by its anchor, so turning or stretching it leaves the shoulder end
 * where it is.
 */
const SHOULDER = { x: -172, y: 122 };
const HAND = { x: -96, y: 60 };
/**
 * Chosen to end at the palm: 92 long at -130 degrees runs about 70 right and 59 down from
 * SHOULDER, to roughly -102, 63, which the palm at HAND covers. Changing one of the three
 * constants alone leaves a gap. back returns to these same values.
 */
const REST = { angle: -130, height: 92 };

/** What she only feels. */
const felt = { 蟑螂: '呀！快拿拖鞋打！', 垃圾堆: '黏糊糊的！拿扫帚！', 女儿: '脸都饿瘦了！', 钉子: '空着？挂张照片！' } as const;

/** Hand and arm spring back into the phone. */
const back = [
  sound('boing'),
  meanwhile(moveHome('拉手', 0.2), turnTo('拉长', REST.angle, 0.2)),
  stretchTo('拉长', { height: REST.height }),
];

/**
 * What becomes of a place once its parcel arrives. The daughter stays, since two parcels are meant
 * for her; the other three disappear, and the photograph takes the nail's place. The satisfies
 * clause makes a new home in the table fail to compile until it has steps here.
 */
const gone = {
  女儿: [sound('bubbles')],
  垃圾堆: [sound('rub'), hide('垃圾堆')],
  蟑螂: [sound('slap'), jumpBy('蟑螂', { x: 240, y: 60, height: 160 }, 0.4), hide('蟑螂')],
  钉子: [sound('knock'), hide('钉子'), meanwhile(popUp('挂好的全家福'))],
} satisfies Record<(typeof parcels)[Name][1], Acts>;

/** What she says to whoever puts it anywhere else. */
const meantFor = { 女儿: '这是给你吃的！', 垃圾堆: '这是扫垃圾的！', 蟑螂: '这是打蟑螂的！', 钉子: '这是挂墙上的！' } as const;

/**
 * Makes the four rules for one parcel: one for its home and three refusals. 鸡汤 on 女儿 records 喝汤
 * and 不饿. On 蟑螂 it slides home and counts as a blunder, and the losing road does that three times.
 */
const used = (name: Name) => {
  const [, home, [first, second], speaker, comment] = parcels[name];
  // Leaves the three wrong places. The scolding is looked up by home and not by the place that was
  // hit, because it tells the player where the parcel belongs.
  const elsewhere = (['女儿', '垃圾堆', '蟑螂', '钉子'] as const).filter((place) => place !== home);
  return [
    dropped(
      home,
      {},
      hide(name),
      reach(first),
      reach(second),
      gone[home],
      finish('道具使用_0.6'),
      finish('updateGame'),
      say(speaker, comment, 'happy'),
    ),
    ...elsewhere.map((place) =>
      dropped(
        place,
        {},
        sound('wrong'),
        moveHome(name, 0.2),
        blunder(say('妈妈', meantFor[home], 'angry')),
      ),
    ),
  ];
};

/**
 * The thing flies to her while the hand springs back, and is hidden after that. Its own fact is
 * the guard, so a thing already taken can't be taken again.
 */
const grabbed = (thing: Taken) =>
  dropped(
    thing,
    { unless: [thing] },
    reach(thing),
    meanwhile(moveOver(thing, '妈妈', 0.25)),
    back,
    hide(thing),
    finish('updateGame'),
    say('妈妈', taken[thing], 'angry'),
  );

/**
 * Five parcels with two facts each and three confiscated things make 13. The wardrobe rule asks
 * for these, and the win adds 男友 as the fourteenth, which that rule alone records.
 */
const facts = [...names.flatMap((name) => parcels[name][2]), ...(Object.keys(taken) as Taken[])];

/**
 * The floor ends at 444 like the screen, and its lower corners repeat the radius of 32 so that
 * they don't stick out. She isn't part of the drawing but a person placed over it.
 */
const phone = draw(
  340,
  470,
  box(6, 12, 334, 458, 44, '#3a1f4d2b'),
  box(0, 0, 334, 458, 44, '#3a3350'),
  box(14, 14, 306, 430, 32, '#ffe9c9'),
  box(14, 300, 306, 144, [0, 0, 32, 32], '#e8b98a'),
  box(30, 50, 110, 90, 8, '#bfe6f5'),
  box(206, 60, 96, 70, 8, '#d9944f'),
);
/**
 * Drawn upright with the shoulder at the bottom, to match anchorY 0; height and angle then suffice
 * to aim it.
 */
const arm = draw(34, 120, box(2, 0, 30, 120, 12, '#ffa62b'), box(8, 0, 8, 120, 4, '#ffc46b'));
/**
 * The four fingers run together at 30, 40, 50 and 60, under the disc that hides their ends. The
 * outer two are 10 shorter.
 */
const palm = draw(
  90,
  90,
  [18, 36, 54, 70].map((x, i) => line(`M${x} ${i === 0 || i === 3 ? 26 : 16}L${30 + i * 10} 56`, '#ffd7c2', 15)),
  disc(45, 60, 26, '#ffd7c2'),
  line('M68 66L84 50', '#ffd7c2', 14),
);
/**
 * The pale ring makes a small nail easier to see and to aim at, as the photograph is dropped on
 * it.
 */
const nail = draw(60, 60, disc(30, 30, 22, '#ffffffb0'), disc(30, 30, 9, '#8f88a8'));

/**
 * The start hides the mother's own right arm, because the two props stand in for it. Among the
 * hand's rules the guarded wardrobe one must precede the plain one: with a fact missing, the drop
 * falls through to the plain rule, which shakes the door and sends the hand back. The rules for
 * things she merely feels and for parcels also call back, and huaPre comes last for drops
 * elsewhere. Touches that should work on draggable things are wrapped in freely.
 */
export default level15(193, {
  name: '妈妈伸手了',
  title: '妈妈从手机伸出手，收拾出租屋',
  hint: '妈妈给的东西，拖到用得上的地方；外卖、奶茶、游戏机，拖妈妈的手去没收。最后再开衣柜！',
  answer: ['妈妈的手，专管不该有的。', '有用的，她都带来了！'],
  room: room('bedroom', { furnished: false, wall: '#e3e8fb' }),
  music: 'playful',
  data: { downTimeNum: 180, totalStep: 3, showPictureProgress: true, progressTitle: '收拾' },
  script: component(Level_15_193, queue.places),
  things: {
    钉子: prop(nail, { x: 255, y: 370 }),
    挂好的全家福: prop(family, { x: 255, y: 340, width: 165, hidden: true }),
    衣柜: prop(wardrobe({ width: 230, height: 450 }), { x: 255, y: -40 }),
    手机: prop(phone, { x: -200, y: 125 }),
    妈妈: person({ ...mum, wear: 'sweater', colour: '#ffb84d' }, { x: -205, y: 105, size: 0.88 }),
    女儿: person({ look: 'schoolgirl', wear: 'pyjamas' }, { x: 50, y: -205, size: 1 }),
    男友: person({ look: 'student', wear: 'hoodie', colour: '#6cb8f5' }, { x: 265, y: -90, size: 0.95, hidden: true }),
    垃圾堆: prop(rubbish, { x: -255, y: -330 }),
    外卖盒: prop(icon('takeout-box'), { x: -115, y: -395, width: 96 }),
    游戏机: prop(icon('video-game'), { x: 125, y: -395, width: 100 }),
    奶茶: prop(icon('bubble-tea'), { x: 250, y: -370, width: 90 }),
    蟑螂: prop(icon('cockroach'), { x: 315, y: -470, width: 90 }),
    拉长: prop(arm, { ...SHOULDER, ...REST, width: 30, anchorY: 0 }),
    拉手: prop(palm, { ...HAND, width: 84 }),
    ...queue.things,
  },
  start: [
    bone('妈妈', 'shoulderRight', false),
    sound('phone'),
    finish('道具开启'),
    meanwhile(shake('拉手', 0.8, 18)),
    say('妈妈', '屋里咋这么乱？', 'angry'),
    say('女儿', '妈？你手咋伸出来了？！', 'scared'),
  ],
  touches: {
    ...(Object.fromEntries(
      names.map((name) => [name, freely(onTap(shake(name, 0.3, 10), say('妈妈', '拿着！拖到用得上的地方！')))]),
    ) as Record<Name, ReturnType<typeof onTap<Name | '妈妈'>>>),
    拉手: freely(onTap(sound('pop'), say('妈妈', '拖着我的手，去拿！'))),
    手机: onTap(say('妈妈', '信号真好，手都过来了！', 'happy')),
    女儿: onTap(say('女儿', '我平时…不这样的。', 'sad')),
    衣柜: onTap(sound('knock'), shake('衣柜', 0.4, 3), say('女儿', '别开！里面…没人！', 'scared')),
    垃圾堆: onTap(shake('垃圾堆', 0.3, 6), say('妈妈', '拿扫帚扫！', 'angry')),
    ...byName(Object.keys(taken) as Taken[], (name) => onTap(shake(name, 0.3, 6), say('妈妈', '别碰！拖我的手来拿！', 'angry'))),
    钉子: onTap(say('妈妈', '墙上空着，多冷清！')),
    蟑螂: onTap(shake('蟑螂', 0.3, 14), say('女儿', '啊啊啊！拿鞋打它！', 'scared')),
  },
  items: {
    ...byName(names, used),
    拉手: [
      ...(Object.keys(taken) as Taken[]).map(grabbed),
      dropped(
        '衣柜',
        { if: facts },
        reach('男友'),
        sound('door'),
        show('男友'),
        play('男友', '惊讶'),
        meanwhile(moveOver('拉手', '男友', 0.1)),
        wait(0.3),
        meanwhile(moveTo('男友', { x: 205, y: -190 }, 0.3)),
        back,
        finish('updateGame'),
      ),
      dropped('衣柜', {}, back, shake('衣柜', 0.3, 3), say('妈妈', '有动静？等会儿收拾你！', 'sly')),
      ...(Object.keys(felt) as (keyof typeof felt)[]).map((thing) =>
        dropped(thing, {}, back, say('妈妈', felt[thing], 'surprised')),
      ),
      ...names.map((name) => dropped(name, {}, back, say('妈妈', '妈腾不出手，你拖过去！'))),
      // The hand never stays out there.
      dropped('huaPre', {}, back),
    ],
  },
  states: { win: [...facts, '男友'] },
  won: [
    play('女儿', '害羞'),
    say('妈妈', '哟！柜子里还藏个人？', 'surprised'),
    say('男友', '阿…阿姨好！', 'scared'),
    say('妈妈', '会做饭不？'),
    say('男友', '会！会十八个菜！', 'scared'),
    play('女儿', '开心'),
    say('妈妈', '过年带回来！妈挂了！', 'happy'),
    wait(0.3),
  ],
  lost: [
    say('妈妈', '说不明白！我过来！', 'angry'),
    sound('knock'),
    shake('手机', 0.4, 4),
    play('女儿', '惊讶'),
    say('女儿', '这…这么快？！', 'scared'),
    wait(0.3),
  ],
  revived: [play('女儿', '待机'), say('妈妈', '再给你指一遍！再错我真过来！', 'angry')],
  roads: {
    win: [
      ...names.map((name) => drag(name, parcels[name][1])),
      drag('拉手', '外卖盒'),
      drag('拉手', '游戏机'),
      drag('拉手', '奶茶'),
      drag('拉手', '衣柜'),
    ],
    lose: [drag('鸡汤', '蟑螂'), drag('鸡汤', '蟑螂'), drag('鸡汤', '蟑螂')],
  },
});
