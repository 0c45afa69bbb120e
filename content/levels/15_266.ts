import { Level_15_266 } from '../../src/script/game/Game_15/Level_15_266';
import type { FigureRecord } from '../art/figure';
import { room } from '../art/rooms';
import { component, ref } from '../kit';
import {
  answers,
  fadeTo,
  finish,
  freely,
  hide,
  jumpBy,
  level15,
  lift,
  lose,
  meanwhile,
  moveTo,
  onTap,
  person,
  play,
  popUp,
  put,
  run,
  say,
  show,
  sound,
  tap,
  tapped,
  wait,
  win,
  type Acts,
  type Ends,
  type Rule,
  type Thing,
} from '../kit/level';

interface Lesson {
  /** The same man, dressed for the subject. */
  wears: FigureRecord;
  begins: string;
  right: string;
  ends: string;
  /** What a teacher of mathematics would say, and what else he had better not. */
  slips: readonly [string, string];
}

const lessons = {
  美术: {
    wears: { wear: 'apron', hat: 'beanie', hatColour: '#e0453f', holds: 'artist-palette' },
    begins: '来，画个圆！画完呢？',
    right: '涂成大苹果！',
    ends: '再添片叶子，美！',
    slips: ['求它的面积！', '切成八等份！'],
  },
  舞蹈: {
    wears: { wear: 'sundress', hat: 'bow', colour: '#ff8dbb', glasses: 'square' },
    begins: '把腿抬起来！抬到…',
    right: '抬到耳朵边！',
    ends: '咔…谁的腰响了？',
    slips: ['抬到九十度，标直角！', '抬到X等于几？'],
  },
  心理: {
    wears: { wear: 'cardigan', colour: '#8d65c5', holds: 'teddy-bear' },
    begins: '不开心？老师帮你…',
    right: '抱一抱你！',
    ends: '抱完，老师也想哭了。',
    slips: ['求心理阴影面积！', '多做两套卷子！'],
  },
  体育: {
    wears: { wear: 'tracksuit', hat: 'headband', holds: 'basketball' },
    begins: '小明在前，小红在后！',
    right: '都跑起来，加油！',
    ends: '呼…我先…喘口气…',
    slips: ['几分钟能追上？', '这节改上数学！'],
  },
  物理: {
    wears: { wear: 'doctor', hair: 'afro', hairColour: 'white', holds: 'red-apple' },
    begins: '苹果砸头，说明啥？',
    right: '地球有引力！',
    ends: '也说明，该换棵树坐。',
    slips: ['树上还剩几个？', '三个苹果几块钱？'],
  },
  计算机: {
    wears: { wear: 'checked', hat: 'headphones', holds: 'laptop' },
    begins: '上电脑课，第一步？',
    right: '先按开机键！',
    ends: '第二步，等它更新…',
    slips: ['先列个竖式！', '不许按，用口算！'],
  },
} satisfies Record<string, Lesson>;
type Subject = keyof typeof lessons;
const subjects = Object.keys(lessons) as Subject[];

const teacher: FigureRecord = { look: 'clerk', glasses: 'square', hair: 'parted' };
const panelOf = (subject: Subject) => `${subject}课` as const;
type Panel = ReturnType<typeof panelOf>;
type Choice = `${Subject}${'对' | '错1' | '错2'}`;
type N = Subject | Panel | Choice | '督导';
type L = `TiMu_${1 | 2 | 3 | 4 | 5 | 6}`;

const place = { x: -110, y: -115 };

/** He comes in, begins, and does not know how to go on. */
const begins = (subject: Subject): readonly Acts<N, L, never>[] => [
  finish('第几题'),
  show(subject),
  put(subject, { x: -560, y: place.y }),
  play(subject, '跑'),
  moveTo(subject, place, 0.5),
  play(subject, '待机'),
  say(subject, lessons[subject].begins, 'happy'),
  show(panelOf(subject)),
  fadeTo(panelOf(subject), 255, 0.25),
];

