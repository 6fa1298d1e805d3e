import { fireEvent, screen } from '@testing-library/react-native';
import { navigate } from '@/core/navigation/navigation';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import type { Contact } from '@/core/types/contact';
import { MyDeposit } from './MyDeposit';
import { MyDestination } from './MyDestination';
import { MyTransactions } from './MyTransactions';

jest.mock('@/core/navigation/navigation', () => ({ navigate: jest.fn() }));

test('a blocked deposit still opens, with its number and its record', () => {
  const onPress = jest.fn();
  const deposit = { id: 1, accountNumber: '10204471', title: 'حساب روزانه', currentBalance: 0, status: 'BLOCKED' };
  drawWithStore(<MyDeposit item={deposit} onDepositPress={onPress} />);
  fireEvent.press(screen.getByText('حساب روزانه'));
  expect(onPress).toHaveBeenCalledWith('10204471', deposit);
});

test('a destination is chosen or edited by two presses of their own; one of the customer’s own accounts is only chosen', () => {
  const choose = jest.fn();
  const edit = jest.fn();
  const contact: Contact = { number: '6815301855209478', contactType: 'CARD', title: 'اجاره خانه' };
  const row = (mySelf: boolean) => (
    <MyDestination
      item={contact}
      section={{ owner: 'مینا', avatarId: 7, mySelf }}
      touchable
      hasEditButton
      onPress={choose}
      onEditPress={edit}
    />
  );
  const { rerender } = drawWithStore(row(false));
  fireEvent.press(screen.getByLabelText('گزینه‌های بیشتر'));
  expect(edit).toHaveBeenCalledWith(contact, 'مینا');
  expect(choose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('6815  3018  5520  9478'));
  expect(choose).toHaveBeenCalledWith(contact, 7);

  rerender(row(true));
  expect(screen.queryByLabelText('گزینه‌های بیشتر')).toBeNull();
});

test('a booking opens its details for customers who may see them, and is no button for the others', () => {
  const booking = {
    transactionDate: '2026-12-20T14:32:00',
    type: { desc: 'خرید' },
    transactionAmountDebit: 1_850_000,
    referenceKey: '881',
  };
  const { unmount } = drawWithStore(<MyTransactions item={booking} />, { user: { permissions: ['login'] } });
  expect(screen.queryByRole('button')).toBeNull();
  unmount();

  drawWithStore(<MyTransactions item={booking} />, { user: { permissions: ['supplementary_bill'] } });
  fireEvent.press(screen.getByRole('button'));
  expect(navigate).toHaveBeenCalledWith(
    'transactionDetails',
    expect.objectContaining({ referenceKey: '881', title: 'خرید' }),
  );
});
