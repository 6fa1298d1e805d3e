import { UNTOLD_PAYMENT } from '../constants/storageKeys';
import { addEventListener, Events } from '../events';
import { session } from '../session';
import { mergeOwn } from '../storage/ownRecords';
import { untoldPayment } from './untoldPayment';

jest.mock('@/platform/storage', () => jest.requireActual<object>('@/platform/storage/testStorage'));

const [SARA, REZA] = ['0012345679', '0020000014'];

it('warns its payer of a payment that another tab has left behind, until they have confirmed', async () => {
  const warnings: unknown[] = [];
  addEventListener(Events.paymentUnknown, (howToCheck) => warnings.push(howToCheck));
  const unlock = async (customer: string) => {
    session.open(customer);
    await untoldPayment.warn();
    return warnings.splice(0);
  };
  expect(await unlock(SARA)).toEqual([]);
  await mergeOwn(UNTOLD_PAYMENT, { howToCheck: 'see the cheque' }, SARA);
  expect(await unlock(REZA)).toEqual([]);
  expect([await unlock(SARA), await unlock(SARA)]).toEqual([['see the cheque'], ['see the cheque']]);
  await untoldPayment.forget(SARA);
  expect(await unlock(SARA)).toEqual([]);
});
