import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { answerer } from './http/api';
import { Router } from './http/routing';
import { serveFile } from './http/web';
import { routes } from './routes';
import { Steering } from './steering';

export type Bank = {
  /** The address of the app. The bank's API is below /api. */
  url: string;
  steer: Steering;
  close(): Promise<void>;
};

type Options = {
  /** 0 takes any free port. */
  port?: number;
  host?: string;
  /** Called with the lines that are meant for a person at the terminal. */
  print?: (line: string) => void;
};

/** The address at which a phone in the same network reaches the bank, if it runs with HOST=0.0.0.0. */
const inNetwork = () =>
  Object.values(networkInterfaces())
    .flatMap((found) => found ?? [])
    .find(({ internal, family }) => !internal && family === 'IPv4')?.address ?? '127.0.0.1';

/** Opens the practice bank, which also serves the web build in `webRoot`. */
export async function serve(webRoot?: string, options: Options = {}): Promise<Bank> {
  const { port = 0, host = process.env.HOST ?? '127.0.0.1', print = () => {} } = options;
  const router = new Router(routes);
  const steer = new Steering(router, ({ phoneNumber, text }) =>
    print(`SMS to ${phoneNumber}: ${text.replaceAll('\n', ' | ')}`),
  );
  const answerCall = answerer(router, steer, print);

  const showApp = async (path: string, request: IncomingMessage, response: ServerResponse) => {
    if (webRoot) await serveFile(webRoot, path, String(request.headers['accept-encoding']), response);
    else response.writeHead(404).end('Only the bank is here, below /api.\n');
  };

  const server = createServer((request, response) => {
    const [path = '/'] = (request.url ?? '/').split('?');
    const work = path.startsWith('/api/') ? answerCall(request, response) : showApp(path, request, response);
    work.catch((error) => {
      response.destroy();
      // An incomplete request was cancelled by its sender, which isn't an error.
      if (request.complete) console.error(error);
    });
  });

  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve));
  const taken = (server.address() as AddressInfo).port;

  return {
    url: `http://${host === '0.0.0.0' ? inNetwork() : host}:${taken}`,
    steer,
    close: () =>
      new Promise((resolve) => {
        steer.releaseAll();
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
