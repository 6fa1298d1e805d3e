/*
 * Checks what the customer is told after a copy, by standing in for the part of the app that shows
 * messages.
 */
import { toasts, type Toast } from '@/core/toast';
import { clipboard } from '@/platform/clipboard';
import { runAction } from './ActionItem';

const shown: Toast[] = [];
const removeHost = toasts.addHost({ show: (toast) => shown.push(toast), hide: () => {} });
// Empties the array in place, because the host keeps adding to this same one.
beforeEach(() => shown.splice(0));
afterAll(removeHost);

/**
 * Has a method too, to show that a given text is copied instead of calling it.
 */
const shaba = { message: 'شماره شبا کپی شد.', method: jest.fn() };

test('a copied number is confirmed only once it is on the clipboard', async () => {
  const copy = jest.spyOn(clipboard, 'copy').mockResolvedValue();
  runAction(shaba, 'IR850990000000010204471001');
  expect(shown).toEqual([]);
  // Lets the settled promise's callback run, which shows the message.
  await Promise.resolve();
  expect(copy).toHaveBeenCalledWith('IR850990000000010204471001');
  expect(shown).toEqual([expect.objectContaining({ type: 'copy', text1: 'شماره شبا کپی شد.' })]);
  expect(shaba.method).not.toHaveBeenCalled();
});

test('a refused copy is told as one', async () => {
  jest.spyOn(clipboard, 'copy').mockRejectedValue(new Error('refused'));
  runAction(shaba, 'IR850990000000010204471001');
  await Promise.resolve();
  expect(shown).toEqual([expect.objectContaining({ type: 'error' })]);
});
