/*
 * Leads a signed-in person who isn't a customer yet through an application for an account.
 * Starting opens it, the uploads and the form fill its parts in the order of PARTS, and the
 * confirmation hands it to the review, whose result the inquiry fetches. The state lives in the
 * object that applicationOf returns for the customer, and the handlers change it in place. A step
 * first calls openFor, which guards stage and order, then checks its input, and stores through
 * `accept` at the end, so a refused request doesn't count as a received part.
 */
import { applicationOf, PARTS, review, REVIEW_SECONDS, statusOf, type Part } from '../books/applications';
import { codeOf, nameOf, type Customer } from '../books/customers';
import type { Upload } from '../books/files';
import { PROVINCES } from '../books/places';
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { GROUPS } from '../seed/depositaccountsOpening';
import { persianDate, persianDigits } from '../views/persian';

const PICTURE = /^image\/(png|jpe?g|webp|heic)$/;
const VIDEO = /^video\/(mp4|webm|quicktime)$/;
/**
 * A digit, a letter or digit, then eight digits: ten characters, such as 1K23456789.
 */
const SERIAL = /^\d[A-Za-z\d]\d{8}$/;
const POSTAL_CODE = /^[1-9]\d{9}$/;
/** The serial number that the practice bank reads on the back of every identity card. */
const SERIAL_AS_READ = '1K23456789';

const refuse = (message: string) => new Refusal(400, 'APPLICATION_REFUSED', 'درخواست پذیرفته نشد', message);

const dayOf = (time: number) => persianDate(time).join('/');
const birthdayOf = (customer: Customer) => dayOf(Date.parse(customer.birthDate));
/**
 * Adds a zero to digits that stand alone: 1380/1/5 becomes 1380/01/05, while 1380/01/20 stays as
 * it is. Dates have to be in this form before they are compared as text.
 */
const withZeros = (day: string) => day.replace(/\b\d\b/g, '0$&');

/** Every postal code has an address, which is derived from its digits. */
function addressAt(postalCode: string) {
  // The check also protects the lookup below: the first digit is 1 to 9, so the index is 0 to 8.
  // For 1234567890 the result is the first province, house number 91 (90 + 1) and floor "8".
  // Adding one keeps a code that ends in 00 from giving house number 0.
  if (!POSTAL_CODE.test(postalCode)) throw refuse('این کدپستی وجود ندارد.');
  const province = PROVINCES[Number(postalCode[0]) - 1];
  return {
    province: province?.name,
    townShip: province?.cities[0]?.name,
    street: 'خیابان بهار',
    street2: 'کوچه نسترن',
    houseNumber: Number(postalCode.slice(-2)) + 1,
    floor: postalCode[7],
  };
}

function addressLine(postalCode: string): string {
  const { townShip, street, street2, houseNumber } = addressAt(postalCode);
  return [townShip, street, street2, `پلاک ${houseNumber}`].join('، ');
}

/**
 * The view of the application that most steps return. The address is worked out only if there is a
 * postal code, because addressAt would refuse an absent one and the whole answer would fail.
 */
function answerFor(customer: Customer) {
  const application = applicationOf(customer);
  const { serialNumber, postalCode } = application.details;
  return {
    status: statusOf(application),
    nationalCode: codeOf(customer),
    phoneNumber: customer.phoneNumber,
    serialNumber,
    postalCode,
    information: {
      ...application.details,
      firstName: customer.firstName,
      lastName: customer.lastName,
      birthDate: birthdayOf(customer),
      fatherName: 'بهرام',
      address: postalCode && addressLine(postalCode),
      videoMessage: `اینجانب ${nameOf(customer)} به کدملی ${codeOf(customer)} درخواست افتتاح حساب در بانک دوراوی را دارم.`,
    },
    rejectInformation: application.rejections,
  };
}

