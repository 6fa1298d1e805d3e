/*
 * Checks what the close and Back buttons do to the store, and which buttons the bar offers. Each
 * test draws a component over a store seeded with a part of its state, presses a button found by
 * its Persian label where needed, and then reads the store or the screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { GreenHeader } from './GreenHeader';
import { TransferLayout } from './TransferLayout';

/**
 * Neither value is the one expected after closing (`{}` and `ALL`), so a reset can be told from a
 * store that nobody touched.
 */
const voiceTransfer = { app: { voiceCommand: { action: 'transfer' } }, transfer: { type: 'CARD' as const } };
/**
 * Gives null instead of throwing when there is no such button, so absence can be tested too.
 */
const name = (label: string) => screen.queryByRole('button', { name: label });

test('closing a transfer forgets what was chosen and said for it', () => {
  const { store } = drawWithStore(<TransferLayout header headerContent={false} hasBack hasCancel />, voiceTransfer);
  fireEvent.press(screen.getByRole('button', { name: 'بستن' }));
  expect(store.getState().transfer.type).toBe('ALL');
  expect(store.getState().app.voiceCommand).toEqual({});
});

test('a page that deals with Back itself keeps the spoken transfer; any other drops it', () => {
  const back = jest.fn();
  const own = drawWithStore(<TransferLayout header hasBack onBackPress={back} />, voiceTransfer);
  fireEvent.press(screen.getByRole('button', { name: 'بازگشت' }));
  expect(back).toHaveBeenCalledTimes(1);
  expect(own.store.getState().app.voiceCommand).toEqual(voiceTransfer.app.voiceCommand);
  own.unmount();

  const { store } = drawWithStore(<TransferLayout header hasBack />, voiceTransfer);
  fireEvent.press(screen.getByRole('button', { name: 'بازگشت' }));
  expect(store.getState().app.voiceCommand).toEqual({});
  // Back drops only the spoken command. The chosen type stays, whereas closing sets it to `ALL`.
  expect(store.getState().transfer.type).toBe('CARD');
});

test('what a customer may not use has no place in the bar, and nothing can be done while its title loads', () => {
  const bar = (
    <GreenHeader
      headerTitle="قبض‌ها"
      hasBack
      hasEdit
      hasCancel
      leftElementPermission={PERMISSION_KEYS.AUTOMATIC_TRANSFER}
    />
  );
  const refused = drawWithStore(bar, { user: { permissions: ['other'] } });
  expect(name('بستن')).toBeNull();
  refused.unmount();
  drawWithStore(bar, { user: { permissions: [PERMISSION_KEYS.AUTOMATIC_TRANSFER] } });
  expect(name('بستن')).not.toBeNull();

  screen.unmount();
  drawWithStore(<GreenHeader loading hasBack hasEdit />);
  // The edit button was asked for as well, so the exact match shows that Back alone is left.
  expect(screen.queryAllByRole('button')).toEqual([name('بازگشت')]);
});
