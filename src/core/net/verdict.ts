import { isBlockedByVpn, NotSentError, reportUnlessTold, serverError } from './errors';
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

/** Whether the bank itself says that it has done nothing. After any other failure the money may have moved. */
const isRefusal = (error: HttpError) => {
  const { response } = error;
  if (!response || isBlockedByVpn(response)) return false;
  const { status } = response;
  const { code, title, message, additionalData } = serverError(error) ?? {};
  if (status === 401) return true;
  // A gateway that has lost the bank's answer says 503 too, often with a `message`.
  if (status === 503) return Boolean(code || title || additionalData);
  return status >= 400 && status < 500 && status !== 408 && Boolean(code || title || message);
};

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
