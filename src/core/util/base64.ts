/** The text behind Base64; empty if it is none. */
export function decodeBase64(base64: string): string {
  try {
    // Bytes first: a drawing may hold Persian texts.
    return decodeURIComponent(
      Array.from(atob(base64), (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`).join(''),
    );
  } catch {
    return '';
  }
}

/** The markup of a logo that the bank has sent as Base64. */
export const encodeLogo = decodeBase64;
