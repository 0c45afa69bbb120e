/*
 * Runs four job interviews of three questions each, one applicant after the other. A verdict list
 * moves the applicant behind the desk or has the guard lead him out, then finishes with startGame
 * for the next one or with updateIsWinGame after the fourth. The order of team ties everything
 * together: speakers, round groups and verdict lists count the applicants the same way. Beside the
 * questions, the clipboard opens the résumés and the tea leads to a separate ending for the last
 * interview.
 */
import { Skeleton } from '#engine';
import { Level_23_25 } from '../../src/script/game/Game_23/Level_23_25';
import type { FigureRecord } from '../art/figure';
import { desk } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { speechBubble } from '../art/panels';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, line } from '../art/shapes';
import { label, node, ref } from '../kit';
import {
  area, finish, freely, hide, meanwhile, moveBy, moveTo, onTap, play, popUp, prop, put, say, sound, wait,
} from '../kit/level';
import { duel23, pick, type Round } from '../kit/level/duel';
import { duelBubble, duelist } from '../kit/level/duelCast';

/** Where each of them answers; the script lets them come there from outside. */
const CHAIR = -170;
/**
 * The keys are the animation names to be played, the values the poses that stand behind them. The
 * keys are also handed to duelist as a list, so a new entry here reaches both places.
 */
const poses = {
  weiren: 'cheer', daiji_sh: 'talk', shengqi_sh: 'talk-happy',
  daiji_sh_nv: 'talk-sad', nan_kan_sh: 'talk-happy', daiji_sh_nan: 'shocked', shengqi_sh_nan: 'love',
} as const;
/**
 * Starts at x -450 inside 椅子, which itself stands at -170, so the figure begins at -620 in the
 * room. The poses are spread in last: animations given in who would be replaced, not merged. The
 * cast restores the bone type B, which lets 悟空 bring a bone of his own while the others need none.
 */
const applicant = <const B extends string = never>(who: FigureRecord<B>) =>
  duelist({ ...who, animations: poses } as FigureRecord<B>, -450, { inside: '椅子', also: Object.keys(poses) });

/**
 * Position n here means interview n: rounds 3n to 3n+2 and the lists Dui_n and Cuo_n. Reordering
 * the names without moving those would let the wrong figure speak or leave.
 */
const team = ['对手', '悟空', '八戒', '沙僧'] as const;
/**
 * Maps a round to its speaker by whole division: round 7 gives 2, so 八戒 talks; round 11 gives 3,
 * the last valid index. With more than twelve rounds, the length here and team would have to grow
 * too.
 */
const speakers = Object.fromEntries(Array.from({ length: 12 }, (_, round) => [round, team[Math.floor(round / 3)]!]));
/**
 * The darker box is offset by 4 and 8 and ends exactly at 420 by 250, showing as an edge under the
 * sheet. The line at y 84 parts the name from the text.
 */
const paper = draw(420, 250, box(4, 8, 416, 242, 14, '#b9a58a'), box(0, 0, 414, 242, 14, '#fffdf2'), line('M30 84H384', '#e0b24a', 5));
/** What helps to ask the right things. */
const papers = [
  ['唐三藏', '步行十四年，货没丢过；\n挨骂时，会念经。'],
  ['孙悟空', '翻跟头上班，眼神好，\n一人能顶一百个。'],
  ['猪八戒', '尝遍天下，力气大，\n水性一流。'],
  ['沙悟净', '挑担子十四年，\n会钉马掌，人最老实。'],
] as const;
/**
 * Restricting n to 0 through 3 keeps the lookup in papers within its four entries. The sheet is
 * hidden in its own right, besides its hidden parent 资料. Measured from the middle of the 250 high
 * paper, the name box covers 17 to 77 and the text box 94 to 224, so neither crosses the line at
 * 84. Long text shrinks instead of spilling over.
 */
const resume = (n: 0 | 1 | 2 | 3) =>
  prop(
    paper,
    { y: 0, inside: '资料', hidden: true },
    node('名', { y: 78, width: 360, height: 60, color: 0xc2374a }, label(papers[n][0], { size: 42 })),
    node('字', { y: -34, width: 370, height: 130, color: 0x3b2f4a }, label(papers[n][1], { size: 33, overflow: 'shrink' })),
  );
/**
 * The four items share one spot on the desk, so two shown at once would cover each other. The
 * position is relative to 桌子 and moves with it.
 */
const onDesk = (name: IconName) => prop(icon(name), { x: -55, y: 116, width: 74, inside: '桌子', hidden: true });

/**
 * A reply has three parts: the short choice, the question as spoken, and the applicant's answer.
 * The first reply is the right one. Opening lines belong at rounds 0, 3, 6 and 9, because
 * data.questions reads them from there.
 */
