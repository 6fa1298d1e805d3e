import { useCallback, useMemo, useState } from 'react';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { useStillTrue } from '@/core/hooks/useCurrent';
import { useOverview } from '@/core/hooks/useOverview';
import { pageInsteadOf } from '@/core/navigation/linkedPages';
import { navigate } from '@/core/navigation/navigation';
import { isRouteName, ROUTE_NAMES } from '@/core/navigation/routeNames';
import { fetchDepositWidget } from '@/core/statestore/deposit/fetchDeposits';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { recordsIn } from '@/core/util/records';
import { useSteady } from '../../frame/useSteady';
import { useTotal } from '../useTotal';
import { DepositCard } from './DepositCard';
import { DepositPopup } from './DepositPopup';

const openAll = () =>
  navigate(ROUTE_NAMES.tabScreens, {
    screen: ROUTE_NAMES.tabs.cardAndDeposit,
    params: { screen: ROUTE_NAMES.depositAndCardTabs.deposit },
  });

const edit = () => {
  navigate(ROUTE_NAMES.sortEachWidget, { widgetName: 'deposit' });
  generatingAnalyticEvent(eventNames.widgetDepositEdit);
};

/** The deposits that the customer wants to see at home. */
export const DepositWidget = () => {
  const dispatch = useAppDispatch();
  const details = useAppSelector((state) => state.widgets.details.deposit);
  const total = useTotal('deposit');
  const choice = useAppSelector((state) => state.widgets.userConfig.deposit?.choice);
  const actions = useAppSelector((state) => state.widgets.defaultConfig.deposit?.actions);
  const { loading, failed, reload } = useOverview(useCallback(() => dispatch(fetchDepositWidget()), [dispatch]));
  const data = useSteady(useStillTrue(useAppSelector((state) => state.deposit.data)), loading);
  const [held, hold] = useState<string>();
  const deposits = useMemo(() => (data ? recordsIn(data.accountList) : undefined), [data]);

  const openDetails = useCallback(
    (accountNumber: string) => {
      hold(undefined);
      // The bank's configuration names the screen. One that needs more parameters than a deposit's number can't be
      // opened, so the deposit's page opens.
      const screen = actions?.[1]?.screen ?? '';
      navigate(isRouteName(screen) && !pageInsteadOf(screen) ? screen : ROUTE_NAMES.depositDetail, { accountNumber });
      generatingAnalyticEvent(eventNames.widgetDeposit);
    },
    [actions],
  );

  return (
    <>
      <DepositCard
        deposits={deposits}
        loading={loading && !data}
        failed={failed}
        expected={choice?.length ?? Math.min(details?.dataLength ?? 0, total ?? Infinity)}
        total={total}
        title={details?.title}
        onRetry={reload}
        onPress={openDetails}
        onLongPress={hold}
        onAllPress={openAll}
        onEditPress={edit}
      />
      {held !== undefined && (
        <DepositPopup accountNumber={held} onDetails={openDetails} onClose={() => hold(undefined)} />
      )}
    </>
  );
};
