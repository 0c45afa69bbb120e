import type { Component } from '#engine';
import { holds, type Terms } from './conditions';
import { LevelScript } from './LevelScript';
import { wear, type Look } from './looks';

/** What a rule's action gets to know. */
export interface Heard {
  /** The whole word, and what follows the part that the rule waits for. */
  payload: string;
  rest: string;
  sender: Component | null;
  /** How often the rule has acted, this time included. */
  nth: number;
}

/** One thing that the script adds to its level: when, under which condition, and what then. */
export interface Rule<S extends LevelScript = LevelScript> {
  /** A word that the payload contains, */
  on?: string;
  /** or that it is. Without either the rule is tried in every step of the game. */
  is?: string;
  if?: Terms | ((script: S) => boolean);
  /** Acts only the first time. */
  once?: boolean;
  /** Changes how things look. */
  look?: Look;
  /** Later rules wait until this is through with what it awaits. */
  do?: (script: S, heard: Heard) => void | Promise<void>;
  /** The rules below do not hear this payload any more. */
  ends?: boolean;
}

/** A level script that is a table of rules, tried in order. */
export abstract class RuleScript extends LevelScript {
  protected abstract readonly rules: readonly Rule<this>[];
  private readonly times = new Map<Rule<this>, number>();

  protected override finish(payload: string, sender: Component | null): void {
    const heard = this.rules.filter(({ on, is }) => (is !== undefined ? payload === is : on !== undefined && payload.includes(on)));
    void this.follow(heard, payload, sender);
  }

  override update(): void {
    for (const rule of this.rules) {
      if (rule.on === undefined && rule.is === undefined && this.applies(rule)) {
        void this.obey(rule, { payload: '', rest: '', sender: null });
      }
    }
  }

  private async follow(rules: readonly Rule<this>[], payload: string, sender: Component | null): Promise<void> {
    for (const rule of rules) {
      if (!this.applies(rule)) continue;
      const word = rule.on ?? rule.is ?? '';
      const waits = this.obey(rule, { payload, rest: payload.split(word)[1] ?? '', sender });
      // Rules that wait for nothing all act within the step that raised the word.
      if (waits) await waits;
      if (rule.ends || !this.isValid) return;
    }
  }

  private applies(rule: Rule<this>): boolean {
    if (rule.once && this.times.has(rule)) return false;
    return typeof rule.if === 'function' ? rule.if(this) : holds(rule.if, this.story);
  }

  private obey(rule: Rule<this>, heard: Omit<Heard, 'nth'>): void | Promise<void> {
    const nth = (this.times.get(rule) ?? 0) + 1;
    this.times.set(rule, nth);
    if (rule.look) wear(this, rule.look);
    return rule.do?.(this, { ...heard, nth });
  }
}

/** The n-th field of a word that is cut at each "_", from 0 on. */
export const fieldOf = (payload: string, n: number): string => payload.split('_')[n] ?? '';
