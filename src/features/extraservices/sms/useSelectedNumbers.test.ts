/*
 * Tests how the hook keeps the shown numbers in step with the bank when switches overlap or
 * answers get lost. Only the API is mocked, so the hook runs together with the real switchNumber
 * and its error handling.
 */
import { act, renderHook } from '@testing-library/react-native';
import { NotSentError } from '@/core/net/errors';
import { HttpError } from '@/core/net/transport';
import { TesmoApi } from './api';
import { useSelectedNumbers } from './useSelectedNumbers';

jest.mock('./api', () => ({
  TesmoApi: { tesmoAddPhoneNumber: jest.fn(), tesmoRemovePhoneNumber: jest.fn(), tesmoInquiry: jest.fn() },
}));

const number = { phoneNumber: '09120000001', color: 'RED' };

// Each row lists the bank's answers in order, the requests expected and the numbers shown at the
// end. In the last row the number is still on after the refusal, which is what the second press
// wanted, so no add follows.
test.each([
  ['off and on again', [true, true], ['remove', 'add'], [number]],
  ['off, and refused to go on again', [true, false], ['remove', 'add'], []],
  ['refused to go off', [false], ['remove'], [number]],
])('a number that is quickly switched %s ends as the bank has it', async (_, answers, requests, end) => {
  const sent: string[] = [];
  // Settles the latest request; each new request replaces it.
  let answer: (isAccepted: boolean) => void;
  const request = (name: string) => () =>
    new Promise<never>((resolve, reject) => {
      sent.push(name);
      answer = (isAccepted) => (isAccepted ? resolve({} as never) : reject(new NotSentError('', 'noKey')));
    });
  jest.mocked(TesmoApi.tesmoAddPhoneNumber).mockImplementation(request('add'));
  jest.mocked(TesmoApi.tesmoRemovePhoneNumber).mockImplementation(request('remove'));
  const { result } = renderHook(() => useSelectedNumbers({ deposit: { accountNumber: '1' }, phoneNumbers: [number] }));

  act(() => void result.current.toggle(number));
  expect(result.current.selected).toEqual([]);
  act(() => void result.current.toggle(number));
  // The second press only changes the wish, because the first request is still running.
  expect(sent).toEqual(['remove']);

  // Awaiting act lets the hook send its next request before the next answer is given.
  for (const isAccepted of answers) await act(async () => answer(isAccepted));
  expect(sent).toEqual(requests);
  expect(result.current.selected).toEqual(end);
});

// Here the switch fails without a clear refusal, so the inquiry decides. An undefined atBank makes
// the inquiry fail too, and the number must then be shown as on.
test.each([
  ['on, which the bank has done', [], [number], [number]],
  ['on, which the bank has not done', [], [], []],
  ['off, which the bank has done', [number], [], []],
  ['on, and the bank can’t be asked', [], undefined, [number]],
  ['off, and the bank can’t be asked', [number], undefined, [number]],
])('the answer is lost to switching a number %s', async (_, before, atBank, end) => {
  const deposit = { accountNumber: '1' };
  const lost = () => Promise.reject(new HttpError('No answer.'));
  jest.mocked(TesmoApi.tesmoAddPhoneNumber).mockImplementation(lost);
  jest.mocked(TesmoApi.tesmoRemovePhoneNumber).mockImplementation(lost);
  // The other deposit comes first and holds the old numbers, so reading the wrong entry would give
  // the state before the switch.
  const deposits = [
    { deposit: { accountNumber: '2' }, phoneNumbers: before },
    { deposit, phoneNumbers: atBank },
  ];
  jest.mocked(TesmoApi.tesmoInquiry).mockImplementation(atBank ? async () => ({ data: { deposits } }) as never : lost);
  const { result } = renderHook(() => useSelectedNumbers({ deposit, phoneNumbers: before }));

  await act(() => result.current.toggle(number));
  expect(result.current.selected).toEqual(end);
});
