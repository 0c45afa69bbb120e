/*
 * Lays out a search through three rooms for the glasses, phone, key and shoes that mum needs
 * before she can leave. Things belong to a room through bg_1, bg_2 or bg_3, and most of the
 * furniture only answers a tap with a joke. The first three finds are single taps, though the key
 * lies behind the fridge door. The shoes take a chain: the bone goes to the dog, the dog gives up
 * one shoe, and the two shoes are then joined on the mat. Pulling the bath curtain loses the game
 * at once.
 */
import { bathtub, fridge, sink, stove, wallCupboards, washbasin } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, down, line } from '../art/shapes';
import { busyArm } from '../art/wardrobe';
import {
  area, drag, fadeTo, find, found, freely, hide, level1, lose, LOW_PICTURE, moveBy, onDrop, onTap, orTap, part, person,
  play, popUp, press, prop, say, shake, show, sound, tap, wait, wear,
} from '../kit/level';

/**
 * Drawn in mum's hand through her 手机 slot and used again as the find's picture. The 手机 that gets
 * tapped is a bare area laid over her, with no picture of its own to lend.
 */
const phone = icon('mobile-phone');
/**
 * One drawing serves the dog's shoe, both loose shoes, the finished pair and the shoes mum wears
 * at the end, so a change here keeps them all matching.
 */
const shoe = icon('high-heeled-shoe');
/** She has been on the phone all the time. */
const onThePhone = busyArm({ look: 'mum' }, 'Right', '害羞');
/**
 * The second shoe starts 86 to the right of the first and each is 100 wide, so they overlap by 14
 * and end at 192, inside the width of 200. It shows both on the mat and as the find's picture.
 */
const pair = draw(200, 120, place(shoe, 6, 8, { width: 100 }), place(shoe, 92, 8, { width: 100 }));

/** What the fridge hides behind its door. */
const shelves = draw(
  200,
  430,
  box(0, 0, 200, 424, 18, '#b9cadb'),
  box(12, 12, 176, 396, 10, down('#fffbe6', '#dff1ff')),
  [130, 250].map((y) => box(12, y, 176, 8, 4, '#a9c4dd')),
  place(icon('glass-of-milk'), 24, 58, { width: 72 }),
  place(icon('egg'), 110, 76, { width: 54 }),
  place(icon('broccoli'), 110, 180, { width: 70 }),
  place(icon('fish'), 44, 282, { width: 110 }),
);
/**
 * The rail runs from -20 to 320 and so sticks out 20 beyond the cloth on either side. The five
 * folds are white at partial alpha, which lets the blue show through. Only the lower corners are
 * rounded, because the upper edge meets the rail.
 */
const curtain = draw(
  300,
  420,
  box(0, 10, 300, 410, [0, 0, 24, 24], down('#8fd4f2', '#6dbce6')),
  [40, 90, 140, 190, 240].map((x) => line(`M${x} 20 V404`, '#ffffff55', 12)),
  box(-20, 0, 340, 14, 7, '#b9b2c4'),
);
/**
 * Three boxes, each set inside the one before, give the edge, the top and the paler middle, so
 * their order matters. The mat is also the holder on which the two shoes are paired.
 */
const mat = draw(
  260,
  90,
  box(0, 6, 260, 84, 30, '#c2693f'),
  box(0, 0, 260, 82, 30, '#ef9a62'),
  box(14, 12, 232, 58, 22, '#f7b98a'),
);

/**
 * Shelves, key and fridge share one spot, with the fridge listed last to cover the others; its tap
 * slides it aside, fades it and hides it, which frees the key. The area 拉不得 covers the curtain in
 * the same way: the first tap only removes the area and brings a warning, and the second reaches
 * the curtain and loses. 左_鞋 stays hidden until the bone is dropped on the dog, so the pair cannot
 * be made earlier. The win hides the loose glasses before mum wears hers, otherwise two pairs
 * would show.
 */
