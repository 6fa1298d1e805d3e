/*
 * Mounts a real native stack whose screens are wrapped by ScreenPlace, then opens one that throws
 * while it renders. The error has to reach crashReports, the excuse has to appear in place of the
 * screen, and its Back button has to leave the navigator usable.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/core/statestore/store';
import { crashReports } from '@/platform/crashreports';
import { ScreenPlace } from './ScreenPlace';

type Routes = { sound: undefined; broken: undefined };

const Stack = createNativeStackNavigator<Routes>();
const Sound = () => null;
const Broken = () => {
  throw new TypeError('A field is missing.');
};

test('a screen that throws is reported, and Back leads to the one beneath it', async () => {
  // React logs an error to the console even when a boundary catches it, so the expected failure is
  // kept out of the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const report = jest.spyOn(crashReports, 'report').mockImplementation(() => undefined);
  const navigation = createNavigationContainerRef<Routes>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenLayout={ScreenPlace} screenOptions={{ headerShown: false }}>
          <Stack.Screen name="sound" component={Sound} />
          <Stack.Screen name="broken" component={Broken} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

  // The async act lets the navigation, the failed render and the fallback finish before the text
  // is looked up.
  await act(async () => navigation.navigate('broken'));
  expect(screen.getByText('این صفحه باز نشد.')).toBeTruthy();
  expect(report).toHaveBeenCalledWith(expect.any(TypeError));

  await act(async () => fireEvent.press(screen.getByText('بازگشت')));
  expect(navigation.getCurrentRoute()?.name).toBe('sound');
});
