import type { DigitalPresent } from '@/core/types/config';

const DEFAULT_LENGTH = 5;

const literally = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/** Finds the gift code in a text that was typed or pasted, which may be the sender's whole message. */
export function codeIn(text: string, { prefix, giftLength }: DigitalPresent): string {
  const length = giftLength || DEFAULT_LENGTH;
  // A code may contain the letters of the prefix, and must not lose them while it is typed.
  const isBareCode = Boolean(prefix) && text.length <= length && /^[a-z\d]*$/i.test(text);
  const afterPrefix =
    typeof prefix === 'string' && !isBareCode && new RegExp(`${literally(prefix)}([a-z\\d]+)`, 'i').exec(text)?.[1];
  return afterPrefix ? afterPrefix.toUpperCase() : text.slice(0, length);
}
