// A shape is a list of rings, and a ring is a list of [x, y] points. Sides and gradients are calculated last, so shapes
// that have been rotated or scaled are still lit from the top right.

const STEPS = 20;

const between = (a, b, t) => a + (b - a) * t;

function bezier(points, t) {
  while (points.length > 1) points = points.slice(1).map((p, i) => [between(points[i][0], p[0], t), between(points[i][1], p[1], t)]);
  return points[0];
}

/** The points along an SVG path with absolute M, L, H, V, Q, C and Z commands. */
export function trace(d) {
  const rings = [];
  let ring;
  for (const [, command, rest] of d.matchAll(/([MLHVQCZ])([^MLHVQCZ]*)/g)) {
    const n = (rest.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    const last = ring?.at(-1);
    if (command === 'M') rings.push((ring = [[n[0], n[1]]]));
    else if (command === 'H') ring.push([n[0], last[1]]);
    else if (command === 'V') ring.push([last[0], n[0]]);
    else if (command === 'L') for (let i = 0; i < n.length; i += 2) ring.push([n[i], n[i + 1]]);
    else if (command !== 'Z') {
      const size = command === 'Q' ? 4 : 6;
      for (let i = 0; i < n.length; i += size) {
        const curve = [ring.at(-1)];
        for (let k = 0; k < size; k += 2) curve.push([n[i + k], n[i + k + 1]]);
        for (let step = 1; step <= STEPS; step++) ring.push(bezier(curve, step / STEPS));
      }
    }
  }
  return rings;
}

export function ellipse(x, y, rx, ry = rx) {
  const count = STEPS * 5;
  return [Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * 2 * Math.PI;
    return [x + rx * Math.cos(angle), y + ry * Math.sin(angle)];
  })];
}

/** A polygon with rounded corners. `radius` is one number, or one for each corner. */
export function polygon(corners, radius = 0) {
  const toward = (from, to, distance) => {
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
    const t = Math.min(distance / length, 0.5);
    return [between(from[0], to[0], t), between(from[1], to[1], t)];
  };
  return [corners.flatMap((corner, i) => {
    const r = Array.isArray(radius) ? radius[i] : radius;
    if (!r) return [corner];
    const start = toward(corner, corners.at(i - 1), r);
    const end = toward(corner, corners[(i + 1) % corners.length], r);
    // With 0.5523 of the distance to the corner, the curve at a right angle is a quarter circle.
    const pull = (p) => [between(p[0], corner[0], 0.5523), between(p[1], corner[1], 0.5523)];
    return Array.from({ length: STEPS + 1 }, (_, k) => bezier([start, pull(start), pull(end), end], k / STEPS));
  })];
}

/** The radii are in clockwise order from the top left corner. */
export const rect = (x, y, width, height, radius = 0) =>
  polygon([[x, y], [x + width, y], [x + width, y + height], [x, y + height]], radius);

export const diamond = (x, y, size) =>
  polygon([[x, y - size], [x + size, y], [x, y + size], [x - size, y]], size * 0.42);

const area = (ring) => ring.reduce((sum, [x, y], i) => {
  const [nextX, nextY] = ring[(i + 1) % ring.length];
  return sum + x * nextY - nextX * y;
}, 0);

const facing = (ring) => (area(ring) < 0 ? [...ring].reverse() : [...ring]);

/** The area that a shape covers while it is moved by `dx`, `dy`. All rings after the first are holes. */
export function sweep(rings, [dx, dy]) {
  const pushed = ([x, y]) => [x + dx, y + dy];
  const walls = rings.flatMap((ring) => ring.map((point, i) => {
    const next = ring[(i + 1) % ring.length];
    return facing([point, next, pushed(next), pushed(point)]);
  }));
  const ends = rings.map((ring, i) => (i ? facing(ring).reverse() : facing(ring)));
  return [...ends, ...ends.map((ring) => ring.map(pushed)), ...walls];
}
