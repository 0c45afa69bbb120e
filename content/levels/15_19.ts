/*
 * Sets a beach puzzle about lighting wood with the sun instead of a lighter. Moving the cloud away
 * reaches the state 晴, and only then does the magnifying glass dropped on the wood start the fire
 * and win. The lighter is the trap: using it once brings a protest, and using it again loses.
 * Pressing the stone, the glass or the fire drill sends the crab off with the lighter, so trying
 * an honest tool takes the temptation away. A revival clears the warning and the fire and brings
 * the lighter back.
 */
import { Level_15_19 } from '../../src/script/game/Game_15/Level_15_19';
import { icon } from '../art/icons';
import { bush, cloud, palm, tower } from '../art/landscape';
import { draw } from '../art/picture';
import { pocketLighter } from '../art/props';
import { room } from '../art/rooms';
import { box, line, path } from '../art/shapes';
import { component, ref } from '../kit';
import {
  area, caption, drag, dropped, fadeTo, freely, goOn, hide, level15, lift, lose, meanwhile, moveHome, moveTo, onKnocks,
  onPress, onRub, onTap, onTouch, person, play, popUp, prop, reach, rub, say, scaleTo, shake, show, sound, tap, tapped,
  wait, WARNED, win,
} from '../kit/level';

/**
 * The stick ends at y 92, 8 below the top of the log at 84, so it seems to stand in a hole. The
 * curved line is the cord.
 */
const drill = draw(
  200,
  120,
  box(4, 84, 192, 32, 12, '#b5764a'),
  box(4, 84, 192, 10, 6, '#d09360'),
  line('M100 4V92', '#8a5340', 15),
  line('M62 30Q100 60 138 26', '#f3ead6', 6),
);
/** From the sun to the glass, and on to one point. */
const beam = draw(170, 740, path('M80 0H110L128 560L78 740L44 560Z', '#fff3a8c0'));

/** While he tries the hard way, somebody goes off with the easy one. */
const stolen = freely(
  onPress(meanwhile(moveTo('螃蟹', { x: 560, y: -560 }, 1.2), moveTo('打火机', { x: 560, y: -505 }, 1.2))),
);

/**
 * The protest shared by both ways of cheating, tapping the lighter and dropping it on the wood, so
 * that the first attempt gets the same answer either way.
 */
const cheating = say('野人', '用这个，粉丝会跑光的！', 'scared');

/**
 * 工具 is a tiny area that only groups the tools, so their positions count from its y of -530. The
 * glass moved to (256, 399) therefore ends at about y -131 in the room. The beam is 740 tall and
 * centred on y 70, so it runs from 440 to -300 and is widest at -120: it meets the glass there and
 * narrows to a point on the wood. On 木柴 the drop that needs 晴 stands before the plain one, which
 * only explains about the cloud. For the lighter, the drop that needs WARNED comes first, so the
 * second try loses.
 */
