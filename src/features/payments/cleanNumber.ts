import type { Contact } from '@/core/types/contact';
import { persianNumberToEnglish } from '@/core/util/digits';
import { mobileNumberIn } from '@/core/util/mobileNumber';

/** Bills whose id isn't a telephone number. It may begin with the same digits as one with its country code. */
const HAS_BILL_ID = /^BILL_(?!TEL$|MOBILE$)/;

/**
 * The number of a saved or spoken bill or telephone in the format that the bank expects. It may have been saved in
 * another one: "989121234567", "0912 123 4567" and the number 9121234567 become "09121234567".
 */
export const cleanNumber = ({ number, subType }: Pick<Contact, 'subType'> & { number: string | number }) => {
  const text = String(number);
  if (HAS_BILL_ID.test(subType ?? '')) return persianNumberToEnglish(text).replace(/\D/g, '');
  return mobileNumberIn(typeof number === 'number' && text.length === 10 ? `0${text}` : text);
};
