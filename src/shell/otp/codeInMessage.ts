import { persianNumberToEnglish } from '@/core/util/digits';

/** The number after the word for "code" in the bank's SMS. Other numbers are amounts and dates. */
export const codeInMessage = (sms: string) => {
  const code = /رمز:\s*([0-9۰-۹٠-٩]+)/.exec(sms)?.[1];
  return code && persianNumberToEnglish(code);
};
