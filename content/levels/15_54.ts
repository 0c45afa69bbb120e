/*
 * Builds a night chase in which a woman has to get on a donkey and make it fast enough to outrun a
 * jiangshi that climbed out of the coffin on her cart. Donkey, cart, moon and halo are rigs, road
 * and clouds run past as looping scenery, and the level15 call ties them to touches and drops.
 * Seven states make up the win, and each step list that reaches one of them ends in checkWin(), so
 * whichever comes last can end the level. Shared step lists such as mounted and stunned keep the
 * variants of one action alike.
 */
import { ClipPlayer, Skeleton } from '#engine';
import { level_15_54 } from '../../src/script/game/Game_15/level_15_54';
import { rig } from '../art/figure/rig';
import { icon } from '../art/icons';
import { cloud, mountain, pine, rock, tombstone, tree } from '../art/landscape';
import { draw, place, stand } from '../art/picture';
import { room } from '../art/rooms';
import { box, disc, down, faint, line, oval, path } from '../art/shapes';
import { nothing, whole } from '../art/wardrobe';
import { component, label, node, ref, sprite } from '../kit';
import {
  area, bone, checkWin, drag, dropped, fadeTo, finish, freely, goOn, handOver, hide, level15, lines, meanwhile, moveBy,
  moveHome, moveTo, onPress, onRelease, onSwipe, onTake, onTap, onTouch, part, person, play, popUp, prop, put, reach,
  runsPast, say, scenery, show, sound, swipe, tap, tapped, tell, thing, turnTo, wait, WARNED,
} from '../kit/level';

/**
 * Everything stands on one ground line, at 322 of the 330 height, whatever its size.
 */
const roadside = draw(
  1200,
  330,
  stand(tree({ colour: '#4a7a6a' }), 130, 322, { width: 170 }),
  stand(tombstone({}), 330, 322, { width: 110 }),
  stand(pine({ colour: '#3f6f68' }), 540, 322, { width: 150 }),
  stand(tombstone({}), 730, 322, { width: 90 }),
  stand(tree({ colour: '#4a7a6a' }), 960, 322, { width: 190 }),
);
/**
 * The same picture is given to scenery and to its runsPast clip, and the clip's name is repeated
 * in auto to start it. Change all of these together; the roadside works the same way.
 */
const clouds = draw(1000, 160, faint(0.35, place(cloud({ width: 260 }), 40, 30), place(cloud({ width: 200 }), 420, 60), place(cloud({ width: 280 }), 700, 10)));

const dung = draw(44, 40, oval(22, 24, 20, 14, '#7a4a2a'), oval(22, 14, 12, 9, '#94603a'));
/**
 * Each of the four leg pieces lists this long hoof first and the trimmed one second. The trimmed
 * picture carries the name of its own piece, so 腿1蹄 names both a piece and a picture in it.
 */
const longHoof = draw(60, 34, path('M8 2H34Q60 22 56 32H6z', '#3b3040'));
const hoof = draw(40, 26, path('M6 2H34L38 24H2z', '#5a4a5a'));
/**
 * Shares a piece with the picture nothing, which is listed first, so the donkey's mouth can go
 * without a grin until the picture is exchanged.
 */
const grin = draw(70, 34, box(0, 0, 70, 34, 15, '#7a2a3a'), box(7, 6, 56, 20, 6, '#ffffff'), line('M21 6V26M35 6V26M49 6V26', '#c9d2e6', 3));
const hangingTail = draw(50, 110, line('M40 6Q12 40 20 92', '#7a6a78', 11), oval(20, 96, 11, 14, '#4a3a48'));
const raisedTail = draw(80, 110, line('M70 104Q30 80 22 20', '#7a6a78', 11), oval(20, 16, 12, 15, '#4a3a48'));

const her = { look: 'woman', hair: 'buns', wear: 'sundress', colour: '#f28ab2' } as const;
/**
 * Spreads her, so hair and look stay the same with and without the fur. The figure on the ground
 * and the rider 骑手 wear it; the rider 凉快 is drawn from her directly.
 */
const coated = { ...her, wear: 'fur', colour: '#8a5a34' } as const;
/**
 * Drawn in three places: leaning on the cart as 立剑, on the rider's back as 背剑, and as 剑, which is
 * transparent until pressed and is the one dragged. 剑 has to lie over whichever is seen. At first
 * it does so exactly: its parent 剑处 is at -300, -278, and adding 115.62, -35.127 gives about -184,
 * -313, the place of 立剑. Mounting moves it to -300 + 285 = -15 and -278 + 207 = -71, close to the
 * sword on her back.
 */
