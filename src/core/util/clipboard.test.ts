/*
 * Compares whole texts, trailing spaces and line breaks included, across the branches of
 * `formatClipBoardText`.
 */
import { formatClipBoardText } from './clipboard';

// The number of no kind differs from the card's only in its last digit, and so gets the fallback
// word. An empty number drops the first line, while a wallet keeps its owner line even without an
// owner.
it.each([
  [
    'a card',
    ['6815301012345678', 'سارا', 'tavoro.example'],
    'شماره کارت: 6815301012345678\n صاحب کارت: سارا\ntavoro.example',
  ],
  ['an IBAN', ['IR470620000000200123456789'], 'شماره شبا: IR470620000000200123456789\n '],
  ['a number of no kind', ['6815301012345679', 'سارا'], 'شماره سپرده: 6815301012345679\n صاحب سپرده: سارا\n'],
  [
    'a wallet',
    ['16212345678901', 'سارا', 'tavoro.example'],
    'شناسه کیف پول: 16212345678901\nدارنده کیف: سارا\ntavoro.example',
  ],
  ['a card of which the bank names no owner', ['6815301012345678', null, null], 'شماره کارت: 6815301012345678\n '],
  ['such a wallet', ['16212345678901', null, null], 'شناسه کیف پول: 16212345678901\nدارنده کیف: \n'],
  ['nothing but the last line', ['', '', 'tavoro.example'], 'tavoro.example'],
] as const)('copies %s', (_, [number, owner, lastLine], text) => {
  expect(formatClipBoardText(number, owner, lastLine)).toBe(text);
});
