import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Calender, DepositPicker, SheetHost } from '@/components';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { dayToEpoch } from '@/core/util/paymentDays';
import { DirectDebitAfterPayment } from './DirectDebitAfterPayment';

jest.mock('@/core/net/HttpService', () => ({ HttpService: {} }));
jest.mock('@/components/date/Calender', () => ({ Calender: () => null }));
jest.mock('@/components/deposit/DepositPicker', () => ({ DepositPicker: () => null }));
// Jest can't run the dynamic import that loads the form.
jest.mock('@/features/moneytransfer', () => ({
  ...jest.requireActual<object>('@/features/moneytransfer'),
  ...jest.requireActual<object>('@/features/moneytransfer/automatic/SetupFormSheet'),
}));

const onPress = jest.fn();
const rest = () => act(() => jest.advanceTimersByTimeAsync(1000));
const press = async (element: Parameters<typeof fireEvent.press>[0]) => {
  fireEvent.press(element);
  await rest();
};
const pickDay = async (field: string, day: string) => {
  await press(screen.getByTestId(field));
  await act(async () => screen.UNSAFE_getByType(Calender).props.onDateSelect(day));
  await rest();
};

async function openWithDays(props: ComponentProps<typeof DirectDebitAfterPayment>) {
  drawWithStore(
    <>
      <DirectDebitAfterPayment directDebit onPress={onPress} {...props} />
      <SheetHost />
    </>,
  );
  await rest();
  await press(screen.getByRole('switch'));
  await pickDay('startDate', '1405/2/1');
  await pickDay('expiredDate', '1405/9/1');
}

const days = { nextInquiry: dayToEpoch('1405/2/1'), expired: dayToEpoch('1405/9/1') };

beforeEach(() => {
  jest.useFakeTimers({ now: Date.UTC(2026, 3, 1) });
  onPress.mockClear();
});
afterEach(() => jest.useRealTimers());

it("hands over a bill's chosen start and period, and shows the terms in place of the switch", async () => {
  await openWithDays({});
  await act(async () => screen.UNSAFE_getByType(DepositPicker).props.onChange({ accountNumber: '111' }));
  fireEvent.changeText(screen.getByLabelText('سقف برداشت (ریال)'), '70000');
  await press(screen.getByText('هر فصل'));
  await press(screen.getByText('تایید'));

  expect(onPress.mock.calls).toEqual([
    [{ ...days, accountNumber: '111', maxAmount: '70000', periodicity: 'MONTH', periodAmount: 3 }],
  ]);
  expect(screen.queryByRole('switch')).toBeNull();
  expect(screen.getByText('1405/9/1')).toBeTruthy();
});

it('hands over what a transfer has settled together with the chosen days', async () => {
  const defaultValues = { hasAmount: 2_500_000, hasSource: '111', hasTransferType: 'NORMAL' };
  await openWithDays({ type: 'automatic-transfer', defaultValues });
  await press(screen.getByText('تایید'));

  expect(onPress.mock.calls).toEqual([
    [{ ...days, accountNumber: '111', maxAmount: '2500000', periodicity: 'DAY', periodAmount: 1, type: 'NORMAL' }],
  ]);
});
