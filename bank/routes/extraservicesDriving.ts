/*
 * Answers inquiries about a car's offences, a licence's penalty points and a driver's risk score,
 * and charges for the first two. Form fields go through read, which throws on a wrong one, and
 * those checks come before the fee moves. An offence inquiry is stored per customer and plate for
 * a day, so repeating it within that time is free. Once it has expired, the next inquiry pays
 * again and replaces it.
 */
import { isBillPaid } from '../books/bills';
import { DAY_MS } from '../books/clock';
import { perCustomer } from '../books/customers';
import { nationalCode } from '../books/numbers';
import { save } from '../books/saved';
import { BANK_ITSELF } from '../books/transfers';
import { forCustomers, type SignedIn } from '../http/admission';
import type { Fields } from '../http/fields';
import { Refusal } from '../http/refusal';
import { offencesOf } from '../seed/extraservicesDriving';
import { partyOf } from '../views/parties';
import { ownDeposit } from './deposits';

const CACHED_FOR_MS = DAY_MS;

type Inquiry = { bills: ReturnType<typeof offencesOf>; totalAmount: number };

/** Stored inquiries, by number plate. An offence that has been paid since then is still listed. */
const inquiriesOf = perCustomer(() => new Map<string, { until: number; inquiry: Inquiry }>());

/**
 * Digits three and four of a plate must lie within 01 to 35: 120234567 passes with 02, and
 * 123634567 fails with 36. A national code is checked by working it out again from its first nine
 * digits and comparing the whole text.
 */
const FORMS = {
  plateNumber: { label: 'شماره پلاک', isRight: (text: string) => /^\d\d(0[1-9]|[12]\d|3[0-5])\d{5}$/.test(text) },
  phoneNumber: { label: 'شماره همراه', isRight: (text: string) => /^09\d{9}$/.test(text) },
  nationalCode: { label: 'کد ملی', isRight: (text: string) => nationalCode(Number(text.slice(0, 9))) === text },
  licenseNumber: { label: 'شماره گواهینامه', isRight: (text: string) => /^\d{10}$/.test(text) },
  birthDate: { label: 'تاریخ تولد', isRight: (text: string) => /^13\d\d\/\d\d\/\d\d$/.test(text) },
};

function read(body: Fields, name: keyof typeof FORMS): string {
  const { label, isRight } = FORMS[name];
  if (isRight(body.text(name))) return body.text(name);
  // The refusal carries the name of the field that failed.
  throw new Refusal(400, 'INVALID_INQUIRY', 'استعلام انجام نشد', `${label} درست نیست.`, { field: name });
}

function takeFee(request: SignedIn, description: string): void {
  const { books, customer, body } = request;
  // These two reads are only for their checks: a wrong value throws before money moves.
  read(body, 'nationalCode');
  read(body, 'phoneNumber');
  // The amount is ten times the configured wage, so a wage of 5,200 moves 52,000.
  books.ledger.move({
    kind: 'DRIVING_OFFENSE',
    from: partyOf(ownDeposit(request, body.text('depositId'))),
    to: BANK_ITSELF,
    amount: books.config.offencesWage * 10,
    orderedBy: customer,
    description,
  });
}

function cachedInquiry({ books, customer, body }: SignedIn): Inquiry | undefined {
  // The plate isn't checked here. One that was never stored gives undefined, as does an expired
  // entry.
  const cached = inquiriesOf(customer).get(body.text('plateNumber'));
  return cached && books.clock.now() < cached.until ? cached.inquiry : undefined;
}

function freshInquiry(request: SignedIn): Inquiry {
  const { books, customer, body } = request;
  // The plate is checked before the fee, so a wrong one costs nothing.
  const plateNumber = read(body, 'plateNumber');
  // If the fee can't be taken this throws, and no inquiry is worked out or stored.
  takeFee(request, 'کارمزد استعلام خلافی خودرو');
  const now = books.clock.now();
  // Offences already paid are left out when the inquiry is made, so the total counts only what was
  // still owed then. With none left it is 0.
  const bills = offencesOf(plateNumber, now).filter((bill) => !isBillPaid(books.ledger, bill));
  const inquiry = { bills, totalAmount: bills.reduce((sum, { price }) => sum + price, 0) };
  inquiriesOf(customer).set(plateNumber, { until: now + CACHED_FOR_MS, inquiry });
  return inquiry;
}

export const driving = forCustomers({
  'POST /refund/drivingOffenses/cache/inquiry': cachedInquiry,

  'POST /refund/drivingOffenses/inquiry': (request) => {
    const { books, customer, body } = request;
    // The fee sits inside freshInquiry, so a stored inquiry skips it.
    const inquiry = cachedInquiry(request) ?? freshInquiry(request);
    // By now the inquiry has succeeded, so a refused one never saves a contact.
    if (body.flag('saveContact')) {
      const plate = { contactType: 'DRIVING_OFFENSE', number: body.text('plateNumber'), title: 'خودرو' };
      save(books, customer, plate).data = body.all;
    }
    return inquiry;
  },

  // The practice bank takes a licence's penalty points from its last digit.
  'POST /refund/drivingNegativeScore/inquiry': (request) => {
    // Read before the fee is taken, so a malformed licence number costs nothing.
    const LicenseNumber = read(request.body, 'licenseNumber');
    takeFee(request, 'کارمزد استعلام نمره منفی گواهینامه');
    return { LicenseNumber, NegativeScore: Number(LicenseNumber.at(-1)) };
  },

  // The practice bank takes a driver's risk score from the last digit of the national code.
  'POST /refund/riskScore/inquiry': ({ body }) => {
    // The birth date must pass its check but has no part in the score. This route takes no fee.
    read(body, 'birthDate');
    return { score: Number(read(body, 'nationalCode').at(-1)) };
  },
});
