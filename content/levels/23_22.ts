/*
 * Describes a night-time duel with a ghost bride who must be kept in good spirits. It is won in
 * two stages: kind replies first, and then a deed, taking the phone out of a pocket and pressing
 * the shutter twice. The pocket, the phone, the camera button and the photo are all there from the
 * beginning but hidden, and touches and lists bring them out in turn. One description of the bride
 * feeds her figure, her photo and the face that fills the screen when the game is lost.
 */
import { Level_23_22, THOUGHT } from '../../src/script/game/Game_23/Level_23_22';
import { icon } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, line, path } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import {
  again, fadeTo, hide, meanwhile, moveTo, onKnocks, onTake, play, popUp, prop, say, scaleTo, shake, show, sound, tap, tell,
} from '../kit/level';
import { dare, dared, duel23, pick, type Round } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

/**
 * Spread into three pictures of her, and what follows the spread wins: the photo and the big face
 * swap the bridal hat for a tiara in this way. A property written before the spread would be
 * overwritten again. A change of colour here shows in all three.
 */
const bride = { look: 'ghost', hat: 'bridal', wear: 'consort', colour: '#d8364a', second: '#ffc83d', marks: ['lashes'] } as const;

/** A phone looks out of it, and an arrow says that it wants to come up. */
const pocket = compose([
  { picture: icon('up-arrow', { size: 70 }), x: 45, y: 0 },
  { picture: icon('mobile-phone', { size: 100 }), x: 30, y: 74 },
  {
    picture: draw(160, 110, path('M6 6H154V70q0 34 -34 34H40q-34 0 -34 -34z', '#4b76b8'), line('M18 22H142', '#ffd54a', 5), box(64, 40, 32, 10, 5, '#35588f')),
    x: 0,
    y: 130,
  },
], { width: 160, height: 240 });
/**
 * The head is 200 wide at x 30, so its middle is at 130, half of the phone's 260. Its own `marks`
 * replace the bride's list rather than add to it, which is why the lashes are named again.
 */
const selfie = compose([
  { picture: draw(260, 380, box(0, 0, 260, 380, 30, '#2b2238'), box(14, 14, 232, 340, 18, '#ffd0e0')), x: 0, y: 0 },
  { picture: headOf({ ...bride, hat: 'tiara', skin: 'pale', marks: ['rosy', 'lashes'], mood: 'love' }), x: 30, y: 70, width: 200 },
]);
/**
 * Lies at zIndex 20, above the phone, button, photo and sparkles at 12 to 14. `won` lets it fade
 * for half a second before the photo pops up, so the picture appears out of the white.
 */
const flash = draw(750, 1250, box(0, 0, 750, 1250, 0, '#ffffff'));

/**
 * The right reply stands second in each round. `roads` answers seven rounds and then reaches for
 * the pocket, so the last two need not be played to win. They leave more time for the deed, and
 * their hints, 7 and 8 counted from 0, both point to the phone.
 */
const rounds: readonly Round[] = [
  ['三百年了，你终于来了……', ['路上堵车，堵了三百年', '对不起，路上堵车，堵了三百年。'], '走错门了，再见', '大姐，您哪位？'],
  ['你看我……美吗？', ['美得我腿都软了', '太美了，美得我腿都软了。'], '灯太暗，看不清', '跟我奶奶差不多'],
  ['那你为什么发抖？', ['激动的，头一回结婚', '激动的！我头一回结婚。'], '被你吓的', '空调开太低了'],
  ['来……跟我拜堂……', ['先加个好友，慢慢处', '咱先加个好友，慢慢处。'], '我妈不同意', '我突然有点事'],
  ['加好友？那要怎么加？', ['得先有张头像', '得先有张好看的头像。'], '烧给我就行', '你有网吗？'],
  ['我三百年没照过镜子了……', ['镜子配不上你', '那是镜子配不上你。'], '难怪口红歪了', '照了也没人影'],
  ['加好友要头像……咋办？', ['闭眼，数到五，有惊喜', '你闭上眼，数到五，有惊喜。'], '画个圈代替', '用你的牌位照'],
  ['一二三四……惊喜呢？', ['数慢点，再来一遍', '数慢一点，再来一遍。'], '骗你的，睁眼吧', '惊喜就是我'],
  ['一……二……我睁眼啦？', ['再等等，在我口袋里', '再等等，在我口袋里呢！'], '没有惊喜', '你数错了，重来'],
];

