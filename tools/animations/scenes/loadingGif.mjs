// Shown before the contents of a received gift: the box trembles, jumps open and disappears to show what was in it. The
// app shows the animation at twice its size and cuts it at the edges, so everything important is in the middle.
import { animation, arrive, group, keys, layer, leave } from '../lottie.mjs';
import { dice, thrown } from '../props/confetti.mjs';
import { giftBox, giftLid } from '../props/gift.mjs';

const place = { move: [200, 286] };
const OPENS = 84;
const GONE = 144;

const tremble = (start, size) => [0, 1, -1, 0.8, -0.7, 0.4, 0].map((part, index) => [start + index * 4, part * size]);

const gift = group(
  [
    ...giftBox,
    group(giftLid, {
      about: [0, -87],
      move: keys([OPENS, [0, 0]], [OPENS + 22, [-30, -58], arrive], [GONE - 24, [-58, -20], leave]),
      turn: keys([OPENS, 0], [GONE - 24, -58]),
      scale: keys([OPENS + 22, 1], [GONE - 24, 0, leave]),
    }),
  ],
  {
    turn: keys(...tremble(24, 3), ...tremble(52, 5)),
    scale: keys(
      [0, [0, 0]],
      [14, [1.06, 1.06], arrive],
      [21, [1, 1]],
      [OPENS - 8, [1, 1]],
      [OPENS - 1, [1.07, 0.9]],
      [OPENS + 7, [0.96, 1.05], arrive],
      [OPENS + 15, [1, 1]],
      [GONE - 22, [1, 1]],
      [GONE, [0, 0], leave],
    ),
  },
);

const roll = dice(5);
const burst = thrown(roll, 26, {
  from: [0, -80],
  spread: 62,
  force: [60, 165],
  size: [8, 15],
  start: OPENS,
  frames: 150,
  fall: 130,
});

export default animation({ size: [400, 400], rate: 60, frames: 150 }, [
  layer('diamonds', burst, { ...place, from: OPENS }),
  layer('gift', [gift], place),
]);
