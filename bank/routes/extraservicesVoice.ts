/*
 * Answers a voice recording with a prepared command instead of an understood one. The commands are
 * built anew for each request from the customer's accounts, saved contacts and phone number, so
 * balances are current. A counter for each customer picks the next command, and a refused
 * recording doesn't move it.
 */
import { perCustomer } from '../books/customers';
import { cardNumber, OWN_CARDS } from '../books/numbers';
import { savedOf } from '../books/saved';
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';

const NO_SOUND = new Refusal(400, 'INVALID_VOICE', 'صدایی دریافت نشد', 'فرمان خود را دوباره بگویید.');

const turnOf = perCustomer(() => ({ next: 0 }));

const entry = ({ id, title, number, subType }: { id: number; title: string; number: string; subType?: string }) => ({
  contact: { id, title, number, subType },
});

/** One command of each kind, about the customer's own deposits, bills and numbers. */
function commandsOf({ books, customer }: SignedIn) {
  const accounts = books.ledger.accountsOf(customer);
  const deposits = accounts.map(({ id, title, accountNumber }) => entry({ id, title, number: accountNumber }));
  // slice gives an empty list for a customer without deposits, where [deposits[0]] would hold
  // undefined.
  const first = deposits.slice(0, 1);
  const saved = (type: string) =>
    savedOf(customer)
      .filter(({ contactType }) => contactType === type)
      .map(entry);
  const ownPhone = entry({ id: 1, title: 'شماره خودم', number: customer.phoneNumber });
  const ownBank = entry({ id: 2, title: 'خانم ویسلان', number: cardNumber(OWN_CARDS, 2) });
  const otherBank = entry({ id: 3, title: 'آقای دارمین', number: cardNumber('621986', 3) });

  // The order here is the order of the answers. The first balance adds up all deposits, the last
  // one covers just the first deposit.
  return [
    { action: 'balance', sources: deposits, balance: accounts.reduce((sum, { balance }) => sum + balance, 0) },
    { action: 'charge', sources: first, destinations: [ownPhone, ...saved('PHONE_CHARGE')], amount: 50_000 },
    { action: 'billPayment', sources: first, destinations: saved('BILL').slice(0, 1) },
    { action: 'invoice', sources: deposits },
    {
      action: 'transfer',
      type: 'deposit_to_card',
      sources: first,
      destinations: [otherBank, ownBank],
      amount: 1_000_000,
    },
    { action: 'transfer', type: 'card_to_iban', destinations: [otherBank] },
    { action: 'balance', sources: first, balance: accounts[0]?.balance ?? 0 },
  ];
}

export const voice = forCustomers({
  /** The practice bank doesn't recognise speech. It answers with each kind of command in turn. */
  'POST /speechToCommand': (request) => {
    const { file } = request.files;
    if (!file?.content.length || !file.type.startsWith('audio/')) throw NO_SOUND;
    const commands = commandsOf(request);
    // With seven commands, turns 0 to 6 walk through the list and turn 7 starts again at the
    // first. The command is spread last, so its fields replace the empty defaults; an invoice, for
    // example, keeps amount 0 and no destinations.
    return { sources: [], destinations: [], amount: 0, ...commands[turnOf(request.customer).next++ % commands.length] };
  },
});
