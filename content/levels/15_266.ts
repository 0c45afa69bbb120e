/*
 * Plays six short lessons in which one teacher, dressed anew each time, must answer a visiting
 * inspector without sounding like a mathematician. The table of dresses gives the names that the
 * cast, the visits and the types share. lesson builds one visit per subject, and visits turns the
 * six into panels, which join the things, and further parts, which are spread into the level
 * itself. The start sends 王老师 off the spot before TiMu_1 runs, because the dressed figures stand
 * on that same spot.
 */
import { Level_15_266 } from '../../src/script/game/Game_15/Level_15_266';
import type { FigureRecord } from '../art/figure';
import { room } from '../art/rooms';
import { component, ref } from '../kit';
import {
  freely, hide, jumpBy, level15, lift, meanwhile, moveTo, onTap, person, play, popUp, run, say, show, sound, visits, wait,
  type Reply, type Thing, type Visit,
} from '../kit/level';

/** The same man, dressed for each subject. */
const teacher: FigureRecord = { look: 'clerk', glasses: 'square', hair: 'parted' };
/**
 * Each key serves as subject, as the name of a thing and as the speaker in its lesson, so renaming
 * one means renaming it in the lessons too. The dress is spread after teacher and wins where both
 * set a field: 物理 replaces the parted hair with an afro but keeps the square glasses.
 */
const dresses = {
  美术: { wear: 'apron', hat: 'beanie', hatColour: '#e0453f', holds: 'artist-palette' },
  舞蹈: {
    wear: 'sundress',
    hat: 'bow',
    colour: '#ff8dbb',
    animations: { 待机: 'oneLegged', '说话-happy': 'oneLegged-talk', '说话-sly': 'legUp-talk' },
  },
  心理: { wear: 'cardigan', colour: '#8d65c5', holds: 'teddy-bear' },
  体育: { wear: 'tracksuit', hat: 'headband', holds: 'basketball' },
  物理: { wear: 'doctor', hair: 'afro', hairColour: 'white', holds: 'red-apple' },
  计算机: { wear: 'checked', hat: 'headphones', holds: 'laptop' },
} satisfies Record<string, FigureRecord>;
type Subject = keyof typeof dresses;
const subjects = Object.keys(dresses) as Subject[];

/**
 * The one spot for the changing teacher. 王老师 starts on it, visits gets it as its target, and the
 * dressed figures wait at the same height with x changed to -560.
 */
const place = { x: -110, y: -115 };

/** Everything but mathematics is right. */
const lesson = (subject: Subject, begins: string, right: string, ends: string, ...slips: [string, string]): [Subject, Visit] => {
  // A wrong reply is said aloud by the teacher himself, who is then startled by it. The pair type
  // of slips demands exactly two for a lesson.
  const slip = (text: string): Reply => [text, say(subject, text, 'happy'), play(subject, '惊讶')];
  // The nod is ended by 待机 as the last step, since the same 督导 stays for the next lesson.
  const passes = [sound('bell'), play('督导', '点头'), say(subject, ends, 'sly'), play('督导', '待机')];
  // The right reply goes first, and nothing else in its form marks it as right, so the order of
  // this list matters.
  return [subject, { begins, replies: [[right, passes], slip(slips[0]), slip(slips[1])] }];
};

const { panels, ...lessons } = visits(
  Object.fromEntries([
    lesson('美术', '来，画个圆！画完呢？', '涂成大苹果！', '再添片叶子，美！', '求它的面积！', '切成八等份！'),
    lesson('舞蹈', '把腿抬起来！抬到…', '抬到耳朵边！', '咔…谁的腰响了？', '抬到九十度，标直角！', '抬到X等于几？'),
    lesson('心理', '不开心？老师帮你…', '抱一抱你！', '抱完，我也想哭了。', '求心理阴影面积！', '多做两套卷子！'),
    lesson('体育', '小明在前，小红在后！', '都跑起来，加油！', '呼…我先…喘口气…', '几分钟能追上？', '这节改上数学！'),
    lesson('物理', '苹果砸头，说明啥？', '地球有引力！', '也该换棵树坐！', '树上还剩几个？', '三个苹果几块钱？'),
    lesson('计算机', '上电脑课，第一步？', '先按开机键！', '第二步，等它更新…', '先列个竖式！', '不许按，用口算！'),
  ]) as Record<Subject, Visit>,
  { to: place, doubts: [play('督导', '思考'), say('督导', '嗯？怎么一股数学味？', 'sly'), play('督导', '待机')] },
);

