// A breeze from left to right, white on green. It is faint, because there can be text over it.
import { animation, draw, keys, layer, stroke, trim } from '../lottie.mjs';
import { white } from '../palette.mjs';
import { curve } from '../shapes.mjs';

const FRAMES = 300;

// The widget shows three copies over each other, rotated and enlarged. At these heights none of the lines crosses the
// text or the gift in its middle.
const gusts = [
  ['M-10 58C30 53 60 62 100 57C126 54 140 50 181 57', 0, 130],
  ['M-10 110C40 115 80 106 118 110C139 112 147 103 139 100C131 98 128 106 135 108', 84, 140],
  ['M10 54C50 59 96 49 150 55', 176, 112],
];

const gust = ([path, start, time], index) => {
  const end = start + time;
  const way = [0.35, 0.1, 0.4, 0.95];
  return layer(
    `gust ${index + 1}`,
    [
      draw(curve(path), [
        trim(keys([start + time * 0.22, 0], [end, 1, way]), keys([start, 0], [end - time * 0.2, 1, way])),
        stroke(white, 1.2, 0.36),
      ]),
    ],
    { from: start, to: end },
  );
};

export default animation({ size: [171, 171], rate: 60, frames: FRAMES }, gusts.map(gust));
