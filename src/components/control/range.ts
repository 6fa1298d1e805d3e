export interface Range {
  minimumValue: number;
  maximumValue: number;
  /** The distance between two values; 0 for any value. */
  step: number;
}

/** The nearest value that can be chosen. */
export function nearest(value: number, { minimumValue, maximumValue, step }: Range): number {
  const stepped = step > 0 ? minimumValue + Math.round((value - minimumValue) / step) * step : value;
  // Without the rounding 0.9 and three steps of 0.1 are 1.2000000000000002.
  return Math.min(Math.max(Number(stepped.toPrecision(12)), minimumValue), maximumValue);
}

/** How much of the way from the least to the greatest value lies behind. */
export const share = (value: number, { minimumValue, maximumValue }: Range) =>
  maximumValue > minimumValue ? (Math.min(Math.max(value, minimumValue), maximumValue) - minimumValue) / (maximumValue - minimumValue) : 0;
