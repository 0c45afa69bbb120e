/*
 * Runs a prize wheel from click to complaint. clickBtnStart calms the couple and starts
 * circleAnim, which draws a gift and turns the wheel; reward then flies the icon to its place, and
 * give shows what the gift does. The steps follow each other through tween callbacks, and inAnim
 * turns clicks away while the wheel is turning. pipeState is shared by the rules and give, and
 * putPipe reads it to choose the attachment.
 */
import { register, tween, type Node, type Skeleton, type Vec2 } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { UIManager } from '#script/manager/UIManager';
import { wear, type Look } from '../script/looks';
import { pose, switched, type Pose } from '../script/pose';
import { RuleScript, type Rule } from '../script/RuleScript';

interface Gift {
  name: string;
  /** Where its icon flies to: a thing of that name, or a place. */
  to?: Vec2 | string;
  /** What of it the player can touch then. */
  touch?: string;
  complaint: string;
  clip: string;
  look?: Look;
  /** How the couple looks with it. */
  couple?: Pose;
}

/** What drinks and breathes hang from, taken by their mouths and put down again. */
const PIPES: Readonly<Record<number, readonly [on: string, off: string]>> = {
  1: ['氧气面罩1', '氧气面罩2'],
  2: ['饮水桶管子1', '饮水桶管子2'],
  3: ['飞天毛子管子1', '飞天毛子管子2'],
};

/**
 * Hidden at the start and shown again by the gift that brings them.
 */
const OUTFITS = ['奶本命年帽子扭头状态', '奶本命年套装', '奶本命年衣服袖子', '爷本命年帽子扭头状态', '爷本命年套装'];

/** In the order of the wheel's fields. */
const GIFTS: readonly Gift[] = [
  {
    name: '毛坯房',
    to: { x: 0, y: 438 },
    complaint: '搞什么啊，这能住人吗',
    clip: '21',
    look: { show: ['毛坯房'], hide: ['房子旧'] },
  },
  {
    name: '女康复师',
    touch: '女康复师区域',
    complaint: '我这身子骨，一动可就散架了',
    clip: '31',
    look: { show: ['女康复师'] },
  },
  { name: '米面油', complaint: '打发叫花子呢', clip: '71', look: { show: ['米面油'] } },
  { name: '风扇', complaint: '还嫌我们不够冷啊', clip: '51', look: { show: ['风扇'] } },
  { name: '收音机', complaint: '这年头谁还听收音机啊', clip: '61', look: { show: ['收音机'] } },
  {
    name: '男按摩师',
    touch: '男按摩师区域',
    complaint: '快走开，我不需要',
    clip: '41',
    look: { show: ['男按摩师'] },
  },
  {
    name: '本命年套装',
    touch: '本命年套装',
    complaint: '中看不中用的',
    clip: '81',
    couple: {
      plays: 'daiji',
      bones: { ...switched(false, '奶奶生气眼睛', '爷爷生气眼睛', '石膏里的钱'), ...switched(true, ...OUTFITS) },
      wears: { 奶本命年套装: '奶本命年套装', 奶本命年衣服袖子: '奶本命年衣服袖子', 爷本命年套装: '爷本命年套装' },
    },
  },
  {
    name: '饮水机桶',
    to: '矿泉水',
    touch: '矿泉水',
    complaint: '是我脑子缺氧还是你脑子缺氧？！',
    clip: '11',
    couple: { wears: { 飞天毛子: '饮水机桶', 飞天毛子管子1: '饮水桶管子1' } },
  },
];
/**
 * Degrees per gift: 360 / 8 = 45.
 */
const FIELD = 360 / GIFTS.length;

/** Calm, or disgusted by the latest gift. */
const faces = (mood: '待机' | '嫌弃'): Pose => ({
  wears: {
    爷爷扭头: '爷爷待机头',
    爷本命年帽子扭头状态: '爷本命年帽子正常状态',
    爷爷开心脸红表情: `爷爷${mood}表情`,
    奶奶扭头看爷爷: '奶奶待机头',
    奶本命年帽子扭头状态: '奶本命年帽子正常状态',
    奶奶开心脸红表情: `奶奶${mood}表情`,
  },
  bones: switched(false, '爷爷生气眼睛', '奶奶生气眼睛'),
});

