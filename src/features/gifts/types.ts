import type { Id } from '@/core/types/common';
import type { GiftConfig } from '@/core/types/gift';
import type { AnimationData } from '@/theme/animations';

/** A design. Its paths are relative to `TAVORO_URL`. */
export interface GiftTemplate {
  id?: Id;
  image?: string | null;
  animation?: string | null;
  /** "json" for a Lottie file, or "gif". */
  animationType?: string | null;
  /** Added by the app: the name of the design's category. */
  subType?: string;
  /** Added by the app: the file of a "json" design, once it is downloaded. */
  lottieFile?: AnimationData;
}

export interface GiftCategory {
  name: string;
  title: string;
  /** An SVG document. */
  icon?: string | null;
  enabled?: boolean | null;
  templates?: GiftTemplate[] | null;
  texts?: string[] | null;
}

export interface PresentConfig extends Omit<GiftConfig, 'giftTexts'> {
  categories?: GiftCategory[] | null;
}

export interface GiftUser {
  firstName?: string | null;
  lastName?: string | null;
}

export interface Gift {
  id?: Id;
  status?: string | null;
  amount?: number | null;
  presentActivationCode?: string | null;
  /** A PNG in Base64. */
  qrActivationCode?: { data?: string | null } | null;
  shareText?: string | null;
  presentReceiverPhoneNumber?: string | null;
  presentText?: string | null;
  presentTemplate?: GiftTemplate | null;
  /** The sender. */
  user?: GiftUser | null;
  receiverUser?: GiftUser | null;
  /** The line with which the bank greets the receiver. */
  formattedName?: string | null;
  senderAccountNumber?: string | null;
  /** Formatted by the bank. */
  createdDate?: string | null;
  formattedActivationDate?: string | null;
  /** Seconds since 1970. */
  expirationDate?: number | null;
  activationDate?: number | null;
}

export type PresentType = 'SENT_PRESENT' | 'RECEIVED_PRESENT';

/** A gift as the customer has composed it, before it is paid for. */
export interface GiftDraft {
  selectedTemplate: GiftTemplate;
  phoneNumber: string;
  giftText: string;
  /** In rials: a string of digits if it was typed, a number if the bank has suggested it. */
  giftAmount: string | number;
}
