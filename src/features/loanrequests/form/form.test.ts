/*
 * Checks the logic behind a step's form without drawing a screen: arithmetic, formulas, grouping,
 * validation, the values sent, file limits and the rules for signatures and codes. Fields are
 * built by `field` and entries by `entered`; most tests are tables of input and expected result.
 * The form tests chain the functions as the form does, with `settle` before `generateBodyApi` and
 * `validateForm`.
 */
import type { StepParameter } from '../requestTypes';
import { findSignatureUrl, getOTPType } from '../step/rules';
import { isTooLarge, sizeLimitOf, storedFiles, uploadNameOf } from '../uploads/entries';
import { evaluate } from './arithmetic';
import { updateParameters } from './formulas';
import { validateForm } from './FormValidators';
import { getFormGroups, standsInCard } from './groups';
import { generateBodyApi, inputValuesOf, settle, sliderStep, type FormValues } from './values';

/**
 * The key follows from the id, so field 1 is `k1` in formulas, dependencies and errors, unless
 * `others` replaces it.
 */
const field = (id: number, type: string, others: Partial<StepParameter> = {}): StepParameter => ({
  id,
  key: `k${id}`,
  type,
  ...others,
});
const entered = (...pairs: [StepParameter, unknown][]): FormValues =>
  Object.fromEntries(pairs.map(([parameter, value]) => [parameter.id, { parameter, value }]));

// Failures take different ways. '1 / (1 / 0)' must not become 0 through infinity, so a zero
// divisor gives NaN at once. '1 2', '1.2.3' and '1e3' begin with a valid number but leave tokens
// over. '--1' fails because an operand takes one sign, while '5 - -3' has an operator and a sign.
// The 100,000 parentheses stop at the depth limit instead of overflowing the stack, and `%#` keeps
// them out of the test's name.
it.each<readonly [string, number | undefined]>([
  ['2 + 3 * 4', 14],
  ['(2 + 3) * -4', -20],
  ['8 / 4 / 2', 1],
  ['8 - 4 - 2', 2],
  ['-(1.5 + .5)', -2],
  ['5 - -3', 8],
  ...[
    '',
    '1 / 0',
    '1 / (1 / 0)',
    '(1',
    '1)',
    '1 2',
    '1.2.3',
    '2 ** 3',
    '--1',
    '1e3',
    'process.exit()',
    '('.repeat(1e5),
  ].map((text) => [text, undefined] as const),
])('evaluates case %#', (expression, result) => expect(evaluate(expression)).toBe(result));

describe('formulas', () => {
  const others = [
    field(1, 'AMOUNT', { key: 'a.$', defaultValue: { value: '1,250' } }),
    field(2, 'HIDDEN', { key: 'b', defaultValue: { value: 15 } }),
    field(3, 'TEXT', { key: 'word', defaultValue: { value: 'x' } }),
    field(4, 'TEXT', { key: 'none' }),
  ];
  // The formulas get the ids from 10 on, so the first is `k10`. Null marks a result that isn't an
  // INFO field.
  const texts = (formulas: string[], viewMode?: string) =>
    updateParameters(
      others,
      inputValuesOf(others, entered([field(1, 'AMOUNT'), '9'])),
      formulas.map((formula, index) => field(10 + index, 'FORMULA', { viewMode, config: { formula } })),
    ).map(({ type, defaultValue }) => (type === 'INFO' ? defaultValue?.text : null));

  // The default '1,250' gives 1250 * 15 / 100 = 187.5, shown as whole rials unless the view mode
  // is TEXT. 100 * 1.15 is 114.99999999999999 in floating point and must still show 115. An empty
  // field counts as 0, hence 1000, and `k10` can be used by the next formula: 2000. `k13` comes
  // later than the formula that names it, so that one has no result; nor has one with a word, an
  // unknown key or a division by zero.
  it.each([
    [['${a.$} * ${b} / 100'], undefined, ['187 ریال']],
    [['${a.$} * ${b} / 100'], 'TEXT', ['187.5']],
    [['100 * 1.15'], undefined, ['115 ریال']],
    [['${none} + 1000', '${k10} * 2', '${k13}', '1'], undefined, ['1٬000 ریال', '2٬000 ریال', null, '1 ریال']],
    [['${word}', '${unknown}', '1 / ${none}'], undefined, [null, null, null]],
  ])('%j as %s', (formulas, viewMode, shown) => expect(texts(formulas, viewMode)).toEqual(shown));
});

