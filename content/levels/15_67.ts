/*
 * Describes a level in which a dog has to pass for a student before the player opens the door.
 * Rules for touching and dropping things record states, and the door's rules read them to choose
 * between a win, a warning and a loss. Dressing the dog and putting it to bed work in either
 * order, with a separate picture for each stage in between. The same state names also pick the
 * remark heard after a loss, so a renamed state has to change in the hints, rules and remarks
 * together.
 */
import { Level_15_67 } from '../../src/script/game/Game_15/Level_15_67';
import { bunk, nameplate, tuckedIn } from '../art/cast/dormitory';
import { door, wardrobe } from '../art/furniture';
import { icon } from '../art/icons';
import { compose, draw, place } from '../art/picture';
import { massager } from '../art/props';
import { room } from '../art/rooms';
import { box, disc, inside, line, oval, path } from '../art/shapes';
import { clothes, spectacles } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  area, byName, caption, drag, dropped, finish, hide, level15, lift, lose, moveHome, onTap, onTouch, passed, person,
  play, popUp, prop, put, reach, regrets, say, shake, show, sound, step, tap, tapped, wait, WARNED, win,
} from '../kit/level';

/**
 * Shared by the bunk and both tucked-in pictures, so the blanket keeps its colour when one of them
 * is shown over the bed.
 */
const BLANKET = '#9fd0f5';
/**
 * For the dog put to bed before it gets the outfit; dropping t13 on 下铺 then replaces this picture
 * with the one in glasses.
 */
const undisguised = { look: 'student', head: 'dog', glasses: null } as const;
/**
 * Used both standing and tucked in, so the disguised dog looks the same before and after going to
 * bed.
 */
const pupil = { look: 'student', head: 'dog', glasses: 'round', voice: 'dog' } as const;
/**
 * Clothes and glasses are a single item, t13, so one drop completes the disguise. The round
 * glasses match those of `pupil`.
 */
const outfit = draw(190, 230, place(clothes({ look: 'man', wear: 'tracksuit' }), -105, -46, { width: 400 }), place(spectacles('round'), -65, -78));
/** What he can't keep in a wardrobe. */
const ajar = box(60, 0, 70, 290, 0, '#3a2230');
/**
 * The dog's face spans x 26 to 166 but is clipped to the opening from 60 to 130, so only its
 * middle shows in the gap. The paw is drawn outside the clip and can therefore reach over the
 * wardrobe's edge.
 */
const paw = draw(
  190,
  290,
  inside(ajar, ajar, place(icon('dog-face'), 26, 40, { width: 140 })),
  path('M92 184H50Q10 180 8 206Q10 234 50 230H92q12 -22 0 -46z', '#ffdf9f'),
  line('M28 196q-10 2 -13 8M30 218q-10 -2 -14 -7', '#b9762a', 6),
);
/**
 * The kibble is drawn before the bowl, which hides its lower part. Odd pieces sit 8 higher and are
 * darker: the centres run 26, 18, 26, 18.
 */
const bowl = draw(
  140,
  90,
  [34, 56, 78, 100].map((x, i) => disc(x, 26 - (i % 2) * 8, 15, i % 2 ? '#a5663f' : '#c98a4f')),
  path('M12 30H128L116 82H24z', '#f8394b'),
  oval(70, 30, 58, 8, '#c5283d'),
  place(icon('bone'), 48, 36, { width: 44 }),
);

const redFlower = icon('rosette', { recolour: { '#ff6723': '#c8173a', '#ff822d': '#f8394b', '#ffb02e': '#ff8fa0' } });
/**
 * Laid over the massager while it runs. `unlit` replaces it on the same 150 by 150 canvas, and
 * both props share position and width, so switching off causes no jump.
 */
const buzz = draw(150, 150, line('M4 14Q-8 45 4 76M124 18q14 26 0 52M136 8q20 36 0 72', '#f8394b', 6));
const unlit = draw(150, 150, disc(12, 45, 15, '#8a84a8'));

