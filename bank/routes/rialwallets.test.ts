/** @jest-environment node */
import type { CodeType } from '../books/configuration';
import { codeOfSale, findWallet } from '../books/wallets';
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

/**
 * The two personal wallets and the business wallet take part in payments. The fourth exists too,
 * but is not active.
 */
const SARAS = '16200000012345';
const SHOP = '16200000054321';
const KAVEHS = '16200000054338';
const BANNED = '16200000054345';

let bank: Bank;
let sara: Phone;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
// Resets the bank and signs Sara in anew, so no test sees the bookings of another.
beforeEach(async () => {
  bank.steer.reset();
  sara = await new Phone(bank, PEOPLE.sara).signIn();
});

/**
 * Covers every account in the ledger, so a booking on an unexpected account shows up as well.
 */
const balances = () => bank.steer.books.ledger.accounts.map(({ balance }) => balance);
/**
 * Asks for a code of the given type and sends the order with it. Only the body of the answer is
 * returned.
 */
const order = async (type: CodeType, path: string, body: object) =>
  (await sara.send('POST', `/digital-rial/${path}`, body, { actionOtp: await sara.askForCode(type) })).body;

// Each row spoils one field of a transfer that is otherwise in order. The amount 9999 is one less
// than the 10000 used there.
it.each([
  [{ receiverID: SARAS }, 'SAME_WALLET'],
  [{ receiverID: BANNED }, 'WALLET_NOT_ACTIVE'],
  [{ receiverID: '16200000000000' }, 'UNKNOWN_WALLET'],
  [{ fromWalletId: SHOP }, 'WALLET_NOT_FOUND'],
  [{ amount: '2500001' }, 'INSUFFICIENT_BALANCE'],
  [{ amount: '9999' }, 'AMOUNT_OUT_OF_RANGE'],
])('refuses a transfer with %j and books nothing', async (fault, code) => {
  const before = balances();
  const transfer = { fromWalletId: SARAS, receiverID: KAVEHS, amount: '10000', ...fault };
  expect(await order('DIGITAL_RIAL_TRANSFER', 'transfer', transfer)).toMatchObject({ code });
  expect(balances()).toEqual(before);
});

it('takes a QR code’s payment once, and refunds it once and only whole', async () => {
  const kaveh = await new Phone(bank, PEOPLE.kaveh).signIn();
  const before = balances();
  await kaveh.send('GET', `/digital-rial/qr/buy?amount=40000&businessWalletId=${SHOP}`);
  const shop = findWallet(bank.steer.books, SHOP)!;
  // A new sale is added at the end, so the last one belongs to the QR code just made.
  const sale = shop.sales.at(-1)!;
  const pay = () =>
    order('DIGITAL_RIAL_TRANSFER', 'transfer/business', { fromWalletId: SARAS, qrImage: codeOfSale(shop, sale) });
  expect(await pay()).toMatchObject({ pureType: 'RIAL_BUY' });
  expect(await pay()).toMatchObject({ code: 'QR_PAID' });

  const refund = async (phone: Phone, amount: number) =>
    (
      await phone.send('POST', '/digital-rial/business/reverse', {
        id: sale.id,
        amount,
        sourceWalletNo: SARAS,
        destWalletNo: SHOP,
      })
    ).status;
  // The refunds run in this order, and each answer has its own cause: Sara doesn't own the shop's
  // wallet, 30,000 is not the whole amount, the third is in order, and the fourth finds the sale
  // already refunded.
  expect([
    await refund(sara, 40_000),
    await refund(kaveh, 30_000),
    await refund(kaveh, 40_000),
    await refund(kaveh, 40_000),
  ]).toEqual([404, 400, 200, 400]);
  // Payment and refund cancel each other out on every account.
  expect(balances()).toEqual(before);
});

it('lets no wallet stand in for a deposit', async () => {
  // Names the wallet as the deposit to pay from, which must not be found among Sara's deposits.
  const fromWallet = { accountNumber: SARAS, walletID: SARAS, amount: '10000' };
  expect(await order('DIGITAL_RIAL_PURCHASE', 'purchase', fromWallet)).toMatchObject({ status: 404 });
  expect((await sara.send('GET', `/user/${KAVEHS}/info`)).status).toBeGreaterThanOrEqual(400);
});
