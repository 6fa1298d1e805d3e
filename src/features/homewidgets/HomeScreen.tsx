import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { reportUnlessTold } from '@/core/net/errors';
import { quietly } from '@/core/net/quietly';
import { refreshWidgets } from '@/core/statestore/app/actions';
import { callDestinationContacts } from '@/core/statestore/contacts/callDestinationContacts';
import { resetValuesOnHomePage } from '@/core/statestore/resetValuesOnHomePage';
import { useAppDispatch, useAppSelector, type Thunk } from '@/core/statestore/store';
import { fetchSuggestedTagApi } from '@/core/statestore/tags/fetchSuggestedTagApi';
import { reloadUser } from '@/core/statestore/user/reloadUser';
import { fetchAvailableWidgets } from '@/core/statestore/widgets/fetchWidgets';
import { allowScreenShot } from '@/core/util/device';
import { useChange } from '@/core/hooks/useChange';
import { useReturn } from '@/core/hooks/useReturn';
import { followNotification } from './followNotification';
import { useAfterWidgets } from './frame/useAfterWidgets';
import { HomeTemplate } from './HomeTemplate';

/** The notices go by the customer's record, so they are missing while it is in doubt (`changeUser`). */
const settleRecord = (): Thunk => (dispatch, getState) => {
  if (getState().user.isInDoubt) void quietly(() => dispatch(reloadUser())).catch(reportUnlessTold);
};

/** Where the customer lands after the sign-in, and what the other screens find loaded by then. */
export const HomeScreen = () => {
  const dispatch = useAppDispatch();
  const settle = useCallback(() => dispatch(settleRecord()), [dispatch]);
  const refresh = useCallback(() => {
    dispatch(refreshWidgets());
    settle();
  }, [dispatch, settle]);
  useReturn(settle);

  useEffect(() => {
    void allowScreenShot();
    void followNotification();
  }, []);

  const isAfterWidgets = useAfterWidgets();
  useEffect(() => {
    if (!isAfterWidgets) return;
    for (const fetch of [callDestinationContacts, fetchSuggestedTagApi, fetchAvailableWidgets]) {
      // Home itself needs none of these.
      dispatch(fetch()).catch(reportUnlessTold);
    }
  }, [dispatch, isAfterWidgets]);

  useFocusEffect(useCallback(() => dispatch(resetValuesOnHomePage()), [dispatch]));

  useChange(
    useAppSelector((state) => state.app.closeWebView),
    (hasSucceeded) => hasSucceeded && refresh(),
  );

  return <HomeTemplate onRefresh={refresh} />;
};
