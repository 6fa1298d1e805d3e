import { applyMask, cleanText, fillMask, marksOf, roomOf, type Mask } from './mask';

export interface Selection {
  start: number;
  end: number;
}

interface Rules {
  mask?: Mask;
  maxLength?: number;
}

/** An amount is whole: "1,250.50" pasted is 1250, not a hundred times as much. */
const withoutDecimals = (text: string) => text.replace(/[.٫][0-9]{1,2}(?=[^0-9]*$)/, '');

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
) {
  const behind = Math.max(0, before.length - selection.end);
  let kept = 0;
  while (kept < behind && kept < typed.length && typed.at(-1 - kept) === before.at(-1 - kept)) kept++;
  let start = 0;
  while (start < selection.start && start < typed.length - kept && typed[start] === before[start]) start++;

  const written = cleanText(typed.slice(start, typed.length - kept));
  const head = marksOf(cleanText(typed.slice(0, start)), mask);
  let middle = marksOf(mask?.type === 'money' ? withoutDecimals(written) : written, mask);
  let tail = marksOf(cleanText(typed.slice(typed.length - kept)), mask);

  const tooLong = () => {
    const marks = head + middle + tail;
    return marks.length > roomOf(mask) || applyMask(marks, mask).length > maxLength;
  };
  // What stands there already is never pushed out by what is added.
  while (middle && tooLong()) middle = middle.slice(0, -1);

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
