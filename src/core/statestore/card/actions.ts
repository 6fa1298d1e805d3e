import * as types from '../actionTypes';
import type { CardState } from './reducer';

export const getAllCards = (payload: CardState['allCards']) => ({ type: types.GET_ALL_CARDS, payload }) as const;

/** The card that was opened last. */
export const getCardDetail = (payload: CardState['cardDetail']) => ({ type: types.GET_CARD_DETAILS, payload }) as const;

/** What stands in the form for adding or changing a card. */
export const getCardDetails = (payload: CardState['details']) =>
  ({ type: types.GET_CARD_DETAILS_DATA, payload }) as const;

export const getCardWidgetsData = (payload: CardState['data']) =>
  ({ type: types.GET_CARD_WIDGETS_DATA, payload }) as const;

export const getCardAmountLimitation = (min: number | null, max: number | null) =>
  ({ type: types.GET_CARD_AMOUNT_LIMITATION, payload: { min, max } }) as const;

export const getMaximumCardToCardAmount = (payload: number | null) =>
  ({ type: types.GET_MAXIMUM_CARD_AMOUNT, payload }) as const;

export const getMinimumCardAmount = (payload: number | null) =>
  ({ type: types.GET_MINIMUM_CARD_AMOUNT, payload }) as const;
