const TOKEN = /\d+\.?\d*|\.\d+|\S/g;
const NUMBER = /^\.?\d/;
/** Far deeper than any formula, and far from the end of the call stack. */
const MAX_DEPTH = 100;

/** Numbers, the four operators and parentheses. Anything else, and a division by zero, has no result. */
export function evaluate(expression: string): number | undefined {
  const tokens: string[] = expression.match(TOKEN) ?? [];
  let next = 0;
  const take = (...signs: string[]) => (signs.includes(tokens[next] ?? '') ? tokens[next++] : undefined);

  // NaN stands for a failure: every operator hands it on.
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
