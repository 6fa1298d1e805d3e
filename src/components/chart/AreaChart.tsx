import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { getMoney, rialToTomanDigit } from '@/core/util/money';
import { Svg } from '@/platform/svg';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { Area } from './Area';
import { rangeOf, roundValues } from './scale';

/** Each series has one amount in rials for each day, and all have the same days. */
type Series = 'totalAmount' | 'totalBillAmount' | 'totalChargeAmount';

interface Props {
  data?: Partial<Record<Series, readonly (number | null)[]>> | null;
  labels?: readonly (string | undefined)[];
  min?: number;
  max?: number;
  /** Shown in place of a chart without data. */
  emptyText?: string;
}

/** Rendered in this order, the last on top. */
const SERIES = [
  { name: 'totalChargeAmount', title: 'شارژ', color: Colors.gold },
  { name: 'totalBillAmount', title: 'قبض', color: Colors.danger },
  { name: 'totalAmount', title: 'خرید', color: Colors.primary },
] as const;

const HEIGHT = 75;
/** Half the height of a line of text, so that the highest and the lowest label aren't cut. */
const INSET = 8;
/** The distance from each side of the chart to the nearest day. */
const SIDE = 4;
/** The width of the longest name of a day. Names may reach beyond the chart's sides. */
const NAME = 35;

const inTomans = (rials: number) => `${getMoney(rialToTomanDigit(rials))} تومان`;

/** What a payment terminal took in on the days of a week, as overlapping charts of purchases, bills and top-ups. */
export const AreaChart = ({ data, labels = [], min = 0, max = 0, emptyText }: Props) => {
  const [width, setWidth] = useState(0);
  if (!data || Object.keys(data).length === 0) {
    return emptyText ? <CustomText textMessage={emptyText} fontSize={FontSize.xSmall} style={styles.empty} /> : null;
  }

  const [low, high] = rangeOf(min, max);
  const heightOf = (rials: number) => INSET + ((high - rials) / (high - low)) * (HEIGHT - 2 * INSET);
  const apart = (count: number) => (width - 2 * SIDE) / (count - 1);
  const placeOf = (index: number, count: number) => (count > 1 ? SIDE + index * apart(count) : width / 2);
  const drawn = SERIES.map((series) => {
    const amounts = (data[series.name] ?? []).map((amount) => Number(amount ?? 0));
    const points = amounts.map((amount, index) => ({ x: placeOf(index, amounts.length), y: heightOf(amount) }));
    return { ...series, points, sum: amounts.reduce((sum, amount) => sum + amount, 0) };
  });
  // If there is no space for all names, only every second or third is shown.
  const every = labels.length > 1 ? Math.max(1, Math.ceil(NAME / apart(labels.length))) : 1;
  const days = labels.length > 1 ? `از ${labels[0]} تا ${labels.at(-1)}: ` : '';
  const spoken =
    days +
    drawn
      .map(({ title, sum }) => `${title} ${inTomans(sum)}`)
      .reverse()
      .join('، ');

  return (
    <View role="img" aria-label={spoken} style={styles.row}>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.chart}>
        {width > 0 && (
          <>
            <Svg width={width} height={HEIGHT}>
              {drawn.map(({ name, color, points }) => (
                <Area key={name} color={color} points={points} bottom={HEIGHT} />
              ))}
            </Svg>
            {labels.map((label, index) =>
              index % every > 0 ? null : (
                <CustomText
                  key={index}
                  textMessage={label}
                  numberOfLines={1}
                  thin
                  fontSize={FontSize.xxSmall}
                  customFontSizeRatio={1}
                  color={Colors.lightDark}
                  style={[styles.day, { end: placeOf(index, labels.length) - NAME }]}
                />
              ),
            )}
          </>
        )}
      </View>
      <View>
        {roundValues(min, max, 3).map((rials) => (
          <CustomText
            key={rials}
            textMessage={inTomans(rials)}
            fontSize={FontSize.xxSmall}
            customFontSizeRatio={1}
            color={Colors.lightDark}
            style={[styles.amount, { top: heightOf(rials) - INSET }]}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  empty: { alignItems: 'center' },
  row: { flexDirection: 'row' },
  chart: { flex: 1, height: HEIGHT + SPACE_AROUND.xSmall + 2 * INSET },
  // Time runs from left to right, as in the SVG, so the positions are measured from the end of the row, which is its
  // left.
  day: { position: 'absolute', bottom: 0, width: 2 * NAME, alignItems: 'center' },
  // A height of 0 lets each amount be placed by its `top` alone. The widest one still gives the column its width.
  amount: { height: 0, alignItems: 'flex-end' },
});
