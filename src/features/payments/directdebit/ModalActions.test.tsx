import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { SheetHost, type SheetHandle } from '@/components';
import { HttpService } from '@/core/net/HttpService';
import { sendMoney } from '@/core/net/sendMoney';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import type { SavedContact } from '../types';
import { ModalActions } from './ModalActions';

jest.mock('@/core/net/sendMoney', () => ({ sendMoney: jest.fn() }));
jest.mock('@/core/net/HttpService', () => ({ HttpService: { get: jest.fn() } }));

const plain: SavedContact = { id: 2, number: '227', contactType: 'BILL' };
const debited: SavedContact = {
  id: 1,
  number: '117',
  contactType: 'BILL',
  billInquiry: {
    id: 50,
    paymentAuthorization: { accountNumber: '111', maxAmount: 70_000, expired: Date.UTC(2040, 0, 1) },
  },
};

const sheet = createRef<SheetHandle>();
const page = (item: SavedContact) => (
  <>
    <ModalActions ref={sheet} item={item} data={[]} extraActions />
    <SheetHost />
  </>
);

const rest = () => act(() => jest.advanceTimersByTimeAsync(1000));
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await rest();
};
const choose = async (action: string) => {
  act(() => sheet.current?.present());
  await rest();
  await press(action);
};

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(HttpService.get).mockResolvedValue({ data: { favoriteItems: [], otherItems: [] } } as never);
  jest.mocked(sendMoney).mockImplementation(async (_order, { onAnswered }) => {
    onAnswered(undefined, jest.fn());
    return { outcome: 'answered', answer: undefined };
  });
  drawWithStore(page(debited), { user: { permissions: ['create_bill_inquiry', 'cancel_bill_inquiry'] } });
  await rest();
});
afterEach(() => jest.useRealTimers());

it("saves for the bill that was opened, and takes none of its terms into another bill's form", async () => {
  await choose('ویرایش پرداخت خودکار');
  screen.rerender(page(plain));
  await press('تایید');
  expect(jest.mocked(sendMoney).mock.calls[0]?.[0].call.body).toMatchObject({
    contactId: 1,
    accountNumber: '111',
    maxAmount: '70000',
  });

  await choose('فعال‌سازی پرداخت خودکار');
  await press('تایید');
  expect(screen.getAllByText(/الزامی است/)).toHaveLength(3);
  expect(sendMoney).toHaveBeenCalledTimes(1);
});

it('sets nothing up when the form is closed before the press on its button is taken', async () => {
  await choose('ویرایش پرداخت خودکار');
  fireEvent.press(screen.getByText('تایید'));
  await act(() => jest.advanceTimersByTimeAsync(290));
  fireEvent.press(screen.getByTestId('modal-close-button'));
  await act(() => jest.advanceTimersByTimeAsync(10));
  await rest();
  expect(sendMoney).not.toHaveBeenCalled();
});

it('removes a direct debit by its own id', async () => {
  await choose('حذف پرداخت خودکار');
  expect(jest.mocked(sendMoney).mock.calls[0]?.[0].call).toMatchObject({ method: 'DELETE', path: '/bill-inquiry/50' });
});
