import { CLEAR_CUSTOMER } from './actionTypes';
import type { RootState } from './newStore';

/** Forgets the customer in every slice. What the bank sets for everybody, and what belongs to the device, stays. */
export const clearCustomer = () => ({ type: CLEAR_CUSTOMER }) as const;

export type ClearCustomer = ReturnType<typeof clearCustomer>;

/** Whether the store holds data of somebody else than the owner of this national code or identity number. */
export const holdsOtherCustomer = ({ user }: RootState, code: string) => {
  const last = user.nationalCode || user.foreignId;
  return Boolean(last) && last !== code;
};
