/*
 * Builds a level in which five embarrassing things must go into the wardrobe before the visitor is
 * let in. One table of pictures names the five, and the checklist, the states, the drop rules and
 * the winning road are derived from it. Each thing stowed adds a state of its own name, in
 * whatever order, and the door wins once all five are set. Opening it too soon warns once and then
 * loses, with regrets listed under the same five names.
 */
import { Level_15_265 } from '../../src/script/game/Game_15/Level_15_265';
import { door, sofa, wardrobe } from '../art/furniture';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, line, path } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import { component } from '../kit';
import {
  checklist, drag, dropped, finish, freely, hide, inAnyOrder, level15, lift, lose, meanwhile, moveHome, moveTo, onTap,
  person, play, popUp, prop, put, quake, regrets, say, shake, show, sound, tap, tapped, wait, win, WARNED,
} from '../kit/level';

/**
 * The two green curls beside the icon are the smell. The list, the floor and the later tumble out
 * of the wardrobe share this picture, so it is known again each time.
 */
const socks = draw(120, 110, place(icon('socks'), 10, 10, { width: 100 }), line('M14 34q-12 -14 0 -28M102 28q12 -12 0 -26', '#8fb83a', 6));
/**
 * The cup narrows from 94 wide at the top to 70 at the foot, and the yellow band narrows with it,
 * from 84 to 78, to stay within the sides. The lid comes after the cup, and the chopsticks last of
 * all.
 */
const noodles = draw(
  110,
  130,
  path('M8 34H102L90 130H20z', '#f8394b'),
  path('M14 72H98L95 98H17z', '#ffe27a'),
  box(2, 22, 106, 16, 8, '#fff3dc'),
  line('M70 24L96 -6M80 26L106 0', '#c98653', 6),
);
/**
 * One description for the head on the list, the mother on the sofa and the one who falls out, so
 * the three can't drift apart.
 */
const mother = { look: 'mum', holds: 'red-apple' } as const;
/**
 * The keys are more than labels: they are also the names of things and states, and the endings of
 * steps such as destroy_袜子. Renaming one means renaming it in all these places. For the mother
 * only the head is shown, shifted by -30, -35 to fit the frame.
 */
const wanted = { 袜子: socks, 泡面: noodles, 玩偶: icon('teddy-bear'), 麻将: icon('mahjong-red-dragon'), 老妈: draw(250, 230, place(headOf(mother), -30, -35)) };
/**
 * Drawn from the table, so that stow refuses a name that isn't on the list.
 */
type Shame = keyof typeof wanted;
/**
 * The door's condition for winning, so a sixth entry in the table would also need a thing and a
 * drop rule, or the level couldn't be won.
 */
const all = Object.keys(wanted) as Shame[];

/**
 * The list's things are spread into the level, and tick strikes off one entry as its thing is
 * stowed. The winning scene hides the list first.
 */
const { things: list, tick } = checklist(wanted, { width: 560 });
/**
 * Shared by all five things. The door shakes in the background, so her line needn't wait for it.
 */
const knocks = [sound('knock'), meanwhile(shake('门', 0.5, 3)), say('女神', '还不开门？我都等蔫啦！', 'happy')];
/** Into the wardrobe, and never seen again. Or so he hopes. */
const stow = (what: Shame) =>
  inAnyOrder(all, dropped('衣柜', { adds: [what] }, sound('door'), hide(what), finish(`destroy_${what}`), shake('衣柜', 0.25, 2), tick(what)), knocks);

/** What she has seen. */
const regret = regrets({
  speaker: '走了的女神',
  voice: 'woman',
  mood: 'scared',
  lines: [
    ['袜子', '地上的袜子，会走路！'],
    ['泡面', '那碗泡面，长毛啦！'],
    ['玩偶', '你还抱着小熊睡？'],
    ['麻将', '你家，开麻将馆的？'],
    ['老妈', '沙发上，还有个阿姨！'],
  ],
});

/**
 * The door's rules depend on their order. The complete set is tested first, so a player who was
 * warned earlier still wins once everything is hidden. With only the socks stowed, the first tap
 * adds WARNED and the second loses, which is the losing road. The flowers go home from both
 * wardrobe and door, as they are needed for the winning scene. In the losing scene she runs off to
 * x 640, so a revive puts her back at 130 and lifts the warning, giving the door its free tap
 * again.
 */
