// The bell in the title bar of Home. It rings once a cycle, and its clapper follows with a short delay.
import { animation, draw, group, keys, later, layer, stroke } from '../lottie.mjs';
import { white } from '../palette.mjs';
import { curve } from '../shapes.mjs';

const swing = (size) =>
  keys([0, 0], [6, size], [16, -size * 0.85], [26, size * 0.6], [36, -size * 0.38], [46, size * 0.18], [58, 0]);

const body =
  'M17 7.6C13.6 7.6 11.3 10 11 13.3C10.8 16 10.6 17.6 9.2 19.6C8.4 20.7 8.9 21.7 10.2 21.7L23.8 21.7C25.1 21.7 25.6 20.7 24.8 19.6C23.4 17.6 23.2 16 23 13.3C22.7 10 20.4 7.6 17 7.6Z';
const clapper = 'M14.8 25C16 26.3 18 26.3 19.2 25';

export default animation({ size: [34, 34], rate: 60, frames: 66 }, [
  layer(
    'bell',
    [
      draw(curve(body), stroke(white, 1.6)),
      group([draw(curve(clapper), stroke(white, 1.6))], { about: [17, 12], turn: later(3, swing(-9)) }),
    ],
    { about: [17, 7.6], turn: swing(15) },
  ),
]);
