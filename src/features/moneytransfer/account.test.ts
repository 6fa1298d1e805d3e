import { isCardSource, isSameNumber, numberToDebit, partyOfSource, shownNumber, toTransferSource } from './account';

const PAN = '6037997012345618';
const DEPOSIT = '0200123456707';
const IBAN = '880170000000001130456700';

it.each([
  ['a deposit', { accountNumber: DEPOSIT }, 'DEPOSIT', DEPOSIT, false],
  ['a card of another bank', { pan: PAN }, 'CARD', PAN, true],
  ['a card with its deposit', { pan: PAN, accountNumber: DEPOSIT }, 'DEPOSIT', PAN, true],
])('wraps %s so that the chosen number pays', (_name, record, type, number, isCard) => {
  const source = toTransferSource(record);
  expect([source.type, source.info.accountNumber, isCardSource(source)]).toEqual([type, number, isCard]);
});

it('debits the card of a repeated transfer, which has no account number', () => {
  expect(numberToDebit({ info: { pan: PAN }, type: 'CARD' })).toBe(PAN);
});

it.each([
  [partyOfSource(toTransferSource({ pan: PAN, accountNumber: DEPOSIT })), '6037 9970 1234 5618'],
  [{ number: IBAN, contactType: 'IBAN' }, `IR${IBAN}`],
  [{ number: `IR${IBAN}`, contactType: 'IBAN' }, `IR${IBAN}`],
  [{ number: 'undefined', contactType: 'IBAN' }, 'نامشخص'],
] as const)('shows %j as %s', (party, shown) => {
  expect(shownNumber(party)).toBe(shown);
});

it('knows an IBAN with and without its letters, and takes no two missing numbers for the same', () => {
  expect(isSameNumber(IBAN, `IR${IBAN}`)).toBe(true);
  expect(isSameNumber(undefined, undefined)).toBe(false);
});
