import type { Customer } from './customers';

/** A person by national code, or a company by its national id. */
export type ChequeParty = { idCode: string; name: string };

/** One handing over of a cheque, by its issuer or by a holder. */
export type Handover = { to: ChequeParty; description: string; reason: string | null; toIban: string | null };

export type ChequeState = 'BLANK' | 'WAITING' | 'CONFIRMED' | 'REJECTED' | 'RETURNED';

/** A leaf of a cheque book. Recording and passing it on moves no money: that happens when it is cashed. */
export type Cheque = {
  sayadId: string;
  seriesNo: string;
  serialNo: string;
  issuer: Customer;
  state: ChequeState;
  /** Missing on a blank leaf. The date is of the Persian calendar: "14060115". */
  written?: { amount: number; dueDate: string };
  /** From the issuer to whoever has it now. A rejection or a return takes the last one away. */
  chain: Handover[];
  /** The identifiers of all to whom it was ever made out; they may still look it up. */
  receivers: Set<string>;
  isBlocked: boolean;
};

export function handOver(cheque: Cheque, handover: Handover): void {
  cheque.chain.push(handover);
  cheque.receivers.add(handover.to.idCode);
  cheque.state = 'WAITING';
}

export function handBack(cheque: Cheque, state: 'REJECTED' | 'RETURNED'): void {
  cheque.chain.pop();
  cheque.state = state;
}
