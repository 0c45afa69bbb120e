/*
 * Defines level 231, a barter with a monkey that has taken a tourist's phone, hat and sunglasses.
 * The trades are dropped on one area laid over the monkey. Banana, mirror and finally the stick
 * each switch a piece off on the monkey and put the matching piece on the tourist. Banana and
 * mirror can be given in either order, the peach is accepted only after both, and the stick wins
 * only after the peach. Using the stick earlier brings a warning and then a loss.
 */
import { Align } from '#engine';
import { Level_15_231 } from '../../src/script/game/Game_15/Level_15_231';
import { icon } from '../art/icons';
import { rock } from '../art/landscape';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line } from '../art/shapes';
import { component, label, node } from '../kit';
import {
  area, bubble, drag, dropped, finish, freely, hide, level15, lose, moveBy, moveHome, onRelease, onTap, part, person, play, popUp,
  prop, say, shake, show, sound, tap, tell, used, wait, wear, win,
} from '../kit/level';

const notice = draw(750, 70, box(0, 0, 750, 70, 0, '#2f8a5a'), box(0, 0, 750, 8, 0, '#7fd0a0'));
/**
 * Each hair takes its height from i % 3 and its lean from whether i is odd, so the hairs look
 * scattered but come out the same each time. For i = 1 the path is M44 62l9 -9, leaning right; for
 * i = 2 it is M70 84l-9 -9, leaning left.
 */
const hairyPeach = draw(120, 120, place(icon('peach'), 0, 0, { width: 120 }), [20, 44, 70, 94, 104].map((x, i) => line(`M${x} ${40 + (i % 3) * 22}l${i % 2 ? 9 : -9} -9`, '#8a5a3c', 4)));
const stick = draw(120, 120, line('M16 106L92 22M62 55L60 30M44 75l24 4', '#8a5a34', 14), line('M18 98L88 20', '#b98550', 4));
/** The tourist's things, on whoever has them. */
const loot = (shown?: false) =>
  ({
    帽子: { on: 'head', picture: icon('womans-hat'), y: 186, width: 170, shown },
    眼镜: { on: 'head', picture: icon('sunglasses'), y: 74, width: 140, shown },
    手机: { on: 'handLeft', picture: icon('mobile-phone'), width: 74, shown },
  }) as const;
/**
 * A seven by seven grid of 22 unit cells at a step of 24. The remainder decides the gaps without
 * any randomness: row 0 is full, as column * 3 leaves 0, while row 1, column 2 gives 5 + 6 + 2 =
 * 13, remainder 1, and stays empty. The white disc is drawn after the cells to clear the middle
 * for the face, which is 44 wide like the disc.
 */
const payCode = draw(
  240,
  270,
  box(0, 0, 240, 270, 20, '#43c94b'),
  box(22, 22, 196, 196, 8, '#ffffff'),
  [0, 1, 2, 3, 4, 5, 6].flatMap((row) => [0, 1, 2, 3, 4, 5, 6].map((column) => (row * 5 + column * 3 + row * column) % 3 !== 1 && box(36 + column * 24, 36 + row * 24, 22, 22, 2, '#2a2440'))),
  disc(120, 120, 22, '#ffffff'),
  place(icon('monkey-face'), 98, 98, { width: 44 }),
);

/**
 * Shared last rule of banana, mirror and peach: the tourist refuses them and no state changes.
 */
const notHers = dropped('游客', {}, say('游客', '别给我，拿去跟猴子换！', 'sad'));

/**
 * The stick's winning rule stands before its losing one. A player who was warned and holds '硬抢'
 * can therefore still trade, get '4' from the peach and win; without '4' a second try with the
 * stick loses. The peach refusals name the next want: with only '1' the monkey asks for the
 * mirror, without '1' for bananas. Handing a piece over takes three steps that belong together:
 * hide its touch area, switch the part off on the monkey, and `wear` it on the tourist, whose
 * slots start hidden through `loot(false)`.
 */