/** A wheel with eight gifts for an old couple that likes none of them. */
export class Level_15_49 extends RuleScript {
  circle: Node | null = null;
  spine: Skeleton | null = null;

  inAnim = false;
  /**
   * Key into PIPES. The number after 管子_ sets it, and so does the gift that brings 矿泉水.
   */
  pipeState = 1;
  /**
   * A copy, because drawn gifts are taken out of it, while GIFTS must stay whole: a gift's index
   * there gives its angle on the wheel.
   */
  private readonly itemList = [...GIFTS];

  protected readonly rules: readonly Rule[] = [
    { on: '管子_', do: ({ rest }) => void (this.pipeState = parseInt(rest, 10)), ends: true },
    { on: '管移开', do: () => this.putPipe(false), ends: true },
    { on: '管放上', do: () => this.putPipe(true) },
  ];

  override start(): void {
    super.start();
    pose(this.spine, { bones: switched(false, ...OUTFITS) });
  }

  private putPipe(isOn: boolean): void {
    // A number without an entry in PIPES, NaN included, leaves the attachment as it is.
    const pipe = PIPES[this.pipeState]?.[isOn ? 0 : 1];
    if (pipe) this.spine?.setAttachment('飞天毛子管子1', pipe);
  }

  clickBtnStart(): void {
    if (this.inAnim) return;
    AudioManager.playClick();
    if (this.itemList.length === 0) {
      void UIManager.ins.showToast('抽奖机会已用完');
      this.tell('addState_NoCnt', this);
      return;
    }
    this.putPipe(true);
    pose(this.spine, faces('待机'));
    this.circleAnim();
  }

  private circleAnim(): void {
    const { circle } = this;
    if (!circle) return;
    this.inAnim = true;
    // Taken out as it is drawn, so no gift comes twice.
    const [gift] = this.itemList.splice(Tools.random(0, this.itemList.length - 1), 1) as [Gift];
    // Drops the full turns of earlier spins, which could otherwise put the wheel beyond its next
    // target and make it turn backwards: 787.5 becomes 67.5.
    circle.angle %= 360;
    // The half aims at the middle of a field, not its edge: index 2 stops at 2.5 * 45 = 112.5
    // degrees, plus the full turns added below.
    const stop = (GIFTS.indexOf(gift) + 0.5) * FIELD;
    void AudioManager.playAudio('转盘', 1, BUNDLE_TYPE_ENUM.LEVEL);
    tween(circle)
      .to(2.56, { angle: stop + 360 * Tools.random(2, 5) }, 'expoInOut')
      .call(() => this.reward(gift))
      .start();
  }

  /** The icon comes up to the viewer and flies to its place. */
  private reward(gift: Gift): void {
    this.inAnim = false;
    const { name } = gift;
    const field = this.circle?.child(`${name}图标正常`);
    const icon = this.gN(`${name}图标`);
    if (!field || !icon) return;
    field.active = false;
    this.gNa(`${name}图标变灰`, true);
    icon.active = true;
    // The parent changes first, since the position set next is reckoned in this node's space.
    icon.parent = this.node;
    icon.position = Tools.getToNodePosForNode(field, this.node);
    void AudioManager.playAudio('中奖', 1, BUNDLE_TYPE_ENUM.LEVEL);
    // Without a place of its own the gift flies to the thing that bears its name; if there is
    // none, the icon's present position serves as the target.
    const { to = name } = gift;
    const target = typeof to === 'string' ? (this.gN(to)?.position ?? icon.position) : to;
    tween(icon)
      .to(0.5, { x: 0, y: 0, scaleX: 2.5, scaleY: 2.5 })
      .delay(0.5)
      .to(0.5, target)
      .call(() => {
        icon.active = false;
        this.give(gift);
      })
      .start();
  }

  private give({ touch, look, couple, complaint, clip }: Gift): void {
    this.putPipe(true);
    pose(this.spine, faces('嫌弃'));
    if (touch) this.gNa(touch, true);
    // Later calls of putPipe then use the second pair, whose first attachment this gift's couple
    // pose puts on below.
    if (touch === '矿泉水') this.pipeState = 2;
    if (look) wear(this, look);
    // Must follow putPipe and faces, because it writes to the same skeleton and its attachments
    // have to win: 饮水桶管子1 replaces what putPipe has just set.
    if (couple) pose(this.spine, couple);
    void this.narrate(complaint, clip);
  }
}
register({ Level_15_49 });
