import { NO_REFERRAL_CODE, pathTo, SAVE_REFERRAL_CODE, SET_DEPOSIT_FOR_REFERRAL_CODE } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import type { Id } from '@/core/types/common';

export const ReferralApi = {
  /** Sets the deposit that receives the rewards for invitations. */
  setGiftReceivedDeposit: (depositId: Id, body: object) =>
    HttpService.post(pathTo(SET_DEPOSIT_FOR_REFERRAL_CODE, depositId), body),

  /** Sends the code of the person who has invited the customer. */
  savePromotionKey: (body: { referCode: string }) => HttpService.post(SAVE_REFERRAL_CODE, body),

  /** Tells the bank that nobody has invited the customer. The bank won't ask again. */
  noReferralCode: () => HttpService.post(NO_REFERRAL_CODE),
};
