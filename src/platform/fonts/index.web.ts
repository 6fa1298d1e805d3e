import type { PrepareFonts, RegisterFonts } from './types';

/** The file of each family: a `FontFace` doesn't tell, and a captured view must carry its fonts. */
export const fontAddresses = new Map<string, string>();

const faceOf = (family: string) => new FontFace(family, `url(${fontAddresses.get(family)})`, { display: 'block' });

export const registerFonts: RegisterFonts = (fonts) => {
  for (const [family, file] of Object.entries(fonts)) {
    fontAddresses.set(family, String(file));
    document.fonts.add(faceOf(family));
  }
  return undefined;
};

// A face that has failed once stays failed, so a copy fills the browser's cache, and the first text tries anew.
export const prepareFonts: PrepareFonts = (families) => {
  for (const family of families)
    faceOf(family)
      .load()
      .catch(() => undefined);
};
