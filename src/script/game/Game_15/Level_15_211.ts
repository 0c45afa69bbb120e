/*
 * Takes a squad up a house floor by floor, with louceng as the key into the table of floors. On
 * each floor greet lets the resident speak and then offers the button, and updateGame has the
 * floor judged. A passed floor runs its leads list, or wins if it has none; answer then speaks for
 * the resident, counts one floor up and runs the climb. A failed floor ends in gas, or on the top
 * floor in one of two arrests.
 */
import { register } from '#engine';
import { holds } from '../script/conditions';
import { FloorScript, type Floor } from '../schemes/FloorScript';
import { wear, type Look } from '../script/looks';
import { switched } from '../script/pose';
import type { Rule } from '../script/RuleScript';
import type { StoryScript } from '../script/StoryScript';

/**
 * Floor 4 has no who: its line is still spoken, but no figure is animated for it and answer would
 * have nothing to say.
 */
interface Room extends Floor {
  says: string;
  bubble: string;
  /** Whoever moves when he speaks: how he greets, and what he knows of the one who is looked for. */
  who?: { name: string; greets: string; answers: string; line: string; then?: Look };
}

/** How the residents look before anybody has helped them. Some of it is seen only when the gas has got them. */
const freshFaces: Readonly<Record<1 | 2 | 3, Look>> = {
  1: {
    plays: { yilou: 'daiji' },
    later: { wears: { yilou: { 正常闭嘴: '正常尖牙嘴' } }, bones: { yilou: switched(false, '正常痕迹', '中毒痕迹') } },
  },
  2: {
    plays: { erlou: 'daiji' },
    later: { wears: { erlou: { 正常创可贴: '正常小嘴巴' } }, bones: { erlou: { 正常美瞳: false } } },
  },
  3: {
    plays: { sanlou: 'daiji' },
    later: {
      wears: { sanlou: { 正常一字眉: '正常一字眉' } },
      bones: {
        sanlou: {
          ...switched(true, '正常长耳朵', '中毒长耳朵'),
          ...switched(false, '正常头发', '正常耳骨钉', '中毒头发', '中毒耳骨钉'),
        },
      },
    },
  },
};

/**
 * The functions below stand in the looks in place of a fixed name, so the face can depend on the
 * states held.
 */
type Story = Pick<StoryScript, 'has'>;

/** What the gas leaves of a disguise. */
const torn = (story: Story) => (story.has('4') && !story.has('创可贴') ? '中毒缝合线' : '中毒小嘴巴');
/**
 * The razor is asked about first and decides even if state 6 is held too. With neither, the single
 * brow stays.
 */
const brows = (story: Story) =>
  story.has('剃须刀') ? '中毒眉茬' : story.has('6') ? '中毒正常眉毛' : '中毒一字眉';

/** A squad looks for the man with the milk, and everybody in the house has something to hide. */
export class Level_15_211 extends FloorScript {
  /**
   * In floors 1 to 3, again removes the states in needs together with the cover, and puts the
   * fresh face back, so a replay starts with nothing solved. On floor 4 it removes 糖 and 衣服, which
   * choose the kind of arrest, but not 7.
   */
  protected readonly floors: Readonly<Record<number, Room>> = {
    1: {
      door: '一楼门',
      needs: { has: ['1', '2'] },
      leads: '询问一楼',
      says: '我嘞个豆！',
      bubble: '一楼伪人SayNode',
      who: {
        name: 'yilou',
        greets: 'jian_sh',
        answers: 'zc_sh',
        line: '没见过',
        then: { later: { wears: { yilou: { 正常闭嘴: '正常齐牙嘴' } } } },
      },
      cover: '闭嘴',
      uncovered: { wears: { yilou: { 正常闭嘴: '正常尖牙嘴' } } },
      caught: { clip: '男中毒', look: { plays: { yilou: 'du' } } },
      again: {
        show: ['一楼门', '厨房门', '双击嘴巴', '锉刀', '右滑厨房门', '马克笔', '马克笔笔筒里'],
        hide: ['磨牙', '画脸', '完整马克笔'],
        removes: ['1', '2', '闭嘴'],
        also: [freshFaces[1]],
      },
    },
    2: {
      door: '二楼门',
      needs: { has: ['3', '4'] },
      leads: '询问',
      says: '糟糕，这里也不安全！',
      bubble: '二楼伪人SayNode',
      who: { name: 'erlou', greets: 'shuohua', answers: 'shuohua', line: '我刚搬来，没见过' },
      cover: '创可贴',
      uncovered: { wears: { erlou: { 正常创可贴: '正常小嘴巴' } } },
      caught: { clip: '男中毒', look: { plays: { erlou: 'du' }, later: { wears: { erlou: { 中毒小嘴巴: torn } } } } },
      again: {
        show: ['二楼门', '美瞳', '创可贴', '浴室门', '右滑浴室门', '下滑二楼抽屉'],
        hide: ['二楼抽屉拉开', '抽屉针线', '针线'],
        removes: ['3', '4', '创可贴'],
        also: [freshFaces[2]],
      },
    },
    3: {
      door: '三楼门',
      needs: { has: ['5', '6'] },
      leads: '询问',
      says: '这群烦人的家伙！',
      bubble: '三楼伪人SayNode',
      who: { name: 'sanlou', greets: 'shuohua', answers: 'shuohua', line: '没有印象' },
      cover: '头发',
      uncovered: { bones: { sanlou: { ...switched(true, '正常长耳朵', '中毒长耳朵'), ...switched(false, '正常头发', '中毒头发') } } },
      caught: { clip: '女中毒', look: { plays: { sanlou: 'du' }, later: { wears: { sanlou: { 中毒一字眉: brows } } } } },
      again: {
        show: ['三楼门', '下滑三楼抽屉', '剃须刀', '耳钉', '滑动头发'],
        hide: ['刮眉刀', '三楼抽屉拉开'],
        removes: ['5', '6', '剃须刀', '头发'],
        also: [freshFaces[3]],
      },
    },
    4: {
      door: '四楼门',
      needs: { has: ['7'] },
      says: '来的正好！',
      bubble: '四楼伪人SayNode',
      again: {
        show: ['四楼门', '右滑浴缸', '浴缸', '耳钉', '衣服', '糖', '四楼伪人'],
        hide: ['暗道', 'toukan'],
        place: { 浴缸: 'initPos' },
        removes: ['糖', '衣服'],
        plays: { niunaigong: 'dou' },
        later: { wears: { niunaigong: { 正常头: '诡异头', 白色身体: '白色身体' } } },
      },
    },
  };

