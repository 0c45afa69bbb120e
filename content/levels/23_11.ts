/*
 * Sets a pupil to explain a mark of eight to his teacher while his father listens, over five
 * rounds of three replies. In each round the teacher's charge comes first, then the reply that
 * gets by, as a short text and a fuller one, then two slips, each with a remark on why it fails.
 * Things are found by their names, so the fields and both closing lists must spell them as the
 * things block does.
 */
import { Armature, Skeleton } from '#engine';
import { Level_23_11 } from '../../src/script/game/Game_23/Level_23_11';
import { table } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, line } from '../art/shapes';
import { label, node, ref } from '../kit';
import { play, popUp, prop, say, sound } from '../kit/level';
import { duel23, slip } from '../kit/level/duel';
import { duelist, heap, lightning } from '../kit/level/duelCast';

/** Room for a mark that everybody can read. */
const oldPaper = draw(
  130,
  150,
  box(4, 6, 126, 144, 8, '#3a1f4d2b'),
  box(0, 0, 126, 144, 8, '#fff6df'),
  line('M18 20h90M18 124h90', '#cdbfa6', 6),
);

/**
 * Each 闪电 takes the x of the person it belongs to: 225 the pupil, -240 the teacher, -25 the
 * father. Move one and the other must follow. The 4 on the old paper has to agree with the
 * teacher's line that the father got four, for the pupil's eight is what makes his last boast
 * true.
 */
export default duel23(11, {
  name: '老师来家访',
  title: '八分的卷子怎么圆',
  hint: '坏事也能当好事说，越理直气壮越好。',
  room: room('study'),
  music: 'sneaky',
  script: Level_23_11,
  fields: {
    lightSkeMain1: ref('闪电', Armature),
    lightSkeMain2: ref('老师的闪电', Armature),
    lightSkeMain3: ref('爸爸的闪电', Armature),
    babaSpine: ref('爸爸', Skeleton),
  },
  things: {
    爸爸: duelist('dad', -25, { size: 0.96 }),
    对手: duelist({ look: 'teacher', mood: 'angry', animations: { shuohua: 'talk-angry' } }, -240),
    主角: duelist('pupil', 225, { size: 1.1 }),
    闪电: lightning(225),
    老师的闪电: lightning(-240),
    爸爸的闪电: lightning(-25),
    桌子: prop(table({ width: 560 }), { y: -310 }),
    卷子: prop(icon('memo'), { x: -150, y: -158, width: 100 }),
    书包: prop(icon('backpack'), { x: 90, y: -158, width: 100 }),
    老卷子: prop(oldPaper, { x: -130, y: -60, width: 130, hidden: true, zIndex: 6 }, node('分', { y: 4 }, label('4', { size: 84, color: 0xe0352f }))),
    习题: prop(heap(icon('books')), { x: 120, y: -190, width: 300, hidden: true, zIndex: 6 }),
  },
  rounds: [
    [
      '他这次数学，考了八分！',
      ['比上次翻了整整一倍', '比上次翻了整整一倍呢。'],
      slip('老师记错了，是六分', '卷子在她手里'),
      slip('老师认错人了', '卷子上有我名字'),
    ],
    [
      '那作业为什么只写了名字？',
      ['名字最难写，有十五画', '名字最难写，有十五画呢。'],
      slip('我忘了自己姓什么', '可我写了名字'),
      slip('因为没地方抄', '不打自招了'),
    ],
    ['上课还睡得那么香！', ['您说要有梦想，我在找', '您说人要有梦想，我正在找。'], slip('我在检查眼皮', '她听见呼噜了'), slip('怪我爸打呼噜', '爸在瞪我呢')],
    ['那你说说，长大想干什么？', ['当爸爸，辅导作业只动嘴', '当爸爸，辅导作业只动嘴。'], slip('继承我家沙发', '爸还没躺够'), slip('退休', '老师都没退呢')],
    [
      '八分！怎么跟你爸交代？',
      ['我爸说了，这是遗传', '我爸说了，这个叫遗传。'],
      slip('今晚就离家出走', '可我还没吃饭'),
      slip('跟我妈交代行吗？', '我妈更凶'),
    ],
  ],
  won: [
    popUp('老卷子'),
    say('对手', '巧了，你爸也是我教的。', 'sly'),
    say('对手', '他考了四分。'),
    play('爸爸', '害羞'),
    say('主角', '看！一代比一代强！', 'happy'),
    play('对手', '大笑', 1),
  ],
  lost: [popUp('习题'), sound('thud'), say('对手', '这种借口，我听了三十年！', 'angry'), say('爸爸', '写！我陪你写！', 'angry'), say('主角', '爸，你也不会啊……', 'sad')],
});
