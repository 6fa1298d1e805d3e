import { useRef, useState } from 'react';
import { Confirmation, type SheetHandle } from '@/components';
import { reportUnlessTold } from '@/core/net/errors';
import { useAppSelector } from '@/core/statestore/store';
import { resetPassword as forgetKeptPassword } from '@/core/storage/credentials';
import { readSignIn } from '@/core/storage/signIn';
import { showToast } from '@/core/toast';
import { useLocked } from '@/core/hooks/useLocked';
import { keyboard } from '@/platform/keyboard';
import { AuthApi } from '../api';
import { flawOf, WEAK_PASSWORD } from '../password/newPassword';
import { ResetTemplate, type ResetFields } from './ResetTemplate';

interface Props {
  getRef?: (handle: SheetHandle) => void;
  /** Gets the new password once the bank has it. */
  getCurrentPassword?: (password: string) => void;
  onClose?: () => void;
}

const EMPTY: ResetFields = { otp: '', password: '', confirmPassword: '' };
const DIFFERENT = ['خطا', 'رمزها مطابقت ندارد.'] as const;
const NO_CODE = ['خطا', 'کد پیامک ارسالی را کامل وارد کنید.'] as const;
const CODE_LENGTH = 4;

/** The toast is read before the sheet goes. */
const SHEET_STAYS_MS = 300;

/** A new password for a customer who has forgotten the old one, proven by a code from an SMS. */
export const ResetPassword = ({ getRef, getCurrentPassword, onClose }: Props) => {
  const policy = useAppSelector((state) => state.app.others.passwordPolicy);
  const [fields, setFields] = useState(EMPTY);
  const [loading, setLoading] = useState(false);
  const [showConfirmation, setShowConfirmation] = useState(false);
  const sheet = useRef<SheetHandle>(undefined);

  const close = () => {
    setShowConfirmation(false);
    sheet.current?.dismiss();
    setFields(EMPTY);
    onClose?.();
  };

  const mayBeSent = ({ otp, password, confirmPassword }: ResetFields) => {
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
    keyboard.dismiss();
    if (!mayBeSent(fields)) return;
    setLoading(true);
    try {
      await AuthApi.resetPassword({ otp, password });
    } catch (error) {
      reportUnlessTold(error);
      setLoading(false);
      return;
    }
    const { nationalCode } = (await readSignIn()) ?? {};
    if (nationalCode) await forgetKeptPassword(nationalCode);
    showToast('موفقیت آمیز', 'رمز جدید با موفقیت ثبت شد.', 'info');
    await new Promise<void>((done) => setTimeout(done, SHEET_STAYS_MS));
    getCurrentPassword?.(password);
    close();
    // Not before: a button waits for the fingers to rest, and its press would meet the emptied fields.
    setLoading(false);
  });

  return (
    <>
      <ResetTemplate
        getRef={(handle) => {
          sheet.current = handle;
          getRef?.(handle);
        }}
        fields={fields}
        codeLength={CODE_LENGTH}
        description={policy?.message}
        loading={loading}
        onChangeText={(field, text) => setFields((typed) => ({ ...typed, [field]: text }))}
        closeModal={() => setShowConfirmation(true)}
        resetPassword={resetPassword}
      />
      <Confirmation
        modalVisible={showConfirmation}
        description="آیا از لغو درخواست فراموشی کلمه عبور مطمئن هستید؟"
        onPress={close}
        onClose={() => setShowConfirmation(false)}
      />
    </>
  );
};