/** The application, if it is open and all parts before this one have been received. */
function openFor(customer: Customer, part: Part) {
  const application = applicationOf(customer);
  if (application.stage !== 'OPEN') throw refuse('درخواست ناتمامی ندارید.');
  // Only the parts before this one count. The part itself may be there already, which allows a
  // rejected or unwanted one to be sent again.
  const earlier = PARTS.slice(0, PARTS.indexOf(part));
  if (earlier.some((other) => !application.parts[other])) throw refuse('ابتدا مراحل قبل را کامل کنید.');
  return application;
}

/**
 * Stores a part and drops the rejections of this step only, so others still block the
 * confirmation. Files are stored by what `keep` returns, and the form, which has no file, by true.
 */
function accept(customer: Customer, part: Part, content: string | true) {
  const application = applicationOf(customer);
  application.parts[part] = content;
  application.rejections = application.rejections.filter(({ step }) => step !== part);
  return answerFor(customer);
}

function upload({ books, customer }: SignedIn, part: Part, file: Upload | undefined) {
  const { details } = openFor(customer, part);
  const kind = part === 'WAITING_FOR_VIDEO' ? VIDEO : PICTURE;
  if (!file?.content.length || !kind.test(file.type)) throw refuse('فایل خوانده نشد. دوباره آن را بفرستید.');
  // A serial number that is already known stays, so sending the picture again doesn't overwrite
  // what the customer has corrected.
  if (part === 'WAITING_FOR_CARD_BACK_IMAGE') details.serialNumber ??= SERIAL_AS_READ;
  return accept(customer, part, books.files.keep(file, customer));
}

function drawing({ body }: SignedIn): Upload | undefined {
  // A drawn signature comes as base64 text instead of a file. Bytes 1 to 3 of a PNG file spell
  // "PNG". An absent field gives an empty buffer, which fails this test, and `upload` then refuses
  // the undefined file.
  const content = Buffer.from(body.text('fileBase64', ''), 'base64');
  return content.toString('latin1', 1, 4) === 'PNG' ? { name: 'signature.png', type: 'image/png', content } : undefined;
}

function checkedSerial(serial: string): string {
  if (!SERIAL.test(serial)) throw refuse('سریال کارت ملی درست نیست.');
  return serial;
}

function checkedPostalCode(postalCode: string): string {
  // Called only because it throws for a code without an address.
  addressAt(postalCode);
  return postalCode;
}

