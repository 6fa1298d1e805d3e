// SVG paths as lists of strokes. A stroke is a list of segments: line {a, b}, circular arc {c, r, from, turn} or curve
// {a, p, q, b}. Points are [x, y], y grows downwards, and a positive turn is clockwise.

const { abs, atan2, cos, hypot, min, max, PI, sin, sqrt, tan } = Math;
/**
 * With k = -1 this subtracts, which is how the code below gets the vector from one point to
 * another.
 */
const add = ([x, y], [u, v], k = 1) => [x + u * k, y + v * k];
/**
 * t is not limited to 0 to 1: mix(a, b, 2) is the reflection of a in b, which parse uses for
 * smooth curves.
 */
const mix = (a, b, t) => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];
const gap = (a, b) => hypot(a[0] - b[0], a[1] - b[1]);
/**
 * Needs a vector with a length; [0, 0] gives NaN.
 */
const unit = ([x, y]) => [x / hypot(x, y), y / hypot(x, y)];
const onCircle = (c, r, angle) => [c[0] + r * cos(angle), c[1] + r * sin(angle)];

const line = (a, b) => ({ a, b });
/**
 * The ends a and b are calculated and stored, so that other code can read them from every kind of
 * segment. They don't follow later changes to c, r, from or turn, so make a new arc instead of
 * changing one.
 */
const arc = (c, r, from, turn) => ({ c, r, from, turn, a: onCircle(c, r, from), b: onCircle(c, r, from + turn) });
const curve = (a, p, q, b) => ({ a, p, q, b });

/**
 * The point at t, from 0 at the start to 1 at the end. On a curve, found by repeated mixing, equal
 * steps of t are not equal distances.
 */
export function at(s, t) {
  if (s.c) return onCircle(s.c, s.r, s.from + s.turn * t);
  if (!s.p) return mix(s.a, s.b, t);
  const [ap, pq, qb] = [mix(s.a, s.p, t), mix(s.p, s.q, t), mix(s.q, s.b, t)];
  return mix(mix(ap, pq, t), mix(pq, qb, t), t);
}

/**
 * The piece between two values of t, as the same kind of segment. It keeps the direction, so from
 * must not be greater than to.
 */
function part(s, from, to) {
  if (s.c) return arc(s.c, s.r, s.from + s.turn * from, s.turn * (to - from));
  if (!s.p) return line(at(s, from), at(s, to));
  const [a, b] = [at(s, from), at(s, to)];
  // A third of the curve's derivative at t, times the share of the curve that is kept. That is the
  // length the handles of the shorter curve need to follow the same path.
  const arm = (t) => {
    const [ap, pq, qb] = [mix(s.a, s.p, t), mix(s.p, s.q, t), mix(s.q, s.b, t)];
    return add(mix(pq, qb, t), mix(ap, pq, t), -1).map((v) => v * (to - from));
  };
  return curve(a, add(a, arm(from)), add(b, arm(to), -1), b);
}

/**
 * The unit vector in the direction of travel at t. For an arc it is the tangent, reversed when the
 * turn is negative.
 */
function heading(s, t) {
  if (s.c) return [-sin(s.from + s.turn * t) * Math.sign(s.turn), cos(s.from + s.turn * t) * Math.sign(s.turn)];
  if (!s.p) return unit(add(s.b, s.a, -1));
  // Curves are measured between two points close to t, since a handle that lies on its end point
  // would give a derivative of zero there. The limits keep both points on the curve.
  const near = min(max(t, 0.001), 0.999);
  return unit(add(at(s, near + 0.001), at(s, near - 0.001), -1));
}

const turned = (s) =>
  s.c ? arc(s.c, s.r, s.from + s.turn, -s.turn) : s.p ? curve(s.b, s.q, s.p, s.a) : line(s.b, s.a);

/**
 * Both the order of the segments and each segment itself have to be reversed, or the ends would no
 * longer meet.
 */
const backwards = (stroke) => ({ closed: stroke.closed, segments: stroke.segments.map(turned).reverse() });

/**
 * Turns an arc with the end points of SVG notation into one with a centre. A circle stays one arc;
 * an ellipse becomes curves, because segments have only one radius.
 */
