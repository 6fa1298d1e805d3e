import { changes, noteDoubt } from '@/core/net/changes';
import { reportUnlessTold } from '@/core/net/errors';
import { getCardWidgetsData } from '@/core/statestore/card/actions';
import type { Thunk } from '@/core/statestore/store';
import type { Card } from '@/core/types/card';
import { recordsIn } from '@/core/util/records';
import { CardsApi } from '@/features/cardaccounts';

/** Shows the card's new colour at once, and restores the former one if the bank refuses it. */
export const changeColor =
  ({ id, pan, expireMonth, expireYear, title, color: former }: Card, color: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const paint = (paintColor: Card['color'], over?: string) => {
      const { data } = getState().card;
      const cardList = recordsIn(data?.cardList).map((card) =>
        card.id === id && (!over || card.color === over) ? { ...card, color: paintColor } : card,
      );
      if (data && !changes.isOutdated(data)) dispatch(getCardWidgetsData({ ...data, cardList }));
    };
    paint(color);
    try {
      await CardsApi.updateCard(id, { pan, expireMonth, expireYear, color, title }).catch(noteDoubt);
    } catch (error) {
      reportUnlessTold(error);
      // The customer may have chosen another colour meanwhile.
      paint(former, color);
    }
  };
