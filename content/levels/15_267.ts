/*
 * Runs a hotel's hiring day, where six odd applicants come one after another and each must be
 * given the job that suits the oddity. job and thanks shape the replies, and visits turns the
 * table of applicants into panels for the things and parts for the level. All six share one
 * waiting place and one target. The same figures serve again at the end: two of them return to
 * greet the first customer, so the closing scene relies on names set up for the visits.
 */
import { Level_15_267 } from '../../src/script/game/Game_15/Level_15_267';
import { draw } from '../art/picture';
import { counter } from '../art/furniture';
import { room } from '../art/rooms';
import { box, oval, path } from '../art/shapes';
import { star } from '../art/signs';
import { component, label, node, ref } from '../kit';
import {
  freely, hide, jumpBy, level15, lift, moveTo, onTap, person, play, popUp, prop, put, quake, run, say, show,
  sound, visits, wait, type Acts, type Reply, type Visit,
} from '../kit/level';

/**
 * The darker box is 250 high and the pink one over it 238, which leaves a strip of 12 showing as
 * the thickness of the sponge. Holes are flattened to 0.8 of their width, so a size of 20 gives 20
 * by 16.
 */
const sponge = draw(
  230,
  250,
  box(0, 0, 230, 250, 46, '#d96a9a'),
  box(0, 0, 230, 238, 46, '#ff9fc2'),
  [[52, 60, 20], [120, 40, 13], [180, 82, 18], [80, 130, 14], [40, 190, 18], [130, 180, 22], [190, 170, 12], [140, 110, 11]].map(
    ([x, y, size]) => oval(x!, y!, size!, size! * 0.8, '#e57da9'),
  ),
);
/**
 * The inner panel is inset by 12 on each side of the 440 by 110 face, hence 416 by 86. The words
 * are no part of the picture; they are added as a label where the sign is placed.
 */
const signboard = draw(440, 120, box(0, 8, 440, 112, 24, '#5b2f3f'), box(0, 0, 440, 110, 24, '#8a4a5e'), box(12, 12, 416, 86, 16, '#5b2f3f'));

/**
 * The stars are 44 apart from 32 to 208, which centres the row on 120, the middle of the 240 wide
 * plate. A sixth star needs a wider plate.
 */
const fiveStars = draw(240, 64, box(0, 0, 240, 64, 18, '#5b2f3f'), [32, 76, 120, 164, 208].map((x) => path(star(x, 34, 21, 10), '#ffd54a')));

const place = { x: -115, y: -115 };
/**
 * Written out by hand so that the table of visits can be checked against it: an applicant left out
 * or misspelt there fails to compile.
 */
type Guest = '黄昏' | '惠' | '唠叨' | '胆小' | '僵尸' | '海绵';

/** The manager gives out the work, and it is seen at once what comes of it. */
const job = (text: string, ...comes: Acts[]): Reply => [text, ...comes];
/**
 * Shared ending for the job that fits. For 黄昏 it rings the bell, lets 经理 clap, has 黄昏 boast about
 * the cock, and then returns 经理 to 待机 so that the clapping does not run on into the next visit.
 */
const thanks = (guest: Guest, line: string) => [sound('bell'), play('经理', '鼓掌'), say(guest, line, 'happy'), play('经理', '待机')];

/**
 * The fitting job stands first in each list and is the one that uses thanks; the other two carry a
 * mishap of their own. The doubts are given once for all six, so a mishap need not tell how 经理
 * takes it. Where he falls asleep in a reply, that reply also wakes him with 待机.
 */
const { panels, ...applicants } = visits<Guest>(
  {
    黄昏: {
      begins: '我四点就醒！',
      replies: [
        job('去叫客人起床', thanks('黄昏', '公鸡都没我早！')),
        job('去值夜班', play('黄昏', '睡觉'), say('黄昏', '天黑了…呼…', 'calm')),
        job('去领舞蹦迪', sound('crash'), play('黄昏', '头晕'), say('黄昏', '腰！我的腰！', 'scared')),
      ],
    },
    惠: {
      begins: '我砍价，老板哭！',
      replies: [
        job('去买菜', thanks('惠', '一块钱，买头猪！')),
        job('去收银', sound('coin'), say('惠', '给你抹个零！全抹了！', 'happy')),
        job('去砍柴', sound('cut'), say('惠', '大树，便宜点倒呗？', 'sly')),
      ],
    },
    唠叨: {
      begins: '我一开口，全睡着。',
      replies: [
        job('去哄客人睡觉', thanks('唠叨', '从前…哎，别睡！')),
        job('去主持开业', play('经理', '睡觉'), say('唠叨', '我简单说八点…', 'calm'), play('经理', '待机')),
        job('去开夜车接人', sound('crash'), say('唠叨', '司机…也听睡着了。', 'sad')),
      ],
    },
    胆小: {
      begins: '我胆小，爱尖叫！',
      replies: [
        job('去当火警铃', thanks('胆小', '啊——！这样行吗？')),
        job('去前台迎宾', sound('alarm'), quake(0.5, 1), say('胆小', '啊——！有客人！！', 'scared')),
        job('半夜去查房', sound('alarm'), say('胆小', '啊——！有影子！我的！', 'scared')),
      ],
    },
    僵尸: {
      begins: '我胳膊弯不了。',
      replies: [
        job('去晾床单', thanks('僵尸', '左床单，右被罩！')),
        job('去端热汤', sound('splash'), say('僵尸', '一蹦，汤就没了。', 'sad')),
        job('去给客人按摩', sound('thud'), say('僵尸', '客人说，后背凉凉的。', 'sly')),
      ],
    },
    海绵: {
      begins: '我特别能吸水！',
      replies: [
        job('去擦地板', thanks('海绵', '打个滚就干净！')),
        job('去当救生员', sound('bubbles'), say('海绵', '嗝…泳池没水了。', 'surprised')),
        job('去给客人倒茶', sound('bubbles'), say('海绵', '茶呢？…我喝的？', 'surprised')),
      ],
    },
  } satisfies Record<Guest, Visit>,
  { to: place, doubts: [play('经理', '难过'), say('经理', '吓跑一位客人…换个活！', 'sad'), play('经理', '待机')] },
);

