import { startSmsHandling } from '@eabdullazyanov/react-native-sms-user-consent';
import { os } from '../os';
import type { SmsCode } from './types';

export const smsCode: SmsCode = {
  listen: (listener) =>
    os === 'android' ? startSmsHandling((event) => event?.sms && listener(event.sms)) : () => undefined,
};
