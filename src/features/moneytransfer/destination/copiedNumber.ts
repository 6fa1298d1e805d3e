import { getTypeOfNumberToPersian } from '@/core/util/accountNumbers';
import { persianNumberToEnglish } from '@/core/util/digits';
import { clipboard } from '@/platform/clipboard';

/** Digits in groups that are separated by single spaces or dashes. A line break ends the number. */
const RUN = /\d(?:[ \u00a0-]?\d)*/g;
const LENGTHS_BY_RANK = [24, 16, 13];

const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * The IBAN in a copied text, or else its card number, or else its deposit number. Parts of a longer number don't count:
 * the middle of an IBAN can look like a card number, which would be a stranger's.
 */
export function regexOnInput(text: string): string | undefined {
  const numbers = (persianNumberToEnglish(text).match(RUN) ?? [])
    .flatMap((run) => [run, ...run.split(/\s/)])
    .map(digitsOf)
    .filter((number) => getTypeOfNumberToPersian(number));
  return LENGTHS_BY_RANK.map((length) => numbers.find((number) => number.length === length)).find(Boolean);
}

export const readCopiedNumber = () => clipboard.read().then(regexOnInput);

/** The copied number and the label of the button that pastes it. On iPhones it is read only when that is pressed. */
export async function fetchCopiedText(): Promise<{ clipboardValue?: string; pasteLabel: string } | false> {
  if (clipboard.hasText) return (await clipboard.hasText()) && { pasteLabel: 'جاگذاری از متن کپی شده' };
  // A browser may refuse access to the clipboard. Then nothing is offered.
  const clipboardValue = await readCopiedNumber().catch(() => undefined);
  if (!clipboardValue) return false;
  return { clipboardValue, pasteLabel: `جاگذاری ${getTypeOfNumberToPersian(clipboardValue)} از متن کپی شده` };
}
