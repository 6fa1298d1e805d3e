export type Bytes = Uint8Array<ArrayBuffer>;

/** A key of 32 bytes, and an initialisation vector of 16. */
export interface Secret {
  key: Bytes;
  vector: Bytes;
}

/** AES-256-CBC with PKCS #7 padding. Rejects bytes that don't end in such a padding. */
export interface Aes {
  encrypt: (bytes: Bytes, secret: Secret) => Promise<Bytes>;
  decrypt: (bytes: Bytes, secret: Secret) => Promise<Bytes>;
}
