import { StyleSheet, View } from 'react-native';
import { DashDivider } from '@/components/divider/DashDivider';
import { Bar } from '@/components/skeleton/Bar';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, SKELETON_TEXT_WIDTH, SPACE_AROUND } from '@/theme/sizes';
import { BarLine, Circle } from './bars';

const { small, medium, large } = SKELETON_TEXT_WIDTH;

// The whole bar changes its brightness at once: on green, a moving highlight would look like a black bar.
const onGreen = { color: 'rgba(0,0,0,0.3)', highlight: 'rgba(0,0,0,0.2)' };

/** A placeholder for an account's number and owner, in a green title bar. */
export const DepositNumberSkeleton = () => (
  <View style={styles.title}>
    <Bar width={medium} height={FontSize.medium} {...onGreen} />
    <Bar width={large} height={FontSize.xSmall} {...onGreen} />
  </View>
);

export const BalanceSkeleton = () => (
  <View style={[styles.strip, styles.balance]}>
    <View>
      <BarLine start={[small, FontSize.small]} />
      <BarLine start={[medium, FontSize.large]} />
    </View>
    <Circle size={26} />
  </View>
);

export const ShabaSkeleton = () => <BarLine start={[small, FontSize.xSmall]} end={[large, FontSize.xSmall]} />;

const actions = ['first', 'second', 'third', 'fourth'];

/** A placeholder for a `HorizontalMenu`. */
export const MenusSkeleton = ({ height = 60 }: { height?: number }) => (
  <View>
    <DashDivider />
    <View style={[styles.strip, { height }]}>
      {actions.map((action) => (
        <View key={action} style={styles.action}>
          <Circle size={32} />
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACE_AROUND.large,
  },
  balance: { minHeight: 50 },
  // Four of these are wider than a narrow phone, so they can shrink.
  action: { width: 90, flexShrink: 1, alignItems: 'center' },
});
