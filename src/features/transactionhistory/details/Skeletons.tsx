import { StyleSheet, View } from 'react-native';
import { Bar, DashDivider, MenusSkeleton, TransferLayout } from '@/components';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, SKELETON_TEXT_WIDTH, SPACE_AROUND } from '@/theme/sizes';

const { xSmall, small, medium, large } = SKELETON_TEXT_WIDTH;

const Line = ({ width }: { width: number }) => <Bar width={width} height={FontSize.medium} />;

const Lines = ({ widths, atEnd = false }: { widths: readonly number[]; atEnd?: boolean }) => (
  <View style={[styles.lines, atEnd && styles.atEnd]}>
    {widths.map((width, index) => (
      <Line key={index} width={width} />
    ))}
  </View>
);

const AmountSkeleton = () => (
  <View style={Common.rowDirection}>
    <Line width={medium} />
    <Lines widths={[xSmall, medium]} atEnd />
  </View>
);

const SelectedItemsSkeleton = () => (
  <View style={styles.party}>
    <View style={styles.partyTitle}>
      <Line width={xSmall} />
    </View>
    <Line width={16} />
    <Line width={16} />
    <Lines widths={[medium, small, medium]} />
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
      <View role="progressbar" accessible aria-label="لطفا صبر کنید" style={styles.header}>
        <AmountSkeleton />
        <Lines widths={[medium, medium]} />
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
      <View style={[Common.cardContainer, styles.rows]}>
        <Lines widths={[small, large]} />
      </View>
    </View>
  </TransferLayout>
);

const styles = StyleSheet.create({
  header: { paddingVertical: INNER_CARD_SPACE.xSmall },
  page: { padding: SPACE_AROUND.medium, gap: SPACE_AROUND.medium },
  rows: { paddingTop: 0, paddingBottom: 0 },
  lines: { gap: 6, paddingVertical: INNER_CARD_SPACE.medium },
  atEnd: { alignItems: 'flex-end' },
  party: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xSmall },
  partyTitle: { width: 95, flexShrink: 1 },
  balance: { height: 50, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.shadow },
});