/**
 * The x has to follow the spread, or the applicants would start on the meeting spot itself: the
 * result is x -560 with the y of -115 kept. One constant object is handed to all six.
 */
const applicant = { ...place, x: -560, hidden: true } as const;

/**
 * For the ending, 僵尸 and 胆小 are shown, put at fresh places and set to 待机, as their own visits left
 * them elsewhere and perhaps in another pose. A loss already ends by hiding 客人, so revived has
 * just 经理 to calm and 疑心 to lift.
 */
export default level15(267, {
  name: '奇葩都来应聘',
  title: '给六位怪人安排对的活',
  hint: '没有没用的人，只有放错地方的人！毛病用对了地方，就是本事。',
  answer: ['毛病放对了地方，', '就是本事！'],
  room: room('lobby', { time: 'night' }),
  music: 'sneaky',
  data: { downTimeNum: 120 },
  ...applicants,
  script: component(Level_15_267, { selectArray: ref('选项') }),
  tile: { 僵尸: [-150, -60] },
  things: {
    招牌: prop(signboard, { x: -122, y: 440 }, node('字', { y: 6 }, label('好梦酒店 招人', { size: 50, color: 0xffd54a }))),
    经理: person({ look: 'clerk', beard: 'handlebar', glasses: null, colour: '#8a2f4a' }, { x: 240, y: -75, size: 1.05 }),
    前台: prop(counter({ width: 260, height: 180 }), { x: 245, y: -255 }),
    黄昏: person('grandpa', applicant),
    惠: person({ look: 'auntie', holds: 'basket' }, applicant),
    唠叨: person('monk', applicant),
    胆小: person('ghost', applicant),
    僵尸: person('jiangshi', applicant),
    海绵: person(
      { look: 'boy', skin: '#ffb7d2', hair: 'bald', slots: { 海绵身: { on: 'torso', picture: sponge, width: 215, y: 10, under: 'head' } } },
      applicant,
    ),
    客人: person({ look: 'woman', hat: 'straw', holds: 'luggage' }, { x: -560, y: -200, size: 1.05, hidden: true }),
    五星: prop(fiveStars, { x: 245, y: -250, hidden: true }),
    ...panels,
  },
  start: [say('经理', '缺人！谁来都要！', 'happy'), run('TiMu_1')],
  touches: { 经理: freely(onTap(sound('bell'), jumpBy('经理', { x: 0, y: 0, height: 30 }, 0.3))) },
  won: [
    wait(0.2),
    say('经理', '开业！来客人了！', 'happy'),
    show('客人'),
    sound('steps'),
    play('客人', '走'),
    moveTo('客人', { x: -10, y: -200 }, 0.7),
    show('僵尸', '胆小'),
    put('僵尸', { x: -250, y: -110 }),
    put('胆小', { x: -95, y: 65 }),
    play('僵尸', '待机'),
    play('胆小', '待机'),
    play('客人', '喜欢'),
    say('客人', '哇！鬼屋主题！妆好真！', 'happy'),
    popUp('五星'),
    sound('magic'),
    wait(0.4),
    play('客人', '惊讶'),
    say('客人', '这胳膊…怎么拔不下来？', 'surprised'),
    say('僵尸', '因为是我的。', 'calm'),
    play('客人', '晕倒'),
    sound('thud'),
    wait(0.8),
    say('经理', '睡得真快！好梦酒店！', 'happy'),
    wait(0.8),
  ],
  lost: [
    say('经理', '客人全跑光了！', 'sad'),
    show('客人'),
    put('客人', { x: 95, y: -300 }),
    say('客人', '差评！差评！差评！', 'angry'),
    sound('steps'),
    play('经理', '哭'),
    play('客人', '跑'),
    moveTo('客人', { x: -560, y: -300 }, 0.8),
    hide('客人'),
    wait(0.5),
  ],
  revived: [play('经理', '待机'), lift('疑心')],
});
