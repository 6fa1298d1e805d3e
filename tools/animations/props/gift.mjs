// The wrapped gift of the app's pictures, standing at 0,0. Its lid is separate, so that it can move.
import { draw, fill, group, shade, stroke } from '../lottie.mjs';
import { darkSide, goldSide, goldSurface, side } from '../palette.mjs';
import { arc, arcs, box, curve, line } from '../shapes.mjs';
import { block, lit } from './block.mjs';

/**
 * Half the width: the box runs from -58 to 58.
 */
const WIDE = 58;
const TOP = -84;
/**
 * Each corner is a centre, a radius and two angles. Centres lie one radius inside the edges, so
 * the lower ones at -21 with radius 17 put the bottom at -4.
 */
const front = arcs([
  [-WIDE + 4, TOP + 4, 4, 180, 270],
  [WIDE - 4, TOP + 4, 4, 270, 360],
  [WIDE - 17, -21, 17, 0, 90],
  [-WIDE + 17, -21, 17, 90, 180],
]);

const ribbon = ([x, y], [width, height]) => draw(box([x, y], [width, height], 0), lit([x, y], [width, height], goldSurface));

export const giftBox = [
  draw(front, fill(darkSide), { move: [-8.5, 4.3] }),
  draw(front, shade([50, -80], [-50, -4], ['#12ad6a', '#0b9a53', side])),
  ribbon([0, (TOP - 4) / 2], [28, -TOP - 4]),
];

/**
 * Both paths show the left loop. Mirroring them would mirror the light too, so `bowLoop` swaps the
 * gradient's ends: it starts at -9 for the left loop, and at -53 for the right one, which lands at
 * 53.
 */
const loop = curve('M-5 -10.6C-12 -26 -25 -39.4 -39.4 -39.4C-49.5 -39.4 -57.2 -32 -57.2 -23C-57.2 -7.3 -35.6 1 -12.9 2.8Z');
const inside = curve(
  'M-11.5 -10.6C-18 -21.6 -26.8 -27.2 -35.2 -27.2C-40.8 -27.2 -43.7 -24.2 -43.7 -20.4C-43.7 -12 -26.8 -7.3 -13.6 -3.8Z',
);

/** The left loop of the bow or, mirrored, the right one. Both are lit from the right. */
const bowLoop = (mirror) => [
  draw(loop, fill(goldSide), { scale: [mirror, 1], move: [-4, 3] }),
  draw(loop, shade([-31 + mirror * 22, -40], [-31 - mirror * 22, 2], goldSurface), { scale: [mirror, 1] }),
  draw(inside, fill('#e39e21'), { scale: [mirror, 1] }),
];

/**
 * The lid spans -103 to -71 and so overlaps the box, whose top is at -84. Its ribbon is 28 wide
 * like the one on the box, and the darker strip carries it over the lid's lower edge.
 */
export const giftLid = [
  ...block([0, -87], [137, 32], 11, { depth: [8.5, 4.3] }),
  ribbon([0, -87], [28, 32]),
  draw(box([0, -68.9], [28, 4.2], 0), fill(goldSide)),
  draw(
    line([
      [24, -94.5],
      [55, -94.5],
    ]),
    stroke('#93dfbf', 3.8),
  ),
  draw(arc(55, -88, 6.5, -90, -15), stroke('#93dfbf', 3.8)),
  group(
    [...bowLoop(1), ...bowLoop(-1), ...block([0, 0], [26, 21], 8.5, { depth: [3, 3.3], front: goldSurface, edge: goldSide })],
    {
      move: [0, -107],
    },
  ),
];