export default level15(265, {
  name: '女神马上到',
  title: '把丢人的东西藏进衣柜',
  hint: '上面五样，全都拖进衣柜…对，老妈也得委屈一下！都藏好了，再去开门。',
  answer: ['一样没藏好，女神就跑了。', '老妈，也在名单上！'],
  room: room('boutique', { furnished: false, wall: '#fbe3bf', floor: '#e0aa74' }),
  music: 'sneaky',
  data: { talkInfos: regret.talks },
  sounds: regret.sounds,
  script: component(Level_15_265),
  things: {
    门: prop(door({ width: 168, height: 390 }), { x: -288, y: 40, stays: true }),
    衣柜: prop(wardrobe({ width: 250, height: 440 }), { x: 235, y: 30 }),
    沙发: prop(sofa({ width: 300 }), { x: 0, y: -150 }),
    老妈: person(mother, { x: 50, y: -85, size: 0.92 }),
    玩偶: prop(wanted.玩偶, { x: 95, y: -330, width: 120 }),
    小伙: person({ look: 'man', hair: 'spiky', wear: 'shirt' }, { x: -140, y: -235 }),
    袜子: prop(socks, { x: -70, y: -415, width: 110 }),
    泡面: prop(noodles, { x: 255, y: -330, width: 95 }),
    麻将: prop(wanted.麻将, { x: 175, y: -480, width: 95 }),
    ...list,
    女神: person('beauty', { x: -255, y: -150, hidden: true }),
    鲜花: prop(icon('bouquet'), { x: 20, y: -525, width: 120 }),
    掉出来: prop(icon('teddy-bear'), { x: 130, y: -420, width: 120, hidden: true }),
    掉袜子: prop(socks, { x: 262, y: -440, width: 100, hidden: true }),
    掉老妈: person(mother, { x: 210, y: -160, hidden: true }),
    ...regret.things,
    失败场景: prop(room('street', { time: 'night' }), { hidden: true }),
    走了的女神: person('beauty', { inside: '失败场景', x: 130, y: -130 }),
    追的小伙: person({ look: 'man', hair: 'spiky', wear: 'shirt' }, { inside: '失败场景', x: -170, y: -130 }),
  },
  start: [
    sound('knock'),
    say('女神', '开门呀，我到啦！', 'happy'),
    play('小伙', '惊讶'),
    say('小伙', '完了！我屋里还没收！', 'scared'),
    play('小伙', '待机'),
  ],
  touches: {
    小伙: onTap(say('小伙', '快！都塞进衣柜！', 'scared')),
    衣柜: freely(onTap(sound('knock'), shake('衣柜', 0.3, 2))),
    袜子: freely(onTap(sound('gasp'), shake('袜子', 0.3, 10))),
    泡面: freely(onTap(sound('pop'), shake('泡面', 0.3, 10))),
    玩偶: freely(onTap(sound('boing'), shake('玩偶', 0.3, 10))),
    麻将: freely(onTap(sound('knock'), shake('麻将', 0.3, 10))),
    老妈: onTap(say('老妈', '谁来了？我给她削苹果！', 'happy')),
    鲜花: onTap(say('小伙', '花是送她的！别动！')),
  },
  items: {
    袜子: stow('袜子'),
    泡面: stow('泡面'),
    玩偶: stow('玩偶'),
    麻将: stow('麻将'),
    老妈: stow('老妈'),
    鲜花: [
      dropped('衣柜', {}, moveHome('鲜花'), say('小伙', '花留着！送她的！')),
      dropped('门', {}, moveHome('鲜花'), say('小伙', '先开门，再送花！')),
    ],
    门: [
      tapped({ if: all }, win()),
      tapped({ if: [WARNED] }, lose()),
      tapped({ adds: [WARNED] }, sound('knock'), play('小伙', '惊讶'), say('小伙', '等等！还没藏完呢！', 'scared'), play('小伙', '待机')),
    ],
  },
  states: { other: [...all, WARNED] },
  won: [
    hide('清单'),
    sound('door'),
    meanwhile(moveTo('小伙', { x: -15, y: -235 }, 0.4)),
    popUp('女神'),
    meanwhile(moveTo('鲜花', { x: -175, y: -150 }, 0.4)),
    say('女神', '哇，你家好干净！', 'happy'),
    play('小伙', '得意'),
    say('小伙', '我平时，就这样。', 'sly'),
    wait(0.3),
    say('衣柜', '阿——嚏！', 'surprised'),
    play('小伙', '惊讶'),
    play('女神', '惊讶'),
    sound('crash'),
    quake(0.4, 2),
    show('掉出来', '掉袜子', '掉老妈'),
    play('掉老妈', '开心'),
    say('掉老妈', '姑娘，吃苹果不？', 'happy'),
    wait(0.3),
    play('女神', '喜欢'),
    say('女神', '阿姨！我妈也在我柜子里！', 'happy'),
    wait(0.9),
  ],
  lost: [
    sound('door'),
    show('失败场景'),
    play('走了的女神', '生气'),
    regret.told,
    play('走了的女神', '跑'),
    meanwhile(moveTo('走了的女神', { x: 640, y: -130 }, 0.8)),
    play('追的小伙', '哭'),
    say('追的小伙', '误会！都不是我的！', 'sad'),
    wait(0.4),
  ],
  revived: [put('走了的女神', { x: 130, y: -130 }), lift(WARNED)],
  roads: {
    win: [...all.map((what) => drag(what, '衣柜')), tap('门')],
    lose: [drag('袜子', '衣柜'), tap('门', 2)],
  },
});
