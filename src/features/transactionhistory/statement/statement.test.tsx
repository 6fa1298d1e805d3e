import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import type { StatementRow } from '@/core/types/transaction';
import { bookingOf, sumsOf, withoutRepeats, type Day } from './days';
import { useDays } from './useDays';
import { usePublishedSums } from './usePublishedSums';

const HOUR_MS = 3_600_000;
const PAGE = 20;

const booking = (number: number, more: object = {}): StatementRow => ({
  referenceKey: `R${number}`,
  transactionDate: Date.UTC(2024, 0, 1) + number * HOUR_MS,
  transactionAmountDebit: 0,
  transactionAmountCredit: 1,
  balance: number,
  ...more,
});
const day = (...data: StatementRow[]): Day<StatementRow> => ({ title: '2024-04-02', data });

it('pages through 5,000 rows and holds each once, though a refresh overtakes a page and bookings shift the pages', async () => {
  const bookings = Array.from({ length: 5000 }, (_, index) => booking(5000 - index));
  let held: Promise<void> | undefined;
  const loadPage = async (page: number) => {
    const answer = {
      transactions: bookings.slice((page - 1) * PAGE, page * PAGE),
      hasMoreData: bookings.length > page * PAGE,
    };
    await held;
    return answer;
  };
  const { result } = renderHook(() => useDays(loadPage, 1, bookingOf));
  await act(async () => {});
  await act(() => result.current.loadMore());

  let release = () => {};
  held = new Promise((resolve) => (release = resolve));
  await act(async () => void result.current.loadMore());
  held = undefined;
  bookings.unshift(booking(5001));
  await act(() => result.current.refresh());
  await act(async () => release());
  expect(result.current.pageCount).toBe(1);

  const expected = bookings.map(bookingOf);
  bookings.unshift(booking(5003), booking(5002));
  while (result.current.hasMoreData) await act(() => result.current.loadMore());
  expect(result.current.days.flatMap(({ data }) => data.map(bookingOf))).toEqual(expected);
}, 60_000);

it.each([
  ['a fee under the reference of its transfer', booking(1), booking(1, { balance: 0 })],
  ['rows without a reference', booking(1, { referenceKey: undefined }), booking(1, { referenceKey: undefined })],
  ['rows without a balance', booking(1, { balance: null }), booking(1, { balance: null })],
])('does not take %s for a repeat', (_, last, first) => {
  expect(withoutRepeats([[day(last)], [day(first)]], bookingOf)).toEqual([day(last), day(first)]);
});

it.each([
  [0, 70, { credit: 0, debit: 70 }],
  [null, 70, { credit: 0, debit: 70 }],
  [30, 70, { credit: 30, debit: 0 }],
  [null, null, { credit: 0, debit: 0 }],
  ['0', '70', { credit: 0, debit: 70 }],
])('counts credit %s and debit %s as %j', (transactionAmountCredit, transactionAmountDebit, sums) => {
  expect(sumsOf([day(booking(1, { transactionAmountCredit, transactionAmountDebit }))])).toEqual(sums);
});

it('gives the pie back to the page beneath when the upper one closes, and clears it after the last', () => {
  const Sums = ({ days }: { days: Day<StatementRow>[] }) => void usePublishedSums(days);
  let focusLower = () => {};
  const navigation = {
    isFocused: () => true,
    addListener: (_: string, listener: () => void) => {
      focusLower = listener;
      return () => {};
    },
  } as unknown as ContextType<typeof NavigationContext>;
  const [one, two] = [[day(booking(1))], [day(booking(1), booking(2))]];
  const pages = (count: number) => (
    <>
      <NavigationContext value={navigation}>{count > 0 && <Sums days={one} />}</NavigationContext>
      {count > 1 && <Sums days={two} />}
    </>
  );
  const { store, rerender } = drawWithStore(pages(2));
  const sums = () => store.getState().transaction.sumOfTransactions;
  expect(sums()).toEqual({ credit: 2, debit: 0 });

  focusLower();
  rerender(pages(1));
  expect(sums()).toEqual({ credit: 1, debit: 0 });
  rerender(pages(0));
  expect(sums()).toBe(0);
});
