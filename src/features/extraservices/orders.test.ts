import { RankingOfIraniansApi } from './credit/api';
import { DrivingApi } from './driving/api';
import { TesmoApi } from './sms/api';

jest.mock('@/core/net/HttpService', () => ({}));

test.each([
  ['a credit report', RankingOfIraniansApi.showScore({ otp: '1', accountNumber: '1' }), { link: 'https://a.example' }],
  ['an SMS package', TesmoApi.tesmoPurchase({ phoneNumber: '', packageId: 1, source: '1' }), { deposits: [] }],
  ['an offence inquiry', DrivingApi.inquiryDrivingOffenses({ saveContact: false }), { bills: [] }],
  ['a licence’s points', DrivingApi.inquiryNegativeScore({}), { NegativeScore: 0 }],
])('only the bank’s own answer confirms %s', (_, order, answer) => {
  expect(order.isAnswer(answer)).toBe(true);
  expect(order.isAnswer({ message: 'ok' })).toBe(false);
  expect(order.isAnswer({ status: 502, error: 'Bad Gateway' })).toBe(false);
});
