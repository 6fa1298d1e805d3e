import { act, renderHook } from '@testing-library/react-native';
import { eventEmitter, Events } from '../events';
import type { CodeRequest, CodeSheet } from './actionOtp';
import { ConfigApi } from './ConfigApi';
import { HttpError } from './transport';
import { useOTP } from './useOTP';

jest.mock('./ConfigApi', () => ({ ConfigApi: { sendOtp: jest.fn() } }));
const asked = jest.mocked(ConfigApi.sendOtp);
const answer = (data: CodeRequest) => asked.mockResolvedValue({ status: 200, headers: {}, data });
const sheets: CodeSheet[] = [];
eventEmitter.on(Events.otp, (sheet) => void sheets.push(sheet));

const action = jest.fn();
const draw = (type: Parameters<typeof useOTP>[0]) => renderHook(() => useOTP(type, { body: { amount: 5 }, action }));

beforeEach(() => {
  asked.mockReset();
  action.mockReset();
  sheets.length = 0;
});

it('leaves the action to the sheet, and takes no second press until the action has ended', async () => {
  answer({ otpIsRequired: true, phoneNumber: '0912', remainingTtl: 90 });
  let end: () => void = () => undefined;
  action.mockReturnValue(new Promise<void>((resolve) => (end = resolve)));
  const { result } = draw('BILL_PAYMENT');
  const press = () => act(async () => void result.current.handleButtonAction());

  await press();
  await press();
  expect(sheets).toMatchObject([
    { data: { phoneNumber: '0912', remainingTtl: 90 }, body: { amount: 5 }, otpType: 'BILL_PAYMENT' },
  ]);
  expect(action).not.toHaveBeenCalled();

  eventEmitter.emit('otpSubmitted', '12345');
  sheets[0]?.data.action?.();
  await act(async () => undefined);
  await press();
  expect([asked.mock.calls.length, action.mock.calls.length]).toEqual([1, 1]);

  await act(async () => end());
  await press();
  expect(asked).toHaveBeenCalledTimes(2);
  await act(async () => eventEmitter.emit('dismissModal', undefined));
});

it.each([
  ['runs the action at once where no code is wanted', 'BILL_PAYMENT', 1, 1],
  ['asks nobody without a type', false, 0, 1],
] as const)('%s', async (_, type, requests, runs) => {
  answer({ otpIsRequired: false });
  const { result } = draw(type);
  await act(() => result.current.handleButtonAction());
  expect([asked.mock.calls.length, action.mock.calls.length]).toEqual([requests, runs]);
});

it('does nothing when the bank could not be asked, or the customer has left the screen', async () => {
  asked.mockRejectedValueOnce(new HttpError('no connection'));
  const { result, unmount } = draw('BILL_PAYMENT');
  await act(() => result.current.handleButtonAction());
  expect(result.current.loading).toBe(false);

  answer({ otpIsRequired: false });
  let payment: Promise<unknown> | undefined;
  act(() => {
    payment = result.current.handleButtonAction();
  });
  unmount();
  await payment;
  expect(action).not.toHaveBeenCalled();
});
