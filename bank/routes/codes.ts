import { codePurpose, forCustomers, isExempt } from '../http/admission';

/** The codes with which customers confirm their orders. */
export const codes = forCustomers({
  'POST /sms/otp/:type': ({ books, customer, params: { type }, body, headers }) => {
    const purpose = codePurpose(type, customer);
    // The app hands over a code it still holds; while that one is good, the customer isn't asked again.
    if (isExempt(type, body.all) || books.codes.isOpen(purpose, headers.actionotp)) return { otpIsRequired: false };
    const { actionOtpLength: length, actionOtpTtl: ttl } = books.config;
    // Phones look for the word before the colon.
    books.codes.send(purpose, customer.phoneNumber, {
      length,
      ttl,
      text: (code) => `تاورو\nرمز: ${code}\nاین رمز را به هیچ‌کس ندهید.`,
    });
    return { otpIsRequired: true, phoneNumber: customer.phoneNumber, remainingTtl: ttl };
  },
});
