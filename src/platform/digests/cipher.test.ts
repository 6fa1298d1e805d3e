/*
 * Compares the cipher with a fixed result, reads its own output back, sets the AES of phones
 * against that of browsers, and tries input that must be refused. The salt comes from a mock, so
 * the same text and passphrase give the same Base64 each time.
 */
import { randomBytes } from '../random';
import { aes as phones } from './aes';
import { toBase64 } from './base64';
import { decrypt, encrypt, sha1 } from './cipher';
import type { Aes } from './types';

// Loaded without `import`: tests are type-checked for phones too, where this file's browser types are missing.
const { aes: browsers } = jest.requireActual<{ aes: Aes }>('./aes.web');

// Jest moves this call above the imports, so `cipher` gets the mocked `randomBytes` too.
jest.mock('../random', () => ({ randomBytes: jest.fn() }));
const salt = jest.mocked(randomBytes);
beforeEach(() => salt.mockReturnValue(Uint8Array.of(1, 2, 3, 4, 5, 6, 7, 8)));

const PASSPHRASE = 'App_device-1';
const TEXT = 'توکن-abc123';

test('a text is enciphered exactly as OpenSSL does it', async () => {
  // The text has 15 bytes in UTF-8, padded to 16. With 8 for the marker and 8 for the salt that
  // makes 32 bytes, or 44 characters of Base64.
  expect(await encrypt(TEXT, PASSPHRASE)).toBe('U2FsdGVkX18BAgMEBQYHCEYcJcbD0HzyQAij9BreSIw=');
});

test.each(['', 'a', 'سلام، دنیا‌ها', 'x'.repeat(100_000)])('what is enciphered can be read again', async (text) => {
  expect(await decrypt(await encrypt(text, PASSPHRASE), PASSPHRASE)).toBe(text);
});

// The lengths lie around a block of 16 bytes: 15 leaves room for one byte of padding, while 0 and
// 16 get a whole block of it.
test.each([0, 15, 16, 1000])('browsers and phones write the same %d bytes, and read each other', async (length) => {
  const secret = { key: new Uint8Array(32).fill(7), vector: new Uint8Array(16).fill(9) };
  const bytes = new Uint8Array(length).fill(5);
  const written = await phones.encrypt(bytes, secret);
  expect(toBase64(await browsers.encrypt(bytes, secret))).toBe(toBase64(written));
  expect(toBase64(await browsers.decrypt(written, secret))).toBe(toBase64(bytes));
});

test('a wrong passphrase and a foreign text are refused, never read as something else', async () => {
  const cipherText = await encrypt(TEXT, PASSPHRASE);
  // About one wrong key in 256 leaves a valid padding by chance. With 998 passphrases some are
  // likely to get past it, and then the UTF-8 check in `textOf` must refuse them.
  for (let device = 2; device < 1000; device++) {
    await expect(decrypt(cipherText, `App_device-${device}`)).rejects.toThrow();
  }
  // The last one is valid Base64 and is refused because it doesn't begin with the marker.
  for (const foreign of ['', TEXT, 'Bearer abc', btoa('no cipher text at all, but Base64')]) {
    await expect(decrypt(foreign, PASSPHRASE)).rejects.toThrow();
  }
});

test('the digest that names the device keys', () => {
  expect(sha1('0012345679')).toBe('d092b24091e1c8773e92e26c19d5e69f9d6b2bd4');
});
