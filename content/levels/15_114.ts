/*
 * Offers seven pairs of clothes and ornaments for an outing in old-style dress while a husband
 * waits. A choice leaves a state made of the turn and the side, 1 for left and 2 for right, and
 * the win list accepts exactly one side per turn. 她 is dressed during play; for either ending she
 * is hidden and 打扮好的她 is shown at the same position and size. The room stays the same throughout,
 * so the ending is told by the people in it: the husband either ages on the spot or names what
 * gave her away.
 */
import { Skeleton } from '#engine';
import { Level_15_114 } from '../../src/script/game/Game_15/Level_15_114';
import { mirror } from '../art/props';
import { tights, underwear, undressed, worn } from '../art/cast/dressing';
import { icon } from '../art/icons';
import { draw, place } from '../art/picture';
import { room } from '../art/rooms';
import { disc, line, oval, path } from '../art/shapes';
import { clothes, garment, hairdo, locks, nothing, onFace, updo, wig } from '../art/wardrobe';
import { component, ref } from '../kit';
import {
  dressUp, headOnly, hide, level15, meanwhile, onTap, person, play, popUp, prop, regrets, say, show, sound, tap, wait,
} from '../kit/level';

/**
 * The same picture is offered on the hanger and worn by both figures, so the dress picked is the
 * dress seen.
 */
const hanfu = clothes({ look: 'maiden' });
/** Earrings on their hooks: one alone could be anything. */
const pair = (...shapes: string[]) =>
  draw(180, 124, [0, 100].map((x) => `<g transform="translate(${x})">${line('M40 44V20Q40 8 52 8Q62 8 62 20', '#b98a3a', 5)}${shapes.join('')}</g>`));
/**
 * Feeds both the worn sundress and the cut-down version on offer, so a change of colour reaches
 * the two together.
 */
const floral = { look: 'woman', wear: 'sundress', colour: '#ffb02e' } as const;
const sundress = clothes(floral);

/**
 * Lid arcs for both make-ups, told apart by colour and thickness. The ends lie at -14 and the
 * control point at -34, which puts the top of the arc at -24.
 */
const eyes = (colour: string, width = 12) => onFace([-31, 31].map((x) => line(`M${x - 18} -14Q${x} -34 ${x + 18} -14`, colour, width)));
/**
 * Both layers go in at 0, 0, so they keep the face's common coordinates and need no alignment of
 * their own. The blush colour ends in alpha 88, roughly half opaque, which leaves skin showing
 * through.
 */
const dainty = draw(320, 440, place(eyes('#f28ab2', 7), 0, 0), place(onFace([-51, 51].map((x) => oval(x, 25, 15, 9, '#ff7f8a88')), disc(0, -42, 7, '#e0352f')), 0, 0));
/**
 * The green arc peaks at -38 and the red one at -24. With widths of 13 and 16 their edges come to
 * about -31.5 and -32, so the two bands meet without a gap.
 */
const garish = draw(320, 440, place(eyes('#f8394b', 16), 0, 0), place(onFace([-31, 31].map((x) => line(`M${x - 20} -26Q${x} -50 ${x + 20} -26`, '#2fae4a', 13)), [-51, 51].map((x) => disc(x, 26, 19, '#ff5a6b'))), 0, 0));
/**
 * The cord starts at 38, exactly where the bead ends, 30 plus its radius of 8.
 */
const tassels = onFace([-78, 78].map((x) => [disc(x, 30, 8, '#5cc48c'), line(`M${x} 38V74`, '#e0352f', 8)]));
/**
 * Raw circles, since a hoop has to be a stroke with an empty middle. A radius of 24 with a stroke
 * of 8 gives a ring from 20 to 28.
 */
const hoops = onFace([-80, 80].map((x) => `<circle cx="${x}" cy="52" r="24" fill="none" stroke="#ffd54a" stroke-width="8"/>`));

/** Loud ones of today. */
const smile = (x: number) => [disc(x, 74, 14, '#ffd54a'), disc(x - 5, 70, 2.5, '#2a2745'), disc(x + 5, 70, 2.5, '#2a2745'), line(`M${x - 7} 77Q${x} 86 ${x + 7} 77`, '#2a2745', 3)];
/**
 * The faces are centred on the socks: one leg runs from 14 to 54 with its middle at 34, the other
 * from 76 to 116 with its middle at 96. Stripes and faces come after the path, or the red would
 * cover them.
 */
