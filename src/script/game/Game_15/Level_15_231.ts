import { Align, register } from '#engine';
import { Tools } from '#script/common/Tools';
import { RestoreScript } from '../schemes/RestoreScript';
import type { Rule } from '../script/RuleScript';

const LINES = ['看什么看？叫猴哥！', '东西？凭本事抢的！'] as const;

/** A monkey who has an answer to every tap. */
export class Level_15_231 extends RestoreScript {
  /** Whether the first line comes next. */
  hougeSay = true;

  protected readonly rules: readonly Rule[] = [
    {
      on: 'reviveGame',
      do: () => {
        this.goOn({ hide: ['失败'] });
        this.startTime();
      },
    },
    { on: '点击说话', do: () => void this.answer() },
    this.remembering,
  ];

  override start(): void {
    super.start();
    const notice = this.gN('subtitle');
    if (!notice) return;
    Tools.setNodeParent(notice, this.node);
    const align = notice.getComponent(Align);
    if (align) align.bottom = 0;
  }

  private async answer(): Promise<void> {
    const target = this.item('猴哥点击');
    if (!target) return;
    target.isClick = false;
    const line = LINES[this.hougeSay ? 0 : 1];
    this.hougeSay = !this.hougeSay;
    const seconds = await this.startLine('猴哥SayNode', line);
    this.move('_sh');
    await this.wait(seconds);
    this.move('');
    target.isClick = true;
  }

  /** He scratches himself once he itches, and while he does something else he goes on with it. */
  private move(kind: '_sh' | ''): void {
    const { level } = this;
    if (level.isHaveNoStates(['1', '2', '3'])) this.play('houge', `daiji${kind}`);
    else if (this.has('4')) this.play('houge', `naoyang${kind}`);
  }
}
register({ Level_15_231 });
