import { applyMask, fillMask, marksOf, roomOf, withoutDecimals, type Mask } from './mask';

export interface Selection {
  start: number;
  end: number;
}

interface Rules {
  mask?: Mask;
  maxLength?: number;
  /** For a number or code: what it never contains, such as the dashes between its groups. New text loses it. */
  foreign?: RegExp;
}

interface Edited {
  text: string;
  caret: number;
  /** The new text was pasted or filled in by the keyboard, not typed by key. */
  isPasted?: boolean;
  /** The new text doesn't fit, so nothing has changed. */
  isTooLong?: boolean;
}

const decimalsOf = (text: string) => /[.٫/]\p{Nd}{0,2}$/u.exec(text)?.[0] ?? '';

/** The position in a text that has `count` characters after it, not counting the mask's separators. */
const caretBefore = (text: string, count: number, mask: Mask | undefined) => {
  let place = text.length;
  while (place > 0 && marksOf(text.slice(place), mask).length < count) place--;
  return place;
};

/**
 * The text of a field after typing or pasting, and where its caret is then: in front of the same digits as before,
 * however many separators have been added or removed.
 */
export function editText(
  before: string,
  selection: Selection,
  typed: string,
  { mask, maxLength = Infinity, foreign }: Rules = {},
): Edited {
  const behind = Math.max(0, before.length - selection.end);
  let kept = 0;
  while (kept < behind && kept < typed.length && typed.at(-1 - kept) === before.at(-1 - kept)) kept++;
  let start = 0;
  while (start < selection.start && start < typed.length - kept && typed[start] === before[start]) start++;

  if (mask?.type === 'money') {
    const shown = decimalsOf(before);
    const whole = before.slice(0, before.length - shown.length);
    // Typed decimals stay visible but aren't part of the amount. A third digit shows that their mark was meant as a
    // separator of thousands.
    if (whole && decimalsOf(typed) && typed === whole + decimalsOf(typed)) {
      return { text: typed, caret: typed.length - kept };
    }
    if (shown) {
      const rest = typed.endsWith(shown) ? typed.slice(0, -shown.length) : typed;
      return editText(whole, selection, rest, { mask, maxLength });
    }
  }

  const written = typed.slice(start, typed.length - kept);
  const head = marksOf(typed.slice(0, start), mask);
  let middle = marksOf(mask?.type === 'money' ? withoutDecimals(written) : written, mask);
  if (foreign) middle = middle.replace(foreign, '');
  const isPasted = middle.length > 1;
  let tail = marksOf(typed.slice(typed.length - kept), mask);

  const tooLong = () => {
    const marks = head + middle + tail;
    return marks.length > roomOf(mask) || applyMask(marks, mask).length > maxLength;
  };
  // Part of a number would be another number, perhaps that of somebody else's bill or account.
  if ((mask || foreign) && middle && tooLong())
    return { text: before, caret: selection.end, isPasted, isTooLong: true };
  // Words are cut to the space that is left: they never replace what follows them.
  while (middle && tooLong()) middle = middle.replace(/.$/su, '');

  let front = head + middle;
  if (typed.length < before.length && selection.start === selection.end && fillMask(front + tail, mask) === before) {
    // Only a separator was deleted, and the mask would add it again: the customer wants to delete the digit beside it.
    if (typed.length - kept < selection.end) front = front.slice(0, -1);
    else tail = tail.slice(1);
  }
  // When the first digit of "1,000,000" is deleted, "000,000" stays, so that the customer can type another first digit.
  const text = middle ? applyMask(front + tail, mask) : fillMask(front + tail, mask);
  return { text, caret: caretBefore(text, tail.length, mask), isPasted };
}
