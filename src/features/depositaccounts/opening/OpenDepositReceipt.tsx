/*
 * Shows the result of opening a deposit: account number, name, time and fee, all taken from the
 * route's parameters. Above them it offers a withdrawal notice if the account has a number and its
 * details say that withdrawal can be granted. Those details come with the parameters and are
 * fetched again once they are outdated. An effect covers the screen for the first moments.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { Details, ScreenEffect, SuccessBox, TransferLayout } from '@/components';
import { useCurrent } from '@/core/hooks/useCurrent';
import { useElapsed } from '@/core/hooks/useElapsed';
import { useNoWayBack } from '@/core/hooks/useNoWayBack';
import { goHome } from '@/core/navigation/goHome';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { changes } from '@/core/net/changes';
import { miladitoShamsi } from '@/core/util/dates';
import type { OpenedDeposit } from '@/features/payments';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import { DepositsApi } from '../api';
import { WithdrawalNotice } from '../WithdrawalNotice';

const CELEBRATION_MS = 1500;

/**
 * Whether the customer can withdraw from the new deposit. Its opening has told that, but the right can be granted from
 * the receipt, so after a change the bank is asked.
 */
const useWithdrawalRight = ({ accountNumber, depositDetail }: OpenedDeposit) => {
  const load = useCallback(async () => {
    // Without an account number or details there is nothing to ask for, and details that are not
    // outdated need no request. In these cases the given value is returned as it is, possibly
    // undefined.
    if (!accountNumber || !depositDetail || !changes.isOutdated(depositDetail)) return depositDetail;
    return (await DepositsApi.getDepositDetails(accountNumber)).data;
  }, [accountNumber, depositDetail]);
  // `load` changes only with the account number or the details, so other renders pass the same
  // function.
  return useCurrent(load).data;
};

export const OpenDepositReceipt = ({ route: { params } }: ScreenProps<'openDepositReceipt'>) => {
  const { accountNumber, fullName, doTime, chargeAmount } = params.transferDetails;
  const right = useWithdrawalRight(params.transferDetails);
  // A missing time gives NaN and an empty one gives 0. Both are falsy, so the row gets no value
  // instead of a wrong date.
  const openedAt = Number(doTime);
  const hasCelebrated = useElapsed(CELEBRATION_MS);
  useNoWayBack();

  // The `!!` keeps an empty account number from being rendered as a bare string, which React
  // Native does not accept outside a text component. A fee of 0 still becomes the text "0",
  // because `?.` stops only at null and undefined.
  return (
    <>
      <TransferLayout
        header
        headerContent={false}
        headerStyle={Common.noShadow}
        headerTitle="افتتاح حساب"
        screen="receipt"
        noShareButton
        onPress={goHome}
      >
        {!!accountNumber && right?.canBeWithDrawable && (
          <WithdrawalNotice {...right} accountNumber={accountNumber} style={styles.notice} />
        )}
        <SuccessBox title="حساب با موفقیت افتتاح شد." style={styles.box}>
          <Details
            titleFlex={2.4}
            details={[
              { name: 'شماره حساب', value: accountNumber },
              { name: 'نام و نام خانوادگی', value: fullName },
              { name: 'زمان', value: openedAt ? miladitoShamsi(openedAt, 'dddd jD jMMMM jYYYY') : undefined },
              { name: 'مبلغ کارمزد', value: chargeAmount?.toString() },
            ]}
          />
        </SuccessBox>
      </TransferLayout>
      {!hasCelebrated && <ScreenEffect />}
    </>
  );
};

const styles = StyleSheet.create({
  notice: { marginHorizontal: SPACE_AROUND.medium, marginTop: SPACE_AROUND.medium },
  box: { paddingTop: SPACE_AROUND.medium },
});