it('groups by field set, the top level first, and gives a lone list no card', () => {
  const groups = getFormGroups([
    field(7, 'FIELD_SET', { order: 5 }),
    field(8, 'FIELD_SET', { label: 'A', order: 2, parentId: 7 }),
    field(9, 'FIELD_SET'),
    field(1, 'TEXT', { parentId: 7 }),
    field(2, 'TEXT', { parentId: 7, order: 1 }),
    field(3, 'SINGLE_SELECT', { parentId: 8, viewMode: 'LIST' }),
    field(4, 'TEXT'),
  ]);
  // Field 4 has no parent and forms the untitled top group. Set 8 lies inside set 7 but becomes a
  // group of its own, ahead of it because order 2 precedes 5. The empty set 9 disappears, and
  // field 2 comes before field 1, which has no order.
  expect(groups.map((group) => [group.title, group.data.map(({ id }) => id), standsInCard(group)])).toEqual([
    ['', [4], true],
    ['A', [3], false],
    ['7', [2, 1], true],
  ]);
});

// The columns are the field's type, the rule, its limit, the entered value and the expected
// message, where undefined means that the value passes. The pattern '(' is invalid and must let
// the customer through.
it.each<[string, string, string | number, unknown, string | undefined]>([
  ['TEXT', 'REQUIRED', '', null, 'وارد کردن این مقدار الزامی است.'],
  ['FILE', 'REQUIRED', '', [], 'وارد کردن این مقدار الزامی است.'],
  ['TEXT', 'MIN_LENGTH', 3, 'ab', 'این مقدار باید حداقل 3 کاراکتر باشد.'],
  ['TEXT', 'MAX_LENGTH', 2, 'ab', undefined],
  ['AMOUNT', 'MIN', 1000000, '2,500,000', undefined],
  ['AMOUNT', 'MAX', 2000000, '2,500,000', 'این مقدار باید حداکثر 2000000 باشد.'],
  ['NUMBER', 'MAX', 5, 'x', 'این مقدار باید حداکثر 5 باشد.'],
  ['IMAGE', 'MAX', 1, [{}, {}], 'این مقدار باید حداکثر 1 باشد.'],
  ['FILE', 'SIZE', 5000000, [{}, { size: 5000001 }], 'حجم هر فایل باید حداکثر 5.00  مگابایت باشد.'],
  ['FILE', 'SUFFIX', 'pdf,png', [{ type: 'image/png' }, { uploadData: { mimeType: 'application/pdf' } }], undefined],
  ['FILE', 'SUFFIX', 'pdf', [{}], 'نوع فایل باید pdf  باشد.'],
  ['TEXT', 'PATTERN', '^\\d$', '12', 'این مقدار اشتباه است.'],
  ['TEXT', 'PATTERN', '(', 'a', undefined],
  ['PHONE_NUMBER', 'UNKNOWN', '', undefined, 'شماره موبایل نادرست است.'],
  ['NATIONAL_CODE', 'REQUIRED', '', '0012345678', 'کدملی نادرست است'],
])('checks %s by %s %s', (type, key, limit, value, message) => {
  const parameter = field(1, type, { validations: [{ key, value: limit }] });
  expect(validateForm([parameter], entered([parameter, value])).get('k1')?.message).toBe(message);
});

