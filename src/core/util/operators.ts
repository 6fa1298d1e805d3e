/** Operator → the three digits after the zero of its mobile numbers. It comes with the bank's configuration. */
export type OperatorPrefixes = Readonly<Record<string, readonly number[]>> | null | undefined;

/** The operator of a mobile number. */
export function findOperator(phoneNumber: string, operators: OperatorPrefixes): string | undefined {
  const prefix = parseInt(phoneNumber.slice(1, 4), 10);
  return Object.entries(operators ?? {}).find(([, prefixes]) => prefixes.includes(prefix))?.[0];
}

/** Whether any operator has numbers with this prefix. */
export const checkPrefix = (prefix: string, operators: OperatorPrefixes): boolean =>
  Object.values(operators ?? {}).some((prefixes) => prefixes.includes(Number(prefix)));
