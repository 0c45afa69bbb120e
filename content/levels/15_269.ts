/*
 * Lets a mother test two look-alike suitors with eight objects and then say which is the
 * domineering tycoon of television. picks turns the table of questions into states, items, lists
 * and roads, while the chooser puts the decision between left and right. Objects, answers, praise
 * and regrets are kept in separate lists that run in one order, from the telephone to the flowers,
 * so a change to one has to be carried through the rest. The script gets the two nodes that hold
 * the men.
 */
import { Level_15_269 } from '../../src/script/game/Game_15/Level_15_269';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import { ladder, railing, villa } from '../art/cast/villa';
import { component, ref } from '../kit';
import {
  bubble, chooser, goOn, handOver, hide, inRow, level15, meanwhile, moveTo, onTap, person, picks, play, popUp, prop, put,
  regrets, say, show, sound, thing,
} from '../kit/level';

/**
 * The keys are the names of the objects on the wall and must match those of the questions, which
 * look for the same things. The constant type keeps each icon name exact, so that a misspelt one
 * can be caught. inRow sets them out side by side at one height.
 */
const tests = {
  电话: 'telephone-receiver',
  火锅: 'pot-of-food',
  手表: 'watch',
  账单: 'receipt',
  电灯: 'light-bulb',
  太阳: 'sun',
  报纸: 'newspaper',
  花: 'bouquet',
} as const;

/**
 * Each entry begins with the side of the true tycoon, followed by the scene that gives it away.
 * The telephone is right: 左总 offers hot water, while 右总 orders a doctor to come at once. Position
 * counts as well, because the numbered HuiFu lists tidy up after it: 手表 is third and pops up 闪光,
 * which HuiFu_3 hides; 花 is eighth and brings in 邻居, whom HuiFu_8 walks off and puts back at the
 * start.
 */
const questions = picks(
  {
    电话: ['right', say('妈妈', '半夜头疼！', 'scared'), say('左总', '多喝热水。', 'happy'), say('右总', '老顾，立刻过来。', 'sly')],
    火锅: ['left', say('左总', '嘶…我的胃！', 'scared'), say('右总', '再来一锅！', 'happy')],
    手表: ['right', say('妈妈', '几点了？'), say('左总', '手机没电了。', 'sad'), popUp('闪光'), say('右总', '三点整，三千万。', 'sly')],
    账单: ['left', say('左总', '刷卡，随便刷。', 'sly'), say('右总', '我有满减券！', 'happy')],
    电灯: ['right', sound('click'), say('左总', '关灯省电！', 'happy'), play('右总', '发抖', 0.6), say('右总', '别关我小黑屋！', 'scared')],
    太阳: ['left', say('妈妈', '练过没有？'), play('左总', '得意', 0.6), say('左总', '腹肌，八块。', 'sly'), say('右总', '我有一整块！', 'happy')],
    报纸: ['right', say('妈妈', '老王家又惹我！', 'angry'), say('左总', '和气生财。', 'happy'), play('右总', '思考', 0.6), say('右总', '天凉了，让王氏破产。', 'sly')],
    花: [
      'left',
      play('邻居', '走'),
      moveTo('邻居', { x: 10, y: -360 }, 0.8),
      play('邻居', '喜欢'),
      say('左总', '阿嚏！别过来！', 'scared'),
      say('右总', '姐姐，加微信？', 'happy'),
    ],
  },
  { x: 10, y: 120 },
);

/**
 * Both men and the bridegroom are built from this, the two rivals differing only in their colours,
 * so looks give the player no clue. The keys daiji and zhan are names the figures must offer for
 * play, mapped here to the kit's idle and walk.
 */
const boss = { look: 'clerk', hair: 'slick', glasses: 'sun', build: 'normal', animations: { daiji: 'idle', zhan: 'walk' } } as const;
/**
 * The x of each suitor, shared by his ladder, his standing place and the chooser's marks. Changing
 * -100 here moves all three on the left together.
 */
const places = { left: -100, right: 110 };

/** Whom she has turned away. */
const regret = regrets({
  speaker: '妈妈',
  voice: 'woman',
  mood: 'sad',
  lines: ['喊医生的', '胃疼的', '戴名表的', '随便刷的', '怕黑的', '有腹肌的', '让人破产的', '会过敏的'].map((who) => `${who}，才是真霸总！`),
});

/**
 * Each man sits in a node inside a standing place: the outer one holds the position, and the inner
 * one, at its origin, is what the script receives. The praise is numbered from 1, so the first
 * text becomes DaDui_1 and belongs to the telephone. The wedding hall lies at zIndex 20 over the
 * whole yard, which is why its people have 21. A loss moves 小贩 and 妈妈, and revived puts them back
 * at coordinates written out again, which must follow any change to their places in the things.
 */
