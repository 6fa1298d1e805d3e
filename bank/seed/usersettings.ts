/*
 * Gives a customer a past: two phones used before, and 30 messages, three of them unread. Dates
 * count back from the bank's clock, and the entries are appended to the customer's own lists. Both
 * phones share one public key, made when the module loads.
 */
import { generateKeyPairSync } from 'node:crypto';
import type { Books } from '../books';
import { DAY_MS, HOUR_MS } from '../books/clock';
import type { Customer } from '../books/customers';
import { devicesOf } from '../books/devices';
import { messagesOf } from '../books/messages';

// The private key isn't kept, so these devices can't sign anything.
const { publicKey } = generateKeyPairSync('ec', { namedCurve: 'prime256v1' });

/** Adds two earlier phones, and messages for more than one page. */
export function seedSettings({ clock }: Books, customer: Customer): void {
  const now = clock.now();
  const phones = [
    { platform: 'ios', model: 'iPhone 13', appVersion: '1.9.2', ip: '198.51.100.24', daysAgo: 12 },
    { platform: 'android', model: 'Galaxy A52', appVersion: '1.4.0', ip: '203.0.113.7', daysAgo: 190 },
  ] as const;
  // The rest pattern leaves model and appVersion in facts. Each phone was enabled 100 days before
  // its last login: the first 112 and 12 days ago, the second 290 and 190.
  devicesOf(customer).push(
    ...phones.map(({ platform, ip, daysAgo, ...facts }, index) => ({
      id: index + 1,
      uniqueId: `earlier-${platform}`,
      publicKey,
      platform,
      ip,
      enabledDate: now - (daysAgo + 100) * DAY_MS,
      lastLoginDate: now - daysAgo * DAY_MS,
      facts,
    })),
  );

  // The tips go back in time: index 0 gives day 1 with 19, index 1 day 1 with 15, index 3 day 2
  // with 19, and the last, index 28, day 10 with 15.
  messagesOf(customer).push(
    {
      uniqueId: 'invite',
      title: 'دوستانتان را به تاورو دعوت کنید',
      description: 'با هر دوستی که کد معرف شما را ثبت کند، هدیه‌ای نقدی به سپرده‌ای که انتخاب کرده‌اید واریز می‌شود.',
      createdDate: now - HOUR_MS,
      readAt: null,
      data: { internalPage: 'referralCode' },
    },
    ...Array.from({ length: 29 }, (_, index) => {
      // Three a day.
      const createdDate = clock.daysAgo(1 + Math.floor(index / 3), 19 - 4 * (index % 3));
      // The two newest tips stay unread; the others were read an hour after they came.
      return {
        uniqueId: `tip-${index + 1}`,
        title: `نکته امنیتی شماره ${index + 1}`,
        description: 'رمزها و کدهای پیامکی خود را به هیچ‌کس ندهید؛ بانک هرگز آن‌ها را از شما نمی‌پرسد.',
        createdDate,
        readAt: index < 2 ? null : createdDate + HOUR_MS,
      };
    }),
  );
}
