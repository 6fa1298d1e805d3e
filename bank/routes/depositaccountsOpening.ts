/*
 * Opens deposits, and keeps the signatures and accepted rules that an opening depends on. A
 * customer first stores a signature and accepts the rules of a product, and only then can the
 * order succeed, because it looks for both. The order runs through all its checks before the
 * ledger opens the account and books the initial amount and the fee. What the customer may still
 * have to do before withdrawing is noted on the new account, and a later request with a signature
 * can lift it.
 */
import { nameOf, perCustomer, type Customer } from '../books/customers';
import { available, type Account } from '../books/ledger';
import { depositNumber } from '../books/numbers';
import { hasDeposit } from '../books/permissions';
import { signaturesOf } from '../books/signatures';
import { BANK_ITSELF } from '../books/transfers';
import { forCustomers, type SignedIn } from '../http/admission';
import type { Fields } from '../http/fields';
import { Refusal } from '../http/refusal';
import { GROUPS, PRODUCTS } from '../seed/depositaccountsOpening';
import { partyOf } from '../views/parties';
import { money } from '../views/persian';
import { ownDeposit } from './deposits';

/**
 * The number of accounts is added to this for a new deposit's serial: with 12 accounts it is
 * 3,000,012. Numbers stay unique only as long as accounts are never taken out of the ledger's
 * list, so closed ones must remain there.
 */
const FIRST_SERIAL = 3_000_000;
const LAST_PROFIT_DAY = 29;
/**
 * The pattern covers the whole text, so a picture sent with a data URL prefix is refused. It has
 * to be bare base64.
 */
const PNG_IN_BASE64 = /^iVBORw0KGgo[A-Za-z0-9+/]+={0,2}$/;

const notOpened = (message: string) => new Refusal(400, 'OPENING_REFUSED', 'سپرده افتتاح نشد', message);
const badSignature = (message: string) => new Refusal(400, 'INVALID_SIGNATURE_SAMPLE', 'امضا پذیرفته نشد', message);

/** The ids of the products whose rules the customer has accepted. */
const approvalsOf = perCustomer(() => new Set<number>());

/** The first deposit is free and opened without money, because there is no other one yet from which it could come. */
const productsFor = ({ books, customer }: SignedIn) => {
  // Without a `cif` there is nothing on offer, so the list is empty rather than an error.
  const products = Object.values(customer.cif ? PRODUCTS : {});
  if (hasDeposit(books, customer)) return products;
  // Products that require an initial amount are dropped. The others are copied with a fee of 0, so
  // the shared table keeps its prices for everyone else.
  return products.flatMap((product) => (product.initialAmount ? [] : { ...product, wage: 0 }));
};

/**
 * Searches what is on offer to this customer and not the full table, so the fee that is charged
 * later is the one he was shown, including the 0 for a first deposit.
 */
function productWith(request: SignedIn, id: number) {
  if (!request.customer.cif) throw notOpened('ابتدا احراز هویت کنید تا مشتری بانک شوید.');
  const product = productsFor(request).find((offered) => offered.id === id);
  if (!product) throw notOpened('این نوع سپرده در حال حاضر ارائه نمی‌شود.');
  return product;
}

function checkSigner(customer: Customer, body: Fields): void {
  // Only the first signer is looked at. An empty list gives undefined, which matches none of the
  // customer's serials and is refused.
  const serial = body.records('signers')[0]?.whole('signSerial');
  if (!signaturesOf(customer).some(({ signSerial }) => signSerial === serial)) {
    throw badSignature('این امضا در فهرست امضاهای شما نیست.');
  }
}

/**
 * The deposit that pays. Its balance is checked for the whole sum first, so that a refusal leaves nothing half done.
 */
function payerOf(request: SignedIn, amount: number, fee: number): Account {
  const { body } = request;
  const payer = ownDeposit(request, body.text('accountNumberToChargeFees'));
  // Both sums must come from one deposit, as its balance is checked for them together. Without an
  // initial amount the second field isn't read.
  if (amount > 0 && body.text('accountNumberToWithdrawInitialDepositAmount') !== payer.accountNumber) {
    throw notOpened('مبلغ اولیه و کارمزد باید از یک سپرده برداشت شود.');
  }
  if (payer.isDormant || payer.withdrawalNeeds) throw notOpened('برداشت از سپرده انتخاب‌شده ممکن نیست.');
  // A balance equal to the sum is enough: 20,000,000 covers 19,750,000 and a fee of 250,000.
  if (available(payer) < amount + fee) throw notOpened('موجودی سپرده برای مبلغ اولیه و کارمزد کافی نیست.');
  return payer;
}

