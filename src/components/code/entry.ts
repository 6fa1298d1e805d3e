const onlyDigits = (text: string) => text.replace(/[^0-9]/g, '');

/**
 * The digits of a code after a change. A whole code that is pasted or filled in replaces the old digits, even if there
 * is other text around it. Undefined if there are too many digits: the first of them could be another card's number.
 */
export function enterCode(before: string, typed: string, length: number): string | undefined {
  const added = typed.startsWith(before) ? typed.slice(before.length) : typed;
  const pasted = added.match(/[0-9]+/g)?.find((run) => run.length === length) ?? onlyDigits(added);
  const code = pasted.length >= length ? pasted : onlyDigits(typed);
  return code.length > length ? undefined : code;
}
