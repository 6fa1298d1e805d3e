import type { VoiceCommand } from '@/core/types/user';
import { getMoney } from '@/core/util/money';
import { isRecord, recordsIn } from '@/core/util/records';

export const VOICE_ACTIONS = {
  TRANSFER: 'transfer',
  CHARGE: 'charge',
  BILL_PAYMENT: 'billPayment',
  INVOICE: 'invoice',
  BALANCE: 'balance',
} as const;

const { TRANSFER, CHARGE, BILL_PAYMENT, INVOICE, BALANCE } = VOICE_ACTIONS;

const VOICE_ACTIONS_TITLE = new Map<unknown, string>([
  [TRANSFER, 'انتقال وجه'],
  [CHARGE, 'خرید شارژ'],
  [BILL_PAYMENT, 'پرداخت قبض'],
  [INVOICE, 'صورتحساب'],
  [BALANCE, 'موجودی'],
]);

const REFUSED_KINDS: readonly unknown[] = ['card_to_iban', 'iban_to_card', 'card_to_deposit'];
const DEPOSIT_TO_CARD = 'deposit_to_card';
const HOME_BANK_CARDS = '681530';

/** A command in which both lists and the amount are always set. */
export type Command = VoiceCommand & Required<Pick<VoiceCommand, 'sources' | 'destinations' | 'amount'>>;
export type Entry = Command['destinations'][number];

const handlingTransferNavigate = (type?: string) => REFUSED_KINDS.includes(type);

const handlingTransferDepositToCard = (destinations: Entry[]) =>
  destinations.filter(({ contact }) => String(contact.number).startsWith(HOME_BANK_CARDS));

const entriesIn = (list?: Entry[]) => recordsIn(list).filter(({ contact }) => isRecord(contact));

/**
 * What the bank has understood. From a deposit only cards of this bank can be paid, so other cards are left out if
 * there are any of this bank.
 */
export const readCommand = (answer: VoiceCommand | null | undefined): Command => {
  const destinations = entriesIn(answer?.destinations);
  const ownCards = answer?.type === DEPOSIT_TO_CARD ? handlingTransferDepositToCard(destinations) : [];
  return {
    ...answer,
    sources: entriesIn(answer?.sources),
    destinations: ownCards.length > 0 ? ownCards : destinations,
    amount: Number(answer?.amount) || 0,
  };
};

export const isPossible = ({ type, destinations }: Command) =>
  !handlingTransferNavigate(type) &&
  (type !== DEPOSIT_TO_CARD || handlingTransferDepositToCard(destinations).length > 0);

const candidatesOf = ({ action, sources, destinations }: Command) =>
  action === INVOICE || action === BALANCE ? sources : destinations;

/** Whether the command is executed at once, is refused, or waits for the customer's choice. */
export const decide = (command: Command): 'follow' | 'refuse' | 'wait' => {
  if (candidatesOf(command).length !== 1 && command.action !== TRANSFER) return 'wait';
  return isPossible(command) ? 'follow' : 'refuse';
};

/** The entries from which the customer has to choose. */
export const choicesOf = (command: Command): Entry[] =>
  command.destinations.length === 1 || command.action === TRANSFER || command.action === BALANCE
    ? []
    : candidatesOf(command);

export const narrowedTo = (command: Command, chosen: Entry): Command =>
  command.action === INVOICE ? { ...command, sources: [chosen] } : { ...command, destinations: [chosen] };

const onlyTitle = ([first, second]: Entry[]) => (first && !second ? (first.contact.title ?? '') : undefined);

export const sentenceOf = ({ action, sources, destinations, amount, balance }: Command) => {
  const [source, destination] = [onlyTitle(sources), onlyTitle(destinations)];
  if (action === BALANCE) {
    const subject = source === undefined ? 'موجودی همه سپرده‌های شما  ' : `موجودی ${source} `;
    return `${subject}${getMoney(balance)} ریال می‌باشد`;
  }
  const preposition = action === TRANSFER ? ' به ' : action === CHARGE ? ' برای ' : ' ';
  return [
    `انجام عملیات '${VOICE_ACTIONS_TITLE.get(action) ?? ' نامشخص '}'`,
    destination === undefined ? '' : preposition + destination,
    source === undefined ? '' : ` از ${source}`,
    amount === 0 ? '' : ` به مبلغ ${getMoney(amount)} ریال`,
  ].join('');
};
