/*
 * Lays out the level selection: a list of pages that scrolls sideways, a search field, a page
 * counter, and controls for putting together a list of live levels. LevelUI gets its parts by node
 * name. ListView takes pageNode as the pattern for a page, and PageNode takes its tile from the
 * asset path prefab/node/lvItem, so a level passes from list to page to tile. What depends on the
 * host or on live mode starts inactive and waits for the components to show it.
 */
import { Button, EditBox, Label, Layout, Mask, ScrollView, Sprite } from '#engine';
import { ListView } from '../../src/script/component/ListView/ListView';
import { PageNode } from '../../src/script/component/ListView/PageNode';
import { LevelItem } from '../../src/script/item/Common/LevelItem';
import { LevelUI } from '../../src/script/ui/LevelUI';
import { icon } from '../art/icons';
import { colours } from '../art/palette';
import * as art from '../art/panels';
import { draw } from '../art/picture';
import { box } from '../art/shapes';
import { asset, button, click, component, label, node, ref, sprite, type NodeSource } from '../kit';
import { at, INK, row, SCREEN, signButton, text, title, WHITE, wordButton } from './parts';

/** A page of six tiles is this high; what the list leaves above and below belongs to the other controls. */
const PAGE = { width: 750, height: 1109 };

/**
 * The inner box is inset by 5, with a radius of 16 against 20, which leaves an even white edge
 * around the colour.
 */
const badge = (words: string, colour: string) =>
  node(
    'badge',
    {},
    sprite(draw(92, 54, box(0, 0, 92, 54, 20, '#ffffff'), box(5, 5, 82, 44, 16, colour))),
    node('words', { y: 1, color: WHITE }, label(words, { size: 30 })),
  );

/**
 * Both buttons of a tile have the same place, start hidden and call the same clickAddLive.
 * LevelItem gets them as two fields, so it can show the one that fits, and the method has to deal
 * with joining as well as having joined.
 */
const liveButton = (name: string, words: string, colour: string) =>
  node(
    name,
    { y: 150, active: false },
    sprite(art.button({ width: 158, height: 56, colour })),
    button('clickAddLive'),
    node('words', { y: 4, color: WHITE }, label(words, { size: 24 })),
  );

/** A level on the selection screen. */
export const levelTile = node(
  'lvItem',
  { width: 261, height: 353 },
  sprite(art.tile()),
  button('click', { pressScale: 0.9 }),
  component(LevelItem, {
    lvSpr: ref('lvSpr', Sprite),
    title: ref('titleLab', Label),
    newSpr: ref('newSpr'),
    hotSpr: ref('hotSpr'),
    lockSpr: ref('suo'),
    addLiveLv1: ref('liveLevel1'),
    addLiveLv2: ref('liveLevel2'),
  }),
  node(
    'lvSprMask',
    { y: 44, width: 234, height: 222 },
    component(Mask),
    node('lvSpr', { width: 234, height: 222 }, component(Sprite, { sizeMode: 'custom' })),
  ),
  node(
    'titleLab',
    { y: -108.9, width: 230, height: 45, color: WHITE },
    label('敬请期待', { size: 50, overflow: 'shrink', outline: { color: 0x9a4a12, width: 5 } }),
  ),
  node(
    'suo',
    { y: 44 },
    sprite(draw(234, 222, box(0, 0, 234, 222, 20, '#2d1d4566'))),
    node('lock', {}, sprite(icon('locked', { size: 92 }))),
  ),
  node('newSpr', { x: 96, y: 148, angle: -8, active: false }, badge('新', colours.main)),
  node('hotSpr', { x: 96, y: 148, angle: -8, active: false }, badge('爆', colours.red)),
  liveButton('liveLevel1', '加入直播', colours.calm),
  liveButton('liveLevel2', '已加入', colours.main),
);

/**
 * Its height and the lift of 26 make it reach from -528.5 to 580.5. That keeps it just clear of
 * the page counter, whose top is at -532, and of the search field, whose lower edge is at 604. The
 * mask cuts off neighbouring pages while one slides in. A taller page needs these places changed
 * as well.
 */
const list = node(
  'ListView',
  { ...PAGE, y: 26 },
  component(ScrollView, { content: ref('content'), horizontal: true, vertical: false }),
  component(ListView, { itemNode: ref('pageNode') }),
  component(Mask),
  node('content', PAGE),
);

/**
 * Finishing the input and tapping the button both call searchLevel, so one search can reach it by
 * either way. LevelUI finds the button by the name New Button; keep it in step with the ref there.
 */
