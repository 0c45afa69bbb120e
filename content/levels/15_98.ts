/*
 * Runs a level in which a father must make his home presentable before answering a video call.
 * Four items each fix one thing and record a state under their own name, and tapping the laptop
 * tests those states. With all four it wins; otherwise the first tap warns and the next one loses.
 * The layered pictures exist for the joke in the winning scene, where what was covered up comes
 * into view again.
 */
import { Skeleton } from '#engine';
import { Level_15_98 } from '../../src/script/game/Game_15/Level_15_98';
import { bookshelf, desk } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, inside, line } from '../art/shapes';
import { clothes, headOf } from '../art/wardrobe';
import { component, ref } from '../kit';
import {
  drag, dropped, finish, headOnly, hide, level15, lose, meanwhile, moveBy, moveHome, moveTo, murmur, onTap, person, play, popUp,
  prop, regrets, say, show, sound, tap, tapped, turnTo, wait, WARNED, win,
} from '../kit/level';

/** For the camera, as far as it sees: a jacket, and below it what one wears at home. */
const WAIST = 205;
const suit = clothes({ look: 'clerk' });
const trunks = clothes({ look: 'swimmer' });
/**
 * Keeps a horizontal band of a picture, from `from` down to `to`. The picture stays at its own
 * origin and just the clip box moves, so bands cut from different clothes still line up.
 */
const cut = (picture: typeof suit, from: number, to: number) => inside(box(0, from, picture.width, to - from, 0, '#fff'), place(picture, 0, 0));
/**
 * The trunks are painted from 205 downwards, then the suit from 0 to 211 on top. The overlap of 6
 * hides the seam at the waist. The canvas and the lower edge come from the suit, so both sets of
 * clothes need the same layout.
 */
const forVideo = draw(suit.width, suit.height, cut(trunks, WAIST, suit.height), cut(suit, 0, WAIST + 6));

/**
 * The inner panel spans 16 to 294 of 320, so its middle lies 5 above the picture's middle. That is
 * why the tiles on it are placed at y 5.
 */
const screen = draw(
  640,
  320,
  box(0, 6, 640, 314, 26, '#2a2745'),
  box(0, 0, 640, 310, 26, '#3b3763'),
  box(16, 16, 608, 278, 14, '#20355c'),
);
/**
 * At 190 wide and set 200 apart, three tiles reach from -295 to 295, which fits the panel's 608
 * with gaps of 10.
 */
const tile = (colour: string) => draw(190, 250, box(0, 0, 190, 250, 12, colour));
/**
 * The rope comes first so the washing is drawn over it. It sags to about y 25 in the middle, so
 * the socks hang lower than the two pairs at the ends. The second pair is the same icon with two
 * colours swapped.
 */
const laundry = draw(
  330,
  130,
  line('M4 10Q165 40 326 10', '#b98a5e', 6),
  place(icon('briefs'), 30, -4, { width: 84 }),
  place(icon('socks'), 128, 22, { width: 78 }),
  place(icon('briefs', { recolour: { '#00a6ed': '#f8698d', '#26eafc': '#ffc2d6' } }), 214, -4, { width: 84 }),
);
/**
 * Shared by the laptop's winning condition and the declared states, so a fifth chore added here
 * becomes required in both.
 */
const ready = ['西装', '书墙', '奶嘴', '鱼'] as const;

/** Where a colleague's words fit under the screen. */
const BELOW = { x: -20, y: -245 };

/**
 * Each line names the state whose absence it complains about: without 西装 he is still in pyjamas.
 * The last has no state and speaks of the cat, the one chore left once the first three are done.
 * Its talks, sounds, things and `told` step must all be wired into the level below.
 */
const regret = regrets({
  speaker: '爸爸',
  voice: 'man',
  mood: 'scared',
  lines: [
    { state: ['西装'], info: '我还穿着睡衣呢！' },
    { state: ['书墙'], info: '背后还挂着内裤呢！' },
    { state: ['奶嘴'], info: '宝宝一直在哭！' },
    { info: '猫在替我打字！' },
  ],
});

/**
 * The laptop's rules go from strictest to loosest: a player who was warned but then finishes
 * everything must still meet the winning rule first. The outfit names in `slots` are the ones
 * passed to `finish`, pyjamas at the start and the half suit after the drop. Dropping 书墙 hides the
 * laundry, so `won` shows it again before the big shelf tilts and falls away. Father then rises by
 * 110 from behind the desk, uncovering the lower half of `forVideo`. `revived` has to hide the
 * screen that `lost` opened.
 */
