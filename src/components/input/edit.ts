import { applyMask, fillMask, marksOf, roomOf, withoutDecimals, type Mask } from './mask';

export interface Selection {
  start: number;
  end: number;
}

interface Rules {
  mask?: Mask;
  maxLength?: number;
}

const decimalsOf = (text: string) => /[.٫/]\p{Nd}{0,2}$/u.exec(text)?.[0] ?? '';

/** The place in a text that has as many marks behind it as the caret had. */
const caretBefore = (text: string, count: number, mask: Mask | undefined) => {
  let place = text.length;
  while (place > 0 && marksOf(text.slice(place), mask).length < count) place--;
  return place;
};

/**
 * What a field holds after a key or a paste, and where its caret stands then: in front of the same digits as before,
 * however many separators have come or gone.
 */
export function editText(
  before: string,
  selection: Selection,
  typed: string,
  { mask, maxLength = Infinity }: Rules = {},
): { text: string; caret: number } {
  const behind = Math.max(0, before.length - selection.end);
  let kept = 0;
  while (kept < behind && kept < typed.length && typed.at(-1 - kept) === before.at(-1 - kept)) kept++;
  let start = 0;
  while (start < selection.start && start < typed.length - kept && typed[start] === before[start]) start++;

  if (mask?.type === 'money') {
    const shown = decimalsOf(before);
    const whole = before.slice(0, before.length - shown.length);
    // Typed decimals stay in sight without counting, until a third digit shows that their mark only parts the groups.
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
  let tail = marksOf(typed.slice(typed.length - kept), mask);

  const tooLong = () => {
    const marks = head + middle + tail;
    return marks.length > roomOf(mask) || applyMask(marks, mask).length > maxLength;
  };
  // What stands there already is never pushed out by what is added.
  while (middle && tooLong()) middle = middle.replace(/.$/su, '');

  let front = head + middle;
  if (typed.length < before.length && selection.start === selection.end && fillMask(front + tail, mask) === before) {
    // Only a separator was deleted, which the mask would write again: the customer means the digit beside it.
    if (typed.length - kept < selection.end) front = front.slice(0, -1);
    else tail = tail.slice(1);
  }
  // "1,000,000" without its first digit waits as "000,000" for the next one.
  const text = middle ? applyMask(front + tail, mask) : fillMask(front + tail, mask);
  return { text, caret: caretBefore(text, tail.length, mask) };
}
