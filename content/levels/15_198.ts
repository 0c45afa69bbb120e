/*
 * Sets up a riverside level where two fish are lured into a pot on the bank. Pot, fire and sign go
 * onto 岸上, and an accepted drop adds the state of the same name; the three states together make
 * the win, which ready checks after such a drop. Fire and sign need the pot first, but their order
 * between themselves is free. Wrong targets send a tool home with a remark that hints at the right
 * one. The knife is the way to lose: its first drop only warns and adds 劝过, the second scares the
 * fish away.
 */
import { Level_15_198 } from '../../src/script/game/Game_15/Level_15_198';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, line, oval, path } from '../art/shapes';
import { component } from '../kit';
import {
  area, caption, checkWin, drag, dropped, finish, hide, jumpTo, level15, lose, lift, meanwhile, moveHome, moveTo, onTap,
  person, play, popUp, prop, say, shake, show, sound, wait,
} from '../kit/level';

/**
 * Both fish share this shape and differ only in two colours. Tail and top fin are painted first so
 * that the body covers where they join. The face is on the left, which is also the way they swim
 * off, to x -600, when the level is lost.
 */
const fish = (fin: string, body: string): Picture =>
  draw(
    190,
    150,
    path('M150 74L188 30Q176 76 188 122z', fin),
    path('M60 30Q90 -4 120 28z', fin),
    oval(88, 78, 80, 52, body),
    oval(82, 96, 60, 28, '#fff3dc'),
    disc(46, 62, 17, '#ffffff'),
    disc(42, 64, 9, '#2c2740'),
    line('M22 94Q34 102 46 94', '#2c2740', 6),
    disc(66, 90, 9, '#ff9aa8'),
  );
const towel = draw(90, 46, box(0, 8, 90, 34, 12, '#ffffff'), line('M8 26h74', '#8fc3f0', 7));
/**
 * The water is part of this picture, as the two ellipses inside the rim. The sides and the bottom
 * follow the same curve as in front, and both pictures measure 360 by 190, so they line up when
 * placed at one point. A change to the outline has to be made in both.
 */
const pot = draw(
  360,
  190,
  oval(180, 170, 150, 18, '#3a1f4d2b'),
  box(0, 62, 50, 26, 13, '#3a3650'),
  box(310, 62, 50, 26, 13, '#3a3650'),
  path('M26 50H334Q330 172 180 176Q30 172 26 50z', '#4a4560'),
  oval(180, 50, 154, 34, '#6b6585'),
  oval(180, 52, 138, 26, '#7fd0f5'),
  oval(150, 48, 70, 9, '#c9ebfb'),
);
/** Hides what sits in it. */
const front = draw(360, 190, path('M26 50Q180 98 334 50Q330 172 180 176Q30 172 26 50z', '#4a4560'), line('M60 96Q80 146 140 158', '#6b6585', 10));
/**
 * Rows alternate so that the waves do not stand in columns: even rows begin at x -40 and 430, odd
 * rows at 50 and 360. The second wave of a row lies 22 lower.
 */
const river = draw(
  750,
  340,
  box(0, 0, 750, 340, 0, down('#8fd6f0', '#5fb4e6')),
  [60, 130, 200, 270].map((y, i) => line(`M${(i % 2) * 90 - 40} ${y}q45 -22 90 0t90 0M${430 - (i % 2) * 70} ${y + 22}q45 -22 90 0t90 0`, '#ffffff80', 8)),
);
/**
 * The crossed logs come first so that the flames stand in front of them. The middle flame is
 * larger and starts higher than the two beside it.
 */
const wood = draw(
  300,
  120,
  line('M30 96L250 66M50 66L270 96', '#8a5440', 24),
  place(icon('fire'), 30, -8, { width: 90 }),
  place(icon('fire'), 105, -20, { width: 104 }),
  place(icon('fire'), 190, -8, { width: 90 }),
);
/**
 * Left without words, because it is shown at two sizes and the caption is set for each: 58 high on
 * the full board, 32 on the one that is 100 wide. The post is painted first, so the plate hides
 * its upper end.
 */
const board = draw(
  210,
  230,
  box(95, 80, 20, 150, 6, '#8a5440'),
  box(4, 4, 202, 104, 14, '#8a5440'),
  box(12, 12, 186, 88, 10, '#ffe2a8'),
);
/**
 * The pole runs from the grip at the lower right to the tip at (50, 14), where the fishing line
 * begins. The line ends at y 222, inside the float, whose top is at 230 - 12 = 218, so no gap
 * shows. The white path covers the lower half of the red float.
 */
