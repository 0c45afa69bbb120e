/*
 * Builds the record for a drag puzzle in which four dishes must each be dropped somewhere while
 * granny naps. The two tables hidingPlaces and traps drive it: rulesOf turns them into the drop
 * rules of one dish, and each place that takes the dish ends in a finish name of the form
 * `Pan-<list>_<dish>`. The middle part of that name is a key of the record's lists, where the
 * scene for the drop is kept. Good drops reach the dish as a state and then check for the win;
 * trap drops warn first and lead to a losing scene.
 */
import { Skeleton } from '#engine';
import { Level_15_276 } from '../../src/script/game/Game_15/Level_15_276';
import { rainCloud } from '../art/emblems';
import { clothTable } from '../art/furniture';
import { icon, type IconName } from '../art/icons';
import { fishbowl, hungryPlant, secondHelping, shelf, vacuumCleaner } from '../art/mealtime';
import { room } from '../art/rooms';
import { component, node, ref } from '../kit';
import {
  area, bubble, checkWin, drag, dropped, finish, handOver, hide, letTouch, level15, lift, lose, meanwhile, moveBy, moveTo,
  onTap, person, play, popUp, prop, reach, riskyEach, say, scaleTo, shake, show, sound, thing, wait,
} from '../kit/level';

/**
 * Each of these strings is at once a thing, a key of items, a win state and a part of list names.
 * A new dish therefore needs its own prop and items entry as well, while lists and states.win grow
 * by themselves.
 */
const dishes = ['鸡腿', '饺子', '火锅', '青菜'] as const;
type Dish = (typeof dishes)[number];

const dish = (name: IconName, x: number) => prop(icon(name), { x, y: -232, width: 112 });

/** Where food can go while granny naps, and what happens there. */
const hidingPlaces = {
  狗: [sound('gasp'), play('狗', '吃', 0.5), play('狗', '开心')],
  书包: [sound('drop'), shake('书包', 0.4, 12)],
  窗户: [sound('fall'), wait(0.4), say('窗户', '谁扔的？…真香！', 'happy')],
};
/** Here it ends badly, whoever looks. */
const traps = {
  鱼缸: ['养鱼', '这鱼越吃越大，别喂！'],
  shirenhua: ['食人花', '它刚才舔嘴了，别喂！'],
  吸尘机: ['吸尘器', '上次吸剩饭，炸了！'],
} as const;

/** Each of them warns once. */
const warned = { 鱼缸: '劝过鱼缸', shirenhua: '劝过花', 吸尘机: '劝过吸尘器' } as const;
/**
 * Runs after each good drop and again on a revive, so a warning given for one dish does not carry
 * over to the next. The losing road shows the count: 火锅 on 鱼缸 is warned about, and the same drop
 * again loses.
 */
const forgive = Object.values(warned).map((each) => lift(each));

/** The next dish may follow at once. */
const eaten = (place: keyof typeof hidingPlaces, what: Dish) => [letTouch(true), reach(what), ...hidingPlaces[place], forgive, checkWin()];
/**
 * Shared by the drop rules and the list keys so that both spell a pair alike: 狗 and 鸡腿 give 狗藏鸡腿.
 * With two separate spellings, the finish name would point at no list.
 */
const nameOf = (place: string, what: Dish) => `${place}藏${what}`;
/**
 * Object.keys is typed as plain strings, so the cast brings back the literal names needed to index
 * hidingPlaces.
 */
const places = Object.keys(hidingPlaces) as (keyof typeof hidingPlaces)[];
/**
 * Three places times four dishes make twelve lists, one for each pair, because each has to reach
 * its own dish. Within a list, reach comes before checkWin, so the dish just hidden already counts
 * when the win is checked. A place may be used more than once: the winning road gives 狗 both 鸡腿
 * and 火锅.
 */
const lists = Object.fromEntries(places.flatMap((place) => dishes.map((what) => [nameOf(place, what), eaten(place, what)])));

/**
 * Gives one flat array for a dish: its hiding places, then its traps, then 小胖, who only complains
 * and finishes nothing. Trap lists do not depend on the dish, so 鸡腿 and 火锅 on the fishbowl share
 * 养鱼 and differ only after the underscore.
 */
const rulesOf = (what: Dish) => [
  ...places.map((place) => dropped(place, {}, handOver(finish(`Pan-${nameOf(place, what)}_${what}`, what)))),
  ...(Object.keys(traps) as (keyof typeof traps)[]).flatMap((place) => {
    // The first entry is the key of the losing list, the second is what 小胖 says as a warning. For
    // 鱼缸 and 火锅 this gives `Pan-养鱼_火锅`.
    const [list, warns] = traps[place];
    return riskyEach(warned[place], what, place, ['小胖', warns], handOver(finish(`Pan-${list}_${what}`, what)));
  }),
  dropped('小胖', {}, say('小胖', '都到嗓子眼了，塞不下！', 'sad')),
];

/**
 * A losing scene leaves things changed, and revived works against that with absolute values: 金鱼
 * goes from scale 3.4 to 1, and shirenhua, moved by (-300, -388) to (-30, 75), goes back to (270,
 * 463). If either starting value changes in things, change it in revived too.
 */
