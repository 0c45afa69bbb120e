/*
 * Works through an ordered list of things, with this.count as the index of the current one. A use
 * that ends in '-1' shows the mark node named after that thing plus '1', and rewinding hides those
 * marks. restore gives touches back and dresses both figures, with further changes for the states
 * 9, 10 and 13.
 */
import { register } from '#engine';
import { UIManager } from '#script/manager/UIManager';
import { wear } from '../script/looks';
import { RevealScript } from '../schemes/RevealScript';

/** Nobody marks what happened to this one. */
const SECRET = '魔道传承';
const things = [
  ...['高阶功法', '低阶功法', SECRET, '红油馄饨', '荷花酥', '藤条', '刀'],
  ...['天灾应对史', '面罩', '红色发带', '护魂丹', '熏香', '花护甲灵衣', '黑色夜行衣'],
] as const;

/** A master and his disciple pack for an examination. */
export class Level_15_206 extends RevealScript {
  protected override onUse(result: string): void {
    // Past the end of the list this is undefined, and the check below then shows nothing.
    const thing = things[this.count];
    if (result === '-1' && thing && thing !== SECRET) this.gNa(`${thing}1`, true);
  }

  /** They keep what they have earned. */
  protected restore(): void {
    this.touches(true);
    UIManager.ins.enabledClick(true);
    wear(this, {
      hide: ['失败'],
      wears: {
        zuoren: { 师尊白衣身体: '师尊白衣身体', 师尊发型初始: '师尊发型初始', 师尊白衣胳膊待机: '师尊白衣胳膊待机' },
        youren: { 徒弟发型初始: '徒弟发型初始', 黑衣: '黑衣', 徒弟白衣胳膊待机: '徒弟黑衣胳膊待机' },
      },
      bones: { zuoren: { 高阶功法: false }, youren: { 徒弟面罩: false, 魔道传承: false } },
      also: [
        {
          if: { has: ['9'] },
          bones: { youren: { 徒弟面罩: true } },
          wears: { youren: { 徒弟发型初始: '徒弟发型束起' } },
        },
        { if: { has: ['10'] }, wears: { zuoren: { 师尊发型初始: '师尊发型束起' } } },
        { if: { has: ['13'] }, wears: { youren: { 黑衣: '白衣', 徒弟白衣胳膊待机: '徒弟白衣胳膊待机' } } },
      ],
    });
  }

  protected override onRewound(): void {
    this.hideMarks(things, '1');
  }
}
register({ Level_15_206 });
