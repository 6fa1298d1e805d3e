import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';
import { changes } from '../net/changes';
import { HttpError } from '../net/transport';
import { session } from '../session';
import { useCurrent } from './useCurrent';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A page that can be covered and uncovered, and a load whose answers come when the test says so. */
const openPage = async ({ evenBehind = false } = {}) => {
  let isFocused = true;
  let onFocus = () => {};
  const screen = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      onFocus = listener;
      return () => {
        onFocus = () => {};
      };
    },
  } as unknown as ComponentProps<typeof NavigationContext>['value'];
  const asked: { resolve: (answer: string) => void; reject: (reason: Error) => void }[] = [];
  const load = () => new Promise<string>((resolve, reject) => asked.push({ resolve, reject }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={screen}>{children}</NavigationContext>
  );
  const { result } = renderHook(() => useCurrent(load, { evenBehind }), { wrapper });

  const settle = (ms = 1) => act(() => jest.advanceTimersByTimeAsync(ms));
  const answer = (text: string) => act(async () => asked.at(-1)?.resolve(text));
  await answer('balance from before');
  return {
    result,
    asked,
    settle,
    answer,
    fail: () => act(async () => asked.at(-1)?.reject(new HttpError('no connection'))),
    cover: () => void (isFocused = false),
    uncover: () => {
      isFocused = true;
      onFocus();
      return settle();
    },
  };
};
const pay = () => act(async () => changes.note());
const LOADING = { data: undefined, loading: true, failed: false };

it('withholds what was read before a payment until it has been read again', async () => {
  const { result, asked, settle, answer } = await openPage();
  expect(result.current).toMatchObject({ data: 'balance from before', loading: false });
  await pay();
  expect(result.current).toMatchObject(LOADING);
  await settle();
  expect(asked).toHaveLength(2);
  await answer('balance from after');
  expect(result.current).toMatchObject({ data: 'balance from after', loading: false });
});

it('shows a failure, not the old balance, when the next read fails; and asks only once', async () => {
  const { result, asked, settle, fail } = await openPage();
  await pay();
  await settle();
  await fail();
  await settle();
  expect(result.current).toMatchObject({ data: undefined, loading: false, failed: true });
  expect(asked).toHaveLength(2);
});

it('asks again when the customer comes back to a page whose reading has failed after a payment', async () => {
  const { result, asked, settle, answer, fail, cover, uncover } = await openPage({ evenBehind: true });
  cover();
  await pay();
  await settle(1000);
  await fail();
  await uncover();
  expect(asked).toHaveLength(3);
  expect(result.current.loading).toBe(true);
  await answer('balance from after');
  expect(result.current).toMatchObject({ data: 'balance from after', loading: false, failed: false });
  await uncover();
  expect(asked).toHaveLength(3);
});

it('asks again when the customer has opened the lock over a page whose reading has failed', async () => {
  const { result, asked, settle, answer, fail } = await openPage();
  await pay();
  await settle();
  await fail();
  session.open('0012345679');
  await settle();
  expect(asked).toHaveLength(3);
  await answer('balance from after');
  expect(result.current).toMatchObject({ data: 'balance from after', loading: false, failed: false });
});

it('does not take an answer that was asked for before the payment', async () => {
  const { result, settle, answer, asked } = await openPage();
  act(() => void result.current.reload());
  await pay();
  await answer('a late balance from before');
  expect(result.current).toMatchObject(LOADING);
  await settle();
  expect(asked).toHaveLength(3);
});

it('waits behind another page, unless it is to be ready when the customer comes back', async () => {
  const page = await openPage();
  const home = await openPage({ evenBehind: true });
  page.cover();
  home.cover();
  await pay();
  await page.settle();
  await pay();
  await page.settle(1000);
  expect([page.asked.length, home.asked.length]).toEqual([1, 2]);
  await page.uncover();
  await home.uncover();
  expect([page.asked.length, home.asked.length]).toEqual([2, 2]);
});

it('counts a load that the page itself begins after the payment', async () => {
  const { result, asked, settle } = await openPage();
  await pay();
  act(() => {
    void result.current.reload();
    // On a slow phone these timers run before the page is rendered.
    jest.runOnlyPendingTimers();
  });
  await settle();
  expect(asked).toHaveLength(2);
});

it('keeps what is there while the customer pulls, and when that fails', async () => {
  const { result, fail } = await openPage();
  act(() => void result.current.reload());
  expect(result.current).toMatchObject({ data: 'balance from before', loading: true });
  await fail();
  expect(result.current).toMatchObject({ data: 'balance from before', loading: false, failed: true });
});
