import { persianNumberToEnglish } from '@/core/util/digits';

/** The code that stands behind its word in an SMS of the bank. Other numbers are amounts and dates. */
export const codeInMessage = (sms: string) => {
  const code = /رمز:\s*([0-9۰-۹٠-٩]+)/.exec(sms)?.[1];
  return code && persianNumberToEnglish(code);
};
