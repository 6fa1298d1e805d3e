import { StyleSheet, View } from 'react-native';
import { Bar, EmptyWidgets } from '@/components';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import { LazyPart } from '../../frame/LazyPart';
import { WidgetLayout, type WidgetContent } from '../../frame/WidgetLayout';
import type { Terminal } from './createChartData';

const TerminalContainer = lazyScreen(() => import('./TerminalContainer'));

/** The card keeps its size while the code of the charts is loading. */
const Terminals = (content: WidgetContent<Terminal[]>) => (
  <View style={styles.card}>
    <LazyPart>
      <TerminalContainer {...content} />
    </LazyPart>
  </View>
);

const NoTerminals = () => (
  <EmptyWidgets
    imageSource={Images.emptyTransaction}
    width={53}
    height={53}
    emptyMessage="پذیرنده‌ها"
    description="پذیرنده‌ای برای نمایش وجود ندارد."
  />
);

const TerminalSkeleton = () => (
  <View style={[styles.card, styles.waiting]}>
    <Bar width={107} height={12} />
    <Bar width={80} height={12} />
    <Bar width="100%" height={107} />
  </View>
);

/** The income of each of a merchant's card terminals during the last week. */
export const TerminalsWidget = () => (
  <WidgetLayout type={WIDGETS_TYPES.TERMINALS} Content={Terminals} Empty={NoTerminals} Skeleton={TerminalSkeleton} />
);

const styles = StyleSheet.create({
  card: {
    ...Common.shadow,
    // With several terminals, the slides have dots below them.
    minHeight: 193,
    justifyContent: 'center',
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
    overflow: 'hidden',
  },
  waiting: { gap: INNER_CARD_SPACE.xSmall, padding: INNER_CARD_SPACE.large },
});
