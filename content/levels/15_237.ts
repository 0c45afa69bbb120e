/*
 * Describes a level in which twelve flaws of a photo are put right, seven by touch and five by
 * dragging a prop to the right person. The mother is built from layered pictures for dress, arm,
 * hair and face, and each picture is drawn from the words in its own name. looksOf prepares a
 * picture for each joined name in advance, so a change of look is a change of name. Each repair
 * first records its number and then runs better, which adds to the score, updates the features it
 * names and checks for the win.
 */
import { Skeleton } from '#engine';
import { features, Level_15_237 } from '../../src/script/game/Game_15/Level_15_237';
import { aroundJoint } from '../art/figure/worn';
import { icon } from '../art/icons';
import { panel } from '../art/panels';
import { draw, place, type Picture } from '../art/picture';
import { crate } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, faint, line, oval, path, type Shape } from '../art/shapes';
import { blankHead, clothes, expression, onFace } from '../art/wardrobe';
import { component, label, node, ref } from '../kit';
import {
  area, bone, byName, checkWin, drag, dropped, fadeTo, finish, headOnly, hide, level15, meanwhile, moveBy, moveHome, moveTo, onTake,
  onTap, onTouch, part, person, play, popUp, prop, put, reach, say, scaleTo, show, sound, tap, wait, wear,
} from '../kit/level';

/**
 * The shared base keeps face, hair and figure alike. It is spread first wherever it is used, so
 * later fields win: combed-up hair replaces the null hat with a flower.
 */
const mother = { look: 'mum', marks: [], glasses: null, hat: null } as const;

/** Seen from below a head is large, from above it is small. */
const headSize = (name: string, picture: Picture): Picture => {
  const size = name.startsWith('大') ? 1.24 : 1;
  // Scales around the middle (210, 280) of a canvas that is the same for both sizes, so swapping a
  // large head for a small one does not shift it. At 1.24 the picture is 396.8 wide and starts at
  // x = 210 - 198.4 = 11.6, which still fits into 420.
  return draw(420, 560, place(picture, 210 - 160 * size, 280 - 220 * size, { width: 320 * size }));
};
/**
 * The canvas of 320 by 440 is the size headSize reckons with when it halves it to 160 and 220.
 */
const over = (below: Picture, ...shapes: Shape[]) => draw(320, 440, place(below, 0, 0), shapes.length > 0 && place(onFace(shapes), 0, 0));

/**
 * Reads the look from the name, word by word. 大脸待机表情无妆有光 has neither 正常表情 nor 生气, so the mood is
 * dizzy; without 有妆 it gets the four spots, 有光 lays the dark patch over one side, and the leading
 * 大 enlarges it all.
 */
const face = (name: string) =>
  headSize(
    name,
    over(
      expression({ ...mother, mood: name.includes('正常表情') ? 'happy' : name.includes('生气') ? 'angry' : 'dizzy' }),
      name.includes('有妆')
        ? [oval(-46, 26, 17, 11, '#ff8fae'), oval(46, 26, 17, 11, '#ff8fae'), disc(0, -34, 5, '#e0352f')]
        : [disc(-50, 24, 4, '#b9785a'), disc(-38, 32, 4, '#b9785a'), disc(44, 28, 4, '#b9785a'), disc(54, 18, 3, '#b9785a')],
      name.includes('有光') && faint(0.5, path('M10 -80Q90 -60 84 10Q76 56 40 66Q64 10 10 -80z', '#3a1f4d')),
    ),
  );
/**
 * Hair is a layer apart from the face but goes through the same headSize, so the two match only
 * while both names begin with the same word. That is why the crate updates ShouLian and LianBu
 * together.
 */
const hair = (name: string) =>
  headSize(name, blankHead(name.includes('梳起') ? { ...mother, hair: 'court', hat: 'flower' } : { ...mother, hair: 'curly' }));
