/*
 * Lets a boy at a night market cook eggs, dress himself and wrap up his brother, and then win with
 * the megaphone. Progress is kept in five states: 茶 and 蛋 for what is in the pot, 熟 once it has
 * been stirred, 红 and 娃 for the two red things. The rules on the pot and the megaphone read these
 * states, so the dressing may come before or after the cooking. The boy is one figure with extra
 * bones and slots built from parts, and finish tells the script level_15_72 when to change his
 * animation or clothes.
 */
import { Skeleton } from '#engine';
import { level_15_72 } from '../../src/script/game/Game_15/level_15_72';
import * as porter from '../art/cast/porter';
import { icon } from '../art/icons';
import { stewPot } from '../art/mealtime';
import { room } from '../art/rooms';
import { component, ref } from '../kit';
import {
  area, bone, drag, dropped, finish, goOn, headOnly, hide, level15, meanwhile, moveTo, onTap, person, play, prop, say,
  shake, show, sound, tap, tapped, wait, win,
} from '../kit/level';

/**
 * The common start of the plain names seen from the front. The finished strings serve as bone,
 * slot and picture names alike, so a change here alters all three.
 */
const FRONT = '小孩哥正面普衣服';
/**
 * The same for the view from behind, whose three parts hang on the head bone in place of the hips.
 */
const BACK = '小孩哥背面普衣服';

/** A bone and a slot of that name, with what he wears every day and in red. */
const worn = (on: 'hips' | 'head', name: string, plain: ReturnType<typeof porter.body>, redName: string, red: typeof plain, shown = name) => ({
  bone: [name, { on }] as const,
  slot: [name, { on: name, pictures: { [shown]: plain, [redName]: red } }] as const,
});
/**
 * Each row yields one bone and one slot carrying a plain and a red picture. The red names are
 * written out because they do not follow from the plain ones: 小孩哥正面普衣服后胳膊 goes with 小孩哥背面红衣服后胳膊,
 * where the side changes as well as the colour. The phone arm passes a last argument because its
 * plain picture has another name than its slot. The row for the hands uses the same picture under
 * both names, so dressing does not alter them.
 */
const parts = [
  worn('hips', `${FRONT}后胳膊`, porter.farArm('普'), '小孩哥背面红衣服后胳膊', porter.farArm('红')),
  worn('hips', `${FRONT}身体`, porter.body('普'), '小孩哥正面红衣服身体', porter.body('红')),
  worn('hips', `${FRONT}接电话手`, porter.phoneArm('普'), '小孩哥背面红衣服待机手', porter.phoneArm('红'), `${FRONT}待机手`),
  worn('hips', `${FRONT}右臂`, porter.nearArm('普'), '小孩哥正面红衣服右臂', porter.nearArm('红')),
  worn('hips', `${FRONT}左臂`, porter.farArm('普'), '小孩哥正面红衣服左臂', porter.farArm('红')),
  worn('hips', '婴儿普通包袱', porter.bundle('#e9dcc4'), '婴儿红包袱', porter.bundle('#e23a44')),
  worn('hips', '小孩哥正面衣服手', porter.bothHands, '手', porter.bothHands),
  worn('head', `${BACK}身体`, porter.bodyFromBehind('普'), '小孩哥背面红衣服身体', porter.bodyFromBehind('红')),
  worn('head', `${BACK}右臂`, porter.armFromBehind('普', 1), '小孩哥背面红衣服右臂', porter.armFromBehind('红', 1)),
  worn('head', `${BACK}左臂`, porter.armFromBehind('普', -1), '小孩哥背面红衣服左臂', porter.armFromBehind('红', -1)),
];

/** What belongs elsewhere goes back, and he says where. */
const refused = <const T extends string>(target: T, why: string) => dropped(target, {}, say('小孩哥', why));
/**
 * What the megaphone asks for. 茶 and 蛋 need no mention, because 熟 is added just by the two pot
 * rules that require both of them.
 */
