import { useCallback, useState } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { CardIssueApi } from '../api';

/**
 * The chosen deposit, and the bank's answer to whether it can have such a card. `verdict` is undefined until the answer
 * for that deposit has come.
 */
export function useDepositInquiry(cardIssueType: string) {
  // A new object for each inquiry, so that the same deposit can be asked about again.
  const [question, ask] = useState<{ accountNumber: string }>();
  const {
    data: verdict,
    loading,
    failed,
  } = useLoad(
    useCallback(
      async () => question && ((await CardIssueApi.inquiryCardIssue({ cardIssueType, ...question })).data ?? {}),
      [cardIssueType, question],
    ),
  );

  return {
    deposit: question?.accountNumber,
    verdict,
    loading: !!question && loading,
    failed: !!question && failed && !loading,
    choose: (accountNumber: string) => {
      if (!verdict || accountNumber !== question?.accountNumber) ask({ accountNumber });
    },
    clear: () => ask(undefined),
  };
}
