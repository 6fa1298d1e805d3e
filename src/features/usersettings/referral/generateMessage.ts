import { INVITE_SITE_URL } from '@/core/settings';
import type { UserRecord } from '@/core/types/user';

/** The text of the invitation, for copying and sharing. */
export const generateMessage = (
  { firstName, lastName }: Pick<UserRecord, 'firstName' | 'lastName'>,
  referralCode: string,
  site = INVITE_SITE_URL,
) =>
  [
    'تاورو، بانک دیجیتال سلوان',
    `${firstName && lastName ? `${firstName} ${lastName}` : ''} شما را به تاورو دعوت کرده‌است.`,
    `کد معرف: ${referralCode} `,
    ...(site ? [`دانلود تاورو: ${site}/download `, `نحوه ثبت کد معرف: ${site}/referral-code `] : []),
  ].join('\n');
