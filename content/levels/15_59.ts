/*
 * Defines level 59, in which a plain book cover is dressed up until enough copies are sold in
 * advance. The pictures at the top are drawn once, when the module loads, and then serve the table
 * of things. Dropping a tool on the right target records a state, hides or reveals parts of the
 * picture, and then runs the shared sales steps, whose last one is updateMoneyIsWin. The two swipe
 * areas end with that same step. The editor's advice is picked from the recorded states, so the
 * state names must match between drops, advice and the states list.
 */
import { ProgressBar, Sprite } from '#engine';
import { level_15_59 } from '../../src/script/game/Game_15/level_15_59';
import { MoneyItem } from '../../src/script/game/widgets/MoneyItem';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, down, glow, disc } from '../art/shapes';
import { hairdo } from '../art/wardrobe';
import { component, node, ref, sprite } from '../kit';
import {
  area, drag, dropped, finish, goOn, hide, level15, lose, moveHome, moveTo, onRelease, onTap, person, play, playOnce, popUp, prop,
  roll, say, show, sound, tap, tapped, thing, wait, words,
} from '../kit/level';

/**
 * An entry is x, y and angle, with x and y measured in the cover's own 560 by 780 drawing and not
 * in the level. The third one lies at 80, 640 and is turned by 60. As const keeps the entries as
 * tuples of three, so destructuring yields plain numbers.
 */
const petals = [[40, 60, 20], [470, 110, -30], [80, 640, 60], [500, 560, 10], [280, 40, 0]] as const;
/**
 * What comes later is painted over what came before, so the order matters. The dark slab starts 8
 * lower and reaches 8 + 772 = 780, while the bright face ends at 768, which leaves a rim of 12 at
 * the bottom. The glow and the half-transparent petals come last, or the face would cover them.
 */
const cover = draw(
  560,
  780,
  box(0, 8, 560, 772, 20, '#5a2a44'),
  box(0, 0, 560, 768, 20, down('#ffb3cf', '#8b4f9f')),
  disc(280, 330, 300, glow('#fff0f6cc', '#ffb3cf00')),
  petals.map(([x, y, angle]) => place(icon('rose'), x, y, { width: 54, angle, opacity: 0.7 })),
);
/**
 * This goes unescaped into SVG markup, so it must not contain characters such as & or <. Ten
 * characters at font size 50 take about 500 of the 540 units below; a longer title needs a smaller
 * font or a wider drawing.
 */
const written = '霸道总裁爱上保洁阿姨';
/**
 * A stroke straddles the outline of a letter, so a width of 10 puts 5 outside and 5 inside. The
 * second, unstroked copy covers the inner half again; in the other order the stroke would eat into
 * the yellow letters.
 */
const titleArt = draw(
  540,
  90,
  `<text x="270" y="64" text-anchor="middle" font-size="50" fill="#7a1f4a" stroke="#7a1f4a" stroke-width="10" stroke-linejoin="round">${written}</text>`,
  `<text x="270" y="64" text-anchor="middle" font-size="50" fill="#ffe27a">${written}</text>`,
);
/**
 * The odd clouds hang 50 lower. The four start at x 10, 140, 270 and 400, so at a width of 120 the
 * last one ends at 520, inside the drawing.
 */
const rain = draw(540, 300, [60, 190, 320, 450].map((x, i) => place(icon('cloud-with-rain'), x - 50, (i % 2) * 50, { width: 120 })));

/** So many more will buy it. */
const sells = [finish('updateMoeny_5'), sound('coin'), finish('updateMoneyIsWin')];

/**
 * Several rows of the advice share this line, the empty last row among them, which holds whatever
 * is done and so must stay last. With just the sunglasses placed, no other row holds and this is
 * what the editor says.
 */
const MORE = '再贵气点！再湿身点！';
/**
 * Heard while the slimmer face is done and the hair is not, because the three rows that need the
 * hair stand above it. It also wins over the strap: with the face and the dress done, the hair is
 * asked for first.
 */
const HAIR = '右边那位，头发拨乱！';
/**
 * Needs the dress on and the strap still loose. It has two rows: one for when the hair is done
 * too, and one further down for when neither face nor hair has been touched.
 */
const STRAP = '女主肩带滑了，扶一下！';
/** What the editor still misses, by what is done; the first that holds. */
const advice = [
  [['右男头发', '女肩带'], MORE],
  [['右男头发', '女衣服'], STRAP],
  [['右男头发'], MORE],
  [['右男瘦脸'], HAIR],
  [['女肩带'], MORE],
  [['女衣服'], STRAP],
  [[], MORE],
] as const;