const socks = draw(130, 150, path('M14 6H54V112Q54 144 30 144H14Q2 144 4 130L14 118zM76 6H116V118L126 130Q128 144 116 144H100Q76 144 76 112z', '#f8394b'), [18, 34].map((y) => line(`M14 ${y}H54M76 ${y}H116`, '#ffffff', 8)), smile(34), smile(96));
/**
 * The pale sole is drawn last, along the lower edge of the shoe at 70, so it covers the seam of
 * the shape beneath.
 */
const embroidered = draw(150, 80, path('M10 30Q40 6 70 34Q110 30 142 44Q150 66 130 70H20Q4 62 10 30z', '#e0525f'), disc(110, 50, 9, '#ffd54a'), disc(92, 48, 7, '#ffffff'), line('M14 70H136', '#fff3dc', 8));

/**
 * Where on is given again after the spread, the later value wins. The seated bag thus hangs from
 * its own bone, itself attached to the torso, yet keeps this offset and width.
 */
const held = { on: 'torso', x: 56, y: 4, width: 100 } as const;
/**
 * The same hold tilted by -70. The seated figure uses it for the fan alone, while the standing one
 * has a single slot for bag and fan and tilts both.
 */
const fanned = { ...held, turn: -70 } as const;

/**
 * Entries at the same place in the two lists form one turn: 扇子 and 包 are both fourth and become 41
 * and 42. The correct side changes from turn to turn, so the states, regret lines and roads depend
 * on this order as much as on the pictures. The length of the lists has to agree with optionNum.
 */
const turns = dressUp(
  {
    bone: '红绿眼影',
    offers: { 麻花辫: wig('braids', 'ink'), 耳环2: pair('<circle cx="40" cy="76" r="28" fill="none" stroke="#ffb02e" stroke-width="11"/>'), 花袜子: socks, 扇子: icon('folding-hand-fan'), 高跟鞋1: icon('high-heeled-shoe'), 正常眼影: dainty, 花裙子: garment(floral, /^(torso|collar|skirt)/) },
  },
  {
    bone: '光腿神器',
    offers: { 汉服头发: updo('maiden', 'ink'), 耳环1: pair(disc(40, 50, 13, '#5cc48c'), line('M40 62V112', '#e0352f', 16)), 光腿神器: tights('#ffd7c2', '#e9a880', true), 包: icon('handbag'), 绣花鞋: embroidered, 红绿眼影: garish, 衣架汉服: hanfu },
  },
  { x: -130, y: -160 },
);

/** What nobody on an old painting would wear. */
const regret = regrets({
  speaker: '老公',
  voice: 'man',
  mood: 'surprised',
  lines: [
    { haveSates: ['71'], info: '古人穿碎花裙？得穿汉服！' },
    { haveSates: ['11'], info: '麻花辫？古人得盘头发！' },
    { haveSates: ['42'], info: '皮包？古人手里是扇子！' },
    { haveSates: ['21'], info: '大圆耳环？得戴流苏的！' },
    { haveSates: ['51'], info: '高跟鞋？古人穿绣花鞋！' },
    { haveSates: ['31'], info: '笑脸袜？一抬脚就露馅！' },
    { haveSates: ['62'], info: '红配绿？妆得淡一点！' },
  ],
});

/**
 * Legwear and shoes count towards the result without altering either figure: the seated one has no
 * slots for them, and the standing one fills those slots with nothing. The losing road takes the
 * left side seven times. That is correct for the fan, 41, and the light make-up, 61, and wrong for
 * 11, 21, 31, 51 and 71; the sundress, 71, also heads the regret list. In the winning scene 老公 is
 * hidden before 老了的老公 pops up at the same coordinates. In the losing one his surprise plays
 * alongside her line instead of holding it up.
 */
