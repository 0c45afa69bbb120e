import { icon } from '../art/icons';
import { draw } from '../art/picture';
import { box, down } from '../art/shapes';
import {
  drag,
  hide,
  hold,
  level15,
  lose,
  moveTo,
  onDrop,
  onHold,
  onRub,
  onSwipe,
  onTaps,
  popUp,
  prop,
  rub,
  say,
  shake,
  show,
  sound,
  swipe,
  tap,
  win,
} from '../kit/level';

const room = draw(750, 1250, box(0, 0, 750, 1250, 0, down('#ffe9c9', '#f7cf9a')), box(0, 900, 750, 350, 0, '#c98f5c'));

export default level15(1, {
  name: '叫爷爷起床',
  title: '想办法叫醒爷爷',
  hint: '闹钟、公鸡、阳光都没用。爷爷最听谁的话？当然是牌友！',
  answer: ['擦掉木盒上的灰，推开盒盖', '把麻将牌拿到爷爷耳边'],
  room,
  music: 'playful',
  things: {
    爷爷: prop(icon('old-man'), { x: -60, y: -120, width: 260 }),
    闹钟: prop(icon('alarm-clock'), { x: 250, y: 180, width: 130 }),
    公鸡: prop(icon('rooster'), { x: -260, y: 260, width: 170 }),
    羽毛: prop(icon('feather'), { x: 240, y: -380, width: 110 }),
    平底锅: prop(icon('cooking'), { x: -250, y: -420, width: 150 }),
    麻将: prop(icon('mahjong-red-dragon'), { x: 30, y: 330, width: 90, hidden: true }),
    盒盖: prop(icon('package'), { x: 30, y: 330, width: 190 }),
    灰尘: prop(icon('dashing-away'), { x: 30, y: 360, width: 160 }),
  },
  touches: {
    闹钟: onTaps(3, sound('alarm'), shake('闹钟'), say('爷爷', '再睡五分钟…', 'sly'), hide('闹钟')),
    公鸡: onHold(1, sound('cheer'), shake('公鸡'), say('爷爷', '今天中午炖鸡汤吧…'), moveTo('公鸡', { x: -500, y: 260 }, 0.4), hide('公鸡')),
    羽毛: onDrop('爷爷', shake('爷爷'), say('爷爷', '哈哈哈…呼噜…', 'happy'), hide('羽毛')),
    平底锅: onDrop('爷爷', sound('gong'), shake('爷爷'), lose()),
    灰尘: onRub(0.3, sound('rub'), hide('灰尘')),
    盒盖: onSwipe('Right', 90, hide('盒盖'), popUp('麻将'), sound('magic')),
    麻将: onDrop('爷爷', hide('麻将'), win()),
  },
  won: [sound('knock'), say('爷爷', '三缺一？我来了！', 'happy'), show('闹钟')],
  lost: [say('爷爷', '零花钱没收！', 'angry')],
  roads: {
    win: [tap('闹钟', 3), hold('公鸡', 1.2), drag('羽毛', '爷爷'), rub('灰尘'), swipe('盒盖', 160, 0), drag('麻将', '爷爷')],
    lose: [drag('平底锅', '爷爷')],
  },
});