const rod = draw(
  170,
  460,
  line('M140 450L50 14', '#8a5440', 9),
  line('M140 450L122 364', '#3a3650', 15),
  line('M50 14Q10 90 20 222', '#ffffff', 3),
  disc(20, 230, 12, '#f8394b'),
  path('M8 230a12 12 0 0 0 24 0z', '#ffffff'),
);
/**
 * The height counts upwards from the middle of the prop. The plate of the board is centred 56
 * below the top of a picture 230 high, so 59 above its middle, and the words sit at 58; scaled to
 * a width of 100 that becomes 28. Negative values put the name below a tool.
 */
const text = (words: string, y: number, size = 34) => caption(words, y, size, 0x2a4a6b);

/** Beside the pot too: nobody aims well with a pot in his hand. */
const ready = [lift('劝过'), checkWin()];

/**
 * 大锅 is listed before the fish and 锅沿 after them, so the fish land between the back and the front
 * of the pot. The towel is inside 大鱼 and moves along with it. For fire and sign, the rule that
 * needs 锅 stands before the plain one for the same bank, which would otherwise cover it. The
 * knife's warning is shared by its three targets: warned on the bank, the player loses with the
 * next drop on a fish. ready and revived lift 劝过, so after progress or a new try the warning comes
 * first again.
 */
