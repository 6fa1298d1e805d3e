// Confetti over the whole screen, from both lower corners. At the end nothing is left, and the animation is removed.
import { animation, layer } from '../lottie.mjs';
import { dice, thrown } from '../props/confetti.mjs';

const roll = dice(7);
const throwFrom = (x, aim) =>
  thrown(roll, 32, { from: [x, 660], aim, spread: 25, force: [220, 690], size: [9, 19], frames: 88, fall: 400 });

export default animation({ size: [390, 844], rate: 60, frames: 88 }, [
  layer('from the right', throwFrom(400, -114)),
  layer('from the left', throwFrom(-10, -66)),
]);
