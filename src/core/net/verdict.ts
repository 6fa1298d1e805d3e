import { isRefusal, NotSentError, reportUnlessTold } from './errors';
import { requestPayment } from './HttpService';
import type { MoneyOrder } from './moneyOrder';
import type { Payment } from './request';
import { HttpError } from './transport';

/** What has become of a payment. `serverError(verdict.error)` is the bank's record of a refusal. */
export type Verdict<Answer = unknown> =
  | { outcome: 'notSent'; error?: NotSentError }
  | { outcome: 'refused'; error: HttpError }
  | { outcome: 'answered'; answer: Answer }
  | { outcome: 'unknown' };

/** Sends the order once, with its code and signature. Never rejects. */
export const verdictOn = async <Answer>(order: MoneyOrder<Answer>, payment: Payment): Promise<Verdict<Answer>> => {
  try {
    const { data } = await requestPayment({ ...order.call, payment });
    return order.isAnswer(data) ? { outcome: 'answered', answer: data } : { outcome: 'unknown' };
  } catch (error) {
    if (error instanceof HttpError) return isRefusal(error) ? { outcome: 'refused', error } : { outcome: 'unknown' };
    reportUnlessTold(error);
    return { outcome: 'notSent', error: error instanceof NotSentError ? error : undefined };
  }
};
