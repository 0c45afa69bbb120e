/*
 * Builds a choosing level in which the heroine is dragged to one half of a gate after another,
 * seven pairs and an eighth gate for waverers. The same drawing helpers supply both the choices on
 * the gates and the slots of her figure, so the gown, hair or make-up offered matches the one she
 * can wear. The flower runs beside the gates and is meant to be taken before the seventh pair, the
 * blossom against the knife. Taking it dresses nv and nv2 alike, because nv2 takes the part in the
 * palace ending.
 */
import { Skeleton, Sprite } from '#engine';
import { Level_15_271 } from '../../src/script/game/Game_15/Level_15_271';
import { cut } from '../art/cast/dressing';
import { both } from '../art/figure/face';
import { compose, draw, type Picture } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { garment, hairdo, headOf, locks, nothing, onFace, updo } from '../art/wardrobe';
import { component, label, node, ref, sprite } from '../kit';
import {
  drag, finish, forBoth, gateFrame, halves, hide, level15, lose, onlyHeart, onRub, onTake, onTap, pause, person, play, prop, put,
  readyGo, regrets, say, shake, show, slides, sound, tap, thing, touchable, wait, wear, type Option,
} from '../kit/level';

/**
 * One petal is drawn 13 above the centre and turned about it in steps of 72 degrees, which makes
 * five. With an upright radius of 12 it reaches 25 out, so a blossom is about 50 across. The
 * middle comes last to cover the inner ends.
 */
const flower = (x: number, y: number) => [0, 72, 144, 216, 288].map((turn) => `<g transform="rotate(${turn} ${x} ${y})">${oval(x, y - 13, 9, 12, '#ff8fae')}</g>`).join('') + disc(x, y, 6, '#ffd12f');
const plum = draw(190, 260, line('M110 258Q90 170 120 110T90 10M112 150Q50 120 30 70M120 110Q160 90 172 50', '#7a4a3a', 11), flower(30, 64), flower(172, 46), flower(92, 22), flower(64, 118), flower(128, 92));
const twig = draw(90, 130, line('M46 128Q40 80 50 20', '#7a4a3a', 8), flower(50, 22), flower(32, 60));

/**
 * The side factor mirrors one cheek to the other. At the larger size, 27, a cheek centred 50 out
 * still ends 23 from the middle, clear of the lips, which end at 16.
 */
const makeup = (cheeks: string, lips: string, size: number) => onFace(both((side) => disc(side * 50, 30, size, cheeks)), path('M-16 40Q0 32 16 40Q0 62 -16 40z', lips));
/**
 * These keys serve twice: they become pictures of the heroine's make-up slot, and they are the
 * names that face accepts.
 */
const made = { 淡妆: makeup('#ffb3b8', '#e8606a', 13), 浓妆: makeup('#f0364a', '#a8102a', 27) };
/**
 * Anchored at the start only, so longer part names with these beginnings match as well. Without a
 * global flag the pattern keeps no position between uses and can be shared by several garments.
 */
const robe = /^(torso|collar|skirt)/;
const worn = (wear: 'pyjamas' | 'maiden' | 'padded') => garment({ look: 'maiden', wear }, robe);
/**
 * Both nv and nv2 are built from this, so a slot changed here changes the ending too. She is bald
 * because her hair comes from a slot of its own; a built-in hairdo would show beneath whichever
 * one is chosen. The empty pictures are the states before make-up and before the twig.
 */
const heroine = {
  look: 'maiden',
  hair: 'bald',
  wear: 'pyjamas',
  bones: { 待机头发后面: { on: 'head' } },
  slots: {
    睡衣: { on: 'hips', pictures: { 睡衣: worn('pyjamas'), 白月光衣服: worn('maiden'), 错误衣服: worn('padded') }, under: 'head' },
    淡妆: { on: 'head', pictures: { 待机素颜: nothing, ...made } },
    待机头发前面: { on: 'head', pictures: { 待机头发前面: hairdo('bun'), 白月光头发: compose([locks('maiden'), updo('maiden')]), 错误头发: hairdo('mohawk', 'pink') } },
    花枝: { on: 'handRight', pictures: { 空手: nothing, 花枝: twig }, y: 30 },
  },
} as const;

