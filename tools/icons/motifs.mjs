// Objects that several icons show. For each form there is a standard size: a circle of 19.4, a square of 18.4, a wide
// shape of 20 × 15.6, a tall one of 13.6 × 20, all measured at the outer edge of the line.
import { box, circle, polygon } from './pen.mjs';

/**
 * The radius ends in the middle of the line, and half of the 1.6 pen lies outside it: 2 × 8.9 +
 * 1.6 = 19.4. `card` and `phone` are 1.6 short of their standard sizes for the same reason.
 */
export const disc = circle(12, 12, 8.9);
export const house = polygon('3.8,10 12,3.2,2.4 20.2,10 20.2,20.4 3.8,20.4', 3);
export const smile = 'M9 14.7a4.6 4.6 0 0 0 6 0';

export const card = box(2.8, 5, 18.4, 14);
export const stripe = 'M2.8 9.5h18.4';
export const phone = box(6, 2.8, 12, 18.4);
export const safe = box(3.6, 3.6, 16.8, 16);
export const wheel = `${circle(12, 11.4, 2)}M12 9.4V7.2M10.3 12.4l-2 1.2M13.7 12.4l2 1.2`;
/**
 * Starts at 19.6, the bottom line of `safe` (3.6 + 16), so the two have to move together.
 */
export const feet = 'M7.4 19.6v1.6M16.6 19.6v1.6';
/**
 * Six strokes of 2.2 make the jagged edge, 13.2 from 18.6 back to 5.4. They go up and down by
 * turns, so only an even number ends level and lets `z` close the left side vertically.
 */
export const receipt = 'M5.4 6.4a3 3 0 0 1 3-3h7.2a3 3 0 0 1 3 3v14.2l-2.2-1.5-2.2 1.5-2.2-1.5-2.2 1.5-2.2-1.5-2.2 1.5z';
export const calendar = `${box(3.6, 4.8, 16.8, 15.8)}M3.6 9.9h16.8M8 2.9v3.4M16 2.9v3.4`;
export const drop = 'M12 3.2c3.4 3.5 6.4 7 6.4 10.7a6.4 6.4 0 0 1-12.8 0c0-3.7 3-7.2 6.4-10.7z';
export const bolt = polygon('15,1.4,.7 13.3,9.9,.5 20.2,9.9,1 9,22.6,.7 10.7,14.1,.5 3.8,14.1,1');
export const bank = `${polygon('12,3.1,1.2 20.3,7.3,1 20.3,9.9,.4 3.7,9.9,.4 3.7,7.3,1')}M6.3 9.9V17M10.1 9.9V17M13.9 9.9V17M17.7 9.9V17M3.7 17h16.6M3.7 20.4h16.6`;
export const bell = 'M12 3.4a6 6 0 0 0-6 6c0 3.2-.8 4.6-2 6.1-.6.8-.1 1.5.8 1.5h14.4c.9 0 1.4-.7.8-1.5-1.2-1.5-2-2.9-2-6.1a6 6 0 0 0-6-6z';

export const swap = 'M16.3 9.9H7.7l2.4-2.4M7.7 14.1h8.6l-2.4 2.4';
export const hands = 'M12 6.9V12l3.2 2';
export const corners = 'M3.5 7.9V6.5a3 3 0 0 1 3-3h1.4M16.1 3.5h1.4a3 3 0 0 1 3 3v1.4M20.5 16.1v1.4a3 3 0 0 1-3 3h-1.4M7.9 20.5H6.5a3 3 0 0 1-3-3v-1.4';
export const tick = 'M8.1 12.4l2.8 2.8 5.3-5.6';
export const person = `${circle(12, 7.8, 4.2)}M4.5 20.4a8.2 8.2 0 0 1 15 0`;

/**
 * Point `i` lies `i` × 36° clockwise from the top. The centre is at 12.9, not 12, because the top
 * tip reaches 10 above it but the lowest tips only 10 × cos 36° ≈ 8.1 below.
 */
const tip = (i, r) => [12 + r * Math.sin((i * Math.PI) / 5), 12.9 - r * Math.cos((i * Math.PI) / 5)];
/**
 * Even points are the tips, odd ones the notches between them. `join` writes each as "x,y,radius",
 * the form that `polygon` splits again.
 */
export const star = polygon(Array.from({ length: 10 }, (_, i) => (i % 2 ? [...tip(i, 5.1), 0.4] : [...tip(i, 10), 1]).join()).join(' '));

export const bow = 'M12 7.9H8.1a2.25 2.25 0 0 1 0-4.5c1.9 0 3.2 2 3.9 4.5zM12 7.9h3.9a2.25 2.25 0 0 0 0-4.5c-1.9 0-3.2 2-3.9 4.5z';

/**
 * The roof stays open at the bottom: both ends lie at 11, where the box's top line closes it.
 */
export const car = `M4.7 11l1.6-4.7a3 3 0 0 1 2.8-2h5.8a3 3 0 0 1 2.8 2L19.3 11${box(3, 11, 18, 7, 2.4)}M6.2 18v2.2M17.8 18v2.2`;
export const bubble = polygon('2.8,3.6 21.2,3.6 21.2,16.8 13.8,16.8,.8 7.4,21.4,.9 7.4,16.8,.4 2.8,16.8', 3);
export const heart = 'M12 20.3c-3.9-2.6-9-6.4-9-11.3a4.8 4.8 0 0 1 4.8-4.9c1.8 0 3.3.9 4.2 2.4.9-1.5 2.4-2.4 4.2-2.4A4.8 4.8 0 0 1 21 9c0 4.9-5.1 8.7-9 11.3z';
export const hand = 'M2.8 12.8h2.7c1.5 0 2.6.9 3.7 1.6.6.4 1.2.6 1.9.6h1.6a1.45 1.45 0 0 1 0 2.9H9.4M2.8 20.7h10.7c1 0 1.9-.3 2.7-.9l4.5-3.5a1.8 1.8 0 0 0-2.1-2.9l-4.5 2.8';
/** A symbol for the lower right corner. */
export const pencil = polygon('13.8,21.4,.6 14.5,18,.5 18.6,13.9,1.2 21.3,16.6,1.2 17.2,20.7,.5');
export const again = 'M21.4 13.6v2.8h-2.8M21.2 16.2A3.9 3.9 0 1 0 21.4 18.8';
export const exchange = 'M20.8 16.2h-6.4l2.2-2.2M14.4 19.4h6.4l-2.2 2.2';