function arcBetween(a, b, rx, ry, large, sweep) {
  // An ellipse is calculated as a circle whose height is scaled.
  const k = ry / rx;
  const [u, v] = [[a[0], a[1] / k], [b[0], b[1] / k]];
  const half = gap(u, v) / 2;
  // As SVG demands, a radius too small to reach both points grows to half their distance.
  const r = max(rx, half);
  // Two circles go through both points, one centre on each side of the line between them. The
  // flags choose the side; max keeps rounding from giving the root of a negative number.
  const side = (large === sweep ? -1 : 1) * sqrt(max(0, r * r - half * half));
  const [dx, dy] = unit(add(v, u, -1));
  const c = add(mix(u, v, 0.5), [-dy * side, dx * side]);
  const from = atan2(u[1] - c[1], u[0] - c[0]);
  let turn = atan2(v[1] - c[1], v[0] - c[0]) - from;
  // The difference of two angles can have the wrong sign: from 3 to -3 is -6, but with sweep it
  // must be about 0.28.
  if (sweep && turn <= 0) turn += 2 * PI;
  if (!sweep && turn >= 0) turn -= 2 * PI;
  if (k === 1) return [arc(c, r, from, turn)];
  // At most a quarter turn for each curve, as longer ones would stray from the circle. The small
  // subtraction keeps a rounding error from adding a piece to an exact quarter.
  const pieces = Math.ceil(abs(turn) / (PI / 2) - 1e-6);
  const arm = (4 / 3) * tan(turn / pieces / 4) * r;
  return Array.from({ length: pieces }, (_, i) => {
    const [s, e] = [from + (turn * i) / pieces, from + (turn * (i + 1)) / pieces];
    const [p0, p3] = [onCircle(c, r, s), onCircle(c, r, e)];
    return curve(...[p0, add(p0, [-sin(s), cos(s)], arm), add(p3, [-sin(e), cos(e)], -arm), p3].map(([x, y]) => [x, y * k]));
  });
}

const ARGUMENTS = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, a: 7, z: 0 };

/**
 * Reads all path commands, relative and absolute, into strokes with absolute points. Every M
 * starts a new stroke, but it is only stored once something is drawn. Anything unreadable throws.
 */
export function parse(text) {
  const strokes = [];
  let here = [0, 0];
  let start = here;
  let handle;
  let segments;
  const to = (...more) => {
    segments.push(...more);
    here = more.at(-1).b;
  };
  for (const [, letter, rest] of text.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const kind = letter.toLowerCase();
    const numbers = [];
    // The two flags of an arc can be followed by the next number without a space.
    const pattern = /[-+]?(?:\d+\.?\d*|\.\d+)/y;
    for (let i = 0; i < rest.length; ) {
      if (/[\s,]/.test(rest[i])) i++;
      else if (kind === 'a' && [3, 4].includes(numbers.length % 7)) numbers.push(Number(rest[i++]));
      else {
        // The pattern is sticky, so it must match exactly at i. It also splits numbers without a
        // space: "1.3.8" gives 1.3 and .8.
        pattern.lastIndex = i;
        const found = pattern.exec(rest);
        if (!found) throw new Error(`No path: ${text}`);
        numbers.push(Number(found[0]));
        i = pattern.lastIndex;
      }
    }
    const count = ARGUMENTS[kind];
    // The numbers must fill whole repetitions of the command, at least one; z takes none.
    if (count === undefined || (count ? numbers.length % count || !numbers.length : numbers.length)) throw new Error(`No path: ${text}`);
    if (kind === 'z') {
      // The closing side becomes a real segment, so that offsets and areas see the whole outline.
      // If the pen is already back, a tiny extra line is left out.
      if (gap(here, start) > 0.005) to(line(here, start));
      strokes.at(-1).closed = true;
      // Drawing after z without a new M goes on from the start point, as a new stroke.
      here = start;
      segments = undefined;
      continue;
    }
    for (let i = 0; i < numbers.length; i += count) {
      const n = numbers.slice(i, i + count);
      // Lower case counts from the current point, taken anew for each repetition.
      const from = letter === kind ? here : [0, 0];
      const point = (j) => [from[0] + n[j], from[1] + n[j + 1]];
      // Only the first pair of M moves the pen. Further pairs fall through to the last branch and
      // become lines.
      if (kind === 'm' && i === 0) {
        here = start = point(0);
        segments = undefined;
        handle = undefined;
        continue;
      }
      if (!segments) strokes.push({ closed: false, segments: (segments = []) });
      // The last handle counts only for an s directly after c or s; any other drawing command
      // clears it.
      const before = handle;
      handle = undefined;
      if (kind === 'h') to(line(here, [from[0] + n[0], here[1]]));
      else if (kind === 'v') to(line(here, [here[0], from[1] + n[0]]));
      else if (kind === 'c') to(curve(here, point(0), (handle = point(2)), point(4)));
      else if (kind === 's') to(curve(here, before ? mix(before, here, 2) : here, (handle = point(0)), point(2)));
      else if (kind === 'q') to(curve(here, mix(here, point(0), 2 / 3), mix(point(2), point(0), 2 / 3), point(2)));
      else if (kind === 'a') to(...arcBetween(here, point(5), n[0], n[1], n[3], n[4]));
      else to(line(here, point(0)));
    }
  }
  return strokes;
}

