/*
 * Runs a queue of five ghosts who are driven off one at a time, each by the one desk item it
 * fears. States '1' to '5' record who has gone, and they decide which item works next, which ghost
 * answers a tap or a wrong item, and which hint applies. A right drop plays the fright, lets the
 * queue move down and has the next ghost tell its story, which is the clue for the next item. The
 * paper charm is the trap: the first one only angers the ghost, the second loses.
 */
import { Skeleton } from '#engine';
import { Level_15_181 } from '../../src/script/game/Game_15/Level_15_181';
import { rig, type FigureRecord } from '../art/figure';
import { eyes, mouths } from '../art/figure/face';
import { desk, whiteboard } from '../art/furniture';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, move, oval, path } from '../art/shapes';
import { headOf, onFace } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, bone, drag, dropped, fadeTo, finish, hide, jumpTo, level15, lose, meanwhile, moveBy, moveTo, onTap, person, play,
  prop, quake, say, shake, show, sound, tapped, wait, win,
} from '../kit/level';

/**
 * Shared by the ghosts' skin, the hand of the white sleeve and the patch under the terrified face.
 * If one of them changed alone, the patch or the hand would stand out against the figure.
 */
const pale = '#e3ecf7';

// The queue

const sleeve = (cloth: string, skin: string) =>
  draw(
    260,
    100,
    [-20, -7, 7, 20].map((lean) => `<g transform="rotate(${lean} 196 46)">${box(200, 41, 54, 10, 5, skin)}</g>`),
    disc(204, 46, 20, skin),
    path('M16 30H170Q206 22 206 46Q200 96 150 92Q120 64 16 60A15 15 0 0 1 16 30z', cloth),
  );
/**
 * A skeleton with a single piece that has a white and a red picture. The joint is given as
 * fractions of the 260 by 100 sleeve: 0.06 and 0.45 give about (15.6, 45), the middle of its
 * rounded end, so the arm swings from the shoulder. The hong animation swaps in the red picture
 * and swings between -6 and 8, while xiaoshi runs once, fading out as it turns to 60. Both names
 * also exist on the ghost figures, so body and arm can change together.
 */
const arm = rig({
  pieces: { 臂: { pictures: { 白: sleeve('#f7fbff', pale), 红: sleeve('#ff6b5e', '#ff9a8a') }, joint: [0.06, 0.45] } },
  animations: {
    // A ghost that speaks before its turn does so with the arm it still carries.
    '说话-sad': 'tremble',
    '说话-sly': 'tremble',
    hong: {
      seconds: 0.3,
      pieces: {
        臂: {
          show: [[0, '红']],
          turn: [
            [0, -6],
            [0.15, 8],
          ],
        },
      },
    },
    xiaoshi: {
      seconds: 0.5,
      once: true,
      pieces: {
        臂: {
          fade: [
            [0, 1],
            [0.5, 0],
          ],
          turn: [
            [0, 0],
            [0.5, 60],
          ],
        },
      },
    },
  },
});
/**
 * The pale oval blanks out the ordinary face, and wide eyes and a shouting mouth go on top. Its
 * colour has to equal the skin.
 */
const terror = onFace(oval(0, 14, 64, 50, pale), eyes.wide(), move(0, 42, mouths.shout()));

/**
 * Height between two neighbours in the queue. Places 0 to 4 stand at 0, 101.66, 203.32, 304.98 and
 * 406.64 above the origin of 鬼排队.
 */
const STEP = 101.66;
/**
 * Odd places stand at x 26 and even ones at -14, which staggers the line. Skin and marks come
 * before the spread, so a record may override them; animations and slots come after it and win
 * over whatever the record holds. The gui_gebo node carries the separate arm, and start switches
 * off the figure's own shoulderRight bone for the five ghosts, so that they don't show two arms on
 * that side.
 */
const queueing = (nth: number, who: FigureRecord) =>
  person(
    {
      skin: pale,
      marks: [],
      ...who,
      animations: { hong: 'angry', xiaoshi: 'dizzy' },
      slots: { 女鬼吓跑表情: { on: 'head', picture: terror, shown: false } },
    },
    { inside: '鬼排队', x: nth % 2 ? 26 : -14, y: nth * STEP, size: 0.9, also: ['hong', 'xiaoshi'] },
    node('gui_gebo', { x: 34, y: 14, width: 10, height: 10 }, component(Skeleton, { data: arm, animation: '待机' })),
  );

