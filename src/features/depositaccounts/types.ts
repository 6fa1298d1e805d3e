import type { ValueOf } from '@/core/constants/valueOf';
import type { Id, Picture } from '@/core/types/common';
import type { BlockedAmount } from '@/core/types/deposit';

/** "BLOCKED" is a dormant deposit, which the customer can bring back. */
export const DEPOSIT_STATUS = { active: 'ACTIVE', blocked: 'BLOCKED' } as const;

export const DEPOSIT_BLOCK_ACTIONS = { block: 'BLOCK', unBlock: 'UNBLOCK', unBlockAll: 'UNBLOCK_ALL' } as const;

export interface BlockRequest extends Pick<BlockedAmount, 'date' | 'days' | 'type' | 'time' | 'userId'> {
  accountNumber: string;
  action: ValueOf<typeof DEPOSIT_BLOCK_ACTIONS>;
  amount: string | number | null;
  description?: string | null;
}

export interface IbanOwners {
  accountNumber?: string;
  bankName?: string;
  ownerList?: { firstName?: string; lastName?: string }[];
}

/** A kind of deposit that can be opened in the app. */
export interface DepositProduct {
  id: Id;
  title?: string;
  description?: string;
  /** In percent. */
  interestRate?: number | string | null;
  /** An SVG in Base64, or with any other `mimeType` the name of an icon. */
  icon?: Picture | null;
  subAccountType?: string;
  accountType?: string;
  /** The least that it can be opened with. */
  initialAmount?: number | null;
  wage?: number | null;
  /** Its rules. */
  roles?: string | null;
}

/** A product as its form needs it. */
export interface DepositData {
  id: Id;
  title: string;
  accountType?: string;
  subType?: string;
  /** 0 without profit. */
  interestRate: number;
  /** 0 where it takes none. */
  initialAmount: number;
  /** Missing where the bank hasn't named it, which isn't the same as free. */
  wage?: number;
  rules: string;
}

export interface Signature {
  signSerial: Id;
  signatureBase64png: string;
}
