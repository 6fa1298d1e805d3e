import { HttpError, type HttpResponse } from './transport';

/** The body of a refusal by the bank's server. */
export interface ServerError {
  code?: string;
  title?: string;
  message?: string;
  status?: number | string;
  additionalData?: Readonly<Record<string, unknown>>;
}

/** A request that was given up before it was sent: the bank knows nothing of it. */
export class NotSentError extends Error {
  override readonly name = 'NotSentError';
}

/**
 * For every `catch` around a request: `.catch(reportUnlessTold)`. The HTTP client has already told the customer of its
 * own errors. Any other is a mistake of ours, and goes to crash reports and to the journeys as an unhandled rejection.
 */
export const reportUnlessTold = (error: unknown): undefined => {
  if (!(error instanceof HttpError || error instanceof NotSentError)) void Promise.reject(error);
};

/** A VPN or a filter on the way refuses with pages of its own, downloads too. The bank's refusals tell their status. */
export const isBlockedByVpn = ({ status, data }: HttpResponse) =>
  status === 403 && (data instanceof ArrayBuffer || hasContent(data)) && !(data as ServerError).status;

/** Raw bytes count as nothing: they are a file, not words. */
export const hasContent = (data: unknown) =>
  typeof data === 'string' ? data !== '' : typeof data === 'object' && data !== null && Object.keys(data).length > 0;

/** The server's own words on a refusal, where it gave any. */
export const serverError = (error: unknown): ServerError | undefined => {
  const body = error instanceof HttpError ? error.response?.data : undefined;
  const isRecord = typeof body === 'object' && body !== null && !(body instanceof ArrayBuffer);
  return isRecord ? (body as ServerError) : undefined;
};
