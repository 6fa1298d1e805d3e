import { request, type IncomingMessage } from 'node:http';
import { buffer } from 'node:stream/consumers';

/** The bank's address in the app's settings. */
export const BANK = 'http://bank.test';

/** Changes an answer before the app gets it. */
export type Spoil = (answer: { status: number; text: string }) => { status: number; text: string };

let bankUrl: string | undefined;
let spoil: Spoil | undefined;
let sentCount = 0;
const waiting: Promise<() => void>[] = [];

export const network = {
  /** Sends the app's requests to a practice bank. Without one they fail, as on a phone that is offline. */
  connect: (url: string) => void (bankUrl = url),

  spoilWith: (next: Spoil | undefined) => void (spoil = next),

  /** Passes the answers to all waiting requests to the app, in the order of the requests. */
  deliver: async () => {
    const answers = await Promise.all(waiting.splice(0));
    for (const handOver of answers) handOver();
  },

  sentCount: () => sentCount,

  isBusy: () => waiting.length > 0,
};

/** The part of `XMLHttpRequest` that the app uses, without forms that hold files. */
export class Request {
  status = 0;
  responseText = '';
  response?: ArrayBuffer;
  onload?: () => void;
  onerror?: () => void;

  private method = '';
  private url = '';
  private headers: Record<string, string> = {};
  private answerHeaders = '';

  open(method: string, url: string) {
    if (!url.startsWith(`${BANK}/`)) console.error(`A request to another host than the bank: ${url}`);
    this.method = method;
    this.url = url;
  }

  setRequestHeader(name: string, value: string) {
    this.headers[name] = value;
  }

  getAllResponseHeaders() {
    return this.answerHeaders;
  }

  send(body?: string) {
    sentCount += 1;
    waiting.push(
      this.exchange(body).then(
        () => () => this.onload?.(),
        () => () => this.onerror?.(),
      ),
    );
  }

  private async exchange(body?: string) {
    if (!bankUrl || !this.url.startsWith(`${BANK}/`)) throw new Error('No connection.');
    const address = this.url.replace(BANK, bankUrl);
    // A new connection for each request: the bank could close a kept one at the moment when it is used again.
    const options = { method: this.method, headers: this.headers, agent: false };
    const answer = await new Promise<IncomingMessage>((resolve, reject) =>
      request(address, options, resolve).on('error', reject).end(body),
    );
    const content = await buffer(answer);
    const sound = { status: answer.statusCode ?? 0, text: content.toString() };
    const { status, text } = spoil?.(sound) ?? sound;
    this.status = status;
    this.responseText = text;
    this.response = Uint8Array.from(content).buffer;
    this.answerHeaders = Object.entries(answer.headers)
      .map(([name, value]) => `${name}: ${String(value)}\r\n`)
      .join('');
  }
}
