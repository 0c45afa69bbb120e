/*
 * Lets the player find three tiny things in a graveyard and drag each to the one who misses it. A
 * right drop adds a state named after the thing, hides it together with its thought bubble and
 * shows it worn, and the third one wins, in whatever order they come. A wrong receiver refuses and
 * the thing goes home. Knocking twice on the rooster loses. One table of places feeds both the
 * playing field and the map in the answer, so the two cannot disagree.
 */
import { ring } from '../art/emblems';
import { icon, type IconName } from '../art/icons';
import { speechBubble } from '../art/panels';
import { colours } from '../art/palette';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, down } from '../art/shapes';
import { node, sprite } from '../kit';
import {
  area, drag, dropped, fadeTo, hide, inAnyOrder, jumpBy, level15, lose, meanwhile, moveHome, moveTo, onKnocks, onTap, person, pinch,
  play, playMusic, prop, say, shake, show, sound, tap, wait, wear, win,
} from '../kit/level';

/**
 * Kept in a constant because it is both the room of the level and the ground of the map; the rings
 * on the map fit only as long as the two show the same scene.
 */
const graveyard = room('graveyard');

/** Small, and in the far corners. */
const lost = {
  扇子: { picture: icon('folding-hand-fan'), x: 262, y: 322 },
  收音机: { picture: icon('radio'), x: -276, y: -17 },
  蝴蝶结: { picture: icon('ribbon'), x: 322, y: -560 },
};

/** Where everything lies, for those who ask. */
const map = compose(
  [
    { picture: graveyard, width: 450, height: 750 },
    ...Object.values(lost).flatMap(({ picture, x, y }) => {
      // Turns scene places, counted from the centre with y upwards, into map places counted from
      // the top left. The map is 450 by 750 for a scene of 750 by 1250, hence 0.6. The fan at 262,
      // 322 comes to 637 * 0.6 = 382.2 and 303 * 0.6 = 181.8. Taking off 24 and 45, half of the
      // icon and half of the ring, then centres both on that spot.
      const [left, top] = [(x + 375) * 0.6, (625 - y) * 0.6];
      return [
        { picture, x: left - 24, y: top - 24, width: 48, height: 48 },
        { picture: ring(90, colours.red), x: left - 45, y: top - 45 },
      ];
    }),
  ],
  { width: 450, height: 750 },
);

/** What somebody is dreaming of. */
const dream = (name: IconName) =>
  compose([speechBubble({ width: 140, height: 132, kind: 'think' }), { picture: icon(name), x: 40, y: 20, width: 60, height: 60 }]);

/** Easier to catch than it looks. */
const small = (name: keyof typeof lost) => {
  // The finger gets a square of 84 while the eye gets a picture of 24 inside it. The custom size
  // mode keeps the sprite at the 24 of its node instead of the size the icon was drawn in.
  const { picture, x, y } = lost[name];
  return area({ x, y, width: 84, height: 84 }, node('图', { width: 24, height: 24 }, sprite(picture, { sizeMode: 'custom' })));
};

/** What they will have at the dance. */
const inHand = (picture: IconName) => ({ on: 'handRight', picture, width: 92, y: -20, shown: false }) as const;
/**
 * Starts unseen like the things in the hand, and wear() brings it out once the right one has been
 * given the ribbon.
 */
const onHair = (picture: IconName) => ({ on: 'head', picture, width: 110, x: 40, y: 150, shown: false }) as const;

/** Hides moon and stars, and leaves the graves. */
const dawn = draw(75, 125, box(0, 0, 75, 125, 0, down('#ff9f5c', '#ffb871', '#ffcf86', '#fff0b833', '#fff0b833')));

/**
 * Each name stands for the thing, for the state its right drop adds and for the slot it is worn
 * in. The same list is passed to inAnyOrder and to the states to win, so the two ask for the same
 * three.
 */
const props = ['扇子', '收音机', '蝴蝶结'] as const;

/**
 * In the items the first drop is the right one and adds a state; the two refusals pass {} and add
 * nothing, with the way home in meanwhile so that the thing flies back during the words. 晨光 starts
 * both hidden and at opacity 0, so the lost scene has to show it before it can fade in to 255. The
 * dancers then run to x -560 and 560, well past the edge at 375.
 */
