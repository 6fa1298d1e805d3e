import { fromBase64, toBase64 } from '../digests/base64';

const join = (...parts: ArrayLike<number>[]) => Uint8Array.from(parts.flatMap((part) => Array.from(part)));

const pem = (label: string, bytes: Uint8Array) =>
  `-----BEGIN ${label}-----\n${toBase64(bytes).replace(/.{64}(?=.)/g, '$&\n')}\n-----END ${label}-----\n`;

const bytesOf = (text: string) => fromBase64(text.replace(/-----[^-]+-----|\s/g, ''));

// The header before the key itself in a SubjectPublicKeyInfo, for the two kinds of key that the app uses.
const RSA_1024_HEADER_LENGTH = 22;
const P256_HEADER = fromBase64('MFkwEwYHKoZIzj0CAQYIKoZIzj0DAQcDQgAE').slice(0, 26);

/** Android's key store writes RSA keys as PKCS#1; browsers give the bank the same. */
export const rsaKeyFromSpki = (spki: ArrayBuffer) =>
  pem('RSA PUBLIC KEY', new Uint8Array(spki).slice(RSA_1024_HEADER_LENGTH));

export const ecKeyFromSpki = (spki: ArrayBuffer) => pem('PUBLIC KEY', new Uint8Array(spki));

/** iPhones give the bare point of an EC key, which nobody else can read. */
export const ecKeyFromPoint = (point: string) => pem('PUBLIC KEY', join(P256_HEADER, bytesOf(point)));

const derInteger = (bytes: Uint8Array) => {
  const first = bytes.findIndex((byte) => byte !== 0);
  const digits = bytes.slice(first < 0 ? -1 : first);
  const value = digits[0]! > 0x7f ? join([0], digits) : digits; // a first bit of 1 would mean a negative number
  return join([2, value.length], value);
};

/** Browsers give the two numbers of an EC signature side by side, everybody else writes them as DER. */
export const ecSignatureAsDer = (signature: Uint8Array) => {
  const half = signature.length / 2;
  const numbers = join(derInteger(signature.slice(0, half)), derInteger(signature.slice(half)));
  return join([0x30, numbers.length], numbers);
};
