import { Label, register, type Node } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { typeText } from '../speech/typing';
import { Level_23_Base } from './Level_23_Base';

/** Right replies are paid, while a text is written that somebody's hand covers in part. */
export class Level_23_15 extends Level_23_Base {
  textLabel: Node | null = null;
  /** Letters a second. */
  typingSpeed = 3;
  content = '';

  protected readonly rules: DuelRules = {
    clipsByText: true,
    npc: { rests: 'daiji' },
    hero: {},
    money: 'untilWrong',
    pause: { right: 2, wrong: 0 },
    heard: [{ round: 6, show: ['下滑左手'] }],
    reply: [{ hide: ['npcTalk'] }],
    right: [{ sounds: { xuandui: 1 }, runs: ['updateMoeny'] }],
  };

  override start(): void {
    super.start();
    const label = this.textLabel?.getComponent(Label);
    if (!label) return;
    label.text = '';
    typeText(this, label, this.content, this.typingSpeed);
  }
}

register({ Level_23_15 });