/**
 * Keys written below the spread of lessons would win over equal ones in it. 真体育 has the place and
 * size of 督导, so that hiding one and popping up the other looks like a change of clothes. A loss
 * brings in both pupils, and revived hides them again before play goes on.
 */
export default level15(266, {
  name: '体育老师又病了',
  title: '帮数学老师演好六门课',
  hint: '督导来查课！画画就说画画，跳舞就说跳舞，千万别露出数学老师的本性。',
  answer: ['答得越像那门课，越没人怀疑。', '千万别算数！'],
  room: room('classroom'),
  music: 'playful',
  data: { downTimeNum: 120 },
  ...lessons,
  script: component(Level_15_266, { selectArray: ref('选项') }),
  things: {
    督导: person({ look: 'headmaster', holds: 'clipboard' }, { x: 225, y: -110, size: 1.05 }),
    真体育: person('sportsman', { x: 225, y: -110, size: 1.05, hidden: true }),
    ...(Object.fromEntries(
      subjects.map((subject) => [
        subject,
        person({ ...teacher, ...dresses[subject] }, { ...place, x: -560, size: 1.05, hidden: true }),
      ]),
    ) as Record<Subject, Thing>),
    王老师: person({ ...teacher, holds: 'triangular-ruler' }, { ...place, size: 1.05 }),
    数学: person(
      { ...teacher, wear: 'sundress', colour: '#ff8dbb', hat: 'headphones', holds: { left: 'basketball', right: 'artist-palette' } },
      { x: -560, y: place.y, size: 1.05, hidden: true },
    ),
    学生甲: person('pupil', { x: -560, y: -250, hidden: true }),
    学生乙: person('schoolgirl', { x: 560, y: -250, hidden: true }),
    ...panels,
  },
  start: [
    say('督导', '六门副科，都有老师？'),
    say('王老师', '全校就我一个！', 'scared'),
    play('王老师', '跑'),
    moveTo('王老师', { x: -560, y: place.y }, 0.4),
    run('TiMu_1'),
  ],
  touches: { 督导: freely(onTap(sound('boing'), jumpBy('督导', { x: 0, y: 0, height: 30 }, 0.3))) },
  won: [
    say('督导', '六位老师，出来合个影！', 'happy'),
    show('数学'),
    sound('steps'),
    play('数学', '走'),
    moveTo('数学', place, 0.9),
    play('数学', '发抖'),
    say('数学', '报告…都…都请病假了！', 'scared'),
    play('督导', '生气'),
    say('督导', '体育老师也病了？三年了？', 'angry'),
    sound('magic'),
    hide('督导'),
    popUp('真体育'),
    play('真体育', '得意'),
    play('数学', '惊讶'),
    say('真体育', '我就是你们的体育老师！', 'angry'),
    show('学生甲'),
    moveTo('学生甲', { x: -255, y: -250 }, 0.4),
    sound('cheer'),
    play('学生甲', '欢呼'),
    say('学生甲', '他还活着！上体育喽！', 'happy'),
    // She comes when his bubble no longer needs her place.
    show('学生乙'),
    moveTo('学生乙', { x: 60, y: -250 }, 0.4),
    play('学生乙', '欢呼'),
    wait(1),
  ],
  lost: [
    play('督导', '生气'),
    say('督导', '你是数学老师！', 'angry'),
    say('督导', '罚你…上三年体育课！', 'angry'),
    show('学生甲', '学生乙'),
    meanwhile(moveTo('学生甲', { x: -255, y: -250 }, 0.4), moveTo('学生乙', { x: 60, y: -250 }, 0.4)),
    sound('cheer'),
    play('学生甲', '欢呼'),
    play('学生乙', '欢呼'),
    wait(1),
  ],
  revived: [hide('学生甲', '学生乙'), play('督导', '待机'), lift('疑心')],
});
