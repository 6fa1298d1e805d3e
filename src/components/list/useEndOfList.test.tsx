/*
 * Checks when `useEndOfList` requests a page, remembers the event or ignores it. `draw` stands in
 * for a screen: a test reports the end, changes the rows and settles the loading in the order it
 * needs.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useEndOfList } from './useEndOfList';

/** A screen with a list, whose pages arrive when the test resolves them. */
function draw(initial: { rows: number[]; refreshing?: boolean }) {
  const answers: (() => void)[] = [];
  const load = jest.fn(() => new Promise<void>((answer) => answers.push(answer)));
  const hook = renderHook(({ rows, refreshing = false }: typeof initial) => useEndOfList(rows, refreshing, load), {
    initialProps: initial,
  });
  return {
    load,
    reachEnd: () => act(() => hook.result.current()),
    update: hook.rerender,
    // Settles the oldest request. The async `act` also waits for the hook's `finally` handler.
    answer: () => act(async () => answers.shift()?.()),
  };
}

test('a page on its way is not asked for again, and can be once it has failed to bring anything', async () => {
  const list = draw({ rows: [1] });
  list.reachEnd();
  list.reachEnd();
  expect(list.load).toHaveBeenCalledTimes(1);

  // The second event was remembered, but the rows are still the same, so it isn't repeated.
  await list.answer();
  expect(list.load).toHaveBeenCalledTimes(1);
  list.reachEnd();
  expect(list.load).toHaveBeenCalledTimes(2);
});

test('a page that leaves the end in sight is followed by the next, though the list said so too early', async () => {
  const list = draw({ rows: [1] });
  list.reachEnd();
  list.update({ rows: [1, 2] });
  // This event comes during loading. As the rows have changed by the time the promise settles, the
  // hook then repeats it.
  list.reachEnd();
  expect(list.load).toHaveBeenCalledTimes(1);
  await list.answer();
  expect(list.load).toHaveBeenCalledTimes(2);
});

test('while all is loaded anew the next page waits, and an empty list has none', () => {
  const list = draw({ rows: [] });
  // Returns before anything is remembered, so only the event during the refresh leads to a
  // request.
  list.reachEnd();
  list.update({ rows: [1], refreshing: true });
  list.reachEnd();
  expect(list.load).not.toHaveBeenCalled();
  list.update({ rows: [1, 2] });
  expect(list.load).toHaveBeenCalledTimes(1);
});
