/*
 * Holds the rules by which the sending steps judge the receiver's number and the amount, and the
 * bounds of that amount. Some rules compare the field with other values of the form, so callers
 * must pass myPhoneNumber or minAmount along with it.
 */
import type { GiftConfig } from '@/core/types/gift';
import { FormValidatorUtil } from '@/core/util/FormValidatorUtil';
import { isMobileNumber, mobileNumberIn } from '@/core/util/mobileNumber';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { AMOUNT_VALIDATION, INPUTS } from '../constants';

/**
 * With ||, a bound of 0 counts as missing, just like null, and gives way to the default.
 */
export const boundsOf = (config: GiftConfig | null) => ({
  min: config?.minimumAmount || AMOUNT_VALIDATION.min,
  max: config?.maximumAmount || AMOUNT_VALIDATION.max,
});

/**
 * Shared by the three rules for the number. The last one empties the label, since its message is a
 * whole sentence.
 */
const number = { field: INPUTS.phoneNumber.name, label: INPUTS.phoneNumber.label, validWhen: true };

export const sendGiftPhoneNumberValidator = new FormValidatorUtil([
  { ...number, method: 'isLength', args: [{ min: 11 }], message: 'وارد شده نباید کمتر از ۱۱ رقم باشد.' },
  { ...number, method: isMobileNumber, message: 'صحیح نیست.' },
  {
    ...number,
    label: '',
    // Normalises the customer's own number first, so that +989120000001 is recognised as
    // 09120000001.
    method: (value: string, form: { myPhoneNumber?: string }) => value !== mobileNumberIn(form.myPhoneNumber ?? ''),
    message: 'شما نمی‌توانید به خودتان هدیه بدهید.',
  },
]);

/** The maximum needs no rule: the field accepts no larger amount. */
export const sendGiftAmountValidator = new FormValidatorUtil([
  {
    field: INPUTS.amount.name,
    label: '',
    validWhen: true,
    // Number() accepts both forms of the amount. Text it can't read, such as '۵', gives NaN, and
    // NaN >= minAmount is false.
    method: (value: string, { minAmount }: { minAmount: number }) => Number(value) >= minAmount,
    message: (_: string, { minAmount }: { minAmount: number }) =>
      `مبلغ وارد شده باید بیشتر از ${wordifyRialsInTomans(minAmount)} باشد`,
  },
]);
