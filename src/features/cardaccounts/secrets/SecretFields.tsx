import { StyleSheet, View } from 'react-native';
import { CommonInput } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';
import type { CardSecrets } from './useCardSecrets';

const DIGITS = { keyboardType: 'numeric', hasIcon: false } as const;

/** Password managers neither fill these in nor offer to keep them. */
const HIDDEN = {
  ...DIGITS,
  secureTextEntry: true,
  importantForAutofill: 'no',
  dataSet: { '1p-ignore': true, lpignore: true, bwignore: true },
} as const;

export const Cvv2AndExpiryFields = ({ secrets: { field } }: { secrets: CardSecrets }) => (
  <View style={styles.row}>
    <CommonInput {...HIDDEN} {...field('ccv2')} label="CVV2" maxLength={4} autoComplete="cc-csc" style={styles.wide} />
    <CommonInput {...DIGITS} {...field('month')} label="ماه" maxLength={2} autoComplete="off" style={styles.narrow} />
    <CommonInput {...DIGITS} {...field('year')} label="سال" maxLength={2} autoComplete="off" style={styles.narrow} />
  </View>
);

interface PinProps {
  secrets: CardSecrets;
  label?: string;
  maxLength?: number;
  onSubmit?: () => void;
}

export const SecondPinField = ({ secrets, onSubmit, ...input }: PinProps) => (
  <CommonInput
    {...HIDDEN}
    {...secrets.field('password')}
    label="رمز دوم کارت"
    maxLength={12}
    autoComplete="one-time-code"
    hasClose
    onSubmitEditing={onSubmit}
    {...input}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACE_AROUND.small },
  wide: { flex: 2 },
  narrow: { flex: 1 },
});
