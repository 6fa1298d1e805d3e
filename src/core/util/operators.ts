/** Operator → the three digits after the zero of its mobile numbers. The bank's configuration has it. */
export type OperatorPrefixes = Readonly<Record<string, readonly number[]>>;

/** Whose mobile number it is. */
export function findOperator(phoneNumber: string, operators: OperatorPrefixes = {}): string | undefined {
  const prefix = parseInt(phoneNumber.slice(1, 4), 10);
  return Object.keys(operators).find((operator) => operators[operator]?.includes(prefix));
}

/** Whether any operator has numbers that begin so. */
export const checkPrefix = (prefix: string, operators: OperatorPrefixes = {}): boolean =>
  Object.values(operators).some((prefixes) => prefixes.includes(Number(prefix)));
