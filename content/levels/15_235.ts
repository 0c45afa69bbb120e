/*
 * Describes a level in which a starfish gets five new features from cards and then a net and
 * perfume before a door opens. The net and the perfume cannot be clicked at the start; the list
 * XuanWanCheng frees them, enlarges them and lets touches through again. Each of the two drops
 * ends in the shared step ready, and the second one leads to the list 开门, which reaches the sixth
 * win state. Both endings begin by hiding the door, behind which haimian has been waiting.
 */
import { Skeleton } from '#engine';
import { clipOf, Level_15_235, requests } from '../../src/script/game/Game_15/Level_15_235';
import { littleSponge, littleStarfish, offers, rockDoor, rockHouse, sponge, spongeSkin, starfishBones, starfishSlots } from '../art/cast/starfish';
import { draw } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, line, oval, path } from '../art/shapes';
import { component, ref } from '../kit';
import {
  answers, area, bone, bubble, countTo, drag, dropped, finish, freely, goOn, headOnly, hide, jumpBy, letTouch, level15,
  meanwhile, moveTo, onTap, part, person, play, popUp, prop, reach, regrets, say, scaleTo, several, shake, sound, tap, tell, wait,
} from '../kit/level';

/**
 * The top edge is drawn again at the end, thicker than the mesh, so that it covers the upper ends
 * of the strings.
 */
const net = draw(
  170,
  130,
  path('M10 40Q85 -20 160 40Q176 128 85 130Q-6 128 10 40z', '#7fd6c4'),
  line('M22 30L120 128M60 12L156 100M8 70L62 128M148 30L50 128M110 12L14 100M162 70L108 128', '#2f8f83', 5),
  line('M10 40Q85 -20 160 40', '#2f8f83', 9),
);
const perfume = draw(110, 150, box(40, 22, 30, 26, 4, '#ffd54a'), disc(55, 16, 15, '#f7508d'), box(8, 46, 94, 100, 26, '#ff9fc2'), oval(55, 100, 28, 24, '#ffe3ee'), line('M34 102q12 -14 24 0t20 0M74 92l10 10l-10 8', '#3f93d8', 5));

/** He changes while he speaks. */
const changes = ['换腿', '换身', '换臂', '换脸', '换色'] as const;
/**
 * Offers and changes are paired by index, so both must keep the same order. The second picture of
 * the third offer becomes 换臂_2 on card 3, and the roads tap cards by these names.
 */
const cards = Object.fromEntries(offers.map((pictures, i) => [`${i + 1}`, Object.fromEntries(pictures.map((picture, j) => [`${changes[i]}_${j + 1}`, picture]))]));

/**
 * These are also the names of the two things, so start, XuanWanCheng and revived all rely on them.
 * revived sets the scale back to 1 at once, because XuanWanCheng has raised it to 1.5.
 */
const dresses = ['网兜地上', '香水'] as const;
/**
 * One counter serves both drops, so their order is free: the winning road brings the net first,
 * the losing road the perfume. It stands last in each drop, after the spoken line, or the door
 * scene would cut in on the starfish.
 */
const ready = countTo(2, 'JiShu', '开门');
/**
 * Each number makes one 小海星 and one 小海绵, hidden until the winning scene pops them up in turn. 小海星2
 * has a line there, so it has to exist.
 */
const children = ['1', '2', '3', '4'] as const;

/**
 * The lines follow the order of changes: legs, build, arms, face, colour. The result is used in
 * four places, as talks in data, then as sounds, as things, and as told in the losing scene.
 */
const regret = regrets({
  speaker: '海星',
  voice: 'boy',
  lines: ['都怪这腿，扛不动事！', '都怪这身材，不是倒三角！', '都怪这胳膊，抱不动她！', '都怪这张脸，不够帅！', '都怪这颜色，不是珍珠白！'],
});

/**
 * Two bones are switched off at the start and kept for later: 网兜细狗胳膊 comes on when the net is
 * dropped, 歪头角掀开 only in the losing scene. Clip numbers begin at 1, hence i + 1 for the requests.
 * 开门 blocks touches before it reaches '6', so nothing can be tapped during the verdict.
 */