const sword = draw(200, 40, box(6, 14, 130, 14, 5, '#dfe8f5'), box(132, 4, 12, 32, 4, '#ffc83d'), box(142, 13, 50, 15, 6, '#8a3b35'));
/**
 * A tap on the area 驴鞍 removes this piece from the rig and reaches 光. The next drop of her on the
 * donkey then takes the entry with that condition, which clears 光 again, so a later drop follows
 * the plain entry. Mounting hides the area, so the saddle can't be pulled from under her.
 */
const saddle = draw(150, 60, path('M10 12Q75 40 140 12L132 56H18Z', '#c5283d'), line('M16 18Q75 46 134 18', '#ffc83d', 7));
/**
 * The first tap on it sets WARNED and only warns; the second finds WARNED, hides it and reaches
 * 脱皮衣. The lose road therefore taps twice.
 */
const zip = draw(60, 80, box(24, 4, 12, 40, 5, '#ffc83d'), disc(30, 56, 18, '#ffc83d'), disc(30, 56, 8, '#8a5a34'));

/** Who rides is seen only then: in her coat or without it. */
const rides = (who: '骑手' | '凉快', jump: number) => {
  // Each key is a time, an x, a y and sometimes an easing. With a jump of 26 the figure is 26 up
  // at 0.25, down again at 0.5 and rests until 1; with 0 it stays level.
  const up = [[0, 0, 0], [0.25, 0, jump, 'out'], [0.5, 0, 0, 'in'], [1, 0, 0]] as const;
  // The movement belongs to all, so donkey and rider rise together. The rider and the sword on her
  // back are hidden in the rig, so each riding animation has to show them from its first moment.
  return { seconds: 1, pieces: { all: { move: up }, [who]: { show: [[0, who]] }, 背剑: { show: [[0, '背剑']] } } } as const;
};
/** The donkey, with whoever has got on it. */
const donkey = rig({
  pieces: {
    尾巴下垂: { picture: hangingTail, x: -150, y: 190 },
    尾巴翘起来: { picture: raisedTail, x: -175, y: 260 },
    驴粪蛋1: { picture: dung, x: -200, y: 150 },
    驴粪蛋2: { picture: dung, x: -235, y: 90 },
    驴粪蛋3: { picture: dung, x: -270, y: 20 },
    背剑: { picture: sword, x: -108, y: 352, width: 190, turn: 30, shown: false },
    骑手: { picture: whole(coated), x: -30, y: 320, width: 330, shown: false },
    凉快: { picture: whole(her), x: -30, y: 320, width: 330, shown: false },
    驴: { picture: icon('donkey', { flip: true }), y: 165, width: 340 },
    鞍: { picture: saddle, x: -30, y: 238, width: 130 },
    镇魂铃: { picture: icon('bell'), x: 62, y: 150, width: 60 },
    腿1蹄: { pictures: { 长蹄: longHoof, 腿1蹄: hoof }, x: -124, y: 172, width: 34 },
    腿2蹄: { pictures: { 长蹄: longHoof, 腿2蹄: hoof }, x: -100, y: 186, width: 30 },
    腿3蹄: { pictures: { 长蹄: longHoof, 腿3蹄: hoof }, x: 84, y: 104, width: 30 },
    腿4蹄: { pictures: { 长蹄: longHoof, 腿4蹄: hoof }, x: 104, y: 98, width: 34 },
    正常表情: { pictures: { 正常表情: nothing, 龇牙笑表情: grin }, x: 100, y: 178, width: 44 },
  },
  animations: {
    zhong: rides('骑手', 0),
    guangzhong: rides('骑手', 0),
    guang_zhong: rides('凉快', 0),
    pai: rides('骑手', 26),
    guang_pai: rides('凉快', 26),
    lv_zhong: 'hop',
  },
});

const coffin = draw(290, 120, path('M6 30L40 6H250L284 30V104L250 116H40L6 104z', down('#a8572f', '#6f3320')), disc(145, 62, 26, '#ffd45c'));
/**
 * Its lower outline runs from 6 to 284 like the coffin's rim, so it closes the coffin as long as
 * both pieces keep the same x.
 */
