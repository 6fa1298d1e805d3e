import { OWN_CARDS } from '../books/numbers';

export type BankInfo = { label: string; logo: { mimeType: string; data: string } };

/** A plain disc with the bank's first letter: real banks' marks are theirs. */
const logo = (letter: string, colour: string) => ({
  mimeType: 'image/svg+xml',
  data: Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><circle cx="12" cy="12" r="11" fill="${colour}"/>` +
      `<text x="12" y="16.5" font-size="13" text-anchor="middle" fill="#fff">${letter}</text></svg>`,
  ).toString('base64'),
});

const bank = (name: string, colour: string): BankInfo => ({
  label: `بانک ${name}`,
  logo: logo(name.slice(0, 1), colour),
});

export const OWN_BANK = bank('دوراوی', '#14b573');
const OTHER_BANK: BankInfo = { label: 'بانک دیگر', logo: logo('ب', '#65676a') };

/** By the first six digits of a card, and by the three of an IBAN that name the bank. */
const BANKS: { cards: string; iban: string; bank: BankInfo }[] = [
  { cards: OWN_CARDS, iban: '062', bank: OWN_BANK },
  { cards: '603799', iban: '017', bank: bank('ملی', '#b5651d') },
  { cards: '610433', iban: '012', bank: bank('ملت', '#c8102e') },
  { cards: '589463', iban: '013', bank: bank('رفاه', '#1f4e9e') },
  { cards: '603769', iban: '019', bank: bank('صادرات', '#2b3990') },
  { cards: '627353', iban: '018', bank: bank('تجارت', '#1c3f94') },
];

export function bankOf(number: string): BankInfo {
  if (number.length === 13) return OWN_BANK;
  const found = BANKS.find(({ cards, iban }) =>
    number.length === 24 ? number.slice(2, 5) === iban : number.startsWith(cards),
  );
  return found?.bank ?? OTHER_BANK;
}

/** The issuers' logos for lists of cards. */
export const cardFilters = () => BANKS.map(({ cards, bank: { logo: mark } }) => ({ value: cards, logo: mark }));
