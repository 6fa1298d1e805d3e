/** The code in an SMS: the first `length` digits in a row. */
export const retrieveVerificationCode = (sms: string | null | undefined, length = 6): string | undefined =>
  new RegExp(`[0-9]{${length}}`).exec(sms ?? '')?.[0];

/** "?a=1&b=2" as a record. Values aren't decoded; parts that are no pair are left out. */
export const parseQuery = (query = ''): Record<string, string | undefined> =>
  Object.fromEntries(
    query
      .replace('?', '')
      .split('&')
      .map((pair) => pair.split('='))
      .filter((pair) => pair.length === 2),
  );

/** A text that is longer than `length` ends in three dots instead. */
export const haveEllipsizeEffect = <Text extends string | null | undefined>(text: Text, length?: number) =>
  text && length && text.length > length ? `${text.slice(0, length - 3)}...` : text;

export const capitalizeFirstLetter = (text: string) => text.slice(0, 1).toUpperCase() + text.slice(1);
