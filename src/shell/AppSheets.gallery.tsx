import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components';
import { emitEvent, eventEmitter, Events } from '@/core/events';
import type { CodeSheet } from '@/core/net/actionOtp';
import { session } from '@/core/session';
import { AppSheets } from './AppSheets';
import { messagesInFull } from './notifications/messagesInFull';

/** The app's own sheets, over a page with a button that opens one of them again. */
const Page = ({ open }: { open: () => void }) => {
  const [start] = useState(() => open);
  useEffect(start, [start]);
  return (
    <View style={{ padding: 16 }}>
      <Button buttonLabel="دوباره" onSubmit={open} />
      <AppSheets />
    </View>
  );
};

const code = (data: CodeSheet['data']) => () => (
  <Page open={() => eventEmitter.emit(Events.otp, { data, body: {}, otpType: 'TRANSFER_NORMAL' })} />
);

const soon = () => Math.round(Date.now() / 1000) + 754;

export const states = {
  none: AppSheets,
  code: code({ phoneNumber: '09120000001', remainingTtl: 120 }),
  'code, with words of the bank': code({
    phoneNumber: '09120000001',
    remainingTtl: 120,
    info: {
      title: 'انتقال وجه پایا',
      subtitle: 'مبلغ ۱٬۲۵۰٬۰۰۰ ریال به سارا محمدی',
      message: 'کدی را که به این شماره فرستادیم وارد کنید:',
    },
  }),
  busy: () => (
    <Page
      open={() =>
        emitEvent(Events.serverError, {
          description: 'سامانه انتقال وجه در حال به‌روزرسانی است. حساب‌ها و کارت‌های شما در دسترس هستند.',
          otpTtl: soon(),
        })
      }
    />
  ),
  'busy, without a word': () => <Page open={() => emitEvent(Events.serverError)} />,
  biometric: () => (
    <Page
      open={() => {
        session.open();
        emitEvent(Events.biometric, { show: true });
      }}
    />
  ),
  message: () => (
    <Page
      open={() =>
        messagesInFull.send({
          modalTitle: 'پیام بانک',
          modalSubtitle: 'امنیت حساب',
          title: 'رمز خود را به کسی نگویید',
          description: 'کارمندان بانک هیچ‌گاه رمز کارت، رمز پویا یا کد پیامک شما را نمی‌پرسند.',
          data: { button: 'بیشتر بدانید' },
        })
      }
    />
  ),
};
