import { perCustomer } from '../books/customers';
import { forCustomers } from '../http/admission';

type Message = { uniqueId: string; title: string; description: string; createdDate: number; readAt: number | null };

/** The customer's inbox. */
export const messagesOf = perCustomer<Message[]>(() => []);

export const messages = forCustomers({
  'GET /messages/info': ({ customer }) => ({ totalUnread: messagesOf(customer).filter(({ readAt }) => readAt === null).length }),
});
