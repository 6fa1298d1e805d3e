import { cardCalls } from '../../net/cardCalls';
import { newestOnly } from '../../hooks/newestOnly';
import type { CardWidgetData } from '../../types/card';
import { pairIn } from '../../util/records';
import type { Dispatch, Thunk } from '../newStore';
import { shared } from '../shared';
import { widgetFetcher } from '../widgets/widgetFetcher';
import { getAllCards, getCardWidgetsData } from './actions';

const newest = newestOnly();

const loadAll = shared((dispatch: Dispatch) =>
  newest(cardCalls.getCards, ({ data }) => dispatch(getAllCards(pairIn(data)))),
);
export const fetchAllCards = (): Thunk<Promise<void>> => loadAll;

/** Loads the cards of the home screen's widget. An answer without a list of cards changes nothing. */
export const fetchCardWidget = widgetFetcher('card', (data: CardWidgetData | null) =>
  data?.cardList ? getCardWidgetsData(data) : undefined,
);
