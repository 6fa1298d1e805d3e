import { createHash } from 'node:crypto';
import { Refusal } from '../http/refusal';
import { partyOf } from '../views/parties';
import type { Books } from '.';
import { DAY_MS } from './clock';
import type { Customer } from './customers';
import type { Account, Party } from './ledger';

export const GIFT_LIMIT = { min: 1_000_000, max: 50_000_000 };
const VALID_FOR_MS = 7 * DAY_MS;
/** Without characters that are easily confused: 0 and O, 1 and I. */
const LETTERS = '23456789ABCDEFGHJKLMNPQRSTUVWXYZ';

const UNKNOWN = new Refusal(400, 'PRESENT_NOT_FOUND', 'کد هدیه نادرست است', 'هدیه‌ای با این کد پیدا نشد.');
const USED = new Refusal(400, 'PRESENT_ACTIVATED', 'هدیه باز شده است', 'این هدیه پیش‌تر دریافت شده است.');
const EXPIRED = new Refusal(400, 'PRESENT_EXPIRED', 'مهلت هدیه گذشته است', 'مبلغ این هدیه به فرستنده برمی‌گردد.');
const WRONG_NUMBER = new Refusal(400, 'INVALID_PHONE_NUMBER', 'شماره نادرست', 'شماره موبایل گیرنده درست نیست.');
const OWN_NUMBER = new Refusal(400, 'PRESENT_TO_SELF', 'گیرنده نادرست', 'شما نمی‌توانید به خودتان هدیه بدهید.');

export type GiftOrder = { from: Account; amount: number; phoneNumber: string; text: string; designId: number };

export type Gift = GiftOrder & {
  id: number;
  code: string;
  sentAt: number;
  expiresAt: number;
  opened?: { by: Customer; at: number };
  isReturned?: boolean;
};

/** Until a gift is opened, the bank keeps the money outside of all accounts. */
const held = (name: string): Party => ({ name, number: '', contactType: 'DEPOSIT' });

function newCode({ gifts, config }: Books): string {
  for (let attempt = gifts.length; ; attempt++) {
    const bytes = createHash('sha256').update(`gift ${attempt}`).digest().subarray(0, config.digitalPresent.giftLength);
    const code = [...bytes].map((byte) => LETTERS[byte % LETTERS.length]).join('');
    if (!gifts.some((gift) => gift.code === code)) return code;
  }
}

export function sendGift(books: Books, order: GiftOrder, at = books.clock.now()): Gift {
  const { from, amount, phoneNumber } = order;
  if (!/^09\d{9}$/.test(phoneNumber)) throw WRONG_NUMBER;
  if (phoneNumber === from.owner.phoneNumber) throw OWN_NUMBER;
  books.ledger.move(
    {
      kind: 'PRESENT_SEND',
      from: partyOf(from),
      to: held(phoneNumber),
      amount,
      limit: GIFT_LIMIT,
      orderedBy: from.owner,
    },
    at,
  );
  const gift = { ...order, id: books.gifts.length + 1, code: newCode(books), sentAt: at, expiresAt: at + VALID_FOR_MS };
  books.gifts.push(gift);
  return gift;
}

/** The gift with this code, if it can still be opened. Anybody who has the code may open it. */
export function waitingGift({ gifts, clock }: Books, code: string): Gift {
  const gift = gifts.find((each) => each.code === code.toUpperCase());
  if (!gift) throw UNKNOWN;
  if (gift.opened) throw USED;
  if (gift.expiresAt <= clock.now()) throw EXPIRED;
  return gift;
}

export function openGift({ ledger, clock }: Books, gift: Gift, into: Account, at = clock.now()): void {
  const from = held(partyOf(gift.from).name);
  ledger.move({ kind: 'PRESENT_RECEIVE', from, to: partyOf(into), amount: gift.amount, orderedBy: into.owner }, at);
  gift.opened = { by: into.owner, at };
}

/**
 * Pays back the sender's gifts that nobody has opened in time. If the deposit can't receive money at present, the gift
 * is paid back later.
 */
export function returnExpiredGifts({ gifts, ledger, clock }: Books, sender: Customer): void {
  for (const gift of gifts) {
    const { from, amount, expiresAt, phoneNumber } = gift;
    if (from.owner !== sender || gift.opened || gift.isReturned || expiresAt > clock.now()) continue;
    if (from.isClosed || from.isDormant) continue;
    // The repayment isn't dated before the deposit's last entry, because the balances in a statement must follow the
    // order of its dates.
    const at = Math.max(expiresAt, from.entries.at(-1)?.move.at ?? 0);
    ledger.move(
      { kind: 'PRESENT_SEND_ROLLBACK', from: held(phoneNumber), to: partyOf(from), amount, orderedBy: sender },
      at,
    );
    gift.isReturned = true;
  }
}
