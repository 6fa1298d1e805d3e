import { useEffect } from 'react';
import { navigate, reset } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type RouteParams } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { getUnreadMessage } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { Lock } from './lock/Lock';
import { Measures } from './Measures';
import { RootNavigator } from './RootNavigator';

/** The app as it is behind the sign-in. */
const SignedIn = ({ tab }: { tab?: RouteParams['TabScreens'] }) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    session.open();
    reset(ROUTE_NAMES.tabScreens, tab);
    setTimeout(() => dispatch(getUnreadMessage(3)), 500);
  }, [dispatch, tab]);
  return (
    <>
      <Measures />
      <Lock>
        <RootNavigator />
      </Lock>
    </>
  );
};

const cards = { screen: 'Card', params: { screen: 'Cards' } } as const;

const Soon = () => {
  useEffect(() => void setTimeout(() => navigate(ROUTE_NAMES.chequeIssue), 300), []);
  return <SignedIn />;
};

export const states = { home: () => <SignedIn />, cards: () => <SignedIn tab={cards} />, soon: Soon };
