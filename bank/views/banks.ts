import { OWN_CARDS } from '../books/numbers';

export type BankInfo = { label: string; logo: { mimeType: string; data: string } };

const logo = (shapes: string) => ({
  mimeType: 'image/svg+xml',
  data: Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">${shapes}</svg>`).toString('base64'),
});

/** A plain disc with the bank's first letter, because the logos of real banks are protected. */
const bank = (name: string, colour: string): BankInfo => ({
  label: `بانک ${name}`,
  logo: logo(
    `<circle cx="12" cy="12" r="11" fill="${colour}"/>` +
      `<text x="12" y="16.5" font-size="13" text-anchor="middle" fill="#fff">${name.slice(0, 1)}</text>`,
  ),
});

/** This bank, with the logo that is on its cards. */
export const OWN_BANK: BankInfo = {
  label: 'بانک دوراوی',
  logo: logo(
    '<rect x="1" y="1" width="22" height="22" rx="6" fill="#007834"/>' +
      '<path d="M17.6 12A5.6 5.6 0 1 1 15.5 7.6" fill="none" stroke="#fff" stroke-width="2.4" stroke-linecap="round"/>' +
      '<circle cx="12" cy="12" r="1.7" fill="#f3af31"/>',
  ),
};
const OTHER_BANK = bank('دیگر', '#65676a');

/** The banks, with the first six digits of their cards and the three digits that stand for them in an IBAN. */
const BANKS: { cards: string; iban: string; bank: BankInfo }[] = [
  { cards: OWN_CARDS, iban: '062', bank: OWN_BANK },
  { cards: '603799', iban: '017', bank: bank('ملی', '#b5651d') },
  { cards: '610433', iban: '012', bank: bank('ملت', '#c8102e') },
  { cards: '589463', iban: '013', bank: bank('رفاه', '#1f4e9e') },
  { cards: '603769', iban: '019', bank: bank('صادرات', '#2b3990') },
  { cards: '627353', iban: '018', bank: bank('تجارت', '#1c3f94') },
  { cards: '589210', iban: '015', bank: bank('سپه', '#a8721b') },
];

export function bankOf(number: string): BankInfo {
  if (number.length === 13) return OWN_BANK;
  const found = BANKS.find(({ cards, iban }) =>
    number.length === 24 ? number.slice(2, 5) === iban : number.startsWith(cards),
  );
  return found?.bank ?? OTHER_BANK;
}

/** The banks' logos for filtering lists of cards. */
export const cardFilters = () => BANKS.map(({ cards, bank: { logo: mark } }) => ({ value: cards, logo: mark }));
