/*
 * Asks for a national code or, where the app state allows the choice, a foreigner's identity
 * number, and has a one-time code sent for it. The typed text is held here and drawn by
 * LoginLayout. Submitting checks it locally and then calls login from useSignInCode, which is
 * given the request as a callback. On success the callback returns the details of this sign-in,
 * and on a 404 it leads to the screen for the mobile number.
 */
import { useState } from 'react';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { forgetOtherCustomer } from '@/core/endSession';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { HttpError } from '@/core/net/transport';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { getUserNationalCode } from '@/core/statestore/user/actions';
import { isNationalCodeValid } from '@/core/util/nationalCode';
import { AuthApi } from '../api';
import { useSignInCode } from '../codesheet/useSignInCode';
import { isText } from '../readable';
import { AUTH_TEXTS } from '../texts';
import { LoginLayout } from './LoginLayout';

const NATIONAL_CODE_LENGTH = 10;
const FOREIGN_ID_LENGTH = 12;

const TEXTS = {
  nationalCode: {
    label: 'کد ملی',
    description: 'در صورت نداشتن حساب بانک دوراوی نیز، استفاده از برنامه امکان‌پذیر است.',
    maxLength: NATIONAL_CODE_LENGTH,
  },
  foreignId: { label: 'کد اتباع', description: 'کد اتباع خود را وارد کنید.', maxLength: FOREIGN_ID_LENGTH },
};

/** The first screen of a sign-in. Somebody who is unknown to the bank is asked for a mobile number next. */
export default function GetNationalCode() {
  const dispatch = useAppDispatch();
  const isForeigner = useAppSelector((state) => state.app.isForeigner);
  const [identifier, setIdentifier] = useState('');
  const [hasForeignId, setHasForeignId] = useState(false);
  const [isWrong, setIsWrong] = useState(false);

  const { isLoading, login, closeSheet, codeSheet } = useSignInCode(async () => {
    forgetOtherCustomer(identifier);
    // Dispatched before the request, not after its success: a 404 leads to GetPhoneNumber, which
    // reads the national code from the store.
    dispatch(getUserNationalCode(identifier));
    try {
      const { data } = await AuthApi.sendOtp(hasForeignId ? { foreignId: identifier } : { nationalCode: identifier });
      generatingAnalyticEvent(eventNames.registerGetNationalCode);
      generatingAnalyticEvent(eventNames.selvaneCustomer);
      // The answer may lack a usable number; textPhoneNumber is then undefined, and the sign-in
      // goes on.
      const textPhoneNumber = isText(data?.phoneNumber) ? data.phoneNumber : undefined;
      return { identifier, isForeignId: hasForeignId, phoneNumber: null, textPhoneNumber };
    } catch (error) {
      // Only a 404 means that the bank doesn't know the customer. After another failure the
      // customer stays on this screen.
      if (error instanceof HttpError && error.response?.status === 404) {
        closeSheet();
        navigate(ROUTE_NAMES.phoneNumberScreen);
      }
      return undefined;
    }
  });

  const onInputChange = (text: string) => {
    setIdentifier(text);
    // A shorter text isn't judged while it is being typed: nine digits leave isWrong as it was,
    // and the tenth triggers the check.
    if (!hasForeignId && text.length >= NATIONAL_CODE_LENGTH) setIsWrong(!isNationalCodeValid(text));
  };

  const onSubmit = () => {
    // A foreign identity number only has to be non-empty here; the check of national codes doesn't
    // apply to it.
    const isComplete = hasForeignId ? identifier !== '' : isNationalCodeValid(identifier);
    if (isComplete) void login();
    else setIsWrong(!hasForeignId);
  };

  const onForeignersCodePress = () => {
    // The typed text is kept, but an error found by the rule for national codes would make no
    // sense for the other kind.
    setHasForeignId(!hasForeignId);
    setIsWrong(false);
  };

  return (
    <>
      <LoginLayout
        {...(hasForeignId ? TEXTS.foreignId : TEXTS.nationalCode)}
        icon="Profile"
        value={identifier}
        error={isWrong ? AUTH_TEXTS.fa.inputs.errors.nationalCode : undefined}
        loading={isLoading}
        onChangeText={onInputChange}
        onFocus={() => setIsWrong(false)}
        onSubmit={onSubmit}
        textButton={
          isForeigner
            ? { label: hasForeignId ? 'ورود با کد ملی' : 'ورود اتباع', onPress: onForeignersCodePress }
            : undefined
        }
      />
      {codeSheet}
    </>
  );
}
