import { cardCalls } from '../../net/cardCalls';
import { newestOnly } from '../../hooks/newestOnly';
import type { CardWidgetData } from '../../types/card';
import type { Thunk } from '../newStore';
import { widgetFetcher } from '../widgets/widgetFetcher';
import { getAllCards, getCardWidgetsData } from './actions';

const newest = newestOnly();

export const fetchAllCards = (): Thunk<Promise<void>> => (dispatch) =>
  newest(cardCalls.getCards, ({ data }) => dispatch(getAllCards(data)));

/** Loads the cards of the home screen's widget. An answer without a list of cards changes nothing. */
export const fetchCardWidget = widgetFetcher('card', (data: CardWidgetData | null) =>
  data?.cardList ? getCardWidgetsData(data) : undefined,
);
