/*
 * Checks the arithmetic of the crop frame at the picture's edges and at its smallest size.
 */
import { largestFrame, moved, resized } from './frame';

const picture = { width: 1000, height: 600 };
const frame = { x: 100, y: 100, width: 300, height: 300 };
const [topLeft, bottomRight] = [{ x: -1, y: -1 } as const, { x: 1, y: 1 } as const];

// The smallest side here is 0.15 × 600 = 90. In the last row the bottom right corner stays at 400,
// so the frame starts at 400 − 90 = 310.
it.each([
  ['starts as the largest square in the middle', largestFrame(picture, true), [200, 0, 600, 600]],
  ['stops at the edges when moved', moved(frame, -500, 500, picture), [0, 300, 300, 300]],
  ['stays square at the nearer edge', resized(frame, bottomRight, 900, 900, picture, true), [100, 100, 500, 500]],
  ['keeps the opposite corner', resized(frame, topLeft, -500, 50, picture, false), [0, 150, 400, 250]],
  ['is not turned inside out', resized(frame, topLeft, 900, 900, picture, false), [310, 310, 90, 90]],
])('the frame %s', (_, { x, y, width, height }, expected) => {
  expect([x, y, width, height]).toEqual(expected);
});
