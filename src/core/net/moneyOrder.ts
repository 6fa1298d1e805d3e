import type { ReceiptRecord } from '../types/receipt';
import { answeredOutcomeOf, outcomeOf } from '../util/outcome';
import { isRecord } from '../util/records';
import type { Signal } from './changes';
import type { Call, RequestOptions } from './request';

/** A request that moves money, takes a fee or orders a payment. Making one sends nothing: only `sendMoney` does. */
export interface MoneyOrder<Answer> {
  call: Call;
  /** Whether the body of a 2xx is what the bank answers to this order. */
  isAnswer: (data: unknown) => data is Answer;
  signal?: Signal;
}

interface Options extends RequestOptions {
  method?: 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  signal?: Signal;
}

const callOf = (path: string, body: object | undefined, { method = 'POST', headers, ...options }: Options): Call => ({
  method,
  path,
  body,
  // Named here, because an order without a body would otherwise go without a type.
  options: { ...options, headers: { 'content-type': 'application/json', ...headers } },
});

interface RecordOptions<Answer> extends Options {
  /**
   * Checks for a field that only the bank's answer has, because a stranger may send a record too: `{"connected":true}`.
   */
  proof: (record: Partial<Answer>) => unknown;
}

/** For an order that the bank answers with a record. API objects use it in place of `HttpService.post`. */
export const moneyOrder = <Answer extends object>(
  path: string,
  body: object,
  { proof, signal, ...options }: RecordOptions<Answer>,
): MoneyOrder<Answer> => ({
  call: callOf(path, body, options),
  isAnswer: (data): data is Answer => typeof data === 'object' && data !== null && Boolean(proof(data)),
  signal,
});

/** A `moneyOrder` answered with a receipt: a tracking number, or an amount and a date, or the status of a failure. */
export const receiptOrder = (path: string, body: object, options: Options = {}) =>
  moneyOrder<ReceiptRecord>(path, body, {
    ...options,
    proof: ({ originKey, amount, transactionDate, status }) =>
      originKey || (amount && transactionDate) || outcomeOf(status) === 'FAILED',
  });

/** A record that tells of a failure or a delay in spite of its 2xx. Only a refusal has a title beside its code. */
const isDoubtful = ({ code, error, status, success, title }: Partial<Record<string, unknown>>) =>
  Boolean((code && title) || error) ||
  success === false ||
  Number(status) >= 400 ||
  answeredOutcomeOf(status) !== 'SUCCESS';

/**
 * For an order whose answer has no field that proves its success. So every answer counts, even an empty one, unless it
 * tells of a failure.
 */
export const moneyOrderWithoutAnswer = (
  path: string,
  body?: object,
  { signal, ...options }: Options = {},
): MoneyOrder<unknown> => ({
  call: callOf(path, body, options),
  isAnswer: (data): data is unknown => !(isRecord(data) && isDoubtful(data)),
  signal,
});
