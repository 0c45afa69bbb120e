/*
 * Sets out a quiz in six rounds, in which each choice changes how a grandmother looks or what she
 * does on stage. One table of questions supplies the board, the panel and the lists of acts, tied
 * together by the names of the choices. Choosing shuts off touch, plays the act, marks the round
 * right or wrong, then opens touch again and signals the next question. The look builds up from
 * round to round, because hair, glasses, things held and things worn on the neck have slots of
 * their own.
 */
import { Level_15_163 } from '../../src/script/game/Game_15/Level_15_163';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, move, path, turn } from '../art/shapes';
import { hairdo, onFace, onHead, spectacles } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, bone, finish, freely, hide, jumpBy, letTouch, level15, meanwhile, moveBy, moveTo, onTap, person, play, popUp, prop,
  put, quiz, quizBoard, quizFields, quizLists, quizPanel, say, shake, show, sound, tally, tap, wait, wear, type Question,
} from '../kit/level';

/**
 * Five spikes fanned out around the middle one, in head coordinates with up as negative. Both the
 * worn hair and the picture on the card are made from them, so a change here shows in both.
 */
const spikes = ['#ffd12f', '#ff8a3c', '#ff4f81', '#c24fd6', '#5a7fd8'].map((colour, i) => {
  // Counted from the middle spike: the first leans -34 degrees at x -48, the third stands upright
  // at 0, the fifth leans 34 at 48.
  const [lean, x] = [(i - 2) * 17, (i - 2) * 24];
  // The middle tip is highest at -262, its neighbours reach -250 and the outer ones -238. The
  // pivot at -140 lies just inside the base at -132, so the feet stay together while the tips
  // spread.
  return turn(lean, x, -140, path(`M${x - 21} -132L${x} ${Math.abs(i - 2) * 12 - 262}L${x + 21} -132z`, colour));
});
/** Taller than any head. */
const punkHair = draw(320, 620, move(160, 310, spikes));
/**
 * The spikes alone on a small card: shifted down by 285, the highest tip lies at 23 and the base
 * at 153 of 170. The worn version has its origin in the exact centre of a much larger picture, so
 * the two cannot be swapped.
 */
const punkCard = draw(240, 170, move(120, 285, spikes));
/**
 * Bluish bubbles first, white ones over them. The remainders stagger the heights, at -128, -150
 * and -172 for the first row, so that the foam does not look like a string of beads.
 */
const foam = onHead(
  [-78, -48, -12, 26, 62, 84].map((x, i) => disc(x, -128 - (i % 3) * 22, 32, '#dff4ff')),
  [-62, -22, 18, 54].map((x, i) => disc(x, -158 - (i % 2) * 18, 27, '#ffffff')),
);
/**
 * The red line runs along the lower edge of the rind and is painted last, so the stripes end
 * beneath it.
 */
const melon = onHead(
  path('M-92 -104C-96 -196 -46 -200 0 -200C46 -200 96 -196 92 -104Q0 -140 -92 -104z', '#3f9a4d'),
  line('M-58 -120q0 -46 18 -70M0 -130v-68M58 -120q0 -46 -18 -70', '#1f6b34', 11),
  line('M-90 -108Q0 -142 90 -108', '#ff6b6b', 9),
);
/**
 * The slices are centred 31 to either side, the same distance at which the magnifying glass below
 * sets its lens, so both cover an eye.
 */
const cucumbers = onFace(
  [-31, 31].map((x) => [
    disc(x, 0, 25, '#3f9a4d'),
    disc(x, 0, 20, '#d4f2a6'),
    disc(x - 6, -5, 3, '#8fc25a'),
    disc(x + 7, 2, 3, '#8fc25a'),
    disc(x - 2, 8, 3, '#8fc25a'),
  ]),
);
/** On a rubber band, so that her hands stay free. */
const bigEye = onFace(
  line('M-92 -22L31 -4L92 -16', '#5b4372', 8),
  line('M31 30L62 92', '#7a4b38', 12),
  disc(31, 0, 46, '#8a93ab'),
  disc(31, 0, 39, '#e4f6ff'),
  disc(31, 0, 25, '#3a2a35'),
  disc(22, -10, 8, '#ffffff'),
);
/**
 * Thirteen links along a half circle, from 19, 14 through 85, 76 to 151, 14, in two shades by
 * turns. The medal comes after them and covers the middle link, so the chain seems to run behind
 * it.
 */
