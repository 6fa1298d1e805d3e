/*
 * Lists the two screens that ask for an identifier as gallery states.
 */
import GetNationalCode from './GetNationalCode';
import GetPhoneNumber from './GetPhoneNumber';

export const states = { 'national code': GetNationalCode, 'mobile number': GetPhoneNumber };
