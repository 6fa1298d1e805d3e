import type { CardList } from '../types/card';
import { EMPTY_PAIR } from '../util/records';
import { CARDS } from './endpoints';
import { HttpService } from './HttpService';

export const cardCalls = {
  getCards: () => HttpService.get<CardList>(CARDS, { none: EMPTY_PAIR }),
};