export default level15(269, {
  name: '霸总女婿',
  title: '给女儿挑真霸总，一次都别认错',
  hint: '点墙头上的东西考考他俩。别看谁人好，看谁像电视剧里的霸道总裁！',
  answer: ['霸总嘛，派头要大，毛病要多：', '胃疼、怕黑，还对女人过敏'],
  room: villa(),
  music: 'elegant',
  data: { downTimeNum: 330, talkInfos: regret.talks },
  states: questions.states,
  script: component(Level_15_269, { LeftNode: ref('left_Node'), RightNode: ref('right_Node') }),
  sounds: {
    ...regret.sounds,
    ...Object.fromEntries(
      [
        '深夜不能喊来医生朋友的都是假的',
        '真正的霸总都有胃病！',
        '手表是男人身份的象征',
        '我们这种人家，出门都是刷卡的！',
        '哪个有钱人家的孩子没有因为被绑架有幽闭恐惧症呢',
        '没有腹肌也叫霸总？',
        '王氏还没有破产吗？',
        '想娶我的女儿，必须对其他女人过敏！',
      ].map((text, i) => [`DaDui_${i + 1}`, { kind: 'speech', text, voice: 'woman', mood: 'happy' }] as const),
    ),
    '15_269_CuoWu': { kind: 'speech', text: '我到底哪里不够好？', voice: 'man', mood: 'sad' },
  },
  things: {
    左梯: prop(ladder(), { x: places.left, y: -170 }),
    右梯: prop(ladder(), { x: places.right, y: -170 }),
    左位: thing({ x: places.left, y: 20 }),
    右位: thing({ x: places.right, y: 20 }),
    left_Node: thing({ inside: '左位' }),
    right_Node: thing({ inside: '右位' }),
    左总: person({ ...boss, colour: '#3f4a7a', second: '#f8394b' }, { inside: 'left_Node', anchorY: 0, size: 0.74, plays: 'daiji', also: ['zhan'] }),
    右总: person({ ...boss, colour: '#4a3a55', second: '#ffc21f' }, { inside: 'right_Node', anchorY: 0, size: 0.74, plays: 'daiji', also: ['zhan'] }),
    闪光: prop(icon('sparkles'), { inside: 'right_Node', x: 54, y: 120, width: 90, hidden: true }),
    妈妈: person({ look: 'richLady' }, { x: -290, y: 20, anchorY: 0, size: 0.7 }),
    nver: person({ look: 'girl', age: 'teen', hair: 'wavy', wear: 'gown', colour: '#ff9fbd', voice: 'girl' }, { x: 292, y: 20, anchorY: 0, size: 0.7 }),
    栏杆: prop(railing, { y: 48 }),
    邻居: person('auntie', { x: -480, y: -360, anchorY: 0, size: 0.74 }),
    小贩: person({ look: 'chef', hat: 'cap', wear: 'apron', build: 'slim' }, { x: -500, y: -360, anchorY: 0, size: 0.74 }),
    煎饼: prop(icon('pancakes'), { inside: '小贩', x: 60, y: 200, width: 80 }),
    ...inRow(tests, { y: -446 }),
    礼堂: prop(room('weddingHall'), { zIndex: 20, hidden: true }),
    新郎: person({ ...boss, wear: 'tuxedo' }, { x: -180, y: -430, anchorY: 0, zIndex: 21, hidden: true }),
    新娘: person('bride', { x: 40, y: -430, anchorY: 0, zIndex: 21, hidden: true }),
    医生: person('doctor', { x: 560, y: -430, anchorY: 0, zIndex: 21 }),
    LeftSayNode: bubble('左总'),
    RightSayNode: bubble('右总'),
    ...regret.things,
    AnNiu: chooser({ asks: '谁才是真霸总？', mark: icon('heart-with-arrow', { size: 110 }), ...places, y: 170, markY: 210 }),
  },
  start: [say('妈妈', '点点下面的，考考他俩！', 'happy'), goOn(), say('妈妈', '我女儿，只嫁霸道总裁！', 'happy')],
  items: questions.items,
  touches: {
    左总: onTap(say('左总', '考吧，我什么都有。', 'sly')),
    右总: onTap(say('右总', '考吧，我赶时间。', 'sly')),
    nver: onTap(say('nver', '妈，电视剧少看点。', 'sad')),
    妈妈: onTap(say('妈妈', '考考他们，点墙头的东西！', 'happy')),
  },
  lists: {
    HuiFu_3: [hide('闪光')],
    HuiFu_7: [sound('gasp', 0.5)],
    HuiFu_8: [play('邻居', '走'), moveTo('邻居', { x: 480, y: -360 }, 0.9), put('邻居', { x: -480, y: -360 })],
    ...questions.lists,
  },
  won: [
    sound('bell'),
    show('礼堂', '新郎', '新娘'),
    play('新娘', '喜欢', 0.7),
    say('新郎', '阿嚏！我对女人过敏！', 'scared'),
    say('新娘', '可我就是女人啊！', 'surprised'),
    meanwhile(moveTo('新郎', { x: -100, y: -430 }, 0.2)),
    play('新郎', '晕倒', 0.9),
    play('新郎', '躺'),
    play('医生', '跑'),
    moveTo('医生', { x: 250, y: -430 }, 0.6),
    play('医生', '待机'),
    say('医生', '又喊我？这月第八回了！', 'angry'),
    play('新娘', '喜欢'),
    say('新娘', '医生，你缺对象吗？', 'happy'),
    play('医生', '惊讶', 0.8),
  ],
  lost: [
    regret.told,
    play('小贩', '走'),
    moveTo('小贩', { x: 130, y: -360 }, 0.9),
    play('小贩', '待机'),
    say('小贩', '煎饼！加蛋加肠！', 'happy'),
    sound('slide'),
    moveTo('nver', { x: 292, y: -360 }, 0.4),
    play('nver', '喜欢'),
    say('nver', '妈，我嫁给煎饼了！', 'happy'),
    meanwhile(moveTo('妈妈', { x: -190, y: 20 }, 0.2)),
    play('妈妈', '晕倒', 0.9),
  ],
  revived: [put('小贩', { x: -500, y: -360 }), put('妈妈', { x: -290, y: 20 }), play('妈妈', '待机'), handOver(play('nver', '待机'))],
  roads: questions.roads,
});
