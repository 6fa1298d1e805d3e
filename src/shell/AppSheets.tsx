import { useEffect } from 'react';
import { sheets } from '@/components';
import { addEventListener, eventEmitter, Events } from '@/core/events';
import type { CodeSheet } from '@/core/net/actionOtp';
import { openLinksOver } from '@/core/navigation/followLink';
import { session } from '@/core/session';
import { showToast } from '@/core/toast';
import { messagesInFull } from './notifications/messagesInFull';
import { PaymentSheets } from './payment/PaymentSheets';
import { readRefusal, type Refusal } from './serverbusy/readRefusal';
import { SheetOnEvent, type Listen } from './SheetOnEvent';

const codeSheet = {
  listen: ((open) => {
    eventEmitter.on(Events.otp, open);
    return () => eventEmitter.off(Events.otp, open);
  }) satisfies Listen<CodeSheet>,
  load: () => import('./otp/OtpModal'),
  // The request that waits for the code must not wait for ever.
  onFail: () => {
    // For a payment, `sendMoney` replaces this by a toast that says that nothing was paid.
    showToast('کد تایید دریافت نشد', 'اتصال اینترنت خود را بررسی کنید و دوباره تلاش کنید.');
    eventEmitter.emit('dismissModal', 'noCode');
  },
};

const busySheet = {
  listen: ((open) => addEventListener(Events.serverError, (data) => open(readRefusal(data)))) satisfies Listen<Refusal>,
  load: () => import('./serverbusy/ErrorModalRequest'),
  onFail: ({ description }: Refusal) => showToast(description),
};

const biometricSheet = {
  listen: ((open) =>
    addEventListener(Events.biometric, (event) => open(event?.show ?? false))) satisfies Listen<boolean>,
  load: () => import('./biometric/BiometricError'),
  onFail: () => undefined,
};

const messageSheet = {
  listen: messagesInFull.listen,
  load: () => import('./notifications/NotificationModal'),
  // A toast has already told the customer of the message.
  onFail: () => undefined,
};

/** Somebody else may sign in next. Who hasn't typed a payment's code is told later that nothing was paid. */
const clear = () => {
  eventEmitter.emit('dismissModal', 'sessionClosed');
  sheets.removeAll();
};

/** The sheets that can open over every screen. */
export const AppSheets = () => {
  useEffect(() => session.onEnded(clear), []);
  useEffect(() => openLinksOver(sheets), []);
  return (
    <>
      <PaymentSheets />
      <SheetOnEvent {...codeSheet} />
      <SheetOnEvent {...busySheet} />
      <SheetOnEvent {...biometricSheet} />
      <SheetOnEvent {...messageSheet} />
    </>
  );
};
