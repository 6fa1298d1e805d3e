/*
 * Draws the sheet in which the serial number of the national card is typed. When the sheet asks, a
 * value passes two checks in turn: the length rule, whose message appears under the field, and
 * then a comparison with the customer's national code, which reports through a toast. The second
 * runs only if the first has passed.
 */
import { StyleSheet, View } from 'react-native';
import { CommonInput, CustomImage, CustomText } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { validateSerialNumber } from '@/core/util/nationalCode';
import { keyboard } from '@/platform/keyboard';
import { SmallPrint } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { FIELDS, serialNumberValidators } from './fields';
import { useCodeDraft, type OnDraft } from './useCodeDraft';

/** Asks for the serial number on the back of the national card, and shows where to find it. */
export const SerialNumber = ({ onPress }: { onPress: OnDraft<string> }) => {
  const nationalCode = useAppSelector((state) => state.user.nationalCode);

  // Runs when the sheet validates and not on each key press, so the toast doesn't interrupt
  // typing. Returning false makes validateField refuse the draft.
  const checkSerial = (text: string) => {
    if (validateSerialNumber(text, nationalCode)) return true;
    showToast('خطا در اطلاعات', 'سریال پشت کارت ملی خود را اشتباه وارد کردید.');
    keyboard.dismiss();
    return false;
  };
  const input = useCodeDraft(
    onPress,
    (serialNumber) => serialNumberValidators.validate({ serialNumber }).serialNumber,
    checkSerial,
  );

  return (
    <View style={styles.sheet}>
      <CommonInput {...FIELDS.serialNumber} {...input} autoCapitalize="characters" autoCorrect={false} />
      <CustomImage source={Images.iDCard} width={200} height={142} style={styles.picture} />
      <CustomText {...SmallPrint} textMessage="شماره سریال کارت ملی خود را مطابق تصویر بالا وارد کنید." centred />
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  picture: { alignSelf: 'center' },
});
