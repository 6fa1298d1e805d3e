import { useCallback } from 'react';
import { SELVANE_TYPE_CARD } from '@/core/constants/cards';
import { useLoad } from '@/core/hooks/useLoad';
import { useLockedRequest } from '@/core/hooks/useLocked';
import type { Card } from '@/core/types/card';
import { isAmount } from '@/core/util/money';
import { CardsApi } from '../api';
import { statementDays } from '../balance/BonCardInvoices';
import { tellIncompleteAnswer } from '../incompleteAnswer';
import { awaitsActivation, getCardType } from './menus';

/** A bon card's statement, loaded with its page, and its balance on request. For other cards it sends no request. */
export function useBonCard(card: Card, onBalance: (balance?: number) => void) {
  const isBon = getCardType(card) === SELVANE_TYPE_CARD.bonCards && !awaitsActivation(card);
  const cardNumber = card.pan;

  const statement = useLoad(
    useCallback(async () => {
      if (!isBon) return undefined;
      return statementDays((await CardsApi.getBonCardBStatements({ cardNumber })).data?.transactions);
    }, [isBon, cardNumber]),
  );

  const [askBalance, isAskingBalance] = useLockedRequest(async () => {
    const { data } = await CardsApi.getBonCardBalance({ cardNumber }).catch((error: unknown) => {
      // The former balance may be outdated.
      onBalance(undefined);
      throw error;
    });
    if (isAmount(data?.availableBalance)) onBalance(data.availableBalance);
    else tellIncompleteAnswer();
  });

  const isLoading = isBon && statement.loading;
  return {
    isBon,
    statement,
    /** The statement is on its way for the first time. */
    isExpected: isLoading && !statement.data,
    askBalance,
    isBusy: isAskingBalance || (isLoading && !!statement.data),
  };
}