const everything = ['熟', '红', '娃'] as const;

/** What floats in the pot is seen while he stirs. */
const cooks = [
  finish('spine_chao'),
  bone('小孩哥', '茶叶锅里', true),
  bone('小孩哥', '鸡蛋锅里', true),
  sound('bubbles'),
  shake('锅', 1.4, 3),
  bone('小孩哥', '茶叶锅里', false),
  bone('小孩哥', '鸡蛋锅里', false),
];

/**
 * Rules for one thing go from the most demanding to the open one. On the pot, 熟 comes first so
 * that cooked eggs are not stirred again, and the rule with 娃 stands before the one without it,
 * which would fit the same case and leave him without his smile. The bones for what floats in the
 * pot are placed from the boy: 222 * 1.15 is about 255, and from his x of -90 that gives 165, the
 * pot's x. They start switched off, as cooks also leaves them. Once wrapped, the brother is
 * hidden, so 包袱里 speaks for him.
 */
export default level15(72, {
  name: '小孩哥摆夜市',
  title: '夜市上，帮小孩哥卖光茶叶蛋',
  hint: '茶叶和鸡蛋下锅，再点锅煮一煮；红棉袄给哥哥，红包被给弟弟，最后用喇叭吆喝！',
  answer: ['有蛋有茶，还缺吆喝。', '弟弟太小，裹起来才不哭！'],
  room: room('market', { seed: 3 }),
  music: 'festive',
  script: component(level_15_72, { spine: ref('小孩哥', Skeleton) }),
  things: {
    大妈: person('auntie', { x: 520, y: -60, size: 0.95 }),
    大爷: person('grandpa', { x: 620, y: -110, size: 0.95 }),
    锅: prop(stewPot(), { x: 165, y: -285 }),
    漂着的茶叶: prop(porter.leaves, { x: 165, y: -232, hidden: true }),
    漂着的鸡蛋: prop(porter.eggs, { x: 165, y: -232, hidden: true }),
    小孩哥: person(
      {
        look: 'boy',
        animations: { daiji: 'idle', chao: 'balance', ku: 'sad', xiao: 'happy' },
        bones: {
          投影: { on: 'root' },
          投影2: { on: 'root' },
          茶叶锅里: { on: 'root', x: 222, y: 116 },
          鸡蛋锅里: { on: 'root', x: 222, y: 116 },
          ...Object.fromEntries(parts.map(({ bone }) => bone)),
        },
        slots: {
          投影: { on: '投影', picture: porter.shade, width: 150 },
          投影2: { on: '投影2', picture: porter.shade, width: 190 },
          茶叶锅里: { on: '茶叶锅里', picture: porter.leaves },
          鸡蛋锅里: { on: '鸡蛋锅里', picture: porter.eggs },
          ...Object.fromEntries(parts.map(({ slot }) => slot)),
        },
      },
      { x: -90, y: -180, size: 1.15, plays: 'daiji', also: ['chao', 'ku', 'xiao'] },
    ),
    弟弟: person('baby', { x: -270, y: -330, plays: '哭' }),
    包袱里: area({ x: -90, y: -170, width: 90, height: 90, hidden: true, voice: 'man' }),
    茶叶: prop(icon('herb'), { x: -290, y: -545, width: 100 }),
    鸡蛋: prop(icon('egg'), { x: -150, y: -545, width: 96 }),
    红棉袄: prop(porter.jacket, { x: -5, y: -545, width: 130 }),
    红包被: prop(porter.quilt, { x: 145, y: -545, width: 110 }),
    喇叭: prop(icon('megaphone'), { x: 285, y: -545, width: 110 }),
  },
  start: [headOnly('小孩哥'), bone('小孩哥', '茶叶锅里', false), bone('小孩哥', '鸡蛋锅里', false), finish('spine_daiji'), say('小孩哥', '妈，放心！弟弟和摊都在！')],
  touches: {
    弟弟: onTap(finish('spine_ku'), hide('弟弟'), goOn(), say('小孩哥', '他冷，得包厚点。', 'sad'), finish('spine_daiji'), show('弟弟')),
  },
  items: {
    小孩哥: [
      tapped({ if: ['红'] }, say('小孩哥', '这下谁都看得见我！', 'happy')),
      tapped({}, say('小孩哥', '天这么黑，得穿亮点！', 'happy')),
    ],
    茶叶: [dropped('锅', { adds: ['茶'] }, hide('茶叶'), sound('splash'), show('漂着的茶叶')), refused('弟弟', '他不喝茶，下锅！'), refused('小孩哥', '我不喝，下锅！')],
    鸡蛋: [dropped('锅', { adds: ['蛋'] }, hide('鸡蛋'), sound('splash'), show('漂着的鸡蛋')), refused('弟弟', '他没牙，下锅！'), refused('小孩哥', '自己吃，卖啥？')],
    锅: [
      tapped({ if: ['熟'] }, say('小孩哥', '入味了，别揭锅盖！', 'happy')),
      tapped({ if: ['茶', '蛋', '娃'], adds: ['熟'] }, cooks, finish('spine_xiao'), say('小孩哥', '好了，真香！', 'happy')),
      tapped({ if: ['茶', '蛋'], adds: ['熟'] }, cooks, finish('spine_daiji'), say('小孩哥', '好了，真香！', 'happy')),
      tapped({}, say('小孩哥', '茶叶蛋，茶叶和蛋呢？', 'sad')),
    ],
    红棉袄: [
      dropped('小孩哥', { adds: ['红'] }, hide('红棉袄'), sound('magic'), finish('dress'), say('小孩哥', '我妈缝的，红火！', 'happy')),
      refused('弟弟', '这是我的，他穿太大！'),
      refused('锅', '衣服可不下锅！'),
    ],
    红包被: [
      dropped('弟弟', { adds: ['娃'] }, hide('红包被', '弟弟'), sound('magic'), finish('dressBaby'), finish('spine_xiao'), say('小孩哥', '弟弟也开张啦！', 'happy')),
      refused('小孩哥', '这是裹弟弟的！'),
      refused('锅', '衣服可不下锅！'),
    ],
    喇叭: [
      tapped({ if: everything }, sound('gong'), win()),
      tapped({ if: ['茶', '蛋', '红', '娃'] }, sound('gong'), say('小孩哥', '蛋还生着呢，搅搅锅！')),
      tapped({}, sound('gong'), say('小孩哥', '蛋要熟，人要红，再吆喝！')),
    ],
  },
  states: { other: ['茶', '蛋', ...everything] },
  won: [
    hide('喇叭'),
    finish('spine_xiao'),
    say('小孩哥', '红火茶叶蛋，趁热！', 'happy'),
    play('大妈', '跑'),
    play('大爷', '跑'),
    meanwhile(moveTo('大妈', { x: 165, y: -60 }, 0.8)),
    moveTo('大爷', { x: 290, y: -110 }, 0.8),
    play('大爷', '待机'),
    say('大妈', '全包了！你会算账吗？', 'happy'),
    hide('漂着的鸡蛋'),
    show('包袱里'),
    say('包袱里', '咿呀…六十八，扫码？'),
    play('大妈', '惊讶'),
    play('大爷', '惊讶', 0.8),
    say('小孩哥', '他是老板，我打工。', 'sly'),
    wait(0.8),
  ],
  lost: [finish('spine_ku'), say('小孩哥', '收摊了…蛋还没卖呢。', 'sad'), wait(0.8)],
  roads: {
    win: [drag('茶叶', '锅'), drag('鸡蛋', '锅'), tap('锅'), drag('红棉袄', '小孩哥'), drag('红包被', '弟弟'), tap('喇叭')],
  },
});
