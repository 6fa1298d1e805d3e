export interface Point {
  x: number;
  y: number;
}

/** The slopes at which a natural cubic spline passes through evenly spaced heights. */
function slopes(heights: number[]): number[] {
  const last = heights.length - 1;
  const at = (index: number) => heights[Math.min(Math.max(index, 0), last)] ?? 0;
  // Each slope depends on those of both neighbours. The forward pass eliminates the one before, the backward pass the
  // one after.
  const factors: number[] = [];
  const rests: number[] = [];
  heights.forEach((_, index) => {
    const own = index === 0 || index === last ? 2 : 4;
    const divisor = own - (factors[index - 1] ?? 0);
    factors.push(1 / divisor);
    rests.push((3 * (at(index + 1) - at(index - 1)) - (rests[index - 1] ?? 0)) / divisor);
  });
  const found: number[] = [];
  for (let index = last; index >= 0; index--)
    found[index] = (rests[index] ?? 0) - (factors[index] ?? 0) * (found[index + 1] ?? 0);
  return found;
}

/**
 * A smooth line through evenly spaced points, as the `d` of an SVG path. A single point gives a line without length,
 * which looks like a dot because its ends are round.
 */
export function curve(points: Point[]): string {
  const [start, ...others] = points;
  if (!start) return '';
  if (others.length === 0) return `M${start.x} ${start.y}h0`;
  const slope = slopes(points.map(({ y }) => y));
  let from = start;
  return others.reduce((path, to, index) => {
    const third = (to.x - from.x) / 3;
    const leaving = from.y + (slope[index] ?? 0) / 3;
    const arriving = to.y - (slope[index + 1] ?? 0) / 3;
    const part = `C${from.x + third} ${leaving} ${to.x - third} ${arriving} ${to.x} ${to.y}`;
    from = to;
    return path + part;
  }, `M${start.x} ${start.y}`);
}
