/*
 * Gives example parameters for the sign-in screens; undefined means that none are passed.
 */
import type { Examples } from '@/core/navigation/screenExamples';

export const examples: Examples = {
  NationalCodeScreen: [undefined],
  PhoneNumberScreen: [undefined],
  resetPassword: [undefined],
  SetPasswordScreen: [{ hasPassword: true }, { hasPassword: false }],
};
