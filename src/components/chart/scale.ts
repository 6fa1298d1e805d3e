/**
 * The range of a chart's values. If all are equal, the range is extended to zero, so that nothing is divided by zero.
 */
export function rangeOf(min: number, max: number): readonly [number, number] {
  if (min < max) return [min, max];
  return min === 0 ? [0, 1] : [Math.min(0, min), Math.max(0, min)];
}

/**
 * Round steps are 10, 5 or 2 times a power of ten. The second number is the square of the wanted step from which on
 * each is used: a wanted step of 4 is more than √10, so it becomes 5.
 */
const STEPS = [
  [10, 50],
  [5, 10],
  [2, 2],
] as const;

/** Returns about `count` round values between `min` and `max`. */
export function roundValues(min: number, max: number, count: number): number[] {
  if (min >= max) return [min];
  const raw = (max - min) / count;
  const power = 10 ** Math.floor(Math.log10(raw));
  const [step = power] = STEPS.filter(([, limit]) => raw / power >= Math.sqrt(limit)).map(([factor]) => factor * power);
  const first = Math.ceil(min / step);
  return Array.from({ length: Math.floor(max / step) - first + 1 }, (_, index) => (first + index) * step);
}
