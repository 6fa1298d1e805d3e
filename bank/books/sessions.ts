import { randomBytes } from 'node:crypto';
import { DAY_MS, MINUTE_MS, type Clock } from './clock';
import type { Customer } from './customers';

export type Session = {
  customer: Customer;
  deviceUniqueId: string;
  /** The SMS code alone lets nobody near the money. */
  passwordGiven: boolean;
};

type Kind = 'access' | 'refresh' | 'file';
type Token = { session: Session; kind: Kind; until: number };

const LIFETIME = { access: 15 * MINUTE_MS, refresh: 30 * DAY_MS, file: DAY_MS };

/** Who is signed in, by the tokens handed out. */
export class Sessions {
  private readonly tokens = new Map<string, Token>();

  constructor(private readonly clock: Clock) {}

  begin(session: Session) {
    return {
      accessToken: this.issue(session, 'access'),
      refreshToken: this.issue(session, 'refresh'),
      fileToken: this.issue(session, 'file'),
    };
  }

  /** For pages in the app's web view: opens what the access token opens, and can't be renewed. */
  lend(session: Session): string {
    return this.issue(session, 'access');
  }

  find(token: string, kind: Kind): Session | undefined {
    const found = this.tokens.get(token);
    return found?.kind === kind && this.clock.now() < found.until ? found.session : undefined;
  }

  /** A refresh token works once. */
  renew(refreshToken: string) {
    const session = this.find(refreshToken, 'refresh');
    this.tokens.delete(refreshToken);
    return session && this.begin(session);
  }

  end(session: Session): void {
    this.expire((token) => token.session === session);
  }

  expire(which: (token: Token) => boolean): void {
    for (const [text, token] of this.tokens) if (which(token)) this.tokens.delete(text);
  }

  private issue(session: Session, kind: Kind): string {
    const text = randomBytes(24).toString('base64url');
    this.tokens.set(text, { session, kind, until: this.clock.now() + LIFETIME[kind] });
    return text;
  }
}