/**
 * The two touches depend on each other: taking the pocket gives `dare` and brings out phone and
 * button, and two taps on the button lead to `dared`. Until then the button is hidden, so the
 * pocket must come first. Each step of the pocket is wrapped in `again`. After the ninth round all
 * three replies show the pocket, so even a poor answer there leaves the chance. THOUGHT is both
 * the name of a sound and the text it speaks; taking it from the script's own file keeps the two
 * in step.
 */
export default duel23(22, {
  name: '鬼新娘要头像',
  title: '别惹哭鬼新娘',
  hint: '她说什么，都往好听里说。最后光说不行，口袋里的东西快拿出来！',
  hints: { 7: '别说了！掏出口袋里的手机，连点两下快门。', 8: '快，口袋里的手机！再连点两下快门。' },
  answer: ['她数数的时候，掏出口袋里的手机，点两下快门。'],
  deeds: [8],
  room: room('chamber', { time: 'night' }),
  music: ['恐怖背景音乐', 'tense', 0.4],
  script: Level_23_22,
  things: {
    对手: duelist({ ...bride, mood: 'sad' }, -195),
    主角: duelist({ look: 'man', hair: 'parted', wear: 'hoodie', colour: '#6f9be0', mood: 'scared' }, 200),
    上滑口袋: prop(pocket, { x: 200, y: -170, width: 200, hidden: true, zIndex: 12 }),
    手机: prop(icon('mobile-phone'), { x: 10, y: -60, width: 190, hidden: true, zIndex: 12 }),
    双击开关: prop(icon('camera-with-flash'), { x: 10, y: -215, width: 130, hidden: true, zIndex: 13 }),
    照片: prop(selfie, { x: 0, y: 30, width: 230, hidden: true, zIndex: 13 }),
    相框: prop(icon('sparkles'), { x: 130, y: 150, width: 110, hidden: true, zIndex: 14 }),
    闪光: prop(flash, { hidden: true, zIndex: 20 }),
    新娘突脸: prop(headOf({ ...bride, hat: 'tiara', skin: 'pale', mood: 'crying' }), { x: 0, y: 20, width: 620, hidden: true, zIndex: 50 }),
  },
  sounds: { [THOUGHT]: { kind: 'speech', text: THOUGHT, voice: 'man' } },
  touches: {
    上滑口袋: onTake(dare, hide('上滑口袋'), popUp('手机'), popUp('双击开关')).map(again),
    双击开关: onKnocks(2, shake('双击开关', 0.2), dared),
  },
  // The last chance, also for those who come back here.
  lists: { ans8_1: [show('上滑口袋')], ans8_2: [show('上滑口袋')], ans8_3: [show('上滑口袋')] },
  rounds,
  won: [
    hide('上滑口袋', '手机', '双击开关'),
    meanwhile(sound('shutter')),
    show('闪光'),
    fadeTo('闪光', 0, 0.5),
    popUp('照片'),
    popUp('相框'),
    play('对手', '喜欢'),
    say('对手', '这……真的是我？！', 'surprised'),
    say('主角', '十级美颜，不用谢。', 'sly'),
    hide('照片', '相框'),
    say('对手', '再来五百张！', 'happy'),
    play('主角', '晕倒', 0.9),
  ],
  lost: [
    sound('gasp'),
    show('新娘突脸'),
    meanwhile(scaleTo('新娘突脸', 1.25, 0.3)),
    tell('新娘：呜……没好话，也没惊喜！'),
    moveTo('新娘突脸', { x: 0, y: 0 }, 0.3),
  ],
  revived: [play('对手', 'daiji')],
  roads: { win: [...rounds.slice(0, 7).map(([, right]) => pick(right)), tap('上滑口袋'), tap('双击开关', 2)] },
});
