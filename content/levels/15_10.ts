/*
 * Builds a level in which a couple change clothes to suit a series of painted backdrops and
 * photograph themselves. The backdrops, the figures on stage and the answer picture draw on the
 * same cloths and outfit table, so they agree with one another. The script component is handed the
 * buttons and the counter, while the lists named after stages hold what is played and which state
 * is reached. A meal at stage 2 breaks up the photographs and is passed by a button of its own.
 */
import { Button, Label } from '#engine';
import { Level_15_10 } from '../../src/script/game/Game_15/Level_15_10';
import { wateringCan } from '../art/garden';
import { icon } from '../art/icons';
import { button as key } from '../art/panels';
import { draw, place, type Picture } from '../art/picture';
import { room, type RoomKind } from '../art/rooms';
import { box, inside, line } from '../art/shapes';
import { whole } from '../art/wardrobe';
import { component, label, node, ref } from '../kit';
import {
  byName, fadeTo, freely, hide, letTouch, level15, meanwhile, moveBy, moveTo, onTap, person, play, popUp, prop, reach, regrets, say,
  shake, show, sound, tap, turnTo, wait, win, words, type Place,
} from '../kit/level';
import type { Looks } from '../art/figure';

/** A printed cloth to stand before. */
const cloth = (picture: Picture) =>
  draw(
    620,
    760,
    box(0, 10, 620, 750, 10, '#cbbfae'),
    inside(box(0, 0, 620, 746, 10, '#fff'), place(picture, 0, -190, { width: 620 })),
    box(0, 0, 620, 16, 8, '#8a5340'),
    line('M40 16V40M310 16V40M580 16V40', '#8a5340', 8),
  );
/**
 * Only the palace and the bedroom keep their furniture; beach, snow and space are printed bare.
 */
const printed = (kind: RoomKind) => cloth(room(kind, { furnished: kind === 'palace' || kind === 'bedroom' }));
/**
 * place_ is spread last so that it can override the defaults: the beach passes hidden: false and
 * becomes { y: 40, hidden: false }, the one cloth in view at the start. The underscore keeps it
 * apart from the imported place.
 */
const backdrop = (kind: RoomKind, place_: Place = {}) => prop(printed(kind), { y: 40, hidden: true, ...place_ });

/**
 * In each pair the man comes first and the woman second. There is no 2, because stage 2 is the
 * meal and needs no clothes. Using satisfies checks the looks yet keeps the exact keys, so Outfit
 * is 1, 3, 4, 5 or 6 and man(2) is a type error.
 */
const outfits = {
  1: [{ wear: 'swimmer', hat: 'straw', glasses: 'sun' }, { wear: 'sundress', hat: 'straw', glasses: 'sun' }],
  3: [{ wear: 'padded', colour: '#3f8fe0', hat: 'beanie' }, { wear: 'padded', colour: '#3f8fe0', hat: 'beanie' }],
  4: [{ wear: 'emperor', hat: 'emperor', beard: 'three' }, { wear: 'consort', hat: 'phoenix', colour: '#f0a818', second: '#e0352f' }],
  5: [{ wear: 'pyjamas', hat: 'night' }, { wear: 'pyjamas', hat: 'night' }],
  6: [{ wear: 'hero' }, { wear: 'hero' }],
} satisfies Record<number, [Looks, Looks]>;
type Outfit = keyof typeof outfits;

/** All five photographs, as they should be. */
const album = draw(
  590,
  520,
  (['beach', 'snow', 'palace', 'bedroom', 'space'] as const).map((kind, i) => {
    // The outfit numbers run parallel to the list of rooms: i = 2 is the palace and picks outfit
    // 4, i = 4 is space and picks 6. Reorder or extend both lists together.
    const [he, she] = outfits[([1, 3, 4, 5, 6] as const)[i]!];
    // The cloth is placed first so that the couple stand in front of it. They are 230 apart, as on
    // the stage, where they stand at -115 and 115.
    const photo = draw(
      620,
      820,
      place(printed(kind), 0, 0),
      place(whole({ look: 'man', ...he }), -5, 140),
      place(whole({ look: 'woman', ...she }), 225, 140),
    );
    // Three photographs go above and two below, the lower row shifted by 100 to centre it: i = 2
    // lands at 400, 0 and i = 3 at 100, 264. At 190 wide the top row ends at 590, the full width,
    // and a photograph is about 251 high, so the lower row fits within 520.
    return place(photo, i < 3 ? i * 200 : (i - 3) * 200 + 100, i < 3 ? 0 : 264, { width: 190 });
  }),
);

