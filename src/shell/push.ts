import { NOTIFICATION_DATA } from '@/core/constants/storageKeys';
import { onNotificationPress } from '@/core/navigation/relatedAction';
import { session } from '@/core/session';
import { storeData, type StoredRecord } from '@/core/storage/records';
import { readSignIn } from '@/core/storage/signIn';
import { toasts } from '@/core/toast';
import { untilPresent } from '@/core/untilPresent';
import { getFCMToken } from '@/core/util/device';
import { attribution } from '@/platform/attribution';
import { notifications } from '@/platform/notifications';
import type { Notification } from '@/platform/notifications/types';
import { showInFull } from './notifications/messagesInFull';

type Data = Notification['data'];

/**
 * Stores the notification's data for Home, which opens their page when it mounts after the sign-in. The cast is safe:
 * the data came as JSON.
 */
const keepForHome = (data: Data) =>
  void storeData(NOTIFICATION_DATA, { ...(data as StoredRecord), isEncrypted: false });

/** Opens the notification's page, at once or after the sign-in. */
const open = (data: Data) => void onNotificationPress(data);

/** When a tap brings the app to the front, it may have to be unlocked or start again. The page opens after that. */
const followTap = async ({ data }: Notification) => {
  if (!session.isOpen() && !session.isLocked()) return keepForHome(data);
  const customer = session.customer();
  await untilPresent();
  if (session.customer() === customer) open(data);
};

const showInApp = ({ title, message, data }: Notification) => {
  toasts.show({ type: 'info', text1: title, text2: message, onPress: () => open(data) });
  showInFull(data);
};

/** A message may name an amount or a balance: it waits for the password, and for the customer whom the bank sent it to. */
const tell = async (notification: Notification) => {
  notifications.show(notification).catch(() => undefined);
  const customer = session.customer() ?? (await readSignIn())?.nationalCode;
  await untilPresent();
  if (session.customer() === customer) showInApp(notification);
};

/** Receives what the bank sends while the app runs, and the taps on what it has sent. */
export const startPush = () => {
  notifications.addChannel('tavoro-channel', 'Tavoro channel').catch(() => undefined);
  // This also asks for the permission to show notifications.
  getFCMToken().then(attribution.setPushToken, () => undefined);
  const stopTelling = notifications.listen((notification) => void tell(notification));
  const stopOpening = notifications.listenToTaps((notification) => void followTap(notification));
  return () => {
    stopTelling();
    stopOpening();
  };
};
