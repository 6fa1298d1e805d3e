/*
 * Runs `useChoice` in a real tab navigator with a store, since it depends on route parameters,
 * blur events and the preset source. The `Transfer` screen prints both numbers as text, which the
 * test compares.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { CustomText } from '@/components';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { getTransferFrom } from '@/core/statestore/transfer/actions';
import type { Contact, OwnAccount } from '@/core/types/contact';
import { useChoice } from './useChoice';

type Params = { Home: undefined; Transfer: { destination?: Contact } | undefined };

const Tabs = createBottomTabNavigator<Params>();
const tabs = createNavigationContainerRef<Params>();

/**
 * Also serves as the tab bar below, so that no bar is drawn.
 */
const Home = () => null;
const Transfer = () => {
  const { source, destination } = useChoice();
  return (
    <CustomText writingDirection="ltr">{`${source?.number ?? 'none'} to ${destination?.number ?? 'none'}`}</CustomText>
  );
};

it('takes what other screens hand in each time, and brings none of it back by itself', () => {
  const { store } = drawWithStore(
    <NavigationContainer ref={tabs}>
      <Tabs.Navigator screenOptions={{ headerShown: false }} tabBar={Home}>
        <Tabs.Screen name="Home" component={Home} />
        <Tabs.Screen name="Transfer" component={Transfer} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  const destination: Contact = { number: '222', contactType: 'CARD' };

  // The second round hands in the very same destination object. It would look unchanged if the
  // first round had left it in the route's parameters.
  for (let time = 0; time < 2; time++) {
    act(() => {
      store.dispatch(getTransferFrom({ number: '111', contactType: 'CARD' } as OwnAccount));
      tabs.navigate('Transfer', { destination });
    });
    expect(screen.getByText('111 to 222')).toBeTruthy();

    // Leaving the tab fires the blur event, which clears both values.
    act(() => tabs.navigate('Home'));
    // With `merge`, the route keeps the parameters it has, so a destination left there would show
    // up again.
    act(() => tabs.navigate('Transfer', undefined, { merge: true }));
    expect(screen.getByText('none to none')).toBeTruthy();
    act(() => tabs.navigate('Home'));
  }
});
