/*
 * Runs a shop whose surroundings change with each question and into which the picked goods fall.
 * Lines and replies both go through utter to the subtitle bar instead of a bubble. After a reply
 * is spoken, sayReply drops the goods; the reaction that follows plays a clip of the public, then
 * empties the shop and puts the figures back to rest.
 */
import { register, tween, type Armature, type ClipPlayer } from '#engine';
import { Tools } from '#script/common/Tools';
import type { DuelRules } from '../duel/DuelRules';
import { Level_24_Base } from './Level_24_Base';
import type { LevelPre_24 } from './LevelPre_24';

/** From where the goods fall into the shop. */
const ABOVE = 786;

/** A shop that moves from place to place: what the player picks drops into it, and the public says what it thinks. */
export class Level_24_2 extends Level_24_Base {
  lightSkeMain1: Armature | null = null;
  /** Applause, and eggs. */
  dianzan: ClipPlayer | null = null;
  rengjidan: ClipPlayer | null = null;

  protected readonly rules: DuelRules = {
    pause: 2,
    asksAtOnce: true,
    line: [{ plays: { mainSpine: 'daiji' } }],
    right: [{ sounds: { xuandui: 1 }, plays: { mainSpine: 'sha' } }],
    wrong: [
      { sounds: { 电击: 0.2 }, show: ['lightSkeMain1'], plays: { lightSkeMain1: 'newAnimation', mainSpine: 'dian' } },
    ],
    rest: [{ hide: ['lightSkeMain1'], show: ['mainSpine'], idles: { mainSpine: 'daiji' } }],
    words: [{ on: 'removeWidget', do: () => this.movePanel() }],
  };

  /**
   * Places are matched to questions by their order under 地点, and a question without one still
   * runs.
   */
  override startGame(): void {
    const place = this.levelPre.getChildForName('地点')?.children[this.levelPre.progress];
    if (place) place.active = true;
    this.resetAnim();
    this.scheduleOnce(() => super.startGame(), 1);
  }

  protected override sayLine(text: string, clip: string): Promise<number> {
    return this.utter(text, clip);
  }

  /**
   * Relies on checkAnswer in the base class having stored `picked` before the reply is spoken.
   */
  protected override async sayReply(text: string, clip: string): Promise<number> {
    const seconds = await this.utter(text, clip);
    this.deliver(this.picked);
    return seconds;
  }

  private utter(str: string, clip: string): Promise<number> {
    return (this.levelPre as LevelPre_24).sayNodeTweenZimu({ str, audio: { resUrl: clip, value: 1 } });
  }

  /**
   * The picked picture's name is also the name of the goods node; without such a node nothing
   * drops. The new parent is set before the position, because 786 and 0 are heights within the
   * shop.
   */
  private deliver(name: string): void {
    const goods = this.levelPre.getNodeForName(name);
    const shop = this.levelPre.getNodeForName('店');
    if (!goods || !shop) return;
    goods.parent = shop;
    goods.active = true;
    goods.setPosition(0, ABOVE);
    tween(goods).to(0.5, { y: 0 }, 'quadIn').start();
  }

  override rightAnim(): void {
    super.rightAnim();
    this.react(this.rengjidan);
  }

  /**
   * The suffix is ignored: these rules have no `wrong2` list for the base class to choose.
   */
  override wrongAnim(): void {
    this.wrongAnim1();
    this.react(this.dianzan);
  }

  private react(public_: ClipPlayer | null): void {
    if (public_) {
      public_.node.active = true;
      public_.play();
    }
    this.scheduleOnce(() => {
      if (public_) public_.node.active = false;
      // Everything under 店 is destroyed, not only the latest goods, so nothing that should last
      // may be placed there.
      for (const goods of this.levelPre.getNodeForName('店')?.children ?? []) goods.destroy();
      this.resetAnim();
    }, 1.8);
  }

  /**
   * The panel's Align is switched off first, as it could otherwise pull the panel back to the
   * screen's edge. The frame's place is converted for panel.parent, since a position counts within
   * the parent.
   */
  private movePanel(): void {
    const panel = this.releasePanel();
    const frame = this.levelPre.getChildForName('选项框');
    if (panel?.parent && frame) panel.position = Tools.getToNodePosForNode(frame, panel.parent);
  }
}

register({ Level_24_2 });
