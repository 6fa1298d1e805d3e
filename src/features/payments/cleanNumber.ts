import { persianNumberToEnglish } from '@/core/util/digits';

/** A telephone number in the format that the bank expects: "+98(912)123-4567" becomes "09121234567". */
export const cleanNumber = (text: string) =>
  persianNumberToEnglish(text)
    .replace(/[^\d+]/g, '')
    .replace(/\+980?/, '0');
