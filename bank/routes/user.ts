/*
 * Lets customers change their own record, look up the holder of an account number, send feedback
 * and take part in referrals. Pictures, referrals and feedback are kept in separate records per
 * customer, while the phone number is written to the customer itself. In the referral routes,
 * entering a code credits the inviter, and either entering one or declining sets canRefer to
 * false. Choosing a deposit for the gift is what gives a customer a code to share.
 */
import { perCustomer } from '../books/customers';
import { forCustomers } from '../http/admission';
import { Refusal } from '../http/refusal';
import { contactOf, partyFor } from '../views/parties';
import { avatarOf, referralOf } from '../views/user';
import { ownDeposit } from './deposits';
import { NO_PICTURE } from './identity';

const WRONG_PHONE = new Refusal(
  400,
  'INVALID_PHONE_NUMBER',
  'شماره همراه نادرست',
  'شماره همراه باید ۱۱ رقم باشد و با ۰۹ شروع شود.',
);
const NO_HOLDER = new Refusal(
  400,
  'HOLDER_NOT_FOUND',
  'صاحب حساب پیدا نشد',
  'این شماره کارت، سپرده یا شبا وجود ندارد.',
);

const NO_INVITER = new Refusal(
  404,
  'REFERRAL_CODE_NOT_FOUND',
  'کد معرف نادرست',
  'کسی با این کد معرف پیدا نشد. کد را دوباره ببینید.',
);

/** What the customer has written to the bank. */
export const feedbackOf = perCustomer<string[]>(() => []);

/** The customer's own record, and the name of the owner of an account number. */
export const user = forCustomers({
  'POST /user/profile/avatar': ({ books, customer, files }) => {
    // The file is later loaded from the app's own address, where a web page or script would be dangerous.
    if (!files.file || !/^image\/(png|jpe?g|webp|heic)$/.test(files.file.type)) throw NO_PICTURE;
    const avatarId = books.files.keep(files.file);
    avatarOf(customer).id = avatarId;
    return { avatarId };
  },

  'DELETE /user/profile/avatar': ({ customer }) => {
    avatarOf(customer).id = null;
  },

  'POST /user/changePhoneNumber': ({ customer, body }) => {
    const phoneNumber = body.text('phoneNumber');
    // The pattern covers the whole text: 09 and nine more digits. Spaces or a country code such as
    // +98 are refused.
    if (!/^09\d{9}$/.test(phoneNumber)) throw WRONG_PHONE;
    // Changes the shared record in place, so the next sign-in code goes to the new number.
    Object.assign(customer, { phoneNumber, ownsPhoneNumber: true });
    return { isPhoneNumbersSimilar: true };
  },

  'GET /user/:number/info': ({ books, customer, params }) => {
    const party = partyFor(books, params.number);
    if (!party) throw NO_HOLDER;
    // The expiry date is added only for a card that the customer holds. For someone else's card, a
    // deposit or an IBAN both fields are undefined, which JSON leaves out.
    const card = books.cards.find(({ pan, holder }) => pan === params.number && holder === customer);
    return { ...contactOf(party), expireMonth: card?.expireMonth, expireYear: card?.expireYear };
  },

  'POST /contents/feedback': ({ customer, body }) => void feedbackOf(customer).push(body.text('body', '')),

  'POST /userReferral': ({ books, customer, body }) => {
    const code = body.text('referCode');
    // The customer is left out of the search, so nobody can enter his own code.
    const inviter = books.register.search((other) => other !== customer && referralOf(other).referralCode === code);
    if (!inviter) throw NO_INVITER;
    // Both records change only after an inviter is found, so a wrong code can be corrected and
    // sent again.
    referralOf(inviter).giftReceivedCount += 1;
    referralOf(customer).canRefer = false;
  },

  'POST /userReferral/deposit/:id': (request) => {
    const referral = referralOf(request.customer);
    referral.giftReceivedDeposit = ownDeposit(request, request.params.id).accountNumber;
    // The code is made once. Choosing another deposit later changes where the gift goes, but a
    // code that has already been shared keeps working.
    referral.referralCode ??= `Tv${request.customer.cif}`;
  },

  'POST /userReferral/noCode': ({ customer }) => {
    referralOf(customer).canRefer = false;
  },
});
