/** @jest-environment node */
import { get } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { serve, type Bank } from '../serve';
import { pathOfFace } from '../views/carddesigns';

let bank: Bank;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());

test.each([pathOfFace('branded'), '/club.png'])('%s comes as a PNG, which phones can draw', async (path) => {
  const picture = await new Promise<Buffer>((resolve) =>
    get(`${bank.url}/api/pictures${path}`, (answer) => resolve(buffer(answer))),
  );
  // Bytes 1 to 3 of a PNG spell its name. Byte 0 is not a letter and is skipped.
  expect(picture.toString('latin1', 1, 4)).toBe('PNG');
});
