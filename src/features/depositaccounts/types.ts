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
  /** The minimum amount for opening it. */
  initialAmount?: number | null;
  wage?: number | null;
  /** Its rules. */
  roles?: string | null;
}

/** A product, converted for the form that opens it. */
export interface DepositData {
  id: Id;
  title: string;
  accountType?: string;
  subType?: string;
  /** 0 if it pays no profit. */
  interestRate: number;
  /** 0 if it can be opened without money. */
  initialAmount: number;
  /** Undefined if the bank hasn't sent the fee, which doesn't mean that it is free. */
  wage?: number;
  rules: string;
}

export interface Signature {
  signSerial: Id;
  signatureBase64png: string;
}
