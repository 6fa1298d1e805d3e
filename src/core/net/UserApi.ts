import { readSignIn } from '../storage/signIn';
import type { Id } from '../types/common';
import type { Contact } from '../types/contact';
import type { UserRecord } from '../types/user';
import { GET_USER_INFO, pathTo, USER_CHANGE_AVATAR, USER_LOGOUT, USER_PHONE_NUMBER, USER_WHOAMI } from './endpoints';
import { HttpService, type RequestOptions } from './HttpService';

/** What the bank knows of an account number; `title` is the holder's name. */
export interface NumberInfo extends Contact {
  /** Only for a card. Each has two digits, and belongs to the Jalali calendar. */
  expireMonth?: string;
  expireYear?: string;
}

const tokenToEnd = async () => ({ refreshToken: (await readSignIn())?.refreshToken ?? null });

export const UserApi = {
  getWhoAmI: () => HttpService.get<UserRecord>(USER_WHOAMI),

  /** `number` is that of a card or a deposit, or an IBAN without its "IR". */
  getUserInfo: (number: string) =>
    HttpService.get<NumberInfo | null>(pathTo(GET_USER_INFO, number, 'info'), { none: null }),

  /** The form's field "file" holds the picture. */
  changeAvatar: (form: FormData, options: RequestOptions = { headers: { 'content-type': 'multipart/form-data' } }) =>
    HttpService.post<{ avatarId?: Id }>(USER_CHANGE_AVATAR, form, options),

  deleteAvatar: () => HttpService.delete<unknown>(USER_CHANGE_AVATAR),

  getAvatar: (params: RequestOptions['params']) => HttpService.get<unknown>(USER_CHANGE_AVATAR, { params }),

  changePhoneNumber: (body: { phoneNumber: string }, options?: RequestOptions) =>
    HttpService.post<{ isPhoneNumbersSimilar?: boolean }>(USER_PHONE_NUMBER, body, options),

  logout: async () =>
    HttpService.post<unknown>(USER_LOGOUT, await tokenToEnd(), { currentBody: tokenToEnd, outlivesSignIn: true }),
};
