/*
 * Describes a level in which eight tools are used on a lamp until the genie in it comes out. The
 * table tries holds for each tool the picture, the state reached, the mark left on the lamp and
 * the remark, and trying turns an entry into a bar slot. All eight states are the win states, but
 * the win itself comes from taking the lid, which cannot be touched until setClick_gr has run. The
 * hammer stands apart from the table: it warns on the first drop and loses on the second.
 */
import { Level14_41 } from '../../src/script/game/Game_14/Level14_41';
import { roundTable } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place, type Picture } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, faint, line, oval, path, turn, type Shape } from '../art/shapes';
import { component } from '../kit';
import {
  byName, drag, dropped, finish, hide, jumpBy, level14, lift, lose, LOW_PICTURE, meanwhile, moveHome, onRelease, onTake,
  onTap, pause, person, play, popUp, prop, put, reach, say, shake, show, slot, sound, tap, touchable, useUp, wait, WARNED,
  win, type Acts, type Ends, type Slot,
} from '../kit/level';

// The lamp and all that comes upon it lie over each other on one sheet.
const onLamp = (...shapes: Shape[]): Picture => draw(460, 300, ...shapes);
/**
 * The belly runs from x 92 to 372 on the sheet. Marks meant for it, such as the cheeks of 醉脸 at
 * 178 and 292, are placed by the same numbers.
 */
const BODY = 'M92 134Q230 92 372 134Q352 226 236 236Q130 230 92 134z';
const lamp = onLamp(
  line('M360 140Q452 92 438 168Q424 226 326 200', '#b9781f', 24),
  line('M360 138Q448 94 434 166Q420 218 326 196', '#f2b53a', 14),
  path('M140 214Q70 196 58 108Q52 76 16 74Q30 46 66 54Q96 62 104 104Q116 140 170 146z', down('#ffd25e', '#d8922a')),
  oval(34, 66, 22, 10, '#7a4a1c'),
  path('M196 226H272L296 268H172z', '#c98526'),
  oval(234, 272, 88, 18, '#e5a436'),
  oval(234, 267, 88, 16, '#ffd25e'),
  path(BODY, down('#ffd866', '#d58c24')),
  path('M104 150Q230 112 362 150L359 164Q230 128 110 166z', '#c9702a'),
  [150, 192, 234, 276, 318].map((x, i) => disc(x, [147, 138, 135, 138, 147][i]!, 9, i % 2 ? '#3fc4d0' : '#f0506a')),
);
/**
 * Drawn on a sheet of its own and not with the lamp, since it has to jump and be taken by itself.
 */
const lid = draw(210, 120, path('M14 104Q24 44 105 38Q186 44 196 104Q105 84 14 104z', down('#ffe38a', '#e0992c')), disc(105, 26, 20, '#f0506a'), disc(99, 20, 6, '#ffc2cd'));
const dust = onLamp(faint(0.6, [[150, 192, 34], [232, 206, 44], [316, 184, 32], [86, 120, 18]].map(([x, y, size]) => oval(x!, y!, size!, size! * 0.5, '#8d7355'))));

/**
 * Each mark uses the lamp's coordinates and needs no offset: inside 神灯 and at the same width, it
 * falls into place. In 亮光 the curves take the star's centre as their control point, which draws
 * the sides in; the first star has its points 20 from 126, 176.
 */
