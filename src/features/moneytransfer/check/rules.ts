import { CONTACT_TYPE } from '@/core/constants/transfers';
import type { Contact } from '@/core/types/contact';
import { isCardSource, numberToDebit } from '../account';
import { TransferApi } from '../api';
import type { AccountTransfer, CardOtpRequest } from '../requests';
import type { FinalCheckParams, PaymentReason } from '../types';

/** What the customer can add to any transfer. */
export interface Remarks {
  reason: PaymentReason | null;
  description: string;
  saveContact: boolean;
}

interface CardData {
  cvv2: string;
  expDate: string;
}

/** The transfer type in lower case: "paya". */
export const typeOf = ({ transferType, pureType }: FinalCheckParams) =>
  (transferType?.id ?? pureType ?? '').toLowerCase();

/** In a past transfer, the destination's type may be the transfer type by which it was paid. */
export const isIban = ({ contactType }: Contact) => ['IBAN', 'POL', 'PAYA', 'SATNA'].includes(contactType);

/** A transfer from a deposit to a card doesn't count: there is no paying card whose CVV2 and PIN could be asked for. */
export const isCardToCard = ({ source, destination }: FinalCheckParams) =>
  destination.contactType === CONTACT_TYPE.card && isCardSource(source);

export const canBeAutomatic = (params: FinalCheckParams) =>
  !isCardToCard(params) && !['', 'card', 'deposittocard'].includes(typeOf(params));

export const REASON_MISSING = 'موضوع پرداخت(بابت) الزامی است.';

/**
 * Whether the customer must choose a reason. Every Pol transfer needs one. Other transfers to an IBAN need one from the
 * threshold on: none of them if it is undefined, all if it is null.
 */
export const isReasonRequired = (params: FinalCheckParams, threshold: number | null | undefined) =>
  isIban(params.destination) &&
  (typeOf(params) === 'pol' || (threshold !== undefined && Number(params.amount) >= Number(threshold)));

/** The reason's title becomes the description, unless the customer has written one. */
export function withReason(remarks: Remarks, reason: PaymentReason, reasons: readonly PaymentReason[]): Remarks {
  const text = remarks.description.trim();
  const isWritten = text !== '' && !reasons.some(({ title }) => title.trim() === text);
  return { ...remarks, reason, description: isWritten ? remarks.description : reason.title };
}

const fieldsOf = ({ description, saveContact, reason }: Remarks) => ({
  userDescription: description,
  saveContact,
  reasonDescription: reason?.id ?? null,
});

export const pinRequest = (
  { amount, source, destination }: FinalCheckParams,
  { saveContact }: Remarks,
  { cvv2, expDate }: CardData,
): CardOtpRequest => ({
  amount,
  destCardNo: destination.number,
  saveContact,
  sourceCardNo: source.info.pan ?? '',
  cvv2,
  expDate,
});

export const cardOrder = (
  { amount, source, destination }: FinalCheckParams,
  remarks: Remarks,
  { pin, cvv2, expDate }: CardData & { pin: string },
) =>
  TransferApi.cardTransfer({
    sourceCardNo: source.info.pan ?? '',
    destCardNo: destination.number,
    amount,
    pin,
    cvv2,
    expDate,
    ...fieldsOf(remarks),
  });

/** Undefined for an IBAN with a transfer type that can't pay into an IBAN. */
export function accountOrder(params: FinalCheckParams, remarks: Remarks, payId: string) {
  const { amount, source, destination } = params;
  const body: AccountTransfer = {
    fromAccount: numberToDebit(source),
    toAccount: destination.number,
    amount,
    ...fieldsOf(remarks),
    payId: payId || null,
  };
  if (!isIban(destination)) return TransferApi.normalTransfer(body);
  switch (typeOf(params)) {
    case 'paya':
      return TransferApi.payaTransfer(body);
    case 'satna':
      return TransferApi.satnaTransfer(body);
    case 'pol':
      return TransferApi.polTransfer(body);
    default:
      return undefined;
  }
}
