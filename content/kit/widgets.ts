import { Button, Label, Sprite, type Component } from '#engine';
import type { Picture } from './assets';
import { component, type ClickSource, type ComponentRef, type ComponentSource, type Fields } from './node';

/** Shows a picture; the node takes its size unless the sheet gives one. */
export function sprite(frame: Picture, fields: Fields<Sprite> = {}): ComponentSource {
  const { width, height } = frame;
  return { ...component(Sprite, { frame, ...fields }), props: { width, height } };
}

type LabelFields = Omit<Fields<Label>, 'text' | 'fontSize'> & { size?: number; color?: number };

/** Words in the node's colour. The node takes their size, unless `overflow` says to fit them into its own. */
export function label(text: string, { size, color, ...fields }: LabelFields = {}): ComponentSource {
  return { ...component(Label, { text, fontSize: size, ...fields }), props: { color } };
}

interface Clicked {
  /** Handed to the method, after the touch. */
  text?: string;
  /** Whose method it is; otherwise the nearest component above that has one of this name. */
  on?: ComponentRef<Component>;
}

/** For fields that call a method: `component(Toggle, { clicks: [click('clickSwitch')] })`. */
export function click(method: string, { text, on }: Clicked = {}): ClickSource {
  return { kind: 'click', method, text, on };
}

/** Calls a method of the screen when it is tapped. */
export function button(method: string, { text, on, ...fields }: Clicked & Fields<Button> = {}): ComponentSource {
  return component(Button, { clicks: [click(method, { text, on })], ...fields });
}
