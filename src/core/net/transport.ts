export interface HttpRequest {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  url: string;
  headers?: Record<string, string>;
  /** Sent as it is: JSON text or a form. */
  body?: string | FormData;
  /** Milliseconds after which no answer is expected any more. */
  timeout?: number;
  responseType?: 'json' | 'arraybuffer';
}

export interface HttpResponse<Data> {
  status: number;
  /** Names in lower case. */
  headers: Record<string, string>;
  data: Data;
}

/** A request that brought no success. `response` is missing when no answer came: then nobody knows whether the server did it. */
export class HttpError extends Error {
  override readonly name = 'HttpError';

  constructor(
    message: string,
    readonly request: HttpRequest,
    readonly response?: HttpResponse<unknown>,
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

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

/** One request over the wire, the same on phones and in browsers. */
export const send = <Data>(request: HttpRequest) =>
  new Promise<HttpResponse<Data>>((resolve, reject) => {
    const xhr = new XMLHttpRequest();
    xhr.open(request.method, request.url);
    for (const [name, value] of Object.entries(request.headers ?? {})) xhr.setRequestHeader(name, value);
    xhr.timeout = request.timeout ?? 0;
    if (request.responseType === 'arraybuffer') xhr.responseType = 'arraybuffer';

    const unanswered = (reason: string) => () => reject(new HttpError(reason, request));
    xhr.onerror = unanswered('No answer: the connection failed.');
    xhr.ontimeout = unanswered('No answer in time.');
    xhr.onabort = unanswered('No answer: the request was broken off.');
    xhr.onload = () => {
      const data = request.responseType === 'arraybuffer' ? (xhr.response as ArrayBuffer) : parse(xhr.responseText);
      const response = { status: xhr.status, headers: headersOf(xhr), data: data as Data };
      if (xhr.status >= 200 && xhr.status < 300) resolve(response);
      else reject(new HttpError(`The server answered ${xhr.status}.`, request, response));
    };
    xhr.send(request.body);
  });
