/*
 * Builds a guessing game in which three masked singers each perform one line and the player picks
 * who is behind the mask. One loop over the singer table fills three shared records with cards,
 * people, menus, answer buttons and prizes, and the level spreads them in beside its fixed things.
 * Taps on the box bring out the sticks, and the third count shows the judges' area and the cards.
 * A singer's music list then hides the box, opens the matching menu and repeats the song. An
 * answer unmasks the singer, records a trophy or a tomato and brings the cards back.
 */
import { Button } from '#engine';
import { CardItem_18 } from '../../src/script/game/Game_18/CardItem_18';
import { GameMusic } from '../../src/script/game/Game_18/GameMusic';
import { SendCardItem } from '../../src/script/game/Game_18/SendCardItem';
import type { FigureRecord, LookName } from '../art/figure';
import { icon } from '../art/icons';
import * as art from '../art/panels';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, down, glow, oval } from '../art/shapes';
import { component, label, node, ref, sprite } from '../kit';
import {
  area, countTo, type Ends, find, type Find, finish, found, freely, hide, level18, LOW_PICTURE, moveTo, onRelease, onTap,
  pause, person, play, popUp, prop, say, show, sound, tap, thing, type Thing, type Touch, wait,
} from '../kit/level';

interface Singer {
  /** Who it sounds like, and who it is. */
  voice: FigureRecord['voice'];
  look: LookName;
  name: string;
  song: string;
  /**
   * Must contain the singer's name exactly once, spelled as in the name field, because the right
   * button is worked out from its position here.
   */
  answers: readonly string[];
  unmasked: string;
}

const singers: readonly Singer[] = [
  {
    voice: 'duck',
    look: 'beauty',
    name: '女神',
    song: '嘎…给我一个吻～',
    answers: ['鸭子', '女神', '喇叭'],
    unmasked: '我感冒了，嘎！',
  },
  {
    voice: 'cat',
    look: 'boss',
    name: '老板',
    song: '喵喵喵，一起加班～',
    answers: ['小猫', '邻居', '老板'],
    unmasked: '唱得好，今晚都加班！',
  },
  {
    voice: 'robot',
    look: 'grandpa',
    name: '大爷',
    song: '滴——老年卡！',
    answers: ['大爷', '机器人', '公交车'],
    unmasked: '天天坐，会唱了。',
  },
];
/**
 * Gives the right answer's place counted from 1, as the button names do. For 老板 the index is 2, so
 * the result is 3 and the button is ans2_3. A name missing from the answers would give 0, which
 * matches no button.
 */
const rightOf = ({ name, answers }: Singer) => answers.indexOf(name) + 1;

/**
 * Starts as the visible side of a card, while the face below starts inactive. Both are 110 by 150,
 * the size of the card that carries them, so turning it over changes no outline.
 */
const back = {
  ...draw(
    110,
    150,
    box(0, 4, 110, 146, 14, '#7b2a9c'),
    box(0, 0, 110, 144, 14, down('#c66bff', '#8d45d8')),
    place(icon('performing-arts'), 20, 36, { width: 70 }),
  ),
  sharpness: 4,
};
const face = {
  ...draw(
    110,
    150,
    box(0, 4, 110, 146, 14, '#c98a10'),
    box(0, 0, 110, 144, 14, down('#fff4c4', '#ffd84f')),
    place(icon('musical-notes'), 16, 32, { width: 78 }),
  ),
  sharpness: 4,
};
/**
 * The colour must be a six-digit hex value, since two alpha digits are added to it: #ff5fa2
 * becomes #ff5fa2aa at the middle of the glow and #ff5fa200, fully clear, at its rim.
 */
const stick = (colour: string) =>
  draw(
    44,
    150,
    oval(22, 56, 22, 56, glow(`${colour}aa`, `${colour}00`)),
    box(14, 10, 16, 92, 8, colour),
    box(16, 98, 12, 46, 5, '#4a4585'),
  );

/** Keeps the sticks for those who have their hands full of clapping. */
const bucket = draw(
  90,
  80,
  `<path d="M4 8h82l-12 72H16z" fill="#35a5f5"/><path d="M4 8h34l-4 72H16z" fill="#6cc3ff"/>`,
  box(0, 2, 90, 14, 7, '#2380c4'),
);

/**
 * Filled by the loop and spread into the level afterwards. Names must stay distinct from the
 * level's own: a clash here would replace a fixed thing, while a clash in touches would lose to
 * the fixed entry.
 */
