import { StyleSheet } from 'react-native';
import { CustomText } from '@/components';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { InputProps } from './types';

export const Description = ({ description }: { description?: string | null }) =>
  description ? <CustomText textMessage={description} thin fontSize={FontSize.xxSmall} style={styles.note} /> : null;

export const ErrorMessage = ({ validation }: { validation?: FieldValidation }) =>
  validation?.isInvalid ? (
    <CustomText
      role="alert"
      textMessage={validation.message}
      color={Colors.danger}
      fontSize={FontSize.xxSmall}
      style={styles.note}
    />
  ) : null;

/** The label, description and error as props for the kit's fields, which render them themselves. */
export const notesOf = ({ parameter: { label, description }, validation }: InputProps) => ({
  label: label ?? '',
  description: description ?? undefined,
  validation,
});

/** The same props for a field whose value is chosen in a sheet. */
export const choiceNotesOf = (props: InputProps) => ({
  ...notesOf(props),
  snapPoints: ['55%', '90%'],
  iconColor: Colors.primary,
  hasClose: true,
});

const styles = StyleSheet.create({
  note: { marginTop: SPACE_AROUND.xxSmall, marginHorizontal: SPACE_AROUND.xSmall },
});