const body = (name: string) => {
  const padded = name.includes('花袄');
  const wear = { look: 'mum', wear: padded ? 'padded' : 'maiden', shoes: 'bare' } as const;
  if (!name.includes('大肚')) return clothes({ ...wear, build: 'normal' }, { without: 'Right' });
  const belly = oval(200, 178, 88, 54, padded ? '#d93a72' : '#8fd6c0');
  // The belly comes before the clothes and so lies beneath them, while the crease comes last and
  // stays visible on top.
  return draw(400, 420, belly, place(clothes({ ...wear, build: 'plump' }, { without: 'Right' }), 0, 0), line('M140 210Q200 250 260 210', '#3a1f4d55', 6));
};
const arm = (name: string) => {
  // The forearm takes 0.7 of this width: 28 for a thick arm, about 20 for a thin one.
  const thick = name.includes('胖') ? 40 : 28;
  // The coat is called 棉袄 in the arm names but 花袄 in the dress names, so the two functions test
  // different words. Both sleeve and loose hair depend on the name, which is why the coat and the
  // flower each update ShouBu too.
  return aroundJoint(
    line('M38 -84Q96 -70 112 -112', name.includes('棉袄') ? '#e0355f' : '#9fd8c0', thick),
    line('M112 -112Q120 -140 96 -160', '#fcc9a6', thick * 0.7),
    line('M96 -160l-20 -6M96 -160l-14 -18M96 -160l4 -22', '#fcc9a6', 8),
    name.includes('散发') && line('M44 -96Q66 -70 58 -34M54 -98Q80 -70 74 -44', '#5a3a2c', 7),
  );
};
const victory = aroundJoint(line('M38 -84Q120 -70 136 -150', '#e0355f', 36), place(icon('victory-hand-light'), 92, -238, { width: 92 }));

/** A picture for every way in which the words of a feature can be joined. */
function looksOf(key: string, drawn: (name: string) => Picture): Record<string, Picture> {
  // Joins the words from left to right, each in its first form and in each form it can change to.
  // The Set drops repeated forms, so no name is built twice from one start. A first word with two
  // forms and a second with three give 2 × 3 = 6 names, and so 6 pictures; another form multiplies
  // the drawings.
  const joined = features[key]!.words.reduce<string[]>(
    (starts, [word, ...changes]) => starts.flatMap((start) => [...new Set([word, ...changes.map(([, changed]) => changed)])].map((each) => start + each)),
    [''],
  );
  return byName(joined, drawn);
}

/**
 * Four columns of four strokes, every second column 8 lower. The last stroke of the second column
 * starts at x = 40, y = 10 + 72 + 8 = 90.
 */
const hairs = draw(150, 110, [20, 40, 100, 120].flatMap((x, i) => [0, 1, 2, 3].map((row) => line(`M${x} ${10 + row * 24 + (i % 2) * 8}l9 10`, '#4a2c1e', 4))));
const sandals = draw(200, 90, place(icon('thong-sandal', { flip: true }), 4, 0, { width: 90 }), place(icon('thong-sandal'), 106, 0, { width: 90 }));
const reflector = draw(170, 230, oval(85, 110, 80, 106, '#c3ccdd'), oval(85, 110, 70, 95, '#ffffff'), line('M52 70Q70 40 100 44', '#e3e6f0', 10));
/**
 * Six photos in rows of three, with the two kinds of fish taking turns. For i = 4 the frame is at
 * (195, 250) and the fish at (210, 258).
 */
const album = draw(
  520,
  420,
  place(panel({ width: 520, height: 420 }), 0, 0),
  [0, 1, 2, 3, 4, 5].map((i) => [box(50 + (i % 3) * 145, 110 + Math.floor(i / 3) * 140, 130, 120, 12, '#8fd0f5'), place(icon(i % 2 ? 'tropical-fish' : 'fish'), 65 + (i % 3) * 145, 118 + Math.floor(i / 3) * 140, { width: 100 })]),
);

/** When she sees what he has in his memory. */
const CROSS = '小脸生气有妆无光';

