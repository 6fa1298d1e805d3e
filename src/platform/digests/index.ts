// The cipher is loaded when it is first used. It would make up a tenth of the browser's first load, which needs it only
// if there are encrypted records.
const cipher = () => import('./cipher');

// Digests are in lower-case hexadecimal digits.
export const sha1 = async (text: string) => (await cipher()).sha1(text);
export const md5 = async (text: string) => (await cipher()).md5(text);

/** AES-256-CBC in OpenSSL's salted format, as Base64. */
export const encrypt = async (text: string, passphrase: string) => (await cipher()).encrypt(text, passphrase);

/** Rejects for another passphrase and for a text that `encrypt` has not made. */
export const decrypt = async (cipherText: string, passphrase: string) =>
  (await cipher()).decrypt(cipherText, passphrase);
