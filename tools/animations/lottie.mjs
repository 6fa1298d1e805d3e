// Writes animations in the Lottie format from shapes, paints and movements. It uses only what every player renders in
// the same way: no expressions, images, effects or text. Android applies the opacity of a group to each shape in it, so
// a group of overlapping shapes appears and disappears by its size or position, and only single shapes fade.

/** How a value moves towards a keyframe: the easing as a cubic Bézier curve [x1, y1, x2, y2]. */
export const linear = [0.333, 0.333, 0.667, 0.667];
export const glide = [0.42, 0, 0.38, 1];
export const arrive = [0.16, 0.7, 0.3, 1];
export const leave = [0.6, 0, 0.85, 0.4];

class Keys {
  constructor(frames) {
    this.frames = frames;
  }
}

/** A value that changes over time: keyframes of [frame, value, easing]. */
export const keys = (...frames) => new Keys(frames);

/** The same movement some frames later. */
export const later = (frames, value) =>
  value instanceof Keys ? new Keys(value.frames.map(([frame, ...rest]) => [frame + frames, ...rest])) : value;

const asList = (value) => (Array.isArray(value) ? value : [value]);

function property(value, convert = (plain) => plain) {
  if (!(value instanceof Keys)) return { a: 0, k: convert(value) };
  const k = value.frames.map(([t, at], index) => {
    const next = value.frames[index + 1];
    const key = { t, s: asList(convert(at)) };
    if (!next) return key;
    const [x1, y1, x2, y2] = next[2] ?? glide;
    return { ...key, o: { x: [x1], y: [y1] }, i: { x: [x2], y: [y2] } };
  });
  return { a: 1, k };
}

const percent = (value) => (Array.isArray(value) ? value.map((part) => part * 100) : [value * 100, value * 100]);

/**
 * A transform around the point `about`, moved by `move`. Scale and opacity are fractions of 1, `turn` is in degrees.
 */
function transform({ about = [0, 0], move = [0, 0], scale = 1, turn = 0, opacity = 1 }) {
  return {
    a: property(about),
    p: property(move, ([x, y]) => [about[0] + x, about[1] + y]),
    s: property(scale, percent),
    r: property(turn),
    o: property(opacity, (part) => part * 100),
  };
}

const rgb = (hex) => [1, 3, 5].map((at) => Math.round((parseInt(hex.slice(at, at + 2), 16) / 255) * 1000) / 1000);

export const fill = (colour, opacity = 1) => ({
  ty: 'fl',
  c: property(colour, (hex) => [...rgb(hex), 1]),
  o: property(opacity, (part) => part * 100),
  r: 1,
});

export const stroke = (colour, width, opacity = 1) => ({
  ty: 'st',
  c: property(colour, (hex) => [...rgb(hex), 1]),
  o: property(opacity, (part) => part * 100),
  w: property(width),
  lc: 2,
  lj: 2,
});

const stops = (colours) => {
  const { length } = colours instanceof Keys ? colours.frames[0][1] : colours;
  return { p: length, k: property(colours, (list) => list.flatMap((hex, index) => [index / (length - 1), ...rgb(hex)])) };
};

/** A linear gradient between two points. */
export const shade = (from, to, colours) => ({
  ty: 'gf',
  t: 1,
  s: property(from),
  e: property(to),
  g: stops(colours),
  o: property(1, () => 100),
  r: 1,
});

/** A radial gradient from its centre to a point on its edge. */
export const glow = (middle, rim, colours) => ({ ...shade(middle, rim, colours), t: 2, h: property(0), a: property(0) });

/** Shows only a part of the outlines before it. Start and end are between 0 and 1, `offset` is in degrees. */
export const trim = (start, end, offset = 0) => ({
  ty: 'tm',
  s: property(start, (part) => part * 100),
  e: property(end, (part) => part * 100),
  o: property(offset),
  m: 1,
});

const outline = (shape) => {
  if (shape instanceof Keys || shape.v) return { ty: 'sh', ks: property(shape) };
  if (shape.oval) return { ty: 'el', p: property(shape.oval.middle), s: property(shape.oval.size) };
  return { ty: 'rc', p: property(shape.box.middle), s: property(shape.box.size), r: property(shape.box.radius) };
};

/** One shape, or several that are filled as one, with its paint: a fill or a stroke, and if needed a trim before it. */
export const draw = (shapes, paint, placing = {}) => ({
  ty: 'gr',
  it: [...asList(shapes).map(outline), ...asList(paint), { ty: 'tr', ...transform(placing) }],
});

/** Things that move together. The first is at the back. */
export const group = (things, placing = {}) => ({
  ty: 'gr',
  it: [...things.flat().reverse(), { ty: 'tr', ...transform(placing) }],
});

/** A layer of things, the first at the back. It is visible between the frames `from` and `to`. */
export const layer = (name, things, { from = 0, to, ...placing } = {}) => ({
  nm: name,
  ty: 4,
  from,
  to,
  ks: transform(placing),
  shapes: things.flat().reverse(),
});

/** An animation of layers, the first at the back. */
export function animation({ size: [w, h], rate, frames, version = '5.7.4' }, layers) {
  return {
    v: version,
    fr: rate,
    ip: 0,
    op: frames,
    w,
    h,
    ddd: 0,
    assets: [],
    layers: layers
      .flat()
      .reverse()
      .map(({ from, to = frames, ...rest }, index) => ({
        ddd: 0,
        ind: index + 1,
        ...rest,
        ip: from,
        op: to,
        st: 0,
        bm: 0,
        sr: 1,
      })),
  };
}

/** The contents of an animation's file. */
export const written = (data) =>
  `${JSON.stringify(data, (_, value) => (typeof value === 'number' ? Math.round(value * 1000) / 1000 : value))}\n`;
