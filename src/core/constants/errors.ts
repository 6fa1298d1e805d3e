/** Refusals by the bank to which the app reacts in a special way, by the `code` in the answer. */
export const ERROR_CODE = {
  deviceNeedAuthentication: 'DEVICE_NEED_AUTHENTICATION_TO_BE_ENABLED',
  deviceNotEnabled: 'DEVICE_NOT_ENABLED_OR_INVALID_SIGNATURE',
  deviceNotRegister: 'NO_DEVICE_HAS_BEEN_REGISTERED',
  incorrectPassword: 'INCORRECT_PASSWORD',
  invalidServiceStep: 'INVALID_SERVICE_STEP',
  tesmoRequestNotFound: 'TESMO_REQUEST_NOT_FOUND',
} as const;

/** Refusals without a toast: a screen shows them in its own way. */
export const NO_TOAST_ERROR_CODE: readonly string[] = [
  'USER_WITH_THIS_NATIONAL_CODE_NOT_FOUND',
  ERROR_CODE.invalidServiceStep,
  ERROR_CODE.tesmoRequestNotFound,
];

/** Refusals whose message stays until the customer closes it. */
export const ON_CLOSE_ERROR_CODE: readonly string[] = [];