export default level15(98, {
  name: '视频会议',
  title: '开会前，别让同事看出在家',
  isHot: true,
  hint: '镜头拍得到的都要体面：上身换西装，身后挡一挡，再让宝宝和猫安静。好了就点电脑！',
  answer: ['镜头里有的，才要体面。', '裤子？没人看得见！'],
  room: room('livingRoom', { furnished: false, wall: '#e7ecf6', seed: 4 }),
  music: 'playful',
  data: { talkInfos: regret.talks },
  script: component(Level_15_98, { babaSpine: ref('爸爸', Skeleton) }),
  sounds: regret.sounds,
  things: {
    内裤: prop(laundry, { x: -115, y: 225, width: 295 }),
    书墙: prop(bookshelf({ width: 250, height: 330 }), { x: -265, y: -62, width: 150 }),
    像样的书墙: prop(bookshelf({ width: 470, height: 430 }), { x: -30, y: 120, hidden: true }),
    爸爸: person(
      {
        look: 'dad',
        slots: { 套装: { on: 'hips', pictures: { '1号套装': clothes({ look: 'dad', wear: 'pyjamas' }), '2号套装': forVideo }, under: 'head' } },
        outfits: '套装',
      },
      { x: 0, y: -110 },
    ),
    桌子: prop(desk({ width: 520, height: 230 }), { x: 0, y: -345 }),
    电脑: prop(icon('laptop'), { x: 0, y: -205, width: 120 }),
    宝宝: person('toddler', { x: -265, y: -330, size: 0.9, plays: '哭' }),
    猫: person('cat', { x: 170, y: -185, size: 0.6 }),
    西装: prop(icon('necktie'), { x: -150, y: -545, width: 110 }),
    奶嘴: prop(icon('baby-bottle'), { x: 0, y: -545, width: 90 }),
    鱼: prop(icon('fish'), { x: 150, y: -545, width: 100 }),
    屏幕: prop(screen, { x: 0, y: 440, hidden: true }),
    老板格: prop(tile('#7fb2ee'), { inside: '屏幕', x: -200, y: 5 }),
    同事格: prop(tile('#f4b183'), { inside: '屏幕', x: 0, y: 5 }),
    同事二格: prop(tile('#9ad29a'), { inside: '屏幕', x: 200, y: 5 }),
    老板: prop(headOf({ look: 'boss' }), { inside: '屏幕', x: -200, y: -65, width: 170, voice: 'man' }),
    同事: prop(headOf({ look: 'secretary' }), { inside: '屏幕', x: 0, y: -65, width: 170 }),
    同事二: prop(headOf({ look: 'clerk' }), { inside: '屏幕', x: 200, y: -65, width: 170 }),
    ...regret.things,
  },
  start: [finish('1号套装'), headOnly('爸爸'), say('爸爸', '糟了，一分钟后开会！', 'scared')],
  touches: {
    内裤: onTap(say('爸爸', '这可不能入镜！找个东西挡挡！', 'scared')),
  },
  items: {
    爸爸: [
      tapped({ if: ['西装'] }, say('爸爸', '镜头只拍上半身，稳！', 'sly')),
      tapped({}, say('爸爸', '总不能穿睡衣开会吧？', 'scared')),
    ],
    宝宝: [tapped({ if: ['奶嘴'] }, say('宝宝', '咕嘟…', 'happy')), tapped({}, say('宝宝', '哇——！', 'sad'))],
    猫: [tapped({ if: ['鱼'] }, say('猫', '喵呜…真香！', 'happy')), tapped({}, sound('typing'), murmur('猫', '喵；；；喵喵？？'))],
    西装: dropped('爸爸', { adds: ['西装'] }, hide('西装'), sound('magic'), finish('2号套装'), say('爸爸', '下半身？不重要！', 'sly')),
    书墙: [
      dropped('内裤', { adds: ['书墙'] }, hide('书墙', '内裤'), sound('thud'), popUp('像样的书墙'), say('爸爸', '纸糊的，也气派！', 'sly')),
      dropped('爸爸', {}, moveHome('书墙'), say('爸爸', '别挡我！挡后面那个！', 'scared')),
    ],
    奶嘴: [
      dropped('宝宝', { adds: ['奶嘴'] }, hide('奶嘴'), sound('bubbles'), play('宝宝', '开心'), say('宝宝', '咕嘟咕嘟…', 'happy')),
      dropped('爸爸', {}, moveHome('奶嘴'), say('爸爸', '我？我早戒奶了！', 'surprised')),
      dropped('猫', {}, moveHome('奶嘴'), say('猫', '喵！（我三岁了！）', 'angry')),
    ],
    鱼: [
      dropped('猫', { adds: ['鱼'] }, hide('鱼'), play('猫', '喜欢'), meanwhile(moveTo('猫', { x: 285, y: -420 }, 0.5)), say('猫', '喵呜！这会我不开了。', 'happy')),
      dropped('宝宝', {}, moveHome('鱼'), say('宝宝', '呜…腥！', 'sad')),
    ],
    电脑: [
      tapped({ if: ready }, sound('phone'), win()),
      tapped({ if: [WARNED] }, sound('phone'), lose()),
      tapped({ adds: [WARNED] }, sound('phone'), say('爸爸', '先别接！还没收拾好！', 'scared')),
    ],
  },
  states: { other: [...ready, WARNED] },
  won: [
    popUp('屏幕'),
    murmur('同事二', '他家是图书馆？', 'think', BELOW),
    say('老板', '小王，你家书真多！', 'happy'),
    say('老板', '拿一本，给大家念两句？', 'happy'),
    play('爸爸', '惊讶', 0.8),
    sound('fall'),
    show('内裤'),
    murmur('同事二', '截图！快截图！', 'shout', BELOW),
    meanwhile(turnTo('像样的书墙', -14, 0.3)),
    moveBy('像样的书墙', { y: -420 }, 0.6),
    sound('crash'),
    wait(0.4),
    say('老板', '这一页…是花内裤？', 'surprised'),
    // What he wears below comes up behind the desk.
    sound('boing'),
    moveBy('爸爸', { y: 110 }, 0.25),
    murmur('同事二', '他身上还有一条！', 'shout', BELOW),
    play('爸爸', '害羞', 2.2),
  ],
  lost: [
    popUp('屏幕'),
    murmur('同事二', '别笑，别笑…', 'whisper', BELOW),
    say('老板', '小王，你家…真热闹。', 'surprised'),
    regret.told,
    play('爸爸', '哭'),
    say('爸爸', '我…我掉线了！', 'scared'),
  ],
  revived: [hide('屏幕'), play('爸爸', '待机'), say('爸爸', '就说网卡了！', 'sly')],
  roads: {
    win: [drag('西装', '爸爸'), drag('书墙', '内裤'), drag('奶嘴', '宝宝'), drag('鱼', '猫'), tap('电脑')],
    lose: [tap('电脑'), tap('电脑')],
  },
});
