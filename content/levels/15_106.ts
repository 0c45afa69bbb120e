/*
 * Builds a level in which three siblings must lose their wild hair and clothes before knocking at
 * a door. Each of them has four figures at one spot, for hair and coat changed or not, and drops
 * swap which one is visible. Fixed areas over the figures receive the drops, so the targets stay
 * put through the swaps. States record seven finished tasks, and the door compares them to choose
 * between winning, a warning and a loss.
 */
import { Level_15_106 } from '../../src/script/game/Game_15/Level_15_106';
import type { FigureRecord } from '../art/figure';
import { icon } from '../art/icons';
import { cottage } from '../art/landscape';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box } from '../art/shapes';
import { clothes, hat } from '../art/wardrobe';
import { component } from '../kit';
import {
  area, countTo, drag, dropped, finish, hide, level15, lose, meanwhile, moveHome, onTap, onTouch, person, photograph, play, popUp, prop,
  reach, regrets, say, shake, show, sound, tap, tapped, WARNED, win,
} from '../kit/level';

/**
 * Shared by the three siblings and by 奶奶, so the surprise at the door is dressed in their own
 * colours.
 */
const wild = { colour: '#3a3350', second: '#f8394b' } as const;
/**
 * The undefined entries matter: spread after a sibling, they wipe out the colours from wild. Left
 * out, '#3a3350' and '#f8394b' would stay on the padded coat, and it would no longer match the
 * pile in coats, which is drawn without colours.
 */
const decent = { wear: 'padded', colour: undefined, second: undefined } as const;
const eldest = { look: 'man', age: 'teen', hair: 'mohawk', hairColour: 'pink', wear: 'rags', ...wild } as const satisfies FigureRecord;
/**
 * The sunglasses stay on while only his hair or only his coat is changed; 二哥正经 removes them with
 * glasses: null.
 */
const second = { look: 'man', age: 'teen', hair: 'afro', hairColour: 'violet', wear: 'vest', glasses: 'sun', ...wild } as const satisfies FigureRecord;
const third = { look: 'girl', age: 'teen', hair: 'wavy', hairColour: 'blue', wear: 'thief', ...wild } as const satisfies FigureRecord;
/**
 * Changes the hair as well as adding the hat, so that the pink mohawk does not remain under it.
 * Like cropped and tied, it has to be spread after the sibling to take effect.
 */
const ushanka = { hair: 'crew', hairColour: 'black', hat: 'ushanka' } as const;
const cropped = { hair: 'crew', hairColour: 'black' } as const;
const tied = { hair: 'braids', hairColour: 'black' } as const;

/**
 * The x is read again for the drop area, so figure and area move sideways together, but the area's
 * y of -200 is written separately. With centres 250 apart and areas 190 wide, 60 is left between
 * neighbours.
 */
const left = { x: -250, y: -235, size: 0.95 };
const middle = { x: 0, y: -250, size: 0.95 };
const right = { x: 250, y: -235, size: 0.95 };
/**
 * Spread after a place to hide the three changed figures of each sibling, leaving the first one in
 * view.
 */
const later = { hidden: true };
/**
 * One pile serves all three. The steps in dressed send it home after a drop and count to 3, when
 * the list 发完棉袄 hides it.
 */
const coats = draw(210, 190, place(clothes({ look: 'man', wear: 'padded' }), -95, -70, { width: 400 }));
/**
 * Both boxes are centred on 55, 35, the middle of the canvas, so the darker one reads as the
 * opening of the band.
 */
const hairbands = draw(110, 70, box(6, 18, 98, 34, 17, '#f8394b'), box(24, 28, 62, 14, 7, '#ca0b4a'));

/** What the cock has taken for his own kind. */
const regret = regrets({
  speaker: '公鸡',
  voice: 'duck',
  mood: 'happy',
  lines: [
    ['1', '粉鸡冠，还翘着呢！'],
    ['3', '紫鸡窝，还顶着呢！'],
    ['9', '蓝羽毛，还飘着呢！'],
    ['2', '大哥还没穿花棉袄！'],
    ['4', '二哥还没穿花棉袄！'],
    ['5', '三妹还没穿花棉袄！'],
    ['6', '音响还在打鸣呢！'],
  ],
});

/** There is one for each of them. */
const dressed = [moveHome('棉袄', 0), countTo(3, '棉袄', '发完棉袄'), sound('magic')];

