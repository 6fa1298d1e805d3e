// Outlines: closed and open paths, which are then filled or stroked.

const radians = (degrees) => (degrees * Math.PI) / 180;

export const circle = (x, y, radius) => ({ oval: { middle: [x, y], size: [radius * 2, radius * 2] } });
/** An ellipse, whose size can be animated. */
export const oval = (x, y, size) => ({ oval: { middle: [x, y], size } });

/** A rounded box, given by its centre. Centre, size and radius can be animated. */
export const box = (middle, size, radius) => ({ box: { middle, size, radius } });

/**
 * A path of arcs [x, y, radius, from, to], joined by straight lines. Angles are in degrees,
 * clockwise from the right; an arc spans 90 degrees at most.
 */
export function arcs(parts, closed = true) {
  const path = { v: [], i: [], o: [], c: closed };
  for (const [x, y, radius, from, to] of parts) {
    const reach = (4 / 3) * Math.tan(radians(to - from) / 4) * radius;
    for (const angle of [from, to]) {
      const [cos, sin] = [Math.cos(radians(angle)), Math.sin(radians(angle))];
      path.v.push([x + radius * cos, y + radius * sin]);
      path.o.push(angle === from ? [-reach * sin, reach * cos] : [0, 0]);
      path.i.push(angle === to ? [reach * sin, -reach * cos] : [0, 0]);
    }
  }
  return path;
}

/** An arc of any length, for strokes. */
export function arc(x, y, radius, from, to) {
  const steps = Math.ceil(Math.abs(to - from) / 90);
  const at = (step) => from + ((to - from) * step) / steps;
  return arcs(
    Array.from({ length: steps }, (_, step) => [x, y, radius, at(step), at(step + 1)]),
    false,
  );
}

/** An open path through points, its corners rounded by `radius`. */
export const line = (points, radius = 0) => rounded(points, radius, false);

/** A closed shape through points, its corners rounded by `radius`. */
export const soft = (points, radius) => rounded(points, radius, true);

function rounded(points, radius, closed) {
  const path = { v: [], i: [], o: [], c: closed };
  const add = (vertex, into = [0, 0], out = [0, 0]) => {
    path.v.push(vertex);
    path.i.push(into);
    path.o.push(out);
  };
  points.forEach(([x, y], index) => {
    const before = points[index - 1] ?? (closed && points.at(-1));
    const after = points[index + 1] ?? (closed && points[0]);
    if (!before || !after || !radius) return add([x, y]);
    const towards = ([px, py]) => [(px - x) / Math.hypot(px - x, py - y), (py - y) / Math.hypot(px - x, py - y)];
    const [[bx, by], [ax, ay]] = [towards(before), towards(after)];
    const half = Math.acos(Math.max(-1, Math.min(1, bx * ax + by * ay))) / 2;
    const cut = radius / Math.tan(half);
    const reach = (4 / 3) * Math.tan((Math.PI - 2 * half) / 4) * radius;
    add([x + bx * cut, y + by * cut], [0, 0], [-bx * reach, -by * reach]);
    add([x + ax * cut, y + ay * cut], [-ax * reach, -ay * reach]);
  });
  return path;
}

/** A rounded diamond, `size` from corner to corner: the dots of the app's logo, and confetti. */
export const diamond = (x, y, size) => {
  const half = size * 0.58;
  return soft(
    [
      [x, y - half],
      [x + half, y],
      [x, y + half],
      [x - half, y],
    ],
    size * 0.13,
  );
};

/** Reads a curved outline from an SVG path with absolute M, L, C and Z commands. */
export function curve(text) {
  const path = { v: [], i: [], o: [], c: false };
  for (const [, command, rest] of text.matchAll(/([MLCZ])([^MLCZ]*)/g)) {
    const numbers = rest
      .trim()
      .split(/[\s,]+/)
      .filter(Boolean)
      .map(Number);
    if (command === 'Z') path.c = true;
    const size = command === 'C' ? 6 : 2;
    for (let at = 0; at < numbers.length; at += size) {
      const [x, y] = numbers.slice(at + size - 2, at + size);
      const last = path.v.length - 1;
      if (command === 'C') path.o[last] = [numbers[at] - path.v[last][0], numbers[at + 1] - path.v[last][1]];
      path.v.push([x, y]);
      path.i.push(command === 'C' ? [numbers[at + 2] - x, numbers[at + 3] - y] : [0, 0]);
      path.o.push([0, 0]);
    }
  }
  const [first, last] = [path.v[0], path.v.at(-1)];
  if (path.c && path.v.length > 1 && first[0] === last[0] && first[1] === last[1]) {
    path.i[0] = path.i.pop();
    path.v.pop();
    path.o.pop();
  }
  return path;
}

/** The side is smaller than its box by this much, so that its colour doesn't show at the edges. */
const HAIR = 0.4;

/**
 * The outline of a rounded box together with its side, which is visible by `depth` [across, down] at the lower left.
 * Boxes of any size have the same number of points, so one can be animated into another.
 */
export function solid([x, y], size, corner, [across, down]) {
  const [width, height] = size.map((length) => length - 2 * HAIR);
  const radius = corner - HAIR;
  const [l, r, t, b] = [x - width / 2 + radius, x + width / 2 - radius, y - height / 2 + radius, y + height / 2 - radius];
  const edge = 180 + (Math.atan2(across, down) * 180) / Math.PI;
  return arcs([
    [l, t, radius, edge, 270],
    [r, t, radius, 270, 360],
    [r, b, radius, 0, edge - 180],
    [r - across, b + down, radius, edge - 180, 90],
    [l - across, b + down, radius, 90, 180],
    [l - across, t + down, radius, 180, edge],
  ]);
}

/**
 * The outline of a stroke with round ends along arcs that touch each other, given as for `arcs`. An arc of length 0 is
 * a point on a straight part.
 */
export function ribbon(parts, width) {
  const way = ([, , , from, to]) => (to >= from ? 1 : -1);
  const beside = (side) => parts.map((part) => [part[0], part[1], part[2] + (side * way(part) * width) / 2, part[3], part[4]]);
  const cap = ([x, y, radius, , angle], heading) => {
    const [endX, endY] = [x + radius * Math.cos(radians(angle)), y + radius * Math.sin(radians(angle))];
    return [heading - 90, heading].map((from) => [endX, endY, width / 2, from, from + 90]);
  };
  const back = ([x, y, radius, from, to]) => [x, y, radius, to, from];
  const [first, last] = [parts[0], parts.at(-1)];
  return arcs([
    ...beside(1),
    ...cap(last, last[4] + 90 * way(last)),
    ...beside(-1).reverse().map(back),
    ...cap(back(first), first[3] - 90 * way(first)),
  ]);
}
