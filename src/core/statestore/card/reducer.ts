import type { Card, CardForm, CardList, CardWidgetData } from '../../types/card';
import type { NotLoaded } from '../../types/common';
import * as types from '../actionTypes';
import { newReducer } from '../newReducer';

export interface CardState {
  allCards: CardList | NotLoaded;
  data: CardWidgetData | null;
  /** The form for adding or changing a card. */
  details: Partial<CardForm>;
  maximumCardToCardAmount: number | null;
  minimumCardToCardAmount: number | null;
  /** The card that was opened last. */
  cardDetail: Card | null;
}

const initialCardState: CardState = {
  allCards: [],
  data: null,
  details: {},
  maximumCardToCardAmount: null,
  minimumCardToCardAmount: null,
  cardDetail: null,
};

export const cardReducer = newReducer(
  initialCardState,
  {
    [types.GET_ALL_CARDS]: 'allCards',
    [types.GET_CARD_WIDGETS_DATA]: 'data',
    [types.GET_CARD_DETAILS_DATA]: 'details',
    [types.GET_CARD_DETAILS]: 'cardDetail',
    [types.GET_CARD_AMOUNT_LIMITATION]: ({ min, max }) => ({
      minimumCardToCardAmount: min,
      maximumCardToCardAmount: max,
    }),
    [types.GET_MAXIMUM_CARD_AMOUNT]: 'maximumCardToCardAmount',
    [types.GET_MINIMUM_CARD_AMOUNT]: 'minimumCardToCardAmount',
  },
  ['maximumCardToCardAmount', 'minimumCardToCardAmount'],
);
