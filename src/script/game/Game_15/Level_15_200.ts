/*
 * Turns named events into speech and changes of look for two puppets. The two speaking events both
 * end in answer, which plays the line and then decides whether the level goes on or is lost; the
 * other rules added here only change looks. Many of the pictures are not fixed names but functions
 * of the level, so the same event can dress a puppet differently depending on the marks collected
 * so far.
 */
import { register } from '#engine';
import { HandOutScript } from '../schemes/HandOutScript';
import { by } from '../script/looks';
import { switched } from '../script/pose';
import { fieldOf, type Rule } from '../script/RuleScript';

/** The heroine and her rival, each with her bubble. */
const nvzhu = { name: 'nvzhu', bubble: '左SayNode', talks: by('2', 'bai_sh', 'hei_sh') };
/**
 * Her talking clip does not depend on what she was given, but it is still a function, so that
 * answer can call talks on either of the two alike.
 */
const nvpei = { name: 'nvpei', bubble: '右SayNode', talks: () => 'shuohua' };

/** A kitchen maid and a lady are given things, and say what they think of them. */
export class Level_15_200 extends HandOutScript {
  protected override readonly uses = 14;

  protected override readonly rules: readonly Rule[] = [
    ...this.dealing,
    { on: '女主说话_', do: ({ payload }) => this.answer(nvzhu, payload) },
    { on: '女配说话_', do: ({ payload }) => this.answer(nvpei, payload) },
    {
      on: '女主变瘦',
      look: {
        wears: {
          nvzhu: {
            淡雅素装瘦: '破衣服瘦',
            淡雅素装小臂瘦: '破衣服小臂瘦',
            害羞头: by('bai', '脸瘦白', '脸瘦黑'),
            拿东西小臂瘦白: by('bai', '拿东西小臂瘦白', '拿东西小臂瘦黑'),
            下垂胳膊瘦白: by('bai', '下垂胳膊瘦白', '下垂胳膊瘦黑'),
            身体瘦白: by('bai', '身体瘦白', '身体瘦黑'),
          },
        },
      },
    },
    {
      on: '女主淡雅素装',
      look: {
        wears: {
          nvzhu: {
            淡雅素装瘦: by('shou', '淡雅素装瘦', '淡雅素装胖'),
            淡雅素装小臂瘦: by('shou', '淡雅素装小臂瘦', '淡雅素装小臂胖'),
          },
        },
      },
    },
    {
      on: '女配华丽衣服',
      look: {
        wears: {
          nvpei: {
            待机衣服小臂瘦: by('3', '华丽衣服小臂胖', '华丽衣服小臂瘦'),
            华丽外衣瘦: by('3', '华丽外衣胖', '华丽外衣瘦'),
            待机内衣瘦: by('3', '华丽内衣胖', '华丽内衣瘦'),
          },
        },
      },
    },
    {
      on: '女配书信',
      look: {
        wears: {
          nvpei: {
            待机衣服小臂瘦: by('3', '薄纱小臂胖', '薄纱小臂瘦'),
            华丽外衣瘦: by('3', '薄纱外衣胖', '薄纱外衣瘦'),
          },
        },
      },
    },
    {
      on: '失败',
      look: {
        bones: {
          nvzhu: {
            女主失败瘦白: true,
            眼泪1: true,
            ...switched(false, '身体胖白', '下垂胳膊瘦白', '头发后', '女主整齐头发', '害羞头', '拿东西小臂瘦白'),
            ...switched(false, '淡雅素装胖', '淡雅素装小臂瘦', '雀斑', '簪子', '张嘴状态黑', '女主待机表情白', '乌青'),
          },
        },
        wears: {
          nvzhu: {
            // The name is put together from two marks: with 'shou' but without 'bai' it becomes
            // 女主失败瘦黑, with neither 女主失败胖黑.
            女主失败瘦白: () => `女主失败${this.has('shou') ? '瘦' : '胖'}${this.has('bai') ? '白' : '黑'}`,
          },
          nvpei: { 待机表情: '得意表情' },
        },
      },
    },
    {
      on: '成功',
      look: {
        bones: {
          nvzhu: { 男主楼人手: true, 男主投影: true, 男主: true, ...switched(false, '女主待机表情白', '女主整齐头发') },
        },
        wears: { nvzhu: { 害羞头: '害羞头' }, nvpei: { 待机表情: '生气表情' } },
      },
    },
  ];

  /** "女主说话_true_…": with the right thing the next one comes; a wrong one loses the heroine the level. */
  private async answer({ name, bubble, talks }: typeof nvzhu, payload: string): Promise<void> {
    this.play(name, talks(this));
    // In 女主说话_true_X field 2 is X, the line to speak, and field 1 is the verdict. The length that
    // comes back times everything below, so the clip, the verdict and the loss all wait for the
    // end of the line.
    const seconds = await this.startLine(bubble, fieldOf(payload, 2));
    this.scheduleOnce(() => {
      this.play(name, 'daiji');
      if (name === 'nvzhu') this.puppet(name)?.setBone('古筝', false);
    }, seconds);
    // The verdict is compared as text, so anything other than 'true' counts as wrong. For the
    // rival a wrong thing has no consequence in this method.
    if (fieldOf(payload, 1) === 'true') this.useItem(seconds, () => this.touches(true));
    else if (name === 'nvzhu') this.scheduleOnce(() => this.lose(), seconds);
  }
}
register({ Level_15_200 });
