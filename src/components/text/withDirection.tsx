import type { ReactNode } from 'react';
import { Platform } from 'react-native';

const LEFT_TO_RIGHT = '\u200e';
const RIGHT_TO_LEFT = '\u200f';

const LINE = /^(?=.)/gm;
const PERSIAN_LINE_THAT_BEGINS_IN_LATIN = /^(?=[^ء-يپچژکگی\n]*[a-z].*[ء-يپچژکگی])/gim;

/**
 * Android ignores `writingDirection`. A line takes its direction from its first letter or, without letters, from the
 * page: a card number would show its last group first. So an invisible direction mark is added at the beginning of the
 * line.
 */
export const withDirection = (text: ReactNode, direction: 'rtl' | 'ltr'): ReactNode => {
  if (Platform.OS !== 'android') return text;
  if (direction === 'rtl')
    return typeof text === 'string' ? text.replace(PERSIAN_LINE_THAT_BEGINS_IN_LATIN, RIGHT_TO_LEFT) : text;
  if (typeof text === 'string' || typeof text === 'number') return String(text).replace(LINE, LEFT_TO_RIGHT);
  return (
    text && (
      <>
        {LEFT_TO_RIGHT}
        {text}
      </>
    )
  );
};
