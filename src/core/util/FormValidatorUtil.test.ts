/*
 * Runs one set of rules for a transfer form over several sample values and compares the whole
 * result, so a changed flag, message or extra field fails a case. The cases can share one
 * validator because each `validate` starts from a fresh result.
 */
import { FormValidatorUtil } from './FormValidatorUtil';

const REQUIRED = { method: 'isEmpty', validWhen: false, message: 'الزامی است.' } as const;

interface Transfer {
  amount?: unknown;
  pin?: unknown;
  limit?: number;
}

const form = new FormValidatorUtil([
  { field: 'amount', label: 'مبلغ', ...REQUIRED },
  {
    field: 'amount',
    label: 'مبلغ',
    // The form arrives as the second parameter because this rule has no `args`. Without a limit,
    // `Infinity` lets every amount pass.
    method: (value, { limit = Infinity }: Transfer) => Number(value) <= limit,
    validWhen: true,
    message: (value) => `${value} بیش از سقف است.`,
  },
  { field: 'pin', label: '', ...REQUIRED },
  { field: 'pin', label: '', method: 'isLength', args: [{ min: 5, max: 7 }], validWhen: true, message: 'کوتاه است.' },
]);

const GOOD = { isInvalid: false, message: '' };
const bad = (message: string) => ({ isInvalid: true, message });

// An amount of 0 becomes empty text, so it breaks the first rule and the limit rule is skipped.
// The empty label of `pin` still leaves a leading space in its messages.
it.each<[string, Transfer, object]>([
  ['accepts a good form', { amount: 5, pin: '12345', limit: 5 }, { isValid: true, amount: GOOD, pin: GOOD }],
  [
    'tells every wrong field, each by the first rule it breaks',
    { amount: 0, pin: '' },
    { isValid: false, amount: bad('مبلغ الزامی است.'), pin: bad(' الزامی است.') },
  ],
  [
    'looks at the other fields',
    { amount: 6, pin: '12345678', limit: 5 },
    { isValid: false, amount: bad('مبلغ 6 بیش از سقف است.'), pin: bad(' کوتاه است.') },
  ],
  [
    'misses fields that are not there',
    {},
    { isValid: false, amount: bad('مبلغ الزامی است.'), pin: bad(' الزامی است.') },
  ],
])('%s', (_, values, result) => {
  expect(form.validate(values)).toEqual(result);
});

// A missing field skips the length rule, but a present empty string has length 0, below 3.
it('forgives the absence of a field that is not required', () => {
  const optional = new FormValidatorUtil([
    { field: 'note', label: 'شرح', method: 'isLength', args: [{ min: 3 }], validWhen: true, message: 'کوتاه است.' },
  ]);
  expect(optional.validate({}).isValid).toBe(true);
  expect(optional.validate({ note: '' }).isValid).toBe(false);
});

it('starts with every field valid', () => {
  expect(form.valid()).toEqual({ isValid: true, amount: GOOD, pin: GOOD });
});
