/*
 * Pins down how slider values snap to steps and stay within their limits, and that a range without
 * length gives 0 instead of dividing by zero.
 */
import { nearest, share } from './range';

const quarters = { minimumValue: 0, maximumValue: 1, step: 0.25 };
const textSizes = { minimumValue: 0.9, maximumValue: 1.2, step: 0.1 };
/**
 * The steps are 10, 30, 50, 70 and 90 million, then the maximum, 95. So 88 million goes to 90,
 * which is 2 away, not 7.
 */
const loan = { minimumValue: 10_000_000, maximumValue: 95_000_000, step: 20_000_000 };

test.each([
  ['the nearest step', 0.4, quarters, 0.5],
  ['a step without the remains of binary fractions', 1.21, textSizes, 1.2],
  ['the end, also between two steps', 99_000_000, loan, 95_000_000],
  ['the beginning', -3, quarters, 0],
  ['a step before a shorter last one', 88_000_000, loan, 90_000_000],
  ['any value without steps', 0.4, { ...quarters, step: 0 }, 0.4],
])('%s is chosen', (_, value, range, chosen) => expect(nearest(value, range)).toBe(chosen));

test('a range of one value lies at its beginning', () =>
  expect(share(5, { minimumValue: 5, maximumValue: 5, step: 1 })).toBe(0));
