/*
 * Plays a race between two codes in the confirmation sheet: one typed, one read from an SMS. The
 * test holds the answer to the first open, delivers the SMS meanwhile, and then lets the first
 * fail.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { HttpError } from '@/core/net/transport';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { smsCode } from '@/platform/smscode';
import { Confirmation } from './Confirmation';
import { exchangeCode } from './exchangeCode';

jest.mock('./exchangeCode', () => ({ exchangeCode: jest.fn() }));
const exchange = jest.mocked(exchangeCode);

const sent = { identifier: '0012345679', isForeignId: false, phoneNumber: null };
const WRONG = new HttpError('refused', { status: 400, headers: {}, data: {} });

it('a code that the phone reads while a mistyped one is being checked is sent next', async () => {
  let receive: (sms: string) => void = () => undefined;
  // Catches the listener, so that the test itself decides when the SMS arrives.
  jest.spyOn(smsCode, 'listen').mockImplementation((listener) => {
    receive = listener;
    return () => undefined;
  });
  // Keeps the reject function of the first exchange, which stays pending until the test calls it.
  const refuse: ((error: Error) => void)[] = [];
  exchange.mockImplementationOnce(() => new Promise((_, reject) => refuse.push(reject)));
  exchange.mockResolvedValueOnce({ hasPassword: true });
  const onSignedIn = jest.fn();
  drawWithStore(
    <Confirmation {...{ sent, onSignedIn }} login={async () => undefined} isSending={false} isOpen={() => true} />,
  );

  await act(async () => fireEvent.changeText(screen.getByLabelText('کد تایید'), '1111'));
  // 1111 is still being checked, so 4821 is only remembered. The refusal in the next step sends
  // it.
  await act(async () => receive('کد ورود شما: 4821'));
  await act(async () => refuse[0]?.(WRONG));
  expect(exchange.mock.calls.map(([, code]) => code)).toEqual(['1111', '4821']);
  expect(onSignedIn).toHaveBeenCalledWith({ hasPassword: true });
});
