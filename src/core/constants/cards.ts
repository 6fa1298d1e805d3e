import type { ValueOf } from './valueOf';

export const CARD_STATUS = {
  active: 'ACTIVE',
  block: 'BLOCK',
  embossing: 'EMBOSSING',
  issue: 'SENT_FOR_CARD_ISSUE',
  warm: 'WARM',
} as const;

export type CardStatus = ValueOf<typeof CARD_STATUS>;

export const ISSUE_CARD_STATUS = { sending: 'SENT_FOR_CARD_ISSUE', waiting: 'WAITING_FOR_CARD_ISSUE' } as const;

/** Kinds of the bank's own cards. */
export const SELVANE_TYPE_CARD = {
  bonCards: 'BON_CARD',
  cashCard: 'CASH_CARD',
  creditCard: 'CREDIT_CARD',
  giftCards: 'GIFT_CARD',
  mirvoCards: 'MIRVO_CARD',
  legalVirtualCard: 'LEGAL_VIRTUAL_CARD',
  mainCard: 'MAIN_CARD',
  tankhahCard: 'TANKHAH_CARD',
} as const;

export type SelvaneCardKind = keyof typeof SELVANE_TYPE_CARD;

/** The filters for the designs of gift cards. */
export const GIFT_CARD_TYPES = [
  { title: 'همه', icon: 'All', value: 'all', id: 'all', selected: true },
  { title: 'تولد', icon: 'Birthday', value: 'birthday', id: 'birthday', selected: false },
  { title: 'عاشقانه', icon: 'Love', value: 'love', id: 'love', selected: false },
  { title: 'کودک', icon: 'Baby', value: 'baby', id: 'baby', selected: false },
  { title: 'مناسبات', icon: 'GiftCardStrokeLarger', value: 'occasion', id: 'occasion', selected: false },
] as const;

/** The longest title a customer can give a card. */
export const MAX_LENGTH_TITLE = 35;

/** Rendered over the background colour of a card's front. */
export const CARD_GRADIENT = ['rgba(255,255,255,0.15)', 'rgba(0,0,0,0)'] as const;
