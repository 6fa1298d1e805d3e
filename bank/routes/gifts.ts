/*
 * Lets customers send money as a digital gift, look at it by its code, open it into a deposit of
 * their own and list what they sent or received. The booking is left to the gift functions of the
 * books; the handlers check the design and the deposit and shape the answers. There are two
 * shapes, and the sender's adds the secret parts to the receiver's. Pictures and the manual are
 * separate routes, joined to the others at the end.
 */
import { readFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import type { Books } from '../books';
import { perCustomer, type Customer } from '../books/customers';
import { GIFT_LIMIT, openGift, sendGift, waitingGift, type Gift } from '../books/gifts';
import { forCustomers } from '../http/admission';
import { Refusal } from '../http/refusal';
import { Download, forAnyone } from '../http/routing';
import { GIFT_CATEGORIES, GIFT_DESIGNS } from '../seed/gifts';
import { longDate } from '../views/persian';
import { qrPicture } from '../views/qr';
import { ownDeposit } from './deposits';

const NO_DESIGN = new Refusal(400, 'TEMPLATE_NOT_FOUND', 'طرح پیدا نشد', 'این طرح دیگر در دسترس نیست.');
const NO_FILE = new Refusal(404, 'FILE_NOT_FOUND', 'طرح پیدا نشد', 'این طرح وجود ندارد.');

const TYPES: Record<string, string> = { '.png': 'image/png', '.gif': 'image/gif', '.json': 'application/json' };

/**
 * Used both in the gift settings and in the manual page, so the two can't differ.
 */
const RULES = [
  'مبلغ هدیه هنگام ارسال از سپرده شما برداشت می‌شود.',
  'هر کس کد هدیه را داشته باشد می‌تواند آن را دریافت کند؛ کد را فقط به گیرنده بدهید.',
  'هدیه‌ای که تا هفت روز باز نشود به سپرده شما برمی‌گردد.',
]
  .map((rule) => `<p>${rule}</p>`)
  .join('');

const giftTermsOf = perCustomer(() => ({ isAccepted: false }));

const named = ({ firstName, lastName }: Customer) => ({ firstName, lastName });
/**
 * Cuts milliseconds off without rounding up: 1,700,000,000,999 becomes 1,700,000,000.
 */
const inSeconds = (time: number) => Math.floor(time / 1000);

/**
 * The status comes from what is recorded on the gift, not from the clock. A gift past its end
 * stays PENDING here until isReturned is set, and an opened gift is ACTIVATED whatever that flag
 * says. The greeting appears only when a receiver is passed.
 */
const asReceiverSees = ({ id, amount, text, designId, from, opened, isReturned }: Gift, receiver?: Customer) => ({
  id,
  status: opened ? 'ACTIVATED' : isReturned ? 'EXPIRED' : 'PENDING',
  amount,
  presentText: text,
  presentTemplate: GIFT_DESIGNS.find((design) => design.id === designId),
  user: named(from.owner),
  formattedName: receiver && `${receiver.firstName} عزیز`,
  activationDate: opened && inSeconds(opened.at),
  formattedActivationDate: opened && longDate(opened.at),
});

/**
 * Contains the code and the sender's account number, so it must go to nobody but the sender.
 * receiverUser is whoever opened the gift, who need not own the phone number it was meant for.
 */
const asSenderSees = ({ config }: Books, gift: Gift) => ({
  ...asReceiverSees(gift),
  presentActivationCode: gift.code,
  qrActivationCode: qrPicture(gift.code),
  shareText: `یک هدیه برایت فرستادم! این کد را در تاورو وارد کن:\n${config.digitalPresent.prefix}${gift.code}\nنصب تاورو: ${config.websiteUrl}`,
  presentReceiverPhoneNumber: gift.phoneNumber,
  receiverUser: gift.opened && named(gift.opened.by),
  senderAccountNumber: gift.from.accountNumber,
  createdDate: longDate(gift.sentAt),
  expirationDate: inSeconds(gift.expiresAt),
});

const presents = forCustomers({
  'GET /present/config': ({ headers }) => ({
    categories: GIFT_CATEGORIES,
    minimumAmount: GIFT_LIMIT.min,
    maximumAmount: GIFT_LIMIT.max,
    suggestedAmounts: [1_000_000, 2_000_000, 5_000_000, 10_000_000],
    rule: RULES,
    numberGuide:
      '<p>پس از پرداخت، کد هدیه را خودتان برای گیرنده می‌فرستید. او با این کد هدیه را در تاورو باز می‌کند.</p>',
    userManual: `http://${headers.host}/api/present/manual`,
  }),

  'POST /present/acceptRules': ({ customer }) => {
    giftTermsOf(customer).isAccepted = true;
  },

  'POST /present/send': (request) => {
    const { books, body } = request;
    const designId = body.whole('presentTextId');
    // An unknown design is refused before sendGift gets to run.
    if (!GIFT_DESIGNS.some(({ id }) => id === designId)) throw NO_DESIGN;
    const gift = sendGift(books, {
      from: ownDeposit(request, body.text('accountNumber')),
      amount: body.whole('amount'),
      phoneNumber: body.text('phoneNumber'),
      text: body.text('presentText'),
      designId,
    });
    return asSenderSees(books, gift);
  },

  'POST /present/verifyCode/:code': ({ books, customer, params }) =>
    asReceiverSees(waitingGift(books, params.code), customer),

  'POST /present/activate': (request) => {
    const { books, body } = request;
    const gift = waitingGift(books, body.text('presentActivationCode'));
    // The deposit is looked up before openGift starts, so a refused account leaves the gift
    // unopened.
    openGift(books, gift, ownDeposit(request, body.text('accountNumber')));
  },

  'GET /present': ({ books, customer, query }) => {
    const isSent = query.text('presentType') === 'SENT_PRESENT';
    // An unopened gift has no opener and therefore appears in nobody's received list. filter makes
    // a new array, so reverse puts the latest gift first without disturbing the order in the
    // books.
    const all = books.gifts.filter((gift) => (isSent ? gift.from.owner : gift.opened?.by) === customer).reverse();
    // Pages count from 0. Page 2 with size 10 starts at index 20, and a page past the end is empty
    // while total stays the full count.
    const first = query.whole('page') * query.whole('size');
    const page = all.slice(first, first + query.whole('size'));
    return {
      presents: page.map((gift) => (isSent ? asSenderSees(books, gift) : asReceiverSees(gift, customer))),
      total: all.length,
    };
  },
});

const publicFiles = forAnyone({
  'GET /pictures/gifts/:name': ({ params: { name } }) => {
    // Only file names that a design mentions get as far as the disk. Any other name, also one with
    // a path in it, is answered as not found.
    if (!GIFT_DESIGNS.some(({ image, animation }) => [image, animation].includes(`/gifts/${name}`))) throw NO_FILE;
    return new Download(TYPES[extname(name)] ?? '', readFileSync(join(__dirname, '../seed/gifts', name)));
  },

  'GET /present/manual': () =>
    new Download(
      'text/html; charset=utf-8',
      Buffer.from(
        '<!doctype html><html lang="fa" dir="rtl"><meta name="viewport" content="width=device-width">' +
          `<body style="margin:24px;font:16px/2 sans-serif"><h2>راهنمای هدیه دیجیتال</h2>${RULES}`,
      ),
    ),
});

export const gifts = [...presents, ...publicFiles];
