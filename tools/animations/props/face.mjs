// The smiling face that appears in the app's pictures, 63 wide and centred at 0,0.
import { draw, fill, group, stroke } from '../lottie.mjs';
import { brand, mint, mist } from '../palette.mjs';
import { arc, box, circle } from '../shapes.mjs';

export const OPEN = [8.6, 8.6];
export const CLOSED = [9.4, 2.6];

export const disc = [draw(circle(0, 0, 31.5), fill(mint)), draw(circle(0, 0, 28.5), fill(mist))];

/** Eyes and mouth. Each eye can blink, and both can look aside. */
export const features = ({ right = OPEN, left = OPEN, glance = [0, 0], colour = brand } = {}) => [
  group([draw(box([-9.5, -6], left, 4.3), fill(colour)), draw(box([9.5, -6], right, 4.3), fill(colour))], { move: glance }),
  draw(arc(0, -2.1, 13.1, 138, 42), stroke(colour, 3.8)),
];
