/*
 * Builds a sorting level in which fifteen pieces of rubbish are handed out and dragged to the pig
 * or to one of three bins. One table drives it: its rows give the queue its pictures, the drop
 * rules their right target and spoken line, the win condition its states and the two roads their
 * moves. A right drop adds the item's own name as a state; a wrong one sends the item back and
 * reports costStep to the script. Things are addressed by these strings, so rows, bins and things
 * must agree on their names.
 */
import { Level_15_141 } from '../../src/script/game/Game_15/Level_15_141';
import { icon, type IconName } from '../art/icons';
import { darker, lighter } from '../art/palette';
import { draw, place } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, faint, line, oval, path } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  byName, deal, dropped, finish, handedOut, handOver, hide, inAnyOrder, letTouch, level15, meanwhile, moveHome, moveTo,
  onTap, person, play, prop, reach, say, scaleTo, shake, sound, wait,
} from '../kit/level';

/**
 * The table of rubbish is checked against this type, so a misspelled target in a row does not
 * compile. The pig counts as a bin because it takes drops like the others; where only real bins
 * are meant, Exclude takes it out again.
 */
type Bin = '猪' | '干垃圾桶' | '有毒桶' | '卖钱桶';

/** What it is, who or what takes it, and who says what to that. */
const rubbish = {
  香蕉皮: ['banana', '猪', '香蕉皮？皮最香！'],
  剩盒饭: ['bento-box', '猪', '谁的减肥餐？我不减！'],
  西瓜皮: ['watermelon', '猪', '甜！再来十块！'],
  苹果核: ['red-apple', '猪', '嘎嘣脆，鸡肉味！'],
  纸巾: ['roll-of-paper', '干垃圾桶', '擦过鼻涕，猪不吃！'],
  烟头: ['cigarette', '干垃圾桶', '猪都不抽，戒了吧！'],
  旧牙刷: ['toothbrush', '干垃圾桶', '用了三年吧？猪不用！'],
  大骨头: ['bone', '干垃圾桶', '猪说：这是我二舅！'],
  电池: ['battery', '有毒桶', '猪吃了会发电！'],
  过期药: ['pill', '有毒桶', '过期三年，有毒！'],
  灯泡: ['light-bulb', '有毒桶', '猪吃了会发光！'],
  纸箱: ['package', '卖钱桶', '快递盒，一斤五毛！'],
  罐头盒: ['canned-food', '卖钱桶', '空罐头，卖一毛！'],
  旧课本: ['books', '卖钱桶', '课本？跟新的一样…'],
  旧手机: ['mobile-phone', '卖钱桶', '能换一个不锈钢盆！'],
} as const satisfies Record<string, readonly [IconName, Bin, string]>;

type Name = keyof typeof rubbish;
/**
 * Object.keys returns string[], hence the cast. The order is that of the rows, and a new row joins
 * the queue, the drop rules, the win states and both roads by itself.
 */
const names = Object.keys(rubbish) as Name[];

/**
 * Both halves of the result are needed: places goes to the script component, things is spread into
 * the level's things, where the drop rules find the items by name.
 */
const queue = handedOut(
  byName(names, (name) => icon(rubbish[name][0])),
  { y: -470 },
);

/** Where something is thrown that does not belong there. */
const complaints = {
  猪: ['猪', '哼！这个，猪不吃！'],
  干垃圾桶: ['阿姨', '再想想：猪吃不吃？'],
  有毒桶: ['阿姨', '又没毒！想害谁呀？'],
  卖钱桶: ['阿姨', '这破烂，谁肯买？'],
} as const;
/**
 * Taken from the complaints, so a further target needs its line there before thrown makes a rule
 * for it.
 */
const bins = Object.keys(complaints) as Bin[];

/**
 * Gives one item its drop rules: one target is right, three are wrong and two are people. 烟头, for
 * example, is at home in 干垃圾桶, where it is hidden and 阿姨 says its comment. On 猪 it goes back and
 * the pig complains; on 有毒桶 or 卖钱桶 it goes back and 阿姨 does.
 */
