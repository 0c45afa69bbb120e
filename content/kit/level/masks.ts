import { InputBlocker, Mask } from '#engine';
import { CaChu } from '../../../src/script/game/widgets/CaChu';
import { magItem_2 } from '../../../src/script/game/widgets/magItem_2';
import { MaskItem, MaskMode } from '../../../src/script/game/widgets/MaskItem';
import { rubOutItem } from '../../../src/script/game/widgets/rubOutItem';
import type { Picture } from '../assets';
import { component, node, ref, type ComponentSource, type NodeSource, type Part } from '../node';
import { sprite } from '../widgets';

/** How much a finger clears, and which share is enough. */
interface Rub {
  radius?: number;
  share?: number;
}

const rubbing = (layer: string, { radius = 42, share = 0.6 }: Rub): ComponentSource =>
  component(MaskItem, {
    sType: MaskMode.rubOut,
    rubMask: ref(layer, Mask),
    rubNode: ref(layer),
    maskLen: radius,
    winNum: share,
  });

/** What is rubbed away is cut out of this layer. */
export const rubbedLayer = (): ComponentSource => component(Mask, { shape: 'drawing', inverted: true });

const coat = (picture: Picture, ...parts: Part[]): NodeSource =>
  node(
    'cover',
    { width: picture.width, height: picture.height },
    rubbedLayer(),
    parts,
    node('coat', {}, sprite(picture)),
  );

/** Covers a thing that is found once its cover is rubbed away. */
export const cover = (picture: Picture, rub: Rub = {}): readonly Part[] => [rubbing('cover', rub), coat(picture)];

/** Covers a thing with something to rub away; then a list runs. */
export const scratchOff = (picture: Picture, list: string, rub: Rub = {}): readonly Part[] => [
  component(rubOutItem, { maskItem: ref('cover', MaskItem), tweenStr: list, runTwNode: ref('huaPre') }),
  coat(picture, rubbing('cover', rub)),
];

/** Makes a thing an eraser for a `rubbedLayer`. When it is done the story has reached the state "CaZhuoZi". */
export const eraserFor = (layer: string, rub: Rub = {}): readonly Part[] => [component(CaChu), rubbing(layer, rub)];

/** Makes a thing a layer of which only what lies under a lens can be seen. */
export const hiddenLayer = (name: string, radius: number): readonly Part[] => [
  component(Mask, { shape: 'drawing' }),
  component(MaskItem, { rubMask: ref(name, Mask), maskLen: radius, isClear: true }),
];

/** Makes a thing the lens for such a layer. */
export const lensFor = (layer: string): readonly Part[] => [
  component(magItem_2, { maskItem: ref(layer, MaskItem), maskClickNode: ref(layer) }),
  component(InputBlocker),
];
