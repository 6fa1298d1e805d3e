import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ChoiceField, DataList, Svg } from '@/components';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import type { PaymentReason } from '../types';

interface Props extends Pick<
  ComponentProps<typeof ChoiceField>,
  'label' | 'sheetTitle' | 'onOpen' | 'isRequiered' | 'pressBehavior'
> {
  reasons: readonly PaymentReason[];
  reason?: PaymentReason | null;
  onChange: (reason: PaymentReason) => void;
  error?: string;
}

/** A field for the reason of a payment, chosen from the bank's list. */
export const ReasonField = ({ reasons, reason, onChange, error, ...field }: Props) => (
  <ChoiceField<PaymentReason>
    {...field}
    snapPoints={['80%']}
    value={reason?.title}
    onChoose={onChange}
    showErrorMessage={!!error}
    validation={{ message: error }}
    hasIcon={false}
    leftIcon={<Svg name="ChevronUp" size={16} color={Colors.lightDark} style={styles.chevron} />}
  >
    {(choose) => <DataList data={reasons} onPress={choose} dividerColor={Colors.light} />}
  </ChoiceField>
);

const styles = StyleSheet.create({
  chevron: { position: 'absolute', end: SPACE_AROUND.small, pointerEvents: 'none', transform: [{ rotate: '180deg' }] },
});
