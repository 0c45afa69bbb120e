/**
 * Turns an easing name into a function from linear progress to eased progress. The table `ins`
 * holds the ease-in form of each curve, `out` and `inOut` derive the other two from it, and a map
 * filled once at load gives `easing` its answers.
 */
export type Ease = (t: number) => number;

/**
 * Turns the curve about its middle: quad at 0.25 gives 1 - 0.75 ** 2 = 0.4375.
 */
const out =
  (easeIn: Ease): Ease =>
  (t) =>
    1 - easeIn(1 - t);
const inOut =
  (easeIn: Ease): Ease =>
  (t) =>
    t < 0.5 ? easeIn(2 * t) / 2 : 1 - easeIn(2 - 2 * t) / 2;

const BACK = 1.70158;

const ins = {
  quad: (t: number) => t * t,
  cubic: (t: number) => t ** 3,
  quart: (t: number) => t ** 4,
  quint: (t: number) => t ** 5,
  sine: (t: number) => 1 - Math.cos((t * Math.PI) / 2),
  // At 0 the power would give 2 ** -10, not 0, so the start is set apart.
  expo: (t: number) => (t === 0 ? 0 : 2 ** (10 * (t - 1))),
  circ: (t: number) => 1 - Math.sqrt(1 - t * t),
  // Dips below 0 first: about -0.088 at 0.5.
  back: (t: number) => t * t * ((BACK + 1) * t - BACK),
  elastic: (t: number) =>
    t === 0 || t === 1 ? t : -(2 ** (10 * (t - 1))) * Math.sin(((t - 1.075) * 2 * Math.PI) / 0.3),
  bounce: (t: number) => 1 - bounceOut(1 - t),
};

function bounceOut(t: number): number {
  // Four arcs of one parabola that meet at 1: t = 1 / 2.75 gives 7.5625 / 7.5625.
  if (t < 1 / 2.75) return 7.5625 * t * t;
  if (t < 2 / 2.75) return 7.5625 * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return 7.5625 * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return 7.5625 * (t - 2.625 / 2.75) ** 2 + 0.984375;
}

type Curve = keyof typeof ins;
export type EaseName = 'linear' | 'smooth' | `${Curve}${'In' | 'Out' | 'InOut'}`;

const curves = new Map<string, Ease>([
  ['linear', (t) => t],
  ['smooth', (t) => t * t * (3 - 2 * t)],
]);
for (const [name, ease] of Object.entries(ins)) {
  curves.set(`${name}In`, ease);
  curves.set(`${name}Out`, out(ease));
  curves.set(`${name}InOut`, inOut(ease));
}

/** The easing of that name; level data bring names as text, so an unknown one is logged and runs linear. */
export function easing(name: EaseName | (string & {}) | Ease = 'linear'): Ease {
  if (typeof name === 'function') return name;
  const ease = curves.get(name);
  if (!ease) console.warn(`No easing is called "${name}"`);
  return ease ?? curves.get('linear')!;
}
