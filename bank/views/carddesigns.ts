/** The fronts of the cards that can be ordered, as SVG of 448 × 288. */

const [WIDTH, HEIGHT] = [448, 288];
const GOLD = '#f3af31';

/**
 * `x` and `y` are in the units of the card, and `size` is a scale factor. The drawings reach about
 * 1 from the origin, so a moon of size 34 has a radius of 34 units. Without a colour, `scatter`
 * uses white.
 */
type Spot = [x: number, y: number, size: number, color?: string];

const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

const fill = (path: string, color: string, opacity = 1) => `<path d="${path}" fill="${color}" opacity="${opacity}"/>`;

/**
 * The fill has to be none, because SVG otherwise fills even an open path with black. The width
 * scales with the group around it: 0.05 in a balloon of size 44 gives a string 2.2 units wide.
 */
const line = (path: string, color: string, width: number, opacity = 1) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}"/>`;

/**
 * Path data for a circle: two half arcs, from its leftmost point and back, because a single arc
 * that ends where it starts isn't drawn. As plain path data it can be joined to other commands, as
 * the pitch does for its centre circle.
 */
const round = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`;

const box = (x: number, y: number, width: number, height: number, corner: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" fill="${color}"/>`;

/** Repeats a drawing at several spots. `draw` draws it around the origin, at a scale of 1. */
const scatter = (draw: (color: string) => string, spots: Spot[], opacity = 1) =>
  spots
    .map(
      ([x, y, size, color = '#fff']) =>
        `<g transform="translate(${x} ${y}) scale(${size})" opacity="${opacity}">${draw(color)}</g>`,
    )
    .join('');

const diamond = (color: string) => `<g transform="rotate(45)">${box(-1, -1, 2, 2, 0.5, color)}</g>`;
const spark = (color: string) => fill('M0-1Q.15-.15 1 0Q.15.15 0 1Q-.15.15-1 0Q-.15-.15 0-1', color);
const heart = (color: string) => fill('M0 .9C-1.7-.2-.8-1.4 0-.55C.8-1.4 1.7-.2 0 .9', color);
/**
 * The large arc is the outer edge. The smaller one runs back through the disc to the starting
 * point, which leaves a crescent open to the upper right.
 */
const moon = (color: string) => fill('M.25-1A1 1 0 1 0 1 .35A.82.82 0 0 1 .25-1', color);
const cloud = (color: string) =>
  fill('M-1 .5a.4.4 0 0 1 0-.8a.62.62 0 0 1 1.2-.2a.5.5 0 0 1 .75.3a.35.35 0 0 1 0 .7z', color);
/**
 * Two squares, one of them turned by 45°, make a star with eight points. `scatter` sets the
 * opacity on the group around both, so their overlap doesn't look denser.
 */
const tile = (color: string) =>
  `${box(-1, -1, 2, 2, 0.1, color)}<g transform="rotate(45)">${box(-1, -1, 2, 2, 0.1, color)}</g>`;
/**
 * The string is drawn first, so that the knot of the body covers its upper end. It ends at y = 5,
 * which for the balloons below is past the lower edge of the card, where the clip path of `face`
 * cuts it off.
 */
const balloon = (color: string) =>
  line('M0 1.2q-.35 1 0 1.8t0 2', '#fff', 0.05) +
  fill('M0 1.15C-1.4.5-1.2-1.1 0-1.1S1.4.5 0 1.15l.14.2h-.28z', color) +
  line('M.25-.8q.4.12.45.55', '#fff', 0.1, 0.7);
const blossom = (color: string) =>
  times(5, (index) => `<g transform="rotate(${index * 72})">${fill(round(0, -0.6, 0.45), color)}</g>`) +
  fill(round(0, 0, 0.25), GOLD);
/**
 * The base of the crown lies inside the disc, so the two join without a gap.
 */
const pomegranate = (color: string) =>
  fill('M-.25-.9l-.12-.45.25.15.12-.25.12.25.25-.15-.12.45z', color) +
  fill(round(0, 0, 1), color) +
  line('M.3-.68q.35.15.42.5', '#fff', 0.09, 0.6);

// prettier-ignore
const CONFETTI: Spot[] = [[44, 52, 6], [104, 30, 4], [70, 150, 5], [34, 236, 4], [168, 64, 5], [286, 34, 4], [330, 108, 5], [410, 138, 4], [384, 236, 6], [236, 20, 3]];