/**
 * The given fields are spread last and win over the maiden's own: an empty object keeps her hair,
 * while a mohawk in pink replaces it. The cut is the same as in face, so heads from both gates
 * come out at one scale.
 */
const hair = (look: object) => cut(headOf({ look: 'maiden', ...look }), 30, 0, 260, 300);
const face = (which: keyof typeof made) => cut(compose([headOf({ look: 'maiden' }), made[which]]), 30, 0, 260, 300);
const dress = (picture: Picture) => cut(picture, 95, 90, 210, 210);
/** What she had, and what she never had. */
const pairs: readonly (readonly [Option, Option])[] = [
  [['乌黑发髻', hair({})], ['粉色莫西干', hair({ hair: 'mohawk', hairColour: 'pink' })]],
  [['素色长裙', dress(worn('maiden'))], ['大花棉袄', dress(worn('padded'))]],
  [['淡妆', face('淡妆')], ['浓妆', face('浓妆')]],
  [['喝清茶', 'teacup-without-handle'], ['干白酒', 'sake']],
  [['弹古琴', 'musical-notes'], ['吹唢呐', 'trumpet']],
  [['绣花', 'thread'], ['打拳', 'boxing-glove']],
  [['手拿梅花', 'cherry-blossom'], ['手拿菜刀', 'kitchen-knife']],
];
/** For whoever has hesitated before the last of them: both halves are hers, and tell how. */
const herself: readonly [Option, Option] = [['擦掉字', 'sponge'], ['站左边', 'left-arrow']];

/**
 * The brown sheet reaches down to 150 and the paper stops at 142, which leaves an 8 unit edge
 * showing below. The right roller starts at 596, so its 24 units end exactly at 620.
 */
const scroll = draw(620, 150, box(0, 4, 620, 146, 16, '#c98d5a'), box(0, 0, 620, 142, 16, '#fff4d6'), box(0, 0, 24, 142, 8, '#a8573a'), box(596, 0, 24, 142, 8, '#a8573a'));
/**
 * The inner view starts at -50 to make room for the headdress. Its scale is 158/230 across and
 * 206/300 down, both about 0.687, so the head fills the frame without being distorted or leaving a
 * strip.
 */
const portrait = draw(190, 240, box(0, 0, 190, 240, 10, '#a8573a'), box(14, 14, 162, 212, 6, '#f6e2b8'), `<svg x="16" y="18" width="158" height="206" viewBox="35 -50 230 300">${headOf({ look: 'granny', hat: 'phoenix' }).svg}</svg>`);
/** It stands in the yard, with the portrait and its cloth on it. */
const stand = draw(150, 615, line('M10 12H140', '#7a4a3a', 14), line('M75 12V600', '#7a4a3a', 16), line('M75 560L22 605M75 560L128 605', '#7a4a3a', 12));
/**
 * Drawn 20 wider and 20 taller than the portrait and placed at the same point, so it hangs over by
 * 10 on either side. Change one size and the other has to follow.
 */
const cloth = draw(210, 260, path('M0 14Q50 0 105 14T210 14V240Q160 262 105 244T0 240z', '#d63a45'), line('M50 20V240M105 20V244M160 20V240', '#b02a38', 7));

/**
 * The height must agree with the y of nv below. Both its things and its touches have to be spread
 * into the level.
 */
const ways = halves('nv', -630);

/** What she did that the other one never would have done. */
const regret = regrets({
  speaker: 'nv',
  voice: 'girl',
  lines: [
    '都怪发型，不像她！',
    '都怪衣服，不像她！',
    '都怪妆容，不像她！',
    '她只喝清茶的呀！',
    '她只弹古琴的呀！',
    '她只爱绣花的呀！',
    '站中间，两边都不像！',
    '站中间，两边都不像！',
  ],
});

const begin = readyGo('玻璃移动');

/**
 * Gate numbers start at 1, so pairs[0] is gate 1 and pairs[6] gate 7; the eighth takes the other
 * pair and a different second name. The palace lies at zIndex 10 and its two actors at 11, or it
 * would cover them. Reviving empties nv's hand and puts flower and scroll back at the coordinates
 * they have under things, so those numbers must be kept equal. The winning road takes six gates,
 * then the flower, then the seventh.
 */