/**
 * Figures that change are pairs in one place: 右男胖 and 右男 share x 175, y 20, so a swap is one hide
 * and one show. The unit of sales is ten thousand copies, so winNum 40 equals the 400000 rolled at
 * the end and the number in the title; change them together. Losing takes two drops: the first 秋裤
 * on the cover merely brings up 两条秋裤 in its old place, and dropping that one calls lose. Since the
 * sales may already suffice by then, revived runs updateMoneyIsWin again.
 */
export default level15(59, {
  name: '霸总小说封面',
  title: '把封面修到能卖四十万册',
  hint: '脸要瘦，发要潮，裙子要闪，肩带别滑。再来点玫瑰、豪车和一场大雨！秋裤除外。',
  answer: ['封面要的是感觉：', '瘦、潮、闪，再下场大雨！'],
  room: room('office', { furnished: false }),
  music: 'playful',
  data: { downTimeNum: 120, moneyTitleStr: '预售', moneyUnit: '万册' },
  script: [component(level_15_59), component(MoneyItem, { winNum: 40, runWinTween: 'winGameAni' })],
  sounds: Object.fromEntries(
    ['潮男专用的微分碎盖。', '女人，你在玩火！'].map((text) => [text, { kind: 'speech', text, voice: 'man', mood: 'sly' }]),
  ),
  things: {
    封面: prop(cover, { x: 0, y: 150 }),
    雨: prop(rain, { x: 0, y: 370, hidden: true }),
    车: prop(icon('racing-car'), { x: 0, y: -48, width: 400, hidden: true }),
    左男: person({ look: 'clerk', glasses: null, holds: null }, { x: -170, y: 20, size: 0.95, also: ['得意'] }),
    戴上墨镜: prop(icon('sunglasses'), { inside: '左男', y: 92, width: 130, hidden: true }),
    叼着玫瑰: prop(icon('rose'), { inside: '左男', x: 22, y: 34, width: 70, angle: 70, hidden: true }),
    右男胖: person({ look: 'clerk', build: 'plump', head: 'chubby', glasses: null, hair: 'slick' }, { x: 175, y: 20, size: 0.95 }),
    右男: person({ look: 'clerk', glasses: null, hair: 'slick' }, { x: 175, y: 20, size: 0.95, hidden: true, also: ['得意'] }),
    散下来头发: prop(hairdo('curly', 'black'), { inside: '右男', y: 24, width: 310, hidden: true }),
    睡衣女主: person({ look: 'woman', wear: 'pyjamas' }, { x: 0, y: -5, size: 0.95 }),
    女主: person('beauty', { x: 0, y: -5, size: 0.95, hidden: true, also: ['喜欢'] }),
    肩带滑落: prop(draw(40, 50, box(15, 0, 11, 50, 5, '#ff6f9c')), { inside: '女主', x: 54, y: 6, width: 56, angle: 40, hidden: true }),
    肩带正常: prop(draw(40, 50, box(16, 0, 9, 50, 4, '#c5284f')), { inside: '女主', x: 30, y: 12, width: 22, angle: -8, hidden: true }),
    右男头发划动: area({ x: 175, y: 190, width: 170, height: 200 }),
    女肩带划动: area({ x: 25, y: 20, width: 180, height: 180 }),
    销量: prop(signboard({ width: 380 }), { x: 0, y: 490, hidden: true }),
    册数: words('0', { inside: '销量', x: -35, y: 6, size: 56, color: 0xffe27a }),
    册: words('册', { inside: '销量', x: 125, y: 6, size: 40, color: 0xffffff }),
    字: thing(
      { x: 0, y: 292, width: 540, height: 90 },
      component(ProgressBar, { bar: ref('书名', Sprite), progress: 0 }),
      node('书名', {}, sprite(titleArt)),
    ),
    编辑: person('secretary', { x: -300, y: -400, size: 0.62 }),
    作者: person({ look: 'student', hair: 'curly' }, { x: 300, y: -400, size: 0.62 }),
    瘦脸仪: prop(icon('level-slider'), { x: -185, y: -400, width: 90 }),
    礼服: prop(icon('dress', { recolour: { '#46a4fb': '#ee3a5f', '#6b438b': '#ffc83d' } }), { x: -75, y: -400, width: 92 }),
    墨镜: prop(icon('sunglasses'), { x: 45, y: -400, width: 96 }),
    玫瑰: prop(icon('rose'), { x: 165, y: -400, width: 84 }),
    豪车: prop(icon('racing-car'), { x: -150, y: -545, width: 120 }),
    乌云: prop(icon('cloud-with-rain'), { x: 0, y: -540, width: 104 }),
    秋裤: prop(icon('jeans'), { x: 140, y: -540, width: 90 }),
    两条秋裤: prop(icon('jeans', { recolour: {} }), { x: 140, y: -540, width: 120, hidden: true }),
  },
  start: [say('编辑', '这封面，不够霸总！', 'angry')],
  touches: {
    右男头发划动: onRelease(wait(0), finish('右男头发划动'), wait(0.1), finish('updateMoneyIsWin')),
    女肩带划动: onRelease(wait(0), finish('女肩带划动'), wait(0.1), finish('updateMoneyIsWin')),
    左男: onTap(say('左男', '女人，你在看什么？', 'sly')),
    睡衣女主: onTap(say('睡衣女主', '我真是来拖地的！', 'sad')),
    作者: onTap(say('作者', '我写得手都断了…', 'sad')),
  },
  items: {
    编辑: advice.map(([done, line]) => tapped({ if: done }, say('编辑', line, 'sly'))),
    瘦脸仪: [
      dropped('右男胖', { adds: ['右男瘦脸'] }, hide('瘦脸仪', '右男胖'), show('右男'), goOn(), say('编辑', '瘦了！头发再乱点！', 'happy'), sells),
      dropped('左男', {}, moveHome('瘦脸仪'), say('左男', '再瘦，我就没脸了。')),
    ],
    礼服: [
      dropped('睡衣女主', { adds: ['女衣服'] }, hide('礼服', '睡衣女主'), show('女主', '肩带滑落'), goOn(), say('编辑', '闪！肩带扶一下！', 'surprised'), sells),
      dropped('左男', {}, moveHome('礼服'), say('左男', '霸总不穿裙子！', 'angry')),
    ],
    墨镜: dropped('左男', { adds: ['墨镜'] }, hide('墨镜'), show('戴上墨镜'), play('左男', '得意'), sells),
    玫瑰: dropped('左男', { adds: ['玫瑰'] }, hide('玫瑰'), show('叼着玫瑰'), goOn(), say('左男', '呜…有刺。', 'sad'), sells),
    豪车: dropped('封面', { adds: ['豪车'] }, hide('豪车'), popUp('车'), sells),
    乌云: dropped('封面', { adds: ['乌云'] }, hide('乌云'), popUp('雨'), sound('thunder'), sells),
    秋裤: dropped('封面', {}, hide('秋裤'), popUp('两条秋裤'), say('编辑', '霸总从不穿秋裤！', 'angry')),
    两条秋裤: dropped('封面', {}, hide('两条秋裤'), lose()),
  },
  states: { other: ['右男瘦脸', '女衣服', '墨镜', '玫瑰', '豪车', '乌云', '右男头发', '女肩带'] },
  won: [
    finish('书名出现'),
    sound('magic'),
    // The board comes where a notice may still stand.
    wait(2.6),
    popUp('销量'),
    roll('册数', 400000),
    say('编辑', '爆款！正文呢？快给我！', 'happy'),
    play('作者', '思考', 0.8),
    say('作者', '正文？…还要正文？', 'surprised'),
    play('编辑', '惊讶'),
    moveTo('编辑', { x: -110, y: -400 }, 0.3),
    playOnce('编辑', '晕倒', 1.4),
  ],
  lost: [
    play('编辑', '生气'),
    say('编辑', '改名！《总裁的秋裤》！', 'angry'),
    play('作者', '哭', 1),
  ],
  // It may sell well enough by now.
  revived: [play('编辑', '待机'), play('作者', '待机'), finish('updateMoneyIsWin'), say('编辑', '当我没看见那条秋裤。')],
  roads: {
    win: [
      drag('瘦脸仪', '右男胖'),
      tap('右男头发划动'),
      drag('礼服', '睡衣女主'),
      tap('女肩带划动'),
      drag('墨镜', '左男'),
      drag('玫瑰', '左男'),
      drag('豪车', '封面'),
      drag('乌云', '封面'),
    ],
    lose: [drag('秋裤', '封面'), drag('两条秋裤', '封面')],
  },
});
