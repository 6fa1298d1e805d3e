import { cardCalls } from '../../net/cardCalls';
import { newestOnly } from '../../hooks/newestOnly';
import { HttpError } from '../../net/transport';
import type { CardWidgetData } from '../../types/card';
import type { Thunk } from '../newStore';
import { widgetFetcher } from '../widgets/widgetFetcher';
import { getAllCards, getCardWidgetsData } from './actions';

const newest = newestOnly();

export const fetchAllCards = (): Thunk<Promise<void>> => (dispatch) =>
  newest(cardCalls.getCards, ({ data }) => dispatch(getAllCards(data)));

/** Loads the cards of the home screen's widget. Without a list of cards, the ones in sight stay. */
export const fetchCardWidget = widgetFetcher('card', (data: CardWidgetData) => {
  if (!data.cardList) throw new HttpError('The answer has no list of cards.');
  return getCardWidgetsData(data);
});
