import { turnOf } from './turn';

test.each([
  ['a long drag turns', { dx: 100, vx: 0 }, 1],
  ['a short one does not', { dx: -80, vx: -0.1 }, 0],
  ['a flick turns, however short', { dx: -20, vx: -0.5 }, -1],
  ['a flick back takes a long drag back, and turns to no other page', { dx: 200, vx: -0.5 }, 0],
  ['the trembling of a lifted finger is no flick', { dx: 200, vx: -0.1 }, 1],
])('%s', (_, drag, turn) => {
  expect(turnOf(drag, 90)).toBe(turn);
});
