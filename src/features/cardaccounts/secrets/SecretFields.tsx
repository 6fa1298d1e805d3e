import { StyleSheet, View } from 'react-native';
import { CommonInput } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';
import { CVV2_INPUT, EXPIRY_INPUT, SECRET_INPUT } from './inputs';
import type { CardSecrets } from './useCardSecrets';

export const Cvv2AndExpiryFields = ({ secrets: { field } }: { secrets: CardSecrets }) => (
  <View style={styles.row}>
    <CommonInput {...CVV2_INPUT} {...field('ccv2')} label="CVV2" maxLength={4} style={styles.wide} />
    <CommonInput {...EXPIRY_INPUT} {...field('month')} label="ماه" maxLength={2} style={styles.narrow} />
    <CommonInput {...EXPIRY_INPUT} {...field('year')} label="سال" maxLength={2} style={styles.narrow} />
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
    {...SECRET_INPUT}
    {...secrets.field('password')}
    label="رمز دوم کارت"
    maxLength={12}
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
