import type { Card } from './card';
import type { Id } from './common';
import type { Deposit } from './deposit';

/**
 * The account that pays, as one screen passes it to the next. If it was made from a past transaction, it has only a
 * title, a bank and one of the two numbers.
 */
export interface TransferSource {
  /**
   * `accountNumber` is the number to debit, for a card too. The source is a card if it has a `pan`, whatever `type`
   * says.
   */
  info: Partial<Omit<Card, 'status'> & Omit<Deposit, 'status'>> & { status?: Card['status'] | Deposit['status'] };
  /** A card of this bank is a "DEPOSIT" too, if its deposit's number is known. */
  type: 'CARD' | 'DEPOSIT';
  avatarId?: Id | null;
  /** Only for a card made from a past transaction; others have these fields in `info`. */
  expireMonth?: string;
  expireYear?: string;
}

/** The type of transfer that the customer has chosen. */
export interface ChosenTransferType {
  /** In any letter case: "paya", "NORMAL". */
  id: string;
  title?: string;
  /** From this amount on the transfer needs a reason. */
  reasonDescriptionRequired?: number | null;
}
