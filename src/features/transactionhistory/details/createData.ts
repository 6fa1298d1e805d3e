import { topUpPayload } from '@/features/payments';
import type { TransactionDetail } from '../types';

/**
 * The payment that repeats a past top-up. Undefined if its record lacks the payer, the amount, the number or the
 * operator.
 */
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
