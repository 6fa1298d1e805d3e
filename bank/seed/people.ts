/*
 * Describes twelve example customers in short entries and turns an entry into the record that the
 * bank's books keep. An entry names what sets its person apart; customerFrom supplies defaults and
 * lays the entry over them, so whatever the entry says wins. Time limits are worked out from the
 * moment that the caller passes in. The tests use the same entries to look up a customer's
 * national code and phone number.
 */
import { newPassword, type Customer } from '../books/customers';
import type { Identity } from '../books/identity';
import { PENDING_FOR_MS, REJECTED_FOR_MS } from '../books/identity';
import { nationalCode } from '../books/numbers';

/** The password of every example customer who has one. */
export const PASSWORD = 'tavoro1234';
/**
 * Made once when the module loads; the same value then goes to each customer whose entry has no
 * password of its own.
 */
const password = newPassword(PASSWORD);

/**
 * The five picked fields must be given, while the partial ones have a default in customerFrom. A
 * null is a value here, not a gap: reza's password and yasaman's cif stay null.
 */
type Person = Pick<Customer, 'nationalCode' | 'firstName' | 'lastName' | 'birthDate' | 'phoneNumber'> &
  Partial<Pick<Customer, 'foreignId' | 'ownsPhoneNumber' | 'password' | 'cif'>> & {
    /** Printed in the terminal when the practice bank starts. */
    note: string;
    /**
     * Just the state, KNOWN if left out; customerFrom builds the full identity with its time
     * limit.
     */
    identity?: Identity['state'];
  };

/**
 * The customers who can sign in, one for each way in which a sign-in can go. Sara has a family with accounts and cards.
 */
export const PEOPLE: Record<
  | 'sara'
  | 'reza'
  | 'amir'
  | 'nasrin'
  | 'omid'
  | 'leila'
  | 'farhad'
  | 'parisa'
  | 'kaveh'
  | 'shirin'
  | 'babak'
  | 'yasaman',
  Person
> = {
  sara: {
    nationalCode: '0012345679',
    firstName: 'سارا',
    lastName: 'محمدی',
    birthDate: '1991-07-14',
    phoneNumber: '09120000001',
    note: 'a customer with a full household',
  },
  reza: {
    nationalCode: nationalCode(2000001),
    firstName: 'رضا',
    lastName: 'کریمی',
    birthDate: '1988-02-03',
    phoneNumber: '09120000002',
    password: null,
    ownsPhoneNumber: false,
    note: 'has never set a password',
  },
  amir: {
    nationalCode: '',
    foreignId: '100200300400',
    firstName: 'امیر',
    lastName: 'حیدری',
    birthDate: '1995-11-30',
    phoneNumber: '09120000003',
    note: 'a foreigner',
  },
  nasrin: {
    nationalCode: nationalCode(2000004),
    firstName: 'نسرین',
    lastName: 'رستمی',
    birthDate: '1979-05-21',
    phoneNumber: '09120000004',
    identity: 'OWED',
    note: 'has to prove her identity, born 1358/02/31',
  },
  omid: {
    nationalCode: nationalCode(2000005),
    firstName: 'امید',
    lastName: 'صالحی',
    birthDate: '1999-09-09',
    phoneNumber: '09120000005',
    identity: 'ACCEPTED',
    note: 'identity accepted',
  },
  leila: {
    nationalCode: nationalCode(2000006),
    firstName: 'لیلا',
    lastName: 'نوری',
    birthDate: '1985-12-25',
    phoneNumber: '09120000006',
    identity: 'REJECTED',
    note: 'identity rejected, may try again in 10 minutes; born 1364/10/04',
  },
  farhad: {
    nationalCode: nationalCode(2000007),
    firstName: 'فرهاد',
    lastName: 'اکبری',
    birthDate: '1972-04-02',
    phoneNumber: '09120000007',
    identity: 'PENDING',
    note: 'identity being checked; accepted 20 seconds after his first try',
  },
  parisa: {
    nationalCode: nationalCode(2000016),
    firstName: 'پریسا',
    lastName: 'فرهادی',
    birthDate: '1983-10-08',
    phoneNumber: '09120000016',
    note: 'has a deposit in every state: with blocks, empty, dormant …',
  },
  kaveh: {
    nationalCode: nationalCode(2000010),
    firstName: 'کاوه',
    lastName: 'سفالگر',
    birthDate: '1976-06-17',
    phoneNumber: '09120000010',
    note: 'a merchant: terminals, wallets, points, goals and a loan request on Home',
  },
  yasaman: {
    nationalCode: nationalCode(2000015),
    firstName: 'یاسمن',
    lastName: 'بهرامی',
    birthDate: '2001-03-25',
    phoneNumber: '09120000015',
    cif: null,
    note: 'no customer yet, born 1380/01/05; her application is rejected after 20 seconds, her second accepted',
  },
  shirin: {
    nationalCode: nationalCode(2000061),
    firstName: 'شیرین',
    lastName: 'توکلی',
    birthDate: '1993-03-12',
    phoneNumber: '09120000061',
    note: 'has sent gifts that were opened, came back and still wait',
  },
  babak: {
    nationalCode: nationalCode(2000062),
    firstName: 'بابک',
    lastName: 'روشن',
    birthDate: '1990-08-27',
    phoneNumber: '09120000062',
    note: "Shirin's friend, for whom a gift waits",
  },
};

/**
 * The note is taken out so that it doesn't end up in the record, and the identity because the
 * entry has a bare state where the record needs an object. With id 7 and no cif in the entry, the
 * cif becomes '4100007'.
 */
export function customerFrom(
  { note: _, identity = 'KNOWN', ...person }: Person,
  id: number,
  now: number,
): Omit<Customer, 'id'> {
  // How long the state lasts, looked up by its name. A PENDING entry gets until = now +
  // PENDING_FOR_MS; for KNOWN, OWED and ACCEPTED the wait is 0, so until equals now. A new state
  // needs a number here, or until would become NaN.
  const wait = { PENDING: PENDING_FOR_MS, REJECTED: REJECTED_FOR_MS, KNOWN: 0, OWED: 0, ACCEPTED: 0 }[identity];
  return {
    foreignId: '',
    ownsPhoneNumber: true,
    password,
    cif: String(4_100_000 + id),
    ...person,
    identity: { state: identity, until: now + wait, next: 'ACCEPTED' },
  };
}
