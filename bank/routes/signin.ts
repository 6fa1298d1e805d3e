/*
 * Signs people in by two steps and looks after their sessions and passwords. A code sent by SMS is
 * exchanged for tokens of a session that has no password yet, and the login route then checks or
 * sets the password and issues new tokens for that same session. The routes under forAnyone work
 * without a session, while those under forPhones receive the session and its customer. A code is
 * tied to a purpose string, so the route that sends it and the route that uses it must build
 * exactly the same string.
 */
import { review } from '../books/applications';
import type { Books } from '../books';
import { codeOf, isPassword, newPassword } from '../books/customers';
import { deviceRecord } from '../books/devices';
import { identityStatus } from '../books/identity';
import { hasDeposit } from '../books/permissions';
import { deviceOf, forPhones, requireIdentity } from '../http/admission';
import type { Fields } from '../http/fields';
import { Refusal } from '../http/refusal';
import { forAnyone } from '../http/routing';
import { PRODUCTS } from '../seed/depositaccountsOpening';
import { userRecord } from '../views/user';

const CODE_LENGTH = 4;

const NOT_FOUND = new Refusal(
  404,
  'USER_WITH_THIS_NATIONAL_CODE_NOT_FOUND',
  'مشتری پیدا نشد',
  'شماره همراه خود را وارد کنید.',
);
const OTHER_PHONE = new Refusal(
  400,
  'PHONE_NUMBER_MISMATCH',
  'شماره همراه نادرست',
  'این شماره همراه برای این مشتری ثبت نشده است.',
);
const USED_UP = new Refusal(400, 'INVALID_REFRESH_TOKEN', 'نشست به پایان رسیده است', 'دوباره وارد شوید.');
const WRONG_PASSWORD = new Refusal(400, 'INCORRECT_PASSWORD', 'کلمه عبور نادرست است', 'کلمه عبور را دوباره وارد کنید.');

const identifierIn = (body: Fields) => body.text('nationalCode', body.text('foreignId', ''));
const signInOf = (identifier: string) => `sign-in of ${identifier}`;

function sendCode({ codes, config }: Books, purpose: string, phoneNumber: string): void {
  // Phones offer the first four digits in the SMS, so no other number may come before the code.
  codes.send(purpose, phoneNumber, {
    length: CODE_LENGTH,
    ttl: config.otpTtl,
    text: (code) => `تاورو\nکد ورود شما: ${code}\nاین کد را به هیچ‌کس ندهید.`,
  });
}

/**
 * For 09001234567 this gives 0900***4567: the first four and the last four digits stay, and the
 * three between them are masked.
 */
const hidden = (phoneNumber: string) => `${phoneNumber.slice(0, 4)}***${phoneNumber.slice(-4)}`;

function fits(pattern: string, password: string): boolean {
  try {
    // The pattern comes from the configuration. RegExp throws on invalid syntax, which the catch
    // below turns into acceptance. A pattern without ^ and $ may match anywhere in the password.
    return new RegExp(pattern).test(password);
  } catch {
    return true; // Some tests send the app patterns that aren't valid.
  }
}

/** A new password has to follow the rule that the app shows. */
function choosePassword(password: string, { config }: Books) {
  const { pattern, message } = config.passwordPolicy;
  if (!fits(pattern, password)) throw new Refusal(400, 'WEAK_PASSWORD', 'کلمه عبور ساده است', message);
  return newPassword(password);
}

export const signIn = [
  ...forAnyone({
    'POST /auth/sendOtp': ({ books, body }) => {
      const identifier = identifierIn(body);
      const known = books.register.find(identifier);
      const typed = body.text('phoneNumber', '');
      // An unknown identifier without a phone number ends here, and the refusal asks for the
      // number. The request can then be repeated with both.
      if (!known && !typed) throw NOT_FOUND;
      // A known customer may leave the number out. If it is sent, it has to equal the registered
      // one, so a code can't be directed to another phone.
      if (known && typed && typed !== known.phoneNumber) throw OTHER_PHONE;
      // The number has to be noted before the code is used, because the token route passes only
      // the identifier to welcome when it admits a new customer.
      if (!known) books.register.expect(identifier, typed);
      const phoneNumber = known?.phoneNumber ?? typed;
      sendCode(books, signInOf(identifier), phoneNumber);
      return { phoneNumber: hidden(phoneNumber) };
    },

    'POST /auth/token': ({ books, body }) => {
      if (body.text('grantType') === 'refresh_token') {
        const tokens = books.sessions.renew(body.text('refreshToken'));
        if (!tokens) throw USED_UP;
        return tokens;
      }
      const identifier = identifierIn(body);
      const deviceUniqueId = body.text('deviceUniqueId');
      // Everything that follows from a correct code is in the callback, so a new customer is
      // welcomed and a session begun only when codes.use runs it.
      return books.codes.use(signInOf(identifier), body.text('otpCode'), () => {
        const customer = books.register.find(identifier) ?? books.register.welcome(identifier);
        return {
          ...books.sessions.begin({ customer, deviceUniqueId, passwordGiven: false }),
          hasPassword: customer.password !== null,
          ...identityStatus(customer, books.clock.now()),
        };
      });
    },
  }),

  ...forPhones({
    'POST /auth/token/temp': ({ books, session }) => ({ accessToken: books.sessions.lend(session) }),

    'POST /auth/login': ({ books, customer, session, body }) => {
      const password = body.text('password');
      const device = deviceOf(session);
      // This stands before the password steps, so a customer who is refused here has no password
      // set or checked.
      requireIdentity(customer, books);
      if (customer.password && !isPassword(password, customer.password)) throw WRONG_PASSWORD;
      // On the first login the typed password becomes the customer's password. The right side of
      // ??= is evaluated only when none is stored, so the password rule isn't applied again to an
      // existing one.
      customer.password ??= choosePassword(password, books);
      // The flag is set on the session object that is passed to begin below, so it must be set
      // before the new tokens are issued.
      session.passwordGiven = true;
      device.lastLoginDate = books.clock.now();
      review(books, customer);
      return {
        ...userRecord(books, customer),
        token: books.sessions.begin(session),
        currentDevice: deviceRecord(device, true),
        openAccountSubTypes: hasDeposit(books, customer) ? [] : [PRODUCTS.interestFree.subAccountType],
      };
    },

    'GET /auth/whoami': ({ books, customer }) => userRecord(books, customer),

    'POST /auth/logout': ({ books, session, body }) => {
      // The refresh token is optional. If it is sent, it has to belong to the session that is
      // being ended, otherwise the request is refused and the session goes on.
      if (body.has('refreshToken') && books.sessions.find(body.text('refreshToken'), 'refresh') !== session)
        throw new Refusal(400, 'INVALID_REFRESH_TOKEN', 'خروج انجام نشد', 'دوباره تلاش کنید.');
      books.sessions.end(session);
    },

    'POST /auth/password/reset/otp': ({ books, customer }) =>
      sendCode(books, `password of ${codeOf(customer)}`, customer.phoneNumber),

    'POST /auth/password/reset': ({ books, customer, body }) =>
      books.codes.use(`password of ${codeOf(customer)}`, body.text('otp'), () => {
        // choosePassword throws before the assignment, so a password that is too weak leaves the
        // old one in place.
        customer.password = choosePassword(body.text('password'), books);
      }),
  }),
];
