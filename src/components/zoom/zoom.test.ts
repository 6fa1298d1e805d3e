/*
 * Checks the arithmetic of zooming and moving in a box of 300 by 400, without drawing anything.
 */
import { LARGEST, moved, scaled, WHOLE } from './zoom';

const box = { width: 300, height: 400 };

test('what lies between the fingers stays there while the picture grows', () => {
  const zoom = scaled(scaled(WHOLE, 2, { x: 50, y: 30 }, box), 1.5, { x: -20, y: 10 }, box);
  // The same point of the picture must stay in the same place on the screen.
  const before = scaled(WHOLE, 2, { x: 50, y: 30 }, box);
  // The point in the picture's own measure: `before` is at (-50, -30) with scale 2, which gives
  // (15, 20). At scale 3 and (-65, -50) it is again at (-20, 10).
  const point = { x: (-20 - before.x) / before.scale, y: (10 - before.y) / before.scale };
  expect(point.x * zoom.scale + zoom.x).toBeCloseTo(-20);
  expect(point.y * zoom.scale + zoom.y).toBeCloseTo(10);
});

test('the picture never leaves its box, nor shrinks below it or grows beyond use', () => {
  // At scale 2 the limits are 300 / 2 = 150 and 400 / 2 = 200.
  expect(moved(scaled(WHOLE, 2, { x: 0, y: 0 }, box), { x: 999, y: -999 }, box)).toEqual({ scale: 2, x: 150, y: -200 });
  expect(moved(WHOLE, { x: 50, y: 50 }, box)).toEqual(WHOLE);
  expect(scaled(scaled(WHOLE, 3, { x: 140, y: 190 }, box), 0.01, { x: 0, y: 0 }, box)).toEqual(WHOLE);
  expect(scaled(WHOLE, 100, { x: 0, y: 0 }, box).scale).toBe(LARGEST);
});