const marks = {
  刨痕: onLamp([0, 1, 2, 3].map((i) => line(`M${176 + i * 13} 178l-16 34`, '#8f5a1c', 5))),
  亮光: onLamp([[126, 176, 20], [342, 170, 24]].map(([x, y, size]) => path(`M${x} ${y! - size!}Q${x} ${y} ${x! + size!} ${y}Q${x} ${y} ${x} ${y! + size!}Q${x} ${y} ${x! - size!} ${y}Q${x} ${y} ${x} ${y! - size!}z`, '#ffffff'))),
  磨痕: onLamp(faint(0.8, oval(286, 196, 36, 17, '#fff0b0')), [0, 1, 2].map((i) => line(`M${262 + i * 18} 204l14 -16`, '#e2b04a', 4))),
  探头: onLamp(place(icon('chipmunk'), 2, 0, { width: 82 })),
  来电: onLamp(place(icon('mobile-phone'), 350, 206, { width: 76, angle: 12 }), line('M430 206q16 10 16 28M440 190q24 16 24 44', '#f0506a', 6)),
  菜叶: onLamp(place(icon('leafy-green'), 52, 46, { width: 84, angle: -50 })),
  薄膜: onLamp(faint(0.45, path('M84 126Q230 84 380 126Q372 236 236 246Q110 238 84 126z', '#d8f4ff')), line('M116 166Q130 206 168 222M340 160Q334 190 314 208', '#ffffff', 6)),
  醉脸: onLamp([[178, 200], [292, 200]].map(([x, y]) => oval(x!, y!, 26, 14, '#ff6f7d')), line('M216 206q18 14 36 0', '#8f3a1c', 6)),
} as const satisfies Record<string, Picture>;
type Mark = keyof typeof marks;

const grater = draw(
  130,
  140,
  line('M44 30Q44 8 65 8Q86 8 86 30', '#f0506a', 12),
  path('M34 28H96L114 134H16z', down('#eef3fa', '#a9b6cc')),
  [0, 1, 2, 3].map((row) => [0, 1, 2].map((i) => oval(45 + i * 20 + (row % 2 ? 6 : -4) , 50 + row * 21, 7, 4, '#5f6c86'))),
);
/**
 * One wavy strand is turned about the centre in steps of 30. Multiples of 60 leave a remainder of
 * 0 and get the lighter colour, so light and dark strands alternate.
 */
const wool = draw(130, 120, disc(65, 62, 50, '#8b95a8'), [0, 30, 60, 90, 120, 150].map((by) => turn(by, 65, 62, line('M18 62q12 -22 24 0t24 0t24 0t22 0', by % 60 ? '#c8d0de' : '#e9eef6', 5))));
const sandpaper = draw(130, 120, path('M12 14H118V86Q104 112 78 108H12z', '#c08a52'), [26, 48, 70, 92].flatMap((y, row) => [26, 46, 66, 86, 106].map((x) => disc(x - (row % 2) * 8, y, 4, '#8a5a30'))), path('M118 86Q104 112 78 108Q92 100 90 84Q106 92 118 86z', '#f2dcb8'));
const film = draw(140, 120, path('M20 62H120V112Q70 100 20 112z', '#cfefffc0'), line('M36 70V100M58 68v30', '#ffffff', 6), box(10, 26, 120, 42, 21, '#e6f7ff'), box(10, 26, 120, 18, 9, '#ffffff'), oval(124, 47, 12, 21, '#b07a46'), oval(124, 47, 6, 11, '#6d4526'));

/**
 * These go to reach and make up the win states. They do not follow the names of tool or mark: 保鲜膜
 * reaches JiaoMo and leaves 薄膜, and tries is what ties the three together.
 */
type State = 'CaSiQi' | 'GangSiQiu' | 'SongShu' | 'ShouJi' | 'ShaZhi' | 'BoCai' | 'JiaoMo' | 'HeJiu';
type Tool = '擦丝器' | '松鼠' | '手机' | '菠菜' | '钢丝球' | '砂纸' | '保鲜膜' | '白酒';

