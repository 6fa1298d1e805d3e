import { useRoute } from '@react-navigation/native';
import { IsAllowed } from '@/components';
import { WITHOUT_DEPOSIT } from '@/core/constants/permissions';
import type { RouteParams } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { OpeningDeposit } from '@/features/accountopening';

/** The account-opening card, until one of the bank's web pages has reported success. */
export const OpeningNotice = () => {
  const hasSucceeded = useAppSelector((state) => state.app.closeWebView);
  // Home gets the tab navigator's route as its parameters. The parameters of that route come from the sign-in.
  const tabs = useRoute().params as { params?: RouteParams['TabScreens'] } | undefined;
  if (hasSucceeded) return null;
  return (
    <IsAllowed mustHave={WITHOUT_DEPOSIT} some>
      <OpeningDeposit openAccountSubTypes={tabs?.params?.openAccountSubTypes} />
    </IsAllowed>
  );
};
