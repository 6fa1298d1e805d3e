import { getMoney, withoutCommas } from '@/core/util/money';
import { INPUT_TYPE } from '../enums';
import type { StepParameter } from '../requestTypes';
import { evaluate } from './arithmetic';

const PLACEHOLDER = /\$\{([^}]*)\}/g;

/** A formula that has a result becomes an "INFO" field; any other stays as it is, and draws nothing. */
export function updateParameters(
  others: readonly StepParameter[],
  inputValues: ReadonlyMap<string, unknown>,
  formulas: readonly StepParameter[],
): StepParameter[] {
  if (others.length === 0) return [];
  const known = new Map(others.map(({ key }) => [key, withoutCommas(String(inputValues.get(key) || 0))]));
  return formulas.map((field) => {
    const value = evaluate(
      String(field.config?.formula ?? '').replace(PLACEHOLDER, (whole, key: string) => known.get(key) ?? whole),
    );
    if (value === undefined) return field;
    known.set(field.key, String(value));
    // Binary fractions would make 115 of "100 * 1.15" a rial less, and give 0.1 + 0.2 a tail.
    const shown = Number(value.toPrecision(15));
    const text = field.viewMode === 'TEXT' ? String(shown) : `${getMoney(Math.trunc(shown))} ریال`;
    return { ...field, type: INPUT_TYPE.INFO, defaultValue: { value, text } };
  });
}