export default level15(271, {
  name: '皇上的白月光',
  title: '照着画轴，扮成皇上忘不掉的人',
  hint: '画轴上写着她的样子：哪边像她，就站哪边，一样也别错。第七次之前，先折一枝梅花拿着！',
  answer: ['她素净、爱花、会弹琴。', '那枝梅花，要先折好！'],
  room: room('courtyard'),
  music: 'elegant',
  data: { downTimeNum: 240, talkInfos: regret.talks },
  script: component(Level_15_271, { nv: ref('nv', Skeleton), nv2: ref('nv2', Skeleton), BoLiNode: ref('选项') }),
  sounds: regret.sounds,
  things: {
    ...begin.things,
    ...ways.things,
    ...regret.things,
    画架: prop(stand, { x: 250, y: 128 }),
    画像: prop(portrait, { x: 250, y: 300 }),
    遮罩: prop(cloth, { x: 250, y: 300 }),
    玻璃窗: thing({ x: 0, y: 40, scale: 0.5, hidden: true }, gateFrame('#f2a0b8'), node('选项', { y: -90 }, pairs.map((pair, i) => forBoth(i + 1, ['南', '北'], pair)), forBoth(8, ['南', '江南'], herself))),
    类卿: prop(scroll, { x: 0, y: 500 }, node('字1', { y: 26, color: 0x6a3a2a }, label('她：发髻、素裙、淡妆', { size: 40 })), node('字2', { y: -28, color: 0x6a3a2a }, label('喝茶弹琴绣花，爱折梅花', { size: 40 }))),
    花: prop(plum, { x: -285, y: -430, width: 160 }, node('牌子', { x: 10, y: -80 }, sprite(signboard({ width: 190, height: 90, colour: '#4f9a5a' }))), node('words', { x: 10, y: -74, color: 0xffffff }, label('随便折', { size: 50 }))),
    nv: person(heroine, { x: 0, y: -630, anchorY: -0.03, size: 1.05 }),
    ...onlyHeart(375),
    宫里: thing({ width: 750, height: 1250, hidden: true, zIndex: 10 }, component(Sprite, { frame: room('palace'), sizeMode: 'custom' })),
    皇上: person('emperor', { x: 165, y: -150, hidden: true, zIndex: 11 }),
    nv2: person(heroine, { x: -160, y: -160, hidden: true, zIndex: 11 }),
  },
  start: [begin.waits, say('nv', '点一边！错一样就不像了！', 'happy'), say('nv', '皇上忘不掉的人，长这样？')],
  touches: {
    ...begin.touches,
    nv: slides,
    ...ways.touches,
    花: onTake(hide('花'), sound('cut'), finish('树枝'), wear('nv', '花枝', '花枝'), wear('nv2', '花枝', '花枝'), say('nv', '折一枝，更像她！', 'happy')),
    遮罩: onTap(sound('knock'), shake('遮罩', 0.3, 4)),
    类卿: onRub(0.4, sound('rub'), hide('类卿'), finish('消字'), say('nv', '字没了，我就是我！', 'sly')),
  },
  lists: {
    overGameAni1: [regret.told, lose()],
    overGameAni2: [say('nv', '手拿梅花？我两手空空！', 'scared'), lose()],
    overGameAni4: [say('nv', '她才不这么折腾！', 'sad'), lose()],
  },
  won: [
    show('宫里', '皇上', 'nv2'),
    sound('gong'),
    say('nv2', '皇上，您看我像谁？', 'happy'),
    play('皇上', '惊讶', 0.9),
    say('皇上', '像…太像了！', 'sad'),
    play('皇上', '跪', 0.6),
    say('皇上', '娘！儿子给您请安！', 'sad'),
    play('nv2', '惊讶', 0.9),
    say('nv2', '我想当的是皇后啊！', 'sad'),
    wait(0.5),
  ],
  lost: [sound('crash'), shake('nv', 0.4, 8), play('nv', '哭', 1.2)],
  revived: [play('nv', '待机'), wear('nv', '花枝', '空手'), put('花', { x: -285, y: -430 }), touchable('花', true), put('类卿', { x: 0, y: 500 }), touchable('类卿', true), say('nv', '再照着画轴来！', 'happy')],
  roads: {
    win: [tap('开始'), ...pairs.slice(0, 6).map((_, i) => drag('nv', `南${i + 1}`, 0.5)), tap('花'), drag('nv', '南7', 2)],
    lose: [tap('开始'), pause(10)],
  },
});
