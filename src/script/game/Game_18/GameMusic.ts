/*
 * Leads the music quiz by payloads that arrive on one event. A `choseCard_` payload opens a
 * question and stores the card and its right option; a `checkIsWin_` payload closes it and runs
 * the list that follows the answer. In between, the help button can offer a video and then colour
 * the right option, for which it needs the stored card and option.
 */
import { Button, Label, register, type Node } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Listener } from '#script/common/Listener';
import { offerVideo, reportAd } from '#script/common/offer';
import { LevelBase } from '../LevelBase';
import { LevelPre_18 } from './LevelPre_18';

const RIGHT_ANSWER = 0x2ecc40;

/** The music quiz: each chosen card asks, and the money decides after the last one. */
export class GameMusic extends Listener {
  keyBtn: Node | null = null;
  clicks: number[] = [];
  /** The number of the right option of the current card. */
  keyIdx = -1;
  musicId: number | null = null;

  override onLoad(): void {
    this.listenTo(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, this.finish);
  }

  override start(): void {
    this.keyBtn?.getComponent(Button)?.clicks.push({ component: this, method: 'clickBtnKey' });
  }

  finish(payload: unknown): void {
    if (typeof payload !== 'string') return;
    // Only the exact ending `true` counts as right: `checkIsWin_true` does, anything else is
    // judged as wrong.
    if (payload.includes('checkIsWin')) this.judge(payload.split('checkIsWin_')[1] === 'true');
    else if (payload.includes('choseCard_')) this.ask(Number(payload.split('choseCard_')[1]));
  }

  private judge(isRight: boolean): void {
    const level = LevelBase.current();
    if (!(level instanceof LevelPre_18)) return;
    if (this.keyBtn) this.keyBtn.active = false;
    let list = isRight ? 'answerRight' : 'answerError';
    // After the last card the money replaces the answer: with a `keyNum` of 5, the fifth answer
    // runs `winAniGame` or `overAniGame`, whether it was right or wrong itself.
    if (this.clicks.length === level.interJson?.keyNum) list = level.getIsWin() ? 'winAniGame' : 'overAniGame';
    level.runList(list, level.node);
  }

  private ask(card: number): void {
    const level = LevelBase.current();
    if (this.keyBtn) this.keyBtn.active = true;
    const bubble = this.node.child('sayNode3');
    if (bubble) bubble.active = false;
    this.musicId = card;
    this.clicks.push(card);
    const keys = level instanceof LevelPre_18 ? level.interJson?.musicKeys : undefined;
    // Cards count from 1 and the keys from 0, so card 2 reads `musicKeys[1]`. Without a key the
    // option is -1.
    this.keyIdx = Number(keys?.[card - 1] ?? -1);
  }

  clickBtnKey(): void {
    reportAd('广告开始', '查看答案');
    offerVideo({
      label: '查看答案',
      reward: () => {
        reportAd('广告完成', '查看答案');
        // For card 2 with the right option 3 this looks for `ans2_3` inside `choseUI_2`.
        const option = this.node.child(`choseUI_${this.musicId}`)?.find(`ans${this.musicId}_${this.keyIdx}`);
        const label = option?.children[0]?.findComponent(Label);
        if (label) label.node.color = RIGHT_ANSWER;
      },
    });
  }
}

register({ GameMusic });
