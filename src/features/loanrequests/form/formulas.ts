import { getMoney, withoutCommas } from '@/core/util/money';
import { INPUT_TYPE } from '../enums';
import type { StepParameter } from '../requestTypes';
import { evaluate } from './arithmetic';

const PLACEHOLDER = /\$\{([^}]*)\}/g;

/** A formula with a result becomes an "INFO" field. Any other stays as it is, and isn't shown. */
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
    // Corrects the rounding of binary fractions: "100 * 1.15" would be a rial too low, and 0.1 + 0.2 would have many
    // decimals.
    const shown = Number(value.toPrecision(15));
    const text = field.viewMode === 'TEXT' ? String(shown) : `${getMoney(Math.trunc(shown))} ریال`;
    return { ...field, type: INPUT_TYPE.INFO, defaultValue: { value, text } };
  });
}
