import { StyleSheet, View } from 'react-native';
import { AreaChart, CustomText, Press } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import type { ChartSet } from './createChartData';

const LEGEND = [
  { title: 'خرید', color: Colors.primary },
  { title: 'شارژ', color: Colors.gold },
  { title: 'قبض', color: Colors.danger },
];

const faint = { color: Colors.lightDark, fontFamily: VazirFont.thin };

interface Props {
  chart: ChartSet;
  width: number;
  /** Leaves space at the bottom of the slide for the dots of the pager. */
  hasDots: boolean;
  onPress: () => void;
}

export const TerminalSlide = ({ chart, width, hasDots, onPress }: Props) => (
  <Press onPress={onPress} style={[styles.slide, { width }, hasDots && styles.withDots]}>
    <View style={styles.header}>
      <CustomText textMessage={chart.faName ?? ''} fontSize={FontSize.xSmall} numberOfLines={1} style={styles.name} />
      {LEGEND.map(({ title, color }) => (
        <View key={title} style={styles.entry}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <CustomText textMessage={title} color={Colors.lightDark} fontSize={FontSize.xxSmall} />
        </View>
      ))}
    </View>
    <View style={styles.entry}>
      <CustomText textMessage={`ترمینال: ${chart.terminalNo ?? ''}`} fontSize={FontSize.xSmall} {...faint} />
      <CustomText textMessage="هفته‌ی اخیر" fontSize={FontSize.xxSmall} {...faint} />
    </View>
    <View style={styles.chart}>
      {chart.labels.length > 0 ? (
        <AreaChart data={chart.data} labels={chart.labels} min={chart.min} max={chart.max} />
      ) : (
        <CustomText
          textMessage="پذیرنده‌ی شما در یک هفته اخیر تراکنشی نداشته است. برای مشاهده جزئیات کلیک کنید."
          fontSize={FontSize.xSmall}
          centred
          {...faint}
        />
      )}
    </View>
  </Press>
);

const styles = StyleSheet.create({
  slide: { flexGrow: 1, padding: INNER_CARD_SPACE.large },
  withDots: { paddingBottom: SPACE_AROUND.large },
  header: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xSmall },
  name: { flex: 1 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.xxSmall },
  dot: { width: 8, height: 8, borderRadius: 4 },
  chart: { flexGrow: 1, minHeight: 96, justifyContent: 'center', marginTop: INNER_CARD_SPACE.xSmall },
});