export default level1(1, {
  name: '妈妈要出门',
  title: '帮妈妈找齐四样东西',
  hint: '三个房间都要看。有些东西，她正带着到处找呢。',
  answer: ['找了半天的，就在自己身上。', '狗只认骨头，拿去换鞋！'],
  room: room('sky', LOW_PICTURE),
  music: 'playful',
  data: { downTimeNum: 120 },
  layers: [
    room('livingRoom', LOW_PICTURE),
    room('kitchen', { ...LOW_PICTURE, furnished: false }),
    room('bathroom', { ...LOW_PICTURE, furnished: false }),
  ],
  things: {
    沙发: area({ inside: 'bg_1', x: 50, y: -20, width: 420, height: 210 }),
    挂画: area({ inside: 'bg_1', x: 180, y: 350, width: 280, height: 160 }),
    盆栽: area({ inside: 'bg_1', x: -340, y: 0, width: 160, height: 290 }),
    妈妈: person(
      {
        look: 'mum',
        lacks: onThePhone.lacks,
        slots: {
          手机: { on: 'torso', picture: phone, width: 62, x: 76, y: 140, turn: 12 },
          打电话的手: onThePhone.slot,
          戴着: { on: 'face', picture: icon('glasses'), width: 150, y: 4, shown: false },
          鞋Left: { on: 'footLeft', picture: shoe, width: 74, x: 14, shown: false },
          鞋Right: { on: 'footRight', picture: shoe, width: 74, x: 14, shown: false },
        },
      },
      { inside: 'bg_1', x: -20, y: -150, plays: '思考' },
    ),
    眼镜: prop(icon('glasses'), { inside: 'bg_1', x: -20, y: 40, width: 96 }),
    手机: area({ inside: 'bg_1', x: 58, y: -82, width: 90, height: 110 }),

    吊柜: prop(wallCupboards({ width: 230 }), { inside: 'bg_2', x: 250, y: 300 }),
    水槽: prop(sink({ width: 290 }), { inside: 'bg_2', x: 20, y: -10 }),
    炉子: prop(stove({ width: 200 }), { inside: 'bg_2', x: 268, y: -10 }),
    冷藏室: prop(shelves, { inside: 'bg_2', x: -245, y: 70, width: 220, height: 430 }),
    钥匙: prop(icon('key'), { inside: 'bg_2', x: -278, y: 62, width: 62 }),
    冰箱: prop(fridge({ width: 220 }), { inside: 'bg_2', x: -245, y: 70 }),

    洗手台: prop(washbasin({ width: 190 }), { inside: 'bg_3', x: -240, y: -10 }),
    爸爸: person({ look: 'swimmer', holds: 'sponge' }, { inside: 'bg_3', x: 175, y: 85, size: 0.88, plays: '跳舞' }),
    浴缸: prop(bathtub({ width: 420 }), { inside: 'bg_3', x: 150, y: -80 }),
    浴帘: prop(curtain, { inside: 'bg_3', x: 165, y: 110 }),
    拉不得: area({ inside: 'bg_3', x: 165, y: 110, width: 300, height: 420 }),
    鞋垫: prop(mat, { inside: 'bg_3', x: 170, y: -350 }),
    一双鞋: prop(pair, { inside: 'bg_3', x: 170, y: -325, hidden: true }),
    小狗: person('dog', { inside: 'bg_3', x: -190, y: -280 }),
    狗叼的鞋: prop(shoe, { inside: 'bg_3', x: -84, y: -272, width: 96, angle: -20 }),
    左_鞋: prop(shoe, { inside: 'bg_3', x: -40, y: -360, width: 100, hidden: true }),
    右_鞋: prop(shoe, { inside: 'bg_3', x: -272, y: 112, width: 100 }),
    骨头: prop(icon('bone'), { inside: 'bg_3', x: 20, y: -235, width: 90 }),
  },
  start: [say('妈妈', '我的东西呢？刚才还在！', 'surprised')],
  finds: {
    眼镜: found('眼镜', { hint: '抬头看看：就在妈妈的头发上。' }, say('妈妈', '我这是骑着驴找驴！', 'happy')),
    手机: found('手机', { hint: '妈妈正拿着它打电话呢。', picture: phone }, say('妈妈', '先挂了，我找手机呢！')),
    钥匙: found('钥匙', { hint: '厨房的冰箱里，冰镇的。' }, say('妈妈', '冰镇钥匙，提神！', 'happy')),
    一双鞋: found(
      '鞋',
      { hint: '拿骨头跟小狗换，再把两只鞋都放到脚垫上。', picture: pair },
      say('妈妈', '哟，终于成双了！', 'happy'),
    ),
  },
  lists: { 骨头_click: [shake('骨头', 0.3, 12), say('小狗', '汪！给我！给我！', 'happy')] },
  touches: {
    妈妈: onTap(say('妈妈', '别看我，快帮我找！')),
    沙发: onTap(say('妈妈', '沙发缝我都掏过三遍了！')),
    挂画: onTap(say('妈妈', '画里要能拿东西就好了！')),
    盆栽: onTap(say('妈妈', '花盆里？只有爸爸的私房钱！', 'happy')),
    吊柜: onTap(sound('door'), say('妈妈', '柜子里只有爸爸藏的糖！')),
    水槽: onTap(sound('splash'), say('妈妈', '水槽里？那得是我洗掉的。')),
    炉子: onTap(sound('bell'), say('妈妈', '烤箱？我又没烤手机！')),
    洗手台: onTap(sound('splash'), say('妈妈', '先不洗手，先找东西！')),
    小狗: onTap(say('小狗', '汪！鞋香，骨头更香！', 'sly')),
    狗叼的鞋: onTap(say('小狗', '汪！拿骨头来换！', 'sly')),
    冰箱: freely(onTap(sound('door'), moveBy('冰箱', { x: -190 }, 0.3), fadeTo('冰箱', 0, 0.1), hide('冰箱'))),
    骨头: orTap(onDrop('小狗', hide('骨头', '狗叼的鞋'), sound('pop'), popUp('左_鞋'), say('小狗', '成交！汪！', 'happy'))),
    浴缸: onTap(sound('splash'), say('爸爸', '洗澡呢！水里没东西！')),
    拉不得: onTap(hide('拉不得'), sound('splash'), shake('浴帘', 0.4, 6), say('爸爸', '别拉！我在洗澡！', 'scared')),
    浴帘: onTap(sound('whoosh'), hide('浴帘'), play('爸爸', '惊讶'), say('爸爸', '有人！！！', 'scared'), lose()),
  },
  pairs: {
    鞋: {
      holder: '鞋垫',
      pieces: ['左_鞋', '右_鞋'],
      first: [say('妈妈', '就一只？我又不是灰姑娘！', 'surprised')],
      acts: [hide('左_鞋', '右_鞋'), popUp('一双鞋'), find('一双鞋')],
    },
  },
  won: [
    hide('bg_2', 'bg_3'),
    show('bg_1'),
    // She has put them on at last.
    hide('眼镜', '手机'),
    wear('妈妈', '戴着', '戴着'),
    (['Left', 'Right'] as const).map((side) => [part('妈妈', `foot${side}`, false), wear('妈妈', `鞋${side}`, `鞋${side}`)]),
    say('妈妈', '齐了！出门！', 'happy'),
    wait(0.3),
    say('妈妈', '…我要去哪儿来着？', 'surprised'),
  ],
  lost: [sound('splash'), say('爸爸', '给我把帘子拉上！', 'angry')],
  roads: {
    win: [
      tap('眼镜'),
      tap('手机'),
      press('changeBtn'),
      tap('冰箱'),
      tap('钥匙'),
      press('changeBtn'),
      drag('骨头', '小狗'),
      drag('右_鞋', '左_鞋'),
      tap('左_鞋'),
    ],
    lose: [press('changeBtn'), press('changeBtn'), tap('拉不得'), tap('浴帘')],
  },
});
