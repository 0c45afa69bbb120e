/*
 * Keeps the pictures of the mother and the groom in step with the states recorded for them.
 * INIT_STATE records the slanted start, straightenUp turns the mother upright, and the touch rules
 * swap her wedding dress for the other one and back, in whichever posture the states give.
 */
import { ProgressBar, register } from '#engine';
import type { Terms } from '../script/conditions';
import { wear, type Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

const SLANTED: Terms = { has: ['妈妈歪'] };
/**
 * Slanted wins if both states are present, so SLANTED and UPRIGHT can't hold together.
 */
const UPRIGHT: Terms = { has: ['妈妈正'], lacks: ['妈妈歪'] };
/** Where her veil is once she stands upright. */
const VEIL = { x: 370, y: 270 };

/** The stockings go with how she stands. */
const STOCKINGS: readonly Look[] = [
  { if: { has: ['妈妈歪', '黑丝就位'] }, show: ['黑丝歪'] },
  { if: { has: ['妈妈正', '黑丝就位'], lacks: ['妈妈歪'] }, show: ['妈妈腿上黑丝'] },
];

/** A wedding with one bride too many. */
export class Level_15_40 extends RuleScript {
  jindu: ProgressBar | null = null;

  protected readonly rules: readonly Rule[] = [
    { on: 'JIN_DU', do: () => void (this.jindu && (this.jindu.progress += 0.1)) },
    { on: 'IFHS', do: () => this.straightenUp() },
    {
      on: 'touchStartIFZY',
      look: {
        also: [
          { if: SLANTED, show: ['旗袍歪妈妈'], hide: ['妈妈穿婚纱'] },
          { if: UPRIGHT, show: ['旗袍正妈妈'], hide: ['妈妈婚纱正'] },
          ...STOCKINGS,
        ],
      },
    },
    {
      on: 'touchEndIFZY',
      look: {
        also: [
          { if: SLANTED, show: ['妈妈穿婚纱'], hide: ['旗袍歪妈妈'] },
          { if: UPRIGHT, show: ['妈妈婚纱正'], hide: ['旗袍正妈妈'] },
          ...STOCKINGS,
        ],
      },
    },
    {
      on: 'IFXL',
      look: {
        also: [
          { if: { has: ['新郎头歪'] }, show: ['光头侧'], hide: ['光头正'] },
          { if: { has: ['新郎头正'], lacks: ['新郎头歪'] }, show: ['光头正'], hide: ['光头侧'] },
          { if: { has: ['新郎头发', '新郎头歪'] }, show: ['假发侧'], hide: ['假发正'] },
          { if: { has: ['新郎头发', '新郎头正'], lacks: ['新郎头歪'] }, show: ['假发正'], hide: ['假发侧'] },
        ],
      },
    },
    { on: 'INIT_STATE', look: { adds: ['妈妈婚纱', '妈妈歪', '新郎头歪', '新娘生气'] } },
  ];

  private straightenUp(): void {
    // The wedding dress goes first if both are recorded; with neither, her posture stays as it is.
    const isBride = this.has('妈妈婚纱');
    if (isBride || this.has('妈妈旗袍')) {
      wear(this, {
        adds: ['妈妈正'],
        removes: ['妈妈歪'],
        hide: isBride ? ['妈妈穿婚纱'] : ['妈妈穿婚纱', '旗袍歪妈妈'],
        show: [isBride ? '妈妈婚纱正' : '旗袍正妈妈'],
        place: { 头纱: VEIL },
      });
      // The stored initPos gets the same point as the move above, so the two agree.
      const veil = this.item('头纱');
      if (veil) veil.initPos = VEIL;
    }
    // Comes last because its conditions read the posture that the call above changes.
    wear(this, { also: STOCKINGS });
  }
}
register({ Level_15_40 });