/**
 * Each row is [state, x, y]. Every print has its own state, so the sponge can wipe them in any
 * order, and the `unless` in its rule lets each one count once.
 */
const prints = { 爪印1: ['7_1', 130, -455], 爪印2: ['7_2', -90, -530], 爪印3: ['7_3', 20, -480], 爪印4: ['7_4', 215, -320] } as const;
type Print = keyof typeof prints;
/**
 * The order also sets the rotation, i * 35, giving 0, 35, 70 and 105 degrees.
 */
const tracks = Object.keys(prints) as Print[];
/**
 * The seven chores that don't concern the dog itself. They are kept apart so that the door can
 * recognise the case where only '12' is still to do.
 */
const plain = ['11', '7_1', '7_2', '7_3', '7_4', '2', '8'] as const;
/**
 * All nine states needed to win by opening the door.
 */
const chores = [...plain, '13', '12'] as const;
/** The third one lies on the way. */
const wiped = (['爪印2', '爪印1', '爪印4'] as const).map((track) => drag('海绵', track));
/** Nobody holds it any more. */
const letsGo = (['筋膜枪', '关掉的筋膜枪'] as const).map((gun) => put(gun, { x: 215, y: -420 }));

/**
 * The first entry goes by a state that is held, '4_1', the dog in the wardrobe. The others are
 * worded for a chore left undone: '11' is gained by switching off the massager, and its remark
 * asks what is buzzing. The last entry has no condition and speaks of the nameless bed, chore '8',
 * so it belongs at the end. A new chore needs an entry before it.
 */
const regret = regrets({
  speaker: '宿管',
  voice: 'woman',
  mood: 'angry',
  lines: [
    { haveSates: ['4_1'], info: '衣柜里，谁在挠门？' },
    { state: ['12'], info: '屋里站着条狗？！' },
    { state: ['13'], info: '这同学，咋不穿校服？' },
    { state: ['11'], info: '啥东西，嗡嗡响？' },
    ...tracks.map((track) => ({ state: [prints[track][0]], info: '地上哪来的爪印？' })),
    { state: ['2'], info: '这狗粮，谁吃的？' },
    { info: '四号床，怎么没名字？' },
  ],
});

/**
 * The door's rules run from most to least specific, and their order matters. With all nine chores
 * it wins; with only '12' open it gives a reminder and adds no warning. Otherwise the first tap
 * adds WARNED and a second one loses, which is why `revived` lifts WARNED: the next early tap
 * warns again instead of losing at once. Putting the dog in the wardrobe adds '4_1' and 'c5';
 * tapping the wardrobe removes both and moves the dog home before showing it. `letsGo` moves both
 * massagers because either may be the visible one.
 */
