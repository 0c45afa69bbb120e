/*
 * Builds the two popups with legal texts, the agreement with a choice and the privacy policy with
 * a single button. Both show their text through paper, where a mask clips it and the words hang
 * from their upper edge, so a longer text grows downwards and is scrolled.
 */
import { Mask, ScrollView } from '#engine';
import { AgreeUI } from '../../src/script/ui/AgreeUI';
import { PrivacyUI } from '../../src/script/ui/PrivacyUI';
import { colours } from '../art/palette';
import * as art from '../art/panels';
import { component, label, node, ref, sprite, type NodeSource } from '../kit';
import { INK, popup, wordButton } from './parts';

/**
 * Line breaks and blank lines appear as typed, so indenting these lines would show on the screen.
 */
const agreement = `欢迎来到脑洞小剧场！开始游戏前，请先读一读这份协议。

一、游戏内容
每一关都是虚构的搞笑小故事，请勿模仿其中的行为。

二、游戏进度
进度保存在您的设备上。清除数据或更换设备后，进度无法恢复。

三、视频广告
提示、答案、解锁等帮助可以通过观看视频免费获得。看不看视频由您决定。

四、未成年人
未成年人请在监护人陪同下阅读本协议，并合理安排游戏时间。

点击“同意”，即表示您已阅读并接受以上内容。`;

/**
 * Tells players what is stored and recorded; new data of either kind calls for a change here.
 */
const policy = `我们重视您的隐私。

一、我们保存什么
游戏进度、设置和签到记录只保存在您的设备上。

二、我们统计什么
为了改进关卡，我们会记录关卡的开始、通过和视频的观看情况。这些记录使用平台提供的匿名编号，不包含您的姓名、电话或位置。

三、广告
视频广告由您所在的平台提供，平台按照自己的隐私政策处理数据。

四、您的选择
您可以随时清除本游戏的数据。清除后，设备上的记录会一并删除。`;

/** A long text that scrolls. */
const paper = (words: string, width: number, height: number, y: number): NodeSource =>
  node(
    'paper',
    { y },
    sprite(art.well({ width, height })),
    node(
      'view',
      { width: width - 50, height: height - 40 },
      component(Mask),
      component(ScrollView, { content: ref('words') }),
      node(
        'words',
        { width: width - 50, y: height / 2 - 20, anchorY: 1, color: INK },
        label(words, { size: 30, lineHeight: 44, align: 'left', overflow: 'wrap' }),
      ),
    ),
  );

/**
 * The paper spans 44 ± 328, from 372 down to -284, which leaves the foot of the popup free for the
 * buttons.
 */
export const agreeUI = popup(
  AgreeUI,
  'agreeUI',
  { title: '用户协议', width: 660, height: 960, colour: colours.blue },
  paper(agreement, 580, 656, 44),
  wordButton('notAgree', '不同意', 'clickBtnRefuse', { x: -146, y: -378, width: 250, colour: colours.off }),
  wordButton('agree', '同意', 'clickBtnAgree', { x: 146, y: -378, width: 270 }),
);

/**
 * Takes the measures of agreeUI, so both texts sit alike.
 */
export const privacyUI = popup(
  PrivacyUI,
  'privacyUI',
  { title: '隐私政策', width: 660, height: 960, colour: colours.blue },
  paper(policy, 580, 656, 44),
  wordButton('closeBtn', '知道了', 'clickBtnClose', { y: -378, width: 340 }),
);
