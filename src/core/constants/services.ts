export const PHONE_NUMBER_OPERATORS = { MCI: 'همراه‌اول', IRANCELL: 'ایرانسل', RIGHTEL: 'رایتل' } as const;

/** Kinds of request that are filled in as a form. */
export const BPMS_TYPES = { LOAN: { id: 1, type: 'loan' }, CREDIT_CARD: { id: 2, type: 'creditCard' } } as const;
