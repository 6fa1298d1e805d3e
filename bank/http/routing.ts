import type { Books } from '../books';
import type { Upload } from '../books/files';
import type { Fields } from './fields';

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** "POST /transactions/:id/tag": the method, a space, and the path below /api. */
export type RouteName = `${Method} /${string}`;

type ParamsOf<Path> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | ParamsOf<Rest>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never;

/** What every handler gets. */
export type Call = {
  books: Books;
  /** Method and address as a device signs them: "POST-/api/transfer/card". */
  address: string;
  query: Fields;
  body: Fields;
  files: Readonly<Record<string, Upload>>;
  headers: Readonly<Record<string, string | undefined>>;
  ip: string;
};

/** An answer that is not JSON. */
export class Download {
  constructor(
    readonly type: string,
    readonly content: Buffer,
  ) {}
}

export type Route = {
  name: RouteName;
  handle(call: Call, params: Record<string, string>): unknown;
};

type Table<Names extends RouteName, Request> = {
  [Name in Names]: (request: Request & { params: Record<ParamsOf<Name>, string> }) => unknown;
};

/**
 * Returns the function that turns a feature's table into routes. `admit` checks each request first. It calls the
 * handler with what it has found out, such as the customer, or refuses the request.
 */
export const tableFor =
  <Request extends Call>(admit: (call: Call, handle: (request: Request) => unknown) => unknown) =>
  <Names extends RouteName>(table: Table<Names, Request>): Route[] =>
    (Object.keys(table) as Names[]).map((name) => ({
      name,
      // The router fills in exactly the parameters that the name contains.
      handle: (call, params: Record<ParamsOf<Names>, string>) =>
        admit(call, (request) => table[name]({ ...request, params })),
    }));

/** Makes routes that need no sign-in. */
export const forAnyone = tableFor((call, handle) => handle(call));

const segments = (path: string) => path.split('/').slice(1);
const params = (name: string) => name.split(':').length - 1;

/**
 * Finds the route of a request. If several match, such as "/transactions/tavoro" and "/transactions/:key", the one with
 * fewer parameters is used.
 */
export class Router {
  private readonly routes: { route: Route; method: string; pattern: string[] }[];

  constructor(routes: Route[]) {
    const names = routes.map((route) => route.name);
    const twice = names.find((name, index) => names.indexOf(name) !== index);
    if (twice) throw new Error(`Two routes of the practice bank are called "${twice}".`);
    this.routes = [...routes]
      .sort((a, b) => params(a.name) - params(b.name))
      .map((route) => {
        const [method = '', path = ''] = route.name.split(' ');
        return { route, method, pattern: segments(path) };
      });
  }

  find(method: string, path: string): { route: Route; params: Record<string, string> } | undefined {
    const parts = segments(path);
    for (const { route, method: own, pattern } of this.routes) {
      if (own !== method || pattern.length !== parts.length) continue;
      const values: Record<string, string> = {};
      const fits = pattern.every((expected, index) => {
        const part = parts[index] ?? '';
        if (!expected.startsWith(':')) return expected === part;
        values[expected.slice(1)] = decode(part);
        return part !== '';
      });
      if (fits) return { route, params: values };
    }
    return undefined;
  }
}

function decode(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}
