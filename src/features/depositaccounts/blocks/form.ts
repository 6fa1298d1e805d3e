/**
 * Unicode ranges: the space, Latin letters and digits, and the Arabic script without the marks that it shares with
 * other scripts.
 */
const KEPT: readonly (readonly [first: number, last: number])[] = [
  [0x20, 0x20],
  [0x30, 0x39],
  [0x41, 0x5a],
  [0x61, 0x7a],
  [0x600, 0x604],
  [0x606, 0x60b],
  [0x60d, 0x61a],
  [0x61c, 0x61e],
  [0x620, 0x63f],
  [0x641, 0x64a],
  [0x656, 0x66f],
  [0x671, 0x6dc],
  [0x6de, 0x6ff],
  [0x750, 0x77f],
  [0x870, 0x891],
  [0x897, 0x8e1],
  [0x8e3, 0x8ff],
  [0xfb50, 0xfd3d],
  [0xfd40, 0xfdcf],
  [0xfdf0, 0xfdff],
  [0xfe70, 0xfe74],
  [0xfe76, 0xfefc],
  [0x10e60, 0x10e7e],
  [0x10ec2, 0x10eff],
  [0x1ee00, 0x1eef1],
];

const isKept = (character: string) => {
  const code = character.codePointAt(0) ?? 0;
  return KEPT.some(([first, last]) => first <= code && code <= last);
};

/** Keeps only the characters that the bank accepts in a block's description. */
export const filterDescription = (text: string) => [...text].filter(isKept).join('');