const rulesOf = (subject: Subject, nth: number): [Choice, readonly Rule<N, L | Ends, '疑心'>[]][] => {
  const { right, ends, slips } = lessons[subject] as Lesson;
  const goesOn = nth < subjects.length ? run(`TiMu_${nth + 1}` as L) : win();
  const passes = tapped(
    {},
    hide(panelOf(subject)),
    sound('bell'),
    say(subject, right, 'happy'),
    play('督导', '点头'),
    say(subject, ends, 'sly'),
    play(subject, '跑'),
    moveTo(subject, { x: -560, y: place.y }, 0.4),
    play('督导', '待机'),
    hide(subject),
    goesOn,
  );
  const slip = (choice: Choice, text: string): [Choice, readonly Rule<N, L | Ends, '疑心'>[]] => [
    choice,
    [
      tapped({ if: ['疑心'] }, hide(panelOf(subject)), say(subject, text, 'happy'), lose()),
      tapped(
        { unless: ['疑心'], adds: ['疑心'] },
        hide(panelOf(subject), choice),
        say(subject, text, 'happy'),
        play(subject, '惊讶'),
        play('督导', '思考'),
        say('督导', '嗯？怎么一股数学味？', 'sly'),
        say(subject, '口误！口误！', 'scared'),
        show(panelOf(subject)),
      ),
    ],
  ];
  return [[`${subject}对`, [passes]], slip(`${subject}错1`, slips[0]), slip(`${subject}错2`, slips[1])];
};

const each = <T>(make: (subject: Subject, nth: number) => readonly (readonly [string, T])[]) =>
  Object.fromEntries(subjects.flatMap((subject, i) => make(subject, i + 1)));

export default level15(266, {
  name: '体育老师又病了',
  title: '帮数学老师演好六门课',
  hint: '督导来查课！画画就说画画，跳舞就说跳舞，千万别露出数学老师的本性。',
  answer: ['涂成大苹果，抬到耳朵边，抱一抱', '跑起来，有引力，按开机键'],
  room: room('classroom'),
  music: 'playful',
  script: component(Level_15_266, { selectArray: ref('选项') }),
  things: {
    督导: person({ look: 'headmaster', holds: 'clipboard' }, { x: 225, y: -110, size: 1.05 }),
    真体育: person('sportsman', { x: 225, y: -110, size: 1.05, hidden: true }),
    ...(each((subject) => [
      [subject, person({ ...teacher, ...lessons[subject].wears }, { ...place, x: -560, size: 1.05, hidden: true })],
    ]) as Record<Subject, Thing>),
    王老师: person({ ...teacher, holds: 'triangular-ruler' }, { ...place, size: 1.05 }),
    数学: person(
      { ...teacher, wear: 'sundress', colour: '#ff8dbb', hat: 'headphones', holds: { left: 'basketball', right: 'artist-palette' } },
      { x: -560, y: place.y, size: 1.05, hidden: true },
    ),
    学生甲: person('pupil', { x: -560, y: -250, hidden: true }),
    学生乙: person('schoolgirl', { x: 560, y: -250, hidden: true }),
    ...answers(
      '选项',
      each((subject) => {
        const { right, slips } = lessons[subject];
        return [[panelOf(subject), { [`${subject}对`]: right, [`${subject}错1`]: slips[0], [`${subject}错2`]: slips[1] }]];
      }) as Record<Panel, Partial<Record<Choice, string>>>,
    ),
  },
  start: [
    say('督导', '我来查课！六门副科，都有人教吧？'),
    say('王老师', '完了，全校就我一个老师！', 'scared'),
    play('王老师', '跑'),
    moveTo('王老师', { x: -560, y: place.y }, 0.4),
    run('TiMu_1'),
  ],
  touches: { 督导: freely(onTap(sound('boing'), jumpBy('督导', { x: 0, y: 0, height: 30 }, 0.3))) },
  items: each(rulesOf) as Record<Choice, readonly Rule<N, L | Ends, '疑心'>[]>,
  lists: each((subject, nth) => [[`TiMu_${nth}`, begins(subject)]]) as Record<L, readonly Acts<N, L, never>[]>,
  states: { other: ['疑心'] },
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
    show('学生甲', '学生乙'),
    meanwhile(moveTo('学生甲', { x: -255, y: -250 }, 0.4), moveTo('学生乙', { x: 60, y: -250 }, 0.4)),
    sound('cheer'),
    play('学生甲', '欢呼'),
    play('学生乙', '欢呼'),
    say('学生甲', '他还活着！上体育喽！', 'happy'),
    wait(0.8),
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
  roads: {
    win: subjects.map((subject) => tap(`${subject}对`)),
    lose: [tap('美术对'), tap('舞蹈错1'), tap('舞蹈错2')],
  },
});
