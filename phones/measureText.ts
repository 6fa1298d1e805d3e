import { MeasureMode } from 'yoga-layout/load';

/** The approximate height of a line and width of a letter in the app's fonts, as multiples of the font size. */
const LINE = 1.56;
const LETTER = 0.5;

const INVISIBLE = /[\u200b-\u200f\u202a-\u202e\u2060-\u2069]/g;

/** The number of lines that the text takes, and the number of letters in the longest of them. */
const breakLines = (text: string, lettersInLine: number) => {
  let lines = 0;
  let longest = 0;
  for (const paragraph of text.replace(INVISIBLE, '').split('\n')) {
    let filled = 0;
    lines += 1;
    for (const { length } of paragraph.split(' ')) {
      const needed = filled ? filled + 1 + length : length;
      if (filled && needed > lettersInLine) lines += 1;
      filled = needed > lettersInLine ? length : needed;
      longest = Math.max(longest, Math.min(filled, lettersInLine));
      // A word that is longer than a line is broken.
      for (; filled > lettersInLine; filled -= lettersInLine) lines += 1;
    }
  }
  return { lines, longest };
};

/** Returns the function with which Yoga measures a text, given the width of its view. */
export const measureText =
  (text: string, { fontSize = 14, lineHeight }: Record<string, unknown>, mostLines: unknown) =>
  (room: number, mode: MeasureMode) => {
    const letter = LETTER * Number(fontSize);
    const lettersInLine = mode === MeasureMode.Undefined ? Infinity : Math.max(1, Math.floor(room / letter));
    const { lines, longest } = breakLines(text, lettersInLine);
    return {
      width: mode === MeasureMode.Exactly ? room : longest * letter,
      height: Math.min(lines, Number(mostLines || Infinity)) * Number(lineHeight ?? LINE * Number(fontSize)),
    };
  };
