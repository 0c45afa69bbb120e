/*
 * Describes a restaurant level in which the boss can pay the bill only after a debtor has returned
 * his money. Handing over the IOU adds the state 老板收钱, and the bill rows read it to choose between
 * winning, a warning and losing. There is no list of winning states here: the rows end the level
 * themselves through win and lose. The remaining drops send the thing home with a remark that
 * steers the player.
 */
import { Level_15_43 } from '../../src/script/game/Game_15/Level_15_43';
import { clothTable } from '../art/furniture';
import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  area, caption, drag, dropped, finish, hide, level15, lose, meanwhile, moveHome, moveOver, onTap, onTouch, person, play,
  popUp, prop, say, shake, show, sound, tapped, wait, win,
} from '../kit/level';

/**
 * Three stacked boxes: a dark one 6 lower that shows as a bottom edge, the cover, and a panel
 * inset by 10 on each side. It hides the debtor's face, and goes away when touched or when he is
 * given the IOU.
 */
const menu = draw(130, 160, box(0, 6, 130, 154, 10, '#7a1f2e'), box(0, 0, 130, 152, 10, '#c5283d'), box(10, 10, 110, 132, 6, '#a8203a'));
/**
 * Both tray papers get their label through this, so the two captions sit at the same height and
 * size.
 */
const tag = (text: string) => caption(text, -66, 30);

/**
 * Row order decides the bill. Given to 老板 first, it adds 没钱 and returns; given again, it matches
 * the 没钱 row and loses. If the IOU is handed over in between, both states are held, and the 老板收钱
 * row wins because it stands first. The wait of 1.4 leaves time after 花钱判断 before the ending. The
 * bill for 王总 is caught by the narrow strip 王总身边, x 290 to 360, clear of 小美. Since the losing row
 * hid the bill, revived must show it and put it back at once.
 */
export default level15(43, {
  name: '老板说他请客',
  title: '让老板笑着买单',
  hint: '老板钱包是空的！右边拿菜单挡脸的王总，欠他一大笔。先把欠条拖给王总，再让老板买单。',
  answer: ['老板没钱，可有人欠他钱。', '欠条一亮，就有了！'],
  room: room('restaurant', { furnished: false }),
  music: 'festive',
  script: component(Level_15_43),
  things: {
    // Where only he stands: he is half behind the secretary, and both may be handed the bill
    王总身边: area({ x: 325, y: 50, width: 70, height: 300 }),
    王总: person('richMan', { x: 275, y: 40, size: 0.8, plays: '发抖', stays: true }),
    菜单: prop(menu, { x: 275, y: 118 }, node('字', { y: 6, color: 0xffe9a8 }, label('菜单', { size: 44 }))),
    小王: person('clerk', { x: -235, y: -140, size: 0.9 }),
    小美: person('secretary', { x: 160, y: -140, size: 0.9 }),
    老板: person({ look: 'boss', animations: { p_ku: 'cry', x_ku: 'joy' } }, { x: -40, y: -130, also: ['p_ku', 'x_ku'], stays: true }),
    桌子: prop(clothTable({ width: 600, height: 230 }), { x: -40, y: -350 }),
    龙虾: prop(icon('lobster'), { x: -200, y: -235, width: 140 }),
    螃蟹: prop(icon('crab'), { x: -40, y: -245, width: 130 }),
    火鸡: prop(icon('turkey'), { x: 120, y: -240, width: 130 }),
    账单: prop(icon('receipt'), { x: -170, y: -520, width: 120 }, tag('账单：8888')),
    欠条: prop(icon('page-with-curl'), { x: 150, y: -520, width: 110 }, tag('王总的欠条')),
    钱袋: prop(icon('money-bag'), { x: 275, y: 20, width: 130, hidden: true }),
    又一只龙虾: prop(icon('lobster'), { x: -40, y: -235, width: 260, hidden: true }),
  },
  start: [say('老板', '今晚我请客，随便点！', 'happy'), say('小王', '老板大气！', 'happy')],
  touches: {
    菜单: onTouch(sound('pop'), hide('菜单'), play('王总', '惊讶'), say('王总', '哟…你也在啊？', 'scared')),
    小王: onTap(say('小王', '我带了三个饭盒！', 'sly')),
    小美: onTap(say('小美', '我从昨天饿到现在！', 'happy')),
    龙虾: onTap(shake('龙虾'), say('小美', '别动，那是我的！')),
    螃蟹: onTap(shake('螃蟹'), say('老板', '这只…贵不贵？', 'scared')),
    火鸡: onTap(shake('火鸡'), say('小王', '鸡腿我打包！', 'happy')),
  },
  items: {
    老板: [
      tapped({ if: ['老板收钱'] }, say('老板', '有钱了！账单拿来！', 'happy')),
      tapped({}, say('老板', '钱包？呃…有点轻。', 'scared')),
    ],
    王总: [
      tapped({ if: ['老板收钱'] }, say('王总', '还清了！别再看我！', 'sad')),
      tapped({}, say('王总', '欠条？没有欠条，我不认！', 'sly')),
    ],
    欠条: [
      dropped(
        '王总',
        { adds: ['老板收钱'] },
        hide('欠条', '菜单'),
        say('王总', '行行行，还你还你！', 'scared'),
        show('钱袋'),
        sound('coin'),
        moveOver('钱袋', '老板', 0.6),
        hide('钱袋'),
        play('王总', '哭'),
        say('老板', '三年了！终于还了！', 'happy'),
      ),
      dropped('老板', {}, moveHome('欠条'), say('老板', '对！王总欠我钱！他人呢？', 'surprised')),
      dropped('小王', {}, moveHome('欠条'), say('小王', '是王总，不是小王！', 'scared')),
    ],
    账单: [
      dropped('老板', { if: ['老板收钱'] }, hide('账单'), sound('coin'), finish('花钱判断'), wait(1.4), win()),
      dropped('老板', { if: ['没钱'] }, hide('账单'), finish('花钱判断'), wait(1.4), lose()),
      dropped('老板', { adds: ['没钱'] }, moveHome('账单'), say('老板', '别急！谁欠我钱来着…', 'scared')),
      dropped('王总身边', {}, moveHome('账单'), say('王总', '我就路过，没动筷子！', 'scared')),
      dropped('小王', {}, moveHome('账单'), say('小王', '老板说他请！', 'sly')),
      dropped('小美', {}, moveHome('账单'), say('小美', '我只管吃。', 'sly')),
    ],
  },
  states: { other: ['老板收钱', '没钱'] },
  won: [
    play('老板', 'x_ku'),
    say('老板', '付完还剩八毛！发财了！', 'happy'),
    meanwhile(play('小王', '鼓掌'), play('小美', '鼓掌')),
    say('小美', '老板大气！那再加一只！', 'happy'),
    hide('螃蟹'),
    popUp('又一只龙虾', 0.4),
    play('老板', '惊讶', 0.9),
    sound('gong'),
    play('老板', '晕倒', 1.4),
  ],
  lost: [say('老板', '王总欠的钱，还没要呢！', 'scared'), play('老板', '哭'), say('老板', '没钱了…工资发龙虾壳！', 'sad'), play('小王', '哭'), play('小美', '惊讶', 1)],
  revived: [play('老板', '待机'), play('小王', '待机'), play('小美', '待机'), show('账单'), moveHome('账单', 0), say('老板', '等等，谁欠我钱来着？')],
  roads: {
    win: [drag('欠条', '王总'), drag('账单', '老板')],
    lose: [drag('账单', '小王'), drag('账单', '老板'), drag('账单', '老板')],
  },
});
