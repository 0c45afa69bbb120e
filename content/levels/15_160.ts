/*
 * Sets out a level in which a nun's hand is dragged across a garden to take things, while a
 * separate arm picture joins it to her shoulder. A drop of the hand on a treasure records that
 * treasure in the state, springs hand and arm back, and signals a promotion. The dragon crown
 * depends on that record: with the five other treasures in hand it wins, otherwise it brings a
 * warning first and a loss the second time. Plain drops on people or on the garden merely send the
 * hand back.
 */
import { Skeleton } from '#engine';
import { Level_15_160 } from '../../src/script/game/Game_15/Level_15_160';
import { rays } from '../art/emblems';
import { rig } from '../art/figure';
import { cupboard } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { clothes, hairdo, hat, wig } from '../art/wardrobe';
import { component } from '../kit';
import {
  area, bone, drag, dropped, finish, hide, level15, lose, meanwhile, moveBy, moveHome, moveOver, moveTo, onTap, person,
  plaques, play, prop, put, say, shake, show, sound, stretchTo, tapped, thing, turnTo, wait, WARNED, wear, win,
} from '../kit/level';

// Her arm, from the shoulder to the hand: it reaches to the left of its anchor.
const SHOULDER = { x: -172, y: -172 };
/**
 * Where the palm rests, in the same coordinates as the shoulder. Moving either point changes the
 * arm's length and angle below by itself.
 */
const HAND = { x: -104, y: -214 };
/**
 * Length and tilt of the resting arm, worked out from the two points. The differences are 68 and
 * -42, so the width is about 79.9. The angle is taken from hand to shoulder, because the picture
 * reaches left from its anchor, and comes to about 148.3 degrees; turned so far, its left end
 * points right and down to the hand. The same values place the arm at first and bring it back
 * after a drop.
 */
const REST = {
  width: Math.hypot(HAND.x - SHOULDER.x, HAND.y - SHOULDER.y),
  angle: (Math.atan2(SHOULDER.y - HAND.y, SHOULDER.x - HAND.x) * 180) / Math.PI,
};
/**
 * Shared by arm and palm, so that no seam shows at the wrist.
 */
const skin = '#ffd7c2';
/**
 * The ends are square because the picture is stretched lengthwise; rounded corners would be pulled
 * out of shape.
 */
const arm = draw(120, 26, box(0, 0, 120, 26, 0, skin), box(0, 18, 120, 8, 0, '#f2bda5'));
/**
 * Fingers and thumb are turned about one point, 42, 60, and the disc painted after them covers
 * their roots. The thumb is the shorter one, at -66 degrees.
 */
const palm = draw(
  84,
  84,
  [-32, -12, 10, 34].map((lean) => `<g transform="rotate(${lean} 42 60)">${box(34, 6, 15, 50, 7.5, skin)}</g>`),
  `<g transform="rotate(-66 42 60)">${box(34, 22, 15, 40, 7.5, skin)}</g>`,
  disc(42, 56, 23, skin),
  line('M30 58q12 10 24 0', '#f2bda5', 4),
);

/**
 * A burst of light that plays once: it grows from 0.2 to full size in 0.3 seconds, then swells
 * slowly to 1.15 while it turns. It stays solid until 0.7 and is gone at 1.2, the end of the
 * animation, so nothing is left standing on her.
 */
const rise = rig({
  pieces: { 光: { picture: rays({ size: 560, colour: '#ffe27a' }), y: 0 } },
  animations: {
    animation: {
      seconds: 1.2,
      once: true,
      pieces: {
        光: {
          size: [
            [0, 0.2, 0.2],
            [0.3, 1, 1, 'out'],
            [1.2, 1.15, 1.15],
          ],
          turn: [
            [0, 0],
            [1.2, 50, 'line'],
          ],
          fade: [
            [0, 1],
            [0.7, 1],
            [1.2, 0],
          ],
        },
      },
    },
  },
});

/**
 * The water oval is smaller than the grey one and sits 4 higher, which leaves a rim that is
 * thicker in front.
 */