export default level15(235, {
  name: '海星换全身',
  title: '帮海星换一身，帅着去相亲',
  hint: '听他要什么：扛事的腿、倒三角、抱得动人的胳膊、帅脸、珍珠色。换完了，把网兜和香水给他。',
  answer: ['换了腿脚，还差网兜和香水：', '相亲不能空着手！'],
  room: room('sea'),
  music: 'playful',
  data: { sayUpdateIsWin: true, talkInfos: regret.talks },
  script: component(Level_15_235, { XuanXiang: ref('选项'), AniNode: ref('海星', Skeleton) }),
  sounds: { ...Object.fromEntries(requests.map(([text], i) => [clipOf(i + 1), { kind: 'speech', text, voice: 'boy', mood: 'happy' } as const])), ...regret.sounds },
  things: {
    石屋: prop(rockHouse, { x: 225, y: -85 }),
    haimian: person(
      { look: 'beauty', hair: 'bald', skin: spongeSkin, wear: 'sundress', colour: '#ffffff', animations: { qiao: 'wave' }, slots: { 海绵: { on: 'head', picture: sponge, under: 'mouth' } } },
      { x: 228, y: -168, size: 0.72, plays: 'qiao', also: ['qiao'] },
    ),
    门: prop(rockDoor, { x: 227, y: -163 }),
    海星: person(
      {
        look: 'man',
        hair: 'bald',
        wear: 'swimmer',
        voice: 'boy',
        animations: { daiji: 'idle', xingxing_sh: 'talk', haokan_sh: 'talk-sly', chou_sh: 'talk-happy' },
        bones: starfishBones,
        slots: starfishSlots,
      },
      { x: -110, y: -130, size: 1.12, plays: 'daiji', also: ['xingxing_sh', 'haokan_sh', 'chou_sh'] },
    ),
    JiShu: area({ width: 1, height: 1 }),
    ...several(children, '小海星', (_, i) => prop(littleStarfish, { x: -300 + i * 100, y: -390, width: 100, hidden: true })),
    ...several(children, '小海绵', (_, i) => prop(littleSponge, { x: 95 + i * 78, y: -430, width: 86, hidden: true })),
    网兜地上: prop(net, { x: -272, y: -310, width: 130 }),
    香水: prop(perfume, { x: 32, y: -305, width: 82 }),
    HaiXingSayNode: bubble('海星'),
    ...answers('选项', cards, { calls: 'AnNiuStart' }),
    ...regret.things,
  },
  start: [
    headOnly('海星'),
    part('海星', 'head', false),
    part('海星', 'face', false),
    bone('海星', '网兜细狗胳膊', false),
    bone('海星', '歪头角掀开', false),
    finish('setClick_false', '网兜地上'),
    finish('setClick_false', '香水'),
    say('海星', '掉哪儿长哪儿，全换！', 'happy'),
    finish('StartGame'),
  ],
  touches: {
    门: freely(onTap(sound('knock'), shake('门', 0.3, 2))),
    海星: freely(onTap(sound('boing'), finish('Animation'), jumpBy('海星', { x: 0, y: 0, height: 40 }, 0.3), wait(0.5), play('海星', 'daiji'))),
  },
  items: {
    网兜地上: dropped('海星', {}, hide('网兜地上'), sound('whoosh'), bone('海星', '网兜细狗胳膊', true), finish('WangDou'), goOn(), say('海星', '渔网装！…怎么有点怕？', 'happy'), ready),
    香水: dropped('海星', {}, hide('香水'), sound('whoosh'), goOn(), say('海星', '嗯，鱼香肉丝味！', 'happy'), ready),
  },
  lists: {
    XuanWanCheng: [
      sound('magic'),
      play('海星', '得意', 0.6),
      sound('knock'),
      meanwhile(shake('门', 0.5, 2)),
      say('haimian', '在家吗？我到啦！', 'happy'),
      sound('pop'),
      dresses.map((each) => [finish('setClick_true', each), meanwhile(scaleTo(each, 1.5, 0.25))]),
      letTouch(true),
      say('海星', '等等！我还没打扮！', 'surprised'),
    ],
    // The verdict follows the line.
    开门: [letTouch(false), reach('6'), tell('海底最紧张的时刻，到了…')],
  },
  states: { win: ['1', '2', '3', '4', '5', '6'] },
  won: [
    sound('door'),
    hide('门'),
    play('haimian', '喜欢'),
    say('haimian', '哇！比照片还帅！', 'happy'),
    play('海星', '得意', 0.5),
    sound('pop'),
    children.map((n) => [popUp(`小海星${n}`, 0.18), sound('pop')]),
    say('小海星2', '爸——爸——！', 'happy'),
    play('海星', '惊讶'),
    say('海星', '我换下来的…都长大了？！', 'scared'),
    play('haimian', '惊讶', 1),
    play('haimian', '开心'),
    say('haimian', '巧了！我掉的渣也是！', 'happy'),
    children.map((n) => [popUp(`小海绵${n}`, 0.18), sound('pop')]),
    play('海星', '晕倒'),
    wait(1.4),
  ],
  lost: [
    sound('door'),
    hide('门'),
    bone('海星', '歪头角掀开', true),
    sound('boing'),
    play('haimian', '惊讶'),
    say('haimian', '对不起！敲错门了！', 'scared'),
    play('haimian', '跑'),
    meanwhile(moveTo('haimian', { x: 560, y: -168 }, 0.6)),
    play('海星', '哭'),
    regret.told,
    say('海星', '没事，我再长一个！', 'sad'),
    wait(0.3),
  ],
  revived: dresses.map((each) => scaleTo(each, 1, 0)),
  roads: {
    win: [changes.map((each) => tap(`${each}_1`)), drag('网兜地上', '海星'), drag('香水', '海星')].flat(),
    lose: [['换腿_1', '换身_1', '换臂_2', '换脸_1', '换色_1'].map((name) => tap(name)), drag('香水', '海星'), drag('网兜地上', '海星')].flat(),
  },
});
