/*
 * Checks the animation files against what the app relies on: self-contained data, fixed measures
 * and frames at rest. The tests read the JSON by name and don't call the loaders, so a key has to
 * equal its file's name. Only the last test goes through `findAnimation`.
 */
import { Animations, findAnimation, type AnimationData, type AnimationName } from './animations';

const load = (name: string) => jest.requireActual<AnimationData>(`@/asset/animations/${name}.json`);

/** All movements in an animation, as the frames and values between which they run. */
function movements(part: unknown): { from: number; to: number }[] {
  if (typeof part !== 'object' || part === null) return [];
  const { a, k } = part as { a?: unknown; k?: { t: number; s: unknown }[] };
  // A keyframed property has `a` of 1 and a list in `k`; anything else is searched deeper.
  if (a !== 1 || !Array.isArray(k)) return Object.values(part).flatMap(movements);
  return k.flatMap((key, index) => {
    const next = k[index + 1];
    // The last key has no successor, and two keys with equal values are a rest, so neither counts.
    return next && JSON.stringify(next.s) !== JSON.stringify(key.s) ? [{ from: key.t, to: next.t }] : [];
  });
}

describe('animations', () => {
  it.each(Object.keys(Animations))('%s plays without anything from outside', (name) => {
    const data = load(name);
    expect(data.op).toBeGreaterThan(data.ip);
    expect(data.layers).not.toHaveLength(0);
    expect(data.assets).toEqual([]);
  });

  it.each<[AnimationName, Partial<AnimationData>, number]>([
    ['smile', { w: 60, h: 48, fr: 30, op: 90, v: '5.7.4' }, 3],
    ['splash', { w: 390, h: 179, fr: 60, op: 112, v: '5.1.20' }, 6],
  ])('%s keeps its canvas, its length and its layers', (name, measures, layers) => {
    const data = load(name);
    expect(data).toMatchObject(measures);
    expect(data.layers).toHaveLength(layers);
  });

  it('rests wherever a slide of the intro begins or ends', () => {
    const data = load('onBoarding');
    expect(data.op).toBeGreaterThanOrEqual(409);
    for (const cut of [66, 85, 189, 362, 408]) {
      // Both comparisons are strict: a movement from 66 to 85 passes both cuts, one from 60 to 70
      // fails at 66.
      expect(movements(data.layers).filter(({ from, to }) => from < cut && cut < to)).toEqual([]);
    }
  });

  it.each(['constructor', 'toString', '__proto__', 'Smile', '', undefined])('has none of the name %s', (name) => {
    expect(findAnimation(name)).toBeUndefined();
  });
});
