import { RANKING_OF_IRANIANS_GET, SEND_OTP_CODE_POST, SHOW_SCORE_POST } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { moneyOrder } from '@/core/net/moneyOrder';

/** A report of the national credit-rating system. */
export interface CreditReport {
  user?: { gender?: string | null; birthPlace?: string | null; marital?: string | null } | null;
  /** The address of the whole report as a file. */
  link?: string | null;
  getGeneratedReportV2DTO?: { score?: { Score?: { _text?: number | string | null } } } | null;
}

const isReport = ({ getGeneratedReportV2DTO, link, user }: CreditReport) =>
  Boolean(getGeneratedReportV2DTO || link || user);

export const RankingOfIraniansApi = {
  /** The report that was bought earlier, while the bank keeps it. Otherwise the answer is empty. */
  getRankingOfIranians: () => HttpService.get<CreditReport>(RANKING_OF_IRANIANS_GET, { none: {} }),

  sendOtpCode: () => HttpService.post<unknown>(SEND_OTP_CODE_POST),

  /** Takes the report's fee from the deposit. */
  showScore: (body: { otp: string; accountNumber: string }) =>
    moneyOrder<CreditReport>(SHOW_SCORE_POST, body, { proof: isReport }),
};

/** The report that the customer has already paid for, while the bank keeps it. */
export const getBoughtReport = async () => {
  const { data } = await RankingOfIraniansApi.getRankingOfIranians();
  return isReport(data) ? data : null;
};
