import { CLOSED, restingHeights, whereToRest } from './heights';

test('a sheet rises with the keyboard, but never out of the room there is', () => {
  expect(restingHeights(['40%', 500], 800, 784, 0)).toEqual([320, 500]);
  expect(restingHeights(['40%', 500], 800, 784, 300)).toEqual([620, 784]);
});

test.each([
  ['rests where it is nearest', 330, 0, 300],
  ['rests higher when it was dragged more than half of the way', 470, 0, 600],
  ['closes when it was dragged down more than half of its height', 140, 0, CLOSED],
  ['is flicked to the next height', 590, 1, 300],
  ['is flicked up', 310, -1, 600],
  ['is flicked away from its lowest height', 290, 1, CLOSED],
  ['stays at its highest, however hard it is flicked up', 610, -3, 600],
])('a sheet that is let go %s', (_what, height, speed, rest) => {
  const heights = [300, 600];
  expect(whereToRest({ height, speed, heights, canClose: true })).toBe(
    rest === CLOSED ? CLOSED : heights.indexOf(rest),
  );
});

test('a sheet that must be answered is never dragged away', () => {
  expect(whereToRest({ height: 20, speed: 3, heights: [300, 600], canClose: false })).toBe(0);
});
