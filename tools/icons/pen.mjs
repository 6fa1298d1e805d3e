import { at, clockwise, grown, inked, outside, parse, placed, write } from './geometry.mjs';

export const PEN = 1.6;
const AIR = 1.3;

// A drawing is the text of an SVG path, which is drawn as a line, or one of the shapes below, or a list of both.
const path = (d) => (typeof d === 'string' ? parse(d) : d);

/** An area of one colour, without an outline. */
export const solid = (d) => ({ area: write(clockwise(path(d))) });

/** An outline filled to its outer edge. Other drawings are cut out of it as lines. */
export const filled = (outline, ...cuts) => ({
  area: write([...grown(path(outline), PEN / 2), ...cuts.flatMap((d) => clockwise(typeof d === 'string' ? inked(parse(d), PEN) : path(d), false))]),
});

/** An area to cut out of a filled one. */
export const hole = (d) => parse(d);

export const dot = (x, y, r = 1.2) => solid(circle(x, y, r));

/** Lines with another width. */
export const thick = (width, d) => ({ line: d, width });

/** A fixed colour, or 'fill' or 'stroke' for shapes that follow only that one of the caller's colours. */
export const coloured = (colour, ...shapes) => shapes.flat(9).map((shape) => ({ ...(typeof shape === 'string' ? { line: shape } : shape), colour }));

/** An icon with its own canvas size. `loose` ones have no view box, so that they don't grow with the canvas. */
export const canvas = (width, height, shapes, { loose = false } = {}) => ({ size: [width, height], loose, shapes });

export const moved = (d, to) => write(placed(parse(d), to));

/** Lines on a larger canvas, for icons that are shown in their original size. */
export const enlarged = (size, lines) =>
  canvas(size, size, lines.map((d) => thick((PEN * size) / 24, moved(d, { scale: size / 24 }))));

// Shapes

export const circle = (x, y, r) => `M${x + r} ${y}A${r} ${r} 0 1 1 ${x - r} ${y}A${r} ${r} 0 1 1 ${x + r} ${y}Z`;

export const box = (x, y, width, height, r = 3) => polygon(`${x},${y} ${x + width},${y} ${x + width},${y + height} ${x},${y + height}`, r);

/** Straight lines between corners "x,y", rounded by `r`, or by a corner's own third number. */
export const polyline = (corners, r = 0) => rounded(corners, r, false);
export const polygon = (corners, r = 0) => rounded(corners, r, true);

function rounded(corners, r, closed) {
  const points = corners.trim().split(/\s+/).map((corner) => corner.split(',').map(Number));
  const n = points.length;
  let out = '';
  points.forEach(([x, y, own = r], i) => {
    const pen = out ? 'L' : 'M';
    if (!own || (!closed && (i === 0 || i === n - 1))) return (out += `${pen}${x} ${y}`);
    const [before, after] = [points[(i + n - 1) % n], points[(i + 1) % n]].map(([u, v]) => {
      const far = Math.hypot(u - x, v - y);
      return [(u - x) / far, (v - y) / far];
    });
    const half = Math.acos(before[0] * after[0] + before[1] * after[1]) / 2;
    const reach = own / Math.tan(half);
    const sweep = before[0] * after[1] - before[1] * after[0] < 0 ? 1 : 0;
    const end = ([dx, dy]) => `${(x + dx * reach).toFixed(4)} ${(y + dy * reach).toFixed(4)}`;
    out += `${pen}${end(before)}A${own} ${own} 0 0 ${sweep} ${end(after)}`;
  });
  return closed ? `${out}Z` : out;
}

// Small symbols

/** The small symbols in the lower right corner of icons. */
export const sign = {
  plus: 'M17.9 14.7v6.4M14.7 17.9h6.4',
  minus: 'M14.7 17.9h6.4',
  cross: 'M15.5 15.5l5 5M20.5 15.5l-5 5',
  tick: 'M14.4 18.2l2.4 2.4 4.6-4.8',
  out: 'M21.2 17.6h-6.8M17.1 14.9l-2.7 2.7 2.7 2.7',
  in: 'M14.4 17.6h6.8M18.5 14.9l2.7 2.7-2.7 2.7',
  up: 'M17.9 21.2v-6.6M15.2 17.3l2.7-2.7 2.7 2.7',
  down: 'M17.9 14.6v6.6M15.2 18.5l2.7 2.7 2.7-2.7',
  clock: `${circle(17.6, 17.6, 3.6)}M17.6 15.9v1.9l1.2.7`,
  lens: `${circle(17.2, 17.2, 2.8)}M19.3 19.3l2 2`,
  lock: `${box(14.6, 17.4, 6, 3.9, 1)}M16.1 17.4v-1.2a1.5 1.5 0 0 1 3 0v1.2`,
};

const room = PEN + AIR;
const trail = (mark) => parse(mark).flatMap(({ segments }) => segments.flatMap((s) => Array.from({ length: 33 }, (_, i) => at(s, i / 32))));
const joined = (lines) => parse([lines].flat().join(''));

/** Lines with a gap around another line, so that the two never touch. */
export function opened(lines, mark) {
  const points = trail(mark);
  const isInside = ([x, y]) => points.some(([u, v]) => Math.hypot(u - x, v - y) < room);
  return [write(outside(joined(lines), isInside)), mark];
}

/**
 * Lines with a small symbol in the lower right corner. Parts below or to the right of the symbol are removed too,
 * because only unrecognisable remains would be left.
 */
export function signed(lines, mark) {
  const points = trail(mark);
  const isInside = ([x, y]) => points.some(([u, v]) => Math.hypot(Math.max(0, u - x), Math.max(0, v - y)) < room);
  return [write(outside(joined(lines), isInside)), mark];
}
