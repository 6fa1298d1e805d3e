/*
 * Turns the rules that the bank sends with each field into checks and runs them on the entered
 * values. `validateForm` goes through the fields, `FormValidators` builds a field's rules from its
 * `validations` and its type, and `FormValidatorUtil` applies them. File fields share the rule
 * kinds with text fields, but there the rules count or inspect files.
 */
import type { Id } from '@/core/types/common';
import { FormValidatorUtil, type FieldValidation, type Rule } from '@/core/util/FormValidatorUtil';
import { isMobileNumber } from '@/core/util/mobileNumber';
import { numberIn } from '@/core/util/money';
import { isNationalCodeValid } from '@/core/util/nationalCode';
import { recordsIn } from '@/core/util/records';
import { INPUT_TYPE, VALIDATION_TYPE } from '../enums';
import type { StepParameter } from '../requestTypes';
import { filesIn, isFileField, megabytes, subtypeOf } from '../uploads/entries';
import { defaultOf, type FormValues } from './values';

type Check = [label: string, message: string, passes: (text: string) => boolean];

/** An invalid pattern is the bank's mistake, and must not stop the customer. */
function matches(pattern: string, text: string) {
  try {
    return new RegExp(pattern).test(text);
  } catch (error) {
    if (error instanceof SyntaxError) return true;
    throw error;
  }
}

/**
 * `held` is the value itself and is needed beside the `text` given to each check, because files
 * can't be read from a text. For a field without files `files` is undefined, which differs from an
 * empty list.
 */
function checkOf(kind: string, value: Id, parameter: StepParameter, held: unknown): Check | undefined {
  const files = isFileField(parameter) ? filesIn(held) : undefined;
  // `Array.from` splits by code points, so an emoji of two UTF-16 units counts as one character.
  // For a file field the length is the number of files.
  const lengthOf = (text: string) => (files ?? Array.from(text)).length;
  // For files, MIN and MAX limit their number: two images break a MAX of 1. Text such as
  // '2,500,000' is compared as a number.
  const amountOf = (text: string) => files?.length ?? numberIn(text);
  const limit = Number(value);
  switch (kind) {
    case VALIDATION_TYPE.REQUIRED:
      return ['وارد کردن این مقدار', 'الزامی است.', (text) => lengthOf(text) > 0];
    case VALIDATION_TYPE.MIN_LENGTH:
      return ['این مقدار', `باید حداقل ${value} کاراکتر باشد.`, (text) => lengthOf(text) >= limit];
    case VALIDATION_TYPE.MAX_LENGTH:
      return ['این مقدار', `باید حداکثر ${value} کاراکتر باشد.`, (text) => lengthOf(text) <= limit];
    case VALIDATION_TYPE.MIN:
      return ['این مقدار', `باید حداقل ${value} باشد.`, (text) => amountOf(text) >= limit];
    case VALIDATION_TYPE.MAX:
      return ['این مقدار', `باید حداکثر ${value} باشد.`, (text) => amountOf(text) <= limit];
    // The limit is in bytes, and the message shows it in megabytes. A file of unknown size counts
    // as 0 and passes.
    case VALIDATION_TYPE.SIZE:
      return [
        'حجم هر فایل',
        `باید حداکثر ${megabytes(limit)}  مگابایت باشد.`,
        () => !files?.some(({ size = 0 }) => size > limit),
      ];
    // A file's own type comes before the one from its upload. With 'pdf,png', 'image/png' passes
    // as 'png'; a file without any type fails, and an empty list passes.
    case VALIDATION_TYPE.SUFFIX: {
      const allowed: unknown[] = String(value).split(',');
      const kinds = (files ?? []).map(({ type, uploadData }) => subtypeOf(type ?? uploadData?.mimeType));
      return ['نوع فایل', `باید ${value}  باشد.`, () => kinds.every((subtype) => allowed.includes(subtype))];
    }
    // The pattern may match anywhere in the text unless it has anchors of its own: `\d` accepts
    // 'a1', `^\d$` doesn't.
    case VALIDATION_TYPE.PATTERN:
      return ['این مقدار', 'اشتباه است.', (text) => matches(String(value), text)];
    default:
      return undefined;
  }
}

/**
 * These apply by the field's type, even if the bank sends no rule for it, so an empty mobile
 * number is an error without REQUIRED.
 */
const BY_TYPE = new Map<string, Check>([
  [INPUT_TYPE.PHONE_NUMBER, ['شماره موبایل', 'نادرست است.', isMobileNumber]],
  [INPUT_TYPE.NATIONAL_CODE, ['کدملی', 'نادرست است', isNationalCodeValid]],
]);

const FormValidators = (parameter: StepParameter, held: unknown): Rule<'value'>[] =>
  [
    ...recordsIn(parameter.validations).map(({ key, value }) => checkOf(key, value ?? '', parameter, held)),
    BY_TYPE.get(parameter.type),
  ]
    .filter((check) => check !== undefined)
    .map(([label, message, method]) => ({ field: 'value', label, message, method, validWhen: true }));

/** The errors of all fields that break a rule, by key, in the order of `parameters`. */
export function validateForm(parameters: readonly StepParameter[], values: FormValues) {
  const faults = new Map<string, FieldValidation>();
  for (const parameter of parameters) {
    // An entry of null, '' or 0 gives way to the default. So a required field with the default 'x'
    // has no error after it was emptied.
    const value = values[parameter.id]?.value || defaultOf(parameter);
    const result = new FormValidatorUtil(FormValidators(parameter, value)).validate({ value });
    if (!result.isValid) faults.set(parameter.key, result.value);
  }
  return faults;
}
