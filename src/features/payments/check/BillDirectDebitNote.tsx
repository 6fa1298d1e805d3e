import { FIELDS } from '@/core/constants/automaticPayments';
import { getMoney } from '@/core/util/money';
import { epochToDay } from '@/core/util/paymentDays';
import { DirectDebitSummary } from '../directdebit/DirectDebitSummary';
import type { DirectDebitSetup } from '../types';

interface Props {
  setup: DirectDebitSetup;
  /** True if the bill won't be saved, in which case the direct debit can't be set up. */
  disabled: boolean;
  onPress: () => void;
}

/** The direct debit that will be set up with the payment. */
export const BillDirectDebitNote = ({ setup, disabled, onPress }: Props) => (
  <DirectDebitSummary
    description="این قبض بصورت خودکار پرداخت می‌شود."
    details={[
      { name: FIELDS.money.label, value: getMoney(setup.maxAmount) },
      { name: FIELDS.startDate.label, value: epochToDay(setup.nextInquiry) },
      { name: FIELDS.expiredDate.label, value: epochToDay(setup.expired) },
    ]}
    disabled={disabled}
    onPress={onPress}
  />
);
