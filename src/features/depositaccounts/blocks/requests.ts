import type { BlockedAmount } from '@/core/types/deposit';
import { DEPOSIT_BLOCK_ACTIONS, type BlockRequest } from '../types';

const { block, unBlock, unBlockAll } = DEPOSIT_BLOCK_ACTIONS;

/** Names the deposit, because after a reload or a long absence the customer reads this on Home. */
export const howToCheck = (accountNumber: string) =>
  `لطفا قبل از تکرار، مبالغ مسدود شده را در «جزییات حساب» سپرده‌ی ${accountNumber} بررسی کنید.`;

/** `amount` is Latin digits without separators. */
export const blocking = (accountNumber: string, amount: string, description: string): BlockRequest => ({
  accountNumber,
  action: block,
  amount,
  date: null,
  days: null,
  type: block,
  time: null,
  userId: null,
  description: description || null,
});

/** The bank recognises the block by the fields of the row that it sent. */
export const releasing = (accountNumber: string, row: BlockedAmount): BlockRequest => ({
  accountNumber,
  action: unBlock,
  amount: row.amount || null,
  date: row.date || null,
  days: row.days || null,
  type: row.type || unBlock,
  time: row.time || null,
  userId: row.userId || null,
  description: row.description || null,
});

export const releasingAll = (accountNumber: string): BlockRequest => ({
  accountNumber,
  action: unBlockAll,
  amount: null,
  date: null,
  days: null,
  type: null,
  time: null,
});
