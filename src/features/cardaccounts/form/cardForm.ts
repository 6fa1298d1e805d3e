import type { Card, CardForm } from '@/core/types/card';

export const PAN_LENGTH = 16;

/** The values of the form for adding or editing a card. */
export interface Draft {
  digits: string;
  expireMonth: string;
  expireYear: string;
  /** Only a colour that was chosen in this form. */
  color?: string;
  title?: string;
}

export const draftOf = (card?: Card): Draft => ({
  digits: card?.pan ?? '',
  expireMonth: card?.expireMonth ?? '',
  expireYear: card?.expireYear ?? '',
  // The form has a field for the title only if the card already has a title.
  title: card?.title || undefined,
});

/** The first eight digits and the last one decide a card's design, so typing them discards the chosen colour. */
export function withDigits(draft: Draft, digits: string): Draft {
  const keepsLook = digits.length > 8 && digits.length < PAN_LENGTH;
  return { ...draft, digits, color: keepsLook ? draft.color : undefined };
}

/** `month` as the picker gives it: "1403/07". */
export const withExpiry = (draft: Draft, month: string): Draft => ({
  ...draft,
  expireYear: month.slice(2, 4),
  expireMonth: month.slice(5, 7),
});

/** An unfinished number is sent as an empty one, which the bank refuses. */
export const formOf = ({ digits, expireMonth, expireYear, color, title }: Draft): CardForm => ({
  pan: digits.length === PAN_LENGTH ? digits : '',
  expireMonth,
  expireYear,
  ...(color && { color }),
  // An empty title removes the old one.
  ...(title !== undefined && { title: title.trim() }),
});
