/*
 * Draws the inbox as a searchable list with a header for each day. The messages, their loading
 * state and the functions that load more come from the parent in `inbox`; only the search text is
 * kept here. Messages and search text together give the sections, and a press on a row hands the
 * message's id to `onOpen`, which leaves loading the details to the parent.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedSearchBar, EmptyScreen, ErrorWidgetContainer, FlatList, FlatListHeader, Loading } from '@/components';
import { miladitoShamsi } from '@/core/util/dates';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Message } from './api';
import { groupedMessages } from './inbox';
import type { useInbox } from './useInbox';

interface Props {
  inbox: ReturnType<typeof useInbox>;
  onOpen: (uniqueId: string) => void;
}

/**
 * Stands in for the rows whenever there are no sections to draw.
 */
const EmptyNotification = () => (
  <View style={[Common.cardContainer, Common.noShadow, styles.empty]}>
    <EmptyScreen
      source={Images.emptyNotification}
      width={171}
      height={150}
      hasLottie={false}
      message="پیامی جهت نمایش وجود ندارد."
    />
  </View>
);

/**
 * Title and description are cut with limits of 35 and 50, and a missing one becomes an empty text.
 * The bell has the primary colour until the message has a `readAt`.
 */
const MessageRow = ({ message, onOpen }: { message: Message } & Pick<Props, 'onOpen'>) => {
  // The time is enough here, because the section header gives the day. Without a date the whole
  // left title is dropped, not just the digits.
  const time = miladitoShamsi(message.createdDate, 'HH:mm');
  return (
    <FlatList.ListItem
      title={haveEllipsizeEffect(message.title ?? '', 35)}
      description={haveEllipsizeEffect(message.description ?? '', 50)}
      leftTitle={time && `ساعت ${time}`}
      icon="BoldBell"
      iconSize={15}
      iconColor={message.readAt ? Colors.shadow : Colors.primary}
      pressable
      onPress={() => onOpen(message.uniqueId)}
    />
  );
};

export const NotificationsTemplate = ({ inbox, onOpen }: Props) => {
  const { messages, loading, failed, refreshing, refresh, reload, loadMore } = inbox;
  const [search, setSearch] = useState('');
  // Groups again only if the messages or the search text change, so `messages` has to remain the
  // same array between other renders.
  const days = useMemo(() => groupedMessages(messages, search), [messages, search]);

  if (loading) return <Loading />;
  // A failure takes over the screen only if there is nothing to show. Messages that are already
  // there stay visible, and an inbox that is empty without a failure goes on to the list and its
  // empty state.
  if (failed && !messages.length)
    return <ErrorWidgetContainer missing="فهرست پیغام‌ها" getData={reload} style={styles.error} />;
  return (
    <AnimatedSearchBar search={search} onSearch={setSearch} refreshing={refreshing} onRefresh={refresh}>
      <FlatList.SectionList
        data={days}
        keyExtractor={({ uniqueId }) => uniqueId}
        renderItem={({ item }) => <MessageRow message={item} onOpen={onOpen} />}
        renderSectionHeader={({ section }) => (
          <FlatListHeader isSectionList title={miladitoShamsi(section.title, 'dddd jD jMMMM jYYYY') ?? 'بدون تاریخ'} />
        )}
        stickySectionHeadersEnabled
        left={43}
        ListEmptyComponent={EmptyNotification}
        // A search makes the list so short that its end is always visible, which would load the whole inbox.
        onEndReached={search ? undefined : loadMore}
      />
    </AnimatedSearchBar>
  );
};

const styles = StyleSheet.create({
  empty: { marginTop: SPACE_AROUND.medium, minHeight: 300, justifyContent: 'center' },
  error: { margin: SPACE_AROUND.medium },
});
