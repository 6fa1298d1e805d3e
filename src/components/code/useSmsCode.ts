import { useEffect, useEffectEvent } from 'react';
import { smsCode } from '@/platform/smscode';

let stopListening: (() => void) | undefined;

/**
 * Gives the text of the SMS that brings a code, if the customer lets the app read it. Listens while the caller is drawn,
 * and anew whenever `request` becomes another value: the phone waits for one message only, and not for ever. The phone
 * has one listener for all, so the newest caller has it.
 */
export function useSmsCode(onMessage: (sms: string) => void, request?: unknown) {
  const receive = useEffectEvent(onMessage);
  useEffect(() => {
    stopListening?.();
    const stop = smsCode.listen((sms) => receive(sms));
    stopListening = stop;
    return () => {
      if (stopListening !== stop) return;
      stopListening = undefined;
      stop();
    };
  }, [request]);
}
