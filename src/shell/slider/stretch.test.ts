/*
 * Checks the first page's frames, a step in each direction, and the last page's.
 */
import { stretch } from './stretch';

test('the animation goes with the pages, forwards and backwards', () => {
  expect(stretch(0, 0)).toEqual({ from: 0, to: 66 });
  expect(stretch(0, 1)).toEqual({ from: 66, to: 85 });
  // Page 1 owns frames 66 to 85, so leaving it backwards reverses those.
  expect(stretch(1, 0)).toEqual({ from: 85, to: 66 });
  expect(stretch(3, 4)).toEqual({ from: 362, to: 408 });
});