/**
 * Hair and coat can come in either order, so the brothers have paired rules, the specific one
 * first: 棉帽 with '2' set replaces 大哥棉袄 by 大哥正经, otherwise 大哥 by 大哥戴帽. The unless on the coats
 * stops a second coat on one sibling from being counted, which would use up the pile too early.
 * For 三妹 the coat rule ends in finish('sanyifu') instead of a show. won may address the 正经 figures
 * because the door needs all seven states, while lost speaks through the area 二哥身上, as any of his
 * figures may be showing.
 */
export default level15(106, {
  name: '杀马特回村',
  title: '回村过年，打扮正经再见奶奶',
  hint: [
    ['1', '大哥头发太高了，棉帽子给他扣上！'],
    ['3', '二哥头上能养鸡了，剪刀剪短！'],
    ['9', '三妹头发飞起来了，皮筋扎好。'],
    ['2', '奶奶喜欢花棉袄，三个人都换上！'],
    ['4', '奶奶喜欢花棉袄，三个人都换上！'],
    ['5', '奶奶喜欢花棉袄，三个人都换上！'],
    ['6', '音响太吵了，点一下关掉。'],
    ['敲门', '都像好孩子了！点一下奶奶家。'],
  ],
  room: room('village', { furnished: false }),
  music: 'festive',
  data: { talkInfos: regret.talks },
  sounds: regret.sounds,
  script: component(Level_15_106),
  things: {
    奶奶家: prop(cottage({ width: 430 }), { x: 0, y: 150 }),
    奶奶: person({ look: 'granny', hair: 'mohawk', hairColour: 'pink', glasses: 'sun', wear: 'thief', holds: 'guitar', ...wild }, { x: 128, y: 40, size: 0.95, hidden: true }),
    公鸡: person('rooster', { x: -130, y: -40, size: 1.1 }),
    母鸡: person('chicken', { x: 130, y: -30, size: 1.1, hidden: true }),
    大哥: person(eldest, left),
    大哥戴帽: person({ ...eldest, ...ushanka }, { ...left, ...later }),
    大哥棉袄: person({ ...eldest, ...decent }, { ...left, ...later }),
    大哥正经: person({ ...eldest, ...ushanka, ...decent }, { ...left, ...later }),
    二哥: person(second, middle),
    二哥剪头: person({ ...second, ...cropped }, { ...middle, ...later }),
    二哥棉袄: person({ ...second, ...decent }, { ...middle, ...later }),
    二哥正经: person({ ...second, ...cropped, ...decent, glasses: null }, { ...middle, ...later }),
    三妹: person(third, right),
    三束发: person({ ...third, ...tied }, { ...right, ...later }),
    三正常衣服: person({ ...third, ...decent }, { ...right, ...later }),
    三的身体: person({ ...third, ...tied, ...decent }, { ...right, ...later }),
    大哥身上: area({ x: left.x, y: -200, width: 190, height: 420, stays: true, voice: 'man' }),
    二哥身上: area({ x: middle.x, y: -200, width: 190, height: 420, stays: true, voice: 'boy' }),
    三妹身上: area({ x: right.x, y: -200, width: 190, height: 420, stays: true, voice: 'girl' }),
    ...regret.things,
    棉帽: prop(draw(210, 170, place(hat('ushanka'), -55, 0)), { x: -275, y: -525, width: 150 }),
    剪刀: prop(icon('scissors'), { x: -130, y: -520, width: 100 }),
    皮筋: prop(hairbands, { x: 0, y: -520 }),
    棉袄: prop(coats, { x: 140, y: -515, width: 140 }),
    音响: prop(icon('radio'), { x: 295, y: -520, width: 120 }),
    音符: prop(icon('musical-notes'), { x: 320, y: -440, width: 70 }),
  },
  start: [shake('音响', 0.6, 10), say('公鸡', '咦？好靓的鸡冠！', 'happy'), say('大哥', '这样见奶奶，会挨揍吧…', 'scared')],
  touches: {
    音响: onTouch(sound('click'), hide('音符'), reach('6'), say('公鸡', '关啦？我正打鸣呢！')),
    公鸡: onTap(say('公鸡', '那位粉头发的，是亲戚吗？', 'happy')),
    大哥身上: onTap(say('大哥身上', '奶奶还认得我吧？', 'scared')),
    二哥身上: onTap(say('二哥身上', '我在城里，可潮了！', 'sly')),
    三妹身上: onTap(say('三妹身上', '奶奶包饺子了没？', 'happy')),
  },
  items: {
    棉帽: [
      dropped('大哥身上', { if: ['2'], adds: ['1'] }, hide('棉帽', '大哥棉袄'), sound('pop'), show('大哥正经')),
      dropped('大哥身上', { adds: ['1'] }, hide('棉帽', '大哥'), sound('pop'), show('大哥戴帽'), say('大哥戴帽', '发胶都压扁了！', 'sad')),
    ],
    剪刀: [
      dropped('二哥身上', { if: ['4'], adds: ['3'] }, hide('剪刀', '二哥棉袄'), sound('cut'), show('二哥正经')),
      dropped('二哥身上', { adds: ['3'] }, hide('剪刀', '二哥'), sound('cut'), show('二哥剪头'), say('二哥剪头', '三年没洗，留了三年！', 'sad')),
    ],
    皮筋: [
      dropped('三妹身上', { if: ['5'], adds: ['9'] }, hide('皮筋', '三正常衣服'), sound('pop'), show('三的身体')),
      dropped('三妹身上', { adds: ['9'] }, hide('皮筋', '三妹'), sound('pop'), show('三束发'), say('三束发', '好乖，我都不认识我了！', 'surprised')),
    ],
    棉袄: [
      dropped('大哥身上', { if: ['1'], unless: ['2'], adds: ['2'] }, dressed, hide('大哥戴帽'), show('大哥正经')),
      dropped('大哥身上', { unless: ['2'], adds: ['2'] }, dressed, hide('大哥'), show('大哥棉袄')),
      dropped('二哥身上', { if: ['3'], unless: ['4'], adds: ['4'] }, dressed, hide('二哥剪头'), show('二哥正经')),
      dropped('二哥身上', { unless: ['4'], adds: ['4'] }, dressed, hide('二哥'), show('二哥棉袄')),
      dropped('三妹身上', { unless: ['5'], adds: ['5'] }, dressed, hide('三妹'), finish('sanyifu')),
    ],
    奶奶家: [
      tapped({ if: ['1', '2', '3', '4', '5', '6', '9'], adds: ['敲门'] }, sound('knock'), win()),
      tapped({ if: [WARNED] }, sound('knock'), lose()),
      tapped({ adds: [WARNED] }, sound('knock'), say('公鸡', '这么花，先过我这关！', 'sly')),
    ],
  },
  lists: { 发完棉袄: [hide('棉袄')] },
  states: { other: ['1', '2', '3', '4', '5', '6', '9', '敲门', WARNED] },
  won: [
    sound('door'),
    popUp('奶奶'),
    play('奶奶', '跳舞', 0.8),
    say('奶奶', '孩子们！…你们头发呢？', 'surprised'),
    say('大哥正经', '奶奶？！您这是…', 'surprised'),
    play('奶奶', '跳舞'),
    say('奶奶', '我，杀马特老族长！', 'happy'),
    meanwhile(play('大哥正经', '哭'), play('二哥正经', '哭'), play('三的身体', '哭')),
    say('二哥正经', '白剪了！', 'sad'),
    photograph(),
  ],
  lost: [
    play('公鸡', '大笑', 0.6),
    regret.told,
    say('公鸡', '这三只新来的，归队！', 'happy'),
    popUp('母鸡'),
    sound('gasp'),
    say('母鸡', '跟我回鸡窝，下蛋去！', 'happy'),
    say('二哥身上', '奶奶！我们不是鸡！', 'scared'),
  ],
  revived: [hide('母鸡'), play('公鸡', '待机'), say('公鸡', '不会下蛋？走吧走吧。', 'sad')],
  roads: {
    win: [
      drag('棉帽', '大哥身上'), drag('剪刀', '二哥身上'), drag('皮筋', '三妹身上'),
      drag('棉袄', '大哥身上'), drag('棉袄', '二哥身上'), drag('棉袄', '三妹身上'), tap('音响'), tap('奶奶家'),
    ],
    lose: [drag('棉袄', '三妹身上'), drag('皮筋', '三妹身上'), tap('奶奶家', 2)],
    revived: [drag('棉帽', '大哥身上'), drag('剪刀', '二哥身上'), drag('棉袄', '大哥身上'), drag('棉袄', '二哥身上'), tap('音响'), tap('奶奶家')],
  },
});
