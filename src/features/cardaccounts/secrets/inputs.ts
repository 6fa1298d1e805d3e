/** Props for the `CommonInput` of a card's month or year. */
export const EXPIRY_INPUT = {
  keyboardType: 'numeric',
  autoComplete: 'off',
  importantForAutofill: 'no',
  hasIcon: false,
} as const;

/**
 * Props for the `CommonInput` of a card's CVV2 or PIN, which neither the browser nor a password manager may fill in or
 * offer to save.
 */
export const SECRET_INPUT = {
  ...EXPIRY_INPUT,
  secureTextEntry: true,
  // Browsers ignore "off" on a password field, and would fill in the customer's password.
  autoComplete: 'one-time-code',
  dataSet: { '1p-ignore': true, lpignore: true, bwignore: true },
} as const;
