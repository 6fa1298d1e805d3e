/*
 * Tests how the bill behaves when answers arrive late or out of order. `open` renders the hook
 * over a fake request that stays pending until the test calls `answer`, so each test fixes the
 * order of events itself. An entry's reference names its wallet and page: "A1" is page 1 of wallet
 * A.
 */
import { act, renderHook } from '@testing-library/react-native';
import { DigitalRialApi } from '../api';
import { useBill } from './bill';

// The real `useDays` is kept, because the paging under test happens there. Only the request is
// faked.
jest.mock('@/features/transactionhistory', () => jest.requireActual('@/features/transactionhistory/statement/useDays'));
jest.mock('../api', () => ({ DigitalRialApi: { getDigitalRialBill: jest.fn() } }));

/** Each page has one entry. Its reference contains the wallet and the page. */
function open(walletId: string) {
  // Holds the resolver of each request by reference. Asking for the same page again replaces the
  // earlier resolver.
  const waiting = new Map<string, () => void>();
  jest.mocked(DigitalRialApi.getDigitalRialBill).mockImplementation(
    (asked) =>
      new Promise((resolve) => {
        const trxReference = `${asked.walletId}${asked.page}`;
        const content = [{ amount: 1, transactionDate: 1_700_000_000_000, trxReference }];
        waiting.set(trxReference, () => resolve({ status: 200, headers: {}, data: { content, hasMoreData: true } }));
      }),
  );
  const { result, rerender } = renderHook(useBill, { initialProps: walletId });
  return {
    rerender,
    // Returns without waiting for the request, so that another step can happen while it is
    // pending.
    ask: (what: 'loadMore' | 'refresh') => act(() => void result.current[what]()),
    // The asynchronous `act` lets the hook process the answer before the next expectation. It
    // throws if that page was never requested.
    answer: (page: string) => act(async () => waiting.get(page)!()),
    shown: () => result.current.days.flatMap(({ data }) => data.map(({ referenceKey }) => referenceKey)),
  };
}

it('starts afresh for another wallet, even while a page of the first is on its way', async () => {
  const { rerender, ask, answer, shown } = open('A');
  await answer('A0');
  ask('loadMore');
  rerender('B');
  // The rows of A must vanish at once, not only when B answers.
  expect(shown()).toEqual([]);
  await answer('B0');
  // The late page of A must not be added to the list of B.
  await answer('A1');
  expect(shown()).toEqual(['B0']);
});

it('leaves no gap when a later page arrives after a refresh', async () => {
  const { ask, answer, shown } = open('A');
  await answer('A0');
  ask('loadMore');
  await answer('A1');
  ask('loadMore');
  // Page A2 is still pending when the list starts again from A0.
  ask('refresh');
  await answer('A0');
  await answer('A2');
  ask('loadMore');
  // Page 1 must be the next one requested. Had the late A2 been accepted, the list would hold A0
  // and A2 without A1.
  await answer('A1');
  expect(shown()).toEqual(['A0', 'A1']);
});