/**
 * Two decimals at most and no zero before the point: 0.456 becomes .46 and -0.5 becomes -.5.
 */
const short = (value) => {
  const text = String(Math.round(value * 100) / 100 || 0);
  return text.replace(/^(-?)0\./, '$1.');
};

/**
 * The counterpart of parse: each stroke starts with an absolute M and continues with relative
 * steps, so written paths can be joined end to end.
 */
export function write(strokes) {
  let here = [0, 0];
  let out = '';
  const put = (letter, ...values) => {
    const texts = values.map(short);
    // A space is left out where the next number shows its own start: 1.5 and .5 become "1.5.5",
    // but 3 and .5 need "3 .5".
    out += letter + texts.map((t, i) => (i && !t.startsWith('-') && !(t.startsWith('.') && texts[i - 1].includes('.')) ? ` ${t}` : t)).join('');
  };
  // Measured from the rounded pen position, not from the exact end of the segment before, so that
  // rounding errors don't add up along the stroke.
  const from = (p) => [p[0] - here[0], p[1] - here[1]].map((v) => Math.round(v * 100) / 100);
  const move = (step) => (here = add(here, step));
  for (const { closed, segments } of strokes) {
    const start = (here = segments[0].a.map((v) => Math.round(v * 100) / 100));
    put('M', ...start);
    segments.forEach((s, i) => {
      const step = from(s.b);
      // If the last segment of a closed stroke is a line, z draws it.
      const last = closed && i === segments.length - 1;
      if (s.c) {
        // SVG draws nothing for an arc that ends where it starts, so a full circle is written as
        // two halves.
        const full = abs(s.turn) > 1.99 * PI;
        for (const piece of full ? [part(s, 0, 0.5), part(s, 0.5, 1)] : [s]) {
          const hop = from(piece.b);
          const flags = `${short(s.r)} ${short(s.r)} 0 ${abs(piece.turn) > PI + 1e-6 ? 1 : 0} ${s.turn > 0 ? 1 : 0}`;
          out += `a${flags}${hop.map((v) => (v < 0 ? '' : ' ') + short(v)).join('')}`;
          move(hop);
        }
      } else if (s.p) {
        put('c', ...from(s.p), ...from(s.q), ...step);
        move(step);
      } else if (!last && (step[0] || step[1])) {
        if (!step[1]) put('h', step[0]);
        else if (!step[0]) put('v', step[1]);
        else put('l', ...step);
        move(step);
      }
    });
    if (closed) out += 'z';
  }
  return out;
}

