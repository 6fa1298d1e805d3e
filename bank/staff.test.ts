/** @jest-environment node */
import { Books } from './books';
import { applicationOf } from './books/applications';
import type { Customer } from './books/customers';
import { identityStatus } from './books/identity';
import { requestsOf } from './seed/loanrequestsFiled';
import { PEOPLE } from './seed/people';
import { staffRound } from './staff';

/**
 * Brings a customer to the point where the staff have something to decide; the result is ignored.
 */
type Ask = (customer: Customer, now: number) => unknown;

const CASES: [string, keyof typeof PEOPLE, Ask, string][] = [
  ['a pending identity', 'farhad', identityStatus, 'هویت شما تایید شد'],
  [
    'an activation in a branch',
    'nasrin',
    ({ identity }, askedAt) => (identity.branch = { trackingCode: '77771001', askedAt }),
    'شعبه هویت شما را تایید کرد',
  ],
  [
    'an application',
    'yasaman',
    (customer, confirmedAt) =>
      Object.assign(applicationOf(customer), { stage: 'WAITING_FOR_ADMIN_CHECK', confirmedAt }),
    'رد شد',
  ],
  ['a loan request', 'kaveh', requestsOf, 'بررسی و تایید شد'],
];

test.each(CASES)('%s is decided within a minute of being asked, and told once', (_, name, ask, words) => {
  const books = new Books();
  const { nationalCode, phoneNumber } = PEOPLE[name];
  const sent = jest.fn();
  books.phones.onSms(sent);
  // The clock moves first, because the round decides by the time it reads.
  const roundAfter = (minutes: number) => {
    books.clock.advance({ minutes });
    staffRound(books);
  };

  // Ten minutes pass before the question, so a wait counted from the start rather than from the
  // asking would send a message too early.
  roundAfter(5);
  roundAfter(5);
  ask(books.register.find(nationalCode)!, books.clock.now());
  roundAfter(0);
  expect(sent).not.toHaveBeenCalled();

  // A minute is enough for the decision; the second round must add nothing, since the exact list
  // of calls allows one SMS.
  roundAfter(1);
  roundAfter(1);
  expect(sent.mock.calls).toEqual([[{ phoneNumber, text: expect.stringContaining(words) }]]);
});
