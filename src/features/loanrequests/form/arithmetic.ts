const TOKEN = /\d+\.?\d*|\.\d+|\S/g;
const NUMBER = /^\.?\d/;
/** Deeper than any formula is nested, but far from overflowing the call stack. */
const MAX_DEPTH = 100;

/**
 * Calculates numbers with the four operators and parentheses. Undefined for anything else, and for a division by zero.
 */
export function evaluate(expression: string): number | undefined {
  const tokens: string[] = expression.match(TOKEN) ?? [];
  let next = 0;
  const take = (...signs: string[]) => (signs.includes(tokens[next] ?? '') ? tokens[next++] : undefined);

  // NaN means failure: every operator passes it on.
  function operand(depth: number): number {
    const sign = take('+', '-') === '-' ? -1 : 1;
    if (depth < MAX_DEPTH && take('(')) {
      const inner = sum(depth + 1);
      return take(')') ? sign * inner : NaN;
    }
    const token = tokens[next++] ?? '';
    return NUMBER.test(token) ? sign * Number(token) : NaN;
  }

  function product(depth: number): number {
    let result = operand(depth);
    for (let sign = take('*', '/'); sign; sign = take('*', '/')) {
      const other = operand(depth);
      result = sign === '*' ? result * other : result / (other || NaN);
    }
    return result;
  }

  function sum(depth: number): number {
    let result = product(depth);
    for (let sign = take('+', '-'); sign; sign = take('+', '-')) result += (sign === '+' ? 1 : -1) * product(depth);
    return result;
  }

  const result = sum(0);
  return next === tokens.length && Number.isFinite(result) ? result : undefined;
}
