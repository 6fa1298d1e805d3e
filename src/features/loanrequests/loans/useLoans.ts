import { useState } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { useReturn } from '@/core/hooks/useReturn';
import { sendMoney } from '@/core/net/sendMoney';
import { showToast } from '@/core/toast';
import { recordsIn } from '@/core/util/records';
import { BpmsApi } from '../api';
import type { Loan } from '../loanTypes';
import { SETTLEMENT_TYPE } from './loan';

const loadLoans = async () => recordsIn((await BpmsApi.getCustomerFacilities()).data?.loans);

const HOW_TO_CHECK = 'لطفا قبل از تکرار، وضعیت درخواست تسویه را در جزئیات این تسهیلات بررسی نمایید.';

const underReview = (loan: Loan): Loan => ({
  ...loan,
  loanDetail: { ...loan.loanDetail, settlementType: SETTLEMENT_TYPE.REQUEST_SENT },
});

/** The customer's loans, loaded anew after every visit to the final check: an instalment changes what the next costs. */
export function useLoans() {
  const { data = [], loading, failed, reload } = useLoad(loadLoans);
  useReturn(reload);
  const [requested, setRequested] = useState<string[]>([]);

  const loanSettlementRequest = async ({ loanId }: Loan) => {
    const { outcome } = await sendMoney(BpmsApi.loanSettlementRequest({ loanNumber: loanId }), {
      howToCheck: HOW_TO_CHECK,
      onAnswered: () => {
        setRequested((before) => [...before, loanId]);
        showToast('درخواست تسویه', 'درخواست تسویه تسهیلات شما با موفقیت ثبت شد.', 'info');
      },
    });
    // A refusal may mean that it has been asked for already.
    if (outcome === 'unknown' || outcome === 'refused') await reload();
  };

  const loans = data.map((loan) => (requested.includes(loan.loanId) ? underReview(loan) : loan));
  return { loans, loading, failed, reload, loanSettlementRequest };
}
