/** @jest-environment node */
import { mkdtempSync, mkdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { PEOPLE } from './seed/people';
import { serve, type Bank } from './serve';
import { call, Phone } from './testing/phone';

let bank: Bank;
let phone: Phone;
// One bank serves the whole file. The packed copy has a different text from the plain one, so a
// test can tell which was sent, and secret.txt lies beside the served folder, not in it.
beforeAll(async () => {
  const root = mkdtempSync(join(tmpdir(), 'web-'));
  mkdirSync(join(root, 'web/_expo'), { recursive: true });
  writeFileSync(join(root, 'secret.txt'), 'secret');
  writeFileSync(join(root, 'web/index.html'), 'the app');
  writeFileSync(join(root, 'web/_expo/code.js'), 'code');
  writeFileSync(join(root, 'web/_expo/code.js.br'), 'packed');
  bank = await serve(join(root, 'web'));
});
afterAll(() => bank.close());
// The reset opens new books, so the phone has to sign in after it.
beforeEach(async () => {
  bank.steer.reset();
  phone = await new Phone(bank, PEOPLE.sara).signIn();
});

describe('a test', () => {
  it('holds an answer that was true when its request came, and releases it later', async () => {
    const held = bank.steer.hold('GET /preference');
    // Not awaited, because it can't finish before the release below.
    const early = phone.send('GET', '/preference');
    // Once the bank has the first GET, the PUT can't overtake it. The hold is used up by then, so
    // the second GET passes freely and shows 1.2, while the first still says 1.
    expect(await held.arrived).toMatchObject({ method: 'GET', path: '/preference' });
    await phone.send('PUT', '/preference/FONT_SIZE', { value: 1.2 });
    expect((await phone.send('GET', '/preference')).body).toContainEqual({ key: 'FONT_SIZE', value: '1.2' });
    held.release();
    expect((await early).body).toContainEqual({ key: 'FONT_SIZE', value: '1' });
  });

  it('answers one request in the place of the bank, which then does nothing', async () => {
    bank.steer.next('PUT /preference/:key', 503, { additionalData: { description: 'شلوغ است' } });
    expect(await phone.send('PUT', '/preference/FONT_SIZE', { value: 1.2 })).toEqual({
      status: 503,
      body: { additionalData: { description: 'شلوغ است' } },
    });
    // The order covered one request, so this one is handled as usual and shows the old value.
    expect((await phone.send('GET', '/preference')).body).toContainEqual({ key: 'FONT_SIZE', value: '1' });
  });

  it('loses an answer on its way, though the work was done', async () => {
    bank.steer.cutOff('PUT /preference/:key');
    // The phone sees a broken connection and not a status, yet the value is stored.
    await expect(phone.send('PUT', '/preference/FONT_SIZE', { value: 1.2 })).rejects.toThrow();
    expect((await phone.send('GET', '/preference')).body).toContainEqual({ key: 'FONT_SIZE', value: '1.2' });
  });

  it('changes the configuration until the reset', async () => {
    const otpTtl = async () => (await phone.send('GET', '/config')).body.otpTtl;
    bank.steer.configure({ otpTtl: 3 });
    expect(await otpTtl()).toBe(3);
    bank.steer.reset();
    // Back to 120, because the reset replaced the books along with their configuration.
    expect(await otpTtl()).toBe(120);
  });

  it('hears at once of a route that does not exist', () => {
    // The misspelt route is looked up before the delay is stored, so the order fails here and not
    // silently later.
    expect(() => bank.steer.delay('GET /prefrence', 10)).toThrow('no route');
  });
});

describe('the web build', () => {
  // Bypasses Phone, which would put /api before the path.
  const get = (path: string, headers = {}) => call(bank.url + path, 'GET', undefined, headers);

  it('is served packed where the browser takes it, and as the app for every page address', async () => {
    expect(await get('/_expo/code.js', { 'Accept-Encoding': 'gzip, br' })).toMatchObject({
      status: 200,
      text: 'packed',
    });
    expect(await get('/_expo/code.js')).toMatchObject({ status: 200, text: 'code' });
    expect(await get('/some/page')).toMatchObject({ status: 200, text: 'the app' });
    // Below /_expo a missing file is a 404 and not the app's page.
    expect(await get('/_expo/missing.js')).toMatchObject({ status: 404 });
  });

  it('never leaves its folder', async () => {
    // Decoded, the last path is /_expo/../../secret.txt, which leads out of the web folder to the
    // file beside it.
    for (const path of ['/..%2fsecret.txt', '/%2e%2e/secret.txt', '/_expo/..%2f..%2fsecret.txt']) {
      expect(await get(path)).toMatchObject({ status: 404 });
    }
  });
});
