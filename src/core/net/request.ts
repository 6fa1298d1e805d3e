import type { Query } from './address';
import type { HttpRequest } from './transport';

export interface RequestOptions {
  headers?: Readonly<Record<string, string>>;
  params?: Query;
  timeout?: number;
  responseType?: HttpRequest['responseType'];
  /**
   * Makes the body anew before each attempt. For a body with a token, which may have been renewed since the last
   * attempt.
   */
  currentBody?: () => Promise<unknown>;
  /** The answer still counts after the same customer has signed in again. Other answers are dropped then. */
  outlivesSignIn?: boolean;
  /**
   * For the request that checks the lock's password, and a renewal on which it may wait: their toasts show over the lock,
   * others wait for the unlock.
   */
  isOfLock?: boolean;
}

/** For a GET. */
export interface ReadOptions<Data = unknown> extends RequestOptions {
  /**
   * What the caller reads for whatever the bank leaves out: `[]`, the fields of a record, or null. Without this, an answer
   * without a body is a failure.
   */
  none?: Data;
}

/** A request as its caller gave it, before headers, code and signature are added for each attempt. */
export interface Call {
  method: HttpRequest['method'];
  path: string;
  body?: unknown;
  options?: ReadOptions;
  /** Set by `sendMoney`, which tells the customer of failures itself. */
  payment?: Payment;
  /** Shows no toast on failure: the page shows it (`quietly`). */
  isQuiet?: boolean;
}

export interface Payment {
  /** Asks for a code of this type, where the bank's configuration lists none for the path. */
  otpType?: string | false;
  /** The body of the code request, where that isn't the payment's own body. */
  otpBody?: object;
  /** Set by `sendMoney`: runs once the code has been typed and the request signed, just before each attempt. */
  beforeSending?: () => Promise<unknown>;
}

const JSON_TYPE = 'application/json';

/** A form with these texts and files (src/platform/files). Null and undefined are left out. */
export const formOf = (fields: object) => {
  const parts = new FormData();
  for (const [name, value] of Object.entries(fields))
    if (value !== undefined && value !== null) parts.append(name, value as string);
  return parts;
};

/** The body and its type as they go over the wire. A form's type is left to the platform, which adds the boundary. */
export const encoded = ({ method, body, options }: Call): Pick<HttpRequest, 'headers' | 'body'> => {
  const {
    'content-type': type = method !== 'GET' && (body !== undefined || !options) ? JSON_TYPE : undefined,
    ...headers
  } = Object.fromEntries(Object.entries(options?.headers ?? {}).map(([name, value]) => [name.toLowerCase(), value]));

  if (body instanceof FormData) return { headers, body };
  if (type === 'multipart/form-data') return { headers, body: formOf(body as object) };
  return {
    headers: type ? { ...headers, 'content-type': type } : headers,
    body: body === undefined ? undefined : JSON.stringify(body),
  };
};
