import { send, type HttpRequest } from './transport';

let answer = '';
class Wire {
  status = 200;
  responseText = '';
  onload = () => undefined;
  open = () => undefined;
  getAllResponseHeaders = () => '';
  send = () => {
    this.responseText = answer;
    this.onload();
  };
}
Object.assign(globalThis, { XMLHttpRequest: Wire });

it.each<[HttpRequest['method'], object, boolean]>([
  ['GET', { message: 'ok' }, false],
  ['GET', { status: 'ok' }, false],
  ['GET', { code: 'BLOCKED', title: 'مسدود', message: 'انجام نشد.' }, false],
  ['GET', { presents: [], status: 'ok' }, true],
  ['GET', {}, true],
  ['POST', { message: 'ok' }, false],
  ['POST', { status: 'ACCEPTED' }, true],
])('to a %s, %j with status 200 is an answer: %s', async (method, body, isAnswer) => {
  answer = JSON.stringify(body);
  const data = send({ method, url: '/api/x', headers: {}, timeout: 1 }).then((response) => response.data);
  await (isAnswer ? expect(data).resolves.toEqual(body) : expect(data).rejects.toThrow('no answer'));
});
