import { Level_15_253 } from '../../src/script/game/Game_15/Level_15_253';
import { rainCloud } from '../art/emblems';
import type { FigureRecord } from '../art/figure';
import { icon, type IconName } from '../art/icons';
import { button as plate, well } from '../art/panels';
import { lantern } from '../art/props';
import { room } from '../art/rooms';
import { hairdo, nothing } from '../art/wardrobe';
import { button, component, label, node, ref, sprite } from '../kit';
import {
  again, area, bone, bubble, finish, freely, handOver, hide, level15, lines, meanwhile, moveTo, onTap, onTouch, person,
  play, popUp, prop, say, several, show, sound, tap, turnTo, wait,
} from '../kit/level';

const LEFT = -190;
const RIGHT = 190;
const waiting = ['甲', '乙', '丙', '丁', '戊', '己', '庚'] as const;
const hairs = [['fringe', 'ink'], ['bun', 'chestnut'], ['curly', 'ginger'], ['bob', 'blond'], ['pigtails', 'black'], ['perm', 'brown'], ['bowl', 'pink']] as const;
/** Each brings her hair along, by her name. */
const bride: FigureRecord = {
  look: 'bride',
  hair: 'bald',
  animations: { daiji: 'idle' },
  slots: { 头发: { on: 'head', pictures: Object.fromEntries(waiting.map((name, i) => [`候选${name}`, hairdo(hairs[i]![0], hairs[i]![1])])), under: 'hat' } },
};

/** Between the two: what they can be tried with, and what shows then. */
const test = (name: IconName) => prop(well({ width: 130, height: 130 }), { y: 30, hidden: true }, node('sample', { width: 96, height: 96 }, sprite(icon(name))));
const found = (inside: string, name: IconName, x: number) => prop(icon(name), { inside, x, y: -50, width: 130, hidden: true });

const candidate = (inside: string) => person(bride, { inside, size: 0.84, plays: 'daiji', hidden: true, also: [] });
const choice = (method: string, x: number) =>
  prop(plate({ width: 230, height: 104, colour: '#f0577a' }), { x: x * 1.27, y: -325, hidden: true }, button(method), node('字', { y: 6, color: 0xffffff }, label('就她！', { size: 54 })));

