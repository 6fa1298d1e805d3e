import { store } from '@/core/statestore/store';
import { shareText } from '@/core/util/shareText';
import { CODE_MARK } from './constants';
import type { Gift, GiftUser } from './types';

export const nameOf = (user: GiftUser | null | undefined) =>
  [user?.firstName, user?.lastName].filter(Boolean).join(' ');

export const generateSenderNameText = (sender: GiftUser) => `از طرف ${nameOf(sender)}`;

const generateGiftMessage = (code?: string | null, address = store.getState().app.websiteUrl) =>
  'کاربر عزیز تاورو\n یه هدیه برات اومده!\u2028کد زیر رو در تاورو وارد کن تا دریافتش کنی.\n ' +
  (code ? `${CODE_MARK} ${code}\n` : '') +
  ` نصب تاورو\n ${address}`;

export const shareGiftCode = (gift: Gift) =>
  shareText({ title: 'هدیه', message: gift.shareText || generateGiftMessage(gift.presentActivationCode) });
