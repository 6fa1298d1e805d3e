import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountBar, AccountHead, DaySkeleton, ErrorWidgetContainer } from '@/components';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { getDepositDetails, setDepositDetail } from '@/core/statestore/deposit/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { DepositDetailsContainer } from './DepositDetailsContainer';
import { useDepositDetail } from './useDepositDetail';

const Page = ({ accountNumber }: { accountNumber: string }) => {
  const dispatch = useAppDispatch();
  const { deposit, ...state } = useDepositDetail(accountNumber);
  const { isCurrent, failed, reload } = state;

  useEffect(() => {
    if (deposit) dispatch(getDepositDetails(deposit));
  }, [dispatch, deposit]);
  // On opening too: an answer that came after the page was last closed would be taken for the present balance.
  useLayoutEffect(() => {
    const forget = () => void dispatch(setDepositDetail({}));
    forget();
    return forget;
  }, [dispatch]);

  return (
    <>
      {!isCurrent && <AccountBar loading={!failed} number={accountNumber} />}
      {!isCurrent && !failed && (
        <>
          <AccountHead loading />
          <DaySkeleton />
        </>
      )}
      {failed && <ErrorWidgetContainer missing="اطلاعات سپرده" getData={reload} style={styles.failure} />}
      {deposit && <DepositDetailsContainer deposit={deposit} {...state} />}
    </>
  );
};

/** The page of a deposit. If it is open and the navigator shows another deposit in it, the `key` resets it. */
export const DepositDetails = ({ route: { params } }: ScreenProps<'depositDetail'>) => (
  <View style={styles.page}>
    <Page key={params.accountNumber} accountNumber={params.accountNumber} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  failure: { margin: SPACE_AROUND.medium },
});
