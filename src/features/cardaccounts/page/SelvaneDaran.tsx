import { useCallback } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { TitledSheet, type SheetRef } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { useCurrent } from '@/core/hooks/useCurrent';
import { useAppSelector } from '@/core/statestore/store';
import type { Id } from '@/core/types/common';
import { isAmount } from '@/core/util/money';
import { mayBeDone } from '@/core/util/permissions';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { CardsApi } from '../api';
import { BalanceComponent } from '../balance/BalanceComponent';
import { BonCardInvoices, statementDays } from '../balance/BonCardInvoices';
import { LoadFailed } from './LoadFailed';

const readBalance = async (cardId: Id) =>
  (await CardsApi.getSelvaneDaranCardBalance(cardId)).data?.items?.[0]?.balanceAmount;

async function readTurnover(cardId: Id) {
  const { data } = await CardsApi.getSelvaneDaranCardTurnover(cardId);
  return statementDays(
    recordsIn(data.transactions).map(({ amount, balanceAmount, documentDateTimeStamp }) => ({
      amount,
      available: balanceAmount,
      transactionTime: documentDateTimeStamp,
    })),
  );
}

/** The loyalty plan's balance and turnover, read when the card's page opens. Each has a permission of its own. */
export const SelvaneDaran = ({ modalRef, cardId }: { modalRef: SheetRef; cardId: Id }) => {
  const permissions = useAppSelector((state) => state.user.permissions);
  const hasBalance = mayBeDone(PERMISSION_KEYS.GET_SELVANE_CARD_BALANCE, permissions);
  const hasTurnover = mayBeDone(PERMISSION_KEYS.GET_SELVANE_CARD_INVOICES, permissions);
  const balance = useCurrent(
    useCallback(async () => (hasBalance ? readBalance(cardId) : undefined), [hasBalance, cardId]),
  );
  const turnover = useCurrent(
    useCallback(async () => (hasTurnover ? readTurnover(cardId) : undefined), [hasTurnover, cardId]),
  );

  const refresh = () => {
    void balance.reload();
    return turnover.reload();
  };

  return (
    <TitledSheet
      ref={modalRef}
      title="اطلاعات طرح سلوان داران "
      snapPoints={['85%']}
      scrollable={false}
      enableContentPanningGesture={false}
      backgroundColor={Colors.background}
    >
      {isAmount(balance.data) && <BalanceComponent balance={balance.data} />}
      {balance.failed && !balance.loading && <LoadFailed missing="موجودی" retry={balance.reload} />}
      {((balance.loading && !isAmount(balance.data)) || (turnover.loading && !turnover.data)) && (
        <ActivityIndicator color={Colors.primary} style={styles.spinner} />
      )}
      {turnover.data ? (
        <BonCardInvoices modal data={turnover.data} refreshMethod={refresh} refreshing={turnover.loading} />
      ) : (
        turnover.failed && !turnover.loading && <LoadFailed missing="تراکنش‌ها" retry={turnover.reload} />
      )}
    </TitledSheet>
  );
};

const styles = StyleSheet.create({
  spinner: { marginTop: SPACE_AROUND.large },
});
