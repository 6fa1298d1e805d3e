import { retrieveVerificationCode } from '@/core/util/texts';

const onlyDigits = (text: string) => text.replace(/[^0-9]/g, '');

/**
 * The digits of a code after a change. A whole code that is pasted or filled in replaces the old digits, even if there
 * is other text around it.
 */
export function enterCode(before: string, typed: string, length: number): string {
  const added = typed.startsWith(before) ? typed.slice(before.length) : typed;
  const pasted = retrieveVerificationCode(added, length) ?? onlyDigits(added);
  return (pasted.length >= length ? pasted : onlyDigits(typed)).slice(0, length);
}
