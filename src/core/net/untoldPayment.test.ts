import { UNTOLD_PAYMENT } from '../constants/storageKeys';
import { addEventListener, Events } from '../events';
import { session } from '../session';
import { mergeOwn } from '../storage/ownRecords';
import { untoldPayment } from './untoldPayment';

jest.mock('@/platform/storage', () => jest.requireActual<object>('@/platform/storage/testStorage'));

const [SARA, REZA] = ['0012345679', '0020000014'];

it('warns of a payment that another tab has left behind, but not of one that this run sends itself', async () => {
  const warned: unknown[] = [];
  addEventListener(Events.paymentUnknown, (payment) => warned.push(payment));
  const unlock = async (customer: string) => {
    session.open(customer);
    await untoldPayment.warnOfEarlier();
    return warned.splice(0);
  };
  expect(await unlock(SARA)).toEqual([]);
  await mergeOwn(UNTOLD_PAYMENT, { howToCheck: 'see the cheque' }, SARA);
  expect(await unlock(REZA)).toEqual([]);
  expect(await unlock(SARA)).toEqual([{ payer: SARA, howToCheck: 'see the cheque' }]);
  await untoldPayment.forget(SARA);
  expect(await unlock(SARA)).toEqual([]);
  await untoldPayment.note(SARA);
  expect(await unlock(SARA)).toEqual([]);
});