export default level15(231, {
  name: '景区猴哥',
  title: '猴子抢了游客的东西，换回来',
  hint: '香蕉换手机，镜子换帽子。眼镜他不还？给他没洗的毛桃，等他痒了，再递棍子！',
  answer: ['猴子只做买卖，不讲道理。', '毛桃没洗，痒得他直求饶！'],
  room: room('mountain', { seed: 3 }),
  music: 'playful',
  script: component(Level_15_231),
  sounds: {
    '看什么看？叫猴哥！': { kind: 'speech', text: '看什么看？叫猴哥！', voice: 'man', mood: 'angry' },
    '东西？凭本事抢的！': { kind: 'speech', text: '东西？凭本事抢的！', voice: 'man', mood: 'sly' },
  },
  things: {
    石头: prop(rock({ width: 340 }), { x: 180, y: -190 }),
    houge: person(
      { look: 'monkey', slots: loot(), animations: { daiji: 'idle', daiji_sh: 'talk-sly', naoyang: 'shiver', naoyang_sh: 'talk-scared' } },
      { x: 180, y: 50, size: 1.1, plays: 'daiji', also: ['daiji', 'daiji_sh', 'naoyang', 'naoyang_sh'] },
    ),
    猴哥点击: area({ x: 180, y: 50, width: 260, height: 430 }),
    帽子处: area({ x: 178, y: 205, width: 170, height: 90 }),
    眼镜处: area({ x: 178, y: 106, width: 150, height: 64 }),
    手机处: area({ x: 140, y: -42, width: 90, height: 90 }),
    猴哥SayNode: bubble('houge'),
    游客: person({ look: 'girl', wear: 'hoodie', mood: 'sad', slots: loot(false) }, { x: -215, y: -150, size: 1.35 }),
    失败: prop(icon('anger-symbol'), { x: 312, y: 205, width: 80, hidden: true }),
    香蕉: prop(icon('banana'), { x: -285, y: -490, width: 116 }),
    镜子: prop(icon('mirror'), { x: -95, y: -490, width: 116 }),
    毛桃: prop(hairyPeach, { x: 95, y: -490, width: 116 }),
    棍子: prop(stick, { x: 285, y: -490, width: 116 }),
    收款码: prop(payCode, { x: 120, y: -60, width: 230, hidden: true }),
    subtitle: prop(notice, { y: -590 }, component(Align, { middleX: 0 }), node('字', { color: 0xffffff }, label('温馨提示：本山猴子，概不讲理', { size: 34 }))),
  },
  start: [say('游客', '猴子抢了我三样东西！', 'sad')],
  touches: {
    猴哥点击: freely(onTap(finish('点击说话'))),
    // Whoever pulls at them hears what he would take for them.
    帽子处: onRelease(say('houge', '别拽！我还没照镜子呢！', 'angry')),
    眼镜处: onRelease(say('houge', '眼镜？先把我伺候舒服了！', 'sly')),
    手机处: onRelease(say('houge', '手机？拿好吃的来换！', 'sly')),
    游客: onTap(say('游客', '没眼镜，我看谁都像猴！', 'sad')),
    subtitle: onTap(shake('subtitle', 0.3, 1)),
  },
  items: {
    香蕉: [dropped('猴哥点击', { adds: ['1'] }, hide('香蕉', '手机处'), part('houge', '手机', false), sound('pop'), wear('游客', '手机', '手机'), say('houge', '香蕉归我！手机咬不动，还你！', 'happy')), notHers],
    镜子: [dropped('猴哥点击', { adds: ['2'] }, hide('镜子', '帽子处'), part('houge', '帽子', false), sound('magic'), wear('游客', '帽子', '帽子'), say('houge', '太帅了，不用戴帽子！', 'happy')), notHers],
    毛桃: [
      dropped(
        '猴哥点击',
        { if: ['1', '2'], adds: ['3', '4'] },
        hide('毛桃'),
        sound('rub'),
        play('houge', 'naoyang'),
        say('houge', '没洗？！背上痒！够不着！', 'scared'),
      ),
      dropped('猴哥点击', { if: ['1'] }, moveHome('毛桃', 0.2), say('houge', '吃饱了，想照照镜子！', 'sly')),
      dropped('猴哥点击', {}, moveHome('毛桃', 0.2), say('houge', '毛桃？先来点香蕉！', 'sly')),
      notHers,
    ],
    棍子: [
      dropped(
        '猴哥点击',
        { if: ['4'] },
        hide('棍子', '眼镜处'),
        sound('rub'),
        say('houge', '对对对！再左边一点！', 'happy'),
        part('houge', '眼镜', false),
        wear('游客', '眼镜', '眼镜'),
        win(),
      ),
      dropped('猴哥点击', { if: ['硬抢'] }, finish('lastNode', '棍子'), used('棍子'), show('失败'), sound('slap'), lose()),
      dropped('猴哥点击', { adds: ['硬抢'] }, moveHome('棍子', 0.2), say('houge', '动手？我有一山的兄弟！', 'angry')),
    ],
  },
  states: { other: ['1', '2', '3', '4', '硬抢'] },
  won: [
    play('游客', '欢呼'),
    say('游客', '全要回来啦！合个影！', 'happy'),
    sound('shutter'),
    wait(0.3),
    play('houge', '得意'),
    popUp('收款码'),
    say('houge', '合影二十，扫这里！', 'sly'),
    play('游客', '惊讶', 0.8),
    sound('coin'),
    tell('猴哥收款：到账二十元！'),
  ],
  lost: [say('houge', '拿棍子打猴？没礼貌！', 'angry'), say('houge', '兄弟们，把她裤子也拿走！', 'angry'), play('游客', '跑'), moveBy('游客', { x: -420 }, 0.7)],
  revived: [moveHome('游客', 0), play('游客', '待机'), play('houge', 'daiji'), say('houge', '知道错了？拿吃的来！', 'sly')],
  roads: {
    win: [drag('香蕉', '猴哥点击'), drag('镜子', '猴哥点击'), drag('毛桃', '猴哥点击'), drag('棍子', '猴哥点击')],
    lose: [tap('猴哥点击'), drag('棍子', '猴哥点击'), drag('棍子', '猴哥点击')],
  },
});