const chain = draw(
  170,
  120,
  Array.from({ length: 13 }, (_, i) =>
    disc(
      85 - Math.cos((i * Math.PI) / 12) * 66,
      14 + Math.sin((i * Math.PI) / 12) * 62,
      10,
      i % 2 ? '#ffd54a' : '#e8971e',
    ),
  ),
  disc(85, 92, 26, '#e8971e'),
  disc(85, 90, 23, '#ffd54a'),
  path('M85 74l5 11 12 1 -9 8 3 12 -11 -6 -11 6 3 -12 -9 -8 12 -1z', '#fff6c8'),
);
/**
 * The strap is painted first, so that the guitar covers its lower ends.
 */
const guitar = draw(
  200,
  220,
  line('M28 170L48 40M112 40L128 110', '#3c2a57', 12),
  place(icon('guitar'), 15, 50, { width: 170 }),
);
/**
 * The pale band is left blank; the word on it is added by bottle, as text rather than as part of
 * the drawing.
 */
const soySauce = draw(
  84,
  190,
  box(26, 0, 32, 26, 7, '#f8394b'),
  path('M30 22h24v26q26 14 26 44v82q0 14 -14 14H18q-14 0 -14 -14V92q0 -30 26 -44z', '#5a2a22'),
  box(4, 96, 76, 58, 4, '#fff3dc'),
  line('M20 72q4 -12 12 -16', '#a5664f', 7),
);

/** On to the next question once she has been heard. */
const next = [letTouch(true), finish('updateGame')];
/** The audience's verdict on each choice, to be seen at once. */
const verdicts = tally(['一', '二', '三', '四', '五', '六'], { y: 395, colour: '#4a3566' });
/**
 * Taken from what the tally accepts, so the rounds are named in one place and a misspelt one is
 * refused here.
 */
type Round = Parameters<typeof verdicts.right>[0];
/**
 * Detached from its object, so it works only as long as that function does not depend on this. It
 * adds no sound of its own, unlike the wrong verdict.
 */
const rocks = verdicts.right;
/**
 * Mark first, then the sound, so both belong to the same moment. Like the right verdict it does
 * not reopen touch; next does that after it.
 */
const flops = (round: Round) => [verdicts.wrong(round), sound('boing')];
/**
 * For things that hang on the hand bone. The bone is switched on here because the electric guitar
 * switches it off; without this line the broom or the yarn could stay unseen after it.
 */
const holds = (name: string) => [
  letTouch(false),
  sound('pop'),
  wear('奶奶', '手上', name),
  bone('奶奶', '手上', true),
];
/**
 * Touch goes off before the change, so that a second choice cannot start while she is still
 * speaking; next turns it on again. A name must be one of the pictures of that slot, and it takes
 * the place of what was worn there before. The hand is left out of the type because it also needs
 * its bone shown, which holds takes care of.
 */
const dress = (slot: '头发' | '眼镜' | '家伙' | '脖子', name: string) => [
  letTouch(false),
  sound('pop'),
  wear('奶奶', slot, name),
];
/** Off the stage, and back on something. */
const ride = (vehicle: '摩托车台' | '乌龟台' | '购物车台', seconds: number) => [
  letTouch(false),
  play('奶奶', '跑'),
  moveTo('奶奶', { x: 560, y: -110 }, 0.5),
  play('奶奶', '坐'),
  put('骑手', { x: -620, y: 0 }),
  put('奶奶', { x: -640, y: -92 }),
  show(vehicle),
  meanwhile(moveTo('奶奶', { x: -20, y: -92 }, seconds), moveTo('骑手', { x: 0, y: 0 }, seconds)),
  wait(seconds),
];
/** It leaves as fast as it came. */
const getOff = (seconds: number) => [
  moveTo('奶奶', { x: 0, y: -110 }, 0.2),
  play('奶奶', '待机'),
  meanwhile(moveTo('骑手', { x: 620, y: 0 }, seconds)),
];

