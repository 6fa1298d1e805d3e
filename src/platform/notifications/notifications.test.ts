/*
 * Plays the system's part against the phone version of the notifications: it takes the callbacks
 * that the module hands to a fake expo-notifications and calls them with a push and a tap. The
 * last test lets the wait for a push token run out.
 */
import * as System from 'expo-notifications';
import { notifications } from '.';

jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  // Asked while the module loads; null means that no tap started the app.
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse: jest.fn(),
  getDevicePushTokenAsync: jest.fn(),
}));

/**
 * The import has already registered the listeners, so the first recorded call holds the module's
 * own callback.
 */
const [arrive] = jest.mocked(System.addNotificationReceivedListener).mock.calls[0]!;
const [tap] = jest.mocked(System.addNotificationResponseReceivedListener).mock.calls[0]!;

const data = { entityId: '7731', notificationType: 'FUND_TRANSFER', hasModal: 'true' };
const words = { title: 'واریز', body: 'به سپرده شما' };

test.each([
  [
    'an iPhone',
    { content: { ...words, data: null }, trigger: { type: 'push', payload: { aps: { alert: words }, ...data } } },
  ],
  ['Android', { content: { ...words, data }, trigger: { type: 'push', remoteMessage: { data, notification: null } } }],
])("the bank's fields come with a push as %s gives it, and with the tap on it", (identifier, request) => {
  // The case's name serves as the identifier. It must differ between the cases, because a tap with
  // the same identifier as the last one is dropped.
  const notification = { date: 0, request: { identifier, ...request } } as unknown as System.Notification;
  const heard = jest.fn();
  const stops = [notifications.listen(heard), notifications.listenToTaps(heard)];
  arrive(notification);
  tap({ notification, actionIdentifier: 'default' });
  stops.forEach((stop) => stop());
  // `aps` must be gone. The result also has a `channel`, but it is undefined, which `toEqual`
  // ignores.
  const expected = { title: words.title, message: words.body, data };
  expect(heard.mock.calls).toEqual([[expected], [expected]]);
});

test('nobody waits for ever for a push token', async () => {
  // Must come before `token` is called, or its timer would be a real one.
  jest.useFakeTimers();
  jest.mocked(System.getDevicePushTokenAsync).mockReturnValue(new Promise(() => undefined));
  // Attached before the clock moves, so that the rejection already finds a handler.
  const failed = expect(notifications.token()).rejects.toThrow('did not answer');
  await jest.advanceTimersByTimeAsync(15_000);
  await failed;
});
