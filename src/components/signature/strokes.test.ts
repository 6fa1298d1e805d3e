/*
 * Checks the exact path text; with three points, the curve ends at 15 5, midway between the last
 * two.
 */
import { strokePath } from './strokes';

test.each([
  ['a touch is a dot', [{ x: 5, y: 5 }], 'M5.0 5.0h0.01'],
  [
    'two points are a line',
    [
      { x: 0, y: 0 },
      { x: 10, y: 0 },
    ],
    'M0.0 0.0L10.0 0.0',
  ],
  [
    'more points bend',
    [
      { x: 0, y: 0 },
      { x: 10, y: 0 },
      { x: 20, y: 10 },
    ],
    'M0.0 0.0Q10.0 0.0 15.0 5.0L20.0 10.0',
  ],
])('%s', (_, stroke, path) => {
  expect(strokePath(stroke)).toBe(path);
});
