import { numberIn } from '@/core/util/money';
import { recordsIn } from '@/core/util/records';
import { INPUT_TYPE, VIEW_TYPE } from '../enums';
import type { Option, StepAnswers, StepParameter } from '../requestTypes';
import { filesIn, isFileField, storedFiles } from '../uploads/entries';

/**
 * By parameter id. Each value is stored with its parameter, since it may be sent with a later step than the one that it
 * belongs to.
 */
export type FormValues = Readonly<Record<number, { parameter: StepParameter; value: unknown }>>;

export const isBlank = (value: unknown) => value === undefined || value === null || value === '';

const isTag = ({ type, viewMode }: StepParameter) =>
  viewMode === VIEW_TYPE.TAG && (type === INPUT_TYPE.SINGLE_SELECT || type === INPUT_TYPE.MULTI_SELECT);

/**
 * The value that the bank assumes for a field without an answer. Tags have none here: their default isn't a value, but
 * a position in their list.
 */
export const defaultOf = (parameter: StepParameter) => (isTag(parameter) ? undefined : parameter.defaultValue?.value);

/**
 * The values for formulas and ranges, by key: sliders and tags with their current value, all other fields with their
 * default.
 */
export const inputValuesOf = (parameters: readonly StepParameter[], values: FormValues) =>
  new Map(
    parameters.map((parameter) => {
      const isReported = parameter.type === INPUT_TYPE.AMOUNT_SLIDER || isTag(parameter);
      return [parameter.key, (isReported ? values[parameter.id]?.value : undefined) ?? defaultOf(parameter)];
    }),
  );

/** The tags that can be chosen. If a tag has a range, the field that it depends on must have a value within it. */
export function offeredTags({ options, config }: StepParameter, inputValues: ReadonlyMap<string, unknown>): Option[] {
  const field = config?.dependencyFields?.find((key) => inputValues.has(key));
  const value = field === undefined ? 0 : numberIn(inputValues.get(field));
  return recordsIn(options).filter(({ dependencyValue }) => {
    const [low = -Infinity, high = Infinity] = dependencyValue ? String(dependencyValue).split(':').map(Number) : [];
    return low <= value && value <= high;
  });
}

function chosenTag(parameter: StepParameter, held: unknown, inputValues: ReadonlyMap<string, unknown>) {
  const offered = offeredTags(parameter, inputValues);
  const preselected = parameter.options?.[Number(parameter.defaultValue?.value || 1) - 1];
  return (offered.find(({ code }) => code === held) ?? offered.find((tag) => tag === preselected))?.code ?? null;
}

function startOf(parameter: StepParameter) {
  const { type, config, defaultValue } = parameter;
  if (type === INPUT_TYPE.AMOUNT_SLIDER)
    return numberIn(defaultValue?.value || config?.defaultValue || config?.minAmount);
  if (type === INPUT_TYPE.PDF) return defaultValue?.fileId;
  if (isFileField(parameter) && defaultValue?.value) return storedFiles(defaultValue.value);
  return undefined;
}

/**
 * The customer's entries, together with the values that fields have without an entry: a slider's start, a PDF's id,
 * stored files, the selected tag. The same result is shown, checked and sent.
 */
export function settle(parameters: readonly StepParameter[], entered: FormValues): FormValues {
  const values = { ...entered };
  for (const parameter of parameters) {
    const value = values[parameter.id] ? undefined : startOf(parameter);
    if (!isBlank(value)) values[parameter.id] = { parameter, value };
  }
  for (const parameter of parameters.filter(isTag)) {
    const value = chosenTag(parameter, values[parameter.id]?.value, inputValuesOf(parameters, values));
    values[parameter.id] = { parameter, value };
  }
  return values;
}

/**
 * The answers that are sent. A field that was emptied shows its default again, so it is left out, like a field that was
 * never changed.
 */
export const generateBodyApi = (values: FormValues): StepAnswers['values'] =>
  Object.values(values)
    .filter(({ parameter, value }) => !isBlank(value) || isBlank(defaultOf(parameter)))
    .sort((a, b) => a.parameter.id - b.parameter.id)
    .map(({ parameter, value }) => ({
      parameter: Number(parameter.id),
      value: isFileField(parameter)
        ? JSON.stringify(filesIn(value).flatMap(({ uploadData }) => uploadData ?? []))
        : value,
    }));

/**
 * By how much the slider changes an amount: the step of the lowest threshold above it, or 0 if there is no such
 * threshold.
 */
export const sliderStep = ({ config }: StepParameter, amount: number) =>
  Number(
    Object.entries(config?.step ?? {})
      .sort(([a], [b]) => Number(a) - Number(b))
      .find(([threshold]) => Number(threshold) > amount)?.[1] ?? 0,
  );
