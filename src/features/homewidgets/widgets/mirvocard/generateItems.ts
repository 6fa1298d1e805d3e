/**
 * Describes a branded card and turns its points and balance into titled rows of text, leaving out
 * a row whose value is null, missing or an empty string.
 */
type Value = number | string | null;

export interface BrandedCard {
  pan?: string | null;
  cardState?: { color?: string | null } | null;
  cashPoint?: Value;
  availablePoint?: Value;
  upgradePoint?: Value;
  yesterdayBalance?: Value;
}

/**
 * The rows appear in this order. Each `field` must be a key of `BrandedCard`, and the titles must
 * differ, since they serve as React keys.
 */
const ROWS = [
  { title: 'امتیاز نقدی', field: 'cashPoint', veil: 'rgba(255,255,255,0.07)' },
  { title: 'امتیاز موجودی', field: 'availablePoint', veil: 'rgba(255,255,255,0.03)' },
  { title: 'امتیاز ارتقاء', field: 'upgradePoint', veil: 'rgba(255,255,255,0.07)' },
  { title: 'موجودی', field: 'yesterdayBalance', veil: 'rgba(255,255,255,0.03)' },
] as const;

/** The rows for which the card has a value. 0 is a value too. */
export const generateItems = (card: BrandedCard) =>
  ROWS.map(({ title, field, veil }) => ({ title, veil, value: String(card[field] ?? '') })).filter(
    ({ value }) => value !== '',
  );