interface Try {
  picture: Picture;
  state: State;
  leaves: Mark;
  /**
   * Set for the four tools whose place another one takes. It has to agree with ORDER, where the
   * successor follows directly, and with later, which lists the same four successors.
   */
  next?: Tool;
  /**
   * Sound and remark, run after the state is reached. The type admits just 神灯 and 灰 as things; 灰
   * is needed because 钢丝球 also hides the dust.
   */
  acts: readonly Acts<'神灯' | '灰', never, never>[];
}
/** He hears everything in his bath. */
const tries: Record<Tool, Try> = {
  擦丝器: { picture: grater, state: 'CaSiQi', leaves: '刨痕', next: '钢丝球', acts: [sound('rub'), say('神灯', '别刨！我在洗澡！', 'angry')] },
  松鼠: { picture: icon('chipmunk'), state: 'SongShu', leaves: '探头', next: '砂纸', acts: [sound('boing'), say('神灯', '谁放的松鼠？痒！', 'happy')] },
  手机: { picture: icon('mobile-phone'), state: 'ShouJi', leaves: '来电', next: '保鲜膜', acts: [sound('phone'), say('神灯', '喂？神在洗澡！', 'calm')] },
  菠菜: { picture: icon('leafy-green'), state: 'BoCai', leaves: '菜叶', next: '白酒', acts: [sound('splash'), say('神灯', '别加菜！不是火锅！', 'angry')] },
  钢丝球: { picture: wool, state: 'GangSiQiu', leaves: '亮光', acts: [hide('灰'), sound('rub'), say('神灯', '搓背轻点！疼！', 'scared')] },
  砂纸: { picture: sandpaper, state: 'ShaZhi', leaves: '磨痕', acts: [sound('rub'), say('神灯', '皮都磨没了！', 'sad')] },
  保鲜膜: { picture: film, state: 'JiaoMo', leaves: '薄膜', acts: [sound('slide'), say('神灯', '我又不是剩菜！', 'angry')] },
  白酒: { picture: icon('sake'), state: 'HeJiu', leaves: '醉脸', acts: [sound('bubbles'), say('神灯', '好酒！嗝…再来！', 'happy')] },
};
const tools = Object.keys(tries) as Tool[];
/** In the bar, each with what comes in its place. */
const ORDER = ['擦丝器', '钢丝球', '松鼠', '砂纸', '手机', '保鲜膜', '菠菜', '白酒'] as const;
/**
 * The dust and the marks repeat the width 430 as a plain number, so changing it here alone would
 * put them out of line with the lamp.
 */
const LAMP = { x: 90, y: -150, width: 430 };

const trying = (name: Tool): Slot<string, Ends, State | typeof WARNED> => {
  const { picture, state, leaves, next, acts } = tries[name];
  // A drop on the lamp uses up the tool, shows its mark and reaches its state before
  // checkState_14_41_1 is finished; the remark follows. The rule has no condition, so the tools
  // work in any order the bar allows. A drop on 小明 uses nothing up.
  return slot<string, Ends, State | typeof WARNED>(
    picture,
    dropped('神灯', {}, useUp(name, next), show(leaves), reach(state), finish('checkState_14_41_1'), acts),
    dropped('小明', {}, say('小明', '给神灯用，不是我！')),
  );
};

/**
 * At the start 灯盖 is made untouchable; setClick_gr changes that after 2 seconds, and onTake then
 * calls win. The hammer rule that needs WARNED stands before the one that adds it. What lost
 * changes, revived puts back: lamp, lid and bubbles return, and 灯神, whom lost had put at y -50, is
 * hidden and sent home. It also lifts WARNED, so the next blow warns again. Marks and dust lie
 * inside 神灯 and come back with it.
 */
