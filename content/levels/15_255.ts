import { Skeleton } from '#engine';
import { lament, Level_15_255 } from '../../src/script/game/Game_15/Level_15_255';
import * as wolf from '../art/cast/wolfWife';
import { painting, wardrobe } from '../art/furniture';
import { icon } from '../art/icons';
import { vacuumCleaner } from '../art/mealtime';
import { component, ref } from '../kit';
import {
  answers, area, bone, bubble, fadeTo, finish, freely, headOnly, hide, judge, letTouch, level15, lines, lose, meanwhile,
  moveTo, moveHome, onTake, onTap, part, person, play, popUp, prop, reach, run, say, shake, show, sound, tap, touchable,
  wait, wear,
} from '../kit/level';

const HER = { x: -10, y: -130 };
const comesIn = [sound('door'), show('nansheng'), play('nansheng', '走'), moveTo('nansheng', { x: 278, y: -140 }, 0.6), play('nansheng', '待机')];

export default level15(255, {
  name: '老婆今晚变狼',
  title: '老公要回来了，把狼变回老婆',
  hint: [
    ['1', '月光会照过来，先拉上窗帘！要变回人形，吓一吓最快：看看房贷账单。'],
    ['2', '脱毛用最简单的透明胶。别忘了拉窗帘！'],
    ['3', '拉好窗帘，再用吸尘器“抽脂”。'],
    ['4', '脸灰，就抹粉底。'],
    ['5', '吹气球，能把长嘴吹短。'],
    ['6', '耳朵用假发盖住。'],
    ['7', '尾巴露在被子外面了，塞回去！'],
  ],
  answer: ['拉窗帘！账单、透明胶、吸尘器', '粉底、气球、假发，藏尾巴'],
  room: wolf.bedroom,
  music: 'sneaky',
  script: component(Level_15_255, { selectArray: ref('选项'), nvsheng: ref('nvsheng', Skeleton) }),
  sounds: lines('woman', 'scared', ...lament.flat()),
  things: {
    窗外晚上: prop(wolf.nightSky, { x: -205, y: 260 }),
    月亮: prop(wolf.moon, { x: -160, y: 310 }),
    月光: area({ x: 35, y: -60, width: 1, height: 1 }),
    月光1: prop(wolf.moonlight(260), { inside: '月光', hidden: true }),
    月光2: prop(wolf.moonlight(430), { inside: '月光', hidden: true }),
    月光3: prop(wolf.moonlight(650), { inside: '月光', hidden: true }),
    窗帘拉开: prop(wolf.openCurtains, { x: -205, y: 260 }),
    窗帘拉上: prop(wolf.closedCurtains, { x: -205, y: 260, hidden: true }),
    画: prop(painting({ width: 150, height: 120, seed: 4 }), { x: 262, y: 330 }),
    衣柜: prop(wardrobe({ width: 210, height: 380, colour: '#8a6fc0' }), { x: 262, y: 15 }),
    床头: prop(wolf.pillow, { x: HER.x, y: 40, width: 370, hidden: true }),
    nvsheng: person(
      {
        look: 'woman',
        hair: 'long',
        wear: 'vest',
        animations: { daiji: 'idle', shuohua: 'talk-scared', paiqiu: 'run' },
        bones: wolf.wolfWifeBones,
        slots: wolf.wolfWifeSlots,
      },
      { ...HER, size: 1.1, plays: 'daiji', also: ['shuohua'] },
    ),
    weiba: prop(wolf.tail, { x: -235, y: -330, width: 200, hidden: true }),
    被子盖女主: prop(wolf.quilt, { x: HER.x, y: -278, width: 370, hidden: true }),
    tuizi: prop(wolf.clipper, { x: -60, y: -110, width: 90, hidden: true }),
    球: prop(icon('basketball'), { x: -80, y: -290, width: 110, hidden: true }),
    拳: prop(icon('boxing-glove'), { x: -90, y: 0, width: 120, hidden: true }),
    nansheng: person({ look: 'man', wear: 'suit', hair: 'parted', glasses: 'round' }, { x: 560, y: -140, size: 1.08, hidden: true }),
    礼物: prop(icon('wrapped-gift'), { x: 185, y: -200, width: 120, hidden: true }),
    磨牙棒: prop(icon('bone'), { x: 180, y: -200, width: 180, hidden: true }),
    听话处: area({ ...HER, width: 170, height: 440 }),
    nvSayNode: bubble('听话处'),
    ...answers(
      '选项',
      {
        '1': { '1_1': wolf.bill, '1_2': icon('teapot'), '1_3': icon('ice') },
        '2': { '2_1': wolf.tape, '2_2': icon('candle'), '2_3': wolf.clipper },
        '3': { '3_1': vacuumCleaner(), '3_2': wolf.bandageRoll, '3_3': icon('basketball') },
        '4': { '4_1': wolf.powder, '4_2': wolf.flourBag, '4_3': icon('garlic') },
        '5': { '5_1': icon('balloon'), '5_2': wolf.mask, '5_3': icon('boxing-glove') },
        '6': { '6_1': wolf.wigCard, '6_2': wolf.redHood, '6_3': wolf.hairband },
      },
      { calls: 'clickBtnFun' },
    ),
  },
  start: [
    headOnly('nvsheng'),
    part('nvsheng', 'head', false),
    part('nvsheng', 'face', false),
    (['身上红痕', '绷带勒住肉', '异味', '口罩'] as const).map((each) => bone('nvsheng', each, false)),
    say('nvsheng', '月圆变狼！老公快到家了！', 'scared'),
    show('1'),
    fadeTo('1', 255, 0.4),
  ],
  touches: {
    窗帘拉开: onTake(sound('slide'), show('窗帘拉上'), hide('窗帘拉开', '月光'), finish('窗帘状态')).map((each) => freely(each)),
    月亮: freely(onTap(shake('月亮', 0.3, 10))),
    nvsheng: freely(onTap(say('nvsheng', '别看我，快帮我挑！', 'scared'))),
    weiba: onTake(sound('pop'), hide('weiba'), reach('7'), run('到家')),
  },
  lists: {
    '1_3': [sound('magic'), wear('nvsheng', '瘦半狼半人身体', '僵硬狼型'), play('nvsheng', '惊讶'), say('nvsheng', '冻…冻成冰雕了…', 'scared'), finish('没变成')],
    '2_3': [show('tuizi'), sound('phone'), shake('tuizi', 1, 12), say('nvsheng', '太吵了！全楼都醒了！', 'scared'), hide('tuizi'), finish('没变成')],
    '3_3': [show('球'), play('nvsheng', 'paiqiu'), [1, 2, 3].map(() => [sound('thud'), moveTo('球', { x: -80, y: -200 }, 0.2), moveHome('球', 0.2)]), say('nvsheng', '糟了，楼下来敲门了！', 'scared'), hide('球'), finish('没变成')],
    '4_3': [bone('nvsheng', '异味', true), sound('bubbles'), say('nvsheng', '大蒜美白？熏死狼了！', 'sad'), finish('没变成')],
    '5_3': [show('拳'), sound('slap'), moveTo('拳', { x: 0, y: 10 }, 0.2), play('nvsheng', '头晕'), say('nvsheng', '嘴没短，还肿了…', 'sad'), hide('拳'), finish('没变成')],
    '6_3': [wear('nvsheng', '耳朵发箍', '耳朵发箍'), wait(0.9), sound('boing'), wear('nvsheng', '耳朵发箍', '狼女耳朵'), say('nvsheng', '弹…弹起来了！', 'scared'), finish('没变成')],
    月光变身: [sound('magic'), say('nvsheng', '月亮还照着我！嗷呜——', 'scared'), run('撞见')],
    撞见: [comesIn, play('nansheng', '惊讶'), say('nansheng', '谁家的大狗？！', 'surprised'), play('nvsheng', '害羞'), say('nvsheng', '汪。', 'sad'), lose()],
    再想想: [say('nvsheng', '老公进电梯了！快换一个！', 'scared'), finish('重选')],
    盖被子: [sound('whoosh'), show('床头', '被子盖女主'), bone('nvsheng', '狼人尾巴', false), popUp('weiba'), letTouch(true)],
    到家: [comesIn, say('nansheng', '老婆，我回来了！', 'happy'), judge()],
  },
  states: { win: ['1', '2', '3', '4', '5', '6', '7'] },
  won: [
    say('nvsheng', '欢迎回…汪！我是说，哇！', 'scared'),
    popUp('礼物'),
    say('nansheng', '给你带了礼物！', 'happy'),
    hide('礼物'),
    sound('pop'),
    popUp('磨牙棒'),
    play('nvsheng', '惊讶'),
    sound('gasp'),
    say('nansheng', '磨牙棒，牛肉味！', 'happy'),
    say('nvsheng', '你…早就知道？！', 'surprised'),
    play('nansheng', '喜欢'),
    say('nansheng', '你天天在门口等我，还摇尾巴！', 'happy'),
    play('nvsheng', '喜欢'),
    show('weiba'),
    [1, 2, 3].map(() => shake('weiba', 0.4, 20)),
    wait(0.4),
  ],
  lost: [play('nansheng', '惊讶'), say('nansheng', '我老婆呢？！', 'scared'), play('nansheng', '跑'), meanwhile(moveTo('nansheng', { x: 560, y: -140 }, 0.6)), play('nvsheng', '哭'), wait(1)],
  revived: [hide('nansheng', 'tuizi', '球', '拳', '床头', '被子盖女主', 'weiba'), moveHome('拳', 0), touchable('weiba', true)],
  roads: {
    win: ['1_1', '2_1', '窗帘拉开', '3_1', '4_1', '5_1', '6_1', 'weiba'].map((each) => tap(each)),
    lose: ['1_1', '2_1', '3_1'].map((each) => tap(each)),
  },
});