const lid = draw(290, 46, path('M6 30L40 4H250L284 30L250 42H40z', '#c2703f'));
/**
 * The lid lies still for 1.9 seconds, then flies up and to the right while turning 160 degrees,
 * and ends at 2.6. It plays once. The start waits 3.1 after startGame, longer than this whole
 * flight.
 */
const cart = rig({
  pieces: {
    左轮: { picture: draw(100, 100, disc(50, 50, 48, '#4a3428'), disc(50, 50, 34, '#8a6242'), line('M16 50H84M50 16V84', '#4a3428', 8)), x: -80, y: 45 },
    右轮: { picture: draw(100, 100, disc(50, 50, 48, '#4a3428'), disc(50, 50, 34, '#8a6242'), line('M16 50H84M50 16V84', '#4a3428', 8)), x: 80, y: 45 },
    板: { picture: draw(330, 26, box(0, 0, 330, 26, 8, '#7a5236')), y: 92 },
    棺材: { picture: coffin, y: 160 },
    盖子弹起: { picture: lid, y: 222 },
  },
  animations: { fei_1: { seconds: 2.6, once: true, pieces: { 盖子弹起: { move: [[0, 0, 0], [1.9, 0, 0], [2.2, 60, 130], [2.6, 220, 300]], turn: [[0, 0], [1.9, 0], [2.6, 160]] } } } },
});
/**
 * The red moon lies over the pale one with its spots in the same places, so fading it in looks
 * like a change of colour. 白 holds it at zero; without that animation the red moon would cover the
 * pale one from the start. bianhong takes one second and plays once.
 */
const moon = rig({
  pieces: { 月: { picture: draw(200, 200, disc(100, 100, 84, '#fff3c4'), disc(74, 78, 14, '#ecd99a'), disc(128, 118, 20, '#ecd99a')) }, 红月: { picture: draw(200, 200, disc(100, 100, 84, '#e8434a'), disc(74, 78, 14, '#b82a3a'), disc(128, 118, 20, '#b82a3a')) } },
  animations: { 白: { seconds: 1, pieces: { 红月: { fade: [[0, 0], [1, 0]] } } }, bianhong: { seconds: 1, once: true, pieces: { 红月: { fade: [[0, 0], [1, 1]] } } } },
});
const swaying = (picture: ReturnType<typeof draw>, width: number) => rig({ pieces: { 它: { picture, width } }, animations: { 晃: 'breathe' } });
/**
 * Loops one animation of a rig. Cart and donkey use the default, while the moon, the halo and the
 * swaying scenery name one that their own rig defines.
 */
const still = (data: ReturnType<typeof rig>, animation = '待机') => component(Skeleton, { data, animation, loop: true });

const patch = draw(120, 60, oval(60, 30, 56, 26, '#2c2740'), line('M4 22H116', '#5a4f78', 6));
/**
 * The rule at 76 divides the title from the debt. Half the height is 115, so the title node at y
 * 64 sits at 51 from the top and the other, at -26, at 141.
 */
const contract = draw(380, 230, box(0, 6, 380, 224, 18, '#b9324a'), box(0, 0, 380, 220, 18, '#fff8e8'), line('M30 76H350', '#e8c9a8', 5));
const hint = (colour: number) => node('字', { color: colour }, label('', { size: 64, outline: { color: 0xffffff, width: 8 } }));

/**
 * The offset of -77, -14 explains the uneven places given to guang_ske. On the ground, -53 - 77 =
 * -130 and -506 - 14 = -520, right at her feet; for the rider, 207.356 - 77 is about 130, the
 * donkey's x. Changing the offset means changing both places.
 */
const halo = rig({
  pieces: { 圈: { picture: draw(360, 90, oval(180, 45, 176, 41, '#ffe27a66'), oval(180, 45, 130, 28, '#fff6c899')), x: -77, y: -14 } },
  animations: { 亮: 'pulse' },
});
/**
 * After its full turn the hat is set back to 0 in no time. Left at 360, the next tap would ask for
 * the angle it already has and nothing would turn.
 */
const hatPicture = draw(120, 80, path('M10 64L24 20Q60 -6 96 20L110 64Z', '#3a3350'), box(4, 58, 112, 16, 8, '#ffc83d'), disc(60, 38, 11, '#ffc83d'));
/**
 * Drawn for 鞭子1 on the ground and for 鞭子2, hidden in front of the donkey. Dropping the first on
 * the donkey sets 等她 and sends it home with a warning; doing it again while 等她 holds lets the
 * donkey run off. Mounting removes 等她, so the warning doesn't linger.
 */
