import { act } from '@testing-library/react-native';
import { getCurrentRoute, navigate, navigationRef } from '@/core/navigation/navigation';
import { Navigator, Screen } from '@/core/navigation/testNavigator';
import { session } from '@/core/session';
import { drawWithStore } from '@/core/statestore/drawWithStore';
import { analytics } from '@/platform/analytics';
import { RootNavigator } from './RootNavigator';

const Nothing = () => null;
let mockNames = ['TabScreens', 'staticPage', 'Splash'];
const mockScreens = () => (
  <Navigator>
    {mockNames.map((name) => (
      <Screen key={name} name={name} component={Nothing} />
    ))}
  </Navigator>
);
jest.mock('./navigator/AllScreenNavigator', () => ({ AllScreenNavigator: () => mockScreens() }));
jest.mock('@/core/net/HttpService', () => ({}));

test('each screen that a customer moves to is reported once; the start stands alone and asks for a sign-in', () => {
  const send = jest.fn();
  analytics.sendTo(send);
  drawWithStore(<RootNavigator />);
  act(session.open);

  act(() => navigate('staticPage', { title: 'about' }));
  act(() => navigate('staticPage', { title: 'rules' }));
  act(() => navigate('Splash'));
  const screens = send.mock.calls.map(([event, parameters]) => [event, parameters.screen_name]);
  expect(screens).toEqual([
    ['screen_view', 'staticPage'],
    ['screen_view', 'Splash'],
  ]);
  expect([getCurrentRoute(), navigationRef.canGoBack(), session.isOpen()]).toEqual(['Splash', false, false]);
});

test('whoever goes on after a crash, also one beneath the lock, signs in from the start', () => {
  session.open();
  session.lock();
  mockNames = ['Splash'];
  drawWithStore(<RootNavigator />);
  expect([session.isLocked(), session.isOpen()]).toEqual([false, false]);
});
