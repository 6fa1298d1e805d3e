import { act, renderHook } from '@testing-library/react-native';
import { PaymentApi } from '../api';
import { kindsOf } from './kinds';
import { useBillForm } from './useBillForm';

jest.mock('../api', () => ({ PaymentApi: { inquiryBill: jest.fn() } }));

const billTypes = kindsOf({ water: { title: 'آب' } });
const params = { billTypes, billType: { ...billTypes[0]!, billId: '1234567890117' } };

it('drops the answer about a bill whose id has been edited meanwhile', async () => {
  const answers: ((answer: never) => void)[] = [];
  jest.mocked(PaymentApi.inquiryBill).mockImplementation(() => new Promise((answer) => answers.push(answer)));
  const answer = (index: number, payId: string) => act(async () => answers[index]!({ data: { payId } } as never));
  const { result } = renderHook(() => useBillForm(params));
  expect(result.current).toMatchObject({ isAsking: true, isDirect: true });

  await act(async () => result.current.edit({ billId: '123412' }));
  await answer(0, 'of the first');
  expect(result.current).toMatchObject({ isAsking: false, bills: undefined });

  await act(async () => result.current.submit());
  await answer(1, 'of the second');
  expect(result.current.bills).toMatchObject([{ identifier: '123412', paymentId: 'of the second' }]);

  await act(async () => result.current.edit({ billId: '12341' }));
  expect(result.current.bills).toBeUndefined();
});
