export interface Range {
  minimumValue: number;
  maximumValue: number;
  /** The distance between two values; 0 for any value. */
  step: number;
}

/**
 * The nearest value that can be chosen. The maximum always can, even if it isn't a whole number of steps from the
 * minimum.
 */
export function nearest(value: number, { minimumValue, maximumValue, step }: Range): number {
  const wanted = Math.max(Math.min(value, maximumValue), minimumValue);
  const stepped = step > 0 ? minimumValue + Math.round((wanted - minimumValue) / step) * step : wanted;
  if (maximumValue - wanted <= Math.abs(stepped - wanted)) return maximumValue;
  // Without the rounding 0.9 and two steps of 0.1 can be 1.1000000000000001.
  return Number(stepped.toPrecision(12));
}

/** Where the value lies between the minimum and the maximum, from 0 to 1. */
export const share = (value: number, { minimumValue, maximumValue }: Range) =>
  maximumValue > minimumValue
    ? (Math.min(Math.max(value, minimumValue), maximumValue) - minimumValue) / (maximumValue - minimumValue)
    : 0;
