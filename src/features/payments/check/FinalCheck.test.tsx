import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { HttpService } from '@/core/net/HttpService';
import { sendMoney } from '@/core/net/sendMoney';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { toasts } from '@/core/toast';
import type { PaymentPayload } from '../types';
import { FinalCheck } from './FinalCheck';
import { pay } from './pay';
import { billPayload, thirdPartyLoanPayload } from './payloads';

jest.mock('@/core/net/sendMoney', () => ({ sendMoney: jest.fn() }));
jest.mock('@/core/net/HttpService', () => ({ HttpService: { post: jest.fn() } }));
jest.mock('@/platform/storage', () => ({}));
jest.mock('@/core/toast');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));

const deposit = { accountNumber: '111' };
const loan = thirdPartyLoanPayload({ deposit, amount: 100_000, loanId: 7, payableAmount: '500000' });
const bill = { deposit, amount: 1000, identifier: '117', kind: { title: 'آب' }, billId: '117', paymentId: '100158' };
const replaceForm = jest.fn();
const sentBodies = () => jest.mocked(sendMoney).mock.calls.map(([order]) => order.call.body);

const bankAnswers = (answer: object) =>
  jest.mocked(sendMoney).mockImplementation(async (_order, { onAnswered }) => {
    onAnswered(answer, replaceForm);
    return { outcome: 'answered', answer };
  });

const check = (params: PaymentPayload) => (
  <FinalCheck {...({ route: { params } } as ScreenProps<'paymentFinalCheck'>)} />
);
const open = (params: PaymentPayload, permissions: string[] = []) =>
  drawWithStore(check(params), { user: { permissions } });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  bankAnswers({});
});
afterEach(() => jest.useRealTimers());

describe('a custom amount', () => {
  const toggle = () => fireEvent.press(screen.getByRole('switch', { name: 'پرداخت با مبلغ دلخواه' }));
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('مبلغ دلخواه (ریال)'), text);
  const press = () => fireEvent.press(screen.getByText('تایید و پرداخت'));
  const rest = () => act(() => jest.advanceTimersByTimeAsync(400));

  it.each([
    [['۱۲۵۰۰۰'], [125_000]],
    [['500000', '500,0000'], [500_000]],
    [['0'], []],
    [[], []],
  ])('typed as %j pays %j', async (typed, amounts) => {
    open(loan);
    toggle();
    typed.forEach(type);
    press();
    await rest();
    expect(sentBodies()).toMatchObject(amounts.map((amount) => ({ amount })));
  });

  it('stands in the summary in place of the instalment, which is not what will be paid', () => {
    open(loan);
    toggle();
    expect(screen.getByText('100٬000')).toBeTruthy();
    type('125000');
    expect(screen.getByText('125٬000')).toBeTruthy();
    expect(screen.queryByText('100٬000')).toBeNull();
  });

  it('is forgotten when the open screen is handed another payment', async () => {
    open(loan);
    toggle();
    type('20000');
    screen.rerender(check({ ...loan, amount: 200_000 }));
    press();
    await rest();
    expect(sentBodies()).toMatchObject([{ amount: 0 }]);
  });

  it('pays nothing when it is emptied right after the press, and the instalment once it is switched off', async () => {
    open(loan);
    toggle();
    type('20000');
    press();
    type('');
    await rest();
    expect(sentBodies()).toEqual([]);

    type('20000');
    toggle();
    press();
    await rest();
    expect(sentBodies()).toMatchObject([{ amount: 0 }]);
  });
});

it.each([
  [['bill_inquiry'], false, 1],
  [['bill_inquiry'], true, 0],
  [[], false, 0],
])('with the permissions %j and mid-term %s offers %i direct debits', (permissions, isMidTerm, count) => {
  open(billPayload({ ...bill, isMidTerm }), permissions);
  expect(screen.queryAllByText('این قبض را بصورت خودکار پرداخت کن.')).toHaveLength(count);
});

it('opens the receipt whatever the answer lacks', async () => {
  bankAnswers({ source: {} });
  await pay(loan, { saveContact: true });
  expect(replaceForm).toHaveBeenCalledWith('receipt', expect.objectContaining({ type: 'SELVANE_LOAN' }));
});

describe('a direct debit that was asked for', () => {
  const setup = {
    accountNumber: '111',
    expired: '2',
    maxAmount: '20000',
    nextInquiry: '1',
    periodAmount: 1,
    periodicity: 'MONTH',
  } as const;

  it.each([
    ['is set up for the saved bill', true, { contactId: 9 }, [['/bill-inquiry', { ...setup, contactId: 9 }]], 0],
    ['is dropped with the saving', false, { contactId: 9 }, [], 0],
    ['is told as missing where the bank saved no bill', true, { status: 'UNKNOWN' }, [], 1],
  ])('%s', async (_title, saveContact, answer, requests, warnings) => {
    bankAnswers(answer);
    jest.mocked(HttpService.post).mockReturnValue(new Promise(() => undefined));
    await pay(billPayload(bill), { saveContact }, setup);
    expect(replaceForm).toHaveBeenCalledTimes(1);
    expect(jest.mocked(HttpService.post).mock.calls).toEqual(requests);
    expect(jest.mocked(toasts.show).mock.calls).toMatchObject(Array(warnings).fill([{ autoHide: false }]));
    // If the answer is lost, the direct debit isn't set up, and the customer has to be told.
    const { howToCheck = '' } = jest.mocked(sendMoney).mock.calls[0]![1];
    expect(howToCheck.includes('پرداخت خودکار این قبض ثبت نشده است')).toBe(saveContact);
  });
});
