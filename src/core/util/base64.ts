/** Decodes a text from Base64; an empty text if it isn't valid. */
export function decodeBase64(base64: string): string {
  try {
    // `atob` gives bytes, which are read as UTF-8: an SVG picture may contain Persian text.
    return decodeURIComponent(
      Array.from(atob(base64), (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`).join(''),
    );
  } catch {
    return '';
  }
}

/** The markup of a logo that the bank has sent as Base64. */
export const encodeLogo = decodeBase64;