/** The same shape in another place: scaled, rotated by degrees and mirrored around the origin, then moved. */
export function placed(strokes, { x = 0, y = 0, scale = 1, turn = 0, mirror = false }) {
  const angle = (turn * PI) / 180;
  const point = ([u, v]) => {
    // Mirroring turns u into -u. An arc then starts at PI minus its old angle and turns the other
    // way.
    const [p, q] = [(mirror ? -u : u) * scale, v * scale];
    return [x + p * cos(angle) - q * sin(angle), y + p * sin(angle) + q * cos(angle)];
  };
  const segment = (s) => {
    if (s.c) return arc(point(s.c), s.r * scale, (mirror ? PI - s.from : s.from) + angle, mirror ? -s.turn : s.turn);
    return s.p ? curve(point(s.a), point(s.p), point(s.q), point(s.b)) : line(point(s.a), point(s.b));
  };
  return strokes.map(({ closed, segments }) => ({ closed, segments: segments.map(segment) }));
}

/**
 * The sum of 16 chords, close enough to tell crumbs from real lines.
 */
const length = (s) => {
  let sum = 0;
  for (let i = 0; i < 16; i++) sum += gap(at(s, i / 16), at(s, (i + 1) / 16));
  return sum;
};

/** The parts of the strokes that lie outside a region. Remains that are shorter than `crumb` are dropped. */
export function outside(strokes, isInside, crumb = 1) {
  // Halves the interval 20 times to find where the stroke crosses the edge. Its two ends must lie
  // on different sides.
  const border = (s, from, to) => {
    const first = isInside(at(s, from));
    for (let i = 0; i < 20; i++) {
      const middle = (from + to) / 2;
      if (isInside(at(s, middle)) === first) from = middle;
      else to = middle;
    }
    return (from + to) / 2;
  };
  return strokes.flatMap((stroke) => {
    const runs = [];
    let run;
    let cut = false;
    for (const s of stroke.segments) {
      let from = 0;
      // A crossing is noticed only between samples, so a part inside the region that falls between
      // two of them is missed.
      const steps = 64;
      for (let i = 0; i <= steps; i++) {
        const inside = isInside(at(s, i / steps));
        if (inside && run) {
          const end = i ? border(s, (i - 1) / steps, i / steps) : 0;
          if (end > from) run.push(part(s, from, end));
          run = undefined;
        } else if (!inside && !run) {
          from = i ? border(s, (i - 1) / steps, i / steps) : 0;
          runs.push((run = []));
        }
        cut ||= inside;
      }
      // A run stays open across segments, so a line that bends outside the region remains one
      // stroke.
      if (run) run.push(from ? part(s, from, 1) : s);
    }
    if (!cut) return [stroke];
    // The start of a closed stroke is an arbitrary point. If it lies outside, the last run leads
    // into the first and the two are joined. There are at least two here, since the stroke was cut
    // in between.
    if (stroke.closed && run && !isInside(stroke.segments[0].a)) runs[0].unshift(...runs.pop());
    return runs
      .map((segments) => ({ closed: false, segments: segments.filter((s) => length(s) > 0.01) }))
      .filter(({ segments }) => segments.reduce((sum, s) => sum + length(s), 0) > crumb);
  });
}

/**
 * One segment shifted to the left of its direction, as a list. An arc with a positive turn has its
 * centre on the right, so radius 3 becomes 4 at distance 1 and 2 at distance -1.
 */
function beside(s, distance) {
  const shift = (t) => {
    const [dx, dy] = heading(s, t);
    return add(at(s, t), [dy * distance, -dx * distance]);
  };
  if (s.c) return [arc(s.c, s.r + distance * Math.sign(s.turn), s.from, s.turn)];
  if (!s.p) return [line(shift(0), shift(1))];
  // A shifted curve is not exactly a curve of the same kind, so it is approached in four pieces,
  // their handles scaled by how much the chord has grown or shrunk.
  const pieces = 4;
  return Array.from({ length: pieces }, (_, i) => {
    const [from, to] = [i / pieces, (i + 1) / pieces];
    const piece = part(s, from, to);
    const [a, b] = [shift(from), shift(to)];
    const k = gap(a, b) / gap(piece.a, piece.b);
    return curve(a, add(a, add(piece.p, piece.a, -1), k), add(b, add(piece.q, piece.b, -1), k), b);
  });
}

