import { CONTACT_TYPE, TRANSFER_TYPE, TRANSFER_TYPES_DETAIL } from '@/core/constants/transfers';
import type { Contact } from '@/core/types/contact';
import type { ChosenTransferType, TransferSource } from '@/core/types/transfer';
import { checkSelvanePattern } from '@/core/util/cards/faces';
import { getMoney } from '@/core/util/money';
import { recordsIn } from '@/core/util/records';
import { isCardSource, numberOfRecord, toTransferSource } from '../account';
import type { AmountParams, FinalCheckParams, PaymentReason, TransferLimits, TransferMessage } from '../types';
import { getWage, type TransferTypeEntry } from './transferTypes';

const DEFAULT_RATIO = 1_000_000;
const PAY_ID_LENGTHS: Partial<Record<string, number>> = { POL: 30, SATNA: 30, PAYA: 30, CARD: 30, NORMAL: 15 };

interface Bounds {
  min: number;
  max: number;
  message?: TransferMessage | null;
}

/** The message that tells the customer why the amount can't be sent. */
export function objectionTo(amount: number, { min, max, message }: Bounds): string | undefined {
  const ratio = Number(message?.amountRatio) || DEFAULT_RATIO;
  if (message && amount % ratio) return message.warning || `مبلغ وارد شده باید مضربی از ${getMoney(ratio)} ریال باشد.`;
  const least = Math.max(min, 1);
  if (amount < least) return `حداقل مبلغ انتقال وجه ${getMoney(least)} ریال است.`;
  return amount > max ? `بیشینه‌ی مبلغ این تراکنش ${getMoney(max)} ریال است.` : undefined;
}

/** The transfer type if there is only one for this destination. For an IBAN the customer chooses. */
export function generateTransferTypeObj(source: TransferSource, destination: Contact): ChosenTransferType | undefined {
  if (destination.contactType === CONTACT_TYPE.deposit) {
    return { id: TRANSFER_TYPE.normal, title: TRANSFER_TYPES_DETAIL.NORMAL };
  }
  if (destination.contactType !== CONTACT_TYPE.card) return undefined;
  return !isCardSource(source) && checkSelvanePattern(destination.number)
    ? { id: TRANSFER_TYPE.depositToCard, title: 'حساب به کارت' }
    : { id: TRANSFER_TYPE.card, title: TRANSFER_TYPES_DETAIL.CARD };
}

export const reasonsIn = (limits?: TransferLimits): PaymentReason[] | undefined =>
  limits?.reasons &&
  recordsIn(limits.reasons).map(({ key, description, warning }) => ({ id: key, title: description, warning }));

/**
 * A transfer type may have a source or a destination of its own, such as the deposit of a card. It replaces the account
 * that the customer chose, including the name that is shown.
 */
export const transferBy = (
  type: TransferTypeEntry,
  amount: number | string,
  params: AmountParams,
): FinalCheckParams => ({
  amount,
  fee: getWage(Number(amount), type.wage),
  source: type.source && numberOfRecord(type.source) ? toTransferSource(type.source) : params.source,
  destination: type.destination?.number ? type.destination : params.destination,
  reasons: reasonsIn(params.limitations),
  transferType: { id: type.id, title: type.title, reasonDescriptionRequired: type.reasonDescriptionRequired },
  payIdLength: PAY_ID_LENGTHS[type.id.toUpperCase()],
});
