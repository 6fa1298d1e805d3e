/*
 * Checks, with a fake in place of the phone's listener, how callers of `useSmsCode` take over from
 * one another.
 */
import { renderHook } from '@testing-library/react-native';
import { smsCode } from '@/platform/smscode';
import { useSmsCode } from './useSmsCode';

test('one caller at a time listens: the newest, anew for each request, until it goes', () => {
  // A listener that is never stopped stays in this set and would receive the later messages too.
  const listening = new Set<(sms: string) => void>();
  jest.spyOn(smsCode, 'listen').mockImplementation((listener) => {
    listening.add(listener);
    return () => listening.delete(listener);
  });
  const receive = (sms: string) => listening.forEach((listener) => listener(sms));

  const first = jest.fn();
  const second = jest.fn();
  const older = renderHook(() => useSmsCode(first));
  const newer = renderHook(({ request }: { request: number }) => useSmsCode(second, request), {
    initialProps: { request: 0 },
  });
  // The newer caller has already stopped this listener, so the clean-up must leave the current one
  // alone.
  older.unmount();
  receive('رمز: 48213');
  newer.rerender({ request: 1 });
  receive('رمز: 55555');
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([['رمز: 48213'], ['رمز: 55555']]);

  newer.unmount();
  expect(listening.size).toBe(0);
});
