import type { Examples } from '@/core/navigation/screenExamples';
import { CardsApi } from '@/features/cardaccounts';
import { DepositsApi } from '@/features/depositaccounts';

export const examples: Examples = {
  sortCard: [async () => ({ data: (await CardsApi.getCards()).data })],
  sortDeposit: [async () => ({ data: (await DepositsApi.getDeposits()).data })],
  sortEachWidget: [{ widgetName: 'card' }, { widgetName: 'report' }],
  SortWidget: [undefined],
};
