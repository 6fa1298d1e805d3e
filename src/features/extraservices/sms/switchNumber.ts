import { mayHaveBeenDone, reportUnlessTold } from '@/core/net/errors';
import { showToast } from '@/core/toast';
import { recordsIn } from '@/core/util/records';
import { TesmoApi, type NumberRecord } from './api';
import { holds } from './subscription';

/** Whether a number gets a deposit's messages. "unknown" if the bank can't be asked. */
export type NumberState = 'on' | 'off' | 'unknown';

const stateAtBank = async (accountNumber: string, phoneNumber: string): Promise<NumberState> => {
  const answer = await TesmoApi.tesmoInquiry().catch(reportUnlessTold);
  const entry = recordsIn(answer?.data?.deposits).find(({ deposit }) => deposit?.accountNumber === accountNumber);
  if (!entry) return 'unknown';
  return holds(recordsIn(entry.phoneNumbers), phoneNumber) ? 'on' : 'off';
};

/**
 * Switches a number on or off for a deposit, and resolves with its state afterwards. If the answer was lost, the bank
 * may have switched it, so it is asked. Never rejects.
 */
export const switchNumber = async (deposit: string, number: NumberRecord, wish: 'on' | 'off'): Promise<NumberState> => {
  const { phoneNumber, color } = number;
  try {
    if (wish === 'on') await TesmoApi.tesmoAddPhoneNumber({ deposit, phoneNumber, color });
    else await TesmoApi.tesmoRemovePhoneNumber({ deposit, phoneNumber });
    return wish;
  } catch (error) {
    reportUnlessTold(error);
    if (mayHaveBeenDone(error)) return stateAtBank(deposit, phoneNumber);
    return wish === 'on' ? 'off' : 'on';
  }
};

/** Tells the customer the result. If the bank has refused, the HTTP client has already shown a toast. */
export const tellOutcome = (state: NumberState, wish: 'on' | 'off') => {
  if (state === 'unknown')
    showToast('وضعیت این شماره نامشخص است', 'پاسخ بانک دریافت نشد. لطفا تنظیمات پیامک را دوباره باز و بررسی کنید.');
  else if (state === wish)
    showToast('تنظیمات شماره با موفقیت ذخیره شد', 'از این پس پیامک‌ها طبق تنظیمات جدید ارسال می‌شوند.', 'info');
};
