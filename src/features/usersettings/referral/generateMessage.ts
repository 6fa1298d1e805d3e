import { INVITE_SITE_URL } from '@/core/settings';
import type { UserRecord } from '@/core/types/user';
import { codeAfter } from '@/core/util/texts';

const CODE_MARK = 'کد معرف:';

/** The code in what was typed or pasted, which may be the whole invitation. */
export const referralCodeIn = (text: string) => codeAfter(CODE_MARK, text);

/** The text of the invitation, for copying and sharing. */
export const generateMessage = (
  { firstName, lastName }: Pick<UserRecord, 'firstName' | 'lastName'>,
  referralCode: string,
  site = INVITE_SITE_URL,
) =>
  [
    'تاورو، بانک دیجیتال سلوان',
    `${firstName && lastName ? `${firstName} ${lastName}` : ''} شما را به تاورو دعوت کرده‌است.`,
    `${CODE_MARK} ${referralCode} `,
    ...(site ? [`دانلود تاورو: ${site}/download `, `نحوه ثبت کد معرف: ${site}/referral-code `] : []),
  ].join('\n');
