import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { DeadlineDuel } from './DeadlineDuel';
import { story } from './story';

/** What the hero thinks when he has seen her. */
export const THOUGHT = '她是飘过来的！稳住，夸她！';

/** A night with a ghost. What the hero thinks is heard once; what he has in his pocket saves him. */
export class Level_23_22 extends DeadlineDuel {
  protected readonly rules: DuelRules = {
    ...story,
    won: 'overGame',
    npc: { talks: 'daiji_sh', rests: 'daiji' },
    hero: { talks: 'daiji_sh', rests: 'daiji' },
    pause: { right: 1, wrong: 0.2, rounds: { 8: 5.5 } },
    heard: [{ round: 7, show: ['上滑口袋'] }],
    revive: [{ music: { 恐怖背景音乐: 0.4 }, opacity: { 手机: 255 }, hide: ['新娘突脸', '双击开关', '手机', '上滑口袋'] }],
    words: this.deeds,
  };

  override npcTalkEnd(): void {
    if (this.levelPre.progress === 0 && !this.gengxinxuanze && !this.isOver) {
      void this.levelPre.showTipInfo({ str: `内心话:${THOUGHT}`, audio: { resUrl: THOUGHT, value: 1 } });
    }
    super.npcTalkEnd();
  }
}

register({ Level_23_22 });
