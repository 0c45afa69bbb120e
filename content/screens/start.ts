/*
 * Lays out the start screen: a wide stage with its troupe, the logo, the start button, a column of
 * host features, links to the agreements and the health notice. Controls are tied to the window's
 * edges with at, while stage, cast and logo are placed from the centre. Later nodes lie above
 * earlier ones, so the stage comes first. StartUI gets the host buttons, the links and the
 * publisher line by name; these start inactive, so they stay hidden until it shows them.
 */
import { ClipPlayer, Layout, Skeleton, Sprite } from '#engine';
import { settings } from '../../src/script/base/settings';
import { AdapItem } from '../../src/script/item/Common/AdapItem';
import { StartUI } from '../../src/script/ui/StartUI';
import { openStage } from '../art/backdrops';
import { figure, only, type FigureRecord } from '../art/figure';
import * as art from '../art/logo';
import { colours } from '../art/palette';
import { button, clip, component, label, node, ref, sprite, type NodeProps, type NodeSource } from '../kit';
import { at, HEALTH_NOTICE, INK, SCREEN, signButton, text, WHITE, wordButton } from './parts';

/**
 * Moves the logo's child 1; the other child stays still. It grows from 0.3 while turning from -8
 * degrees, lands at 0.45, rests until 3.2 and then gives one short wobble. The keys at 3.2 repeat
 * the values of 0.45 to hold it still; without them the logo would drift slowly towards the
 * wobble. It plays once and ends at scale 1 and angle 0, its normal look.
 */
const pop = clip(
  'pop',
  {
    1: {
      scale: [
        [0, 0.3],
        [0.45, 1, 'backOut'],
        [3.2, 1],
        [3.35, 1.06],
        [3.6, 1, 'backOut'],
      ],
      angle: [
        [0, -8],
        [0.45, 0, 'backOut'],
        [3.2, 0],
        [3.3, -2],
        [3.45, 2],
        [3.6, 0],
      ],
    },
  },
  { loop: false },
);

/** Both pictures of the logo come from the host's folder. */
const logo = node(
  'logo',
  { y: 400 },
  sprite(art.logoBang),
  component(ClipPlayer, { clips: [pop], auto: 'pop' }),
  node('1', { y: 20 }, component(Sprite)),
  node('2', { y: -215 }, component(Sprite)),
);

/**
 * Starts and ends at scale 1, so the loop has no jump. It moves the wrapper look and not startBtn
 * itself, so the pulse and a press scale on the button multiply instead of overwriting each other.
 */
const beat = clip(
  'beat',
  {
    look: {
      scale: [
        [0, 1],
        [0.5, 1.05, 'sineInOut'],
        [1, 1, 'sineInOut'],
      ],
    },
  },
  { loop: true },
);

/** What the host offers; what it doesn't is hidden, and the others move up. */
const hostButtons = node(
  'leftBtns',
  { width: 120, anchorY: 1 },
  at({ left: 16, top: 700 }),
  component(Layout, { kind: 'column', spacing: 46 }),
  signButton('addBtn', 'desktop', 'clickBtnAddShortCut', { text: '加到桌面', active: false }),
  signButton('giftBtn', 'gift', 'clickBtnGift', { colour: colours.danger, text: '礼包', active: false }),
  signButton('shareBtn', 'share', 'clickBtnShare', { colour: colours.offer, text: '分享', active: false }),
  signButton('favouriteBtn', 'heart', 'clickBtnFavourite', { colour: colours.pink, text: '收藏', active: false }),
  signButton('rankBtn', 'rank', 'clickBtnRank', { colour: colours.main, text: '排行榜', active: false }),
  signButton('changwan', 'star', 'clickBtnChangWan', { colour: colours.violet, text: '设为常玩', active: false }),
);

/** Wide enough for a window that lies on its side; what lies far back may be a little soft. */
const stage = { ...openStage({ width: 3300 }), sharpness: 0.7 };

/**
 * The figure's data is narrowed to the one animation it plays, so a second one wanted later has to
 * be added to that list as well. In the cast, the boy alone stands within SCREEN's half width of
 * 375; the others come into view in wider windows. The chef's zIndex of 1 puts him in front of the
 * king, who follows him in the list.
 */
const actor = (name: string, place: NodeProps, animation: string, record: FigureRecord): NodeSource =>
  node(name, place, component(Skeleton, { data: only(figure(record), [animation]), animation }));

/** A boy, and for windows that show more of the stage the rest of the troupe. */
const cast = [
  actor('xiaonanhai', { x: 0, y: -392 }, '挥手', { look: 'boy', scale: 1.25 }),
  actor('granny', { x: -740, y: -520 }, '跳舞', { look: 'granny', scale: 1.2 }),
  actor('chef', { x: 770, y: -520, zIndex: 1 }, '大笑', { look: 'chef', scale: 1.2 }),
  actor('king', { x: 975, y: -470 }, '得意', { look: 'king', scale: 1.2 }),
  actor('cat', { x: -950, y: -470 }, '开心', { look: 'cat', scale: 1.2 }),
];

/**
 * Only x is passed, as the height comes from the window's lower edge. At -120 and 120, with a
 * width of 220, two links leave a gap of 20.
 */
const link = (name: string, words: string, method: string, x: number): NodeSource =>
  node(
    name,
    { x, width: 220, height: 60, color: WHITE, active: false },
    at({ bottom: 134 }),
    label(words, { size: 30, outline: { color: INK, width: 5 }, overflow: 'shrink' }),
    button(method),
  );

/**
 * The host buttons hang from a fixed top edge in a column, so showing another one lengthens it
 * downwards. The publisher line lies in the same strip as the two links, and all three start
 * hidden, so StartUI has to choose between them.
 */
export const startUI = node(
  'startUI',
  SCREEN,
  at({ left: 0, right: 0, top: 0, bottom: 0 }),
  component(StartUI, {
    addBtn: ref('addBtn'),
    shareBtn: ref('shareBtn'),
    rankBtn: ref('rankBtn'),
    giftBtn: ref('giftBtn'),
    changwanBtn: ref('changwan'),
    favouriteBtn: ref('favouriteBtn'),
    logo: ref('logo'),
    agree: ref('userAgreement'),
    privacy: ref('privacyAgreement'),
    ks_info: ref('ks_info'),
  }),
  node('bg', {}, component(AdapItem), sprite(stage, { sizeMode: 'custom' })),
  cast,
  logo,
  node(
    'play',
    {},
    at({ bottom: 298.5 }),
    component(ClipPlayer, { clips: [beat], auto: 'beat' }),
    node('look', {}, wordButton('startBtn', '开始游戏', 'clickBtnStart', { width: 380, height: 134, size: 56 })),
  ),
  signButton('settingBtn', 'settings', 'clickBtnSetting', {}, at({ left: 26, top: 40 })),
  hostButtons,
  link('userAgreement', '《用户协议》', 'clickBtnUserDoc', -120),
  link('privacyAgreement', '《隐私政策》', 'clickBtnPrivacy', 120),
  text('ks_info', settings.kuaishou.publisher, { size: 24, color: WHITE, active: false }, at({ bottom: 130 })),
  node(
    'notice',
    { color: WHITE },
    at({ bottom: 34 }),
    label(HEALTH_NOTICE, { size: 25, outline: { color: 0x7a4433, width: 4 } }),
  ),
);
