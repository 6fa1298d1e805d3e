import { useEffect, useRef, useState } from 'react';
import type { TextInputRef } from '@/components';
import { retrievePassword } from '@/core/storage/credentials';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLocked } from '@/core/hooks/useLocked';
import { keyboard } from '@/platform/keyboard';
import type { BiometryType } from '@/platform/keychain/types';
import { findKeptPassword, forgetRefusedPassword } from './keptPassword';

interface Options {
  /** Rejects when the bank refuses the password. */
  logIn: (password: string) => Promise<void>;
  /** Milliseconds until the owner's finger or face is asked for; without them only typing counts. */
  askOwnerAfter?: number;
}

/** A password that is typed, or read from the keychain. Either way there is one login at a time. */
export const usePasswordEntry = ({ logIn, askOwnerAfter }: Options) => {
  const [password, setPassword] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [biometryType, setBiometryType] = useState<BiometryType>();
  const ref = useRef<TextInputRef>(null);
  const isMounted = useIsMounted();

  const send = useLocked(async (entered: string, isKept: boolean) => {
    setIsLoading(true);
    if (isKept) setPassword(entered);
    try {
      await logIn(entered);
    } catch (error) {
      // The customer has been told. What nobody has typed isn't left for others to read.
      if (!isKept) return;
      setPassword('');
      if (await forgetRefusedPassword(error)) setBiometryType(undefined);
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
    if (found) send(found.password, true);
    else ref.current?.focus();
  });

  useEffect(() => {
    if (askOwnerAfter === undefined) return;
    const timer = setTimeout(getPasswordByBiometric, askOwnerAfter);
    return () => clearTimeout(timer);
  }, [askOwnerAfter, getPasswordByBiometric]);

  return { ref, value: password, onChangeText: setPassword, onSubmit, isLoading, biometryType, getPasswordByBiometric };
};
