/*
 * Provides the cheque book that each customer starts with, and the register data on companies and
 * bounced cheques. `chequeBookOf` makes a blank cheque for each leaf, and for Kaveh it passes the
 * first ones through `handOver` to Sara before setting their state. People are recognised by the
 * national codes in `PEOPLE`.
 */
import { handOver, type Cheque } from '../books/cheques';
import { codeOf, perCustomer, type Customer } from '../books/customers';
import { PEOPLE } from './people';

/** The id of a person's cheque: the national code, zeros, and the cheque's number. */
export const sayadIdOf = (nationalCode: string, leaf: number) => `${nationalCode.padEnd(15, '0')}${leaf}`;

/**
 * Leaves must stay single digits. The cheque's id puts the leaf after 15 characters, and the due
 * date puts it after a fixed zero, so a 10 would make both one digit too long.
 */
const LEAVES = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/**
 * The chain and the set of receivers are created anew for each cheque, so handing over one doesn't
 * touch another.
 */
const blank = (issuer: Customer, leaf: number): Cheque => ({
  sayadId: sayadIdOf(codeOf(issuer), leaf),
  seriesNo: String(9400 + issuer.id),
  serialNo: String(731_500 + leaf),
  issuer,
  state: 'BLANK',
  chain: [],
  receivers: new Set(),
  isBlocked: false,
});

const SARA = { idCode: PEOPLE.sara.nationalCode, name: `${PEOPLE.sara.firstName} ${PEOPLE.sara.lastName}` };

/** Kaveh's first cheques, all to Sara. */
const TO_SARA = [
  { amount: 85_000_000, description: 'طراحی بسته‌بندی', reason: null, state: 'WAITING', isBlocked: false },
  { amount: 1_250_000_000, description: 'ودیعه کارگاه', reason: '3', state: 'CONFIRMED', isBlocked: false },
  { amount: 40_000_000, description: 'خرید لعاب', reason: null, state: 'CONFIRMED', isBlocked: true },
] as const;

export const chequeBookOf = perCustomer((customer) =>
  LEAVES.map((leaf) => {
    const cheque = blank(customer, leaf);
    // Leaves count from 1 and the list from 0: leaf 1 takes the first entry, and leaf 4 finds none
    // and stays blank.
    const given = customer.nationalCode === PEOPLE.kaveh.nationalCode ? TO_SARA[leaf - 1] : undefined;
    if (!given) return cheque;
    const { amount, description, reason, state, isBlocked } = given;
    handOver(cheque, { to: SARA, description, reason, toIban: null });
    // The copy is made after `handOver`, whose return value isn't used, so that it carries what
    // was recorded on `cheque`. The fields after the spread then win over the blank ones. Leaf 2
    // is due on '14060215'.
    return { ...cheque, written: { amount, dueDate: `14060${leaf}15` }, state, isBlocked };
  }),
);

/** Companies in the national register. The second one has no Shahab code. */
export const COMPANIES = [
  { idCode: '10100000001', name: 'شرکت سفال سپید', shahabCode: '2000010100000001' },
  { idCode: '10100000002', name: 'تعاونی نان مهر', shahabCode: '' },
];

/**
 * `Date.UTC` counts months from 0, so 3 is April. The second cheque has no bounce time or branch
 * names, so readers must cope without them.
 */
const SARAS_BOUNCED = [
  {
    serial: '640218',
    idCheque: '3140519000271184',
    deadlineDateTimeStamp: Date.UTC(2025, 3, 25, 9),
    bouncedDateTimeStamp: Date.UTC(2025, 3, 28, 9),
    originBranchName: 'شعبه ونک',
    bouncedBranchName: 'شعبه بازار',
    bouncedReasonValue: 'کسری موجودی',
    amount: 185_000_000,
  },
  {
    serial: '640231',
    idCheque: '3140519000271309',
    deadlineDateTimeStamp: Date.UTC(2025, 10, 6, 9),
    bouncedReasonValue: 'عدم مطابقت امضا',
    amount: 42_500_000,
  },
];

export const bouncedChequesOf = ({ nationalCode }: Customer) =>
  nationalCode === PEOPLE.sara.nationalCode ? SARAS_BOUNCED : [];
