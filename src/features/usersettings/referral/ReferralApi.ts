import { NO_REFERRAL_CODE, SAVE_REFERRAL_CODE } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';

export const ReferralApi = {
  /** The code of whoever has invited the customer. */
  savePromotionKey: (body: { referCode: string }) => HttpService.post(SAVE_REFERRAL_CODE, body),

  /** Nobody has. The bank won't ask again. */
  noReferralCode: () => HttpService.post(NO_REFERRAL_CODE),
};
