import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StatusBar } from 'react-native';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { PaymentLayout } from './PaymentLayout';
import { ServiceLayout } from './ServiceLayout';
import { SimpleLayout } from './SimpleLayout';
import { TransferLayout } from './TransferLayout';

type Pages = { first: undefined; green: undefined };
const Stack = createNativeStackNavigator<Pages>();

const isDark = () => screen.UNSAFE_queryAllByType(StatusBar).some(({ props }) => props.barStyle === 'dark-content');

test.each<[string, () => ReactElement, boolean]>([
  ['a white bar', () => <ServiceLayout />, true],
  ['a bar without a ground', () => <SimpleLayout />, true],
  ['no bar', () => <TransferLayout />, true],
  ['a green bar', () => <TransferLayout header />, false],
])('clock and battery can be seen over a page with %s, and over the next one', (_, page, isPale) => {
  const navigation = createNavigationContainerRef<Pages>();
  drawWithStore(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="first">{page}</Stack.Screen>
        <Stack.Screen name="green">{() => <PaymentLayout />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(isDark()).toBe(isPale);
  act(() => navigation.navigate('green'));
  expect(isDark()).toBe(false);
  act(() => navigation.goBack());
  expect(isDark()).toBe(isPale);
});