  protected readonly rules: readonly Rule[] = [
    { is: 'startGame', look: { also: Object.values(freshFaces) } },
    { is: '房间伪人说话', do: () => this.greet() },
    { is: 'updateGame', do: () => this.judgeFloor(this.isTop ? this.arrest : '喷毒气') },
    { is: '询问牛奶', do: () => this.answer() },
    {
      is: 'reviveGame',
      look: { opacity: { duqi: 0 }, hide: ['失败'] },
      // The top floor is resumed with a list of its own.
      do: () => this.playFloorAgain(this.isTop ? 'fuhuo4楼' : 'fuhuo'),
    },
    this.typing,
  ];

  /** He who is dressed up is asked first. */
  private get arrest(): string {
    // Read inside the updateGame rule, so it goes by the states held at the moment of judging.
    // Unless both 糖 and 衣服 are there, the plain '抓捕' is used.
    return holds({ has: ['糖', '衣服'] }, this.level) ? '询问牛奶工' : '抓捕';
  }

  private async greet(): Promise<void> {
    const { who, says, bubble } = this.floors[this.louceng] ?? {};
    if (who) this.play(who.name, who.greets);
    // The line's length comes back as soon as it starts, and the wait below keeps the talking pose
    // and the dark room until it is over. Without a line the length is 0 and the button is still
    // offered, so the floor can't get stuck.
    const seconds = says && bubble ? await this.startLine(bubble, says) : 0;
    console.log('执行解禁', seconds);
    await this.wait(seconds);
    if (who) this.play(who.name, 'daiji');
    this.gNa('屋子变暗', false);
    this.offerButton();
  }

  /** Nobody has passed before he has answered. */
  protected override pass({ leads }: Floor): void {
    // louceng is not touched here; answer raises it once the resident has spoken.
    if (leads) this.run(leads);
    else this.win();
  }

  protected override fail(floor: Floor, failure: string): void {
    // Below the top floor the searcher is put back to his idle clip before the failure plays.
    if (!this.isTop) this.play('jiancha', 'daiji');
    super.fail(floor, failure);
  }

  private async answer(): Promise<void> {
    const { who, bubble } = this.floors[this.louceng] ?? {};
    if (who && bubble) {
      this.play(who.name, who.answers);
      await this.say(bubble, who.line);
      this.play(who.name, 'daiji');
      // Only the first resident has this: his mouth changes after he has answered, and
      // freshFaces[1] changes it back on a replay.
      if (who.then) wear(this, who.then);
    }
    // The resident was read from the old number above, so the count may move only now. It has to
    // move before the climb is run, so that a greet after it finds the next floor: from 1 to 2,
    // erlou speaks instead of yilou.
    this.louceng += 1;
    this.run('爬楼');
  }
}
register({ Level_15_211 });
