import { useEffect, useEffectEvent } from 'react';
import { smsCode } from '@/platform/smscode';

let stopListening: (() => void) | undefined;

/**
 * Calls `onMessage` with the text of the SMS that brings a code, if the customer lets the app read it. It listens while
 * the caller is mounted, and again whenever `request` changes, because the phone waits for one message only, and for a
 * limited time. The phone has a single listener, so only the newest caller receives the message.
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
