import type { Card } from './card';
import type { Id } from './common';
import type { Deposit } from './deposit';

/**
 * The account that pays, as it travels from screen to screen. One that was rebuilt from a past transaction has only a
 * title, a bank and one of the two numbers.
 */
export interface TransferSource {
  /** `accountNumber` is the number to debit, a card's too. It is a card when it has a `pan`, whatever `type` says. */
  info: Partial<Omit<Card, 'status'> & Omit<Deposit, 'status'>> & { status?: Card['status'] | Deposit['status'] };
  /** "DEPOSIT" also for a card of this bank that carries its deposit's number. */
  type: 'CARD' | 'DEPOSIT';
  avatarId?: Id | null;
  /** Of a rebuilt card; others have theirs in `info`. */
  expireMonth?: string;
  expireYear?: string;
}

/** The way that the customer chose for a transfer. */
export interface ChosenTransferType {
  /** In any letter case: "paya", "NORMAL". */
  id: string;
  title?: string;
  /** From this amount on the transfer needs a reason. */
  reasonDescriptionRequired?: number | null;
}
