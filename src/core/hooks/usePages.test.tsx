import { act, renderHook } from '@testing-library/react-native';
import { NotSentError } from '../net/errors';
import { usePages, type Page } from './usePages';

/** A bank whose pages come when the test says so. */
const bank = () => {
  const asked: number[] = [];
  const open: { resolve: (page: Page<string>) => void; reject: (reason: Error) => void }[] = [];
  return {
    asked,
    loadPage: (page: number) => {
      asked.push(page);
      return new Promise<Page<string>>((resolve, reject) => open.push({ resolve, reject }));
    },
    answer: (call: number, rows: string[], hasMoreData = true) =>
      act(async () => open[call]?.resolve({ rows, hasMoreData })),
    refuse: (call: number) => act(async () => open[call]?.reject(new NotSentError('Cancelled.', 'cancelled'))),
  };
};

const withFirstPage = async () => {
  const steer = bank();
  const { result } = renderHook(() => usePages(steer.loadPage, 1));
  await steer.answer(0, ['a']);
  const start = (what: 'loadMore' | 'refresh' | 'reload') => act(() => void result.current[what]());
  return { ...steer, result, start };
};

it('asks for each page once, and for none after the last', async () => {
  const { result, asked, answer, start } = await withFirstPage();
  act(() => {
    void result.current.loadMore();
    void result.current.loadMore();
  });
  start('loadMore');
  expect(result.current).toMatchObject({ rows: ['a'], loading: false, loadingMore: true });
  await answer(1, ['b', 'c'], false);
  start('loadMore');
  expect(asked).toEqual([1, 2]);
  expect(result.current).toMatchObject({ rows: ['a', 'b', 'c'], pages: [['a'], ['b', 'c']], loadingMore: false });
});

it.each(['loadMore', 'refresh', 'reload'] as const)('keeps its rows and its place when %s fails', async (what) => {
  const { result, asked, answer, refuse, start } = await withFirstPage();
  start(what);
  await refuse(1);
  expect(result.current).toMatchObject({ rows: ['a'], failed: true, refreshing: false, loadingMore: false });
  start('loadMore');
  await answer(2, ['b']);
  expect(asked[2]).toBe(2);
  expect(result.current).toMatchObject({ rows: ['a', 'b'], failed: false });
});

it('drops a page that a refresh has overtaken, and asks for none during the refresh', async () => {
  const { result, asked, answer, start } = await withFirstPage();
  start('loadMore');
  start('refresh');
  await answer(1, ['late']);
  start('loadMore');
  expect(result.current).toMatchObject({ rows: ['a'], refreshing: true });
  await answer(2, ['new']);
  start('loadMore');
  expect(result.current.rows).toEqual(['new']);
  expect(asked).toEqual([1, 2, 1, 2]);
});

it('never shows the rows of another filter, nor an empty list before the answer', async () => {
  const [all, filtered] = [bank(), bank()];
  const seen: string[] = [];
  const { result, rerender } = renderHook(
    ({ loadPage }: typeof all) => {
      const list = usePages(loadPage);
      seen.push(list.loading ? 'loading' : list.failed ? `failed ${list.rows.length}` : list.rows.join());
      return list;
    },
    { initialProps: all },
  );
  await all.answer(0, ['a']);
  seen.length = 0;
  rerender(filtered);
  await filtered.refuse(0);
  act(() => void result.current.loadMore());
  expect([...new Set(seen)]).toEqual(['loading', 'failed 0']);
  expect(filtered.asked).toEqual([0]);
});

it('goes past pages without rows, but not for ever', async () => {
  const asked: number[] = [];
  const loadPage = async (page: number) => {
    asked.push(page);
    return { rows: page === 1 ? ['a'] : [], hasMoreData: true };
  };
  const { result } = renderHook(() => usePages(loadPage));
  await act(async () => undefined);
  expect(result.current.rows).toEqual(['a']);
  await act(() => result.current.loadMore());
  expect(asked).toEqual([0, 1, 2, 3, 4, 5]);
});
