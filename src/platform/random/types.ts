/** Random bytes that are safe for cryptography. */
export type RandomBytes = (count: number) => Uint8Array;
