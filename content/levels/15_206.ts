/*
 * Sets up a dragging puzzle in which each of fourteen items belongs to one of two figures, zuoren
 * or youren. One call to offered takes the whole table, and its results are spread over the level:
 * places goes to the script component, while things, items, states, again and roads fill the
 * matching parts of level15. Giving an item can also run steps that change what a figure wears.
 * Those steps name bones, slots and pictures declared further down in things, so a rename has to
 * be made in both places.
 */
import { Level_15_206 } from '../../src/script/game/Game_15/Level_15_206';
import * as ladies from '../art/cast/courtLadies';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, path } from '../art/shapes';
import { hairdo, onFace, onHead } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  bone, headOnly, hide, level15, meanwhile, moveTo, offered, onTap, person, play, popUp, prop, say, scaleTo, shake, show,
  sound, wait, wear,
} from '../kit/level';

const white = { main: '#eef4fb', trim: '#8fb5d9' } as const;
const black = { main: '#453f58', trim: '#8a2a3a' } as const;
/**
 * As const keeps kind as the literal 'golden' instead of widening it to string. Like black, this
 * cloth colours both a draggable robe and the gown and sleeves worn in the slots, so the two
 * match.
 */
const flowery = { main: '#fbe3ec', trim: '#f48fb1', kind: 'golden' } as const;
/**
 * Sleeves and gown get the same shift of -50, -118, which keeps them aligned with each other on
 * the canvas. The type of cloth is borrowed from the second parameter of gown, so it follows any
 * change there.
 */
const robe = (cloth: Parameters<typeof ladies.gown>[1]) =>
  draw(220, 260, place(ladies.sleeves('瘦', cloth), -50, -118), place(ladies.gown('瘦', cloth), -50, -118));

const cane = draw(150, 150, line('M18 132Q70 96 132 14', '#a5663f', 11), line('M18 132Q34 122 48 108', '#f8394b', 15));
const mask = draw(150, 100, path('M10 24Q75 0 140 24Q136 90 75 96Q14 90 10 24z', '#453f58'), line('M10 28L0 12M140 28L150 12', '#453f58', 6));
/**
 * The worn twin of ribbon, drawn around the head joint with its knot at 0, -178. The two are
 * separate drawings, so a change of colour or shape has to be made in both.
 */
const bow = onHead(path('M0 -178L-46 -206V-150z', '#f8394b'), path('M0 -178L46 -206V-150z', '#f8394b'), disc(0, -178, 11, '#c9283a'));
const ribbon = draw(150, 100, path('M75 50L10 10V90z', '#f8394b'), path('M75 50L140 10V90z', '#f8394b'), disc(75, 50, 15, '#c9283a'));
const covered = onFace(path('M-74 22Q0 6 74 22Q70 74 0 84Q-70 74 -74 22z', '#453f58'));
/**
 * The bolt is 62 wide and starts at x 34, so it ends at 96 and its middle, 65, falls almost on the
 * middle of the 128 wide book.
 */
const stormBook = draw(128, 128, place(icon('blue-book'), 0, 0), place(icon('high-voltage', { size: 62 }), 34, 24));
const scooter = icon('motor-scooter');

/**
 * Used twice, for the people in the offers table and for the figures themselves. Keeping one
 * source stops the place where an item is handed over from drifting away from the figure that is
 * drawn there.
 */
const AT = { zuoren: { x: -185, y: -130 }, youren: { x: 185, y: -150 } } as const;
/**
 * A row holds the picture, the figure it belongs to, that figure's line, the steps run on giving
 * it, and a refusal that replaces the general one under refuses. Position matters: 藤条 has no steps
 * but needs its empty list so that '您这是要打谁？' lands in fifth place. In wear the slot comes before
 * the picture, so 花护甲灵衣 sets slot 黑衣 to picture 白衣 and needs a second step for the sleeves. Keys
 * tie the rows to labels, which only change the wording.
 */