const thrown = (name: Name) => {
  const [, home, comment] = rubbish[name];
  // flatMap rather than map, because inAnyOrder yields a list where dropped yields a single rule.
  // In the wrong branch the complaint runs meanwhile, so the wait of 0.8 is what keeps costStep
  // from following at once.
  const sorted = bins.flatMap((bin) =>
    bin === home
      ? inAnyOrder(
          names,
          dropped(
            bin,
            { adds: [name] },
            hide(name),
            // For the bar.
            reach(name),
            finish(`道具使用_${name}`),
            home === '猪'
              ? [sound('bubbles'), play('猪', '吃'), say('猪', comment, 'happy'), play('猪', '待机')]
              : [sound('right'), meanwhile(shake(bin, 0.3, 6)), say('阿姨', comment)],
          ),
          finish('updateGame'),
        )
      : dropped(
          bin,
          {},
          sound('wrong'),
          moveHome(name, 0.2),
          meanwhile(say(complaints[bin][0], complaints[bin][1], 'angry')),
          wait(0.8),
          // Before: it may end the level.
          letTouch(true),
          handOver(finish('costStep')),
        ),
  );
  // The two people are neither right nor wrong: the item returns, no state is added and no
  // costStep is sent.
  return [
    ...sorted,
    dropped('阿姨', {}, moveHome(name, 0.2), say('阿姨', '往我身上扔？！', 'angry')),
    dropped('小伙', {}, moveHome(name, 0.2), say('小伙', '我就是来扔它的…', 'sad')),
  ];
};

const pigFace = icon('pig-face');
const marks = { 干垃圾桶: 'prohibited', 有毒桶: 'skull-and-crossbones', 卖钱桶: 'coin' } as const;
/**
 * The shades derive from one colour: the stripe on the left is 0.2 lighter, the lid 0.18 and the
 * handle 0.3 darker. Parts are painted in order, so the sign must come after the pale disc. The
 * red stroke goes over the pig's face only; for the other two bins that argument is false.
 */
const bin = (name: Exclude<Bin, '猪'>, colour: `#${string}`) =>
  draw(
    170,
    210,
    oval(85, 202, 78, 8, '#3a1f4d2b'),
    path('M12 44H158L146 192Q145 202 134 202H36Q25 202 24 192z', colour),
    path('M12 44H40L48 202H36Q25 202 24 192z', lighter(colour, 0.2)),
    box(4, 26, 162, 26, 11, darker(colour, 0.18)),
    box(62, 12, 46, 18, 8, darker(colour, 0.3)),
    disc(85, 116, 44, '#fffdf6'),
    place(name === '干垃圾桶' ? pigFace : icon(marks[name]), 55, 86, { width: 60 }),
    name === '干垃圾桶' && line('M54 85L116 147', '#e03a4b', 10),
  );

/**
 * The bins stand 175 apart, at x -60, 115 and 290, which leaves the left side to the pig at -250.
 */
const binAt = (name: Exclude<Bin, '猪'>, colour: `#${string}`, x: number, text: string) =>
  prop(bin(name, colour), { x, y: -235 }, node('字', { y: -78 }, label(text, { size: 34, color: 0xffffff })));

/**
 * The dark mouth is painted over the body. Both outlines share the corners 20,30 and 230,30, so
 * they have to be moved together.
 */
const sack = draw(
  250,
  110,
  faint(0.3, oval(125, 102, 120, 8, '#3a1f4d')),
  path('M20 30Q4 70 16 98Q125 112 234 98Q246 70 230 30Q180 44 125 40Q70 44 20 30z', '#4a4560'),
  path('M20 30Q60 12 125 18Q190 12 230 30Q180 46 125 42Q70 46 20 30z', '#2c2740'),
  line('M60 58Q54 80 60 94M186 56Q196 78 188 94', '#6b6585', 6),
);

/**
 * The lose road has to miss with each deal: what the pig eats goes to 有毒桶 and the rest to 猪, so no
 * item meets its home, whatever rows are added. Reviving resets two poses and touches no states,
 * which fits the line that what is sorted still counts.
 */