const search = [
  node(
    'search',
    { x: -70, y: 642 },
    sprite(art.textField({ width: 420, height: 76 })),
    component(EditBox, { placeholder: '点击输入关卡名称', maxLength: 8, done: click('searchLevel') }),
    node(
      'words',
      { width: 370, height: 56, color: INK },
      label('点击输入关卡名称', { size: 32, overflow: 'shrink', align: 'left' }),
    ),
  ),
  wordButton('New Button', '搜索', 'searchLevel', {
    x: 230,
    y: 638,
    width: 150,
    height: 84,
    size: 34,
    colour: colours.calm,
  }),
];

/**
 * The content hangs from its top edge: anchorY 1 at y 80 is the upper edge of the view, which is
 * 160 high. Entries added to the column therefore grow downwards and scroll, where a centred
 * content would spread both ways. The panel covers the place of giftBtn, which starts hidden too.
 */
const liveList = node(
  'liveLvList',
  { x: -245, y: -662, active: false },
  sprite(art.panel({ width: 250, height: 250 })),
  node(
    'view',
    { y: -14, width: 206, height: 160 },
    component(Mask),
    component(ScrollView, { content: ref('liveLvCon') }),
    node('liveLvCon', { width: 206, height: 10, anchorY: 1, y: 80 }, component(Layout, { kind: 'column', spacing: 6 })),
  ),
  text('head', '节目单', { y: 86, size: 30 }),
);

/**
 * Stretches the screen and its root to the window, so that SCREEN is no more than their starting
 * size.
 */
const fill = at({ left: 0, right: 0, top: 0, bottom: 0 });

/**
 * A page is exactly as large as its grid: two tiles of 261 and a gap of 80 make 602, and three of
 * 353 with two gaps of 25 make 1109. With resizes off, a page with fewer tiles keeps that size.
 * The nodes starLive, reset and lvName stand beside root, not in it, so hiding root leaves them as
 * they are. The label lvName is parked at y -4000, far outside the screen, and is handed to
 * LevelUI as liveLvName.
 */
export const levelUI: NodeSource = node(
  'LevelUI',
  SCREEN,
  fill,
  component(LevelUI, {
    root: ref('root'),
    closeBtn: ref('closeBtn', Button),
    pageIdxLbl: ref('pageIdx', Label),
    totalPageLbl: ref('totalPage', Label),
    listView: ref('ListView', ListView),
    unlockAllBtn: ref('unlockAllBtn'),
    giftBtn: ref('giftBtn'),
    addBtn: ref('addBtn'),
    searchBox: ref('search', EditBox),
    btnSearch: ref('New Button', Button),
    liveLvList: ref('liveLvList'),
    reset: ref('reset'),
    starLive: ref('starLive'),
    liveLvCon: ref('liveLvCon'),
    liveLvName: ref('lvName'),
  }),
  node(
    'root',
    SCREEN,
    fill,
    list,
    node(
      'pageNode',
      { width: 602, height: PAGE.height },
      component(PageNode, { item: asset('prefab/node/lvItem') }),
      component(Layout, { kind: 'grid', columns: 2, spacing: 80, lineSpacing: 25, resizes: false }),
    ),
    title('选择关卡', { y: 735 }),
    signButton('closeBtn', 'back', 'clickBtnClose', { x: -318, y: 738, size: 88 }),
    search,
    node(
      'pageLab',
      { y: -562 },
      sprite(art.capsule({ width: 170, height: 60 })),
      row(
        { y: 3, spacing: 10 },
        text('pageIdx', '1', { size: 36 }),
        text('lbl', '/', { size: 36 }),
        text('totalPage', '1', { size: 36 }),
      ),
    ),
    wordButton('unlockAllBtn', '解锁全部关卡', 'clickBtnUnlockAll', {
      x: 110,
      y: -680,
      width: 380,
      height: 112,
      size: 40,
      colour: colours.offer,
      sign: 'lock',
      video: true,
    }),
    signButton('giftBtn', 'gift', 'clickBtnGift', {
      x: -310,
      y: -672,
      colour: colours.danger,
      text: '礼包',
      active: false,
    }),
    signButton('addBtn', 'desktop', 'clickBtnAddShortCut', { x: 318, y: 744, size: 84, text: '桌面', active: false }),
    liveList,
  ),
  wordButton('starLive', '开始直播', 'startLive', { x: 170, y: -564, width: 156, height: 66, size: 28, active: false }),
  wordButton('reset', '重置', 'resetLiveLvList', {
    x: 312,
    y: -564,
    width: 112,
    height: 66,
    size: 28,
    colour: colours.off,
    active: false,
  }),
  node('lvName', { y: -4000, color: INK }, label('xxx', { size: 25 })),
);
