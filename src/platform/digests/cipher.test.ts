import { randomBytes } from '../random';
import { decrypt, encrypt, sha1 } from './cipher';

jest.mock('../random', () => ({ randomBytes: jest.fn() }));
const salt = jest.mocked(randomBytes);
beforeEach(() => salt.mockReturnValue(Uint8Array.of(1, 2, 3, 4, 5, 6, 7, 8)));

const PASSPHRASE = 'App_device-1';
const TEXT = 'توکن-abc123';

test('a text is enciphered exactly as OpenSSL does it', () => {
  expect(encrypt(TEXT, PASSPHRASE)).toBe('U2FsdGVkX18BAgMEBQYHCEYcJcbD0HzyQAij9BreSIw=');
});

test.each(['', 'a', 'سلام، دنیا‌ها', 'x'.repeat(100_000)])('what is enciphered can be read again', (text) => {
  expect(decrypt(encrypt(text, PASSPHRASE), PASSPHRASE)).toBe(text);
});

test('a wrong passphrase and a foreign text are refused, never read as something else', () => {
  const cipherText = encrypt(TEXT, PASSPHRASE);
  for (let device = 2; device < 1000; device++) {
    expect(() => decrypt(cipherText, `App_device-${device}`)).toThrow();
  }
  for (const foreign of ['', TEXT, 'Bearer abc', btoa('no cipher text at all, but Base64')]) {
    expect(() => decrypt(foreign, PASSPHRASE)).toThrow();
  }
});

test('the digest that names the device keys', () => {
  expect(sha1('0012345679')).toBe('d092b24091e1c8773e92e26c19d5e69f9d6b2bd4');
});
