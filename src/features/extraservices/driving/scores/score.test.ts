/*
 * Checks the colour limits at 4 and 8, the clamping of the percent for scores outside 0 to 10, and
 * that blank or non-numeric scores give no gauge.
 */
import { Colors } from '@/theme/colors';
import { gaugeOf } from './score';

test.each([
  [0, Colors.danger, 0],
  ['0', Colors.danger, 0],
  [3.5, Colors.danger, 35],
  [4, Colors.gold, 40],
  ['7.9', Colors.gold, 79],
  [8, Colors.primary, 80],
  [10, Colors.primary, 100],
  [12, Colors.background, 100],
  [-1, Colors.background, 0],
])('the score %p is drawn in %s over %d percent', (score, color, percent) =>
  expect(gaugeOf(score)).toEqual({ text: String(score), color, percent }),
);

// The blank strings matter because Number('') and Number(' ') are 0, which would pass for a real
// score of 0.
test.each([undefined, null, '', ' ', 'N/A'])('%p is no score', (score) => expect(gaugeOf(score)).toBeUndefined());
