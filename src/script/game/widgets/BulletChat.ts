/*
 * Sends a fixed number of comment lines across the picture from right to left. One prefab is
 * loaded first, then all lines are made in a single loop, and their random delays spread them out.
 * Each line destroys itself when its flight ends.
 */
import { Component, instantiate, Label, Prefab, register, tween } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { ResManager } from '#script/manager/ResManager';

/** The comments of a live show, flying across the picture. */
export class BulletChat extends Component {
  chatNum = 10;
  /** Separated by "、". */
  chatMsgs = '主播666、主播真好看，爱了爱了';
  chatSpeed = 100;
  createNum = 0;

  override onLoad(): void {
    void this.send().catch(console.error);
  }

  private async send(): Promise<void> {
    const template = await ResManager.ins.loadRes('prefab/node/bChat', Prefab, BUNDLE_TYPE_ENUM.GAME);
    const messages = this.chatMsgs.split('、');
    // The load may outlast this component, so isValid is checked before anything is made. The
    // first line has no delay.
    for (let delay = 0; this.isValid && this.createNum < this.chatNum; delay = Tools.random(0, 3, false)) {
      this.createNum += 1;
      this.sendLine(template, messages[Tools.random(0, messages.length - 1)]!, delay);
    }
  }

  private sendLine(template: Prefab, message: string, delay: number): void {
    const line = instantiate(template);
    const label = line.find('lbChat')?.getComponent(Label);
    const height = label?.node.height || 40;
    if (label) label.text = message;
    // Parked far to the right until its width is known.
    line.x = (this.node.parent?.width ?? 0) * 2;
    line.parent = this.node;
    // The label knows its width one step later.
    this.scheduleOnce(() => {
      const width = label?.node.width ?? 0;
      const lanes = Math.ceil(this.node.height / 2 / height);
      const room = this.node.parent?.width ?? 0;
      // With room 600 and width 200 a line flies from 400 to -600, which takes 10 seconds at speed
      // 100.
      const way = room + 2 * width;
      line.setPosition(room / 2 + width / 2, Tools.random(-lanes, lanes) * height);
      tween(line)
        .delay(delay)
        .by(way / this.chatSpeed, { x: -way })
        .call(() => line.destroy())
        .start();
    });
  }
}

register({ BulletChat });
