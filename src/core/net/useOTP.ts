import { useEffect, useRef, useState } from 'react';
import type { ActionOtpType } from '../constants/otp';
import { openCodeSheet, type CodeSheet } from './actionOtp';
import { ConfigApi } from './ConfigApi';

interface OtpData extends Pick<CodeSheet['data'], 'closeModal' | 'info'> {
  /** What the bank is asked for a code with. */
  body?: object;
  /** Runs once the code is typed, or at once where the bank wants none. Its requests carry the code. */
  action: () => unknown;
}

/** For an action that the customer confirms before its own requests begin. Without a type nobody is asked for a code. */
export const useOTP = (otpType: ActionOtpType | false | undefined, { body = {}, ...sheet }: OtpData) => {
  const [loading, setLoading] = useState(false);
  const running = useRef<Promise<void>>(undefined);
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const start = async () => {
    if (!otpType) {
      await sheet.action();
      return;
    }
    setLoading(true);
    // The HTTP client tells of a failure.
    const answer = await ConfigApi.sendOtp(otpType, body).catch(() => undefined);
    setLoading(false);
    // Who has left the screen meanwhile no longer wants it.
    if (!answer || !isMounted.current) return;
    const { otpIsRequired, phoneNumber, remainingTtl } = answer.data;
    if (otpIsRequired) openCodeSheet({ data: { ...sheet, phoneNumber, remainingTtl }, body, otpType });
    else await sheet.action();
  };

  /** A press while the first is still being answered is the same press. */
  const handleButtonAction = () =>
    (running.current ??= start().finally(() => {
      running.current = undefined;
    }));

  return { loading, handleButtonAction };
};
