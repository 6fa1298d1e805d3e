import { FIELDS } from '@/core/constants/automaticPayments';
import { DirectDebitSummary } from './DirectDebitSummary';

interface Props {
  /** Formatted to be shown. */
  detail: { startDate?: string; expiredDate?: string; money?: string };
  description?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The details of an automatic payment of any type, once its form is confirmed. */
export const BillDirectDebitDetail = ({
  detail,
  description = 'این تراکنش بصورت خودکار پرداخت می‌شود.',
  ...press
}: Props) => (
  <DirectDebitSummary
    description={description}
    details={[
      { name: FIELDS.startDate.label, value: detail.startDate },
      { name: FIELDS.expiredDate.label, value: detail.expiredDate },
      { name: FIELDS.money.label, value: detail.money },
    ]}
    {...press}
  />
);
