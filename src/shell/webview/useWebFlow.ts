import { useEffect } from 'react';
import { goHome } from '@/core/navigation/goHome';
import { reportUnlessTold } from '@/core/net/errors';
import { UserApi } from '@/core/net/UserApi';
import { session } from '@/core/session';
import { closeWebView } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { getUserInfo } from '@/core/statestore/user/actions';
import { takeLinks } from '../links/takeLinks';
import { reportsSuccess } from './reportsSuccess';

/** When the customer has finished on a web page, it opens a link to the app, which leads to Home and reloads data. */
export const useWebFlow = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const renewCustomer = async () => {
      const { avatarId, birthdate, cif, firstName, id, lastName, nationalCode, permissions, phoneNumber } = (
        await UserApi.getWhoAmI()
      ).data;
      dispatch(
        getUserInfo({ avatarId, birthdate, cif, firstName, id, lastName, nationalCode, permissions, phoneNumber }),
      );
    };

    let isMounted = true;
    const finish = () => {
      if (!isMounted) return;
      dispatch(closeWebView(true));
      goHome();
      // If this fails, the customer's record in the store stays as it was.
      renewCustomer().catch(reportUnlessTold);
    };

    const stopTaking = takeLinks((url) => {
      if (!reportsSuccess(url)) return false;
      session.whenOpen(finish);
      return true;
    });
    return () => {
      isMounted = false;
      stopTaking();
    };
  }, [dispatch]);
};
