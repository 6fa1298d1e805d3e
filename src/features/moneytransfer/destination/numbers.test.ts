import { MASK_TYPE } from '@/core/constants/inputs';
import { clipboard } from '@/platform/clipboard';
import { fetchCopiedText, regexOnInput } from './copiedNumber';
import { judgeNumber, maskFor, searchTextOf } from './typedNumber';

const CARD = '6037997012345618';
const DEPOSIT = '0200123456707';
const IBAN = '880170000000001130456700';

const inFours = (number: string, between: string) => number.replace(/.{4}(?=.)/g, `$&${between}`);

describe('a typed text', () => {
  it.each([
    ['6', 'card'],
    [inFours(CARD, ' '), 'card'],
    [`${inFours(CARD, '-')}1`, 'shaba'],
    ['0'.repeat(16), 'deposit'],
    ['0'.repeat(17), 'shaba'],
    ['IR88', 'shaba'],
    ['R88', 'shaba'],
    ['ir 88', 'shaba'],
    ['IR', 'deposit'],
    ['Amir', 'deposit'],
    ['', 'deposit'],
  ] as const)('"%s" takes the %s mask', (text, kind) => {
    expect(maskFor(text).options.mask).toBe(MASK_TYPE[kind]);
  });

  it.each([
    [`IR${IBAN}`, IBAN],
    ['۰۲۰۰ ١٢٣', '0200123'],
    ['محمود جعفری ', 'محمود جعفری'],
    ['Iraj', 'Iraj'],
  ])('"%s" is searched as "%s"', (text, searched) => {
    expect(searchTextOf(text)).toBe(searched);
  });

  it.each([
    [CARD, 'valid'],
    [DEPOSIT, 'valid'],
    [`IR${IBAN}`, 'valid'],
    [CARD.slice(0, 15), 'unfinished'],
    [`IR${CARD}`, 'unfinished'],
    [`${CARD.slice(0, 15)}9`, 'mistyped'],
    [`IR${IBAN.slice(0, 23)}1`, 'mistyped'],
    ['a name of 13 .', 'unfinished'],
  ])('"%s" is %s', (text, verdict) => {
    expect(judgeNumber(text)).toBe(verdict);
  });
});

describe('a copied text', () => {
  it.each([
    [`شماره کارت: ${inFours(CARD, '-')}\nبه نام پروین`, CARD],
    [inFours(CARD, ' ').replace(/\d/g, (digit) => '۰۱۲۳۴۵۶۷۸۹'[Number(digit)]!), CARD],
    [`${CARD} 500000`, CARD],
    [`${DEPOSIT}\n${CARD}\nIR${IBAN}`, IBAN],
    [inFours(`IR${IBAN}`, ' '), IBAN],
    [`سپرده ${DEPOSIT}`, DEPOSIT],
    [`IR12 ${inFours(CARD, ' ')} 0000 11`, undefined],
    [`${CARD}00`, undefined],
    ['0200123456708', undefined],
    ['16212345678901', undefined],
  ])('%j yields %s', (text, number) => {
    expect(regexOnInput(text)).toBe(number);
  });

  it('is offered under the name of its kind, and not at all where the clipboard is refused', async () => {
    clipboard.hasText = undefined;
    jest.spyOn(clipboard, 'read').mockResolvedValueOnce(`IR${IBAN}`).mockRejectedValueOnce(new Error('not allowed'));
    expect(await fetchCopiedText()).toEqual({ clipboardValue: IBAN, pasteLabel: 'جاگذاری شبا از متن کپی شده' });
    expect(await fetchCopiedText()).toBe(false);
  });

  it('is not read on an iPhone, which would ask the customer, before they press the button', async () => {
    const read = jest.spyOn(clipboard, 'read').mockClear();
    clipboard.hasText = jest.fn().mockResolvedValueOnce(true).mockResolvedValueOnce(false);
    expect(await fetchCopiedText()).toEqual({ pasteLabel: 'جاگذاری از متن کپی شده' });
    expect(await fetchCopiedText()).toBe(false);
    expect(read).not.toHaveBeenCalled();
  });
});
