import type { Reducer } from 'redux';
import type { Card, CardForm, CardList, CardWidgetData } from '../../types/card';
import type { NotLoaded } from '../../types/common';
import * as types from '../actionTypes';
import type { RootAction } from '../newStore';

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

export const cardReducer: Reducer<CardState, RootAction> = (state = initialCardState, action) => {
  switch (action.type) {
    case types.GET_ALL_CARDS:
      return { ...state, allCards: action.payload };
    case types.GET_CARD_WIDGETS_DATA:
      return { ...state, data: action.payload };
    case types.GET_CARD_DETAILS_DATA:
      return { ...state, details: action.payload };
    case types.GET_CARD_DETAILS:
      return { ...state, cardDetail: action.payload };
    case types.GET_CARD_AMOUNT_LIMITATION:
      return { ...state, minimumCardToCardAmount: action.payload.min, maximumCardToCardAmount: action.payload.max };
    case types.GET_MAXIMUM_CARD_AMOUNT:
      return { ...state, maximumCardToCardAmount: action.payload };
    case types.GET_MINIMUM_CARD_AMOUNT:
      return { ...state, minimumCardToCardAmount: action.payload };
    case types.CLEAR_CUSTOMER: {
      const { maximumCardToCardAmount, minimumCardToCardAmount } = state;
      return { ...initialCardState, maximumCardToCardAmount, minimumCardToCardAmount };
    }
    default:
      return state;
  }
};
