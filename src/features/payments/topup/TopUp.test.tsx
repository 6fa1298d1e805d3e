import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { SheetHost } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { HttpService } from '@/core/net/HttpService';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { TopUp } from './TopUp';

jest.mock('@/core/navigation/navigation');
jest.mock('@/core/net/HttpService', () => ({ HttpService: { get: jest.fn() } }));
jest.mock('@/components/contacts/ContactsNumber', () => ({ ContactsNumber: () => null }));
jest.mock('../saved/FrequentlyNumbers', () => () => null);

const rest = () => act(() => jest.advanceTimersByTimeAsync(1000));
const press = async (element: Parameters<typeof fireEvent.press>[0]) => {
  fireEvent.press(element);
  await rest();
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  const topUpChargeTypes = { MCI: [{ id: 'NORMAL_ALL', description: 'مستقیم' }] };
  const deposits = { favoriteItems: [{ accountNumber: '111' }], otherItems: [{ accountNumber: '222' }] };
  jest.mocked(HttpService.get).mockResolvedValue({ data: { topUpChargeTypes, ...deposits } } as never);
});
afterEach(() => jest.useRealTimers());

it.each([
  [70_000, ['222'], undefined],
  [0, ['222'], 'مبلغ الزامی است.'],
  [70_000, ['111', '222'], 'مبدا الزامی است.'],
  [70_000, ['333'], 'مبدا الزامی است.'],
])('takes %d rials and the deposits %j from a voice command', async (amount, accounts, missing) => {
  const voiceCommand = {
    amount,
    destinations: [{ contact: { number: '+989121234567' } }],
    sources: accounts.map((number) => ({ contact: { number } })),
  };
  const props = { route: { params: { voiceCommand } } } as ComponentProps<typeof TopUp>;
  drawWithStore(
    <>
      <TopUp {...props} />
      <SheetHost />
    </>,
    { app: { operators: { prefix: { MCI: [912] } } } },
  );
  await rest();
  await press(screen.getByTestId('type'));
  await press(screen.getByText('مستقیم'));
  await press(screen.getByText('ادامه'));

  expect(screen.queryByText(/الزامی است/)?.props.children).toBe(missing);
  const order = { account: '222', amount, cellNumber: '09121234567', chargeType: 'NORMAL_ALL', operatorCode: 'MCI' };
  expect(jest.mocked(navigate).mock.calls).toMatchObject(missing ? [] : [['paymentFinalCheck', { amount, order }]]);
});
