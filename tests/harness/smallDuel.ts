/*
 * Makes a complete duel bundle from a few wishes, so that a test states just what differs. The
 * number of rounds drives the questions, the answers and the names of the sound clips together,
 * which keeps them in step. The figures and speech bubbles get fixed names, and the script's
 * fields refer to the nodes by those names. What the test passes as data or fields is laid over
 * the defaults at the end.
 */
import { Skeleton, type ComponentClass } from '#engine';
import type { Duel } from '#script/game/duel/Duel';
import type { AnswerOption, DuelJson } from '#script/game/duel/DuelReply';
import { rig } from '../../content/art/figure';
import { bundle, component, node, ref, type BundleSource, type Fields, type Part } from '../../content/kit';

interface Told<D extends Duel> {
  /** Replies a round: a right one, and two wrong ones. */
  rounds?: number;
  suffixes?: readonly [string, string, string];
  data?: Partial<DuelJson>;
  fields?: Partial<Fields<D>>;
  /** The animations of all who play. */
  plays?: readonly string[];
  things?: readonly Part[];
  /** Beside those of the rounds; each lasts a second. */
  clips?: readonly string[];
}

/**
 * Rounds count from 0 here, while the clips count from 1.
 */
const line = (round: number) => `第${round}句`;
const FIGURES = ['主角', '对手'];

/** A duel with just what a test looks at: level data and nodes as its script asks for them. */
export function smallDuel<D extends Duel>(name: string, script: ComponentClass<D>, told: Told<D> = {}): BundleSource {
  const { rounds = 3, suffixes = ['.1', '.2', '.3'], data, fields, plays = [], things = [], clips = [] } = told;
  const numbers = Array.from({ length: rounds }, (_, i) => i);
  // An animation that moves nothing but lasts a second, so waiting for its end still takes time.
  const still = { seconds: 1, pieces: {} };
  const animations = Object.fromEntries(['daiji', 'shuohua', ...plays].map((each) => [each, still]));
  const figure = (who: string) => node(who, {}, component(Skeleton, { data: rig({ pieces: {}, animations }), animation: 'daiji' }));
  const bubble = (who: string) => node(who, { active: false });
  // For round 0 the answers are "0对" (right, ".1"), "0错" (wrong, ".2") and "0差" (wrong, ".3"). The
  // right one is always first in the data. Replacing questions through data leaves the answers and
  // clips as the rounds made them.
  const json: DuelJson = {
    title: '试一试',
    keyInfo: { tipInfo: '' },
    questions: numbers.map(line),
    answer: numbers.map((round) => suffixes.map((suffix, i): AnswerOption => [`${round}${'对错差'[i]}`, i === 0, suffix])),
    wrongNum: 3,
    InitArr: [{ node: 'viewBg', interTween: [{ type: 'finish', value: 'initGame' }] }],
    InterArr: [
      { node: 'winGame', interTween: [{ type: 'win' }] },
      { node: 'overGame', interTween: [{ type: 'over' }] },
      { node: 'reviveGame', interTween: [{ type: 'finish', value: 'reviveGame' }] },
    ],
    ...data,
  };
  // Round 0 needs the clips "1", "1.1", "1.2" and "1.3", so three rounds make twelve.
  const spoken = numbers.flatMap((round) => [`${round + 1}`, ...suffixes.map((suffix) => `${round + 1}${suffix}`)]);
  const own = {
    mainSpine: ref('主角', Skeleton),
    npcSpine: ref('对手', Skeleton),
    mainTalk: ref('mainSayNode'),
    npcTalk: ref('npcSayNode'),
    hpNode: ref('hpNode'),
    ...fields,
  } as Fields<D>;
  return bundle(name, {
    json: { LvJson: json },
    prefabs: {
      huaPre: node(
        'huaPre',
        { width: 750, height: 1250 },
        component(script, own),
        FIGURES.map(figure),
        [bubble('mainSayNode'), bubble('npcSayNode')],
        node('hpNode', {}, node('heart1', {}), node('heart2', {}), node('heart3', {})),
        things,
      ),
    },
    sounds: Object.fromEntries([...spoken, ...clips].map((clip) => [`audio/${clip}`, { kind: 'speech', seconds: 1 } as const])),
  });
}
