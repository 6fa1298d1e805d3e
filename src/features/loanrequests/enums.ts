/**
 * Names the strings by which the bank's form data says how a field is entered, shown, checked,
 * restricted or linked. Other modules compare that data with these values, and `as const` keeps
 * each value as a literal type instead of `string`.
 */
export const INPUT_TYPE = {
  AMOUNT: 'AMOUNT',
  AMOUNT_SLIDER: 'AMOUNT_SLIDER',
  BOOLEAN: 'BOOLEAN',
  DATE: 'DATE',
  FIELD_SET: 'FIELD_SET',
  FILE: 'FILE',
  FORMULA: 'FORMULA',
  HIDDEN: 'HIDDEN',
  HTML: 'HTML',
  IMAGE: 'IMAGE',
  INFO: 'INFO',
  INTEGER: 'INTEGER',
  JSON: 'JSON',
  LINK: 'LINK',
  MULTI_SELECT: 'MULTI_SELECT',
  NATIONAL_CODE: 'NATIONAL_CODE',
  NUMBER: 'NUMBER',
  OTP_CODE: 'OTP_CODE',
  PDF: 'PDF',
  PHONE_NUMBER: 'PHONE_NUMBER',
  SINGLE_SELECT: 'SINGLE_SELECT',
  TEXT: 'TEXT',
  VIDEO: 'VIDEO',
} as const;

/** The appearances of a select field. */
export const VIEW_TYPE = {
  DEPOSIT: 'DEPOSIT',
  LIST: 'LIST',
  LIST_LINK: 'LIST_LINK',
  MODAL_SHEET: 'MODAL_SHEET',
  MODAL_SHEET_TAG: 'MODAL_SHEET_TAG',
  SEPARATED_SELECT: 'SEPARATED_SELECT',
  TAG: 'TAG',
} as const;

/**
 * `checkOf` in `FormValidators` has a case for each of these; a key it doesn't know adds no rule.
 */
export const VALIDATION_TYPE = {
  MAX: 'MAX',
  MAX_LENGTH: 'MAX_LENGTH',
  MIN: 'MIN',
  MIN_LENGTH: 'MIN_LENGTH',
  PATTERN: 'PATTERN',
  REQUIRED: 'REQUIRED',
  SIZE: 'SIZE',
  SUFFIX: 'SUFFIX',
} as const;

/**
 * The last pair differs in word order: the key is `otp_biometric`, the value `BIOMETRIC_OTP`.
 */
export const RESTRICTION_TYPE = { otp: 'OTP', biometric: 'BIOMETRIC', otp_biometric: 'BIOMETRIC_OTP' } as const;

/** The keys under which a link's `config` names its target. */
export const LINK_TYPES = {
  EXTERNAL_WEBPAGE: 'external_webpage',
  INTERNAL_WEBPAGE: 'internal_webpage',
  INTERNAL_PAGE: 'internal_page',
  INTERNAL_FUNCTION: 'internal_function',
} as const;
