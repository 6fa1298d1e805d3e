import { useState } from 'react';
import type { ActionOtpType } from '../constants/otp';
import { useIsMounted } from '../hooks/useIsMounted';
import { useLockedRequest } from '../hooks/useLocked';
import { holdLinks } from '../navigation/followLink';
import { openCodeSheet, type CodeSheet } from './actionOtp';
import { ConfigApi } from './ConfigApi';

interface OtpData extends Pick<CodeSheet['data'], 'closeModal' | 'info'> {
  /** The body of the code request. */
  body?: object;
  /** Runs once the code is typed, or at once where the bank wants none. Its requests carry the code. */
  action: () => unknown;
}

/**
 * For an action that the customer confirms with a code before its own requests begin; without a type no code is asked
 * for. Further presses do nothing until the action has ended. A payment gives its `otpType` to `sendMoney` instead.
 */
export const useOTP = (otpType: ActionOtpType | false | undefined, { body = {}, action, ...sheet }: OtpData) => {
  /** While the code request runs. */
  const [loading, setLoading] = useState(false);
  const isMounted = useIsMounted();

  const [handleButtonAction] = useLockedRequest(async () => {
    if (!otpType) return action();
    setLoading(true);
    const { data } = await ConfigApi.sendOtp(otpType, body)
      .finally(() => setLoading(false))
      .finally(holdLinks());
    // A customer who has left the screen meanwhile no longer wants the action.
    if (!isMounted.current) return undefined;
    if (!data?.otpIsRequired) return action();
    const { phoneNumber, remainingTtl } = data;

    let running: unknown;
    const run = () => void (running = action());
    await openCodeSheet({ data: { ...sheet, action: run, phoneNumber, remainingTtl }, body, otpType });
    return running;
  });

  return { loading, handleButtonAction };
};
