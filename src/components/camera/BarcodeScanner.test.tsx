import { act, screen } from '@testing-library/react-native';
import { CameraView } from 'expo-camera';
import { AppState } from 'react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { BarcodeScanner } from './BarcodeScanner';

jest.mock('@/platform/rights', () => ({ rights: { status: async () => ({ status: 'granted', canAskAgain: true }) } }));

const BILL = { type: 'codabar', data: 'A12345678901230000045678901B' };

beforeEach(() => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
});
afterEach(() => jest.useRealTimers());

const open = async () => {
  const read = jest.fn();
  const { unmount } = drawWithStore(<BarcodeScanner barcodeLength={13} hasPayId onBarcodeRead={read} />);
  await act(async () => {});
  const see = (code: typeof BILL) => {
    act(() => {
      screen.UNSAFE_getByType(CameraView).props.onBarcodeScanned(code);
    });
  };
  return { read, unmount, see };
};

test("a phone's camera sees a bill many times and reports it once", async () => {
  const { read, see } = await open();
  see({ type: 'code128', data: 'ABC-123' });
  see(BILL);
  see({ type: 'ean13', data: '9999999999999' });
  act(() => jest.advanceTimersByTime(3000));
  see(BILL);
  act(() => jest.advanceTimersByTime(3000));
  expect(read.mock.calls).toEqual([['1234567890123', '45678901']]);
});

test('a scanner that was left reports nothing any more', async () => {
  const { read, see, unmount } = await open();
  see(BILL);
  unmount();
  act(() => jest.advanceTimersByTime(3000));
  expect(read).not.toHaveBeenCalled();
});
