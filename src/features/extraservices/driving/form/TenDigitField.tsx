/*
 * Wraps a numeric input of at most ten characters in a step of the guided tour. The parent owns
 * the value and its validation, and the field keeps no state. The limit only caps the length, so a
 * shorter entry has to be caught by the validator.
 */
import { StyleSheet } from 'react-native';
import { CommonInput, TourGuideAuxiliaryStep } from '@/components';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { IranSans } from '@/theme/fonts';

interface Props {
  /**
   * `name` identifies the tour step and `label` is the text on the input.
   */
  field: { name: string; label: string };
  value?: string;
  onChange: (digits: string) => void;
  validation: FieldValidation;
  disabled?: boolean;
}

/** A field for a national code or the number of a driving licence. */
export const TenDigitField = ({ field, value, onChange, validation, disabled }: Props) => (
  <TourGuideAuxiliaryStep elementName={field.name}>
    <CommonInput
      label={field.label}
      icon="Profile"
      keyboardType="numeric"
      value={value}
      onChangeText={onChange}
      maxLength={10}
      hasClose
      disable={disabled}
      validation={validation}
      inputStyle={styles.digits}
    />
  </TourGuideAuxiliaryStep>
);

const styles = StyleSheet.create({
  digits: { fontFamily: IranSans.regular },
});
