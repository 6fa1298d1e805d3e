/*
 * Fills the deposits tab from the store. `useAccountsTab` takes the stored list, the way to fetch
 * it and the permission it needs, and returns the list with the flags that decide what is drawn.
 * The parts of the page are separate conditions and not one choice, so a newcomer's invitation can
 * stand below the cards or below an error.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EmptyScreen, ErrorWidgetContainer, NoDeposit, RefreshControl, type TopTabProps } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { useAccountsTab } from '@/core/hooks/useAccountsTab';
import { fetchAllDeposits } from '@/core/statestore/deposit/fetchDeposits';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { resetTransfer } from '@/core/statestore/transfer/resetTransfer';
import { countAccounts } from '@/core/util/countAccounts';
import { mayBeShown } from '@/core/util/permissions';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { DEPOSIT_STATUS } from '../types';
import { DepositCards, DepositCardsSkeleton } from './DepositCards';

/** The Deposits tab. */
export const DepositAll = ({ navigation }: TopTabProps) => {
  const dispatch = useAppDispatch();
  // Both heights come from the store: the page starts below the header, and its last card can be
  // scrolled clear of the tab bar.
  const header = useAppSelector((state) => state.app.heightHeader);
  const tabBar = useAppSelector((state) => state.app.heightTabBar);
  const { list, isAllowed, failed, reload, pull } = useAccountsTab({
    kind: 'deposit',
    stored: useAppSelector((state) => state.deposit.allDeposits),
    fetchList: fetchAllDeposits,
    // Every status but `BLOCKED` counts as active, also a missing or unknown one.
    isActive: ({ status }) => status !== DEPOSIT_STATUS.blocked,
    permission: PERMISSION_KEYS.VIEW_DEPOSIT_LIST,
    navigation,
  });
  // A newcomer gets the invitation to open a deposit in place of both the plain `NoDeposit` and
  // the refusal, so these two check for it.
  const isNewcomer = useAppSelector((state) =>
    mayBeShown(PERMISSION_KEYS.NOT_IN_PERSON_AUTHENTICATION, state.user.permissions),
  );
  // `useCallback` keeps the effect the same between renders. Without it, the transfer would be
  // reset after each render of the focused tab, not just when the tab comes into focus.
  useFocusEffect(useCallback(() => dispatch(resetTransfer()), [dispatch]));

  // A missing `list` means that nothing has been loaded yet and gives the skeleton. An empty one
  // is an answer: it goes to the cards, with `NoDeposit` above them.
  return (
    <ScrollView
      style={{ marginTop: header + SPACE_AROUND.small }}
      contentContainerStyle={[styles.page, { paddingBottom: tabBar + SPACE_AROUND.large }]}
      refreshControl={<RefreshControl {...pull} />}
    >
      {failed && <ErrorWidgetContainer missing="فهرست سپرده‌ها" getData={reload} style={styles.failure} />}
      {!isNewcomer && list && countAccounts(list) === 0 && <NoDeposit />}
      {isAllowed && !failed && (list ? <DepositCards list={list} /> : <DepositCardsSkeleton />)}
      {!isAllowed && !isNewcomer && (
        <EmptyScreen message="دیدن سپرده‌ها برای شما فعال نیست." hasLottie={false} source={Images.emptyList} />
      )}
      {isNewcomer && <NoDeposit message2="شما می‌توانید با احراز هویت سپرده بانکی افتتاح کنید." />}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SPACE_AROUND.large, padding: SPACE_AROUND.medium },
  failure: { minHeight: 200 },
});
