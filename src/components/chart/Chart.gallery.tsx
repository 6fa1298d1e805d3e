/*
 * Sample states of the chart components, each a function that renders one case: ordinary amounts,
 * all zeros, a single day, missing data and partly filled rings.
 */
import { View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Common } from '@/theme/common';
import { WEEKDAYS } from '@/core/util/dates';
import { CircleSvg } from './CircleSvg';
import { CircularProgress } from './CircularProgress';
import { AreaChart } from './AreaChart';

/**
 * Seven amounts in rials for each series, one per weekday. The lowest, 2,000,000, and the highest,
 * 124,600,000, are also passed as `min` and `max`, so they must change together or the curves
 * leave the scale.
 */
const week = {
  totalAmount: [42_000_000, 61_000_000, 38_500_000, 75_200_000, 88_000_000, 124_600_000, 57_000_000],
  totalBillAmount: [12_000_000, 9_000_000, 14_000_000, 30_000_000, 11_000_000, 8_000_000, 2_000_000],
  totalChargeAmount: [5_000_000, 7_000_000, 4_000_000, 6_500_000, 12_000_000, 21_000_000, 9_000_000],
};
/**
 * With the default `min` and `max` of 0 the range becomes 0 to 1, which puts these points on the
 * lowest line.
 */
const none = [0, 0, 0, 0, 0, 0, 0];

/**
 * The outer edge lies at 30 + 7 / 2 = 33.5, within the 40 available from the centre.
 */
const ring = { radius: 30, size: 80, strokeWidth: 7 };

export const states = {
  week: () => (
    <View style={Common.cardContainer}>
      <AreaChart data={week} labels={WEEKDAYS} min={2_000_000} max={124_600_000} />
    </View>
  ),
  'a week without takings': () => (
    <View style={Common.cardContainer}>
      <AreaChart data={{ totalAmount: none, totalBillAmount: none, totalChargeAmount: none }} labels={WEEKDAYS} />
    </View>
  ),
  'the first day': () => (
    <View style={Common.cardContainer}>
      <AreaChart
        data={{ totalAmount: [250_000], totalBillAmount: [0], totalChargeAmount: [null] }}
        labels={['شنبه']}
        max={250_000}
      />
    </View>
  ),
  'no data': () => <AreaChart emptyText="تراکنشی ثبت نشده است." />,
  'in and out': () => (
    <View style={[Common.cardContainer, { flexDirection: 'row', flexWrap: 'wrap', gap: 16 }]}>
      <CircleSvg {...ring} creditAmount={96_500_000} debitAmount={47_492_000} />
      <CircleSvg {...ring} creditAmount={1} debitAmount={3} label="آذر" />
      <CircleSvg {...ring} debitAmount={3} />
      <CircleSvg {...ring} creditAmount={3} />
    </View>
  ),
  progress: () => (
    <CircularProgress size={80} width={5} backgroundWidth={8} fill={70}>
      {(fill) => <CustomText textMessage={`${fill}`} />}
    </CircularProgress>
  ),
};
