/**
 * Converts between bytes and Base64 through a string with one character per byte, as `btoa` and
 * `atob` need it.
 */
export const toBase64 = (bytes: Uint8Array) => {
  let binary = '';
  for (const byte of bytes) binary += String.fromCharCode(byte);
  return btoa(binary);
};

export const fromBase64 = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
