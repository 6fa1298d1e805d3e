/*
 * Plays a customer's phone over real HTTP, so tests go through the bank's server. A call runs from
 * send or sendForm through request, which adds the access token and a signature, to call, which
 * sends it. Signing in fills the tokens that later requests use. SMS codes don't come over HTTP
 * but from the bank's steering.
 */
import { generateKeyPairSync, sign, type KeyObject } from 'node:crypto';
import { request } from 'node:http';
import type { CodeType } from '../books/configuration';
import type { Customer } from '../books/customers';
import type { Method } from '../http/routing';
import { PASSWORD } from '../seed/people';
import type { Bank } from '../serve';

type Answer = { status: number; body: Record<string, unknown> };
type Tokens = { accessToken: string; refreshToken: string };

const makeKeys = {
  rsa: () => generateKeyPairSync('rsa', { modulusLength: 1024 }),
  ec: () => generateKeyPairSync('ec', { namedCurve: 'P-256' }),
};

/** Uses Node's HTTP client, because the test setup replaces `fetch` with a version for phones. */
export function call(url: string, method: Method, body: string | undefined, headers: Record<string, string>) {
  return new Promise<{ status: number; text: string }>((resolve, reject) => {
    const sent = request(url, { method, headers }, (response) => {
      let text = '';
      // Decoding as a stream keeps a Persian letter whole when its bytes arrive in two parts.
      response.setEncoding('utf8').on('data', (part: string) => (text += part));
      // Resolves for error statuses too; a rejection means that the connection failed, as after
      // cutOff.
      response.on('end', () => resolve({ status: response.statusCode ?? 0, text })).on('error', reject);
    });
    sent.on('error', reject).end(body);
  });
}

/** A customer's phone, as far as the bank can tell: it keeps its tokens and signs its requests. */
export class Phone {
  tokens: Tokens | undefined;
  keys: { publicKey: KeyObject; privateKey: KeyObject };
  /**
   * Random, so that two phones of one customer have different ids.
   */
  readonly uniqueId = `phone-${Math.random()}`;

  constructor(
    private readonly bank: Bank,
    readonly owner: Pick<Customer, 'nationalCode' | 'phoneNumber'>,
    kind: keyof typeof makeKeys = 'rsa',
  ) {
    this.keys = makeKeys[kind]();
  }

  async send(method: Method, path: string, body?: object, headers?: Record<string, string>): Promise<Answer> {
    const { status, text } = await this.request(method, path, body, headers);
    // An answer without a body becomes an empty object, because JSON.parse would throw on an empty
    // text.
    return { status, body: text ? (JSON.parse(text) as Answer['body']) : {} };
  }

  /** Sends a form with these texts and one file. */
  async sendForm(path: string, texts: Record<string, string>, file: string): Promise<Answer> {
    // The texts mustn't contain a line that starts with two hyphens and this word, which would
    // split them.
    const boundary = 'practice';
    const part = (name: string, content: string) =>
      `--${boundary}\r\nContent-Disposition: form-data; name=${name}\r\n\r\n${content}\r\n`;
    const fields = Object.entries(texts).map(([name, text]) => part(`"${name}"`, text));
    // For the file 'video' the last part is named "video"; filename="video.mp4". The closing line,
    // with two more hyphens after the boundary, ends the form.
    const body = [...fields, part(`"${file}"; filename="${file}.mp4"`, 'content'), `--${boundary}--\r\n`].join('');
    const answer = await this.request('POST', path, body, {
      'Content-Type': `multipart/form-data; boundary=${boundary}`,
    });
    return { status: answer.status, body: JSON.parse(answer.text) as Answer['body'] };
  }

  /**
   * A string goes out as it is, other bodies as JSON. The given headers come last, so sendForm can
   * replace the JSON content type. Before the first token there is neither Authorization nor
   * signature; after it, a GET of /preference signs the text GET-/api/preference.
   */
  request(method: Method, path: string, body?: object | string, headers: Record<string, string> = {}) {
    return call(`${this.bank.url}/api${path}`, method, typeof body === 'string' ? body : JSON.stringify(body), {
      'Content-Type': 'application/json',
      ...(this.tokens && {
        Authorization: `Bearer ${this.tokens.accessToken}`,
        signature: this.sign(`${method}-/api${path}`),
      }),
      ...headers,
    });
  }

  sign(message: string): string {
    return sign('sha256', Buffer.from(message), this.keys.privateKey).toString('base64');
  }

  /** Confirms the mobile number and, unless `register` is false, registers the phone. */
  async confirmNumber({ register = true } = {}): Promise<Answer> {
    const { nationalCode, phoneNumber } = this.owner;
    await this.send('POST', '/auth/sendOtp', { nationalCode });
    const otpCode = await this.bank.steer.code(phoneNumber);
    const answer = await this.send('POST', '/auth/token', {
      grantType: 'password',
      nationalCode,
      otpCode,
      deviceUniqueId: this.uniqueId,
    });
    // Stored before the registration, whose request is sent with them.
    this.tokens = answer.body as Tokens;
    if (register) await this.register();
    // The answer to the token request, not to the registration.
    return answer;
  }

  register(publicKey = this.keys.publicKey.export({ format: 'pem', type: 'spki' }).toString()): Promise<Answer> {
    return this.send('POST', '/devices/register', { publicKey, platform: 'android', model: 'Practice phone' });
  }

  /**
   * Needs a customer whose password is PASSWORD, so not reza, who has none. The order matters: the
   * login is sent with the tokens from confirmNumber.
   */
  async signIn(): Promise<this> {
    await this.confirmNumber();
    await this.send('POST', '/auth/login', { password: PASSWORD });
    return this;
  }

  /** Asks for the code that an order of this kind needs, and reads it. */
  async askForCode(type: CodeType, order: object = {}): Promise<string> {
    await this.send('POST', `/sms/otp/${type}`, order);
    // Read after the request above, which makes the bank send the code to the owner's number.
    return this.bank.steer.code(this.owner.phoneNumber);
  }
}
