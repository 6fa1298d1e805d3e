export const TIMEOUT_MS = 60_000;

export interface HttpRequest {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  url: string;
  headers: Readonly<Record<string, string | undefined>>;
  body?: string | FormData;
  /** Milliseconds after which no answer is expected any more. */
  timeout: number;
  /** With 'json', the default, a success whose body is neither JSON nor empty is a failure; 'text' takes any text. */
  responseType?: 'json' | 'text' | 'arraybuffer';
}

export interface HttpResponse<Data = unknown> {
  status: number;
  /** The header names are in lower case. */
  headers: Record<string, string>;
  data: Data;
}

/** A request that was sent and brought no success. Without a `response` nobody knows whether the server did it. */
export class HttpError extends Error {
  override readonly name = 'HttpError';

  constructor(
    message: string,
    readonly response?: HttpResponse,
  ) {
    super(message);
  }
}

const headersOf = (xhr: XMLHttpRequest) =>
  Object.fromEntries(
    (xhr.getAllResponseHeaders() ?? '')
      .split('\r\n')
      .filter(Boolean)
      .map((line) => [line.slice(0, line.indexOf(':')).toLowerCase(), line.slice(line.indexOf(':') + 1).trim()]),
  );

const bodyOf = (xhr: XMLHttpRequest, type: HttpRequest['responseType']): { data: unknown; isReadable: boolean } => {
  if (type === 'arraybuffer') return { data: xhr.response, isReadable: true };
  const text = xhr.responseText;
  try {
    return { data: JSON.parse(text), isReadable: true };
  } catch {
    return { data: text, isReadable: text === '' || type === 'text' };
  }
};

/** One request over the wire, the same on phones and in browsers. */
export const send = <Data>({ method, url, headers, body, timeout, responseType }: HttpRequest) =>
  new Promise<HttpResponse<Data>>((resolve, reject) => {
    const xhr = new XMLHttpRequest();
    xhr.open(method, url);
    for (const [name, value] of Object.entries(headers)) if (value !== undefined) xhr.setRequestHeader(name, value);
    xhr.timeout = timeout;
    if (responseType === 'arraybuffer') xhr.responseType = 'arraybuffer';

    xhr.onerror = () => reject(new HttpError('No answer: the connection failed.'));
    xhr.onabort = () => reject(new HttpError('No answer: the request was broken off.'));
    xhr.ontimeout = () => reject(new HttpError('No answer in time.'));
    xhr.onload = () => {
      const { data, isReadable } = bodyOf(xhr, responseType);
      const response = { status: xhr.status, headers: headersOf(xhr), data: data as Data };
      if (xhr.status < 200 || xhr.status >= 300) reject(new HttpError(`The server answered ${xhr.status}.`, response));
      // A gateway or a public network's sign-in page answers 200 too.
      else if (!isReadable) reject(new HttpError('The answer is no JSON.', response));
      else resolve(response);
    };
    xhr.send(body);
  });
