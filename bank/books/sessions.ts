import { randomBytes } from 'node:crypto';
import { DAY_MS, MINUTE_MS, type Clock } from './clock';
import type { Customer } from './customers';

export type Session = {
  customer: Customer;
  deviceUniqueId: string;
  /** False after the SMS code alone, which gives no access to the customer's money. */
  passwordGiven: boolean;
};

type Kind = 'access' | 'refresh' | 'file';
type Token = { session: Session; kind: Kind; until: number };

const LIFETIME = { access: 15 * MINUTE_MS, refresh: 30 * DAY_MS, file: DAY_MS };

/** The signed-in customers, by the tokens that they were given. */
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

  /** A token for web pages inside the app. It gives the same access as an access token, but can't be renewed. */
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