export default level15(198, {
  name: '空军钓鱼佬',
  title: '鱼不咬钩，把它们骗上岸！',
  hint: '鱼说水太冷！岸边放口锅，底下点上火，再插块“温泉”的牌子。',
  answer: ['鱼也怕冷。', '水一热，就自己来泡澡了！'],
  room: room('riverside', { furnished: false }),
  music: ['轻快有希望', 'playful', 0.5],
  script: component(Level_15_198),
  things: {
    河: prop(river, { y: 15 }),
    温泉: prop(board, { x: -255, y: -150, hidden: true }, text('温泉', 58, 58)),
    火堆: prop(wood, { x: -70, y: -390, width: 260, hidden: true }),
    热气: prop(icon('hot-springs', { recolour: { '#f8312f': '#ffffff' } }), { x: -70, y: -190, width: 170, hidden: true }),
    大锅: prop(pot, { x: -70, y: -285, hidden: true }),
    大鱼: prop(fish('#f2793a', '#ff9d4d'), { x: -215, y: 70, voice: 'boy' }),
    小鱼: prop(fish('#3f8fd9', '#6cb8f5'), { x: -60, y: -60, width: 130 }),
    岸上: area({ x: -80, y: -280, width: 460, height: 300 }),
    鱼竿: prop(rod, { x: 80, y: -10 }),
    钓鱼佬: person({ look: 'uncle', hat: 'straw' }, { x: 255, y: -130, size: 1.05 }),
    锅沿: prop(front, { x: -70, y: -285, hidden: true }),
    锅: prop(pot, { x: -255, y: -530, width: 140 }, text('锅', -58)),
    火: prop(icon('fire'), { x: -85, y: -525, width: 100 }, text('火', -63)),
    牌子: prop(board, { x: 85, y: -525, width: 100 }, text('温泉', 28, 32)),
    菜刀: prop(icon('kitchen-knife'), { x: 255, y: -525, width: 100 }, text('菜刀', -63)),
    毛巾: prop(towel, { inside: '大鱼', x: -25, y: 54, hidden: true }),
  },
  start: [say('钓鱼佬', '钓一天了，一条没有！', 'sad'), meanwhile(shake('大鱼', 0.8, 6)), say('大鱼', '水冻死了，谁有胃口！', 'angry')],
  touches: {
    大鱼: onTap(meanwhile(shake('大鱼', 0.5, 8)), say('大鱼', '冷…想泡个热水澡…', 'sad')),
    小鱼: onTap(sound('splash'), shake('小鱼', 0.5, 10)),
    钓鱼佬: onTap(say('钓鱼佬', '空手回家，老婆笑我。', 'sad')),
    鱼竿: onTap(shake('鱼竿', 0.4, 4), say('大鱼', '今天不咬，太冷！', 'angry')),
    大锅: onTap(sound('bubbles'), meanwhile(shake('锅沿', 0.3, 3)), shake('大锅', 0.3, 3)),
  },
  items: {
    锅: [
      dropped('大鱼', {}, moveHome('锅'), say('大鱼', '想煮我？门都没有！', 'angry')),
      dropped(
        '岸上',
        { adds: ['锅'] },
        hide('锅'),
        sound('thud'),
        meanwhile(popUp('大锅')),
        popUp('锅沿'),
        ready,
        say('大鱼', '咦，那是…浴缸？', 'surprised'),
      ),
      dropped('钓鱼佬', {}, moveHome('锅'), say('钓鱼佬', '放我旁边，岸上！')),
      dropped('火', {}, moveHome('锅'), say('钓鱼佬', '锅摆岸边再烧！')),
    ],
    火: [
      dropped(
        '岸上',
        { if: ['锅'], adds: ['火'] },
        hide('火'),
        sound('sizzle'),
        show('火堆'),
        popUp('热气'),
        ready,
        say('大鱼', '哇，水冒热气了！', 'happy'),
      ),
      dropped('岸上', {}, moveHome('火'), say('钓鱼佬', '先放口锅，再点火。')),
      dropped('大鱼', {}, sound('sizzle'), moveHome('火'), say('大鱼', '水里点火？你真行。', 'sly')),
      dropped('钓鱼佬', {}, moveHome('火'), say('钓鱼佬', '别烧我帽子！', 'scared')),
      dropped('锅', {}, moveHome('火'), say('钓鱼佬', '先把锅搬到岸边！')),
    ],
    牌子: [
      dropped(
        '岸上',
        { if: ['锅'], adds: ['牌子'] },
        hide('牌子'),
        sound('thud'),
        popUp('温泉'),
        ready,
        say('大鱼', '温泉？！要门票吗？', 'happy'),
      ),
      dropped('岸上', {}, moveHome('牌子'), say('大鱼', '哪有温泉？骗鱼！', 'angry')),
      dropped('大鱼', {}, moveHome('牌子'), say('大鱼', '插岸上，我看得见！')),
      dropped('锅', {}, moveHome('牌子'), say('大鱼', '这么小，泡脚啊？', 'sly')),
    ],
    菜刀: ['岸上', '大鱼', '钓鱼佬'].flatMap((where) => [
      dropped(
        where as '岸上',
        { if: ['劝过'] },
        hide('菜刀'),
        finish('lastNode', '菜刀'),
        sound('gasp'),
        say('大鱼', '有菜刀！快跑啊！', 'scared'),
        lose(),
      ),
      dropped(where as '岸上', { adds: ['劝过'] }, moveHome('菜刀'), say('钓鱼佬', '快藏好！鱼看见就跑了！', 'scared')),
    ]),
  },
  states: { win: ['锅', '火', '牌子'], other: ['劝过'] },
  won: [
    hide('菜刀'),
    sound('splash'),
    jumpTo('大鱼', { x: -120, y: -195, height: 260 }, 0.7),
    sound('splash'),
    jumpTo('小鱼', { x: 20, y: -205, height: 200 }, 0.6),
    sound('bubbles'),
    show('毛巾'),
    play('钓鱼佬', '欢呼'),
    say('钓鱼佬', '上钩了！上钩了！', 'happy'),
    say('大鱼', '师傅，搓个背！', 'happy'),
    sound('boing'),
    play('钓鱼佬', '惊讶', 0.9),
    meanwhile(shake('大鱼', 1.5, 4), shake('毛巾', 1.5, 14)),
    play('钓鱼佬', '鞠躬'),
    sound('rub'),
    say('大鱼', '轻点！我鳞片薄！', 'angry'),
    wait(0.5),
  ],
  lost: [
    sound('splash'),
    meanwhile(moveTo('大鱼', { x: -600, y: 70 }, 0.7)),
    moveTo('小鱼', { x: -600, y: -60 }, 0.7),
    play('钓鱼佬', '哭'),
    say('钓鱼佬', '又空军了…买鱼去吧。', 'sad'),
  ],
  revived: [play('钓鱼佬', '待机'), lift('劝过'), moveHome('菜刀', 0), moveHome('大鱼'), moveHome('小鱼'), say('大鱼', '外面更冷…我回来了。', 'sad')],
  roads: {
    win: [drag('锅', '岸上'), drag('火', '岸上'), drag('牌子', '岸上')],
    lose: [drag('火', '岸上'), drag('菜刀', '大鱼'), drag('菜刀', '大鱼')],
  },
});
