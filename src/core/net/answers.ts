import { isRecord } from '../util/records';
import { changes } from './changes';
import type { Call } from './request';
import { HttpError, type HttpResponse } from './transport';

/** What refusals say, and what gateways and public networks say for themselves. */
const WORDS = ['code', 'title', 'message', 'detail', 'error', 'errors', 'ok'];
/** What may stand beside that. To a change it can also be the bank's whole answer: `{"status":"ACCEPTED"}`. */
const BESIDE = ['status', 'success', 'type', 'instance', 'path', 'timestamp', 'additionalData'];

/** Whether a record says something, but holds nothing: `{"message":"ok"}`. The bank sends no such answer. */
const isOnlyWords = (data: unknown, isRead: boolean) => {
  const fields = isRecord(data) ? Object.keys(data) : [];
  return (
    fields.some((field) => isRead || WORDS.includes(field)) &&
    fields.every((field) => WORDS.includes(field) || BESIDE.includes(field))
  );
};

/** Whether the data are of the same kind as an answer that says "none": a list too, or a record with one of its fields. */
const isLike = (none: object, data: unknown) =>
  Array.isArray(none) ? Array.isArray(data) : isRecord(data) && Object.keys(none).some((field) => field in data);

const isEmpty = (data: unknown) => typeof data === 'object' && data !== null && Object.keys(data).length === 0;

/**
 * The data of a success, as the caller reads them. Throws if the answer isn't the bank's, because gateways, the sign-in
 * pages of public networks and refusals may come with a 200 too. Read as an empty list, they would tell customers that
 * a payment wasn't made, and they would pay again.
 */
export const dataOf = <Data>({ method, options }: Call, response: HttpResponse<Data>): Data => {
  const { status, data } = response;
  const { none } = options ?? {};
  // Whoever has lost the answer to a payment may also send an empty one to the question whether it was made.
  const mayBeEmpty = options?.mayBeEmpty && !(none && changes.areInDoubt());
  const isRead = method === 'GET';
  const isMissing = data === null || data === '';
  if (isRead && (status === 204 || isEmpty(data) || (isMissing && mayBeEmpty)))
    return none ? (Object.assign(Array.isArray(none) ? [] : {}, none) as Data) : data;

  const isForeign = isMissing ? isRead : isOnlyWords(data, isRead) || (none && !isLike(none, data));
  if (isForeign) throw new HttpError('This is no answer of the bank.', response);
  return data;
};