const things: Record<string, Thing> = {};
const touches: Record<string, Touch<string, Ends>> = {};
const finds: Record<string, Find> = {};
singers.forEach((singer, i) => {
  const { voice, look, song, answers, unmasked } = singer;
  const k = i + 1;
  // These names are built again as plain strings in the music lists and the roads, so a change to
  // a pattern here has to be made there too.
  const [masked, real, menu, prize, tomato] = [`蒙面${k}`, `真身${k}`, `choseUI_${k}`, `奖杯${k}`, `番茄${k}`] as const;
  // Masked and real singer share the same height and both start hidden, so the unmasking looks
  // like one person changing on the spot.
  things[masked] = person({ look: 'singer', voice, glasses: 'mask', hat: 'top', holds: 'microphone' }, { y: 130, color: 0x2b2350, hidden: true, plays: '跳舞' });
  touches[masked] = onTap(say(masked, song, 'happy'));
  things[real] = person(look, { y: 130, hidden: true });
  things[prize] = prop(icon('trophy'), { x: 130, y: 60, width: 110, hidden: true });
  things[tomato] = prop(icon('tomato'), { x: 130, y: 60, width: 110, hidden: true });
  // Sits inside 评委席, which is itself hidden until 开唱 runs, so showing a menu has no visible effect
  // before that.
  things[menu] = area({ inside: '评委席', width: 340, height: 300, hidden: true });
  // Cards stand at x -160, 0 and 160. At 110 wide they leave gaps of 50 and fit the 440 width of
  // 卡组.
  things[`卡${k}`] = thing(
    { inside: '卡组', x: (k - 2) * 160, width: 110, height: 150 },
    component(Button),
    component(CardItem_18, { par: ref('台中央'), cardContent: ref('卡组'), ani: ref(masked) }),
    node('ka_1', {}, sprite(back), node('ka_2', { active: false }, sprite(face))),
  );
  answers.forEach((answer, j) => {
    const option = `ans${k}_${j + 1}`;
    const isRight = j + 1 === rightOf(singer);
    // Rows lie at y 100, -4 and -108. The step of 104 against a height of 94 leaves 10 between
    // buttons.
    things[option] = thing(
      { inside: menu, y: 100 - j * 104, width: 320, height: 94 },
      sprite(art.button({ width: 320, height: 94, colour: '#35a5f5' })),
      node(
        'words',
        { y: 6, width: 260, height: 60 },
        label(answer, { size: 40, overflow: 'shrink', outline: { color: 0x12599f, width: 5 } }),
      ),
    );
    // The menu and the masked singer go first, so no second answer can be tapped and the real
    // singer has a free stage. The find is recorded before the checkIsWin_true or checkIsWin_false
    // event is sent, and the cards return only after the real singer has left.
    touches[option] = onTap(
      hide(menu, masked),
      sound('magic'),
      popUp(real),
      say(real, unmasked, 'happy'),
      popUp(isRight ? prize : tomato),
      find(isRight ? prize : tomato),
      finish(`checkIsWin_${isRight}`),
      wait(1),
      hide(real),
      show('卡组'),
    );
  });
  // Reached through the find call in an answer's acts. Each singer yields either this or the
  // tomato, so three singers fill the three places; only the trophy pays, and two of them add up
  // to the goal of 2.
  finds[prize] = found('猜对', { money: 1, untouched: true });
  finds[tomato] = found('猜错', { untouched: true });
});

/** One stick at each tap, and no sooner. */
const deal = [...[1, 2, 3].flatMap(() => [tap('箱子'), pause(0.3)]), pause(2)];

/**
 * The right options come out as 2, 3 and 1. The losing road takes the next button round, (2 % 3) +
 * 1 = 3, then 1, then 2, which works only while each singer has three answers. Both roads first
 * tap the box three times, because the third count on 台中央 starts 开唱, and pause before the first
 * card. Every music list hides the box, so no more sticks can be drawn during a song.
 */