/**
 * Hidden until the winning scene pops them up. The three stand 78 apart and are 66 wide, which
 * leaves 12 between them. The word hangs below the centre, where the bottle has its pale band.
 */
const bottle = (x: number) =>
  prop(
    soySauce,
    { x, y: -352, width: 66, hidden: true },
    node('酱油', { y: -22 }, label('酱油', { size: 26, color: 0xd7263d })),
  );

/** The first rows, from behind. */
const crowd = draw(
  750,
  190,
  Array.from({ length: 11 }, (_, i) => {
    // Eleven heads 74 apart run from x 6 to 746, so the row fills the 750 of the picture and is
    // cut at both edges. The heights repeat 92, 106, 120.
    const [x, y] = [i * 74 + 6, 92 + (i % 3) * 14];
    // Heads with an even index hold a light stick; for the others this is false and nothing is
    // painted. The six sticks take their colours by index, in the order 0, 2, 1, 0, 2, 1. The
    // exclamation mark just tells the type check that the remainder stays inside the list.
    const stick = i % 2 === 0 && [
      line(`M${x + 30} ${y + 30}L${x + 46} ${y - 40}`, '#4a3566', 15),
      line(`M${x + 46} ${y - 40}L${x + 54} ${y - 78}`, ['#ffe27a', '#7fe0f0', '#ff9fc2'][i % 3]!, 11),
    ];
    // The stick goes in first, so that the shoulders cover its lower end.
    return [stick, disc(x, y, 38, '#3c2a57'), box(x - 46, y + 30, 92, 90, 34, '#4a3566')];
  }),
);

/**
 * The names of the pictures are the choices themselves: the lists of acts and the roads use the
 * same words, so a renamed choice must change there too. Nothing in this table says which choice
 * is right; that lies in whether its list ends in rocks or flops. Several names are also pictures
 * in her slots, which is how a choice finds what she puts on.
 */
const questions: readonly Question[] = [
  {
    asks: '说是打酱油，其实来摇滚！发型咋整？',
    about: '换个发型',
    pictures: { 冲天发: punkCard, 西瓜皮: icon('watermelon'), 浴帽: icon('shower') },
  },
  {
    asks: '老花镜不够酷，换个啥？',
    about: '换副眼镜',
    pictures: { 墨镜: icon('sunglasses'), 黄瓜片: icon('cucumber'), 放大镜: icon('magnifying-glass-tilted-left') },
  },
  {
    asks: '摇滚得有家伙！给我来一个！',
    about: '来个家伙',
    pictures: { 电吉他: icon('guitar'), 扫把: icon('broom'), 毛线: icon('yarn') },
  },
  { asks: '脖子上空空的，挂点啥？', about: '脖子上挂点啥', pictures: { 大金链: chain, 大蒜: icon('garlic'), 救生圈: icon('ring-buoy') } },
  {
    asks: '出场要炸！我骑啥上台？',
    about: '骑啥上台',
    pictures: { 摩托车: icon('motorcycle'), 乌龟: icon('turtle'), 购物车: icon('shopping-cart') },
  },
  {
    asks: '最后一个大招！放啥？',
    about: '放个大招',
    pictures: { 喷火: icon('fire'), 舞扇: icon('folding-hand-fan'), 奶瓶: icon('baby-bottle') },
  },
];

/**
 * The name 选项区 ties panel, board and script fields together, and the losing scene hides it. For
 * the fifth round one tiny carrier holds the three vehicles. She and the carrier travel 620 in the
 * same time, from -640 to -20 and from -620 to 0, so she keeps her seat; afterwards it drives on
 * beside the other acts, so a slow turtle does not hold up the verdict. On a win, dog and drum
 * move aside before the old man reaches his place, and the flames are hidden before the bottles
 * pop up.
 */
