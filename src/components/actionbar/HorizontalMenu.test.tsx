/*
 * Draws one action bar for a customer with a single permission, then presses its items in turn.
 * The clipboard is replaced, and the calls add up through the test, so the order of the steps
 * matters.
 */
import { fireEvent } from '@testing-library/react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { clipboard } from '@/platform/clipboard';
import { HorizontalMenu, type MenuItem } from './HorizontalMenu';

/**
 * Shared by three items; its argument tells which one called it.
 */
const run = jest.fn();
const copy = jest.spyOn(clipboard, 'copy').mockResolvedValue();
/**
 * The customer below has only the transfer permission. That is enough for the fourth item, which
 * has `some`, but not for the last, which needs both.
 */
const menus: readonly MenuItem[] = [
  { title: 'کپی شماره کارت', type: 'copy', value: 'pan', method: run },
  { title: 'کپی شماره شبا', type: 'copy', value: 'shaba', method: run },
  { title: 'برداشت', disabled: true, method: run },
  { title: 'اسکن', permission: ['purchase_rial_digital_wallet', 'transfer_rial_digital_wallet'], some: true },
  { title: 'حذف', permission: ['delete_digital_rial_wallet', 'transfer_rial_digital_wallet'] },
];

test('an action bar offers what the customer may do, and copies numbers with their owner', () => {
  const { getByText, queryByText } = drawWithStore(
    <HorizontalMenu menus={menus} pan="6104337812345678" owner="سارا کریمی" siteName="bank.example" />,
    { user: { permissions: ['transfer_rial_digital_wallet'] } },
  );
  expect(getByText('اسکن')).toBeTruthy();
  expect(queryByText('حذف')).toBeNull();

  fireEvent.press(getByText('کپی شماره کارت'));
  expect(copy.mock.calls).toEqual([[expect.stringMatching(/6104337812345678[^]*سارا کریمی[^]*bank\.example/)]]);
  // Without a number there is nothing to copy.
  fireEvent.press(getByText('کپی شماره شبا'));
  // Still the one call from before: the bar got no `shaba`, so that item has no handler.
  expect(copy).toHaveBeenCalledTimes(1);
  expect(run).not.toHaveBeenCalled();

  // A disabled item can still be pressed, so that its screen can tell why the action isn't possible now.
  fireEvent.press(getByText('برداشت'));
  // The method receives its own item.
  expect(run).toHaveBeenCalledWith(menus[2]);
});
