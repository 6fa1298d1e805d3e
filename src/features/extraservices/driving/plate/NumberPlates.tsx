import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, ErrorLine, Press, type SheetHandle, type TextInputRef } from '@/components';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { GetCharPlate } from './GetCharPlate';
import { PLATE_DIGITS, type PlateParts } from './plate';
import { Letter, PlateFrame } from './PlateFrame';
import { PlateInput } from './PlateInput';

interface Props {
  parts: PlateParts;
  onChange: (parts: PlateParts) => void;
  validation: FieldValidation;
}

/** A number plate to type into. When one part is full, the next gets the focus. */
export const NumberPlates = ({ parts, onChange, validation }: Props) => {
  const picker = useRef<SheetHandle>(null);
  const three = useRef<TextInputRef>(null);
  const four = useRef<TextInputRef>(null);
  const hasPicked = useRef(false);

  const openPicker = () => {
    hasPicked.current = false;
    keyboard.dismiss();
    picker.current?.present();
  };

  const digits = (name: keyof typeof PLATE_DIGITS, whenFull: () => void) => ({
    value: parts[name],
    maxLength: PLATE_DIGITS[name],
    onChangeText: (text: string) => {
      onChange({ ...parts, [name]: text });
      if (text.length === PLATE_DIGITS[name]) whenFull();
    },
  });

  return (
    <View>
      <PlateFrame
        role="group"
        aria-label="شماره پلاک"
        height={70}
        style={validation.isInvalid && styles.invalid}
        region={
          <PlateInput ref={four} label="کد استان پلاک" style={styles.region} {...digits('FOUR', keyboard.dismiss)} />
        }
      >
        <View style={styles.number}>
          <PlateInput label="دو رقم اول پلاک" style={styles.two} {...digits('ONE', openPicker)} />
          <Press aria-label={`حرف پلاک ${parts.TWO?.title ?? ''}`.trim()} onPress={openPicker} style={styles.letter}>
            {parts.TWO ? (
              <Letter letter={parts.TWO} size={FontSize.xxxLarge} />
            ) : (
              <CustomText textMessage="حرف" color={Colors.lightDark} thin />
            )}
          </Press>
          <PlateInput
            ref={three}
            label="سه رقم پلاک"
            style={styles.three}
            {...digits('THREE', () => four.current?.focus())}
          />
        </View>
      </PlateFrame>
      <ErrorLine text={validation.message || undefined} style={styles.error} />
      <GetCharPlate
        sheet={picker}
        chosen={parts.TWO}
        getValue={(TWO) => {
          hasPicked.current = true;
          onChange({ ...parts, TWO });
        }}
        // A page below a sheet can't get the focus until the sheet has closed.
        onDismiss={() => hasPicked.current && three.current?.focus()}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  invalid: { borderColor: Colors.danger },
  number: { flex: 1, flexDirection: 'row-reverse', padding: INNER_CARD_SPACE.xxSmall },
  two: { flex: 2 },
  letter: { flex: 2, alignItems: 'center', justifyContent: 'center' },
  three: { flex: 3 },
  region: { width: 60, height: 40, fontSize: FontSize.xxxLarge },
  error: { marginTop: INNER_CARD_SPACE.xxSmall },
});
