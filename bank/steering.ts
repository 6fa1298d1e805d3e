import { Books } from './books';
import type { Clock } from './books/clock';
import type { Configuration } from './books/configuration';
import type { Customer } from './books/customers';
import type { Verdict } from './books/identity';
import type { Sms } from './books/phones';
import type { RouteName, Router } from './http/routing';

export type LoggedRequest = {
  /** The route's name; for an unknown route, the request's method and path. */
  route: string;
  method: string;
  path: string;
  query: Readonly<Record<string, unknown>>;
  headers: Readonly<Record<string, string | undefined>>;
  body: Readonly<Record<string, unknown>>;
  /** Missing until the request has been answered. */
  status?: number;
};

/** An answer that is ready but hasn't been sent yet. */
export type Held = {
  /** Resolves with the request as soon as it has reached the bank. */
  arrived: Promise<LoggedRequest>;
  release(): void;
};

/** What tests have ordered for one request. */
export type Orders = {
  instead?: { status: number; body: unknown };
  late: number;
  hold?: Signal<LoggedRequest> & { released: Signal<void> };
  cutOff: boolean;
};

type Signal<T> = { done: Promise<T>; give(value: T): void };

function signal<T>(): Signal<T> {
  let give: (value: T) => void = () => {};
  const done = new Promise<T>((resolve) => (give = resolve));
  return { done, give };
}

/** Orders that wait for the next request to a route. */
class Waiting<T> {
  private items: { route: string; item: T }[] = [];

  add(route: string, item: T): void {
    this.items.push({ route, item });
  }

  take(names: string[]): T | undefined {
    const index = this.items.findIndex(({ route }) => names.includes(route));
    return index < 0 ? undefined : this.items.splice(index, 1)[0]?.item;
  }

  clear(): void {
    this.items = [];
  }
}

const KEPT_REQUESTS = 1000;

/**
 * Lets tests control the bank. A route is written as in its table, "GET /deposits/:accountNumber", or for a single
 * address, "GET /deposits/0200123456780".
 */
export class Steering {
  books: Books;
  readonly requests: LoggedRequest[] = [];

  private readonly answers = new Waiting<{ status: number; body: unknown }>();
  private readonly holds = new Waiting<NonNullable<Orders['hold']>>();
  private readonly cuts = new Waiting<true>();
  private readonly delays = new Map<string, number>();
  private readonly held = new Set<Signal<void>>();

  constructor(
    private readonly router: Router,
    private readonly onSms: (sms: Sms) => void,
  ) {
    this.books = this.open();
  }

  /** Answers the next request with this status and body, without handling it. Several calls are queued. */
  next(route: RouteName, status: number, body?: unknown): void {
    this.answers.add(this.known(route), { status, body });
  }

  /** Delays every answer by this time; 0 ends the delay. */
  delay(route: RouteName, milliseconds: number): void {
    this.delays.set(this.known(route), milliseconds);
  }

  /** Handles the next request, but keeps the answer back until it is released. */
  hold(route: RouteName): Held {
    const hold = { ...signal<LoggedRequest>(), released: signal<void>() };
    this.holds.add(this.known(route), hold);
    this.held.add(hold.released);
    return { arrived: hold.done, release: () => hold.released.give() };
  }

  /** Handles the next request, then closes the connection without an answer, as if it had been lost. */
  cutOff(route: RouteName): void {
    this.cuts.add(this.known(route), true);
  }

  /**
   * Changes the configuration for the app and the bank itself. A key that is set to undefined isn't sent to the app.
   */
  configure(changes: Partial<Configuration>): void {
    const { config, hidden } = this.books;
    for (const [key, value] of Object.entries(changes)) {
      if (value === undefined) hidden.add(key);
      else Object.assign(config, { [key]: value });
    }
  }

  /** The bank's time: `steer.clock.advance({ minutes: 20 })`. */
  get clock(): Clock {
    return this.books.clock;
  }

  /** The bank's own record of a customer, by national code or foreigner's identity number. It can be changed. */
  customer(identifier: string): Customer {
    const customer = this.books.register.find(identifier);
    if (!customer) throw new Error(`The practice bank has no customer ${identifier}.`);
    return customer;
  }

  /** The code in the newest SMS to this number, or in the next one. Each code is read once. */
  code(phoneNumber: string): Promise<string> {
    return this.books.phones.readCode(phoneNumber);
  }

  /** Makes a customer's access tokens expire and, if wanted, the refresh tokens that renew them. */
  expire(identifier: string, { refreshTokens = false } = {}): void {
    const customer = this.customer(identifier);
    this.books.sessions.expire(
      ({ session, kind }) =>
        session.customer === customer && (kind === 'access' || (refreshTokens && kind === 'refresh')),
    );
  }

  /** Sets the result of this customer's next video check, or of the one that is pending. */
  nextComparison(identifier: string, verdict: Verdict): void {
    this.customer(identifier).identity.next = verdict;
  }

  /** Sets the branch's decision about the activation that this customer has requested. */
  branchDecides(identifier: string, status: 'ACCEPTED' | 'REJECTED'): void {
    const { branch } = this.customer(identifier).identity;
    if (!branch) throw new Error(`${identifier} has not asked for an activation in a branch.`);
    branch.status = status;
  }

  /** The requests of one route so far, the oldest first. */
  requestsTo(route: RouteName): LoggedRequest[] {
    const name = this.known(route);
    return this.requests.filter((request) => namesOf(request).includes(name));
  }

  /** Returns everything to the state at the start. Answers that are being kept back are sent first. */
  reset(): void {
    this.releaseAll();
    for (const plans of [this.answers, this.holds, this.cuts, this.delays]) plans.clear();
    this.requests.length = 0;
    this.books = this.open();
  }

  releaseAll(): void {
    for (const released of this.held) released.give();
    this.held.clear();
  }

  /** Called by the bank for each request that comes in. */
  ordersFor(request: LoggedRequest): Orders {
    this.requests.push(request);
    if (this.requests.length > KEPT_REQUESTS) this.requests.shift();
    const names = namesOf(request);
    return {
      instead: this.answers.take(names),
      late: Math.max(0, ...names.map((name) => this.delays.get(name) ?? 0)),
      hold: this.holds.take(names),
      cutOff: this.cuts.take(names) ?? false,
    };
  }

  private open(): Books {
    const books = new Books();
    books.phones.onSms(this.onSms);
    return books;
  }

  private known(route: RouteName): string {
    const [method = '', path = ''] = route.split(' ');
    const found = this.router.find(method, path);
    if (!found) throw new Error(`The practice bank has no route "${route}".`);
    return path.includes(':') ? found.route.name : route;
  }
}

const namesOf = ({ route, method, path }: LoggedRequest) => [route, `${method} ${path}`];
