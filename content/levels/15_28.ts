/*
 * Lets the player send seven souls through a human gate or a cat gate, and judges them by the
 * marks that the drops leave behind. One table of souls feeds the figures, the wishes they speak,
 * the drop handlers, the regrets and both roads. A right drop adds the soul's own name as a mark,
 * a wrong one adds the name with 投错 before it. Winning asks for all the plain names, and the wrong
 * marks pick what the old woman regrets.
 */
import { Level_15_28 } from '../../src/script/game/Game_15/Level_15_28';
import { icon } from '../art/icons';
import { darker, lighter } from '../art/palette';
import { draw, place } from '../art/picture';
import { signboard } from '../art/props';
import { room } from '../art/rooms';
import { disc, glow, line, path } from '../art/shapes';
import { spectacles } from '../art/wardrobe';
import { component, label, node } from '../kit';
import {
  byName, checkWin, drag, dropped, finish, hide, level15, lift, meanwhile, moveHome, moveOver, moveTo, onTap, person, play,
  popUp, prop, regrets, say, scaleTo, shake, show, sound, step, used,
} from '../kit/level';

/** The way into the next life, with the face that one gets there. */
const gate = (colour: string, face: 'baby' | 'cat-face') =>
  draw(
    230,
    330,
    path('M0 330V115Q0 0 115 0Q230 0 230 115V330z', darker(colour, 0.25)),
    path('M16 330V118Q16 16 115 16Q214 16 214 118V330z', colour),
    path('M34 330V122Q34 34 115 34Q196 34 196 122V330z', darker(colour, 0.55)),
    disc(115, 210, 118, glow(`${lighter(colour, 0.5)}ee`, `${colour}00`)),
    place(icon(face), 62, 118, { width: 106 }),
  );

/**
 * Two upright strokes that carry the sign. At y 320 with a height of 140 they reach from 250 to
 * 390, while the sign's lower edge is at 375, so they overlap it by 15 and no gap shows.
 */
const posts = draw(320, 140, line('M20 0V140M300 0V140', '#8a5440', 16));

/**
 * These two strings are also the names of the gate things, the keys of their sounds and the second
 * entry of each soul. A soul whose second entry matched neither would be wrong at both gates.
 */
type Gate = '人门' | '猫门';

/** Who waits, what he was tired of, where he will be happy, and why nowhere else. */
const souls = {
  打工人: [person({ look: 'clerk', holds: 'briefcase' }, { x: -275, y: -245, size: 0.56 }), '猫门', '我想天天睡到中午！', '想睡到中午，得当猫啊！'],
  橘猫: [person('cat', { x: -95, y: -285, size: 0.8 }), '人门', '罐头，我要自己开！', '猫爪子，开不了罐头啊！'],
  大叔: [person({ look: 'uncle', holds: 'poultry-leg' }, { x: 90, y: -245, size: 0.56 }), '猫门', '我想越胖越有人夸！', '越胖越有人夸？那是猫！'],
  小狗: [person('dog', { x: 270, y: -285, size: 0.7 }), '人门', '下回换我牵绳子！', '牵绳子的，得是人啊！'],
  学生: [person({ look: 'student', holds: 'books' }, { x: -210, y: -470, size: 0.66 }), '猫门', '我再也不写作业了！', '当人，还得写作业啊！'],
  公鸡: [person('rooster', { x: 5, y: -500, size: 0.8 }), '猫门', '五点起床，我受够了！', '当人，六点就得起啊！'],
  吃货: [person({ look: 'girl', holds: 'bubble-tea' }, { x: 210, y: -470, size: 0.72 }), '人门', '奶茶火锅，我还没吃够！', '当猫，可喝不了奶茶！'],
} as const;
/**
 * Follows the table, so a new soul needs only a new row. A row is read by position: figure, right
 * gate, wish, and the reproach for the wrong gate.
 */
type Soul = keyof typeof souls;
/**
 * Object.keys gives plain strings, hence the cast. The order of the table becomes the order of the
 * things, regrets and road steps.
 */
const names = Object.keys(souls) as Soul[];
/**
 * Builds the mark for a soul at the wrong gate, such as 投错橘猫 for 橘猫. The const type parameter and
 * the cast keep the exact string in the type. Adding, judging, regretting and lifting the mark all
 * go through here, so the spelling can't drift apart.
 */
const wrongly = <const S extends Soul>(name: S) => `投错${name}` as `投错${S}`;