const carrotRod = draw(170, 130, line('M8 120L120 14', '#a8703c', 10), line('M120 14V60', '#ffffff', 4), place(icon('carrot'), 88, 52, { width: 70 }));

/** It calms the dead for a while. */
const ringing = [bone('qilv', '镇魂铃', false), sound('bell'), show('guang_ske')];
/**
 * Used by both bell areas, which share one place and differ in where they put the halo: 镇魂铃1Click
 * on the ground, 镇魂铃2Click at the donkey. The state is reached before checkWin(), otherwise a bell
 * rung last would not count.
 */
const stunned = [reach('镇魂铃'), play('qiang_ske', '发抖'), meanwhile(moveBy('qiang_ske', { x: -60 }, 0.4)), say('qiang_ske', '头…疼…', 'sad'), play('qiang_ske', '待机'), checkWin()];
/** She takes the sword from the cart with her: it is grabbed where it hangs on her back. */
const mounted = [finish('骑驴'), sound('boing'), hide('驴鞍', '车边'), put('剑', { x: 285, y: 207 }), finish('speed54yun_1'), finish('speed54di_2'), finish('提速提示_10')];

/** The sword's places as its owner knows them. */
const SWORDS = { x: -300, y: -278 };

/**
 * The tips for tapping 驴身 go from the strictest condition to none: with 粪 and 眼 reached but not
 * 修驴蹄, the second entry speaks of the hooves. Put first, the plain entry would answer for the
 * others. Pressing 剑 makes it opaque and hides the copies on cart and back. Releasing waits 0.02
 * first, because the hand must have let go before the sword is put back, and then shows the copies
 * again. 等她, 光, 脱皮衣 and WARNED are memory and don't count towards the win.
 */
