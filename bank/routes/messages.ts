import { messagesOf } from '../books/messages';
import { forCustomers } from '../http/admission';

export const messages = forCustomers({
  'GET /messages/info': ({ customer }) => ({
    totalUnread: messagesOf(customer).filter(({ readAt }) => readAt === null).length,
  }),
});
