import type { Examples } from '@/core/navigation/screenExamples';
import type { Card } from '@/core/types/card';
import { CardsApi } from './api';
import { issueExamples } from './issue/examples';

async function idOfCard(isWanted: (card: Card) => unknown) {
  const { favoriteItems, otherItems } = (await CardsApi.getCards()).data;
  return [...favoriteItems, ...otherItems].find(isWanted)?.id ?? '';
}

const isCredit = (card: Card) => card.mainType?.code === 'CREDIT_CARD';
const pageOf = (isWanted: (card: Card) => unknown) => async () => ({ cardID: await idOfCard(isWanted) });

export const examples: Examples = {
  ...issueExamples,
  cardDetails: [
    pageOf((card) => card.isSelvaneDaranCard),
    pageOf((card) => card.mainType?.code === 'BON_CARD'),
    pageOf(isCredit),
  ],
  creditCardInvoices: [
    async () => ({
      title: 'دوره 3',
      periodInvoices: (await CardsApi.getCreditCardPeriodInvoices(await idOfCard(isCredit), 0)).data,
    }),
    { title: 'دوره 1', periodInvoices: {} },
  ],
};
