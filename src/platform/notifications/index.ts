import * as System from 'expo-notifications';
import { newChannel } from '../channel';
import type { Notification, Notifications } from './types';

const arrived = newChannel<Notification>();
const tapped = newChannel<Notification>();

/** An iPhone's push has the bank's fields beside Apple's own, `aps`; the library passes on only a field named `body`. */
const payloadOf = (trigger: System.NotificationTrigger) => {
  const fields = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return Object.fromEntries(Object.entries(fields ?? {}).filter(([name]) => name !== 'aps'));
};

const read = ({ content, trigger }: System.NotificationRequest): Notification => ({
  title: content.title ?? '',
  message: content.body ?? '',
  data: { ...payloadOf(trigger), ...content.data },
  channel: (trigger && 'remoteMessage' in trigger && trigger.remoteMessage?.notification?.channelId) || undefined,
});

const isFromBank = ({ request }: System.Notification) =>
  request.trigger !== null && 'type' in request.trigger && request.trigger.type === 'push';

// While the app is open, the system must not show the bank's notifications too: the app does so itself, with `show`.
System.setNotificationHandler({
  handleNotification: async (notification) => {
    const show = !isFromBank(notification);
    return { shouldShowBanner: show, shouldShowList: show, shouldPlaySound: show, shouldSetBadge: false };
  },
});

System.addNotificationReceivedListener((notification) => {
  if (isFromBank(notification)) arrived.send(read(notification.request));
});

// The tap that started the app is reported by the listener, by `getLastNotificationResponse`, or by both.
let last: string | undefined;
const takeTap = (response: System.NotificationResponse | null) => {
  if (!response || response.notification.request.identifier === last) return;
  last = response.notification.request.identifier;
  System.clearLastNotificationResponse();
  tapped.send(read(response.notification.request));
};
System.addNotificationResponseReceivedListener(takeTap);
takeTap(System.getLastNotificationResponse());

const TOKEN_TIMEOUT_MS = 15_000;

// An iPhone that can't reach Apple never answers.
const token = () =>
  new Promise<string>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The push service did not answer.')), TOKEN_TIMEOUT_MS);
    void System.getDevicePushTokenAsync()
      .then(({ data }) => resolve(String(data)), reject)
      .finally(() => clearTimeout(timer));
  });

export const notifications: Notifications = {
  addChannel: async (id, name) => {
    await System.setNotificationChannelAsync(id, { name, importance: System.AndroidImportance.HIGH });
  },
  token,
  listen: arrived.listen,
  listenToTaps: tapped.listen,
  show: async ({ title, message, data, channel }) => {
    await System.scheduleNotificationAsync({
      content: { title, body: message, data },
      trigger: channel ? { channelId: channel } : null,
    });
  },
};