export default level15(163, {
  name: '奶奶要出道',
  title: '六样全要最摇滚，帮奶奶出道',
  hint: '摇滚就是一个字：炸！哪个最酷选哪个，别替她省事。',
  answer: ['最不像奶奶的，就最摇滚！'],
  room: room('stage'),
  music: 'festive',
  ...quiz('granny', questions),
  script: component(Level_15_163, quizFields('选项区')),
  things: {
    ...verdicts.things,
    主持人: person('singer', { x: -262, y: -60, size: 0.95 }),
    狗: person('dog', { x: 225, y: -130, size: 1 }),
    鼓: prop(icon('drum'), { x: 255, y: -215, width: 150 }),
    奶奶: person(
      {
        look: 'granny',
        hair: 'bald',
        glasses: null,
        bones: { 手上: { on: 'handRight' } },
        slots: {
          脖子: {
            on: 'torso',
            pictures: { 大金链: chain, 大蒜: icon('garlic'), 救生圈: icon('ring-buoy') },
            shown: false,
            y: 52,
            width: 118,
            under: 'head',
          },
          头发: {
            on: 'head',
            pictures: { 头发: hairdo('bun', 'grey'), 冲天发: punkHair, 西瓜皮: melon, 浴帽: foam },
          },
          眼镜: {
            on: 'head',
            pictures: { 眼镜: spectacles('gold'), 墨镜: spectacles('sun'), 黄瓜片: cucumbers, 放大镜: bigEye },
          },
          家伙: {
            on: 'torso',
            pictures: { 电吉他: guitar },
            shown: false,
            x: 20,
            y: 31,
            width: 200,
            under: 'head',
          },
          手上: { on: '手上', pictures: { 扫把: icon('broom'), 毛线: icon('yarn') }, shown: false, width: 130 },
        },
      },
      { x: 0, y: -110, size: 1.15 },
    ),
    新发型: area({ inside: '奶奶', y: 262, width: 220, height: 130, topic: true }),
    行头: area({ inside: '奶奶', y: -20, width: 200, height: 170, topic: true }),
    骑手: prop(draw(10, 10), { width: 10, height: 10 }),
    摩托车台: prop(icon('motorcycle', { flip: true }), { inside: '骑手', y: -225, width: 370, hidden: true, topic: true }),
    乌龟台: prop(icon('turtle', { flip: true }), { inside: '骑手', y: -278, width: 300, hidden: true, topic: true }),
    购物车台: prop(icon('shopping-cart'), { inside: '骑手', y: -215, width: 320, hidden: true, topic: true }),
    火左: prop(icon('fire'), { x: -150, y: -170, width: 150, hidden: true }),
    火右: prop(icon('fire'), { x: 150, y: -170, width: 150, hidden: true }),
    爷爷: person('grandpa', { x: 480, y: -130 }),
    酱油一: bottle(-190),
    酱油二: bottle(-112),
    酱油三: bottle(-34),
    观众: prop(crowd, { y: -530 }),
    选项区: quizPanel({ y: -490 }),
    ...quizBoard('选项区', questions),
  },
  touches: {
    主持人: freely(onTap(say('主持人', '不许问我，我是专业的！', 'sly'))),
    奶奶: freely(onTap(sound('boing'), play('奶奶', '得意', 0.8), play('奶奶', '待机'))),
    狗: freely(onTap(sound('boing'), jumpBy('狗', { x: 0, y: 0, height: 50 }, 0.4))),
    鼓: freely(onTap(sound('thud'), shake('鼓', 0.3, 8))),
  },
  lists: quizLists(questions, {
    冲天发: [dress('头发', '冲天发'), say('奶奶', '头皮凉，心里烫！', 'happy'), rocks('一'), next],
    西瓜皮: [dress('头发', '西瓜皮'), say('奶奶', '解暑，就是招蚊子。'), flops('一'), next],
    浴帽: [dress('头发', '浴帽'), sound('bubbles'), say('奶奶', '哎，洗发水还没冲呢！', 'surprised'), flops('一'), next],
    墨镜: [dress('眼镜', '墨镜'), say('奶奶', '谁关灯了？真酷！', 'sly'), rocks('二'), next],
    黄瓜片: [dress('眼镜', '黄瓜片'), say('奶奶', '真补水！咦，台子呢？', 'happy'), flops('二'), next],
    放大镜: [dress('眼镜', '放大镜'), say('奶奶', '主持人，你没剪鼻毛！', 'surprised'), flops('二'), next],
    电吉他: [
      bone('奶奶', '手上', false),
      sound('bell'),
      play('奶奶', '跳舞'),
      dress('家伙', '电吉他'),
      say('奶奶', '弹棉花还带电！', 'happy'),
      play('奶奶', '待机'),
      rocks('三'), next,
    ],
    扫把: [holds('扫把'), sound('rub'), shake('奶奶', 0.6, 5), say('奶奶', '这台子脏的，先扫两下。'), flops('三'), next],
    毛线: [holds('毛线'), say('奶奶', '等我织完这只袖子再唱。'), flops('三'), next],
    大金链: [dress('脖子', '大金链'), sound('coin'), say('奶奶', '颈椎都拽直了！', 'happy'), rocks('四'), next],
    大蒜: [dress('脖子', '大蒜'), say('奶奶', '辟邪，回家还能包饺子。'), flops('四'), next],
    救生圈: [dress('脖子', '救生圈'), say('奶奶', '掉下台也淹不着我！', 'happy'), flops('四'), next],
    摩托车: [
      ride('摩托车台', 0.7),
      sound('crash'),
      say('奶奶', '广场舞的，让让！', 'happy'),
      getOff(0.7),
      rocks('五'), next,
    ],
    乌龟: [ride('乌龟台', 3), say('奶奶', '急啥？明年准能唱上。'), getOff(3), flops('五'), next],
    购物车: [ride('购物车台', 1.2), say('奶奶', '鸡蛋打折，先绕一圈！', 'happy'), getOff(1.2), flops('五'), next],
    喷火: [
      letTouch(false),
      sound('wind'),
      popUp('火左'),
      popUp('火右'),
      play('狗', '惊讶'),
      say('奶奶', '别救火，是我火了！', 'happy'),
      rocks('六'), next,
    ],
    舞扇: [
      letTouch(false),
      play('奶奶', '跳舞'),
      say('奶奶', '左边的大姐，跟我扭！', 'happy'),
      play('奶奶', '待机'),
      flops('六'), next,
    ],
    奶瓶: [
      letTouch(false),
      play('狗', '睡觉'),
      play('主持人', '睡觉'),
      say('奶奶', '睡吧睡吧…咦，都睡了？', 'surprised'),
      flops('六'), next,
    ],
  }),
  won: [
    sound('cheer'),
    play('奶奶', '跳舞'),
    play('狗', '欢呼'),
    say('主持人', '冠军诞生！奖品是…', 'happy'),
    sound('steps'),
    play('爷爷', '跑'),
    meanwhile(moveBy('狗', { x: 65, y: 60 }), moveBy('鼓', { x: 45, y: 60 })),
    moveTo('爷爷', { x: 185, y: -175 }, 0.6),
    play('爷爷', '生气'),
    play('奶奶', '惊讶'),
    say('爷爷', '老太婆，我的酱油呢？！', 'angry'),
    hide('火左', '火右'),
    sound('magic'),
    popUp('酱油一'),
    popUp('酱油二'),
    popUp('酱油三'),
    say('主持人', '…酱油一年份！', 'happy'),
    play('奶奶', '得意'),
    play('爷爷', '喜欢'),
    say('奶奶', '喏，这不打回来了？', 'sly'),
    wait(0.4),
  ],
  lost: [
    hide('选项区'),
    play('主持人', '摇头'),
    say('主持人', '大妈，打叉的都不够炸！'),
    play('奶奶', '难过'),
    say('奶奶', '算了，我打酱油去。', 'sad'),
    play('奶奶', '走'),
    moveTo('奶奶', { x: 560, y: -110 }, 1.2),
  ],
  roads: {
    win: ['冲天发', '墨镜', '电吉他', '大金链', '摩托车', '喷火'].map((name) => tap(name)),
    lose: ['西瓜皮', '黄瓜片', '毛线', '大蒜', '乌龟', '奶瓶'].map((name) => tap(name)),
  },
});
