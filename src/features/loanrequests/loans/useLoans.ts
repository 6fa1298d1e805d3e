/*
 * Loads the customer's loans and offers the request to settle one of them. `loans` is an empty
 * array while there is no data, so callers can go through it without a check.
 */
import { useCurrent } from '@/core/hooks/useCurrent';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';
import { recordsIn } from '@/core/util/records';
import { BpmsApi } from '../api';
import type { Loan } from '../loanTypes';

const loadLoans = async () => recordsIn((await BpmsApi.getCustomerFacilities()).data.loans);

export function useLoans() {
  const { data: loans = [], loading, failed, reload } = useCurrent(loadLoans);

  // The message for an unclear outcome names the loan, so the customer knows whose status to look
  // up before repeating the request.
  const loanSettlementRequest = ({ loanId }: Loan) =>
    sendMoney(BpmsApi.loanSettlementRequest({ loanNumber: loanId }), {
      howToCheck: `لطفا قبل از تکرار، وضعیت درخواست تسویه را در جزئیات تسهیلات ${loanId} بررسی کنید.`,
      onAnswered: () => showToast('درخواست تسویه', 'درخواست تسویه تسهیلات شما با موفقیت ثبت شد.', 'info'),
    });

  return { loans, loading, failed, reload, loanSettlementRequest };
}
