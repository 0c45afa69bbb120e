import { Sprite } from '#engine';
import { Level_24_5 } from '../../src/script/game/Game_24/Level_24_5';
import { icon, type IconName } from '../art/icons';
import { compose, draw } from '../art/picture';
import { room, type RoomKind } from '../art/rooms';
import { box } from '../art/shapes';
import { headOf } from '../art/wardrobe';
import { component, ref } from '../kit';
import { area, play, popUp, prop, say, sound, thing, type Thing } from '../kit/level';
import { duel24 } from '../kit/level/duel';
import { duelist } from '../kit/level/duelCast';

const ideas: Record<string, IconName> = {
  臭鼬: 'skunk',
  喇叭: 'loudspeaker',
  糖果: 'candy',
  乌龟: 'turtle',
  梯子: 'ladder',
  尺子: 'straight-ruler',
  扇子: 'folding-hand-fan',
  雨伞: 'umbrella',
  台风: 'cyclone',
  口红: 'lipstick',
  肥皂: 'soap',
  面具: 'performing-arts',
  蟑螂: 'cockroach',
  闹钟: 'alarm-clock',
  相机: 'camera',
};
const places: readonly RoomKind[] = ['oldStreet', 'mountain', 'beach', 'garden', 'cityGate'];
const wife = { look: 'beauty', hair: 'ponytail', hat: 'straw', wear: 'sundress', colour: '#f28ab2' } as const;

/** A white frame: the moment is kept. */
const frame = draw(
  750,
  1250,
  `<path fill-rule="evenodd" fill="#ffffff" d="M0 0H750V1250H0zM40 250V960H710V250z"/>`,
);
/** She is all of it; of him there is an elbow. */
const photo = compose([
  { picture: draw(420, 470, box(0, 0, 420, 470, 10, '#ffffff'), box(24, 24, 372, 372, 4, '#9fd8f5')), x: 0, y: 0 },
  { picture: headOf({ ...wife, mood: 'happy' }), x: 90, y: 70, width: 250 },
  { picture: icon('flexed-biceps', { size: 80, crop: [0, 0, 0.7, 1] }), x: 340, y: 290 },
]);

export default duel24(5, {
  name: '给老婆拍照',
  title: '拍出老婆满意的照片',
  hint: '别管正不正经，管用就行：想想拿出这样东西，会发生什么。',
  room: room('oldStreet'),
  music: 'playful',
  script: Level_24_5,
  fields: { beijing: ref('背景'), liwu: ref('道具', Sprite) },
  things: {
    背景: area({ width: 750, height: 1250 }),
    ...(Object.fromEntries(
      places.map((place, i) => [`地点${i + 1}`, prop(room(place), { x: -750 * i, inside: '背景' })]),
    ) as Record<'地点1', Thing>),
    对手: duelist({ ...wife, animations: { kaixin: 'happy', chenggong: 'cheer', zou: 'walk' } }, -185),
    主角: duelist(
      { look: 'dad', wear: 'checked', colour: '#6fb7a0', holds: { left: 'camera' }, animations: { paizhao: 'happy' } },
      190,
    ),
    道具: thing({ x: 0, y: -90, width: 150, height: 150, hidden: true, zIndex: 8 }, component(Sprite, { sizeMode: 'custom' })),
    A: prop(frame, { hidden: true, zIndex: 40 }),
    照片: prop(photo, { x: 0, y: -330, width: 270, hidden: true, zIndex: 20 }),
  },
  clips: { 啊: { kind: 'tone', name: 'cheer' }, 咔嚓: { kind: 'tone', name: 'shutter' } },
  pictures: Object.fromEntries(Object.entries(ideas).map(([name, drawing]) => [name, icon(drawing, { size: 172 })])),
  rounds: [
    ['人好多！我要一个人的老街！', ['臭鼬', '放只臭鼬，三秒清场！'], ['喇叭', '喂！都看这边！'], ['糖果', '发糖啦，发糖啦！']],
    ['我要腿长两米！', ['乌龟', '看我，趴成乌龟拍！'], ['梯子', '我爬高点往下拍！'], ['尺子', '我量量……一米二。']],
    ['我要海风吹头发的感觉！', ['扇子', '你站好，我扇！'], ['雨伞', '先遮遮太阳？'], ['台风', '台风来啦，抱住树！']],
    ['我要像没化妆一样自然！', ['口红', '懂！那得化两小时！'], ['肥皂', '那……洗把脸？'], ['面具', '那戴个面具？']],
    ['我要不经意的抓拍！', ['蟑螂', '看！脚下有蟑螂！'], ['闹钟', '我定个十秒。'], ['相机', '摆好别动，一二三！']],
  ],
  won: [
    say('对手', '拍了五百张，就这张能看！', 'happy'),
    sound('magic'),
    popUp('照片'),
    play('主角', '惊讶', 0.7),
    say('主角', '那个胳膊肘……是我！', 'happy'),
    say('对手', '哦对，把它裁了。', 'sly'),
    play('主角', '哭', 0.9),
  ],
  lost: [say('主角', '她请路人帮忙拍了……', 'sad'), play('主角', '哭', 0.9)],
  revived: [play('主角', 'daiji')],
});
