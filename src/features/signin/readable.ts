import { unreadableAnswer } from '@/core/net/failures';
import type { HttpResponse } from '@/core/net/transport';

export const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Rejects a successful answer that lacks the data for the next step. The customer is told of a server error. */
export async function readable<Data>(
  request: Promise<HttpResponse<Data>>,
  canBeRead: (data: Partial<Data> | null | undefined) => boolean,
) {
  const response = await request;
  if (!canBeRead(response.data)) throw unreadableAnswer(response);
  return response;
}
