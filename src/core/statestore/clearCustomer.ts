import { CLEAR_CUSTOMER } from './actionTypes';
import type { Thunk } from './newStore';

/** Forgets the customer in every slice. What the bank sets for everybody, and what the device is like, stays. */
export const clearCustomer = () => ({ type: CLEAR_CUSTOMER }) as const;

export type ClearCustomer = ReturnType<typeof clearCustomer>;

/** For whoever signs in with this national code or identity number: what is there of anybody else goes. */
export const clearOtherCustomer =
  (code: string): Thunk =>
  (dispatch, getState) => {
    const { nationalCode, foreignId } = getState().user;
    const last = nationalCode || foreignId;
    if (last && last !== code) dispatch(clearCustomer());
  };
