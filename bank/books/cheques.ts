import type { Customer } from './customers';

/** A person by national code, or a company by its national id. */
export type ChequeParty = { idCode: string; name: string };

/** One transfer of a cheque to another person, by its issuer or by a later holder. */
export type Handover = { to: ChequeParty; description: string; reason: string | null; toIban: string | null };

export type ChequeState = 'BLANK' | 'WAITING' | 'CONFIRMED' | 'REJECTED' | 'RETURNED';

/** A single cheque from a cheque book. Recording it or passing it on moves no money; only cashing does. */
export type Cheque = {
  sayadId: string;
  seriesNo: string;
  serialNo: string;
  issuer: Customer;
  state: ChequeState;
  /** Missing on a blank cheque. The date is in the Persian calendar: "14060115". */
  written?: { amount: number; dueDate: string };
  /** All transfers, from the issuer to the present holder. A rejection or a return removes the last one. */
  chain: Handover[];
  /** The national codes or ids of everybody who was ever its receiver. They may still look it up. */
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
