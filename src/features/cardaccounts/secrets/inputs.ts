/** Props for the `CommonInput` of a card's month or year. */
export const EXPIRY_INPUT = {
  keyboardType: 'numeric',
  autoComplete: 'off',
  importantForAutofill: 'no',
  hasIcon: false,
} as const;

/**
 * Props for the `CommonInput` of a card's PIN, which neither the browser nor a password manager may fill in or offer to
 * save.
 */
export const SECRET_INPUT = {
  ...EXPIRY_INPUT,
  secureTextEntry: true,
  // Browsers ignore "off" on a password field, and would fill in the customer's password. The bank sends PINs by SMS.
  autoComplete: 'one-time-code',
  dataSet: { '1p-ignore': true, lpignore: true, bwignore: true },
} as const;

/** The same for its CVV2, in which the keyboard must not offer the PIN that has come by SMS. */
export const CVV2_INPUT = { ...SECRET_INPUT, autoComplete: 'cc-csc' } as const;