const pond = draw(
  250,
  96,
  oval(125, 50, 125, 46, '#8f99a8'),
  oval(125, 46, 110, 36, '#5ec3ea'),
  line('M60 40q20 -8 40 0M130 58q22 -8 46 0', '#c4ecfb', 5),
);
/**
 * Three discs over one another make the ring: dark, pale, then a dark middle.
 */
const jade = draw(
  70,
  104,
  line('M35 4v14M35 66v18', '#f8394b', 6),
  path('M25 82h20l3 22H22z', '#f8394b'),
  disc(35, 42, 26, '#3fae74'),
  disc(35, 42, 20, '#8be0ae'),
  disc(35, 42, 9, '#3fae74'),
);
const hair = draw(280, 400, place(wig('maiden', 'ink'), -20, 0));
/**
 * Four volumes from the bottom up, 22 apart and 24 high, so they overlap by 2. Odd ones are
 * shifted by 9 and paler or darker in turn, and the red band shifts with them.
 */
const homework = draw(
  170,
  110,
  [0, 1, 2, 3].map((i) => [
    box(8 + (i % 2) * 9, 82 - i * 22, 140, 24, 6, i % 2 ? '#ffd54a' : '#ffe9a8'),
    box(58 + (i % 2) * 9, 82 - i * 22, 30, 24, 0, '#f8394b'),
  ]),
);

/**
 * Leaves out the right side of each robe, because the loose arm and palm stand in for that arm.
 * The start hides her own right shoulder bone for the same reason; without both she would show two
 * right arms.
 */
const robes = (who: Parameters<typeof clothes>[0]) => clothes(who, { without: 'Right' });

/** Hand and arm spring back to her. */
const back = [
  meanwhile(
    moveHome('尼姑右手', 0.2),
    turnTo('尼姑伸长胳膊', REST.angle, 0.2),
    stretchTo('尼姑伸长胳膊', { width: REST.width }),
  ),
  sound('boing'),
  wait(0.2),
];
/**
 * The thing starts towards her and the hand springs back at the same time. The flight takes 0.25
 * seconds, while the waits in back and here add up to 0.3, so it is hidden after it has arrived.
 * The crowns do not pass through here: they are worn on a head, so the rules hide their bone
 * instead.
 */
const fetch = <const N extends string>(name: N) => [
  meanwhile(moveOver(name, 'nvhuang', 0.25)),
  back,
  wait(0.1),
  hide(name),
];
/**
 * One offset for body, arm and palm, which are three separate things and would come apart if they
 * moved by different amounts. It takes her from -215, -190 to 0, -95.
 */
const toTheThrone = { x: 215, y: 95 };
/**
 * The dragon crown sends this signal without the pause, since the win follows it.
 */
const promoted = [finish('升级'), wait(0.5)];
/**
 * The treasures needed before the dragon crown may be touched. They can be taken in any order, as
 * their rules ask only that the same one has not been taken yet. The list serves both that rule
 * and the winning states.
 */
const everything = ['假发', '风筝', '玉佩', '凤冠', '奏折'] as const;

/**
 * The three rules for the dragon crown depend on their order: complete set, then warned, then
 * first warning. With just the wig taken, the first try adds WARNED and the second loses, as the
 * losing road shows. The garden covers the whole scene, so its rule comes last and catches drops
 * that fit nothing else. Both crowns go into one slot on her head, so the second replaces the
 * first. After the win the empress is hidden before she is put in her new place and shown again.
 */