/**
 * Hidden unless told otherwise; only nan1 is shown from the start.
 */
const man = (n: Outfit, hidden = true) => person({ look: 'man', ...outfits[n][0] }, { x: -115, y: -170, hidden });
/**
 * Always starts hidden, because 浴袍 occupies the same spot until the first tap on nvClick hides it.
 */
const woman = (n: Outfit) => person({ look: 'woman', ...outfits[n][1] }, { x: 115, y: -170, hidden: true });

/**
 * The place given must keep stage2Click and tijiao apart in time, as they share x 0, y -470:
 * stage_1 hides tijiao before it shows stage2Click.
 */
const pressed = (text: string, colour: string, place_: Place, size = { width: 210, height: 106 }) =>
  prop(key({ ...size, colour }), place_, component(Button), node('字', { y: 7, color: 0xffffff }, label(text, { size: 38 })));

/** A picture for all who believe that they travel. */
const posted = [letTouch(false), sound('shutter'), show('闪光'), fadeTo('闪光', 230, 0.08), fadeTo('闪光', 0, 0.3), hide('闪光')];

/** What does not fit the backdrop that came last. */
const regret = regrets({
  speaker: 'nan1',
  voice: 'man',
  lines: [
    ['1', '沙滩上，俩人都得穿泳装！'],
    ['3', '雪山上，俩人都得穿棉袄！'],
    ['4', '进皇宫，得穿龙袍戴凤冠！'],
    ['5', '住酒店，俩人都得穿睡衣！'],
    { haveSates: ['5'], info: '上太空，俩人都得系披风！' },
  ],
});

/**
 * The steps in posted turn touch off, so the lists for stages 1, 3, 4 and 5 must turn it on again,
 * or the player would be stuck. stage_6 calls win instead of reaching a state, since '1' to '5'
 * are already the win states; '2' comes from the tap on stage2Click. For the same reason the space
 * line in regret goes by '5' rather than a number of its own. won moves nan6, nv6 and stage6, the
 * figures and cloth of the last photograph.
 */
