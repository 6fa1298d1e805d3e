/*
 * Shows an amount as figures and words above a slider, with the two limits beneath it. The amount
 * is read from the value passed in, and each move goes back through setValue, so nothing is held
 * here. There is no fallback to a default because settle already enters a slider's start as its
 * value.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, Label, MoneyUnit, SliderInput } from '@/components';
import { getMoney, numberIn } from '@/core/util/money';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { sliderStep } from '../form/values';
import { ErrorMessage } from './notes';
import type { InputProps } from './types';

const small = { ...SmallPrint, color: Colors.lightDark };

const Limit = ({ amount, caption, side }: { amount: number; caption: string; side: 'flex-start' | 'flex-end' }) => (
  <View style={{ alignItems: side }}>
    <CustomText textMessage={getMoney(amount)} fontFamily={IranSans.medium} fontSize={FontSize.xSmall} />
    <CustomText textMessage={caption} {...small} />
  </View>
);

/**
 * The step depends on the current amount, so it can change while the slider moves. With steps {
 * "1000": 100, "5000": 500 }, an amount of 900 moves by 100, but 1000 already moves by 500, since
 * a threshold must lie above the amount. From 5000 on, sliderStep gives 0. Rounding keeps
 * fractions out of the stored amount.
 */
export const AmountSliderInput = ({ parameter, value, setValue, validation }: InputProps) => {
  const amount = numberIn(value);
  const least = numberIn(parameter.config?.minAmount);
  const most = numberIn(parameter.config?.maxAmount);
  const label = parameter.label ?? undefined;
  return (
    <View>
      <View style={styles.row}>
        <Label label={label} marginLeft={0} />
        <MoneyUnit
          money={amount}
          moneyColor={Colors.secondary}
          moneyFontFamily={IranSans.bold}
          moneyFontSize={FontSize.medium}
          style={styles.end}
        />
      </View>
      <CustomText textMessage={wordifyRialsInTomans(amount)} {...small} style={styles.end} />
      <SliderInput
        minimumValue={least}
        maximumValue={most}
        value={amount}
        step={sliderStep(parameter, amount)}
        getValue={(moved) => setValue(Math.round(moved))}
        accessibilityLabel={label}
        valueText={`${getMoney(amount)} ریال`}
      />
      <View style={styles.row}>
        <Limit amount={least} caption="کف مبلغ" side="flex-start" />
        <Limit amount={most} caption="سقف مبلغ" side="flex-end" />
      </View>
      <ErrorMessage validation={validation} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between' },
  end: { marginStart: 'auto' },
});
