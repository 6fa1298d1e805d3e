import type { Card } from '../types/card';
import type { ListPair } from '../types/common';
import type { DestinationOwner } from '../types/contact';
import type { Deposit } from '../types/deposit';
import { EMPTY_PAIR } from '../util/records';
import { GET_DESTINATIONS, GET_RESOURCES, pathTo } from './endpoints';
import { HttpService } from './HttpService';

/** The purpose of a payment. The bank decides from which accounts it can be made. */
export type SourceType = 'NORMAL_TRANSFER' | 'OPEN_ACCOUNT' | 'PRESENT' | 'TESMO';

export interface AllSources {
  deposits: ListPair<Deposit>;
  cards: ListPair<Card>;
}

const NO_SOURCES: AllSources & ListPair<Deposit> = { ...EMPTY_PAIR, deposits: EMPTY_PAIR, cards: EMPTY_PAIR };

export const transferCalls = {
  getDestinations: (params: { amount: number }) =>
    HttpService.get<DestinationOwner[]>(GET_DESTINATIONS, { params, none: [] }),

  /** The accounts that can pay: deposits, and with "ALL" cards too. */
  getResource: <Type extends SourceType | 'ALL'>(type: Type) =>
    HttpService.get<Type extends 'ALL' ? AllSources : ListPair<Deposit>>(pathTo(GET_RESOURCES, type), {
      none: NO_SOURCES,
    }),
};
