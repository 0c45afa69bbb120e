/*
 * Gives CheckInScript its timings and five visitors with their lines and animations, and adds no
 * logic of its own.
 */
import { register } from '#engine';
import { CheckInScript, type Desk, type Visitor } from '../schemes/CheckInScript';

/** The gate of a playground for children. Not everybody who says so is one. */
export class Level_15_131 extends CheckInScript {
  protected readonly desk: Desk = {
    card: 1.5,
    admitted: { fades: 1, over: 2, stays: true },
    refused: { fades: 1.5, over: 4 },
  };

  /**
   * Three visitors give thanks in the same words; two of them add a second string that tells their
   * versions apart. A secret names the node that gives the visitor away, and visitors without one
   * have nothing to uncover.
   */
  protected readonly visitors: readonly Visitor[] = [
    { opens: '叔叔好，我今年六岁！', thanks: '谢谢叔叔！', refused: '呜…我真的六岁！', cross: 'shengqi' },
    { opens: '人家今年…三岁半嘛~', thanks: '嘿嘿，滑梯我来啦！', refused: '我这叫童心未泯！', cross: 'shengqi' },
    {
      opens: '呼——我七岁，刚换牙。',
      thanks: '谢了啊，哥们儿！',
      refused: '唉，半天假白请了！',
      cross: 'shengqi',
      secret: { node: '左滑烟', with: 'line' },
    },
    {
      opens: '呜呜呜！（里面好闷）',
      thanks: ['谢谢叔叔！', '谢谢叔叔！闷'],
      refused: '可我妈妈在里面…',
      pleased: 'keai',
      cross: 'shiluo',
      secret: { node: '上滑兔耳', with: 'line' },
    },
    {
      opens: '宝宝四岁，皮肤超好！',
      thanks: ['谢谢叔叔！', '谢谢叔叔！老'],
      refused: '美颜充了会员的！',
      cross: 'shengqi',
      secret: { node: '双击手机', with: 'buttons' },
    },
  ];
}
register({ Level_15_131 });
