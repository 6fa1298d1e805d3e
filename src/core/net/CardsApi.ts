import type { CardList } from '../types/card';
import { CARDS } from './endpoints';
import { HttpService } from './HttpService';

export const CardsApi = {
  getCards: () => HttpService.get<CardList>(CARDS),
};