export default level15(253, {
  name: '新郎要求真多',
  title: '听新郎的要求，选对新娘',
  hint: '先试再选：点中间的图标，或者点新娘、点灯笼，看谁符合他的要求，再按“就她”。',
  answer: ['右、左、右、左、右'],
  room: room('weddingHall'),
  music: 'festive',
  data: { downTimeNum: 150 },
  script: component(Level_15_253, { leftBtn: ref('选左边'), rightBtn: ref('选右边'), optionNum: 5 }),
  sounds: lines('man', 'happy', '腿要又长又白！', '要小鸟依人，能靠着我！', '得练过，扛得动米！', '最好鼻子不通气…', '不怕黑，我怕。'),
  tile: { xinniangzhan1: [0, 0], xinniangzhan2: [0, 0] },
  things: {
    新娘待机: area({ y: 385, width: 10, height: 10 }),
    ...several(waiting, '候选', (_, i) => person({ look: 'bride', hair: hairs[i]![0], hairColour: hairs[i]![1] }, { inside: '新娘待机', x: -300 + i * 100, size: 0.36, also: [] })),
    新娘离开: area({ y: 385, width: 10, height: 10 }),
    灯笼1: prop(lantern({ width: 90, lit: true }), { x: -325, y: 40 }),
    灯笼2: prop(lantern({ width: 90, lit: true }), { x: 325, y: 40 }),
    左位: area({ x: LEFT, y: 35, width: 10, height: 10 }),
    右位: area({ x: RIGHT, y: 35, width: 10, height: 10 }),
    xinniangzhan1: area({ inside: '左位', x: -500, width: 10, height: 10 }),
    xinniangzhan2: area({ inside: '右位', x: 500, width: 10, height: 10 }),
    走来的左: person(bride, { inside: 'xinniangzhan1', size: 0.84, plays: '走', also: [] }),
    走来的右: person(bride, { inside: 'xinniangzhan2', size: 0.84, plays: '走', also: [] }),
    xinniang1: candidate('左位'),
    xinniang2: candidate('右位'),
    上滑裙子: test('dress'),
    短腿: found('上滑裙子', 'poultry-leg', LEFT),
    长腿: found('上滑裙子', 'leg', RIGHT),
    上滑新娘手臂: test('flexed-biceps'),
    细胳膊: found('上滑新娘手臂', 'spaghetti', LEFT),
    粗胳膊: found('上滑新娘手臂', 'mechanical-arm', RIGHT),
    鞋: test('running-shoe'),
    xinlang: person(
      {
        look: 'groom',
        build: 'plump',
        animations: { daiji: 'idle' },
        bones: { 鞋: { on: 'torso' } },
        slots: { 鞋: { on: '鞋', picture: icon('running-shoe'), x: 90, y: 60, width: 120 }, 胳膊: { on: 'torso', picture: nothing } },
      },
      { y: -420, size: 0.74, plays: 'daiji', also: [] },
    ),
    下一位新郎: person({ look: 'groom', hair: 'curly' }, { x: -620, y: -420, size: 0.74, also: [] }),
    选左边: choice('clickBtnLeft', LEFT),
    选右边: choice('clickBtnRight', RIGHT),
    失败: prop(rainCloud(260), { y: -170, hidden: true }),
    新郎SayNode: bubble('xinlang'),
  },
  start: [bone('xinlang', '鞋', false), handOver(finish('startGame')), say('xinlang', '我要求不高，就一点点。', 'sly')],
  touches: {
    xinniang1: freely(onTap(say('xinniang1', '人家就想靠着你！', 'happy'))),
    xinniang2: freely(onTap(say('xinniang2', '来，你靠着我！', 'angry'))),
    灯笼1: freely(onTap(sound('click'), say('xinniang1', '啊！黑！妈妈！', 'scared'))),
    灯笼2: freely(onTap(sound('click'), say('xinniang2', '黑？我上夜班的。'))),
    上滑裙子: again(onTouch(sound('slide'), meanwhile(popUp('短腿')), popUp('长腿'))),
    上滑新娘手臂: again(onTouch(sound('slide'), meanwhile(popUp('细胳膊')), popUp('粗胳膊'))),
    鞋: again(
      onTouch(bone('xinlang', '鞋', true), sound('gasp'), play('xinniang2', '晕倒', 1), say('xinniang1', '怎么了？我没闻见。'), play('xinniang2', 'daiji')),
    ),
    xinlang: onTap(say('xinlang', '我条件也不高！', 'sly')),
  },
  states: { win: ['1', '12', '2', '21', '3', '32', '4', '41', '5', '52'] },
  won: [
    play('xinlang', '喜欢'),
    say('xinlang', '就是你了！嫁给我！', 'happy'),
    say('xinniang2', '你挑完了？该我挑了。', 'sly'),
    say('xinniang2', '会做饭吗？会洗碗吗？'),
    say('xinlang', '我会…我会泡面！', 'scared'),
    say('xinniang2', '不合适。下一位！', 'angry'),
    wait(0.3),
    sound('whoosh'),
    meanwhile(turnTo('xinlang', -720, 1.1)),
    moveTo('xinlang', { x: 620, y: 500 }, 1.1),
    moveTo('下一位新郎', { x: 0, y: -420 }, 0.8),
    say('下一位新郎', '我会八大菜系！', 'happy'),
    play('xinniang2', '喜欢', 1),
  ],
  lost: [show('失败'), meanwhile(play('xinlang', '哭')), say('xinlang', '娶错了！样样对不上！', 'sad')],
  revived: [hide('短腿', '长腿', '细胳膊', '粗胳膊')],
  roads: {
    win: [
      tap('上滑裙子'),
      tap('选右边'),
      tap('xinniang1'),
      tap('选左边'),
      tap('上滑新娘手臂'),
      tap('选右边'),
      tap('鞋'),
      tap('选左边'),
      tap('灯笼2'),
      tap('选右边'),
    ],
    lose: [tap('选左边'), tap('选左边'), tap('选右边'), tap('选左边'), tap('选右边')],
  },
});
