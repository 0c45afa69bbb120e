/*
 * Builds the menus as bundles of bare nodes, so that tests run the game's own scripts on them. The
 * larger constants are prefab trees, whose components get their fields through ref(), which points
 * at a node of the same tree by name. menus() files these trees under the paths the game loads
 * them by: the scene and the loading screen in 'resources', the rest in the home bundle beside the
 * catalogue. The catalogue also decides the level pictures, such as game_1_2 for level 2 of type
 * 1.
 */
import { Button, Canvas, EditBox, InputBlocker, Label, Layout, ProgressBar, ScrollView, Sprite } from '#engine';
import { ListView } from '#script/component/ListView/ListView';
import { PageNode } from '#script/component/ListView/PageNode';
import { bundleNames } from '#script/base/bundleNames';
import { GAME_TYPE_ENUM } from '#script/base/EnumIndex';
import type { LvInfo } from '#script/base/LvInfo';
import { GameScene } from '#script/GameScene';
import { LevelItem } from '#script/item/Common/LevelItem';
import { LevelUI } from '#script/ui/LevelUI';
import { LoadGameUI } from '#script/ui/LoadGameUI';
import { LoadUI } from '#script/ui/LoadUI';
import { asset, bundle, button, component, label, node, ref, sprite, type Part } from '../../content/kit';
import { FakeBundles } from '../harness/FakeBundles';

/**
 * Shared by the level prefabs and the level pictures, so both come out 10 by 10.
 */
const dot = { svg: '', width: 10, height: 10 };
const whole = { width: 750, height: 1600 };

/**
 * Covers the whole screen but starts inactive, so the node has to be switched on before it can
 * hold back any touch.
 */
const blocker = (name: string) => node(name, { ...whole, active: false }, component(InputBlocker));
/**
 * Further parts become children of 'bg', the node with the blocker, and not of the root. Without
 * parts, as for LockLvUI, a screen-sized blocker is left.
 */
const popup = (name: string, ...parts: Part[]) =>
  node(name, whole, node('bg', whole, component(InputBlocker), ...parts));

/**
 * The children stand in a deliberate order: BlockGameLayer follows bg and UILayer but precedes the
 * popup and loading layers, while BlockLayer comes after all of them.
 */
const scene = node(
  'Canvas',
  whole,
  component(Canvas),
  component(GameScene),
  ...['bg', 'UILayer'].map((name) => node(name, whole)),
  blocker('BlockGameLayer'),
  ...['GameCommonLayer', 'PopLayer', 'LoadLayer'].map((name) => node(name, whole)),
  blocker('BlockLayer'),
);

/**
 * A ref with a class asks for that component on the named node, so a new name for 'bar' has to be
 * given to both the ref and the node.
 */
const loading = node(
  'loadUI',
  whole,
  component(LoadUI, {
    loadingBar: ref('bar', ProgressBar),
    percentLbl: ref('percent', Label),
    descLbl: ref('desc', Label),
  }),
  node('bar', {}, component(ProgressBar)),
  node('percent', {}, label('')),
  node('desc', {}, label('')),
);

/**
 * Refs without a class, such as newSpr, hand over the node itself. Field and node names may
 * differ: lockSpr points at 'suo'.
 */
const tile = node(
  'lvItem',
  { width: 261, height: 353 },
  button('click'),
  component(LevelItem, {
    lvSpr: ref('lvSpr', Sprite),
    title: ref('titleLab', Label),
    newSpr: ref('newSpr'),
    hotSpr: ref('hotSpr'),
    lockSpr: ref('suo'),
    addLiveLv1: ref('liveLevel1'),
    addLiveLv2: ref('liveLevel2'),
  }),
  node('lvSpr', {}, component(Sprite)),
  node('titleLab', {}, label('')),
  ...['newSpr', 'hotSpr', 'suo'].map((name) => node(name, {})),
  ...['liveLevel1', 'liveLevel2'].map((name) => {
    // Both nodes share one place, one size and one handler name, so only the node's name tells
    // them apart.
    return node(name, { width: 158, height: 56, y: 150 }, button('clickAddLive'));
  }),
);

/**
 * The sizes fit together: two tiles of 261 with a gap of 80 make the page's width of 602, and
 * three of 353 with two gaps of 25 make its height of 1109, so a page has room for six tiles. A
 * change to the tile or the gaps changes that count. The nodes from 'reset' on are siblings of
 * 'root', not parts of it.
 */
const selection = node(
  'LevelUI',
  whole,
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
    liveLvCon: ref('rows'),
    liveLvName: ref('lvName'),
  }),
  node(
    'root',
    whole,
    node('closeBtn', {}, button('clickBtnClose')),
    ...['pageIdx', 'totalPage'].map((name) => node(name, {}, label(''))),
    node(
      'ListView',
      { width: 750, height: 1109 },
      component(ScrollView, { content: ref('content'), horizontal: true, vertical: false }),
      component(ListView, { itemNode: ref('pageNode') }),
      node('content', {}),
    ),
    node(
      'pageNode',
      { width: 602, height: 1109 },
      component(PageNode, { item: asset('prefab/node/lvItem') }),
      component(Layout, { kind: 'grid', columns: 2, spacing: 80, lineSpacing: 25, resizes: false }),
    ),
    ...['unlockAllBtn', 'giftBtn', 'addBtn', 'liveLvList'].map((name) => node(name, {})),
    node('search', {}, component(EditBox), label('')),
    node('New Button', { width: 90, height: 60, y: 700 }, button('searchLevel')),
  ),
  ...['reset', 'rows'].map((name) => node(name, {})),
  node('starLive', { width: 90, height: 60, y: -700 }, button('startLive')),
  node('lvName', {}, label('')),
);

/**
 * Rows of type 1, numbered from 1 and all on display: levels(3) gives 1, 2 and 3, and levels(0) an
 * empty catalogue.
 */
export const levels = (count: number): LvInfo[] =>
  Array.from({ length: count }, (_, i) => ({ type: 1, lv: i + 1, name: `第${i + 1}关`, display: true }));

/** The menus without art, with a catalogue of the test's own. Opening a level shows an empty one. */
export const menus = (
  catalogue: readonly LvInfo[] = levels(3),
  { home, homeExtra, game } = bundleNames(GAME_TYPE_ENUM.VELMORA),
): FakeBundles =>
  new FakeBundles(
    bundle('resources', { prefabs: { GameScene: scene, 'prefab/ui/loadUI': loading } }),
    bundle(home, {
      aliases: homeExtra ? [homeExtra] : [],
      json: { 'json/LvInfos': catalogue },
      sounds: {
        'audio/startBgm': { kind: 'music', mood: 'playful' },
        'audio/calm': { kind: 'music', mood: 'calm' },
        'audio/xuanzhong': { kind: 'tone', name: 'click' },
      },
      prefabs: {
        'prefab/node/lvItem': tile,
        'prefab/toast': node('toast', {}, node('words', {}, label(''))),
        'prefab/ui/LevelUI': selection,
        'prefab/ui/LoadGameUI': node('LoadGameUI', whole, component(LoadGameUI), component(InputBlocker)),
        'prefab/ui/LockLvUI': popup('LockLvUI'),
      },
    }),
    bundle(game, {
      prefabs: Object.fromEntries(
        [1, 2].map((type) => [`prefab/level/LevelPre_${type}`, node(`LevelPre_${type}`, whole, sprite(dot))]),
      ),
    }),
    bundle('bundleLevelSpr', {
      pictures: Object.fromEntries(catalogue.map(({ type, lv }) => [`game_${type}_${lv}`, dot])),
    }),
  );
