import type { ValueOf } from '@/core/constants/valueOf';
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
