import { unreadableAnswer } from '@/core/net/failures';
import type { HttpResponse } from '@/core/net/transport';

export const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** A success that lacks what the next step stands on is a fault of the server: told like one, and rejected. */
export async function readable<Data>(
  request: Promise<HttpResponse<Data>>,
  canBeRead: (data: Partial<Data> | null | undefined) => boolean,
) {
  const response = await request;
  if (!canBeRead(response.data)) throw unreadableAnswer(response);
  return response;
}