export default level15(141, {
  name: '你是什么垃圾',
  title: '不会分垃圾？问猪！',
  isHot: true,
  hint: '猪吃的喂猪，不吃的进黑桶，\n吃了会出事的进红桶，\n能卖钱的进蓝桶。',
  answer: ['烟头没毒，灯泡有毒；', '大骨头是猪的二舅，它不吃！'],
  room: room('street'),
  music: 'playful',
  data: { downTimeNum: 150, totalStep: 5, showPictureProgress: true, progressTitle: '分好' },
  script: component(Level_15_141, queue.places),
  things: {
    口诀: prop(
      signboard({ width: 330 }),
      { x: 165, y: 380 },
      node('字', { y: 4 }, label('不会分？问猪！', { size: 40, color: 0xffffff })),
    ),
    阿姨: person(
      {
        look: 'auntie',
        slots: {
          袖章: {
            on: 'armRight',
            picture: draw(44, 30, box(0, 0, 44, 30, 5, '#e8323c'), box(8, 12, 28, 6, 3, '#ffd84a')),
            y: -30,
          },
        },
      },
      { x: -165, y: -35, size: 0.95 },
    ),
    小伙: person({ look: 'student', wear: 'pyjamas', hair: 'spiky' }, { x: 150, y: -35, size: 0.95 }),
    猪: person('pig', { x: -250, y: -240, size: 0.72 }),
    干垃圾桶: binAt('干垃圾桶', '#4a4a5c', -60, '猪不吃'),
    有毒桶: binAt('有毒桶', '#d9404e', 115, '有毒'),
    卖钱桶: binAt('卖钱桶', '#2f86d9', 290, '能卖钱'),
    垃圾袋: prop(sack, { y: -550 }),
    ...queue.things,
  },
  start: [finish('道具开启'), say('阿姨', '站住！你这是什么垃圾？', 'angry')],
  touches: {
    阿姨: onTap(say('阿姨', '别看我，问猪！')),
    小伙: onTap(say('小伙', '我就下楼扔个垃圾…', 'sad')),
    猪: onTap(say('猪', '喂我！喂我！', 'happy')),
    干垃圾桶: onTap(shake('干垃圾桶', 0.3, 6), say('阿姨', '猪不吃的，进这个。')),
    有毒桶: onTap(shake('有毒桶', 0.3, 6), say('阿姨', '猪吃了会出事的！')),
    卖钱桶: onTap(shake('卖钱桶', 0.3, 6), say('阿姨', '卖了钱，能买猪！')),
  },
  items: byName(names, thrown),
  states: { win: names },
  won: [
    sound('cheer'),
    play('小伙', '欢呼'),
    say('小伙', '全分完了！拜拜！', 'happy'),
    say('阿姨', '等等，还剩一个没分：你！', 'sly'),
    meanwhile(scaleTo('猪', 1.15, 0.4)),
    play('小伙', '惊讶'),
    play('猪', '走'),
    moveTo('猪', { x: 20, y: -150 }, 0.9),
    play('猪', '待机'),
    wait(0.4),
    say('猪', '嗅嗅…这个我不吃。'),
    say('阿姨', '猪不吃？干垃圾！', 'happy'),
    play('小伙', '哭'),
    sound('boing'),
    moveTo('小伙', { x: -60, y: -20 }, 0.4),
    wait(0.6),
  ],
  lost: [
    play('猪', '生气'),
    play('小伙', '难过'),
    say('阿姨', '连猪都比你会分！', 'angry'),
    say('小伙', '我…我是懒垃圾。', 'sad'),
    wait(0.3),
  ],
  revived: [play('猪', '待机'), play('小伙', '待机'), say('阿姨', '分好的算数！可再错一次，就完！', 'angry')],
  roads: {
    win: [deal(byName(names, (name) => rubbish[name][1]))],
    lose: [deal(byName(names, (name) => (rubbish[name][1] === '猪' ? '有毒桶' : '猪')))],
  },
});