// What they fear

const phone = (screen: string, ...more: string[]) =>
  draw(100, 160, box(0, 0, 100, 160, 18, '#3a3350'), box(8, 10, 84, 140, 12, screen), more);
/**
 * The sheet is 107 by 134; its shadow, shifted by 3 and 6, uses up the rest of the 110 by 140
 * canvas.
 */
const paper = draw(
  110,
  140,
  box(3, 6, 107, 134, 8, '#3a1f4d2b'),
  box(0, 0, 107, 134, 8, '#ffffff'),
  line('M14 22h78M14 112h78', '#f8394b', 5),
);
/**
 * The white pages go first. The green cover then leaves 8 of them showing on the right and 6 at
 * the bottom.
 */
const book = draw(
  110,
  140,
  box(6, 6, 104, 134, 10, '#ffffff'),
  box(0, 0, 102, 134, 10, '#43b96b'),
  box(0, 0, 16, 134, 8, '#2f8f50'),
);
/**
 * The dial is a half circle of radius 35 around (75,62), and the needle starts at that same point,
 * so the two must move together.
 */
const scales = draw(
  150,
  110,
  oval(75, 98, 74, 12, '#3a1f4d2b'),
  box(4, 40, 142, 60, 18, '#5a6b8c'),
  box(4, 32, 142, 56, 18, '#8fb3e0'),
  path('M40 62A35 35 0 0 1 110 62z', '#ffffff'),
  line('M75 62L98 42', '#f8394b', 6),
);
/**
 * One picture for both charms. They stand on the same spot, so the second seems to replace the
 * first.
 */
const charm = draw(
  110,
  190,
  box(0, 0, 110, 190, 6, '#ffd54a'),
  line('M12 12H98V178H12z', '#e0352f', 5),
  line('M30 108q25 -22 50 0t-50 24q25 22 50 0M55 92v70', '#e0352f', 6),
);
/**
 * Puts an item on the desk at the common height of -272. The label is added only when there is a
 * text, and size and color matter only then. The mother's call is built separately because it
 * shows a face and buttons, but repeats the same height, width and topic.
 */
const fear = (picture: Picture, x: number, text = '', size = 26, color = 0xffffff, width = 78) =>
  prop(picture, { x, y: -272, width, topic: true }, text !== '' && node('字', {}, label(text, { size, color })));

/**
 * The fright shared by the five right drops. The fade runs alongside the list, so the wait of the
 * same 0.5 seconds holds back what follows until the ghost is gone; without it the queue would
 * move down through a ghost still visible. If one time changes, the other has to follow, and so
 * does the arm's xiaoshi, which also lasts 0.5.
 */
const scared = <const I extends string, const G extends string>(item: I, girl: string, ghost: G, cry: string) => [
  moveTo(item, { x: -120, y: -160 }, 0.2),
  say('女孩', girl, 'sly'),
  finish('鬼尖叫'),
  sound('gasp'),
  say(ghost, cry, 'scared'),
  hide(item),
  finish('鬼消失'),
  sound('whoosh'),
  meanwhile(fadeTo(ghost, 0, 0.5)),
  wait(0.5),
];
/** What each says of its life, and again to whoever touches it. */
const lives = {
  设计师鬼: say('设计师鬼', '我生前…是设计师…', 'sad'),
  房奴鬼: say('房奴鬼', '我生前…刚买了房…', 'sad'),
  学生鬼: say('学生鬼', '我生前…正放寒假…', 'sad'),
  单身鬼: say('单身鬼', '我生前…没有对象…', 'sad'),
  爱美鬼: say('爱美鬼', '我生前…最爱美了…', 'sly'),
};
/**
 * The pause gives the queue time to move down before the new front ghost speaks. The last ghost
 * has nobody behind it, so the scales go straight on to the win.
 */