export default level18(2, {
  name: '蒙面歌王',
  title: '听声音，猜三位蒙面歌手',
  hint: '声音会骗人！别管嘎、喵、滴，只听后半句：这话谁最爱说？点歌手能再听一遍。',
  answer: ['声音能装，口头禅装不了。', '一开口，就露馅！'],
  room: room('stage', LOW_PICTURE),
  music: 'festive',
  data: { removeTime: true },
  things: {
    台中央: area({ y: 60, width: 10, height: 10, zIndex: 5 }),
    奶奶: person('granny', { x: -285, y: -330, size: 0.8, plays: '鼓掌' }),
    大叔: person('uncle', { x: 285, y: -330, size: 0.8, plays: '鼓掌' }),
    观众席: area({ y: -352, width: 10, height: 10, scale: 0.48 }),
    左桶: prop(bucket, { x: -192, y: -402, width: 78 }),
    右桶: prop(bucket, { x: 192, y: -402, width: 78 }),
    箱子: thing(
      { y: -70, width: 200, height: 200 },
      component(Button),
      component(SendCardItem, {
        sendParent: ref('荧光棒'),
        toParent: ref('观众席'),
        shu1: ref('closed'),
        shu2: ref('open'),
        sendPos: { x: 0, y: 20 },
      }),
      node('closed', {}, sprite(icon('package', { size: 190 }))),
      node('open', { active: false, y: 12 }, sprite(icon('package', { size: 205 }))),
      node(
        '荧光棒',
        {},
        // All may land in the same bucket.
        ['#ff5fa2', '#4fd1ff', '#a8ff4f'].map((colour, i) =>
          node('stick', { active: false }, node('light', { x: (i - 1) * 42, angle: (1 - i) * 12 }, sprite(stick(colour)))),
        ),
      ),
    ),
    卡组: area({ y: 150, width: 440, height: 150, hidden: true }),
    评委席: thing(
      { y: -300, width: 10, height: 10, hidden: true },
      component(GameMusic, { keyBtn: ref('看答案') }),
      node(
        'sayNode3',
        { y: 590, width: 320, height: 120 },
        sprite(art.speechBubble({ width: 320, height: 120 })),
        node('words', { y: 8, color: 0x4b2f3f }, label('挑一张卡！', { size: 38 })),
      ),
      node(
        '看答案',
        { x: 235, y: 270, active: false },
        component(Button),
        sprite(art.roundButton('film', { size: 96, colour: '#ff5fa2', video: true })),
        node('words', { y: -60 }, label('看答案', { size: 28, outline: { color: 0x4b2f3f, width: 5 } })),
      ),
    ),
    ...things,
  },
  start: [say('奶奶', '开唱前，先发荧光棒！', 'happy')],
  touches: {
    ...touches,
    // However the sticks are taken out, the cards come after the last one.
    箱子: freely(onRelease(countTo(1, '台中央', '再掏'), countTo(3, '台中央', '开唱', 0))),
    奶奶: onTap(say('奶奶', '声儿能装，词儿装不了！', 'sly')),
    大叔: onTap(say('大叔', '我猜是我邻居！', 'happy')),
  },
  finds,
  rightOptions: singers.map(rightOf),
  places: 3,
  money: { goal: 2 },
  lists: {
    ...Object.fromEntries(
      singers.map(({ song }, i) => [
        `music_${i + 1}`,
        [hide('箱子'), show(`choseUI_${i + 1}`), say(`蒙面${i + 1}`, song, 'happy')],
      ]),
    ),
    再掏: [say('大叔', '不够分！再掏！', 'happy')],
    开唱: [say('大叔', '够分了，开唱！', 'happy'), show('评委席'), popUp('卡组')],
    answerRight: [sound('cheer')],
    answerError: [sound('wrong')],
  },
  won: [play('奶奶', '欢呼'), play('大叔', '欢呼'), sound('cheer'), say('奶奶', '返场！返场！', 'happy'), hide('卡组', '评委席'), play('大叔', '惊讶'), moveTo('奶奶', { x: 0, y: -60 }, 0.7), play('奶奶', '跳舞'), say('奶奶', '没人？那我就不客气了！', 'happy'), wait(0.8)],
  lost: [play('大叔', '生气'), say('大叔', '评委耳朵忘带了？', 'angry')],
  roads: {
    win: [...deal, ...singers.flatMap((singer, i) => [tap(`卡${i + 1}`), tap(`ans${i + 1}_${rightOf(singer)}`)])],
    lose: [
      ...deal,
      ...singers.flatMap((singer, i) => [tap(`卡${i + 1}`), tap(`ans${i + 1}_${(rightOf(singer) % 3) + 1}`)]),
    ],
  },
});
