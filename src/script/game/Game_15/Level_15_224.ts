import { register, type Component, type Node } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { EventManager } from '#script/manager/EventManager';
import { Level_15_224_zuoyou } from './Level_15_224_zuoyou';
import { StoryScript } from '../script/StoryScript';
import { fieldOf } from '../script/RuleScript';

const LAYER = '拖动Node';
const CHAIR = '椅子';
const REMARK = '看来有人不太清楚自己的位置啊。';

/** Guests on each other's chairs. Whoever is brought to his own changes places with the one who sits there. */
export class Level_15_224 extends StoryScript {
  /** Where the guest at hand was taken from. */
  lastParent: Node | null = null;
  /** Two change places, and say what they think of it. */
  private isSwapping = false;

  private readonly duihua: Readonly<Record<string, string>> = {
    学生: '别以为我是大学生就好糊弄！',
    健身教练: '我的肌肉是合格的纪念品。',
    小丑: '我永远都是您最忠实的信徒。',
    保安: '我还是愿意相信，大家都是好孩子。',
    女巫: '女巫说，今晚是个平安夜。',
    修女: '愿主庇佑你。',
    舞蹈家: '我想要一个不会亲吻我的观众。',
    艺术家: '艺术家？我只是个没有钱的流浪汉罢了。',
    猎人: '我的枪很准，你要试一试吗？',
    翻译: '我会多国语言。',
  };

  protected override finish(payload: string, sender: Component | null): void {
    void this.follow(payload, sender?.node ?? null);
  }

  private async follow(payload: string, guest: Node | null): Promise<void> {
    if (payload.includes('lastParent') && guest && !this.lift(guest)) return this.keep(guest);
    if (payload.includes('backParent') && guest) await this.putBack(guest);
    if (payload.includes('reviveGame')) {
      EventManager.ins.emit(EVENT_NAME_ENUM.ADD_STEP, 2);
      this.gNa('失败底图', false);
      this.lastParent = null;
      this.isSwapping = false;
      this.touches(true);
    }
    if (payload.includes('switch_')) await this.swap(fieldOf(payload, 1), fieldOf(payload, 2));
  }

  /** Whoever sits right stays where he is, and so does everybody while another one is on his way. */
  private lift(guest: Node): boolean {
    const layer = this.gN(LAYER);
    if (!layer || this.isSwapping || this.has(guest.name)) return false;
    if (guest.parent === layer) return true;
    if (layer.children.some((other) => other.getComponent(Level_15_224_zuoyou))) return false;
    this.lastParent = guest.parent;
    Tools.setNodeParent(guest, layer);
    return true;
  }

  /** A second finger may have pulled him about on his chair. */
  private keep(guest: Node): void {
    guest.position = this.item(guest.name)!.initPos;
    if (!this.isSwapping) this.touches(true);
  }

  private async putBack(guest: Node): Promise<void> {
    if (!this.lastParent || guest.parent?.name !== LAYER) return this.keep(guest);
    this.sit(guest, this.lastParent);
    this.touches(true);
    await this.startLine('主持人SayNode', REMARK);
  }

  private async swap(name: string, chairName: string): Promise<void> {
    const [guest, chair, left] = [this.gN(name), this.gN(chairName), this.lastParent];
    const other = chair?.children[0];
    if (!guest || !chair || !other || !left) return;
    if (guest.parent?.name !== LAYER) return this.keep(guest);
    this.isSwapping = true;
    this.touches(false);
    // The end of the drag may let the player touch again.
    this.scheduleOnce(() => this.touches(false));
    this.sit(other, left);
    this.sit(guest, chair);
    this.welcome(guest);
    const isExchange = left.name === other.name + CHAIR;
    if (isExchange) this.welcome(other);
    await this.speak(guest);
    if (isExchange) await this.speak(other);
    if (this.level.getIsWin()) return this.win();
    this.isSwapping = false;
    this.lastParent = null;
    this.touches(true);
  }

  /** On the chair, before its other things, and turned as it stands. */
  private sit(guest: Node, chair: Node): void {
    guest.parent = chair;
    guest.siblingIndex = 0;
    guest.position = this.item(guest.name)!.initPos;
    const [picture] = guest.children;
    if (picture) picture.scaleX = sideOf(guest) === sideOf(chair) ? 1 : -1;
  }

  private welcome(guest: Node): void {
    this.level.addHaveStates([guest.name]);
    this.level.setLvItemClick(guest, false);
    this.gNa(`${guest.name}对勾`, true);
  }

  private async speak({ name }: Node): Promise<void> {
    const line = this.duihua[name];
    if (line) await this.say(`${name}SayNode`, line);
  }
}

const sideOf = (node: Node): number => node.getComponent(Level_15_224_zuoyou)?.zuoyou ?? 0;

register({ Level_15_224 });
