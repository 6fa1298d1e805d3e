import { useEffect, useRef, useState } from 'react';
import type { TextInputRef } from '@/components';
import { ERROR_CODE } from '@/core/constants/errors';
import { addEventListener, Events } from '@/core/events';
import { NotSentError, reportUnlessTold, serverError } from '@/core/net/errors';
import { HttpError } from '@/core/net/transport';
import { retrievePassword } from '@/core/storage/credentials';
import { showOverLock } from '@/core/toast';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLocked } from '@/core/hooks/useLocked';
import { keyboard } from '@/platform/keyboard';
import type { BiometryType } from '@/platform/keychain/types';
import { findKeptPassword, forgetRefusedPassword } from './keptPassword';

interface Options {
  /**
   * Rejects if the bank refuses the password. If `isWanted` returns false, it must not open anything: the component has
   * been unmounted, or the customer was away for long after the password was sent.
   */
  logIn: (password: string, isWanted: () => boolean) => Promise<void>;
  /** After how many milliseconds the biometric prompt is shown. Without it the password can only be typed. */
  askOwnerAfter?: number;
}

const NOT_SIGNED_IN = ['ورود انجام نشد', 'لطفا دوباره تلاش کنید.'] as const;
const NOT_READABLE = ['کلمه عبور را وارد کنید', 'کلمه عبور ذخیره‌شده روی این دستگاه خوانده نشد.'] as const;

/**
 * The state of a password field. The password is typed or read from the keychain, and only one login runs at a time.
 */
export const usePasswordEntry = ({ logIn, askOwnerAfter }: Options) => {
  const [password, setPassword] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [biometryType, setBiometryType] = useState<BiometryType>();
  const [refusals, setRefusals] = useState(0);
  const ref = useRef<TextInputRef>(null);
  const isMounted = useIsMounted();
  const absences = useRef(0);

  useEffect(
    () =>
      addEventListener(Events.longAbsence, () => {
        absences.current += 1;
        setPassword('');
      }),
    [],
  );

  // The customer types again. Not before the next render: the field takes no focus while a password is checked.
  useEffect(() => {
    if (refusals) ref.current?.focus();
  }, [refusals]);

  const send = useLocked(async (entered: string, isKept: boolean) => {
    setIsLoading(true);
    // A password from the keychain is never put into the field, which can show it.
    if (isKept) setPassword('');
    try {
      const absencesBefore = absences.current;
      await logIn(entered, () => isMounted.current && absences.current === absencesBefore);
    } catch (error) {
      // The HTTP client has already told the customer of its own errors.
      if (!(error instanceof HttpError || error instanceof NotSentError)) showOverLock(...NOT_SIGNED_IN);
      reportUnlessTold(error);
      if (isKept && (await forgetRefusedPassword(error))) setBiometryType(undefined);
      if (serverError(error)?.code === ERROR_CODE.incorrectPassword) setRefusals((count) => count + 1);
    } finally {
      setIsLoading(false);
    }
  });

  const onSubmit = () => {
    keyboard.dismiss();
    if (password) send(password, false);
  };

  const getPasswordByBiometric = useLocked(async () => {
    const kept = await findKeptPassword();
    setBiometryType(kept?.biometryType);
    const found = kept && (await retrievePassword(kept.nationalCode));
    if (!isMounted.current) return;
    if (found) return send(found.password, true);
    ref.current?.focus();
    // If the customer cancels the prompt, the stored password stays. If it couldn't be decrypted, it has been removed.
    if (kept && !(await findKeptPassword())) {
      setBiometryType(undefined);
      showOverLock(...NOT_READABLE, 'info');
    }
  });

  useEffect(() => {
    if (askOwnerAfter === undefined) return;
    const timer = setTimeout(getPasswordByBiometric, askOwnerAfter);
    return () => clearTimeout(timer);
  }, [askOwnerAfter, getPasswordByBiometric]);

  return { ref, value: password, onChangeText: setPassword, onSubmit, isLoading, biometryType, getPasswordByBiometric };
};