const rounds: readonly Round[] = [
  ['贫僧唐三藏，应聘快递员。', ['有什么工作经验？', '您有什么工作经验？', '取经，一趟十四年。'], ['会用电脑吗？', '您会用电脑吗？', '唉，贫僧只会念经。'], ['您的头发呢？', '您的头发呢？', '施主，这题扎心！']],
  ['', ['路上丢过货吗？', '路上丢过货吗？', '人丢过，货没丢过。'], ['会喝酒吗？', '您会喝酒吗？', '罪过！怎么问这个？'], ['结婚了吗？', '您结婚了吗？', '唉……别问这个。']],
  ['', ['客人骂您怎么办？', '客人骂您怎么办？', '念经，念到他睡着。'], ['会唱歌吗？', '您会唱歌吗？', '唉，贫僧五音不全。'], ['您怕妖怪吗？', '您怕妖怪吗？', '别提了，腿软……']],
  ['俺老孙来也！', ['堵车了怎么办？', '堵车了怎么办？', '一个跟头，十万八千里！'], ['有身份证吗？', '您有身份证吗？', '石头里蹦的，没有！哼！'], ['吃香蕉吗？', '您吃香蕉吗？', '哼！你瞧不起谁呢？']],
  ['', ['找不到门牌呢？', '找不到门牌怎么办？', '火眼金睛，一眼就到！'], ['什么学历？', '您是什么学历？', '弼马温……别揭短！'], ['头上戴的啥？', '您头上戴的是什么？', '别问！一问就头疼！']],
  ['', ['一次能送几单？', '您一次能送几单？', '拔根毛，一百个我！'], ['能加班吗？', '您能加班吗？', '又压五百年？不干！'], ['听领导的话吗？', '您听领导的话吗？', '哼！俺专打领导！']],
  ['有没有轻松点的活？', ['最懂哪家好吃？', '您最懂哪家好吃？', '方圆十里，全吃过！'], ['您多重？', '您现在多重？', '咕噜……不许问！'], ['会偷吃吗？', '您会偷吃吗？', '就一口……别扣分！']],
  ['', ['大件扛得动吗？', '大件您扛得动吗？', '媳妇我都背过！'], ['早上几点起？', '您早上几点起？', '咕噜……起不来！'], ['有对象吗？', '您有对象吗？', '呜呜，别提高老庄！']],
  ['', ['下大雨还送吗？', '下大雨您还送吗？', '咕噜……管饭就送！'], ['要不要减肥？', '您要不要减减肥？', '嫌我胖？告辞！'], ['优点在哪儿？', '优点在哪儿呢？', '唉……都吃光了。']],
  ['大师兄说得对。', ['您能挑多重？', '您能挑多重？', '一副担子，挑了十四年。'], ['有主见吗？', '您自己有主见吗？', '唉，师父说得对。'], ['有缺点吗？', '您有什么缺点？', '唉，二师兄说得对。']],
  ['', ['车坏了会修吗？', '车坏了您会修吗？', '马都会修，别说车。'], ['有爱好吗？', '您有什么爱好？', '唉……挑担子。'], ['能换句话吗？', '您能换句话吗？', '唉，您说得对。']],
  ['', ['四个人谁最靠谱？', '你们四个人，谁最靠谱？', '我。嘘，别说出去。'], ['想问我什么吗？', '您有什么想问我的吗？', '唉……没有。'], ['您怎么不说话？', '您怎么总不说话？', '唉……']],
];

/**
 * Hides the parent 资料 and not the tapped sheet, so one handler serves the four résumés.
 */
const closes = freely(onTap(hide('资料')));
/** Hired, he waits behind the desk; */
const hired = (name: (typeof team)[number]) => [
  wait(0.5), play(name, '走'), meanwhile(sound('steps')), moveBy(name, { x: 950 }, 0.9),
];
/** or the guard sees him out. */
const refused = (name: (typeof team)[number]) => [
  play('保安', '走'), moveTo('baoan', { x: -130, y: 0 }, 0.5), say('保安', '这边请，慢走。'),
  play(name, '哭'), meanwhile(moveBy(name, { x: -1000 }, 0.8)), moveTo('baoan', { x: -1000, y: 0 }, 0.8),
];
/**
 * Belongs at the end of a verdict list, after hired or refused: the applicants share the same
 * chair, and the previous one has to be gone before the next walks up.
 */
const calls = (name: (typeof team)[number]) => [play(name, '走'), finish('startGame')];

/**
 * The guard is split in two: baoan carries the position, 保安 inside it plays and speaks. Refused
 * sends baoan back to x -1000 so that he can come in again for a later applicant. Dui_3 leaves 沙僧
 * on his spot, which is why won walks him to the group while the three already behind the desk are
 * simply put there. 奶茶遮罩 lies over the tea at the same point with a higher zIndex and just knocks.
 * The losing road asks one wrong question in round 0 and eleven right ones: a single refusal
 * already breaks up the four.
 */
