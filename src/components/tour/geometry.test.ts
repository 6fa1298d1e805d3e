/*
 * Checks where a tooltip is placed beside its element and which boxes count as visible.
 */
import { around, isInSight, placeOf, type Box } from './geometry';

const box = (y: number, height: number): Box => ({ x: 16, y, width: 100, height });
const screen = { top: 20, bottom: 700 };

// The tooltip is 150 high. Below: 100 + 50 + 10 = 160. At 600, 660 + 150 + 16 goes past 700, so it
// stands above: 600 - 10 - 150 = 440. The tall element leaves no room on either side: 700 - 16 -
// 150 = 534.
test.each([
  ['below its element', box(100, 50), { top: 160, pointer: 'up' }],
  ['above an element near the lower edge', box(600, 50), { top: 440, pointer: 'down' }],
  ['over an element that fills the screen', box(40, 900), { top: 534 }],
])('a tooltip stands %s', (_, element, place) => expect(placeOf(element, 150, screen)).toEqual(place));

test('an element counts as far as it is drawn and on the screen', () => {
  const hidden = { x: 0, y: 0, width: 0, height: 0 };
  expect(around([hidden])).toBeUndefined();
  expect(around([box(100, 50), hidden, box(170, 30)])).toEqual(box(100, 100));
  expect(isInSight(box(-40, 50), { width: 360, height: 700 })).toBe(true);
  expect(isInSight(box(700, 50), { width: 360, height: 700 })).toBe(false);
});
