/*
 * Gathers the requests about bank cards in one object, on top of the shared `cardCalls`. Calls
 * that add, delete, sort, favourite, activate or block a card go through `changing` together with
 * `getCardFlag`; reading balances and statements does not. Some calls name the card by its id in
 * the path, others by its number in the body.
 */
import { cardCalls } from '@/core/net/cardCalls';
import { changing } from '@/core/net/changes';
import {
  BON_CARD_BALANCE,
  BON_CARDS_STATEMENTS,
  CARDS,
  CARDS_BALANCE,
  CARDS_BALANCE_OTP,
  CARDS_ORDER,
  CARDS_STATEMENTS,
  pathTo,
  SELVANE_DARAN_CARD_BALANCE,
  SELVANE_DARAN_CARD_TURNOVER,
} from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { getCardFlag } from '@/core/statestore/app/actions';
import type { Card, CardForm } from '@/core/types/card';
import type { Id } from '@/core/types/common';
import type { CardProof, CardStatement, CreditPeriod, TurnoverRow } from './types';

type ByNumber = { cardNumber: string };
/** A field that was left empty is null. */
type UncheckedProof = { [Field in keyof CardProof]: string | null };

/**
 * The spread comes first, so a member below with the same name as one in `cardCalls` would replace
 * it.
 */
export const CardsApi = {
  ...cardCalls,
  getCardDetails: (id: Id) => HttpService.get<Card>(pathTo(CARDS, id)),
  addCard: (body: CardForm) => changing(HttpService.post(CARDS, body), getCardFlag),
  /**
   * Not wrapped in `changing`: when Home changes a card's colour, it shows the new colour at once, and restores the old
   * one if the bank refuses it.
   */
  updateCard: (id: Id, body: Partial<CardForm>) => HttpService.patch(pathTo(CARDS, id), body),
  deleteCard: (id: Id) => changing(HttpService.delete(pathTo(CARDS, id)), getCardFlag),
  sortCard: (body: { favoriteItems: Id[] }) => changing(HttpService.post(CARDS_ORDER, body), getCardFlag),
  /** Toggles: a second call removes the card from the favourites. */
  addCardToFavorite: (id: Id) => changing(HttpService.post(pathTo(CARDS, id, 'favorite'), {}), getCardFlag),

  activeCard: (id: Id, body: { pan: string }) =>
    changing(HttpService.post(pathTo(CARDS, id, 'active'), body), getCardFlag),
  // The body comes before the id here and in `blockCard`, but after it in `activeCard`. The proof
  // goes without `pin`, and the answer may lack `activationTwinKey`, so callers have to handle its
  // absence.
  activePin2: (body: Omit<UncheckedProof, 'pin'> & { activationType: 'SMS' }, id: Id) =>
    HttpService.post<{ activationTwinKey?: string }>(pathTo(CARDS, id, 'active', 'pin2'), body),
  blockCard: (body: UncheckedProof, id: Id) =>
    changing(HttpService.post(pathTo(CARDS, id, 'block'), body), getCardFlag),

  // The balance can be missing or null, which a caller has to tell apart from a balance of zero.
  getCardBalance: (body: ByNumber & CardProof) =>
    HttpService.post<{ currentBalance?: number | null }>(CARDS_BALANCE, body),
  getCardBalanceOtp: (body: { cardNumber: string }) => HttpService.post(CARDS_BALANCE_OTP, body),
  // Needs only the `pin` of the proof, where the balance needs the whole of it.
  getCardStatements: (body: ByNumber & Pick<CardProof, 'pin'>) =>
    HttpService.post<CardStatement>(CARDS_STATEMENTS, body),
  // No proof is sent for this kind of card, and the amount is in `availableBalance`, not in
  // `currentBalance`.
  getBonCardBalance: (body: ByNumber) => HttpService.post<{ availableBalance?: number | null }>(BON_CARD_BALANCE, body),
  getBonCardBStatements: (body: ByNumber) => HttpService.post<CardStatement>(BON_CARDS_STATEMENTS, body),

  getCreditCardInvoices: (id: Id) =>
    HttpService.get<CreditPeriod[]>(pathTo(CARDS, id, 'credit', 'invoices'), { none: [] }),
  /** Period 0 is the current one. */
  getCreditCardPeriodInvoices: (id: Id, period: number | string) =>
    HttpService.get<CreditPeriod>(pathTo(CARDS, id, 'credit', 'invoice', period)),

  // Both `items` and the amount in an item are optional, and `{}` is a valid value of this type,
  // so readers must allow for either being absent.
  getSelvaneDaranCardBalance: (id: Id) =>
    HttpService.get<{ items?: { balanceAmount?: number }[] }>(pathTo(SELVANE_DARAN_CARD_BALANCE, id), { none: {} }),
  getSelvaneDaranCardTurnover: (id: Id) =>
    HttpService.get<{ transactions?: TurnoverRow[] }>(pathTo(SELVANE_DARAN_CARD_TURNOVER, id), { none: {} }),
};
