/*
 * Follows one selection through a customer's choice and several renders by the screen, to show
 * which of them replace it.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { Deposit } from '@/core/types/deposit';
import { useSelection } from './useSelection';

const daily = { id: 1, accountNumber: '10204471' };
const travel = { id: 2, accountNumber: '10204512' };

test('the account that the customer has chosen stays until the screen chooses another one', () => {
  const { result, rerender } = renderHook((wished: Partial<Deposit>) => useSelection(wished), {
    initialProps: { ...daily },
  });
  const selected = () => result.current[0]?.accountNumber;
  act(() => result.current[1](travel));

  // A new object with the same number isn't a new wish.
  rerender({ ...daily });
  expect(selected()).toBe(travel.accountNumber);
  // An empty record changes the wish but has no number, so it selects nothing. It is still
  // remembered, which is why the next `daily` counts as a change and wins.
  rerender({});
  expect(selected()).toBe(travel.accountNumber);
  rerender({ ...daily });
  expect(selected()).toBe(daily.accountNumber);
});
