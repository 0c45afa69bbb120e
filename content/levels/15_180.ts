/*
 * Builds a timed puzzle in which the suit turns 阿明 into 新郎, who then collects flowers, a balloon,
 * a cake and a ring while a message is being typed. The queue supplies the draggable items, and
 * the drop rules under items decide whether each one is used up or sent back. Progress lives in
 * what is visible: 新郎 and the cake on the table start hidden and are revealed by earlier drops, so
 * the winning road places the suit first and the cake before the ring. Dropping the ring into that
 * cake is the one step that wins.
 */
import { Level_15_180 } from '../../src/script/game/Game_15/Level_15_180';
import { balloons } from '../art/props';
import { rug, table } from '../art/furniture';
import { icon } from '../art/icons';
import { speechBubble } from '../art/panels';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, path } from '../art/shapes';
import { component, label, node, ref, sprite } from '../kit';
import {
  blunder, drag, dropped, finish, handedOut, hide, level15, meanwhile, moveHome, moveTo, onTap, person, play, popUp, prop, say,
  shake, show, sound, thing, wait, wear, win,
} from '../kit/level';

/**
 * Later shapes cover earlier ones. The inner edge of the dark lapels runs through the same three
 * points as the white shirt, (48,6), (65,62) and (82,6), so moving one of these paths alone opens
 * a gap or hides the shirt.
 */
const suit = draw(
  130,
  140,
  path('M20 20L48 6H82L110 20L126 84L104 92L100 134H30L26 92L4 84z', '#3a3350'),
  path('M48 6L65 62L82 6z', '#ffffff'),
  path('M48 6L40 34L65 78L90 34L82 6L65 62z', '#221d33'),
  path('M52 26L65 33L78 26V44L65 37L52 44z', '#f8394b'),
  disc(65, 92, 4, '#ffd84a'),
);
/**
 * Kept apart because the same picture serves twice: as the item to drag and, 46 wide, as the ring
 * that pops up inside the cake.
 */
const ring = icon('ring');
/**
 * The keys become the names of the draggable things and also the names refused accepts. The rose
 * and cake pictures are used again for the flower in the groom's hand and the cake on the table.
 */
const things = {
  西装: suit,
  玫瑰: icon('bouquet'),
  气球: balloons({ width: 110 }),
  蛋糕: icon('birthday-cake'),
  戒指: ring,
};
/**
 * Both halves of this result are needed: places goes into the script's fields and things into the
 * level's list. The placed cake has its own name, 桌上的蛋糕, since the spread of things would replace
 * an entry with the same key.
 */
const queue = handedOut(things, { y: -500 });

/**
 * The body is 354 by 430, and the shadow of the same size is shifted by 6 and 10, which fills the
 * 360 by 440 canvas exactly. The screen is inset by 14 on each side, hence 326 by 402.
 */
const phone = draw(
  360,
  440,
  box(6, 10, 354, 430, 40, '#3a1f4d2b'),
  box(0, 0, 354, 430, 40, '#3a3350'),
  box(14, 14, 326, 402, 28, '#f2eef7'),
  box(14, 14, 326, 62, [28, 28, 0, 0], '#ff8fb0'),
);

/**
 * Ends the four right drops before the ring. The ring finishes 'updateGame' itself and then wins.
 */
const next = (line: string) => [finish('updateGame'), finish('道具使用'), say('新郎', line, 'happy')];
/**
 * Sends the item home so that it can be tried again, and counts a blunder. Progress is not
 * advanced. The losing road gets there with the rose on the table three times.
 */
const refused = (name: keyof typeof things, line: string) => [
  sound('wrong'),
  moveHome(name, 0.2),
  blunder(say('新郎', line, 'scared')),
];

/**
 * The label starts as 我们结 and content reads on with 账吧！, which turns a proposal into a bill, so
 * the two texts must be changed together. After a loss 新郎 lies fainted at x -90; revived moves him
 * home and returns him to 待机 before play goes on.
 */
