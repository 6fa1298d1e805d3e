import type { Books } from '../books';
import type { CodeType, Configuration, Platform } from '../books/configuration';
import type { Customer } from '../books/customers';
import { devicesOf, isSignedBy, type Device } from '../books/devices';
import { confirmFundOrders } from '../books/funds';
import { owesIdentity } from '../books/identity';
import type { Session } from '../books/sessions';
import { returnExpiredGifts } from '../books/gifts';
import { runWhatIsDue } from '../books/standingorders';
import { Refusal } from './refusal';
import { tableFor, type Call } from './routing';

export type SignedIn = Call & { customer: Customer; session: Session };

const BAD_BEARER = new Refusal(401, 'UNAUTHORIZED', 'دسترسی غیرمجاز', 'نشست شما به پایان رسیده است. دوباره وارد شوید.');
const NO_PASSWORD = new Refusal(
  403,
  'PASSWORD_REQUIRED',
  'ورود کامل نشده است',
  'برای ادامه کلمه عبور خود را وارد کنید.',
);
const NO_DEVICE = new Refusal(
  403,
  'NO_DEVICE_HAS_BEEN_REGISTERED',
  'دستگاه ناشناس',
  'این دستگاه برای شما ثبت نشده است. دوباره وارد شوید.',
);
const NOT_ENABLED = new Refusal(
  403,
  'DEVICE_NEED_AUTHENTICATION_TO_BE_ENABLED',
  'احراز هویت لازم است',
  'برای فعال شدن این دستگاه باید احراز هویت کنید.',
);
const BAD_SIGNATURE = new Refusal(
  403,
  'DEVICE_NOT_ENABLED_OR_INVALID_SIGNATURE',
  'امضای نادرست',
  'امضای این دستگاه درست نیست. دوباره وارد شوید.',
);

/** Makes routes for customers who have confirmed their mobile number. They needn't have typed their password yet. */
export const forPhones = tableFor<SignedIn>((call, handle) => confirmed(call, sessionOf(call), handle));

/** Makes routes for customers who have signed in. */
export const forCustomers = tableFor<SignedIn>((call, handle) => {
  const session = sessionOf(call);
  if (!session.passwordGiven) throw NO_PASSWORD;
  deviceOf(session);
  requireIdentity(session.customer, call.books);
  runWhatIsDue(call.books);
  confirmFundOrders(call.books, session.customer);
  returnExpiredGifts(call.books, session.customer);
  return confirmed(call, session, handle);
});

/** Handles the request if it has the signature and the SMS code that the configuration requires. */
function confirmed(call: Call, session: Session, handle: (request: SignedIn) => unknown): unknown {
  const { customer } = session;
  const { codes, config } = call.books;
  if (isListed(call.address, config)) checkSignature(call, deviceOf(session));
  const carryOut = () => handle({ ...call, session, customer });
  const type = codeTypeOf(call, findDevice(session)?.platform);
  return type ? codes.use(codePurpose(type, customer), call.headers.actionotp, carryOut) : carryOut();
}

export const codePurpose = (type: string, customer: Customer) => `${type} of ${customer.id}`;

const findDevice = ({ customer, deviceUniqueId }: Session) =>
  devicesOf(customer).find(({ uniqueId }) => uniqueId === deviceUniqueId);

export function deviceOf(session: Session): Device {
  const device = findDevice(session);
  if (!device) throw NO_DEVICE;
  return device;
}

export function requireIdentity(customer: Customer, { clock }: Books): void {
  if (owesIdentity(customer, clock.now())) throw NOT_ENABLED;
}

function sessionOf({ headers, books }: Call): Session {
  const session = books.sessions.find((headers.authorization ?? '').replace(/^Bearer /, ''), 'access');
  if (!session) throw BAD_BEARER;
  return session;
}

/**
 * Whether the configuration requires a signature. An entry with two asterisks stands for all addresses that begin with
 * it.
 */
function isListed(address: string, { needSignUrls, specificPermittedUrls }: Configuration): boolean {
  const holds = (list: string[]) =>
    list.some((entry) => address.includes(entry.includes('**') ? entry.slice(0, -3) : entry));
  return holds(needSignUrls) && !holds(specificPermittedUrls);
}

/**
 * The app signs the address as it was passed to its HTTP client, so the signed message may or may not contain the
 * query.
 */
function checkSignature({ address, headers }: Call, device: Device): void {
  const messages = [address, address.split('?')[0] ?? ''];
  if (!messages.some((message) => isSignedBy(device, message, headers.signature ?? ''))) throw BAD_SIGNATURE;
}

function codeTypeOf({ address, body, books }: Call, platform: Platform = 'android'): CodeType | undefined {
  const [method = '', ...path] = address.split('-');
  const type = method === 'GET' ? undefined : books.config.needOtpUrls[platform][path.join('-')];
  return type && isExempt(type, body.all) ? undefined : type;
}

/** A customer whose fingerprint reader fails may switch it off without a code; switching it on always needs one. */
export const isExempt = (type: string, body: Readonly<Record<string, unknown>>) =>
  type === 'UPDATE_PREFERENCE' && body.forceIgnoreOtp === true && body.value === 'false';
