/*
 * Turns the fields of a request's present step into numbered parameters for the app, and turns the
 * values sent back into checked answers. Both directions use the same numbering, so a step must
 * give its fields in the same order each time. The answers are put together first and checked
 * afterwards, because one field's options can depend on another's answer. The result is a new
 * object; the caller has to store it.
 */
import type { Books } from '../books';
import { numberIn, type Field, type ServiceRequest } from '../books/requestforms';
import { Fields } from '../http/fields';
import { Refusal } from '../http/refusal';

type Numbered = Field & { id: number };

const FILES = ['FILE', 'IMAGE', 'VIDEO'];
const NOT_ASKED = ['BOOLEAN', 'FIELD_SET', 'FORMULA', 'HIDDEN', 'HTML', 'INFO', 'JSON', 'LINK', 'OTP_CODE'];

/** The fields of the request's present step as the app gets them. Earlier answers are their default values. */
export async function parametersOf(request: ServiceRequest, books: Books) {
  const { step, answers } = request;
  const fields = (await step.fields?.(request, books)) ?? [];
  // The first field of step 101 gets 10101. A step can have up to 100 fields, since the 101st
  // would get 10201, the first number of step 102.
  const idOf = (key: string) => step.id * 100 + fields.findIndex((field) => field.key === key) + 1;
  return fields.map((field, index): Numbered => ({
    ...field,
    id: idOf(field.key),
    order: index + 1,
    parentId: field.under && idOf(field.under),
    validations: Object.entries(field.rules ?? {}).map(([key, value]) => ({ key, value })),
    defaultValue: answers[field.key] === undefined ? field.defaultValue : asDefault(field, answers[field.key]),
  }));
}

function asDefault({ viewMode, options = [] }: Field, value: unknown) {
  // A tag's default is its position counted from 1, not its code: the second option gives 2, and a
  // code not on offer gives 0.
  if (viewMode === 'TAG') return { value: options.findIndex(({ code }) => code === value) + 1 };
  return { value, text: typeof value === 'string' ? value : undefined };
}

function filesIn(text: unknown, { customer }: ServiceRequest, books: Books) {
  try {
    return (JSON.parse(String(text ?? '[]')) as { id: number }[]).map(({ id }) =>
      books.files.find(String(id), customer),
    );
  } catch {
    // Unreadable text becomes one missing file. That fails the check of each file, so it is
    // refused even where no file is required, while no answer at all counts as an empty list.
    return [undefined];
  }
}

function isAcceptable(field: Field, answers: Record<string, unknown>, request: ServiceRequest, books: Books): boolean {
  const value = answers[field.key];
  const {
    REQUIRED,
    MIN = 0,
    MAX = Infinity,
    MIN_LENGTH = 0,
    MAX_LENGTH = Infinity,
    PATTERN = '',
    SIZE = Infinity,
    SUFFIX,
  } = field.rules ?? {};
  const isWithin = (number: number, least: unknown, most: unknown) => number >= Number(least) && number <= Number(most);

  // Comes before the test for undefined, because a missing file answer is judged by its count: 0
  // files fail a required field.
  if (FILES.includes(field.type)) {
    const files = filesIn(value, request, books);
    // The suffixes are compared with the second half of the MIME type, so image/jpeg needs jpeg in
    // the list and jpg doesn't match.
    const isOfKind = (type: string) =>
      !SUFFIX ||
      String(SUFFIX)
        .split(',')
        .includes(type.split('/')[1] ?? '');
    return (
      isWithin(files.length, REQUIRED ? 1 : MIN, MAX) &&
      files.every((file) => file && file.content.length <= Number(SIZE) && isOfKind(file.type))
    );
  }
  if (value === undefined) return !REQUIRED;
  if (field.viewMode === 'DEPOSIT')
    return books.ledger.accountsOf(request.customer).some(({ accountNumber }) => accountNumber === value);
  if (field.options) {
    const other = numberIn(answers[String(field.config?.dependencyFields)]);
    // A range is written as least:most with both ends included. For 1000:5000 the option is
    // offered at 5000 but not at 5001.
    const offered = field.options.filter(
      ({ dependencyValue: range }) => !range || isWithin(other, range.split(':')[0], range.split(':')[1]),
    );
    const chosen = Array.isArray(value) ? value.map((option) => Fields.of(option).all.code) : [value];
    return chosen.every((code) => offered.some((option) => option.code === code));
  }
  const text = String(value);
  // The value is read as a number only if a limit is set, so that plain text isn't measured as
  // one.
  const isCounted = MIN !== 0 || MAX !== Infinity;
  return (
    isWithin(text.length, MIN_LENGTH, MAX_LENGTH) &&
    new RegExp(String(PATTERN)).test(text) &&
    (!isCounted || isWithin(numberIn(text), MIN, MAX))
  );
}

/**
 * The request's answers together with those of the present step. A missing field keeps its default value; fields of
 * other steps are ignored.
 */
export async function answersWith(values: Fields[], request: ServiceRequest, books: Books) {
  // Filtered after the numbering, so that fields nobody fills in still take up a number.
  const fields = (await parametersOf(request, books)).filter(({ type }) => !NOT_ASKED.includes(type));
  // A copy, so a refused step leaves the request's earlier answers as they were.
  const answers = { ...request.answers };
  for (const { id, key, defaultValue } of fields) {
    const sent = values.find((entry) => entry.whole('parameter') === id);
    // An entry sent without a value clears the answer. A field that isn't sent at all keeps its
    // earlier answer or takes the default.
    if (sent) answers[key] = sent.has('value') ? sent.all.value : undefined;
    else answers[key] ??= defaultValue?.value;
  }
  const wrong = fields.find((field) => !isAcceptable(field, answers, request, books));
  if (wrong)
    throw new Refusal(
      400,
      'INVALID_PARAMETER_VALUE',
      'اطلاعات نادرست',
      `«${wrong.label ?? request.step.title}» را بررسی کنید.`,
    );
  return answers;
}
