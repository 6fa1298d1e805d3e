import {
  DRIVING_NEGATIVE_SCORE,
  DRIVING_RISK_SCORE,
  INQUIRY_DRIVING_OFFENSES,
  INQUIRY_DRIVING_OFFENSES_CASHED,
} from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { moneyOrder } from '@/core/net/moneyOrder';
import type { Id } from '@/core/types/common';

/**
 * The data with which the offences of a car are asked for. A saved plate may have further fields, which are sent back
 * unchanged.
 */
export interface CarInfo {
  /** Nine digits. */
  plateNumber?: string;
  nationalCode?: string;
  phoneNumber?: string;
  /** The `id` of the deposit that pays the fee. */
  depositId?: Id;
}

export interface LicenceInfo {
  licenseNumber?: string;
  nationalCode?: string;
  phoneNumber?: string;
  /** The deposit's account number, not its `id` as in `CarInfo`. */
  depositId?: Id;
}

export interface OffenceBill {
  id?: Id;
  type?: string;
  /** Formatted by the bank. */
  date?: string;
  /** Rials. */
  price?: number | null;
  billId: Id;
  paymentId: Id;
  location?: string | null;
  description?: string;
}

export interface Offences {
  /** Empty for a car without offences. If it is missing, the answer says nothing about the car. */
  bills: OffenceBill[];
  totalAmount?: number | null;
}

export type Score = number | string | null | undefined;

export interface NegativeScoreAnswer {
  LicenseNumber?: string | null;
  NegativeScore?: Score;
}

type OffenceInquiry = CarInfo & { saveContact: boolean };

export const isInquiry = ({ bills }: Partial<Offences>) => Array.isArray(bills);

export const DrivingApi = {
  /** Takes the fee, unless the bank still has the result of the plate's last inquiry. */
  inquiryDrivingOffenses: (body: OffenceInquiry) =>
    moneyOrder<Offences>(INQUIRY_DRIVING_OFFENSES, body, { proof: isInquiry }),

  /** The result of the plate's last inquiry, if the bank still has it. Otherwise the answer has no body. */
  inquiryCashDrivingOffenses: (body: OffenceInquiry) =>
    HttpService.post<Offences | '' | null | undefined>(INQUIRY_DRIVING_OFFENSES_CASHED, body),

  /** Takes the fee. */
  inquiryNegativeScore: (body: LicenceInfo) =>
    moneyOrder<NegativeScoreAnswer>(DRIVING_NEGATIVE_SCORE, body, {
      proof: (answer) => 'NegativeScore' in answer || 'LicenseNumber' in answer,
    }),

  inquiryRiskScore: (body: { nationalCode: string; birthDate: string }) =>
    HttpService.post<{ score?: Score } | null | undefined>(DRIVING_RISK_SCORE, body),
};
