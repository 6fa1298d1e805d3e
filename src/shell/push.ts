import { NOTIFICATION_DATA } from '@/core/constants/storageKeys';
import { onNotificationPress } from '@/core/navigation/relatedAction';
import { storeData, type StoredRecord } from '@/core/storage/records';
import { toasts } from '@/core/toast';
import { getFCMToken } from '@/core/util/device';
import { attribution } from '@/platform/attribution';
import { notifications } from '@/platform/notifications';
import type { Notification } from '@/platform/notifications/types';
import { os } from '@/platform/os';
import { showInFull } from './notifications/messagesInFull';

type Data = Notification['data'];

/** Home leads to it, the next time that it is made. The data came as JSON. */
const keepForHome = (data: Data) =>
  void storeData(NOTIFICATION_DATA, { ...(data as StoredRecord), isEncrypted: false });

/** Leads to it at once, or after the sign-in. */
const open = (data: Data) => void onNotificationPress(data);

const tell = (notification: Notification) => {
  notifications.show(notification).catch(() => undefined);
  const { title, message, data } = notification;
  toasts.show({ type: 'info', text1: title, text2: message, onPress: () => open(data) });
  showInFull(data);
};

/** Receives what the bank sends while the app runs, and the taps on what it has sent. */
export const startPush = () => {
  notifications.addChannel('tavoro-channel', 'Tavoro channel').catch(() => undefined);
  // This also asks for the right to notify.
  getFCMToken().then(attribution.setPushToken, () => undefined);
  const stopTelling = notifications.listen(tell);
  const stopOpening = notifications.listenToTaps(({ data }) => (os === 'ios' ? open(data) : keepForHome(data)));
  return () => {
    stopTelling();
    stopOpening();
  };
};
