import type { DigitalPresent } from '@/core/types/config';
import { withoutExtraKey } from '@/core/util/withoutExtraKey';
import { CODE_MARK } from '../constants';

const DEFAULT_LENGTH = 5;

/** The word after the mark, or the whole text. Blanks around it were only copied with it. */
const marked = (text: string) => text.split(CODE_MARK)[1]?.trim().split(/\s/)[0] ?? text.trim();

const literally = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/**
 * Finds the gift code in a text that was typed or pasted, which may be the sender's whole message. `before` is the code in
 * the field until now.
 */
export function codeIn(written: string, { prefix, giftLength }: DigitalPresent, before = ''): string {
  const text = marked(written);
  const length = giftLength || DEFAULT_LENGTH;
  // A code may contain the letters of the prefix, and must not lose them while it is typed.
  const isBareCode = Boolean(prefix) && text.length <= length && /^[a-z\d]*$/i.test(text);
  const afterPrefix =
    typeof prefix === 'string' && !isBareCode && new RegExp(`${literally(prefix)}([a-z\\d]+)`, 'i').exec(text)?.[1];
  return afterPrefix ? afterPrefix.toUpperCase() : withoutExtraKey(text, before, length);
}
