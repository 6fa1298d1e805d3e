import { draw, fill, group, keys, linear } from '../lottie.mjs';
import { brand, gold, green, leaf } from '../palette.mjs';
import { circle, diamond } from '../shapes.mjs';

/** One piece of confetti around 0,0: a rounded diamond or a dot. */
export const crumb = (size, colour, dot = false) => draw(dot ? circle(0, 0, size / 2) : diamond(0, 0, size), fill(colour));

const fast = [0.1, 0.75, 0.25, 1];

/** A piece of confetti that shoots from the middle to its position and stays there. */
export function shot(thing, [x, y], { start, frames, reach = 0.45, turn = 120 }) {
  const end = start + frames;
  return group([thing], {
    move: keys([start, [x * reach, y * reach]], [end, [x, y], fast]),
    scale: keys([start, 0], [start + frames * 0.5, 1.1, fast], [end, 1]),
    turn: keys([start, x < 0 ? -turn : turn], [end, 0, fast]),
  });
}

/** Numbers between 0 and 1 that are the same at every run. */
export function dice(seed) {
  let state = seed;
  return (from = 0, to = 1) => {
    state = (Math.imul(state, 1103515245) + 12345) >>> 0;
    return from + ((state >>> 8) / 2 ** 24) * (to - from);
  };
}

const colours = [green, gold, leaf, brand, green, gold];

/**
 * Confetti thrown from one point: it flies up and outwards, then falls and shrinks until it has disappeared. `aim` is
 * the angle of the throw, `spread` how far it scatters, `force` how far it reaches.
 */
export function thrown(
  roll,
  count,
  { from: [x, y], aim = -90, spread = 60, force: [weak, strong], size: [small, large], start = 0, frames, fall },
) {
  return Array.from({ length: count }, (_, index) => {
    // Steps of the golden ratio scatter the pieces evenly. Random numbers alone would leave clusters and gaps.
    const angle = ((aim + spread * (((index + roll()) / count) * 2 - 1)) * Math.PI) / 180;
    const force = weak + (strong - weak) * ((index * 0.618 + roll(0, 0.1)) % 1);
    const [across, up] = [Math.cos(angle) * force, Math.sin(angle) * force];
    const begin = start + roll(0, 5);
    const top = begin + (frames - begin) * roll(0.26, 0.34);
    const end = frames - roll(0, frames * 0.12);
    const turn = roll(-260, 260);
    const thing = crumb(roll(small, large), colours[index % colours.length], index % 3 === 2);
    const tumble = group([thing], {
      scale: keys([begin, 0], [begin + 5, 1, fast], [end - 16, 1], [end, 0, [0.5, 0, 0.9, 0.6]]),
      turn: keys([begin, 0], [end, turn, [0.2, 0.5, 0.6, 1]]),
    });
    const rise = group([tumble], {
      move: keys([begin, [0, 0]], [top, [0, up], [0.1, 0.7, 0.5, 1]], [end, [0, up + fall], [0.4, 0.08, 0.8, 0.8]]),
    });
    return group([rise], {
      move: keys([begin, [x, y]], [top, [x + across, y], [0.1, 0.7, 0.5, 0.95]], [end, [x + across * 1.2, y], linear]),
    });
  });
}
