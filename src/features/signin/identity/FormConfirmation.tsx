/*
 * Lets the customer review the video and, if card data are required, type the serial number and
 * the date of birth before everything is sent. The typed values belong to the parent: a change
 * goes out through onChange and comes back as a prop. Submitting first applies the rules for the
 * fields, then compares the values with the stored national code, and calls onPress only if both
 * steps pass. Without the fields it calls onPress directly.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  CommonInput,
  CustomText,
  IsAllowed,
  Label,
  Press,
  VideoComponent,
  type SheetHandle,
} from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { readSignIn } from '@/core/storage/signIn';
import { showToast } from '@/core/toast';
import { keyboard } from '@/platform/keyboard';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { cardDataRules, wrongCardData, type CardData } from './cardData';
import { SerialNumberHint } from './SerialNumberHint';

interface Props extends CardData {
  /** False: the form has no fields, and the customer only reviews the video. */
  fastAuthenticationCardDataRequired: boolean;
  /**
   * Decides whether the button for photographing the card is offered beside the serial number.
   */
  permissions: readonly string[];
  video: string | undefined;
  /**
   * Receives just the field that has changed, so the parent has to merge it with the other one.
   */
  onChange: (typed: Partial<CardData>) => void;
  goToCamera: () => void;
  onPress: () => unknown;
}

const SERIAL = 'سریال پشت کارت ملی یا کد رهگیری';
/**
 * Gives the date the form of the example in the label, such as 1370/01/01, slashes included.
 */
const DATE = { type: 'custom', options: { mask: '9999/99/99' } } as const;
/** The customer can read the toast before the sheet with the picture opens. */
const HINT_DELAY_MS = 400;

/** The last step before the bank compares the data. */
export const FormConfirmation = ({
  nationalCodeSerial,
  birthDay,
  fastAuthenticationCardDataRequired,
  permissions,
  video,
  onChange,
  goToCamera,
  onPress,
}: Props) => {
  // Starts out valid, so that empty fields show no error before the first attempt to submit.
  const [validation, setValidation] = useState(cardDataRules.valid());
  // Undefined until SerialNumberHint has handed over its handle, hence the optional calls. Both
  // the help link and a wrong serial number open the sheet through it.
  const [hint, setHint] = useState<SheetHandle>();
  const hintDelay = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, the sheet could still be asked to open after the customer has left the form.
  useEffect(() => () => clearTimeout(hintDelay.current), []);

  // Resolves to true if the data may be sent. The messages at the fields are renewed only here,
  // not while the customer types, so a corrected field keeps its old result until the next
  // attempt.
  const validateInputs = async () => {
    keyboard.dismiss();
    const typed = { nationalCodeSerial, birthDay };
    const result = cardDataRules.validate(typed);
    setValidation(result);
    // Stops before the comparison, which therefore only sees values that satisfy the rules.
    if (!result.isValid) return false;

    // Names the field that doesn't fit, if there is one. Without a stored sign-in, the comparison
    // gets undefined as the national code.
    const wrong = wrongCardData(typed, (await readSignIn())?.nationalCode);
    if (wrong === 'birthDay') showToast('خطا در تاریخ تولد', 'تاریخ تولد اشتباه است.');
    if (wrong === 'nationalCodeSerial') {
      showToast('خطا در اطلاعات', 'سریال پشت کارت ملی خود را اشتباه وارد کردید.');
      // Only a wrong serial number opens the picture; a wrong date of birth gets just a toast. The
      // timer is kept in the ref so that unmounting can cancel it.
      hintDelay.current = setTimeout(() => hint?.present(), HINT_DELAY_MS);
    }
    return !wrong;
  };

  const submit = async () => {
    // The order matters: if no card data are required, the validation is skipped, since the
    // customer has no fields in which to correct them.
    if (!fastAuthenticationCardDataRequired || (await validateInputs())) await onPress();
  };

  return (
    <>
      {fastAuthenticationCardDataRequired && (
        <View style={[Common.cardContainer, styles.card]}>
          <View>
            <Label
              label={SERIAL}
              isRequired
              leftComponent={
                <Press onPress={() => hint?.present()} wide>
                  <CustomText textMessage="راهنما" color={Colors.primary} fontSize={FontSize.xSmall} />
                </Press>
              }
            />
            <View style={styles.row}>
              <CommonInput
                aria-label={SERIAL}
                value={nationalCodeSerial}
                onChangeText={(text) => onChange({ nationalCodeSerial: text })}
                maxLength={10}
                autoCapitalize="characters"
                autoCorrect={false}
                hasIcon={false}
                hasClose
                validation={validation.nationalCodeSerial}
                style={styles.field}
              />
              <IsAllowed mustHave={PERMISSION_KEYS.SCAN_NATIONAL_CARD_SERIAL} localPermission={permissions}>
                <Button
                  type="ICON"
                  icon="Camera"
                  size={32}
                  color={Colors.primary}
                  accessibilityLabel="عکس از پشت کارت ملی"
                  onPress={goToCamera}
                  style={styles.camera}
                />
              </IsAllowed>
            </View>
          </View>
          <CommonInput
            label="تاریخ تولد (مثلا ۱۳۷۰/۰۱/۰۱)"
            isRequiered
            value={birthDay}
            onChangeText={(text) => onChange({ birthDay: text })}
            maskInput
            maskOptions={DATE}
            keyboardType="numeric"
            hasIcon={false}
            hasClose
            validation={validation.birthDay}
          />
        </View>
      )}
      <VideoComponent uri={video} style={styles.video} videoStyle={styles.face} />
      <Button final buttonLabel="تایید نهایی اطلاعات" onSubmit={submit} />
      <SerialNumberHint getModalRef={setHint} />
    </>
  );
};

/**
 * Half of this is used as the radius, so the video appears as a circle 150 wide.
 */
const FACE = 150;

const styles = StyleSheet.create({
  card: { gap: SPACE_AROUND.medium, paddingTop: INNER_CARD_SPACE.large, paddingBottom: INNER_CARD_SPACE.large },
  row: { flexDirection: 'row', gap: INNER_CARD_SPACE.medium },
  field: { flex: 1 },
  // As high as the text field beside it, even if that has a message below.
  camera: { height: 44, justifyContent: 'center' },
  video: { flexGrow: 1 },
  face: { width: FACE, height: FACE, borderRadius: FACE / 2, backgroundColor: Colors.shadow },
});
