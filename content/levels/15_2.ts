/*
 * A first date is prepared by dragging things to their place until four needs are met: tidy hair,
 * fresh breath, the rose and the wallet. Right drops add a need, and most later rules ask which
 * ones are there already. Submitting, or dragging him to his chair, runs sitsDown and wins once
 * all four are present. Submitting too early, or giving him the garlic or the rose while his
 * breath is bad, counts as a blunder. Rules for one target go from special to general, so their
 * order matters.
 */
import { chair, plant, roundTable } from '../art/furniture';
import { icon } from '../art/icons';
import { button } from '../art/panels';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line } from '../art/shapes';
import { nothing } from '../art/wardrobe';
import {
  area, blunder, caption, drag, dropped, fadeTo, hide, level15, meanwhile, moveBy, moveHome, moveTo, onTap, person, play, popUp,
  press, prop, say, scaleTo, shake, sound, tap, tapped, tell, turnTo, wait, wear, win, LAST_DEED,
} from '../kit/level';

/**
 * Four overlapping discs make one cloud, and grow widens each radius by the same amount. Above 6
 * the cloud would cross the left and top edges of the picture it is drawn in.
 */
const puff = (colour: string, grow: number) => [disc(24, 40, 18 + grow, colour), disc(50, 28, 22 + grow, colour), disc(78, 42, 17 + grow, colour), disc(52, 50, 18 + grow, colour)];
/**
 * The darker cloud goes first with radii 4 larger, so it is left showing as a rim around the
 * lighter one.
 */
const badBreath = draw(104, 84, puff('#8fc95a', 4), puff('#d3f59c', 0), line('M34 40q9 -9 18 0t18 0', '#8fc95a', 5));
const mint = icon('candy', { recolour: { '#f8312f': '#27b597', '#fcd53f': '#e9fff6' } });
/**
 * The banknote comes first and reaches down to y 40, but the leather starts at 14, so only its top
 * sticks out. The dark box is 10 taller than the light one over it, which leaves a shaded lower
 * edge.
 */
const wallet = draw(
  110,
  84,
  box(18, 0, 74, 40, 4, '#8fd08a'),
  box(0, 14, 110, 70, 12, '#7a4628'),
  box(0, 14, 110, 60, 12, '#a5663c'),
  box(74, 34, 36, 26, 8, '#7a4628'),
  disc(88, 47, 6, '#ffd54a'),
);

/** What he needs, and what she says as long as it is the next to be missing. */
const needs = ['整齐', '清新', '鲜花', '钱包'] as const;
/**
 * In the same order as needs, one for each. Complaint i is given when the needs before it are met,
 * and the rules are tried from the last to the first. With 整齐 and 清新 but no 鲜花, rule 3 fails and
 * rule 2 matches, so she complains about his empty hands. With only 鲜花, just rule 0 is left and
 * she speaks of the hair.
 */
const complaints = ['你头上…有鸟在孵蛋？', '你中午吃了几头蒜？', '头回约会，空着手来？', '那…今天谁买单？'];

/**
 * Shared by his slot 胸花 and her slot 头花. When he sits down, one changes to 没有 and the other to 玫瑰,
 * so the flower seems to pass from him to her.
 */
const rose = { 没有: nothing, 玫瑰: icon('rose') };

/** The date begins. */
const sitsDown = [
  hide('提交', '大蒜'),
  play('阿强', '走'),
  moveTo('阿强', { x: -30, y: -225 }, 0.5),
  play('阿强', '坐'),
  wear('阿强', '胸花', '没有'),
  wear('女神', '头花', '玫瑰'),
  say('阿强', '送给你的！', 'happy'),
  say('女神', '哇，你今天好用心！', 'happy'),
  win(),
];

/**
 * 口气 and 鸟窝 are inside 阿强, so they move with him. 外面 is larger than the scene and overlaps the
 * other targets, so its rules stand last for each item. The garlic adds no need and may be left
 * lying, since sitsDown hides it. The winning road makes three blunders first (rose, garlic, early
 * submit), as many as totalStep, presses addBtn and then does it all properly. The losing road
 * reaches the same three by submitting three times.
 */
