/** For the `CommonInput` of a card's month or year. */
export const EXPIRY_INPUT = {
  keyboardType: 'numeric',
  autoComplete: 'off',
  importantForAutofill: 'no',
  hasIcon: false,
} as const;

/** For that of its CVV2 or PIN, which neither the browser nor a password manager may fill in or offer to keep. */
export const SECRET_INPUT = {
  ...EXPIRY_INPUT,
  secureTextEntry: true,
  // Browsers ignore "off" on a hidden field, and would put the customer's password there.
  autoComplete: 'one-time-code',
  dataSet: { '1p-ignore': true, lpignore: true, bwignore: true },
} as const;
