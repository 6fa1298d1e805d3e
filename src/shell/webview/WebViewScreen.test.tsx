import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import type { RouteParams } from '@/core/navigation/routeNames';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { listen, pressBack } from '@/platform/back/register';
import WebViewScreen from './WebViewScreen';

/** Tells the app that a link was followed on the web page, or that its first page is shown again. */
let mockTell: (state: { canGoBack: boolean }) => void;

jest.mock('@/platform/back', () => ({ back: jest.requireActual<object>('@/platform/back/register') }));
jest.mock('./useWebFlow', () => ({ useWebFlow: jest.fn() }));
jest.mock('react-native-webview', () => ({
  WebView: ({ onNavigationStateChange }: { onNavigationStateChange: typeof mockTell }) => {
    mockTell = onNavigationStateChange;
    return null;
  },
}));

type Pages = Pick<RouteParams, 'webView'> & { message: undefined };
const Stack = createNativeStackNavigator<Pages>();

test('Back goes to the last web page, but not while another screen lies over the web page', () => {
  const leaveScreen = jest.fn(() => true);
  listen(leaveScreen);
  const navigation = createNavigationContainerRef<Pages>();
  drawWithStore(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="webView" component={WebViewScreen} initialParams={{ uri: 'https://bank.example' }} />
        <Stack.Screen name="message">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => mockTell({ canGoBack: true }));
  pressBack();
  expect(leaveScreen).not.toHaveBeenCalled();

  act(() => navigation.navigate('message'));
  pressBack();
  expect(leaveScreen).toHaveBeenCalledTimes(1);
});