export default level15(54, {
  name: '驴车夜逃',
  title: '诈尸了！让驴跑起来',
  hint: '先把她拖上驴！再用剑修驴蹄、摘眼罩、摇铃、扔板车、晃胡萝卜，驴尾巴往上拉。皮衣别脱！',
  answer: ['驴走不动，是脚疼眼黑车又重。', '最后还差一拉尾巴！'],
  room: room('village', { time: 'night', furnished: false }),
  music: 'tense',
  data: { downTimeNum: 120 },
  script: component(level_15_54, { Yundonghua: ref('云景'), Didonghua: ref('地景') }),
  sounds: {
    红月光效: { kind: 'tone', name: 'gong' },
    踢开棺材: { kind: 'tone', name: 'crash' },
    ...lines('girl', 'scared', '该修驴蹄子了，难怪提不起速！', '不想变僵驴就给我赶紧跑！', '这玩意儿没用了，快扔掉！', '你等等我啊，我还没上去呢！'),
    ...lines('man', 'sly', '嘿嘿嘿~小姐姐我来了~'),
  },
  things: {
    yue_ske: thing({ x: 215, y: 440 }, still(moon, '白')),
    云景: scenery(clouds, { x: -100, y: 350, width: 10, height: 10 }, component(ClipPlayer, { clips: [runsPast('云动画_54', clouds, 14)], auto: '云动画_54' })),
    shan: thing({ x: -180, y: 60 }, still(swaying(mountain({ colour: '#5f6a9a', snow: false }), 380), '晃')),
    地景: scenery(roadside, { x: -100, y: -20, width: 10, height: 10 }, component(ClipPlayer, { clips: [runsPast('地动画_54', roadside, 5)], auto: '地动画_54' })),
    shi: thing({ x: 300, y: -420 }, still(swaying(rock({ colour: '#6a6a88' }), 120), '晃')),
    shu: thing({ x: -320, y: -130 }, still(swaying(pine({ colour: '#35605a' }), 110), '晃')),
    光照: prop(draw(750, 1250, faint(0.35, disc(590, 185, 300, '#ff7a5a'))), { opacity: 0 }),
    红光: prop(draw(75, 125, box(0, 0, 75, 125, 0, '#e8303a55')), { width: 750, height: 1250, opacity: 0 }),
    qiang_ske: person({ look: 'jiangshi', animations: { tiao: 'cheer' } }, { x: -560, y: -190, size: 0.85, also: ['tiao'] }),
    lvche: thing({}),
    板车: area({ inside: 'lvche', x: -210, y: -245, width: 300, height: 230 }),
    che_ske: thing({ inside: 'lvche', x: -210, y: -400 }, still(cart)),
    车边: thing({ inside: 'lvche' }),
    立剑: prop(sword, { inside: '车边', x: -184, y: -313, width: 190, angle: -60 }),
    guang_ske: thing({ x: -53, y: -506, hidden: true }, still(halo, '亮')),
    qilv: thing({ inside: 'lvche', x: 130, y: -420 }, still(donkey)),
    驴身: area({ inside: 'lvche', x: 130, y: -240, width: 340, height: 320 }),
    驴尾巴: area({ inside: 'lvche', x: -25, y: -240, width: 80, height: 150 }),
    驴鞍: area({ inside: 'lvche', x: 100, y: -185, width: 130, height: 60 }),
    眼罩: prop(patch, { inside: 'lvche', x: 217, y: -197, width: 70 }),
    镇魂铃1Click: area({ inside: 'lvche', x: 192, y: -275, width: 90, height: 90 }),
    镇魂铃2Click: area({ inside: 'lvche', x: 192, y: -275, width: 90, height: 90, hidden: true }),
    tuoguang1: prop(zip, { inside: 'lvche', x: 100, y: -50, width: 50, hidden: true }),
    da_ske: prop(icon('collision'), { x: -300, y: -330, width: 150, hidden: true }),
    加速提示1: thing({ x: 60, y: 60, hidden: true }, hint(0x3fa757)),
    加速提示2: thing({ x: 285, y: 110, hidden: true }, hint(0x3fa757)),
    减速提示: thing({ x: 130, y: 60, hidden: true }, hint(0xe0304a)),
    sao: prop(icon('backpack'), { x: -255, y: -560, width: 90 }),
    sao_ske: person({ ...coated, animations: { pao_2: 'run' } }, { x: -130, y: -505, size: 0.6, also: ['pao_2'] }),
    剑处: thing(SWORDS),
    剑: thing({ inside: '剑处', x: 115.62, y: -35.127, width: 190, height: 120, opacity: 0 }, node('剑影', {}, sprite(sword))),
    帽处: thing({ x: -302, y: -92 }),
    daomao: prop(hatPicture, { inside: '帽处', x: 352, y: -468, width: 100 }),
    鞭子1: prop(carrotRod, { x: 240, y: -545, width: 150 }),
    鞭子2: prop(carrotRod, { x: 222, y: -85, width: 150, hidden: true }),
    房贷: prop(contract, { x: 0, y: 315, hidden: true }, node('题', { y: 64, color: 0xb9324a }, label('棺材房贷', { size: 46 })), node('字', { y: -26, color: 0xb9324a }, label('还剩 三百年', { size: 48 }))),
  },
  start: [
    finish('initAni'),
    say('sao_ske', '穿皮衣遮人味，连夜送货！', 'happy'),
    finish('startGame'),
    wait(3.1),
    meanwhile(moveTo('qiang_ske', { x: -300, y: -190 }, 0.7)),
    finish('pao'),
    say('sao_ske', '诈尸啦！快让我上驴！', 'scared'),
  ],
  touches: {
    驴尾巴: onSwipe('Top', 60, hide('驴尾巴'), sound('splash'), finish('上滑驴尾巴'), reach('粪'), meanwhile(moveBy('qiang_ske', { x: -70 }, 0.4)), goOn(), say('qiang_ske', '啊！滑！', 'scared'), hide('da_ske'), checkWin()),
    眼罩: onTouch(hide('眼罩'), sound('pop'), finish('摘眼罩'), finish('speed54di_6'), finish('提速提示_30'), reach('眼'), wait(1.2), checkWin()),
    板车: onTouch(hide('板车', '车边'), sound('crash'), finish('卸掉板车'), finish('speed54di_8'), finish('提速提示_50'), reach('车'), moveBy('che_ske', { x: -600 }, 0.8), checkWin()),
    驴鞍: onTap(hide('驴鞍'), part('qilv', '鞍', false), sound('drop'), finish('speed54di_-1'), finish('减速提示_5'), reach('光'), tell('没鞍了…光着骑更硌！')),
    镇魂铃1Click: onTouch(hide('镇魂铃1Click'), ringing, put('guang_ske', { x: -53, y: -506 }), stunned),
    镇魂铃2Click: onTouch(hide('镇魂铃2Click'), ringing, put('guang_ske', { x: 207.356, y: -356.192 }), stunned),
    鞭子2: onTake(moveTo('鞭子2', { x: 232, y: -95 }, 0.2), sound('whoosh'), reach('加速'), finish('speed54di_9'), finish('提速提示_60'), wait(1.2), checkWin()),
    剑: [
      onPress(fadeTo('剑', 255, 0), hide('立剑'), bone('qilv', '背剑', false)),
      // The hand has let go of it before it is put back.
      onRelease(wait(0.02), finish('剑归位'), wait(0.1), show('立剑'), bone('qilv', '背剑', true)),
    ].map(freely),
    sao_ske: onTap(say('sao_ske', '把我弄到驴背上！', 'scared')),
    sao: onTap(say('sao_ske', '行李不要了，先上驴！', 'scared')),
    daomao: onTap(sound('boing'), turnTo('daomao', 360, 0.4), turnTo('daomao', 0, 0)),
    qiang_ske: onTap(say('qiang_ske', '等…等…我…')),
  },
  items: {
    sao_ske: [
      // She rides without a saddle only until she knows how that feels.
      dropped('驴身', { if: ['光'], adds: ['骑驴'], removes: ['等她', '光'] }, mounted, tell('光驴背…硌屁股！'), checkWin()),
      dropped('驴身', { adds: ['骑驴'], removes: ['等她'] }, mounted, wait(0.6), checkWin()),
    ],
    剑: [
      dropped('驴身', { adds: ['修驴蹄'] }, hide('剑'), sound('cut'), finish('剪驴蹄'), finish('speed54di_5'), finish('提速提示_20'), wait(1.2), checkWin()),
      dropped('qiang_ske', {}, say('qiang_ske', '砍我？我早死啦！', 'happy')),
    ],
    鞭子1: [
      dropped('驴身', { if: ['等她'] }, hide('鞭子1'), finish('加速'), handOver(finish('if驴跑走'))),
      dropped('驴身', { adds: ['等她'] }, moveHome('鞭子1'), say('sao_ske', '别喂！它跑了我咋办？', 'scared')),
    ],
    驴身: [
      tapped({ if: ['粪', '眼', '修驴蹄'] }, tell('铃铛、板车、胡萝卜，还有啥没动？')),
      tapped({ if: ['粪', '眼'] }, tell('驴蹄子太长了，用剑修一修！')),
      tapped({ if: ['粪'] }, tell('戴着眼罩，驴看不见路！')),
      tapped({}, tell('驴尾巴痒了，往上拉一拉！')),
    ],
    tuoguang1: [
      tapped({ if: [WARNED] }, hide('tuoguang1', 'guang_ske'), sound('pop'), handOver(reach('脱皮衣'))),
      tapped({ adds: [WARNED] }, sound('pop'), tell('别拉皮衣！人味飘出去，僵尸就追来了！')),
    ],
  },
  states: { win: ['骑驴', '修驴蹄', '加速', '粪', '眼', '车', '镇魂铃'], other: ['等她', '光', '脱皮衣', WARNED] },
  won: [
    hide('鞭子2', 'tuoguang1', 'guang_ske'),
    play('qiang_ske', '跑'),
    meanwhile(moveBy('qiang_ske', { x: -400 }, 0.8)),
    finish('speed54di_-32'),
    sound('cheer'),
    wait(0.6),
    moveTo('qiang_ske', { x: -190, y: -190 }, 1.4),
    play('qiang_ske', '待机'),
    say('qiang_ske', '呼…你扔的…是我家！', 'sad'),
    popUp('房贷'),
    sound('gong'),
    wait(0.5),
    say('qiang_ske', '房贷还有三百年呢！', 'sad'),
    play('qiang_ske', '哭', 1.3),
  ],
  lost: [sound('wrong'), tell('救命啊！！！'), wait(0.4)],
  roads: {
    win: [drag('sao_ske', '驴身'), drag('剑', '驴身'), tap('眼罩'), tap('镇魂铃2Click'), tap('板车'), tap('鞭子2'), swipe('驴尾巴', 0, 110)],
    lose: [drag('sao_ske', '驴身'), tap('鞭子2'), tap('tuoguang1', 2)],
  },
});
