import type { CardList } from '../types/card';
import { CARDS } from './endpoints';
import { HttpService } from './HttpService';

export const cardCalls = {
  getCards: () => HttpService.get<CardList>(CARDS),
};
