import type { ActionOtpType } from '../constants/otp';
import type { Os } from '@/platform/os';
import type { Limits } from './common';

export interface PasswordPolicy {
  /** Source of a regular expression. */
  pattern?: string;
  message?: string;
}

/** Limits of the digital-rial wallets. */
export interface RialWalletLimits {
  walletIdSize?: Limits;
  chargeLimitAmount?: Limits;
  dechargeLimitAmount?: Limits;
  businessDechargeLimitAmount?: Limits;
  transferLimitAmount?: Limits;
  purchaseQRLimitAmount?: Limits;
}

/** Fees of a credit report, in rials. */
export interface CreditReportFees {
  reportWage?: number;
  vatWage?: number;
  totalWage?: number;
}

export interface AppUpdate {
  latestVersion?: string;
  minimumVersion?: string;
  url?: string;
}

export interface TagColorEntry {
  color: string;
  code: string;
}

export interface DigitalPresent {
  title?: string;
  /** The characters before a gift code in a text. */
  prefix?: string;
  giftLength?: number;
  requestMessage?: string;
}

/** The prefixes of each operator's mobile numbers, by its name. */
export type OperatorPrefixes = Record<string, number[]>;

/** The type of one-time code that a request needs, by the request's path with "/api" before it. */
export type OtpUrls = Partial<Record<Os, Record<string, string>>>;

/**
 * What the bank sets for every customer. Amounts are in rials, periods in seconds. The entries of the three signing
 * lists look like "POST-/api/transfer/**": a method, "-/api" and a path, with "**" at the end for anything.
 */
export interface ServerConfig {
  // The app doesn't start without the required fields.
  actionOtpTypes: Partial<Record<Os, ActionOtpType[]>>;
  needSignUrls?: string[] | null;
  needBiometricUrls?: string[] | null;
  specificPermittedUrls?: string[] | null;
  occupationCodes: Record<string, string>[];
  tagColors: TagColorEntry[];
  transferReasons: { key: number | string; description: string }[];

  needOtpUrls?: OtpUrls;
  actionOtpLength?: number;
  actionOtpTtl?: number;
  /** Seconds for which a code sent by SMS at sign-in is valid. */
  otpTtl?: number;
  passwordPolicy?: PasswordPolicy;
  bankPhoneNumber?: string;
  bankPinRules?: Record<string, { length?: number }>;
  /** Zero: the app never offers to switch biometrics off. */
  biometricErrorCounter?: number;
  isForeigner?: boolean;
  /** Android's first, then that of iOS. */
  forceUpdate?: AppUpdate[];

  minimumCardToCardAmount?: number;
  maximumCardToCardAmount?: number;
  minimumDepositAmount?: number;
  maximumDepositAmount?: number;
  depositGroupEnabled?: boolean;
  longTermWarning?: { title?: string; description?: string };
  digitalRial?: RialWalletLimits;
  offencesWage?: number;
  iranianInquiry?: CreditReportFees;

  operators?: OperatorPrefixes;
  operatorsChargeAmount?: Record<string, number[]>;
  packageOperators?: OperatorPrefixes;

  hotBarDuration?: number;
  changePhoneNumberMessage?: string;
  changePhoneNumberSubMessage?: string;
  referralTitle?: string;
  referralSubTitle?: string;
  digitalPresent?: DigitalPresent;
  requestMessage?: string;
  websiteUrl?: string;
  creditBlockingDescriptionRegexMobile?: string;
}
