import { isRecord } from '../util/records';
import type { Call } from './request';
import { HttpError, type HttpResponse } from './transport';

/** What refusals, gateways and public networks say. The bank answers no GET with nothing but these. */
const WORD = /^(code|title|message|detail|errors?|ok|status|success|type|instance|path|timestamp|additionalData)$/;

const isOnlyWords = (data: unknown) =>
  isRecord(data) && Object.keys(data).length > 0 && Object.keys(data).every((field) => WORD.test(field));

/** The data of a success, as the caller reads them. Throws if the answer to a GET can't be the bank's. */
export const dataOf = <Data>({ method, options }: Call, response: HttpResponse<Data>): Data => {
  const { data } = response;
  if (method !== 'GET') return data;
  const none = options?.none as Data | undefined;
  const isMissing = data === null || data === '';
  if (isMissing ? none === undefined : isOnlyWords(data))
    throw new HttpError('This is no answer of the bank.', response);

  if (Array.isArray(none)) return (Array.isArray(data) ? data : []) as Data;
  if (!isRecord(none)) return isMissing ? (none as Data) : data;
  const record: Record<string, unknown> = isRecord(data) ? { ...data } : {};
  for (const [field, value] of Object.entries(none)) record[field] ??= value;
  return record as Data;
};
