/** Operator → the three digits after the zero of its mobile numbers. It comes with the bank's configuration. */
export type OperatorPrefixes = Readonly<Record<string, readonly (number | string)[] | null>> | null | undefined;

const holds = (prefixes: readonly (number | string)[] | null, prefix: string) =>
  prefixes?.some((known) => String(known) === prefix) ?? false;

/** The operator of a mobile number. */
export function findOperator(phoneNumber: string, operators: OperatorPrefixes): string | undefined {
  const prefix = phoneNumber.slice(1, 4);
  return Object.entries(operators ?? {}).find(([, prefixes]) => holds(prefixes, prefix))?.[0];
}

/** Whether any operator has numbers with this prefix. */
export const checkPrefix = (prefix: string, operators: OperatorPrefixes): boolean =>
  Object.values(operators ?? {}).some((prefixes) => holds(prefixes, prefix));
