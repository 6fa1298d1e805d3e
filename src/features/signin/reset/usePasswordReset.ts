import { useEffect, useRef, useState } from 'react';
import { addEventListener, Events } from '@/core/events';
import { useLocked } from '@/core/hooks/useLocked';
import { mayHaveBeenDone, reportUnlessTold } from '@/core/net/errors';
import { useAppSelector } from '@/core/statestore/store';
import { resetPassword as forgetKeptPassword } from '@/core/storage/credentials';
import { readSignIn } from '@/core/storage/signIn';
import { showToast } from '@/core/toast';
import { keyboard } from '@/platform/keyboard';
import { AuthApi } from '../api';
import { flawOf, WEAK_PASSWORD } from '../password/newPassword';
import type { ResetFields } from './ResetForm';

const EMPTY: ResetFields = { otp: '', password: '', confirmPassword: '' };
const DIFFERENT = ['خطا', 'رمزها مطابقت ندارد.'] as const;
const NO_CODE = ['خطا', 'کد پیامک ارسالی را کامل وارد کنید.'] as const;
const MAY_BE_SET = [
  'پاسخ بانک نرسید',
  'ممکن است کلمه عبور جدید ثبت شده باشد. پیش از تکرار، ورود با آن را امتحان کنید.',
] as const;
const CODE_LENGTH = 4;

/** The customer can read the toast before the form closes. */
const FORM_STAYS_MS = 300;

const forgetKept = async () => {
  const { nationalCode } = (await readSignIn()) ?? {};
  if (nationalCode) await forgetKeptPassword(nationalCode);
};

/**
 * `onSaved` gets the new password once the bank has accepted it, or undefined if the customer was away for long
 * meanwhile.
 */
export const usePasswordReset = (onSaved: (password?: string) => void) => {
  const policy = useAppSelector((state) => state.app.others.passwordPolicy);
  const [fields, setFields] = useState(EMPTY);
  const [loading, setLoading] = useState(false);
  const absences = useRef(0);

  const forget = () => setFields(EMPTY);

  useEffect(
    () =>
      addEventListener(Events.longAbsence, () => {
        absences.current += 1;
        forget();
      }),
    [],
  );

  const checkFields = ({ otp, password, confirmPassword }: ResetFields) => {
    const flaw = flawOf(password, confirmPassword, policy?.pattern);
    const problem =
      flaw === 'weak'
        ? WEAK_PASSWORD
        : flaw === 'different'
          ? DIFFERENT
          : otp.length < CODE_LENGTH
            ? NO_CODE
            : undefined;
    if (problem) showToast(...problem);
    return !problem;
  };

  const resetPassword = useLocked(async () => {
    const { otp, password } = fields;
    const absencesBefore = absences.current;
    keyboard.dismiss();
    if (!checkFields(fields)) return;
    setLoading(true);
    try {
      await AuthApi.resetPassword({ otp, password });
    } catch (error) {
      reportUnlessTold(error);
      if (mayHaveBeenDone(error)) {
        showToast(...MAY_BE_SET);
        await forgetKept();
      }
      setLoading(false);
      return;
    }
    await forgetKept();
    showToast('موفقیت آمیز', 'رمز جدید با موفقیت ثبت شد.', 'info');
    await new Promise<void>((done) => setTimeout(done, FORM_STAYS_MS));
    forget();
    onSaved(absences.current === absencesBefore ? password : undefined);
    // The form stays in its loading state until now: `Button` acts a moment after a press, and an earlier press would
    // submit the emptied fields.
    setLoading(false);
  });

  return {
    forget,
    form: {
      fields,
      onChangeText: (field: keyof ResetFields, text: string) => setFields((typed) => ({ ...typed, [field]: text })),
      codeLength: CODE_LENGTH,
      description: policy?.message,
      loading,
      resetPassword,
    },
  };
};
