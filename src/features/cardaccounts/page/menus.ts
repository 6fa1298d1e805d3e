import { CARD_STATUS, SELVANE_TYPE_CARD } from '@/core/constants/cards';
import type { Card } from '@/core/types/card';
import {
  BLOCK_CARDS,
  BON_CARD,
  CARD_ACTIONS,
  GIFT_CARD,
  JUST_MAIN_BANK_CARD,
  MIRVO_CARD_ACTIONS,
  NON_MAIN_BANK_CARD_ACTIONS,
} from './actionTables';

export const getCardType = (card: Card) => card.mainType?.code;

export const awaitsActivation = ({ status }: Card) =>
  status?.name === CARD_STATUS.warm || status?.name === CARD_STATUS.embossing;

/**
 * Whether a card has the page for credit cards. That page can't activate a card, so an inactive one gets the usual
 * page.
 */
export const hasCreditView = (card: Card) =>
  getCardType(card) === SELVANE_TYPE_CARD.creditCard && !awaitsActivation(card);

/** The rows of a card's action bar, by its state and its kind. */
export function makeMainActions(card: Card) {
  if (awaitsActivation(card)) return BLOCK_CARDS;
  const main = CARD_ACTIONS.filter(({ action }) => action !== 'selvaneDaran' || card.isSelvaneDaranCard);
  switch (getCardType(card)) {
    case SELVANE_TYPE_CARD.bonCards:
      return [...BON_CARD, ...main];
    case SELVANE_TYPE_CARD.mirvoCards:
      return [...main, ...MIRVO_CARD_ACTIONS];
    case SELVANE_TYPE_CARD.giftCards:
      return [...main, ...GIFT_CARD];
    case SELVANE_TYPE_CARD.cashCard:
      return [...main, ...(card.isBankCard ? JUST_MAIN_BANK_CARD : NON_MAIN_BANK_CARD_ACTIONS)];
    case SELVANE_TYPE_CARD.tankhahCard:
      return [...main, ...NON_MAIN_BANK_CARD_ACTIONS];
    default:
      return main;
  }
}

export type CardAction = ReturnType<typeof makeMainActions>[number]['action'];