function checkProfit(request: SignedIn, accountType: string): void {
  // This kind pays no profit, so neither a day nor a target is read for it.
  if (accountType === 'GHARZOLHASANEH') return;
  const day = request.body.whole('interestPayingDayOfMonth');
  if (day < 1 || day > LAST_PROFIT_DAY) throw notOpened('روز واریز سود درست نیست.');
  // Called only for its check that the deposit for the profit belongs to the customer; the account
  // itself isn't needed here.
  if (accountType === 'BOLAND_MODAT') ownDeposit(request, request.body.text('accountNumberToDepositInterest'));
}

/** Opens new deposits, and stores the signatures that are needed for opening them and for withdrawals. */
export const depositOpening = forCustomers({
  'GET /account-opening': productsFor,

  'GET /deposits/groups/validate': ({ query }) => {
    const label = GROUPS.get(query.text('key', ''));
    return { valid: label !== undefined, label };
  },

  'POST /account-opening/approve': (request) => {
    // The product is looked up first, so only the id of one that is on offer gets stored.
    // Accepting the rules twice changes nothing, since the ids form a set.
    approvalsOf(request.customer).add(productWith(request, request.body.whole('id')).id);
  },

  'POST /account-opening/open': (request) => {
    const { books, customer, body } = request;
    const { id, title, accountType, subAccountType, initialAmount, wage } = productWith(
      request,
      body.whole('accountOpeningOfferId'),
    );
    const amount = body.whole('initialDepositAmount', 0);
    if (!approvalsOf(customer).has(id)) throw notOpened('قوانین افتتاح این سپرده را نپذیرفته‌اید.');
    if (amount < initialAmount) throw notOpened(`مبلغ اولیه باید دست‌کم ${money(initialAmount)} ریال باشد.`);
    if (body.has('depositGroup') && !GROUPS.has(body.text('depositGroup'))) throw notOpened('کد گروه درست نیست.');
    checkSigner(customer, body);
    checkProfit(request, accountType);
    // When nothing is to be paid, no payer is looked up and its fields may be missing. This is
    // what lets a first deposit be opened by somebody without any other.
    const from = amount + wage > 0 ? partyOf(payerOf(request, amount, wage)) : undefined;

    const { ledger } = books;
    const accountNumber = depositNumber(FIRST_SERIAL + ledger.accounts.length);
    const account = ledger.open({ owner: customer, accountNumber, title, type: { code: subAccountType, name: title } });
    // The initial amount and the fee are booked as separate transfers, and a sum of 0 is not
    // booked at all.
    if (from && amount) ledger.move({ kind: 'OPENING', from, to: partyOf(account), amount });
    if (from && wage) {
      ledger.move({ kind: 'FEE', from, to: BANK_ITSELF, amount: wage, description: 'کارمزد افتتاح سپرده' });
    }
    // For a deposit for daily use, the right to withdraw money is a separate step.
    if (accountType === 'KOOTAH_MODDAT') account.withdrawalNeeds = 'SIGNATURE';
    // Must come after the line above, because it replaces that condition. A signature lifts
    // 'SIGNATURE' but not 'OWN_NUMBER', so the stricter one has to win.
    if (!customer.ownsPhoneNumber) account.withdrawalNeeds = 'OWN_NUMBER';

    return {
      accountNumber,
      fullName: nameOf(customer),
      doTime: books.clock.now(),
      chargeAmount: wage,
      depositDetail: { withdrawable: !account.withdrawalNeeds, canBeWithDrawable: customer.ownsPhoneNumber },
    };
  },

  'GET /signature': ({ customer }) => signaturesOf(customer),

  'POST /signature': ({ books, customer, body }) => {
    const signatureBase64png = body.text('signatureBase64Image');
    if (!PNG_IN_BASE64.test(signatureBase64png)) throw badSignature('تصویر امضا خوانده نشد.');
    const signSerial = books.nextId();
    signaturesOf(customer).push({ signSerial, signatureBase64png });
    return { signSerial };
  },

  'POST /accountConditions/update': (request) => {
    const account = ownDeposit(request, request.body.text('account'));
    checkSigner(request.customer, request.body);
    // The signature has already been accepted at this point, but it can't make up for a mobile
    // number that isn't the customer's own.
    if (account.withdrawalNeeds === 'OWN_NUMBER') {
      throw new Refusal(400, 'NUMBER_NOT_OWNED', 'حق برداشت ایجاد نشد', 'شماره همراه شما به نام خودتان نیست.');
    }
    account.withdrawalNeeds = undefined;
  },
});
