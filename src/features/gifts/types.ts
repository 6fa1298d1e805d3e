import type { Id } from '@/core/types/common';
import type { GiftConfig } from '@/core/types/gift';
import type { AnimationData } from '@/theme/animations';

/** A design. Its paths lie below `TAVORO_URL`. */
export interface GiftTemplate {
  id?: Id;
  image?: string | null;
  animation?: string | null;
  /** "json" for a Lottie file, or "gif". */
  animationType?: string | null;
  /** The app's own: the name of the design's category. */
  subType?: string;
  /** The app's own: the file of a "json" design, once it is downloaded. */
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
  /** Ready to be shown. */
  createdDate?: string | null;
  formattedActivationDate?: string | null;
  /** Seconds since 1970. */
  expirationDate?: number | null;
  activationDate?: number | null;
}

export type PresentType = 'SENT_PRESENT' | 'RECEIVED_PRESENT';

/** A gift as the customer has put it together, before a deposit pays for it. */
export interface GiftDraft {
  selectedTemplate: GiftTemplate;
  phoneNumber: string;
  giftText: string;
  /** Rials: typed digits, or a suggestion of the bank. */
  giftAmount: string | number;
}
