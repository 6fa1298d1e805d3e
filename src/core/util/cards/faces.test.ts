/*
 * Checks how a card number, a chosen colour and a named design lead to the face that is drawn. The
 * expected colours depend on the platform, so a mocked constant stands for the device and is
 * switched within a test. The prefix table is the real one, so a changed colour or digit there can
 * fail these tests.
 */
import { readableOn } from '../colors';
import { checkSelvanePattern, findBankCardPattern, findSelvaneCardType, findSubPattern } from './faces';
import { BANK_CARD_PREFIXES } from './prefixes';

// The mock is a plain object that `findBankCardPattern` reads on each call, so assigning to
// `IS_IOS` takes effect at once.
jest.mock('../../constants/device', () => ({ IS_IOS: false }));
const device = jest.requireMock<{ IS_IOS: boolean }>('../../constants/device');
afterEach(() => void (device.IS_IOS = false));

it('draws a card in its bank’s colour, darkened on Android, or in the one the customer chose', () => {
  const card = '6815310000000000';
  expect(findBankCardPattern(card)).toMatchObject({
    label: 'بانک دوراوی ایران',
    backgroundColor: '#005187',
    cardShadow: '#005187',
  });
  expect(findBankCardPattern(card, '#6b4fa8')).toMatchObject({
    backgroundColor: '#4b3776',
    logo: findBankCardPattern(card).logo,
  });
  // On iOS the chosen colour stays as it is and only the shadow is 30% darker: 4b, 37, 76 become
  // 35, 27, 53.
  device.IS_IOS = true;
  expect(findBankCardPattern(card, '#4b3776')).toMatchObject({ backgroundColor: '#4b3776', cardShadow: '#352753' });
});

it('darkens a bright colour until white words can be read on it, and leaves it to dark ones', () => {
  device.IS_IOS = true;
  const { backgroundColor: gold, cardShadow } = findBankCardPattern('5892101111111114');
  // Getting the same colour back means that its contrast with white is already at least 4.5.
  expect(readableOn('#ffffff', gold)).toBe(gold);
  expect(readableOn('#ffffff', cardShadow)).toBe(cardShadow);
  // This issuer has dark text, so the step that darkens for white words is skipped.
  expect(findBankCardPattern('6276481111111111').backgroundColor).toBe('#9ddc6f');
});

it('draws a card of an unknown bank without mark and pattern', () => {
  expect(findSubPattern('000000')).toBeUndefined();
  expect(findBankCardPattern('')).toMatchObject({
    logo: undefined,
    pattern: undefined,
    backgroundColor: expect.stringMatching(/^#/),
  });
});

it('tells the kinds of our own cards by their next digits', () => {
  expect(findSubPattern('681530', '2', '0')).toMatchObject({ type: 'bonCards', label: 'بانک دوراوی' });
  // Digits 12 and 7 belong to different kinds that share the ribbons design, hence the equal
  // markup.
  expect(findSubPattern('681530', '1', '2')?.pattern).toBe(findSubPattern('681530', '7')?.pattern);
  expect(findSubPattern('681530', '1', '2')?.type).toBeUndefined();
  // Empty digits match no kind, so the table's own object comes back, not a copy.
  expect(findSubPattern('681530', '', '')).toBe(BANK_CARD_PREFIXES['681530']);
  expect([findSelvaneCardType('3'), findSelvaneCardType('1', '2'), findSelvaneCardType('1', '9')]).toEqual([
    'giftCards',
    'mirvoCards',
    false,
  ]);
});

it('follows the face that the bank names rather than the digits', () => {
  // By its digits this card would be one of the `bonCards`; the named design wins, and no type is
  // set.
  const gold = findSubPattern('681530', '2', '0', 'gold');
  expect(gold?.type).toBeUndefined();
  expect(gold?.color).not.toBe(BANK_CARD_PREFIXES['681530']?.color);
  expect(findSubPattern('681530', '2', '0', 'unheard of')?.type).toBe('bonCards');
});

it('knows our own cards', () => {
  expect(['6815301012345678', '6815311012345678', '68153'].map(checkSelvanePattern)).toEqual([true, false, false]);
});
