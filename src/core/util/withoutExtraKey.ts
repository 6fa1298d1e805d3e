/**
 * The number or code in a field after a change. Once it has its full `length`, one more key is refused. A pasted text that
 * is too long stays whole, so that the form refuses it: cut, it could name somebody else.
 */
export const withoutExtraKey = (text: string, before: string, length: number) =>
  before.length === length && Array.from(text, (_, at) => text.slice(0, at) + text.slice(at + 1)).includes(before)
    ? before
    : text;
