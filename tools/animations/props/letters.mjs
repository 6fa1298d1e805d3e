// The letters of the app's name, as parts of one drawing. Its centre is that of ت joined to its alef.
import { diamond, ribbon } from '../shapes.mjs';

const PEN = 67;
const point = (x, y, heading) => {
  const angle = ((heading - 90) * Math.PI) / 180;
  return [x - PEN * Math.cos(angle), y - PEN * Math.sin(angle), PEN, heading - 90, heading - 90];
};
const [DOWN, UP, ACROSS] = [90, 270, 0];

/** ت without its dots, joined to the alef. */
export const bowl = (size) =>
  scaled(size, [[point(-149, -151, DOWN), [-73, 75, 76, 180, 90], [-1, 75, 76, 90, 0], point(75, 8, UP)]]);

export const dots = (size) => [135, 13].map((x) => [x, -121].map((place) => place * size));
export const dot = (size) => diamond(0, 0, 97 * size);

/** The long stroke at the end of both و and ر. */
const tail = (top) => [point(80, top, DOWN), [-61, 65, 141, 0, 87]];
const ring = [[0, 0, 80, 0, -90], [0, 0, 80, -90, -180], [0, 0, 80, -180, -270], point(50, 80, ACROSS)];

export const waw = (size) => scaled(size, [ring, tail(0)]);
export const reh = (size) => scaled(size, [tail(-59)]);

const scaled = (size, strokes) =>
  strokes.map((parts) =>
    ribbon(
      parts.map(([x, y, radius, from, to]) => [x * size, y * size, radius * size, from, to]),
      PEN * size,
    ),
  );
