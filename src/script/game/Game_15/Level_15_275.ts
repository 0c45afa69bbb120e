/*
 * Payloads drive the waves: 下一题 raises the question number, shows its two signs and slides the
 * boards in, and 撤回 slides them out. Other payloads bring groups of zombies up, change their gear
 * or send them off, and 魅惑 ends in the win. A revival keeps the question number and undoes what
 * the wrong answer to that question changed.
 */
import { register, Skeleton, tween } from '#engine';
import { wear, type Look } from '../script/looks';
import { pose, type Pose } from '../script/pose';
import { RuleScript, type Rule } from '../script/RuleScript';

const boards = [
  { name: '牌子1', sign: '左_', inside: -335, outside: -800 },
  { name: '牌子2', sign: '右_', inside: 335, outside: 800 },
];

/** What a wrong answer has changed, by its question. */
const before: Readonly<Record<number, Look>> = {
  1: { show: ['右_1'] },
  2: { show: ['右_2'] },
  3: { show: ['左_3'] },
  4: { show: ['左_4', '步兵僵尸'], hide: ['步兵僵尸举盾'] },
  5: { show: ['左_5'], bones: { wandou: { 豌豆戴头盔: false, 葵花戴头盔: false } } },
  6: { show: ['右_6'] },
  7: { show: ['右_7', '左_7'], bones: { wandou: { 豌豆侧: false, 豌豆根: true, 豌豆头: true } } },
};
/** Who comes down again, and how far. */
const besiegers: Readonly<Record<number, readonly [group: string, y: number]>> = {
  1: ['吗喽僵尸', 0],
  2: ['吗喽僵尸', 0],
  3: ['步兵僵尸', 0],
  4: ['步兵僵尸', 0],
  6: ['feihudui', 30],
};

/** Zombies come in waves, and the right one of two signs turns each away. */
export class Level_15_275 extends RuleScript {
  /** The question that is asked. */
  jishu = 0;

  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', do: () => this.revive() },
    {
      on: '下一题',
      do: () => {
        // The number must rise before the signs are chosen. It starts at 0, so the first call
        // shows 左_1 and 右_1 and hides the other signs.
        this.jishu += 1;
        this.xianshi();
        this.slide('inside');
      },
    },
    { on: '撤回', do: () => this.slide('outside') },
    { on: '吗喽僵尸', do: () => void this.enter('伸手', 'malou', '吗喽僵尸', 1.8) },
    { on: '哭', do: () => void this.weep() },
    {
      on: '步兵僵尸',
      do: () => {
        // The group becomes active when the hands are done, 1.6 seconds later, and after that the
        // shield bone is switched off.
        void this.enter('伸手1', 'bubing', '步兵僵尸', 1.6).then(() => this.all('步兵僵尸', { bones: { 防弹盾牌: false } }));
      },
    },
    { on: '磁铁', do: () => this.all('步兵僵尸', { wears: { 头盔揪起来: '头盔揪起来' } }) },
    { on: '举盾', look: { hide: ['步兵僵尸'], show: ['步兵僵尸举盾'] }, do: () => this.all('步兵僵尸举盾', { bones: { 枪: false } }) },
    { on: '放下枪', look: { show: ['步兵僵尸'] }, do: () => this.all('步兵僵尸', { bones: { 枪: false } }) },
    { on: '魅惑', do: () => void this.charm() },
  ];

  xianshi(): void {
    for (const { name, sign } of boards) {
      for (const each of this.gN(name)?.children ?? []) each.active = each.name === `${sign}${this.jishu}`;
    }
  }

  private slide(to: 'inside' | 'outside'): void {
    for (const board of boards) {
      const node = this.gN(board.name);
      if (node) tween(node).to(0.5, { x: board[to] }).start();
    }
  }

  /** Everybody of a group. */
  private all(group: string, change: Pose): void {
    for (const each of this.gN(group)?.children ?? []) pose(each.getComponent(Skeleton), change);
  }

  /** First their hands come out of the ground. */
  private async enter(hands: string, animation: string, group: string, seconds: number): Promise<void> {
    // The hands are made active before their animation is played, and make way for the group when
    // the time is up.
    this.gNa(hands, true);
    this.all(hands, { plays: { once: animation } });
    await this.wait(seconds);
    this.gNa(hands, false);
    this.gNa(group, true);
  }

  private async weep(): Promise<void> {
    const group = this.gN('吗喽僵尸');
    this.all('吗喽僵尸', { plays: 'putong_ku' });
    // The last child gets its own animation. This must come after the call for the whole group,
    // which would otherwise replace it.
    pose(group?.children.at(-1)?.getComponent(Skeleton) ?? null, { plays: 'qizi_ku' });
    await this.wait(3.8);
    // The move is relative, so the group ends 1000 above where it stood. The revival sets an
    // absolute y to bring it back.
    if (group) tween(group).by(0.5, { y: 1000 }).start();
  }

  private async charm(): Promise<void> {
    const giants = this.gN('巨人');
    this.all('巨人', { plays: 'bei' });
    if (giants) tween(giants).by(1.5, { y: 800 }).start();
    // The wait is as long as the tween, so the win comes when the giants have covered their 800.
    await this.wait(1.5);
    this.win();
  }

  private revive(): void {
    const { jishu } = this;
    this.startTime();
    this.touches(true);
    // Questions 5 and 7 have no besiegers. The empty group name then skips the move.
    const [group = '', y = 0] = besiegers[jishu] ?? [];
    const besieger = group && this.gN(group);
    if (besieger) besieger.y = y;
    // Question 3 also puts back the helmet attachment that the 磁铁 rule changed.
    if (jishu === 3) this.all('步兵僵尸', { wears: { 头盔揪起来: '头盔戴' } });
    if (before[jishu]) wear(this, before[jishu]);
    const pea = jishu === 7 && this.gN('wandou');
    // White takes away any tint.
    if (pea) pea.color = 0xffffff;
  }
}
register({ Level_15_275 });
