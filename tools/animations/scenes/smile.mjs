// The face that is shown on the empty discs in the app's pictures: it winks, then looks around.
import { animation, draw, fill, keys, layer, stroke, trim } from '../lottie.mjs';
import { box, circle } from '../shapes.mjs';

const colour = '#009748';
const eyeSide = 8.7;
const glance = keys(
  [12, [0, 0]],
  [19, [0, 0]],
  [28, [4, -2]],
  [40, [4, -2]],
  [47, [0, 0]],
  [55, [-3, 0]],
  [66, [-3, 0]],
  [73, [0, 0]],
);

const eye = (name, middle, size) =>
  layer(name, [draw(box(middle, size, 20), fill(colour))], { about: middle, scale: 1.18, move: glance, to: 100 });

const wink = keys([0, [eyeSide, eyeSide]], [8, [eyeSide, 2.7]], [18, [eyeSide, eyeSide]]);
const tilt = keys([0, 0], [8, -26], [18, 0]);

export default animation({ size: [60, 48], rate: 30, frames: 90 }, [
  eye('left eye', [19.6, 16], [eyeSide, eyeSide]),
  eye('right eye', [40.4, 16], wink),
  layer('mouth', [draw(circle(30, 24.6, 10.35), [trim(0.33, 0.66, tilt), stroke(colour, 3)])], { to: 100 }),
]);
