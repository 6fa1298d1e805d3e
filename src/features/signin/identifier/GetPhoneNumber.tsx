/*
 * Collects a mobile number and requests a one-time code for it, together with the national code
 * that GetNationalCode dispatched to the store earlier. LoginLayout draws the field, while
 * useSignInCode supplies login, the loading state and the sheet for the code. A failed request
 * isn't caught in the callback, so the error reaches useSignInCode.
 */
import { useState } from 'react';
import { MOBILE_INPUT } from '@/core/constants/inputs';
import { useAppSelector } from '@/core/statestore/store';
import { AuthApi } from '../api';
import { useSignInCode } from '../codesheet/useSignInCode';
import { AUTH_TEXTS } from '../texts';
import { LoginLayout } from './LoginLayout';

const { labels, descriptions, errors } = AUTH_TEXTS.fa.inputs;

/** For somebody who is unknown to the bank. The number must be registered to the holder of the national code. */
export default function GetPhoneNumber() {
  const nationalCode = useAppSelector((state) => state.user.nationalCode);
  const [phoneNumber, setPhoneNumber] = useState('');
  const [isWrong, setIsWrong] = useState(false);

  const { isLoading, login, codeSheet } = useSignInCode(async () => {
    // The bank expects a foreigner's identity number in this field too.
    await AuthApi.sendOtp({ nationalCode, phoneNumber });
    // The typed number serves as both the number and its text, whereas GetNationalCode returns
    // null and the text from the bank's answer.
    return { identifier: nationalCode, isForeignId: false, phoneNumber, textPhoneNumber: phoneNumber };
  });

  const onInputChange = (number: string) => {
    setPhoneNumber(number);
    // A number that is still too short leaves an existing error in place; focusing the field
    // clears it as well.
    if (number.length === MOBILE_INPUT.maxLength) setIsWrong(false);
  };

  const onSubmit = () => {
    if (phoneNumber.length === MOBILE_INPUT.maxLength) void login();
    else setIsWrong(true);
  };

  return (
    <>
      <LoginLayout
        label={labels.phoneNumber}
        description={descriptions.phoneNumber}
        icon="Mobile"
        mask={MOBILE_INPUT.maskOptions}
        maxLength={MOBILE_INPUT.maxLength}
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
