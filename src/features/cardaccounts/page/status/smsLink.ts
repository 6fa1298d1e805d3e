import { os } from '@/platform/os';

/** The link that opens the SMS app with a text. Unencoded, an "&", "#", "+" or "%" would cut or change the text. */
export const smsLink = (number: string, text: string, system = os) =>
  `sms:${number}${system === 'ios' ? '&' : '?'}body=${encodeURIComponent(text)}`;
