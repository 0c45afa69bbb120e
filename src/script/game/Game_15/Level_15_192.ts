/*
 * Lists four visitors as data for VisitorScript; a replay hides the ending of the visit and, for
 * the first three, shows the item in question again.
 */
import { register } from '#engine';
import { VisitorScript, type Visit } from '../schemes/VisitorScript';

/** The night shift at the desk of a hotel for monsters. */
export class Level_15_192 extends VisitorScript {
  protected override readonly theme = ['恐怖关卡背景音乐', 1] as const;

  protected readonly visits: readonly Visit[] = [
    { again: { hide: ['结局1'], show: ['烧鸡'] } },
    { appears: '第二个', enters: '第二个进场', again: { hide: ['结局2'], show: ['果酱'] } },
    {
      appears: '第三个',
      enters: '第三个进场',
      again: { hide: ['结局3'], show: ['别针'], bones: { qiqiuren: { 别针: true } } },
    },
    { appears: '第四个', enters: '第四个进场', again: { hide: ['结局4'] } },
  ];
}
register({ Level_15_192 });
