/** Whole rials, typed with "," between groups of three digits. */
export const MONEY_MASK = {
  type: 'money',
  options: { precision: 0, separator: ',', unit: '', delimiter: ',' },
} as const;

/** Props for the `CommonInput` of a telephone number. One that is pasted with "+98" or "0098" gets its "0" instead. */
export const MOBILE_INPUT = {
  keyboardType: 'numeric',
  maskInput: true,
  maskOptions: { type: 'mobile' },
  maxLength: 11,
} as const;

/** "9" stands for a digit, "*" for any character. */
export const MASK_TYPE = {
  // One digit more than a card number has, so that the customer sees when one is too long.
  card: '9999-9999-9999-99999',
  deposit: '*'.repeat(26),
  shaba: `IR${'9'.repeat(24)}`,
} as const;

export const INPUT_TYPES = { CUSTOM: 'CUSTOM', DATE: 'DATE', INPUT: 'INPUT', SELECTIVE: 'SELECTIVE' } as const;

export const BUTTON_TYPES = { icon: 'ICON', main: 'MAIN', secondary: 'SECONDARY' } as const;
