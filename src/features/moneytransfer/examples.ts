import type { Examples } from '@/core/navigation/screenExamples';
import { recordsIn } from '@/core/util/records';
import { numberToDebit, toTransferSource } from './account';
import { TransferApi } from './api';

/** The test customer's first deposit or card, and her first contact of the given type. */
async function pair(from: 'deposits' | 'cards', to: 'CARD' | 'IBAN') {
  const { data: sources } = await TransferApi.getResource('ALL');
  const { data: groups } = await TransferApi.getDestinations({ amount: 0 });
  const record = sources[from]?.favoriteItems?.[0];
  const destination = recordsIn(groups)
    .flatMap(({ mySelf, contacts }) => (mySelf ? [] : contacts))
    .find(({ contactType }) => contactType === to);
  if (!record || !destination) throw new Error(`Sara can't send from ${from} to ${to}.`);
  return { source: toTransferSource(record), destination };
}

export const examples: Examples = {
  amount: [
    async () => {
      const { source, destination } = await pair('deposits', 'IBAN');
      const numbers = { source: numberToDebit(source), destination: destination.number };
      return { source, destination, limitations: (await TransferApi.getTransferLimitation(numbers)).data };
    },
  ],
  autoTransferList: [undefined],
  autoTransferRegister: [
    async () => {
      const ends = await pair('deposits', 'IBAN');
      const defaultValues = { hasAmount: 1_000_000, hasSource: numberToDebit(ends.source), hasTransferType: 'paya' };
      return { ...ends, defaultValues, title: 'انتقال وجه مستمر', type: 'REMITTANCES_FOR_FUTURE' };
    },
  ],
  finalCheck: [
    async () => ({ ...(await pair('cards', 'CARD')), amount: 1_000_000, pureType: 'CARD' }),
    async () => ({ ...(await pair('deposits', 'IBAN')), amount: 1_000_000, pureType: 'PAYA' }),
  ],
};
