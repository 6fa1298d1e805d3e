// The success mark: disc, tick, diamonds.
import { animation, arrive, draw, fill, glide, keys, layer, shade, stroke, trim } from '../lottie.mjs';
import { brand, gold, green, leaf, surface, white } from '../palette.mjs';
import { crumb, shot } from '../props/confetti.mjs';
import { circle, line } from '../shapes.mjs';

const DOT = true;
/**
 * Each row holds a place measured from the middle, a size, a colour and sometimes DOT. The places
 * run clockwise from the top, all farther out than the rim's radius of 40.
 */
const crumbs = [
  [4.4, -49.8, 9.6, green],
  [26.3, -47.5, 7.2, leaf, DOT],
  [35.6, -34.8, 8, gold],
  [49, -14.8, 5, brand, DOT],
  [55.4, 0, 6.6, green],
  [49.3, 22.9, 6.2, leaf, DOT],
  [36, 41, 8.7, gold],
  [15.1, 51.8, 6.4, brand, DOT],
  [-8, 48.9, 7, green],
  [-27.5, 46.5, 4.8, leaf, DOT],
  [-41.3, 31.3, 9.4, gold],
  [-46.9, 11.1, 6, brand, DOT],
  [-52.9, -9.8, 8.2, green],
  [-49, -27.3, 7.2, leaf, DOT],
  [-32.8, -38.1, 9.2, gold],
  [-15.5, -46, 5.4, brand, DOT],
];

const pop = (start) => keys([start, 0], [start + 13, 1.07, arrive], [start + 21, 1, glide]);

/**
 * The starts jump about between 20 and 27 (0, 5, 2, 7, 4 and so on are added), so neighbours don't
 * leave together. The tick's layer begins one frame after its trim does, when the line already has
 * some length.
 */
export default animation({ size: [120, 120], rate: 60, frames: 68 }, [
  layer(
    'diamonds',
    crumbs.map(([x, y, size, colour, dot], index) =>
      shot(crumb(size, colour, dot), [x, y], { start: 20 + ((index * 5) % 8), frames: 36 }),
    ),
    { move: [60, 60] },
  ),
  layer('rim', [draw(circle(0, 0, 40), fill(white))], { move: [60, 60], scale: pop(0) }),
  layer('disc', [draw(circle(0, 0, 34), shade([24, -24], [-24, 24], surface))], { move: [60, 60], scale: pop(3) }),
  layer(
    'tick',
    [
      draw(
        line([
          [-14.5, 1.5],
          [-4, 11.9],
          [15.6, -8.9],
        ]),
        [trim(0, keys([15, 0], [33, 1, [0.3, 0, 0.2, 1]])), stroke(white, 7.5)],
      ),
    ],
    { move: [60, 60], from: 16 },
  ),
]);
