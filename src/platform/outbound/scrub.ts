const LEFT_OUT = '…';

const DIGITS = '0-9۰-۹٠-٩';
/** Each with what may stay of it. */
const PRIVATE: [RegExp, string?][] = [
  [/"[^"]*"/g], // what the code was reading when it failed
  [/([\w/])[?#][^\s,;]+/g, '$1'], // the query of an address, where tokens travel
  [/(?=[\w+=.-]*\d)[\w+=.-]{16,}/g], // tokens and ciphered texts
  [new RegExp(`[${DIGITS}][${DIGITS},٬ -]{2,}[${DIGITS}]`, 'g')], // accounts, codes, telephones and money
  [/[\u0600-\u06ff][\u0600-\u06ff\u200c\s]*/g], // names, and whatever else is written for or by a customer
];

/** Leaves of a text what developers need and takes out what belongs to the customer. */
export const scrub = (text: string) =>
  PRIVATE.reduce((rest, [pattern, kept = '']) => rest.replace(pattern, kept + LEFT_OUT), text);