export default level15(114, {
  name: '等她换好衣服',
  title: '去逛古镇，选对一身汉服',
  hint: '越古典越对：盘发、流苏耳坠、扇子、绣花鞋、淡妆，还有汉服。天凉，里头加条光腿神器。',
  answer: ['古人没有高跟鞋。', '里头的光腿神器，谁看得见？'],
  room: room('chamber'),
  music: 'playful',
  script: component(Level_15_114, { ...turns.fields, sitSpine: ref('她', Skeleton), standSpine: ref('打扮好的她', Skeleton), optionNum: 7 }),
  sounds: { ...turns.sounds, ...regret.sounds },
  data: { talkInfos: regret.talks },
  touches: { ...turns.touches, 老公: onTap(say('老公', '五分钟，她说的…', 'sad')), 她: onTap(say('她', '别催！正挑着呢！')) },
  things: {
    镜子: prop(mirror({ width: 230, height: 330 }), { x: -130, y: 130 }),
    她: person(
      {
        ...undressed,
        bones: { 包: { on: 'torso' }, 扇子: { on: 'torso' }, 汉服: { on: 'hips' }, 耳环1: { on: 'head' } },
        slots: {
          内衣: underwear,
          汉服: worn('汉服', { 汉服: hanfu, 花裙子: sundress }),
          初始妆容: { on: 'head', pictures: { 初始妆容: nothing, 好看妆容: dainty, 难看妆容: garish } },
          汉服头发: { on: 'head', pictures: { 散发: hairdo('bob', 'ink'), 麻花辫: locks('braids', 'ink'), 汉服头发: updo('maiden', 'ink') } },
          耳环1: { on: '耳环1', pictures: { 耳环1: tassels, 耳环2: hoops } },
          包: { ...held, on: '包', picture: 'handbag' },
          扇子: { ...fanned, on: '扇子', picture: 'folding-hand-fan' },
        },
      },
      { x: -130, y: -160, size: 1.1 },
    ),
    打扮好的她: person(
      {
        ...undressed,
        slots: {
          汉服右胳膊: worn('hips', { 汉服右胳膊: nothing, 花裙子右胳膊: nothing }),
          光腿神器: worn('hips', { 光腿神器: nothing, 红色袜子: nothing }),
          花裙子: worn('hips', { 汉服: hanfu, 花裙子: sundress }),
          汉服鞋子: worn('hips', { 绣花鞋: nothing, 高跟鞋: nothing }),
          好看妆容: { on: 'head', pictures: { 难看妆容: garish, 好看妆容: dainty } },
          汉服头发: { on: 'head', pictures: { 麻花辫: locks('braids', 'ink'), 汉服头发: updo('maiden', 'ink') } },
          耳环1: { on: 'head', pictures: { 耳环1: tassels, 耳环2: hoops } },
          包: { ...fanned, pictures: { 包: 'handbag', 扇子: 'folding-hand-fan' } },
        },
      },
      { x: -130, y: -160, size: 1.1, hidden: true },
    ),
    老公: person({ look: 'dad' }, { x: 220, y: -190 }),
    老了的老公: person({ look: 'dad', age: 'old', hair: 'long', hairColour: 'white', beard: 'long' }, { x: 220, y: -190, hidden: true }),
    蛛网: prop(icon('spider-web'), { x: 300, y: 30, width: 130, hidden: true }),
    ...turns.things,
    ...regret.things,
  },
  start: [headOnly('她'), headOnly('打扮好的她'), say('老公', '古镇五点关门，快点！', 'happy'), say('她', '五分钟！要穿得像古画！', 'happy')],
  states: { win: ['12', '22', '32', '41', '52', '61', '72'], other: ['11', '21', '31', '42', '51', '62', '71'] },
  won: [
    hide('她', 'bg1', '选项'),
    show('打扮好的她'),
    sound('magic'),
    say('打扮好的她', '穿好啦！美不美？', 'happy'),
    hide('老公'),
    popUp('老了的老公'),
    popUp('蛛网'),
    sound('gong'),
    wait(0.6),
    say('老了的老公', '美…就是我老了。', 'sad'),
    play('打扮好的她', '惊讶'),
    wait(1.2),
  ],
  lost: [
    hide('她', 'bg1', '选项'),
    show('打扮好的她'),
    meanwhile(play('老公', '惊讶')),
    say('打扮好的她', '穿好啦！像古人吗？', 'happy'),
    regret.told,
    wait(0.5),
  ],
  roads: {
    win: (['right', 'right', 'right', 'left', 'right', 'left', 'right'] as const).map((side) => tap(side)),
    lose: Array.from({ length: 7 }, () => tap('left')),
  },
});
