import { cardCalls } from '@/core/net/cardCalls';

export const CardsApi = {
  ...cardCalls,
};