export default level15(2, {
  name: '第一次约会',
  title: '帮阿强搞定约会',
  hint: [
    ['整齐', '看看阿强的头顶，那可不是发型！盆栽才是鸟儿的家。'],
    ['清新', '他一张嘴，花都要晕。桌上不是有颗薄荷糖吗？'],
    ['鲜花', '口气清新了，把玫瑰递给阿强吧。'],
    ['钱包', '约会怎么能没有钱包？好像掉在地上了。'],
    [LAST_DEED, '样样妥当了，点“提交”，让他坐下！'],
  ],
  room: room('cafe', { furnished: false }),
  music: 'elegant',
  data: { totalStep: 3 },
  things: {
    盆栽: prop(plant({ width: 190 }), { x: 30, y: -40 }),
    新家: prop(icon('nest-with-eggs'), { x: 30, y: -48, width: 130, hidden: true }),
    椅子: prop(chair(), { x: -30, y: -320 }),
    她的椅子: prop(chair(), { x: 250, y: -320 }),
    女神: person({ look: 'beauty', slots: { 头花: { on: 'head', pictures: rose, x: -70, y: 60, width: 70 } } }, { x: 248, y: -225, scaleX: -1, plays: '坐' }),
    桌子: prop(roundTable({ width: 260 }), { x: 104, y: -385 }),
    玫瑰: prop(icon('rose'), { x: 32, y: -255, width: 110 }),
    薄荷糖: prop(mint, { x: 160, y: -272, width: 70 }),
    大蒜: prop(icon('garlic'), { x: 96, y: -270, width: 70 }),
    钱包: prop(wallet, { x: -90, y: -575, width: 84, angle: -14 }),
    阿强: person({ look: 'clerk', slots: { 胸花: { on: 'torso', pictures: rose, x: 24, y: 60, width: 60 } } }, { x: -240, y: -260 }),
    口气: prop(badBreath, { inside: '阿强', x: 92, y: 42, width: 80 }),
    鸟窝: prop(icon('nest-with-eggs'), { inside: '阿强', y: 220, width: 140 }),
    账单: prop(icon('receipt'), { x: 165, y: -205, width: 150, hidden: true }),
    外面: area({ width: 3000, height: 4000 }),
    提交: prop(button({ width: 200, height: 92 }), { x: 250, y: -560 }, caption('提交', 7, 40, 0x1d7a35)),
  },
  start: [tell('阿强的第一次约会！样样妥当了，再点“提交”。')],
  touches: {
    鸟窝: onTap(shake('鸟窝', 0.3, 8), say('阿强', '轻点，里面有蛋！', 'scared')),
    阿强: onTap(say('阿强', '我今天帅不帅？', 'happy')),
    玫瑰: onTap(shake('玫瑰', 0.3), say('女神', '花？谁送的呀？', 'sly')),
    钱包: onTap(shake('钱包', 0.3), say('阿强', '我的钱包！快给我！', 'surprised')),
    薄荷糖: onTap(shake('薄荷糖', 0.3), say('阿强', '糖？快给我一颗！', 'happy')),
    大蒜: onTap(shake('大蒜', 0.3), say('阿强', '蒜？中午吃够了。', 'sly')),
  },
  items: {
    提交: [
      tapped({ if: needs }, sound('click'), sitsDown),
      // Taps don't ask what is missing: the most demanding rule comes first.
      ...complaints
        .map((complaint, i) => tapped({ if: needs.slice(0, i) }, sound('wrong'), blunder(say('女神', complaint, 'angry'), 'TcStep')))
        .reverse(),
    ],
    女神: [
      tapped({ if: ['清新'] }, say('女神', '快点！我家猫要生了！', 'sly')),
      tapped({}, say('女神', '什么味道？熏死我了！', 'scared')),
    ],
    鸟窝: [
      dropped('盆栽', { adds: ['整齐'] }, hide('鸟窝'), sound('magic'), popUp('新家'), say('女神', '原来你有头发呀！', 'happy')),
      dropped('女神', {}, meanwhile(moveHome('鸟窝')), say('女神', '我不孵蛋！放盆栽里！', 'angry')),
      dropped('外面', {}, meanwhile(moveHome('鸟窝')), say('阿强', '鸟儿要住有叶子的地方！')),
    ],
    薄荷糖: [
      dropped('女神', {}, say('女神', '你嫌我嘴臭？！', 'angry')),
      dropped('阿强', { adds: ['清新'] }, hide('薄荷糖'), sound('bubbles'), fadeTo('口气', 0), say('阿强', '哈——好凉快！', 'happy')),
    ],
    大蒜: [
      dropped('女神', {}, meanwhile(moveHome('大蒜')), say('女神', '拿走！熏得我妆都花了！', 'angry')),
      dropped('阿强', { if: ['清新'] }, say('阿强', '刚清新，不吃了！')),
      dropped(
        '阿强',
        {},
        hide('大蒜'),
        sound('wrong'),
        meanwhile(scaleTo('口气', 1.8)),
        blunder(say('女神', '咳咳咳！', 'scared'), 'TcStep'),
        scaleTo('口气', 1),
      ),
      dropped('桌子', {}, meanwhile(moveHome('大蒜'))),
      dropped('外面', { if: ['清新'] }, hide('大蒜'), sound('whoosh'), say('女神', '空气真好！', 'happy')),
      dropped('外面', {}, hide('大蒜'), sound('whoosh'), say('女神', '怎么还有味儿？…是他！', 'scared')),
    ],
    玫瑰: [
      dropped('女神', {}, sound('boing'), meanwhile(moveHome('玫瑰')), say('女神', '想送我，叫他自己送！', 'sly')),
      dropped(
        '阿强',
        { unless: ['清新'] },
        sound('fall'),
        meanwhile(turnTo('玫瑰', -110)),
        blunder(say('阿强', '花怎么晕了？', 'surprised'), 'TcStep'),
        meanwhile(turnTo('玫瑰', 0)),
        moveHome('玫瑰'),
      ),
      dropped('阿强', { adds: ['鲜花'] }, hide('玫瑰'), wear('阿强', '胸花', '玫瑰'), sound('right'), say('阿强', '先戴胸前，待会儿送她！', 'sly')),
    ],
    钱包: [
      dropped('女神', {}, say('女神', '你请客，你付钱！', 'sly')),
      dropped('阿强', { adds: ['钱包'] }, hide('钱包'), sound('coin'), say('阿强', '差点要刷盘子了…', 'scared')),
    ],
    阿强: [
      dropped('女神', {}, moveHome('阿强'), say('女神', '刚见面就扑过来？！', 'scared')),
      dropped('椅子', { if: needs }, sitsDown),
      dropped('椅子', {}, moveHome('阿强'), say('阿强', '等等，我这样就去坐？', 'scared')),
    ],
  },
  states: { win: needs },
  won: [
    play('女神', '得意'),
    say('女神', '那就把欠我的房租交了吧！', 'happy'),
    sound('gong'),
    popUp('账单'),
    shake('账单', 0.5, 6),
    play('阿强', '惊讶'),
    say('阿强', '你…你是房东？！', 'surprised'),
    play('阿强', '晕倒'),
    meanwhile(moveBy('阿强', { x: -70, y: -140 }, 0.6)),
    wait(0.8),
    meanwhile(turnTo('账单', 90, 0.8)),
    moveTo('账单', { x: -100, y: -520 }, 0.8),
    wait(0.6),
  ],
  lost: [],
  lostOn: 'StepUI',
  roads: {
    win: [
      drag('玫瑰', '阿强'),
      drag('大蒜', '阿强'),
      tap('提交'),
      press('addBtn'),
      drag('鸟窝', '盆栽'),
      drag('薄荷糖', '阿强'),
      drag('玫瑰', '阿强'),
      drag('钱包', '阿强'),
      tap('提交'),
    ],
    lose: [tap('提交', 3)],
  },
});
