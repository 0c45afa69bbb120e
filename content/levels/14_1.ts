import { roundTable } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, line } from '../art/shapes';
import {
  checkWin,
  drag,
  dropped,
  hide,
  level14,
  lose,
  LOW_PICTURE,
  moveTo,
  person,
  play,
  popUp,
  prop,
  say,
  score,
  shake,
  show,
  slot,
  sound,
  tap,
  tapped,
  wait,
} from '../kit/level';

const mug = draw(
  100,
  84,
  line('M74 26 q20 0 18 18 t-22 16', '#e6573f', 10),
  box(10, 8, 66, 72, [8, 8, 26, 26], '#ff7a5c'),
  box(10, 8, 30, 72, [8, 0, 0, 26], '#ff9a7d'),
  box(8, 4, 70, 14, 7, '#ffe9dc'),
);
const steam = draw(
  70,
  64,
  [14, 35, 56].map((x) => line(`M${x} 58 q-12 -14 0 -26 t0 -26`, '#ffffffd0', 7)),
);

export default level14(1, {
  name: '她说没事',
  title: '把满意度哄到满格',
  hint: '先放下手机！热水本身没错，错的是只有热水。',
  answer: ['放下手机，再送奶茶和玫瑰', '把姜和热水放进茶杯，再把茶端给她', '千万别直接递热水'],
  room: room('livingRoom', { ...LOW_PICTURE, time: 'evening' }),
  music: 'calm',
  data: { sliderScore: true, removeTime: true },
  things: {
    女友: person({ look: 'woman', mood: 'angry' }, { x: 165, y: -110, plays: '生气' }),
    男友: person('man', { x: -190, y: -110 }),
    手机: prop(icon('mobile-phone'), { x: -128, y: -112, width: 72 }),
    茶几: prop(roundTable({ width: 260 }), { x: -10, y: -425 }),
    茶杯: prop(mug, { x: -10, y: -312, width: 86 }),
    热气: prop(steam, { y: 66, width: 60, inside: '茶杯', hidden: true }),
    键盘: prop(icon('keyboard'), { x: -190, y: -338, width: 230, height: 130, hidden: true }),
  },
  states: { win: ['手机', '奶茶', '玫瑰', '姜', '热水', '姜茶'] },
  start: [score(5), wait(0.8), say('女友', '我没事。', 'angry'), say('男友', '哦，没事就好。')],
  bar: {
    热水: slot(
      icon('teapot'),
      dropped('女友', {}, say('男友', '多喝热水！', 'happy'), lose()),
      dropped('茶杯', { if: ['姜'], adds: ['热水'] }, hide('热水'), sound('bubbles'), popUp('热气'), checkWin()),
      dropped('茶杯', {}, say('女友', '又是白开水？', 'sly')),
    ),
    奶茶: slot(
      icon('bubble-tea'),
      dropped('女友', { unless: ['手机'] }, say('女友', '陪你的手机喝吧！', 'angry')),
      dropped('女友', { adds: ['奶茶'] }, hide('奶茶'), say('女友', '三分糖？算你记得。'), score(20), checkWin()),
    ),
    姜: slot(
      icon('ginger-root'),
      dropped('茶杯', { adds: ['姜'] }, hide('姜'), sound('drop'), shake('茶杯'), checkWin()),
    ),
    玫瑰: slot(
      icon('rose'),
      dropped('女友', { unless: ['手机'] }, say('女友', '打你的游戏去！', 'angry')),
      dropped(
        '女友',
        { adds: ['玫瑰'] },
        hide('玫瑰'),
        say('女友', '今天什么日子？', 'sly'),
        say('男友', '你消气的好日子！', 'scared'),
        score(25),
        checkWin(),
      ),
    ),
  },
  items: {
    手机: tapped(
      { adds: ['手机'] },
      say('男友', '兄弟们，我有大事！'),
      moveTo('手机', { x: -460, y: -300 }, 0.3),
      hide('手机'),
      say('女友', '哟，舍得放下了？', 'sly'),
      score(20),
      checkWin(),
    ),
    茶杯: [
      dropped(
        '女友',
        { if: ['热水'], adds: ['姜茶'] },
        hide('茶杯'),
        play('女友', '惊讶'),
        say('女友', '姜茶？你亲手煮的？', 'surprised'),
        score(30),
        checkWin(),
      ),
      dropped('女友', {}, say('女友', '给我一只空杯子？', 'angry')),
    ],
  },
  won: [
    play('女友', '喜欢'),
    say('男友', '其实…这也是热水。', 'sly'),
    say('女友', '闭嘴，过来抱抱。', 'happy'),
    play('男友', '喜欢'),
    moveTo('男友', { x: 20, y: -110 }, 0.6),
    wait(0.8),
  ],
  lost: [
    play('女友', '生气'),
    say('女友', '又、是、热、水！', 'angry'),
    hide('手机'),
    say('男友', '我错了！', 'scared'),
    sound('thud'),
    show('键盘'),
    play('男友', '跪', 0.7),
    say('女友', '跪稳，别按回车。', 'sly'),
    wait(0.5),
  ],
  roads: {
    win: [
      tap('手机'),
      drag('奶茶', '女友'),
      drag('玫瑰', '女友'),
      drag('姜', '茶杯'),
      drag('热水', '茶杯'),
      drag('茶杯', '女友'),
    ],
    lose: [drag('热水', '女友')],
  },
});
