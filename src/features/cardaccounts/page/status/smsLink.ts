import { os } from '@/platform/os';

/** Opens the SMS composer. Unencoded, an "&", "#", "+" or "%" would cut or change the text. */
export const smsLink = (number: string, text: string, system = os) =>
  `sms:${number}${system === 'ios' ? '&' : '?'}body=${encodeURIComponent(text)}`;
