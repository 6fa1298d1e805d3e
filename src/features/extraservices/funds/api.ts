import {
  INVESTMENT_REGISTER,
  INVESTMENT_SEND_OTP,
  INVESTMENT_STATS,
  INVESTMENTS,
  INVESTMENTS_FUNDS,
  INVESTMENTS_ISSUE,
  INVESTMENTS_LICENSES,
  INVESTMENTS_Revoke,
  INVESTMENTS_STATEMENTS,
} from '@/core/net/endpoints';
import { changing } from '@/core/net/changes';
import { HttpService } from '@/core/net/HttpService';
import { moneyOrderWithoutAnswer } from '@/core/net/moneyOrder';
import type { Id } from '@/core/types/common';

export interface Fund {
  dsCode: Id;
  title?: string;
  description?: string;
  /** A notice of one or several lines. */
  information?: string | null;
  registered?: boolean;
  enabled?: boolean;
  /** The customer is in Sejam, the national registry of securities customers. */
  sejami?: boolean;
  sejamUrl?: string;
  /** The articles of association. */
  baseConsentUrl?: string;
  prospectConsentUrl?: string;
}

/** Prices are rials for one unit. */
export interface FundStats {
  purchaseNav?: number | null;
  saleNav?: number | null;
  calcDate?: string | null;
  /** Whether orders are accepted now. */
  enabled?: boolean;
}

export interface Licence {
  fundUnit?: number | null;
  licenseNumber?: Id | null;
}

export interface StatementEntry {
  transactionType?: string;
  comments?: string;
  creditAmount?: number | null;
  debitAmount?: number | null;
  transactionDate: string | number;
}

export interface FundRequest {
  orderTypeName?: string;
  fundOrderId?: Id;
  isPurchase?: boolean;
  orderAmount?: number | null;
  orderDate: string | number;
  fundUnit?: number | null;
  foStatusId?: number;
  foStatusName?: string;
}

// The bank's configuration lists the requests to be signed by path and query, so the query belongs to the path here.
const ofFund = (path: string, dsCode: Id) => `${path}?dsCode=${encodeURIComponent(dsCode)}`;

export const InvestmentApi = {
  investmentsFunds: () => HttpService.get<Fund[]>(INVESTMENTS_FUNDS, { none: [] }),
  investments: (dsCode: Id) => HttpService.get<{ result?: FundRequest[] }>(ofFund(INVESTMENTS, dsCode), { none: {} }),
  investmentsLicenses: (dsCode: Id) =>
    HttpService.get<{ inquiryResult?: Licence[] }>(ofFund(INVESTMENTS_LICENSES, dsCode), { none: {} }),
  investmentsStatements: (dsCode: Id) =>
    HttpService.get<{ result?: StatementEntry[] }>(ofFund(INVESTMENTS_STATEMENTS, dsCode), { none: {} }),
  investmentsStats: (dsCode: Id) => HttpService.get<FundStats | null>(ofFund(INVESTMENT_STATS, dsCode)),
  sendKycOtp: (params: { dsCode: Id }) => HttpService.post(INVESTMENT_SEND_OTP, {}, { params }),
  registerInDs: (body: { otp: string; dsCode: Id }) => changing(HttpService.post(INVESTMENT_REGISTER, body)),

  investmentsIssue: (body: { account: string | null; amount: string; dsCode: Id }) =>
    moneyOrderWithoutAnswer(INVESTMENTS_ISSUE, body),
  investmentsRevoke: (body: { dsCode: Id; fundUnit: string; licenseNumber: Id | null }) =>
    moneyOrderWithoutAnswer(INVESTMENTS_Revoke, body),
};
