const LEFT_OUT = '…';

const DIGITS = '0-9۰-۹٠-٩';
/** Patterns of private text, each with the part of it that may stay. */
const PRIVATE: [RegExp, string?][] = [
  [/"[^"]*"/g], // what the code was reading when it failed
  [/([\w/])[?#][^\s,;]+/g, '$1'], // the query of an address, where tokens travel
  [/(?=[\w+=.-]*\d)[\w+=.-]{16,}/g], // tokens and encrypted texts
  [new RegExp(`[${DIGITS}][${DIGITS},٬ -]{2,}[${DIGITS}]`, 'g')], // accounts, codes, telephones and money
  [/[\u0600-\u06ff][\u0600-\u06ff\u200c\s]*/g], // names, and whatever else is written for or by a customer
];

/** Removes the customer's data from a text that is sent to developers. */
export const scrub = (text: string) =>
  PRIVATE.reduce((rest, [pattern, kept = '']) => rest.replace(pattern, kept + LEFT_OUT), text);
