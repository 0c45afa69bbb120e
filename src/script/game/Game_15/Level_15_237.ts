import { register, type Skeleton } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** A word, and what it becomes with the states of the story; a later state overrules. */
type Word = readonly [string, ...(readonly [state: string, word: string])[]];

/** Each slot wears a picture whose name joins its words. */
export const features: Readonly<Record<string, { slot: string; words: readonly Word[] }>> = {
  LianBu: {
    slot: '大脸正常表情无妆无光',
    words: [
      ['大脸', ['5', '小脸']],
      ['待机表情', ['11', '正常表情']],
      ['无妆', ['1', '有妆']],
      ['有光', ['9', '无光']],
    ],
  },
  ShouBu: {
    slot: '瘦妖娆手棉袄散发',
    words: [
      ['胖妖娆手', ['5', '瘦妖娆手']],
      ['汉服', ['2', '棉袄'], ['3', '汉服']],
      ['散发', ['6', '梳发']],
    ],
  },
  YiFu: { slot: '汉服', words: [['花袄', ['3', '汉服']], ['大肚', ['12', '']]] },
  ShouLian: { slot: '大脸头发散开', words: [['大脸头发', ['5', '小脸头发']], ['散开', ['6', '梳起']]] },
};

/** Twelve things keep a holiday picture from being beautiful. */
export class Level_15_237 extends RuleScript {
  AniNode: Skeleton | null = null;
  private readonly changed = new Map<Word, string>();

  protected readonly rules: readonly Rule[] = [
    ...Object.entries(features).map(([on, { slot, words }]) => ({
      on,
      do: () => void this.AniNode?.setAttachment(slot, words.map((word) => this.now(word)).join('')),
    })),
  ];

  /** What has changed stays so, whatever becomes of its state. */
  private now(word: Word): string {
    const [first, ...changes] = word;
    const change = changes.findLast(([state]) => this.has(state));
    if (change) this.changed.set(word, change[1]);
    return this.changed.get(word) ?? first;
  }
}
register({ Level_15_237 });