export default level15(276, {
  name: '奶奶觉得你饿',
  title: '别让奶奶发现你吃不下',
  hint: '奶奶打盹时，把菜悄悄塞给狗、塞进书包，或者扔出窗外。她一抬头就别动！',
  answer: ['狗和书包不挑食，窗外没人管。', '奶奶抬头前，赶紧坐好！'],
  room: room('livingRoom', { furnished: false }),
  music: 'sneaky',
  script: component(Level_15_276, { NaiNai: ref('奶奶', Skeleton) }),
  sounds: { '15_276_DuoChi': { kind: 'speech', text: '多吃点多吃点', voice: 'granny', mood: 'happy' } },
  things: {
    窗户: area({ x: -189, y: 255, width: 200, height: 230, voice: 'man' }),
    架子: prop(shelf(), { x: 180, y: 296 }),
    金鱼: prop(icon('tropical-fish'), { x: 92, y: 368, width: 66 }),
    鱼缸: prop(fishbowl(), { x: 95, y: 383 }),
    鱼缸菜: area({ x: 95, y: 418, width: 120, height: 80 }),
    剩菜: prop(icon('pot-of-food'), { inside: '鱼缸菜', width: 90, hidden: true }),
    shirenhua: thing({ x: 270, y: 463, width: 150, height: 290 }, node('花', { y: -151 }, component(Skeleton, { data: hungryPlant, animation: 'daiji', loop: true }))),
    小胖: person('fatBoy', { x: -150, y: -165, size: 1.05 }),
    奶奶: person({ look: 'granny', animations: { animation: 'sleep', taitou: 'talk-happy' } }, { x: 175, y: -130, plays: 'animation', also: ['taitou'] }),
    桌子: prop(clothTable({ width: 660, height: 240 }), { x: 0, y: -375 }),
    鸡腿: dish('poultry-leg', -235),
    饺子: dish('dumpling', -80),
    火锅: dish('pot-of-food', 75),
    青菜: dish('leafy-green', 230),
    狗: person('dog', { x: -240, y: -520 }),
    书包: prop(icon('backpack'), { x: 30, y: -530, width: 150 }),
    吸尘机: prop(vacuumCleaner(), { x: 245, y: -530 }),
    爆炸: prop(icon('collision'), { x: 245, y: -500, width: 330, hidden: true }),
    大锅: prop(secondHelping(), { x: -5, y: -150, width: 250, hidden: true }),
    失败场景: prop(rainCloud(260), { x: -150, y: 130, hidden: true, topic: true }),
    NaiNaiSayNode: bubble('奶奶'),
  },
  start: [finish('playGame'), say('小胖', '撑死了…趁她打盹，快藏！', 'sad'), say('奶奶', '呼…再添一碗…')],
  touches: {
    鱼缸: onTap(say('小胖', '这鱼越吃越大，别喂！')),
    shirenhua: onTap(say('小胖', '这花…刚才舔嘴了？', 'scared')),
    吸尘机: onTap(say('小胖', '吸过一次剩饭，炸了。', 'scared')),
    小胖: onTap(say('小胖', '嗝…真吃不下了。', 'sad')),
    奶奶: onTap(say('小胖', '奶奶，我真的饱了…', 'sad')),
    狗: onTap(say('狗', '汪！有剩的吗？', 'happy')),
  },
  items: { 鸡腿: rulesOf('鸡腿'), 饺子: rulesOf('饺子'), 火锅: rulesOf('火锅'), 青菜: rulesOf('青菜') },
  lists: {
    ...lists,
    养鱼: [sound('splash'), show('剩菜'), scaleTo('金鱼', 3.4, 0.6), say('小胖', '小鱼成河豚了！', 'scared'), lose()],
    食人花: [play('shirenhua', '咬'), sound('crash'), moveBy('shirenhua', { x: -300, y: -388 }, 0.4), say('奶奶', '哎哟，花也没吃饱？', 'surprised'), lose()],
    吸尘器: [shake('吸尘机', 0.8, 14), sound('crash'), popUp('爆炸'), say('奶奶', '我刚买的吸尘器！', 'surprised'), lose()],
  },
  states: { win: dishes, other: Object.values(warned) },
  won: [
    finish('WinGamePlay'),
    wait(0.4),
    play('奶奶', '开心'),
    say('奶奶', '哎哟，吃得这么干净！', 'happy'),
    sound('gong'),
    meanwhile(moveBy('小胖', { x: -55 }, 0.2)),
    meanwhile(moveBy('奶奶', { x: 55 }, 0.2)),
    popUp('大锅'),
    play('小胖', '惊讶'),
    say('奶奶', '锅里还有，管够！', 'happy'),
    meanwhile(moveBy('小胖', { x: 55 }, 0.3)),
    play('小胖', '晕倒', 1.2),
  ],
  lost: [
    show('失败场景'),
    meanwhile(play('小胖', '哭')),
    play('奶奶', '生气'),
    say('奶奶', '粒粒皆辛苦！再添一碗！', 'angry'),
  ],
  revived: [forgive, hide('爆炸'), play('小胖', '待机'), play('奶奶', 'taitou'), scaleTo('金鱼', 1), moveTo('shirenhua', { x: 270, y: 463 }, 0.2), say('小胖', '等奶奶睡着再动！', 'sly')],
  roads: {
    win: [drag('鸡腿', '狗'), drag('饺子', '书包'), drag('青菜', '窗户'), drag('火锅', '狗')],
    lose: [drag('火锅', '鱼缸'), drag('火锅', '鱼缸')],
  },
});
