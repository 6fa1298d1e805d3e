/*
 * Checks the conversions of keys and signatures against fixed results: an RSA key from SPKI to
 * PKCS#1, a bare EC point to a full public key, and a raw EC signature to DER.
 */
import { fromBase64 } from '../digests/base64';
import { ecKeyFromPoint, ecSignatureAsDer, rsaKeyFromSpki } from './formats';

// Both pairs of texts were written by OpenSSL.
const RSA_SPKI =
  'MIGfMA0GCSqGSIb3DQEBAQUAA4GNADCBiQKBgQDYY+gIPKDucXlvPPtvov/RBYoFHA48sAX/vRxnV+VaDc6hlpTCJLBlVhtezLGgx/Rj4KvQZdPQKLp7Ma2Nqs36B6sdBRBdd8uHWsFhbxfQv1BE8PVMJY+L1zrPoUjFlJ1ZLwrUBpKfEIo7ut8ytH/zzn7CxMSh+1yKR8GrwiqYNQIDAQAB';
/**
 * The same key without its header: of the 162 bytes above, the first 22 are dropped and 140
 * remain.
 */
const RSA_PEM = `-----BEGIN RSA PUBLIC KEY-----
MIGJAoGBANhj6Ag8oO5xeW88+2+i/9EFigUcDjywBf+9HGdX5VoNzqGWlMIksGVW
G17MsaDH9GPgq9Bl09AounsxrY2qzfoHqx0FEF13y4dawWFvF9C/UETw9Uwlj4vX
Os+hSMWUnVkvCtQGkp8Qiju63zK0f/POfsLExKH7XIpHwavCKpg1AgMBAAE=
-----END RSA PUBLIC KEY-----
`;

/**
 * These are 65 bytes. With the 26 bytes of the P-256 header in front they make the 91 bytes of the
 * PEM below.
 */
const EC_POINT = 'BNySMxCpLXEuS5IY9rk8YLDhyMemTVfDoe5WKWz47zwUSa0hbMVtrqa34OY5K5Fq1Jtp9275wpsEKntu0EIKWy4=';
const EC_PEM = `-----BEGIN PUBLIC KEY-----
MFkwEwYHKoZIzj0CAQYIKoZIzj0DAQcDQgAE3JIzEKktcS5Lkhj2uTxgsOHIx6ZN
V8Oh7lYpbPjvPBRJrSFsxW2uprfg5jkrkWrUm2n3bvnCmwQqe27QQgpbLg==
-----END PUBLIC KEY-----
`;

test('a browser writes its RSA key as Android does', () => {
  expect(rsaKeyFromSpki(fromBase64(RSA_SPKI).buffer)).toBe(RSA_PEM);
});

test('the bare point that an iPhone gives becomes a key that others can read', () => {
  expect(ecKeyFromPoint(`-----BEGIN PUBLIC KEY-----\n${EC_POINT}\n-----END PUBLIC KEY-----`)).toBe(EC_PEM);
});

// Real numbers have 32 bytes; two are enough here. In the second case [0x80, 2] gets a zero in
// front and takes 5 bytes with its tag and length, [3, 4] takes 4, so the total is 9. In the
// third, [0, 2] shrinks to [2], while [0, 0x80] loses its zero and gets it back: 3 + 4 = 7.
test.each([
  ['plain numbers', [1, 2, 3, 4], [0x30, 8, 2, 2, 1, 2, 2, 2, 3, 4]],
  ['a number that would read as negative', [0x80, 2, 3, 4], [0x30, 9, 2, 3, 0, 0x80, 2, 2, 2, 3, 4]],
  ['leading zeros', [0, 2, 0, 0x80], [0x30, 7, 2, 1, 2, 2, 2, 0, 0x80]],
])('the bank can read the signature of a browser with an EC key: %s', (_, signature, der) => {
  expect([...ecSignatureAsDer(Uint8Array.from(signature))]).toEqual(der);
});
