import type { Id } from './common';

export interface Referral {
  canRefer?: boolean;
  referralCode?: string | null;
  /** The deposit that receives the gifts for invitations; without it the customer isn't shown the code. */
  giftReceivedDeposit?: string | null;
  giftReceivedCount?: number;
}

/** The signed-in customer, as the bank describes them at the sign-in and in answer to "who am I". */
export interface UserRecord {
  avatarId?: Id | null;
  birthdate?: string | null;
  formattedBirthdate?: string | null;
  /** Customer number; missing until the user is a customer of the bank. */
  cif?: string | null;
  firstName?: string | null;
  foreignId?: string | null;
  id?: Id | null;
  /** The mobile number belongs to the holder of the national code. */
  isPhoneNumbersSimilar?: boolean | null;
  lastName?: string | null;
  nationalCode?: string | null;
  permissions?: string[] | null;
  phoneNumber?: string | null;
  referralDTO?: Referral | null;
  digitalRialWallet?: unknown;
  fatherName?: string | null;
  /** The text that the customer must say in the video that proves their identity. */
  videoMessage?: string | null;
  /** The proof of identity also needs the serial number of the national card and the birth date. */
  fastAuthenticationCardDataRequired?: boolean | null;
}

export interface Preference {
  key: string;
  value?: string | number | null;
}

/** What the bank has understood of a spoken order. */
export interface VoiceCommand {
  action?: string;
  type?: string;
  amount?: number;
  /** The answer to a question about balances. */
  balance?: number;
  destinations?: { contact: { id?: Id; title?: string; number: string; subType?: string } }[];
  sources?: { contact: { id?: Id; title?: string; number: string } }[];
}
