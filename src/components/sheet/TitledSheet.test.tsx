import { act, fireEvent, screen } from '@testing-library/react-native';
import { Button } from '@/components/button/Button';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { SheetHost } from './SheetHost';
import { stack } from './stack';
import { TitledSheet } from './TitledSheet';
import type { SheetHandle } from './types';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  stack.read().forEach(({ key }) => stack.remove(key));
  jest.useRealTimers();
});

const drawPaymentSheet = () => {
  const sheets: Record<string, SheetHandle> = {};
  const keep = (name: string) => (handle: SheetHandle) => void (sheets[name] = handle);
  const pay = jest.fn();
  drawWithStore(
    <SheetHost>
      <Button buttonLabel="ادامه" onSubmit={pay} />
      <TitledSheet getRef={keep('payment')} footer={<Button buttonLabel="پرداخت" onSubmit={pay} />} />
      <TitledSheet getRef={keep('deposits')} />
    </SheetHost>,
  );
  return { pay, sheets };
};
const press = (label: string) => fireEvent.press(screen.getByText(label, { includeHiddenElements: true }));
const wait = () => act(() => jest.advanceTimersByTimeAsync(300));

test.each([
  ['is closed', 'پرداخت', 'payment', 'dismiss'],
  ['is covered by another', 'پرداخت', 'deposits', 'present'],
  ['opens over the page that was pressed', 'ادامه', 'payment', 'present'],
] as const)('a press waits for the fingers to rest, and does nothing when a sheet %s meanwhile', async (...steps) => {
  const [, label, name, change] = steps;
  const { pay, sheets } = drawPaymentSheet();
  if (label === 'پرداخت') act(() => sheets.payment?.present());
  press(label);
  act(() => sheets[name]?.[change]());
  await wait();
  expect(pay).not.toHaveBeenCalled();
});

test('the button of an open sheet acts, and the close button needs nothing from its screen', async () => {
  const { pay, sheets } = drawPaymentSheet();
  act(() => sheets.payment?.present());
  press('پرداخت');
  await wait();
  expect(pay).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByTestId('modal-close-button'));
  expect(sheets.payment?.isOpen()).toBe(false);
});
