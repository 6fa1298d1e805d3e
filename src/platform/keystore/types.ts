/** RSA keys have 1024 bits, EC keys lie on P-256. */
export type KeyKind = 'RSA' | 'EC';

/** Key pairs that sign for the customer and never leave the device. A failure rejects. */
export interface Keystore {
  /** Makes a key pair, which replaces the one with the same tag. Resolves with its public key as PEM. */
  generate(tag: string, kind: KeyKind): Promise<string>;
  /** The signature over the message's SHA-256 digest, as Base64 on one line. */
  sign(tag: string, message: string, kind: KeyKind): Promise<string>;
  remove(tag: string): Promise<void>;
}