export default level15(10, {
  name: '朋友圈环球旅行',
  title: '衣服配上背景，再拍照',
  hint: '看背景换装！沙滩泳装，雪山棉袄，皇宫龙袍，酒店睡衣，太空披风。两人都换对再拍！',
  answerPictures: [album],
  answer: ['到哪儿，就穿哪儿的衣服；', '有一个不搭，就穿帮！'],
  room: room('livingRoom', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 120, talkInfos: regret.talks },
  sounds: regret.sounds,
  script: component(Level_15_10, {
    nanClick: ref('nanClick'),
    nvClick: ref('nvClick'),
    tijiao: ref('tijiao'),
    tijiaoLab: ref('剩余', Label),
  }),
  things: {
    stage1: backdrop('beach', { hidden: false }),
    stage2: prop(cloth(draw(620, 1040, box(0, 0, 620, 1040, 0, '#f6e6cb'))), { y: 40, hidden: true }),
    '2': prop(icon('steaming-bowl'), { inside: 'stage2', y: 160, width: 400 }),
    stage3: backdrop('snow'),
    stage4: backdrop('palace'),
    stage5: backdrop('bedroom'),
    stage6: backdrop('space'),
    nan1: man(1, false),
    nan3: man(3),
    nan4: man(4),
    nan5: man(5),
    nan6: man(6),
    浴袍: person({ look: 'woman', wear: 'bathrobe', hat: 'towel' }, { x: 115, y: -170 }),
    nv1: woman(1),
    nv3: woman(3),
    nv4: woman(4),
    nv5: woman(5),
    nv6: woman(6),
    ...regret.things,
    nanClick: pressed('给他换', '#3f9ff0', { x: -250, y: -470 }),
    nvClick: pressed('给她换', '#f26fa5', { x: 250, y: -470 }),
    tijiao: pressed('拍照', '#43c94b', { x: 0, y: -470 }, { width: 230, height: 120 }),
    stage2Click: pressed('吃饱了，接着拍！', '#ff9a3c', { x: 0, y: -470, hidden: true }, { width: 420, height: 120 }),
    剩余: words('剩余提交次数：3', { y: -580, size: 34, color: 0x6b4a3a }),
    妈妈: person({ look: 'auntie', holds: { picture: wateringCan, width: 110 } }, { x: 520, y: -190, hidden: true, scaleX: -1 }),
    点赞: prop(icon('thumbs-up-light'), { x: 0, y: 300, width: 190, hidden: true }, node('数', { y: -125, color: 0xf8394b }, label('朋友圈点赞 999+', { size: 46, outline: { color: 0xffffff, width: 8 } }))),
    闪光: prop(draw(75, 125, box(0, 0, 75, 125, 0, '#ffffff')), { width: 750, height: 1250, opacity: 0, hidden: true }),
  },
  start: [say('nan1', '说好了，发朋友圈环球旅行！', 'sly')],
  touches: {
    nvClick: freely(onTap(hide('浴袍'))),
    // Nothing else tells that a photograph was wrong.
    tijiao: freely(onTap(shake('剩余', 0.5, 7))),
    ...byName(['nan1', 'nan3', 'nan4', 'nan5', 'nan6'], (he) => freely(onTap(say(he, '看背景，穿哪身才像？')))),
    ...byName(['浴袍', 'nv1', 'nv3', 'nv4', 'nv5', 'nv6'], (she) => freely(onTap(say(she, '跟背景配上，再拍！', 'happy')))),
    stage2Click: freely(onTap(show('tijiao', '剩余'), reach('2'))),
  },
  lists: {
    stage_1: [posted, hide('nanClick', 'nvClick', 'tijiao', '剩余'), say('nv1', '三亚的海风，真舒服！', 'happy'), reach('1'), wait(0.6), show('stage2Click'), letTouch(true), say('nan1', '先吃碗泡面…', 'sad')],
    stage_3: [posted, say('nv3', '瑞士的雪，冻手！', 'happy'), reach('3'), letTouch(true)],
    stage_4: [posted, say('nan4', '故宫今天人真少！', 'happy'), reach('4'), letTouch(true)],
    stage_5: [posted, say('nv5', '巴黎酒店，床真软！', 'happy'), reach('5'), letTouch(true)],
    stage_6: [posted, say('nan6', '太空！信号满格！', 'happy'), win()],
  },
  states: { win: ['1', '2', '3', '4', '5'] },
  won: [
    hide('nanClick', 'nvClick', 'tijiao', '剩余'),
    popUp('点赞'),
    sound('cheer'),
    wait(0.9),
    hide('点赞'),
    sound('door'),
    show('妈妈'),
    meanwhile(moveBy('nan6', { x: -110 }, 0.6), moveBy('nv6', { x: -130 }, 0.6)),
    play('妈妈', '走'),
    moveTo('妈妈', { x: 262, y: -230 }, 0.9),
    play('妈妈', '惊讶'),
    meanwhile(play('nan6', '惊讶'), play('nv6', '惊讶')),
    say('妈妈', '你们不是在太空吗？', 'surprised'),
    meanwhile(turnTo('stage6', -12, 0.3)),
    moveTo('stage6', { x: -40, y: -900 }, 0.5),
    sound('fall'),
    say('妈妈', '我还天天来浇花呢！', 'angry'),
    play('nan6', '跪'),
    wait(0.9),
  ],
  lost: [sound('wrong'), say('nan1', '网友说：穿帮了！', 'sad'), regret.told],
  roads: {
    win: [
      tap('nvClick', 5),
      tap('tijiao'),
      tap('stage2Click'),
      ...Array.from({ length: 4 }, () => [tap('nanClick'), tap('nvClick', 4), tap('tijiao')]).flat(),
    ],
    lose: [tap('tijiao', 3)],
  },
});
