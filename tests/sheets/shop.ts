/*
 * A small shop bundle that uses each way of filling a component: references to nodes and their
 * components, pictures given in place, and a node given as a prefab. Its one screen, ShopUI,
 * records what its buy button passes on.
 */
import { Component, Label, register, type Node, type Prefab, type SpriteFrame } from '#engine';
import { bundle, button, component, label, node, ref, sprite, type Picture } from '../../content/kit';

/** A screen as the game has them. */
export class ShopUI extends Component {
  title: Label | null = null;
  shelf: Node | null = null;
  goods: SpriteFrame[] = [];
  ware: Prefab | null = null;
  bought: string[] = [];

  /**
   * The button hands over its own text as the second argument, so a click on the ware adds '苹果' to
   * bought.
   */
  clickBtnBuy(_touch: unknown, text: string): void {
    this.bought.push(text);
  }
}

register({ ShopUI });

/**
 * The colour fills only the middle 20 by 20 of the 40 by 40 picture.
 */
const square = (color: string): Picture => ({
  width: 40,
  height: 40,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><path fill="${color}" d="M10 10h20v20H10z"/></svg>`,
});

export default bundle('小卖部 #1', {
  pictures: { 'img/苹果': square('red') },
  json: { prices: { 苹果: 3 } },
  prefabs: {
    ShopUI: node(
      'ShopUI',
      { width: 750, height: 1600 },
      component(ShopUI, {
        title: ref('title', Label),
        shelf: ref('shelf'),
        goods: [square('red'), square('green')],
        ware: node('ware', { scale: 0.5 }, sprite(square('blue'))),
      }),
      node('title', { y: 600 }, label('欢迎光临', { size: 60, color: 0x333333 })),
      node('shelf', {}, node('ware', {}, sprite(square('red')), button('clickBtnBuy', { text: '苹果' }))),
    ),
  },
});
