import { useState } from 'react';
import { useAppSelector } from '@/core/statestore/store';
import { mobileNumberIn } from '@/core/util/mobileNumber';
import { AuthApi } from '../api';
import { useSignInCode } from '../codesheet/useSignInCode';
import { AUTH_TEXTS } from '../texts';
import { LoginLayout } from './LoginLayout';

const PHONE_NUMBER_LENGTH = 11;
const { labels, descriptions, errors } = AUTH_TEXTS.fa.inputs;

/** For somebody who is unknown to the bank. The number must be registered to the holder of the national code. */
export default function GetPhoneNumber() {
  const nationalCode = useAppSelector((state) => state.user.nationalCode);
  const [phoneNumber, setPhoneNumber] = useState('');
  const [isWrong, setIsWrong] = useState(false);

  const { isLoading, login, codeSheet } = useSignInCode(async () => {
    // The bank expects a foreigner's identity number in this field too.
    await AuthApi.sendOtp({ nationalCode, phoneNumber });
    return { identifier: nationalCode, isForeignId: false, phoneNumber, textPhoneNumber: phoneNumber };
  });

  const onInputChange = (text: string) => {
    const number = mobileNumberIn(text, phoneNumber);
    setPhoneNumber(number);
    if (number.length === PHONE_NUMBER_LENGTH) setIsWrong(false);
  };

  const onSubmit = () => {
    if (phoneNumber.length === PHONE_NUMBER_LENGTH) void login();
    else setIsWrong(true);
  };

  return (
    <>
      <LoginLayout
        label={labels.phoneNumber}
        description={descriptions.phoneNumber}
        icon="Mobile"
        value={phoneNumber}
        error={isWrong ? errors.phoneNumber : undefined}
        loading={isLoading}
        onChangeText={onInputChange}
        onFocus={() => setIsWrong(false)}
        onSubmit={onSubmit}
      />
      {codeSheet}
    </>
  );
}
