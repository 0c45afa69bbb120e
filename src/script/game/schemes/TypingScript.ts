import { Label, type Node } from '#engine';
import { typeText } from '../speech/typing';
import { RuleScript, type Rule } from '../script/RuleScript';

/** A script whose level writes a text letter by letter: a notice, a note, a message. */
export abstract class TypingScript extends RuleScript {
  textLabel: Node | null = null;
  /** Letters a second. */
  typingSpeed = 3;
  content = '';
  private hasBegun = false;

  /** For the table of rules. */
  protected readonly typing: Rule = { on: '提示字', do: () => this.typewriterEffect() };

  /** Asked again it goes on as it does: a text is written once. */
  typewriterEffect(): void {
    const label = this.textLabel?.getComponent(Label);
    if (label && !this.hasBegun) typeText(this, label, this.content, this.typingSpeed);
    this.hasBegun = true;
  }
}
