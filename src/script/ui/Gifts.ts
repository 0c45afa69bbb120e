/*
 * Fills a gift banner with a random viewer and the gift of a given kind; the banner destroys
 * itself seconds after it starts.
 */
import { Component, register, Sprite, type Label, type Node, type SpriteFrame } from '#engine';
import { Tools } from '../common/Tools';

const SECONDS = 3;

const VIEWERS = [
  '小海豚の',
  '糖醋鱼丶',
  '快乐小狗',
  '月亮晒太阳',
  '芝麻汤圆',
  '阿柴！',
  '风吹麦浪',
  '橘子汽水',
  '胖虎爱吃',
];

/** By their kinds. */
const GIFTS: Record<number, string> = { 1: '爱心', 2: '荧光棒', 3: '棒棒糖', 4: '火箭' };

/** Tells that somebody who watches the stream has given a gift. */
export class Gifts extends Component {
  headSprs: SpriteFrame[] = [];
  head!: Node;
  lbName!: Label;
  lbGift!: Label;

  override start(): void {
    this.scheduleOnce(() => this.node.destroy(), SECONDS);
  }

  randomMsg(kind: number): void {
    // Name and picture are drawn separately, so a name has no fixed face.
    this.lbName.text = oneOf(VIEWERS);
    this.head.getComponent(Sprite)!.frame = oneOf(this.headSprs);
    // A kind needs both an entry in GIFTS and a child node: 4 shows 火箭 and turns on `gift4`.
    this.lbGift.text = GIFTS[kind]!;
    this.node.child(`gift${kind}`)!.active = true;
  }
}

const oneOf = <T>(list: readonly T[]): T => list[Tools.random(0, list.length - 1)]!;

register({ Gifts });
