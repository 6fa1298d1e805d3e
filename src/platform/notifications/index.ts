import * as System from 'expo-notifications';
import { newChannel } from '../channel';
import type { Notification, Notifications } from './types';

const arrived = newChannel<Notification>();
const tapped = newChannel<Notification>();

const read = ({ content, trigger }: System.NotificationRequest): Notification => ({
  title: content.title ?? '',
  message: content.body ?? '',
  data: content.data ?? {},
  channel: (trigger && 'remoteMessage' in trigger && trigger.remoteMessage?.notification?.channelId) || undefined,
});

const isFromBank = ({ request }: System.Notification) =>
  request.trigger !== null && 'type' in request.trigger && request.trigger.type === 'push';

// While the app is open, the app itself shows what the bank sends: once, and on its own terms.
System.setNotificationHandler({
  handleNotification: async (notification) => {
    const show = !isFromBank(notification);
    return { shouldShowBanner: show, shouldShowList: show, shouldPlaySound: show, shouldSetBadge: false };
  },
});

System.addNotificationReceivedListener((notification) => {
  if (isFromBank(notification)) arrived.send(read(notification.request));
});

// The tap that started the app comes in one of two ways, or in both.
let last: string | undefined;
const takeTap = (response: System.NotificationResponse | null) => {
  if (!response || response.notification.request.identifier === last) return;
  last = response.notification.request.identifier;
  System.clearLastNotificationResponse();
  tapped.send(read(response.notification.request));
};
System.addNotificationResponseReceivedListener(takeTap);
takeTap(System.getLastNotificationResponse());

export const notifications: Notifications = {
  addChannel: async (id, name) => {
    await System.setNotificationChannelAsync(id, { name, importance: System.AndroidImportance.HIGH });
  },
  token: async () => String((await System.getDevicePushTokenAsync()).data),
  listen: arrived.listen,
  listenToTaps: tapped.listen,
  show: async ({ title, message, data, channel }) => {
    await System.scheduleNotificationAsync({
      content: { title, body: message, data },
      trigger: channel ? { channelId: channel } : null,
    });
  },
};
