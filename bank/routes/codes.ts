import { codePurpose, forCustomers, isExempt } from '../http/admission';

/** The codes with which customers confirm their orders. */
export const codes = forCustomers({
  'POST /sms/otp/:type': ({ books, customer, params: { type }, body, headers }) => {
    const purpose = codePurpose(type, customer);
    // The app sends a code that it still has. While that one is valid, the customer needn't type a new one.
    if (isExempt(type, body.all) || books.codes.isOpen(purpose, headers.actionotp)) return { otpIsRequired: false };
    const { actionOtpLength: length, actionOtpTtl: ttl } = books.config;
    // Phones find the code by the word before the colon.
    books.codes.send(purpose, customer.phoneNumber, {
      length,
      ttl,
      text: (code) => `تاورو\nرمز: ${code}\nاین رمز را به هیچ‌کس ندهید.`,
    });
    return { otpIsRequired: true, phoneNumber: customer.phoneNumber, remainingTtl: ttl };
  },
});