export default level14(41, {
  name: '灯神不出来',
  title: '把灯神从神灯里叫出来',
  hint: '光擦不够！把八样东西全用在神灯上，烦得他坐不住，盖子就松了。别用锤子！',
  answer: ['神仙也要面子：', '烦到他待不住，自己就出来！'],
  room: room('livingRoom', { ...LOW_PICTURE, time: 'evening' }),
  music: 'playful',
  script: component(Level14_41),
  things: {
    小明: person('boy', { x: -245, y: -170, size: 1.1 }),
    桌子: prop(roundTable({ width: 420 }), { x: 90, y: -380 }),
    神灯: prop(lamp, { ...LAMP, voice: 'man' }),
    灰: prop(dust, { inside: '神灯', width: 430 }),
    ...byName(Object.keys(marks) as Mark[], (name) => prop(marks[name], { inside: '神灯', width: 430, hidden: true })),
    灯盖: prop(lid, { x: 94, y: -88, width: 190 }),
    泡泡: prop(icon('bubbles'), { x: -90, y: 20, width: 90 }),
    碎片: prop(draw(430, 120, [[60, 80, 20], [150, 94, -30], [250, 86, 50], [350, 92, 10]].map(([x, y, by]) => turn(by!, x!, y!, path(`M${x! - 46} ${y! - 20}L${x! + 10} ${y! - 34}L${x! + 48} ${y! + 6}L${x! - 12} ${y! + 26}z`, down('#ffd866', '#d58c24'))))), { x: 90, y: -262, width: 400, hidden: true }),
    灯神: person({ look: 'man', skin: '#7ccaf4', hair: 'bald', hat: 'towel', beard: 'goatee', marks: [], wear: 'bathrobe' }, { x: 90, y: 120, hidden: true }),
    烟: prop(icon('cloud'), { x: 90, y: -50, width: 260, hidden: true }),
  },
  states: { win: tools.map((name) => tries[name].state), other: [WARNED] },
  start: [touchable('灯盖', false), say('小明', '擦了半天，咋不出来？', 'sad'), say('神灯', '洗刷刷…洗刷刷…', 'happy')],
  bar: {
    ...(Object.fromEntries(ORDER.map((name) => [name, trying(name)])) as Record<Tool, Slot<never, Ends, State>>),
    锤子: slot(
      icon('hammer'),
      dropped('神灯', { if: [WARNED] }, lose()),
      dropped('神灯', { adds: [WARNED] }, say('神灯', '别砸！这是我家！', 'scared')),
      dropped('小明', {}, say('小明', '疼！', 'scared')),
    ),
  },
  later: ['钢丝球', '砂纸', '保鲜膜', '白酒'],
  touches: {
    小明: onTap(say('小明', '三个愿望我都想好了！', 'happy')),
    神灯: onRelease(shake('神灯', 0.3, 5), say('神灯', '有人！洗着呢！', 'angry')),
    灯盖: onTake(win()),
  },
  lists: {
    setClick_gr: [
      wait(2),
      touchable('灯盖', true),
      sound('boing'),
      meanwhile(jumpBy('灯盖', { x: 0, y: 0, height: 60 }, 0.4)),
      say('小明', '盖子松了！快掀开！', 'happy'),
    ],
  },
  won: [
    sound('whoosh'),
    hide('泡泡'),
    meanwhile(jumpBy('灯盖', { x: 420, y: -300, height: 200 }, 0.6)),
    popUp('烟'),
    popUp('灯神'),
    play('小明', '欢呼'),
    say('灯神', '洗个澡都不行？！', 'angry'),
    say('小明', '我有三个愿望！', 'happy'),
    say('灯神', '我先许：你别擦了！', 'sad'),
    play('灯神', '哭'),
    wait(0.6),
  ],
  lost: [
    sound('crash'),
    hide('神灯', '灯盖', '泡泡'),
    show('碎片'),
    put('灯神', { x: 90, y: -50 }),
    popUp('灯神'),
    play('小明', '惊讶'),
    say('灯神', '我的房子！', 'scared'),
    play('灯神', '哭'),
    say('灯神', '房贷还有九百年！', 'sad'),
  ],
  revived: [hide('灯神', '碎片'), moveHome('灯神', 0), show('神灯', '灯盖', '泡泡'), lift(WARNED), moveHome('灯盖', 0), play('小明', '待机'), say('小明', '粘好了！锤子别用了！')],
  roads: {
    win: [...(['菠菜', '擦丝器', '松鼠', '手机', '钢丝球', '白酒', '砂纸', '保鲜膜'] as const).map((name) => drag(name, '神灯')), pause(3), tap('灯盖')],
    lose: [drag('锤子', '神灯'), drag('锤子', '神灯')],
  },
});