/** The application to become a customer without visiting a branch. */
export const accountOpening = forCustomers({
  'GET /customers/v2/define/inquiry': ({ books, customer }) => {
    // Has to come before the stage is read, so that a review whose time is over shows its result
    // in this answer.
    review(books, customer);
    const { stage, parts } = applicationOf(customer);
    if (stage === 'NONE') return [];
    // The form is left out, since its part holds true and not the id of a file.
    const files = {
      frontCardId: parts.WAITING_FOR_CARD_FRONT_IMAGE,
      backCardId: parts.WAITING_FOR_CARD_BACK_IMAGE,
      signatureImageId: parts.WAITING_FOR_SIGNATURE_IMAGE,
      videoId: parts.WAITING_FOR_VIDEO,
    };
    return [{ ...answerFor(customer), ...files }];
  },

  'POST /customers/v2/define/identity/start': ({ customer, body }) => {
    const application = applicationOf(customer);
    if (customer.cif) throw refuse('شما مشتری بانک هستید.');
    if (application.stage === 'WAITING_FOR_ADMIN_CHECK') throw refuse('درخواست شما در حال بررسی است.');
    if (!/^\d{1,10}$/.test(body.text('identityNumber'))) throw refuse('شماره شناسنامه درست نیست.');
    const birthday = birthdayOf(customer);
    // The customer may leave out zeros, so the typed date is padded before it is compared.
    if (withZeros(body.text('birthDate')) !== birthday) {
      // Somebody who tries the app with an invented national code has no other way to know the date.
      throw refuse(`تاریخ تولد با کد ملی شما همخوانی ندارد. در بانک تمرینی: ${persianDigits(birthday)}`);
    }
    // Only the stage changes. Parts, details and rejections stay, so after a rejection the
    // customer continues where he was and replaces just the rejected parts.
    application.stage = 'OPEN';
    return answerFor(customer);
  },

  'POST /customers/v2/define/upload/cardFront': (request) =>
    upload(request, 'WAITING_FOR_CARD_FRONT_IMAGE', request.files.file),

  'POST /customers/v2/define/upload/cardBack': (request) =>
    upload(request, 'WAITING_FOR_CARD_BACK_IMAGE', request.files.file),

  'POST /customers/v2/define/upload/signatureImage': (request) =>
    upload(request, 'WAITING_FOR_SIGNATURE_IMAGE', request.files.file ?? drawing(request)),

  'POST /customers/v2/define/upload/video': (request) => upload(request, 'WAITING_FOR_VIDEO', request.files.file),

  'GET /customers/v2/define/postalCode/inquiry': ({ query }) => ({
    postalAddress: addressAt(query.text('postalCode')),
  }),

  'PATCH /customers/v2/define/identity/edit': ({ customer, body }) => {
    const { details } = openFor(customer, 'WAITING_FOR_FURTHER_USER_INFORMATION');
    // One field is changed per request, and the serial number wins if both are sent. The check
    // runs before the assignment, so a refused value leaves the old one in place.
    if (body.has('serialNumber')) details.serialNumber = checkedSerial(body.text('serialNumber'));
    else details.postalCode = checkedPostalCode(body.text('postalCode'));
  },

  'POST /customers/v2/define/identity/finish': ({ books, customer, body }) => {
    const application = openFor(customer, 'WAITING_FOR_FURTHER_USER_INFORMATION');
    const issueDate = withZeros(body.text('issueDate'));
    const cities = PROVINCES.find(({ name }) => name === body.text('province'))?.cities;
    // Comparing text works because both sides have the order year, month, day with zeros. For a
    // birthday on 1380/01/05, that same day is refused, 1380/01/20 is accepted, and today is the
    // last day allowed.
    if (issueDate <= birthdayOf(customer) || issueDate > dayOf(books.clock.now()))
      throw refuse('تاریخ صدور شناسنامه درست نیست.');
    // An unknown province has no cities, so it ends in this refusal too.
    if (!cities?.some(({ name }) => name === body.text('birthLocation')))
      throw refuse('این شهر در استان انتخاب‌شده نیست.');
    if (!/^\d{3}$/.test(body.text('occupation'))) throw refuse('شغل درست نیست.');
    if (body.has('depositGroup') && !GROUPS.has(body.text('depositGroup'))) throw refuse('کد گروه درست نیست.');
    // The details are replaced as a whole, including a serial number read from the card, so the
    // form must contain both numbers. If one of them is refused, the assignment doesn't happen and
    // the old details remain.
    application.details = {
      serialNumber: checkedSerial(body.text('serialNumber')),
      postalCode: checkedPostalCode(body.text('postalCode')),
      issueDate,
      married: body.flag('married'),
    };
    return accept(customer, 'WAITING_FOR_FURTHER_USER_INFORMATION', true);
  },

  'POST /customers/v2/define/confirm': ({ books, customer }) => {
    const application = applicationOf(customer);
    // The app repeats the confirmation if the first answer was lost.
    if (application.stage === 'WAITING_FOR_ADMIN_CHECK') return answerFor(customer);
    if (statusOf(application) !== 'WAITING_FOR_USER_CONFIRM') throw refuse('درخواست شما کامل نیست.');
    // The status alone isn't enough: a rejected part is still stored, so the application looks
    // complete until its replacement clears the rejection.
    if (application.rejections.length) throw refuse('ابتدا موارد رد شده را اصلاح کنید.');
    application.stage = 'WAITING_FOR_ADMIN_CHECK';
    application.confirmedAt = books.clock.now();
    books.phones.send({
      phoneNumber: customer.phoneNumber,
      text: `درخواست افتتاح حساب شما ثبت شد. نتیجه را ${persianDigits(String(REVIEW_SECONDS))} ثانیه دیگر در صفحه خانه ببینید.`,
    });
    return answerFor(customer);
  },
});
