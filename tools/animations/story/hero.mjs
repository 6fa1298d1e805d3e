// The safe that becomes a phone. Its face becomes the customer's, and is visible during the whole introduction.
import { arrive, draw, fill, glide, group, keys, leave, shade, stroke } from '../lottie.mjs';
import { darkSide, green, leaf, mint, mist, side, surface, white } from '../palette.mjs';
import { CLOSED, disc, features, OPEN } from '../props/face.mjs';
import { foot } from '../props/things.mjs';
import { arc, box, circle, solid } from '../shapes.mjs';
import { actor, BESIDE, BOTH, CARDS, CUSTOMER_AT, EASY, HANDS, PHONE_AT } from './stage.mjs';

/**
 * One timing for the whole change from safe to phone. Outline, front, screen and colours all use
 * it, so they stay fitted to each other on every frame.
 */
const become = (safe, phone, way = glide) => keys([EASY, safe], [CARDS - 2, phone, way]);
/**
 * Serves as opacity and as scale. The safe's details are gone at EASY + 8, when the phone's own
 * parts begin to grow.
 */
const vanish = keys([EASY, 1], [EASY + 8, 0, leave]);

/** A part of the phone's screen that grows from the right. */
const row = (y, width, colour, start) => {
  const [none, whole] = [
    [37, y],
    [37 - width / 2, y],
  ];
  // Middle and size must keep the same frames and easing, because together they hold the right
  // edge at 37. A width of 74 ends with its middle at 0, a width of 52 at 11.
  const middle = keys([start, none], [start + 8, whole, arrive]);
  const size = keys([start, [0, 9]], [start + 8, [width, 9], arrive]);
  return draw(box(middle, size, 4.5), fill(colour));
};

/**
 * Listed from back to front, with y = 0 as the ground. The feet come first and move up by 30,
 * behind the phone that grows down over them. The flat front repeats its colour three times, to
 * give the gradient as many stops as the other changing ones have.
 */
const body = [
  group([...foot(-34), ...foot(34)], { move: become([0, 0], [0, -30]) }),
  draw(
    become(solid([0, -79], [128, 118], 25.5, [10, 5]), solid([0, -96], [104, 184], 23, [8, 4.5])),
    fill(become(side, darkSide)),
  ),
  draw(
    box(become([0, -79], [0, -96]), become([128, 118], [104, 184]), become(25.5, 23)),
    shade([58, -138], [-58, -20], become(surface, [side, side, side])),
  ),
  draw(arc(38.5, -112.5, 18.5, -80, -10), stroke('#9fe6c8', 4), { opacity: vanish }),
  draw(box(become([-1, -78], [0, -96]), become([100, 90], [90, 168]), 17), fill('#0a9a50')),
  draw(
    box(become([0, -79], [0, -96]), become([98, 88], [92, 172]), become(16, 17)),
    shade([40, -150], [-40, -30], become([white, white, '#e9f1ec'], [mist, '#e0f1e8', mint])),
  ),
  draw(box([0, 0], [6.5, 24], 3.2), fill(green), { move: [-36.8, -80], scale: vanish }),
  draw([box([0, -21], [8, 17], 4), box([0, 21], [8, 17], 4)], fill(leaf), { move: [49, -80], scale: vanish }),
  draw(box([0, -171], keys([EASY + 8, [0, 5.5]], [CARDS - 2, [24, 5.5], arrive]), 2.7), fill(side)),
  row(-66, 74, white, EASY + 9),
  row(-51, 52, white, EASY + 10),
  draw(box([0, -28], keys([EASY + 10, [0, 13]], [CARDS, [48, 13], arrive]), 6.5), fill(green)),
];

/**
 * The face is a separate actor and repeats this hop with the same frames and the same 9 upwards.
 * Change both, or it slips on the safe.
 */
const hop = [
  [4, [0, 0]],
  [14, [0, -9], arrive],
  [23, [0, 0], leave],
];

