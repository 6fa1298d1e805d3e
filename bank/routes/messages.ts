/*
 * Counts unread messages, lists them in pages without their data, and marks a message as read when
 * it is opened by its id.
 */
import { messagesOf } from '../books/messages';
import { forCustomers } from '../http/admission';
import { Refusal } from '../http/refusal';

const PAGE_SIZE = 20;
const NOT_FOUND = new Refusal(404, 'MESSAGE_NOT_FOUND', 'پیام پیدا نشد', 'این پیام دیگر در دسترس نیست.');

export const messages = forCustomers({
  'GET /messages/info': ({ customer }) => ({
    totalUnread: messagesOf(customer).filter(({ readAt }) => readAt === null).length,
  }),

  'GET /messages': ({ customer, query }) => {
    // Pages count from 1, and lower numbers are raised to 1. Page 2 ends at 40 and shows rows 20
    // to 39.
    const end = Math.max(query.whole('page', 1), 1) * PAGE_SIZE;
    // Sorts a copy, so the customer's own list keeps its order.
    const all = [...messagesOf(customer)].sort((one, other) => other.createdDate - one.createdDate);
    return {
      messages: all.slice(end - PAGE_SIZE, end).map(({ data: _, ...row }) => row),
      hasMoreData: all.length > end,
    };
  },

  'GET /messages/:uniqueId': ({ books, customer, params }) => {
    const message = messagesOf(customer).find(({ uniqueId }) => uniqueId === params.uniqueId);
    if (!message) throw NOT_FOUND;
    // Keeps the time of the first reading when a message is opened again.
    message.readAt ??= books.clock.now();
    return message;
  },
});
