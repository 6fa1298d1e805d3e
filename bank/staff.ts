/*
 * Makes decisions that have waited long enough and sends the news by SMS. Nothing here keeps time:
 * staffRound has to be called again and again, and a call works with what the bank's clock says at
 * that moment.
 */
import type { Books } from './books';
import { review } from './books/applications';
import type { Customer } from './books/customers';
import { decide, letBranchDecide } from './books/identity';
import { letStaffDecide, STAFF_MS } from './books/requestforms';
import { requestsSeenBy } from './seed/loanrequestsFiled';

function checkIdentity({ clock, phones }: Books, { identity, phoneNumber }: Customer): void {
  // Without toldAt the wait is infinite, so the check stays undecided however late it gets.
  const { state, toldAt = Infinity } = identity;
  if (state !== 'PENDING' || clock.now() < toldAt + STAFF_MS) return;
  if (decide(identity, clock.now()) === 'ACCEPTED')
    phones.send({ phoneNumber, text: 'هویت شما تایید شد. دوباره وارد تاورو شوید.' });
}

function checkRequests({ clock, phones }: Books, customer: Customer): void {
  for (const request of requestsSeenBy(customer)) {
    const { news } = letStaffDecide(request, clock.now());
    if (news) phones.send({ phoneNumber: customer.phoneNumber, text: news });
    // Cleared once sent, or the next round could send it again.
    request.news = undefined;
  }
}

/** The staff make all decisions that are due and tell the customers by SMS, without waiting for them to ask. */
export function staffRound(books: Books): void {
  for (const customer of books.register.customers)
    for (const work of [checkIdentity, letBranchDecide, review, checkRequests]) work(books, customer);
}
