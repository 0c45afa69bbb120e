/*
 * Pastes pieces on a wall, each drawn a little larger than the last, and plays a shutter sound on
 * request. The size for the next piece is kept in qiangScale.
 */
import { register, type Component } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { RestoreScript } from '../schemes/RestoreScript';
import type { Rule } from '../script/RuleScript';

const GROWTH = 0.05;

/** A wall that is held together by what is pasted on it: each piece has to be larger than the one before. */
export class Level_15_232 extends RestoreScript {
  qiangScale = 1;
  protected override readonly theme = ['偏悬疑bgm', 0.5] as const;

  protected readonly rules: readonly Rule[] = [
    {
      on: 'reviveGame',
      do: () => {
        this.goOn({ hide: ['失败'] });
        this.startTime();
      },
    },
    this.remembering,
    { on: '糊墙', do: ({ sender }) => this.paste(sender) },
    { on: 'kuaimen', do: () => void AudioManager.playAudio('快门声', 1, BUNDLE_TYPE_ENUM.GAME) },
  ];

  private paste(used: Component | null): void {
    // The piece is found by the name of the node that was used, with 墙 added.
    const piece = used && this.gN(`${used.node.name}墙`);
    const wall = this.gN('墙');
    if (!piece || !wall) return;
    Tools.setNodeParent(piece, wall);
    piece.scale = this.qiangScale;
    // The first three pieces get 1, 1.05 and 1.1. A piece or wall that can't be found returns
    // earlier and uses up no step.
    this.qiangScale += GROWTH;
  }
}
register({ Level_15_232 });