const MARK =
  line('M380 46q18 24 36 0', '#fff', 6) +
  scatter(diamond, [
    [391, 33, 4],
    [405, 33, 4],
  ]);
const CHIP = box(40, 108, 58, 44, 9, '#f6d58a') + line('M40 123h18v14h-18M98 123h-18v14h18M69 108v44', '#d98f12', 1.5);

/**
 * The gradient runs from light in the upper right to dark in the lower left. The drawings are
 * painted in the order of the arguments, with the mark above them, and the clip path cuts whatever
 * passes the rounded edge. The ids `g` and `c` are the same in every face, so each SVG must stay a
 * document of its own.
 */
const face = (light: string, dark: string, ...drawings: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">` +
  `<linearGradient id="g" x1="1" x2="0" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>` +
  `<clipPath id="c">${box(0, 0, WIDTH, HEIGHT, 24, '#000')}</clipPath>` +
  `<g clip-path="url(#c)">${box(0, 0, WIDTH, HEIGHT, 0, 'url(#g)')}${drawings.join('')}${MARK}</g></svg>`;

/**
 * The radii grow from 44 to 224 while the opacity falls from 0.9 to 0.18.
 */
const rings = (x: number, y: number, color: string) =>
  times(7, (index) => line(round(x, y, 44 + index * 30), color, 2.5, 0.9 - index * 0.12));

/**
 * The order of the arguments is the order of the layers. In `tiles`, index 7 is column 1 of row 1,
 * so its star is at (230, 174) with an opacity of 0.1; the gold diamonds are shifted by 31, half a
 * step, into the gaps between four stars. In `rainbow`, the clouds come after the bands to hide
 * their ends at y = 216. A key is also part of the picture's file name, so renaming it changes the
 * path.
 */
const CARD_FACES = {
  smile: face(
    '#2cc98a',
    '#007834',
    line('M130 150q130 190 290 0', '#fff', 40, 0.2),
    scatter(
      diamond,
      [
        [236, 96, 24],
        [316, 96, 24],
      ],
      0.2,
    ),
    CHIP,
  ),
  night: face(
    '#2b4c8c',
    '#0b1633',
    scatter(
      spark,
      CONFETTI.map(([x, y, size]) => [x + 14, y * 0.7, size * 1.3]),
      0.8,
    ),
    scatter(moon, [[262, 84, 34, GOLD]]),
    fill('M0 288l120-84 60 36 110-92 158 116v24z', '#3d5fa3'),
    fill('M290 148l-43 36 26-6 15 14 16-14 34 5z', '#fff', 0.9),
    fill('M0 250q110-36 230 4t218-14v48H0z', '#0b1633'),
    CHIP,
  ),
  tiles: face(
    '#22b8c4',
    '#0b5c8a',
    times(24, (index) =>
      scatter(tile, [[168 + (index % 6) * 62, 112 + Math.floor(index / 6) * 62, 22]], 0.06 + (index % 6) * 0.04),
    ),
    times(15, (index) => scatter(diamond, [[199 + (index % 5) * 62, 143 + Math.floor(index / 5) * 62, 5, GOLD]])),
    CHIP,
  ),
  desert: face(
    '#f7b955',
    '#e2604a',
    fill(round(280, 150, 56), '#fff', 0.75),
    fill('M0 210q120-70 250-20t198-30v128H0z', '#d1543f'),
    fill('M0 200q140 60 270 26t178 4v58H0z', '#a83a3a'),
    fill('M0 268q150-44 290-6t158 0v26H0z', '#6e2637'),
    CHIP,
  ),
  branded: face('#3a3d42', '#0d0e10', rings(350, 230, GOLD), scatter(diamond, [[350, 230, 14, GOLD]]), CHIP),
  pitch: face(
    '#e5484d',
    '#8a1424',
    times(4, (index) => fill(`M${index * 112} 0h56v288h-56z`, '#fff', 0.06)),
    line(`M224 0v288${round(224, 144, 52)}M448 84h-64v120h64M384 118a32 32 0 0 0 0 52`, '#fff', 3, 0.55),
    fill(round(224, 144, 7), '#fff'),
    CHIP,
  ),
  credit: face('#f6c75e', '#b9770e', rings(350, 230, '#fff'), CHIP),
  virtual: face('#b8bcc2', '#65676a', rings(100, 230, '#fff')),

  balloons: face(
    '#7cc7ff',
    '#3f6fe0',
    scatter(diamond, CONFETTI, 0.7),
    scatter(balloon, [
      [150, 130, 44, '#ff7a90'],
      [300, 136, 42, '#2cc98a'],
      [226, 104, 54, GOLD],
    ]),
  ),
  cake: face(
    '#b48cf2',
    '#6a3fc8',
    scatter(diamond, CONFETTI, 0.7),
    box(134, 176, 180, 72, 14, '#ff9db0'),
    box(160, 124, 128, 56, 12, '#ffd9e0'),
    line('M146 200q13 16 26 0t26 0t26 0t26 0t26 0t26 0M108 250h232', '#fff', 8),
    times(3, (index) => box(188 + index * 32, 92, 8, 34, 3, '#fff')),
    times(3, (index) => fill(`M${192 + index * 32} 62q16 22 0 25q-16-3 0-25`, GOLD)),
  ),
  hearts: face(
    '#ff8a9b',
    '#d42a55',
    scatter(
      heart,
      CONFETTI.map(([x, y, size]) => [x, y, size * 2.4]),
      0.35,
    ),
    scatter(heart, [
      [204, 150, 82],
      [286, 196, 44, GOLD],
    ]),
  ),
  together: face(
    '#8e2c6b',
    '#3c1240',
    scatter(spark, CONFETTI, 0.8),
    line('M-10 236q130 10 234-26c96-52 56-140 0-92c-56-48-96 40 0 92q104 36 234 26', GOLD, 6),
    scatter(heart, [[224, 156, 20, '#ff8a9b']]),
  ),
  rainbow: face(
    '#a5e3f7',
    '#58b4e6',
    ...['#ff8a9b', '#ffd166', '#2cc98a', '#8f7df0'].map((color, index) =>
      line(`M${104 + index * 20} 216a1 1 0 0 1 ${240 - index * 40} 0`, color, 20),
    ),
    scatter(cloud, [
      [134, 216, 58],
      [322, 216, 58],
      [66, 66, 26],
    ]),
  ),
  lullaby: face(
    '#8f9cf5',
    '#4a4fb8',
    scatter(
      spark,
      CONFETTI.map(([x, y, size]) => [x, y, size * 2]),
      0.85,
    ),
    scatter(moon, [[220, 134, 70, '#ffe29a']]),
    scatter(cloud, [
      [270, 204, 54],
      [142, 214, 34],
    ]),
  ),
  spring: face(
    '#5fd6a4',
    '#00913e',
    line('M-10 260q130-30 210-100t170-50M130 212q60 20 140 6M200 160q-20-50 0-92', '#04562a', 7),
    scatter(blossom, [
      [96, 222, 24],
      [196, 164, 36, '#ffd9e0'],
      [200, 68, 24],
      [276, 216, 27],
      [284, 114, 22],
      [364, 114, 26, '#ffd9e0'],
      [70, 90, 11],
      [380, 226, 12],
    ]),
  ),
  yalda: face(
    '#14684a',
    '#06281e',
    scatter(spark, CONFETTI, 0.8),
    fill('M96 132a100 100 0 0 0 200 0z', '#2cc98a'),
    fill('M107 132a89 89 0 0 0 178 0z', '#fff'),
    fill('M114 132a82 82 0 0 0 164 0z', '#f0505e'),
    scatter(diamond, [
      [150, 156, 4, '#3c1240'],
      [178, 180, 4, '#3c1240'],
      [214, 180, 4, '#3c1240'],
      [242, 156, 4, '#3c1240'],
      [196, 152, 4, '#3c1240'],
    ]),
    scatter(pomegranate, [[306, 196, 44, '#c81e3a']]),
  ),
};

export type CardFace = keyof typeof CARD_FACES;

/** The path of a card's picture, below the address of the bank's pictures. */
export const pathOfFace = (name: CardFace) => `/card-${name}.png`;

/**
 * The keys are the paths of `pathOfFace` without the leading slash: "/card-smile.png" belongs to
 * "card-smile.png". The values are still SVG text, whatever the ending of the name says.
 */
export const CARD_PICTURES = Object.fromEntries(
  Object.entries(CARD_FACES).map(([name, drawing]) => [`card-${name}.png`, drawing]),
);
