import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GreenHeader, Loading } from '@/components';
import { useLastKnown } from '@/core/hooks/useLastKnown';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';
import { MessagesApi } from './api';
import { MessageSheet } from './MessageSheet';
import { NotificationsTemplate } from './NotificationsTemplate';
import { useInbox } from './useInbox';

export const Notifications = ({ route: { params } }: ScreenProps<'notifications'>) => {
  const inbox = useInbox();
  const { onRead } = inbox;

  // Every press on a row or a push message creates a new object, so that the same message can be opened again.
  const [wanted, setWanted] = useState(params);
  useEffect(() => setWanted(params), [params]);

  const { data: detail, loading } = useLoad(
    useCallback(async () => {
      if (!wanted?.uniqueId) return undefined;
      const { data } = await MessagesApi.getMessageDetail(wanted.uniqueId);
      onRead(wanted.uniqueId);
      return data ?? undefined;
    }, [wanted, onRead]),
  );

  // An open message stays in its sheet until the next one has come.
  const shown = useLastKnown(detail);

  return (
    <View style={styles.page}>
      <GreenHeader headerTitle="پیغام‌ها" hasBack />
      <View style={styles.page}>
        <NotificationsTemplate inbox={inbox} onOpen={(uniqueId) => setWanted({ uniqueId })} />
        {loading && !inbox.loading && <Loading />}
      </View>
      <MessageSheet detail={shown} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
});
