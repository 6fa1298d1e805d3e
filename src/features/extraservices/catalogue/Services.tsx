/*
 * Loads the services that the bank lists, filters them by title and deals them out over two
 * columns of cards, whose presses go to `onServicePress`. The list is renewed when the customer
 * leaves the tab or gets a first wallet, so the work is done out of sight. A list that is already
 * known stays on the page during loading or after a failure; the spinner and the error are for
 * when there is none.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  AccessToProfile,
  CommonInput,
  EmptyScreen,
  ErrorWidgetContainer,
  Loading,
  RefreshControl,
  TransferLayout,
} from '@/components';
import { useChange } from '@/core/hooks/useChange';
import { useCurrent } from '@/core/hooks/useCurrent';
import { useLastKnown } from '@/core/hooks/useLastKnown';
import { usePull } from '@/core/hooks/usePull';
import { ContentApi, type ServiceItem } from '@/core/net/ContentApi';
import { quietly } from '@/core/net/quietly';
import { useAppSelector } from '@/core/statestore/store';
import { holdsText } from '@/core/util/digits';
import { recordsIn } from '@/core/util/records';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { onServicePress } from './onServicePress';
import { LView, SView } from './ServiceCard';

/**
 * Added to the bottom inset: with an inset of 34, the last card can be scrolled to 134 above the
 * edge. The spinner gets the same room as a margin.
 */
const TAB_BAR_ROOM = 100;

const getServices = async () => recordsIn((await ContentApi.getServices()).data);

const Column = ({ services }: { services: ServiceItem[] }) => (
  <View style={styles.column}>
    {services.map((item, position) => {
      // No field of a service is sure to be there, so the position is the key. After a search, a
      // card may thus be given another service, which works because the cards keep no state.
      const { title, body, icon, badge, background } = item;
      // An empty `background` counts as none and gives the card without a banner.
      const Card = background ? LView : SView;
      return (
        <Card
          key={position}
          {...{ title, icon, badge, background }}
          subtitle={body}
          onPress={() => onServicePress(item)}
        />
      );
    })}
  </View>
);

/** The services tab: everything that the bank lists, with a search. */
export default function Services() {
  const inset = useAppSelector((state) => state.app.bottom);
  const { data, loading, failed, reload } = useCurrent(getServices);
  const pull = usePull(loading, reload);
  const services = useLastKnown(data);
  const [value, setValue] = useState('');
  // Only titles are searched, not the text below them. Before the first answer this is an empty
  // list too, so the message that there is nothing to show also checks `services`.
  const shown = services?.filter(({ title }) => holdsText(title, value)) ?? [];

  // Without an error toast: another page is in front by now, where a message about the services would make no sense.
  const renew = () => void quietly(reload);
  // Acts on leaving, not on coming back: the customer returns to an empty search field and a list
  // that was asked for anew.
  useChange(useIsFocused(), (isFocused) => {
    if (isFocused) return;
    setValue('');
    renew();
  });
  // «ریال دیجیتال» makes a wallet for who has none, so it must know of the first one before the customer comes back.
  const hasWallet = useAppSelector(({ user }) => Array.isArray(user.digitalRialWallet) && !!user.digitalRialWallet[0]);
  // Renews only when a wallet appears, not when one goes away.
  useChange(hasWallet, () => hasWallet && renew());

  const header = (
    <View style={styles.header}>
      <AccessToProfile start="servicesPage" style={styles.profile} />
      <CommonInput icon="Search" placeholder="جستجو" value={value} onChangeText={setValue} hasClose />
    </View>
  );

  // The layout's own scrolling is off, because the `ScrollView` within needs the pull to refresh.
  // The columns are split after the search, by position: of five matches, 0, 2 and 4 go into the
  // first and 1 and 3 into the second, which reads row by row. Each column stacks by itself, so a
  // tall card leaves no gap beside it.
  return (
    <TransferLayout header={header} headerTitle="سرویس‌ها" scrollable={false}>
      {loading && !services ? (
        <View style={[styles.wait, { marginBottom: inset + TAB_BAR_ROOM }]}>
          <Loading />
        </View>
      ) : (
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          refreshControl={<RefreshControl {...pull} />}
          contentContainerStyle={[styles.content, { paddingBottom: inset + TAB_BAR_ROOM }]}
        >
          {failed && !services && <ErrorWidgetContainer missing="سرویس‌ها" getData={() => void reload()} />}
          {services && !shown.length && (
            <EmptyScreen source={Images.emptyList} hasLottie={false} message="سرویسی برای نمایش وجود ندارد." />
          )}
          <View style={styles.columns}>
            <Column services={shown.filter((_, position) => position % 2 === 0)} />
            <Column services={shown.filter((_, position) => position % 2 === 1)} />
          </View>
        </ScrollView>
      )}
    </TransferLayout>
  );
}

/**
 * `flex: 1` gives both columns half the width even if one is empty, so a single match doesn't
 * stretch across the page.
 */
const styles = StyleSheet.create({
  // The header of `TransferLayout` has a wider margin than the cards below it.
  header: { marginHorizontal: -SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.medium },
  profile: { paddingHorizontal: 0, boxShadow: 'none' },
  wait: { flex: 1 },
  content: { flexGrow: 1, padding: SPACE_AROUND.medium },
  columns: { flexDirection: 'row', gap: SPACE_AROUND.medium },
  column: { flex: 1, gap: SPACE_AROUND.medium },
});
