import { Label, type Node } from '#engine';
import { RuleScript, type Rule } from './RuleScript';

/** A script whose level writes a text letter by letter: a notice, a note, a message. */
export abstract class TypingScript extends RuleScript {
  textLabel: Node | null = null;
  /** Letters a second. */
  typingSpeed = 3;
  content = '';
  currentIndex = 0;
  typingFinish = false;

  /** For the table of rules. */
  protected readonly typing: Rule<this> = { on: '提示字', do: () => this.typewriterEffect() };

  /** Asked again it goes on as it does: a text is written once. */
  typewriterEffect(): void {
    if (!this.typingFinish && this.content) this.schedule(this.typeNextCharacter, 1 / this.typingSpeed);
  }

  private readonly typeNextCharacter = (): void => {
    const label = this.textLabel?.getComponent(Label);
    if (label) label.text += this.content.charAt(this.currentIndex);
    this.currentIndex += 1;
    this.typingFinish = this.currentIndex >= this.content.length;
    if (this.typingFinish) this.unschedule(this.typeNextCharacter);
  };
}
