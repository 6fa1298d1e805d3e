import { perCustomer } from './customers';

type Message = {
  uniqueId: string;
  title: string;
  description: string;
  createdDate: number;
  readAt: number | null;
  /** The page that the message opens in the app. */
  data?: Record<string, string>;
};

/** The customer's inbox. */
export const messagesOf = perCustomer<Message[]>(() => []);
