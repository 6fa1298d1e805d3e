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

  constructor(
    message: string,
    /** 'givenUp': cancelled too, but after the bank had refused the first attempt for its token. */
    readonly reason: 'cancelled' | 'givenUp' | 'noCode' | 'noKey' | 'sessionClosed',
    /** For 'noCode': how the request for the code failed. */
    readonly failure?: HttpError,
  ) {
    super(message);
  }
}

/**
 * Replaces an answer or an error that comes too late: the customer has signed out, or has been away so long that they
 * must sign in again. No toast tells of it, and nothing is loaded again.
 */
export class UnheardError extends HttpError {
  constructor() {
    super('The customer has left before the answer came.');
  }
}

/**
 * For every `catch` around a request: `.catch(reportUnlessTold)`. The HTTP client has already told the customer of its
 * own errors. Any other is a mistake of ours, and goes to crash reports and to the journeys as an unhandled rejection.
 */
export const reportUnlessTold = (error: unknown): undefined => {
  if (!(error instanceof HttpError || error instanceof NotSentError)) void Promise.reject(error);
};

/** A VPN or a filter answers 403 with a page of its own, to downloads too. The bank's own 403 has a `status` field. */
export const isBlockedByVpn = ({ status, data }: HttpResponse) =>
  status === 403 && (data instanceof ArrayBuffer || hasContent(data)) && !(data as ServerError).status;

/** Whether a body is a text or a record with something in it. Raw bytes count as empty. */
export const hasContent = (data: unknown) =>
  typeof data === 'string' ? data !== '' : typeof data === 'object' && data !== null && Object.keys(data).length > 0;

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** The body of a refusal, if it is a record. Its `code`, `title` and `message` count only where they are texts. */
export const serverError = (error: unknown): ServerError | undefined => {
  const body = error instanceof HttpError ? error.response?.data : undefined;
  if (typeof body !== 'object' || body === null || body instanceof ArrayBuffer) return undefined;
  const { code, title, message } = body as ServerError;
  return { ...body, code: textOf(code), title: textOf(title), message: textOf(message) };
};

/**
 * Whether the bank itself says that it has done nothing. After any other failure the money may have moved. Gateways too
 * send a `title` or a `message`, but only the bank has a `code`, or tells in `additionalData` how long it is busy.
 */
export const isRefusal = (error: HttpError) => {
  const { response } = error;
  if (!response || isBlockedByVpn(response)) return false;
  const { status } = response;
  const { code, additionalData } = serverError(error) ?? {};
  if (status === 401) return true;
  if (status === 503) return Boolean(code || additionalData);
  return status >= 400 && status < 500 && status !== 408 && Boolean(code);
};

/**
 * Whether a failed request may have changed something at the bank: it was sent and not refused. Payments use
 * `verdictOn`.
 */
export const mayHaveBeenDone = (error: unknown) =>
  error instanceof HttpError && !(error instanceof UnheardError) && !isRefusal(error);
