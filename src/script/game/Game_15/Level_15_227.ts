/*
 * Supplies the crowd scheme with a table of clues and the line spoken after each. The table says
 * how those who fail and those who pass a clue behave, while the base class plays it out. Added
 * here are the touch, the shooting with its bullet holes, and the end of the 木鱼 sound.
 */
import { register } from '#engine';
import { AudioManager } from '#script/manager/AudioManager';
import { CrowdScript, type Clue } from '../schemes/CrowdScript';
import { switched } from '../script/pose';
import type { Rule } from '../script/RuleScript';

interface Habit extends Clue {
  /** What she knows of him. */
  says: string;
}

const BLUSH = '害羞脸红';
const HAT = '帽子';
const TARGET = '枪靶';
const FISH = '木鱼';

/**
 * With satisfies, each entry is checked against Habit while the keys keep their exact names for
 * code that imports the table.
 */
export const habits = {
  樱花: { leavers: 2, passes: { plays: 'yinghua' }, says: '不过敏？你俩走！' },
  游戏机: { leavers: 2, passes: { plays: 'dayouxi' }, says: '游戏都不玩？走！' },
  哑铃: { fails: { plays: 'qiangzhuang' }, passes: { plays: 'shouruo' }, clip: '抖动', says: '举得动？不是他！' },
  鬼怪: { fails: { plays: 'haipa' }, says: '怕鬼？他只怕我！' },
  木鱼: { passes: { plays: 'qiaomuyu' }, clip: FISH, says: '不困？没上过班吧！' },
  帽子: {
    all: { bones: switched(false, HAT) },
    fails: { wears: { 头发: '发际线' } },
    passes: { wears: { 头发: '头发' } },
    says: '他头发…还有吧？',
  },
  领口: {
    fails: { plays: 'zhuang' },
    passes: { plays: 'shou' },
    says: '腹肌？谁家的！',
  },
  摸: { before: 1, after: 1, passes: { plays: 'shou', bones: switched(true, BLUSH) }, says: '不脸红？下一个！' },
  家电杂志: { passes: { plays: 'zazhi' }, says: '家电都不看？走！' },
  射击: { all: { plays: 'qiang' }, after: 1.5, says: '他扔垃圾都歪！' },
  成绩单: { fails: { plays: 'jiangbei' }, says: '第一名？走错门了！' },
  花票: { all: { plays: 'huapiao_2' }, hurries: true, after: 1.5, says: '一提逛街，跑了！' },
} satisfies Record<string, Habit>;

/** A woman looks for her husband among men who all look like him. */
export class Level_15_227 extends CrowdScript<Habit> {
  protected readonly crowd = '伙伴群体';
  protected override readonly edge = 1000;
  /**
   * BLUSH is off here, so the blush that the clue 摸 gives to those who pass does not belong to the
   * calm pose.
   */
  protected readonly calm = { plays: 'daiji', bones: switched(false, BLUSH) };
  protected readonly clues = habits;
  protected override readonly rules: readonly Rule[] = [
    ...this.always,
    { on: '摸', look: { removes: ['脱衣服'] }, do: () => this.play('nv', 'mo', 1) },
    { on: '射击', do: () => this.fire() },
  ];

  protected override comment({ says }: Habit): Promise<void> {
    return this.conclude(says);
  }

  protected override goOnPlaying(): void {
    super.goOnPlaying();
    // Stops the sound by name whichever clue has just ended.
    AudioManager.stopAudioForName(FISH);
  }

  /** Shot after shot hits the target. */
  fire(): void {
    // Not awaited: the holes should come along with the sound, and a sound that fails is merely
    // logged.
    void this.sound('枪').catch(console.error);
    this.gNa(TARGET, true);
    // Holes left from an earlier round are hidden first, then come back 0.1 seconds apart: the
    // first at 0, the third at 0.2. The target goes after 1.5 seconds, as long as the 'after' of
    // the clue 射击.
    this.gN(TARGET)?.children.forEach((hole, i) => {
      hole.active = false;
      this.scheduleOnce(() => (hole.active = true), i * 0.1);
    });
    this.scheduleOnce(() => this.gNa(TARGET, false), 1.5);
  }
}
register({ Level_15_227 });
