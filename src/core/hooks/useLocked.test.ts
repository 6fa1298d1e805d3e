import { act, renderHook } from '@testing-library/react-native';
import { HttpError } from '../net/transport';
import { showToast, toasts } from '../toast';
import { useLockedRequest } from './useLocked';

test('a new try takes away the message about the failed one, and no other message', async () => {
  let shown: string | undefined;
  toasts.addHost({ show: ({ text1 }) => (shown = text1), hide: () => (shown = undefined) });
  const sticky = { type: 'error', text1: 'The next bill will not be paid', autoHide: false } as const;
  let isLineDead = true;
  const { result } = await renderHook(() =>
    useLockedRequest(async () => {
      if (isLineDead) showToast('No connection');
      if (isLineDead) throw new HttpError('No answer.');
    }),
  );
  const press = () => act(() => result.current[0]());

  await press();
  expect(shown).toBe('No connection');
  isLineDead = false;
  await press();
  expect(shown).toBeUndefined();
  showToast('A new message');
  await press();
  expect(shown).toBe('A new message');

  isLineDead = true;
  await press();
  toasts.show(sticky);
  isLineDead = false;
  await press();
  expect(shown).toBe(sticky.text1);
});
