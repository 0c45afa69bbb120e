import { Skeleton } from '#engine';
import { Level_23_25 } from '../../src/script/game/Game_23/Level_23_25';
import type { FigureRecord } from '../art/figure';
import { desk } from '../art/furniture';
import { icon } from '../art/icons';
import { room } from '../art/rooms';
import { ref } from '../kit';
import { area, meanwhile, moveTo, play, popUp, prop, put, say, sound } from '../kit/level';
import { duel23 } from '../kit/level/duel';
import { duelBubble, duelist } from '../kit/level/duelCast';

const OUTSIDE = -620;
/** Where each of them answers. */
const CHAIR = -170;
const applicant = (who: FigureRecord) =>
  duelist({ ...who, animations: { zou: 'walk' } } as FigureRecord, OUTSIDE, { also: ['zou', 'shuohua', 'daiji', 'cuo'] });

const team = ['对手', '悟空', '八戒', '沙僧'] as const;
const speakers = Object.fromEntries(Array.from({ length: 12 }, (_, round) => [round, team[Math.floor(round / 3)]!]));

export default duel23(25, {
  name: '西游四人组来面试',
  title: '问出四个人的真本事',
  hint: '别问学历，也别揭人伤疤：他们走了十四年，总有拿手的！',
  room: room('office', { accent: '#ffb02e', seed: 3 }),
  music: 'playful',
  script: Level_23_25,
  fields: { NodeAniArr: team.map((name) => ref(name, Skeleton)), place: ref('椅子前') },
  things: {
    椅子前: area({ x: CHAIR, y: 0, width: 10, height: 10 }),
    主角: duelist({ look: 'secretary', hair: 'bob', colour: '#5aa9e6' }, 220),
    桌子: prop(desk({ width: 250, height: 170 }), { x: 235, y: -225 }),
    对手: applicant({ look: 'monk', colour: '#e0453a', second: '#ffc83d' }),
    悟空: applicant({ look: 'monkeyKing' }),
    八戒: applicant({ look: 'pigMonk' }),
    沙僧: applicant({ look: 'monk', beard: 'full', hairColour: 'ginger', build: 'strong', colour: '#4a78b8', second: '#2b4a78' }),
    外卖: prop(icon('takeout-box'), { x: 270, y: -85, width: 120, hidden: true }),
    npcSayNode: duelBubble(CHAIR, ['一个跟头，十万八千里！']),
  },
  speakers,
  rounds: [
    ['贫僧唐三藏，应聘快递员。', ['有什么工作经验？', '您有什么工作经验？', '取经，一趟十四年。'], ['会用电脑吗？', '您会用电脑吗？', '贫僧只会念经。'], ['您的头发呢？', '您的头发呢？', '施主，请自重。']],
    ['施主，请接着问。', ['路上丢过货吗？', '路上丢过货吗？', '人丢过，货没丢过。'], ['会喝酒吗？', '您会喝酒吗？', '罪过，罪过！'], ['结婚了吗？', '您结婚了吗？', '阿弥陀佛，下一题。']],
    ['贫僧脾气极好。', ['客人骂您怎么办？', '客人骂您怎么办？', '念经，念到他睡着。'], ['会唱歌吗？', '您会唱歌吗？', '嗡……嗡……嗡……'], ['您怕妖怪吗？', '您怕妖怪吗？', '别、别提了。']],
    ['俺老孙来也！', ['堵车了怎么办？', '堵车了怎么办？', '一个跟头，十万八千里！'], ['有身份证吗？', '您有身份证吗？', '石头里蹦的，没办！'], ['吃香蕉吗？', '您吃香蕉吗？', '你瞧不起谁呢？']],
    ['快问！俺坐不住了！', ['找不到门牌呢？', '找不到门牌怎么办？', '火眼金睛，一眼就到！'], ['什么学历？', '您是什么学历？', '弼马温……别提了！'], ['头上戴的啥？', '您头上戴的是什么？', '别念！头疼！']],
    ['还有吗？', ['一次能送几单？', '您一次能送几单？', '拔根毛，一百个我！'], ['能加班吗？', '您能加班吗？', '压了五百年，加够了！'], ['听领导的话吗？', '您听领导的话吗？', '领导？俺闹过！']],
    ['有没有轻松点的活？', ['最懂哪家好吃？', '您最懂哪家好吃？', '方圆十里，全吃过！'], ['您多重？', '您现在多重？', '你这人，真没礼貌！'], ['会偷吃吗？', '您会偷吃吗？', '就……就一口。']],
    ['中午管饭不？', ['大件扛得动吗？', '大件您扛得动吗？', '媳妇我都背过！'], ['早上几点起？', '您早上几点起？', '中午。'], ['有对象吗？', '您有对象吗？', '高老庄……呜呜。']],
    ['俺也有优点的！', ['下大雨还送吗？', '下大雨您还送吗？', '俺可是水军元帅！'], ['要不要减肥？', '您要不要减减肥？', '告辞！'], ['优点在哪儿？', '优点在哪儿呢？', '……在肚子里。']],
    ['大师兄说得对。', ['您能挑多重？', '您能挑多重？', '一副担子，挑了十四年。'], ['有主见吗？', '您自己有主见吗？', '师父说得对。'], ['有缺点吗？', '您有什么缺点？', '二师兄说得对。']],
    ['师父说得也对。', ['车坏了会修吗？', '车坏了您会修吗？', '马都会修，别说车。'], ['有爱好吗？', '您有什么爱好？', '……挑担子。'], ['能换句话吗？', '您能换句话吗？', '您说得对。']],
    ['您还有话问吗？', ['四个人谁最靠谱？', '你们四个人，谁最靠谱？', '我。嘘，别说出去。'], ['没有，您呢？', '没有，您呢？', '没有。'], ['您怎么不说话？', '您怎么总不说话？', '……']],
  ],
  won: [
    put('对手', { x: -265, y: -66 }),
    put('悟空', { x: -60, y: -66 }),
    put('八戒', { x: -180, y: -250 }),
    meanwhile(moveTo('沙僧', { x: 35, y: -250 }, 0.4)),
    ...team.map((name) => play(name, '待机')),
    say('主角', '取货十四年，零差评！全要了！', 'happy'),
    popUp('外卖'),
    meanwhile(sound('win')),
    ...team.map((name) => play(name, '欢呼')),
    play('主角', '鼓掌', 0.9),
    say('悟空', '西天速运，使命必达！', 'happy'),
    play('八戒', '吃', 0.9),
  ],
  lost: [play('主角', '难过'), say('主角', '他们去隔壁公司了……', 'sad'), play('主角', '哭', 0.8)],
  revived: [play('主角', 'daiji')],
});