export default duel23(25, {
  name: '西游四人组来面试',
  title: '问出四个人的真本事',
  hint: '别问学历，也别揭人伤疤：他们走了十四年，总有拿手的！不知道问啥，就点桌上的简历。',
  room: room('office', { accent: '#ffb02e', seed: 3 }),
  music: 'playful',
  script: Level_23_25,
  lives: 3,
  hidesLives: true,
  fields: { NodeAniArr: team.map((name) => ref(name, Skeleton)), npc2Talk: ref('npc2Talk') },
  // A revive goes back to the first one who was asked wrongly: enough time for two interviews.
  data: { downTimeNum: 300, questions: [0, 3, 6, 9].map((round) => rounds[round]![0]) },
  things: {
    椅子: area({ x: CHAIR, width: 10, height: 10 }),
    主角: duelist({ look: 'secretary', hair: 'bob', colour: '#5aa9e6' }, 220),
    桌子: prop(desk({ width: 250, height: 170 }), { x: 235, y: -225 }),
    桌上的包裹: onDesk('package'),
    桌上的香蕉: onDesk('banana'),
    桌上的包子: onDesk('dumpling'),
    桌上的水桶: onDesk('bucket'),
    简历: prop(icon('clipboard'), { x: 238, y: -112, width: 76, zIndex: 5 }),
    奶茶: prop(icon('bubble-tea'), { x: 310, y: -100, width: 80, zIndex: 5 }),
    奶茶遮罩: prop(icon('shopping-bags'), { x: 310, y: -100, width: 100, zIndex: 6 }),
    蝙蝠玩具: prop(icon('bat'), { x: 310, y: -90, width: 110, hidden: true, zIndex: 6 }),
    对手: applicant({ look: 'monk', colour: '#e0453a', second: '#ffc83d' }),
    悟空: applicant({ look: 'monkeyKing', bones: { 生气: { on: 'head' } }, slots: { 火气: { on: '生气', picture: icon('fire'), y: 170, width: 80 } } }),
    八戒: applicant({ look: 'pigMonk' }),
    沙僧: applicant({ look: 'monk', beard: 'full', hairColour: 'ginger', build: 'strong', colour: '#4a78b8', second: '#2b4a78' }),
    baoan: area({ x: -1000, width: 10, height: 10, inside: '椅子' }),
    保安: duelist('policeman', 0, { inside: 'baoan' }),
    外卖: prop(icon('takeout-box'), { x: 270, y: -85, width: 120, hidden: true }),
    npcSayNode: duelBubble(CHAIR, ['一个跟头，十万八千里！']),
    // His stomach has a say, too.
    npc2Talk: prop(
      speechBubble({ width: 216, height: 130, tail: -80 }),
      { x: 24, y: 40, hidden: true, zIndex: 30 },
      node('sayLab', { y: 11, width: 186, height: 90, color: 0x3b2f4a }, label('', { size: 32, overflow: 'shrink' })),
    ),
    资料: area({ x: 0, y: 330, width: 420, height: 250, hidden: true, zIndex: 40 }),
    唐僧的简历: resume(0),
    悟空的简历: resume(1),
    八戒的简历: resume(2),
    沙僧的简历: resume(3),
  },
  touches: {
    简历: freely(onTap(finish('看资料'), popUp('资料'))),
    唐僧的简历: closes,
    悟空的简历: closes,
    八戒的简历: closes,
    沙僧的简历: closes,
    奶茶遮罩: freely(onTap(sound('knock'))),
    // Nobody else has ever offered him something.
    奶茶: onTap(hide('奶茶'), popUp('蝙蝠玩具'), finish('yincangxuanxiang')),
  },
  lists: {
    资料: [hide('资料')],
    Dui_0: [hired('对手'), calls('悟空')],
    Cuo_0: [refused('对手'), calls('悟空')],
    Dui_1: [hired('悟空'), calls('八戒')],
    Cuo_1: [refused('悟空'), calls('八戒')],
    Dui_2: [hired('八戒'), calls('沙僧')],
    Cuo_2: [refused('八戒'), calls('沙僧')],
    Dui_3: [wait(0.5), finish('updateIsWinGame')],
    Dui_3_2: [say('沙僧', '给我的？大师兄说得对，您是好人。', 'happy'), finish('updateIsWinGame')],
    Cuo_3: [refused('沙僧'), finish('updateIsWinGame')],
  },
  speakers,
  rounds,
  won: [
    put('对手', { x: -95, y: -66 }),
    put('悟空', { x: 110, y: -66 }),
    put('八戒', { x: -10, y: -250 }),
    meanwhile(moveTo('沙僧', { x: 205, y: -250 }, 0.4)),
    ...team.map((name) => play(name, '待机')),
    say('主角', '取货十四年，零差评！全要了！', 'happy'),
    popUp('外卖'),
    meanwhile(sound('win')),
    ...team.map((name) => play(name, '欢呼')),
    play('主角', '鼓掌', 0.9),
    say('悟空', '西天速运，使命必达！', 'happy'),
    play('八戒', '吃', 0.9),
  ],
  lost: [play('沙僧', '难过'), play('主角', '难过'), say('主角', '没问出真本事，四个凑不齐了！', 'sad'), play('主角', '哭', 0.8)],
  revived: [play('主角', 'daiji')],
  roads: { lose: [pick(rounds[0]![2]), ...rounds.slice(1).map(([, right]) => pick(right))] },
});
