/*
 * Checks the numeric side of the charts: the round axis values, the range that avoids a division
 * by zero, and the exact path text of the spline.
 */
import { curve } from './curve';
import { rangeOf, roundValues } from './scale';

// For 120,000 to 870,000 the wanted step is 250,000, which is rounded to 200,000, so four values
// fit although three were asked for.
test.each([
  [0, 1_000_000, [0, 500_000, 1_000_000]],
  [120_000, 870_000, [200_000, 400_000, 600_000, 800_000]],
  [0, 15, [0, 5, 10, 15]],
  [0, 0, [0]],
  [5000, 5000, [5000]],
])('between %i and %i stand %j', (min, max, values) => expect(roundValues(min, max, 3)).toEqual(values));

test('a chart whose values are all equal has a range', () => {
  expect(rangeOf(0, 0)).toEqual([0, 1]);
  expect(rangeOf(5000, 5000)).toEqual([0, 5000]);
});

test('a curve passes through its points, bends as little as it can, and is a dot for a single one', () => {
  const at = (...heights: number[]) => curve(heights.map((y, index) => ({ x: index * 3, y })));
  expect(at(0, 3, 6, 9)).toBe('M0 0C1 1 2 2 3 3C4 4 5 5 6 6C7 7 8 8 9 9');
  // The natural spline through 0, 4, 0: its slopes are 6, 0 and -6.
  expect(at(0, 4, 0)).toBe('M0 0C1 2 2 4 3 4C4 4 5 2 6 0');
  expect(at(7)).toBe('M0 7h0');
  expect(at()).toBe('');
});
