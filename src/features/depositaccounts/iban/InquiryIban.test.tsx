/*
 * Draws the IBAN screen over a mocked bank call, types into its field, submits, and checks what
 * was sent and what is shown. Each test starts from a newly drawn screen and a mock that answers
 * with one owner. A test that needs other timing replaces that answer before it submits.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { toasts } from '@/core/toast';
import { DepositsApi } from '../api';
import { InquiryIban } from './InquiryIban';

jest.mock('../api', () => ({ DepositsApi: { inquiryIban: jest.fn() } }));
jest.mock('@/core/net/HttpService', () => ({}));

const DIGITS = '970620000000200022222227';
const answer = { status: 200, headers: {}, data: { ownerList: [{ firstName: 'پریسا', lastName: 'فرهادی' }] } };
const ask = jest.mocked(DepositsApi.inquiryIban);
const show = jest.spyOn(toasts, 'show');

const field = () => screen.getByPlaceholderText('شماره شبا خود را وارد کنید.');
const inquire = async (typed: string) => {
  fireEvent.changeText(field(), typed);
  // The async `act` lets the mocked answer and the state updates after it settle, so callers can
  // assert at once.
  await act(async () => void fireEvent(field(), 'submitEditing'));
};

beforeEach(() => {
  ask.mockReset().mockResolvedValue(answer);
  drawWithStore(<InquiryIban {...({ route: {} } as ScreenProps<'inquiryIban'>)} />);
});

test.each([
  [`IR${DIGITS}`, `IR${DIGITS}`],
  [` ${DIGITS} `, DIGITS],
  [`۹۷${DIGITS.slice(2)}`, DIGITS],
])('%p is asked for as %p, and its owner goes with the next change', async (typed, sent) => {
  await inquire(typed);
  expect(ask.mock.calls).toEqual([[sent]]);
  expect(screen.getByText('پریسا فرهادی')).toBeTruthy();
  // One digit less is enough: the old owner must go with the change itself, before anything is
  // asked again.
  fireEvent.changeText(field(), DIGITS.slice(1));
  expect(screen.queryByText('پریسا فرهادی')).toBeNull();
});

test.each([
  ['', 'شماره شبا را لطفا وارد کنید.'],
  [`ir${DIGITS}`, 'شماره شبا وارد شده، اشتباه است.'],
  [`98${DIGITS.slice(2)}`, 'شماره شبا وارد شده، اشتباه است.'],
])('%p is not sent', async (typed, text2) => {
  await inquire(typed);
  expect(ask).not.toHaveBeenCalled();
  // `show` is not reset between the cases here, so the last call is the one compared.
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ text2 }));
});

test('a late answer is not shown beside another number', async () => {
  let arrive = () => {};
  // The executor runs at once, so `arrive` already resolves this promise when the inquiry starts.
  // The request then stays pending until the number has been changed to 12.
  ask.mockReturnValue(new Promise((resolve) => (arrive = () => resolve(answer))));
  await inquire(DIGITS);
  fireEvent.changeText(field(), '12');
  await act(async () => arrive());
  expect(screen.queryByText('پریسا فرهادی')).toBeNull();
});
