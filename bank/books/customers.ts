import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { Identity } from './identity';

export type Customer = {
  id: number;
  /** Either `nationalCode` or `foreignId` is empty: foreigners have an identity number instead of a national code. */
  nationalCode: string;
  foreignId: string;
  firstName: string;
  lastName: string;
  /** "1990-05-21" */
  birthDate: string;
  phoneNumber: string;
  /** The mobile number is registered in the customer's own name. */
  ownsPhoneNumber: boolean;
  /** Customer number; null for somebody who has signed up but isn't a customer yet. */
  cif: string | null;
  /** Permissions that a test has taken from him. */
  withheld?: string[];
  password: Password | null;
  identity: Identity;
};

export type Password = { salt: Buffer; hash: Buffer };

const hash = (password: string, salt: Buffer) => scryptSync(password, salt, 32, { N: 1024 });

export function newPassword(password: string, salt = randomBytes(16)): Password {
  return { salt, hash: hash(password, salt) };
}

export const isPassword = (given: string, known: Password) => timingSafeEqual(hash(given, known.salt), known.hash);

export const codeOf = (customer: Customer) => customer.nationalCode || customer.foreignId;
export const nameOf = (customer: Customer) => `${customer.firstName} ${customer.lastName}`;

/**
 * Creates storage for a feature's data about each customer, which is cleared when the bank is reset: `const tagsOf =
 * perCustomer(() => [...])`, then `tagsOf(customer).push(...)`.
 */
export function perCustomer<Memory>(begin: (customer: Customer) => Memory): (customer: Customer) => Memory {
  const memories = new WeakMap<Customer, { memory: Memory }>();
  return (customer) => {
    const known = memories.get(customer) ?? { memory: begin(customer) };
    memories.set(customer, known);
    return known.memory;
  };
}
