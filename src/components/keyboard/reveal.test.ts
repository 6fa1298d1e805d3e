/*
 * Runs `whereToScroll` on fields around one visible area.
 */
import { whereToScroll } from './reveal';

const seen = { top: 50, bottom: 400 };

// The third case is 20 - 8 - 50 = -38; in the last, 42 is less than 900 - 400 = 500.
test.each([
  ['a field in sight stays', { top: 100, bottom: 150 }, 0],
  ['one under the keyboard comes up to it', { top: 450, bottom: 500 }, 100],
  ['one under the bar comes down', { top: 20, bottom: 70 }, -38],
  ['one that is too tall shows its beginning', { top: 100, bottom: 900 }, 42],
])('%s', (_title, field, distance) => expect(whereToScroll(field, seen)).toBe(distance));