export default level15(180, {
  name: '对方正在输入',
  title: '女神说“我们结”…快帮他准备！',
  hint: '西装和花给他，气球挂墙上，蛋糕上桌。戒指别直接给，藏进蛋糕才叫惊喜！',
  answer: ['墙上的红点是挂气球的钩子；', '惊喜要吃出来才算'],
  room: room('livingRoom', { wall: '#cfe6f5' }),
  music: 'playful',
  data: { downTimeNum: 120, totalStep: 3 },
  script: component(Level_15_180, {
    ...queue.places,
    textLabel: ref('正在写'),
    typingSpeed: 4,
    content: '账吧！\n火锅一人八十五',
  }),
  things: {
    手机: prop(
      phone,
      { x: 165, y: 260 },
      node('谁', { y: 168 }, label('女神 正在输入…', { size: 32, color: 0xffffff })),
      node('第一句', { x: -20, y: 86 }, sprite(speechBubble({ width: 270, height: 96, tail: -90 }))),
      node('第一句话', { x: -20, y: 96 }, label('昨晚很开心！', { size: 34, color: 0x3b2f4a })),
      node('第二句', { x: -7, y: -72 }, sprite(speechBubble({ width: 318, height: 190, tail: -110 }))),
    ),
    正在写: thing(
      { inside: '手机', x: -7, y: -56, width: 290, height: 120, color: 0xe0325a },
      label('我们结', { size: 40, overflow: 'wrap' }),
    ),
    挂钩: prop(draw(90, 90, disc(45, 45, 38, '#ffffff80'), disc(45, 45, 12, '#e0566f')), { x: -215, y: 400 }),
    挂上的气球: prop(balloons({ width: 170 }), { x: -215, y: 330, hidden: true }),
    地毯: prop(rug({ width: 640 }), { y: -400 }),
    阿明: person({ look: 'clerk', hair: 'spiky', wear: 'pyjamas' }, { x: -190, y: -220, size: 1.1 }),
    新郎: person(
      {
        look: 'groom',
        wear: 'suit',
        colour: '#3a3350',
        glasses: 'square',
        slots: { 花: { on: 'handRight', picture: things.玫瑰, shown: false, width: 100, y: -20, turn: 180 } },
      },
      { x: -190, y: -220, size: 1.1, hidden: true },
    ),
    桌子: prop(table({ width: 330, height: 190 }), { x: 175, y: -330 }),
    桌上的蛋糕: prop(things.蛋糕, { x: 175, y: -180, width: 150, hidden: true }),
    蛋糕里的戒指: prop(ring, { inside: '桌上的蛋糕', y: 66, width: 46, hidden: true }),
    ...queue.things,
  },
  start: [
    sound('phone'),
    finish('道具使用'),
    shake('手机', 0.4, 4),
    say('阿明', '我们结…结婚？！', 'surprised'),
    say('阿明', '快！趁她还没打完字！', 'happy'),
  ],
  touches: {
    手机: onTap(sound('typing'), shake('手机', 0.3, 3)),
    阿明: onTap(say('阿明', '我就穿睡衣结婚？', 'scared')),
    新郎: onTap(say('新郎', '孩子叫什么好呢…', 'happy')),
    挂钩: onTap(shake('挂钩', 0.3, 8), say('阿明', '墙上挂点喜庆的！')),
    桌子: onTap(shake('桌子', 0.3, 3)),
  },
  items: {
    西装: dropped('阿明', {}, hide('西装', '阿明'), sound('magic'), show('新郎'), next('帅！她真有眼光！')),
    玫瑰: [
      dropped('新郎', {}, hide('玫瑰'), sound('pop'), wear('新郎', '花', '花'), next('九十九朵！吃土三个月。')),
      dropped('桌子', {}, refused('玫瑰', '花要捧着，才有诚意！')),
    ],
    气球: [
      dropped(
        '挂钩',
        {},
        hide('气球', '挂钩'),
        sound('boing'),
        meanwhile(popUp('挂上的气球')),
        next('喜庆！婚房就这儿了！'),
      ),
      dropped('新郎', {}, refused('气球', '别！我会飞走的！')),
    ],
    蛋糕: [
      dropped('桌子', {}, hide('蛋糕'), sound('thud'), meanwhile(popUp('桌上的蛋糕')), next('就差戒指了！')),
      dropped('新郎', {}, refused('蛋糕', '别蹭！西装是租的！')),
    ],
    戒指: [
      dropped(
        '桌上的蛋糕',
        {},
        hide('戒指'),
        sound('magic'),
        popUp('蛋糕里的戒指'),
        finish('updateGame'),
        say('新郎', '藏好了！她咬到就嫁我！', 'happy'),
        win(),
      ),
      dropped('新郎', {}, refused('戒指', '我戴上，她戴啥？藏起来！')),
    ],
  },
  won: [
    sound('phone'),
    shake('手机', 0.4, 4),
    play('新郎', '喜欢'),
    say('新郎', '来了来了！她打完了！', 'happy'),
    meanwhile(sound('typing')),
    finish('提示字'),
    wait(3.4),
    play('新郎', '惊讶'),
    wait(0.6),
    say('新郎', '结…结账？！', 'surprised'),
    play('新郎', '哭'),
    say('新郎', '蛋糕…能退吗？', 'sad'),
    wait(0.3),
  ],
  lost: [
    sound('phone'),
    say('新郎', '手忙脚乱，把她拉黑了！', 'scared'),
    meanwhile(moveTo('新郎', { x: -90, y: -220 }, 0.2)),
    play('新郎', '晕倒'),
    sound('thud'),
    wait(0.8),
  ],
  revived: [moveHome('新郎'), play('新郎', '待机'), say('新郎', '拉回来了！再手忙脚乱就完了！', 'scared')],
  roads: {
    win: [
      drag('西装', '阿明'),
      drag('玫瑰', '新郎'),
      drag('气球', '挂钩'),
      drag('蛋糕', '桌子'),
      drag('戒指', '桌上的蛋糕'),
    ],
    lose: [drag('西装', '阿明'), drag('玫瑰', '桌子'), drag('玫瑰', '桌子'), drag('玫瑰', '桌子')],
  },
});