/** Gone through a gate, right or wrong: nobody says so yet, but who comes back at the end has a face that tells it. */
const sent = (name: Soul) =>
  (['人门', '猫门'] as const).map((where: Gate) => {
    // Settled while the level is being built, since each soul gets one handler per gate. For 橘猫
    // the right gate is 人门, so that handler adds 橘猫, and the one for 猫门 adds 投错橘猫.
    const isRight = souls[name][1] === where;
    // Shrinking runs alongside the move, both lasting 0.25, so the soul seems to go into the
    // distance. Full size comes back only after used, and the proud or angry pose is set then too,
    // because the losing scene shows all seven again as they were left here. The mark is added
    // first and checkWin comes last, after a wrong drop has also reported updateWrong.
    return dropped<Gate, Soul | `投错${Soul}`, Soul | Gate>(
      where,
      { adds: [isRight ? name : wrongly(name)] },
      meanwhile(scaleTo(name, 0.3, 0.25)),
      moveOver(name, where, 0.25),
      used(name),
      scaleTo(name, 1, 0),
      play(name, isRight ? '得意' : '生气'),
      step({ type: 'audio', value: { resUrl: where, value: 1 } }),
      shake(where, 0.3, 3),
      isRight ? [] : finish('updateWrong'),
      finish('checkGameEnd'),
      checkWin(),
    );
  });

/**
 * Each reproach is tied to its mark by haveSates, not by its place in the list. With 投错公鸡 set, the
 * line is the one about getting up at six.
 */
const regret = regrets({
  speaker: '孟婆',
  voice: 'granny',
  lines: names.map((name) => ({ haveSates: [wrongly(name)], info: souls[name][3] })),
});

/**
 * The lose road sends everyone to 猫门, which is right for four and wrong for 橘猫, 小狗 and 吃货. A
 * revive lifts both possible marks of each soul, whichever gate it went through, then takes it
 * home, shows it and sets it idle, which clears the telling pose. On a win the old woman shrinks
 * to nothing beside the cat gate before the new cat pops up in front of it, so the two read as one
 * person.
 */
export default level15(28, {
  name: '投胎服务窗口',
  title: '听听心愿，送他们去投胎',
  hint: '点一点，听他下辈子想怎么过。想躺平、想被夸的进猫门，想自己动手、自己吃的进人门！',
  answer: ['猫不写作业，也不早起', '开罐头、牵绳子，得有手'],
  room: room('underworld', { furnished: false }),
  music: 'sneaky',
  script: component(Level_15_28),
  data: { talkInfos: regret.talks },
  sounds: { ...regret.sounds, 人门: { kind: 'speech', text: '哇～', voice: 'baby' }, 猫门: { kind: 'speech', text: '喵～', voice: 'cat' } },
  things: {
    // Between it and her there is room for what she says.
    支架: prop(posts, { y: 320 }),
    招牌: prop(signboard({ width: 430, height: 110 }), { y: 430 }, node('字', {}, label('投胎服务窗口', { size: 46 }))),
    人门: prop(gate('#ff9a5c', 'baby'), { x: -240, y: 60 }, node('字', { y: 92 }, label('人', { size: 54 }))),
    猫门: prop(gate('#5cc8b0', 'cat-face'), { x: 240, y: 60 }, node('字', { y: 92 }, label('猫', { size: 54 }))),
    孟婆: person({ look: 'granny', holds: 'bowl-with-spoon' }, { x: 0, y: 20, size: 0.85 }),
    新来的猫: person({ look: 'cat', slots: { 眼镜: { on: 'head', picture: spectacles('gold') } } }, { x: 215, y: -150, size: 0.95, hidden: true }),
    ...byName(names, (name) => souls[name][0]),
    ...regret.things,
  },
  start: [say('孟婆', '下辈子想当人，还是当猫？')],
  touches: {
    孟婆: onTap(say('孟婆', '投错了可是要差评的！', 'scared')),
    人门: onTap(say('孟婆', '当人，啥都得自己来！')),
    猫门: onTap(say('孟婆', '当猫，躺着就有人夸！', 'happy')),
    ...byName(names, (name) => onTap(say(name, souls[name][2]))),
  },
  items: byName(names, sent),
  states: { win: names, other: names.map(wrongly) },
  won: [
    say('孟婆', '七个都满意，收工！', 'happy'),
    play('孟婆', '思考', 1),
    say('孟婆', '熬了八百年夜班…', 'sad'),
    play('孟婆', '跑'),
    moveTo('孟婆', { x: 235, y: 0 }, 0.6),
    sound('magic'),
    scaleTo('孟婆', 0, 0.3),
    hide('孟婆'),
    popUp('新来的猫'),
    play('新来的猫', '得意'),
    say('新来的猫', '喵！这回轮到我躺着！', 'happy'),
  ],
  lost: [
    sound('phone'),
    play('孟婆', '惊讶', 0.8),
    show(...names),
    say('孟婆', '谁在发火？我送错门了？！', 'scared'),
    regret.told,
    say('孟婆', '我的五星好评…', 'sad'),
  ],
  revived: [
    names.flatMap((name) => [lift(name), lift(wrongly(name)), moveHome(name, 0), show(name), play(name, '待机')]),
    play('孟婆', '待机'),
    say('孟婆', '重新排队，一个一个来！'),
  ],
  roads: {
    win: names.map((name) => drag(name, souls[name][1])),
    lose: names.map((name) => drag(name, '猫门')),
  },
});