const offers = offered(
  {
    高阶功法: [icon('closed-book'), 'zuoren', '三百年没翻，全忘了！', bone('zuoren', '高阶功法', true)],
    低阶功法: [icon('open-book'), 'youren', '第一页：先扎马步。', bone('zuoren', '高阶功法', false)],
    魔道传承: [icon('notebook-with-decorative-cover'), 'zuoren', '没收！…师父先看看。', [], '禁书？我会走火入魔的！'],
    红油馄饨: [icon('steaming-bowl'), 'youren', '辣！我会喷火了！'],
    荷花酥: [icon('lotus'), 'zuoren', '一口一个，仙气十足！'],
    藤条: [cane, 'zuoren', '放心，只打蚊子。', [], '您这是要打谁？'],
    刀: [icon('dagger'), 'youren', '杀！…先削个苹果。'],
    天灾应对史: [stormBook, 'zuoren', '打雷别站树下！懂？'],
    面罩: [mask, 'youren', '谁也认不出我是谁！', [bone('youren', '徒弟面罩', true), wear('youren', '徒弟发型初始', '徒弟发型束起')]],
    红色发带: [ribbon, 'zuoren', '扎上！年轻两百岁！', wear('zuoren', '师尊发型初始', '师尊发型束起')],
    护魂丹: [icon('pill'), 'youren', '糖豆？再来一把！'],
    熏香: [icon('diya-lamp'), 'zuoren', '驱蚊的，山上蚊子多。'],
    花护甲灵衣: [
      robe(flowery),
      'youren',
      '碎花的？！…还挺美。',
      [wear('youren', '黑衣', '白衣'), wear('youren', '徒弟白衣胳膊待机', '徒弟白衣胳膊待机')],
    ],
    黑色夜行衣: [robe(black), 'zuoren', '夜里下山，买烧烤！'],
  },
  {
    people: {
      zuoren: { ...AT.zuoren, refuses: '为师用不着这个！' },
      youren: { ...AT.youren, refuses: '师父，这是您的！' },
    },
    labels: {
      高阶功法: '高级秘籍',
      低阶功法: '入门秘籍',
      魔道传承: '禁书',
      红油馄饨: '红油面',
      天灾应对史: '避雷手册',
      花护甲灵衣: '碎花新衣',
      黑色夜行衣: '夜行衣',
      护魂丹: '仙丹',
    },
    marks: { suffix: '1', lie: 'thrown' },
  },
);

/**
 * The start steps switch off the bones of worn items, so that the mask, for one, shows up when its
 * row switches it on. Losing shrinks 失败 to 0.1 before hiding it; revived must set the scale back
 * to 1, or a second loss would pop up a tiny picture. In won, 准考证 is hidden before the scooter
 * moves, and meanwhile lets youren's move begin without waiting for the 0.4 seconds of the ride.
 * 祥云 sits inside 考官 and so appears along with him.
 */
