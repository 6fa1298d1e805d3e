import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CommonInput,
  ContactsNumber,
  Label,
  Press,
  Svg,
  TourGuideAuxiliaryStep,
  TourGuideElements,
} from '@/components';
import { MOBILE_INPUT } from '@/core/constants/inputs';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { mobileNumberIn } from '@/core/util/mobileNumber';
import { Colors } from '@/theme/colors';
import { IranSans } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import { UserPhoneNumber } from './UserPhoneNumber';

type Input = ComponentProps<typeof CommonInput>;

interface Props extends Pick<Input, 'label' | 'placeholder' | 'icon' | 'maxLength' | 'leftIcon' | 'testID'> {
  value: string;
  /** Gets the number without dashes and brackets, whether it was typed or chosen. */
  onChange: (number: string) => void;
  onSubmit?: () => void;
  validation?: FieldValidation;
  tourElement?: string;
  hasOwnNumber?: boolean;
  /** The field is for a telephone number. */
  hasContacts?: boolean;
  onScan?: () => void;
}

/** A field for a telephone number or a bill id, with buttons beside it that fill it in. */
export const NumberField = ({
  label,
  onChange,
  onSubmit,
  validation,
  tourElement,
  hasOwnNumber,
  hasContacts,
  onScan,
  maxLength,
  ...input
}: Props) => {
  const take = (number: string) => onChange(mobileNumberIn(number));
  return (
    <View>
      {/* The label is above the whole row: a long one wouldn't fit beside the buttons. */}
      <Label label={label} />
      <View style={styles.row}>
        <TourGuideAuxiliaryStep elementName={tourElement}>
          <CommonInput
            {...input}
            aria-label={label}
            keyboardType="numeric"
            maxLength={maxLength}
            {...(hasContacts && MOBILE_INPUT)}
            onChangeText={onChange}
            onSubmitEditing={onSubmit}
            hasClose
            validation={validation}
            inputStyle={styles.digits}
            style={styles.input}
          />
        </TourGuideAuxiliaryStep>
        {onScan && (
          <TourGuideAuxiliaryStep elementName={TourGuideElements.billPayment.camera}>
            <Press aria-label="اسکن بارکد" onPress={onScan} style={styles.button}>
              <Svg name="Scan" size={20} />
            </Press>
          </TourGuideAuxiliaryStep>
        )}
        {hasOwnNumber && <UserPhoneNumber onPress={take} style={styles.button} />}
        {hasContacts && <ContactsNumber wide={false} onPress={take} style={styles.button} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: INNER_CARD_SPACE.xxSmall },
  input: { flex: 1 },
  digits: { fontFamily: IranSans.regular },
  button: {
    width: 36,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND.small,
    backgroundColor: Colors.headerList,
  },
});
