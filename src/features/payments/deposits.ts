import type { ListPair } from '@/core/types/common';
import type { Deposit } from '@/core/types/deposit';
import type { VoiceCommand } from '@/core/types/user';
import { recordsIn } from '@/core/util/records';

type Deposits = ListPair<Deposit> | undefined;

export const allDeposits = (deposits: Deposits) => [
  ...recordsIn(deposits?.favoriteItems),
  ...recordsIn(deposits?.otherItems),
];

/** The deposit in a voice command, if it contains exactly one. */
export const spokenDeposit = (sources: VoiceCommand['sources'], deposits: Deposits) =>
  sources?.length === 1
    ? allDeposits(deposits).find(({ accountNumber }) => accountNumber === sources[0]?.contact?.number)
    : undefined;