/** Another flaw less. */
const better = (...words: string[]) => [sound('right'), finish('addScore_1'), words.map((word) => finish(word)), checkWin()];

/**
 * CROSS is added to the face pictures by hand so that wear can switch to it after the flash. 肚子
 * and 袄 overlap at first; once 肚子 is touched, 袄 moves to y = -130 and is stretched to 100 × 2.3 =
 * 230, just the area 肚子 had. A prop given to the wrong person goes home and adds no state, so it
 * can be tried again. The phone and the camera are inside 老爸 and rise with him when he steps on
 * the crate.
 */
export default level15(237, {
  name: '老妈要出片',
  title: '老爸拍照太丑，改掉十二处再拍',
  hint: '五样道具：口红、剃刀、花给老妈，木箱、相机给老爸。剪刀手、花袄、表情、肚子、拖鞋、反光板、路人，都点一点！',
  answer: ['丑的不是人，是这十二处。', '先改掉，再按快门！'],
  room: room('cityGate'),
  music: 'playful',
  data: { downTimeNum: 150, sTitle: '改好：' },
  script: component(Level_15_237, { AniNode: ref('nv', Skeleton) }),
  things: {
    路人: person('uncle', { x: -60, y: -20, size: 0.75, plays: '挥手' }),
    路人乙: person('fatBoy', { x: 310, y: -45, size: 0.85, plays: '吃' }),
    反光板: prop(reflector, { x: 300, y: -330, width: 130 }),
    nv: person(
      {
        ...mother,
        hair: 'bald',
        wear: 'tshirt',
        slots: {
          汉服: { on: 'hips', pictures: looksOf('YiFu', body), shown: '花袄大肚' },
          剪刀手: { on: 'torso', picture: victory },
          瘦妖娆手棉袄散发: { on: '妖娆手', pictures: looksOf('ShouBu', arm), shown: '胖妖娆手汉服散发' },
          大脸头发散开: { on: 'head', pictures: looksOf('ShouLian', hair), shown: '大脸头发散开' },
          大脸正常表情无妆无光: { on: 'head', pictures: { ...looksOf('LianBu', face), [CROSS]: face(CROSS) }, shown: '大脸待机表情无妆有光' },
        },
        bones: { 妖娆手: { on: 'torso' } },
      },
      { x: 130, y: -90, size: 1.25 },
    ),
    腿毛: prop(hairs, { x: 130, y: -285, width: 100 }),
    拖鞋: prop(sandals, { x: 130, y: -330, width: 190 }),
    手: area({ x: 290, y: 130, width: 130, height: 200 }),
    脸: area({ x: 130, y: 80, width: 200, height: 170 }),
    // It begins below the coat, and has all of the dress once the coat is gone.
    肚子: area({ x: 130, y: -130, width: 230, height: 230 }),
    袄: area({ x: 130, y: -65, width: 230, height: 100 }),
    木箱子: prop(crate({ width: 150 }), { x: -240, y: -335, hidden: true }),
    老爸: person('dad', { x: -240, y: -120, size: 1.05 }),
    手机: prop(icon('mobile-phone'), { inside: '老爸', x: 62, y: -45, width: 70 }),
    端着相机: prop(icon('camera'), { inside: '老爸', x: 70, y: -10, width: 100, hidden: true }),
    口红: prop(icon('lipstick'), { x: -300, y: -540, width: 110 }),
    剃刀: prop(icon('razor'), { x: -150, y: -540, width: 110 }),
    花: prop(icon('hibiscus'), { x: 0, y: -540, width: 110 }),
    木箱: prop(crate({ width: 110 }), { x: 150, y: -540 }),
    相机: prop(icon('camera'), { x: 300, y: -540, width: 110 }),
    闪光: prop(draw(75, 125, box(0, 0, 75, 125, 0, '#ffffff')), { width: 750, height: 1250, opacity: 0 }),
    相册: prop(album, { x: -150, y: 412, width: 278, hidden: true }, node('字', { y: 80, color: 0xb0303c }, label('内存已满！', { size: 28 }))),
  },
  start: [headOnly('nv'), bone('nv', '妖娆手', false), say('老爸', '好了，茄子！', 'happy'), say('nv', '你把我拍成土豆了！', 'angry')],
  touches: {
    手: onTouch(reach('2'), hide('手'), part('nv', '剪刀手', false), bone('nv', '妖娆手', true), sound('magic'), better('ShouBu')),
    袄: onTouch(reach('3'), hide('袄'), sound('whoosh'), better('YiFu', 'ShouBu')),
    拖鞋: onTake(reach('7'), sound('slide'), moveBy('拖鞋', { x: 380 }, 0.3), better()),
    反光板: onTouch(reach('9'), moveTo('反光板', { x: 315, y: -120 }, 0.3), better('LianBu')),
    路人: onTouch(reach('10'), play('路人', '跑'), meanwhile(play('路人乙', '跑'), moveBy('路人乙', { x: 260 }, 0.5)), moveBy('路人', { x: -460 }, 0.5), better()),
    脸: onTouch(reach('11'), hide('脸'), sound('pop'), better('LianBu')),
    肚子: onTouch(reach('12'), sound('boing'), hide('肚子'), put('袄', { x: 130, y: -130 }), scaleTo('袄', { x: 1, y: 2.3 }, 0), better('YiFu'), say('nv', '吸气…别让我说话！', 'scared')),
    老爸: onTap(say('老爸', '多自然啊！改啥？')),
    nv: onTap(say('nv', '还不够美，接着改！')),
  },
  items: {
    口红: [
      dropped('nv', { adds: ['1'] }, hide('口红'), better('LianBu')),
      dropped('老爸', {}, moveHome('口红'), say('老爸', '给我涂？别闹！', 'scared')),
    ],
    剃刀: [
      dropped('nv', { adds: ['4'] }, hide('剃刀', '腿毛'), sound('rub'), better()),
      dropped('老爸', {}, moveHome('剃刀'), say('老爸', '我脸上光着呢，看看她腿！', 'sly')),
    ],
    花: [
      dropped('nv', { adds: ['6'] }, hide('花'), better('ShouLian', 'ShouBu')),
      dropped('老爸', {}, moveHome('花'), say('老爸', '我戴？那更没人看你了！', 'sly')),
    ],
    木箱: [
      dropped('老爸', { adds: ['5'] }, hide('木箱'), sound('thud'), show('木箱子'), moveBy('老爸', { y: 84 }, 0.3), better('ShouLian', 'LianBu', 'ShouBu')),
      dropped('nv', {}, moveHome('木箱'), say('nv', '让他站高点，拍我脸才小！')),
    ],
    相机: [
      dropped('老爸', { adds: ['8'] }, hide('相机', '手机'), popUp('端着相机'), better()),
      dropped('nv', {}, moveHome('相机'), say('nv', '给他！我负责美！', 'happy')),
    ],
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12'] },
  won: [
    say('老爸', '老婆！你是仙女吗？', 'surprised'),
    sound('shutter'),
    fadeTo('闪光', 255, 0.1),
    fadeTo('闪光', 0, 0.4),
    sound('wrong'),
    popUp('相册'),
    wear('nv', '大脸正常表情无妆无光', CROSS),
    say('nv', '全是你钓的鱼？！', 'angry'),
    play('老爸', '发抖'),
    say('老爸', '删！我…删一条行吗？', 'scared'),
    wait(0.5),
  ],
  lost: [play('老爸', '难过'), say('老爸', '天黑了，明天再来吧…', 'sad')],
  roads: {
    win: [
      tap('手'),
      tap('袄'),
      tap('拖鞋'),
      tap('反光板'),
      tap('路人'),
      tap('脸'),
      tap('肚子'),
      drag('口红', 'nv'),
      drag('剃刀', 'nv'),
      drag('花', 'nv'),
      drag('木箱', '老爸'),
      drag('相机', '老爸'),
    ],
  },
});
