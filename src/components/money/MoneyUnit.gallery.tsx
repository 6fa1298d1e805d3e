/*
 * Samples of `MoneyUnit` with large, negative and unknown amounts, another unit, and a line in
 * words.
 */
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { MoneyUnit } from './MoneyUnit';

export const states = {
  balance: () => <MoneyUnit money={128_450_000} moneyFontSize={FontSize.xLarge} moneyColor={Colors.secondary} />,
  'below zero': () => <MoneyUnit money={-1_200_000} />,
  // With `persianWord`, so that the line in words is shown for an unknown amount too.
  unknown: () => <MoneyUnit money={null} persianWord />,
  'other unit': () => <MoneyUnit money={5_000_000} unit="ریال دیجیتال" />,
  'in words': () => <MoneyUnit money={184_527_316_000} moneyFontSize={FontSize.medium} persianWord />,
};