export default level15(160, {
  name: '尼姑当女皇',
  title: '伸长胳膊，帮尼姑坐上龙椅',
  hint: '按住她的手往外拖，多远都够得着！皇上想要的、皇后头上的，通通拿来。龙冠要留到最后！',
  answer: ['手够长，龙椅也够得着。', '龙冠一摘，他就不是皇上了！'],
  room: room('garden'),
  music: 'festive',
  script: component(Level_15_160),
  sounds: { 升级: { kind: 'tone', name: 'win' } },
  things: {
    御花园: area({ width: 750, height: 1250 }),
    金銮殿: prop(room('palace'), { hidden: true }),
    池塘: prop(pond, { inside: '御花园', x: -165, y: -535 }),
    书案: prop(cupboard({ width: 250 }), { inside: '御花园', x: 225, y: -500 }),
    假发: prop(hair, { inside: '御花园', x: -290, y: 150, width: 130, angle: -8 }),
    风筝: prop(icon('kite'), { inside: '御花园', x: 55, y: 335, width: 150 }),
    玉佩: prop(jade, { inside: '御花园', x: -165, y: -515, width: 58 }),
    奏折: prop(homework, { inside: '御花园', x: 225, y: -385, width: 150 }),
    shengji: thing(
      { x: -215, y: -150, width: 10, height: 10, hidden: true },
      component(Skeleton, { data: rise, animation: '待机' }),
    ),
    正宫: person(
      {
        look: 'empress',
        hat: null,
        colour: '#8b62bf',
        second: '#f28ab2',
        bones: { 凤冠: { on: 'head' } },
        slots: { 凤冠: { on: '凤冠', picture: hat('phoenix') } },
      },
      { x: 285, y: -60, size: 0.86, plays: '睡觉' },
    ),
    皇上: person(
      {
        look: 'emperor',
        hat: null,
        hair: 'bald',
        bones: { 龙冠: { on: 'head' } },
        slots: {
          袈裟: { on: 'hips', picture: clothes({ look: 'monk' }), shown: false, under: 'head' },
          龙冠: { on: '龙冠', picture: hat('emperor') },
        },
      },
      { x: 95, y: -150 },
    ),
    凤冠: area({ x: 285, y: 135, width: 120, height: 90 }),
    龙冠: area({ x: 95, y: 75, width: 150, height: 80 }),
    nvhuang: person(
      {
        look: 'woman',
        hair: 'bald',
        wear: 'monk',
        colour: '#a9a3b3',
        second: '#6b6580',
        animations: { nvhuang: 'proud' },
        slots: {
          尼姑身体: {
            on: 'hips',
            pictures: {
              才人: robes({ look: 'maiden' }),
              昭仪: robes({ look: 'maiden', colour: '#8b62bf', second: '#ffd54a' }),
              宸妃: robes({ look: 'consort' }),
              皇后: robes({ look: 'empress' }),
              女皇: robes({ look: 'emperor' }),
            },
            shown: false,
            under: 'head',
          },
          发型: { on: 'head', pictures: { 假发: hairdo('maiden', 'ink') }, shown: false },
          冠: { on: 'head', pictures: { 凤冠: hat('phoenix'), 龙冠: hat('emperor') }, shown: false },
        },
      },
      { x: -215, y: -190 },
    ),
    尼姑伸长胳膊: prop(arm, { ...SHOULDER, ...REST, height: 24, anchorX: 1 }),
    尼姑右手: prop(palm, { ...HAND, width: 70 }),
    ...plaques(['才人', '昭仪', '宸妃', '皇后', '协政', '女皇']),
  },
  start: [bone('nvhuang', 'shoulderRight', false), meanwhile(shake('尼姑右手', 0.8, 18)), say('nvhuang', '贫尼掐指一算，能当女皇！', 'sly')],
  touches: {
    nvhuang: onTap(say('nvhuang', '我手长，拽我的手！', 'sly')),
    池塘: onTap(sound('splash'), shake('玉佩', 0.4, 14)),
  },
  items: {
    皇上: [
      tapped({ if: ['奏折'] }, say('皇上', '有人写作业，真舒坦！', 'happy')),
      tapped({}, say('皇上', '朕好无聊，作业也没写…', 'sad')),
    ],
    正宫: [tapped({ if: ['凤冠'] }, say('正宫', '呼…头上咋凉了…呼…')), tapped({}, say('正宫', '呼…本宫的凤冠…呼…'))],
    尼姑右手: [
      dropped(
        '假发',
        { unless: ['假发'], adds: ['假发'] },
        fetch('假发'),
        wear('nvhuang', '发型', '假发'),
        promoted,
        say('nvhuang', '出家？那是上午的事！', 'sly'),
      ),
      dropped(
        '风筝',
        { unless: ['风筝'], adds: ['风筝'] },
        fetch('风筝'),
        promoted,
        say('皇上', '朕的风筝！赏赏赏！', 'happy'),
      ),
      dropped(
        '玉佩',
        { unless: ['玉佩'], adds: ['玉佩'] },
        sound('splash'),
        fetch('玉佩'),
        promoted,
        say('皇上', '这玉佩朕捞了三年！', 'surprised'),
      ),
      dropped(
        '奏折',
        { unless: ['奏折'], adds: ['奏折'] },
        fetch('奏折'),
        promoted,
        say('皇上', '作业都替朕写？爱了！', 'happy'),
      ),
      dropped(
        '凤冠',
        { unless: ['凤冠'], adds: ['凤冠'] },
        bone('正宫', '凤冠', false),
        back,
        wear('nvhuang', '冠', '凤冠'),
        promoted,
        say('nvhuang', '借戴一下，就一辈子。', 'sly'),
      ),
      dropped(
        '龙冠',
        { if: everything, adds: ['龙冠'] },
        bone('皇上', '龙冠', false),
        back,
        wear('nvhuang', '冠', '龙冠'),
        finish('升级'),
        play('皇上', '惊讶'),
        say('皇上', '啊！别看朕的光头！', 'scared'),
        win(),
      ),
      dropped('龙冠', { if: [WARNED] }, back, lose()),
      dropped(
        '龙冠',
        { adds: [WARNED] },
        back,
        play('皇上', '惊讶'),
        say('皇上', '园里宝贝没拿全，敢碰龙冠？', 'angry'),
        play('皇上', '待机'),
      ),
      dropped('正宫', {}, back, say('正宫', '呼…别闹，皇上…')),
      dropped('皇上', {}, back, play('皇上', '大笑'), say('皇上', '哈哈，朕怕痒！', 'happy'), play('皇上', '待机')),
      dropped('御花园', {}, back),
    ],
  },
  states: { win: [...everything, '龙冠'], other: [WARNED] },
  won: [
    hide('正宫'),
    play('皇上', '走'),
    meanwhile(
      moveBy('nvhuang', toTheThrone, 0.7),
      moveBy('尼姑伸长胳膊', toTheThrone, 0.7),
      moveBy('尼姑右手', toTheThrone, 0.7),
      moveTo('皇上', { x: 285, y: -420 }, 0.7),
    ),
    wait(0.8),
    play('皇上', '惊讶'),
    say('nvhuang', '巧了，庙里正缺个和尚。', 'sly'),
    sound('magic'),
    wear('皇上', '袈裟', '袈裟'),
    play('皇上', '难过'),
    say('皇上', '…包斋饭吗？', 'sad'),
    play('nvhuang', 'nvhuang'),
    put('正宫', { x: -235, y: -425 }),
    show('正宫'),
    play('正宫', '惊讶'),
    say('正宫', '咦，我睡了几年？', 'surprised'),
    wait(0.3),
  ],
  lost: [
    play('皇上', '生气'),
    sound('gong'),
    say('皇上', '敢摸龙冠？！打回尼姑庵！', 'angry'),
    play('nvhuang', '难过'),
    say('nvhuang', '手太长，没管住…', 'sad'),
    wait(0.2),
  ],
  revived: [play('皇上', '待机'), play('nvhuang', '待机'), say('皇上', '朕没看见，你继续。', 'sly')],
  roads: {
    win: ['假发', '玉佩', '风筝', '奏折', '凤冠', '龙冠'].map((name) => drag('尼姑右手', name)),
    lose: [drag('尼姑右手', '假发'), drag('尼姑右手', '龙冠'), drag('尼姑右手', '龙冠')],
  },
});
