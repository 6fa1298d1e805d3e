/*
 * Shapes cheques for the app: the fixed menu of cheque services with its texts and limits, and the
 * answers about a single cheque. A blank cheque goes through `blankLeaf`, which needs the books to
 * find the issuer's deposit, and a recorded one through `chequeRecord`, which needs only the
 * cheque and who is asking. Both build on the same identifying fields from `leaf`. Nothing here
 * changes a cheque.
 */
import type { Books } from '../books';
import type { Cheque, ChequeParty, ChequeState } from '../books/cheques';
import { codeOf, nameOf } from '../books/customers';
import { iban } from '../books/numbers';
import { ICONS } from './icons';

/**
 * The `Record` type makes the compiler demand a text for any state that is added.
 */
const STATUS: Record<ChequeState, string> = {
  BLANK: 'ثبت نشده',
  WAITING: 'در انتظار تایید گیرنده',
  CONFIRMED: 'تایید شده توسط گیرنده',
  REJECTED: 'رد شده توسط گیرنده',
  RETURNED: 'عودت داده شده',
};

/**
 * Here `data` is the name of a logo in plain text, whereas `drawn` sends the picture itself in
 * Base64.
 */
const named = (data: string) => ({ data, mimeType: 'text/plain' });
const drawn = (svg: string) => ({ data: Buffer.from(svg).toString('base64'), mimeType: 'image/svg+xml' });

/**
 * Services are enabled and main by default. The exceptions spread the result and override a flag
 * after it, as `order` does with `enabled: false`.
 */
const method = (key: string, title: string, description: string, logo: { data: string; mimeType: string }) => ({
  key,
  title,
  description,
  logo,
  enabled: true,
  isMain: true,
});

export const CHEQUE_VALUES = {
  chequeMethods: {
    issue: method('ISSUE', 'ثبت چک', 'ثبت چکی که نوشته‌اید به نام گیرنده', named('Cheque')),
    accept: method('ACCEPT', 'تایید یا رد چک', 'پاسخ به چکی که دریافت کرده‌اید', named('ReceiverInquiry')),
    transfer: method('TRANSFER', 'انتقال چک', 'واگذاری چک به شخصی دیگر', named('TransferInquiry')),
    cancel: method('CANCEL', 'عودت چک', 'بازگرداندن چک به دارنده قبلی', named('Repeat')),
    inquiry: method('INQUIRY', 'استعلام چک', 'دیدن مشخصات و آخرین وضعیت چک', named('SearchCheque')),
    inquiry_issuer: { ...method('INQUIRY_ISSUER', 'استعلام صادرکننده', '', named('IssueInquiry')), isMain: false },
    bounced: method('BOUNCED_CHEQUES', 'چک‌های برگشتی', 'چک‌های برگشت‌خورده شما', drawn(ICONS.form)),
    order: { ...method('ORDER', 'درخواست دسته‌چک', 'فعلا فقط در شعبه', named('Edit')), enabled: false },
  },
  chequeReasons: {
    1: 'خرید کالا',
    2: 'خرید خدمات',
    3: 'اجاره و ودیعه',
    4: 'پرداخت قرض و تسویه بدهی',
    5: 'معامله اموال غیرمنقول',
    6: 'سایر موارد',
  },
  minAmountForChequeReason: 1_000_000_000,
  legalEntityAmountForChequeReason: 500_000_000,
};

const leaf = ({ seriesNo, serialNo }: Cheque) => ({
  bankName: 'بانک دوراوی',
  bankCode: '62',
  branchCode: '1024',
  seriesNo,
  serialNo,
});

/** What the owner of a blank cheque is shown before recording it. */
export function blankLeaf({ ledger }: Books, cheque: Cheque) {
  // Only the first account counts. An issuer without one leaves `deposit` undefined, and `iban` is
  // then undefined too instead of failing.
  const [deposit] = ledger.accountsOf(cheque.issuer);
  return {
    ...leaf(cheque),
    valid: cheque.state === 'BLANK',
    iban: deposit && iban(deposit.accountNumber),
    verificationResultDetails: [{ name: nameOf(cheque.issuer) }],
  };
}

/**
 * A recorded cheque. The national system returns the issuer under `recievers` if a receiver asks, and under `holders`
 * otherwise.
 */
export function chequeRecord(cheque: Cheque, asked: 'asReceiver' | 'asGiver') {
  // The latest transfer decides the holder, the reason and the description. With an empty chain
  // there is no holder, so that list is empty, while the issuer is still given.
  const last = cheque.chain.at(-1);
  const issuer: ChequeParty[] = [{ idCode: codeOf(cheque.issuer), name: nameOf(cheque.issuer) }];
  const holder = last ? [last.to] : [];
  return {
    ...leaf(cheque),
    ...cheque.written,
    reason: last?.reason,
    description: last?.description,
    chequeStatusMessage: STATUS[cheque.state],
    guaranteeStatusMessage: 'بدون ضامن',
    blockStatusMessage: cheque.isBlocked ? 'مسدود شده' : 'مسدود نیست',
    recievers: asked === 'asReceiver' ? issuer : holder,
    holders: asked === 'asReceiver' ? holder : issuer,
  };
}
