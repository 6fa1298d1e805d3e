/**
 * The range of a chart's values. If all are equal, the range is extended to zero, so that nothing is divided by zero.
 */
export function rangeOf(min: number, max: number): readonly [number, number] {
  if (min < max) return [min, max];
  return min === 0 ? [0, 1] : [Math.min(0, min), Math.max(0, min)];
}

/**
 * The steps between round values, as multiples of a power of ten, each with the square of the smallest distance for
 * which it is used.
 */
const STEPS = [
  [10, 50],
  [5, 10],
  [2, 2],
] as const;

/** About `count` round values between two others. */
export function roundValues(min: number, max: number, count: number): number[] {
  if (min >= max) return [min];
  const raw = (max - min) / count;
  const power = 10 ** Math.floor(Math.log10(raw));
  const [step = power] = STEPS.filter(([, limit]) => raw / power >= Math.sqrt(limit)).map(([factor]) => factor * power);
  const first = Math.ceil(min / step);
  return Array.from({ length: Math.floor(max / step) - first + 1 }, (_, index) => (first + index) * step);
}
