/*
 * Asks for the receiver's mobile number and, once the validator accepts it, opens the amount step
 * with the number added to the params. The number is typed or picked from the contacts, and the
 * page's button and the keyboard's submit key run the same check. A guide from the gift
 * configuration is shown above the field if there is one.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CommonInput, ContactsNumber, FormContainer, GeneralInfoBox, HtmlRenderer } from '@/components';
import { MOBILE_INPUT } from '@/core/constants/inputs';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { mobileNumberIn } from '@/core/util/mobileNumber';
import { VazirFont } from '@/theme/fonts';
import { SendLayout } from './SendLayout';
import { sendGiftPhoneNumberValidator } from './validators';

export function GiftGetPhoneNumber({ route: { params } }: ScreenProps<'giftGetPhoneNumber'>) {
  const guide = useAppSelector((state) => state.digitalGift.giftConfig?.numberGuide);
  // Goes into the validated form, where the last rule compares it with the receiver's number.
  const myPhoneNumber = useAppSelector((state) => state.user.phoneNumber);
  // Typing stores the text as it is, while a contact's number passes through mobileNumberIn first,
  // which turns +989120000001 into 09120000001.
  const [phoneNumber, setPhoneNumber] = useState('');
  const [validation, setValidation] = useState(() => sendGiftPhoneNumberValidator.valid());

  // The page's button is disabled for an empty field, but the submit key still gets here; the
  // minimum length of 11 then stops it. The result is stored before the test, so that a passed
  // check clears an earlier message.
  const goOn = () => {
    const checked = sendGiftPhoneNumberValidator.validate({ phoneNumber, myPhoneNumber });
    setValidation(checked);
    if (checked.isValid) navigate(ROUTE_NAMES.giftGiftAmountAndText, { ...params, phoneNumber });
  };

  return (
    <SendLayout canGoOn={phoneNumber !== ''} onGoOn={goOn}>
      {guide ? (
        <GeneralInfoBox scale={0.9} style={styles.guide}>
          <HtmlRenderer body={guide} fontFamily={VazirFont.thin} />
        </GeneralInfoBox>
      ) : null}
      <FormContainer>
        <CommonInput
          label="شماره موبایل گیرنده را وارد کنید"
          description="شماره باید بدون فاصله و همراه با صفر باشد (مثال: ۰۹۱۲۱۲۳۴۱۲۳)."
          icon="Mobile"
          {...MOBILE_INPUT}
          value={phoneNumber}
          onChangeText={setPhoneNumber}
          onSubmitEditing={goOn}
          hasClose
          leftComponent={<ContactsNumber onPress={(number) => setPhoneNumber(mobileNumberIn(number))} />}
          validation={validation.phoneNumber}
        />
      </FormContainer>
    </SendLayout>
  );
}

const styles = StyleSheet.create({ guide: { marginBottom: 0 } });
