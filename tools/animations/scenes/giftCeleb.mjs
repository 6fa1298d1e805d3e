// Shown over an opened gift: confetti rises behind the name and falls at its sides.
import { animation, layer } from '../lottie.mjs';
import { dice, thrown } from '../props/confetti.mjs';

const roll = dice(21);

export default animation({ size: [390, 240], rate: 60, frames: 96 }, [
  layer(
    'from the middle',
    thrown(roll, 26, { from: [195, 190], spread: 78, force: [70, 200], size: [7, 14], frames: 96, fall: 100 }),
  ),
  layer(
    'a second time',
    thrown(roll, 18, { from: [195, 190], spread: 70, force: [60, 170], size: [6, 12], start: 12, frames: 96, fall: 95 }),
  ),
]);