export default level15(67, {
  name: '四号床的新同学',
  title: '查寝了，别让宿管发现狗',
  hint: [
    ['11', '筋膜枪嗡嗡响，点一下关掉。'],
    ...tracks.map((track) => [prints[track][0], '地上有四个爪印，用海绵一个个擦掉。'] as const),
    ['2', '狗粮摆在这儿太可疑！拖给室友，让他当麦片吃。'],
    ['8', '四号床还没有名字，点一下床下的钢笔。'],
    ['13', '衣柜藏不住它！不如给它戴上眼镜，穿上校服。'],
    ['12', '把新同学拖到下铺，盖好被子。'],
    ['开门', '都准备好了，开门！'],
  ],
  room: room('salon', { furnished: false, wall: '#f3e3c8', floor: '#d9b98f' }),
  data: { downTimeNum: 150, talkInfos: regret.talks },
  script: component(Level_15_67),
  sounds: {
    ...regret.sounds,
    1: { kind: 'speech', text: '躲被窝里那个，你哪个宿舍的？', voice: 'woman', mood: 'angry' },
    2: { kind: 'speech', text: '有哪个宿舍像你们这样啊', voice: 'woman', mood: 'angry' },
    筋膜枪: { kind: 'tone', name: 'phone', pitch: -24, seconds: 4 },
    狗爪子: { kind: 'tone', name: 'rub', pitch: -4, seconds: 1 },
  },
  things: {
    门: prop(door({ width: 160, height: 340 }), { x: 35, y: 15 }),
    开着的门: prop(door({ width: 160, height: 340, open: true }), { x: 35, y: 15, hidden: true }),
    宿管: person('teacher', { x: 35, y: -50, size: 0.82, hidden: true }),
    床: prop(bunk('#f28ab2', BLANKET), { x: -205, y: 40 }),
    下铺: area({ x: -205, y: -50, width: 300, height: 130 }),
    被窝里的狗: prop(tuckedIn(undisguised, BLANKET), { x: -210, y: -30, hidden: true, voice: 'dog' }),
    被窝里的同学: prop(tuckedIn(pupil, BLANKET), { x: -210, y: -30, hidden: true, voice: 'dog' }),
    小红花: prop(redFlower, { x: -175, y: 0, width: 84, hidden: true }),
    s8: prop(nameplate, { x: -270, y: -135, width: 130 }),
    c8: prop(icon('fountain-pen'), { x: -205, y: -125, width: 84, hidden: true }),
    床位卡: prop(nameplate, { x: -270, y: -135, width: 130, hidden: true }, node('字', { color: 0x3b4a8f }, label('汪同学', { size: 34 }))),
    衣柜: prop(wardrobe({ width: 210, height: 380 }), { x: 255, y: 20 }),
    gui: prop(paw, { x: 255, y: 14, width: 190, hidden: true }),
    室友: person('student', { x: -280, y: -360, size: 0.85 }),
    ...byName(tracks, (track, i) => prop(icon('paw-prints'), { x: prints[track][1], y: prints[track][2], width: 84, angle: i * 35 })),
    狗: person('dog', { x: 20, y: -300, size: 1.05, plays: '开心' }),
    汪同学: person(pupil, { x: 20, y: -270, size: 0.8, hidden: true }),
    筋膜枪: prop(compose([massager, buzz]), { x: 130, y: -250, width: 96 }, caption('嗡嗡', 70, 34)),
    关掉的筋膜枪: prop(compose([massager, unlit]), { x: 130, y: -250, width: 96, hidden: true }),
    狗粮: prop(bowl, { x: 320, y: -400, width: 110 }),
    海绵: prop(icon('sponge'), { x: 110, y: -560, width: 92 }),
    t13: prop(outfit, { x: 290, y: -530, width: 125 }),
    ...regret.things,
  },
  start: [
    step({ type: 'shakeAni', node: '筋膜枪', value: { repeat: -1, angle: 7 }, time: 0.12 }),
    sound('knock'),
    say('室友', '查寝！狗怎么办？！', 'scared'),
  ],
  touches: {
    筋膜枪: onTouch(sound('click'), hide('筋膜枪'), show('关掉的筋膜枪'), reach('11'), say('室友', '狗都比我会享受…', 'sad')),
    c8: onTouch(hide('s8', 'c8'), sound('rub'), popUp('床位卡'), reach('8'), say('室友', '就说姓汪！', 'sly')),
    室友: onTap(say('室友', '藏不住，就让它当同学！', 'sly')),
    狗: onTap(say('狗', '汪！汪！', 'happy')),
    被窝里的狗: onTap(say('被窝里的狗', '呼…汪…')),
    被窝里的同学: onTap(say('被窝里的同学', '呼…汪…')),
    汪同学: onTap(say('室友', '汪同学，该上床睡觉了！')),
    狗粮: onTap(say('室友', '这麦片…闻着真香！', 'happy')),
    s8: onTap(say('室友', '四号床还空着呢！')),
  },
  items: {
    海绵: tracks.map((track) => passed(track, { unless: [prints[track][0]], adds: [prints[track][0]] }, sound('rub'), hide(track))),
    狗粮: [
      dropped('室友', { adds: ['2'] }, hide('狗粮'), play('室友', '吃', 0.8), play('室友', '待机'), say('室友', '我的麦片，嘎嘣脆！', 'happy')),
      dropped('狗', {}, moveHome('狗粮'), say('室友', '别喂！它吃饱就唱歌！', 'scared')),
      dropped('衣柜', {}, moveHome('狗粮'), say('室友', '藏柜里？隔着门都闻得见！')),
    ],
    t13: [
      dropped('下铺', { if: ['12'], adds: ['13'] }, hide('t13', '被窝里的狗'), sound('magic'), show('被窝里的同学')),
      dropped('狗', { adds: ['13'] }, hide('t13', '狗'), letsGo, sound('magic'), show('汪同学'), say('汪同学', '汪？', 'surprised')),
    ],
    狗: [
      dropped('下铺', { adds: ['12'] }, hide('狗'), letsGo, show('被窝里的狗'), say('被窝里的狗', '呼…汪…')),
      dropped('衣柜', { adds: ['4_1', 'c5'] }, sound('door'), hide('狗'), letsGo, shake('衣柜', 0.5, 3), say('室友', '别伸爪子啊…', 'scared')),
    ],
    汪同学: dropped('下铺', { adds: ['12'] }, hide('汪同学'), show('被窝里的同学'), say('被窝里的同学', '呼…汪…')),
    衣柜: [
      tapped({ if: ['4_1'], removes: ['4_1', 'c5'] }, sound('door'), moveHome('狗', 0), show('狗'), say('室友', '它憋不住，换个地方！')),
      tapped({}, shake('衣柜', 0.3, 2), say('室友', '衣柜？它会挠门的！')),
    ],
    门: [
      tapped({ if: chores, adds: ['开门'] }, sound('door'), win()),
      tapped({ if: [...plain, '13'] }, shake('门', 0.3, 2), say('室友', '等等！汪同学还没上床！', 'scared')),
      tapped({ if: [WARNED] }, sound('door'), lose()),
      tapped({ if: ['11', '12', '13'], adds: [WARNED] }, shake('门', 0.3, 2), say('室友', '等等！屋里还有破绽！', 'scared')),
      tapped({ if: ['12', '13'], adds: [WARNED] }, shake('门', 0.3, 2), say('室友', '等等！啥东西还在嗡嗡响？', 'scared')),
      tapped({ adds: [WARNED] }, shake('门', 0.3, 2), say('室友', '别开！一看就有狗！', 'scared')),
    ],
  },
  states: { other: [...chores, '4_1', 'c5', '开门', WARNED] },
  won: [
    hide('门'),
    show('开着的门', '宿管'),
    say('宿管', '四号床的同学，贵姓？'),
    say('被窝里的同学', '汪！', 'happy'),
    say('宿管', '汪同学真文明，给朵红花！', 'happy'),
    popUp('小红花'),
    sound('coin'),
    play('室友', '惊讶'),
    say('宿管', '你？一股狗味，扣分！', 'angry'),
    play('室友', '哭', 0.8),
  ],
  lost: [
    hide('门'),
    show('开着的门', '宿管'),
    play('宿管', '生气'),
    finish('失败判断'),
    wait(2.8),
    regret.told,
    play('宿管', '生气'),
    say('室友', '老师，它是来旁听的…', 'scared'),
  ],
  // The button that revives lies over the door.
  revived: [lift(WARNED), hide('开着的门', '宿管', 'gui'), show('门'), say('室友', '她去拿扣分本了，快！', 'scared')],
  roads: {
    win: [
      tap('筋膜枪'), ...wiped, drag('狗粮', '室友'), tap('c8'), drag('t13', '狗'),
      drag('汪同学', '下铺'), tap('门'),
    ],
    lose: [tap('筋膜枪'), drag('狗', '衣柜'), tap('门', 2)],
    revived: [
      tap('衣柜'), ...wiped, drag('狗粮', '室友'), tap('c8'), drag('t13', '狗'),
      drag('汪同学', '下铺'), tap('门'),
    ],
  },
});
