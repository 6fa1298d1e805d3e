// A breeze from left to right, white on green: faint, because words can lie under it.
import { animation, draw, keys, layer, stroke, trim } from '../lottie.mjs';
import { white } from '../palette.mjs';
import { curve } from '../shapes.mjs';

const FRAMES = 300;

const gusts = [
  ['M-10 46C40 40 78 54 112 47C136 42 146 28 134 22C124 17 116 28 124 34', 0, 130],
  ['M20 92C70 84 110 100 190 90', 70, 120],
  ['M-10 140C30 134 62 146 92 140C112 136 120 152 108 157C99 160 94 151 100 147', 150, 130],
];

const gust = ([path, start, time], index) => {
  const end = start + time;
  const way = [0.35, 0.1, 0.4, 0.95];
  return layer(
    `gust ${index + 1}`,
    [
      draw(curve(path), [
        trim(keys([start + time * 0.22, 0], [end, 1, way]), keys([start, 0], [end - time * 0.2, 1, way])),
        stroke(white, 1.4, 0.4),
      ]),
    ],
    { from: start, to: end },
  );
};

export default animation({ size: [171, 171], rate: 60, frames: FRAMES }, gusts.map(gust));
