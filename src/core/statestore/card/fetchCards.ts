import { cardCalls } from '../../net/cardCalls';
import { newestOnly } from '../../hooks/newestOnly';
import type { Thunk } from '../newStore';
import { widgetFetcher } from '../widgets/widgetFetcher';
import { getAllCards, getCardWidgetsData } from './actions';

const newest = newestOnly();

export const fetchAllCards = (): Thunk<Promise<void>> => (dispatch) =>
  newest(cardCalls.getCards, ({ data }) => dispatch(getAllCards(data)));

/** Loads the cards of the home screen's widget. */
export const fetchCardWidget = widgetFetcher('card', getCardWidgetsData);
