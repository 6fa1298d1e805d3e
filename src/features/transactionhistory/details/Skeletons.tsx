import { StyleSheet, View } from 'react-native';
import { Bar, BarLine, DashDivider, MenusSkeleton, TransferLayout } from '@/components';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, SKELETON_TEXT_WIDTH, SPACE_AROUND } from '@/theme/sizes';

const { xSmall, small, medium, large } = SKELETON_TEXT_WIDTH;

const Line = ({ width }: { width: number }) => <Bar width={width} height={FontSize.medium} />;

const AmountSkeleton = () => (
  <View style={[Common.rowDirection, styles.amount]}>
    <Line width={medium} />
    <View style={styles.atEnd}>
      <BarLine start={[xSmall, FontSize.xSmall]} />
      <BarLine start={[medium, FontSize.large]} />
    </View>
  </View>
);

const TrackingSkeleton = () => (
  <View style={styles.tracking}>
    <BarLine start={[medium, FontSize.xSmall]} end={[small, FontSize.xSmall]} />
    <BarLine start={[small, FontSize.xSmall]} end={[medium, FontSize.xSmall]} />
  </View>
);

const SelectedItemsSkeleton = () => (
  <View style={styles.party}>
    <View style={styles.partyTitle}>
      <Line width={xSmall} />
    </View>
    <Line width={16} />
    <Line width={16} />
    <View>
      <BarLine start={[medium, FontSize.xSmall]} />
      <BarLine start={[small, FontSize.xSmall]} />
      <BarLine start={[medium, FontSize.xxSmall]} />
    </View>
  </View>
);

const CurrentBalanceSkeleton = () => (
  <View style={[Common.rowDirection, styles.balance]}>
    <Line width={small} />
    <Line width={small} />
  </View>
);

/** The skeleton of a transaction's page. */
export const Skeletons = ({ hasMenu, hasBalance }: { hasMenu: boolean; hasBalance: boolean }) => (
  <TransferLayout
    hasBack
    headerComponent={<Bar width={small} height={FontSize.medium} color="rgba(0,0,0,0.3)" highlight="rgba(0,0,0,0.2)" />}
    header={
      <View role="progressbar" accessible aria-label="لطفا صبر کنید">
        <AmountSkeleton />
        <TrackingSkeleton />
        {hasMenu && <MenusSkeleton />}
      </View>
    }
  >
    <View style={styles.page}>
      <View style={[Common.cardContainer, styles.rows]}>
        <SelectedItemsSkeleton />
        <DashDivider />
        <SelectedItemsSkeleton />
        {hasBalance && <CurrentBalanceSkeleton />}
      </View>
      <View style={[Common.cardContainer, styles.words]}>
        <BarLine start={[small, FontSize.xSmall]} />
        <BarLine start={[large, FontSize.xSmall]} />
      </View>
    </View>
  </TransferLayout>
);

const styles = StyleSheet.create({
  page: { padding: SPACE_AROUND.medium, gap: SPACE_AROUND.medium },
  rows: { paddingTop: 0, paddingBottom: 0 },
  amount: { paddingTop: SPACE_AROUND.medium },
  atEnd: { alignItems: 'flex-end' },
  tracking: { gap: INNER_CARD_SPACE.xxSmall, paddingVertical: INNER_CARD_SPACE.medium },
  party: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: INNER_CARD_SPACE.xSmall,
    minHeight: 70,
    paddingVertical: INNER_CARD_SPACE.xSmall,
  },
  words: { gap: INNER_CARD_SPACE.xxSmall },
  partyTitle: { width: 95, flexShrink: 1 },
  balance: { height: 50, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.shadow },
});
