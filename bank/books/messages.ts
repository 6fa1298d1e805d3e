import { perCustomer } from './customers';

type Message = { uniqueId: string; title: string; description: string; createdDate: number; readAt: number | null };

/** The customer's inbox. */
export const messagesOf = perCustomer<Message[]>(() => []);
