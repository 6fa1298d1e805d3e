import { topUpPayload } from '@/features/payments';
import type { TransactionDetail } from '../types';

/** A past top-up as a new one; nothing where its record doesn't tell who paid how much for which number. */
export function createData({ source, pureAmount: amount, chargeType, extraInformation }: TransactionDetail) {
  const { operatorCode: operator, cellNumber: phoneNumber } = extraInformation ?? {};
  if (!source || !amount || !operator || !phoneNumber) return undefined;
  return topUpPayload({
    deposit: { accountNumber: source.number, title: source.fullName ?? source.title ?? '', bank: source.bank },
    amount,
    phoneNumber,
    operator,
    chargeType: { id: chargeType ?? extraInformation?.chargeType },
  });
}