const next = [finish('鬼下移'), wait(0.6)];
/** Who is in front, by the last one that has gone. */
const front = [['爱美鬼', ['4']], ['单身鬼', ['3']], ['学生鬼', ['2']], ['房奴鬼', ['1']], ['设计师鬼', []]] as const;
/** Whoever laughs at something tells once more what to try. */
const boasts = {
  设计师鬼: '不怕！我可是设计师！',
  房奴鬼: '不怕！我都买房了！',
  学生鬼: '不怕！我放寒假呢！',
  单身鬼: '不怕！我又没对象！',
  爱美鬼: '不怕！我美着呢！',
} as const;
/**
 * Built in the order of front, newest state first, because older states stay set. With '1' and '2'
 * reached, both 学生鬼 and 房奴鬼 would fit, and 学生鬼 must be found first. 设计师鬼 needs no state and
 * therefore has to stay last.
 */
const brave = front.map(([ghost, gone]) => dropped('鬼前', { if: gone }, say(ghost, boasts[ghost], 'sly')));

/**
 * In the item lists the right drop stands before brave, whose last entry fits in any state and
 * would otherwise answer first. For example, 作业 works with '2' reached and '3' not; dropped
 * earlier, it goes home to nobody's fright and the ghost in front boasts instead. 甲方 needs no such
 * fallback, as the first ghost is there from the start and the item is hidden once used. A sixth
 * ghost would need a state in win, a hint, a life, a boast, a row in front and a step in the
 * winning road.
 */
