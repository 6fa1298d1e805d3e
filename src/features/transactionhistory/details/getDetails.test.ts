import { addressOf } from '@/core/net/address';
import { HttpService } from '@/core/net/HttpService';
import { getDetails } from './getDetails';

jest.mock('@/core/net/HttpService', () => ({ HttpService: { get: jest.fn() } }));

const ROW = { referenceKey: 'a/1', accountNumber: '01', code: '7', transactionDate: '2025-01-02T10:00+03:30' };

test.each([
  ['made in the app', { ...ROW, isTavoro: true, additionalParams: { serial: 4 } }, ''],
  ['of a statement', ROW, '?accountNumber=01&time=2025-01-02T10%3A00%2B03%3A30&code=7'],
  [
    'with its own fields',
    { ...ROW, additionalParams: { time: 5, serial: 4 } },
    '?accountNumber=01&time=5&code=7&serial=4',
  ],
  ['of a notification', { referenceKey: 'a/1' }, ''],
])('asks for a transaction %s', async (_, params, query) => {
  const get = jest.mocked(HttpService.get).mockResolvedValue({ data: {} } as never);
  await getDetails(params);
  const [path = '', options] = get.mock.lastCall ?? [];
  expect(addressOf(path, options?.params)).toBe(addressOf(`/transactions/a%2F1${query}`));
});
