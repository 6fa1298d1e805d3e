import { NOTIFICATION_DATA } from '@/core/constants/storageKeys';
import { onNotificationPress, type RelatedRecord } from '@/core/navigation/relatedAction';
import { getData, removeValue } from '@/core/storage/records';

/** Opens the target of a notification that the customer tapped before Home was mounted. */
export const followNotification = async () => {
  const data = await getData<RelatedRecord>(NOTIFICATION_DATA);
  if (!data) return;
  await onNotificationPress(data);
  await removeValue(NOTIFICATION_DATA);
};
