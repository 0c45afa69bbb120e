import { copy, Label, tween, type Component, type Node } from '#engine';

/** A copy of the template rises with its text and fades. Its background is a little wider than the text. */
export function floatTip(owner: Component, template: Node | null, text: string): void {
  if (!template?.parent) return;
  const tip = copy(template);
  tip.opacity = 255;
  tip.active = true;
  tip.parent = template.parent;
  const label = tip.find('tipLab')?.getComponent(Label);
  // In duels the template has room for whole subtitles.
  if (label) Object.assign(label, { text, overflow: 'none' });
  owner.scheduleOnce(() => {
    const background = tip.find('tipBg');
    if (background && label) background.width = label.node.width + 100;
  });
  tween(tip)
    .delay(0.5)
    .by(1, { y: 200 })
    .by(0.5, { y: 100, opacity: -255 })
    .call(() => tip.destroy())
    .start();
}