export default level15(3, {
  name: '午夜广场舞',
  title: '帮他们凑齐跳舞装备',
  hint: '东西很小，藏在角落里。两指放大，拖着它往边上走，画面会跟着动。别吵醒公鸡！',
  answer: ['扇子给女鬼，收音机给老僵尸', '蝴蝶结给小僵尸'],
  answerPictures: [map],
  room: graveyard,
  music: 'sneaky',
  data: { isKB: true },
  sounds: { 舞曲: { kind: 'music', mood: 'festive' } },
  things: {
    晨光: prop(dawn, { width: 750, height: 1250, opacity: 0, hidden: true }),
    奶奶: person({ look: 'granny', skin: '#dcebdc' }, { x: 112, y: 20, hidden: true }),
    公鸡: person('rooster', { x: 292, y: 10, plays: '睡觉' }),
    女鬼: person({ look: 'ghost', slots: { 扇子: inHand('folding-hand-fan') } }, { x: -225, y: -255, size: 0.9 }),
    僵尸: person({ look: 'jiangshi', slots: { 收音机: inHand('radio') } }, { x: 10, y: -275, size: 0.9 }),
    小僵尸: person({ look: 'zombie', age: 'child', slots: { 蝴蝶结: onHair('ribbon') } }, { x: 225, y: -330 }),
    想扇子: prop(dream('folding-hand-fan'), { x: -145, y: -10 }),
    想收音机: prop(dream('radio'), { x: 80, y: -35, topic: true }),
    想蝴蝶结: prop(dream('ribbon'), { x: 290, y: -130, topic: true }),
    扇子: small('扇子'),
    收音机: small('收音机'),
    蝴蝶结: small('蝴蝶结'),
  },
  start: [say('女鬼', '十二点，开跳！咦，扇子呢？', 'surprised'), say('女鬼', '东西太小，两指放大找找！')],
  touches: {
    公鸡: onKnocks(2, [meanwhile(shake('公鸡', 0.3, 6)), say('女鬼', '嘘！它一叫，天就亮了！', 'scared')], lose()),
    女鬼: onTap(say('女鬼', '东西可小了，两指放大找！', 'sly')),
    僵尸: onTap(say('僵尸', '没有音乐，我跳不起来。', 'sad')),
    小僵尸: onTap(say('小僵尸', '没打扮好，我不上场！', 'sad')),
  },
  items: {
    扇子: [
      ...inAnyOrder(props, dropped('女鬼', { adds: ['扇子'] }, hide('扇子', '想扇子'), wear('女鬼', '扇子', '扇子'), sound('magic'), say('女鬼', '人家的小扇子！', 'happy')), win()),
      dropped('僵尸', {}, meanwhile(moveHome('扇子')), say('僵尸', '我胳膊硬，扇不动！', 'sad')),
      dropped('小僵尸', {}, meanwhile(moveHome('扇子')), say('小僵尸', '我不热！给姐姐吧！', 'sad')),
    ],
    收音机: [
      ...inAnyOrder(props, dropped('僵尸', { adds: ['收音机'] }, hide('收音机', '想收音机'), wear('僵尸', '收音机', '收音机'), sound('magic'), say('僵尸', '这个，带劲！', 'happy')), win()),
      dropped('女鬼', {}, meanwhile(moveHome('收音机')), say('女鬼', '太沉了，我飘不起来！', 'sad')),
      dropped('小僵尸', {}, meanwhile(moveHome('收音机')), say('小僵尸', '老古董！给爷爷吧！', 'sly')),
    ],
    蝴蝶结: [
      ...inAnyOrder(props, dropped('小僵尸', { adds: ['蝴蝶结'] }, hide('蝴蝶结', '想蝴蝶结'), wear('小僵尸', '蝴蝶结', '蝴蝶结'), sound('magic'), say('小僵尸', '我最靓！', 'happy')), win()),
      dropped('女鬼', {}, meanwhile(moveHome('蝴蝶结')), say('女鬼', '我走的是飘逸风！', 'sly')),
      dropped('僵尸', {}, meanwhile(moveHome('蝴蝶结')), say('僵尸', '我都三百岁了！给小的！', 'surprised')),
    ],
  },
  states: { win: props },
  won: [
    playMusic('舞曲', 0.6),
    play('女鬼', '跳舞'),
    play('僵尸', '跳舞'),
    play('小僵尸', '跳舞'),
    wait(1.6),
    sound('crash'),
    show('奶奶'),
    jumpBy('奶奶', { x: 0, y: 0, height: 90 }),
    say('奶奶', '跳舞又不叫我？！', 'angry'),
    play('奶奶', '跳舞'),
    meanwhile(shake('公鸡', 2, 6)),
    wait(2.4),
  ],
  lost: [
    play('公鸡', '大笑'),
    say('公鸡', '喔喔喔——！', 'happy'),
    show('晨光'),
    fadeTo('晨光', 255, 0.5),
    hide('想扇子', '想收音机', '想蝴蝶结', '扇子'),
    play('女鬼', '惊讶'),
    play('小僵尸', '惊讶'),
    say('僵尸', '天亮了，快撤！', 'scared'),
    play('女鬼', '跑'),
    play('僵尸', '跑'),
    play('小僵尸', '跑'),
    meanwhile(moveTo('女鬼', { x: -560, y: -255 }, 0.9), moveTo('僵尸', { x: 560, y: -275 }, 0.9), moveTo('小僵尸', { x: 560, y: -330 }, 0.6)),
    say('公鸡', '咦，观众呢？', 'surprised'),
  ],
  roads: {
    win: [pinch('huaPre', 500), drag('扇子', '女鬼'), pinch('huaPre', -500), drag('收音机', '僵尸'), drag('蝴蝶结', '小僵尸')],
    lose: [tap('公鸡', 2)],
  },
});
