import { Books } from './books';
import type { Clock } from './books/clock';
import type { Configuration } from './books/configuration';
import type { Customer } from './books/customers';
import type { Verdict } from './books/identity';
import type { Sms } from './books/phones';
import type { RouteName, Router } from './http/routing';

export type LoggedRequest = {
  /** The route's name, or the request itself where the bank has no such route. */
  route: string;
  method: string;
  path: string;
  query: Readonly<Record<string, unknown>>;
  headers: Readonly<Record<string, string | undefined>>;
  body: Readonly<Record<string, unknown>>;
  /** Missing until the request has been answered. */
  status?: number;
};

/** An answer that the bank has ready but keeps back. */
export type Held = {
  /** The held request, as soon as it has reached the bank. */
  arrived: Promise<LoggedRequest>;
  release(): void;
};

/** What the bank is told to do with one request. */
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

/** Things that wait for the next request of a route. */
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
 * What tests do to the bank. A route is written as in its table, "GET /deposits/:accountNumber",
 * or for one address only, "GET /deposits/0200123456780".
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

  /** Answers the next request just so, without doing anything for it. Several calls queue up. */
  next(route: RouteName, status: number, body?: unknown): void {
    this.answers.add(this.known(route), { status, body });
  }

  /** Makes every answer that late; 0 ends it. */
  delay(route: RouteName, milliseconds: number): void {
    this.delays.set(this.known(route), milliseconds);
  }

  /** Does the work of the next request, but keeps its answer until it is released. */
  hold(route: RouteName): Held {
    const hold = { ...signal<LoggedRequest>(), released: signal<void>() };
    this.holds.add(this.known(route), hold);
    this.held.add(hold.released);
    return { arrived: hold.done, release: () => hold.released.give() };
  }

  /** Does the work of the next request, then hangs up without an answer, as a lost connection would. */
  cutOff(route: RouteName): void {
    this.cuts.add(this.known(route), true);
  }

  /** Changes the configuration, by which the bank itself goes too. A key set to undefined is kept from the app. */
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

  /** The bank's own record of a customer, by national code or foreigner's identity number. What is changed in it holds. */
  customer(identifier: string): Customer {
    const customer = this.books.register.find(identifier);
    if (!customer) throw new Error(`The practice bank has no customer ${identifier}.`);
    return customer;
  }

  /** The code in the newest SMS to this number, or in the next one. Each code is read once. */
  code(phoneNumber: string): Promise<string> {
    return this.books.phones.readCode(phoneNumber);
  }

  /** Lets a customer's access tokens run out, or also the refresh tokens with which the app gets new ones. */
  expire(identifier: string, { refreshTokens = false } = {}): void {
    const customer = this.customer(identifier);
    this.books.sessions.expire(
      ({ session, kind }) =>
        session.customer === customer && (kind === 'access' || (refreshTokens && kind === 'refresh')),
    );
  }

  /** What the next comparison of this customer's video will say, or the one that is pending. */
  nextComparison(identifier: string, verdict: Verdict): void {
    this.customer(identifier).identity.next = verdict;
  }

  /** What the branch says about the activation that this customer has asked for. */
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

  /** Back to how the bank starts. Whoever is being held gets his answer first. */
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
