import { perCustomer } from './customers';

export type Tag = { id: number; name: string; color: string };

/** The customer's tags, and which of them stand on which transaction. */
export const tagsOf = perCustomer(() => ({
  own: [
    { id: 1, name: 'خانواده', color: 'GREEN' },
    { id: 2, name: 'خانه', color: 'BLUE' },
    { id: 3, name: 'سفر', color: 'ORANGE' },
  ] as Tag[],
  onTransactions: new Map<string, Tag[]>(),
}));
