import { forCustomers } from '../admission';
import { messagesOf } from '../messages';

export const messages = forCustomers({
  'GET /messages/info': ({ customer }) => ({ totalUnread: messagesOf(customer).filter(({ readAt }) => readAt === null).length }),
});
