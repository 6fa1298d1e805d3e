/*
 * Turns a request below /api into one answer. The request is matched to a route, its query and
 * body are read, and the steering then gets a log entry and returns its orders: a ready answer, a
 * delay, a hold or a cut connection. Without a ready answer the route's handler runs. What it
 * returns or throws becomes an Answer in carryOut, and that is written out only after the delay
 * and the hold. A preflight request is answered before all this and never reaches the steering.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import type { LoggedRequest, Steering } from '../steering';
import { readBody } from './body';
import { Fields } from './fields';
import { Refusal } from './refusal';
import { Download, type Router } from './routing';

type Answer = { status: number; body: unknown };

const BROKEN = new Refusal(500, 'INTERNAL_ERROR', 'خطای سرور', 'کار انجام نشد. لطفا کمی بعد دوباره تلاش کنید.');
const UNKNOWN = new Refusal(404, 'NO_SUCH_SERVICE', 'سرویس در دسترس نیست', 'بانک این سرویس را ارائه نمی‌کند.');

/** Answers requests below /api: as a test has ordered, or else as the routes do. */
export function answerer(router: Router, steer: Steering, print: (line: string) => void) {
  return async (request: IncomingMessage, response: ServerResponse): Promise<void> => {
    // The app may come from another address during development. This is safe, because the bank identifies customers by
    // their tokens, never by cookies.
    response.setHeader('Access-Control-Allow-Origin', '*');
    response.setHeader('Cache-Control', 'no-store');
    if (request.method === 'OPTIONS') {
      response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
      response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*');
      response.writeHead(204).end();
      return;
    }

    const { method = 'GET' } = request;
    const url = new URL(request.url ?? '/', 'http://bank');
    // "/api/auth/login" becomes "/auth/login", the form that route names have after the method.
    const path = url.pathname.slice('/api'.length);
    const found = router.find(method, path);
    const headers = Object.fromEntries(
      Object.entries(request.headers).map(([name, value]) => [name, value?.toString()]),
    );
    const query = Fields.of(Object.fromEntries(url.searchParams));
    // The refusal is kept apart from what handlers receive. It is thrown in `work`, so that even a
    // request with too large a body is logged and can get an ordered answer.
    const { refusal, ...sent } = await readBody(request);

    const logged: LoggedRequest = {
      route: found?.route.name ?? `${method} ${path}`,
      method,
      path,
      query: query.all,
      headers,
      body: sent.body.all,
    };
    const orders = steer.ordersFor(logged);
    const { books } = steer;

    const work = () => {
      if (refusal) throw refusal;
      if (!found) {
        print(`The practice bank has no route for ${method} ${path} yet. It would stand in bank/routes.`);
        throw UNKNOWN;
      }
      const address = `${method}-${request.url ?? ''}`;
      const ip = request.socket.remoteAddress ?? '';
      return found.route.handle({ books, address, query, headers, ip, ...sent }, found.params);
    };
    // With a ready answer `work` never runs, so the handler changes nothing. Otherwise it runs
    // before the wait and the hold: while the app still waits for a late answer, the handler's
    // changes are already made.
    const answer = orders.instead ?? (await carryOut(work));

    if (orders.late) await wait(orders.late, undefined, { ref: false });
    if (orders.hold) {
      orders.hold.give(logged);
      await orders.hold.released.done;
    }
    // If the connection is cut, the log still has the status of the real answer, although breakOff
    // sends 200.
    logged.status = answer.status;
    if (orders.cutOff) breakOff(response);
    else send(response, answer);
  };
}

/**
 * Begins an answer and closes the connection. If nothing were sent, browsers would repeat the request by themselves,
 * even a payment, and the app wouldn't notice that an answer was lost.
 */
function breakOff(response: ServerResponse): void {
  // Two bytes are announced but only one follows, so the app can recognise the answer as
  // incomplete.
  response.writeHead(200, { 'Content-Type': 'application/json', 'Content-Length': 2 });
  response.write('{', () => response.destroy());
}

async function carryOut(work: () => unknown): Promise<Answer> {
  try {
    // The await has to be inside the try. Without it, the rejection of an asynchronous handler
    // would bypass the catch.
    return { status: 200, body: await work() };
  } catch (error) {
    if (error instanceof Refusal) return { status: error.status, body: error.body };
    console.error(error);
    return { status: 500, body: BROKEN.body };
  }
}

function send(response: ServerResponse, { status, body }: Answer): void {
  if (body === undefined) response.writeHead(status).end();
  else if (body instanceof Download) response.writeHead(status, { 'Content-Type': body.type }).end(body.content);
  else response.writeHead(status, { 'Content-Type': 'application/json; charset=utf-8' }).end(JSON.stringify(body));
}
