/*
 * Blocks and releases money on a customer's deposits, wakes dormant ones, closes them, and names
 * the owner of an IBAN. Each change starts with `ownDeposit`, which finds the account for the
 * customer who asks, and then works directly on that account object. The conditions are checked
 * before anything is written. Money leaves a deposit only on closing, through the ledger; a block
 * merely adds an entry that lowers what is available.
 */
import { available, type Account } from '../books/ledger';
import { forCustomers } from '../http/admission';
import type { Fields } from '../http/fields';
import { Refusal } from '../http/refusal';
import { bankOf } from '../views/banks';
import { partyFor, partyOf } from '../views/parties';
import { ownDeposit } from './deposits';

const NEVER_CLOSED = '045';

const notBlocked = (message: string) => new Refusal(400, 'BLOCK_REFUSED', 'مسدودی تغییر نکرد', message);
const notClosed = (message: string) => new Refusal(400, 'CLOSING_REFUSED', 'سپرده بسته نشد', message);

/**
 * Records a block without touching the balance. The limit is what is still available, so earlier
 * blocks count: with 3,000,000 on the deposit and 1,000,000 blocked, 2,000,000 passes and
 * 2,000,001 doesn't.
 */
function block(account: Account, body: Fields, timestamp: number): void {
  const amount = body.whole('amount');
  if (amount === 0) throw notBlocked('مبلغ باید بیشتر از صفر باشد.');
  if (amount > available(account)) throw notBlocked('مبلغ از موجودی قابل برداشت بیشتر است.');
  account.blocked.push({ amount, description: body.text('description', ''), timestamp });
}

/**
 * A block has no id, so it is found by its amount and description together. If two are equal, only
 * the first is removed and the other stays.
 */
function release({ blocked }: Account, body: Fields): void {
  const index = blocked.findIndex(
    ({ amount, description }) => amount === body.whole('amount') && description === body.text('description', ''),
  );
  if (index < 0) throw notBlocked('این مبلغ در فهرست مبالغ مسدود این سپرده نیست.');
  blocked.splice(index, 1);
}

/** Requests that change the state of a deposit, and the one that names the owner of an IBAN. */
export const depositAccounts = forCustomers({
  'PATCH /deposits/modify-block-state': (request) => {
    const { books, body } = request;
    const account = ownDeposit(request, body.text('accountNumber'));
    const action = body.text('action');
    // Applies to all three actions, so a dormant deposit must be woken before its blocks can be
    // changed.
    if (account.isDormant) throw notBlocked('این سپرده راکد است.');
    if (action === 'BLOCK') block(account, body, books.clock.now());
    else if (action === 'UNBLOCK') release(account, body);
    else if (action === 'UNBLOCK_ALL') account.blocked.length = 0;
    else throw notBlocked('این درخواست شناخته نشد.');
  },

  'POST /deposits/unfreeze': (request) => {
    ownDeposit(request, request.body.text('accountNumber')).isDormant = false;
  },

  'POST /deposits/close': (request) => {
    const { books, body } = request;
    const account = ownDeposit(request, body.text('accountNumber'));
    if (account.type.code === NEVER_CLOSED) throw notClosed('این نوع سپرده فقط در شعبه بسته می‌شود.');
    if (account.blocked.length > 0) throw notClosed('این سپرده مبلغ مسدود دارد.');
    // An empty deposit closes without a target. Otherwise the whole balance goes to another
    // deposit of the same customer.
    if (account.balance > 0) {
      if (!body.has('toAccountNumber')) throw notClosed('سپرده‌ای را برای انتقال موجودی انتخاب کنید.');
      const to = partyOf(ownDeposit(request, body.text('toAccountNumber')));
      books.ledger.move({
        kind: 'NORMAL',
        description: 'بستن سپرده',
        amount: account.balance,
        from: partyOf(account),
        to,
      });
    }
    // Set only after the transfer, so if the ledger refuses to move the money, the deposit stays
    // open with its balance.
    account.isClosed = true;
    // Cards hold a reference to their account, so those of the closed deposit are found by
    // comparing objects.
    for (const { own } of books.cards) if (own?.account === account) own.status = 'BLOCK';
  },

  'GET /deposits/iban/:iban': ({ books, params }) => {
    const digits = params.iban.replace(/^IR/, '');
    // The IBAN may come with or without its IR prefix. With any other number of digits it isn't
    // even looked up, and ends in the same refusal as an unknown or closed account.
    const party = digits.length === 24 ? partyFor(books, digits) : undefined;
    if (!party || party.account?.isClosed) {
      throw new Refusal(400, 'IBAN_NOT_FOUND', 'شبا پیدا نشد', 'حسابی با این شماره شبا وجود ندارد.');
    }
    // The first word counts as the first name and the rest as the last name, so "A B C" becomes
    // "A" and "B C". A name of one word leaves the last name empty.
    const [firstName, ...rest] = party.name.split(' ');
    return {
      accountNumber: party.account?.accountNumber ?? digits.slice(-13),
      bankName: bankOf(digits).label,
      ownerList: [{ firstName, lastName: rest.join(' ') }],
    };
  },
});