export default level15(19, {
  name: '荒岛求生',
  title: '用野人的办法生火',
  hint: '打火机算作弊，观众会取关！太阳被云挡住了，先把云推开，再用放大镜对准木柴。',
  answer: ['太阳加放大镜，才算野人。', '打火机一亮，就取关！'],
  // On this shore the shells lie beside the tools, not among them, and only one cloud hides the sun.
  room: room('beach', { furnished: false, seed: 10074 }),
  music: 'sneaky',
  script: component(Level_15_19, { touchNode: ref('工具') }),
  things: {
    光: prop(beam, { x: 245, y: 70, opacity: 0, hidden: true }),
    云: prop(cloud({ width: 370 }), { x: 225, y: 455 }),
    酒店: prop(tower({ width: 300 }), { x: -200, y: -620, hidden: true }, caption('海景酒店', 205, 44, 0xc5283d)),
    椰树: prop(palm({ width: 270 }), { x: -270, y: 30 }),
    树丛: prop(bush({ width: 330 }), { x: -220, y: -160 }),
    服务员: person('waiter', { x: -560, y: -190, hidden: true }),
    野人: person({ look: 'beggar', hat: 'leaf' }, { x: 10, y: -190 }),
    木柴: prop(icon('wood'), { x: 235, y: -330, width: 170 }),
    烟: prop(icon('dashing-away'), { x: -215, y: -400, width: 90, hidden: true, angle: 60 }),
    火: prop(icon('fire'), { x: 235, y: -270, width: 150, hidden: true }),
    工具: area({ y: -530, width: 10, height: 10 }),
    木棍: prop(drill, { inside: '工具', x: -240, width: 190 }),
    石头: prop(icon('rock'), { inside: '工具', x: -48, y: 6, width: 128 }),
    放大镜: prop(icon('magnifying-glass-tilted-left'), { inside: '工具', x: 95, width: 120 }),
    打火机: prop(pocketLighter, { x: 265, y: -505, width: 70 }),
    螃蟹: prop(icon('crab'), { x: 265, y: -575, width: 96 }),
  },
  start: [say('野人', '直播荒岛求生第一天！', 'happy'), say('野人', '生火，绝不靠打火机！', 'sly')],
  touches: {
    云: freely(onTouch(reach('晴'), sound('wind'), moveTo('云', { x: 640, y: 455 }, 0.6), hide('云'), say('野人', '太阳出来了！', 'happy'))),
    打火机: onKnocks(2, [shake('打火机', 0.3), cheating], lose()),
    石头: stolen,
    放大镜: stolen,
    木棍: [stolen, onRub(0.2, sound('rub'), show('烟'), goOn(), say('野人', '冒烟了！…是我的手！', 'surprised'), hide('烟'))],
    野人: onTap(say('野人', '家人们，点点关注！', 'happy')),
    木柴: onTap(say('野人', '柴有了，就差火！')),
    螃蟹: freely(onTap(shake('螃蟹', 0.3), say('野人', '它盯上我的打火机了！', 'scared'))),
    树丛: onTap(shake('树丛', 0.4, 3), say('野人', '别动！里面可能有野兽！', 'scared')),
    椰树: onTap(shake('椰树', 0.4, 3)),
  },
  items: {
    石头: [
      tapped({}, sound('knock'), shake('石头', 0.4), say('野人', '打火石？这是块豆腐石！', 'sad')),
    ],
    打火机: [
      dropped('木柴', { if: [WARNED] }, lose()),
      dropped('木柴', { adds: [WARNED] }, moveHome('打火机'), cheating),
    ],
    放大镜: [
      dropped('木柴', { if: ['晴'] }, moveTo('放大镜', { x: 256, y: 399 }, 0.3), show('光'), fadeTo('光', 255, 0.4), sound('sizzle'), popUp('火'), wait(0.5), hide('光'), moveHome('放大镜'), win()),
      dropped('木柴', {}, moveHome('放大镜'), say('野人', '没太阳！云挡住了！', 'sad')),
      dropped('野人', {}, moveHome('放大镜'), say('野人', '烤我干什么！烤木柴！', 'scared')),
    ],
  },
  states: { other: ['晴', WARNED] },
  won: [
    play('野人', '欢呼'),
    say('野人', '着了！我征服了大自然！', 'happy'),
    show('酒店', '服务员'),
    sound('slide'),
    meanwhile(moveTo('树丛', { x: -620, y: -160 }, 0.7), moveTo('椰树', { x: -680, y: 30 }, 0.7), moveTo('酒店', { x: -215, y: 70 }, 0.7)),
    play('服务员', '走'),
    moveTo('服务员', { x: -215, y: -200 }, 0.9),
    play('服务员', '鞠躬'),
    say('服务员', '先生，酒店沙滩禁止烧烤。'),
    play('野人', '惊讶'),
    say('野人', '…早餐还有吗？', 'sly'),
    wait(0.4),
  ],
  lost: [popUp('火'), sound('sizzle'), play('野人', '得意'), say('野人', '啊…一下就着了。', 'sly'), sound('wrong'), scaleTo('火', 0.4), play('野人', '哭'), say('野人', '粉丝：骗子！全取关了！', 'sad')],
  revived: [lift(WARNED), moveHome('打火机', 0), hide('火'), play('野人', '待机'), say('野人', '剪掉剪掉，重新直播！')],
  roads: {
    win: [tap('云'), drag('放大镜', '木柴')],
    lose: [tap('打火机'), tap('打火机')],
    revived: [rub('木棍'), tap('云'), drag('放大镜', '木柴')],
  },
});