export const hero = actor('safe and phone', body, {
  move: keys(...hop, [HANDS + 4, [0, 0]], [HANDS + 26, [PHONE_AT, 0]]),
  scale: keys(
    [4, [1, 1]],
    [23, [1, 1]],
    [27, [1.025, 0.97]],
    [33, [1, 1]],
    [CARDS, [1, 1]],
    [CARDS + 18, [BESIDE, BESIDE]],
  ),
});

const high = (y) => [0, y];
/**
 * The hero shrinks towards the ground, so a point at -121 on it comes down to -121 * BESIDE. The
 * face isn't inside the hero and has to be given that height itself.
 */
const onPhone = high(-121 * BESIDE);
/**
 * Each start gives four keys over 13 frames: 50 closes the eye at 54 and opens it from 58 to 63.
 * Starts must be in order and farther apart than that, or their keys would mix.
 */
const winks = (...starts) =>
  starts.flatMap((start) => [
    [start, OPEN],
    [start + 4, CLOSED],
    [start + 8, CLOSED],
    [start + 13, OPEN],
  ]);
const wakes = [
  [9, CLOSED],
  [17, OPEN],
];

/** The eyes follow what happens: the coin, the cards, the money between savings and card. */
const glance = keys(
  [24, [0, 0]],
  [31, [-3.5, 2]],
  [45, [-3.5, 2]],
  [52, [0, 0]],
  [CARDS + 14, [0, 0]],
  [CARDS + 20, [3.5, -1.5]],
  [CARDS + 30, [3.5, -1.5]],
  [CARDS + 37, [-3.5, -1.5]],
  [CARDS + 46, [-3.5, -1.5]],
  [CARDS + 53, [3.5, 1.5]],
  [CARDS + 61, [3.5, 1.5]],
  [CARDS + 68, [-3.5, 1.5]],
  [CARDS + 76, [-3.5, 1.5]],
  [CARDS + 83, [0, 0]],
  [BOTH + 28, [0, 0]],
  [BOTH + 35, [3.5, 2]],
  [BOTH + 58, [3.5, 0]],
  [BOTH + 78, [0, -3.5]],
  [BOTH + 98, [-3.5, 1]],
  [BOTH + 112, [-3.5, 1]],
  [BOTH + 132, [0, -3.5]],
  [BOTH + 152, [3.5, 1]],
  [BOTH + 158, [3.5, 1]],
  [BOTH + 165, [0, 0]],
);

/**
 * The face is drawn apart from the hero because the two separate between HANDS + 4 and HANDS + 26,
 * each moving to its own side. The white disc fades in over the same frames. The left eye winks
 * from HANDS + 28, once the face has landed.
 */
export const face = actor(
  'face',
  [
    ...disc,
    // The disc turns white when it becomes the customer's head, as in all the app's pictures of people.
    draw(circle(0, 0, 28.5), fill(white), { opacity: keys([HANDS + 4, 0], [HANDS + 26, 1]) }),
    ...features({
      right: keys(...wakes, ...winks(50, CARDS + 88)),
      left: keys(...wakes, [HANDS + 28, OPEN], [HANDS + 32, CLOSED], [HANDS + 36, CLOSED], [HANDS + 41, OPEN]),
      glance,
    }),
  ],
  {
    move: keys(
      [4, high(-80)],
      [14, high(-89), arrive],
      [23, high(-80), leave],
      [EASY, high(-80)],
      [CARDS - 2, high(-121)],
      [CARDS, high(-121)],
      [CARDS + 18, onPhone],
      [HANDS + 4, onPhone],
      [HANDS + 26, [CUSTOMER_AT, -84]],
    ),
    scale: keys([EASY, 1], [CARDS, 1], [CARDS + 18, 0.9], [HANDS + 4, 0.9], [HANDS + 26, 1]),
  },
);
