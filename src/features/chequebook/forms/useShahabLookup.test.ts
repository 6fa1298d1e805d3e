import { act, renderHook } from '@testing-library/react-native';
import { ChequeApi } from '../api';
import { customerTypes } from '../constants';
import type { ShahabRecord } from '../records';
import { useShahabLookup } from './useShahabLookup';

jest.mock('../api', () => ({ ChequeApi: { getShahabId: jest.fn() } }));

const [, company] = customerTypes;

async function lookUp(nationalCode: string) {
  const answers: ((response: { data: ShahabRecord }) => void)[] = [];
  jest.mocked(ChequeApi.getShahabId).mockImplementation(() => new Promise((done) => answers.push(done as never)));
  const fill = jest.fn();
  const hook = await renderHook((id: string) => useShahabLookup({ nationalCode: id, customerType: company }, fill), {
    initialProps: nationalCode,
  });
  const answer = (call: number, data: ShahabRecord) => act(async () => answers[call]?.({ data }));
  return { ...hook, fill, answer };
}

test('a late answer never puts one receiver’s name under another’s identifier', async () => {
  const { result, rerender, fill, answer } = await lookUp('10100000001');
  await rerender('10100000002');
  await answer(0, { firstName: 'نخست', shahabCode: '1' });
  expect(result.current.isRunning).toBe(true);
  await answer(1, { firstName: 'دوم', shahabCode: '2' });
  expect(fill.mock.calls).toEqual([[{ receiverName: 'دوم', shahabId: '2' }]]);
  expect(result.current.isRunning).toBe(false);
});

test('the wait ends when the identifier is no longer complete, and begins anew with it', async () => {
  const { result, rerender, answer } = await lookUp('10100000001');
  await answer(0, { firstName: 'نخست' });
  await rerender('1010000000');
  expect(result.current.isRunning).toBe(false);
  await rerender('10100000001');
  expect(result.current.isRunning).toBe(true);
});

test.each<[ShahabRecord, string, boolean, boolean]>([
  [{ firstName: 'سارا', lastName: 'محمدی', shahabCode: '7' }, 'سارا محمدی', true, true],
  [{ firstName: 'نان مهر', lastName: null, shahabCode: '' }, 'نان مهر', true, false],
  [{ firstName: null, lastName: 'محمدی', shahabCode: '7' }, '', false, true],
])('only what %j leaves out can be typed', async (record, receiverName, isNameLocked, isShahabLocked) => {
  const { result, fill, answer } = await lookUp('10100000001');
  await answer(0, record);
  expect(fill).toHaveBeenCalledWith({ receiverName, shahabId: record.shahabCode });
  expect(result.current).toMatchObject({ isNameLocked, isShahabLocked });
});