describe('tags that depend on a slider', () => {
  // JavaScript lists integer keys in ascending order, so 1000 comes before 10000 however they are
  // written.
  const slider = field(1, 'AMOUNT_SLIDER', { config: { minAmount: 500, step: { 10000: 500, 1000: 100 } } });
  const options = [
    { code: 12, dependencyValue: '0:1000' },
    { code: 24, dependencyValue: '0:5000' },
  ];
  const tags = field(2, 'SINGLE_SELECT', {
    viewMode: 'TAG',
    options,
    config: { dependencyFields: ['k1'] },
    defaultValue: { value: 1 },
    validations: [{ key: 'REQUIRED' }],
  });

  // Without entries the slider stands at its minimum of 500 and the first fitting option, 12, is
  // sent. At 3000 the range '0:1000' no longer covers option 12, so that choice becomes null. An
  // undefined choice isn't filled in either, although 24 would fit.
  it.each([
    [undefined, undefined, 12],
    [1000, 24, 24],
    [3000, 24, 24],
    [3000, 12, null],
    [3000, undefined, null],
  ])('at %s with %s chosen send %s', (amount, chosen, sent) => {
    const values = settle([slider, tags], amount ? entered([slider, amount], [tags, chosen]) : {});
    expect(generateBodyApi(values)).toEqual([
      { parameter: 1, value: amount ?? 500 },
      { parameter: 2, value: sent },
    ]);
    // The required field has an error exactly when null is sent, so the default 1, which is no
    // option, must not hide it.
    expect(validateForm([tags], values).has('k2')).toBe(sent === null);
  });

  it('moves by the step of the next threshold', () => {
    // Below 1000 the step is 100, from 1000 on it is 500, and at the last threshold no step is
    // left.
    expect([999, 1000, 10000].map((amount) => sliderStep(slider, amount))).toEqual([100, 500, 0]);
  });
});

it('sends what the fields show: no emptied default, files as their results, a document’s id', () => {
  const required = { validations: [{ key: 'REQUIRED' }] };
  const emptied = field(3, 'TEXT', { ...required, defaultValue: { value: 'x', text: 'x' } });
  const stored = field(5, 'IMAGE', { defaultValue: { value: '[{"id":4,"other":1}]' } });
  const values = settle(
    [emptied, stored, field(6, 'PDF', { defaultValue: { fileId: 9 } })],
    entered(
      [emptied, null],
      [field(2, 'TEXT'), null],
      [field(1, 'FILE'), [{ uri: 'file:///a', uploadData: { id: 7 } }, { uri: 'file:///b' }]],
    ),
  );
  expect(validateForm([emptied], values).size).toBe(0);
  // Field 3 is absent because its default was emptied, while field 2, emptied without a default,
  // sends null. Of the two files only the uploaded one is sent, as its result. The stored image
  // keeps its JSON unchanged, and the PDF sends its `fileId`.
  expect(generateBodyApi(values)).toEqual([
    { parameter: 1, value: '[{"id":7}]' },
    { parameter: 2, value: null },
    { parameter: 5, value: '[{"id":4,"other":1}]' },
    { parameter: 6, value: 9 },
  ]);
});

it('reads the limits and names of files', () => {
  // The limit is a text in megabytes: 10485760 / 1,000,000 is rounded to '10.49'. Without a SIZE
  // rule it is '5'.
  const limit = sizeLimitOf(field(1, 'FILE', { validations: [{ key: 'SIZE', value: 10485760 }] }));
  expect([limit, sizeLimitOf(field(1, 'FILE'))]).toEqual(['10.49', '5']);
  // 10.49 megabytes are 10,490,000 bytes, and the two sizes lie just on either side.
  expect([10_489_999, 10_490_001].map((size) => isTooLarge({ key: '', size }, limit))).toEqual([false, true]);
  expect([uploadNameOf({ name: 'scan.final.pdf' }), uploadNameOf({})]).toEqual(['scanfinal', '']);
  // Only a JSON array counts as stored files; empty text, a single object and null give none.
  expect(['', '{"id":1}', 'null'].flatMap(storedFiles)).toEqual([]);
});

it.each([
  ['OTP', 'POST-/a', [], true],
  ['BIOMETRIC', 'POST-/a/**', ['POST-/a/**'], false],
  ['BIOMETRIC_OTP', 'POST-/a', ['POST-/a'], true],
  ['BIOMETRIC', '', [], false],
  ['BIOMETRIC', '/**', [], false],
  ['BIOMETRIC', undefined, [], false],
])('restricts by %s at %j', (actionType, url, patterns, wantsCode) => {
  const step = { id: 1, restrictions: { actionType, url, actionOtp: 'LOAN_PAYMENT' as const } };
  expect([findSignatureUrl(step), !!getOTPType(step)]).toEqual([patterns, wantsCode]);
});
