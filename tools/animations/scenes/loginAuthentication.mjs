// Shown while the bank compares the customer's face with the identity card: a line of light scans one, then the other.
import { animation, arrive, draw, fill, group, keys, layer, leave, shade, stroke } from '../lottie.mjs';
import { brand, darkSide, green, leaf, mint, mist, side, white } from '../palette.mjs';
import { block, pale } from '../props/block.mjs';
import { CLOSED, features, OPEN } from '../props/face.mjs';
import { ground } from '../props/things.mjs';
import { box, circle, curve, line, oval } from '../shapes.mjs';

const FACE = [8, 112];
/**
 * The light is on the face from 8 to 112 and on the card from 128 to 200; the wink follows in what
 * is left before END.
 */
const [CARD_READ, END] = [128, 240];

const words = [
  [-2, -15, 30, leaf],
  [-7, -4, 20, white],
  [-7, 6, 20, white],
  [-40, 24, 60, white],
].map(([x, y, width, colour]) =>
  draw(
    line([
      [x, y],
      [x + width, y],
    ]),
    stroke(colour, 5),
  ),
);

/**
 * Drawn around its own middle. The portrait's centre, [-29, -7], is repeated where the card's
 * light is placed, so the two must move together.
 */
const identityCard = [
  ...block([0, 0], [104, 72], 12, { ...pale, depth: [6, 5] }),
  draw(box([-29, -7], [30, 34], 7), fill(white)),
  draw(circle(-29, -13, 6), fill(green)),
  draw(curve('M-39.5 6C-39.5 -7 -18.5 -7 -18.5 6Z'), fill(green)),
  ...words,
];

const phone = [
  ...block([0, 0], [90, 157], 20, { depth: [7.5, 4.5], front: [side, side], edge: darkSide }),
  draw(box([0, 0], [79, 146], 15), shade([36, -70], [-36, 70], [mist, mint])),
  draw(box([0, -65], [22, 5], 2.5), fill(side)),
  draw(box([0, 55], [40, 7], 3.5), fill(green)),
];

/**
 * The eyes follow the light: it is lowest on the face at 60, and they look down at 58. From 140 to
 * 184 they look left, where the card lies.
 */
const glance = keys(
  [14, [0, 0]],
  [26, [0, -4]],
  [58, [0, 4]],
  [90, [0, -4]],
  [104, [0, 0]],
  [CARD_READ, [0, 0]],
  [CARD_READ + 12, [-4, 1]],
  [CARD_READ + 56, [-4, 1]],
  [CARD_READ + 68, [0, 0]],
);
const wink = keys([206, OPEN], [211, CLOSED], [216, CLOSED], [223, OPEN]);

const person = [
  draw(oval(0, 0, [58, 73]), fill('#b8e2cb')),
  draw(
    curve('M-22 23.3C-12 14.9 12 14.9 22 23.3C16 32 8 36.4 0 36.4C-8 36.4 -16 32 -22 23.3Z'),
    shade([20, 16], [-20, 36], ['#28c687', green]),
  ),
  draw(circle(0, -4.3, 18.7), fill(white)),
  group(features({ glance, right: wink }), { move: [0, -4.3], scale: 0.66 }),
];

const corner = draw(
  line(
    [
      [-33, -27],
      [-33, -43],
      [-19, -43],
    ],
    10,
  ),
  stroke(brand, 4.3),
);
/**
 * A negative scale mirrors the top left corner: [-1, 1] gives the top right one, [1, -1] the
 * bottom left.
 */
const corners = [
  [1, 1],
  [-1, 1],
  [1, -1],
  [-1, -1],
].map((scale) => group([corner], { scale }));
const focus = keys([0, 1], [12, 0.95, arrive], [108, 0.95], [120, 1]);

/** A line of light, `width` wide, that moves down over the face or the card and back up. */
const light = (width, way, [start, end]) => {
  // The turning point of the light: 60 for the face, 164 for the card.
  const middle = (start + end) / 2;
  // The light unfolds from a height of 0 and folds up again at the same end, since it finishes
  // where it started. For the face it opens from 8 to 17 but moves only from 14 to 106, so it is
  // already partly open when it sets off.
  return group(
    [
      draw(box([0, 0], [width, 15], 4), fill(green, 0.2)),
      draw(
        line([
          [-width / 2, 0],
          [width / 2, 0],
        ]),
        stroke(green, 3),
      ),
    ],
    {
      move: keys([start + 6, [0, -way]], [middle, [0, way]], [end - 6, [0, -way]]),
      scale: keys([start, [0, 1]], [start + 9, [1, 1], arrive], [end - 9, [1, 1]], [end, [0, 1], leave]),
    },
  );
};

/**
 * Later layers cover earlier ones, so the phone overlaps the card. The card's light is inside the
 * card's layer and tilts with it by -9 degrees. Person, corners and light share the offset [0,
 * -8], which keeps the frame and the scan centred on the face.
 */
export default animation({ size: [240, 240], rate: 60, frames: END }, [
  layer('ground', ground([206, 26]), { move: [122, 198] }),
  layer('identity card', [...identityCard, group([light(37, 20, [CARD_READ, 200])], { move: [-29, -7] })], {
    move: [76, 124],
    turn: -9,
  }),
  layer(
    'phone',
    [
      ...phone,
      group(person, { move: [0, -8] }),
      group(corners, { move: [0, -8], scale: focus }),
      group([light(64, 38, FACE)], { move: [0, -8] }),
    ],
    {
      move: [142, 111],
    },
  ),
]);
