import type { CodeSheet } from './net/actionOtp';
import type { NotSentError } from './net/errors';

/** Names of the events between layers or features that don't import each other. */
export const Events = {
  biometric: 'Biometric',
  issueCardModal: 'IssueCardModal',
  longAbsence: 'LongAbsence',
  otp: 'openModal',
  paymentUnderWay: 'PaymentUnderWay',
  paymentUnknown: 'PaymentUnknown',
  serverError: 'ServerError',
} as const;

interface AppEvents {
  /** Opens or closes the sheet that offers to switch off biometric checks. */
  [Events.biometric]: { show: boolean } | null;
  [Events.issueCardModal]: null;
  /**
   * The app is in sight again, after so long that somebody else may be holding the phone. True if it was so long that a
   * customer who has signed in would have to do so again.
   */
  [Events.longAbsence]: boolean | null;
  /** Whether the customer has to wait for a payment. */
  [Events.paymentUnderWay]: boolean | null;
  /**
   * A payment was sent, and nobody knows whether the bank has made it. The payload, if any, tells the customer how to
   * check.
   */
  [Events.paymentUnknown]: string | null;
  /** The bank is busy. The payload may tell why, and until when. */
  [Events.serverError]: Readonly<Record<string, unknown>> | null;
}

interface CodeEvents {
  /** Opens the code sheet. */
  [Events.otp]: CodeSheet;
  /** The sheet's answers: the typed code, or that there is none. Without a reason, the customer has closed the sheet. */
  otpSubmitted: string;
  dismissModal: NotSentError['reason'] | undefined;
}

type Listener<Payload> = (payload: Payload) => void;

const channel = <Payloads extends object>() => {
  const listeners: { [Name in keyof Payloads]?: readonly Listener<Payloads[Name]>[] } = {};

  const off = <Name extends keyof Payloads>(name: Name, listener: Listener<Payloads[Name]>) => {
    listeners[name] = listeners[name]?.filter((other) => other !== listener);
  };
  const on = <Name extends keyof Payloads>(name: Name, listener: Listener<Payloads[Name]>) => {
    listeners[name] = [...(listeners[name] ?? []), listener];
  };
  const emit = <Name extends keyof Payloads>(name: Name, payload: Payloads[Name]) => {
    for (const listener of listeners[name] ?? []) {
      try {
        listener(payload);
      } catch (error) {
        // One listener's error must not stop the others or the sender. Crash reports get it as an unhandled rejection.
        void Promise.reject(error);
      }
    }
  };
  return { on, off, emit };
};

const register = channel<AppEvents>();

/** Returns a function that removes the listener. */
export const addEventListener = <Name extends keyof AppEvents>(name: Name, listener: Listener<AppEvents[Name]>) => {
  register.on(name, listener);
  return () => register.off(name, listener);
};

export const emitEvent = <Name extends keyof AppEvents>(name: Name, payload: AppEvents[Name] | null = null) =>
  register.emit(name, payload);

/** Only for the sheet that asks for a one-time code, and the requests that wait for that code. */
export const eventEmitter = channel<CodeEvents>();
