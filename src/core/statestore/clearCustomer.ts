import { CLEAR_CUSTOMER } from './actionTypes';

/** Forgets the customer in every slice. What the bank sets for everybody, and what the device is like, stays. */
export const clearCustomer = () => ({ type: CLEAR_CUSTOMER }) as const;

export type ClearCustomer = ReturnType<typeof clearCustomer>;