export default level15(181, {
  name: '比鬼还可怕',
  title: '加班遇到鬼，给鬼看它最怕的',
  hint: [
    ['1', '设计师鬼最怕甲方。把“再改一版”拖给它！'],
    ['2', '刚买房的鬼，怕房贷单。'],
    ['3', '放寒假的鬼，怕寒假作业。'],
    ['4', '没对象的鬼，怕妈妈打视频。'],
    ['5', '爱美的鬼，怕体重秤。'],
  ],
  room: room('office', { furnished: false, time: 'night' }),
  music: 'sneaky',
  script: component(Level_15_181),
  sounds: { 突脸: { kind: 'tone', name: 'thunder' } },
  things: {
    白板: prop(
      whiteboard({ width: 300, height: 170 }),
      { x: 20, y: 415 },
      node('字', {}, label('本周目标：\n活着', { size: 40, color: 0xe0352f })),
    ),
    符: prop(
      charm,
      { x: 300, y: 350, width: 92 },
      node('字', { y: 40 }, label('9块9\n包邮', { size: 20, color: 0xe0352f })),
    ),
    又一张符: prop(
      charm,
      { x: 300, y: 350, width: 92, hidden: true },
      node('字', { y: 40 }, label('9块9\n包邮', { size: 20, color: 0xe0352f })),
    ),
    女孩: person({ look: 'clerk', hair: 'ponytail', glasses: 'round' }, { x: 205, y: -130, size: 1.15 }),
    鬼排队: area({ x: -250, y: -250, width: 10, height: 10 }),
    爱美鬼: queueing(4, { look: 'beauty', wear: 'gown', colour: '#f7fbff', second: '#cfe0f2' }),
    单身鬼: queueing(3, { look: 'man', hair: 'curly', wear: 'hoodie', colour: '#f7fbff', second: '#cfe0f2' }),
    学生鬼: queueing(2, { look: 'student', wear: 'shirt', colour: '#f7fbff', second: '#cfe0f2' }),
    房奴鬼: queueing(1, { look: 'uncle', wear: 'shirt', colour: '#f7fbff', second: '#cfe0f2' }),
    设计师鬼: queueing(0, {
      look: 'woman',
      hair: 'long',
      hairColour: 'ink',
      wear: 'shirt',
      colour: '#f7fbff',
      second: '#cfe0f2',
    }),
    书桌: prop(desk({ width: 500, height: 250 }), { x: 130, y: -450 }),
    鬼手: area({ width: 10, height: 10 }),
    甲方: fear(phone('#5aa9e6'), -60, '再改\n一版'),
    房贷: fear(paper, 34, '房贷\n29年', 28, 0x3b2f4a, 84),
    作业: fear(book, 130, '寒假\n作业', 30, 0xffffff, 84),
    妈妈来电: prop(
      phone(
        '#ffd6e6',
        place(headOf({ look: 'mum', mood: 'angry' }), 4, 10, { width: 92 }),
        disc(32, 132, 11, '#f8394b'),
        disc(68, 132, 11, '#43c94b'),
      ),
      { x: 224, y: -272, width: 78, topic: true },
    ),
    体重秤: fear(scales, 322, '', 0, 0, 98),
    鬼前: area({ x: -240, y: -250, width: 230, height: 380, voice: 'ghost' }),
    老板: person('boss', { x: -420, y: -230, size: 1.15, hidden: true }),
    逃跑鬼: person({ look: 'ghost' }, { x: 420, y: -410, size: 0.9, hidden: true, also: ['跑'] }),
  },
  start: [
    (['设计师鬼', '房奴鬼', '学生鬼', '单身鬼', '爱美鬼'] as const).map((ghost) => bone(ghost, 'shoulderRight', false)),
    lives.设计师鬼,
    say('女孩', '加个班…怎么还排队闹鬼？！', 'scared'),
  ],
  touches: {
    女孩: onTap(say('女孩', '把桌上的东西拖给它看！')),
    白板: onTap(shake('白板', 0.3, 4), say('女孩', '这个目标，快完不成了…', 'sad')),
  },
  // Each frightens once, also when another finger has the player touch things while a ghost still trembles.
  items: {
    鬼前: front.map(([ghost, gone]) => tapped({ if: gone }, lives[ghost])),
    甲方: dropped(
      '鬼前',
      { unless: ['1'], adds: ['1'] },
      scared('甲方', '甲方说，再改改！', '设计师鬼', '死也不改！'),
      next,
      lives.房奴鬼,
    ),
    房贷: [
      dropped(
        '鬼前',
        { if: ['1'], unless: ['2'], adds: ['2'] },
        scared('房贷', '还差二十九年！', '房奴鬼', '死了还要还？！'),
        next,
        lives.学生鬼,
      ),
      ...brave,
    ],
    作业: [
      dropped(
        '鬼前',
        { if: ['2'], unless: ['3'], adds: ['3'] },
        scared('作业', '明天开学！写了吗？', '学生鬼', '一个字没写！'),
        next,
        lives.单身鬼,
      ),
      ...brave,
    ],
    妈妈来电: [
      dropped(
        '鬼前',
        { if: ['3'], unless: ['4'], adds: ['4'] },
        scared('妈妈来电', '妈问：过年带谁？', '单身鬼', '别接！别接！'),
        next,
        lives.爱美鬼,
      ),
      ...brave,
    ],
    体重秤: [
      dropped(
        '鬼前',
        { if: ['4'], unless: ['5'], adds: ['5'] },
        scared('体重秤', '来，上秤！', '爱美鬼', '我刚吃了供品！'),
        finish('鬼下移'),
        win(),
      ),
      ...brave,
    ],
    符: dropped('鬼前', {}, hide('符'), show('又一张符'), say('鬼前', '假符！再贴我可生气了！', 'angry')),
    又一张符: dropped('鬼前', {}, hide('又一张符'), lose()),
  },
  states: { win: ['1', '2', '3', '4', '5'] },
  won: [
    play('女孩', '开心'),
    say('女孩', '鬼都走了！下班！', 'happy'),
    show('老板'),
    sound('door'),
    moveTo('老板', { x: -210, y: -230 }, 0.5),
    say('老板', '还没走？正好，再改一版。', 'happy'),
    play('女孩', '惊讶'),
    wait(0.3),
    show('逃跑鬼'),
    sound('boing'),
    jumpTo('逃跑鬼', { x: 0, y: -410, height: 120 }, 0.5),
    say('逃跑鬼', '妈呀，真鬼来了！快跑！', 'scared'),
    play('逃跑鬼', '跑'),
    play('女孩', '跑'),
    meanwhile(moveBy('逃跑鬼', { x: 560 }, 1)),
    say('女孩', '等等！带上我！', 'scared'),
    moveBy('女孩', { x: 400 }, 0.6),
    say('老板', '跑什么？我又不是鬼！', 'surprised'),
    wait(0.5),
  ],
  lost: [
    finish('鬼生气'),
    quake(0.5, 3),
    say('鬼前', '九块九？你瞧不起鬼！', 'angry'),
    play('女孩', '发抖'),
    say('女孩', '那…十九块九的行吗？', 'scared'),
    play('女孩', '晕倒'),
    sound('thud'),
    wait(0.8),
  ],
  roads: {
    win: (['甲方', '房贷', '作业', '妈妈来电', '体重秤'] as const).map((item) => drag(item, '鬼前')),
    lose: [drag('甲方', '鬼前'), drag('符', '鬼前'), drag('又一张符', '鬼前')],
  },
});
