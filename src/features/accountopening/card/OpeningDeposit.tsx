import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { adtraceEventNames, generatingAdtraceEvent } from '@/core/analytics';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { useChange } from '@/core/hooks/useChange';
import { useCurrent } from '@/core/hooks/useCurrent';
import { useReturn } from '@/core/hooks/useReturn';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { getCustomerDefinitionStatus } from '@/core/statestore/user/actions';
import { reloadUser } from '@/core/statestore/user/reloadUser';
import { fetchWidgetListApi } from '@/core/statestore/widgets/fetchWidgets';
import { recordsIn } from '@/core/util/records';
import { CustomerDefinitionApi } from '../api';
import { knownStatus, standingStatus } from '../status';
import { CONTENT_STEP_CUSTOMER_DEFINITION as CONTENT } from './contents';
import { StatusCard, StatusCardError, StatusCardSkeleton } from './StatusCard';

interface Props {
  /** From the bank's answer to the sign-in. */
  openAccountSubTypes?: unknown;
}

const loadRequests = async () => recordsIn((await CustomerDefinitionApi.getCustomerAccountRequestsV2()).data);

/**
 * Shows how far the request to become a customer has come. It is loaded again whenever Home comes back into view or is
 * pulled down.
 */
const HandleData = () => {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => state.user.customerDefinitionStatus);
  const { data, loading, failed, reload } = useCurrent(loadRequests);
  const request = data?.[0];
  const standing = standingStatus(stored, request);

  useReturn(reload);
  useChange(
    useAppSelector((state) => state.app.widgetsFlag),
    () => navigation.isFocused() && void reload(),
  );
  // Clears the state that the wizard has stored, once it is no longer valid. This waits for a new list: while the
  // wizard is open, the old list still contains the rejection that the customer is correcting.
  useChange(data, () => stored && !standing && dispatch(getCustomerDefinitionStatus(null)));

  if (loading) return <StatusCardSkeleton />;
  if (failed) return <StatusCardError onRetry={() => void reload()} />;

  const openWizard = () => {
    navigate(ROUTE_NAMES.customerDefinition, { data });
    generatingAdtraceEvent(adtraceEventNames.openDeposit);
  };
  return <StatusCard content={CONTENT[standing ?? knownStatus(request?.status) ?? 'INIT']} onPress={openWizard} />;
};

const FirstDeposit = ({ openAccountSubTypes }: Props) => {
  const dispatch = useAppDispatch();
  // Once the first deposit is open, the bank allows and offers more, so the widgets and the permissions are loaded
  // again. This card goes with the permissions. The first load sends no request: the sign-in has just loaded them.
  const [load] = useState(() => {
    let isRead = false;
    return async () => {
      if (isRead) {
        await dispatch(fetchWidgetListApi());
        await dispatch(reloadUser());
      }
      isRead = true;
    };
  });
  const { loading, failed, reload } = useCurrent(load);
  if (loading) return <StatusCardSkeleton />;
  if (failed) return <StatusCardError onRetry={() => void reload()} />;

  const openProducts = () =>
    navigate(ROUTE_NAMES.depositTypes, {
      subType: Array.isArray(openAccountSubTypes) ? openAccountSubTypes.map(String) : [],
      messageInfo: 'شما مشتری بانک دوراوی هستید، نیاز به افتتاح سپرده قرض الحسنه دارید.',
    });
  return <StatusCard content={CONTENT.DEPOSIT_JOINT} onPress={openProducts} />;
};

/** Home's card for somebody who is no customer yet, or has no deposit yet. */
export const OpeningDeposit = (props: Props) => {
  const isAccepted = useAppSelector((state) => state.user.permissions.includes(PERMISSION_KEYS.OPEN_FIRST_DEPOSIT));
  return isAccepted ? <FirstDeposit {...props} /> : <HandleData />;
};
