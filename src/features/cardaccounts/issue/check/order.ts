import { persianNumberToEnglish } from '@/core/util/digits';
import { getMoney } from '@/core/util/money';
import { addressLine } from '../address/addressLine';
import { CARD_ISSUE_TYPES, FIELDS } from '../constants';
import type { IssueRequest, PreviewParams } from '../types';

export const isGift = ({ type }: PreviewParams) => type === CARD_ISSUE_TYPES.giftCard;

export function generateBodyApi(order: PreviewParams): IssueRequest {
  const { deposit, postalCode, selectedTemplate, province, city, address, no, unit } = order.previewInfo;
  return {
    type: order.type || CARD_ISSUE_TYPES.debitCard,
    accountNumber: deposit,
    chargeAccountNumber: deposit,
    postalCode,
    address,
    templateId: selectedTemplate?.id,
    ...(isGift(order) && { textOnPan: order.giftCardText, amount: Number(order.giftCardAmount) }),
    postalAddress: {
      province: province?.title,
      provinceId: province?.id,
      city: city?.title,
      townId: city?.id,
      street: address,
      houseNumber: persianNumberToEnglish(no),
      floor: unit,
    },
  };
}

/** The details that the customer checks. A row without a value isn't shown. */
export function detailsOf(order: PreviewParams) {
  const { deposit, postalCode, wage, address } = order.previewInfo;
  return [
    { name: 'متن کارت هدیه', value: isGift(order) ? order.giftCardText : undefined },
    { name: 'شماره حساب', value: deposit },
    { name: 'کدپستی', value: postalCode },
    { name: FIELDS.WAGE.label, value: Number(wage) ? `${getMoney(wage)} ریال ` : undefined },
    { name: FIELDS.ADDRESS.label, value: address && addressLine(order.previewInfo) },
  ];
}
