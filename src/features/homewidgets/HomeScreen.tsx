import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { reportUnlessTold } from '@/core/net/errors';
import { quietly } from '@/core/net/quietly';
import { callDestinationContacts } from '@/core/statestore/contacts/callDestinationContacts';
import { refreshFigures } from '@/core/statestore/refreshFigures';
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

/**
 * If the answer to a change of the customer's record was lost, the record is in doubt. Home's notices depend on it, and
 * are hidden until it is loaded again.
 */
const settleRecord = (): Thunk => (dispatch, getState) => {
  if (getState().user.isInDoubt) void quietly(() => dispatch(reloadUser())).catch(reportUnlessTold);
};

/** The page that opens after the sign-in. It also loads data that other screens read from the store. */
export const HomeScreen = () => {
  const dispatch = useAppDispatch();
  const settle = useCallback(() => dispatch(settleRecord()), [dispatch]);
  const refresh = useCallback(() => {
    dispatch(refreshFigures());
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
      // Home itself needs none of these data, so a failure changes nothing here.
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
