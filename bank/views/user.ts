/*
 * Builds the record that describes a signed-in customer to the app. `userRecord` joins the
 * customer's own fields with the picture and referral state kept per customer, and with
 * permissions and wallets worked out from the books at each call. The record is therefore a
 * snapshot and has to be built again after a change.
 */
import type { Books } from '../books';
import { codeOf, nameOf, perCustomer, type Customer } from '../books/customers';
import { hasDeposit, permissionsOf } from '../books/permissions';
import { persianDate } from './persian';
import { walletSummaries } from './wallets';

type Referral = {
  canRefer: boolean;
  referralCode: string | null;
  giftReceivedDeposit: string | null;
  giftReceivedCount: number;
};

export const referralOf = perCustomer<Referral>(() => ({
  canRefer: true,
  referralCode: null,
  giftReceivedDeposit: null,
  giftReceivedCount: 0,
}));

/** The file id of the customer's picture. */
export const avatarOf = perCustomer<{ id: string | null }>(() => ({ id: null }));

/** The customer's record as the app gets it, at the sign-in and from GET /auth/whoami. */
export function userRecord(books: Books, customer: Customer) {
  // Empty codes become null below. `canRefer` comes after the spread to override the stored flag:
  // it is true only if that flag is set and the customer has a deposit.
  const { id, nationalCode, foreignId, firstName, lastName, birthDate, phoneNumber, ownsPhoneNumber, cif } = customer;
  return {
    id,
    nationalCode: nationalCode || null,
    foreignId: foreignId || null,
    firstName,
    lastName,
    birthdate: birthDate,
    formattedBirthdate: persianDate(Date.parse(birthDate)).join('/'),
    phoneNumber,
    isPhoneNumbersSimilar: ownsPhoneNumber,
    cif,
    avatarId: avatarOf(customer).id,
    permissions: permissionsOf(books, customer),
    digitalRialWallet: walletSummaries(customer),
    referralDTO: { ...referralOf(customer), canRefer: hasDeposit(books, customer) && referralOf(customer).canRefer },
    fastAuthenticationCardDataRequired: true,
    videoMessage: `اینجانب ${nameOf(customer)} به کدملی ${codeOf(customer)} درخواست احراز هویت جهت استفاده از تاورو را دارم.`,
  };
}