export default level15(206, {
  name: '师徒考神仙',
  title: '明天考神仙！帮师徒分好行李',
  hint: '师父管教人、爱清静、怕老；徒弟刚入门，爱吃辣、爱耍酷。禁书可不能给徒弟！',
  answer: ['师父要清静，徒弟要热闹。', '禁书，师父自己看！'],
  room: room('mountain'),
  music: 'elegant',
  data: { downTimeNum: 180 },
  script: component(Level_15_206, offers.places),
  things: {
    zuoren: person(
      {
        look: 'hermit',
        wear: 'tshirt',
        hair: 'bald',
        bones: { 高阶功法: { on: 'hips' } },
        slots: {
          身子: { on: 'hips', picture: ladies.body('瘦', '白'), under: 'head' },
          师尊白衣身体: { on: 'hips', picture: ladies.gown('瘦', white), under: 'head' },
          师尊白衣胳膊待机: { on: 'hips', picture: ladies.sleeves('瘦', white), under: 'head' },
          高阶功法: { on: '高阶功法', picture: icon('closed-book'), width: 74, x: -78, y: -14 },
          师尊发型初始: {
            on: 'head',
            pictures: {
              师尊发型初始: hairdo('topknot', 'white'),
              师尊发型束起: onHead(place(hairdo('topknot', 'white'), -160, -220), place(bow, -160, -220)),
            },
          },
        },
      },
      { ...AT.zuoren, size: 1.15 },
    ),
    youren: person(
      {
        look: 'boy',
        hair: 'bald',
        bones: { 徒弟面罩: { on: 'head' }, 魔道传承: { on: 'hips' } },
        slots: {
          身子: { on: 'hips', picture: ladies.body('瘦', '白'), under: 'head' },
          黑衣: { on: 'hips', pictures: { 黑衣: ladies.gown('瘦', black), 白衣: ladies.gown('瘦', flowery) }, under: 'head' },
          徒弟白衣胳膊待机: {
            on: 'hips',
            pictures: { 徒弟黑衣胳膊待机: ladies.sleeves('瘦', black), 徒弟白衣胳膊待机: ladies.sleeves('瘦', flowery) },
            under: 'head',
          },
          魔道传承: { on: '魔道传承', picture: icon('notebook-with-decorative-cover'), width: 74, x: 78, y: -14 },
          徒弟面罩: { on: '徒弟面罩', picture: covered },
          徒弟发型初始: { on: 'head', pictures: { 徒弟发型初始: hairdo('spiky'), 徒弟发型束起: hairdo('topknot') } },
        },
      },
      { ...AT.youren, size: 1.15 },
    ),
    ...offers.things,
    考官: person('official', { x: 30, y: 230, size: 0.75, hidden: true }),
    祥云: prop(icon('cloud'), { inside: '考官', y: -165, width: 190 }),
    电动车: prop(scooter, { x: 0, y: -300, width: 260, hidden: true }),
    准考证: prop(
      draw(330, 120, box(4, 8, 322, 108, 14, '#3a1f4d2b'), box(0, 0, 322, 108, 14, '#fff3dc'), box(0, 0, 322, 16, 8, '#f8394b')),
      { x: 30, y: 470, hidden: true },
      node('字', { y: -6, color: 0xd9303e }, label('科目二：倒车', { size: 44 })),
    ),
    失败: prop(icon('collision'), { y: 60, width: 300, hidden: true }),
  },
  start: [
    show('高阶功法'),
    headOnly('zuoren'),
    headOnly('youren'),
    bone('zuoren', '高阶功法', false),
    bone('youren', '魔道传承', false),
    bone('youren', '徒弟面罩', false),
    say('youren', '师父，明天考神仙！', 'happy'),
    say('zuoren', '为师…第九次考了。', 'sad'),
  ],
  touches: {
    zuoren: onTap(say('zuoren', '心静，自然过。…大概。')),
    youren: onTap(say('youren', '我昨天才拜的师！', 'happy')),
  },
  items: offers.items,
  states: offers.states,
  won: [
    sound('gong'),
    popUp('考官', 0.4),
    say('考官', '今年改了，考这个！', 'happy'),
    popUp('准考证'),
    popUp('电动车', 0.4),
    play('zuoren', '惊讶'),
    say('zuoren', '倒车？！书上没有啊！', 'scared'),
    hide('准考证'),
    sound('whoosh'),
    meanwhile(moveTo('电动车', { x: 190, y: -290 }, 0.4)),
    play('youren', '得意'),
    say('youren', '我送过外卖，满分！', 'happy'),
    play('zuoren', '跪'),
    say('zuoren', '师父！收我为徒吧！', 'sad'),
    wait(0.7),
  ],
  lost: [
    popUp('失败'),
    sound('thunder'),
    shake('失败', 0.5, 10),
    scaleTo('失败', 0.1, 0.2),
    hide('失败'),
    say('zuoren', '行李都拿错，明年吧…', 'sad'),
  ],
  revived: [scaleTo('失败', 1, 0), offers.again, say('youren', '师父，再收拾一遍！', 'happy')],
  roads: offers.roads,
});