/**
 * Where two segments meet, as t on each, or undefined. Both are compared as 48 chords. The search
 * runs from the end of s and the start of t, so it finds the crossing nearest to their common
 * corner. Parallel chords divide by zero and fail the test.
 */
function crossing(s, t) {
  const steps = 48;
  for (let i = steps; i > 0; i--)
    for (let j = 0; j < steps; j++) {
      const [a, b, c, d] = [at(s, (i - 1) / steps), at(s, i / steps), at(t, j / steps), at(t, (j + 1) / steps)];
      const [r, q, w] = [add(b, a, -1), add(d, c, -1), add(c, a, -1)];
      const turn = r[0] * q[1] - r[1] * q[0];
      const u = (w[0] * q[1] - w[1] * q[0]) / turn;
      const v = (w[0] * r[1] - w[1] * r[0]) / turn;
      if (u >= 0 && u <= 1 && v >= 0 && v <= 1) return [(i - 1 + u) / steps, (j + v) / steps];
    }
}

/** A line parallel to a stroke, on its left for a positive distance, with round outer corners. */
function parallel({ closed, segments }, distance) {
  const out = [];
  // Connects the last piece to the next and returns the next one, perhaps shortened. On the inside
  // of a corner the pieces cross and both are cut there; on the outside they leave a gap, which an
  // arc around the corner fills.
  const join = (next, corner) => {
    const last = out.at(-1);
    if (gap(last.b, next.a) < 0.01) return next;
    const meet = crossing(last, next);
    if (meet) {
      out[out.length - 1] = part(last, 0, meet[0]);
      return part(next, meet[1], 1);
    }
    const from = atan2(last.b[1] - corner[1], last.b[0] - corner[0]);
    let turn = atan2(next.a[1] - corner[1], next.a[0] - corner[0]) - from;
    // Brings the turn between -PI and PI, so the arc takes the short way round.
    while (turn > PI) turn -= 2 * PI;
    while (turn < -PI) turn += 2 * PI;
    out.push(arc(corner, abs(distance), from, turn));
    return next;
  };
  for (const s of segments) {
    const [first, ...rest] = beside(s, distance);
    out.push(out.length ? join(first, s.a) : first, ...rest);
  }
  // The last piece also has to meet the first, which is replaced by its shortened form.
  if (closed) out[0] = join(out[0], segments[0].a);
  return { closed, segments: out };
}

/**
 * Twice the enclosed area, with its sign. As y grows downwards, a positive sum means clockwise:
 * the square 0,0 1,0 1,1 0,1 gives 2.
 */
const isClockwise = ({ segments }) => {
  let area = 0;
  for (const s of segments)
    for (let i = 0; i < 16; i++) {
      const [a, b] = [at(s, i / 16), at(s, (i + 1) / 16)];
      area += a[0] * b[1] - b[0] * a[1];
    }
  return area > 0;
};

export const clockwise = (strokes, wanted = true) => strokes.map((s) => (isClockwise(s) === wanted ? s : backwards(s)));

/** Closed shapes, enlarged on every side by the same distance. */
export const grown = (strokes, by) => clockwise(strokes).map((stroke) => parallel(stroke, by));

/** The area that a round pen covers when it draws the strokes. */
export function inked(strokes, width) {
  const r = width / 2;
  return strokes.flatMap((stroke) => {
    const [left, right] = [parallel(stroke, r), backwards(parallel(stroke, -r))];
    if (stroke.closed) {
      // The left of a clockwise stroke is outside. The two outlines run in opposite directions, so
      // that the inner one becomes a hole when filled by the nonzero rule.
      const [inner, outer] = isClockwise(stroke) ? [right, left] : [left, right];
      return [...clockwise([outer]), ...clockwise([inner], false)];
    }
    // Half a turn clockwise from the left side leads around the tip to the right side, at both
    // ends of the stroke.
    const cap = (centre, from) => arc(centre, r, atan2(from[1] - centre[1], from[0] - centre[0]), PI);
    const end = stroke.segments.at(-1).b;
    const start = stroke.segments[0].a;
    return [{ closed: true, segments: [...left.segments, cap(end, left.segments.at(-1).b), ...right.segments, cap(start, right.segments.at(-1).b)] }];
  });
}
