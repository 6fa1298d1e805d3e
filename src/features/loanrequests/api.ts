import { PAY_SELVANE_LOAN } from '@/core/net/endpoints';
import { moneyOrder } from '@/core/net/moneyOrder';
import type { Id } from '@/core/types/common';
import type { ReceiptRecord } from '@/core/types/receipt';

interface InstalmentOrder {
  fromAccount: string;
  loanId: Id;
  /** Rials; 0 pays the instalment that is due. */
  amount: number;
  /** Only for somebody else's loan. */
  saveContact?: boolean;
}

export const BpmsApi = {
  paySelvaneLoan: (body: InstalmentOrder) => moneyOrder<ReceiptRecord>(PAY_SELVANE_LOAN, body),
};
