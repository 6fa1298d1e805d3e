/*
 * Checks that a missing amount and an amount of 0 can be told apart on the screen.
 */
import { screen } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { MoneyUnit } from './MoneyUnit';

test.each([null, undefined, ''])('an amount that the bank sends as %j is unknown, not 0', (money) => {
  drawWithStore(<MoneyUnit money={money} persianWord />);
  // `getByText` throws on two matches, so the line in words must not repeat this text.
  expect(screen.getByText('نامشخص')).toBeTruthy();
  expect(screen.queryByText(/0|ریال/)).toBeNull();
});

test('an amount of 0 is shown', () => {
  drawWithStore(<MoneyUnit money={0} />);
  expect(screen.getByText('0')).toBeTruthy();
});
