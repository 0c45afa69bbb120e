import type { Component } from '#engine';
import type { LevelPre_15 } from '../Game_15/LevelPre_15';
import type { StoryLevel } from '../story/StoryLevel';
import { holds, type Condition } from './conditions';
import { wear, type Look } from './looks';
import { heard, hears, isLast, type Heard, type Reply } from './rules';
import { StoryScript } from './StoryScript';

/** How often the rule has acted, this time included. */
interface Counted extends Heard {
  nth: number;
}

/** One thing that the script adds to its level: when, under which condition, and what then. */
export interface Rule extends Reply<Counted> {
  if?: Condition;
  /** Acts only the first time. */
  once?: boolean;
  /** Changes how things look. */
  look?: Look;
}

/**
 * A level script that is a table of rules, tried in order. A rule without a word is tried in every step of the game.
 */
export abstract class RuleScript<L extends StoryLevel = LevelPre_15> extends StoryScript<L> {
  protected abstract readonly rules: readonly Rule[];
  private readonly times = new Map<Rule, number>();

  protected override finish(payload: string, sender: Component | null): void {
    void this.follow(this.rules.filter((rule) => hears(rule, payload)), payload, sender);
  }

  override update(_dt?: number): void {
    for (const rule of this.rules) {
      if (rule.on === undefined && rule.is === undefined && this.applies(rule)) void this.obey(rule, '', null);
    }
  }

  private async follow(rules: readonly Rule[], payload: string, sender: Component | null): Promise<void> {
    for (const rule of rules) {
      if (!this.applies(rule)) continue;
      const waits = this.obey(rule, payload, sender);
      // Rules that wait for nothing all act within the step that raised the word.
      if (waits) await waits;
      if (!this.isValid || isLast(rule, heard(rule, payload, sender))) return;
    }
  }

  private applies(rule: Rule): boolean {
    return !(rule.once && this.times.has(rule)) && holds(rule.if, this.level);
  }

  private obey(rule: Rule, payload: string, sender: Component | null): void | Promise<void> {
    const nth = (this.times.get(rule) ?? 0) + 1;
    this.times.set(rule, nth);
    if (rule.look) wear(this, rule.look);
    return rule.do?.({ ...heard(rule, payload, sender), nth });
  }
}

/** The n-th field of a word that is cut at each "_", from 0 on. */
export const fieldOf = (payload: string, n: number): string => payload.split('_')[n] ?? '';
