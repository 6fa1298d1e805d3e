/*
 * Lets the customer replace their mobile number. The typed number lives in local state and is
 * validated on each render, but the error appears only after the first attempt to submit.
 * Submitting sends the request through changeUser, copies the result to the store, shows a toast
 * and leaves the screen. The button and the keyboard's submit key share one locked request, and
 * its isSending flag disables both the field and the button meanwhile.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CommonInput, CustomText, FormContainer, GeneralInfoBox, PaymentLayout } from '@/components';
import { MOBILE_INPUT } from '@/core/constants/inputs';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { goBack } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { UserApi } from '@/core/net/UserApi';
import { useAppDispatch } from '@/core/statestore/store';
import { getChangePhoneNumber, getUserPhoneNumber } from '@/core/statestore/user/actions';
import { changeUser } from '@/core/statestore/user/changeUser';
import { showToast } from '@/core/toast';
import { FormValidatorUtil } from '@/core/util/FormValidatorUtil';
import { keyboard } from '@/platform/keyboard';
import { SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

// The length and the prefix are checked by the bank.
const validator = new FormValidatorUtil([
  {
    field: 'phoneNumber',
    method: 'isEmpty',
    validWhen: false,
    label: '',
    message: 'وارد کردن شماره تلفن همراه الزامی است.',
  },
]);

export const ChangeNumberComponent = ({ navigation }: ScreenProps<'ChangeNumber'>) => {
  const dispatch = useAppDispatch();
  const [phoneNumber, setPhoneNumber] = useState('');
  const [isTried, setTried] = useState(false);
  const validation = validator.validate({ phoneNumber });

  const [submit, isSending] = useLockedRequest(async () => {
    // Set before the check, so that a press with an empty field makes the message visible instead
    // of doing nothing.
    setTried(true);
    if (!validation.isValid) return;
    keyboard.dismiss();
    const change = UserApi.changePhoneNumber({ phoneNumber });
    // The condition recognises a record that already carries the change: its phoneNumber equals
    // the typed one.
    const answer = await dispatch(changeUser(change, (user) => user.phoneNumber === phoneNumber));
    if (answer) {
      // The flag comes from the answer, and a missing one counts as false. The new number isn't
      // taken from the answer but from what was typed.
      dispatch(getChangePhoneNumber(Boolean(answer.data?.isPhoneNumbersSimilar)));
      dispatch(getUserPhoneNumber(phoneNumber));
    }
    showToast('تغییر شماره تلفن', 'شماره تلفن با موفقیت تغییر کرد.', 'info');
    // The customer may have left while the request ran. Without this check goBack would then act
    // on whichever screen they had moved to.
    if (navigation.isFocused()) goBack();
  });

  return (
    <PaymentLayout
      title="تغییر شماره تلفن همراه"
      hasBack
      button
      final
      buttonLabel="ارسال کد تایید"
      onPress={submit}
      disabled={isSending}
      isLoading={isSending}
      contentStyle={styles.content}
    >
      <GeneralInfoBox icon="Info">
        <CustomText textMessage="از این بخش می‌توانید شماره‌ای که به نام شخص شما هست را وارد نمایید." />
        <CustomText
          {...SmallPrint}
          textMessage="در نظر داشته باشید از این پس تمام پیامک‌های بانکی شما به شماره‌ی جدیدی که  وارد می‌کنید ارسال خواهد شد."
          style={styles.warning}
        />
      </GeneralInfoBox>
      <FormContainer>
        <CommonInput
          label="شماره تلفن همراه جدید خود را وارد کنید"
          description="بعد از تغییر شماره تلفن برای ورود با شماره جدید وارد شوید."
          icon="Mobile"
          height={45}
          {...MOBILE_INPUT}
          value={phoneNumber}
          onChangeText={setPhoneNumber}
          onSubmitEditing={() => void submit()}
          disable={isSending}
          validation={isTried ? validation.phoneNumber : undefined}
        />
      </FormContainer>
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACE_AROUND.medium },
  warning: { marginTop: SPACE_AROUND.xSmall },
});
